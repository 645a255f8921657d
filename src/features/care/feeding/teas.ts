/*
 * Describes the five teas that raise training points, and derives from one table the lookups that
 * the special foods use. It also sums a pet's points and repairs a pet that holds more than the
 * cap. The repair reads the stored pet, grants the cups and only then clears the points.
 */
import { useEffect } from "react";
import {
	type BattleStat,
	battleStatToTrainingPointsField,
} from "#/data/battleStats";
import { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { grant } from "#/game/money/paying";
import { changePet, readPet } from "#/game/pets/petRecords";
import { capitalize } from "#/lib/wording";

/** Over all stats together. */
export const MAX_TRAINING_POINTS = 20;

interface TeaStat {
	key: BattleStat;
	fill: string;
	pulse: string;
	/** English. */
	name: string;
}

/** There is none for willpower. */
const teas = [
	{
		key: "speed",
		color: "#BBE31C",
		cup: ItemId["Oolong tea"],
		gulp: ItemId["Big gulp oolong"],
	},
	{
		key: "strength",
		color: "#FF8001",
		cup: ItemId["Ginseng tea"],
		gulp: ItemId["Big gulp ginseng"],
	},
	{
		key: "balance",
		color: "#01D3AB",
		cup: ItemId["Jasmine tea"],
		gulp: ItemId["Big gulp jasmine"],
	},
	{
		key: "focus",
		color: "#E451ED",
		cup: ItemId["Hibiscus tea"],
		gulp: ItemId["Big gulp hibiscus"],
	},
	{
		key: "calm",
		color: "#3FBDE5",
		cup: ItemId["Elderberry tea"],
		gulp: ItemId["Big gulp elderberry"],
	},
] as const;

/**
 * Each tea is entered twice, under its cup and its big gulp, with the same values. An id that is
 * missing here is not a tea, and callers rely on that undefined.
 */
export const teaIdToColor: Partial<Record<ItemId, TeaStat>> =
	Object.fromEntries(
		teas.flatMap(({ key, color, cup, gulp }) =>
			[cup, gulp].map((id) => [
				id,
				{ key, fill: color, pulse: color, name: capitalize(key) },
			]),
		),
	);

export const bigGulpList: readonly ItemId[] = teas.map(({ gulp }) => gulp);

export const trainingFields = Object.values(battleStatToTrainingPointsField);

export const getPetTrainingPointsCount = (pet: Pet) =>
	trainingFields.reduce((sum, field) => sum + (pet[field] ?? 0), 0);

/** A pet with more points than the cap allows gives them all back, as cups of tea. */
function fixTeaOverflow(petId: string): void {
	const pet = readPet(petId);
	// Exactly 20 points are within the cap and stay.
	if (!pet || getPetTrainingPointsCount(pet) <= MAX_TRAINING_POINTS) return;
	// With 15 points of speed and 8 of calm, the pet gives back 15 cups of oolong and 8 of
	// elderberry, even if they came from big gulps.
	const drunk = teas
		.map(({ key, cup }) => ({
			cup,
			field: battleStatToTrainingPointsField[key],
		}))
		.filter(({ field }) => pet[field]);
	if (drunk.length === 0) return;
	const items = Object.fromEntries(
		drunk.map(({ cup, field }) => [cup, pet[field]]),
	);
	// If the cups can't be granted, the points stay, so the player doesn't lose both.
	if (!grant({ items })) return;
	changePet(
		petId,
		Object.fromEntries(
			teas.map(({ key }) => [battleStatToTrainingPointsField[key], 0]),
		),
	);
}

export function useFixTeaOverflow({ id }: Pet): void {
	// Runs on mount and when another pet is shown, not when the points change.
	useEffect(() => fixTeaOverflow(id), [id]);
}
