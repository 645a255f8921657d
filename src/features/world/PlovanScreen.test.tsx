import { expect, test } from "vitest";
import { TutProgress } from "#/data/ids";
import { Vivid } from "#/data/vivids";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import {
	renderScreen,
	screen,
	visitor,
	weekPets,
} from "#/testing/renderScreen";

test("a friend who visits opens a check-in, and back leads home", async () => {
	const game = await renderScreen("Plovan");
	await game.press("Pudding");
	expect(game.stack()).toEqual(["Plovan", "PetCheckIn"]);
	expect(game.params()).toEqual({ petId: weekPets.friend.id });
	await game.back();
	expect(game.route()).toBe("Plovan");
});

test("the tutorial's card comes by itself, once", async () => {
	const game = await renderScreen("Plovan", undefined, "started");
	await game.wait(500);
	expect(game.route()).toBe("TutCard");
	await game.back();
	await game.wait(5000);
	expect(game.route()).toBe("Plovan");
});

test("a stranger comes when the tutorial asks for one and none is left", async () => {
	await renderScreen("Plovan", undefined, {
		from: "started",
		main2: { tutProgress: TutProgress.befriendAPet, shownCurrTutModal: true },
		active0: { pets: [visitor(weekPets.starter)] },
	});
	expect(useActivePetStore.getState().pets).toMatchObject([
		{ isStarter: true },
		{ interactions: 0 },
	]);
});

test("a friend who returns with new visitors arrives anew, and doesn't keep the old spot", async () => {
	const game = await renderScreen("Plovan");
	const before = screen.getByRole("button", { name: "Pudding" });
	await game.act(() =>
		useActivePetStore.getState().set(({ pets }) => ({
			pets: pets.map((pet) => ({ ...pet, spawnId: `next ${pet.id}` })),
		})),
	);
	expect(screen.getByRole("button", { name: "Pudding" })).not.toBe(before);
});

test("a buddy that turns vivid keeps none of its old waves", async () => {
	const game = await renderScreen("Plovan");
	const waves = () =>
		screen
			.getByRole("button", { name: "Me" })
			.querySelector("stop")
			?.getAttribute("stop-color");
	const before = waves();
	await game.act(() =>
		usePetStore.getState().set({
			pets: [{ ...weekPets.starter, isVivid: true, variant: Vivid.Celestial }],
		}),
	);
	expect(waves()).not.toBe(before);
});
