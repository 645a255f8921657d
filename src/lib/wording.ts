export function capitalize(text: string): string {
	return text.charAt(0).toUpperCase() + text.slice(1);
}

/** At least two characters: 7 gives "07". */
export function pad(value: number): string {
	return String(value).padStart(2, "0");
}
