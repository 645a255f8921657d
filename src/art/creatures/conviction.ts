/*
 * Draws an elephant facing left, from small parts that each return one shape at full size. The
 * recipe puts the head together first, enlarges it by a factor that shrinks towards 1 as the stage
 * rises, and lays it over the body. The whole list is then scaled by stage, so the head carries
 * both factors and its seat has to multiply both as well.
 */
import {
	BODY,
	blob,
	box,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.56, 2: 0.68, 3: 0.8, 4: 0.9, 5: 0.97 };

/** How large the head is for its body: the young ones have most of their growing to do. */
const HEADS = { 1: 1.26, 2: 1.16, 3: 1.08, 4: 1.02, 5: 1 };

/** Back and belly on four pillars. */
const body = () =>
	blob(
		[
			[80, 74],
			[108, 55],
			[146, 52],
			[180, 70],
			[193, 106],
			[191, 140],
			[190, 176, 0.2],
			[159, 176, 0.2],
			[157, 148, 0.6],
			[138, 140],
			[121, 148, 0.6],
			[119, 176, 0.2],
			[84, 176, 0.2],
			[82, 140],
		],
		BODY,
	);

/**
 * Centred on x 58, which the head seat relies on.
 */
const forehead = () =>
	blob(
		[
			[58, 45],
			[82, 54],
			[93, 80],
			[84, 108],
			[58, 122],
			[32, 108],
			[23, 80],
			[34, 54],
		],
		BODY,
	);

/**
 * Starts at 57, 96, the point the recipe swings it about, so the root stays put while the tip
 * travels.
 */
const trunk = () =>
	stroke(
		[
			[57, 96],
			[53, 126],
			[46, 154],
			[26, 166],
			[10, 154],
			[11, 138],
		],
		34,
		BODY,
		13,
	);

/**
 * Its first point is likewise its pivot in the recipe.
 */
const tail = () =>
	solid(
		stroke(
			[
				[184, 76],
				[201, 96],
				[203, 122],
			],
			8,
			BODY,
			4,
		),
		ellipse(203, 127, 6, 10, BODY),
	);

const ear = () =>
	blob(
		[
			[84, 62, 0.6],
			[108, 58],
			[132, 72],
			[134, 100],
			[114, 128, 0.7],
			[98, 116],
			[86, 104, 0.6],
		],
		SHADE,
	);

/**
 * side is -1 or 1 and throws the tip 14 to that side: tusk(36, -1) ends at x 22, tusk(78, 1) at x
 * 92.
 */
const tusk = (x: number, side: number) =>
	blob(
		[
			[x - 7, 108, 0.4],
			[x + 7, 108, 0.4],
			[x + 5 + side * 3, 126],
			[x + side * 14, 138, 0.1],
			[x - 6 + side * 2, 126],
		],
		EYE,
	);

/**
 * Three nails for the front foot, x 84 to 119, and three for the hind foot, x 159 to 190.
 */
const nails = () =>
	solid(
		...[92, 102, 112, 166, 175, 184].map((x) => ellipse(x, 173, 4, 4, SHADE)),
	);

const saddle = () =>
	blob(
		[
			[141, 53, 0.2],
			[176, 64, 0.2],
			[178, 98, 0.2],
			[162, 111, 0.2],
			[146, 95, 0.2],
		],
		SHADE,
	);

/**
 * The wall reaches down to y 66, below the line of the back; the body is drawn later and hides its
 * foot.
 */
const tower = () =>
	solid(
		box(133, 22, 40, 44, BODY),
		...[127, 146, 165].map((x) => box(x, 4, 14, 14, BODY)),
		box(127, 13, 52, 11, BODY),
	);

/** An elephant: what it stands for stays where it is. */
export const conviction: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const grown = HEADS[stage];
	const r = 14.5 - stage * 0.4;
	const frown = 2 + stage * 1.5;
	// Tusks go in before the trunk, so the trunk overlaps them. The second lid sits at 72 because
	// that is 42 mirrored about 57, the middle given to the eyes; the lids are separate calls so
	// that their tilts can oppose each other.
	const head = [
		forehead(),
		...moving(rotate(-9, 88, 62), ear()),
		...(stage >= 3 ? [join(tusk(36, -1), tusk(78, 1))] : []),
		...moving(rotate(9, 57, 96), trunk()),
		...eye(42, 82, r, r * 1.15, { look: [-1, 1], twin: 57, pupil: r * 0.55 }),
		join(
			lid(42, 82, r, r * 1.15, 0.16, { tilt: frown }),
			lid(72, 82, r, r * 1.15, 0.16, { tilt: -frown }),
		),
	];
	const shapes: Shape[] = [
		...(stage === 5 ? [tower(), ellipse(153, 40, 5, 8, EYE)] : []),
		...moving(rotate(-12, 184, 76), tail()),
		body(),
		nails(),
		...(stage >= 4 ? [saddle()] : []),
		...scaled(head, grown, 80),
	];
	// In full-size terms the head seat is at x 80 - 22 * grown, which follows the 80 handed to
	// scaled for the head.
	return {
		shapes: scaled(shapes, size),
		motion: squash(1.01, 0.985),
		head: {
			x: 100 - (20 + 22 * grown) * size,
			y: 176 - 124 * size * grown,
			width: 56 * size * grown,
		},
		neck: { x: 100 - 4 * size, y: 176 - 52 * size, width: 60 * size },
	};
};
