import { Rarity } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { miscPetPrefs, petPrefMap } from "#/data/preferences";
import { getPreferenceText } from "#/i18n";

/** A trait is one of 0 to 62. */
const TRAIT_VALUES = 63;
export const TRAIT_COMBINATIONS = TRAIT_VALUES ** 3;

const triangle = (x: number) => (x < 0 ? 0 : ((x + 1) * (x + 2)) / 2);

/** By stat total: how many combinations of the three traits add up to it. */
export const prefTotalMap: readonly number[] = petPrefMap.map(
	(_, total) =>
		triangle(total) -
		3 * triangle(total - TRAIT_VALUES) +
		3 * triangle(total - 2 * TRAIT_VALUES),
);

/** A total that no traits add up to has no count, and is common. */
export function countToRarity(count = Number.POSITIVE_INFINITY): Rarity {
	if (count < 100) return Rarity.legendary;
	if (count < 500) return Rarity.epic;
	if (count < 1000) return Rarity.rare;
	if (count < 2000) return Rarity.uncommon;
	return Rarity.common;
}

export const getStatTotal = ({ intensity, clarity, stability }: Pet) =>
	intensity + clarity + stability;

/** The special preference that takes the place of the ordinary one, if any. */
export function getMiscPref(pet: Pet, statTotal = getStatTotal(pet)) {
	return miscPetPrefs.find(
		(row) =>
			row.statTotal === statTotal &&
			(row.nature === undefined || row.nature === pet.nature) &&
			(row.condition?.(pet) ?? true),
	);
}

/** In English, whatever the language. */
export const getPetPreference = (pet: Pet): string =>
	getMiscPref(pet)?.text ?? petPrefMap[getStatTotal(pet)] ?? "doing nothing.";

export const getPetPreferenceId = (pet: Pet): number =>
	getMiscPref(pet)?.id ?? getStatTotal(pet);

export const getPetPreferenceDisplay = (pet: Pet): string =>
	getPreferenceText(getPetPreferenceId(pet));

export const hasLoggedPreference = (
	pet: Pet,
	likesToMap: Record<string, true>,
): boolean => getPetPreferenceId(pet) in likesToMap;

export const getPetPrefRarity = (pet: Pet): Rarity =>
	getMiscPref(pet)
		? Rarity.legendary
		: countToRarity(prefTotalMap[getStatTotal(pet)]);
