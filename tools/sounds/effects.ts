/**
 * The short sounds. All are in C, on the notes C D E G A, so that they agree
 * with the music and with each other whenever they meet.
 */
import type { SoundKey } from "../../src/ui/sound/soundFiles";
import {
	bowl,
	cleaned,
	dice,
	drip,
	glass,
	pitch,
	puff,
	room,
	rounded,
	rustle,
	seconds,
	strike,
	swell,
	type Track,
	type Voice,
	wood,
} from "./synth";

interface Effect {
	/** How loud its loudest moment is, in decibels below full. */
	peak: number;
	make(): Track;
}

/** Notes one after the other: "G4 C5 E5". */
const run = (
	track: Track,
	notes: string,
	{ at = 0, step = 0.1, level = 0.5, voice = glass as Voice } = {},
) =>
	notes.split(" ").forEach((note, i) => {
		strike(track, at + i * step, pitch(note), level, voice);
	});

const chord = (
	track: Track,
	notes: string,
	at: number,
	length: number,
	level: number,
) => {
	for (const note of notes.split(" ")) {
		swell(track, at, length, pitch(note), level);
	}
};

/** Draws on a fresh track, puts it into the room and ends it softly. */
const effect = (
	peak: number,
	length: number,
	draw: (track: Track) => void,
	wet = 0.3,
): Effect => ({
	peak,
	make() {
		const track = seconds(length);
		draw(track);
		return rounded(cleaned(room(track, wet)), 0.002, Math.min(0.4, length / 3));
	},
});

/** Two shapes of rain follow each other every 1950 ms and melt into one. */
const RAIN = { next: 1.95, melt: 1.2 };
const shower = (time: number) =>
	Math.sin((Math.PI / 2) * Math.min(1, time / RAIN.melt)) *
	Math.cos(
		(Math.PI / 2) * Math.min(1, Math.max(0, (time - RAIN.next) / RAIN.melt)),
	);

const rain = (seed: number, drops: readonly [from: number, to: number]) => ({
	peak: -18,
	make() {
		const track = seconds(RAIN.next + RAIN.melt);
		rustle(track, 350, 2300, 0.5, () => 1, seed);
		rustle(track, 120, 600, 0.5, () => 1, seed + 1);
		const roll = dice(seed + 2);
		for (let i = 0; i < 90; i++) {
			const at = roll() * (RAIN.next + RAIN.melt - 0.1);
			const hz = drops[0] + (drops[1] - drops[0]) * roll() ** 2;
			drip(track, at, hz, 0.02 + 0.14 * roll() ** 4);
		}
		return cleaned(track).map((sample, i) => sample * shower(i / 24_000));
	},
});

/** A tooth meets something crisp. */
const thud: Voice = { attack: 0.005, partials: [[1, 1, 0.02]] };

