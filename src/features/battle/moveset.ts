import type { Pet, PetMove } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";
import { changePet, readOwnedPet } from "#/game/pets/petRecords";

export const MOVESET_SIZE = 4;

export const isInMoveset = (pet: Pick<Pet, "moves">, skillId: SkillId) =>
	pet.moves?.some((move) => move.skillId === skillId) ?? false;

/** The pet's card of a skill, upgraded or golden as far as it has come. */
export const cardOf = (
	pet: Pick<Pet, "skillUnlockMap">,
	skillId: SkillId,
): PetMove => ({
	skillId,
	...pet.skillUnlockMap?.[skillId],
});

/** Adds an unlocked move at the end. A full moveset takes it first, and drops its fourth. */
export function addMove(petId: string, skillId: SkillId): boolean {
	const pet = readOwnedPet(petId);
	if (!pet?.skillUnlockMap?.[skillId] || isInMoveset(pet, skillId))
		return false;
	const old = pet.moves ?? [];
	const moves =
		old.length < MOVESET_SIZE
			? [...old, { skillId }]
			: [{ skillId }, ...old.slice(0, MOVESET_SIZE - 1)];
	changePet(petId, { moves });
	return true;
}

/** Refuses to remove a pet's only move. */
export function removeMove(petId: string, skillId: SkillId): boolean {
	const old = readOwnedPet(petId)?.moves ?? [];
	const moves = old.filter((move) => move.skillId !== skillId);
	if (moves.length === 0 || moves.length === old.length) return false;
	changePet(petId, { moves });
	return true;
}
