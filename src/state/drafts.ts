import { createPersistedStore, withSelectorHook } from "./persistedStore";
import type { Stored } from "./storage";

/** What is being written in one world, by the place where it is written. */
export type WorldDrafts = Record<string, unknown>;

export interface DraftFields extends Stored {
	/** By the world's `backupId`, or by the account in which a world lives on that has left this device. */
	worlds: Record<string, WorldDrafts>;
}

const initial: DraftFields = { worlds: {}, _hasHydrated: false };

/** Words that no entry holds yet. They stay on the device: no save and no backup knows them. */
export const useDraftStore = withSelectorHook(
	createPersistedStore("drafts0", initial, () => ({}), {
		isExpendable: true,
		// Words are never mended: the copy that is put aside first would outlive a burnt writing.
		shapes: { worlds: (worlds) => worlds ?? {} },
	}),
);
