/**
 * Speaks the game's English lines into the voice files: `npm run sounds:voices`,
 * or `npm run sounds:voices -- med2` for the keys that begin so. The files are
 * committed, so only this tool needs the Debian packages festival,
 * festvox-us-slt-hts, flite, sox and libsox-fmt-mp3.
 */
import type { SoundKey } from "../../src/ui/sound/soundFiles";
import { englishLists, type Recording, record } from "./speech";

const meditations = englishLists("src/features/wellness/meditation/scripts.ts");
const [stacy = [], chad = []] = englishLists(
	"src/features/wellness/kits/panic/lines.ts",
);

const oneByOne = (name: string, voice: Recording["voice"], lines: string[]) =>
	lines.map(
		(line, i): Recording => ({
			key: `${name}${i + 1}` as SoundKey,
			voice,
			lines: [line],
		}),
	);

const recordings: Recording[] = [
	...oneByOne("stacyPanic", "gentle", stacy),
	...oneByOne("chadPanic", "firm", chad),
	...meditations.map(
		(lines, i): Recording => ({
			key: `med${i + 1}` as SoundKey,
			voice: "gentle",
			// A recording can't know the pet's name.
			lines: lines.map((line) => line.replace("{{value1}}", "your friend")),
			// "Done" shows by itself after 65 seconds, and mustn't come over the voice.
			seconds: 59,
		}),
	),
];

const wanted = process.argv.slice(2);
for (const recording of recordings) {
	const isWanted =
		wanted.length === 0 || wanted.some((it) => recording.key.startsWith(it));
	if (isWanted) console.log(record(recording));
}
