import { showAlert } from "./alerts";
import { record } from "./recordings";

// A page's address would show routes and parameters, and open them at a reload.
export const opensByLinks = false;

export async function openSystemSettings(): Promise<void> {
	record("links", "settings");
}

export async function openUrl(url: string): Promise<boolean> {
	record("links", url);
	if (!/^(https?|mailto):/.test(url)) return false;
	window.open(url, url.startsWith("mailto:") ? "_self" : "_blank", "noopener");
	return true;
}

export async function maybeOpenUrl(url: string): Promise<void> {
	if (!(await openUrl(url))) showAlert(url);
}
