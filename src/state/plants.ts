/*
 * Keeps the plants in a row of three slots and a list of those put away, together with the last
 * watering. Operations find a plant by its `plantId` and move it between row and list, changing
 * both in one `set` so that it is neither lost nor doubled in between. A row read from the device
 * is mended slot by slot, because a plant's position is its slot.
 */
import { PlantId } from "#/data/ids";
import type { Vivid } from "#/data/vivids";
import { ageOf, HOUR } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import { createPersistedStore, withSelectorHook } from "./persistedStore";
import { listOf, number, recordWith, withDefault } from "./shapes";
import type { Stored } from "./storage";

/** The `unlockProgress` of an unlocked plant. */
export const PLANT_PROGRESS_UNLOCKED = -1;

export interface ActivePlant {
	plantId: PlantId;
	/** Gathered inside the current level. */
	xp: number;
	level: number;
	stage: number;
	nextVividSeed: string;
	/** Absent means its own colours. */
	vivid?: Vivid;
}

export type PlantSlot = 0 | 1 | 2;
type PlantRow = [ActivePlant | null, ActivePlant | null, ActivePlant | null];

export interface PlantFields extends Stored {
	version: number;
	/** An ISO instant; empty means never. */
	wateredAt: string;
	dryIndex: PlantSlot;
	activePlants: PlantRow;
	/** Put away, the last one first. */
	myPlants: ActivePlant[];
	unlockProgress: Partial<Record<PlantId, number>>;
	backupId: string;
}

function sprout(plantId: PlantId): ActivePlant {
	return {
		plantId,
		xp: 0,
		level: 1,
		stage: 1,
		nextVividSeed: String(Math.random()),
	};
}

const initial: PlantFields = {
	version: 1,
	wateredAt: "",
	dryIndex: 1,
	activePlants: [null, sprout(PlantId["Tree of Life"]), null],
	myPlants: [],
	unlockProgress: { [PlantId["Tree of Life"]]: PLANT_PROGRESS_UNLOCKED },
	backupId: randomUuid(),
	_hasHydrated: false,
};

/**
 * `map` keeps the length, which is what makes the cast back to three slots hold.
 */
function mapRow(
	row: PlantRow,
	change: (plant: ActivePlant | null, slot: number) => ActivePlant | null,
): PlantRow {
	return row.map(change) as PlantRow;
}

const plantShape = recordWith(
	{ plantId: number },
	{
		xp: withDefault(number, 0),
		level: withDefault(number, 1),
		stage: withDefault(number, 1),
	},
);

/** Always three slots: a plant keeps its place when its neighbour is spoilt. */
function rowShape(row: unknown) {
	if (!Array.isArray(row)) return undefined;
	// An unusable plant leaves null in its slot, where `listOf` would close the gap: a spoilt
	// first plant before a sound second one gives [null, second, null].
	const slots = [0, 1, 2].map((slot) => plantShape(row[slot]) ?? null);
	return slots.every((plant, slot) => plant === row[slot]) ? row : slots;
}

export const usePlantStore = withSelectorHook(
	createPersistedStore(
		"plants0",
		initial,
		(set) => ({
			updateActivePlant(
				plantId: PlantId,
				changes: Partial<ActivePlant>,
				watered = false,
			) {
				set(({ activePlants, wateredAt, dryIndex }) => {
					const plants = mapRow(activePlants, (plant) =>
						plant?.plantId === plantId ? { ...plant, ...changes } : plant,
					);
					// Without watering, `wateredAt` and `dryIndex` stay as they are.
					if (!watered) return { activePlants: plants };
					// Measured from the previous watering, before `wateredAt` is renewed below.
					// Within 18 hours `dryIndex` stays; later it moves on by one slot, from 2
					// round to 0.
					const isMoist = ageOf(wateredAt) <= 18 * HOUR;
					return {
						activePlants: plants,
						wateredAt: new Date().toISOString(),
						dryIndex: isMoist ? dryIndex : (((dryIndex + 1) % 3) as PlantSlot),
					};
				});
			},
			putAway(plantId: PlantId) {
				set(({ activePlants, myPlants }) => {
					const plant = activePlants.find((it) => it?.plantId === plantId);
					// A plant that isn't in the row leaves both places unchanged.
					if (!plant) return {};
					return {
						activePlants: mapRow(activePlants, (it) =>
							it?.plantId === plantId ? null : it,
						),
						myPlants: [plant, ...myPlants],
					};
				});
			},
			/** Puts a plant into a slot, grown as it is; the plant that stood there is put away. */
			placePlant(plantId: PlantId, slot: PlantSlot) {
				set(({ activePlants, myPlants }) => {
					// The plant in the row comes first, then the last match in `myPlants`, and
					// only then a new sprout, so that growth isn't lost by moving.
					const placed =
						activePlants.find((it) => it?.plantId === plantId) ??
						myPlants.filter((it) => it.plantId === plantId).at(-1) ??
						sprout(plantId);
					const previous = activePlants[slot];
					// Each entry of this plant leaves the list, since it will stand in the row.
					const others = myPlants.filter((it) => it.plantId !== plantId);
					return {
						activePlants: mapRow(activePlants, (it, i) => {
							// The target slot is tested first. Moving a plant from slot 0 to 2
							// empties 0 and fills 2; placing it where it already stands leaves the
							// row as it was, and the check on `previous` keeps it out of
							// `myPlants`.
							if (i === slot) return placed;
							return it?.plantId === plantId ? null : it;
						}),
						myPlants:
							previous && previous.plantId !== plantId
								? [previous, ...others]
								: others,
					};
				});
			},
		}),
		{ shapes: { activePlants: rowShape, myPlants: listOf(plantShape) } },
	),
);

export type PlantStoreState = ReturnType<typeof usePlantStore.getState>;
