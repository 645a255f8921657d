import { createIdentityTranslator } from "nimbrel-id-ui/translation";
import { useSyncExternalStore } from "react";
import { lookUpText, type PlovanValues, plovanI18n } from "./translator";

/** The text in the current language; the English text serves as last resort. */
export function plovanText(
	key: string,
	english: string,
	values?: PlovanValues,
): string {
	return lookUpText(key, english, values);
}

export function plovanPlural(
	key: string,
	englishOne: string,
	englishOther: string,
	count: number,
	values?: PlovanValues,
): string {
	const english = count === 1 ? englishOne : englishOther;
	return lookUpText(key, english, { ...values, count });
}

/** A text of the account screens, for code that isn't one of their views. */
export const plovanIdentityTranslate = createIdentityTranslator(plovanI18n);

const readLanguage = () => plovanI18n.language;

/** The current language; the calling component is drawn again after a switch. */
export function usePlovanLanguage() {
	return useSyncExternalStore(
		plovanI18n.onLanguageChanged,
		readLanguage,
		readLanguage,
	);
}
