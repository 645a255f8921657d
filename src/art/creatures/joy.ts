import {
	BODY,
	blob,
	chain,
	EYE,
	ellipse,
	eye,
	moving,
	placed,
	rotate,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

/** Loose rays over the top of the sun, `spread` degrees to either side. */
const rays = (
	count: number,
	y: number,
	from: number,
	length: number,
	spread: number,
	fill: string,
) => {
	const ray = blob(
		[
			[100, y - from + 2],
			[94, y - from - length * 0.4],
			[100, y - from - length],
			[106, y - from - length * 0.4],
		],
		fill,
	);
	return solid(
		...Array.from({ length: count }, (_, i) =>
			placed(ray, rotate(((2 * i) / (count - 1) - 1) * spread, 100, y)),
		),
	);
};

const face = (y: number, r: number): Shape[] => [
	twin(ellipse(100 - r * 0.66, y + r * 0.22, r * 0.17, r * 0.12, SHADE)),
	...eye(100 - r * 0.36, y - r * 0.18, r * 0.25, r * 0.32, {
		look: [r * 0.05, -r * 0.06],
		pupil: r * 0.15,
		twin: true,
	}),
	blob(
		[
			[100 - r * 0.42, y + r * 0.24, 0.4],
			[100, y + r * 0.3],
			[100 + r * 0.42, y + r * 0.24, 0.4],
			[100 + r * 0.26, y + r * 0.64],
			[100 - r * 0.26, y + r * 0.64],
		],
		EYE,
	),
	ellipse(100, y + r * 0.58, r * 0.2, r * 0.11, SHADE),
];

const SUNS = {
	1: { y: 156, r: 34, count: 5, length: 16, spread: 66 },
	2: { y: 128, r: 36, count: 7, length: 20, spread: 100 },
	3: { y: 114, r: 41, count: 7, length: 24, spread: 72 },
	4: { y: 106, r: 46, count: 9, length: 26, spread: 76 },
	5: { y: 104, r: 50, count: 9, length: 26, spread: 76 },
};

/** A small sun that rises, finds its feet, throws up its arms and dances. */
export const joy: CreatureRecipe = (stage) => {
	const { y, r, count, length, spread } = SUNS[stage];
	const pulse = squash(1.09, 1.09, 100, y);
	const arms = twin(
		stroke(
			[
				[100 + r * 0.85, y + r * 0.2],
				[100 + r * 1.5, y - r * 0.05],
				[100 + r * 1.72, y - r * 0.85],
			],
			8,
			BODY,
			11,
		),
	);
	const leg = (side: number, kick: number) => [
		stroke(
			[
				[100 + side * r * 0.4, y + r * 0.8],
				[100 + side * (r * 0.5 + kick), (y + r + 176) / 2],
				[100 + side * (r * 0.45 + kick), 172 - kick],
			],
			9,
			BODY,
		),
		ellipse(
			100 + side * (r * 0.45 + kick + 6),
			172 - kick,
			11,
			6,
			BODY,
			-side * kick * 2,
		),
	];
	return {
		shapes: [
			...(stage === 5
				? moving(
						chain(pulse, pulse),
						rays(count - 1, y, r + length + 9, 18, 58, SHADE),
					)
				: []),
			...moving(pulse, rays(count, y, r + 6, length, spread, BODY)),
			...(stage >= 2
				? [solid(...leg(-1, 0), ...leg(1, stage === 5 ? 14 : 0))]
				: []),
			...(stage >= 3 ? moving(squash(1, 1.1, 100, y), arms) : []),
			stage === 1
				? blob(
						[
							[62, 172],
							[66, 140],
							[100, 120],
							[134, 140],
							[138, 172],
							[100, 177],
						],
						BODY,
					)
				: ellipse(100, y, r, r, BODY),
			...face(stage === 1 ? y - 8 : y, r),
		],
		motion: squash(1.03, 0.96),
		head: { x: 100, y: y - r * 0.86, width: r * 1.35 },
		neck:
			stage === 1
				? { x: 126, y: 160, width: 32, tilt: -8 }
				: { x: 100, y: y + r * 0.88, width: r * 1.4 },
	};
};
