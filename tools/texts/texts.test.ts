/*
 * Tests the path of a text from a call in the source to the packed lists and the checks of its
 * translation. Sources are small strings given to readTextCalls, whose uses go through gatherTexts
 * and on to keysOfLocale, readTranslations or misquotes, so those cases cover several steps
 * together. The checks of a wording call faultsOf alone, with a text that must pass beside one
 * that must not.
 */
import { describe, expect, it } from "vitest";
import type { PlovanLocale } from "../../src/i18n/locales";
import { readTextCalls } from "./calls";
import { faultsOf } from "./check";
import { gatherTexts } from "./english";
import { packCatalogs } from "./pack";
import { misquotes } from "./quotes";
import { traditionalConverter } from "./traditional";
import { hashOf, keysOfLocale, readTranslations } from "./translations";

const read = (source: string) =>
	readTextCalls("src/x.tsx", `const show = () => {\n${source}\n}`);

describe("reading the source", () => {
	it("finds the texts of every call form", () => {
		const { uses, faults } = read(`
			plovanText("ui:continue_31fbef1625", "Continue");
			plovanMessage("data:unknown.x", "It's " + "{{name}}", { name: pet.name });
			plovanPlural("ui:duration.day", "{{count}} day", "{{count}} days", n);
			plovanPluralMessage("ui:a.b", "one", "more", n);
			<PlovanRichText i18nKey="a.rich" defaults={"<0>Hi</0>\\n"} components={c} />;
		`);
		expect(faults).toEqual([]);
		// A plural call gives two uses, _one and _other, and the rich text gets the ui namespace
		// that its source leaves out.
		expect(uses.map(({ key, english }) => [key, english])).toEqual([
			["ui:continue_31fbef1625", "Continue"],
			["data:unknown.x", "It's {{name}}"],
			["ui:duration.day_one", "{{count}} day"],
			["ui:duration.day_other", "{{count}} days"],
			["ui:a.b_one", "one"],
			["ui:a.b_other", "more"],
			["ui:a.rich", "<0>Hi</0>\n"],
		]);
		// The value is kept as it is written in the source; joined.ts matches its patterns against
		// that.
		expect(uses[1]?.values).toEqual({ name: "pet.name" });
	});

	it.each([
		["plovanText('ui:a.' + b, 'Text')", "never built at run time"],
		["plovanText('ui:a.b', text)", "no constant"],
		["plovanText('continue_31fbef1625', 'Continue')", "needs its namespace"],
		[
			"plovanText('ui:continue_0000000000', 'Continue')",
			"the key of this text is continue_31fbef1625",
		],
		["plovanText('ui:a.b', 'Hi {{name}}', { nme })", "for {{name}}"],
		[
			"<PlovanRichText i18nKey='a.b' count={2} defaults='Two' />",
			"defaults is plovanPlural",
		],
		[
			"<PlovanRichText i18nKey='a.b' count={2} defaults={plovanPlural('ui:a.b', 'a', 'b', 2, { name })} />",
			"the values belong to the rich text",
		],
		["f(() => plovanText('ui:a', 'A'))", "handed on as a function"],
		["<Text>Enter</Text>", "Enter is shown without a text call"],
		["<>{isDone ? 'Done' : count}</>", "'Done' is shown"],
	])("refuses %s", (source, fault) => {
		const { faults } = read(source);
		// Exactly one, so that a case can't pass by tripping a second rule beside the one it is
		// about.
		expect(faults).toHaveLength(1);
		expect(faults[0]).toContain("src/x.tsx:2 ");
		expect(faults[0]).toContain(fault);
	});

	it.each([
		["const a = plovanText('ui:a', 'A')", "when the module loads"],
		["const a = { get b() { return plovanText('ui:a', 'A') } }", "in a table"],
		["const a = [() => plovanText('ui:a', 'A')]", "in a table"],
		["const a = { b: () => ({ c: plovanText('ui:a', 'A') }) }", "in a table"],
	])("refuses, outside of functions, %s", (source, fault) => {
		expect(readTextCalls("a.ts", source).faults).toEqual([
			expect.stringContaining(fault),
		]);
	});

	// The key is listed in keysOlderThanTheirText, so its hash needn't fit the English given here.
	it("keeps a key whose text was edited after it was made", () => {
		const { faults } = read(
			"plovanText('ui:get_more_messages_06c3cd6499', 'Get {{value1}} more messages', { value1 })",
		);
		expect(faults).toEqual([]);
	});

	it("refuses two English texts under one key", () => {
		const { uses } = read(`
			plovanText("ui:a.b", "One"); plovanText("ui:a.b", "One");
			plovanText("ui:a.b", "Two");
		`);
		// The two equal texts join in one entry, and only "Two" is reported, so the first wording
		// stays.
		const { texts, faults } = gatherTexts(uses, {});
		expect(texts.size).toBe(1);
		expect(faults).toHaveLength(1);
	});
});

