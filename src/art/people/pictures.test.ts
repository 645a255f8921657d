/*
 * Checks the pictures of people through `npcPicture` alone: that they differ where they should,
 * that looks without a picture of their own share one, and that silhouettes show a single colour.
 */
import { expect, test } from "vitest";
import { Npc } from "#/data/npcs";
import { type NpcLook, npcPicture } from "./pictures";

/**
 * The values of a numeric enum include its names as well, so only the numbers are kept.
 */
const everybody = Object.values(Npc).filter((npc) => typeof npc === "number");
const looks = everybody.flatMap((npc) =>
	[1, 2, 3, 4, 5].flatMap((stage) =>
		[false, true].map((isFoe) => ({ npc, stage, isFoe })),
	),
);

test("stages, moods and silhouettes make 110 different pictures, with no point mistyped", () => {
	const pictures = [
		...looks,
		...looks.map((look) => ({ ...look, shadow: "gray" })),
	].map(npcPicture);
	// The inner set drops repeated objects before they are turned into text; the outer one drops
	// equal pictures that were built apart.
	const different = new Set(
		[...new Set(pictures)].map((it) => JSON.stringify(it)),
	);
	expect(different.size).toBe(110);
	// A mistyped coordinate parses to NaN and ends up as that word in the path's text.
	expect([...different].filter((it) => it.includes("NaN"))).toEqual([]);
});

test.each<[string, NpcLook, Partial<NpcLook>]>([
	["a stage below 1", { npc: Npc.Char, stage: 1 }, { stage: -2 }],
	[
		"a stage past the last",
		{ npc: Npc.Char, stage: 5, isFoe: true },
		{ stage: 7 },
	],
	[
		"a foe without foe pictures",
		{ npc: Npc.HoodedFigure, stage: 1 },
		{ stage: 2, isFoe: true },
	],
	[
		"a shadow without a silhouette",
		{ npc: Npc.Tilde, stage: 3, isFoe: true },
		{ shadow: "gray" },
	],
	[
		"a silhouette's stage and mood",
		{ npc: Npc.Alt, stage: 1, shadow: "gray" },
		{ stage: 4, isFoe: true },
	],
])("%s gives the nearest picture, built once", (_, look, change) => {
	// `toBe` asks for the very same object, not merely an equal one.
	expect(npcPicture({ ...look, ...change })).toBe(npcPicture(look));
});

test("a silhouette gives nothing away: it has only the colour asked for", () => {
	for (const shadow of ["gray", "navy"]) {
		const paints = npcPicture({ npc: Npc.Wilds, stage: 1, shadow }).flatMap(
			({ props }) => [props.fill, props.stroke ?? "none"],
		);
		expect(new Set(paints)).toEqual(new Set([shadow, "none"]));
	}
});
