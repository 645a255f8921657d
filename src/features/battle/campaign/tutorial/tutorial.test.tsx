/*
 * Plays the tutorial through the rendered screen, starting from a stored step, and checks the
 * navigation stack and the stores. The waits follow the delays in the scenes, such as 2000 for the
 * buttons and 1500 for the dive, so they must change together.
 */
import { expect, test } from "vitest";
import { getPetStartingMoves } from "#/data/moveDecks";
import { BattleTutProgress } from "#/data/npcs";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { usePetStore } from "#/state/pets";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";

const { starter, friend } = weekPets;
const TAP = "TAP ANYWHERE TO CONTINUE";
/**
 * `world` is spread last, so a `general2` in it would replace the step given here.
 */
const at = (battleTutProgress: BattleTutProgress, world = {}) =>
	renderScreen("BattleTutorial", undefined, {
		general2: { battleTutProgress },
		...world,
	});

// The foe is three levels below the pet but at least level 1. Level 3 thus comes from a starter of
// level 6, and level 1 from a friend of level 4 or less.
test.each([
	["the starter", "", starter, { speciesId: SpeciesId.Anger, level: 3 }],
	["the buddy", friend.id, friend, { speciesId: SpeciesId.Anxious, level: 1 }],
])(
	"%s sets out with its starting moves against a foe that suits it",
	async (_, buddyId, pet, foe) => {
		const game = await at(BattleTutProgress.start, { main2: { buddyId } });
		await game.wait(2000);
		// The second press must not count, or the run could be set up twice.
		await game.pressTwice("Explore the Skev");
		await game.wait(1500);
		expect(game.stack()).toEqual(["BattleMap"]);
		expect(useBattleStore.getState()).toMatchObject({
			active: true,
			petIds: [pet.id],
			encounters: [
				{ pets: [{ ...foe, moves: [{ skillId: SkillId.SkevPulse }] }] },
			],
		});
		const sent = usePetStore.getState().pets.find(({ id }) => id === pet.id);
		expect(sent?.moves).toEqual(
			getPetStartingMoves(pet).map((skillId) => ({ skillId })),
		);
	},
);

test("a player who turns back at the last moment isn't thrown into the run", async () => {
	const game = await at(BattleTutProgress.start);
	await game.wait(2000);
	await game.press("Explore the Skev");
	// Goes back within the 1.5 seconds between the press and the start of the run. The long wait
	// then outlasts that timer.
	await game.back();
	await game.wait(5000);
	expect(game.stack()).toEqual(["Plovan"]);
	expect(useBattleStore.getState().active).toBe(false);
});

test("after a restart the ending goes on without the foe, and the hooded figure can't be tapped away at once", async () => {
	const game = await at(BattleTutProgress.victoryMessage);
	await game.wait(2500);
	screen.getAllByText(/The hostile Nimbrel is out of energy/);
	await game.press(TAP);
	// This tap lands on the hooded figure while it is still appearing, so it is ignored.
	await game.press(TAP);
	expect(screen.queryByText("A world awaits.")).toBeNull();
	await game.wait(2000);
	// Now the tap brings the darkness, but the stored step stays the same until the next one.
	await game.press(TAP);
	expect(useGeneralStore.getState().battleTutProgress).toBe(
		BattleTutProgress.hoodedFigure,
	);
	await game.press(TAP);
	expect(useGeneralStore.getState().battleTutProgress).toBe(
		BattleTutProgress.done,
	);
	expect(game.stack()).toEqual(["Plovan", "ChooseChallenger"]);
});
