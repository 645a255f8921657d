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

const withoutAccents = (text: string) =>
	text
		.normalize("NFD")
		.replace(/[\u0300-\u036f]/g, "")
		.normalize("NFC")
		.replaceAll("đ", "d")
		.replaceAll("ß", "ss")
		.replaceAll("œ", "oe");

/** Only what a text says, however it was typed. The lists' own words go through it too. */
export function fold(text: string, keepsAccents = false): string {
	const lower = text.normalize("NFKC").toLowerCase();
	return (
		(keepsAccents ? lower : withoutAccents(lower))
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
			// "diiie", "mourrir"
			.replace(/([\p{Script=Latin}\p{Script=Cyrillic}])\1+/gu, "$1")
			.replace(/(.)\1{2,}/gu, "$1")
			.trim()
	);
}

export const simplify = Converter({ from: "tw", to: "cn" });

/** The forms in which the languages' lists read a message. Words stand between blanks. */
interface Heard {
	words: string;
	/** Vietnamese words differ in nothing but their accents. */
	accented: string;
	/** Japanese and Korean without blanks. */
	dense: string;
	/** Chinese, which has one list for both scripts. */
	simplified: string;
}

export function hear(text: string): Heard {
	const words = fold(text);
	const dense = words.replaceAll(" ", "");
	return {
		words: ` ${words} `,
		accented: ` ${fold(text, true)} `,
		dense,
		simplified: simplify(dense),
	};
}
