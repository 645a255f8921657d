/*
 * Plays through the nest on the rendered EggInfo screen, from placing crystals to deciding about
 * the hatched pet. The tests press buttons by their accessible names and then read the stores, the
 * scheduled notifications or the navigation stack. Many presses are doubled, to prove that a quick
 * second tap does not spend, hatch or navigate twice.
 */
import { expect, test, vi } from "vitest";
import { ActivityType, WellnessPlanId } from "#/data/ids";
import { ONE_HOUR, ONE_MINUTE } from "#/lib/time";
import { scheduledNotifications } from "#/platform/notifications";
import { useActivePetStore } from "#/state/activePets";
import { useWellnessStore } from "#/state/wellness";
import { renderScreen, screen } from "#/testing/renderScreen";
import { soundFiles } from "#/ui/sound/soundFiles";

const { Gratitude, Goal } = ActivityType;

/**
 * Starts with an empty nest, 9 Gratitude and 2 Goal crystals. The planId decides the egg's size,
 * and onEgg set to true switches the egg notice off. Push is enabled and permission granted, so
 * that switch is what differs between the tests.
 */
const openNest = (planId = WellnessPlanId.guided, onEgg = false) =>
	renderScreen("EggInfo", undefined, {
		active0: { eggInfo: null },
		wellness4: { planId, activityCounter: { [Gratitude]: 9, [Goal]: 2 } },
		general2: {
			pushNotifsEnabled: true,
			pushNotifsDisabledMap: { onEgg, onReminder: true },
		},
		answers: { notifications: { permission: "granted" } },
	});
/**
 * Matches the button in the hand whatever count it shows; the one in the egg reads "in the egg"
 * instead.
 */
const warmth = /^warmth: \d+ to place/;
/**
 * Filters by identifier prefix so that notifications of other kinds cannot disturb the count.
 */
const eggNotices = async () =>
	(await scheduledNotifications()).filter(({ identifier }) =>
		identifier.startsWith("onEgg3:"),
	);

// Three presses on warmth leave 2 in the egg, the small egg's limit. Two of determination make
// four crystals and bring the promise; taking one back leaves three and removes it.
test("crystals stop at the limit, promise a rarity, and are spent once on one egg with one notice", async () => {
	const game = await openNest();
	expect(screen.queryByRole("button", { name: "Start incubation" })).toBeNull();
	await game.press(warmth);
	await game.pressTwice(warmth);
	await game.pressTwice(/^determination: \d+ to place/);
	screen.getByText("Uncommon or higher guaranteed");
	await game.press("determination: 2 in the egg");
	screen.getByText(/^Place up to 2 of each/);

	await game.pressTwice("Start incubation");
	expect(useActivePetStore.getState().eggInfo).toMatchObject({
		crystalCounter: { [Gratitude]: 2, [Goal]: 1 },
		bigEgg: false,
	});
	// 9 - 2 = 7 and 2 - 1 = 1: the double press on start has subtracted the crystals once.
	expect(useWellnessStore.getState().activityCounter).toEqual({
		[Gratitude]: 7,
		[Goal]: 1,
	});
	const notices = await eggNotices();
	expect(notices).toHaveLength(1);
	// The notice is due 8 hours and 1 minute after startedAt. Searching the serialized trigger for
	// that timestamp avoids depending on the trigger's shape.
	expect(JSON.stringify(notices[0]?.trigger)).toContain(
		String(
			Date.parse(useActivePetStore.getState().eggInfo?.startedAt ?? "") +
				8 * ONE_HOUR +
				ONE_MINUTE,
		),
	);
});

test("the flexible plan makes a big egg, without a notice where those are switched off", async () => {
	const game = await openNest(WellnessPlanId.freestyle, true);
	// Six presses against a limit of 5, so the last one must have no effect.
	for (let i = 0; i < 3; i++) await game.pressTwice(warmth);
	await game.press("Start incubation");
	expect(useActivePetStore.getState().eggInfo).toMatchObject({
		crystalCounter: { [Gratitude]: 5 },
		bigEgg: true,
	});
	expect(await eggNotices()).toEqual([]);
});

test("crystals that a sync took away start no egg", async () => {
	const game = await openNest();
	await game.pressTwice(warmth);
	// Lowers the held count to 1 while 2 are already placed, so incubateEgg refuses and spends
	// nothing.
	await game.act(() =>
		useWellnessStore.getState().set({ activityCounter: { [Gratitude]: 1 } }),
	);
	await game.press("Start incubation");
	expect(useActivePetStore.getState().eggInfo).toBeNull();
	// The label shows held minus placed, so reading 1 here also proves that the egg was emptied
	// after the refusal.
	screen.getByRole("button", { name: "warmth: 1 to place" });
});

test("the time runs on until Hatch! appears, and one egg hatches one pet", async () => {
	const game = await renderScreen("EggInfo", undefined);
	screen.getByText("6h");
	// The extra 10 ms go just past the half hour, and the display must still read 30m.
	await game.wait(5.5 * ONE_HOUR + 10);
	screen.getByText("30m");
	await game.wait(ONE_HOUR / 2);
	const before = useActivePetStore.getState().pets.length;
	await game.pressTwice("Hatch!");
	const { eggInfo, pets } = useActivePetStore.getState();
	expect([eggInfo, pets.length]).toEqual([null, before + 1]);
	const stopped: unknown[] = [];
	// A plain function, not an arrow, because the mock needs the media element as its this. It is
	// installed before "Next" is pressed so that the pause on leaving is recorded.
	vi.spyOn(HTMLMediaElement.prototype, "pause").mockImplementation(function (
		this: HTMLMediaElement,
	) {
		stopped.push(this.getAttribute("src"));
	});
	await game.pressTwice("Next");
	expect(game.stack()).toEqual([
		"Plovan",
		"EggInfo",
		"EggHatch",
		"KeepPetDecision",
	]);
	expect(stopped).toContain(soundFiles.grow);
	// hatchEgg appends the new pet, so the last one in the list is the hatchling.
	expect(game.params()).toEqual({ petId: pets.at(-1)?.id, text: "???" });
});
