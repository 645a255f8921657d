/*
 * Works out a pet's height and weight from its species, stage and size deviation, and writes a
 * height in feet and inches.
 */
import { dex } from "#/data/dex";
import type { Pet } from "#/data/pet";
import { deviationToValue } from "#/data/sizes";
import { formatPlovanNumber } from "#/i18n";

/** Inches and pounds. Both double at every stage. */
export function measurePet(
	pet: Pick<Pet, "speciesId" | "stage" | "sizeDeviation">,
) {
	const { meanHeight, heightSD, meanWeight, weightSD } = dex[pet.speciesId];
	// Stage 1 multiplies by 1, stage 2 by 2, stage 3 by 4.
	const grown = (mean: number, spread: number) =>
		deviationToValue(pet.sizeDeviation, mean, spread) * 2 ** (pet.stage - 1);
	// The floors apply after the growth, so no stage yields a height below 3 or a negative weight.
	return {
		height: Math.max(grown(meanHeight, heightSD), 3),
		weight: Math.max(grown(meanWeight, weightSD), 0),
	};
}

/**
 * Heights under a foot must be tested first: 0 is also a multiple of 12 and would otherwise read
 * as 0 feet.
 */
export function inchesToFeet(inches: number): string {
	const feet = `${formatPlovanNumber(Math.floor(inches / 12))}'`;
	const rest = `${formatPlovanNumber(inches % 12)}"`;
	if (inches < 12) return rest;
	return inches % 12 === 0 ? feet : `${feet} ${rest}`;
}
