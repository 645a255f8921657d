import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import ts from "typescript";
import { type SoundKey, soundFiles } from "../../src/ui/sound/soundFiles";
import { readTextCalls } from "../texts/calls";

/** The English lines of each `plovanTextList` in a source file, in the file's order. */
export function englishLists(file: string): string[][] {
	const source = readFileSync(file, "utf8");
	const lists: string[][] = [];
	function visit(node: ts.Node) {
		if (
			ts.isCallExpression(node) &&
			node.expression.getText() === "plovanTextList"
		) {
			const { uses } = readTextCalls(file, node.getText());
			lists.push(uses.map(({ english }) => english));
		} else ts.forEachChild(node, visit);
	}
	visit(ts.createSourceFile(file, source, ts.ScriptTarget.Latest, true));
	return lists;
}

const SLOWED_WOMAN = `(begin (voice_cmu_us_slt_arctic_hts)
	(set! hts_engine_params (append hts_engine_params (list (list "-r" 0.85)))))`;

/** Their notices are in assets/VOICE-LICENSES.txt. */
const voices = {
	/** A woman's voice. */
	gentle: (line: string, file: string) =>
		execFileSync("text2wave", ["-o", file, "-eval", SLOWED_WOMAN], {
			input: line,
		}),
	/** A man's voice. */
	firm: (line: string, file: string) =>
		execFileSync("flite", [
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

export interface Recording {
	key: SoundKey;
	voice: keyof typeof voices;
	lines: readonly string[];
	/** The whole length, which the pauses fill evenly. Without it a breath follows each line. */
	seconds?: number;
}

const LEAD_IN = 0.2;
const BREATH = 1.5;

const secondsOf = (file: string) => Number(execFileSync("soxi", ["-D", file]));

/** Writes the recording where the game looks for it, and tells its name and length. */
export function record({ key, voice, lines, seconds }: Recording): string {
	const folder = mkdtempSync(join(tmpdir(), "voice-"));
	try {
		const spoken = lines.map((line, i) => {
			const file = join(folder, `${i}.wav`);
			voices[voice](line, file);
			return file;
		});
		const speech = spoken.reduce((sum, file) => sum + secondsOf(file), LEAD_IN);
		const pause = seconds ? (seconds - speech) / lines.length : BREATH;
		if (pause < 1)
			throw new Error(`${key} leaves no time to breathe: shorten its lines`);
		const paused = spoken.map((file) => {
			const padded = `${file}.paused.wav`;
			execFileSync("sox", ["-R", file, padded, "pad", "0", `${pause}`]);
			return padded;
		});

		const file = `assets/${soundFiles[key]}.mp3`;
		mkdirSync(dirname(file), { recursive: true });
		const format = "-r 24000 -c 1 -C 32".split(" ");
		const softened = `gain -6 highpass 70 lowpass 7000 norm -4 pad ${LEAD_IN}`;
		execFileSync("sox", [
			"-R",
			...paused,
			...format,
			file,
			...softened.split(" "),
		]);
		return `${file}: ${secondsOf(file).toFixed(1)} s, pauses of ${pause.toFixed(1)} s`;
	} finally {
		rmSync(folder, { recursive: true });
	}
}
