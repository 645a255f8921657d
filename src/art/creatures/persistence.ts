import {
	BODY,
	bar,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	type Motion,
	moving,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe, grown, type Stage } from "./creature";

const BLOW = 112;

/** From a single drop to a fountain that carries a boat. */
const spout = (stage: Stage): Shape[] => {
	const drop = (x: number, y: number, size: number) =>
		blob(
			[
				[x, y - size * 1.5, 0.3],
				[x + size * 0.8, y],
				[x, y + size],
				[x - size * 0.8, y],
			],
			SHADE,
		);
	if (stage === 1) return [drop(BLOW, 66, 13)];
	const top = byStage(stage, 0, 64, 44, 26, 30);
	const wide = byStage(stage, 0, 16, 24, 32, 38);
	const jet = (reach: number, rise: number, width: number) =>
		twin(
			stroke(
				[
					[BLOW, 92],
					[BLOW - 3, top + 16],
					[BLOW - reach * 0.45, top - rise],
					[BLOW - reach * 0.95, top + 4],
					[BLOW - reach * 1.1, top + reach * 0.8],
				],
				width,
				SHADE,
				width * 0.5,
			),
			BLOW,
		);
	const water = solid(
		jet(wide, 4, 12),
		...(stage > 2 ? [jet(wide * 0.46, 8, 12)] : []),
		...(stage > 3
			? [
					drop(BLOW - wide * 1.16, top + wide * 1.3, 6),
					drop(BLOW + wide * 1.2, top + wide * 1.1, 5),
				]
			: []),
	);
	if (stage < 5) return [water];
	const boat = top - 10;
	return [
		water,
		solid(
			blob(
				[
					[BLOW - 30, boat - 10, 0.2],
					[BLOW + 30, boat - 10, 0.2],
					[BLOW + 17, boat + 6, 0.3],
					[BLOW - 17, boat + 6, 0.3],
				],
				BODY,
			),
			blob(
				[
					[BLOW - 15, boat - 8, 0],
					[BLOW, boat - 32, 0],
					[BLOW + 15, boat - 8, 0],
				],
				BODY,
			),
		),
	];
};

/** The whale rocks where it is, and the tail does the swimming. */
const swim: Motion = (x, y) => {
	const tail = Math.max(0, (x - 126) / 70);
	return [x - 5 * tail, y + 9 * tail ** 2 - (176 - y) * 0.02];
};

/** A small whale that keeps swimming where it is. */
export const persistence: CreatureRecipe = (stage) =>
	grown(
		{
			shapes: [
				...moving(squash(1.06, 0.9, BLOW, 92), ...spout(stage)),
				solid(
					blob(
						[
							[134, 104],
							[162, 104],
							[172, 80],
							[152, 62, 0.4],
							[176, 60],
							[183, 70],
							[194, 58],
							[210, 62, 0.4],
							[193, 84],
							[184, 128],
							[140, 160],
						],
						BODY,
					),
					blob(
						[
							[80, 82],
							[126, 90],
							[158, 122],
							[146, 160],
							[96, 177],
							[36, 168],
							[8, 132],
							[28, 94],
						],
						BODY,
					),
				),
				blob(
					[
						[12, 142],
						[60, 153],
						[118, 149],
						[140, 160],
						[96, 175],
						[38, 167],
					],
					SHADE,
				),
				solid(
					...[165, 170, 173, 173, 169].map((end, i) =>
						bar([44 + i * 18, 148], [47 + i * 18, end], 2.4, BODY),
					),
				),
				...eye(41, 119, 14, 15, { look: [-1, 1], pupil: 6.5 }),
				...eye(87, 119, 14, 15, { look: [-1, 1], pupil: 6.5 }),
				solid(
					lid(41, 119, 14, 15, 0.24, { fill: SHADE }),
					lid(87, 119, 14, 15, 0.24, { fill: SHADE }),
				),
				crescent(64, 135, 13, 7, EYE, 3.6),
				ellipse(134, 142, 7, 15, BODY, -50),
			],
			motion: swim,
			head: { x: 62, y: 86, width: 62, tilt: -6 },
			neck: { x: 66, y: 158, width: 52, tilt: 4 },
		},
		byStage(stage, 0.48, 0.6, 0.73, 0.86, 1),
	);
