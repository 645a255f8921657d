import { create } from "zustand";

// Until src/sync is there: a world that is never shared.
export const useSyncStore = create(() => ({
	_hasHydrated: true,
	lock: null as object | null,
	outdated: null as string | null,
	mode: "single-device" as "single-device" | "multi-device",
}));

export const useSyncHold = create(() => ({
	covered: false,
	released: 1,
	screensReleased: true,
}));

export function usePlovanSyncTriggers(): void {}
