import { answersOf } from "./answers";
import type { UpdateProgress, WaitingUpdate } from "./updates";

export type { UpdateProgress, WaitingUpdate };

const answers = answersOf("updates", {
	enabled: false,
	available: undefined as WaitingUpdate | undefined,
	downloaded: undefined as WaitingUpdate | undefined,
	progress: 0,
	/** A failing check or download says this. */
	failure: "",
});

export const updatesEnabled = answers.enabled;
export const runningUpdateId: string | null = null;
export const isEmbeddedLaunch = true;
export const runtimeVersion = "";

function throwIfSetToFail() {
	if (answers.failure) throw new Error(answers.failure);
}

export async function checkForUpdate(): Promise<WaitingUpdate | undefined> {
	throwIfSetToFail();
	return answers.available;
}

export async function downloadUpdate(): Promise<void> {
	throwIfSetToFail();
	answers.downloaded = answers.available;
}

export async function reloadApp(): Promise<void> {
	location.reload();
}

const live: UpdateProgress = {
	downloaded: () => answers.downloaded,
	progress: () => answers.progress,
};

export function useUpdateProgress(): UpdateProgress {
	return live;
}
