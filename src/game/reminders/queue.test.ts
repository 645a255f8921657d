/*
 * Checks that queued work runs in order, survives failures and tells refreshes and changes about
 * each other. The notification module is spied on, so its functions run unless a test makes one
 * call fail. Tests queue several calls without waiting in between, because the order of queueing
 * is what counts.
 */
import { beforeEach, expect, test, vi } from "vitest";
import {
	cancelNotification,
	scheduledNotifications,
	scheduleNotification,
} from "#/platform/notifications";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import {
	cancelAllPlovanNotifications,
	cancelNotifsWithPrefix,
	cancelPlovanNotification,
	isNotificationPermissionDenied,
	mutatePlovanNotifications,
	runPlovanNotificationRefresh,
	safeScheduleNotificationAsync,
} from "./queue";

vi.mock("#/platform/notifications", { spy: true });

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string } };
};

const egg = (name: string) => ({
	identifier: name,
	content: { title: "Nimbrel" },
	trigger: { type: "timeInterval", seconds: 60 } as const,
});
const scheduled = async () =>
	(await scheduledNotifications()).map(({ identifier }) => identifier);

// Permission comes first, then the clearing, which waits behind any work still queued. Recordings
// are emptied last so that error counts start at zero.
beforeEach(async () => {
	plovanAnswers.notifications.permission = "granted";
	await cancelAllPlovanNotifications();
	forgetRecordings();
});

test("one failure holds up nothing behind it", async () => {
	vi.mocked(cancelNotification).mockRejectedValueOnce(new Error("busy"));
	// All three are queued before the first has run. The cancellation fails in the middle, so "a"
	// stays and "b" is still scheduled.
	const first = safeScheduleNotificationAsync(egg("a"));
	const failing = cancelPlovanNotification("a");
	const last = safeScheduleNotificationAsync(egg("b"));
	await expect(failing).rejects.toThrow("busy");
	expect(await Promise.all([first, last])).toEqual(["a", "b"]);
	expect(await scheduled()).toEqual(["a", "b"]);
});

test("a refresh learns at once of a change behind it, which keeps its deadline", async () => {
	// Queued ahead of the refresh, so it is told false although it runs while the refresh is
	// already pending.
	const before = mutatePlovanNotifications(async (pending) => pending);
	const seen: boolean[] = [];
	let queued: Promise<unknown> | undefined;
	const refresh = runPlovanNotificationRefresh(async (isCurrent) => {
		seen.push(isCurrent());
		// Must not be awaited in here: it runs after this refresh, and both would wait forever.
		queued = safeScheduleNotificationAsync(egg("late"));
		seen.push(isCurrent());
	});
	expect(await before).toBe(false);
	await refresh;
	await queued;
	expect(seen).toEqual([true, false]);
	await safeScheduleNotificationAsync(egg("calm"));
	const triggers = (await scheduledNotifications()).map(
		({ trigger }) => trigger,
	);
	// "late" was queued during the refresh, so its 60 seconds became a fixed date. "calm" came
	// after it and keeps its interval.
	expect(triggers).toEqual([
		{ type: "date", date: expect.any(Number) },
		egg("").trigger,
	]);
});

test("cancelling a kind also removes the egg notices of earlier versions", async () => {
	// "onEgg2:x" goes although another prefix is asked for; "onEgg3:x" matches neither and stays.
	for (const name of ["onReminder:1:ladder", "onEgg2:x", "onEgg3:x"]) {
		await safeScheduleNotificationAsync(egg(name));
	}
	await cancelNotifsWithPrefix("onReminder:");
	expect(await scheduled()).toEqual(["onEgg3:x"]);
});

// The first row stops at the permission check. The second gets past it, but the platform's refusal
// names the permission and isn't reported; the third is an ordinary error and is.
test.each([
	["denied", undefined, 0],
	["granted", "UNAuthorizationStatus: denied", 0],
	["granted", "Too many alarms", 1],
])(
	"with permission %s and the refusal %s nothing is scheduled, and %i errors are reported",
	async (permission, refusal, reported) => {
		plovanAnswers.notifications.permission = permission;
		if (refusal) {
			vi.mocked(scheduleNotification).mockRejectedValueOnce(new Error(refusal));
		}
		expect(await safeScheduleNotificationAsync(egg("a"))).toBeUndefined();
		expect(await scheduled()).toEqual([]);
		expect(recordingsOf("crashReports")).toHaveLength(reported);
	},
);

// Upper and lower case don't matter, the status must be followed by a denial, and undefined is
// read as an empty text.
test.each([
	["Source is not authorized", true],
	["x UNErrorDomain Code=2003 y", true],
	["UNAuthorizationStatus=Denied", true],
	["UNAuthorizationStatus authorized", false],
	[undefined, false],
])("%s is a permission error: %s", (error, isDenied) => {
	expect(isNotificationPermissionDenied(error)).toBe(isDenied);
});