const effects = {
	button: effect(
		-12,
		0.14,
		(track) => {
			strike(track, 0, pitch("C5"), 0.5, {
				attack: 0.004,
				partials: [
					[1, 1, 0.024],
					[0.5, 0.5, 0.03],
					[2.76, 0.08, 0.01],
				],
			});
			rustle(track, 300, 1800, 0.2, puff(0, 0.003, 0.008));
		},
		0.08,
	),
	success: effect(-12, 1, (track) => {
		run(track, "G4 C5 E5", { step: 0.085, voice: wood });
		run(track, "G4 C5 E5", { step: 0.085, level: 0.3 });
	}),
	modal: effect(-14, 0.6, (track) => {
		run(track, "C4 G4", { step: 0.07, voice: wood });
		// Small speakers leave out the low notes.
		run(track, "C5 G5", { step: 0.07, level: 0.28 });
		rustle(track, 400, (time) => 700 + 3000 * time, 0.2, puff(0, 0.12, 0.07));
	}),
	timer: effect(-11, 3.2, (track) => {
		strike(track, 0, pitch("C4"), 0.25, bowl);
		strike(track, 0.02, pitch("G4"), 0.3, bowl);
		strike(track, 0.04, pitch("C5"), 0.35, bowl);
		strike(track, 1.05, pitch("G4"), 0.15, bowl);
		strike(track, 1.07, pitch("G5"), 0.24, bowl);
	}),
	letGo: effect(
		-13,
		2,
		(track) => {
			run(track, "A4 C5 D5 G5", { step: 0.17, level: 0.4 });
			chord(track, "C4 G4", 0, 1.8, 0.1);
			rustle(
				track,
				500,
				(time) => 900 + 1800 * time,
				0.25,
				puff(0.1, 0.7, 0.4),
			);
		},
		0.5,
	),
	befriend: effect(-12, 1.6, (track) => {
		run(track, "C5 G4 C5 E5 G5", { step: 0.11, voice: wood });
		run(track, "C5 G4 C5 E5 G5", { step: 0.11, level: 0.25 });
		chord(track, "C4 E4 G4", 0.3, 1.2, 0.1);
	}),
	// The old form pulses faster and faster; the new one pops up after 2.6 seconds.
	grow: effect(-12, 4, (track) => {
		let at = 0;
		"C4 D4 E4 G4 A4 C5 D5 E5 G5".split(" ").forEach((note, i) => {
			strike(track, at, pitch(note), 0.28 + i * 0.01, wood);
			strike(track, at, pitch(note), 0.1, glass);
			at += 0.4 - i * 0.03;
		});
		rustle(track, 1200, 4200, 0.2, puff(1.6, 1, 0.2));
		run(track, "C5 E5 G5 C6", { at: 2.6, step: 0.05, level: 0.4 });
		chord(track, "C4 E4 G4", 2.5, 1.5, 0.12);
	}),
	rain: rain(11, [900, 3200]),
	rain2: rain(23, [500, 2200]),
	quality: effect(
		-13,
		2.2,
		(track) => {
			chord(track, "C4 G4", 0, 2, 0.16);
			run(track, "E4 G4 D5", { at: 0.12, step: 0.22, level: 0.35 });
		},
		0.5,
	),
	crunch: effect(
		-9,
		0.95,
		(track) => {
			const roll = dice(5);
			[0, 0.3, 0.6].forEach((bite, n) => {
				for (let i = 0; i < 9; i++) {
					const at = bite + 0.01 + roll() * 0.1;
					const top = 1000 + roll() * 1600;
					const level = (0.35 + roll() * 0.5) * (1 - n * 0.22);
					rustle(
						track,
						350,
						top,
						level,
						puff(at, 0.002, 0.007),
						i + n * 20 + 1,
					);
				}
				strike(track, bite, 190, 0.2, thud);
			});
		},
		0.1,
	),
	affirmation: effect(
		-13,
		1.8,
		(track) => {
			run(track, "E4 C5 G5", { step: 0.16, level: 0.4 });
			chord(track, "C4 G4", 0.1, 1.5, 0.12);
		},
		0.5,
	),
	magic: effect(
		-13,
		1.9,
		(track) => {
			const roll = dice(3);
			"C5 E5 G5 D5 A5 G5 C6 A5 D6 E6".split(" ").forEach((note, i) => {
				const at = i * 0.075 + roll() * 0.02;
				strike(track, at, pitch(note), 0.34 - i * 0.022, glass);
			});
			chord(track, "C4 E4 G4", 0, 1.6, 0.1);
		},
		0.6,
	),
	tutorialModal: effect(-13, 0.6, (track) => {
		drip(track, 0, pitch("C5"), 0.4);
		drip(track, 0.1, pitch("E5"), 0.4);
		drip(track, 0.2, pitch("G5"), 0.32);
	}),
	msg: effect(-14, 0.32, (track) => drip(track, 0, pitch("G5"), 0.5)),
	exploreBg: effect(-12, 2.8, (track) => {
		strike(track, 0, pitch("C3"), 0.5, bowl);
		strike(track, 0, pitch("G3"), 0.35, bowl);
		strike(track, 0, pitch("C4"), 0.2, wood);
	}),
	summon: effect(
		-12,
		1.7,
		(track) => {
			// Some presses sound like this: they mustn't wait for the swell.
			strike(track, 0, pitch("C5"), 0.2, wood);
			rustle(track, 300, (time) => 500 + 3500 * time, 0.35, puff(0, 0.5, 0.08));
			chord(track, "C4 G4", 0, 1.5, 0.14);
			run(track, "G4 C5 G5", { at: 0.46, step: 0.06, level: 0.36 });
		},
		0.45,
	),
	splat: effect(
		-9,
		0.5,
		(track) => {
			rustle(
				track,
				150,
				(time) => 350 + 2600 * Math.exp(-time / 0.03),
				0.9,
				puff(0, 0.005, 0.05),
			);
			drip(track, 0, 260, 0.4);
			drip(track, 0.09, 620, 0.12);
			drip(track, 0.16, 840, 0.08);
		},
		0.12,
	),
	defeat: effect(
		-13,
		2.3,
		(track) => {
			run(track, "A4 G4 E4 D4", { step: 0.24, level: 0.4, voice: wood });
			run(track, "A4 G4 E4 D4", { step: 0.24, level: 0.25 });
			strike(track, 0.98, pitch("C4"), 0.4, glass);
			chord(track, "A3 E4", 0.5, 1.7, 0.12);
		},
		0.45,
	),
	unlock: effect(-12, 1.2, (track) => {
		for (const at of [0, 0.085]) {
			strike(track, at, pitch("D4"), 0.3, wood);
			rustle(track, 700, 3000, 0.5, puff(at, 0.002, 0.009), 4);
		}
		run(track, "C5 G5", { at: 0.2, step: 0.09, level: 0.45 });
	}),
	fastCatch: effect(-13, 0.75, (track) => {
		drip(track, 0, pitch("C5"), 0.4);
		run(track, "E5 G5", { at: 0.07, step: 0.075, level: 0.36 });
	}),
	// A breath out and a deeper one in; the loop's seam lies in the pause between.
	purr: {
		peak: -12,
		make() {
			const length = 2.5;
			const track = seconds(length);
			const breath = (time: number) => {
				const out = time < 1.35;
				const along = out ? time / 1.35 : (time - 1.35) / 1.15;
				return Math.sin(Math.PI * along) ** 0.7 * (out ? 1 : 0.7);
			};
			const throb = (time: number) =>
				breath(time) * (0.12 + Math.sin(Math.PI * 24 * time) ** 6);
			rustle(track, 90, 420, 1, throb, 31);
			rustle(track, 300, 900, 0.25, throb, 32);
			return cleaned(track);
		},
	},
} satisfies Partial<Record<SoundKey, Effect>>;

export const effectRecipes: [SoundKey, Effect][] = Object.entries(effects) as [
	SoundKey,
	Effect,
][];
