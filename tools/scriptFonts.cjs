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

/** Where each language finds the letters that the game's typefaces lack. */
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
};

/** The typefaces ask for weight 400, but are drawn as dark as this. */
const WEIGHT = 'font-weight: 400; font-variation-settings: "wght" 650;';

/** Latin letters, marks and emoji stay with the fonts that have them already. */
function isEastAsian(range) {
	const first = Number.parseInt(range.slice(2), 16);
	return (
		(first >= 0x1100 && first < 0x1200) ||
		(first >= 0x2e80 && first < 0xfe00) ||
		(first >= 0xff00 && first < 0xfff0) ||
		first >= 0x20000
	);
}

const onlyEastAsian = (face) =>
	face.replace(/(?<=unicode-range: )[^;]+/, (ranges) =>
		ranges.split(",").filter(isEastAsian).join(),
	);

/**
 * Phones know every script; a computer may not. The browser build offers a list
 * of font faces for each language, cut into small files of which a browser
 * fetches only those whose letters a page shows.
 */
module.exports = function offerScriptFonts(folder) {
	mkdirSync(`${folder}/files`, { recursive: true });
	for (const [language, { font, parts, cut }] of Object.entries(sources)) {
		const home = `${__dirname}/../node_modules/@fontsource-variable/${font}`;
		const faces = readFileSync(`${home}/index.css`, "utf8")
			.split(/(?=\/\* )/)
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
