export { plovanResources, type TranslationCatalog } from "./catalogs";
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
export { PlovanRichText } from "./richText";
export {
	plovanPlural,
	plovanText,
	plovanTextList,
	usePlovanLanguage,
} from "./text";
export { plovanTextKey } from "./textKey";
export { type PlovanValues, plovanI18n } from "./translator";
