/*
 * Plays the team screen through the rendered game: presses go to real buttons, and results are
 * read from the stores, the route and the labels. Every test opens the screen with `pickTeam`,
 * which loads the same three pets and a given team. Changes that other screens would make are
 * written to the stores inside `game.act`.
 */
import { expect, test } from "vitest";
import { Npc } from "#/data/npcs";
import { SkillId } from "#/data/skillIds";
import { putPetOnTeam } from "#/game/team/battleTeam";
import { useBattleStore } from "#/state/battle";
import { usePetStore } from "#/state/pets";
import { fighter } from "#/testing/arena";
import { renderScreen, screen } from "#/testing/renderScreen";
import { rememberStage } from "../runs/challengerProgress";
import { setUpRun } from "../runs/run";

const [ada, bo, cy] = [
	fighter("Ada", 30),
	{ ...fighter("Bo", 12), skillPoints: 5 },
	fighter("Cy", 4),
];

const pickTeam = (petIds: (string | null)[]) =>
	renderScreen(
		"PickTeam",
		{ scenario: "campaign" },
		{ pets0: { pets: [ada, bo, cy] }, battle: { petIds } },
	);
/**
 * The selected avatar is known by its pressed state, so this gives undefined when none is
 * selected.
 */
const selected = () =>
	screen
		.queryAllByLabelText(/, Lv/)
		.find((avatar) => avatar.getAttribute("aria-pressed") === "true")
		?.getAttribute("aria-label");
const run = () => useBattleStore.getState();

test("the selection follows the team, and an empty team can't enter", async () => {
	const game = await pickTeam([ada.id, bo.id]);
	await game.press("Add a pet");
	expect(game.params()).toEqual({ index: 2, mode: "campaign" });
	// Stands in for choosing Cy on the screen that was just opened.
	await game.act(() => putPetOnTeam(cy, 2, "campaign"));
	await game.back();
	expect(selected()).toBe("Cy, Lv4");

	await game.press("Bo, Lv12");
	await game.press("Remove");
	expect(run().petIds).toEqual([ada.id, null, cy.id]);
	expect(selected()).toBe("Ada, Lv30");
	// Each removal selects the first pet left: after Ada that is Cy, and after Cy nobody.
	await game.press("Remove");
	await game.press("Remove");
	expect(selected()).toBeUndefined();
	expect(screen.queryByText("Enter")).toBeNull();
});

test("a free slot is asked about; entering drops a pet that has left and lifts the horde", async () => {
	const game = await pickTeam([ada.id, "gone", bo.id]);
	await game.act(() => setUpRun(Npc.Tilde, 1));
	await game.press("Enter");
	await game.press("Cancel");
	// Cancelling must leave the run set up but not started.
	expect(run().active).toBe(false);

	// The double press must lead to one question and one entry, so a single Yes ends on the map.
	await game.pressTwice("Enter");
	await game.press("Yes");
	expect(game.stack()).toEqual(["BattleMap"]);
	expect(run()).toMatchObject({ active: true, petIds: [ada.id, null, bo.id] });
	// The weakest pet is Bo at 12, so the floor is 12 - 5 = 7, and the whole horde is lifted to
	// it.
	expect(run().encounters.map(({ pets }) => pets[0]?.level)).toEqual([7, 7, 7]);
	screen.getByText("Your team's power attracted stronger foes...");
});

test("a player with only two pets isn't asked for a third", async () => {
	const game = await pickTeam([ada.id, bo.id]);
	// The third pet is taken away after loading. With it, the free slot would bring up the
	// question.
	await game.act(() => usePetStore.setState({ pets: [ada, bo] }));
	await game.press("Enter");
	expect(game.stack()).toEqual(["BattleMap"]);
});

test("unspent skill points are marked until Pandora is met, and the grid opens the moves", async () => {
	const game = await pickTeam([ada.id, bo.id]);
	const marks = () => screen.queryAllByTestId("skill-points").length;
	// This mark is on Bo's avatar, as Ada is selected at first. Selecting Bo moves it into the
	// grid.
	expect(marks()).toBe(1);
	await game.press("Bo, Lv12");
	expect(
		screen
			.getByLabelText("Add a move")
			.contains(screen.getByTestId("skill-points")),
	).toBe(true);
	// This gives Pandora an entry in the map of challengers, which is all that the hints look at.
	await game.act(() => rememberStage(Npc.Pandora, 1));
	expect(marks()).toBe(0);

	await game.press("Skev Strike");
	expect(game.params()).toEqual({
		petId: bo.id,
		skillId: SkillId.SkevStrike,
		hideRemove: true,
	});
	await game.back();
	await game.press("Edit");
	expect([game.route(), game.params()]).toEqual([
		"PetMoveList",
		{ petId: bo.id },
	]);
});
