import { type ElementOfPet, elementOfPet } from "#/data/petElement";
import { getElementName } from "./dataTexts";
import { plovanText } from "./text";

export interface PetElementInfo extends ElementOfPet {
	text: string;
}

/** The element that a pet counts as, with the text that every screen shows for it. */
export function getPetElement(
	pet: Parameters<typeof elementOfPet>[0],
): PetElementInfo {
	const info = elementOfPet(pet);
	const name = getElementName(info.element);
	const text = info.isDeviant
		? plovanText("ui:deviant_fbfcc04687", "Deviant {{value1}}", {
				value1: name,
			})
		: name;
	return { ...info, text };
}
