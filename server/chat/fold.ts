import { Converter } from "opencc-js/t2cn";

const letterOfSign: Record<string, string> = {
	"0": "o",
	"1": "i",
	"3": "e",
	"4": "a",
	"5": "s",
	"7": "t",
	"@": "a",
	$: "s",
	"!": "i",
	"*": "",
};

/** A text's words between single blanks, without capitals, signs and disguises. */
export const plain = (text: string) =>
	text
		.normalize("NFKC")
		.toLowerCase()
		// Hindi's dot under a letter is often left out, and its two signs above are mixed up.
		.replace(/\u093c|\ufe0f|[\u200b-\u200f]/g, "")
		.replaceAll("\u0901", "\u0902")
		// "s u i c i d e"
		.replace(/(?<!\S)\p{L}(?: \p{L}){3,}(?!\S)/gu, (letters) =>
			letters.replaceAll(" ", ""),
		)
		// "k1ll", "s*icide"
		.replace(
			/(?<=[a-z])[013457@$!*]+(?=[a-z])/g,
			([sign = ""]) => letterOfSign[sign] ?? "",
		)
		// "don't", "i'm" and "geht's" are one word; "j'ai" and "l'ho" are two.
		.replace(/(?<=n)['’‘`´](?=t\b)|['’‘`´](?=(?:m|ve|re|ll|s|d)\b)/g, "")
		.replace(/[^\p{L}\p{M}\p{N}]+/gu, " ")
		.trim();

export const withoutAccents = (text: string) =>
	text
		.normalize("NFD")
		.replace(/[\u0300-\u036f]/g, "")
		.normalize("NFC")
		.replaceAll("đ", "d")
		.replaceAll("ß", "ss")
		.replaceAll("œ", "oe");

/** Plain words without doubled letters: "diiie", "mourrir". */
export const squeeze = (words: string) =>
	words
		.replace(/([\p{Script=Latin}\p{Script=Cyrillic}])\1+/gu, "$1")
		.replace(/(.)\1{2,}/gu, "$1");

/** The same, whether or not somebody types accents. */
export const blur = (words: string) => squeeze(withoutAccents(words));

/** Traditional Chinese in simplified characters. */
export const simplify = Converter({ from: "tw", to: "cn" });
