import type { PlovanLocale } from "./locales";

type PluralCategory = "one" | "few" | "many" | "other";

type PluralRule = (count: number) => PluralCategory;

const onlyOther: PluralRule = () => "other";
const oneIsOne: PluralRule = (count) => (count === 1 ? "one" : "other");

// Languages that say "un million de …" give whole millions a form of their own.
const isWholeMillions = (count: number) =>
	count !== 0 && count % 1_000_000 === 0;
const romance =
	(isOne: (count: number) => boolean): PluralRule =>
	(count) =>
		isOne(count) ? "one" : isWholeMillions(count) ? "many" : "other";

const russian: PluralRule = (count) => {
	if (!Number.isInteger(count)) return "other";
	const last = count % 10;
	const isTeen = Math.floor((count % 100) / 10) === 1;
	if (last === 1 && !isTeen) return "one";
	return last >= 2 && last <= 4 && !isTeen ? "few" : "many";
};

// Some phones' engines have no plural rules, so the app brings its own.
const rules: Record<PlovanLocale, PluralRule> = {
	en: oneIsOne,
	fr: romance((count) => count < 2),
	es: romance((count) => count === 1),
	zh: onlyOther,
	"zh-Hant": onlyOther,
	ja: onlyOther,
	ko: onlyOther,
	de: oneIsOne,
	id: onlyOther,
	it: romance((count) => count === 1),
	"pt-BR": romance((count) => count < 2),
	ru: russian,
	hi: (count) => (count <= 1 ? "one" : "other"),
	vi: onlyOther,
};

export function pluralCategory(
	locale: PlovanLocale,
	count: number,
): PluralCategory {
	return rules[locale](Math.abs(count));
}
