import { Linking } from "react-native";
import { showAlert } from "./alerts";

/** Whether the system hands links to the app. */
export const opensByLinks: boolean = true;

export function openSystemSettings(): Promise<void> {
	return Linking.openSettings();
}

/**
 * Whether the system took the link. It isn't asked beforehand: Android hides
 * other apps, the mail app among them, and would say no.
 */
export async function openUrl(url: string): Promise<boolean> {
	try {
		await Linking.openURL(url);
		return true;
	} catch {
		return false;
	}
}

/** Opens an outside link; one that nothing can open is shown to be copied. */
export async function maybeOpenUrl(url: string): Promise<void> {
	if (!(await openUrl(url))) showAlert(url);
}
