/*
 * Checks who comes to visit: wild pets drawn by plants, friends from among the owned pets, and the
 * refresh that brings both. The date is frozen, and where a case depends on chance, Math.random
 * returns chosen values. The pet, plant and wellness stores are reset before each test; the store
 * of active pets is not, so the refresh test fills it itself.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { LoveLang } from "#/data/elements";
import { genWildPet } from "#/data/genWildPet";
import { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { HOUR } from "#/lib/time";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import { type ActivePlant, usePlantStore } from "#/state/plants";
import { useWellnessStore } from "#/state/wellness";
import {
	getActivePetOpts,
	getFriendlyPets,
	getStarter,
	rollActivePets,
	rollWildPet,
	rollWildPetFromPlant,
} from "./visitorRolls";

/**
 * Months count from 0, so this is 10 March, the day that the mood test logs.
 */
const now = new Date(2026, 2, 10, 9, 5);

beforeEach(() => {
	// Fakes the date alone and leaves timers running as usual.
	vi.useFakeTimers({ now, toFake: ["Date"] });
	for (const store of [usePetStore, usePlantStore, useWellnessStore]) {
		store.getState().reset();
	}
});
afterEach(() => {
	vi.useRealTimers();
	vi.restoreAllMocks();
});

/** The next draws in order; a draw too many fails. */
function draw(...values: number[]) {
	// Values are handed out by position, so a changed order of draws in the tested code gives one
	// decision the value meant for another.
	return vi.spyOn(Math, "random").mockImplementation(() => {
		const value = values.shift();
		if (value === undefined) throw new Error("No more draws expected");
		return value;
	});
}

const plant = (plantId: number, fields: Partial<ActivePlant> = {}) => ({
	plantId,
	xp: 0,
	level: 1,
	stage: 1,
	nextVividSeed: "",
	...fields,
});

test("a visitor grows no further than the plant that drew it", () => {
	const tree = plant(PlantId["Tree of Life"], {
		level: 50,
		stage: 3,
		vivid: Vivid.Jaded,
	});
	vi.spyOn(Math, "random").mockReturnValue(0.49);
	// The plant is at level 50 and stage 3. A draw of 0.49 gives a visitor of level 10 and stage
	// 2, and 0.99 further down gives level 20 and stage 3.
	expect(rollWildPetFromPlant(tree)).toMatchObject({
		level: 10,
		stage: 2,
		isVivid: true,
		likes: [{ plantId: 1, vivid: Vivid.Jaded, stage: 3 }],
		checkedIn: false,
		interactions: 0,
	});
	// Spying again reuses the mock that is already there, so 0.99 takes the place of 0.49.
	vi.spyOn(Math, "random").mockReturnValue(0.99);
	expect(rollWildPetFromPlant(tree, true)).toMatchObject({
		level: 20,
		stage: 3,
		isVivid: false,
		variant: Vivid.Phantom,
		loveLang: LoveLang.words,
	});
});

// The number is the draw that picks one of three slots: 0.4 lands on index 1, the plant with id 2.
// 0.9 lands on index 2, which is empty, and the search wraps round to index 0. An unknown plant is
// passed over in the same way.
test.each([
	["an empty world", [null, null, null], 0, []],
	["an empty slot hands on", [plant(1), plant(2), null], 0.9, [1]],
	["the drawn slot", [plant(1), plant(2), null], 0.4, [2]],
	["a plant of a newer version", [plant(999), plant(2), null], 0, [2]],
])("who draws a wild visitor: %s", (_, activePlants, first, likes) => {
	usePlantStore.getState().set({
		activePlants: activePlants as [null, null, null],
	});
	// The slot has to be the first thing drawn, because `first` is handed out once and 0.5 answers
	// whatever follows.
	vi.spyOn(Math, "random").mockReturnValue(0.5).mockReturnValueOnce(first);
	const visitor = rollWildPet({ canFastCatch: true });
	// A like need not come from a plant. One without a `plantId` turns into false here and fails
	// the comparison.
	expect(
		visitor.likes.map((like) => "plantId" in like && like.plantId),
	).toEqual(likes);
	expect(visitor.canFastCatch).toBe(true);
	if (likes.length === 0) {
		expect(visitor).toMatchObject({
			speciesId: SpeciesId.Lonely,
			level: 1,
			stage: 1,
			isVivid: false,
		});
	}
});

const hoursAgo = (hours: number) =>
	new Date(now.getTime() - hours * HOUR).toISOString();

/** Owned pets a, b and c. */
function own(...fields: Partial<Pet>[]) {
	// The given fields come last, so a case can override the id or make a pet a favourite.
	const pets = fields.map((given, i) =>
		genWildPet({ id: "abc"[i], favorite: false, ...given }),
	);
	usePetStore.getState().set({ pets });
}

/**
 * 49 and 47 hours lie on either side of two days. A rested pet comes without a draw of its own, a
 * tired one needs a lucky one.
 */
const rested = { lastVisitedAt: hoursAgo(49) };
const tired = { lastVisitedAt: hoursAgo(47) };
/**
 * As the draw for whether anyone comes, 0.4 is a yes and 0.6 a no. For a tired pet 0.6 is a no
 * too, and it takes a value as low as 0.09 to bring it.
 */
const [yes, no] = [0.4, 0.6];
/**
 * The middle of one of four equal parts, away from the borders: 0.125, 0.375, 0.625 and 0.875.
 * Three pets have four parts because the last one leads back to the first pet.
 */
