import { dex } from "./dex";
import type { PetElement } from "./elements";
import type { Pet } from "./pet";
import { vividElement } from "./vivids";

export interface ElementOfPet {
	/** Its vivid belongs to another element than its species. */
	isDeviant: boolean;
	/** The element of the species. */
	baseEl: PetElement;
	/** What the pet counts as everywhere. */
	element: PetElement;
}

export function elementOfPet(
	pet: Pick<Pet, "speciesId"> & Partial<Pick<Pet, "isVivid" | "variant">>,
): ElementOfPet {
	const baseEl = dex[pet.speciesId].primaryElement;
	const element =
		pet.isVivid && pet.variant !== undefined
			? (vividElement(pet.variant) ?? baseEl)
			: baseEl;
	return { isDeviant: element !== baseEl, baseEl, element };
}
