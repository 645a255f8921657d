/*
 * Prepares the tutorial battle by choosing a pet, giving it its starting moves and matching it
 * with a weak foe. The foe is derived from the pet's element and level.
 */
import { dex, isKnownSpecies } from "#/data/dex";
import { PetElement } from "#/data/elements";
import { genWildPet } from "#/data/genWildPet";
import { getPetStartingMoves } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { changePet } from "#/game/pets/petRecords";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { startTutorialRun } from "../runs/run";

/**
 * Keyed by the element of the player's pet, not of the foe: a Wood pet meets Anger.
 */
const foeByElement: Record<PetElement, SpeciesId> = {
	[PetElement.Wood]: SpeciesId.Anger,
	[PetElement.Fire]: SpeciesId.Glee,
	[PetElement.Earth]: SpeciesId.Judgement,
	[PetElement.Metal]: SpeciesId.Sonder,
	[PetElement.Water]: SpeciesId.Anxious,
};

/** Made to lose: weaker than the pet, and with the one basic move that suits it less. */
function genTutorialFoe(pet: Pet): Pet {
	const speciesId = foeByElement[elementOfPet(pet).element];
	// A missing value counts as 0, and a tie gives SkevStrike. With strength 80 and focus 60 the
	// foe gets SkevPulse.
	const { baseStrength = 0, baseFocus = 0 } = dex[speciesId];
	return genWildPet({
		speciesId,
		level: Math.max(pet.level - 3, 1),
		isVivid: false,
		stage: 2,
		sizeDeviation: 140,
		intensity: 0,
		clarity: 0,
		stability: 0,
		moves: [
			{
				skillId:
					baseStrength > baseFocus ? SkillId.SkevPulse : SkillId.SkevStrike,
			},
		],
	});
}

/** Sends the buddy, else the starter, into its first battle. False when there is no pet to send. */
export function setUpTutorialRun(): boolean {
	const { buddyId } = useMainStore.getState();
	// Unknown species are dropped before the choice, so a buddy of such a species gives way to the
	// starter, and then to the first pet left.
	const pets = usePetStore
		.getState()
		.pets.filter(({ speciesId }) => isKnownSpecies(speciesId));
	const pet =
		pets.find(({ id }) => id === buddyId) ??
		pets.find(({ isStarter }) => isStarter) ??
		pets[0];
	if (!pet) return false;
	// Copied, so that the stored pet isn't changed in place. `??=` below leaves existing unlock
	// entries as they are.
	const skillUnlockMap = { ...pet.skillUnlockMap };
	const moves = getPetStartingMoves(pet).map((skillId) => {
		skillUnlockMap[skillId] ??= {};
		return { skillId };
	});
	// Stored before the run starts, because `startTutorialRun` is given just the pet's id and not
	// these moves.
	changePet(pet.id, { moves, skillUnlockMap });
	startTutorialRun(pet.id, genTutorialFoe(pet));
	return true;
}
