import {
	type IdentityCatalog,
	identityResources,
} from "nimbrel-id-ui/translation";
import { loadScriptFonts } from "#/platform/scriptFonts";
import { plovanResources } from "./catalogs";
import type { PlovanLocale } from "./locales";
import { loadPackedTexts } from "./packedTexts";
import { pluralCategory } from "./plurals";

type PlovanNamespace = "ui" | "data" | "identity";

export type PlovanValues = Record<string, string | number | null | undefined>;

const listeners = new Set<() => void>();
let language: PlovanLocale = "en";
let getReady = async (_next: PlovanLocale): Promise<void> => {};

const loadLanguage = (locale: PlovanLocale) =>
	Promise.all(searchedLocales(locale).map(loadPackedTexts));

/** The app's one translator: which language it speaks, and its texts. */
export const plovanI18n = {
	get language() {
		return language;
	},
	loadLanguage,
	async changeLanguage(next: PlovanLocale) {
		await Promise.all([loadLanguage(next), getReady(next).catch(() => {})]);
		if (next === language) return;
		language = next;
		loadScriptFonts(next).catch(() => {});
		for (const listener of [...listeners]) listener();
	},
	/** Every switch waits for this, but not for its success. */
	beforeLanguage(prepare: typeof getReady) {
		getReady = prepare;
	},
	/** Calls the listener after every switch; the result stops that. */
	onLanguageChanged(listener: () => void) {
		listeners.add(listener);
		return () => {
			listeners.delete(listener);
		};
	},
	/** One entry of one language; nothing where it has none. */
	getResource(locale: PlovanLocale, namespace: PlovanNamespace, name: string) {
		const text =
			namespace === "identity"
				? identityResources[locale].identity[name as keyof IdentityCatalog]
				: plovanResources[locale][namespace]?.[name];
		return text || undefined;
	},
	/** The text that a reader of the current language gets, its placeholders open. */
	findText(
		namespace: PlovanNamespace,
		name: string,
		count?: PlovanValues[string],
	) {
		for (const locale of searchedLocales(language)) {
			const find = (key: string) =>
				plovanI18n.getResource(locale, namespace, key);
			const plural =
				typeof count === "number"
					? find(`${name}_${pluralCategory(locale, count)}`)
					: undefined;
			const text = plural ?? find(name);
			if (text) return text;
		}
		return undefined;
	},
};

function searchedLocales(reader: PlovanLocale): readonly PlovanLocale[] {
	if (reader === "en") return ["en"];
	return reader === "zh-Hant" ? ["zh-Hant", "zh", "en"] : [reader, "en"];
}

let numberFormat: { language: PlovanLocale; format: Intl.NumberFormat };

function formatValue(value: PlovanValues[string]): string {
	if (typeof value !== "number") return value ?? "";
	if (numberFormat?.language !== language) {
		numberFormat = { language, format: new Intl.NumberFormat(language) };
	}
	return numberFormat.format.format(value);
}

/** One pass over the text, so that a value is never read as a placeholder. */
export function fillPlaceholders(text: string, values: PlovanValues): string {
	return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) =>
		Object.hasOwn(values, name) ? formatValue(values[name]) : placeholder,
	);
}

/** For keys that are put together from a table's records; others use `plovanText`. */
export function lookUpText(
	key: string,
	english: string,
	values: PlovanValues = {},
): string {
	const [namespace, name] = key.includes(":")
		? key.split(/:(.*)/s)
		: ["ui", key];
	const text = plovanI18n.findText(
		namespace as PlovanNamespace,
		name ?? "",
		values.count,
	);
	return fillPlaceholders(text ?? english, values);
}
