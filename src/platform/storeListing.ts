export const storeListingUrl =
	"https://play.google.com/store/apps/details?id=com.nimbrel&hl=en_US&gl=US";

/** The version that the app's page in the store shows. */
export async function readStoreVersion(): Promise<string> {
	const response = await fetch(storeListingUrl);
	if (!response.ok) throw new Error(`The store answered ${response.status}.`);
	const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(
		await response.text(),
	)?.[1];
	if (!version) throw new Error("The store's page shows no version.");
	return version;
}
