import { I18nManager } from "react-native";

/** The layout runs from left to right whatever the device's language. */
export function forceLeftToRight(): void {
	try {
		I18nManager.allowRTL(false);
		I18nManager.forceRTL(false);
	} catch {
		// The layout keeps the device's direction.
	}
}
