/*
 * Checks how the notification permission, the push token and the stored switches depend on each
 * other. The platform's answers come from a shared global object that each test sets before
 * calling the code, and the network is replaced by a stub. The general store is reset before each
 * test, so the switches start from their defaults.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { frontAlert } from "#/platform/alertQueue";
import {
	askForNotifications,
	getPushToken,
	scheduledNotifications,
} from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import {
	pushNotifsTurnedOff,
	registerForPushNotificationsAsync,
	turnPushNotifsOff,
	turnPushNotifsOn,
} from "./push";
import { safeScheduleNotificationAsync } from "./queue";

// With spy, the module's own functions still run while their calls are counted.
vi.mock("#/platform/notifications", { spy: true });

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string; answer: string } };
};
/**
 * Takes the token upload, so no request leaves the test.
 */
const fetch = vi.fn(async () => Response.json([{ result: { data: null } }]));
vi.stubGlobal("fetch", fetch);

beforeEach(() => {
	vi.clearAllMocks();
	useGeneralStore.getState().reset();
});

// Unforced, an earlier refusal leads to the settings offer; forced, it ends quietly. With asking
// off, an undetermined permission gives nothing even if the answer would be yes.
test.each<[string, string, boolean, boolean, boolean, boolean, boolean]>([
	// permission, answer, forced, may ask; asks, gives the token, offers the settings
	["granted", "granted", false, true, false, true, false],
	["granted", "granted", true, false, false, true, false],
	["undetermined", "granted", false, true, true, true, false],
	["undetermined", "denied", false, true, true, false, false],
	["undetermined", "granted", true, false, false, false, false],
	["denied", "denied", true, true, true, false, false],
	["denied", "denied", false, true, true, false, true],
])(
	"permission %s, answer %s, forced %s, may ask %s",
	async (permission, answer, force, prompt, asks, hasToken, offersSettings) => {
		Object.assign(plovanAnswers.notifications, { permission, answer });
		const token = await registerForPushNotificationsAsync(force, { prompt });
		expect(token).toBe(hasToken ? "browser-push-token" : undefined);
		expect(askForNotifications).toHaveBeenCalledTimes(asks ? 1 : 0);
		expect(!!frontAlert()).toBe(offersSettings);
		// The upload isn't awaited by the registration, so it may come after the token is
		// returned.
		if (hasToken) await vi.waitFor(() => expect(fetch).toHaveBeenCalledOnce());
	},
);

test.each([
	["fails", () => Promise.reject(new Error("No push service"))],
	["never comes", () => new Promise<string>(() => {})],
])("reminders are switched on although the token %s", async (_, request) => {
	// The 5000 ms passed below exceed the 3000 ms wait for a token, so the request that never
	// settles ends as an empty token, which still counts as allowed.
	vi.useFakeTimers();
	plovanAnswers.notifications.permission = "granted";
	vi.mocked(getPushToken).mockImplementationOnce(request);
	const switching = turnPushNotifsOn();
	await vi.advanceTimersByTimeAsync(5000);
	vi.useRealTimers();
	expect(await switching).toBe(true);
	expect(useGeneralStore.getState().pushNotifsEnabled).toBe(true);
});

test("turning push off takes every notification along", async () => {
	expect(pushNotifsTurnedOff()).toBe(false);
	plovanAnswers.notifications.permission = "granted";
	await safeScheduleNotificationAsync({
		identifier: "todo:a",
		content: {},
		trigger: null,
	});
	await turnPushNotifsOff();
	expect(await scheduledNotifications()).toEqual([]);
	expect(pushNotifsTurnedOff()).toBe(true);
	// The mark of having turned push off stays set; being enabled outweighs it.
	useGeneralStore.getState().set({ pushNotifsEnabled: true });
	expect(pushNotifsTurnedOff()).toBe(false);
});
