import { withFallback } from "#/lib/fallback";
import { randInt } from "#/lib/random";
import { PlantId } from "./ids";
import type { Pet } from "./pet";
import { hiddenPlants, type PlantRow, plantRows } from "./plantTable";
import { plantDescriptions, unlockTexts } from "./plantTexts";
import { SpeciesId } from "./species";
import { maxSpeciesId } from "./speciesLimit";

export interface SpeciesWeight {
	speciesId: SpeciesId;
	weight: number;
}

interface UnlockRule {
	unlockType: PlantRow["unlockType"];
	/** Whether a pet that was kept or let go counts towards the plant. */
	shouldIncProgress: (pet: Pet) => boolean;
	/** 1 or more means complete. */
	toPercentComplete: (progress?: number) => number;
	toProgressString: (progress?: number) => string;
	/** English, with the count as `{{progress}}`. */
	progress: string;
}

/** A plant from a newer version of the game has no unlock rule. */
export interface Plant extends Partial<UnlockRule> {
	id: number;
	name: string;
	description: string;
	unlockDescription: string;
	speciesWeights: readonly SpeciesWeight[];
}

export type KnownPlant = Plant & UnlockRule & { id: PlantId };

/** Keeps the id under which a plant's vivid drawing is filed. */
interface VividPlaceholder {
	id: number;
	name: string;
	vividPlaceholder: true;
}

type HiddenPlant = Plant & UnlockRule & { hide: true };

function toPlant(row: PlantRow): KnownPlant {
	const { id, shouldIncProgress, weights } = row;
	return {
		id,
		name: PlantId[id],
		description: plantDescriptions[id],
		shouldIncProgress,
		...unlockTexts(row),
		speciesWeights: Object.entries(weights).map(([name, weight]) => ({
			speciesId: SpeciesId[name as keyof typeof SpeciesId],
			weight,
		})),
	};
}

const knownPlants = plantRows.map(toPlant);

/** A plant's id to the id of the drawing that it takes when it has a vivid. */
export const plantVividMap: Readonly<Record<number, number>> =
	Object.fromEntries(
		[...plantRows, ...hiddenPlants].map((row) => [row.id, row.vividArtId]),
	);

function withPlaceholder<T extends Plant>(plant: T): (T | VividPlaceholder)[] {
	const id = plantVividMap[plant.id] as number;
	return [plant, { id, name: `Vivid ${plant.name}`, vividPlaceholder: true }];
}

/** Every record that has an id, also those that never become plants. */
export const rawPlants: readonly (
	| KnownPlant
	| HiddenPlant
	| VividPlaceholder
)[] = [
	...knownPlants.flatMap(withPlaceholder),
	...hiddenPlants
		.map(
			({ id, name }): HiddenPlant => ({
				id,
				name,
				description: plantDescriptions[id],
				shouldIncProgress: () => true,
				...unlockTexts({ unlockType: "catch", goal: 5, counted: "pets" }),
				speciesWeights: [],
				hide: true,
			}),
		)
		.flatMap(withPlaceholder),
];

const newcomerWeight = 5;

/** The plant's species make room, the heaviest first, and the newcomer joins them. */
function addNewcomer(
	weights: readonly SpeciesWeight[],
	speciesId: SpeciesId,
): SpeciesWeight[] {
	const heaviestFirst = [...weights].sort((a, b) => b.weight - a.weight);
	let remainder = newcomerWeight;
	const reduced = weights.map((entry) => {
		const rank = heaviestFirst.indexOf(entry);
		if (rank >= remainder) return entry;
		const given = Math.min(
			entry.weight,
			remainder,
			Math.ceil(remainder / (weights.length - rank)),
		);
		remainder -= given;
		return { ...entry, weight: entry.weight - given };
	});
	return [...reduced, { speciesId, weight: newcomerWeight }];
}

function scaleToHundred(weights: readonly SpeciesWeight[]): SpeciesWeight[] {
	const sum = weights.reduce((total, { weight }) => total + weight, 0);
	const factor = 100 / sum;
	return weights.map((entry) => ({ ...entry, weight: entry.weight * factor }));
}

function spreadNewcomers(limit: SpeciesId): KnownPlant[] {
	const weights = knownPlants.map((plant) => plant.speciesWeights);
	for (let id = SpeciesId.Diligence; id <= limit; id++) {
		// The same species lands on the same plant on every device.
		const at = randInt(0, weights.length - 1, String(id));
		weights[at] = addNewcomer(weights[at] ?? [], id);
	}
	return knownPlants.map((plant, at) => ({
		...plant,
		speciesWeights: scaleToHundred(weights[at] ?? []),
	}));
}

let built: { limit: SpeciesId; plants: readonly KnownPlant[] } | undefined;

/** The plants with the species released so far; the same list until the limit moves. */
export function getAllPlants(): readonly KnownPlant[] {
	const limit = maxSpeciesId();
	if (built?.limit !== limit) {
		built = { limit, plants: spreadNewcomers(limit) };
	}
	return built.plants;
}

// Each entry asks for the current list, so that look-ups follow the release limit.
const table = Object.defineProperties(
	{},
	Object.fromEntries(
		knownPlants.map(({ id }, at) => [
			id,
			{ enumerable: true, get: () => getAllPlants()[at] },
		]),
	),
) as Readonly<Record<PlantId, Plant>>;

export const plantsById = withFallback(table, (id) => ({
	id,
	name: "Mystery plant",
	description: "Update Nimbrel Plovan to see this plant.",
	unlockDescription: "",
	speciesWeights: [],
}));

export function isKnownPlant(id: number): id is PlantId {
	return Object.hasOwn(table, id);
}
