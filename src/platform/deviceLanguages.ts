import { getLocales } from "expo-localization";

/** The languages the player chose for the device, the preferred one first. */
export const deviceLanguages = (): readonly string[] =>
	getLocales().map(({ languageTag }) => languageTag);
