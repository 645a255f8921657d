import { answersOf } from "./answers";

export const storeListingUrl: string =
	"https://play.google.com/store/apps/details?id=com.nimbrel&hl=en_US&gl=US";

const answers = answersOf("store", { version: "" });

export async function readStoreVersion(): Promise<string> {
	if (!answers.version) throw new Error("There is no listing.");
	return answers.version;
}
