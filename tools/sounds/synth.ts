/** Tones, noises and a room: sound as plain samples between -1 and 1. */

export const RATE = 24_000;

export type Track = Float64Array;

const add = (track: Track, place: number, sample: number) => {
	track[place] = (track[place] as number) + sample;
};

export const seconds = (length: number): Track =>
	new Float64Array(Math.round(length * RATE));

/** The same numbers in the same order, every time. */
export function dice(seed: number) {
	let state = seed;
	return () => {
		state = (state + 0x6d2b79f5) | 0;
		let t = Math.imul(state ^ (state >>> 15), 1 | state);
		t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
		return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
	};
}

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9 };

/** The pitch of a note like "A4". */
export const pitch = (note: string) =>
	440 *
	2 **
		(((STEPS[note[0] as string] as number) - 9) / 12 + (Number(note[1]) - 4));

/** Multiple of the pitch, strength, and seconds until it is a third as loud. */
type Partial = readonly [ratio: number, level: number, decay: number];

export interface Voice {
	partials: readonly Partial[];
	/** Seconds until it is fully there: never 0, which would click. */
	attack: number;
}

/** A bar of soft wood. */
export const wood: Voice = {
	attack: 0.004,
	partials: [
		[1, 1, 0.16],
		[2, 0.1, 0.1],
		[3.93, 0.14, 0.045],
	],
};

/** A glass or a small tongue of metal, plucked with a fingertip. */
export const glass: Voice = {
	attack: 0.008,
	partials: [
		[1, 1, 0.42],
		[2.003, 0.16, 0.3],
		[3.01, 0.07, 0.16],
		[5.42, 0.035, 0.07],
	],
};

/** A singing bowl, which beats slowly against itself. */
export const bowl: Voice = {
	attack: 0.03,
	partials: [
		[1, 1, 1.3],
		[1.004, 0.6, 1.2],
		[2.71, 0.28, 0.6],
		[5.1, 0.07, 0.25],
	],
};

const smooth = (x: number) => {
	const t = Math.min(1, Math.max(0, x));
	return t * t * (3 - 2 * t);
};

/** Strikes a note. What rings on beyond the end of a `loop` goes on at its start. */
export function strike(
	track: Track,
	at: number,
	hz: number,
	level: number,
	voice: Voice,
	loop = false,
) {
	const start = Math.round(at * RATE);
	// High notes die away sooner.
	const life = (440 / hz) ** 0.4;
	for (const [ratio, strength, decay] of voice.partials) {
		const step = (2 * Math.PI * hz * ratio) / RATE;
		if (step > 2.6) continue;
		const fade = Math.exp(-1 / (decay * life * RATE));
		const end = Math.round(decay * life * 9 * RATE);
		let loudness = level * strength;
		for (let i = 0; i < end; i++, loudness *= fade) {
			const place = start + i;
			if (place >= track.length && !loop) break;
			const risen = smooth(i / (voice.attack * RATE));
			add(track, place % track.length, loudness * Math.sin(step * i) * risen);
		}
	}
}

/** A breath of sound that swells and sinks: strings far away. */
export function swell(
	track: Track,
	at: number,
	length: number,
	hz: number,
	level: number,
	{ rise = length * 0.4, fall = length * 0.6, loop = false } = {},
) {
	const start = Math.round(at * RATE);
	const harmonics = [
		[1, 1],
		[1.0025, 0.7],
		[0.9978, 0.7],
		[2.001, 0.3],
		[3.002, 0.12],
		[4.003, 0.04],
	] as const;
	for (let i = 0; i < length * RATE; i++) {
		const place = start + i;
		if (place >= track.length && !loop) break;
		const time = i / RATE;
		const shape = smooth(time / rise) * smooth((length - time) / fall);
		let sum = 0;
		for (const [ratio, strength] of harmonics) {
			sum += strength * Math.sin(2 * Math.PI * hz * ratio * time);
		}
		add(track, place % track.length, level * shape * sum * 0.4);
	}
}

/** A drop falls into water: a tone that slides upwards as the bubble closes. */
export function drip(track: Track, at: number, hz: number, level: number) {
	const start = Math.round(at * RATE);
	let phase = 0;
	for (let i = 0; i < 0.24 * RATE && start + i < track.length; i++) {
		const time = i / RATE;
		phase += (2 * Math.PI * hz * (0.62 + 0.5 * smooth(time / 0.07))) / RATE;
		const risen = smooth(time / 0.01) * Math.exp(-time / 0.042);
		add(track, start + i, level * Math.sin(phase) * risen);
	}
}

type Shape = (time: number) => number;

/**
 * Noise between two pitches, as loud as `shape` says. In a loop it flows over
 * the seam without a break.
 */
