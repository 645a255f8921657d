import { giveXp } from "#/data/levels";
import { canUseMove } from "#/data/moveDecks";
import type { Pet } from "#/data/pet";
import { skills } from "#/game/battle/skills/registry";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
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

/** Adds the gains to the pets as they are stored now, and to their visiting copies: one write a store. */
export function payGains(gains: readonly Gain[]): void {
	const owned = usePetStore.getState();
	const visiting = useActivePetStore.getState();
	const paid = new Map(
		gains.flatMap(({ pet: { id }, xp, skillPoints }) => {
			const stored = owned.pets.find((pet) => pet.id === id);
			if (!stored || (xp === 0 && skillPoints === 0)) return [];
			return [[id, { growth: giveXp(stored, xp), skillPoints }] as const];
		}),
	);
	function afterBattle<T extends Pet>(pet: T): T {
		const gain = paid.get(pet.id);
		if (!gain) return pet;
		const skillPoints = (pet.skillPoints ?? 0) + gain.skillPoints;
		return { ...pet, ...gain.growth, skillPoints };
	}
	if (paid.size > 0) owned.set({ pets: owned.pets.map(afterBattle) });
	if (visiting.pets.some(({ id }) => paid.has(id))) {
		visiting.set({ pets: visiting.pets.map(afterBattle) });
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
