import { expect, test } from "vitest";
import { TrinketId } from "#/data/battleIds";
import { petDefaults } from "#/data/genWildPet";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SpeciesId } from "#/data/species";
import { isEggReady } from "#/game/eggs/eggTime";
import { afterPlovanLoad } from "#/game/sync/afterLoad";
import { type EggInfo, useActivePetStore } from "#/state/activePets";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { readyMadePet, renderGame, weekPets } from "#/testing/renderScreen";

const { starter, friend } = weekPets;
const stored = (state: object, version = 0) =>
	JSON.stringify({ state, version });

const copiesOf = (name: string) =>
	Object.keys(localStorage)
		.filter((key) => key.startsWith(`${name}.`))
		.map((key) => localStorage.getItem(key));

test.each<[string, object]>([
	["pets0", { pets: "none" }],
	["pets0", { pets: [null, { ...starter, nature: 99, speciesId: "Sad" }] }],
	["pets0", { pets: [{ ...starter, name: "", speciesId: -1 }] }],
	["active0", { pets: [{ ...friend, stage: 0, likes: null }, 7] }],
	["plants0", { activePlants: [{}], myPlants: {} }],
	["wellness4", { history: [7], todos: null }],
	["battle", { owedReward: 3, inventory: [1], npc: 99 }],
	["general2", { questProgress: 7, set: 1 }],
	["plovanSync1", { lock: "junk", outdated: true }],
])("%s with %j is put aside, and the player gets in", async (name, state) => {
	const game = await renderGame({ [name]: stored(state) });
	await game.wait(1000);
	expect(game.stack()).toEqual(["Plovan"]);
	expect(copiesOf(name)).toEqual([stored(state)]);
	expect(game.takeErrors()).toEqual([expect.stringMatching(/^Mended/)]);
});

test("what is empty or missing is no damage, and no copy takes up room", async () => {
	const { interactions, nature, ...older } = friend;
	const documents = {
		pets0: { pets: [{ ...starter, headItemId: null, neckItemId: "" }] },
		active0: { pets: [older, null], eggInfo: { id: "a" }, lastRefresh: null },
		main2: { starterId: 1, sm: null, onboardingState: null, bgs: [null] },
		wellness4: { history: [{ day: "2026-01-02", extras: null }], level: null },
		general2: { questProgress: null, trustedMaxSpeciesId: "70" },
		battle: { petIds: [null, "a"], owedReward: null },
		plants0: { activePlants: [null, { plantId: 1 }] },
	};
	const game = await renderGame(
		Object.fromEntries(
			Object.entries(documents).map(([name, state]) => [name, stored(state)]),
		),
	);
	await game.wait(1000);
	expect(Object.keys(documents).flatMap(copiesOf)).toEqual([]);
	expect(useGeneralStore.getState().trustedMaxSpeciesId).toBe(70);
});

test.each([
	["lacks the starter", stored({})],
	["names no species", stored({ starterId: "1" })],
	["is of a newer version", stored({ starterId: 1 }, 7)],
])("a main document that %s costs no pet", async (_, main2) => {
	const pets = [friend, starter];
	const game = await renderGame({ main2, pets0: { pets } });
	game.takeErrors();
	expect(game.stack()).toEqual(["Plovan"]);
	expect(useMainStore.getState().starterId).toBe(starter.speciesId);
	expect(usePetStore.getState().pets).toEqual(pets);
});

test("a starter that the full device didn't take is made at the next start", async () => {
	const data = { starterId: SpeciesId.Envy, starterName: "Pip" };
	await renderGame({
		main2: { starterId: SpeciesId.Envy, onboardingState: { step: 1, data } },
		pets0: { pets: [friend] },
	} as never);
	expect(usePetStore.getState().pets).toMatchObject([
		{ id: friend.id },
		{ name: "Pip", speciesId: SpeciesId.Envy, isStarter: true },
	]);
});

test("a save that lacks the starter's mark gives it back to the first pet of its species", async () => {
	const pets = [
		readyMadePet(7, { speciesId: starter.speciesId }),
		{ ...starter, isStarter: undefined },
		readyMadePet(8, { speciesId: starter.speciesId, webId: "imported" }),
	];
	const game = await renderGame();
	await game.act(() => {
		usePetStore.getState().set({ pets });
		afterPlovanLoad({ resetScreens: true });
	});
	expect(usePetStore.getState().pets).toEqual([pets[0], starter, pets[2]]);
});

test("what a stored pet or egg lacks has a usual value", () => {
	const bare = { id: "a", speciesId: SpeciesId.Envy };
	expect(usePetStore.checkShapes({ pets: [bare] }).fields.pets).toEqual([
		{ ...petDefaults, ...bare, name: "Envy" },
	]);
	const { eggInfo } = useActivePetStore.checkShapes({
		eggInfo: { id: "a", startedAt: "long ago" },
	}).fields;
	expect(isEggReady(eggInfo as EggInfo)).toBe(true);
});

test("a fight of a newer version goes on without what is unknown here", () => {
	const known = {
		effects: [
			{ type: "named-effect", effectId: NamedEffectId.rust, duration: 9 },
			{
				type: "stat-effect",
				field: "calm",
				operation: "mult",
				value: 2,
				duration: 9,
			},
		],
		trinkets: [TrinketId.bathBomb],
	};
	const encounter = {
		id: "a",
		pets: [friend],
		effects: [
			...known.effects,
			{ type: "named-effect", effectId: 999, duration: 9 },
			{ ...known.effects[1], field: "luck" },
			{ type: "weather", duration: 9 },
		],
		trinkets: [...known.trinkets, 999],
	};
	const { encounters } = useBattleStore.checkShapes({
		encounters: [encounter],
	}).fields;
	expect(encounters).toEqual([{ ...encounter, ...known }]);
});

test("the check of a save tells a malformed part from a mended one", () => {
	const { checkShapes } = usePetStore;
	expect(checkShapes([]).isMalformed).toBe(true);
	expect(checkShapes({ pets: {} }).isMalformed).toBe(true);
	const fromNewerApp = { ...friend, speciesId: 999 };
	expect(
		checkShapes({
			pets: [7, fromNewerApp],
			addPet: 1,
			_hasHydrated: false,
			unknown: 2,
		}),
	).toEqual({
		fields: { pets: [fromNewerApp], unknown: 2 },
		mended: ["pets"],
		isMalformed: false,
	});
});
