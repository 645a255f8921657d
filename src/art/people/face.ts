/** The parts of a head, drawn around its middle at 0,0: about 50 wide and 48 tall. */
import { ellipse, lid } from "../draw";
import {
	at,
	dot,
	type Figure,
	INK,
	inked,
	line,
	oval,
	pair,
	patch,
	shape,
	WHITE,
} from "./ink";

export interface Skin {
	tone: string;
	shade: string;
}

/** The right half of each jaw, from below the ear to beside the chin, and the chin's height. */
const JAWS = {
	round: ["24,11 14,21", 23.5],
	square: ["25,13 17,22", 23.5],
	long: ["21.5,13 12,24", 27],
	pointed: ["21,12 10,22.5", 26],
	full: ["28,13 18,24", 27],
} as const;

export type Jaw = keyof typeof JAWS;

export function skull(jaw: Jaw, { tone, shade }: Skin): Figure {
	const [right, chin] = JAWS[jaw];
	const left = right
		.split(" ")
		.map((point) => `-${point}`)
		.reverse()
		.join(" ");
	return [
		pair([oval(25, 4, 4.4, 5.4, tone), line("26.6,2 26.6,6", 1.3, shade)]),
		shape(`0,-24 17,-19 24,-4 ${right} 0,${chin} ${left} -24,-4 -17,-19`, tone),
	];
}

/** Reaches from behind the chin into the collar. */
export const neck = ({ shade }: Skin, half = 6) =>
	shape(`${-half},16! ${half},16! ${half},31! 0,35 ${-half},31!`, shade, 1.7);

export interface Gaze {
	look?: readonly [number, number];
	/** From 0, wide open, to 1. */
	closed?: number;
	/** Degrees by which the lids fall toward the nose; below 0 they plead. */
	frown?: number;
	size?: number;
	pupil?: number;
	/** The colour of the lids, where it isn't the skin's. */
	lids?: string;
	lashes?: boolean;
}

/** The creatures' eyes, under lids. */
export function eyes(
	skin: Skin,
	{
		look = [0, 0],
		closed = 0,
		frown = 0,
		size = 1,
		pupil = 3.6,
		lids = skin.tone,
		lashes,
	}: Gaze = {},
): Figure {
	const [rx, ry] = [5.9 * size, 6.8 * size];
	return [-1, 1].map((side) => {
		const x = side * 10.8;
		const [px, py] = [x + look[0] - side * 0.6, 2.4 + look[1]];
		const cover = lid(x, 2, rx, ry, closed, {
			tilt: -side * frown,
			fill: lids,
		});
		const rim = cover.outlines[0] as number[];
		const ends = [rim.slice(0, 2), rim.slice(24, 26)];
		const [lashX = 0, lashY = 0] = closed
			? (ends[side > 0 ? 1 : 0] as number[])
			: [x + side * rx * 0.8, 2 - ry * 0.6];
		return [
			inked(ellipse(x, 2, rx, ry, WHITE), 1.1),
			ellipse(px, py, pupil, pupil * 1.18, INK),
			dot(
				px - pupil * 0.32,
				py - pupil * (closed > 0.4 ? -0.1 : 0.42),
				pupil * 0.34,
				WHITE,
			),
			closed > 0 && [cover, line(ends.join(" "), 1.9)],
			lashes &&
				line(`${lashX},${lashY} ${lashX + side * 2.6},${lashY - 2.2}`, 1.7),
		];
	});
}

/** In bliss with a bend below 0, at rest with one above. */
export const shutEyes = (bend: number) =>
	pair(line(`5.8,3.5 10.8,${3.5 + bend} 15.8,3.5`, 2.1));

/** With a `slant` above 0 the inner ends come down. */
export const brows = (y: number, slant: number, colour = INK, width = 2.2) =>
	pair(line(`5.5,${y + slant} 11,${y - 1} 16.5,${y - slant}`, width, colour));

export const cheeks = (colour = "#F2695C", opacity = 0.4) =>
	pair({ ...ellipse(16.5, 12, 4.4, 2.8, colour), opacity });

export const nose = ({ shade }: Skin) => ellipse(0, 9.6, 2.4, 1.7, shade);

/** A closed mouth: a smile with a bend above 0, lopsided with a `tilt`. */
export const lips = (half: number, bend: number, tilt = 0, colour = INK) =>
	at(
		[0, 16 - bend / 2, tilt],
		line(`${-half},0 0,${bend} ${half},0`, colour === INK ? 1.7 : 2.6, colour),
	);

export const laugh = (size = 1) =>
	at(
		[0, 13, 0, size],
		shape("-7,0! 0,0.6 7,0! 4.6,6 0,7.8 -4.6,6", "#7A2338", 1.5),
		ellipse(0, 5.2, 3.6, 1.9, "#F58A8A"),
		size > 0.9 && patch("-5.8,0.8! 5.8,0.8! 5.2,2.6! -5.2,2.6!", WHITE),
	);

export const shout = at(
	[0, 17],
	shape("-6,3.4! -4.4,-2.4 0,-3.8 4.4,-2.4 6,3.4! 0,3", "#7A2338", 1.5),
	ellipse(0, 1.3, 3.2, 1.2, "#F58A8A"),
);
