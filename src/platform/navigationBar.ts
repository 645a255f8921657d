import { NavigationBar } from "expo-navigation-bar";
import { isAndroid } from "./build";

/** Android's own bar with back and home. */
export function hideNavigationBar(): void {
	if (isAndroid) NavigationBar.setHidden(true);
}

export function showNavigationBar(): void {
	if (isAndroid) NavigationBar.setHidden(false);
}
