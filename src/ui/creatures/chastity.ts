/*
 * Builds a shell from two fluted valves, with eyes between them and coral added at later stages.
 * The same valve function draws both halves, and the lower one is turned upside down afterwards.
 * Everything is laid out at full size and scaled at the end, so the head and neck anchors repeat
 * that scaling by hand.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	moving,
	type Point,
	placed,
	rotate,
	SHADE,
	scaled,
	solid,
	squash,
	stroke,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.54, 2: 0.66, 3: 0.78, 4: 0.88, 5: 0.96 };

/** Half a shell: ribs fan out from the hinge to a rim with as many waves. */
const valve = (ribs: number, rx: number, ry: number, hinge: number) => {
	// Angles run from π to 2π, and y grows downwards, so i = 0 is the left end, half the ribs is
	// the top and i = ribs the right end. Reach is a share of the radii, with 1 on the plain
	// ellipse.
	const at = (i: number, reach: number): Point => {
		const angle = Math.PI * (1 + i / ribs);
		return [
			100 + rx * reach * Math.cos(angle),
			hinge + ry * reach * Math.sin(angle),
		];
	};
	// Each wave adds a notch at 0.95 and a crest half a step on at 1.04. The last notch has no
	// wave of its own and is added below; without it the right end would stay open.
	const waves = Array.from({ length: ribs }, (_, i): Point[] => {
		const [x, y] = at(i, 0.95);
		return [[x, y, 0.4], at(i + 0.5, 1.04)];
	});
	const [x, y] = at(ribs, 0.95);
	return [
		blob([...waves.flat(), [x, y, 0.4], [100, hinge - ry * 0.1]], BODY),
		solid(
			...Array.from({ length: ribs - 1 }, (_, i) =>
				stroke([at(i + 1, 0.36), at(i + 1, 0.84)], 3, SHADE, 6),
			),
		),
	];
};

const branch = (points: readonly Point[], width: number) =>
	stroke(points, width, SHADE, width * 0.8);

/** Coral on the left shoulder of the shell; more of it in time. */
const coral = (grown: boolean) =>
	solid(
		branch(
			[
				[56, 72],
				[40, 44],
				[36, 16],
			],
			12,
		),
		branch(
			[
				[44, 50],
				[22, 44],
				[14, 26],
			],
			9,
		),
		...(grown
			? [
					branch(
						[
							[38, 32],
							[54, 22],
							[58, 4],
						],
						9,
					),
					branch(
						[
							[24, 46],
							[8, 52],
							[0, 44],
						],
						7,
					),
					branch(
						[
							[140, 66],
							[158, 44],
							[156, 20],
						],
						11,
					),
					branch(
						[
							[154, 48],
							[172, 44],
							[180, 28],
						],
						8,
					),
				]
			: []),
	);

/** A shell that opens a crack, looks, and shuts again. */
export const chastity: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	// Eyes shrink less than the shell: the factor is 1.24 at stage 1 and 1 at stage 5, so a young
	// one looks bigger-eyed.
	const young = 1 + (5 - stage) * 0.06;
	// Taking y from 292 mirrors the valve about 146, its own hinge, so the hinge line stays put
	// and the rim hangs below. Change the hinge and 292 must become twice the new value.
	const below = valve(stage + 4, 86, 36, 146).map((shape) =>
		placed(shape, (x, y) => [x, 292 - y]),
	);
	const shapes = [
		...holding(
			ellipse(100, 128, 78, 36, BODY),
			...below,
			...eye(76, 130, 15 * young, 15 * young, { look: [4, 3], twin: true }),
			...(stage >= 3
				? [ellipse(153, 145, 9, 9, EYE), crescent(154, 147, 5.5, 4.5, SHADE)]
				: []),
		),
		...moving(
			rotate(-3, 30, 130),
			...(stage >= 4 ? [coral(stage === 5)] : []),
			...valve(stage + 4, 94, 90, 122),
		),
	];
	// Both anchors measure up from 176 by a length times size, the same ground line at every
	// stage.
	return {
		shapes: scaled(shapes, size),
		motion: squash(1, 1.07),
		head: { x: 100, y: 176 - 142 * size, width: 90 * size },
		neck: { x: 100, y: 176 - 22 * size, width: 140 * size },
	};
};
