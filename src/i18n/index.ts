export { plovanResources, type TranslationCatalog } from "./catalogs";
export {
	formatPlovanBirthday,
	formatPlovanDate,
	formatPlovanNumber,
} from "./formats";
export {
	isPlovanLanguagePreference,
	languageNames,
	type PlovanLanguagePreference,
	type PlovanLocale,
	plovanLocales,
	resolvePlovanLocale,
} from "./locales";
export {
	type PlovanMessage,
	plovanMessage,
	plovanPluralMessage,
	renderPlovanMessage,
} from "./messages";
export {
	initializePlovanLanguage,
	setPlovanLanguage,
	usePlovanLanguagePreference,
} from "./preference";
export { PlovanRichText } from "./richText";
export {
	plovanPlural,
	plovanText,
	plovanTextList,
	usePlovanLanguage,
} from "./text";
export { plovanTextKey } from "./textKey";
export { type PlovanValues, plovanI18n } from "./translator";