it("gives each language its plural forms, and packs them in one order", () => {
	const { uses } = read(`
		plovanPlural("ui:sort.day", "{{count}} day", "{{count}} days", n);
		plovanText("ui:sort.10", "Ten"); plovanText("ui:sort_a", "A");
	`);
	const { texts } = gatherTexts(uses, {});
	const russian = keysOfLocale("ru", texts);
	const forms = ["few", "many", "one", "other"].map((f) => `ui:sort.day_${f}`);
	// Pins the collator's order, in which _ comes before the full stop; a plain sort by character
	// code would put "ui:sort.10" first.
	expect(russian).toEqual(["ui:sort_a", "ui:sort.10", ...forms]);
	expect(keysOfLocale("vi", texts).at(-1)).toBe("ui:sort.day_other");
	// The form after a fraction follows.
	expect(readTranslations("ru", texts, []).missing).toEqual(
		russian.slice(0, -1),
	);

	const packed: Record<string, { ui?: string }> = packCatalogs({
		en: new Map([["ui:b", "B"]]),
		ru: new Map([
			["ui:b_few", "Ф"],
			["ui:b", "Б"],
		]),
	});
	expect(packed.keys?.ui?.split("`")).toEqual(["b", "b_few"]);
	// English has no b_few, yet its empty place stays: without it, any text that followed would
	// shift against the list of keys.
	expect(packed.en?.ui?.split("`")).toEqual(["B", ""]);
	expect(packed.ru?.ui?.split("`")).toEqual(["Б", "Ф"]);
});

it("finds a text that is missing, out of date or left over, and a form the language lacks", () => {
	const { uses } = read(`
		plovanPlural("ui:sort.day", "{{count}} day", "{{count}} days", n);
		plovanText("ui:sort.a", "A"); plovanText("ui:sort.b", "B"); plovanText("ui:sort.c", "C");
	`);
	// An entry is a translation, or a translation with the hash of the English it was made from.
	// The hash of "Once A" doesn't fit "A", so that text counts as missing, while the one for "B"
	// still fits.
	const entries: Record<string, string | [string, string]> = {
		"ui:sort.day_one": "{{count}} ngày",
		"ui:sort.day_other": "{{count}} ngày",
		"ui:sort.a": ["Á", hashOf("Once A")],
		"ui:sort.b": ["Bê", hashOf("B")],
		"ui:sort.d": "Dê",
	};
	const { texts } = gatherTexts(uses, {});
	const found = readTranslations("vi", texts, [{ file: "a.json", entries }]);
	expect([...found.texts.keys()]).toEqual(["ui:sort.b", "ui:sort.day_other"]);
	expect(found.missing).toEqual(["ui:sort.a", "ui:sort.c"]);
	expect(found.unused).toEqual(["ui:sort.d"]);
	// Vietnamese has only the form other, so the entry for _one is a fault and not merely unused.
	expect(found.faults).toEqual([expect.stringContaining("ui:sort.day_one")]);
});

it.each<[PlovanLocale, english: string, good: string, wrong: string]>([
	["fr", "{{a}} and {{b}}", "{{b}} et {{a}}", "{{a}} et {{a}}"],
	["fr", "Hi {{a}}", "Salut {{a}}", "Salut {{ a }}"],
	["fr", "<0>+{{a}}</0> xp", "<0>+{{a}}</0> pts", "<0>+{{a}}<0> pts"],
	["fr", "<0>a</0><1/>", "<1/><0>a</0>", "</0>a<0><1/>"],
	["fr", "a\nb", "c\nd", "c d"],
	["fr", " and", " et", "et"],
	["fr", "Yay 🎉", "Super 🎉", "Super"],
	["fr", "Tom & I", "Tom & moi", "Tom &amp; moi"],
	["fr", "Café", "Le café", "Le cafe\u0301"],
	["fr", "It is all fine now", "Tout va bien", "It is all fine now"],
	["fr", "Really?!", "Vraiment ?!", "Vraiment?!"],
	["fr", "10% at 5:00", "10 % à 5:00", "10% à 5:00"],
	["es", "Hi! Why?", "¡Hola! ¿Por qué?", "¡Hola! Por qué?"],
	["zh", "Hi, {{a}}!", "你好，{{a}}！", "你好, {{a}}!"],
	["zh", "Wait...", "等等……", "等等..."],
	["ja", "Hi!", "こんにちは！", "こんにちは!"],
	["ko", "{{a}} came.", "{{a}}도 왔어요.", "{{a}}가 왔어요."],
	["de", "Wait...", "Warte …", "Warte..."],
	[
		"de",
		"Are you ready? She is.",
		"Bist du so weit? Sie ist es.",
		"Sind Sie so weit? Sie ist es.",
	],
	["id", "Your tree", "Pohonmu", "Pohon Anda"],
	["it", "It is late", "È tardi", "E' tardi"],
	["pt-BR", "I see you", "Vejo você", "Eu te vejo"],
	["ru", "Her tree", "Её дерево", "Ее дерево"],
	["hi", "Tap it.", "टैप करें।", "टैप करें."],
	["de", "Your pet digs.", "Dein Gefährte gräbt.", "Dein Tier gräbt."],
	["vi", "Ready?", "Sẵn sàng chưa?", "Sẵn sàng chưa"],
])("checks in %s what stands for %j", (locale, english, good, wrong) => {
	const key = "ui:a.b";
	expect(faultsOf(locale, { key, english, text: good })).toEqual([]);
	// No fixed number, as one slip can break several rules: "{{ a }}" is both a missing
	// placeholder and a stray brace. In the German case about Sie, the one inside the question is
	// the fault; the one that begins the next sentence passes.
	expect(faultsOf(locale, { key, english, text: wrong })).not.toEqual([]);
});

