import {
	getPlovanNotificationAnalyticsBody,
	isPlovanTodoNotification,
} from "#/game/reminders/notificationKind";
import { trackEvent } from "#/platform/analytics";
import { reportError } from "#/platform/crashReports";
import type {
	NotificationPresentation,
	ScheduledNotification,
} from "#/platform/notifications";

/** The kind and the day that stand in a notification's identifier. */
export function notifToProps({
	identifier,
}: Pick<ScheduledNotification, "identifier">): { type: string; day?: number } {
	const [type, day, ...rest] = String(identifier ?? "").split(":");
	if (!type || day === undefined) return { type: "unknown" };
	return rest.length === 0 ? { type } : { type, day: Number.parseInt(day, 10) };
}

/** How a notification shows that arrives while the app is in front: only to-dos may interrupt. */
export async function handleNotification(
	notification: ScheduledNotification,
): Promise<NotificationPresentation> {
	let isTodo = false;
	try {
		isTodo = isPlovanTodoNotification(notification);
		await trackEvent("HandlePushNotif", {
			body: getPlovanNotificationAnalyticsBody(notification),
			fg: true,
			...notifToProps(notification),
		});
	} catch (error) {
		reportError(error);
	}
	return {
		shouldShowAlert: isTodo,
		shouldPlaySound: isTodo,
		shouldSetBadge: false,
		shouldShowBanner: isTodo,
		shouldShowList: true,
	};
}
