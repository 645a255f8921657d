import { blob, join, placed, type Shape } from "../art/draw";
import { at, growing, type PlantStage, sparkle } from "./plant";

/** Shards from the top of the trunk: lean, reach, width. */
type Shard = readonly [
	turn: number,
	reach: number,
	width: number,
	from?: number,
];
const SHARDS: Record<PlantStage, Shard[]> = {
	1: [
		[-34, 24, 9],
		[32, 22, 9],
		[0, 40, 13],
	],
	2: [
		[-62, 34, 11],
		[60, 32, 11],
		[-30, 48, 13],
		[30, 46, 13],
		[0, 62, 16],
	],
	3: [
		[-88, 40, 12],
		[88, 40, 12],
		[-58, 56, 15],
		[58, 56, 15],
		[-28, 68, 17],
		[28, 68, 17],
		[0, 84, 20],
	],
	4: [
		[-104, 44, 13],
		[104, 44, 13],
		[-76, 64, 16],
		[76, 64, 16],
		[-50, 76, 18],
		[50, 76, 18],
		[-24, 86, 20],
		[24, 86, 20],
		[0, 100, 23],
	],
	5: [
		[-112, 54, 14],
		[112, 54, 14],
		[-88, 78, 18],
		[88, 78, 18],
		[-64, 90, 20],
		[64, 90, 20],
		[-42, 98, 21],
		[42, 98, 21],
		[-21, 102, 22],
		[21, 102, 22],
		[0, 114, 26],
	],
};
const HEART: Record<PlantStage, number> = {
	1: 178,
	2: 158,
	3: 134,
	4: 122,
	5: 120,
};
const SPARKS = [
	[0, 0.62, 13],
	[-56, 0.9, 9],
	[62, 0.72, 10],
	[-26, 0.5, 7],
	[34, 0.96, 8],
	[-96, 0.8, 7],
	[92, 0.94, 8],
] as const;

/** It is cold only to the touch. In the sun it hums. */
export const glitteringIceTree = growing(
	[22, 30, 40, 50, 62],
	(stage, paint) => {
		const y = HEART[stage];
		const w = 3 + stage * 2.2;
		const shard = (
			[turn, reach, width]: Shard,
			half: boolean,
			fill: string,
		) => {
			const right = [
				[0, -4, 0],
				[width / 2, -reach * 0.62, 0],
				[0, -reach, 0],
			] as const;
			return placed(
				blob(half ? right : [...right, [-width / 2, -reach * 0.62, 0]], fill),
				at(100, y, turn),
			);
		};
		const shards = SHARDS[stage];
		const each = (
			scale: number,
			turn: number,
			half: boolean,
			fill: string,
		): Shape =>
			join(
				...shards.map(([t, reach, width]) =>
					shard([t + turn, reach * scale, width * 1.2], half, fill),
				),
			);
		return [
			...(stage > 1
				? [
						blob(
							[
								[100 - w * 1.6, 188, 0],
								[100 - w * 0.5, 172, 0],
								[100 - w * 0.6, y, 0],
								[100 + w * 0.6, y, 0],
								[100 + w * 0.5, 172, 0],
								[100 + w * 1.6, 188, 0],
							],
							"#7C9CD6",
						),
						blob(
							[
								[100, 188, 0],
								[100 + w * 0.1, y, 0],
								[100 + w * 0.6, y, 0],
								[100 + w * 0.5, 172, 0],
								[100 + w * 1.6, 188, 0],
							],
							"#5D7BBF",
						),
					]
				: []),
			each(1, 0, false, paint("#A5E0FA", "primary")),
			each(1, 0, true, paint("#5FA8EA", "secondary")),
			{ ...each(0.5, 12, false, "#FFFFFF"), opacity: 0.5 },
			join(
				...SPARKS.slice(0, stage + 2).map(([turn, reach, r]) => {
					const a = (turn * Math.PI) / 180;
					const length = (shards.at(-1)?.[1] ?? 0) * reach;
					return sparkle(
						100 + Math.sin(a) * length,
						y - Math.cos(a) * length,
						r * (0.4 + stage * 0.13),
						paint("#FFFDE4", "eye"),
					);
				}),
			),
		];
	},
);
