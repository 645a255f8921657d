import { blur, plain, simplify } from "./fold";

/** Languages that write no blanks, or whose words grow endings that none part. */
const dense =
	/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

/** A power of two, far above the number of pieces. */
export const PIECES = 2 ** 20;

/** Pieces are numbers, since learning from words themselves takes three times as long. */
export function pieceOf(text: string, start = 0, end = text.length) {
	let hash = end - start;
	for (let at = start; at < end; at++) {
		hash = Math.imul(hash ^ text.charCodeAt(at), 0x5bd1e995);
		hash ^= hash >>> 15;
	}
	return hash & (PIECES - 1);
}

function addRuns(pieces: Set<number>, text: string, length: number) {
	for (let end = length; end <= text.length; end++) {
		pieces.add(pieceOf(text, end - length, end));
	}
}

/** Stands for the letters of a word without their order, which typing fingers mix up: "wnat", "dei", "kil". */
export function jumble(word: string) {
	let sum = 0;
	for (let at = 0; at < word.length; at++) {
		if (word.indexOf(word.charAt(at)) === at) sum += pieceOf(word, at, at + 1);
	}
	return `#${sum}`;
}

/** A text as the ear takes it. Both Chinese scripts are heard alike. */
export const wordsOf = (text: string) =>
	plain(/\p{Script=Han}/u.test(text) ? simplify(text) : text);

/**
 * What words are known by, whatever their language: each word, each pair of words, and
 * all fours of letters, which stay alike when a word is bent or misspelt. In a dense
 * script, one to three letters take their place.
 */
export function piecesOf(words: string): number[] {
	const pieces = new Set<number>();
	if (dense.test(words)) {
		const letters = `<${blur(words).replaceAll(" ", "")}>`;
		for (const length of [1, 2, 3]) addRuns(pieces, letters, length);
	} else {
		let before = "";
		for (const word of [...blur(words).split(" "), ""]) {
			pieces.add(pieceOf(jumble(word)));
			pieces.add(pieceOf(`${before} ${word}`));
			addRuns(pieces, ` ${word} `, 4);
			before = word;
		}
	}
	return [...pieces];
}

/** Smileys, emoji, and the marks that tell how a thing is said. */
const signs =
	/\p{Extended_Pictographic}|[:;=]-?[()DPp3]|<3|\^\^|ㅠ|ㅋ|ㅎ|!!|！！|[!?！？…]|\.\.|\p{Lu}{3}/gu;

/** What a text says beside its words. */
export const signsOf = (text: string) => [
	...new Set(
		(text.match(signs) ?? []).map((sign) =>
			pieceOf(/\p{Lu}{3}/u.test(sign) ? "loud" : sign.normalize("NFKC")),
		),
	),
];
