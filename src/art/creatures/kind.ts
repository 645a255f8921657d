import {
	arc,
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	mirrored,
	moving,
	paired,
	placed,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
	together,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.5, 2: 0.64, 3: 0.78, 4: 0.9, 5: 1 };

/** Somebody small, asleep. */
const sleeper = (x: number, y: number, tilt: number): Shape[] =>
	[
		solid(
			ellipse(x, y - 13, 19, 16, BODY),
			ellipse(x - 13, y - 27, 6, 6, BODY),
			ellipse(x + 13, y - 27, 6, 6, BODY),
		),
		ellipse(x, y - 9, 5, 4, SHADE),
		join(
			arc(x - 8, y - 17, 5, 3.5, 2.4, EYE),
			arc(x + 8, y - 17, 5, 3.5, 2.4, EYE),
		),
	].map((shape) => placed(shape, rotate(tilt, x, y)));

const flower = (x: number, y: number) => [
	solid(
		...[0, 72, 144, 216, 288].map((turn) =>
			placed(ellipse(x, y - 8, 5.5, 7, SHADE), rotate(turn, x, y)),
		),
	),
	ellipse(x, y, 4, 4, BODY),
];

/** A bear with room for everybody. */
export const kind: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const arms = twin(
		stroke(
			[
				[130, 118],
				[160, 118],
				[192, 92],
			],
			36,
			BODY,
			28,
		),
	);
	const asleep = [sleeper(177, 91, -14), sleeper(23, 91, 14)];
	const hug = paired(rotate(stage < 4 ? -13 : -7, 136, 122));
	const bear: Shape[] = [
		...moving(hug, arms),
		...(stage >= 4
			? moving(hug, ...together(...asleep.slice(0, stage - 3)))
			: []),
		solid(
			ellipse(62, 34, 16, 16, BODY),
			ellipse(138, 34, 16, 16, BODY),
			blob(
				mirrored([
					[116, 22],
					[146, 44],
					[143, 78],
					[156, 112],
					[160, 152],
					[140, 178],
					[108, 174],
				]),
				BODY,
			),
		),
		join(
			twin(ellipse(60, 32, 8, 8, SHADE)),
			blob(
				mirrored([
					[106, 106],
					[130, 114],
					[136, 144],
					[122, 164],
					[106, 166],
				]),
				SHADE,
			),
			ellipse(100, 82, 18, 13, SHADE),
		),
		...eye(78, 60, 12, 14, { look: [2, 1], pupil: 7.5, twin: true }),
		join(ellipse(100, 76, 6, 4, BODY), arc(100, 84, 7, 4, 2.8, BODY)),
		...(stage >= 3 ? flower(134, 30) : []),
		...(stage === 5 ? sleeper(100, 170, 0) : []),
	];
	return {
		shapes: scaled(bear, size),
		motion: squash(1.01, 0.985),
		head: { x: 100, y: 176 - 150 * size, width: 76 * size },
		neck: { x: 100, y: 176 - 78 * size, width: 92 * size },
	};
};
