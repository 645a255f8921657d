/*
 * Draws a bent, long-necked creature standing over a separate dot, with one large eye and one
 * small. Everything is laid out at full size, and grown then shrinks shapes, seats and movement
 * together, so numbers in the recipe stay in full-size units. Leaves, stripes and a ring around
 * the large eye with a handle are added as the stage rises.
 */
import {
	BODY,
	bar,
	blob,
	ellipse,
	eye,
	moving,
	rotate,
	SHADE,
	solid,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** A question mark that looks closer. Its dot is the seed it came from. */
export const curious: CreatureRecipe = (stage) => {
	// Falls with the stage while the overall scale rises, so the young have the larger head for
	// their body: 44 * 0.48 is about 21 at stage 1, against 36 at stage 5.
	const head = byStage(stage, 44, 42, 40, 38, 36);
	const big = head * 0.56;
	// Shared by the large eye and the ring with its handle, so they stay aligned; as const makes
	// it a pair that can be spread into the arguments.
	const eyeAt = [62, 46] as const;

	return grown(
		{
			shapes: [
				...(stage > 1
					? moving(
							rotate(9, 140, 60),
							blob(
								[
									[136, 34, 0.3],
									[160, 10],
									[184, 14, 0.3],
									[182, 40],
									[150, 58, 0.3],
								],
								SHADE,
							),
							...(stage > 3
								? [
										blob(
											[
												[142, 66, 0.3],
												[172, 60],
												[192, 76, 0.3],
												[176, 98],
												[142, 92, 0.3],
											],
											SHADE,
										),
									]
								: []),
						)
					: moving(
							rotate(9, 140, 60),
							blob(
								[
									[138, 36, 0.3],
									[152, 16],
									[172, 16, 0.3],
									[170, 36],
									[152, 50, 0.3],
								],
								SHADE,
							),
						)),
				solid(
					stroke(
						[
							[80, 36],
							[116, 18],
							[148, 44],
							[142, 86],
							[108, 110],
							[100, 142],
						],
						36,
						BODY,
						15,
					),
					ellipse(74, 44, head, head * 0.92, BODY, -14),
					blob(
						[
							[50, 46],
							[22, 72],
							[8, 68, 0.4],
							[12, 88, 0.4],
							[32, 84],
							[66, 74],
						],
						BODY,
					),
				),
				ellipse(100, 163, 18, 15, BODY),
				...(stage > 2
					? [
							solid(
								bar([132, 50], [147, 52], 5, SHADE),
								bar([131, 65], [146, 68], 5, SHADE),
								bar([126, 78], [139, 86], 5, SHADE),
								bar([114, 92], [124, 104], 5, SHADE),
							),
						]
					: []),
				...(stage > 4
					? [
							solid(
								ellipse(...eyeAt, big + 7, big + 7, SHADE),
								bar([eyeAt[0] - 12, eyeAt[1] + 18], [34, 122], 8, SHADE, 11),
							),
						]
					: []),
				...eye(...eyeAt, big, big * 1.04, {
					look: [-5, 4],
					pupil: big * 0.48,
				}),
				...eye(94, 34, big * 0.46, big * 0.5, { look: [-3, 2] }),
			],
			// A bend instead of a plain shift: the higher a point, the further it moves left and
			// down.
			motion: (x, y) => {
				// 0 at y 150 and anywhere lower, which keeps the ground end still, and 1 at y 20.
				const height = Math.max(0, (150 - y) / 130);
				// Squaring makes the bend gather towards the top: y 20 moves 10 left and 5 down, y
				// 85 only 2.5 and 1.25.
				return [x - 10 * height ** 2, y + 5 * height ** 2];
			},
			head: { x: 76, y: 44 - head * 0.72, width: head * 1.4, tilt: -6 },
			neck: { x: 146, y: 64, width: 44, tilt: 8 },
		},
		byStage(stage, 0.48, 0.61, 0.74, 0.88, 1),
	);
};
