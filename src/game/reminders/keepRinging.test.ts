import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { timeOfDayText } from "#/lib/time";
import { scheduledNotifications } from "#/platform/notifications";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import { useGeneralStore } from "#/state/general";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { keepRemindersRinging } from "./keepRinging";
import { safeScheduleNotificationAsync } from "./queue";
import { reconcileTodoReminders } from "./todos";

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string } };
};
const home = process.env.TZ;
beforeEach(() => {
	process.env.TZ = "Europe/Berlin";
	vi.useFakeTimers({ now: new Date("2026-03-02T12:00"), toFake: ["Date"] });
	localStorage.clear();
	plovanAnswers.notifications.permission = "granted";
});
afterEach(() => {
	vi.useRealTimers();
	process.env.TZ = home;
});

test("in another zone, after a clock that was ahead, and else once a day, reminders are set anew for their own time", async () => {
	const todo = { id: "a", text: "Tea", remindAt: "2026-03-01T06:15:00.000Z" };
	const daily = { ...todo, dailyRecurring: true, crossedOutAt: "" } as TodoItem;
	useWellnessStore.getState().set({ todos: [daily] });
	await reconcileTodoReminders([daily]);
	const identifier = "reminder:x";
	const trigger = { type: "daily", hour: 9, minute: 0 } as const;
	await safeScheduleNotificationAsync({ identifier, content: {}, trigger });
	useGeneralStore.getState().set({
		reminderPushNotifId: identifier,
		pushNotifReminderAt: "2026-03-01T08:00:00.000Z",
	});

	const setAnew = async (zone: string, now: string) => {
		process.env.TZ = zone;
		vi.setSystemTime(now);
		forgetRecordings();
		await keepRemindersRinging();
		return recordingsOf("notifications").length;
	};
	const stored = () => [
		useGeneralStore.getState().pushNotifReminderAt,
		useWellnessStore.getState().todos[0]?.remindAt,
	];
	const textOf = (time: string) =>
		timeOfDayText(new Date(`2026-03-02T${time}`));

	expect([
		await setAnew("America/New_York", "2026-03-02T12:00Z"),
		await setAnew("America/New_York", "2026-03-02T20:00Z"),
	]).toEqual([4, 0]);
	expect(stored()).toEqual([textOf("09:00"), textOf("07:15")]);

	// A sync brings another time, which doesn't ring yet.
	useWellnessStore.getState().updateTodo("a", { remindAt: textOf("10:30") });
	expect([
		await setAnew("Europe/Berlin", "2026-03-02T21:00Z"),
		await setAnew("Europe/Berlin", "2027-03-02T22:00Z"),
		await setAnew("Europe/Berlin", "2026-03-02T23:00Z"),
		await setAnew("Europe/Berlin", "2026-03-02T23:30Z"),
	]).toEqual([2, 2, 2, 0]);
	expect(stored()).toEqual([textOf("09:00"), textOf("10:30")]);
});

test("a new phone that was set up from a backup rings what the player has set, and once", async () => {
	// An earlier version scheduled the to-do's, and Android still lists that.
	const identifier = "old";
	const trigger = { type: "daily", hour: 7, minute: 15 } as const;
	await safeScheduleNotificationAsync({ identifier, content: {}, trigger });
	const todo = { id: "a", text: "Tea", remindAt: "2026-03-03T07:15" };
	useWellnessStore
		.getState()
		.set({ todos: [{ ...todo, remindPushToken: identifier } as TodoItem] });
	useGeneralStore.getState().set({
		reminderPushNotifId: "reminder:x",
		pushNotifReminderAt: "2000-01-01T21:05",
	});
	const ringing = async () =>
		(await scheduledNotifications()).map(({ identifier }) => identifier);
	plovanAnswers.notifications.permission = "undetermined";
	await keepRemindersRinging();
	expect(await ringing()).toEqual(["old"]);
	plovanAnswers.notifications.permission = "granted";
	await keepRemindersRinging();
	expect(await ringing()).toEqual(["reminder:x", "todo:a"]);
});
