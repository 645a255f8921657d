import {
	disc,
	drop,
	during,
	easeOut,
	melted,
	type Recipe,
	smooth,
	sparkle,
	swarm,
	swell,
} from "./kit";

/** From a flame's rim to its heart. */
type Heat = readonly [string, string, string, string];

const HEARTH = 83;

/** How strongly the fire is fed: it catches, roars and goes out. */
const fuel = (t: number) =>
	easeOut(during(t, -0.02, 0.3), 2) * (1 - smooth(during(t, 0.6, 0.94)));

/** Where each tongue stands across the fire, and its share of the full height. */
const TONGUES = [
	[-1, 0.42],
	[1, 0.47],
	[-0.72, 0.64],
	[0.7, 0.7],
	[-0.36, 0.86],
	[0.38, 0.8],
	[0, 1],
] as const;

/** Each tongue stretches, lets its tip fly off and sinks back. Inner bands are smaller. */
function tongues(seed: string, t: number, band: number, twist: number) {
	return swarm(seed, TONGUES.length, (between, index) => {
		const [side, share] = TONGUES[index] ?? [0, 1];
		const phase = between(0, 1);
		const pace = between(4.2, 5.4);
		const beat = (t * pace + phase + band * 0.08) % 1;
		// The outer tongues catch last and die first.
		const fed = (at: number) => during(fuel(at), 0.3 * Math.abs(side), 1);
		const size = fed(t) ** 0.7;
		const reach = share * (1 - 0.21 * band);
		const stretch = beat < 0.75 ? smooth(beat / 0.75) : smooth((1 - beat) * 4);
		const height = 60 * size * reach * (0.84 + 0.2 * stretch);
		const spread = 29 * fuel(t) ** 0.8 * (1 - 0.19 * band);
		const girth =
			(11.5 - 3.4 * Math.abs(side)) * (1 - 0.19 * band) * size ** 0.7;
		const foot = HEARTH - girth - (1.7 * band + 3 * side * side) * size;
		const across = (rise: number) =>
			50 +
			side *
				spread *
				(0.62 + 0.5 * easeOut(during(rise, 0, 20), 2) - rise / 220) +
			twist * during(rise, 0, 34) * Math.sin(rise / 7.5 - t * 27 + phase * 2.5);

		const STEPS = 20;
		const edge = (way: number) =>
			Array.from({ length: STEPS + 1 }, (_, step) => {
				const up = step / STEPS;
				const half = girth * (1 - up ** 1.5) * (1 + 0.12 * swell(up));
				return `${across(up * height) + way * half} ${foot - up * height}`;
			});
		const body =
			size > 0
				? `<path d="M${[...edge(-1), ...edge(1).reverse()].join("L")}Z"/>${disc(across(0), foot, girth, "black")}`
				: "";

		const flown = (beat + 0.3) % 1;
		const left = fed(t - flown / pace);
		const rise = 52 * left ** 0.7 * reach + 17 * flown;
		const lean = (across(rise + 2) - across(rise)) * 22;
		const r = (2.7 - 0.5 * band) * left * (1 - flown ** 1.5);
		return body + drop(across(rise), foot - rise, r, "black", lean, 1.25);
	});
}

/** Sparks that leave the fire; the last ones linger as stars. */
function embers(seed: string, t: number, heat: Heat) {
	const sparks = swarm(`${seed} sparks`, 34, (between) => {
		const born = between(0.08, 0.7);
		const age = during(t, born, born + 0.28);
		const side = between(-1, 1);
		const x = 50 + side * (22 + 18 * age) + 2.5 * Math.sin(age * 7 + born * 40);
		const y = between(52, 70) - between(26, 46) * easeOut(age, 1.5);
		const colour = between(0, 1) < 0.5 ? heat[1] : heat[2];
		return disc(x, y, between(0.5, 1.1) * swell(age ** 0.6) - 0.01, colour);
	});
	const stars = swarm(`${seed} stars`, 9, (between, index) => {
		const born = between(0.62, 0.78);
		const age = during(t, born, born + 0.22);
		const x = 22 + index * 7 + between(-2, 2);
		const y = 24 + 42 * ((index * 0.618) % 1) - 12 * age;
		const r = between(2.4, 4.6) * swell(age);
		return sparkle(x, y, r, heat[2]) + sparkle(x, y, r * 0.55, heat[3]);
	});
	return sparks + stars;
}

/** A bonfire that catches, roars, and leaves nothing but a few stars. */
export const bonfire =
	(seed: string, heat: Heat, twist: number): Recipe =>
	(t) =>
		heat
			.map((colour, band) =>
				melted(tongues(seed, t, band, twist), colour, 0.55),
			)
			.join("") + embers(seed, t, heat);
