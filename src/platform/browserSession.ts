import { openAuthSessionAsync } from "expo-web-browser";

/** The address that a sign-in page must return to, given the app's own link for it. */
export const returnAddress = (appLink: string): string => appLink;

/**
 * Shows a sign-in page until it sends the browser to `appLink`. Gives the whole
 * address that it returned with, or null when the player closed the page.
 */
export async function openAuthSession(
	url: string,
	appLink: string,
	{ ephemeral = false } = {},
): Promise<string | null> {
	const result = await openAuthSessionAsync(url, appLink, {
		preferEphemeralSession: ephemeral,
	});
	return result.type === "success" ? result.url : null;
}
