import { useMainStore } from "#/state/main";

/** Why a sync runs. */
export type SyncTrigger =
	| "launch"
	| "foreground"
	| "background"
	| "interval"
	| "change"
	| "manual"
	| "join";

export type SyncResult =
	| {
			kind: "skipped";
			why: "not-linked" | "signing-in" | "locked" | "throttled" | "unchanged";
	  }
	| { kind: "failed" };

/** Brings the world and the account's save in step. Never rejects. */
export async function syncPlovan(_trigger: SyncTrigger): Promise<SyncResult> {
	return useMainStore.getState().nbDeviceId === ""
		? { kind: "skipped", why: "not-linked" }
		: { kind: "failed" };
}
