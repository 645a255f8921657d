import { TutProgress } from "#/data/ids";
import { getStarter } from "#/game/pets/visitorRolls";
import { schedulePlovanReminderNotif } from "#/game/reminders/ladder";
import { turnPushNotifsOn } from "#/game/reminders/push";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { trackEvent, trackTutorialProgress } from "#/platform/analytics";
import { recordInAppEvent } from "#/platform/attribution";
import { useActivePetStore } from "#/state/activePets";

// Outlives the card, which can be closed and opened again meanwhile.
let isAsking = false;

async function offerReminders() {
	const yes = await turnPushNotifsOn(true);
	if (yes) {
		schedulePlovanReminderNotif(true).catch(() => {
			// The next start tries again.
		});
	}
	trackEvent("PushNotificationAskTutEnd", { yes });
	recordInAppEvent("af_tutorial_completion", { af_success: true });
}

/** The last thing to do: whatever the player answers, and whatever fails, the tutorial ends. */
export async function finishTutorial(): Promise<void> {
	if (isAsking) return;
	isAsking = true;
	// Counts also where the player leaves the app during the question.
	trackTutorialProgress(TutProgress.outro);
	await offerReminders().catch(() => {});
	isAsking = false;
	advanceTutorial(TutProgress.outro);
}

/** Leaves the starter as the only visitor until the next refresh. */
export function leaveTutorial(): void {
	trackTutorialProgress(TutProgress.done);
	useActivePetStore
		.getState()
		.set({ pets: [getStarter()], lastRefresh: new Date().toISOString() });
}
