/**
 * The numbers that skills share with effects and the engine. Skills name effects
 * and effects read these, so this file imports nothing.
 */

/** The damage of an ordinary hit, before levels and stats. */
export const baseSkillDmg = 20;
export const standardEffectDuration = 4;
/** Counts down like any other duration, but outlasts every battle. */
export const infiniteEffectDuration = 999;
/** A lower number acts earlier; a swap counts 1. */
export const basePriority = 30;

/** The power that a move card prints for a damage value. */
export function displayDmg(dmg: number): number {
	return Math.round((dmg * 3) / 5) * 5;
}

export function baseDmgToUpgradedDmg(dmg: number, unrounded = false): number {
	return unrounded ? dmg * 1.2 : Math.round(dmg * 1.2);
}

export const decompositionAuraTickDmg = 5;
export const upgradedDecompositionAuraTickDmg = 6;
export const spikedShellTickDmg = 16;
export const upgradedSpikedShellTickDmg = 19;
export const jittersTickDmg = 20;
export const upgradedJittersTickDmg = 24;
export const hotPotatoTickDmg = 10;
export const upgradedHotPotatoTickDmg = 15;
export const dancingBladesTickDmg = 30;
export const upgradedDancingBladesTickDmg = 36;
export const icyRapidsTickDmg = 14;
export const upgradedIcyRapidsTickDmg = 17;
export const surgingTidesTickDmg = 10;
export const upgradedSurgingTidesTickDmg = 12;
export const fragmentTickDmg = 1;

export const bramblesFragmentCount = 3;
export const upgradedBramblesFragmentCount = 4;

/** The share of balance and calm that each stack costs. */
export const deepeningMadnessDefMulti = 0.1;

export const girlbossBaseDmg = 22;
export const girlbossDmgMulti = 0.5;
/** What each stack adds. */
export const girlbossDmg = Math.round(girlbossBaseDmg * girlbossDmgMulti);

/** Heals are shares of the pet's total hp. */
export const baseMeaningOfLifeHeal = 0.1;
export const upgradedMeaningOfLifeHeal = 0.12;
export const baseGerminateHeal = 0.5;
export const upgradedGerminateHeal = 0.6;

/** The share of a hit's damage that each stack turns into ignite. */
export const pyromaniaIgniteValue = 0.4;
export const upgradedPyromaniaIgniteValue = 0.5;
