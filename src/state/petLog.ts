/*
 * Keeps a persisted record of the pets and plants that were seen, as a count and a highest stage,
 * by species or plant and then by vivid. Logging a pet goes through `withPets`, which works on
 * copies of the two pet logs whose result is handed to `set`; a plant is logged directly, with the
 * same `logged` rule. Documents of versions 0 and 1 pass through `migrate`, which rebuilds both
 * pet logs.
 */
import type { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { SpeciesId } from "#/data/species";
import type { Vivid } from "#/data/vivids";
import { randomUuid } from "#/lib/uuid";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { anyRecord, mapOf } from "./shapes";
import type { Stored } from "./storage";

/** The key of what is not vivid. */
const plain = -1;

export interface PetLogEntry {
	count: number;
	/** The highest stage seen. */
	stage: number;
}

/** By vivid; -1 stands for none. */
export type VariantLog = Record<number, PetLogEntry>;

/** On whom a vivid was first seen, and at which stage. */
export interface VividLogEntry {
	speciesId: SpeciesId;
	stage: number;
}

type PetLogs = {
	vividLog: Partial<Record<Vivid, VividLogEntry>>;
	log: Partial<Record<SpeciesId, VariantLog>>;
};

export interface PetLogFields extends PetLogs, Stored {
	showVividChart: boolean;
	showPlantChart: boolean;
	plantLog: Partial<Record<PlantId, VariantLog>>;
	backupId: string;
}

type LoggedPet = Pick<Pet, "speciesId" | "isVivid" | "variant" | "stage">;
type LoggedPlant = { plantId: PlantId; vivid?: Vivid; stage: number };

/**
 * A missing entry counts as 0, and the stage never falls: { count: 2, stage: 4 } logged once more
 * at stage 3 gives { count: 3, stage: 4 }.
 */
function logged(
	old: PetLogEntry | undefined,
	stage: number,
	times: number,
): PetLogEntry {
	return {
		count: (old?.count ?? 0) + times,
		stage: Math.max(old?.stage ?? 0, stage),
	};
}

/** Logs each pet, the later ones seeing what the earlier ones wrote. */
function withPets(
	logs: PetLogs,
	pets: readonly LoggedPet[],
	times: number,
	onlyMissing = false,
) {
	const log = { ...logs.log };
	const vividLog = { ...logs.vividLog };
	let added = 0;
	for (const { speciesId, isVivid, variant, stage } of pets) {
		const key = isVivid ? variant : plain;
		const record = logged(log[speciesId]?.[key], stage, times);
		if (key !== plain) {
			// The first sighting stays. This runs before the `onlyMissing` check, so a pet that
			// was already counted can still fill in an absent vivid record.
			vividLog[key as Vivid] ??= { speciesId, stage: record.stage };
		}
		// `addMissing` passes 1 as `times`, so a count of 1 means that nothing was counted before.
		// A second pet alike in the same list comes to 2 and is skipped.
		if (onlyMissing && record.count !== 1) continue;
		// Copied at each level, as the species' old record still belongs to the store's current
		// state.
		log[speciesId] = { ...log[speciesId], [key]: record };
		added += 1;
	}
	return { logs: { log, vividLog }, added };
}

/** Version 0 held stages out of range, and none before 2 held the vivids' records. */
function migrate(state: unknown, version: number): PetLogFields {
	const stored = state as PetLogFields;
	if (version !== 0 && version !== 1) return stored;
	const log: PetLogs["log"] = {};
	const vividLog = { ...stored.vividLog };
	for (const [species, variants] of Object.entries(stored.log ?? {})) {
		const speciesId: SpeciesId = Number(species);
		const repaired: VariantLog = {};
		for (const [key, record] of Object.entries(variants)) {
			const isStage = record.stage >= 1 && record.stage <= 5;
			// Only version 0 has its stages repaired: 9 or a missing stage becomes 1, while 3
			// stays.
			const stage = version === 0 && !isStage ? 1 : record.stage;
			repaired[Number(key)] = { ...record, stage };
			// An entry with count 0 yields no vivid record. Where several species share a vivid,
			// the first in key order gets it.
			if (record.count && Number(key) !== plain) {
				vividLog[Number(key) as Vivid] ??= { speciesId, stage };
			}
		}
		log[speciesId] = repaired;
	}
	return { ...stored, log, vividLog };
}

const initial: PetLogFields = {
	showVividChart: false,
	showPlantChart: false,
	vividLog: {},
	log: {},
	plantLog: {},
	_hasHydrated: false,
	backupId: randomUuid(),
};

export const usePetLogStore = withSelectorHook(
	createPersistedStore(
		"petlog",
		initial,
		(set, get) => ({
			/** With `times` 0 it records a new stage without counting. */
			logPet(pet: LoggedPet, times = 1) {
				set((state) => withPets(state, [pet], times).logs);
			},
			bulkLogPets(pets: readonly LoggedPet[], times = 1) {
				set((state) => withPets(state, pets, times).logs);
			},
			/** Logs the pets that were never counted; gives how many records are new. */
			addMissing(pets: readonly LoggedPet[]): number {
				// `set` below runs even when `added` is 0, as `vividLog` may have gained a record.
				const { logs, added } = withPets(get(), pets, 1, true);
				set(logs);
				return added;
			},
			logPlant({ plantId, vivid, stage }: LoggedPlant, times = 1) {
				const key = vivid ?? plain;
				set(({ plantLog }) => ({
					plantLog: {
						...plantLog,
						[plantId]: {
							...plantLog[plantId],
							[key]: logged(plantLog[plantId]?.[key], stage, times),
						},
					},
				}));
			},
		}),
		{
			version: 2,
			migrate,
			shapes: {
				log: mapOf(mapOf(anyRecord)),
				plantLog: mapOf(mapOf(anyRecord)),
			},
		},
	),
);

export type PetLogStoreState = ReturnType<typeof usePetLogStore.getState>;
