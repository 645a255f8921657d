/** The game's English lines, as they are spoken. */
import {
	chadLines,
	stacyLines,
} from "../../src/features/wellness/kits/panic/lines";
import { meditationScripts } from "../../src/features/wellness/meditation/scripts";
import type { KeyMessage } from "../../src/i18n/messages";
import type { SoundKey } from "../../src/ui/sound/soundFiles";
import type { Recording } from "./speech";

/** "Breathe in … Now out" leaves time to do so. */
const breaths = (line: string) => line.split(/ (?=(?:And|Now) out\b)/);

const oneByOne = (
	name: string,
	voice: Recording["voice"],
	lines: KeyMessage[],
) =>
	lines.map(
		({ source }, i): Recording => ({
			key: `${name}${i + 1}` as SoundKey,
			voice,
			lines: breaths(source),
			starts: [0.2, 5.5],
		}),
	);

/**
 * When the lines of each meditation begin. On the screen the pet breathes in at
 * 0, 16, 32 and 48 seconds and out 8 seconds later: "breathe in" and "breathe
 * out" come just before. "Done" shows by itself after 65 seconds, and mustn't
 * come over the voice.
 */
const meditationStarts = [
	[0.2, 7.6, 15, 22.8, 29, 36, 43, 49, 54.4],
	[0.2, 7.6, 14.8, 22.8, 29, 34.8, 39.6, 47, 54],
	[0.2, 7.6, 15.2, 23.2, 27.6, 33, 38, 44, 48, 52.2, 56.4],
	[0.2, 7.6, 14.8, 22.8, 27.4, 31.4, 42.6, 49.2, 54.4],
	[0.2, 7.6, 14.6, 22.8, 29, 35, 41.4, 47.8, 54],
	[0.2, 7.4, 14.8, 22.8, 29, 35.4, 42, 48, 54.4],
];

export const recordings: Recording[] = [
	...oneByOne("stacyPanic", "gentle", stacyLines),
	...oneByOne("chadPanic", "firm", chadLines),
	...meditationScripts("").map(
		(lines, i): Recording => ({
			key: `med${i + 1}` as SoundKey,
			voice: "gentle",
			// A recording can't know the pet's name.
			lines: lines.flatMap(({ source }) =>
				breaths(source.replace("{{value1}}", "your friend")),
			),
			starts: meditationStarts[i] as number[],
		}),
	),
];
