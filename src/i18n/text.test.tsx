/*
 * Checks the i18n entry point as a whole: lookup and its fallbacks, plural forms, device tags,
 * rich text, keys and records with unknown ids. Most lookup tests write a few texts straight into
 * the shared catalogs, switch the language and read. Both are module state, so the hook after each
 * test puts them back.
 */
import { renderToStaticMarkup } from "react-dom/server";
import { afterEach, describe, expect, it, vi } from "vitest";
import { QuestId } from "#/data/ids";
import {
	formatPlovanBirthday,
	getPlantDisplay,
	getPreferenceText,
	getQuestDisplay,
	getSkillDisplay,
	getSpeciesName,
	getVividRarityName,
	joinPlovanSentences,
	PlovanRichText,
	plovanI18n,
	plovanLocales,
	plovanMessage,
	plovanPlural,
	plovanResources,
	plovanText,
	plovanTextKey,
	plovanTextList,
	quotePlovanSpeech,
	resolvePlovanLocale,
} from ".";
import { pluralCategory } from "./plurals";

/** Writes texts into the catalogs for one test. */
const written: (() => void)[] = [];
/**
 * Undoing takes two steps: the written keys are deleted, which removes the new ones, then the copy
 * brings back those that were there before. Undos run oldest first, so each test writes to a
 * locale at most once.
 */
function write(locale: (typeof plovanLocales)[number], texts: object) {
	const { ui } = plovanResources[locale];
	const before = { ...ui };
	Object.assign(ui, texts);
	written.push(() => {
		for (const key of Object.keys(texts)) delete ui[key];
		Object.assign(ui, before);
	});
}

afterEach(async () => {
	for (const undo of written.splice(0)) undo();
	await plovanI18n.changeLanguage("en");
});

describe("a text", () => {
	it("comes from the nearest catalog that has it, else from the call", async () => {
		write("en", { greeting: "Hello", empty: "" });
		write("zh", { greeting: "你好" });
		write("fr", { greeting: "" });
		const seen: string[] = [];
		for (const locale of ["zh-Hant", "ja", "fr"] as const) {
			await plovanI18n.changeLanguage(locale);
			seen.push(plovanText("ui:greeting", "Default"));
		}
		// `zh-Hant` falls back to `zh` before English, `ja` goes straight to English, and the
		// empty French text counts as missing.
		expect(seen).toEqual(["你好", "Hello", "Hello"]);
		expect(plovanText("ui:empty", "Default")).toBe("Default");
		// Plain objects inherit `toString`; such a name must not pass for a text.
		expect(plovanText("ui:toString", "Default")).toBe("Default");
	});

	it("puts values in once, numbers in the language's own form", async () => {
		const text = (values: object) =>
			plovanText("ui:none", "{{name}} has {{amount}}", { ...values });
		expect(text({ name: "{{amount}}", amount: 1000 })).toBe(
			"{{amount}} has 1,000",
		);
		// A value that is present but undefined fills in as nothing, while a name that wasn't
		// given leaves its placeholder standing.
		expect(text({ name: undefined })).toBe(" has {{amount}}");
		await plovanI18n.changeLanguage("de");
		// `$&` would insert the match if it were a replacement string; a replacer function's
		// result goes in literally.
		expect(text({ name: "$&", amount: 1000.5 })).toBe("$& has 1.000,5");
	});

	it("is joined and quoted as its language does", async () => {
		const seen: string[] = [];
		for (const locale of ["en", "ja", "zh-Hant", "fr"] as const) {
			await plovanI18n.changeLanguage(locale);
			seen.push(quotePlovanSpeech(joinPlovanSentences("A.", "B.")));
		}
		expect(seen).toEqual(['"A. B."', "「A.B.」", "“A.B.”", "« A. B. »"]);
	});

	it("takes the plural form of the language it is found in", async () => {
		write("ru", { day_one: "день", day_few: "дня", day_many: "дней" });
		write("en", { day_one: "day", day_other: "days" });
		const days = (count: number) =>
			plovanPlural("ui:day", "one default", "other default", count);
		await plovanI18n.changeLanguage("ru");
		// In Russian 21 counts like 1, but 11 does not.
		expect([1, 3, 11, 21].map(days)).toEqual(["день", "дня", "дней", "день"]);
		await plovanI18n.changeLanguage("fr");
		// The texts are found in English, so English rules choose the form: 0 gives "days",
		// although French treats 0 as singular.
		expect([0, 1, 2].map(days)).toEqual(["days", "day", "days"]);
		expect(plovanPlural("ui:none", "one", "other", 1.5)).toBe("other");
	});

	it("follows the language in a list made before the switch", async () => {
		write("fr", { line: "Bonjour" });
		const lines = plovanTextList([
			plovanMessage("ui:line", "Hello"),
			() => plovanText("ui:line", "Hello"),
		]);
		// Spreading copies the texts of this moment; `lines` itself still has its getters for the
		// second read.
		expect([...lines]).toEqual(["Hello", "Hello"]);
		await plovanI18n.changeLanguage("fr");
		expect(lines.map((line) => line)).toEqual(["Bonjour", "Bonjour"]);
	});
});

