import { randInt, randIntGauss } from "#/lib/random";
import { randomUuid } from "#/lib/uuid";
import { dex } from "./dex";
import { LoveLang, Nature } from "./elements";
import { getRandomMoves } from "./moveDecks";
import type { Pet, PetDna } from "./pet";
import { SpeciesId } from "./species";
import { maxSpeciesId } from "./speciesLimit";
import { IS_VIVID, Vivid } from "./vivids";

export const monthNames = [
	"January",
	"February",
	"March",
	"April",
	"May",
	"June",
	"July",
	"August",
	"September",
	"October",
	"November",
	"December",
] as const;

/** The form in which birthdays are stored: "February 29". */
export function toBirthday(date: Date): string {
	return `${monthNames[date.getMonth()]} ${date.getDate()}`;
}

function randomBirthday(): string {
	// A leap year, so that every day of the calendar can come.
	const start = new Date(2012, 0, 1).getTime();
	const end = new Date(2013, 0, 1).getTime();
	return toBirthday(new Date(start + Math.random() * (end - start)));
}

/** Each vivid of the first chart is twice as common as the one below it. */
function dnaToVivid(draw: number): Vivid {
	return Math.min(31 - Math.clz32(draw + 1), 15);
}

const genders = [-1, -1, 1, 1, 0] as const;

/** With a seed, each field has a draw of its own, so that the fields are independent. */
export function genDna(seed?: string): PetDna {
	const roll = (field: keyof PetDna, min: number, max: number) =>
		randInt(min, max, seed && seed + field);
	return {
		sizeDeviation: randIntGauss(0, 255, seed && `${seed}sizeDeviation`),
		gender: genders[roll("gender", 0, 4)] ?? 0,
		isVivid: roll("isVivid", 0, 15) === IS_VIVID,
		variant: dnaToVivid(roll("variant", 0, 65535)),
		outlook: roll("outlook", 0, 15),
		nature: roll("nature", 0, 11),
		intensity: roll("intensity", 0, 62),
		clarity: roll("clarity", 0, 62),
		stability: roll("stability", 0, 62),
		loveLang: roll("loveLang", 1, 5),
	};
}

/** What a pet is where nothing was rolled or given: in a new one, and in a stored one that lacks a field. */
export const petDefaults: Omit<Pet, "id"> = {
	name: "",
	speciesId: SpeciesId.Anxious,
	stage: 1,
	level: 1,
	xp: 0,
	generation: 0,
	birthday: "January 1",
	metAt: "1970-01-01T00:00:00.000Z",
	interactions: 0,
	favorite: false,
	likes: [],
	sizeDeviation: 128,
	gender: 0,
	isVivid: false,
	variant: Vivid.Phantom,
	outlook: 0,
	nature: Nature.Adaptive,
	intensity: 0,
	clarity: 0,
	stability: 0,
	loveLang: LoveLang.gifts,
};

interface WildPetOptions extends Partial<Pet> {
	/** Fills the battle deck. */
	randomMoves?: boolean;
}

function withoutUndefined<T extends object>(record: T): Partial<T> {
	return Object.fromEntries(
		Object.entries(record).filter(([, value]) => value !== undefined),
	) as Partial<T>;
}

/** A pet that nobody has named bears its species' name. */
export const withName = <P extends Pick<Pet, "name" | "speciesId">>(
	pet: P,
): P => (pet.name ? pet : { ...pet, name: dex[pet.speciesId].species });

/**
 * Makes any creature of the game. What the caller gives wins, the rest is
 * rolled; a seed fixes species, stage and DNA, never id, birthday or meeting.
 */
export function genWildPet(
	{ randomMoves, ...given }: WildPetOptions = {},
	seed?: string,
): Pet {
	const dna = genDna(seed);
	const pet: Pet = withName({
		...petDefaults,
		id: randomUuid(),
		birthday: randomBirthday(),
		// The same seed as the stage's: a low species comes at a low stage.
		speciesId: randInt(0, maxSpeciesId(), seed),
		stage: randInt(1, 5, seed),
		metAt: new Date().toISOString(),
		headItemId: undefined,
		neckItemId: undefined,
		...dna,
		...withoutUndefined(given),
	});
	if (randomMoves) pet.moves = getRandomMoves(pet);
	return pet;
}
