import { useGeneralStore } from "#/state/general";

/** Keeps what is written and not yet saved; `undefined` forgets it. */
export function keepDraft(key: string, written: unknown): void {
	useGeneralStore
		.getState()
		.set(({ drafts }) => ({ drafts: { ...drafts, [key]: written } }));
}

export const keptDraft = (key: string): unknown =>
	useGeneralStore.getState().drafts[key];
