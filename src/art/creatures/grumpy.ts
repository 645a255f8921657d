/*
 * Builds a boulder creature in shares of its own half width and height, so the same outline serves
 * a small squat stage and a large one. Two helpers turn shares into coordinates, and ears, brows,
 * eyes and teeth are described for one side and mirrored. Feet, cracks and the flower join at
 * stages 2, 3 and 4. The jaw is painted late, over the body, and slides sideways with its teeth.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A boulder with an underbite. The flower on its head is none of its business. */
export const grumpy: CreatureRecipe = (stage) => {
	const half = byStage(stage, 34, 46, 60, 74, 90);
	const top = byStage(stage, 124, 106, 86, 64, 40);
	// At stage 1 the body itself reaches the ground; later it is raised and feet fill the space
	// down to 177.
	const sole = byStage(stage, 177, 166, 162, 158, 154);
	const tall = sole - top;
	const jawY = top + tall * 0.66;
	const eyeY = top + tall * 0.36;
	const r = half * 0.19;
	const jaw = half * 0.74;
	// Shares run from -1 at the left edge through 0 in the middle to 1 at the right, and may go
	// slightly beyond. Its partner below counts from 0 at the top to 1 at the sole.
	const across = (share: number) => 100 + half * share;
	const down = (share: number) => top + tall * share;

	// The upper corners lie 20 above the sole, inside the body, so foot and body overlap and join
	// without a gap.
	const foot: Point[] = [
		[across(0.44), sole - 20, 0.3],
		[across(0.94), sole - 20, 0.3],
		[across(1.04), 177, 0.3],
		[across(0.46), 177, 0.3],
	];
	// The negative share lifts the ear's tip above the head: at stage 5 it lies at 40 - 11.4 =
	// 28.6.
	const ear: Point[] = [
		[across(0.56), down(0.06), 0.3],
		[across(0.8), down(-0.1), 0.4],
		[across(1.1), down(0.02), 0.4],
		[across(1.12), down(0.2), 0.4],
		[across(0.84), down(0.2), 0.3],
	];
	// The first four points run along the upper edge, the other five zigzag back below it for a
	// ragged fringe. The inner end lies lower than the outer one, which makes the frown. The order
	// must follow the outline.
	const brow: Point[] = [
		[across(-0.84), eyeY - r * 0.3, 0.3],
		[across(-0.66), eyeY - r * 1.5],
		[across(-0.3), eyeY - r * 1.3],
		[across(-0.06), eyeY + r * 0.1, 0.3],
		[across(-0.2), eyeY - r * 0.1, 0.2],
		[across(-0.3), eyeY + r * 0.3, 0.3],
		[across(-0.42), eyeY - r * 0.24, 0.2],
		[across(-0.54), eyeY + r * 0.16, 0.3],
		[across(-0.68), eyeY - r * 0.3, 0.2],
	];
	// The flower hangs on the body's measures: at stage 4 it blooms at 145.9, 41.8. The stem
	// begins 12 below the top and the body, painted later, hides that end.
	const flowerX = across(0.62);
	const flowerY = top - half * 0.3;

	// Teeth and jaw share one group so that they slide as a unit, by 7 percent of the half width.
	// Both limits on the neck act at the extremes: at stage 1 its y would be 173.8 and is held at
	// 164, and at stage 5 its width would be 171 and is held at 142.
	return {
		shapes: [
			...(stage > 3
				? moving(
						shift(4, 1),
						stroke(
							[
								[flowerX - 4, top + 12],
								[flowerX - 5, top - 6],
								[flowerX, flowerY],
							],
							4,
							BODY,
						),
						solid(
							...[0, 72, 144, 216, 288].map((turn) => {
								// Sine for x and minus cosine for y put the first petal at the top
								// and go clockwise. The one at 72 sits 7.6 right and 2.5 up, and
								// the same turn points its long axis outwards.
								const angle = (turn * Math.PI) / 180;
								return ellipse(
									flowerX + Math.sin(angle) * 8,
									flowerY - Math.cos(angle) * 8,
									5,
									7,
									SHADE,
									turn,
								);
							}),
						),
						ellipse(flowerX, flowerY, 4, 4, BODY),
					)
				: []),
			solid(
				blob(
					[
						[across(-0.2), down(0), 0.4],
						[across(0.5), down(0.02), 0.4],
						[across(0.82), down(0.07), 0.3],
						[across(0.98), down(0.3), 0.3],
						[across(1), down(0.76), 0.4],
						[across(0.84), down(1), 0.4],
						[across(-0.84), down(1), 0.4],
						[across(-1.02), down(0.8), 0.4],
						[across(-0.96), down(0.36), 0.3],
						[across(-0.78), down(0.16), 0.3],
						[across(-0.66), down(0.03), 0.4],
					],
					BODY,
				),
				twin(blob(ear, BODY)),
				...(stage > 1 ? [twin(blob(foot, BODY))] : []),
			),
			...(stage > 2
				? [
						solid(
							stroke(
								[
									[across(0.3), down(0.02), 0],
									[across(0.24), down(0.1), 0],
									[across(0.34), down(0.15), 0],
									[across(0.26), down(0.25), 0],
								],
								half * 0.05,
								SHADE,
								1,
							),
							stroke(
								[
									[across(-0.98), down(0.52), 0],
									[across(-0.86), down(0.56), 0],
									[across(-0.9), down(0.64), 0],
									[across(-0.78), down(0.72), 0],
								],
								half * 0.05,
								SHADE,
								1,
							),
						),
					]
				: []),
			...eye(across(-0.4), eyeY, r, r, {
				look: [r * 0.16, r * 0.3],
				pupil: r * 0.36,
				twin: true,
			}),
			lid(across(-0.4), eyeY, r, r, 0.46, { tilt: 10, twin: true }),
			twin(blob(brow, SHADE)),
			ellipse(100, jawY - tall * 0.08, half * 0.16, half * 0.08, SHADE),
			...moving(
				shift(half * 0.07, 0),
				blob(
					mirrored([
						[100 + jaw * 0.4, jawY + tall * 0.02, 0.4],
						[100 + jaw, jawY - tall * 0.05, 0.4],
						[100 + jaw * 0.98, jawY + tall * 0.2, 0.5],
						[100 + jaw * 0.6, jawY + tall * 0.29],
					]),
					SHADE,
				),
				twin(
					blob(
						[
							[100 - jaw * 0.86, jawY + tall * 0.07, 0],
							[100 - jaw * 0.74, jawY - tall * 0.13, 0.3],
							[100 - jaw * 0.5, jawY + tall * 0.07, 0],
						],
						EYE,
					),
				),
			),
		],
		motion: squash(1.02, 0.97),
		head: { x: across(-0.1), y: top + 4, width: half * 1.1 },
		neck: {
			x: 100,
			y: Math.min(sole - tall * 0.06, 164),
			width: Math.min(half * 1.9, 142),
		},
	};
};
