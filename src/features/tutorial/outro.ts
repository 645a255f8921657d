import { TutProgress } from "#/data/ids";
import { schedulePlovanReminderNotif } from "#/game/reminders/ladder";
import { registerForPushNotificationsAsync } from "#/game/reminders/push";
import { getStarter } from "#/game/visitorRolls";
import { trackEvent, trackTutorialProgress } from "#/platform/analytics";
import { recordInAppEvent } from "#/platform/attribution";
import { useActivePetStore } from "#/state/activePets";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";

let isAsking = false;

async function offerReminders() {
	const token = await registerForPushNotificationsAsync(true);
	if (token) {
		useGeneralStore
			.getState()
			.set({ pushToken: token, pushNotifsEnabled: true });
		schedulePlovanReminderNotif(true).catch(() => {
			// The next start tries again.
		});
	}
	trackEvent("PushNotificationAskTutEnd", { yes: !!token });
	recordInAppEvent("af_tutorial_completion", { af_success: true });
}

/** The last thing to do: whatever the player answers, and whatever fails, the tutorial ends. */
export async function finishTutorial(): Promise<void> {
	if (isAsking) return;
	isAsking = true;
	trackTutorialProgress(TutProgress.outro);
	await offerReminders().catch(() => {});
	isAsking = false;
	useMainStore.getState().set({ tutProgress: TutProgress.done });
}

/** The starter has the world to itself until new visitors come. */
export function leaveTutorial(): void {
	trackTutorialProgress(TutProgress.done);
	useActivePetStore
		.getState()
		.set({ pets: [getStarter()], lastRefresh: new Date().toISOString() });
}
