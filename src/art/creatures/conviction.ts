import {
	BODY,
	blob,
	box,
	EYE,
	ellipse,
	eye,
	join,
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

const SIZES = { 1: 0.5, 2: 0.63, 3: 0.76, 4: 0.88, 5: 0.97 };

/** Flat on top, narrow in the middle, broad at the foot. */
const anvil = () =>
	blob(
		[
			[30, 58, 0.4],
			[110, 56, 0.6],
			[180, 57, 0.2],
			[212, 66, 0.2],
			[172, 92],
			[164, 124],
			[190, 176, 0.1],
			[140, 176, 0.1],
			[134, 156],
			[120, 150],
			[106, 156],
			[102, 176, 0.1],
			[54, 176, 0.1],
			[70, 130],
			[32, 112],
		],
		BODY,
	);

const trunk = () =>
	stroke(
		[
			[56, 86],
			[26, 122],
			[21, 150],
			[20, 176],
		],
		38,
		BODY,
		31,
	);

const ear = () =>
	blob(
		[
			[82, 64, 0.5],
			[112, 62],
			[130, 84],
			[116, 124, 0.6],
			[94, 108],
		],
		SHADE,
	);

const tusk = () =>
	blob(
		[
			[52, 114],
			[64, 108],
			[60, 130],
			[42, 142, 0.1],
		],
		SHADE,
	);

const saddle = () =>
	blob(
		[
			[134, 57, 0.2],
			[168, 57, 0.2],
			[164, 84, 0.2],
			[151, 96, 0.2],
			[138, 84, 0.2],
		],
		SHADE,
	);

const tower = () =>
	solid(
		box(129, 20, 44, 40, BODY),
		...[123, 143, 163].map((x) => box(x, 4, 15, 14, BODY)),
		box(123, 13, 55, 11, BODY),
	);

/** An anvil that became an elephant: what it stands for stays where it is. */
export const conviction: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const r = 17 - stage;
	const x = 50;
	const shapes: Shape[] = [
		...(stage === 5 ? [tower(), ellipse(151, 40, 5, 8, EYE)] : []),
		anvil(),
		...(stage >= 4 ? [saddle()] : []),
		...moving(rotate(19, 44, 96), trunk()),
		...(stage >= 3 ? [tusk()] : []),
		...moving(rotate(-7, 90, 66), ear()),
		...eye(x, 86, r, r * 1.1, { look: [-1, 1], twin: x + 14, pupil: r * 0.5 }),
		join(
			lid(x, 86, r, r * 1.1, 0.24, { tilt: 8 }),
			lid(x + 28, 86, r, r * 1.1, 0.24, { tilt: -8 }),
		),
	];
	return {
		shapes: scaled(shapes, size),
		motion: squash(1.01, 0.985),
		head: { x: 100 - 40 * size, y: 176 - 117 * size, width: 58 * size },
		neck: { x: 100 - 34 * size, y: 176 - 60 * size, width: 70 * size },
	};
};
