import {
	BODY,
	bar,
	blob,
	chain,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe, type Stage } from "./creature";

/** What lies in the right pan, always lighter than the feather in the left one. */
const evidence = (stage: Stage, x: number, y: number) => {
	const stone = ellipse(x, y - 5, 8, 7, SHADE);
	switch (stage) {
		case 1:
			return stone;
		case 2:
			return solid(stone, ellipse(x + 10, y - 4, 6, 5, SHADE));
		case 3:
			return solid(
				bar([x, y], [x, y - 20], 26, SHADE, 16),
				ellipse(x, y - 22, 6, 5, SHADE),
			);
		case 4:
			return solid(
				bar([x - 18, y - 5], [x + 18, y - 5], 10, SHADE),
				bar([x - 13, y - 17], [x + 16, y - 17], 10, SHADE),
				bar([x - 16, y - 29], [x + 11, y - 29], 10, SHADE),
			);
		case 5:
			return solid(
				bar([x, y], [x, y - 26], 34, SHADE),
				blob(
					[
						[x - 25, y - 24, 0],
						[x, y - 46, 0],
						[x + 25, y - 24, 0],
					],
					SHADE,
				),
			);
	}
};

const feather = (x: number, y: number, size: number) =>
	placed(
		blob(
			[
				[x - 1, y, 0],
				[x - 9, y - 10, 0.3],
				[x - 5, y - 13, 0],
				[x - 11, y - 22, 0.4],
				[x + 2, y - 44, 0.3],
				[x + 9, y - 24],
				[x + 2, y, 0],
			],
			SHADE,
		),
		chain(
			(px, py) => [x + (px - x) * size, y + (py - y) * size],
			rotate(24, x, y),
		),
	);

/** A pair of scales with a face: the feather weighs more than all you bring. */
export const judgement: CreatureRecipe = (stage) => {
	const headY = byStage(stage, 130, 112, 90, 66, 48);
	const size = byStage(stage, 28, 30, 32, 35, 38);
	const reach = byStage(stage, 50, 58, 65, 73, 80);
	const drop = byStage(stage, 18, 28, 40, 50, 58);
	const dish = byStage(stage, 15, 18, 21, 24, 27);
	const foot = byStage(stage, 18, 24, 32, 40, 48);
	const beamY = headY + 2;
	const tip = 5;
	const dip = reach * Math.sin((tip * Math.PI) / 180);

	const pan = (x: number, y: number) =>
		solid(
			bar([x, y], [x - dish + 2, y + drop], 3, BODY),
			bar([x, y], [x + dish - 2, y + drop], 3, BODY),
			ellipse(x, y, 5, 5, BODY),
			blob(
				[
					[x - dish - 2, y + drop - 2, 0],
					[x + dish + 2, y + drop - 2, 0],
					[x + dish * 0.6, y + drop + dish * 0.55],
					[x - dish * 0.6, y + drop + dish * 0.55],
				],
				BODY,
			),
		);

	const left = 100 - reach;
	const right = 100 + reach;
	const curls = byStage(stage, 0, 0, 2, 3, 4);
	const wig = Array.from({ length: curls }, (_, i) =>
		twin(
			ellipse(
				100 + size * 0.95,
				headY - size * 0.5 + i * size * 0.48,
				size * 0.34,
				size * 0.27,
				SHADE,
			),
		),
	);

	const collar = headY + size * 1.35;
	const bands = twin(
		blob(
			[
				[99.5, collar, 0],
				[97, collar + size * 0.7, 0],
				[97 - size * 0.25, collar + size * 0.6, 0],
			],
			EYE,
		),
	);

	return {
		shapes: [
			...moving(
				rotate(tip * 2, 100, beamY),
				placed(
					bar([left, beamY], [right, beamY], 7, BODY),
					rotate(-tip, 100, beamY),
				),
			),
			...moving(
				shift(0, -dip * 2),
				feather(left, beamY + dip + drop, dish / 20),
				pan(left, beamY + dip),
			),
			...moving(
				shift(0, dip * 2),
				evidence(stage, right, beamY - dip + drop),
				pan(right, beamY - dip),
			),
			blob(
				mirrored([
					[104, headY],
					[100 + size * 0.5, headY + size * 0.6],
					[100 + size * 0.36, (headY + 176) / 2 + 6],
					[100 + foot * 0.8, 168],
					[100 + foot, 177, 0.4],
				]),
				BODY,
			),
			blob(
				mirrored([
					[100 + size * 0.35, headY - size],
					[100 + size * 0.86, headY - size * 0.66],
					[100 + size, headY + size * 0.2],
					[100 + size * 0.5, headY + size * 0.98],
				]),
				BODY,
			),
			...(curls ? [solid(...wig)] : []),
			...eye(100 - size * 0.42, headY, size * 0.4, size * 0.43, {
				look: [-size * 0.1, size * 0.1],
				pupil: size * 0.18,
				twin: true,
			}),
			lid(100 - size * 0.42, headY, size * 0.4, size * 0.43, 0.5, {
				fill: SHADE,
			}),
			crescent(
				100 + size * 0.42,
				headY - size * 0.56,
				size * 0.34,
				-size * 0.2,
				EYE,
			),
			...(stage > 2 ? [bands] : []),
			crescent(100, headY + size * 0.68, size * 0.2, -size * 0.12, EYE),
		],
		// It draws itself up while it weighs.
		motion: squash(1, 1.025),
		head: { x: 100, y: headY - size * 0.8, width: size * 1.7 },
		neck: { x: 100, y: headY + size * 0.95, width: size * 1.2 },
	};
};
