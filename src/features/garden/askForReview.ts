import { canRequestReview, requestReview } from "#/platform/storeReview";
import { useMainStore } from "#/state/main";

/** Shows the store's prompt if it can be shown, and notes that the player was asked. */
export async function askForReview(): Promise<void> {
	try {
		if (!(await canRequestReview())) return;
		useMainStore.getState().set({ askedToReviewAt: new Date().toISOString() });
		await requestReview();
	} catch {
		// A store that refuses is nothing that the player or we could mend.
	}
}
