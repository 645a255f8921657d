import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { type SoundKey, soundFiles } from "../../src/ui/sound/soundFiles";
import { program } from "./program";

const SLOWED_WOMAN = `(begin (voice_cmu_us_slt_arctic_hts)
	(set! hts_engine_params (append hts_engine_params (list (list "-r" 0.78)))))`;

/** Their notices are in assets/VOICE-LICENSES.txt. */
const voices = {
	/** A woman's voice. */
	gentle: (line: string, file: string) =>
		program("text2wave", ["-o", file, "-eval", SLOWED_WOMAN], {
			input: line,
		}),
	/** A man's voice. */
	firm: (line: string, file: string) =>
		program("flite", [
			"-voice",
			"rms",
			"--setf",
			"duration_stretch=1.1",
			"-t",
			line,
			"-o",
			file,
		]),
};

/** What makes both equally loud. Each speaks evenly by itself; peaks tell little about loudness. */
const decibels = { gentle: 4, firm: 2 };

export interface Recording {
	key: SoundKey;
	voice: keyof typeof voices;
	lines: readonly string[];
	/** The second in which each line begins. */
	starts: readonly number[];
}

/** Between the sentences of a line; the voices add half a second. */
const PAUSE = 0.4;
const BREATH = 2;

const secondsOf = (file: string) => Number(program("soxi", ["-D", file]));

/** Writes the recording where the game looks for it, and tells its name and length. */
export function record({ key, voice, lines, starts }: Recording): string {
	const folder = mkdtempSync(join(tmpdir(), "voice-"));
	const spoken: string[] = [];
	let end = 0;
	function speak(sentence: string, start = end + PAUSE) {
		if (start < end) throw new Error(`${key}: too early for "${sentence}"`);
		const raw = join(folder, "raw.wav");
		const paused = join(folder, `${spoken.length}.wav`);
		voices[voice](sentence, raw);
		program("sox", ["-R", raw, paused, "pad", `${start - end}`]);
		spoken.push(paused);
		end = start + secondsOf(raw);
	}
	try {
		lines.forEach((line, i) => {
			const [first = "", ...rest] = line.split(/(?<=[.?!]) /);
			speak(first, starts[i]);
			for (const sentence of rest) speak(sentence);
		});
		const file = `assets/${soundFiles[key]}.mp3`;
		mkdirSync(dirname(file), { recursive: true });
		const format = "-r 24000 -c 1 -C 32".split(" ");
		const effects = `highpass 70 lowpass 7000 gain -l ${decibels[voice]} pad 0 ${BREATH}`;
		program("sox", ["-R", ...spoken, ...format, file, ...effects.split(" ")]);
		return `${file}: ${secondsOf(file).toFixed(1)} s`;
	} finally {
		rmSync(folder, { recursive: true });
	}
}
