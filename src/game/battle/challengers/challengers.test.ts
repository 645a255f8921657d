import { afterEach, expect, test, vi } from "vitest";
import { ItemId } from "#/data/itemIds";
import { Npc } from "#/data/npcs";
import { getChallengerDisplay } from "#/i18n";
import { getChallengerStageCount, ladder } from "./ladder";
import { challengerReputationPointsToString } from "./reputation";
import { challengers, getChallenger, getChallengerStage } from "./table";

afterEach(() => vi.restoreAllMocks());

const offer = (npc: Npc, itemId: number, isThrow = false, contrary = false) =>
	getChallenger(npc)?.foodResponse?.(itemId, isThrow, contrary);

test("every stage is counted, and shows its own texts", () => {
	for (const { npc, stages } of challengers) {
		expect(stages).toHaveLength(getChallengerStageCount(npc));
		for (const stage of stages)
			expect(getChallengerDisplay(stage)).toEqual(stage);
	}
});

test("the levels rise along the ladder, and a team is made once", () => {
	const stages = [1, 2, 3, 4, 5].flatMap((stage) =>
		ladder.map((npc) => getChallengerStage(npc, stage)),
	);
	const levels = stages.flatMap((stage) => stage?.levelRange ?? []);
	expect(levels).toEqual([...new Set(levels)].sort((a, b) => a - b));
	expect(stages[0]?.pets).toBe(stages[0]?.pets);
});

// In the ladder's order: Tilde, Char, Hyphen, Alt, Volo, Pecunia, Promise, Pandora.
test.each<[string, number, boolean, boolean, number[]]>([
	[
		"a rare snack shared",
		ItemId["Organic acai bowl"],
		false,
		false,
		[2, 1, 1, 15, 1, 1, 2, 5],
	],
	[
		"a legendary one thrown",
		ItemId.Kousa,
		true,
		false,
		[-10, -1, -1, -1, 0, -12, -10, -20],
	],
	[
		"a throw at a friend",
		ItemId.Kousa,
		true,
		true,
		[-2, -2, -2, 0, -2, -2, -2, -2],
	],
	[
		"pizza for a foe",
		ItemId["New York pizza"],
		false,
		true,
		[1, 1, 1, 1, 10, 10, 1, 10],
	],
	[
		"Char's favourite",
		ItemId["Mac and cheese"],
		false,
		false,
		[1, 20, 1, 1, 1, 1, -1, 1],
	],
	[
		"Char's favourite when he is a foe",
		ItemId["Mac and cheese"],
		false,
		true,
		[1, 1, 1, 1, 1, 1, -1, 1],
	],
	[
		"an unknown item thrown",
		999_999,
		true,
		false,
		[-1, -1, -1, -1, 0, -4, -1, -2],
	],
])(
	"each challenger has an answer to %s",
	(_, itemId, isThrow, contrary, points) => {
		vi.spyOn(Math, "random").mockReturnValue(0.1);
		expect(
			ladder.map((npc) => offer(npc, itemId, isThrow, contrary)?.points),
		).toEqual(points);
	},
);

test("a surprise comes only by chance, except to Promise", () => {
	vi.spyOn(Math, "random").mockReturnValue(0.9);
	expect(offer(Npc.Char, ItemId["Mac and cheese"], false, true)?.points).toBe(
		20,
	);
	expect(offer(Npc.Promise, ItemId.Kousa, true, true)?.points).toBe(-2);
});

test("three challengers respect only a haul of three kinds", () => {
	const pointsFor = (kinds: number) =>
		ladder.map(
			(npc) => getChallenger(npc)?.takingResponse?.(Array(kinds)).points,
		);
	expect(pointsFor(2)).toEqual([1, 1, 1, 1, 0, 1, 0, 0]);
	expect(pointsFor(3)).toEqual(Array(8).fill(1));
});

test.each([
	[0, "???"],
	[-1, "Skeptic"],
	[-9, "Adversary"],
	[-10, "Enemy"],
	[-5000, "Obsessed"],
	[2, "Good Friend"],
	[999, "Soulmate"],
	[Number.NaN, "Acquaintance"],
])("%d points of friendship are called %s", (points, title) => {
	expect(challengerReputationPointsToString(points)).toBe(title);
});
