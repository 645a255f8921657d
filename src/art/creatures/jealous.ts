import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	rotate,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	stroke,
	sway,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

const BUILDS: Record<Stage, { coils: number; half: number; head: number }> = {
	1: { coils: 1, half: 38, head: 0.74 },
	2: { coils: 2, half: 44, head: 0.84 },
	3: { coils: 3, half: 52, head: 0.94 },
	4: { coils: 4, half: 60, head: 1.02 },
	5: { coils: 5, half: 70, head: 1.1 },
};

/** A flytrap's heart around 0, 0: one eye trusts you, one does not. */
const head = (stage: Stage): Shape[] => {
	const tooth = ([x, y]: readonly [number, number], degrees: number) =>
		placed(
			blob(
				[
					[-4, 2],
					[0, -18, 0.1],
					[4, 2],
				],
				BODY,
			),
			(px, py) => rotate(degrees, x, y)(x + px, y + py),
		);
	return [
		...(stage > 2
			? [
					solid(
						...(
							[
								[[16, -32], 8],
								[[32, -27], 32],
								[[43, -12], 62],
								[[40, 6], 94],
							] as const
						).flatMap(([at, turn]) => [
							tooth(at, turn),
							tooth([-at[0], at[1]], -turn),
						]),
					),
				]
			: []),
		blob(
			mirrored(
				[
					[1, -22, 0.4],
					[22, -36],
					[44, -16],
					[30, 14],
					[5, 36],
				],
				0,
			),
			BODY,
		),
		...eye(-17, -9, 14, 15, { look: [4, 1], pupil: 6 }),
		...eye(17, -9, 14, 15, { look: [-3, 1], pupil: 6 }),
		lid(17, -9, 14, 15, 0.52, { tilt: -16, fill: SHADE }),
		lid(-17, -9, 14, 15, 0.14, { tilt: 14 }),
		crescent(0, 17, 9, -4, EYE),
	];
};

/** A vine that coils around what is its own. */
export const jealous: CreatureRecipe = (stage) => {
	const { coils, half, head: size } = BUILDS[stage];
	const thick = 11;
	const coil = (i: number) => ({
		x: 100 + (i % 2 ? 3 : -3),
		y: 166 - i * thick * 1.45,
		rx: half * (1 - i * 0.13),
	});
	const all = Array.from({ length: coils }, (_, i) => coil(i));
	const top = coil(coils - 1);
	const headY = top.y - 48 * size - stage * 2;
	const neck: Point[] = [
		[100 + top.rx * 0.5, top.y],
		[100 + top.rx * 0.5, top.y - 16],
		[92, top.y - 24],
		[100, headY],
	];
	const leaf = (x: number, y: number, degrees: number, length: number) =>
		placed(
			blob(
				[
					[0, 0, 0.3],
					[length * 0.5, -length * 0.32],
					[length, 0, 0.2],
					[length * 0.5, length * 0.24],
				],
				BODY,
			),
			(px, py) => rotate(degrees, x, y)(x + px, y + py),
		);
	return {
		shapes: [
			...moving(
				rotate(-6, 100 + half, 168),
				solid(
					stroke(
						[
							[100 + half * 0.6, 172],
							[100 + half * 1.1, 170],
							[100 + half * 1.3, 156],
						],
						12,
						BODY,
						5,
					),
					leaf(100 + half * 1.28, 160, -70, 16 + stage * 4),
					...(stage > 1
						? [leaf(100 + half * 1.28, 160, -10, 14 + stage * 2)]
						: []),
				),
			),
			stroke(neck, 16, BODY, 12),
			solid(...all.map(({ x, y, rx }) => ellipse(x, y, rx, thick, BODY))),
			solid(
				...all.map(({ x, y, rx }) =>
					crescent(x, y - thick * 0.2, rx * 0.8, thick * 0.9, SHADE, 4),
				),
			),
			...scaled(head(stage), size, 0, 0).map((part) =>
				placed(part, shift(100, headY)),
			),
		],
		motion: sway(6, 130),
		head: { x: 100, y: Math.max(headY - 30 * size, 18), width: 62 * size },
		neck: { x: 96, y: top.y - 16, width: 34 },
	};
};
