import type { PetElement } from "#/data/elements";
import { genWildPet } from "#/data/genWildPet";
import type { BgId } from "#/data/ids";
import type { Pet } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import type { SpeciesId } from "#/data/species";
import { defineLazily } from "#/lib/lazily";

/** Screens show its texts through `getChallengerDisplay`. */
export interface ChallengerStage {
	/** With `stage`, the key of its texts: a new name loses the translations. */
	name: string;
	stage: number;
	desc: string;
	/** Said when the stage opens. */
	action?: string;
	/** One is said when the challenger is beaten. */
	statements?: readonly string[];
	bg: BgId;
	elements: readonly PetElement[];
	/** The species of its horde. */
	emotions: readonly SpeciesId[];
	levelRange?: readonly [low: number, high: number];
	/** The first one leads. Their ids are new at each start of the app. */
	readonly pets?: readonly Pet[];
	/** The left margin of the challenger's picture in the choice. */
	previewOffset?: number;
}

/** What a challenger's pet keeps from stage to stage. */
export type SharedPetDna = Partial<Pet> &
	Pick<Pet, "name" | "speciesId" | "isVivid" | "sizeDeviation">;

interface TeamMember {
	dna: SharedPetDna;
	stage: number;
	level: number;
	moves: SkillId[];
	upgraded?: true;
	/** What its DNA leaves open is rolled anew at each start, not from its name. */
	unseeded?: true;
}

function makeMember(member: TeamMember): Pet {
	const { dna, stage, level, upgraded = false, unseeded } = member;
	const moves = member.moves.map((skillId) => ({ skillId, upgraded }));
	return genWildPet(
		{ ...dna, stage, level, moves },
		unseeded ? undefined : dna.name,
	);
}

/** The pets are made when first read: rolling one needs the loaded stores. */
export function withPets(
	stage: ChallengerStage,
	makePets: () => Pet[],
): ChallengerStage {
	const record = { ...stage };
	defineLazily<unknown>(record, "pets", makePets);
	return record;
}

export const defineStage = ({
	team,
	...stage
}: ChallengerStage & { team: TeamMember[] }) =>
	withPets(stage, () => team.map(makeMember));
