import { type PlovanLocale, plovanLocales } from "./locales";
import { packedKeys, packedTexts } from "./packedTexts";
import { textSeparator } from "./textSeparator";

/** One language's texts of one namespace, by name. */
export type TranslationCatalog = Record<string, string>;

type Catalogs = Readonly<Record<"ui" | "data", TranslationCatalog>>;

function unpackCatalog(keys: string, texts: string): TranslationCatalog {
	const catalog: TranslationCatalog = Object.create(null);
	const textList = texts.split(textSeparator);
	keys.split(textSeparator).forEach((key, index) => {
		const text = textList[index];
		if (text) catalog[key] = text;
	});
	return catalog;
}

/** A catalog becomes a record at its first look-up; start-up makes none. */
function catalogsOf(locale: PlovanLocale): Catalogs {
	let ui: TranslationCatalog | undefined;
	let data: TranslationCatalog | undefined;
	return {
		get ui() {
			ui ??= unpackCatalog(packedKeys.ui, packedTexts[locale].ui);
			return ui;
		},
		get data() {
			data ??= unpackCatalog(packedKeys.data, packedTexts[locale].data);
			return data;
		},
	};
}

export const plovanResources = Object.fromEntries(
	plovanLocales.map((locale) => [locale, catalogsOf(locale)]),
) as Record<PlovanLocale, Catalogs>;
