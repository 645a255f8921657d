import type { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { getDayString } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { petShape } from "./petShape";
import {
	instant,
	listOf,
	membersLike,
	orNull,
	recordWith,
	text,
} from "./shapes";
import type { Stored } from "./storage";

/** The most visitors that join the world through this store. */
export const MAX_PETS_IN_PLOVAN = 6;
const QUEUE_LENGTH = 5;

/** What a pet has only while it visits. */
export interface Visit {
	/** New for every visit. */
	spawnId: string;
	checkedIn: boolean;
	/** A tap befriends it at once. */
	canFastCatch?: boolean;
	shouldAskHowYouAre?: boolean;
}

export interface ActivePet extends Pet, Visit {}

export interface EggInfo {
	/** Also the seed of its rarity. */
	id: string;
	crystalCounter: Partial<Record<ActivityType, number>>;
	dayString: string;
	startedAt: string;
	bigEgg: boolean;
}

/** An egg of which nobody knows when it was laid is ready. */
const eggDefaults: Omit<EggInfo, "id"> = {
	crystalCounter: {},
	dayString: "",
	startedAt: "1970-01-01T00:00:00.000Z",
	bigEgg: false,
};

export interface ActivePetFields extends Stored {
	version: number;
	/** The egg in the nest. */
	eggInfo: EggInfo | null;
	/** An ISO instant; empty means never. */
	lastRefresh: string;
	/** The `lastRefresh` at which the empty world's letter was read. */
	letterReadAtRefresh: string;
	lastSlowCatchAt: string;
	nextPet: null;
	/** In the order they came. */
	pets: ActivePet[];
	/** Waiting to come, oldest first. */
	petQueue: ActivePet[];
	backupId: string;
}

const initial: ActivePetFields = {
	version: 1,
	eggInfo: null,
	lastRefresh: "",
	letterReadAtRefresh: "",
	lastSlowCatchAt: "",
	nextPet: null,
	pets: [],
	petQueue: [],
	backupId: randomUuid(),
	_hasHydrated: false,
};

export const useActivePetStore = withSelectorHook(
	createPersistedStore(
		"active0",
		initial,
		(set) => ({
			/** One joins the world if there is room; the others wait. */
			addPets(newPets: readonly ActivePet[]) {
				set(({ pets, petQueue }) => {
					const joining = pets.length < MAX_PETS_IN_PLOVAN ? 1 : 0;
					return {
						pets: [...pets, ...newPets.slice(0, joining)],
						petQueue: [...petQueue, ...newPets.slice(joining)].slice(
							-QUEUE_LENGTH,
						),
						lastSlowCatchAt: getDayString(),
						nextPet: null,
						lastRefresh: new Date().toISOString(),
					};
				});
			},
			queuePets(newPets: readonly ActivePet[]) {
				set(({ petQueue }) => ({
					petQueue: [...petQueue, ...newPets].slice(-QUEUE_LENGTH),
				}));
			},
			/** The next one in the queue comes in, unless such a pet is still there. */
			removeActivePet(petId: string) {
				set((state) => {
					const pets = state.pets.filter(({ id }) => id !== petId);
					const [next, ...petQueue] = state.petQueue;
					if (
						!next ||
						pets.length >= MAX_PETS_IN_PLOVAN ||
						pets.some(({ canFastCatch }) => canFastCatch)
					) {
						return { pets };
					}
					return { pets: [...pets, { ...next, canFastCatch: true }], petQueue };
				});
			},
			multiRemoveActivePets(petIds: readonly string[]) {
				const leaving = new Set(petIds);
				set(({ pets }) => ({
					pets: pets.filter(({ id }) => !leaving.has(id)),
				}));
			},
			updateActivePet(petId: string, changes: Partial<ActivePet>) {
				set(({ pets }) => ({
					pets: pets.map((pet) =>
						pet.id === petId ? { ...pet, ...changes } : pet,
					),
				}));
			},
		}),
		{
			shapes: {
				eggInfo: orNull(
					recordWith(
						{ id: text },
						membersLike(eggDefaults, { startedAt: instant }),
					),
				),
				pets: listOf(petShape),
				petQueue: listOf(petShape),
			},
		},
	),
);

export type ActivePetStoreState = ReturnType<typeof useActivePetStore.getState>;
