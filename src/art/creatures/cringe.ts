/*
 * Draws a pinecone whose outline, scales, face and hands are all computed from a few numbers per
 * stage, with no scaling at the end. Cone height and width come straight from the stage, and the
 * face unit u follows from the width, so the face parts keep their proportions. One pass over the
 * rows fills both the jagged outline and the scales, and the face and fingers are then laid on
 * top.
 */
import {
	arc,
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	mirrored,
	moving,
	type Point,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A pinecone that hides its face from what it has just seen. */
export const cringe: CreatureRecipe = (stage) => {
	// From here on top is the y of the tip, wide the largest half width, and a tail of 0 means no
	// tail is drawn.
	const rows = byStage(stage, 3, 4, 5, 6, 7);
	const top = byStage(stage, 98, 80, 60, 38, 14);
	const wide = byStage(stage, 40, 47, 55, 62, 68);
	const tail = byStage(stage, 0, 12, 17, 22, 27);
	const step = (168 - top) / rows;
	/** The face grows with the cone. */
	const u = wide / 68;
	const eyeY = 176 - 70 * u;
	/** The cone's half width, widest a little above the ground. */
	const half = (y: number) => {
		// t runs from 0 at the tip to 1 at y 176. The tip already has about 0.42 of the full
		// width, and the widest point comes at t 0.66 or so. The cap at 1 stops the curve from
		// narrowing further near the ground.
		const t = (y - top) / (176 - top);
		return wide * Math.sin(Math.min(0.16 + t * 0.95, 1) ** 0.8 * 1.9);
	};

	const rim: Point[] = [];
	const scales: Shape[] = [];
	for (let row = 0; row < rows; row++) {
		const y = top + step * (row + 0.55);
		// Two points a row, a notch and then a tooth, on the right side only; mirrored supplies
		// the left.
		rim.push(
			[100 + half(y - step * 0.4) * 0.84, y - step * 0.1, 0.3],
			[100 + half(y) + 10, y - step * 0.16, 0.2],
		);
		// Rows level with the face get no scales, but the test comes after the push so the outline
		// keeps its teeth there. At stage 5 the limit is y 76, leaving three rows of scales.
		if (y > eyeY - 30 * u) continue;
		const count = 2 + row;
		for (let i = 0; i < count; i++) {
			// Spreads the scales evenly inside -1 to 1: three of them land at -0.67, 0 and 0.67.
			const off = (i - (count - 1) / 2) / (count / 2);
			scales.push(
				crescent(
					100 + off * half(y),
					y + step * 0.5 - Math.abs(off) * 5,
					(half(y) / count) * 0.94,
					-step * 0.6,
					SHADE,
					step * 0.2,
				),
			);
		}
	}
	const tailX = 100 + wide * 0.96;
	/** Two hands before the face; one finger stands aside, for the eye. */
	const fingers = [-50, -36, -22, -8, 7, 44, 57].map((x) => {
		// Tips are highest where x is 28 from the middle and drop to either side: -22 ends 21
		// units above the eye line, -50 only 13. The gap between 7 and 44 leaves the eye at 25
		// uncovered.
		const tip = eyeY + (Math.abs(Math.abs(x) - 28) * 0.5 - 24) * u;
		return stroke(
			[
				[100 + x * 0.8 * u, eyeY + 34 * u],
				[100 + x * 0.96 * u, eyeY + 6 * u],
				[100 + x * u, tip],
			],
			11 * u,
			SHADE,
			10 * u,
		);
	});

	return {
		shapes: [
			...(tail
				? moving(
						shift(-4, 0),
						stroke(
							[
								[tailX - 26, 169],
								[tailX + tail * 0.4, 169],
								[tailX + tail * 1.2, 168 - tail * 0.5],
								[tailX + tail * 0.9, 168 - tail * 1.3],
								[tailX + tail * 0.2, 168 - tail * 1.2],
								[tailX + tail * 0.3, 168 - tail * 0.7],
							],
							17,
							BODY,
							5,
						),
					)
				: []),
			blob(
				mirrored([
					[102, top - 4, 0.4],
					...rim,
					[100 + wide * 0.8, 170],
					[100 + wide * 0.4, 178],
				]),
				BODY,
			),
			solid(...scales),
			ellipse(100, eyeY + 12 * u, 62 * u, 46 * u, BODY),
			...holding(
				...eye(100 + 25 * u, eyeY - 2 * u, 17 * u, 19 * u, {
					look: [-2 * u, 2 * u],
					pupil: 7 * u,
				}),
			),
			...moving(
				shift(0, 4 * u),
				solid(
					...fingers,
					twin(ellipse(100 - 25 * u, eyeY + 34 * u, 21 * u, 13 * u, SHADE)),
				),
			),
			arc(100, eyeY + 56 * u, 12 * u, -6 * u, 4 * u, EYE),
		],
		motion: squash(0.94, 0.93),
		head: { x: 100, y: top + step * 0.7, width: half(top + step) * 1.5 },
		neck: { x: 100 + 34 * u, y: 154, width: 48 * u, tilt: -12 },
	};
};
