import {
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../art/draw";
import {
	around,
	at,
	growing,
	type Lump,
	type PlantStage,
	trunk,
} from "./plant";

/** Flat clouds of blossom: middle and half width. */
const CLOUDS: Record<PlantStage, Lump[]> = {
	1: [[108, 148, 11]],
	2: [[112, 114, 24]],
	3: [
		[126, 100, 36],
		[74, 76, 30],
	],
	4: [
		[142, 104, 40],
		[54, 86, 36],
		[108, 50, 42],
	],
	5: [
		[152, 112, 42],
		[42, 100, 38],
		[140, 60, 46],
		[66, 46, 44],
		[104, 26, 34],
	],
};

/** For one week it is the only thing anybody talks about. */
export const cherryBlossom = growing([18, 26, 42, 56, 70], (stage, paint) => {
	const clouds = CLOUDS[stage];
	const cloud = ([x, y, r]: Lump, dy: number, size: number, fill: string) =>
		placed(
			blob(
				[
					[-1, 0.1, 0.8],
					[-0.84, -0.3],
					[-0.44, -0.42],
					[-0.08, -0.7],
					[0.4, -0.5],
					[0.8, -0.34],
					[1, 0.08, 0.8],
					[0.5, 0.3],
					[-0.5, 0.3],
				],
				fill,
			),
			at(x, y + dy, 0, r * size),
		);
	const bark = "#6E4A52";
	const flower = (x: number, y: number, r: number) =>
		around(5, (turn) => {
			const a = (turn * Math.PI) / 180;
			return ellipse(
				x + Math.sin(a) * r,
				y - Math.cos(a) * r,
				r * 0.74,
				r * 0.74,
				paint("#FFF3F6", "eye"),
			);
		});
	return [
		solid(
			trunk(
				[
					[94, 189],
					[90 - stage, 164],
					[112, 140 - stage * 3],
					[clouds[0]?.[0] ?? 100, (clouds[0]?.[1] ?? 0) + 4],
				],
				5 + stage * 3.4,
				bark,
				3 + stage,
			),
			...clouds.slice(1).map(([x, y]) =>
				stroke(
					[
						[104, 146 - stage * 2],
						[(104 + x) / 2 - 6, (y + 140) / 2],
						[x, y + 4],
					],
					4 + stage * 1.6,
					bark,
					4,
				),
			),
		),
		solid(
			...clouds.map((it) => cloud(it, 4, 1.04, paint("#E884A8", "secondary"))),
		),
		solid(
			...clouds.map((it) => cloud(it, -3, 0.92, paint("#FFB7CD", "primary"))),
		),
		solid(
			...clouds.flatMap(([x, y, r]): Shape[] =>
				stage === 1
					? [flower(x, y - 2, 4)]
					: [
							flower(x - r * 0.5, y - r * 0.1, 1.6 + stage * 0.5),
							flower(x + r * 0.1, y - r * 0.36, 1.6 + stage * 0.5),
							flower(x + r * 0.54, y - r * 0.04, 1.6 + stage * 0.5),
						],
			),
		),
		...(stage > 2
			? [
					join(
						...(
							[
								[48, 150, 20],
								[150, 158, 70],
								[66, 172, 130],
								[130, 174, 10],
								[170, 142, 100],
							] as const
						)
							.slice(0, stage)
							.map(([x, y, turn]) => ellipse(x, y, 4.4, 2.6, "#FFB7CD", turn)),
					),
				]
			: []),
	];
});
