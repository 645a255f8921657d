const {
	cpSync,
	existsSync,
	mkdirSync,
	readFileSync,
	writeFileSync,
} = require("node:fs");

const onlyDigitsOfLatin = (face) =>
	face.includes("latin")
		? face.replace(/(?<=unicode-range: )[^;]+/, "U+0030-0039")
		: face;

const codePoint = (range) => Number.parseInt(range.slice(2), 16);

const onlyRanges = (face, isWanted) =>
	face.replace(/(?<=unicode-range: )[^;]+/, (ranges) =>
		ranges.split(",").filter(isWanted).join(),
	);

/** A system's own emoji come first. Digits and signs stay with the letters. */
const emojiThatAreMissing = (face) =>
	onlyRanges(
		face.replace(
			/src: (.*?);/,
			`src: ${[
				"Apple Color Emoji",
				"Segoe UI Emoji",
				"Noto Color Emoji",
				"Samsung Color Emoji",
				"Twemoji Mozilla",
			]
				.map((name) => `local("${name}")`)
				.join(", ")}, $1;`,
		),
		(range) => codePoint(range) === 0x200d || codePoint(range) >= 0x2300,
	);

/** Where each language finds the letters that the game's typefaces lack, and all of them emoji. */
const sources = {
	zh: { font: "noto-sans-sc" },
	"zh-Hant": { font: "noto-sans-tc" },
	ja: { font: "noto-sans-jp" },
	ko: { font: "noto-sans-kr" },
	hi: { font: "noto-sans", parts: /devanagari/ },
	// Among Cyrillic letters the game's own low 0 and 3 read as "о" and "з".
	ru: {
		font: "noto-sans",
		parts: /cyrillic|latin-wght/,
		cut: onlyDigitsOfLatin,
	},
	// Whole words from one typeface, though the game's own has the plain letters.
	vi: { font: "noto-sans", parts: /vietnamese|latin/ },
	// Not Fontsource's: Chromium draws nothing of its SVG glyphs.
	emoji: {
		maker: "@infolektuell",
		font: "noto-color-emoji",
		parts: /./,
		cut: emojiThatAreMissing,
	},
};

/** The typefaces ask for weight 400, but are drawn as dark as this. */
const WEIGHT = 'font-weight: 400; font-variation-settings: "wght" 650;';

/** Latin letters, marks and emoji stay with the fonts that have them already. */
const onlyEastAsian = (face) =>
	onlyRanges(face, (range) => {
		const first = codePoint(range);
		return (
			(first >= 0x1100 && first < 0x1200) ||
			(first >= 0x2e80 && first < 0xfe00) ||
			(first >= 0xff00 && first < 0xfff0) ||
			first >= 0x20000
		);
	});

/**
 * Phones know every script; a computer may not. The browser build offers a list
 * of font faces for each language, cut into small files of which a browser
 * fetches only those whose letters a page shows.
 */
module.exports = function offerScriptFonts(folder) {
	mkdirSync(`${folder}/files`, { recursive: true });
	for (const [language, source] of Object.entries(sources)) {
		const { maker = "@fontsource-variable", font, parts, cut } = source;
		const home = `${__dirname}/../node_modules/${maker}/${font}`;
		const faces = readFileSync(`${home}/index.css`, "utf8")
			.split(/(?<=\}\s*)(?=\/\* |@font-face)/)
			.filter((face) => (parts ?? /\[\d+\]/).test(face))
			.map((face) =>
				face
					.replace(/\/\*.*\*\//, "")
					.replace(/font-family: .*;/, "font-family: FAMILY;")
					.replace("font-weight: 100 900;", WEIGHT)
					.replace("url(./", "url(/fonts/")
					.replace(/\s+/g, " "),
			)
			.map((face) => (parts ? (cut?.(face) ?? face) : onlyEastAsian(face)))
			.filter((face) => !face.includes("unicode-range: ;"));
		for (const [, file] of faces.join("").matchAll(/files\/(.+?)\)/g)) {
			cpSync(`${home}/files/${file}`, `${folder}/files/${file}`, {
				force: false,
			});
		}
		// Another build may be copying the list: it is written only if it changes.
		const [list, text] = [`${folder}/${language}.css`, faces.join("\n")];
		if (!existsSync(list) || readFileSync(list, "utf8") !== text) {
			writeFileSync(list, text);
		}
	}
};
