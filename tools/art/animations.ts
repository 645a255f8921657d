/**
 * The sheets of the battle animations: a file each in assets/animations, and
 * the table that names them.
 *
 *   npm run art -- animations               all of them
 *   npm run art -- animations Ram Poke      only these, and frames to look at in build/art
 *   npm run art -- animations --look Ram    only the frames
 *
 * A `Recipe` stands in its element's file in animations/, made of props.ts and
 * brushes.ts. Frames, shape and name come from `skillAnimInfoMap`.
 */
import { mkdirSync, readdirSync, statSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { SkillAnimationId } from "../../src/game/battle/animationIds";
import {
	type SkillAnimInfo,
	skillAnimInfoMap,
} from "../../src/game/battle/animations";
import { type AnimationName, recipes } from "./animations/recipes";
import { aspectOf, intoCell, writeContactSheets } from "./animations/stage";
import { chosen } from "./shared/sheet";

const FOLDER = "assets/animations";
const TABLE = "src/components/move/packagedSheets.ts";
/** Every phone can draw a picture of this side; as one strip, a long sheet would pass it. */
const MAX_SIDE = 4096;
/** 24 MB once decoded, and several sheets play at once. */
const MAX_PIXELS = 6_000_000;
/** With these, the 4,200 frames of all sheets stay near 10 MB. */
const PACKING = { quality: 36, alphaQuality: 20 };
const FINE_PACKING = { quality: 70, alphaQuality: 50, effort: 5 };

/** They fill half a screen outside battles, and are drawn to fill their cell. */
const shownLarge = new Set<AnimationName>([
	"MoltenFury",
	"GoingNuclear",
	"RainbowSmoke",
]);

const infoOf = (name: AnimationName) =>
	skillAnimInfoMap[SkillAnimationId[name]];

/** About square. It depends on the table alone, so the player's table never goes stale. */
const columnsOf = (info: SkillAnimInfo) =>
	Math.ceil(Math.sqrt((info.numFrames + 1) / aspectOf(info)));

/** The recipe's frame in the cell's own units, so that it lands on the pets whatever the table does to the box. */
function framed(name: AnimationName, t: number) {
	const drawing = recipes[name](t);
	return shownLarge.has(name)
		? drawing
		: `<g transform="${intoCell(infoOf(name))}">${drawing}</g>`;
}

function drawSheet(name: AnimationName) {
	const info = infoOf(name);
	const aspect = aspectOf(info);
	const columns = columnsOf(info);
	const rows = Math.ceil((info.numFrames + 1) / columns);
	const fitting = Math.min(
		shownLarge.has(name)
			? 352
			: (aspect > 1 ? 168 : 216) * Math.min(1.4, info.scale ?? 1),
		MAX_SIDE / Math.max(columns * aspect, rows),
		Math.sqrt(MAX_PIXELS / (columns * rows * aspect)),
	);
	const height = 2 * Math.floor(fitting / 2);
	const width = height * aspect;
	const size = { width: columns * width, height: rows * height };
	const data = Buffer.alloc(size.width * size.height * 4);
	// The cell after the last frame stays empty: a finished animation rests on it.
	for (let frame = 0; frame < info.numFrames; frame++) {
		const drawing = framed(name, (frame + 0.5) / info.numFrames);
		const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${100 * aspect} 100" width="${width}" height="${height}">${drawing}</svg>`;
		const { pixels } = new Resvg(svg, {
			font: { loadSystemFonts: false },
		}).render();
		softenEdge(pixels, width, height);
		const corner =
			Math.floor(frame / columns) * height * size.width +
			(frame % columns) * width;
		for (let y = 0; y < height; y++) {
			pixels.copy(
				data,
				(corner + y * size.width) * 4,
				y * width * 4,
				(y + 1) * width * 4,
			);
		}
	}
	return sharp(data, { raw: { ...size, channels: 4, premultiplied: true } });
}

/** What comes in from outside the cell fades in: no hard cut shows, and nothing bleeds into the next cell. */
function softenEdge(pixels: Buffer, width: number, height: number) {
	const margin = height * 0.05;
	for (let y = 0; y < height; y++) {
		for (let x = 0; x < width; x++) {
			const inward = Math.min(x, y, width - 1 - x, height - 1 - y) - 1;
			if (inward >= margin) continue;
			for (let i = (y * width + x) * 4, end = i + 4; i < end; i++) {
				pixels[i] = ((pixels[i] ?? 0) * Math.max(0, inward)) / margin;
			}
		}
	}
}

const wanted = process.argv.slice(2).filter((word) => word !== "--look");
const names = chosen(Object.keys(recipes) as AnimationName[], wanted);

const isLook = process.argv.includes("--look");
if (isLook || wanted.length > 0) {
	writeContactSheets(names.map((name) => [name, infoOf(name), recipes[name]]));
}
if (isLook) process.exit();

mkdirSync(FOLDER, { recursive: true });
const waiting = [...names];
async function packWaiting() {
	for (let name = waiting.shift(); name; name = waiting.shift()) {
		await drawSheet(name)
			.webp(shownLarge.has(name) ? FINE_PACKING : PACKING)
			.toFile(`${FOLDER}/${infoOf(name).source}.webp`);
	}
}
// Packing runs on other threads while the next sheet is drawn.
await Promise.all([packWaiting(), packWaiting(), packWaiting(), packWaiting()]);

const files = readdirSync(FOLDER);
const sheets = Object.values(skillAnimInfoMap).filter(({ source }) =>
	files.includes(`${source}.webp`),
);
writeFileSync(
	TABLE,
	`// Written by tools/art/animations.ts.
import type { ImageSourcePropType } from "react-native";
${sheets
	.map(({ source }) => source)
	.sort()
	.map((name) => `import ${name} from "../../../${FOLDER}/${name}.webp";\n`)
	.join("")}
/** Each sheet's file by its name, and how many cells stand in one of its rows. */
export const packagedSheets: Record<
	string,
	{ picture: ImageSourcePropType; columns: number }
> = {
${sheets.map((info) => `\t${info.source}: { picture: ${info.source}, columns: ${columnsOf(info)} },\n`).join("")}};
`,
);

const bytes = files.reduce(
	(sum, f) => sum + statSync(`${FOLDER}/${f}`).size,
	0,
);
console.log(
	`${sheets.length} of ${Object.keys(skillAnimInfoMap).length} animations have their sheet: ${(bytes / 1e6).toFixed(2)} MB`,
);
