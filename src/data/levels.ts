import { interpolate } from "#/lib/numbers";

/** The highest level of pets and plants. */
export const LEVEL_CAP = 100;

/** What one interaction or activity pays. */
export const questXp = 220;

/** What beating one enemy of this level pays. */
export function getWinBattleXp(level: number): number {
	return Math.ceil(
		interpolate(level, [
			[1, 200],
			[100, 9420],
		]) * 0.8,
	);
}

/** What a pet needs to pass this level. */
export function getLevelXpCap(level: number): number {
	return Math.ceil(
		interpolate(level, [
			[1, 0.65],
			[100, 10],
		]) * getWinBattleXp(level),
	);
}

/** What a plant needs to pass this level. */
export function getPlantLevelCap(level: number): number {
	return Math.ceil((200 * level) / 5 + questXp);
}

export interface Growth {
	level: number;
	/** Gathered inside the level. */
	xp: number;
}

/** One broken number would otherwise stay in the record for ever. */
function finiteOr(fallback: number, value: number): number {
	return Number.isFinite(value) ? value : fallback;
}

function grow(
	before: Growth,
	amount: number,
	capOf: (level: number) => number,
): Growth {
	let level = finiteOr(1, before.level);
	let xp = finiteOr(0, before.xp) + finiteOr(0, amount);
	while (level < LEVEL_CAP && xp >= capOf(level)) {
		xp -= capOf(level);
		level += 1;
	}
	return { level, xp: level < LEVEL_CAP ? xp : 0 };
}

/** The pet's new level and experience; the caller lays them over the pet. */
export function giveXp(pet: Growth, amount: number): Growth {
	return grow(pet, amount, getLevelXpCap);
}

export function givePlantXp(plant: Growth, amount: number): Growth {
	return grow(plant, amount, getPlantLevelCap);
}
