import { plovanText } from "#/i18n";
import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { isPhysicalDevice } from "#/platform/device";
import { installId } from "#/platform/installId";
import { openSystemSettings } from "#/platform/links";
import {
	askForNotifications,
	getPushToken,
	notificationPermission,
} from "#/platform/notifications";
import { type GeneralFields, useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { configurePlovanNotificationChannel } from "./language";
import { cancelAllPlovanNotifications } from "./queue";

/** Without a network an iPhone never answers. */
const TOKEN_WAIT_MS = 3000;

/** Tells the game server under which address this phone gets push messages. */
export async function uploadPushToken(token: string): Promise<void> {
	const { apiClient } = await import("#/services/apiClient");
	await apiClient.public.savePushToken.mutate({
		token,
		appDeviceId: useMainStore.getState().nbDeviceId || (await installId()),
	});
}

/** Only the phone's settings can undo an earlier refusal. */
function offerSystemSettings() {
	showAlert(
		plovanText(
			"ui:you_ll_need_to_enable_ef63d369e3",
			"You'll need to enable push notifications for Nimbrel.",
		),
		plovanText(
			"ui:would_you_like_us_to_fc190bc424",
			"Would you like us to take you to your phone settings?",
		),
		[
			{
				text: plovanText("ui:cancel_19766ed6cc", "Cancel"),
				style: "cancel",
			},
			{
				text: plovanText("ui:yes_85a39ab345", "Yes"),
				onPress: () => openSystemSettings().catch(reportError),
			},
		],
	);
}

/**
 * Gives the push token once notifications are allowed, asking the player unless
 * `prompt` is off. With `force`, a refusal is left at that. Allowed without a token
 * gives the empty text, and only `undefined` means no: reminders are local and need none.
 */
export async function registerForPushNotificationsAsync(
	force = false,
	{ prompt = true } = {},
): Promise<string | undefined> {
	if (!isPhysicalDevice) return undefined;
	const before = await notificationPermission();
	if (!prompt && before !== "granted") return undefined;
	const answer = before === "granted" ? before : await askForNotifications();
	if (before === "denied" && !force) {
		offerSystemSettings();
		return undefined;
	}
	if (answer !== "granted") return undefined;
	const token = await withTimeout(
		getPushToken(),
		TOKEN_WAIT_MS,
		new TimeoutError("No push token came."),
	).catch(() => "");
	configurePlovanNotificationChannel().catch(reportError);
	if (!token) return "";
	uploadPushToken(token).catch(() => {
		// The next start tries again.
	});
	return token;
}

/** Asks for the permission and switches reminders on; false if the player doesn't allow them. */
export async function turnPushNotifsOn(force = false): Promise<boolean> {
	const token = await registerForPushNotificationsAsync(force);
	if (token === undefined) return false;
	useGeneralStore
		.getState()
		.set({ pushNotifsEnabled: true, ...(token && { pushToken: token }) });
	return true;
}

export async function turnPushNotifsOff(): Promise<void> {
	useGeneralStore.getState().set({
		pushNotifsEnabled: false,
		hasTurnedOffPushNotifs: true,
		lastPushNotifId: "",
		pushNotifReminderAt: "",
		reminderPushNotifId: "",
	});
	await cancelAllPlovanNotifications();
}

/** False also for a player who has never been asked. */
export function pushNotifsTurnedOff(
	{
		hasTurnedOffPushNotifs,
		pushNotifsEnabled,
	}: Pick<
		GeneralFields,
		"hasTurnedOffPushNotifs" | "pushNotifsEnabled"
	> = useGeneralStore.getState(),
): boolean {
	return hasTurnedOffPushNotifs && !pushNotifsEnabled;
}
