import { ageOf, ONE_DAY, timeOfDayText } from "#/lib/time";
import { scheduledNotifications } from "#/platform/notifications";
import { secureStore } from "#/platform/secureStore";
import { useGeneralStore } from "#/state/general";
import { useWellnessStore } from "#/state/wellness";
import { scheduleDailyReminder } from "./daily";
import { refreshPlovanNotificationLanguage } from "./language";
import { pushNotifsTurnedOff } from "./push";
import { canScheduleNotifications } from "./queue";
import { recoverPlovanTrigger } from "./schedule";
import { syncTodoReminder, todoReminderId } from "./todos";

/**
 * Holds the zone and the instant of the last look at the schedule. It lies where no
 * backup takes it, since a new phone rings nothing that the old one had scheduled.
 */
const storageKey = "plovan.notifications.clock";

/** The time of day at which each daily notification rings, by identifier. */
async function ringingTimes(): Promise<Map<string, string>> {
	const scheduled = await scheduledNotifications();
	return new Map(
		scheduled.flatMap(({ identifier, content, trigger: listed }) => {
			const trigger = recoverPlovanTrigger(listed, content.data ?? {});
			if (!trigger || !("hour" in trigger)) return [];
			const { hour, minute } = trigger;
			const time = new Date(2000, 0, 1, Number(hour), Number(minute));
			return [[identifier, timeOfDayText(time)] as const];
		}),
	);
}

/**
 * Earlier versions stored a daily reminder's time as an instant, which another
 * zone shows as another time. What rings is what the player has set.
 */
async function storeTimesWithoutZone(): Promise<void> {
	const times = await ringingTimes();
	const withoutZone = (stored: string, identifier: string) =>
		stored.endsWith("Z") && Date.parse(stored)
			? (times.get(identifier) ?? timeOfDayText(new Date(stored)))
			: undefined;

	const general = useGeneralStore.getState();
	const pushNotifReminderAt = withoutZone(
		general.pushNotifReminderAt,
		general.reminderPushNotifId,
	);
	if (pushNotifReminderAt) general.set({ pushNotifReminderAt });

	const { todos, updateTodo } = useWellnessStore.getState();
	for (const { id, dailyRecurring, remindAt: stored } of todos) {
		const remindAt = dailyRecurring && withoutZone(stored, todoReminderId(id));
		if (remindAt) updateTodo(id, { remindAt });
	}
}

/** A new Android phone still lists what the old one had scheduled. An iPhone may not. */
async function scheduleWhatIsSet(): Promise<void> {
	const { pushNotifReminderAt, reminderPushNotifId } =
		useGeneralStore.getState();
	if (reminderPushNotifId && Date.parse(pushNotifReminderAt)) {
		const time = new Date(pushNotifReminderAt);
		await scheduleDailyReminder(time, reminderPushNotifId);
	}
	if (pushNotifsTurnedOff()) return;
	// Each in place of what an earlier version has scheduled for it.
	await Promise.all(useWellnessStore.getState().todos.map(syncTodoReminder));
}

/**
 * Android turns a daily time into the instant of its next ring, by the clock and
 * the zone of that moment. After a flight it would ring at the old place's time,
 * after a clock that was a year ahead in a year. So everything is scheduled anew
 * in another zone and on another phone, and else once a day.
 */
export async function keepRemindersRinging(): Promise<void> {
	const zone = String(new Date().getTimezoneOffset());
	const lastLook = await secureStore.getItem(storageKey).catch(() => null);
	const [lastZone, lastAt = ""] = lastLook?.split(" ") ?? [];
	if (lastZone === zone && ageOf(lastAt) < ONE_DAY) return;
	await storeTimesWithoutZone();
	// A look at which nothing may ring doesn't count.
	if (!(await canScheduleNotifications())) return;
	if (!lastLook) await scheduleWhatIsSet();
	await refreshPlovanNotificationLanguage();
	await secureStore
		.setItem(storageKey, `${zone} ${new Date().toISOString()}`)
		.catch(() => {
			// The next return looks again.
		});
}
