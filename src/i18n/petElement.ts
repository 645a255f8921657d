import { type ElementOfPet, elementOfPet } from "#/data/petElement";
import { getElementName } from "./dataTexts";
import { plovanText } from "./text";

export interface PetElementInfo extends ElementOfPet {
	/** Looked up at each reading, so that it follows the language. */
	readonly text: string;
}

/** The element that a pet counts as, with the text that every screen shows for it. */
export function getPetElement(
	pet: Parameters<typeof elementOfPet>[0],
): PetElementInfo {
	const info = elementOfPet(pet);
	return {
		...info,
		get text() {
			const name = getElementName(info.element);
			return info.isDeviant
				? plovanText("ui:deviant_fbfcc04687", "Deviant {{value1}}", {
						value1: name,
					})
				: name;
		},
	};
}
