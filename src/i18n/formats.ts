import { monthNames } from "#/data/genWildPet";
import type { PlovanLocale } from "./locales";
import { plovanI18n } from "./translator";

export function formatPlovanNumber(
	value: number,
	options?: Intl.NumberFormatOptions,
): string {
	return new Intl.NumberFormat(plovanI18n.language, options).format(value);
}

export function formatPlovanDate(
	date: Date,
	options?: Intl.DateTimeFormatOptions,
): string {
	return new Intl.DateTimeFormat(plovanI18n.language, options).format(date);
}

/** Chinese and Japanese have no blank between two sentences. */
export const joinPlovanSentences = (...sentences: (string | undefined)[]) =>
	sentences
		.filter(Boolean)
		.join(/^(zh|ja)/.test(plovanI18n.language) ? "" : " ");

/** A stored birthday, such as "May 4"; what is none comes back unchanged. */
export function formatPlovanBirthday(birthday: string): string {
	const [monthName = "", dayText = ""] = birthday.split(" ");
	const month = (monthNames as readonly string[]).indexOf(monthName);
	// Any leap year, so that 29 February is a day.
	const date = new Date(Date.UTC(2000, month, Number(dayText)));
	const exists =
		month >= 0 &&
		date.getUTCMonth() === month &&
		date.getUTCDate() === Number(dayText);
	if (!exists) return birthday;
	return formatPlovanDate(date, {
		month: "short",
		day: "numeric",
		timeZone: "UTC",
	});
}

const quotationMarks: Partial<Record<PlovanLocale, [string, string]>> = {
	fr: ["« ", " »"],
	zh: ["“", "”"],
	"zh-Hant": ["“", "”"],
	ja: ["「", "」"],
	de: ["„", "“"],
	it: ["«", "»"],
	ru: ["«", "»"],
	hi: ["“", "”"],
	vi: ["“", "”"],
};

/** Something said, in the quotation marks of the language. */
export function quotePlovanSpeech(words: string): string {
	const [open, close] = quotationMarks[plovanI18n.language] ?? ['"', '"'];
	return `${open}${words}${close}`;
}
