import {
	BODY,
	blob,
	EYE,
	eye,
	type Motion,
	mirrored,
	moving,
	type Point,
	SHADE,
	squash,
	together,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const SIZES: Record<Stage, number> = { 1: 0.62, 2: 0.7, 3: 0.8, 4: 0.9, 5: 1 };

/** x, y, size and where it looks. */
type Watcher = readonly [
	x: number,
	y: number,
	size: number,
	dx: number,
	dy: number,
];

const WATCHERS: Record<Stage, readonly Watcher[]> = {
	1: [
		[100, 98, 19, 0, -5],
		[70, 122, 15, -5, 1],
		[130, 122, 15, 5, 1],
	],
	2: [
		[100, 96, 19, 0, -5],
		[68, 120, 16, -5, 2],
		[132, 120, 16, 5, 2],
	],
	3: [
		[84, 92, 17, -4, -4],
		[118, 92, 15, 4, -4],
		[64, 122, 14, -5, 2],
		[136, 122, 15, 5, 2],
	],
	4: [
		[100, 88, 18, 0, -5],
		[68, 98, 14, -5, -1],
		[132, 98, 14, 5, -1],
		[82, 124, 13, -2, 4],
		[118, 124, 13, 3, 4],
	],
	5: [
		[100, 84, 18, 0, -6],
		[70, 92, 13, -4, -3],
		[130, 92, 13, 4, -3],
		[60, 114, 11, -4, 1],
		[140, 114, 11, 4, 1],
		[84, 120, 13, -3, 4],
		[116, 120, 13, 3, 4],
	],
};

const ear = (stage: Stage): Point[] => [
	[140, 76],
	[168, 62],
	[196, 40, 0.2],
	...(stage > 2
		? ([
				[184, 66, 0.6],
				[204, 72, 0.2],
			] as Point[])
		: []),
	[182, 84, 0.6],
	[198, 106, 0.2],
	...(stage > 3
		? ([
				[178, 106, 0.6],
				[180, 126, 0.2],
			] as Point[])
		: []),
	[160, 116],
	[140, 120],
];

/** Suddenly every eye suspects another one. */
const dart: Motion = (x, y) => [x + (x < 88 ? 6 : x > 112 ? -6 : 7), y + 1];

/** A bat's head without a bat: more eyes at each stage, and none trusts the others. */
export const paranoia: CreatureRecipe = (stage) => {
	const eyes = together(
		...WATCHERS[stage].map(([x, y, size, dx, dy]) =>
			eye(x, y, size, size * 1.06, { look: [dx, dy], pupil: size * 0.4 }),
		),
	);
	const [whites, ...pupils] = eyes;
	return grown(
		{
			shapes: [
				...moving(
					squash(0.97, 1.08, 100, 90),
					twin(blob(ear(stage), BODY)),
					twin(
						blob(
							[
								[150, 84],
								[180, 62, 0.3],
								[170, 86],
								[176, 100, 0.3],
								[152, 108],
							],
							SHADE,
						),
					),
				),
				blob(
					mirrored([
						[104, 60],
						[140, 54, 0.4],
						[158, 100],
						[146, 146],
						[120, 174],
					]),
					BODY,
				),
				...(whites ? [whites] : []),
				...moving(dart, ...pupils),
				blob(
					[
						[80, 150, 0],
						[87, 144, 0],
						[94, 150, 0],
						[101, 144, 0],
						[108, 150, 0],
						[115, 144, 0],
						[121, 149, 0],
						[115, 148, 0],
						[108, 155, 0],
						[101, 148, 0],
						[94, 155, 0],
						[87, 148, 0],
					],
					EYE,
				),
			],
			motion: squash(1.02, 0.98),
			head: { x: 100, y: 58, width: 70 },
			neck: { x: 100, y: 160, width: 80 },
		},
		SIZES[stage],
	);
};
