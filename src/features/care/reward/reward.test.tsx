/*
 * Plays the care screens in a rendered game and checks what reaches the stores and the navigation
 * stack. The rules under test are that nothing is written before Done or Claim, that a double
 * press counts once, and that claiming a kept pet again changes nothing. Where nothing may change,
 * two text snapshots of six stores are compared.
 */
import { expect, test } from "vitest";
import { QuestId, TutProgress } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";
import { petToSmReward } from "./parting";

const { wild, friend, quietFriend } = weekPets;
const owned = (id: string) =>
	usePetStore.getState().pets.find((pet) => pet.id === id);
const visits = (id: string) =>
	useActivePetStore.getState().pets.some((pet) => pet.id === id);
/**
 * Text can't change along with the stores, so an earlier snapshot stays as it was. Functions drop
 * out in `JSON.stringify`, which leaves the data.
 */
const everything = () =>
	JSON.stringify(
		[
			useMainStore,
			usePetStore,
			useActivePetStore,
			usePetLogStore,
			usePlantStore,
			useGeneralStore,
		].map((store) => store.getState()),
	);

test("a visitor is kept once, however often the player goes back and befriends it", async () => {
	const game = await renderScreen(
		"KeepPetDecision",
		{ petId: wild.id },
		{ general2: { mEventProgressLimit: 5 } },
	);
	await game.press("Befriend");
	// Befriending just opens the reward; the pet isn't owned until Done.
	expect(owned(wild.id)).toBeUndefined();
	await game.pressTwice("Done");
	expect(game.stack().slice(1)).toEqual([
		"KeepPetDecision",
		"Reward",
		"NewSpecies",
	]);
	expect(owned(wild.id)).toMatchObject({ interactions: 1 });
	expect(visits(wild.id)).toBe(false);
	// The 240 that the tests below count from as well, plus 30 for the new species.
	expect(useMainStore.getState().sm).toBe(270);
	expect(usePetLogStore.getState().log[wild.speciesId]?.[-1]?.count).toBe(1);
	// At least one plant stands at a single step; which one is left open.
	expect(usePlantStore.getState().unlockProgress).toSatisfy((it: object) =>
		Object.values(it).includes(1),
	);
	expect(useGeneralStore.getState()).toMatchObject({
		mEventProgress: 1,
		questProgress: { [QuestId.catchPet]: { progress: 1 } },
	});

	// The pet is owned from here on. Both ways to claim again are tried: going back to the old
	// reward screen, and making the decision afresh.
	const after = everything();
	await game.back();
	await game.press("Done");
	await game.goTo("KeepPetDecision", { petId: wild.id });
	await game.press("Befriend");
	await game.press("Done");
	// There is no NewSpecies this time, because an owned pet leads straight to the last screen.
	expect(game.route()).toBe("JustCaughtPet");
	expect(everything()).toBe(after);
});

test("in the tutorial the visitor can only be kept, and that is the step", async () => {
	const game = await renderScreen(
		"KeepPetDecision",
		{ petId: wild.id },
		{ main2: { tutProgress: TutProgress.befriendAPet } },
	);
	expect(screen.queryByRole("button", { name: "LET GO" })).toBeNull();
	await game.press("Befriend");
	await game.press("Done");
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.viewNimbrels);
	expect(useGeneralStore.getState().mEventProgress).toBeLessThanOrEqual(
		useGeneralStore.getState().mEventProgressLimit,
	);
});

test("a full storage waits until a pet has gone", async () => {
	const game = await renderScreen(
		"KeepPetDecision",
		{ petId: wild.id },
		{ main2: { bonusPetLimit: 6 - 1000 } },
	);
	await game.press("Befriend");
	// The press doesn't get past the decision while there is no room.
	expect(game.route()).toBe("KeepPetDecision");
	await game.act(() => usePetStore.getState().removePet(friend.id));
	expect(screen.queryByText("Pet storage is full.")).toBeNull();
	await game.press("Befriend");
	expect(game.route()).toBe("Reward");
});

test("a friend is let go only by the claim, which closes its card and no more", async () => {
	const hat = ItemId["Top hat"];
	const game = await renderScreen(
		"LikesToList",
		{ pet: friend },
		{
			// The pets wear a hat so that the claim has an item to give back.
			pets0: ({ pets = [] }) => ({
				pets: pets.map((pet) => ({ ...pet, headItemId: hat })),
			}),
		},
	);
	await game.goTo("ViewActivePet", { petId: friend.id });
	const before = everything();
	await game.press("Pet menu");
	await game.press("let go");
	await game.press("Change your mind?");
	// Opening the reward and changing one's mind must leave no trace in the stores.
	expect(everything()).toBe(before);

	await game.press("let go");
	await game.pressTwice("Claim");
	// The reward and the pet's card are closed. The list below them stays, although Claim was
	// pressed twice.
	expect(game.stack()).toEqual(["Plovan", "LikesToList"]);
	expect([owned(friend.id), visits(friend.id)]).toEqual([undefined, false]);
	expect(useMainStore.getState()).toMatchObject({
		sm: 240 + petToSmReward(friend),
		items: [{ itemId: hat, quantity: 2 }],
	});
});

test("several pets go at once, and pay once", async () => {
	// No pet has the id "gone". It is passed over, and the other two still go and pay.
	const game = await renderScreen("MultiLetGoReward", {
		ids: ["gone", friend.id, quietFriend.id],
	});
	await game.pressTwice("Claim");
	expect(game.stack()).toEqual(["Plovan"]);
	expect(usePetStore.getState().pets).toHaveLength(4);
	expect(visits(quietFriend.id)).toBe(false);
	expect(useMainStore.getState().sm).toBe(
		240 + petToSmReward(friend) + petToSmReward(quietFriend),
	);
});
