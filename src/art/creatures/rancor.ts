import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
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

const SIZES = { 1: 0.56, 2: 0.66, 3: 0.76, 4: 0.85, 5: 0.93 };

/** It has not forgotten, and it has the jaw for it. */
export const rancor: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const snout = 26 - stage * 6;
	const r = 20 - stage;
	const plates = [126, 148, 104, 168, 186].slice(0, stage).map((x) => {
		const height = 22 + stage * 7 - Math.abs(x - 136) * 0.4;
		const foot = 100 + Math.abs(x - 130) * 0.3;
		return blob(
			[
				[x - 15, foot + 8, 0.2],
				[x - 6, foot - height * 0.6],
				[x + 8, foot - height, 0.1],
				[x + 16, foot + 8, 0.2],
			],
			SHADE,
		);
	});
	const teeth = Array.from({ length: 3 + stage }, (_, i) => {
		const x = snout + 12 + (i * (64 - snout)) / (2 + stage);
		return blob(
			[
				[x - 4, 136, 0],
				[x + 4, 136, 0],
				[x, 144, 0],
			],
			EYE,
		);
	});
	const beast: Shape[] = [
		...moving(rotate(2, 130, 110), solid(...plates)),
		...moving(
			rotate(-8, 160, 130),
			stroke(
				[
					[150, 130],
					[186, 138],
					[208, 112],
					[200, 74],
				],
				48,
				BODY,
				3,
			),
		),
		solid(
			ellipse(124, 130, 58, 36, BODY),
			...[88, 110, 146, 166].map((x) =>
				stroke(
					[
						[x, 146],
						[x - 2, 175],
					],
					18,
					BODY,
					21,
				),
			),
		),
		...moving(
			rotate(-5, 84, 138),
			blob(
				[
					[88, 132],
					[40, 134],
					[snout, 134],
					[snout - 4, 150],
					[40, 162],
					[88, 164],
				],
				BODY,
			),
			solid(...teeth),
		),
		blob(
			[
				[100, 96],
				[78, 82],
				[56, 100],
				[snout + 20, 108],
				[snout + 4, 102],
				[snout - 8, 118],
				[snout, 136],
				[50, 137],
				[92, 140],
			],
			BODY,
		),
		...eye(76, 103, r, r, { look: [-4, 2], pupil: r * 0.46 }),
		lid(76, 103, r, r, 0.36, { tilt: -16, fill: SHADE }),
		...moving(
			rotate(-5, 84, 138),
			stroke(
				[
					[snout + 22, 152],
					[snout + 8, 140],
					[snout + 4, 122],
					[snout + 12, 112 - stage * 5],
				],
				13,
				SHADE,
				2,
			),
		),
	];
	return {
		shapes: scaled(beast, size, 104),
		motion: squash(1.01, 0.98),
		head: { x: 104 - 26 * size, y: 176 - 90 * size, width: 52 * size },
		neck: { x: 104 - 6 * size, y: 176 - 40 * size, width: 70 * size },
	};
};
