import { lookUpText, type PlovanValues } from "./translator";

/** What to say, told before it is shown; see `renderPlovanMessage`. */
export type PlovanMessage = KeyMessage;

type MessageValue = PlovanValues[string] | PlovanMessage;

interface KeyMessage {
	plovanMessage: true;
	key: string;
	source: string;
	values?: Record<string, MessageValue>;
	plural?: { other: string; count: number };
}

export function plovanMessage(
	key: string,
	source: string,
	values?: Record<string, MessageValue>,
): PlovanMessage {
	return { plovanMessage: true, key, source, values };
}

export function plovanPluralMessage(
	key: string,
	source: string,
	other: string,
	count: number,
	values?: Record<string, MessageValue>,
): PlovanMessage {
	return { plovanMessage: true, key, source, values, plural: { other, count } };
}

export function isPlovanMessage(value: unknown): value is PlovanMessage {
	return (
		typeof value === "object" &&
		value !== null &&
		(value as PlovanMessage).plovanMessage === true
	);
}

export function renderPlovanMessage(message: PlovanMessage | string): string {
	if (typeof message === "string") return message;
	const values: PlovanValues = {};
	for (const [name, value] of Object.entries(message.values ?? {})) {
		values[name] = isPlovanMessage(value) ? renderPlovanMessage(value) : value;
	}
	const { key, source, plural } = message;
	if (!plural) return lookUpText(key, source, values);
	const english = plural.count === 1 ? source : plural.other;
	return lookUpText(key, english, { ...values, count: plural.count });
}
