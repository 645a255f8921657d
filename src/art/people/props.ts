/** What more than one person wears or carries. */
import {
	at,
	beads,
	dot,
	type Figure,
	GOLD,
	line,
	oval,
	pair,
	shape,
} from "./ink";

/** Around a neck at 0,0, with one end hanging down. */
export const scarf = (fill: string, stripe: string, length: number): Figure => [
	shape(`3,4! 14,3! 18,${length}! 7,${length + 2}!`, fill),
	Array.from({ length: Math.floor(length / 11) }, (_, i) => {
		// Stripes climb from the hanging end in steps of 9, while their number is the length
		// divided by 11, so the top one stays clear of the neck. A length of 22 gives two, at y 18
		// and 9; below 11 there are none.
		const y = length - 4 - i * 9;
		// Follows the slant of the cloth, whose left edge drifts from 3 to 7 on the way down.
		const x = 3 + (4 * y) / length;
		return line(`${x + 2},${y + 1} ${x + 9},${y}`, 2.4, stripe);
	}),
	[9, 12.5, 16].map((x) =>
		line(`${x},${length + 2} ${x + 0.5},${length + 5}`, 1.5),
	),
	shape("-16,-5! 0,-2 16,-5! 18,3 10,8 0,9 -10,8 -18,3", fill),
	line("-11,2 0,4.6 11,2", 1.6, stripe),
];

/**
 * The plain middle dot closes the gap between the five petals, so it has to come before the
 * smaller gold one.
 */
export const blossom = (fill: string): Figure => [
	beads("0,-4.4 4.2,-1.4 2.6,3.6 -2.6,3.6 -4.2,-1.4", 3.4, fill),
	dot(0, 0, 3.4, fill),
	dot(0, 0, 1.9, GOLD),
];

/** A butterfly or a moth. */
export const wings = (fill: string, spot: string): Figure => [
	pair([
		oval(4.6, 4.4, 4, 4.6, fill, -30),
		shape("0,0! 5,-8 12,-9 11,-1", fill, 1.5),
		dot(7.4, -4.4, 1.7, spot),
		line("0,-4 2.4,-10", 1),
	]),
	line("0,-4 0,6", 2.6),
];

export const sparkle = (x: number, y: number, size = 1) =>
	at(
		[x, y, 0, size],
		shape(
			"0,-6! 1.6,-1.6 6,0! 1.6,1.6 0,6! -1.6,1.6 -6,0! -1.6,-1.6",
			"#FFE9A0",
			1,
		),
	);
