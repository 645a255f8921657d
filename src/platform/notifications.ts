import * as Notifications from "expo-notifications";

export type NotificationPermission = "granted" | "denied" | "undetermined";

type OnChannel = { channelId?: string };

/** When a notification comes; null means at once. */
export type NotificationTrigger =
	| null
	| ({ type: "date"; date: number | Date } & OnChannel)
	| ({ type: "timeInterval"; seconds: number; repeats?: boolean } & OnChannel)
	| ({ type: "daily"; hour: number; minute: number } & OnChannel)
	| ({
			type: "weekly";
			weekday: number;
			hour: number;
			minute: number;
	  } & OnChannel)
	| ({ type: "monthly"; day: number; hour: number; minute: number } & OnChannel)
	| ({
			type: "yearly";
			month: number;
			day: number;
			hour: number;
			minute: number;
	  } & OnChannel)
	| ({
			type: "calendar";
			repeats?: boolean;
			timezone?: string;
			[component: string]: unknown;
	  } & OnChannel);

export interface NotificationContent {
	title?: string | null;
	body?: string | null;
	subtitle?: string | null;
	/** Comes back with the notification, also after a restart. */
	data?: Record<string, unknown>;
	sound?: boolean | string | null;
	/** Colour, priority and the like. */
	[presentation: string]: unknown;
}

export interface NotificationRequest {
	/** Scheduling an identifier again replaces its notification. */
	identifier: string;
	content: NotificationContent;
	trigger: NotificationTrigger;
}

/** The system gives a trigger back in a form of its own. */
export type ScheduledNotification = Omit<NotificationRequest, "trigger"> & {
	trigger: unknown;
};

export interface NotificationChannel {
	name: string;
	vibrationPattern: number[];
	lightColor: string;
	showBadge: boolean;
}

/** How a notification shows that arrives while the app is in front. */
export interface NotificationPresentation {
	shouldShowAlert: boolean;
	shouldPlaySound: boolean;
	shouldSetBadge: boolean;
	shouldShowBanner: boolean;
	shouldShowList: boolean;
}

/** Android says "denied" also where the player was never asked. */
function permissionOf({
	status,
	canAskAgain,
}: Notifications.NotificationPermissionsStatus): NotificationPermission {
	return status === "denied" && canAskAgain ? "undetermined" : status;
}

export async function notificationPermission(): Promise<NotificationPermission> {
	return permissionOf(await Notifications.getPermissionsAsync());
}

export async function askForNotifications(): Promise<NotificationPermission> {
	return permissionOf(await Notifications.requestPermissionsAsync());
}

// Without it a notification would come through a second channel, "Miscellaneous".
const channelId = "default";

export function scheduleNotification(
	request: NotificationRequest,
): Promise<string> {
	return Notifications.scheduleNotificationAsync({
		...request,
		trigger: { channelId, ...request.trigger },
	} as Notifications.NotificationRequestInput);
}

export function scheduledNotifications(): Promise<ScheduledNotification[]> {
	return Notifications.getAllScheduledNotificationsAsync() as unknown as Promise<
		ScheduledNotification[]
	>;
}

export function cancelNotification(identifier: string): Promise<void> {
	return Notifications.cancelScheduledNotificationAsync(identifier);
}

export function cancelAllNotifications(): Promise<void> {
	return Notifications.cancelAllScheduledNotificationsAsync();
}

/** Creates or updates the Android channel through which all notifications come. */
export async function setNotificationChannel(
	channel: NotificationChannel,
): Promise<void> {
	await Notifications.setNotificationChannelAsync(channelId, {
		...channel,
		importance: Notifications.AndroidImportance.MAX,
	});
}

/** The address under which the push service reaches this device. */
export async function getPushToken(): Promise<string> {
	const { data } = await Notifications.getDevicePushTokenAsync();
	return typeof data === "string" ? data : JSON.stringify(data);
}

export function presentNotificationsBy(
	decide: (
		notification: ScheduledNotification,
	) => Promise<NotificationPresentation>,
): void {
	Notifications.setNotificationHandler({
		handleNotification: ({ request }) =>
			decide(request as unknown as ScheduledNotification),
	});
}