const start = (index: number) => (index + 0.5) / 4;

// Draws: does anyone come, who is asked first, then for each pet that has
// visited before whether it comes all the same, and after each pick again
// whether anyone comes.
test.each<[string, Partial<Pet>[], string[], number, number[], string[]]>([
	[
		"fresh pets come",
		[{}, {}, {}],
		[],
		2,
		[yes, start(1), yes, no],
		["b", "c"],
	],
	[
		"the last start is the first pet",
		[{}, {}, {}],
		[],
		1,
		[yes, start(3), no],
		["a"],
	],
	[
		"present pets are passed over",
		[{}, {}, {}],
		["a"],
		1,
		[yes, start(0), no],
		["b"],
	],
	[
		"only favourites come",
		[{}, { favorite: true }, {}],
		[],
		1,
		[no, start(0), no],
		["b"],
	],
	[
		"one pick is enough for two",
		[{}, tired, tired],
		[],
		2,
		[yes, start(0), yes, no, no],
		["a"],
	],
	[
		"the rested come",
		[tired, rested, tired],
		[],
		1,
		[yes, start(0), no, no, no],
		["b"],
	],
	[
		"chance brings a tired one",
		[tired, tired, tired],
		[],
		1,
		[yes, start(0), 0.09, no],
		["a"],
	],
	[
		"nobody comes, so the first do",
		[tired, tired, tired],
		["a"],
		2,
		[yes, start(0), no, no],
		["a", "b"],
	],
	[
		"none are wanted, one is asked",
		[{}, {}, {}],
		[],
		-1,
		[yes, start(0), no],
		["a"],
	],
	[
		"none are wanted, nobody comes",
		[tired, {}, {}],
		[],
		0,
		[yes, start(0), no],
		[],
	],
])("friends on a visit: %s", (_, owned, present, count, draws, expected) => {
	own(...owned);
	const excluded = present.map((id) => ({ id }));
	// Set up after the pets are made, so that making them can't use up any of the listed draws.
	draw(...draws);
	const visitors = getFriendlyPets(excluded, count);
	// When everybody else stays away, the first owned pets are taken even if they are present
	// already, which is why "a" is expected in that case.
	expect(visitors.map(({ id }) => id)).toEqual(expected);
	// Only the first one asks how the player is.
	expect(visitors.map((it) => it.shouldAskHowYouAre)).toEqual(
		expected.map((_, i) => i === 0),
	);
});

test("nobody asks for a mood that was logged today", () => {
	own({}, {}, {});
	// The score is 0, the lowest mood, which must count as logged and not as missing.
	useWellnessStore
		.getState()
		.set({ history: [{ day: "2026-03-10", moodScore: 0 }] });
	vi.spyOn(Math, "random").mockReturnValue(0);
	const asks = getFriendlyPets([], 2).map((it) => it.shouldAskHowYouAre);
	expect(asks).toEqual([false, false]);
});

test("the starter visits, or somebody in its place", () => {
	own({}, { isStarter: true });
	expect(getStarter(true)).toMatchObject({
		id: "b",
		shouldAskHowYouAre: true,
		checkedIn: false,
	});
	// Without any owned pet there is still one to show, and all that is fixed about it is that it
	// has a species.
	usePetStore.getState().set({ pets: [] });
	expect(getStarter().speciesId).toBeTypeOf("number");
});

// The count doesn't simply grow with time: one friend after ten minutes, none after half an hour,
// two after five hours. A refresh that lies in the future is treated like one long ago.
test.each([
	["never", undefined, 1],
	["ten minutes ago", -HOUR / 6, 1],
	["half an hour ago", -HOUR / 2, 0],
	["five hours ago", -5 * HOUR, 2],
	["in the future, the clock was set back", HOUR, 2],
])("new visitors after a refresh %s", (_, since, friends) => {
	const egg = { likes: [{ rarity: 1, eggColor: "#fff" }] };
	const pet = (id: string, fields = {}) => ({
		...genWildPet(),
		...getActivePetOpts(),
		id,
		...fields,
	});
	// The interaction marks these as friends, which is how the counts below tell them from the
	// wild visitor.
	const owned = ["a", "b", "c"].map((id) => pet(id, { interactions: 1 }));
	usePetStore.getState().set({ pets: owned });
	// Of these three the hatchling alone stays. The befriended one has the same egg, but its
	// interaction lets it go.
	useActivePetStore.getState().set({
		pets: [
			pet("old"),
			pet("hatchling", egg),
			pet("befriended", { ...egg, interactions: 1 }),
		],
		lastRefresh: since ? new Date(now.getTime() + since).toISOString() : "",
	});
	// The lowest count that the time allows.
	vi.spyOn(Math, "random").mockReturnValue(0.1);

	rollActivePets();

	const { pets, lastRefresh } = useActivePetStore.getState();
	// Relies on the pet that was kept standing ahead of the new ones.
	const [hatchling, ...fresh] = pets;
	expect(hatchling?.id).toBe("hatchling");
	expect(fresh.filter((it) => !it.interactions)).toHaveLength(1);
	// If the befriended pet had stayed, it would be counted here and make one too many.
	expect(fresh.filter((it) => it.interactions)).toHaveLength(friends);
	expect(lastRefresh).toBe(now.toISOString());
});
