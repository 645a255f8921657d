/*
 * Draws an owl under a tall hat, at one fixed body size that grown then scales. Only the hat's
 * height changes the full-size outline, and its tip, decoration and head anchor all follow from
 * it. Wings join at stage 3, a ring above the hat at stage 4 and two small side diamonds at stage
 * 5.
 */
import {
	BODY,
	blob,
	chain,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	ring,
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/**
 * Both numbers grow, and hat is scaled by size as well, so the hat gains on the body: 50 * 0.68 =
 * 34 at stage 1 against 84 at stage 5.
 */
const BUILDS: Record<Stage, { size: number; hat: number }> = {
	1: { size: 0.68, hat: 50 },
	2: { size: 0.76, hat: 58 },
	3: { size: 0.84, hat: 64 },
	4: { size: 0.92, hat: 74 },
	5: { size: 1, hat: 84 },
};

/** An owl that was born with a bishop's hat and looks down on you from under it. */
export const sanctimony: CreatureRecipe = (stage) => {
	const { size, hat } = BUILDS[stage];
	// Measured up from y 88, close to the brim: 38 at stage 1 and 4 at stage 5, before scaling.
	const tip = 88 - hat;
	// A pointed rhombus around x, y, 2r wide and 2.6r high.
	const diamond = (x: number, y: number, r: number) =>
		blob(
			[
				[x, y - r * 1.3, 0],
				[x + r, y, 0],
				[x, y + r * 1.3, 0],
				[x - r, y, 0],
			],
			EYE,
		);
	// The second part of the body's motion pushes points above y 150 downwards by a twentieth of
	// their distance, so y 50 sinks by 5. The Math.max keeps lower points, such as the feet, from
	// being pulled up.
	return grown(
		{
			shapes: [
				...(stage > 3
					? moving(shift(0, -5), ring(100, tip - 4, 34, 9, 5, SHADE))
					: []),
				...(stage > 2
					? moving(
							rotate(4, 100, 90),
							twin(
								blob(
									[
										[136, 112],
										[162, 116],
										[178, 148, 0.2],
										[166, 150, 0.5],
										[164, 160, 0.2],
										[138, 154],
									],
									BODY,
								),
							),
						)
					: []),
				blob(
					mirrored([
						[102, tip, 0.2],
						[122 + hat * 0.08, tip + hat * 0.36],
						[140 + hat * 0.12, 84 - hat * 0.3],
						[134, 94, 0.3],
					]),
					BODY,
				),
				blob(
					mirrored([
						[106, 84],
						[136, 94],
						[154, 132],
						[142, 166],
						[114, 174],
					]),
					BODY,
				),
				twin(ellipse(116, 175, 12, 5, BODY)),
				blob(
					[
						[66, 84, 0.3],
						[100, 90],
						[134, 84, 0.3],
						[134, 94, 0.3],
						[100, 100],
						[66, 94, 0.3],
					],
					SHADE,
				),
				solid(
					diamond(100, 84 - hat * 0.42, 5 + stage),
					...(stage > 4 ? [diamond(80, 70, 4), diamond(120, 70, 4)] : []),
				),
				...eye(79, 118, 20, 20, { look: [3, 6], pupil: 8, twin: true }),
				lid(79, 118, 20, 20, 0.42, { fill: SHADE, tilt: -10, twin: true }),
				blob(
					[
						[92, 128, 0.4],
						[108, 128, 0.4],
						[100, 142, 0.2],
					],
					EYE,
				),
				...moving(
					shift(0, -3),
					twin(
						blob(
							[
								[101, 144, 0.3],
								[110, 150],
								[122, 168, 0.6],
								[101, 172, 0.4],
							],
							SHADE,
						),
					),
				),
			],
			motion: chain(squash(1.01, 0.985), (x, y) => [
				x,
				y + Math.max(0, (150 - y) * 0.05),
			]),
			head: { x: 100, y: tip + hat * 0.36, width: 42 + hat * 0.3 },
			neck: { x: 100, y: 148, width: 104 },
		},
		size,
	);
};
