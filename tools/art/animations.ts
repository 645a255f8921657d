/**
 * The sheets of the battle animations: a file each in assets/animations, the
 * table that names them, and every frame to look at in build/art/animations.
 *
 *   npm run art:animations                  all that have a recipe
 *   npm run art:animations -- MoltenFury    only these
 *
 * To add one, write its `Recipe` with the kit in animations/kit.ts and list it
 * in animations/recipes.ts. Frames, shape and name come from `skillAnimInfoMap`.
 */
import { mkdirSync, readdirSync, statSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { SkillAnimationId } from "../../src/game/battle/animationIds";
import {
	type SkillAnimInfo,
	skillAnimInfoMap,
} from "../../src/game/battle/animations";
import type { Recipe } from "./animations/kit";
import { type AnimationName, recipes } from "./animations/recipes";

const FOLDER = "assets/animations";
const PREVIEWS = "build/art/animations";
const TABLE = "src/components/move/packagedSheets.ts";
/** Every phone can draw a picture of this side; as one strip, a long sheet would pass it. */
const MAX_SIDE = 4096;
/** 24 MB once decoded, and several sheets play at once. */
const MAX_PIXELS = 6_000_000;
/** With these, the 4,200 frames of all sheets stay under 10 MB. */
const BYTES_A_FRAME = 2250;
const BYTES_A_LARGE_FRAME = 5500;

/** They fill half a screen outside battles. */
const shownLarge = new Set<AnimationName>([
	"MoltenFury",
	"GoingNuclear",
	"RainbowSmoke",
]);

const infoOf = (name: AnimationName) =>
	skillAnimInfoMap[SkillAnimationId[name]];

const aspectOf = ({
	isRanged,
	frameWidth = 400,
	frameHeight,
}: SkillAnimInfo) => (isRanged ? 3 : frameWidth / (frameHeight ?? frameWidth));

/** About square. It depends on the table alone, so the player's table never goes stale. */
const columnsOf = (info: SkillAnimInfo) =>
	Math.ceil(Math.sqrt((info.numFrames + 1) / aspectOf(info)));

function drawSheet(name: AnimationName, recipe: Recipe) {
	const info = infoOf(name);
	const aspect = aspectOf(info);
	const columns = columnsOf(info);
	const rows = Math.ceil((info.numFrames + 1) / columns);
	const fitting = Math.min(
		shownLarge.has(name) ? 352 : info.isRanged ? 176 : 240,
		MAX_SIDE / Math.max(columns * aspect, rows),
		Math.sqrt(MAX_PIXELS / (columns * rows * aspect)),
	);
	const height = 2 * Math.floor(fitting / 2);
	const width = height * aspect;
	// The cell after the last frame stays empty: a finished animation rests on it.
	const frames = Array.from({ length: info.numFrames }, (_, frame) => {
		const drawing = recipe((frame + 0.5) / info.numFrames);
		const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${100 * aspect} 100" width="${width}" height="${height}">${drawing}</svg>`;
		const drawn = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
		if (touchesEdge(drawn.pixels, width, height)) {
			console.warn(`${name}: frame ${frame} is cut off by the cell's edge`);
		}
		return {
			input: drawn.asPng(),
			left: (frame % columns) * width,
			top: Math.floor(frame / columns) * height,
		};
	});
	const size = { width: columns * width, height: rows * height };
	return sharp({ create: { ...size, channels: 4, background: "#0000" } })
		.composite(frames)
		.png()
		.toBuffer();
}

function touchesEdge(pixels: Buffer, width: number, height: number) {
	const shows = (x: number, y: number) =>
		(pixels[(y * width + x) * 4 + 3] ?? 0) > 24;
	for (let x = 0; x < width; x++) {
		if (shows(x, 0) || shows(x, height - 1)) return true;
	}
	for (let y = 0; y < height; y++) {
		if (shows(0, y) || shows(width - 1, y)) return true;
	}
	return false;
}

/** Gives up quality first, then pixels, until the file is small enough. */
async function packed(sheet: Buffer, maxBytes: number) {
	const { width } = await sharp(sheet).metadata();
	for (const share of [1, 0.85, 0.7, 0.55]) {
		for (const quality of [70, 45]) {
			const file = await sharp(sheet)
				.resize(Math.round(width * share))
				.webp({ quality, alphaQuality: quality - 20, effort: 5 })
				.toBuffer();
			if (file.length <= maxBytes) return file;
		}
	}
	throw new Error(
		"Too much detail for a small file: draw fewer, flatter shapes",
	);
}

const wanted = process.argv.slice(2);
const names = Object.keys(recipes) as AnimationName[];
const unknown = wanted.filter((name) => !(name in recipes));
if (unknown.length > 0) throw new Error(`No recipe for ${unknown.join(", ")}`);

mkdirSync(FOLDER, { recursive: true });
mkdirSync(PREVIEWS, { recursive: true });
for (const name of names) {
	if (wanted.length > 0 && !wanted.includes(name)) continue;
	const file = await packed(
		await drawSheet(name, recipes[name] as Recipe),
		infoOf(name).numFrames *
			(shownLarge.has(name) ? BYTES_A_LARGE_FRAME : BYTES_A_FRAME),
	);
	writeFileSync(`${FOLDER}/${infoOf(name).source}.webp`, file);
	const preview = `${PREVIEWS}/${name}.png`;
	const { width, height } = await sharp(file)
		.flatten({ background: "#C1DEDE" })
		.toFile(preview);
	console.log(`${preview}: ${width}×${height}, ${file.length} bytes packaged`);
}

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
