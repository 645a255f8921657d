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
	type KeyMessage,
	type PlovanDataReference,
	type PlovanMessage,
	plovanDataMessage,
	plovanMessage,
	plovanPluralMessage,
	transformPlovanMessage,
} from "./messages";
export {
	displayEmotion,
	displayEmotionInSentence,
	displayPetSortKey,
	getBattleStatDescription,
	getBattleStatName,
} from "./names";
export { numToWord } from "./numToWord";
export { getPetElement, type PetElementInfo } from "./petElement";
export {
	initializePlovanLanguage,
	loadOtherLanguages,
	setPlovanLanguage,
	usePlovanLanguagePreference,
} from "./preference";
export {
	describeEffectsWith,
	formatPlovanLabelCase,
	plovanTextList,
	renderPlovanLoginError,
	renderPlovanMessage,
} from "./renderMessage";
export { PlovanRichText } from "./richText";
export {
	plovanIdentityTranslate,
	plovanPlural,
	plovanText,
	usePlovanLanguage,
} from "./text";
export { plovanTextKey } from "./textKey";
export { type PlovanValues, plovanI18n } from "./translator";
