import { TimeoutError, withTimeout } from "#/lib/withTimeout";
import { reloadApp } from "./updates";

const PATIENCE_MS = 10_000;

let save = async () => true;

/** `saver` puts on the device what would end with this run, and says whether it got there. */
export function saveBeforeRestart(saver: () => Promise<boolean>): void {
	save = saver;
}

/** Starts the app's code anew, with a downloaded update if there is one. Fails where something would be lost. */
export async function restartApp(): Promise<void> {
	const isSaved = await withTimeout(
		save(),
		PATIENCE_MS,
		new TimeoutError("The device takes no changes."),
	);
	if (!isSaved) throw new Error("The device has no room for changes.");
	await reloadApp();
}
