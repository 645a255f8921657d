import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../art/draw";
import { at, balls, growing, type PlantStage, trunk } from "./plant";

/** A scallop from its hinge: size and lean. */
type Shell = readonly [x: number, y: number, size: number, turn: number];
const SHELLS: Record<PlantStage, Shell[]> = {
	1: [[100, 182, 0.4, 0]],
	2: [[100, 150, 0.62, 4]],
	3: [
		[112, 112, 0.84, 14],
		[72, 136, 0.5, -30],
	],
	4: [
		[104, 96, 1, 4],
		[54, 122, 0.66, -30],
		[152, 128, 0.6, 30],
	],
	5: [
		[100, 100, 1.16, 0],
		[48, 96, 0.74, -34],
		[152, 96, 0.74, 34],
		[44, 152, 0.5, -52],
		[156, 152, 0.5, 52],
	],
};
const RIBS = [-60, -36, -12, 12, 36, 60];
const RIM: Point[] = RIBS.flatMap((turn): Point[] => {
	const on = (degrees: number, reach: number): [number, number] => [
		Math.sin((degrees * Math.PI) / 180) * reach,
		-Math.cos((degrees * Math.PI) / 180) * reach,
	];
	return [
		[...on(turn - 12, 70), 0],
		[...on(turn - 6, 77)],
		[...on(turn + 6, 77)],
	];
});

/** The tide forgot it here, and it decided to grow. Listen closely. */
export const seashellTree = growing([20, 26, 40, 52, 62], (stage, paint) => {
	const shells = SHELLS[stage];
	const all = (...shapes: Shape[]) =>
		solid(
			...shells.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	return [
		...(stage > 1
			? [
					solid(
						...shells.map(([x, y]) =>
							trunk(
								[
									[100, 188],
									[100 + (x - 100) * 0.16, 166],
									[(x + 100) / 2, (y + 168) / 2],
									[x, y - 6],
								],
								5 + stage * 3,
								"#5FA9B5",
								4 + stage,
							),
						),
						...(
							[
								[-1, 0.6],
								[1, 0.76],
							] as const
						).map(([side, up]) =>
							stroke(
								[
									[100, 180],
									[100 + side * (8 + stage * 3), 178 - up * stage * 4],
									[100 + side * (12 + stage * 4), 170 - up * stage * 7],
								],
								3 + stage,
								"#5FA9B5",
								2 + stage,
							),
						),
					),
				]
			: []),
		all(
			blob(
				[[-8, 0, 0.3], [-62, -32, 0.2], ...RIM, [62, -32, 0.2], [8, 0, 0.3]],
				paint("#FFC2B4", "primary"),
			),
			blob(
				[
					[-16, 4, 0.3],
					[-13, -8, 0.3],
					[13, -8, 0.3],
					[16, 4, 0.3],
				],
				paint("#FFC2B4", "primary"),
			),
		),
		all(
			...[-48, -24, 0, 24, 48].map((turn) =>
				placed(
					blob(
						[
							[0, -6, 0],
							[2.8, -52],
							[0, -71, 0],
							[-2.8, -52],
						],
						paint("#F0857F", "secondary"),
					),
					at(0, 0, turn),
				),
			),
		),
		...balls(
			shells.map(([x, y, size]) => [x, y - 3 * size, 4 + size * 6]),
			paint("#FFF8EE", "eye"),
			"#D9C7DE",
		),
		...(stage > 3
			? [
					{
						...join(
							...(
								[
									[18, 60, 5],
									[182, 54, 4],
									[34, 28, 3.4],
									[168, 24, 6],
								] as const
							)
								.slice(0, stage * 2 - 6)
								.map(([x, y, r]) => ellipse(x, y, r, r, "#D8F6F5")),
						),
						opacity: 0.8,
					},
				]
			: []),
	];
});
