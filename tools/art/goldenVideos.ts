/**
 * The loops of golden cards, made from the moves' thumbnails with ffmpeg.
 *
 *   npm run art -- goldenVideos              the few that the stand-in serves
 *   npm run art -- goldenVideos Poke Ram     these
 *   npm run art -- goldenVideos all          every one, for the real image host
 */
import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, readdirSync } from "node:fs";
import { parse } from "node:path";
import sharp from "sharp";
import { gold } from "../../src/art/cards/paints";
import { sparkle } from "../../src/art/things/marks";
import { SkillId } from "../../src/data/skillIds";
import { inSnakeCase } from "../../src/lib/wording";
import { markup } from "./shared/sheet";

const OUT = "server/files/app/golden";
const SIDE = 400;
const FRAMES = 90;
const FRAMES_A_SECOND = 30;

const thumbnailOf = (name: string) =>
	`assets/moves/ms_${inSnakeCase(name)}.webp`;

/** Sparks that rise and twinkle. Each is unseen where its round begins and ends. */
function sparks(time: number): string {
	return markup(
		Array.from({ length: 16 }, (_, i) => {
			const age = (time + i * 0.382) % 1;
			const x = ((i * 61.8) % 100) + 2.5 * Math.sin(age * 7 + i);
			const y = 30 + ((i * 27) % 76) - age * 32;
			const size = (1.6 + (i % 4)) * Math.sin(age * Math.PI) ** 2;
			return sparkle(i % 2 ? gold.shine : gold.light, x, y, size);
		}),
	);
}

/** The thumbnail breathes in a golden light, and a gleam crosses it once a round. `time` runs from 0 to 1. */
function frame(picture: string, time: number): string {
	const breath = (1 - Math.cos(time * 2 * Math.PI)) / 2;
	const margin = -4 * breath;
	const gleam = -70 + Math.min(time / 0.55, 1) * 220;
	return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 100 100">
		<radialGradient id="rim" r="0.72"><stop offset="0.55" stop-color="${gold.mid}" stop-opacity="0"/><stop offset="1" stop-color="${gold.mid}"/></radialGradient>
		<linearGradient id="gleam"><stop stop-color="${gold.light}" stop-opacity="0"/><stop offset="0.7" stop-color="${gold.shine}" stop-opacity="0.6"/><stop offset="1" stop-color="${gold.light}" stop-opacity="0"/></linearGradient>
		<image href="${picture}" x="${margin}" y="${margin}" width="${100 - 2 * margin}" height="${100 - 2 * margin}"/>
		<rect width="100" height="100" fill="url(#rim)" opacity="${0.4 + 0.35 * breath}"/>
		<g transform="translate(${gleam}) skewX(-22)" fill="url(#gleam)"><rect width="34" height="100"/><rect x="39" width="7" height="100"/></g>
		${sparks(time)}
	</svg>`;
}

async function makeVideo(name: string) {
	const png = await sharp(thumbnailOf(name))
		.resize(SIDE, SIDE)
		.png()
		.toBuffer();
	const picture = `data:image/png;base64,${png.toString("base64")}`;
	const frames = await Promise.all(
		Array.from({ length: FRAMES }, (_, i) =>
			sharp(Buffer.from(frame(picture, i / FRAMES)))
				.removeAlpha()
				.raw()
				.toBuffer(),
		),
	);
	const input = `-f rawvideo -pix_fmt rgb24 -s ${SIDE}x${SIDE} -r ${FRAMES_A_SECOND} -i -`;
	// The one kind of H.264 that every phone and browser plays.
	const output =
		"-c:v libx264 -profile:v main -pix_fmt yuv420p -crf 27 -movflags +faststart";
	execFileSync(
		"ffmpeg",
		`-y -loglevel error ${input} ${output} ${OUT}/${name}.mp4`.split(" "),
		{ input: Buffer.concat(frames) },
	);
}

function askedNames(asked: string[]): string[] {
	if (asked.length === 0)
		return readdirSync(OUT).map((file) => parse(file).name);
	if (asked[0] !== "all") return asked;
	return Object.keys(SkillId).filter((name) => existsSync(thumbnailOf(name)));
}

mkdirSync(OUT, { recursive: true });
for (const name of askedNames(process.argv.slice(2))) {
	if (!(name in SkillId) || !existsSync(thumbnailOf(name))) {
		throw new Error(`${name} is no move with a thumbnail.`);
	}
	await makeVideo(name);
	console.log(`${OUT}/${name}.mp4`);
}