it("counts like the standard plural rules in every language", () => {
	const counts = [0, 0.5, 1, 1.5, 2, 4, 5, 11, 12, 14, 21, 22, 25, 100, 101];
	// Teens and their hundreds are exceptions in Slavic languages, and whole millions have a
	// category of their own in some Romance ones.
	counts.push(111, 112, 1000, 1e6, 1e6 + 1, 1.5e6, 2e6);
	for (const locale of plovanLocales) {
		const standard = new Intl.PluralRules(locale);
		expect(counts.map((count) => pluralCategory(locale, count))).toEqual(
			counts.map((count) => standard.select(count)),
		);
	}
});

// A script outranks a region, as in `zh-Hant-CN`. Underscores, the old code `in` for Indonesian
// and extensions are understood, and an unusable tag is skipped in favour of the next.
it.each([
	["zh-TW", "zh-Hant"],
	["zh-Hant-CN", "zh-Hant"],
	["zh-Hans-TW", "zh"],
	["zh", "zh"],
	["pt-PT", "pt-BR"],
	["en_US", "en"],
	["in-ID", "id"],
	["hi-Latn-IN", "hi"],
	["de-DE-u-co-phonebk", "de"],
	["sv-SE de-AT", "de"],
	["not_a_tag_at_all! vi", "vi"],
	["sv-SE", "en"],
])("speaks to a device set to %s in %s", (tags, locale) => {
	expect(resolvePlovanLocale(tags.split(" "))).toBe(locale);
});

it("knows the device's language where the engine can't tidy its tags", () => {
	const getCanonicalLocales = { value: undefined };
	vi.stubGlobal("Intl", Object.create(Intl, { getCanonicalLocales }));
	const devices = ["in_ID", "zh_TW", "sv", "de-AT"];
	const spoken = devices.map((tag) => resolvePlovanLocale([tag]));
	vi.unstubAllGlobals();
	expect(spoken).toEqual(["id", "zh-Hant", "en", "de"]);
});

describe("a rich text", () => {
	const draw = (element: React.ReactElement) => renderToStaticMarkup(element);

	it("shows hostile values as they were typed", () => {
		const name = "<0>{{count}}</0> &amp; <b>";
		const markup = draw(
			<PlovanRichText
				i18nKey="none"
				defaults={"{{name}} has\n<0>{{count}} points</0><1/>"}
				count={5}
				values={{ name }}
				components={[<em key="0" />, <hr key="1" />]}
			/>,
		);
		// The name's own tag and `{{count}}` stay as text, and its `&amp;` is escaped once more.
		// Only the tag in `defaults` becomes an element.
		const typed = "&lt;0&gt;{{count}}&lt;/0&gt; &amp;amp; &lt;b&gt;";
		expect(markup).toBe(`${typed} has\n<em>5 points</em><hr/>`);
	});

	it("puts elements where the translation has their number", async () => {
		// The Japanese text reverses the order; the numbers, not the positions, pick the elements.
		write("ja", { price: "<1/><0>で解除</0>" });
		await plovanI18n.changeLanguage("ja");
		const markup = draw(
			<PlovanRichText
				i18nKey="price"
				defaults="<0>Unlock for </0><1/>"
				components={[<em key="0" />, <hr key="1" />]}
			/>,
		);
		expect(markup).toBe("<hr/><em>で解除</em>");
	});
});

// A key has up to five lowercase words and ten hex digits of the SHA-256 hash. Placeholders give
// no words, but the hash covers the whole text, including a leading line break.
it.each([
	["Continue.", "continue_f3daf29418"],
	[
		"{{value1}}'s primary element is {{value3}}.",
		"s_primary_element_is_a504f4af41",
	],
	["Use 3–15 letters and numbers", "use_3_15_letters_and_fa3d163706"],
	["Grow your plant <0/>", "grow_your_plant_0_d2b78064b1"],
	["\n{{value1}} remaining", "remaining_018f5b59aa"],
])("makes the key of %j", (english, key) => {
	expect(plovanTextKey(english)).toBe(key);
});

it("names a record of a newer version a mystery", () => {
	expect(getSpeciesName(2)).toBe("Sad");
	expect(getQuestDisplay({ id: QuestId.catchPet }).description).toBe(
		"Befriend a new Nimbrel",
	);
	expect(getSpeciesName(999)).toBe("Mystery Nimbrel");
	expect(getPreferenceText(999)).toBe("doing nothing.");
	expect(getVividRarityName(0)).toBe("Rare");
	// The given English description is replaced too, not just the name.
	expect(getSkillDisplay({ id: 999, description: "English" })).toEqual({
		id: 999,
		name: "Mystery move",
		description: "Update Nimbrel Plovan to use this move.",
	});
	const toProgressString = () => "";
	const plant = getPlantDisplay({ id: 1, toProgressString });
	// The record's own function returns an empty string, so this text comes from the display.
	expect(plant.toProgressString?.(1000)).toMatch(/^1,000\//);
});

// Only a real day of a known English month is shortened, leap day included; anything else is shown
// as stored.
it.each([
	["February 29", "Feb 29"],
	["February 30", "February 30"],
	["May 0", "May 0"],
	["May 1.5", "May 1.5"],
	["Mai 4", "Mai 4"],
])("shows the birthday %s as %s", (stored, shown) => {
	expect(formatPlovanBirthday(stored)).toBe(shown);
});
