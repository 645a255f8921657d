import { isIos } from "./build";
import { appStoreId } from "./buildSettings";

const appStoreUrl = appStoreId
	? `https://apps.apple.com/app/id${appStoreId}`
	: "https://apps.apple.com/search?term=Nimbrel%20Plovan";

export const storeListingUrl: string = isIos
	? appStoreUrl
	: "https://play.google.com/store/apps/details?id=com.nimbrel&hl=en_US&gl=US";

/** The version that the app's page in the store shows. */
export async function readStoreVersion(): Promise<string> {
	const [url, pattern] = isIos
		? [
				"https://itunes.apple.com/lookup?bundleId=com.nimbrel",
				/"version":\s*"(\d+(?:\.\d+)+)"/,
			]
		: [storeListingUrl, /\[\[\["(\d+(?:\.\d+)+)"\]\]/];
	const response = await fetch(url);
	if (!response.ok) throw new Error(`The store answered ${response.status}.`);
	const version = pattern.exec(await response.text())?.[1];
	if (!version) throw new Error("The store's page shows no version.");
	return version;
}
