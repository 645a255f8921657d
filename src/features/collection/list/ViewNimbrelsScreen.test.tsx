import { fireEvent } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { TutProgress } from "#/data/ids";
import { getPetStartingMoves } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { useBattleStore } from "#/state/battle";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import {
	readyMadePet,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { PetSprite } from "#/ui/sprites/PetSprite";

vi.mock("#/ui/sprites/PetSprite", () => ({
	hatRoom: () => 0,
	PetSprite: vi.fn(() => null),
}));

const plain = { isVivid: false, level: 1, stage: 1 };
const ada = readyMadePet(50, {
	...plain,
	name: "Ada",
	speciesId: SpeciesId.Anger,
});
const bo = readyMadePet(51, {
	...plain,
	name: "Bo",
	speciesId: SpeciesId.Envy,
	favorite: true,
});
const cy = readyMadePet(52, {
	...plain,
	name: "Cy",
	speciesId: SpeciesId.Sad,
	stage: 3,
});
const world = { pets0: { pets: [ada, bo, cy, weekPets.starter] } };

const tiles = () =>
	screen
		.queryAllByRole("button", { name: /Lv\d/ })
		.map((tile) => tile.textContent?.split("Lv")[0])
		.sort()
		.join(" ");

const LONG = 700;

const openList = () => renderScreen("ViewNimbrels", undefined, world);

/** A whole touch: a bare click after a long press counts as the end of that press. */
async function touch(
	game: Awaited<ReturnType<typeof openList>>,
	name: RegExp,
	ms = 0,
) {
	const tile = screen.getByRole("button", { name });
	await game.act(() => fireEvent.mouseDown(tile));
	await game.wait(ms);
	await game.act(() => fireEvent.mouseUp(tile));
	await game.press(tile);
}

test("opening the list is a step of the tutorial", async () => {
	const game = await renderScreen("ViewNimbrels", undefined, {
		main2: { tutProgress: TutProgress.viewNimbrels, shownCurrTutModal: true },
	});
	await game.wait(3000);
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.placeTree);
	expect(game.route()).toBe("ViewNimbrels");
});

test("a search waits for the last key; suggestions and the dialog become chips", async () => {
	const game = await openList();
	await game.press("Search");
	await game.type(" B");
	expect(tiles()).toBe("Ada Bo Cy Momo");
	await game.wait(250);
	expect(tiles()).toBe("Bo");

	await game.type("fi");
	await game.wait(250);
	await game.type("fir");
	await game.press("Fire");
	await game.wait(250);
	expect(tiles()).toBe("Ada");
	await game.press("Remove filter Fire");

	for (const _ of ["once", "again"]) {
		await game.press("Filter");
		await game.press("Stage");
		await game.pressTwice("Stage 3");
		expect([game.route(), tiles()]).toEqual(["ViewNimbrels", "Cy"]);
		await game.press("Remove filter Stage 3");
	}
	expect(tiles()).toBe("Ada Bo Cy Momo");
});

test("the current sort key turns round, once for a double tap; another starts descending", async () => {
	const game = await openList();
	for (const [key, sortBy] of [
		["Recent", { sortKey: 1, asc: true }],
		["Name", { sortKey: 3, asc: false }],
	] as const) {
		await game.press(/^Sort by/);
		await game.pressTwice(new RegExp(`^${key}`));
		expect(usePetStore.getState().sortBy).toEqual(sortBy);
	}
});

test("letting go spares the starter, asks about a favourite, and keeps the order of choosing", async () => {
	const game = await openList();
	await touch(game, /^Momo/, LONG);
	await game.press("OK");
	await touch(game, /^Cy/, LONG);
	await touch(game, /^Bo/);
	await game.press("Cancel");
	await touch(game, /^Ada/);
	await touch(game, /^Bo/);
	await game.press("Confirm");
	await touch(game, /^Cy/);
	await touch(game, /^Cy/);
	await game.press("Let go 3");
	expect(game.params()).toEqual({ ids: [cy.id, ada.id, bo.id] });

	await game.back();
	screen.getByRole("button", { name: "Let go 3" });
	await game.act(() => usePetStore.getState().removePet(cy.id));
	await touch(game, /^Ada/, LONG);
	screen.getByRole("button", { name: "Let go 1" });
	await touch(game, /^Ada/);
	screen.getByRole("button", { name: /^Sort by/ });
});

test("a change to one pet redraws one tile", async () => {
	const game = await openList();
	await game.wait(1000);
	vi.mocked(PetSprite).mockClear();
	await game.act(() => usePetStore.getState().updatePet(cy.id, { level: 2 }));
	// The world below draws its visitors too.
	const drawn = vi
		.mocked(PetSprite)
		.mock.calls.map(([{ pet }]) => pet as Pet)
		.filter(({ id }) => [ada.id, bo.id, cy.id].includes(id));
	expect(drawn).toEqual([{ ...cy, level: 2 }]);
});

test("a pick fills its slot, and replaces two basic moves without losing an upgrade", async () => {
	const [first, second] = getPetStartingMoves(ada);
	const novice = {
		...ada,
		isStarter: true,
		moves: [{ skillId: SkillId.SkevPulse }, { skillId: SkillId.SkevStrike }],
		skillUnlockMap: { [first]: { upgraded: true } },
	};
	const stranger = { ...cy, speciesId: 999 as SpeciesId };
	const game = await renderScreen(
		"PickPetForTeam",
		{ index: 2, mode: "campaign" },
		{ pets0: { pets: [novice, bo, stranger] } },
	);
	await game.act(() => useBattleStore.setState({ petIds: [bo.id] }));
	expect(tiles()).toBe("Ada");
	await game.pressTwice(/^Ada/);
	expect(game.stack()).toEqual(["Plovan"]);
	expect(useBattleStore.getState().petIds).toEqual([bo.id, null, ada.id]);
	expect(usePetStore.getState().pets[0]).toMatchObject({
		moves: [{ skillId: first, upgraded: true }, { skillId: second }],
		skillUnlockMap: { [first]: { upgraded: true }, [second]: {} },
	});
});
