/*
 * Draws a single scene of creatures half hidden in grass, with no stages and no foe. Depth comes
 * from the order alone: tall blades, then the big creature, then bushes over its lower part, then
 * the smaller ones, and last a row of short blades across their feet.
 */
import { BODY, ellipse, eye, SHADE } from "../draw";
import {
	at,
	beads,
	cord,
	dot,
	type Figure,
	GOLD,
	ground,
	line,
	oval,
	pair,
	patch,
	plate,
	pointsOf,
	puffs,
	shape,
	WHITE,
} from "./ink";

/**
 * Gives one blade for each root. Blades lean away from x 100, with 9 added or taken in turn, and
 * sizes repeat in threes as 1, 0.87 and 0.74. A first root at x 58 with size 1.7 turns by -8.4 - 9
 * = -17.4 at full size.
 */
const blades = (roots: string, size: number, fill: string): Figure =>
	pointsOf(roots).map(([x, y], i) =>
		at(
			[x, y, (x - 100) / 5 + (i % 2 ? 9 : -9), size * (1 - (i % 3) * 0.13)],
			shape(
				i % 2
					? "-6,0! -5,-26 7,-56! 5,-26 7,0!"
					: "6,0! 5,-26 -7,-56! -5,-26 -7,0!",
				fill,
				1.7,
			),
		),
	);

/** The long grass past the last bench, and who looks out of it. */
export const wilds = (): Figure => [
	ground(88),
	cord("152,180 160,38", 6, "#9A7350"),
	at(
		[163, 50, 9],
		plate("-24,-11 18,-11 29,0 18,11 -24,11 -20,2", "#DDB27C"),
		line("-13,-5 -9,5"),
		line("-5,-5 -1,5"),
		line("3,-5 7,5"),
	),
	blades("58,184 64,182 76,180 126,180 140,182 154,184", 1.7, "#3F8A5B"),
	at(
		[98, 104, -5],
		pair([
			patch("28,-18! 42,-30 54,-32! 50,-12 34,2!", BODY),
			patch("37,-13! 48,-25! 44,-12!", SHADE),
		]),
		line("0,-30 -3,-48 4,-60 15,-58 13,-49", 6, BODY),
		ellipse(0, 8, 38, 42, BODY),
		eye(-15, -6, 11, 13, { look: [3, -3] }),
		eye(15, -8, 13, 15, { look: [-2, -2] }),
	),
	puffs("52,164 76,154 104,152 130,158 150,168 100,168", 21, "#4FA468"),
	oval(136, 160, 18, 12, BODY),
	eye(129, 160, 5, 6, { look: [-1.5, 0], pupil: 2.6 }),
	eye(142, 160, 5, 6, { look: [-1.5, 0], pupil: 2.6 }),
	patch("24,176 22,146 34,128 34,112! 46,128 58,148 56,178", BODY),
	eye(40, 146, 9, 10, { look: [3, -2] }),
	blades(
		"26,190 39,191 52,192 66,192 80,192 94,193 108,192 122,193 138,193 154,192 166,191 174,190",
		0.6,
		"#86CB6B",
	),
	line("84,176 81,148", 1.6),
	at(
		[81, 145],
		beads("0,-5 5,-1.5 3,4 -3,4 -5,-1.5", 3.4, WHITE),
		dot(0, 0, 2.8, GOLD),
	),
];
