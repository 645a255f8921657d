import { setVisibilityAsync } from "expo-navigation-bar";
import { isAndroid } from "./build";

/**
 * `NavigationBar.setHidden` does nothing where it has set the same before. But
 * Android makes the window anew, with its bar, when the system's text size changes.
 */
function setBar(visibility: "hidden" | "visible") {
	if (!isAndroid) return;
	setVisibilityAsync(visibility).catch(() => {
		// The window has gone, and the next one asks again.
	});
}

/** Android's own bar with back and home. */
export const hideNavigationBar = (): void => setBar("hidden");

export const showNavigationBar = (): void => setBar("visible");
