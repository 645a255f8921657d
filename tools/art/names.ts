/**
 * Every item's picture with its name in a language, for translators:
 * `npm run art -- names de`.
 */
import { mkdirSync, readFileSync } from "node:fs";
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { chromium } from "@playwright/test";
import { items } from "../../src/data/items";
import { type PlovanLocale, plovanLocales } from "../../src/i18n/locales";
import { itemImgMap } from "../../src/ui/pictures/itemImages";
import { findChromium } from "../chromium";
import { packTexts } from "../texts/pack";

const PER_SHEET = 60;

const locales = process.argv.slice(2) as PlovanLocale[];
const unknown = locales.filter((locale) => !plovanLocales.includes(locale));
// Checked before the texts are packed and the browser starts, so a mistyped language fails at once
// and leaves nothing half done.
if (locales.length === 0 || unknown.length > 0) {
	throw new Error(`Name languages out of ${plovanLocales.join(" ")}`);
}

const dataUrl = (file: string, type: string) =>
	`data:${type};base64,${readFileSync(file, "base64")}`;
/**
 * The plain family and four for Japanese, Korean and the two Chinese scripts, given as file
 * addresses that the page can link to.
 */
const fonts = ["", "-jp", "-kr", "-sc", "-tc"].map((script) =>
	pathToFileURL(
		resolve(`node_modules/@fontsource-variable/noto-sans${script}/index.css`),
	),
);
const style = `
	body { margin: 8px; width: 1184px; background: #c1dede; display: flex; flex-wrap: wrap; font: 15px system-ui, "Noto Sans Variable", "Noto Sans JP Variable", "Noto Sans KR Variable", "Noto Sans SC Variable", "Noto Sans TC Variable" }
	div { width: 112px; height: 196px; padding: 3px; text-align: center; line-height: 1.15 }
	img { width: 96px; height: 96px; object-fit: contain }
	small { display: block; opacity: 0.6; font-size: 12px }`;

const { english, translations } = await packTexts();
const browser = await chromium.launch({ executablePath: findChromium() });
// From here on an error still closes the browser, which would otherwise be left running.
try {
	const page = await browser.newPage({
		viewport: { width: 1200, height: 900 },
	});
	mkdirSync("build/art", { recursive: true });
	// From a file's page the typefaces beside it may be loaded.
	await page.goto(pathToFileURL(resolve("package.json")).href);
	for (const locale of locales) {
		// The translations are pairs of a code and its texts. A language without an entry leaves
		// this undefined, and each name then falls back to English below.
		const texts = translations.find(([code]) => code === locale)?.[1].texts;
		// With 130 items the starts are 0, 60 and 120, which become sheets 1, 2 and 3; the last
		// holds the remaining 10.
		for (let start = 0; start < items.length; start += PER_SHEET) {
			const cells = items
				.slice(start, start + PER_SHEET)
				.map(({ id, name }) => {
					const key = `data:items.${id}.name`;
					const named = texts?.get(key) ?? english.texts.get(key)?.english;
					// The picture is put into the page itself as base64, so it needs no request of
					// its own.
					const picture = `assets/pictures/${itemImgMap[id]}.webp`;
					return `<div><img src="${dataUrl(picture, "image/webp")}"><br>${named}<small>${id} ${name}</small></div>`;
				});
			// Replaces the former sheet. Waiting for the network to fall idle gives the linked
			// typefaces time to load before the screenshot. The `lang` attribute matters for
			// Chinese and Japanese, which can share a character but draw it differently.
			await page.setContent(
				`${fonts.map((url) => `<link rel="stylesheet" href="${url}">`).join("")}<style>${style}</style><html lang="${locale}">${cells.join("")}`,
				{ waitUntil: "networkidle" },
			);
			const path = `build/art/names-${locale}-${start / PER_SHEET + 1}.png`;
			// Ten cells of 118 fit a row, so a full sheet has six rows of 202 and is taller than
			// the 900 of the viewport; `fullPage` takes in the rest.
			await page.screenshot({ path, fullPage: true });
			console.log(path);
		}
	}
} finally {
	await browser.close();
}
