export { getCanonicalPlovanCatalogText } from "./canonical";
export { plovanResources, type TranslationCatalog } from "./catalogs";
export * from "./dataTexts";
export { englishLabels } from "./englishLabels";
export { describePlovanError } from "./errors";
export {
	formatPlovanBirthday,
	formatPlovanDate,
	formatPlovanNumber,
	joinPlovanSentences,
	quotePlovanSpeech,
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
	describeEffectsWith,
	formatPlovanLabelCase,
	type PlovanDataReference,
	type PlovanMessage,
	plovanDataMessage,
	plovanMessage,
	plovanPluralMessage,
	renderPlovanLoginError,
	renderPlovanMessage,
	transformPlovanMessage,
} from "./messages";
export {
	displayEmotion,
	displayEmotionInSentence,
	displayPetSortKey,
	getBattleStatDescription,
	getBattleStatName,
	getPlovanActivityName,
} from "./names";
export { numToWord } from "./numToWord";
export { getPetElement, type PetElementInfo } from "./petElement";
export {
	initializePlovanLanguage,
	loadOtherLanguages,
	setPlovanLanguage,
	usePlovanLanguagePreference,
} from "./preference";
export { PlovanRichText } from "./richText";
export {
	plovanIdentityTranslate,
	plovanPlural,
	plovanText,
	plovanTextList,
	usePlovanLanguage,
} from "./text";
export { plovanTextKey } from "./textKey";
export { type PlovanValues, plovanI18n } from "./translator";
