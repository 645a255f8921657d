/*
 * Checks the reward rules on plain records, without rendering a screen: the cards, the screens
 * that follow, and whether there is anything to write. `records` describes a player who doesn't
 * own the pet, has empty logs and has every plant at -1, which keeps plant cards out of the
 * expected lists. The last two tests go a level lower, to the items that pets leave behind and the
 * steps of the plants.
 */
import { expect, test } from "vitest";
import { ItemId } from "#/data/itemIds";
import { getAllPlants } from "#/data/plants";
import { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import type { NextRoute } from "#/ui/navigation/navigation";
import { readyMadePet } from "../../../../tools/worlds";
import { type RewardRecords, rewardOutcome } from "./careOutcome";
import { partingOf, petToSmReward } from "./parting";
import { advancePlants } from "./plantUnlocks";

const now = new Date("2026-03-01T09:00Z");
const allUnlocked = Object.fromEntries(
	getAllPlants().map(({ id }) => [id, -1]),
);
const records = (given: Partial<RewardRecords> = {}): RewardRecords => ({
	owned: undefined,
	log: {},
	vividLog: {},
	unlockProgress: allUnlocked,
	...given,
});

// Species 0 and vivid 0, which are easily taken for none.
const speciesId = 0 as SpeciesId;
const variant = 0 as Vivid;
const pet = readyMadePet(1, { speciesId, variant, isVivid: true, stage: 3 });
const seen = { count: 1, stage: 1 };
/**
 * The vivid is logged from another species, so it is known in general but still new for species 0.
 */
const knownVivid = { [variant]: { speciesId: SpeciesId.Joy, stage: 1 } };

/**
 * Unrolls the nested `next` params into a flat list of route names, in the order in which the
 * player meets them.
 */
const routesOf = (next?: NextRoute): string[] =>
	next
		? [next.route, ...routesOf((next.params as { next?: NextRoute }).next)]
		: [];

// The 60 is 30 for the new species and 30 for a vivid that is new to it. A vivid known from
// another species still pays its 30 but opens no NewVivid screen.
test.each([
	[
		"a new species in a new vivid",
		true,
		{},
		[{ vivid: variant }, { xp: 220 }, { sm: 60 }],
		["NewSpecies", "NewVivid"],
	],
	["a new plain species", false, {}, [{ xp: 220 }, { sm: 30 }], ["NewSpecies"]],
	[
		"a vivid known from another species",
		true,
		{ log: { [speciesId]: { [-1]: seen } }, vividLog: knownVivid },
		[{ vivid: variant }, { xp: 220 }, { sm: 30 }],
		[],
	],
	[
		"nothing new",
		true,
		{ log: { [speciesId]: { [variant]: seen } }, vividLog: knownVivid },
		[{ xp: 220 }],
		[],
	],
	["a pet that is kept already", true, { owned: pet }, [], []],
])("keeping %s", (_, isVivid, given, cards, discoveries) => {
	const outcome = rewardOutcome(
		{ pet: { ...pet, isVivid }, state: "keep" },
		records(given),
		now,
	);
	expect(outcome.cards).toEqual(cards);
	expect(routesOf(outcome.next as NextRoute)).toEqual([
		...discoveries,
		"JustCaughtPet",
	]);
	expect(!!outcome.writes).toBe(cards.length > 0);
});

// Just `extra: false` pays more: five times the xp, and 75 + 25 × 3 = 150 for a pet of stage 3. A
// missing mood and an extra one pay alike.
test.each([
	[undefined, 220, petToSmReward(pet)],
	[{ score: 0, extra: true }, 220, petToSmReward(pet)],
	[{ score: 0, extra: false }, 1100, 150],
])("a check-in with the mood %o", (moodScore, xp, sm) => {
	const owned = { ...pet, level: 40, interactions: 7 };
	const { cards, writes } = rewardOutcome(
		{ pet, state: "already-own", moodScore },
		records({ owned }),
		now,
	);
	expect(cards).toEqual([{ xp }, { sm }]);
	// The owned pet has grown since the screen got its copy.
	expect(writes).toMatchObject({ changes: { level: 40, interactions: 8 } });
});

test("a friend that a sync has taken away pays nothing", () => {
	const { writes } = rewardOutcome(
		{ pet, state: "let-go-friend" },
		records(),
		now,
	);
	expect(writes).toBeUndefined();
});

test("everything that leaving pets wear comes back", () => {
	const hat = ItemId["Top hat"];
	const scarf = ItemId["Maroon ribbon scarf"];
	const pets = [
		readyMadePet(1, { headItemId: hat, neckItemId: scarf }),
		readyMadePet(2, { headItemId: hat }),
		readyMadePet(3),
	];
	// The two hats add up under one key, and the third pet, which wears nothing, adds no entry.
	expect(partingOf(pets, {}).items).toEqual({ [hat]: 2, [scarf]: 1 });
});

test("letting go advances only its own plants, and none beyond its goal", () => {
	// Enough pets for at least one plant to reach its goal, which the check after next makes sure
	// of before the loop looks at finished plants.
	const pets = Array.from({ length: 400 }, (_, i) => readyMadePet(i));
	const advances = advancePlants("let-go", pets, {});
	expect(advances.some(({ complete }) => complete)).toBe(true);
	for (const { plant, progress, complete } of advances) {
		expect(plant.unlockType).toBe("let-go");
		// A finished plant stands at exactly 1, even with pets left over. An unfinished one has
		// moved a step for each pet that counts for it.
		if (complete) expect(plant.toPercentComplete(progress)).toBe(1);
		else expect(progress).toBe(pets.filter(plant.shouldIncProgress).length);
	}
});
