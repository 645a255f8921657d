import { blob, ellipse, join, type Shape, solid } from "../art/draw";
import { around, growing, type Lump, type PlantStage, trunk } from "./plant";

const LOLLIES: Record<PlantStage, Lump[]> = {
	1: [[100, 142, 15]],
	2: [[100, 104, 26]],
	3: [
		[100, 66, 34],
		[54, 112, 18],
	],
	4: [
		[100, 48, 38],
		[44, 96, 22],
		[154, 100, 24],
	],
	5: [
		[100, 50, 42],
		[36, 76, 26],
		[164, 78, 27],
		[52, 128, 18],
		[146, 132, 18],
	],
};

/** One curved arm of the swirl. */
const swirl = ([x, y, r]: Lump, turn: number, fill: string) => {
	const on = (angle: number, reach: number, round = 1) => {
		const a = ((turn + angle) * Math.PI) / 180;
		return [
			x + Math.sin(a) * r * reach,
			y - Math.cos(a) * r * reach,
			round,
		] as const;
	};
	return blob(
		[
			on(0, 0, 0),
			on(26, 0.5),
			on(70, 0.97, 0),
			on(88, 0.97, 0.9),
			on(106, 0.97, 0),
			on(62, 0.5),
		],
		fill,
	);
};

/** Sweet all the way down. The trunk is peppermint. */
export const candyTree = growing([18, 26, 38, 50, 60], (stage, paint) => {
	const lollies = LOLLIES[stage];
	const sticks = (width: number, fill: string): Shape[] =>
		lollies.map(([x, y, r], i) =>
			trunk(
				i
					? [
							[100, Math.min(y + r + 52, 174)],
							[(100 + x) / 2, y + r + 30],
							[x, y + r * 0.8],
						]
					: [
							[100, 188],
							[98, 160],
							[100, y],
						],
				(i ? 4 : 6) + width * stage,
				fill,
				i ? 4 : 5 + stage,
			),
		);
	const foot = 188 - (lollies[0]?.[1] ?? 0) - (lollies[0]?.[2] ?? 0);
	const stripes = Array.from(
		{ length: Math.floor(foot / 17) },
		(_, i): Shape => {
			const [y, w] = [178 - i * 17, 4.4 + stage * 0.95];
			return blob(
				[
					[99 - w, y + 4, 0],
					[99 + w, y - 5, 0],
					[99 + w, y + 2, 0],
					[99 - w, y + 11, 0],
				],
				"#F2657F",
			);
		},
	);
	return [
		solid(...sticks(1.4, "#FFF6F4")),
		...(stripes.length ? [join(...stripes)] : []),
		solid(
			...lollies.map(([x, y, r]) =>
				ellipse(x, y, r * 1.08, r * 1.08, "#FFFFFF"),
			),
		),
		join(
			...lollies.map(([x, y, r]) =>
				ellipse(x, y, r, r, paint("#FF9CC2", "primary")),
			),
		),
		join(
			...lollies.flatMap((it) =>
				[0, 90, 180, 270].map((turn) =>
					swirl(it, turn, paint("#F0609A", "secondary")),
				),
			),
		),
		join(
			...lollies.map(([x, y, r]) =>
				around(8, (turn) => {
					const a = (turn * Math.PI) / 180;
					return ellipse(
						x + Math.sin(a) * r * 1.08,
						y - Math.cos(a) * r * 1.08,
						r * 0.13,
						r * 0.13,
						paint("#7FE3E0", "eye"),
					);
				}),
			),
		),
		{
			...join(
				...lollies.map(([x, y, r]) =>
					ellipse(
						x - r * 0.42,
						y - r * 0.52,
						r * 0.26,
						r * 0.13,
						"#FFFFFF",
						-38,
					),
				),
			),
			opacity: 0.8,
		},
	];
});
