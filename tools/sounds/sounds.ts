/**
 * Makes every sound but the voices and writes it where the game looks for it:
 * `npm run sounds`, or `npm run sounds -- button med` for the keys that begin so,
 * voices too. Music and voices need Debian packages, which it names where they lack.
 */
import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { type SoundKey, soundFiles } from "../../src/ui/sound/soundFiles";
import { effectRecipes } from "./effects";
import { breathingMusic, worldMusic } from "./music";
import { program } from "./program";
import { record } from "./speech";
import { wav } from "./synth";
import { recordings } from "./voices";

const wanted = process.argv.slice(2);
const isNamed = (key: SoundKey) => wanted.some((it) => key.startsWith(it));
const keys = Object.keys(soundFiles) as SoundKey[];
if (wanted.length > 0 && !keys.some(isNamed)) {
	throw new Error(`No ${wanted.join(", ")} among ${keys.join(", ")}`);
}
const isWanted = ([key]: readonly [SoundKey, ...unknown[]]) =>
	wanted.length === 0 || isNamed(key);

for (const [key, { make, peak }] of effectRecipes.filter(isWanted)) {
	const name = soundFiles[key];
	const file = `assets/${name}${name.endsWith(".wav") ? "" : ".wav"}`;
	mkdirSync(dirname(file), { recursive: true });
	writeFileSync(file, wav([make()], peak));
	console.log(file);
}

const music = [
	["plovanBg", worldMusic, -16],
	["panicMusic", breathingMusic, -24],
] as const;

for (const [key, make, peak] of music.filter(isWanted)) {
	const raw = join(tmpdir(), `${key}.wav`);
	const file = `assets/${soundFiles[key]}.mp3`;
	mkdirSync(dirname(file), { recursive: true });
	writeFileSync(raw, wav(make(), peak));
	const encoding = ["-c:a", "libmp3lame", "-b:a", "64k", "-map_metadata", "-1"];
	program("ffmpeg", ["-v", "error", "-y", "-i", raw, ...encoding, file]);
	rmSync(raw);
	console.log(file);
}

for (const recording of recordings.filter(({ key }) => isNamed(key))) {
	console.log(record(recording));
}
