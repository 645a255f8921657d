import { appVersion } from "#/platform/version";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { listOf, orNull, recordWith, text, where } from "./shapes";
import type { Stored } from "./storage";

/** Whether several devices play this world. */
export type SyncMode = "single-device" | "multi-device";

interface SyncHistory {
	/** The revision that the server confirmed last. */
	acked: string | null;
	/** Uploaded since, oldest first. */
	pending: string[];
}

export interface SyncFields extends Stored {
	history: SyncHistory;
	/** The digest of the world as the acked revision holds it, as far as is known. */
	lastAckedDigest: string | null;
	/** The digest of the newest pending upload. */
	lastProposedDigest: string | null;
	/** The world is played on another device. */
	lock: { accountTag: string } | null;
	lastAccountTag: string | null;
	/** Begun and not yet acknowledged; the next run takes it up. */
	pendingJoin: { appDeviceId: string; accountTag: string } | null;
	mode: SyncMode;
	/** The app version that was too old for the save. */
	outdated: string | null;
	/** The server gave this install another id for an account. */
	ownInstall: { accountTag: string; from: string; to: string } | null;
}

const initial: SyncFields = {
	history: { acked: null, pending: [] },
	lastAckedDigest: null,
	lastProposedDigest: null,
	lock: null,
	lastAccountTag: null,
	pendingJoin: null,
	mode: "single-device",
	outdated: null,
	ownInstall: null,
	_hasHydrated: false,
};

/** What this install remembers of its sync. */
export const useSyncStore = withSelectorHook(
	createPersistedStore(
		"plovanSync1",
		initial,
		(set, get) => ({
			propose(revision: string, digest: string) {
				set(({ history }) => ({
					history: { ...history, pending: [...history.pending, revision] },
					lastProposedDigest: digest,
				}));
			},
			discardPending() {
				set(({ history }) => ({
					history: { ...history, pending: [] },
					lastProposedDigest: null,
				}));
			},
			acknowledge(saved: {
				revision: string;
				accountTag: string;
				digest: string | null;
			}) {
				set({
					history: { acked: saved.revision, pending: [] },
					lastAckedDigest: saved.digest,
					lastProposedDigest: null,
					lastAccountTag: saved.accountTag,
					lock: null,
					pendingJoin: null,
				});
			},
			beginJoin(pendingJoin: NonNullable<SyncFields["pendingJoin"]>) {
				set({ pendingJoin });
			},
			/** Writes only a real change, since the triggers and screens follow the mode. */
			recordInstalls(count = 1) {
				const mode = count > 1 ? "multi-device" : "single-device";
				if (mode !== get().mode) set({ mode });
			},
			recordOutdated(isOutdated: boolean) {
				const outdated = isOutdated ? appVersion() : null;
				if (outdated !== get().outdated) set({ outdated });
			},
			lockTo(lock: NonNullable<SyncFields["lock"]>) {
				set({ lock, pendingJoin: null, mode: "single-device" });
			},
			recordOwnInstall(ownInstall: SyncFields["ownInstall"]) {
				set({ ownInstall });
			},
			/** Unlinks the world from the account; the world itself stays. */
			forgetAccount() {
				const { lock, outdated, ownInstall, _hasHydrated, ...tie } = initial;
				set(tie);
			},
			wipe() {
				set({ ...initial, _hasHydrated: true });
			},
		}),
		{
			isExpendable: true,
			shapes: {
				history: recordWith({ acked: orNull(text), pending: listOf(text) }),
				lock: orNull(recordWith({ accountTag: text })),
				pendingJoin: orNull(
					recordWith({ appDeviceId: text, accountTag: text }),
				),
				outdated: orNull(
					where((version) => /^\d+(\.\d+)+$/.test(String(text(version)))),
				),
			},
		},
	),
);

export type SyncStoreState = ReturnType<typeof useSyncStore.getState>;

/** The revisions that this device's world descends from, oldest first. */
export function descendsFrom({ acked, pending }: SyncHistory): string[] {
	return acked ? [acked, ...pending] : [...pending];
}

/** The id that an account knows this install by. */
export function ownInstallId(installId: string, accountTag: string): string {
	const { ownInstall } = useSyncStore.getState();
	return ownInstall?.from === installId && ownInstall.accountTag === accountTag
		? ownInstall.to
		: installId;
}
