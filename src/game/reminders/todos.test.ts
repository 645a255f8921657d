/*
 * Checks that to-do reminders follow their items: when they ring, what they say, and which
 * scheduled ones go when an item is crossed out, cancelled or loaded anew. Results are read back
 * from the platform's list of scheduled notifications, which is emptied before each test along
 * with a reset of the general store.
 */
import { beforeEach, expect, test } from "vitest";
import { scheduledNotifications } from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import type { TodoItem } from "#/state/wellness";
import {
	cancelAllPlovanNotifications,
	safeScheduleNotificationAsync,
} from "./queue";
import {
	cancelTodoReminder,
	reconcileTodoReminders,
	syncTodoReminder,
	syncTodoReminderAfterCross,
	todoReminderRequest,
} from "./todos";

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { notifications: { permission: string } };
};
/**
 * Built in local time, with months counted from zero: 4 May 2090, 9:30. The daily row below
 * expects this same local hour and minute.
 */
const at = new Date(2090, 4, 4, 9, 30);
const todo = (given: Partial<TodoItem> = {}): TodoItem => ({
	id: "tea",
	text: "Make tea",
	createdAt: "",
	crossedOutAt: "",
	remindAt: at.toISOString(),
	dailyRecurring: false,
	remindPushToken: "",
	...given,
});
/**
 * Sorted, so the expectations don't depend on the order of scheduling.
 */
const scheduled = async () =>
	(await scheduledNotifications()).map(({ identifier }) => identifier).sort();
const scheduleAs = (identifier: string) =>
	safeScheduleNotificationAsync({
		identifier,
		content: {},
		trigger: { type: "daily", hour: 8, minute: 0 },
	});

beforeEach(async () => {
	plovanAnswers.notifications.permission = "granted";
	useGeneralStore.getState().reset();
	await cancelAllPlovanNotifications();
});

// 90,200 ms ahead becomes 91 seconds, rounded up so that it doesn't ring early. At 0 ms nothing is
// left to schedule. A daily to-do rings on even when crossed out and past its first time.
test.each<[Partial<TodoItem>, number, object | undefined]>([
	[{}, 90_200, { type: "timeInterval", seconds: 91 }],
	[{}, 0, undefined],
	[{ remindAt: "", dailyRecurring: true }, 1, undefined],
	[{ crossedOutAt: "done" }, 1, undefined],
	[
		{ crossedOutAt: "done", dailyRecurring: true },
		-1,
		{ type: "daily", hour: 9, minute: 30 },
	],
])("%j, %i ms ahead, rings by %j", (given, ahead, trigger) => {
	const now = new Date(at.getTime() - ahead);
	expect(todoReminderRequest(todo(given), now)?.trigger).toEqual(trigger);
});

// One hundred letters stay whole; the hundred and first is replaced by three dots.
test("a long text is cut after a hundred characters", () => {
	const text = "a".repeat(100);
	const body = (text: string) =>
		todoReminderRequest(todo({ text }))?.content.body;
	expect([body(text), body(`${text}b`)]).toEqual([
		`Reminder: ${text}`,
		`Reminder: ${text}...`,
	]);
});

test("a reminder follows its to-do, and replaces an earlier version's", async () => {
	await scheduleAs("old");
	await syncTodoReminder(todo({ remindPushToken: "old" }));
	expect(await scheduled()).toEqual(["todo:tea"]);
	await syncTodoReminderAfterCross(todo({ crossedOutAt: "done" }));
	expect(await scheduled()).toEqual([]);
	// Here the item already names the identifier about to be used, and the new reminder must still
	// be there afterwards.
	await syncTodoReminderAfterCross(todo({ remindPushToken: "todo:tea" }));
	expect(await scheduled()).toEqual(["todo:tea"]);
	await cancelTodoReminder(todo());
	expect(await scheduled()).toEqual([]);
});

test.each([
	[false, ["reminder:1", "todo:tea"]],
	[true, ["reminder:1"]],
])(
	"a loaded list replaces the to-dos' reminders (push turned off: %s)",
	async (hasTurnedOffPushNotifs, left) => {
		useGeneralStore.getState().set({ hasTurnedOffPushNotifs });
		await Promise.all(["todo:gone", "reminder:1"].map(scheduleAs));
		await reconcileTodoReminders([todo()]);
		expect(await scheduled()).toEqual(left);
	},
);
