/*
 * Sets and removes the daily reminder, keeping the notification queue and the general store in
 * step. Setting goes through permission, scheduling, the store and last the old reminder; removing
 * clears the store first and then empties the queue by prefix.
 */
import {
	dailyReminderPrefix,
	scheduleDailyReminder,
} from "#/game/reminders/daily";
import { registerForPushNotificationsAsync } from "#/game/reminders/push";
import { cancelPlovanNotification } from "#/game/reminders/queue";
import { timeOfDayText } from "#/lib/time";
import { setDailyReminderState } from "#/platform/analytics";
import { reportError } from "#/platform/crashReports";
import { scheduledNotifications } from "#/platform/notifications";
import { useGeneralStore } from "#/state/general";

/** Says whether it is set. The old reminder goes only once the new one stands. */
export async function setDailyReminder(time: Date): Promise<boolean> {
	const token = await registerForPushNotificationsAsync();
	// Only undefined stops here. Another falsy token still lets the reminder be scheduled and is
	// just not stored.
	if (token === undefined) return false;
	const identifier = await scheduleDailyReminder(time);
	if (!identifier) return false;
	const { reminderPushNotifId: old, set } = useGeneralStore.getState();
	set({
		pushNotifReminderAt: timeOfDayText(time),
		reminderPushNotifId: identifier,
		...(token && { pushToken: token }),
	});
	// The new reminder already stands, so a failed cancel is reported and the result is still
	// true.
	if (old) await cancelPlovanNotification(old).catch(reportError);
	void setDailyReminderState(true);
	return true;
}

export async function removeDailyReminder(): Promise<void> {
	const { reminderPushNotifId, set } = useGeneralStore.getState();
	set({ pushNotifReminderAt: "", reminderPushNotifId: "" });
	if (!reminderPushNotifId) return;
	// Goes by prefix, not by the stored identifier, so a reminder left over from a failed cancel
	// goes too.
	for (const { identifier } of await scheduledNotifications()) {
		if (identifier.startsWith(dailyReminderPrefix)) {
			await cancelPlovanNotification(identifier);
		}
	}
	await setDailyReminderState(false);
}
