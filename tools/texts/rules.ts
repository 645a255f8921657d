/*
 * Holds the rules a translated text is checked by, as data: each Rule pairs a test with the words
 * that tell its fault. Small factories build many of them, either by comparing what a pattern
 * finds in both languages or by forbidding a pattern. The lists are split by reach: rules for all
 * texts, for account texts and for each language, with the rule about copied English kept apart.
 */
import type { PlovanLocale } from "../../src/i18n/locales";

/** A translated text beside the English text it stands for. */
export interface CheckedText {
	/** With its namespace. */
	key: string;
	text: string;
	english: string;
}

interface Rule {
	says: string;
	isBroken(checked: CheckedText): boolean;
}

/**
 * Sorting takes the order out of the comparison: "{{b}} et {{a}}" and "{{a}} and {{b}}" both give
 * "{{a}},{{b}}". Without a find the result is empty.
 */
const all = (text: string, pattern: RegExp) =>
	(text.match(pattern) ?? []).sort().join();

/** As often as in English, in any order. */
const sameAsEnglish = (says: string, pattern: RegExp): Rule => ({
	says,
	isBroken: ({ text, english }) => all(text, pattern) !== all(english, pattern),
});

/** A pattern that no text of the language holds. */
const never = (says: string, pattern: RegExp): Rule => ({
	says,
	// Patterns given here must not have the g flag: test would then go on from the last find, and
	// the next text could pass wrongly.
	isBroken: ({ text }) => pattern.test(text),
});

export const inAccountTexts = ({ key }: CheckedText) =>
	key.startsWith("identity:");
const exceptInAccountTexts = (rule: Rule): Rule => ({
	says: rule.says,
	isBroken: (checked) => !inAccountTexts(checked) && rule.isBroken(checked),
});

const placeholder = /\{\{\w+\}\}/g;
const tag = /<\/?\d+>|<\d+\/>/g;

function hasLooseTags(text: string) {
	// Takes out pairs that hold no other tag, then the self-closing ones; what still looks like a
	// tag is loose. With tag 0 closed before it is opened, both halves stay. It is one pass, so a
	// pair around another tag counts as loose, too.
	const rest = text
		.replace(/<(\d+)>((?!<\/?\d)[\s\S])*<\/\1>/g, "")
		.replace(/<\d+\/>/g, "");
	return /<\/?\d/.test(rest);
}

