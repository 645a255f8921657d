import { plovanText } from "#/i18n";
import { reportError } from "#/platform/crashReports";
import {
	type NotificationRequest,
	type NotificationTrigger,
	scheduledNotifications,
} from "#/platform/notifications";
import type { TodoItem } from "#/state/wellness";
import { type TodoTemplate, todoReminderBody } from "./language";
import { pushNotifsTurnedOff } from "./push";
import {
	cancelPlovanNotification,
	isNotificationPermissionDenied,
	safeScheduleNotificationAsync,
} from "./queue";

const prefix = "todo:";
const longestText = 100;

export const todoReminderId = (id: string): string => prefix + id;

function triggerOf(todo: TodoItem, now: Date): NotificationTrigger | undefined {
	const at = new Date(todo.remindAt || Number.NaN);
	if (Number.isNaN(at.getTime())) return undefined;
	if (todo.dailyRecurring) {
		return { type: "daily", hour: at.getHours(), minute: at.getMinutes() };
	}
	const seconds = Math.ceil((at.getTime() - now.getTime()) / 1000);
	return todo.crossedOutAt || seconds <= 0
		? undefined
		: { type: "timeInterval", seconds };
}

/** The notification that a to-do wants, if any. A daily one stays when it is crossed out. */
export function todoReminderRequest(
	todo: TodoItem,
	now: Date = new Date(),
): (NotificationRequest & { identifier: string }) | undefined {
	const trigger = triggerOf(todo, now);
	if (!trigger) return undefined;
	const { text: whole = "" } = todo;
	const text =
		whole.length > longestText ? `${whole.slice(0, longestText)}...` : whole;
	const plovanTemplate: TodoTemplate = { type: "todo", text };
	return {
		identifier: todoReminderId(todo.id),
		content: {
			title: plovanText("ui:nimbrel_507fd5cfef", "Nimbrel"),
			body: todoReminderBody(text),
			data: { url: `nimbrel://todo/${todo.id}`, plovanTemplate },
		},
		trigger,
	};
}

function report(error: unknown): void {
	if (!isNotificationPermissionDenied(error)) reportError(error);
}

const cancel = (identifier: string) =>
	cancelPlovanNotification(identifier).catch(report);
const schedule = (request: NotificationRequest) =>
	safeScheduleNotificationAsync(request).catch(report);

/** Earlier versions scheduled under an identifier that the phone chose. */
async function cancelLegacyReminder({ id, remindPushToken }: TodoItem) {
	if (remindPushToken && remindPushToken !== todoReminderId(id)) {
		await cancel(remindPushToken);
	}
}

/** Puts a to-do's reminder in step with it. Like all of these, it never rejects. */
export async function syncTodoReminder(todo: TodoItem): Promise<void> {
	const request = todoReminderRequest(todo);
	await Promise.all([
		cancelLegacyReminder(todo),
		request ? schedule(request) : cancel(todoReminderId(todo.id)),
	]);
}

/** For a to-do as it is after being crossed out or opened again. */
export async function syncTodoReminderAfterCross(
	todo: TodoItem,
): Promise<void> {
	if (!todo.dailyRecurring) await syncTodoReminder(todo);
}

export async function cancelTodoReminder(todo: TodoItem): Promise<void> {
	await Promise.all([
		cancel(todoReminderId(todo.id)),
		cancelLegacyReminder(todo),
	]);
}

/** Leaves exactly the reminders that these to-dos want. */
export async function reconcileTodoReminders(
	todos: readonly TodoItem[],
): Promise<void> {
	const now = new Date();
	const requests = todos.flatMap(
		(todo) => todoReminderRequest(todo, now) ?? [],
	);
	const wanted = new Set(requests.map(({ identifier }) => identifier));
	const listed = (await scheduledNotifications().catch(report)) ?? [];
	await Promise.all([
		...listed
			.map(({ identifier }) => identifier)
			.filter((id) => id.startsWith(prefix) && !wanted.has(id))
			.map(cancel),
		...(pushNotifsTurnedOff() ? [] : requests.map(schedule)),
	]);
}
