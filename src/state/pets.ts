/*
 * Holds the player's pets as one persisted list, with its sorting and backup settings. The
 * operations find pets by id and hand `set` a new list made from the current one. A list read from
 * the device passes `petShape` member by member, which drops what has no text id.
 */
import type { PetSortKey } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { randomUuid } from "#/lib/uuid";
import type { ActivePet } from "./activePets";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { petShape } from "./petShape";
import { anyRecord, listOf, orNull } from "./shapes";
import type { Stored } from "./storage";

export interface PetSortInfo {
	sortKey: PetSortKey;
	/** Ascending. */
	asc: boolean;
}

export interface PetFields extends Stored {
	version: number;
	/** Newest first. */
	pets: Pet[];
	/** Null means the list's own order. */
	sortBy: PetSortInfo | null;
	autoBackupsEnabled: boolean;
	backupId: string;
}

const initial: PetFields = {
	version: 1,
	pets: [],
	sortBy: null,
	autoBackupsEnabled: false,
	backupId: randomUuid(),
	_hasHydrated: false,
};

export const usePetStore = withSelectorHook(
	createPersistedStore(
		"pets0",
		initial,
		(set) => ({
			/** Takes a pet in, without what it had as a visitor. */
			addPet(newPet: Pet | ActivePet) {
				// A plain `Pet` simply lacks these four, so the cast serves both kinds.
				const { spawnId, checkedIn, canFastCatch, shouldAskHowYouAre, ...pet } =
					newPet as ActivePet;
				// A known id moves to the front with its new data instead of standing twice:
				// adding b to [a, b, c] gives [b, a, c].
				set(({ pets }) => ({
					pets: [pet, ...pets.filter(({ id }) => id !== pet.id)],
				}));
			},
			// The merge is shallow, so a nested value in `changes` replaces the old one whole. An
			// unknown id changes no pet.
			updatePet(petId: string, changes: Partial<Pet>) {
				set(({ pets }) => ({
					pets: pets.map((pet) =>
						pet.id === petId ? { ...pet, ...changes } : pet,
					),
				}));
			},
			removePet(petId: string) {
				set(({ pets }) => ({ pets: pets.filter(({ id }) => id !== petId) }));
			},
			multiRemovePets(petIds: readonly string[]) {
				const leaving = new Set(petIds);
				set(({ pets }) => ({
					pets: pets.filter(({ id }) => !leaving.has(id)),
				}));
			},
		}),
		{ shapes: { pets: listOf(petShape), sortBy: orNull(anyRecord) } },
	),
);

export type PetStoreState = ReturnType<typeof usePetStore.getState>;
