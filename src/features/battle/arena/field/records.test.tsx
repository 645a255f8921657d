import { beforeEach, expect, test, vi } from "vitest";
import { SkillId } from "#/data/skillIds";
import { PetMotionType } from "#/game/battle/abilities/steps";
import {
	DisplayType,
	type TimedDisplay,
} from "#/game/battle/engine/displayRecords";
import type { ShownDisplay } from "#/game/battle/engine/playback";
import { MY_ID, OPP_ID } from "#/game/battle/engine/records";
import { startBattle } from "#/testing/battle";
import { type Spacing, spaceOut } from "./spacing";
import { motionFor } from "./usePetMotionAtom";

beforeEach(() => {
	// No critical hits, and always as many.
	vi.spyOn(Math, "random").mockReturnValue(0.5);
});

const recordsOf = (skillId: SkillId, ...types: DisplayType[]) =>
	startBattle()
		.turn(skillId)
		.filter((record): record is TimedDisplay => "display" in record)
		.filter(({ display }) => types.includes(display.type))
		.map((record, zIndex) => ({ ...record, zIndex }));

test.each([
	["SkevStrike", DisplayType.dmg, "shortLunge", "knockback"],
	["IceBreath", DisplayType.dmg, undefined, "knockback"],
	["Gatekeep", DisplayType.bigIconWord, undefined, "shake"],
] as const)("%s moves its caster and its foe", (skill, type, mine, theirs) => {
	const [record] = recordsOf(SkillId[skill], type) as [ShownDisplay];
	expect([motionFor(record, MY_ID), motionFor(record, OPP_ID)]).toEqual([
		mine && PetMotionType[mine],
		theirs && PetMotionType[theirs],
	]);
});

test("the numbers of a flurry show one after the other, and keep their turn when the first has gone", () => {
	const hits = recordsOf(SkillId.LeafVolley, DisplayType.dmg);
	const known = new WeakMap<ShownDisplay, Spacing>();
	const delays = (shown: typeof hits) =>
		spaceOut(shown, OPP_ID, known).map(({ spacing }) => spacing.delay);
	expect(delays(hits.slice(0, 3))).toEqual([0, 230, 460]);
	expect(delays(hits.slice(1))).toEqual([230, 460, 690]);
});

test("an effect's icon keeps off a move's animation until that fades", () => {
	const records = recordsOf(
		SkillId.Downpour,
		DisplayType.fx,
		DisplayType.bigIconWord,
	);
	const [, first, ...later] = spaceOut(records, OPP_ID, new WeakMap()).map(
		({ spacing }) => spacing.isOverSheet,
	);
	expect([first, later.at(-1)]).toEqual([true, false]);
});
