import { type PlovanLocale, plovanLocales } from "./locales";
import packedKeys from "./packed/keys.json";
import { packedTexts } from "./packedTexts";
import { textSeparator } from "./textSeparator";

/** One language's texts of one namespace, by name. */
export type TranslationCatalog = Record<string, string>;

type Catalogs = Readonly<Record<"ui" | "data", TranslationCatalog>>;

/** Gives a catalog, which becomes a record at its first look-up: start-up makes none. */
function unpackLater(locale: PlovanLocale, namespace: "ui" | "data") {
	const catalog: TranslationCatalog = Object.create(null);
	let isUnpacked = false;
	return () => {
		const packed = packedTexts[locale]?.[namespace];
		if (isUnpacked || packed === undefined) return catalog;
		isUnpacked = true;
		const texts = packed.split(textSeparator);
		packedKeys[namespace].split(textSeparator).forEach((key, index) => {
			const text = texts[index];
			if (text) catalog[key] ??= text;
		});
		return catalog;
	};
}

function catalogsOf(locale: PlovanLocale): Catalogs {
	const [ui, data] = [unpackLater(locale, "ui"), unpackLater(locale, "data")];
	return {
		get ui() {
			return ui();
		},
		get data() {
			return data();
		},
	};
}

export const plovanResources = Object.fromEntries(
	plovanLocales.map((locale) => [locale, catalogsOf(locale)]),
) as Record<PlovanLocale, Catalogs>;
