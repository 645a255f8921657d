import { reportError } from "#/platform/crashReports";
import { getTrustedUTCDateString } from "#/services/trustedTime";
import { useWellnessStore } from "#/state/wellness";
import { resetNavigation } from "#/ui/navigation/navigation";
import { followClock } from "../days/followClock";
import { applyTrustedResets } from "../days/trustedResets";
import { repairStarter } from "../pets/starter";
import { schedulePlovanReminderNotif } from "../reminders/ladder";
import { isNotificationPermissionDenied } from "../reminders/queue";
import { reconcileTodoReminders } from "../reminders/todos";

/** Brings screens, daily counters and reminders in line with a world that was just loaded. Nothing waits for it. */
export function afterPlovanLoad({
	resetScreens,
}: {
	resetScreens: boolean;
}): void {
	repairStarter();
	if (resetScreens) resetNavigation();
	followClock();
	getTrustedUTCDateString()
		.then(applyTrustedResets)
		.catch(() => {});
	schedulePlovanReminderNotif().catch((error) => {
		if (!isNotificationPermissionDenied(error)) reportError(error);
	});
	reconcileTodoReminders(useWellnessStore.getState().todos);
}
