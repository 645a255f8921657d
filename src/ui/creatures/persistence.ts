/*
 * Draws a whale at full size and lets grown fit it to the stage. The spout has its own growth on
 * top, and the tail is the part that turns while the body's motion is a rotation by zero.
 */
import {
	BODY,
	bar,
	blob,
	crescent,
	EYE,
	eye,
	moving,
	rotate,
	SHADE,
	solid,
	stroke,
} from "../art/draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** A small whale that keeps swimming where it is. */
export const persistence: CreatureRecipe = (stage) => {
	// Height of the water column above the back, before the overall scaling. It grows much faster
	// than the body: 12 to 66 here, against a scale of 0.48 to 1.
	const spout = byStage(stage, 12, 26, 44, 60, 66);
	const blow = 108;
	const from = 86;
	// Smaller y is higher up, so the height is subtracted: 74 at stage 1 and 20 at stage 5. Both
	// falling jets are placed from this value and move up with it.
	const top = from - spout;

	// The column starts at from + 6, a little inside the back, so no gap shows at its foot. A zero
	// rotation leaves points where they are, which keeps spout and body still.
	return grown(
		{
			shapes: [
				...moving(
					rotate(0),
					solid(
						bar([blow, from + 6], [blow, top], 7, SHADE, 9),
						stroke(
							[
								[blow, top + 4],
								[blow - 12, top - 8],
								[blow - 26, top + 2],
								[blow - 28, top + 18],
							],
							10,
							SHADE,
							4,
						),
						stroke(
							[
								[blow, top + 4],
								[blow + 12, top - 8],
								[blow + 26, top + 2],
								[blow + 28, top + 18],
							],
							10,
							SHADE,
							4,
						),
					),
				),
				...moving(
					rotate(-8, 150, 130),
					blob(
						[
							[134, 104],
							[162, 100],
							[172, 74],
							[152, 56, 0.4],
							[176, 54],
							[184, 64],
							[196, 52],
							[212, 56, 0.4],
							[194, 78],
							[186, 124],
							[140, 160],
						],
						BODY,
					),
				),
				blob(
					[
						[80, 82],
						[126, 90],
						[158, 122],
						[146, 160],
						[96, 177],
						[36, 168],
						[8, 132],
						[28, 94],
					],
					BODY,
				),
				blob(
					[
						[12, 140],
						[60, 152],
						[118, 148],
						[140, 160],
						[96, 176],
						[38, 167],
					],
					SHADE,
				),
				...eye(42, 122, 10, 11, { look: [-1, 1] }),
				...eye(84, 122, 10, 11, { look: [-1, 1] }),
				crescent(62, 136, 12, 6, EYE, 3),
			],
			motion: rotate(0),
			head: { x: 66, y: 86, width: 66, tilt: -4 },
			neck: { x: 80, y: 146, width: 120 },
		},
		byStage(stage, 0.48, 0.6, 0.73, 0.86, 1),
	);
};
