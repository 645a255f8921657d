/**
 * The numbers that skills share with effects and the engine. Skills name effects
 * and effects read these, so this file imports nothing.
 */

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

/** From so many stacks of Molten Fury on, Firecracker deals double. */
export const FIRECRACKER_MOLTEN_FURY = 5;
