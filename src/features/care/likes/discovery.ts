import { Rarity } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { miscPetPrefs, petPrefMap } from "#/data/preferences";
import { grant } from "#/game/money/paying";
import {
	countToRarity,
	getMiscPref,
	getPetPreferenceId,
	getPetPrefRarity,
	getStatTotal,
	hasLoggedPreference,
	prefTotalMap,
} from "#/game/pets/preferences";
import { useGeneralStore } from "#/state/general";

const gemsByRarity: Partial<Record<Rarity, number>> = {
	[Rarity.uncommon]: 15,
	[Rarity.rare]: 20,
	[Rarity.epic]: 25,
	[Rarity.legendary]: 30,
};

export const discoveryGems = (pet: Pet) =>
	gemsByRarity[getPetPrefRarity(pet)] ?? 10;

/** Notes a pet's preference and pays for it, unless it is known already. */
export function discoverPreference(pet: Pet): void {
	const { likesToMap, set } = useGeneralStore.getState();
	if (hasLoggedPreference(pet, likesToMap)) return;
	set({ likesToMap: { ...likesToMap, [getPetPreferenceId(pet)]: true } });
	grant({ zg: discoveryGems(pet) });
}

export interface PreferenceRow {
	id: number;
	/** The stat total, or the place among the special ones. */
	place: number;
	isSpecial: boolean;
	rarity: Rarity;
	isDiscovered: boolean;
}

export type ListEntry = "ordinary" | "special" | PreferenceRow;

export const PREFERENCE_COUNT = petPrefMap.length + miscPetPrefs.length;

/** From the first discovered row to the last, with the gaps between them. */
function discoveredStretch(rows: PreferenceRow[]): PreferenceRow[] {
	const found = rows.filter((row) => row.isDiscovered);
	return rows.slice(found[0]?.place, (found.at(-1)?.place ?? -1) + 1);
}

/** The list of discoveries, and the entry at which it opens for this pet. */
export function discoveryList(pet: Pet, likesToMap: Record<string, true>) {
	const ordinary = discoveredStretch(
		prefTotalMap.map((count, id) => ({
			id,
			place: id,
			isSpecial: false,
			rarity: countToRarity(count),
			isDiscovered: id in likesToMap,
		})),
	);
	const special = discoveredStretch(
		miscPetPrefs.map(({ id }, place) => ({
			id,
			place,
			isSpecial: true,
			rarity: Rarity.legendary,
			isDiscovered: id in likesToMap,
		})),
	);
	const entries: ListEntry[] = [];
	if (ordinary.length > 0) entries.push("ordinary", ...ordinary);
	if (special.length > 0) entries.push("special", ...special);

	const rows = [...ordinary, ...special];
	const own = getMiscPref(pet)
		? rows.length
		: Math.min(getStatTotal(pet) - (ordinary[0]?.place ?? 0) + 1, rows.length);
	return {
		entries,
		discovered: rows.filter((row) => row.isDiscovered).length,
		// At the first row, its heading stays in view.
		openingIndex: own > 1 ? own : 0,
	};
}
