// The packed texts are made by `npm run texts` from the source, the data tables
// and texts/; never by hand.
import type { PlovanLocale } from "./locales";
import en from "./packed/en.json";

/** For each namespace one string with all texts, in the order of the keys. */
type PackedTexts = Readonly<Record<"ui" | "data", string>>;

/** English is in the first download; the others arrive right behind it. */
export const packedTexts: Partial<Record<PlovanLocale, PackedTexts>> = { en };

const imports: Record<PlovanLocale, () => Promise<{ default: PackedTexts }>> = {
	en: async () => ({ default: en }),
	fr: () => import("./packed/fr.json"),
	es: () => import("./packed/es.json"),
	zh: () => import("./packed/zh.json"),
	"zh-Hant": () => import("./packed/zh-Hant.json"),
	ja: () => import("./packed/ja.json"),
	ko: () => import("./packed/ko.json"),
	de: () => import("./packed/de.json"),
	id: () => import("./packed/id.json"),
	it: () => import("./packed/it.json"),
	"pt-BR": () => import("./packed/pt-BR.json"),
	ru: () => import("./packed/ru.json"),
	hi: () => import("./packed/hi.json"),
	vi: () => import("./packed/vi.json"),
};

export async function loadPackedTexts(locale: PlovanLocale): Promise<void> {
	packedTexts[locale] ??= (await imports[locale]()).default;
}