it.each([
	["What is a Nimbrel ID?", "Что такое Nimbrel ID?", "Что такое Нимбрел ID?"],
	[
		"Apple verification failed.",
		"Проверка Apple не пройдена.",
		"Проверка Apple не пройдена",
	],
	["4–15", "4–15", "4-15"],
])("checks the account text %j", (english, good, wrong) => {
	// The identity namespace makes these account texts. The three wrong ones change a name, drop
	// the final mark and replace the en dash of a range.
	const key = "identity:playerId.length";
	expect(faultsOf("ru", { key, english, text: good })).toEqual([]);
	expect(faultsOf("ru", { key, english, text: wrong })).not.toEqual([]);
});

it.each([
	["Tap Retry to finish.", "Tippe auf „Wiederholen“.", "Tippe auf „Neu“."],
	["It says “Retry”.", "Da steht „Wiederholen“.", "Da steht „Neu“."],
	// This tab is called so in every language.
	["In the Me tab", "Im Tab „Me“", "Im Tab „Ich“"],
	["It says “Retry me”. Retry!", "Da steht „Auch“.", undefined],
])("wants the label's own words in %j", (source, good, wrong) => {
	const { uses } = read(`
		plovanText("ui:me", "Me"); plovanText("ui:retry", "Retry");
		plovanText("ui:quote", ${JSON.stringify(source)});
	`);
	const { texts } = gatherTexts(uses, {});
	// The translation "Ich" is there to be passed over: a label that is the same everywhere is
	// wanted as "Me".
	const faultsIn = (quote: string) =>
		misquotes(
			texts,
			new Map([
				["ui:me", "Ich"],
				["ui:retry", "Wiederholen"],
				["ui:quote", quote],
			]),
		);
	expect(faultsIn(good)).toEqual([]);
	// The last row has no wrong wording: "Retry me" is no label, and the bare "Retry!" follows no
	// verb, so nothing is looked for.
	if (wrong) expect(faultsIn(wrong)).toHaveLength(1);
});

it("keeps a wording that is settled", () => {
	const checked = { key: "ui:battle_heal_hp", english: "+{{hp}} HP" };
	expect(faultsOf("de", { ...checked, text: "+{{hp}} LP" })).toEqual([]);
	// The placeholders agree with the English, so the one fault comes from the settled wording
	// alone.
	expect(faultsOf("de", { ...checked, text: "LP +{{hp}}" })).toHaveLength(1);
});

it("wants one final mark of a preference, which a sentence cuts off", () => {
	const key = "data:preferences.3.text";
	const english = "likes to dig.";
	// One mark, none and two, in this order. Only the first leaves "gräbt gern" once
	// insideSentence has cut its last character.
	const faults = ["gräbt gern.", "gräbt gern", "gräbt gern!!"].map(
		(text) => faultsOf("de", { key, english, text }).length,
	);
	expect(faults).toEqual([0, 1, 1]);
});

it("says in traditional Chinese what Taiwan says, and keeps the rest", () => {
	const convert = traditionalConverter();
	expect(convert("登录{{value1}}账号，支持Nimbrel……{{count}}周")).toBe(
		"登入{{value1}}帳號，支持Nimbrel……{{count}}週",
	);
	// 只 turns into 隻 where it counts things, after a digit or {{count}}, but stays in 只能 and 只有,
	// even right after {{name}}.
	expect(convert("慢慢呼出去，最多只能待5只，{{count}}只，{{name}}只有")).toBe(
		"慢慢呼出去，最多只能待5隻，{{count}}隻，{{name}}只有",
	);
});
