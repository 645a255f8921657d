import { type PlovanLocale, plovanLocales } from "./locales";
import { packedKeys, packedTexts } from "./packed";

/** One language's texts of one namespace, by name. */
export type TranslationCatalog = Record<string, string>;

export type PlovanNamespace = "ui" | "data" | "identity";

export const textSeparator = "\u001f";

/** A catalog becomes a record at its first look-up: start-up pays for none. */
function unpackCatalog(keys: string, texts: string): TranslationCatalog {
	const catalog: TranslationCatalog = Object.create(null);
	const textList = texts.split(textSeparator);
	keys.split(textSeparator).forEach((key, index) => {
		const text = textList[index];
		if (text) catalog[key] = text;
	});
	return catalog;
}

function lazyCatalogs(locale: PlovanLocale) {
	const unpacked: Partial<Record<PlovanNamespace, TranslationCatalog>> = {};
	const catalog = (namespace: PlovanNamespace) => {
		unpacked[namespace] ??= unpackCatalog(
			packedKeys[namespace],
			packedTexts[locale][namespace],
		);
		return unpacked[namespace];
	};
	return {
		get ui() {
			return catalog("ui");
		},
		get data() {
			return catalog("data");
		},
		get identity() {
			return catalog("identity");
		},
	};
}

export const plovanResources = Object.fromEntries(
	plovanLocales.map((locale) => [locale, lazyCatalogs(locale)]),
) as Record<PlovanLocale, Record<PlovanNamespace, TranslationCatalog>>;
