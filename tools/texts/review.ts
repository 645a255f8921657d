import type { EnglishTexts } from "./english";
import { joinedTexts } from "./joined";

const oneLine = (text: string) => text.replaceAll("\n", "\\n");

type TextOf = (key: string) => string | undefined;

function joinedLines(english: EnglishTexts, textOf: TextOf): string[] {
	const lines: string[] = [];
	let last = "";
	for (const { key, english: source, text } of joinedTexts(english, textOf)) {
		if (key !== last) lines.push("", `# ${key}`);
		last = key;
		lines.push(oneLine(`${source}  →  ${text}`));
	}
	return lines;
}

/** The same English in different words, each with the places that show it. */
function twiceLines(english: EnglishTexts, textOf: TextOf): string[] {
	const byEnglish = new Map<string, Map<string, string[]>>();
	for (const [key, { english: source, uses }] of english) {
		const text = textOf(key);
		if (text === undefined || key.endsWith("_one")) continue;
		// A capital makes no other text.
		const texts = byEnglish.get(source.toLowerCase()) ?? new Map();
		byEnglish.set(source.toLowerCase(), texts);
		const places = uses.map(({ place }) => place).join(", ");
		const line = `${text}  ←  "${source}" ${key} (${places})`;
		const same = text.toLowerCase();
		texts.set(same, [...(texts.get(same) ?? []), oneLine(line)]);
	}
	return [...byEnglish]
		.filter(([, texts]) => texts.size > 1)
		.flatMap(([source, texts]) => [
			"",
			`# ${oneLine(source)}`,
			...[...texts.values()].flat(),
		]);
}

/** One key for one or two words: they may mean different things where they stand. */
function sharedLines(english: EnglishTexts, textOf: TextOf): string[] {
	return [...english].flatMap(([key, { english: source, uses }]) => {
		const places = uses.map(({ place }) => place.replace(/^src\//, ""));
		const parts = new Set(
			places.map((place) => place.split("/").slice(0, 3).join("/")),
		);
		const isShort =
			source
				.replace(/\{\{\w+\}\}/g, "")
				.trim()
				.split(" ").length < 3;
		return isShort && parts.size > 1
			? [`${source}  →  ${textOf(key)}  ←  ${key} (${places.join(", ")})`]
			: [];
	});
}

/**
 * What to read a second time in a language: `joined` has the texts with other
 * texts put into them, `twice` an English text with several translations, and
 * `shared` the words that several parts of the game share.
 */
export function reviewOf(
	english: EnglishTexts,
	texts: ReadonlyMap<string, string>,
) {
	const textOf: TextOf = (key) =>
		texts.get(key) ?? texts.get(key.replace(/_one$/, "_other"));
	return {
		joined: joinedLines(english, textOf),
		twice: twiceLines(english, textOf),
		shared: sharedLines(english, textOf),
	};
}
