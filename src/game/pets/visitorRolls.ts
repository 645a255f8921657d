import { LoveLang } from "#/data/elements";
import { genWildPet } from "#/data/genWildPet";
import type { PlantId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { isKnownPlant, plantsById } from "#/data/plants";
import { SpeciesId } from "#/data/species";
import { rollVivid, Vivid } from "#/data/vivids";
import { randInt, rollChance, shuffleArray, weightedPick } from "#/lib/random";
import { ageOf, entryOfDay, HOUR, ONE_DAY, ONE_MINUTE } from "#/lib/time";
import { randomUuid } from "#/lib/uuid";
import {
	type ActivePet,
	useActivePetStore,
	type Visit,
} from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import { type ActivePlant, usePlantStore } from "#/state/plants";
import { useWellnessStore } from "#/state/wellness";
import { readOwnedStarter } from "./petRecords";

/** What turns any pet into a visitor. */
export function getActivePetOpts(): Visit {
	return { spawnId: randomUuid(), checkedIn: false };
}

function rollSpecies(plantId: PlantId): SpeciesId {
	const entries = plantsById[plantId].speciesWeights.map(
		({ speciesId, weight }) => ({ value: speciesId, weight }),
	);
	return weightedPick(entries) ?? SpeciesId.Lonely;
}

function rollFromPlant({ plantId, level, stage, vivid }: ActivePlant) {
	return {
		level: randInt(1, Math.min(level, 20)),
		stage: randInt(1, stage),
		likes: [{ plantId, vivid, stage }],
		speciesId: rollSpecies(plantId),
		...(rollChance(0.5) && { isVivid: true, variant: rollVivid() }),
	};
}

/** A wild visitor that the plant has drawn into the world, or a lonely one. */
export function rollWildPetFromPlant(
	plant?: ActivePlant | null,
	lovesWords = false,
): ActivePet {
	const pet = genWildPet({
		speciesId: SpeciesId.Lonely,
		level: 1,
		stage: 1,
		likes: [],
		isVivid: false,
		variant: Vivid.Phantom,
		...(plant && rollFromPlant(plant)),
		...(lovesWords && { loveLang: LoveLang.words }),
	});
	return { ...pet, ...getActivePetOpts() };
}

interface WildPetRoll {
	/** Tutorial visitors have the love language `words`, which the tutorial teaches. */
	isTut?: boolean;
	canFastCatch?: boolean;
}

export function rollWildPet({
	isTut = false,
	canFastCatch = false,
}: WildPetRoll = {}): ActivePet {
	const { activePlants } = usePlantStore.getState();
	const start = randInt(0, 2);
	// An empty slot falls through to the next one.
	const plant = [0, 1, 2]
		.map((step) => activePlants[(start + step) % 3])
		.find((it) => it && isKnownPlant(it.plantId));
	const pet = rollWildPetFromPlant(plant, isTut);
	return canFastCatch ? { ...pet, canFastCatch } : pet;
}

/** The player's first pet, on a visit. */
export function getStarter(shouldAskHowYouAre = false): ActivePet {
	const starter = readOwnedStarter() ?? genWildPet();
	return { ...starter, ...getActivePetOpts(), shouldAskHowYouAre };
}

function isDueForVisit({ lastVisitedAt }: Pet): boolean {
	return (
		!lastVisitedAt || rollChance(0.1) || ageOf(lastVisitedAt) > 2 * ONE_DAY
	);
}

/** Owned pets that come back to see the player. One of them may ask for the day's mood. */
export function getFriendlyPets(
	excluded: readonly Pick<Pet, "id">[],
	count = 2,
): ActivePet[] {
	const { pets } = usePetStore.getState();
	const today = entryOfDay(useWellnessStore.getState().history);
	let remaining = count;
	let anyoneComes = rollChance(0.5);
	let hasAsked = typeof today?.moodScore === "number";
	const visit = (pet: Pet): ActivePet => {
		const visitor = {
			...pet,
			...getActivePetOpts(),
			shouldAskHowYouAre: !hasAsked,
		};
		hasAsked = true;
		return visitor;
	};

	const visitors: ActivePet[] = [];
	const absent = new Set(excluded.map(({ id }) => id));
	const start = randInt(0, pets.length);
	for (let i = 0; i < pets.length; i++) {
		const pet = pets[(i + start) % pets.length] as Pet;
		if (absent.has(pet.id)) continue;
		// Otherwise only favourites come.
		if (isDueForVisit(pet) && (anyoneComes || pet.favorite)) {
			visitors.push(visit(pet));
			remaining -= 1;
			anyoneComes = rollChance(0.5);
		}
		if (remaining <= 0) break;
	}
	return visitors.length < remaining
		? pets.slice(0, remaining).map(visit)
		: visitors;
}

function rollCount(lastRefresh: string): number {
	const age = lastRefresh ? ageOf(lastRefresh) : 0;
	if (age > 4 * HOUR) return 3;
	return randInt(age > 20 * ONE_MINUTE ? 1 : 0, 3);
}

/** A pet that hatched here and waits for the player's decision exists nowhere else. */
function isUndecidedHatchling({ interactions, likes }: Pet): boolean {
	return !interactions && likes.some((like) => "eggColor" in like);
}

/** Replaces the visitors by fresh ones. */
export function rollActivePets(): void {
	useActivePetStore.getState().set(({ pets, lastRefresh }) => {
		const count = rollCount(lastRefresh);
		const visitors = [rollWildPet()];
		if (count !== 1) {
			visitors.push(...getFriendlyPets(pets, count - 1));
			shuffleArray(visitors);
		}
		return {
			pets: [...pets.filter(isUndecidedHatchling), ...visitors],
			lastRefresh: new Date().toISOString(),
		};
	});
}
