/*
 * Draws a horned beetle facing left, with its horns growing faster than the rest of it. Parts are
 * laid out at full size and layered from the legs up to the eyelids, and grown scales drawing,
 * seats and movement at the end. The horns have a length factor of their own on top of that.
 */
import {
	BODY,
	bar,
	blob,
	ellipse,
	eye,
	lid,
	moving,
	type Point,
	rotate,
	SHADE,
	solid,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** A rhinoceros beetle. Whatever is in the way will not be. */
export const determination: CreatureRecipe = (stage) => {
	const reach = byStage(stage, 0.45, 0.65, 0.85, 1, 1.12);
	// Scales the points about 48, 104, inside the head, but not the width, so young horns are
	// short and stout. The long tip at 14, 36 lands near 33, 73 at stage 1 and 10, 28 at stage 5,
	// before the overall scale.
	const horn = (points: Point[], width: number) =>
		stroke(
			points.map(
				([x, y]): Point => [48 + (x - 48) * reach, 104 + (y - 104) * reach],
			),
			width,
			BODY,
			5,
		);
	// The knee sits 12 left of the midpoint between hip and foot: leg(70, 50) bends at x 48.
	const leg = (x: number, foot: number) =>
		solid(
			stroke(
				[
					[x, 136],
					[(x + foot) / 2 - 12, 142],
					[foot, 158],
				],
				13,
				BODY,
				9,
			),
			bar([foot, 153], [foot - 7, 177], 9, BODY, 4),
		);

	// The wing at stage 5 is drawn before the wing case, which covers its root. Up to stage 3 the
	// case turns by 0 degrees and so gets no movement of its own.
	return grown(
		{
			shapes: [
				solid(leg(70, 50), leg(108, 100), leg(146, 158)),
				...(stage === 5
					? moving(
							rotate(-8, 84, 90),
							blob(
								[
									[84, 88],
									[120, 40],
									[178, 34],
									[196, 62],
									[150, 92],
								],
								SHADE,
							),
						)
					: []),
				...moving(
					rotate(stage > 3 ? -4 : 0, 80, 92),
					blob(
						[
							[76, 82],
							[112, 60],
							[160, 70],
							[188, 112],
							[184, 140],
							[130, 148],
							[84, 142],
						],
						BODY,
					),
					solid(
						stroke(
							[
								[88, 84],
								[128, 86],
								[164, 104],
								[184, 132],
							],
							5,
							SHADE,
							2,
						),
					),
				),
				blob(
					[
						[60, 74],
						[88, 78],
						[94, 112],
						[84, 146],
						[56, 144],
						[44, 110],
					],
					BODY,
				),
				solid(
					horn(
						[
							[50, 116],
							[24, 104],
							[8, 74],
							[14, 36],
						],
						22,
					),
					...(stage > 2
						? [
								horn(
									[
										[70, 90],
										[62, 62],
										[44, 44],
										[26, 42],
									],
									20,
								),
							]
						: []),
				),
				ellipse(48, 126, 27, 25, BODY),
				...eye(38, 124, 11, 12, { look: [-3, 1], pupil: 5 }),
				...eye(62, 122, 10, 11, { look: [-3, 1], pupil: 4.6 }),
				solid(
					lid(38, 124, 11, 12, 0.34, { tilt: -4, fill: SHADE }),
					lid(62, 122, 10, 11, 0.38, { tilt: -22, fill: SHADE }),
				),
			],
			// Pushes the body forward while the feet hold: y 177 stays, y 157 moves 4 left, and
			// from y 137 upwards the clamp keeps the shift at 8, so the upper part moves as one
			// piece.
			motion: (x, y) => [x - 8 * Math.min(1, Math.max(0, (177 - y) / 40)), y],
			head: { x: 66, y: 88, width: 46, tilt: -10 },
			neck: { x: 87, y: 115, width: 60, tilt: -60 },
		},
		byStage(stage, 0.5, 0.64, 0.76, 0.88, 1),
	);
};
