export function capitalize(text: string): string {
	return text.charAt(0).toUpperCase() + text.slice(1);
}

/** At least two characters: 7 gives "07". */
export function pad(value: number): string {
	return String(value).padStart(2, "0");
}

export function inSnakeCase(name: string): string {
	return name.replace(/([a-z])([A-Z])/g, "$1_$2").toLowerCase();
}
