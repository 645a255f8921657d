import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	type Point,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	sway,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

const moth = (x: number, y: number, size: number) =>
	solid(
		twin(ellipse(x - 7 * size, y - 4 * size, 7 * size, 5 * size, SHADE, 35), x),
		twin(
			ellipse(x - 5 * size, y + 4 * size, 5 * size, 4 * size, SHADE, -35),
			x,
		),
		ellipse(x, y, 2 * size, 7 * size, SHADE),
	);

const bird = (x: number, y: number) => [
	blob(
		[
			[x - 26, y - 12, 0.2],
			[x - 8, y - 14],
			[x + 4, y - 24],
			[x + 14, y - 16],
			[x + 24, y - 13, 0.1],
			[x + 14, y - 9],
			[x + 4, y + 4],
			[x - 10, y + 2],
		],
		BODY,
	),
	ellipse(x + 6, y - 15, 2.4, 2.8, EYE),
];

/** Where each lock of hair hangs, from the outside in, and how far down. */
const LOCKS = [
	[-78, 164],
	[82, 138],
	[-60, 173],
	[66, 162],
	[-42, 168],
	[54, 171],
] as const;

/** Somebody under a willow of hair, with one eye out for what flew away. */
export const wistful: CreatureRecipe = (stage) => {
	const locks = LOCKS.slice(0, stage + 1);
	const top = 40;
	const lock = (x: number, end: number): Point[] => [
		[100 + x * 0.2, top + 12],
		[100 + x * 0.8, top + 26],
		[100 + x, (top + 26 + end) / 2 - (5 - stage) * 4],
		[100 + x * 0.96, end - (5 - stage) * 8],
	];
	return grown(
		{
			shapes: [
				blob(
					[
						[100, 50],
						[146, 80],
						[142, 130],
						[134, 166],
						[104, 173],
						[74, 166],
						[66, 130],
						[60, 80],
					],
					BODY,
				),
				twin(ellipse(120, 172, 13, 6, SHADE), 104),
				...eye(116, 104, 23, 25, { look: [7, -8], pupil: 10 }),
				lid(116, 104, 23, 25, 0.16, { tilt: 16 }),
				crescent(112, 146, 9, 5, EYE, 3),
				...moving(
					sway(-10, 140),
					solid(...locks.map(([x, end]) => stroke(lock(x, end), 20, BODY, 5))),
				),
				blob(
					[
						[104, top - 14],
						[150, top + 4],
						[176, top + 48],
						[150, top + 52, 0.4],
						[122, top + 36],
						[100, top + 72],
						[82, top + 104, 0.3],
						[64, top + 62, 0.4],
						[40, top + 74, 0.3],
						[24, top + 44],
						[54, top + 2],
					],
					BODY,
				),
				solid(
					...([-50, -28, 48] as const).map((x) =>
						stroke(
							[
								[100 + x * 0.5, top + 6],
								[100 + x * 0.9, top + 24],
								[100 + x * 1.1, top + 54],
							],
							5,
							SHADE,
							2,
						),
					),
				),
				...(stage === 5 ? bird(70, top - 6) : []),
				...moving(shift(-6, 7), moth(178, top - 10, 1.4)),
			],
			motion: squash(1, 0.98),
			head: { x: 100, y: top - 4, width: 96 },
			neck: { x: 100, y: 158, width: 92 },
		},
		byStage(stage, 0.56, 0.68, 0.8, 0.9, 1),
	);
};
