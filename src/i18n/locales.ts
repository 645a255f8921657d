/** The order of the language menu and of every loop over the languages. */
export const plovanLocales = [
	"en",
	"fr",
	"es",
	"zh",
	"zh-Hant",
	"ja",
	"ko",
	"de",
	"id",
	"it",
	"pt-BR",
	"ru",
	"hi",
	"vi",
] as const;

export type PlovanLocale = (typeof plovanLocales)[number];

export const languageNames: Record<PlovanLocale, string> = {
	en: "English",
	fr: "Français",
	es: "Español",
	zh: "简体中文",
	"zh-Hant": "繁體中文",
	ja: "日本語",
	ko: "한국어",
	de: "Deutsch",
	id: "Bahasa Indonesia",
	it: "Italiano",
	"pt-BR": "Português (Brasil)",
	ru: "Русский",
	hi: "हिन्दी",
	vi: "Tiếng Việt",
};

/** "system" follows the device. */
export type PlovanLanguagePreference = "system" | PlovanLocale;

export function isPlovanLanguagePreference(
	value: unknown,
): value is PlovanLanguagePreference {
	return value === "system" || plovanLocales.includes(value as PlovanLocale);
}

/** The first of the device's languages, in its order, that the app speaks. */
export function resolvePlovanLocale(tags: readonly string[]): PlovanLocale {
	for (const tag of tags) {
		const locale = localeOfTag(tag);
		if (locale) return locale;
	}
	return "en";
}

/** Some phones' engines can't do it; of the old codes only Indonesian's is met there. */
const canonicalTag = (tag: string): string | undefined =>
	Intl.getCanonicalLocales
		? Intl.getCanonicalLocales(tag)[0]
		: tag.replace(/^in\b/i, "id");

function localeOfTag(tag: string): PlovanLocale | undefined {
	let canonical: string | undefined;
	try {
		canonical = canonicalTag(tag.replaceAll("_", "-"));
	} catch {
		return undefined;
	}
	const subtags = (canonical ?? "").toLowerCase().split("-");
	const extension = subtags.findIndex((subtag) => subtag.length === 1);
	const [language, ...rest] =
		extension < 0 ? subtags : subtags.slice(0, extension);
	if (language === "zh") return chineseScript(rest);
	if (language === "pt") return "pt-BR";
	return plovanLocales.find((locale) => locale.toLowerCase() === language);
}

function chineseScript(subtags: string[]): PlovanLocale {
	const script = subtags.find((subtag) => /^[a-z]{4}$/.test(subtag));
	if (script === "hant") return "zh-Hant";
	if (script === "hans") return "zh";
	const region = subtags.find((subtag) => /^([a-z]{2}|\d{3})$/.test(subtag));
	return ["tw", "hk", "mo"].includes(region ?? "") ? "zh-Hant" : "zh";
}
