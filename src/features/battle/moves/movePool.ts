/*
 * Picks and orders the moves that a pet's move list shows, and works out how many columns the grid
 * gets.
 */
import { canUseMove, getPetMoves } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { skills } from "#/game/battle/skills/registry";
import type { Skill } from "#/game/battle/skills/skill";
import { clampNum } from "#/lib/numbers";

export const iphoneScreenWidthCutoff = 390;

/**
 * Width 389 is under the cutoff and gives 2; 390 / 130 gives 3; 1200 / 130 is about 9.2, held down
 * to 8.
 */
export const moveGridColumns = (width: number) =>
	width < iphoneScreenWidthCutoff ? 2 : Math.floor(clampNum(width / 130, 2, 8));

/** What the pet has unlocked or may use; with `others`, the rest of its element. Unlocked moves come first. */
export function listedMoves(pet: Pet, others: boolean): Skill[] {
	// The sort reuses this test: false becomes 0 and true 1, so unlocked moves lead.
	const isLocked = ({ id }: Skill) => !pet.skillUnlockMap?.[id];
	const learnable = getPetMoves(pet);
	const { element } = elementOfPet(pet);
	return skills
		.filter((skill) =>
			others
				? skill.element === element &&
					skill.speciesCanCast.length === 0 &&
					!learnable.includes(skill.id)
				: !isLocked(skill) || canUseMove(skill, pet),
		)
		.sort(
			(a, b) =>
				Number(isLocked(a)) - Number(isLocked(b)) ||
				Number(a.element === null) - Number(b.element === null) ||
				(a.tier ?? 0) - (b.tier ?? 0),
		);
}
