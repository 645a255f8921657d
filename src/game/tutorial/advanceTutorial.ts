import { TutProgress } from "#/data/ids";
import { trackTutorialProgress } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import { stepAfter } from "./steps";

/** Moves the tutorial on if it stands at this step, and says whether it did. */
export function advanceTutorial(
	from: Exclude<TutProgress, TutProgress.done>,
): boolean {
	const { tutProgress, set } = useMainStore.getState();
	if (tutProgress !== from) return false;
	trackTutorialProgress(from);
	// The last card takes the place of the one before it, which is still open.
	set({
		tutProgress: stepAfter(from),
		shownCurrTutModal: from === TutProgress.outro,
	});
	return true;
}
