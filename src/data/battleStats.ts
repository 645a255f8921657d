import { LEVEL_CAP } from "./levels";

/** The order of the steps decides some roundings. */
export function computeTotalBattleStat(
	base: number,
	bonus: number,
	trainingPoints: number,
	level: number,
): number {
	const growth = (level + 5) / LEVEL_CAP;
	return (
		Math.floor(4 * base * growth + 7) +
		Math.floor(2 * bonus * growth) +
		Math.floor(2 * trainingPoints * growth)
	);
}

export const getTotalHp = (willpower: number) => Math.ceil(willpower);
