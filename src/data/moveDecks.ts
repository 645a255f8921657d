/**
 * Which moves a pet may learn. It goes by ids alone, so that making a pet
 * doesn't load the battle's table of skills.
 */
import { choose, shuffleArray } from "#/lib/random";
import { dex } from "./dex";
import { PetElement, Rarity } from "./elements";
import type { Pet, PetMove } from "./pet";
import { elementOfPet } from "./petElement";
import { SkillId } from "./skillIds";
import { SpeciesId } from "./species";
import { type SpeciesPreset, speciesPresets } from "./speciesMoves";

type Learner = Pick<Pet, "speciesId"> &
	Partial<Pick<Pet, "isVivid" | "variant">>;

const DECK_SIZE = 4;

const openToAll = [
	SkillId.SkevPulse,
	SkillId.SkevStrike,
	SkillId.Girlboss,
	SkillId.Gatekeep,
];

export const physicalBaseMovesElementMap: Record<PetElement, SkillId> = {
	[PetElement.Fire]: SkillId.Crossfire,
	[PetElement.Water]: SkillId.RipCurrent,
	[PetElement.Earth]: SkillId.ImminentShockwave,
	[PetElement.Metal]: SkillId.SteelWhirl,
	[PetElement.Wood]: SkillId.LeafVolley,
};

export const mentalBaseMovesElementMap: Record<PetElement, SkillId> = {
	[PetElement.Fire]: SkillId.DragonBreath,
	[PetElement.Water]: SkillId.BubbleBlast,
	[PetElement.Earth]: SkillId.StoneSurge,
	[PetElement.Metal]: SkillId.AlloyBurst,
	[PetElement.Wood]: SkillId.SylvanPulse,
};

/** Whose list a species without one learns. */
const fallbackSpecies: Record<PetElement, SpeciesId> = {
	[PetElement.Water]: SpeciesId.Estrangement,
	[PetElement.Metal]: SpeciesId.Scorn,
	[PetElement.Earth]: SpeciesId.Gluttony,
	[PetElement.Fire]: SpeciesId.Joy,
	[PetElement.Wood]: SpeciesId.Mischief,
};

const partnerRarity: Partial<Record<Rarity, Rarity>> = {
	[Rarity.common]: Rarity.rare,
	[Rarity.rare]: Rarity.common,
	[Rarity.epic]: Rarity.legendary,
	[Rarity.legendary]: Rarity.epic,
};

export function findMatchingRarity(rarity: Rarity): Rarity {
	const partner = partnerRarity[rarity];
	if (partner === undefined) throw new Error("Invalid rarity");
	return partner;
}

/** A list more would change what the deviant pets of others can learn. */
const lenders = Object.entries(speciesPresets)
	.filter(([id]) => Number(id) <= SpeciesId.Scorn)
	.map(([, preset]) => preset);

/** The preset of another element that is most like this one. */
function presetLike(own: SpeciesPreset, element: PetElement) {
	const candidates = lenders.filter(
		(preset) =>
			preset.element === element && preset.skillsetType === own.skillsetType,
	);
	const isLow = own.rarity === Rarity.common || own.rarity === Rarity.rare;
	const nearest = [
		own.rarity,
		findMatchingRarity(own.rarity),
		...(isLow ? [Rarity.epic, Rarity.legendary] : [Rarity.rare, Rarity.common]),
	].find((rarity) => candidates.some((preset) => preset.rarity === rarity));
	// A fixed seed: the pet learns the same list on every day and device.
	return choose(
		candidates.filter((preset) => preset.rarity === nearest),
		"seed",
	);
}

/** Lists ask for every skill of every pet, so each search is made once. */
const deviantPresets = new Map<string, SpeciesPreset>();

/** What the pet can learn besides its signature skill and those open to all. */
export function getPetMoves(pet: Learner): readonly SkillId[] {
	const { isDeviant, baseEl, element } = elementOfPet(pet);
	const own = (speciesPresets[pet.speciesId] ??
		speciesPresets[fallbackSpecies[baseEl]]) as SpeciesPreset;
	if (!isDeviant) return own.skills;
	const key = `${pet.speciesId} ${element}`;
	const preset = deviantPresets.get(key) ?? presetLike(own, element);
	if (!preset) {
		throw new Error(
			`Can't find skillset for speciesId: ${pet.speciesId} and variant: ${pet.variant}`,
		);
	}
	deviantPresets.set(key, preset);
	return preset.skills;
}

export function canUseMove(
	skill: { id: SkillId; speciesCanCast: readonly SpeciesId[] } | undefined,
	pet: Learner,
): boolean {
	if (!skill) return false;
	return (
		openToAll.includes(skill.id) ||
		skill.speciesCanCast.includes(pet.speciesId) ||
		getPetMoves(pet).includes(skill.id)
	);
}

function isStrengthPet({ speciesId }: Learner) {
	const { baseStrength = 0, baseFocus = 0 } = dex[speciesId];
	return baseStrength > baseFocus;
}

export const elementToStartingMove = (element: PetElement, strength: boolean) =>
	(strength ? physicalBaseMovesElementMap : mentalBaseMovesElementMap)[element];

/** A deviant pet keeps one move of the element it was born with. */
export function getPetStartingMoves(pet: Learner): [SkillId, SkillId] {
	const { isDeviant, baseEl } = elementOfPet(pet);
	const strength = isStrengthPet(pet);
	const basic = strength ? SkillId.SkevStrike : SkillId.SkevPulse;
	return [
		getPetMoves(pet)[0] as SkillId,
		isDeviant ? elementToStartingMove(baseEl, strength) : basic,
	];
}

/** The pet's base move and three more that suit it. */
export function getRandomMoves(pet: Learner): PetMove[] {
	const [baseMove, ...learnable] = getPetMoves(pet);
	const unsuited = isStrengthPet(pet) ? SkillId.Girlboss : SkillId.Gatekeep;
	const others = [
		...openToAll.filter((id) => id !== unsuited),
		...learnable,
		speciesPresets[pet.speciesId]?.signature,
	];
	shuffleArray(others);
	return [baseMove, ...others]
		.filter((skillId) => skillId !== undefined)
		.slice(0, DECK_SIZE)
		.map((skillId) => ({ skillId }));
}
