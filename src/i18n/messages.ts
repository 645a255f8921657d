import type { PetElement, Rarity } from "#/data/elements";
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
import { getBattleStatDescription, getBattleStatName } from "./names";
import { plovanText } from "./text";
import { lookUpText, type PlovanValues, plovanI18n } from "./translator";

/**
 * What to say, decided before it is shown. It holds no translated text, so it
 * is translated whenever it is drawn.
 */
export type PlovanMessage = { plovanMessage: true } & (
	| KeyMessage
	| { reference: PlovanDataReference }
	| { message: PlovanMessage | string; transforms: Transform[] }
);

type MessageValues = Record<string, PlovanValues[string] | PlovanMessage>;

interface KeyMessage {
	key: string;
	source: string;
	values?: MessageValues;
	plural?: { other: string; count: number };
}

type LabelCase = "lowercase" | "capitalize" | "sentenceCase";
type Transform = LabelCase | "omitLastCharacter";

export type PlovanDataReference =
	| { kind: "species" | "item" | "vivid" | "preference" | "effect"; id: number }
	/** A passive goes by its species. */
	| { kind: "skill" | "passive"; id: number }
	| { kind: "element"; id: PetElement }
	| { kind: "rarity"; id: Rarity }
	/** The place in the list of ranks, counted from 0. */
	| { kind: "vividRarity"; id: number }
	| { kind: "quest"; id: number; field: "description" | "info" }
	| { kind: "trinket"; id: number; field: "name" | "desc" }
	| { kind: "effectDescription"; effect: LiveEffect }
	| { kind: "speciesElementDescription"; id: number; element: PetElement }
	| {
			kind: "battleStat";
			stat: string;
			field: "name" | "compactName" | "description";
	  };

export function plovanMessage(
	key: string,
	source: string,
	values?: MessageValues,
): { plovanMessage: true } & KeyMessage {
	return { plovanMessage: true, key, source, values };
}

export function plovanPluralMessage(
	key: string,
	source: string,
	other: string,
	count: number,
	values?: MessageValues,
): PlovanMessage {
	return { plovanMessage: true, key, source, values, plural: { other, count } };
}

export function plovanDataMessage(
	reference: PlovanDataReference,
): PlovanMessage {
	return { plovanMessage: true, reference };
}

export function transformPlovanMessage(
	message: PlovanMessage | string,
	...transforms: Transform[]
): PlovanMessage {
	return { plovanMessage: true, message, transforms };
}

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

export function renderPlovanMessage(message: PlovanMessage | string): string {
	if (typeof message === "string") return message;
	if ("reference" in message) return renderReference(message.reference);
	if ("transforms" in message) {
		return message.transforms.reduce(
			applyTransform,
			renderPlovanMessage(message.message),
		);
	}
	const values: PlovanValues = {};
	for (const [name, value] of Object.entries(message.values ?? {})) {
		values[name] = isPlovanMessage(value) ? renderPlovanMessage(value) : value;
	}
	const { key, source, plural } = message;
	if (!plural) return lookUpText(key, source, values);
	const english = plural.count === 1 ? source : plural.other;
	return lookUpText(key, english, { ...values, count: plural.count });
}

type LiveEffect = { effectId: number; value?: number; upgraded?: boolean };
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
