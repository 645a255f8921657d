/*
 * Places pumpkins from a table by stage and gives the first one a face. From stage 3 a trunk
 * carries that one, and branches reach out to the rest. The wood is laid down first, then the
 * stems, the shaded and the light ribs, the leaves and finally the lit features, so that each
 * pumpkin hides the end of the wood behind it.
 */
import {
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, growing, leaf, type PlantStage, trunk } from "./plant";

/**
 * The point is the pumpkin's middle. At size 1 it reaches 54 to either side and 31 up and down, so
 * the one of stage 1 ends near 172 + 31 × 0.36 = 183, just above the ground.
 */
type Pumpkin = readonly [x: number, y: number, size: number];
/** The first is the crown, the others hang. */
const PUMPKINS: Record<PlantStage, Pumpkin[]> = {
	1: [[100, 172, 0.36]],
	2: [[100, 158, 0.66]],
	3: [[100, 92, 0.92]],
	4: [
		[100, 74, 1.14],
		[40, 130, 0.44],
		[162, 134, 0.4],
	],
	5: [
		[100, 66, 1.34],
		[32, 118, 0.56],
		[168, 120, 0.56],
		[64, 152, 0.32],
		[142, 156, 0.3],
	],
};

/** The lantern grew on it; nobody had to carve the smile. */
export const pumpkinTree = growing([24, 36, 40, 54, 64], (stage, paint) => {
	const pumpkins = PUMPKINS[stage];
	const all = (...shapes: Shape[]) =>
		solid(
			...pumpkins.flatMap(([x, y, size]) =>
				shapes.map((shape) => placed(shape, at(x, y, 0, size))),
			),
		);
	// Every stage lists at least one pumpkin, which the cast depends on. The trunk also ends at
	// this cy, hidden behind the first pumpkin.
	const [cx, cy, size] = pumpkins[0] as Pumpkin;
	// Moves a feature drawn around 0, 0 onto the first pumpkin. Its mouth appears from stage 2;
	// the hanging ones get two oval eyes instead, 14 × size to either side of their middle.
	const face = (shape: Shape) => placed(shape, at(cx, cy, 0, size));
	const lit = paint("#FFE37A", "eye");
	const vine = "#5E8F4E";
	// Stages 1 and 2 have no wood. At stage 3 the list after the first is empty, so there is a
	// trunk without branches. A branch starts at (100, 150) and ends 10 above the pumpkin's
	// middle: for [40, 130] it passes (70, 132.8) and ends at (40, 120).
	return [
		...(stage > 2
			? [
					solid(
						trunk(
							[
								[104, 188],
								[92, 160],
								[108, 132],
								[98, cy],
							],
							10 + stage * 3,
							"#7C5B4A",
							9 + stage,
						),
						...pumpkins.slice(1).map(([x, y]) =>
							stroke(
								[
									[100, 150],
									[(100 + x) / 2, 128 + (y - 118) * 0.4],
									[x, y - 10],
								],
								6,
								"#7C5B4A",
								3.4,
							),
						),
						blob(
							[
								[78 - stage * 2, 188, 0.2],
								[96, 172],
								[112, 172],
								[128 + stage * 2, 188, 0.2],
							],
							"#7C5B4A",
						),
					),
				]
			: []),
		all(
			stroke(
				[
					[0, -24],
					[-2, -38],
					[7, -47],
				],
				10,
				vine,
				7,
			),
		),
		all(
			ellipse(-32, 0, 22, 26, paint("#E0762B", "secondary")),
			ellipse(32, 0, 22, 26, paint("#E0762B", "secondary")),
			ellipse(0, 0, 26, 31, paint("#E0762B", "secondary")),
		),
		all(
			ellipse(-36, -1, 15, 22, paint("#FF9F43", "primary")),
			ellipse(-15, -1, 12, 28, paint("#FF9F43", "primary")),
			ellipse(12, -1, 12, 28, paint("#FF9F43", "primary")),
			ellipse(34, -1, 14, 22, paint("#FF9F43", "primary")),
		),
		solid(
			...pumpkins.flatMap(([x, y, s]) => [
				leaf(x, y - 25 * s, 28 * s + 4, 18 * s + 3, 68, vine),
				leaf(x, y - 25 * s, 24 * s + 4, 17 * s + 3, -76, vine),
			]),
		),
		join(
			face(
				blob(
					[
						[-24, -2, 0.2],
						[-16, -14, 0.3],
						[-8, -2, 0.2],
					],
					lit,
				),
			),
			face(
				blob(
					[
						[8, -2, 0.2],
						[16, -14, 0.3],
						[24, -2, 0.2],
					],
					lit,
				),
			),
			...(stage > 1
				? [
						face(
							blob(
								[
									[-24, 7, 0.2],
									[-12, 10, 0.2],
									[-8, 14, 0],
									[-4, 10.6, 0],
									[12, 10, 0.2],
									[24, 7, 0.2],
									[12, 20],
									[-12, 20],
								],
								lit,
							),
						),
					]
				: []),
			...pumpkins
				.slice(1)
				.flatMap(([x, y, s]) =>
					[-14, 14].map((dx) =>
						ellipse(x + dx * s, y - 2 * s, 5 * s, 6 * s, lit),
					),
				),
		),
	];
});
