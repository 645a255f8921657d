/** The two pieces that play on and on. They flow over their own seam. */
import {
	bowl,
	cleaned,
	glass,
	pitch,
	RATE,
	room,
	rustle,
	seconds,
	strike,
	swell,
	type Track,
	wood,
} from "./synth";

const BEAT = 0.9375;

/** One chord for eight beats. */
const chords = [
	"C3 G3 E4 D4",
	"A2 E3 C4 G4",
	"F2 C3 A3 E4",
	"G2 D3 A3 E4",
	"C3 G3 E4 G4",
	"F2 C3 G3 A3",
	"A2 E3 C4 D4",
	"G2 D3 G3 C4",
];

/** Beat and note: few, with long rests, so that nobody starts to hum along. */
const melody =
	"0 G4, 2 C5, 3 D5, 4.5 E5, 9 D5, 10 C5, 12 A4, 17 C5, 18 A4, 20 G4, 25 A4, 26 D5, 28 E5, 33 G5, 34 E5, 36 D5, 37 C5, 41 A4, 42 C5, 44 D5, 49 E5, 50 D5, 52 A4, 57 G4, 58 A4, 60 C5";

/** Quieter around the seam, where some players pause for a moment. */
const calmSeam = (track: Track, depth: number, reach: number) => {
	const length = track.length / RATE;
	return track.map((sample, i) => {
		const time = i / RATE;
		const away = Math.min(1, Math.min(time, length - time) / reach);
		return sample * (1 - depth * Math.cos((Math.PI / 2) * away) ** 2);
	});
};

/** Left and right differ only in what the room answers. */
const stereo = (track: Track, wet: number) =>
	[0, 1].map((side) =>
		cleaned(room(track, wet, { size: 2, side, loop: true })),
	);

export function worldMusic(): Track[] {
	const track = seconds(64 * BEAT);
	chords.forEach((notes, i) => {
		notes.split(" ").forEach((note, voice) => {
			swell(track, i * 8 * BEAT, 11 * BEAT, pitch(note), voice ? 0.05 : 0.07, {
				rise: 3.4,
				fall: 4.5,
				loop: true,
			});
		});
	});
	for (const [beat, note] of melody.split(", ").map((it) => it.split(" "))) {
		const at = Number(beat) * BEAT;
		// Never quite on the beat, never twice as loud.
		const sway = Math.sin(Number(beat) * 2.4);
		const hz = pitch(note as string);
		strike(
			track,
			at + 0.02 + 0.014 * sway,
			hz,
			0.085 + 0.015 * sway,
			glass,
			true,
		);
		strike(track, at + 0.02 + 0.014 * sway, hz / 2, 0.05, wood, true);
	}
	return stereo(calmSeam(track, 0.75, 1.6), 0.55);
}

/** Ten seconds a breath: four to take it in, six to let it go. */
export function breathingMusic(): Track[] {
	const breaths = ["C3 G3 C4 E4", "A2 E3 C4 G4", "F2 C3 A3 E4", "C3 G3 D4 G4"];
	const track = seconds(breaths.length * 10);
	breaths.forEach((notes, i) => {
		notes.split(" ").forEach((note, voice) => {
			swell(track, i * 10, 11.5, pitch(note), voice ? 0.07 : 0.09, {
				rise: 4,
				fall: 7,
				loop: true,
			});
		});
		strike(track, i * 10 + 4, pitch(i % 2 ? "G4" : "C4"), 0.035, bowl, true);
	});
	const wave = (time: number) => {
		const moment = time % 10;
		return moment < 4
			? Math.sin((Math.PI / 2) * (moment / 4)) ** 2
			: Math.cos((Math.PI / 2) * ((moment - 4) / 6)) ** 2;
	};
	rustle(track, 200, (time) => 350 + 900 * wave(time), 0.13, wave, 41);
	return stereo(calmSeam(track, 0.7, 1.2), 0.5);
}
