import { randomUuid } from "#/lib/uuid";
import { useActivePetStore } from "#/state/activePets";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetLogStore } from "#/state/petLog";
import { usePetStore } from "#/state/pets";
import { usePlantStore } from "#/state/plants";
import { useShopStore } from "#/state/shop";
import { useSyncStore } from "#/state/sync";
import { useWellnessStore } from "#/state/wellness";
import { onEggPrefix } from "../reminders/egg";
import {
	cancelAllPlovanNotifications,
	cancelNotifsWithPrefix,
} from "../reminders/queue";
import { leaveDrafts } from "../wellness/drafts";

/** Leaves the device as before onboarding. For a task on the sync queue. */
export function wipeLocalPlovan(): void {
	// A locked world is played on elsewhere.
	leaveDrafts(useSyncStore.getState().lock?.accountTag);
	for (const store of [
		useMainStore,
		usePlantStore,
		usePetStore,
		useActivePetStore,
		useShopStore,
		usePetLogStore,
		useWellnessStore,
		useGeneralStore,
		useBattleStore,
	]) {
		store.getState().reset();
	}
	// The world that begins here is a new one, also in the same run of the app.
	useMainStore.getState().set({ backupId: randomUuid() });
	useSyncStore.getState().wipe();
	cancelAllPlovanNotifications().catch(() => {});
}

/** Another world has been loaded: what no save holds of the one before would stay under it. */
export function leaveFormerWorld(): void {
	// With a run goes what it still owes.
	useBattleStore.getState().reset();
	const { lastChallengerSelected } = useGeneralStore.getInitialState();
	useGeneralStore.getState().set({ lastChallengerSelected });
	cancelNotifsWithPrefix(onEggPrefix).catch(() => {});
}
