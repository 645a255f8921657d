import {
	arc,
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../art/draw";
import { at, growing, type PlantStage } from "./plant";

/** Rows of tail leaves: how many, how far they reach. */
const FANS: Record<
	PlantStage,
	readonly [count: number, reach: number, sweep: number]
> = {
	1: [3, 34, 34],
	2: [5, 58, 56],
	3: [7, 88, 74],
	4: [9, 114, 84],
	5: [11, 134, 88],
};

/** It puts on its best leaves for every guest and hopes they brought seeds. */
export const turkeyTree = growing([22, 30, 40, 50, 58], (stage, paint) => {
	const [count, reach, sweep] = FANS[stage];
	const size = 0.34 + stage * 0.13;
	const y = 186 - 46 * size;
	const fan = (
		from: number,
		length: number,
		width: number,
		fill: string,
		turn = 0,
	) =>
		solid(
			...Array.from({ length: count }, (_, i) => {
				const lean = -sweep + (i * 2 * sweep) / (count - 1) + turn;
				return placed(
					blob(
						[
							[0, -from, 0.3],
							[width * 0.5, -length * 0.7],
							[width * 0.4, -length * 0.95],
							[0, -length],
							[-width * 0.4, -length * 0.95],
							[-width * 0.5, -length * 0.7],
						],
						fill,
					),
					at(100, y, lean),
				);
			}),
		);
	const width = (reach * sweep * 0.043) / count + 3;
	const on = (shape: Shape) => placed(shape, at(100, y, 0, size));
	return [
		fan(0, reach, width * 1.06, paint("#C9553B", "secondary")),
		fan(reach * 0.2, reach * 0.8, width * 0.74, paint("#F2A14A", "primary")),
		fan(reach * 0.5, reach * 0.97, width * 0.34, paint("#FFE4A3", "eye")),
		join(
			...[-14, 14].map((dx) =>
				on(
					stroke(
						[
							[dx, 36],
							[dx, 48],
						],
						6,
						"#E9983A",
					),
				),
			),
		),
		on(
			blob(
				[
					[0, -58],
					[19, -48],
					[20, -24],
					[38, 4],
					[30, 38],
					[0, 46],
					[-30, 38],
					[-38, 4],
					[-20, -24],
					[-19, -48],
				],
				"#8A5A44",
			),
		),
		on(
			blob(
				[
					[0, -4],
					[20, 8],
					[18, 34],
					[0, 40],
					[-18, 34],
					[-20, 8],
				],
				"#B0805F",
			),
		),
		on(
			blob(
				[
					[-7, -32, 0.3],
					[7, -32, 0.3],
					[0, -20, 0.3],
				],
				"#FFC14D",
			),
		),
		on(
			blob(
				[
					[3, -27],
					[9, -18],
					[6, -6],
					[0, -14],
				],
				"#E2453F",
			),
		),
		on(
			join(ellipse(-9, -40, 6, 7, "#FFFFFF"), ellipse(9, -40, 6, 7, "#FFFFFF")),
		),
		on(
			join(
				ellipse(-8, -39, 2.8, 3.6, "#2E1E24"),
				ellipse(8, -39, 2.8, 3.6, "#2E1E24"),
				arc(0, 20, 7, 3, 2, "#8A5A44"),
			),
		),
	];
});
