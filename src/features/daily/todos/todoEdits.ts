import {
	pushNotifsTurnedOff,
	registerForPushNotificationsAsync,
} from "#/game/reminders/push";
import {
	cancelTodoReminder,
	syncTodoReminder,
	todoReminderId,
} from "#/game/reminders/todos";
import { ONE_MINUTE, timeOfDayText } from "#/lib/time";
import { reportError } from "#/platform/crashReports";
import { scheduledNotifications } from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";
import { useWellnessStore } from "#/state/wellness";
import { isCrossedOut, storedTodo } from "./todoItems";

export const earliestReminder = () => new Date(Date.now() + ONE_MINUTE);

/** For after a wait, in which the to-do may have changed or gone. */
async function syncStoredReminder(id: string): Promise<void> {
	const todo = storedTodo(id);
	if (todo) await syncTodoReminder(todo);
}

/** With push turned off, only a reminder that was set all the same gets the new words. */
async function rewordReminder(id: string): Promise<void> {
	const rings =
		!pushNotifsTurnedOff() ||
		(await scheduledNotifications()).some(
			({ identifier }) => identifier === todoReminderId(id),
		);
	if (rings) await syncStoredReminder(id);
}

export function saveTodoText(id: string, text: string): void {
	const todo = storedTodo(id);
	if (!todo || todo.text === text) return;
	useWellnessStore.getState().updateTodo(id, { text });
	if (todo.remindAt) rewordReminder(id).catch(reportError);
}

/**
 * A single reminder that would be too soon to ring is put off to the earliest
 * instant. An earlier day's crossing ends, since it would keep the new one silent.
 */
export function saveReminderTime(id: string, time: Date): void {
	const todo = storedTodo(id);
	const earliest = earliestReminder();
	const remindAt = todo?.dailyRecurring
		? timeOfDayText(time)
		: (time > earliest ? time : earliest).toISOString();
	useWellnessStore.getState().updateTodo(id, {
		remindAt,
		...(!isCrossedOut(todo?.crossedOutAt) && { crossedOutAt: "" }),
	});
}

/** Asks for the permission if it must, and schedules whatever comes of that. */
export async function scheduleTodoReminder(id: string): Promise<void> {
	try {
		const pushToken = (await registerForPushNotificationsAsync()) ?? "";
		const general = useGeneralStore.getState();
		if (pushToken !== general.pushToken) general.set({ pushToken });
	} catch (error) {
		reportError(error);
	}
	await syncStoredReminder(id);
}

/** The time goes with the switch: a day's time and a single instant don't carry over. */
export function toggleDaily(id: string): void {
	const todo = storedTodo(id);
	if (!todo) return;
	void cancelTodoReminder(todo);
	useWellnessStore
		.getState()
		.updateTodo(id, { remindAt: "", dailyRecurring: !todo.dailyRecurring });
}

export function deleteTodo(id: string): void {
	const todo = storedTodo(id);
	if (!todo) return;
	void cancelTodoReminder(todo);
	useWellnessStore.getState().removeTodo(id);
}
