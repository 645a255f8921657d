import * as Native from "expo-splash-screen";

/** Keeps the system's splash picture up until `hideNativeSplash`. */
export function holdNativeSplash(): void {
	Native.preventAutoHideAsync().catch(() => {});
	Native.setOptions({ fade: true, duration: 500 });
}

export function hideNativeSplash(): void {
	try {
		Native.hide();
	} catch {
		// It is gone already.
	}
}
