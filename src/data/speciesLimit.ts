import { SpeciesId } from "./species";

/** The newest species that everybody may meet before any trusted time is known. */
export const baselineMaxSpeciesId = SpeciesId.Rancor;

let readLimit: () => SpeciesId = () => baselineMaxSpeciesId;

/**
 * Tells the rolls where the newest released species is stored. Start-up calls it
 * once with a reader of the general store. The reader is asked again at every
 * roll and table look-up, so changes need no notification.
 */
export function connectSpeciesLimit(read: () => SpeciesId): void {
	readLimit = read;
}

/** Species above it are neither rolled, listed nor drawn by plants. */
export function maxSpeciesId(): SpeciesId {
	return readLimit();
}
