/*
 * Gives the translated word for the whole numbers 1 to 5; any other number, such as 0, 6 or 2.5,
 * throws.
 */
import { plovanText } from "./text";

/** A stage as a word. */
export function numToWord(number: number): string {
	switch (number) {
		case 1:
			return plovanText("ui:number.one", "One");
		case 2:
			return plovanText("ui:number.two", "Two");
		case 3:
			return plovanText("ui:number.three", "Three");
		case 4:
			return plovanText("ui:number.four", "Four");
		case 5:
			return plovanText("ui:number.five", "Five");
		default:
			throw new Error(`numToWord number not implemented yet: ${number}`);
	}
}
