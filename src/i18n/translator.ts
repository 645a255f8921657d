import { type PlovanNamespace, plovanResources } from "./catalogs";
import type { PlovanLocale } from "./locales";
import { pluralCategory } from "./plurals";

export type PlovanValues = Record<string, string | number | null | undefined>;

const listeners = new Set<() => void>();
let language: PlovanLocale = "en";

/** The app's one translator: which language it speaks and who hears of it. */
export const plovanI18n = {
	get language() {
		return language;
	},
	changeLanguage(next: PlovanLocale) {
		if (next === language) return;
		language = next;
		for (const listener of [...listeners]) listener();
	},
	/** Calls the listener after every switch; the result stops that. */
	onLanguageChanged(listener: () => void) {
		listeners.add(listener);
		return () => {
			listeners.delete(listener);
		};
	},
	getResource(locale: PlovanLocale, namespace: PlovanNamespace, name: string) {
		return plovanResources[locale][namespace][name] || undefined;
	},
};

function searchedLocales(): PlovanLocale[] {
	if (language === "en") return ["en"];
	return language === "zh-Hant" ? ["zh-Hant", "zh", "en"] : [language, "en"];
}

/** The text for a key, its placeholders still open. */
export function findText(
	key: string,
	english: string,
	count?: PlovanValues[string],
): string {
	const colon = key.indexOf(":");
	const namespace = colon < 0 ? "ui" : (key.slice(0, colon) as PlovanNamespace);
	const name = key.slice(colon + 1);
	for (const locale of searchedLocales()) {
		const plural =
			typeof count === "number" &&
			plovanI18n.getResource(
				locale,
				namespace,
				`${name}_${pluralCategory(locale, count)}`,
			);
		const text = plural || plovanI18n.getResource(locale, namespace, name);
		if (text) return text;
	}
	return english;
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
