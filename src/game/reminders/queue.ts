import { reportError } from "#/platform/crashReports";
import {
	cancelAllNotifications,
	cancelNotification,
	type NotificationRequest,
	notificationPermission,
	scheduledNotifications,
	scheduleNotification,
} from "#/platform/notifications";
import { recoverPlovanTrigger, withPlovanSchedule } from "./schedule";

// Whatever adds or removes scheduled notifications goes through this one queue,
// so that calls to the phone never overlap.
let lastTask: Promise<unknown> = Promise.resolve();
let changes = 0;
let pendingRefreshes = 0;

function append<Result>(task: () => Promise<Result>): Promise<Result> {
	const result = lastTask.then(task);
	// A failure goes to its caller and doesn't stop the queue.
	lastTask = result.catch(() => {});
	return result;
}

/** Queues a change. It is told whether a refresh was pending when it was queued. */
export function mutatePlovanNotifications<Result>(
	change: (refreshPending: boolean) => Promise<Result>,
): Promise<Result> {
	changes += 1;
	const refreshPending = pendingRefreshes > 0;
	return append(() => change(refreshPending));
}

/** Queues a refresh of everything. It can ask whether no change has been queued since. */
export async function runPlovanNotificationRefresh<Result>(
	refresh: (isCurrent: () => boolean) => Promise<Result>,
): Promise<Result> {
	const changesBefore = changes;
	pendingRefreshes += 1;
	try {
		return await append(() => refresh(() => changes === changesBefore));
	} finally {
		pendingRefreshes -= 1;
	}
}

export function cancelPlovanNotification(identifier: string): Promise<void> {
	return mutatePlovanNotifications(() => cancelNotification(identifier));
}

export function cancelAllPlovanNotifications(): Promise<void> {
	return mutatePlovanNotifications(cancelAllNotifications);
}

/** The egg notices of earlier versions go along with any kind. */
export function cancelNotifsWithPrefix(prefix: string): Promise<void> {
	return mutatePlovanNotifications(async () => {
		const unwanted = (await scheduledNotifications()).filter(
			({ identifier }) =>
				identifier.startsWith(prefix) || identifier.startsWith("onEgg2:"),
		);
		await Promise.all(
			unwanted.map(({ identifier }) => cancelNotification(identifier)),
		);
	});
}

export async function canScheduleNotifications(): Promise<boolean> {
	return (await notificationPermission()) === "granted";
}

const permissionErrors =
	/Source is not authorized|UNErrorDomain Code=2003|UNAuthorizationStatus[=:]?\s*Denied/i;

export function isNotificationPermissionDenied(error: unknown): boolean {
	return permissionErrors.test(
		error instanceof Error ? error.message : String(error ?? ""),
	);
}

/** Schedules it, or does nothing where the player or the phone doesn't allow it. */
export function safeScheduleNotificationAsync(
	request: NotificationRequest,
): Promise<string | undefined> {
	const stamped = withPlovanSchedule(request);
	const { trigger } = stamped;
	const isOneShot = trigger?.type === "timeInterval" && !trigger.repeats;
	return mutatePlovanNotifications(async (refreshPending) => {
		if (!(await canScheduleNotifications())) return undefined;
		// Behind a refresh the wait would be added to the interval.
		const deadline =
			refreshPending && isOneShot
				? recoverPlovanTrigger(trigger, stamped.content.data ?? {})
				: undefined;
		try {
			return await scheduleNotification({
				...stamped,
				trigger: deadline ?? trigger,
			});
		} catch (error) {
			if (!isNotificationPermissionDenied(error)) reportError(error);
			return undefined;
		}
	});
}
