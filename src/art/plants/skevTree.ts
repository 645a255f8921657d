/*
 * Draws a tree whose crown is made of eyes, each on a trunk of its own from a common foot. Two
 * roots spread along the ground. Over the wood lie the leafy lashes, then for each eye a light
 * disc, the iris, the pupil and a glint, all scaled by the eye's radius.
 */
import { ellipse, join, type Shape, solid, stroke } from "../draw";
import { growing, type Lump, type PlantStage, trunk } from "./plant";

/** Its eyes: one at first, then one for every branch. */
const EYES: Record<PlantStage, Lump[]> = {
	1: [[104, 142, 12]],
	2: [[106, 106, 19]],
	3: [
		[112, 72, 25],
		[58, 104, 15],
	],
	4: [
		[108, 52, 32],
		[46, 92, 19],
		[158, 106, 17],
	],
	5: [
		[100, 58, 37],
		[35, 84, 22],
		[165, 88, 23],
		[54, 136, 13],
		[148, 140, 12],
	],
};

/** Nobody planted it. It looks at everyone, and likes what it sees. */
export const skevTree = growing([18, 28, 40, 52, 62], (stage, paint) => {
	const eyes = EYES[stage];
	const light = paint("#8D6FD1", "primary");
	const shade = paint("#5C4399", "secondary");
	// Joins what make returns for all eyes into one layer. The pupils drawn through it look
	// towards the middle of the plant: at x = 35 a pupil moves (100 - 35) × 0.06 = 3.9 to the
	// right.
	const all = (make: (eye: Lump, i: number) => Shape[]) =>
		join(...eyes.flatMap(make));
	// The first trunk is thicker, and its 8 to the left and then to the right keep it winding even
	// when the eye is straight above: at stage 5 it passes (92, 158) and (108, 115). The others
	// first bend away from their eye's side.
	return [
		solid(
			...eyes.map(([x, y, r], i) =>
				trunk(
					[
						[100, 188],
						[100 - (x - 100) * 0.16 + (i ? 0 : -8), 158],
						[(x + 100) / 2 + (i ? 0 : 8), (y + 172) / 2],
						[x, y + r * 0.5],
					],
					(i ? 4 : 7) + stage * 1.8,
					"#4B3F6B",
					r * 0.26,
				),
			),
			stroke(
				[
					[100, 176],
					[82, 184],
					[66 - stage * 3, 187],
				],
				4 + stage * 1.4,
				"#4B3F6B",
				2,
			),
			stroke(
				[
					[100, 176],
					[120, 184],
					[134 + stage * 3, 187],
				],
				4 + stage * 1.4,
				"#4B3F6B",
				2,
			),
		),
		// Lashes of leaves around every eye
		solid(
			...eyes.flatMap(([x, y, r]) =>
				Array.from({ length: 11 }, (_, i) => {
					// Eleven steps of 32.7 degrees nearly close the circle. The position needs
					// radians, while ellipse takes the same angle in degrees, so each lash points
					// outwards.
					const turn = ((i * 32.7 + 8) * Math.PI) / 180;
					return ellipse(
						x + Math.sin(turn) * r * 1.02,
						y - Math.cos(turn) * r * 1.02,
						r * 0.26,
						r * 0.44,
						shade,
						i * 32.7 + 8,
					);
				}),
			),
		),
		all(([x, y, r]) => [ellipse(x, y, r, r, light)]),
		all(([x, y, r]) => [
			ellipse(x, y, r * 0.72, r * 0.66, paint("#D9FBE8", "eye")),
		]),
		all(([x, y, r]) => [
			ellipse(
				x + (100 - x) * 0.06,
				y + r * 0.12,
				r * 0.36,
				r * 0.42,
				"#2B2144",
			),
		]),
		all(([x, y, r]) => [
			ellipse(
				x + (100 - x) * 0.06 - r * 0.12,
				y - r * 0.04,
				r * 0.12,
				r * 0.14,
				"#FFFFFF",
			),
		]),
	];
});
