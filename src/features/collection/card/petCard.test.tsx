/*
 * Drives the pet card through rendered screens: the tests seed pet records, press and go back as a
 * player would, and then check texts, roles, routes and stores. openCard shows one pet on the
 * JustCaughtPet route, while the pager's tests open ViewPet with a filter. Changes made straight
 * to a store are wrapped in act, so that the screen has redrawn before the next check.
 */
import { expect, test } from "vitest";
import type { Pet } from "#/data/pet";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import {
	readyMadePet,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { inchesToFeet } from "./measurements";

/**
 * Puts the pet under test first, which the tests count on when they read pets[0]. The starter is
 * there so that a pet remains when the first is taken away.
 */
async function openCard(given: Partial<Pet>) {
	const pet = readyMadePet(60, given);
	const game = await renderScreen(
		"JustCaughtPet",
		{ petId: pet.id },
		{ pets0: { pets: [pet, weekPets.starter] } },
	);
	await game.wait(500);
	return game;
}

test("a height leaves out the part that is 0", () => {
	expect([3, 12, 29].map(inchesToFeet)).toEqual([`3"`, `1'`, `2' 5"`]);
});

test("the size tag changes at its bounds", async () => {
	const game = await openCard({});
	// The card stays open while its record changes, so the test also shows that the tag follows
	// the store.
	const { id } = usePetStore.getState().pets[0] as Pet;
	const tags = [];
	// The values straddle the bounds: 19 is XXS and 20 is XS, 85 is Small and 86 has no tag, 235
	// is XL and 236 is XXL.
	for (const sizeDeviation of [
		19, 20, 55, 56, 85, 86, 170, 171, 200, 201, 235, 236,
	]) {
		await game.act(() =>
			usePetStore.getState().updatePet(id, { sizeDeviation }),
		);
		// A dash stands for no tag, so each size keeps its place in the joined string.
		tags.push(screen.queryByText(/^(X+[SL]|Small|Large)$/)?.textContent ?? "-");
	}
	expect(tags.join(" ")).toBe(
		"XXS XS XS Small Small - - Large Large XL XL XXL",
	);
});

test.each([
	[Vivid.Infernal, "an absurd"],
	[Vivid.Subdued, "a rare"],
])("a deviant of vivid %i explains itself as %s one", async (variant, rank) => {
	// Both cases share the species and the vivid flag, so only variant can change the rank in the
	// sentence.
	const game = await openCard({
		speciesId: SpeciesId.Sad,
		isVivid: true,
		variant,
	});
	await game.press("Deviant Fire");
	screen.getByText(
		`Sad is usually water, but this one is ${rank} deviant fire.`,
	);
});

test("traits that are no numbers are 0 from then on", async () => {
	// Clarity is a proper number, to show that it is left alone. The check reads the store, so the
	// zeros must be in the record and not just on the screen.
	await openCard({
		intensity: Number.NaN,
		clarity: 9,
		stability: Number.NaN,
	});
	expect(usePetStore.getState().pets[0]).toMatchObject({
		intensity: 0,
		clarity: 9,
		stability: 0,
	});
});

test("the card of a pet that is gone leaves for the world, but not from under another screen", async () => {
	const game = await openCard({});
	// The modal has to be open before the pet goes, so that the card loses its pet while another
	// screen covers it.
	await game.press(/^INTENSITY/);
	await game.act(() => usePetStore.setState({ pets: [weekPets.starter] }));
	expect(game.route()).toBe("AlertModal");
	await game.back();
	expect(game.stack()).toEqual(["Plovan"]);
});

test("the pager's records are live, and a pet that leaves keeps its page but not its menu", async () => {
	const { id } = weekPets.friend;
	const game = await renderScreen("ViewPet", {
		petId: id,
		filter: { name: "pud" },
	});
	await game.press("Favorite pet", "checkbox");
	screen.getByRole("checkbox", { checked: true });
	// The press on one card must reach the pet's record in both stores.
	for (const { pets } of [
		usePetStore.getState(),
		useActivePetStore.getState(),
	]) {
		expect(pets.find((pet) => pet.id === id)?.favorite).toBe(true);
	}
	// The page goes on with the record from its opening, so the rename button still finds its
	// name, while isGone takes the menu away.
	await game.act(() => usePetStore.getState().removePet(id));
	screen.getByRole("button", { name: "Rename Pudding" });
	expect(screen.queryByRole("button", { name: "Pet menu" })).toBeNull();
});

test("a screen reader finds only the page that shows, and the system's back closes its menu first", async () => {
	const game = await renderScreen("ViewPet", {
		petId: weekPets.friend.id,
		filter: {},
	});
	screen.getByText("Wonder");
	expect(screen.getAllByRole("button", { name: /^Rename/ })).toHaveLength(1);
	await game.press("Pet menu");
	await game.press("let go");
	// The first back leaves the menu's screen in place; the second closes the menu, and still
	// doesn't leave the page.
	await game.back();
	expect(game.route()).toBe("ViewPet");
	await game.back();
	expect(screen.queryByRole("button", { name: "let go" })).toBeNull();
	expect(game.route()).toBe("ViewPet");
});

test("the pager offers a way back for a pet that isn't among its pages", async () => {
	// No pet has this id, so the pager finds no page to start on.
	const game = await renderScreen("ViewPet", { petId: "gone", filter: {} });
	await game.press("Go back");
	expect(game.stack()).toEqual(["Plovan"]);
});
