import { useState } from "react";
import { TutProgress } from "#/data/ids";
import { latestReleaseDay } from "#/data/releaseDays";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { useTimeout } from "#/ui/hooks/timers";
import { useNavigation } from "#/ui/navigation/navigation";

function unseenRelease() {
	const { trustedNowIso, updateSeen } = useGeneralStore.getState();
	const due = latestReleaseDay(trustedNowIso);
	return due?.id === updateSeen ? undefined : due;
}

/**
 * Shows the notes of a release once, when the world opens and is in front.
 * Who is still in the tutorial is new to everything, and is spared them.
 */
export function useReleaseNotes(): void {
	const navigation = useNavigation();
	const [release, setRelease] = useState(unseenRelease);
	useTimeout(
		() => {
			if (!release) return;
			setRelease(undefined);
			useGeneralStore.getState().set({ updateSeen: release.id });
			if (useMainStore.getState().tutProgress === TutProgress.done) {
				navigation.navigate("ReleaseNotesModal");
			}
		},
		release ? 0 : null,
	);
}
