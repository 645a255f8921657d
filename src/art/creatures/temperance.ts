import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	lid,
	mirrored,
	moving,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	squash,
	stroke,
	sway,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.58, 2: 0.7, 3: 0.8, 4: 0.89, 5: 0.97 };

const plate = (y: number, half: number, height: number) =>
	blob(
		mirrored([
			[100 + half * 0.94, y - height, 0.4],
			[100 + half, y],
			[100 + half * 0.94, y + height, 0.4],
		]),
		BODY,
	);

/** An hourglass: never too much of anything, never too little. */
export const temperance: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const half = stage >= 3 ? 70 : 54;
	const turned = (y: number, r: number) =>
		twin(ellipse(162, y, r, r * 0.8, BODY));
	const frame = [
		...(stage >= 2 ? [plate(20, half, 6)] : []),
		plate(160, half, 6),
		...(stage >= 3
			? [
					twin(
						stroke(
							[
								[162, 20],
								[162, 160],
							],
							6,
							BODY,
						),
					),
				]
			: []),
		...(stage >= 4 ? [turned(90, 8), turned(60, 5.5), turned(120, 5.5)] : []),
		...(stage === 5
			? [plate(8, 48, 7), turned(8, 7), twin(ellipse(162, 0, 3, 8, BODY))]
			: []),
	];
	const glass: Shape[] = [
		...holding(twin(ellipse(72, 172, 17, 7, BODY))),
		solid(
			...frame,
			blob(
				mirrored([
					[142, 20, 0.5],
					[149, 46],
					[134, 76],
					[108, 92],
					[134, 108],
					[149, 138],
					[142, 160, 0.5],
				]),
				BODY,
			),
		),
		...moving(
			squash(1.12, 1.2, 100, 155),
			blob(
				mirrored([
					[104, 126],
					[120, 138],
					[136, 150],
					[134, 155, 0.4],
				]),
				SHADE,
			),
		),
		...moving(
			shift(0, 9),
			solid(
				...[96, 107, 118].map((y, i) =>
					ellipse(100, y, 2.4, 3 + i * 0.5, SHADE),
				),
			),
		),
		...eye(80, 48, 14, 15, { look: [0, 1], twin: true }),
		lid(80, 48, 14, 15, 0.28, { twin: true, fill: SHADE }),
		crescent(100, 70, 9, 2.5, EYE, 3),
	];
	return {
		shapes: scaled(glass, size),
		motion: sway(7, 150),
		head: {
			x: 100,
			y: 176 - { 1: 144, 2: 160, 3: 160, 4: 160, 5: 160 }[stage] * size,
			width: 90 * size,
		},
		neck: { x: 100, y: 176 - 84 * size, width: 44 * size },
	};
};
