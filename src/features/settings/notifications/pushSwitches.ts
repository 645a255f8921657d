/*
 * Runs the main push switch and the switches of single kinds. A kind is off when
 * pushNotifsDisabledMap holds true under its key; switching push on starts the kinds that are not
 * off and then restores the to-dos' reminders.
 */
import { onEggPrefix } from "#/game/reminders/egg";
import {
	onReminderPrefix,
	schedulePlovanReminderNotif,
} from "#/game/reminders/ladder";
import { turnPushNotifsOff, turnPushNotifsOn } from "#/game/reminders/push";
import { cancelNotifsWithPrefix } from "#/game/reminders/queue";
import { reconcileTodoReminders } from "#/game/reminders/todos";
import { plovanMessage } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { reportError } from "#/platform/crashReports";
import { useGeneralStore } from "#/state/general";
import { useWellnessStore } from "#/state/wellness";

export const notificationKinds = [
	{
		key: "onReminder",
		title: plovanMessage("ui:daily_reminder_0811d86267", "Daily reminder"),
		prefix: onReminderPrefix,
		start: () => schedulePlovanReminderNotif(true),
	},
	{
		key: "onEgg",
		title: plovanMessage("ui:egg_ready_d9f28eb215", "Egg ready"),
		prefix: onEggPrefix,
		// An egg schedules its own notice when it starts incubating.
		start: undefined,
	},
] as const;

export async function togglePushNotifs(): Promise<void> {
	const enabled = !useGeneralStore.getState().pushNotifsEnabled;
	if (!enabled) {
		turnPushNotifsOff().catch(reportError);
	} else if (await turnPushNotifsOn()) {
		// Read after the wait, so a kind switched off in the meantime is not started.
		const { pushNotifsDisabledMap } = useGeneralStore.getState();
		for (const { key, start } of notificationKinds) {
			// With no start, as for eggs, the optional call skips the catch as well.
			if (!pushNotifsDisabledMap[key]) start?.().catch(reportError);
		}
		void reconcileTodoReminders(useWellnessStore.getState().todos);
	}
	void trackEvent("TogglePushNotifs", { enabled });
}

export function toggleNotificationKind({
	key,
	prefix,
	start,
}: (typeof notificationKinds)[number]): void {
	const { pushNotifsDisabledMap: disabled, set } = useGeneralStore.getState();
	// A key not yet in the map counts as on: from {}, the first press on onEgg stores true and
	// cancels its notices, and the second stores false.
	const wasOff = disabled[key];
	set({ pushNotifsDisabledMap: { ...disabled, [key]: !wasOff } });
	// The parentheses end the first optional chain, so the second ?. is needed for a kind without
	// start.
	(wasOff ? start?.() : cancelNotifsWithPrefix(prefix))?.catch(reportError);
}
