import { answersOf } from "./answers";
import type {
	NotificationChannel,
	NotificationPermission,
	NotificationPresentation,
	NotificationRequest,
	ScheduledNotification,
} from "./notifications";
import { record } from "./recordings";

const answers = answersOf("notifications", {
	permission: "undetermined" as NotificationPermission,
	/** What the player says when asked. */
	answer: "granted" as NotificationPermission,
	pushToken: "browser-push-token",
});

const key = "plovan.browser.notifications";

// A phone keeps its schedule while the app is closed.
function schedule(): ScheduledNotification[] {
	return JSON.parse(localStorage.getItem(key) ?? "[]");
}

function saveSchedule(notifications: ScheduledNotification[]) {
	localStorage.setItem(key, JSON.stringify(notifications));
}

export async function notificationPermission(): Promise<NotificationPermission> {
	return answers.permission;
}

export async function askForNotifications(): Promise<NotificationPermission> {
	answers.permission = answers.answer;
	return answers.permission;
}

export async function scheduleNotification(
	request: NotificationRequest,
): Promise<string> {
	const { identifier } = request;
	record("notifications", request);
	const { content, trigger } = request;
	// A phone names its own sound when it lists what is scheduled.
	const sound = content.sound === true ? "default" : content.sound || null;
	saveSchedule([
		...schedule().filter((other) => other.identifier !== identifier),
		{ identifier, content: { ...content, sound }, trigger },
	]);
	return identifier;
}

export async function scheduledNotifications(): Promise<
	ScheduledNotification[]
> {
	return schedule();
}

export async function cancelNotification(identifier: string): Promise<void> {
	saveSchedule(schedule().filter((other) => other.identifier !== identifier));
}

export async function cancelAllNotifications(): Promise<void> {
	localStorage.removeItem(key);
}

export async function setNotificationChannel(
	channel: NotificationChannel,
): Promise<void> {
	record("notificationChannels", { identifier: "default", ...channel });
}

export async function getPushToken(): Promise<string> {
	return answers.pushToken;
}

export function presentNotificationsBy(
	_: (notification: ScheduledNotification) => Promise<NotificationPresentation>,
): void {
	// Nothing ever arrives in a browser.
}
