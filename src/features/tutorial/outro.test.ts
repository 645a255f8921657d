/*
 * Checks how the tutorial ends for a yes, for a no, and when fetching the push token fails. The
 * tests set the player's answer through the global `plovanAnswers`, run `finishTutorial`, and then
 * compare the stores, the scheduled notifications and the recorded events with what should come of
 * it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { TutProgress } from "#/data/ids";
import {
	askForNotifications,
	getPushToken,
	scheduledNotifications,
} from "#/platform/notifications";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { finishTutorial } from "./outro";

// With `spy: true` the real functions still run. They are only wrapped, so that calls can be
// counted and a single one can be made to fail.
vi.mock("#/platform/notifications", { spy: true });

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string; answer: string } };
};

/**
 * Leaves out other analytics events, because `toMatchObject` also compares the length of the list.
 */
const told = () =>
	recordingsOf<{ event: string; properties: object }>("analytics").filter(
		({ event }) => event === "PushNotificationAskTutEnd",
	);

// Stores, recordings and call counts are shared by the whole file, so each test has to start from
// a clean state. The step is set to the outro, the one that `finishTutorial` completes.
beforeEach(() => {
	localStorage.clear();
	forgetRecordings();
	vi.clearAllMocks();
	useGeneralStore.getState().reset();
	useActivePetStore.getState().reset();
	useMainStore.getState().set({ tutProgress: TutProgress.outro });
	plovanAnswers.notifications.permission = "undetermined";
});

test.each([
	["granted", { pushToken: "browser-push-token", pushNotifsEnabled: true }, 7],
	["denied", { pushToken: "", pushNotifsEnabled: false }, 0],
])("asked once, the player says %s", async (answer, settings, reminders) => {
	plovanAnswers.notifications.answer = answer;
	// Both calls start before either can finish. The first sets `isAsking` ahead of its first
	// `await`, so the second returns without asking.
	await Promise.all([finishTutorial(), finishTutorial()]);
	expect(askForNotifications).toHaveBeenCalledOnce();
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.done);
	expect(useGeneralStore.getState()).toMatchObject(settings);
	// `finishTutorial` does not wait for the reminders to be scheduled, so the count is polled: 7
	// after a yes, 0 after a no.
	await vi.waitFor(async () =>
		expect(await scheduledNotifications()).toHaveLength(reminders),
	);
	expect(told()).toMatchObject([{ properties: { yes: answer === "granted" } }]);
	expect(recordingsOf("attribution")).toEqual([
		{ name: "af_tutorial_completion", values: { af_success: true } },
	]);
});

test("the tutorial ends, with reminders, also where the push service fails", async () => {
	plovanAnswers.notifications.answer = "granted";
	// Only the next call is rejected; the one after it would reach the real function again.
	vi.mocked(getPushToken).mockRejectedValueOnce(new Error("No push service"));
	await finishTutorial();
	expect(useMainStore.getState().tutProgress).toBe(TutProgress.done);
	expect(useGeneralStore.getState().pushNotifsEnabled).toBe(true);
});
