/*
 * Turns message records into text at the moment of reading, so that a stored message follows a
 * language switch. A plain string passes through, a reference goes to the name tables, a
 * transformed message is rendered first and then reshaped, and the rest is looked up by key with
 * its values. Rendering is recursive, as messages can wrap or contain others.
 */
import type { PetElement } from "#/data/elements";
import { capitalize } from "#/lib/wording";
import {
	getEffectName,
	getElementName,
	getItemName,
	getPassiveName,
	getPreferenceText,
	getQuestDisplay,
	getRarityName,
	getSkillName,
	getSpeciesName,
	getTrinketDisplay,
	getVividName,
	getVividRarityName,
} from "./dataTexts";
import type {
	LabelCase,
	LiveEffect,
	PlovanDataReference,
	PlovanMessage,
	Transform,
} from "./messages";
import { getBattleStatDescription, getBattleStatName } from "./names";
import { plovanText } from "./text";
import { lookUpText, type PlovanValues, plovanI18n } from "./translator";

/**
 * The `plovanMessage` mark tells a nested message from the strings and numbers that fill
 * placeholders as they are.
 */
function isPlovanMessage(value: unknown): value is PlovanMessage {
	return (
		typeof value === "object" &&
		value !== null &&
		(value as PlovanMessage).plovanMessage === true
	);
}

/** Sentence case serves every language; the others belong to English grammar. */
export function formatPlovanLabelCase(text: string, form: LabelCase): string {
	const { language } = plovanI18n;
	if (form === "sentenceCase") {
		// Spreading a string goes by code points, so a first letter made of two UTF-16 units stays
		// whole. The rest loses its capitals: "HELLO World" becomes "Hello world". An empty text
		// stays empty.
		const [first = "", ...rest] = text.toLocaleLowerCase(language);
		return first.toLocaleUpperCase(language) + rest.join("");
	}
	if (language !== "en") return text;
	return form === "lowercase" ? text.toLowerCase() : capitalize(text);
}

const applyTransform = (text: string, transform: Transform) =>
	transform === "omitLastCharacter"
		? text.slice(0, -1)
		: formatPlovanLabelCase(text, transform);

/** The text in the current language; nothing without a message. */
export function renderPlovanMessage(
	message: PlovanMessage | string = "",
): string {
	if (typeof message === "string") return message;
	if ("reference" in message) return renderReference(message.reference);
	if ("transforms" in message) {
		// Transforms run from left to right, each on the result of the one before, so their order
		// matters.
		return message.transforms.reduce(
			applyTransform,
			renderPlovanMessage(message.message),
		);
	}
	const values: PlovanValues = {};
	for (const [name, value] of Object.entries(message.values ?? {})) {
		// Numbers stay numbers here; `lookUpText` writes them in the form of the current language.
		values[name] = isPlovanMessage(value) ? renderPlovanMessage(value) : value;
	}
	const { key, source, plural } = message;
	if (!plural) return lookUpText(key, source, values);
	// This choice matters only if no catalog has the text; a catalog picks its own plural form
	// from `count`. The count is spread last, so it wins over a value of the same name.
	const english = plural.count === 1 ? source : plural.other;
	return lookUpText(key, english, { ...values, count: plural.count });
}

/** A list whose texts are looked up each time they are read. */
export function plovanTextList(
	lines: readonly (PlovanMessage | (() => string))[],
): readonly string[] {
	const texts: string[] = [];
	lines.forEach((line, index) => {
		const get = () =>
			typeof line === "function" ? line() : renderPlovanMessage(line);
		// A getter at each index renders on every read. Copying the list, as with `[...list]` or
		// `map`, fixes the texts in the language of that moment.
		Object.defineProperty(texts, index, { get, enumerable: true });
	});
	return texts;
}

/**
 * Effect descriptions are empty until `describeEffectsWith` is called; a later call replaces the
 * earlier function.
 */
let describeEffect = (_effect: LiveEffect) => "";

/** The battle registers the descriptions that use an effect's live numbers. */
export function describeEffectsWith(describe: (effect: LiveEffect) => string) {
	describeEffect = describe;
}

function renderReference(reference: PlovanDataReference): string {
	switch (reference.kind) {
		case "species":
			return getSpeciesName(reference.id);
		case "element":
			return getElementName(reference.id);
		case "item":
			return getItemName(reference.id);
		case "vivid":
			return getVividName(reference.id);
		case "rarity":
			return getRarityName(reference.id);
		case "vividRarity":
			return getVividRarityName(reference.id);
		case "preference":
			return getPreferenceText(reference.id);
		case "quest":
			return getQuestDisplay({ id: reference.id, info: "any" })[
				reference.field
			];
		case "trinket":
			return getTrinketDisplay({ id: reference.id })[reference.field];
		case "skill":
			return getSkillName(reference.id);
		case "passive":
			return getPassiveName(reference.id);
		case "effect":
			return getEffectName(reference.id);
		case "effectDescription":
			return describeEffect(reference.effect);
		case "speciesElementDescription":
			return describeElement(reference.id, reference.element);
		case "battleStat":
			// The full name serves any field other than `description` and `compactName`.
			return reference.field === "description"
				? getBattleStatDescription(reference.stat)
				: getBattleStatName(reference.stat, reference.field === "compactName");
	}
}

function describeElement(speciesId: number, element: PetElement): string {
	const values = {
		value1: getSpeciesName(speciesId),
		value3: formatPlovanLabelCase(getElementName(element), "lowercase"),
	};
	// The ending is tested on the name in the current language, not on the English one. Each form
	// has its own key, so a catalog needs both.
	return values.value1.endsWith("s")
		? plovanText(
				"ui:primary_element_is_1fa56b0552",
				"{{value1}}' primary element is {{value3}}.",
				values,
			)
		: plovanText(
				"ui:s_primary_element_is_a504f4af41",
				"{{value1}}'s primary element is {{value3}}.",
				values,
			);
}

interface LoginErrorTexts {
	title: PlovanMessage | string;
	message?: PlovanMessage | string;
}

export function renderPlovanLoginError<T extends LoginErrorTexts>(
	error: T | undefined,
) {
	// Other fields of the error are kept. A missing message stays undefined, because rendering it
	// would give an empty string instead.
	return (
		error && {
			...error,
			title: renderPlovanMessage(error.title),
			message:
				error.message === undefined
					? undefined
					: renderPlovanMessage(error.message),
		}
	);
}
