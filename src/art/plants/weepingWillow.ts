/*
 * Builds a hanging crown in two coats, a wide dark one and a narrower light one over it, in front
 * of a trunk. Each coat is a dome plus a row of strands, both measured from the stage's top and
 * half width. Small dots are then strewn over the crown, and from stage 3 a half transparent
 * highlight is added.
 */
import { blob, ellipse, join, type Shape, solid, stroke } from "../draw";
import { growing, type PlantStage, trunk } from "./plant";

/** Middle of the crown, its half width and height, and how low its strands reach. */
const SIZES: Record<
	PlantStage,
	readonly [top: number, half: number, low: number, strands: number]
> = {
	1: [146, 16, 172, 3],
	2: [112, 32, 166, 5],
	3: [74, 52, 164, 7],
	4: [44, 70, 170, 9],
	5: [8, 80, 178, 10],
};

/** Its hair hangs to the ground; behind it there is room for one. */
export const weepingWillow = growing([18, 30, 46, 62, 82], (stage, paint) => {
	const [top, half, low, count] = SIZES[stage];
	const light = paint("#A8D77E", "primary");
	const shade = paint("#6BAE6B", "secondary");
	/** Strands over the front, every one ending at a height of its own. */
	const strands = (shift: number, width: number, fill: string): Shape[] =>
		Array.from({ length: count }, (_, i) => {
			// Spreads the strands from -1 to 1; five of them give -1, -0.5, 0, 0.5 and 1. A single
			// strand would divide zero by zero, so it goes to the middle instead.
			const t = count === 1 ? 0 : (i / (count - 1)) * 2 - 1;
			const x = 100 + (t * half + shift) * 0.97;
			// Remainders by 3 and by 2 give an uneven fringe that repeats after six strands, and
			// the last term lifts the middle. At stage 2 the first strand ends at 166 and the
			// third, with t = 0, at 146.16.
			const end =
				low -
				(i % 3) * half * 0.16 -
				(i % 2) * half * 0.12 -
				(1 - Math.abs(t)) * half * 0.3;
			// The upper ends sit lower towards the sides but stay above the dome's lower edge, so
			// no gap opens between the two.
			return blob(
				[
					[x - width * 0.5, top + half * (0.3 + 0.3 * t * t), 0.4],
					[x + width * 0.5, top + half * (0.3 + 0.3 * t * t), 0.4],
					[x + width * 0.62 + t * 4, (top + end) / 2 + 16],
					[x + t * 6, end, 0.3],
					[x - width * 0.62 + t * 4, (top + end) / 2 + 16],
				],
				fill,
			);
		});
	const dome = (size: number, fill: string) =>
		blob(
			[
				[100 - half * size, top + half * 0.7, 0.6],
				[100 - half * 0.74 * size, top + half * 0.2],
				[100, top],
				[100 + half * 0.74 * size, top + half * 0.2],
				[100 + half * size, top + half * 0.7, 0.6],
				[100, top + half * 0.62],
			],
			fill,
		);
	// A little more than the spacing, so that the dark strands close up: at stage 3 they are 18.6
	// wide and 16.8 apart. The light ones take 0.56 of it and let the dark show between them.
	const width = (half * 2.5) / count;
	return [
		solid(
			trunk(
				[
					[96, 188],
					[102, 150],
					[98, top + half * 0.3],
				],
				6 + stage * 4,
				"#8C6F5E",
				4 + stage * 2,
			),
		),
		solid(dome(1.04, shade), ...strands(width * 0.2, width, shade)),
		solid(dome(0.94, light), ...strands(-width * 0.06, width * 0.56, light)),
		join(
			...Array.from({ length: stage * 3 }, (_, i) => {
				// The remainders scatter the dots without chance, so a stage looks the same on
				// every drawing. The first three fall at t = -0.85, 0.12 and -0.61.
				const t = ((i * 0.5698) % 1) * 1.7 - 0.85;
				const y = top + half * (0.3 + ((i * 0.7549) % 1) * 0.9);
				return ellipse(
					100 + t * half,
					y,
					1.6 + stage * 0.45,
					1.6 + stage * 0.45,
					paint("#FFF3A8", "eye"),
				);
			}),
		),
		...(stage > 2
			? [
					{
						...stroke(
							[
								[100 - half * 0.62, top + half * 0.36],
								[100 - half * 0.3, top + half * 0.14],
								[100, top + half * 0.08],
							],
							3,
							"#FFFFFF",
							1,
						),
						opacity: 0.45,
					},
				]
			: []),
	];
});