export function rustle(
	track: Track,
	from: number,
	to: number | Shape,
	level: number,
	shape: Shape,
	seed = 1,
) {
	const roll = dice(seed);
	const source = Float64Array.from(track, () => roll() * 2 - 1);
	let [low1, low2, deep1, deep2] = [0, 0, 0, 0];
	// The first round only fills the filters.
	for (let i = 0; i < 2 * track.length; i++) {
		const place = i % track.length;
		const time = place / RATE;
		const top = typeof to === "number" ? to : to(time);
		const a = 1 - Math.exp((-2 * Math.PI * top) / RATE);
		const b = 1 - Math.exp((-2 * Math.PI * from) / RATE);
		low1 += a * ((source[place] as number) - low1);
		low2 += a * (low1 - low2);
		deep1 += b * (low2 - deep1);
		deep2 += b * (low2 - deep1 - deep2);
		if (i >= track.length) {
			add(track, place, level * (low2 - deep1 - deep2) * shape(time));
		}
	}
}

/** Up over `rise`, then down to a third every `decay` seconds. */
export const puff =
	(at: number, rise: number, decay: number): Shape =>
	(time) =>
		time < at
			? 0
			: smooth((time - at) / rise) *
				Math.exp(-Math.max(0, time - at - rise) / decay);

/** A small room with soft walls. In a loop its echo goes on over the seam. */
export function room(
	track: Track,
	wet: number,
	{ size = 1, side = 0, loop = false } = {},
): Track {
	const lines = [0.0297, 0.0371, 0.0411, 0.0437].map((delay, i) => ({
		samples: new Float64Array(
			Math.round((delay + side * 0.0007 * (i + 1)) * size * RATE),
		),
		damped: 0,
	}));
	const out = Float64Array.from(track);
	const rounds = loop ? 2 : 1;
	for (let i = 0; i < rounds * track.length; i++) {
		const place = i % track.length;
		const heard = lines.map(
			({ samples }) => samples[i % samples.length] as number,
		);
		const sum = heard.reduce((total, sample) => total + sample, 0);
		lines.forEach((line, n) => {
			// Each wall gives back its own sound less half of everybody's.
			const back = (heard[n] as number) - sum / 2;
			line.damped += 0.45 * (back - line.damped);
			line.samples[i % line.samples.length] =
				(track[place] as number) * 0.5 + line.damped * 0.8;
		});
		if (i >= (rounds - 1) * track.length) {
			out[place] = (track[place] as number) + (wet * sum) / 2;
		}
	}
	return out;
}

/** Slides an effect to silence at both ends, so that it never clicks. */
export function rounded(track: Track, rise = 0.002, fall = 0.06): Track {
	const length = track.length / RATE;
	return track.map((sample, i) => {
		const time = i / RATE;
		return sample * smooth(time / rise) * smooth((length - time) / fall);
	});
}

/** Takes away what lies below hearing: it would only push the speaker about. */
export function cleaned(track: Track): Track {
	const keep = Math.exp((-2 * Math.PI * 45) / RATE);
	let [before, out] = [0, 0];
	const clean = new Float64Array(track.length);
	// The first round finds out where a loop comes from.
	for (let i = 0; i < 2 * track.length; i++) {
		const sample = track[i % track.length] as number;
		out = keep * (out + sample - before);
		before = sample;
		clean[i % track.length] = out;
	}
	return clean;
}

const loudest = (tracks: readonly Track[]) =>
	tracks.reduce(
		(peak, track) =>
			track.reduce((top, sample) => Math.max(top, Math.abs(sample)), peak),
		0,
	);

/** A sound file of 16 bits a sample; two tracks are left and right. */
export function wav(tracks: readonly Track[], peak: number): Buffer {
	const gain = (10 ** (peak / 20) / loudest(tracks)) * 32767;
	const count = tracks[0]?.length ?? 0;
	const bytes = count * tracks.length * 2;
	const file = Buffer.alloc(44 + bytes);
	file.write("RIFF", 0);
	file.writeUInt32LE(36 + bytes, 4);
	file.write("WAVEfmt ", 8);
	file.writeUInt32LE(16, 16);
	file.writeUInt16LE(1, 20);
	file.writeUInt16LE(tracks.length, 22);
	file.writeUInt32LE(RATE, 24);
	file.writeUInt32LE(RATE * tracks.length * 2, 28);
	file.writeUInt16LE(tracks.length * 2, 32);
	file.writeUInt16LE(16, 34);
	file.write("data", 36);
	file.writeUInt32LE(bytes, 40);
	const roll = dice(7);
	for (let i = 0; i < count; i++) {
		tracks.forEach((track, side) => {
			// A hair of noise in place of the rounding's crackle in quiet tails.
			const dither = track[i] ? roll() - roll() : 0;
			file.writeInt16LE(
				Math.round((track[i] as number) * gain + dither * 0.5),
				44 + (i * tracks.length + side) * 2,
			);
		});
	}
	return file;
}
