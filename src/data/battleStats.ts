/*
 * Computes a pet's battle stats from its species, level, traits and training. `battleStatOf` uses
 * two lookup tables to find the fields behind a stat, then hands their numbers to
 * `computeTotalBattleStat`.
 */
import { dex } from "./dex";
import { LEVEL_CAP } from "./levels";
import type { Pet } from "./pet";

/** The order of the steps decides some roundings. */
export function computeTotalBattleStat(
	base: number,
	bonus: number,
	trainingPoints: number,
	level: number,
): number {
	const growth = (level + 5) / LEVEL_CAP;
	// Each part is floored by itself. With growth 0.25, base 50, bonus 3 and 3 training points,
	// the parts are 57, 1 and 1, in total 59; one floor over the whole sum would give 60.
	return (
		Math.floor(4 * base * growth + 7) +
		Math.floor(2 * bonus * growth) +
		Math.floor(2 * trainingPoints * growth)
	);
}

export const getTotalHp = (willpower: number) => Math.ceil(willpower);

export type BattleStat =
	"strength" | "balance" | "focus" | "calm" | "speed" | "willpower";

export const battleStatToTrainingPointsField = {
	strength: "strengthTrainingPoints",
	balance: "balanceTrainingPoints",
	focus: "focusTrainingPoints",
	calm: "calmTrainingPoints",
	speed: "speedTrainingPoints",
	willpower: "willpowerTrainingPoints",
} as const satisfies Record<BattleStat, keyof Pet>;

type TrainingPointsField = (typeof battleStatToTrainingPointsField)[BattleStat];

/**
 * Each trait feeds two stats, so a change to `intensity` moves both strength and focus.
 */
const statOrigins = {
	strength: { base: "baseStrength", trait: "intensity" },
	balance: { base: "baseBalance", trait: "stability" },
	focus: { base: "baseFocus", trait: "intensity" },
	calm: { base: "baseCalm", trait: "stability" },
	speed: { base: "baseSpeed", trait: "clarity" },
	willpower: { base: "baseWillpower", trait: "clarity" },
} as const;

/** What a pet's battle stats are computed from. */
export type TrainedPet = Pick<
	Pet,
	| "speciesId"
	| "level"
	| "intensity"
	| "clarity"
	| "stability"
	| TrainingPointsField
>;

export function battleStatOf(pet: TrainedPet, stat: BattleStat): number {
	const { base, trait } = statOrigins[stat];
	// Halving the trait cancels the factor 2 applied to the bonus, so a trait adds its value times
	// growth, rounded down.
	return computeTotalBattleStat(
		dex[pet.speciesId][base] || 1,
		pet[trait] / 2,
		pet[battleStatToTrainingPointsField[stat]] ?? 0,
		pet.level,
	);
}