export const rulesOfAll: Rule[] = [
	never("is empty", /^\s*$/),
	{
		says: "isn't in normal form NFC",
		isBroken: ({ text }) => text !== text.normalize("NFC"),
	},
	sameAsEnglish("has other placeholders than English", placeholder),
	{
		says: "has a brace outside a placeholder",
		isBroken: ({ text }) => /[{}]/.test(text.replace(placeholder, "")),
	},
	sameAsEnglish("has other tags than English", tag),
	{ says: "has a loose tag", isBroken: ({ text }) => hasLooseTags(text) },
	{
		says: "has other markup",
		isBroken: ({ text, english }) =>
			/<[a-z/!]/i.test(text.replace(tag, "")) &&
			!/<[a-z/!]/i.test(english.replace(tag, "")),
	},
	never("has a character entity", /&#?\w+;/),
	never("has a backtick, which parts the packed texts", /`/),
	sameAsEnglish("has other line breaks than English", /\n/g),
	sameAsEnglish("has other tabs than English", /\t/g),
	sameAsEnglish("begins or ends with other blanks than English", /^\s+|\s+$/g),
	sameAsEnglish("has other emoji than English", /\p{Extended_Pictographic}/gu),
	{
		says: "doesn't end in exactly one mark, which gets cut off in a sentence",
		// insideSentence in joined.ts cuts the last character of these texts, so two marks or none
		// would show there. "gern." passes, "gern" and "gern!!" don't.
		isBroken: ({ key, text }) =>
			/^data:(preferences|miscPreferences)\./.test(key) &&
			!/[^.。।!?！？…][.。।!?！？…]$/.test(text),
	},
];

/** Names may stay as they are in English, but no name has five words. */
export const copiedEnglish: Rule = {
	says: "is the English text",
	// Counts the words that begin with a letter once the placeholders are gone: "It is all fine
	// now" has five and is a fault, while a copied text of four passes.
	isBroken: ({ text, english }) =>
		text === english &&
		(text.replace(placeholder, "").match(/(^|\s)\p{L}/gu) ?? []).length >= 5,
};

export const rulesOfAccountTexts: Rule[] = [
	sameAsEnglish("names another account than English", /Nimbrel( ID)?|Apple/g),
	{
		says: "has a final mark where English has none, or none where it has one",
		isBroken: ({ text, english }) =>
			/[.?。？।]$/.test(text) !== /[.?]$/.test(english),
	},
	{
		says: "differs from English, though it only lists what is allowed",
		// One character and an en dash at the start mark a range: "4–15" must stay as it is, so
		// "4-15" is a fault.
		isBroken: ({ text, english }) => /^\S–/.test(english) && text !== english,
	},
];

/** Three full stops and the one character, each as often as in English. */
const ellipsisAsEnglish = sameAsEnglish(
	"has another ellipsis than English",
	/\.{3}|…/g,
);
const noApostrophe = never("has an apostrophe", /['’]/);
const noQuotes = never("has quotation marks", /["“”„«»「」]/);

const han = "\\p{Script=Han}";
const japanese = `[${han}\\p{Script=Hiragana}\\p{Script=Katakana}ー。、！？]`;

/**
 * Only marks that touch a Chinese character count, so the colon in "5:00" passes. In the ellipsis
 * pattern an odd run of … is the fault: one or three break it, two or four don't.
 */
const chinese: Rule[] = [
	never(
		"has a mark that isn't full-width",
		new RegExp(`${han}[,.!?:;()]|[,!?:;()]${han}`, "u"),
	),
	never("has an ellipsis that isn't ……", /\.{3}|(?<!…)(……)*…(?!…)/),
	never(
		"has a blank beside a Chinese character",
		new RegExp(`${han} +[\\w{${han}]|[\\w}] +${han}`, "u"),
	),
];

/**
 * The type wants an entry for each locale, so a new locale can't be left out; en has an empty
 * list. In the French rule about the blank, a colon after a digit passes, as in "5:00", but "10%"
 * is caught by the second branch. In " ?!" the second mark needs no blank of its own.
 */
export const rulesOfLanguage: Record<PlovanLocale, Rule[]> = {
	en: [],
	fr: [
		never(
			"lacks the blank before ! ? : or %",
			/[^\s!?\d](?=[!?:%])(?!:\/\/)|\d[!?%]/,
		),
		never("has a no-break space", /[\u00a0\u202f]/),
		never("lacks a blank inside « »", /«\S|\S»/),
		never("has quotation marks other than « »", /["“”„]/),
		never("mixes ' and ’", /'.*’|’.*'/s),
		{
			says: "has ... in place of …",
			isBroken: ({ key, text }) =>
				key.startsWith("data:") && text.includes("..."),
		},
	],
	es: [
		{
			says: "has a ! without its ¡",
			// all joins its finds with commas, so n finds of one character give a length of 2n -
			// 1, and none gives 0. Equal lengths therefore mean equal counts.
			isBroken: ({ text }) => all(text, /!/g).length !== all(text, /¡/g).length,
		},
		{
			says: "has a ? without its ¿",
			isBroken: ({ text }) =>
				all(text, /\?/g).length !== all(text, /¿/g).length &&
				!/¿[^?]*:$/.test(text),
		},
		noQuotes,
		noApostrophe,
		ellipsisAsEnglish,
	],
	zh: chinese,
	"zh-Hant": chinese,
	ja: [
		never(
			"has a mark that isn't full-width",
			new RegExp(`${japanese}[,.!?:()]`, "u"),
		),
		never("has an ellipsis that isn't one …", /\.{3}|……/),
		never(
			"has a blank between words",
			new RegExp(`${japanese} +${japanese}`, "u"),
		),
	],
	ko: [
		never("has a full-width mark", /[。、，！？：（）]/),
		never("has an ellipsis that isn't one …", /\.{3}|……/),
		noQuotes,
		never(
			"has a particle that depends on the sound of the value before it",
			/\}\}(은|는|이|가|을|를|와|과|으로|로|아|야|이야|예요|이에요)(?![\p{L}])/u,
		),
	],
	de: [
		never("lacks the blank before … or %", /\S[…%]/),
		never("has ... in place of …", /\.{3}/),
		never("has a straight quote or apostrophe", /["']/),
		never(
			"says Sie to the player",
			/(?<![.!?…:\n] )(?<!^|[\n„])\b(Sie|Ihnen|Ihr(e[mnrs]?)?)\b/,
		),
	],
	id: [
		never("has a letter with a diacritic", /[^\P{L}A-Za-z]/u),
		exceptInAccountTexts(never("has a dash", /[–—]/)),
		noQuotes,
		noApostrophe,
		never("says Anda to the player", /\banda\b/i),
		ellipsisAsEnglish,
	],
	it: [
		exceptInAccountTexts(never("has a typographic apostrophe", /’/)),
		never("has an &", /&/),
		never("has a blank before a mark", / (?!:\))[!?:;,]/),
		never("has E' in place of È", /\bE['’](?!\w)/),
		ellipsisAsEnglish,
	],
	"pt-BR": [
		noApostrophe,
		noQuotes,
		exceptInAccountTexts(never("has a dash", /[–—]/)),
		never("has an &", /&/),
		never(
			"says tu to the player",
			/(?<!\p{L})(tu|te|lhe|lhes|teu|tua|contigo)(?!\p{L})/iu,
		),
		ellipsisAsEnglish,
	],
	ru: [
		never(
			"has е in place of ё",
			/(?<!\p{L})(еще|ее|нее|мое|твое|свое|ребенок|твоем|своем|моем|пришел|нашел|ушел|вперед|черный|зеленый|желтый|теплый|причем|полет|счет|зовет|идет|дает|придет|найдет|вернется)(?!\p{L})/iu,
		),
		noApostrophe,
		ellipsisAsEnglish,
	],
	hi: [
		never(
			"ends a sentence with a full stop",
			/\p{Script=Devanagari}\.(?!\.)(\s|$)/u,
		),
		never("has Devanagari digits", /[०-९]/),
		noApostrophe,
		{
			says: "has placeholders or tags in another order than English",
			// Compares the finds unsorted: sameAsEnglish would let "{{b}} {{a}}" pass for "{{a}}
			// {{b}}", but this doesn't.
			isBroken: ({ text, english }) => {
				const sequence = (of: string) =>
					(of.match(/\{\{\w+\}\}|<[^>]+>/g) ?? []).join();
				return sequence(text) !== sequence(english);
			},
		},
		ellipsisAsEnglish,
	],
	vi: [
		// An emoji carries a mark of its own.
		never("has a combining mark", /(?!\ufe0f)\p{M}/u),
		noApostrophe,
		{
			says: "closes with another mark than English",
			isBroken: ({ text, english }) =>
				all(text, /[.!?:…]+$/) !== all(english, /[.!?:…]+$/),
		},
		ellipsisAsEnglish,
	],
};
