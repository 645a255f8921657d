/*
 * Drives the pet screens through a rendered app and checks the result in the stores, the route
 * stack and the visible buttons. Most tests open a card with openCard, which seeds the visiting
 * copy and, for a friend, the stored copy too. Many actions are pressed twice on purpose, to show
 * that a double tap has the effect of one. State is changed directly through the stores when a
 * test needs something to happen behind the open screen.
 */
import { expect, test } from "vitest";
import { summon } from "#/components/pet/petMenuRules";
import { LoveLang } from "#/data/elements";
import { SelfCareId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { type ActivePet, useActivePetStore } from "#/state/activePets";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import {
	readyMadePet,
	renderScreen,
	screen,
	visitor,
	weekPets,
} from "#/testing/renderScreen";

const { wild, friend, starter } = weekPets;

/**
 * A pet without interactions is placed among the visitors only; one with interactions is also in
 * storage. The optional visit fields, such as checkedIn, go to the visiting copy.
 */
const openCard = (pet: Pet, visit?: Partial<ActivePet>) =>
	renderScreen(
		"ViewActivePet",
		{ petId: pet.id },
		{
			active0: { pets: [visitor(pet, visit)] },
			pets0: { pets: pet.interactions ? [pet] : [] },
		},
	);
/**
 * A friend lives in two stores at once, so a change must reach both. The stored copy comes first,
 * the visiting one second.
 */
const bothCopies = () => [
	usePetStore.getState().pets[0],
	useActivePetStore.getState().pets[0],
];
/**
 * Uses queryByRole, which gives null for a missing button instead of throwing, so absence can be
 * checked as well.
 */
const button = (name: string | RegExp) =>
	screen.queryByRole("button", { name });

test("a stranger offers its love language and nothing else, until it has left", async () => {
	const game = await openCard({ ...wild, loveLang: LoveLang.gifts });
	expect([button("Pet menu"), button("FEED"), button(/level|Evolve/)]).toEqual([
		null,
		null,
		null,
	]);
	await game.press(/Give Envy a treat/);
	expect(game.route()).toBe("FeedPet");
	await game.back();
	// A stranger has no stored copy to fall back on, so removing the visit leaves the open card
	// without a pet.
	await game.act(() => useActivePetStore.getState().removeActivePet(wild.id));
	await game.press("Return to your plovan");
	expect(game.stack()).toEqual(["Plovan"]);
});

test("evolving is paid once, and waits for the level and the skev matter", async () => {
	const game = await openCard({ ...friend, stage: 3, level: 19 });
	// Growing out of stage 3 costs 75, so 74 is one short. Level 19 is past the 15 that stage 3
	// asks for, which leaves the price as the only obstacle.
	await game.act(() => useMainStore.getState().set({ sm: 74 }));
	await game.press(/Evolve/);
	expect(bothCopies()).toMatchObject([{ stage: 3 }, { stage: 3 }]);
	await game.act(() => useMainStore.getState().set({ sm: 500 }));
	await game.pressTwice(/Evolve/);
	// 500 less a single 75. The second tap finds the pet already at stage 4 and returns before
	// paying.
	expect(useMainStore.getState().sm).toBe(425);
	expect(bothCopies()).toMatchObject([{ stage: 4 }, { stage: 4 }]);
	expect(usePetLogStore.getState().log[friend.speciesId]?.[-1]).toEqual({
		count: 1,
		stage: 4,
	});
	// Stage 4 asks for level 20, so the same pet at level 19 is now locked.
	expect(button("Locked until level 20")).not.toBeNull();
});

test("a pet that was befriended a moment ago has no second check-in", async () => {
	const game = await openCard(friend);
	expect(button(/^Check in with/)).not.toBeNull();
	// Ends the visit while the card stays open. The pet was never marked as checked in, so it is
	// the missing visit that has to hide the button.
	await game.act(() => useActivePetStore.getState().removeActivePet(friend.id));
	expect(button(/^Check in with/)).toBeNull();
});

test("a new name reaches both copies, and none is the species' own", async () => {
	const game = await openCard(friend);
	// Spaces are kept as typed. The empty name comes second, to show that it replaces " Pip " with
	// "Sad" and does not leave the old name standing.
	for (const [typed, name] of [
		[" Pip ", " Pip "],
		["", "Sad"],
	] as const) {
		await game.press(/^Rename/);
		await game.type(typed);
		await game.pressTwice("Done");
		expect(game.route()).toBe("ViewActivePet");
		expect(bothCopies()).toMatchObject([{ name }, { name }]);
	}
});

test("the physical check-in lies on the kits' picker, and is offered until it is done", async () => {
	const game = await openCard(friend, { checkedIn: true });
	await game.press(/Physical check in/);
	expect(game.stack()).toEqual([
		"Plovan",
		"ViewActivePet",
		"SelfCareKit",
		"SelfCareShell",
	]);
	expect(game.params()).toEqual({
		selfCareId: SelfCareId.physicalCheckIn,
		activePetId: friend.id,
	});
	// An empty check-in is enough to count as done and take the card away.
	await game.act(() =>
		useWellnessStore.getState().upsertExtra({ physicalCheckIn: {} }),
	);
	expect(screen.queryByText(/^Tell Pudding how/)).toBeNull();
});

// The first pet is both favorite and starter, so its row also fixes which refusal wins.
test.each([
	[{ ...starter, favorite: true }, "Can't let go of your favorite pet!"],
	[starter, "You can't let go of your starter pet!"],
])("the menu protects a pet: %#", async (pet, refusal) => {
	const game = await openCard(pet);
	await game.press("Pet menu");
	await game.press("let go");
	expect(game.route()).toBe("AlertModal");
	screen.getByText(refusal);
});

test("a pet is sent home, and summoned while there is room and it isn't there", async () => {
	const game = await openCard(friend);
	await game.press("Pet menu");
	await game.pressTwice("unsummon");
	expect(game.stack()).toEqual(["Plovan"]);
	expect(bothCopies()).toMatchObject([
		{ lastVisitedAt: expect.any(String) },
		undefined,
	]);

	// Seven calls: the second 1 is refused as already there, 2 to 5 fill the five places, and 6 is
	// refused for lack of room. A successful summon answers with something falsy, so the filter
	// leaves the two refusals.
	const answers: unknown[] = [];
	await game.act(() =>
		answers.push(...[1, 1, 2, 3, 4, 5, 6].map((n) => summon(readyMadePet(n)))),
	);
	expect(answers.filter(Boolean)).toEqual([
		"This pet is already in your plovan.",
		"You've reached the max of 5 pets in your plovan.",
	]);
	// Summoned pets arrive as checked in, so they do not offer a check-in of their own.
	expect(useActivePetStore.getState().pets.map((pet) => pet.checkedIn)).toEqual(
		Array(5).fill(true),
	);
});

test("a vivid friend is let go only after a question", async () => {
	const pet = { ...friend, isVivid: true };
	const game = await renderScreen(
		"KeepPetDecision",
		{ petId: pet.id },
		{ active0: { pets: [visitor(pet)] }, pets0: { pets: [pet] } },
	);
	// Cancel must leave the player on the decision, from where the question can be asked again.
	await game.press("LET GO");
	await game.press("Cancel");
	expect(game.route()).toBe("KeepPetDecision");
	await game.press("LET GO");
	await game.press("OK");
	expect(game.params()).toMatchObject({ state: "let-go" });
});

test("a visitor that is named first is kept under that name", async () => {
	const game = await renderScreen("NamePet", { petId: wild.id });
	await game.type("Pip");
	await game.pressTwice("Next");
	await game.press("Done");
	// The visitor was never stored before this, so the entry shows that naming alone led to
	// keeping it, under its old id.
	expect(usePetStore.getState().pets[0]).toMatchObject({
		id: wild.id,
		name: "Pip",
	});
});
