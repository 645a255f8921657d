import { giveXp } from "#/data/levels";
import { canUseMove } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { skills } from "#/game/battle/skills/registry";
import { changePet, readOwnedPet } from "#/game/pets/petRecords";
import type { RouteParams } from "#/ui/navigation/navigation";
import { totalXp } from "../runs/run";

/** What one pet takes from a battle. */
export interface Gain {
	/** As it was before. */
	pet: Pet;
	xp: number;
	skillPoints: number;
}

type Earned = Pick<RouteParams["BattleDefeat"], "xpMap" | "skillPointsMap">;
type Won = Earned &
	Pick<RouteParams["BattleVictory"], "deadIds" | "petIdsInBattle">;

/** The pets that stood in front share a bonus, and everyone gets a skill point. */
export function victoryGains(team: readonly Pet[], won: Won): Gain[] {
	const { xpMap, skillPointsMap, deadIds, petIdsInBattle } = won;
	const pets = team.filter(({ id }) => id in xpMap);
	const sharing = pets.filter(
		({ id }) => petIdsInBattle.includes(id) && !deadIds.includes(id),
	);
	const pool = Math.ceil(totalXp(xpMap) / 3) * 0.2;
	return pets.map((pet) => ({
		pet,
		xp: Math.ceil(
			(xpMap[pet.id] ?? 0) +
				(sharing.includes(pet) ? pool / sharing.length : 0),
		),
		skillPoints: skillPointsMap[pet.id] || 1,
	}));
}

export const defeatGains = (team: readonly Pet[], earned: Earned): Gain[] =>
	team.map((pet) => ({
		pet,
		xp: earned.xpMap[pet.id] ?? 0,
		skillPoints: earned.skillPointsMap[pet.id] ?? 0,
	}));

/** Adds the gains to the pets as they are stored now. */
export function payGains(gains: readonly Gain[]): void {
	for (const { pet, xp, skillPoints } of gains) {
		const owned = readOwnedPet(pet.id);
		if (!owned || (xp === 0 && skillPoints === 0)) continue;
		changePet(pet.id, {
			...giveXp(owned, xp),
			skillPoints: (owned.skillPoints ?? 0) + skillPoints,
		});
	}
}

const POINTS_A_TIER = 5;
const TOP_TIER = 5;

/** These points bring the pet up to the price of a move that it could still learn. */
export function affordsNewMove({ pet, skillPoints }: Gain): boolean {
	const { skillPoints: before, skillUnlockMap } = pet;
	if (!before || !skillUnlockMap) return false;
	const tier = Math.floor(before / POINTS_A_TIER) + 1;
	if (tier > TOP_TIER || before + skillPoints < tier * POINTS_A_TIER)
		return false;
	return skills.some(
		(skill) =>
			skill.tier === tier &&
			!(skill.id in skillUnlockMap) &&
			canUseMove(skill, pet),
	);
}
