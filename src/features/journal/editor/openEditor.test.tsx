import { expect, test } from "vitest";
import { useWellnessStore, type WellnessDayEntry } from "#/state/wellness";
import {
	type Change,
	changeExtra,
	changeSticker,
	removeExtra,
	removeField,
	removeRow,
	removeSticker,
	resetDecorations,
	setFields,
	setRowSticker,
} from "./draft";
import { openEditor } from "./openEditor";

type Fields = Partial<WellnessDayEntry>;
const day = "2026-03-09";
const sticker = (instanceId: string) => ({ instanceId, stickerId: "1" });

/** Opens `opened`, edits it, lets a sync bring `arrived`, and saves. */
function saved(
	opened: Fields | undefined,
	changes: Change[],
	arrived?: Fields[],
) {
	const { set } = useWellnessStore.getState();
	set({ history: opened ? [{ day, ...opened }] : [] });
	const editor = openEditor(day);
	for (const change of changes) editor.edit(change);
	if (arrived)
		set({
			history: arrived.map((fields) => ({ day, ...structuredClone(fields) })),
		});
	editor.save();
	const [{ day: _, ...fields } = { day }] = useWellnessStore.getState().history;
	return fields;
}

test("saving fills the missing sentences, and a deleted goal takes its size along", () => {
	const opened = {
		moodScore: 0,
		goal: "Walk",
		goalSize: 2,
		extras: [{ vent: "Ugh" }],
	};
	expect(saved(opened, [removeRow("goal")])).toEqual({
		moodScore: 0,
		moodScore_text: "Bad",
		extras: [{ vent: "Ugh", vent_text: "Ugh" }],
	});
});

test("a reset takes off every decoration but the paper's colour", () => {
	const opened = {
		fontId: "3",
		tapeId: "2",
		bgColorId: 4,
		stickers: [sticker("a")],
		crystalStickerMap: { goal: "2" },
		extras: [{ time: "09:05 AM", stickerId: "2" }],
	};
	expect(saved(opened, [resetDecorations])).toEqual({
		bgColorId: 4,
		stickers: [],
		crystalStickerMap: {},
		extras: [{ time: "09:05 AM" }],
	});
});

test.each<[string, Fields | undefined, Change[], Fields[], Fields]>([
	[
		"a first activity of the day",
		undefined,
		[setFields({ reflection: "Mine" })],
		[{ goal: "Walk" }],
		{ goal: "Walk", reflection: "Mine" },
	],
	[
		"words added to the same reflection",
		{ reflection: "Rain." },
		[setFields({ reflection: "Rain. Tea." })],
		[{ reflection: "Rain. A nap." }],
		{ reflection: "Rain. Tea.\n\nA nap." },
	],
	[
		"an untouched reflection",
		{ reflection: "Rain." },
		[setFields({ reflection: "Sun." })],
		[{ reflection: "Rain.", moodScore: 0 }],
		{ reflection: "Sun.", moodScore: 0 },
	],
	[
		"a reworded row that is gone",
		{ goal: "Walk" },
		[setFields({ goal_text: "Run" })],
		[{}],
		{ goal: "Walk", goal_text: "Run" },
	],
	[
		"a day that is gone",
		{ goal: "Walk" },
		[setFields({ reflection: "Mine" })],
		[],
		{ goal: "Walk", goal_text: "Walk", reflection: "Mine" },
	],
	[
		"extras in another order",
		{ extras: [{ vent: "A" }, { vent: "B" }, { vent: "C" }] },
		[
			removeExtra(0),
			changeExtra(1, { vent_text: "B!" }),
			changeExtra(2, { vent_text: "C!" }),
		],
		[
			{
				extras: [{ vent: "New" }, { vent: "B", stickerId: "4" }, { vent: "A" }],
			},
		],
		{
			extras: [
				{ vent: "New" },
				{ vent: "B", vent_text: "B!", stickerId: "4" },
				{ vent: "C", vent_text: "C!" },
			],
		},
	],
	[
		"a stamp and a row's sticker",
		{ stickers: [sticker("a"), sticker("b")] },
		[
			removeSticker("a"),
			changeSticker("b", { x: -40 }),
			setRowSticker("goal", "2"),
		],
		[
			{
				stickers: [sticker("a"), sticker("b"), sticker("stamp")],
				crystalStickerMap: { cbt: "3" },
			},
		],
		{
			stickers: [{ ...sticker("b"), x: -40 }, sticker("stamp")],
			crystalStickerMap: { cbt: "3", goal: "2" },
		},
	],
	[
		"a kit done after the deleted ones",
		{ selfCareKitMap: { 1: true }, tapeId: "2" },
		[removeField("selfCareKitMap"), removeField("tapeId")],
		[{ selfCareKitMap: { 1: true, 7: true }, tapeId: "2" }],
		{ selfCareKitMap: { 7: true } },
	],
])(
	"a sync under the open editor loses nothing: %s",
	(_, opened, changes, arrived, expected) => {
		expect(saved(opened, changes, arrived)).toEqual(expected);
	},
);
