/** Small figures that several items carry. */
import { creatures } from "../../../src/art/creatures";
import type { Stage } from "../../../src/art/creatures/creature";
import { BODY, EYE, SHADE, toLayers } from "../../../src/art/draw";
import { disc, fill, group, line } from "../../../src/art/things/marks";
import type { SpeciesId } from "../../../src/data/species";
import {
	around,
	dark,
	dots,
	flower,
	gleam,
	INK,
	lit,
	oval,
	sized,
	solid,
} from "./brushes";

/**
 * A ball in three discs, returned as an array that callers spread. The lighter disc is shifted up
 * and left so that the dark one shows as a shadow at the lower right. At size 10 it has radius 8.3
 * and moves by 1.2 both ways, about 1.7 along the diagonal, so it just stays inside the dark disc;
 * a larger factor would make it stick out.
 */
export const bead = (colour: string, x: number, y: number, size: number) => [
	disc(dark(colour, 0.24), x, y, size),
	disc(colour, x - size * 0.12, y - size * 0.12, size * 0.83),
	disc(
		"#FFFFFF",
		x - size * 0.35,
		y - size * 0.38,
		size * 0.25,
		size * 0.25,
		0.8,
	),
];

/** A cut stone that stands on its point. */
export const gem = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 10,
		fill(colour, "M-6-8H6L11-2 0 11-11-2Z"),
		fill(dark(colour, 0.22), "M6-8L11-2 0 11 4-2Z"),
		fill(lit(colour, 0.6), "M-6-8H0L-4-2H-11Z"),
		fill(lit(colour, 0.35), "M0-8L4-2 0 11-4-2Z"),
	);

/**
 * Drawn about 10 units from the middle to each point, so dividing by 10 makes `size` the radius.
 */
export const star = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 10,
		fill(
			colour,
			"M0-10L3-4 9.5-3 4.8 1.6 5.9 8.1 0 5-5.9 8.1-4.8 1.6-9.5-3-3-4Z",
		),
	);

/**
 * The path runs from y -10 to 10, so `size` is half the height.
 */
export const bolt = (colour: string, x: number, y: number, size: number) =>
	sized(x, y, size / 10, fill(colour, "M3-10L-6 2H-1L-3 10 6-2H1Z"));

/** A dark eye with a glint. */
export const beady = (x: number, y: number, size = 3) => [
	disc(INK, x, y, size),
	disc("#FFFFFF", x - size * 0.3, y - size * 0.35, size * 0.36),
];

/**
 * One arm of length 10 points up from the middle and is repeated six times around it.
 */
export const snowflake = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 10,
		...around(6, 0, 0, line(colour, 1.9, "M0 0V-10M-3-8L0-5.5 3-8")),
	);

/**
 * The flower is drawn at size 30 and scaled from there: size 12 gives a factor of 0.4. The dark
 * inner petals lie over the flower, and the stamen with its dots over both.
 */
export const hibiscus = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 30,
		...flower(0, 0, 30, colour, { middle: dark(colour, 0.4), width: 0.47 }),
		...around(5, 0, 0, fill(dark(colour, 0.3), "M-4-4L0-19 4-4Z")),
		line("#FFE9A8", 3, "M0 0Q8-4 14-15"),
		...dots("#FFD24D", 2.8, 14, -17, 10, -14, 17, -12),
	);

/**
 * Each wing reaches 21 units, so `size` is roughly half the wingspan.
 */
export const bat = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 20,
		fill(
			colour,
			"M0-4L4-10 5-3Q12-5 15-11 21-5 20 4 15 0 12 6 7 2 0 11-7 2-12 6-15 0-20 4-21-5-15-11-12-5-5-3L-4-10Z",
		),
	);

/**
 * The legs of one side are drawn once and mirrored by a scale of -1. They start 12 to 16 units
 * from the middle, inside the body of radius 22, which comes later and hides those ends. The legs
 * reach out to 45, so dividing by 46 keeps them within `size`.
 */
export const spider = (colour: string, x: number, y: number, size: number) =>
	sized(
		x,
		y,
		size / 46,
		...[1, -1].map((side) =>
			group(
				`scale(${side} 1)`,
				line(
					dark(colour, 0.12),
					4.5,
					"M12-10L30-28 44-10M16-3L34-11 45 10M16 4L33 5 40 24M12 10L25 16 28 28",
				),
			),
		),
		...solid(colour, oval(0, 0, 22, 23)),
		disc("#FFFFFF", -8, 3, 7),
		disc("#FFFFFF", 8, 3, 7),
		...beady(-7, 4, 3.6),
		...beady(7, 4, 3.6),
		gleam(-10, -13, 4, 55),
	);

/**
 * The colours that `creature` puts in place of the three placeholder fills; without a coat those
 * fills stay as they are.
 */
export interface Coat {
	primary: string;
	secondary: string;
	eye: string;
}

/** Whatever bears the name of the gems. */
export const ZOLT: Coat = {
	primary: "#FFC933",
	secondary: "#F0762E",
	eye: "#FFFFFF",
};

/** A creature around x and y, with `size` as its longer side. */
export function creature(
	species: SpeciesId,
	stage: Stage,
	x: number,
	y: number,
	size: number,
	coat?: Coat,
) {
	const { shapes } = creatures[species](stage);
	// Outlines become one flat list in which x and y alternate, so each outline needs an even
	// count of numbers, or the axes would swap for those after it.
	const numbers = shapes.flatMap((shape) => shape.outlines.flat());
	// Axis 0 picks the even indices (x), axis 1 the odd ones (y). Numbers from 10 to 50 give a
	// middle of 30 and a length of 40. With no numbers at all the results would not be finite.
	const span = (axis: number) => {
		const along = numbers.filter((_, i) => i % 2 === axis);
		const [low, high] = [Math.min(...along), Math.max(...along)];
		return { middle: (low + high) / 2, length: high - low };
	};
	const [across, down] = [span(0), span(1)];
	const paints: Record<string, string> = coat
		? { [BODY]: coat.primary, [SHADE]: coat.secondary, [EYE]: coat.eye }
		: {};
	// Copies each shape instead of recolouring it in place; a fill that is no placeholder is kept.
	const painted = shapes.map((shape) => ({
		...shape,
		fill: paints[shape.fill] ?? shape.fill,
	}));
	// The inner group first moves the middle of the shapes to 0 0, so that scaling happens around
	// it. A creature 40 wide and 80 high at size 20 gets a factor of 0.25 and becomes 10 by 20.
	return sized(
		x,
		y,
		size / Math.max(across.length, down.length),
		group(`translate(${-across.middle} ${-down.middle})`, ...toLayers(painted)),
	);
}

/** Hangs a face on whatever it is drawn over. */
export const smile = (x: number, y: number, size = 1, colour = INK) =>
	sized(
		x,
		y,
		size,
		...dots(colour, 2.8, -9, -3, 9, -3),
		line(colour, 2.6, "M-6 5Q0 11 6 5"),
	);
