/*
 * Defines messages as plain data and the functions that build them. A message names a catalog key
 * with its English source, or a row of the game's data, or wraps another message with changes to
 * its text. Since values and wrapped messages can be messages themselves, they nest, and the
 * renderer has to work from the inside out.
 */
import type { PetElement, Rarity } from "#/data/elements";
import type { PlovanValues } from "./translator";

/**
 * What to say, decided before it is shown. It holds no translated text, so it
 * is translated whenever it is drawn.
 */
export type PlovanMessage =
	| KeyMessage
	| { plovanMessage: true; reference: PlovanDataReference }
	| {
			plovanMessage: true;
			message: PlovanMessage | string;
			/**
			 * Applied from first to last.
			 */
			transforms: Transform[];
	  };

/**
 * A value may be a message, so that an inserted name is translated along with its sentence.
 */
type MessageValues = Record<string, PlovanValues[string] | PlovanMessage>;

export interface KeyMessage {
	plovanMessage: true;
	key: string;
	/**
	 * The English text; with a plural, the one for a count of one.
	 */
	source: string;
	values?: MessageValues;
	/**
	 * "other" is the English for the remaining counts, as "{{count}} days" is beside "a day".
	 */
	plural?: { other: string; count: number };
}

export type LabelCase = "lowercase" | "capitalize" | "sentenceCase";
export type Transform = LabelCase | "omitLastCharacter";

export type LiveEffect = {
	effectId: number;
	value?: number;
	upgraded?: boolean;
};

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
): KeyMessage {
	return { plovanMessage: true, key, source, values };
}

export function plovanPluralMessage(
	key: string,
	source: string,
	other: string,
	count: number,
	values?: MessageValues,
): PlovanMessage {
	// The count is stored, not yet resolved to a form, because which form fits depends on the
	// language.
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
	// Wraps the message and leaves the original unchanged, so one message can be used both with
	// and without transforms.
	return { plovanMessage: true, message, transforms };
}
