/*
 * Builds a pinecone row by row, with a face near its foot and hands around the eye. A few measures
 * are picked by stage and everything else follows from them, so nothing is scaled at the end. One
 * width function shapes the outline, the scales and the anchors, which keeps them in step when the
 * cone grows.
 */
import {
	BODY,
	bar,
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
} from "../art/draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A pinecone that hides its face from what it has just seen. */
export const cringe: CreatureRecipe = (stage) => {
	// One value for each stage from 1 to 5. A smaller top means a taller cone, since y grows
	// downwards, and a tail of 0 means none is drawn.
	const rows = byStage(stage, 3, 4, 5, 6, 7);
	const top = byStage(stage, 98, 80, 60, 38, 14);
	const wide = byStage(stage, 40, 47, 55, 62, 68);
	const paw = byStage(stage, 17, 20, 23, 26, 29);
	const tail = byStage(stage, 0, 12, 17, 22, 27);
	// Rows stay between 21.6 and 23.4 high at all stages, for instance 70 / 3 at the first and 154
	// / 7 at the last, so growth adds rows instead of stretching them.
	const step = (168 - top) / rows;
	/** The cone's half width, widest a little above the ground. */
	const half = (y: number) => {
		// t is 0 at the top and 1 at 176. The width starts at about 42% of wide, peaks near t =
		// 0.66 and ends at about 95%. A y well above the top would make the power's base negative
		// and the result NaN, so callers stay below the top.
		const t = (y - top) / (176 - top);
		return wide * Math.sin(Math.min(0.16 + t * 0.95, 1) ** 0.8 * 1.9);
	};

	const rim: Point[] = [];
	const scales: Shape[] = [];
	// Adds to the right-hand rim a notch at 84% of the width and then a tip 7 beyond it. Rows must
	// run from top to bottom, because the points become one outline that is mirrored later.
	for (let row = 0; row < rows; row++) {
		const y = top + step * (row + 0.55);
		rim.push(
			[100 + half(y - step * 0.4) * 0.84, y - step * 0.1, 0.3],
			[100 + half(y) + 7, y - step * 0.16, 0.2],
		);
		const count = 2 + row;
		for (let i = 0; i < count; i++) {
			// Places the scales evenly: two of them sit at -0.5 and 0.5, three at -0.67, 0 and
			// 0.67. The outermost centre never reaches the cone's edge, and the factor 0.94 below
			// leaves a thin gap between neighbours.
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
	// The face is measured in paws, up from the ground, so eye, hands and mouth keep their
	// proportions. At stage 1 the eye is at 174 - 32.3 = 141.7.
	const faceY = 174 - paw * 1.9;
	const tailX = 100 + wide * 0.96;
	const mouthY = faceY + paw * 1.28;
	// Offsets are in paws to the left of the middle; twin supplies the other hand.
	const finger = (x: number, y: number, tilt: number) =>
		ellipse(100 - paw * x, faceY + paw * y, paw * 0.2, paw * 0.5, SHADE, tilt);

	// High enough to leave the one eye free.
	const neckY = Math.max(top + step * 1.3, faceY - paw * 0.8 - wide * 0.6);

	// Listed from back to front. The plain ellipse after the scales clears a patch for the face,
	// so it must come before the eye, hands and mouth.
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
			ellipse(100, faceY + paw * 0.46, paw * 1.7, paw * 1.4, BODY),
			...holding(
				...eye(100, faceY, paw * 0.7, paw * 0.76, {
					look: [paw * 0.14, -paw * 0.08],
					pupil: paw * 0.25,
				}),
			),
			...moving(
				squash(0.88, 1, 100, faceY),
				twin(
					solid(
						ellipse(
							100 - paw * 1.02,
							faceY + paw * 0.42,
							paw * 0.5,
							paw * 0.48,
							SHADE,
						),
						finger(1.36, -0.12, -22),
						finger(0.94, -0.28, -4),
						finger(0.52, -0.06, 18),
					),
				),
			),
			ellipse(100, mouthY, paw * 0.74, paw * 0.28, EYE),
			solid(
				bar([100 - paw, mouthY], [100 + paw, mouthY], 1.8, BODY),
				...[-0.4, 0, 0.4].map((x) =>
					bar(
						[100 + paw * x, mouthY - paw * 0.4],
						[100 + paw * x, mouthY + paw * 0.4],
						1.8,
						BODY,
					),
				),
			),
		],
		motion: squash(0.94, 0.93),
		head: { x: 100, y: top + step * 0.7, width: half(top + step) * 1.5 },
		neck: { x: 100, y: neckY, width: half(neckY) * 2 },
	};
};
