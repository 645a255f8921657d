import { dex } from "#/data/dex";
import { LoveLang } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { Vivid } from "#/data/vivids";

/** How the analytics events name a pet. */
export const describePet = (pet: Pet) => ({
	loveLanguage: LoveLang[pet.loveLang],
	species: dex[pet.speciesId].species,
	vivid: pet.isVivid ? Vivid[pet.variant] : "normal",
});
