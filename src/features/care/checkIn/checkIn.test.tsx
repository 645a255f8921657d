import { afterEach, expect, test, vi } from "vitest";
import { QuestId, TutProgress } from "#/data/ids";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import {
	renderGame,
	renderScreen,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { pickMemory } from "./memory";

const { friend, quietFriend } = weekPets;
const today = () => useWellnessStore.getState().history[0];
const recent = ["09", "08", "07"].map((day) => ({
	day: `2026-01-${day}`,
	cbt: "Too recent",
}));
const day = "2026-01-01";

afterEach(() => vi.restoreAllMocks());

test("a pet that asks hears the day's mood, and that is the tutorial's first step", async () => {
	const game = await renderScreen(
		"PetCheckIn",
		{ petId: friend.id },
		{ main2: { tutProgress: TutProgress.checkInWithStarter } },
	);
	screen.getByText(/. How are you\?$/);
	expect(screen.queryByRole("button", { name: /Next|Share mood/ })).toBeNull();
	await game.pressTwice("Bad");
	await game.pressTwice("Claim");
	expect(game.stack()).toEqual(["Plovan"]);
	expect(today()?.moodScore).toBe(0);
	expect(useMainStore.getState()).toMatchObject({
		sm: 390,
		tutProgress: TutProgress.waterPlant,
		shownCurrTutModal: false,
	});
	expect(
		useGeneralStore.getState().questProgress[QuestId.setMood]?.progress,
	).toBe(1);
	const owned = usePetStore.getState().pets.find(({ id }) => id === friend.id);
	expect(owned?.level).toBeGreaterThan(friend.level);
	expect(useActivePetStore.getState().pets[0]).toMatchObject({
		...owned,
		checkedIn: true,
	});
});

test("a mood that is offered is a further one", async () => {
	const game = await renderScreen("PetCheckIn", { petId: quietFriend.id });
	await game.press("Share mood?");
	await game.press("Great");
	await game.press("Claim");
	expect(today()?.moodScore).toBeUndefined();
	expect(today()?.extras).toEqual([{ moodScore: 4 }]);
});

test("a pet remembers one thing of an older day, and shows nothing else of it", async () => {
	const entry = { day, goal: "Walk", gratitude: "Soup", reflection: "Private" };
	const game = await renderGame({ wellness4: { history: [...recent, entry] } });
	vi.spyOn(Math, "random").mockReturnValue(0.5);
	await game.goTo("PetCheckIn", { petId: quietFriend.id });
	screen.getByText(/Soup/);
	expect(screen.queryByText(/Walk|Private|Too recent/)).toBeNull();
	await game.press(/edit/i);
	expect([game.route(), game.params()]).toEqual(["EditEntryModal", { day }]);

	await game.act(() =>
		useWellnessStore.getState().upsertFromJournal({ day, goal: "Walk" }),
	);
	await game.back();
	expect(game.route()).toBe("PetCheckIn");
	expect(screen.queryByRole("button", { name: /edit/i })).toBeNull();
});

test("neither the last days nor a mood alone are memories", () => {
	vi.spyOn(Math, "random").mockReturnValue(0.5);
	expect(pickMemory(recent)).toBeUndefined();
	expect(pickMemory([...recent, { day, moodScore: 3 }])).toBeUndefined();
});
