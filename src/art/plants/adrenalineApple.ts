import {
	bar,
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	solid,
} from "../draw";
import { at, balls, growing, type Lump, leaf, type PlantStage } from "./plant";

/** The crown is an apple itself: its middle and size. */
const CROWN: Record<PlantStage, Lump> = {
	1: [100, 136, 0.26],
	2: [100, 110, 0.48],
	3: [100, 90, 0.7],
	4: [100, 78, 0.88],
	5: [100, 80, 1.02],
};
const APPLE: Point[] = [
	[0, -50, 0.5],
	[24, -62],
	[62, -48],
	[70, 0],
	[44, 50],
	[14, 58],
	[0, 52, 0.6],
	[-14, 58],
	[-44, 50],
	[-70, 0],
	[-62, -48],
	[-24, -62],
];
const SIDE: Point[] = [
	[40, -59],
	[62, -48],
	[70, 0],
	[44, 50],
	[14, 58],
	[0, 52, 0.6],
	[-14, 58],
	[-38, 53],
	[12, 34],
	[42, -8],
];
const FRUITS: Lump[] = [
	[-36, 16, 11],
	[30, 28, 11],
	[44, -22, 10],
	[-4, 42, 10],
	[-48, -22, 9],
	[6, -28, 10],
];
const bolt = (x: number, y: number, size: number, fill: string, turn = 0) =>
	placed(
		blob(
			[
				[3, -16, 0],
				[-8, 3, 0],
				[-1, 3, 0],
				[-4, 16, 0],
				[8, -4, 0],
				[1, -4, 0],
			],
			fill,
		),
		at(x, y, turn, size),
	);

/** Bite once and run. The trunk can't stand still either. */
export const adrenalineApple = growing([18, 28, 40, 50, 58], (stage, paint) => {
	const [x, y, size] = CROWN[stage];
	const on = (shape: Shape) => placed(shape, at(x, y, 0, size));
	const w = 5 + stage * 2.2;
	const step = (190 - y) / 4;
	return [
		solid(
			...(
				[
					[94, 183, 106, 188 - step * 1.1],
					[106, 188 - step * 1.1, 94, 188 - step * 1.9],
					[94, 188 - step * 1.9, 102, y],
				] as const
			).flatMap(([x1, y1, x2, y2]) => [
				bar([x1, y1], [x2, y2], w * 1.7, "#7A4B45", w * 1.3),
				ellipse(x2, y2, w * 0.74, w * 0.74, "#7A4B45"),
			]),
			blob(
				[
					[88 - w * 1.1, 188, 0.2],
					[90 - w * 0.4, 180],
					[98 + w * 0.8, 180],
					[98 + w * 1.6, 188, 0.2],
				],
				"#7A4B45",
			),
		),
		on(leaf(4, -52, 40, 24, 52, "#5DBB6A")),
		on(blob(APPLE, paint("#7FD069", "primary"))),
		on(blob(SIDE, paint("#46A75B", "secondary"))),
		...balls(
			FRUITS.slice(0, stage + 1).map(([fx, fy, r]) => [
				x + fx * size,
				y + fy * size,
				r * size,
			]),
			"#F4473F",
		),
		join(
			...(
				[
					[-20, -22, 1.1],
					[20, 2, 1],
					[-16, 28, 0.8],
				] as const
			)
				.slice(0, Math.max(1, stage - 2))
				.map(([bx, by, s]) =>
					bolt(
						x + bx * size,
						y + by * size,
						s * size * 1.1,
						paint("#FFE45C", "eye"),
						8,
					),
				),
		),
		...(stage > 3
			? [
					join(
						...(
							[
								[14, 60, -24],
								[186, 66, 24],
								[26, 118, -46],
								[176, 124, 46],
							] as const
						)
							.slice(0, stage === 5 ? 4 : 2)
							.map(([bx, by, turn]) =>
								bolt(bx, by, 0.8, paint("#FFE45C", "eye"), turn),
							),
					),
				]
			: []),
	];
});
