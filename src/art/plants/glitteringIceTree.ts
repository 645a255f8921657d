/*
 * Draws a tree that carries cut crystals instead of leaves. The crystal's facets are described
 * once around its middle and stamped onto every gem of the stage, while trunks, icicles and
 * sparkles are worked out in canvas coordinates. Icicles are drawn before the gems, so their upper
 * ends are covered. The sparkles go last, spreading out as the tree grows.
 */
import { blob, join, type Point, placed, type Shape, solid } from "../draw";
import { at, growing, type PlantStage, sparkle, trunk } from "./plant";

/** A cut crystal: its middle, size and lean. */
type Gem = readonly [x: number, y: number, size: number, turn: number];
/**
 * Gems are drawn in this order, so where two overlap the later one is in front. At stages 4 and 5
 * that is the big one in the middle.
 */
const GEMS: Record<PlantStage, Gem[]> = {
	1: [[100, 158, 0.42, 0]],
	2: [[100, 118, 0.62, 0]],
	3: [
		[64, 114, 0.5, -24],
		[112, 84, 0.86, 6],
	],
	4: [
		[46, 104, 0.6, -26],
		[154, 108, 0.58, 26],
		[100, 66, 1, 0],
	],
	5: [
		[36, 108, 0.62, -34],
		[164, 108, 0.62, 34],
		[62, 62, 0.72, -22],
		[138, 62, 0.72, 22],
		[100, 64, 1, 0],
	],
};
/**
 * Gives every point a third value of 0, which keeps the corners crisp.
 */
const corners = (...points: (readonly [number, number])[]): Point[] =>
	points.map(([x, y]) => [x, y, 0]);
const CUT = corners(
	[0, -60],
	[32, -36],
	[38, 6],
	[18, 38],
	[-18, 38],
	[-38, 6],
	[-32, -36],
);
/**
 * The first four corners are those of CUT, and the rest run back up inside it. Change both, or the
 * dark side will no longer meet the edge.
 */
const SHADED = corners(
	[0, -60],
	[32, -36],
	[38, 6],
	[18, 38],
	[4, 38],
	[12, 2],
	[8, -30],
);
/**
 * Two bright facets on the left. They meet at [-14, -26], and the first touches the dark side at
 * [8, -30].
 */
const LIT = [
	corners([0, -60], [8, -30], [-14, -26], [-32, -36]),
	corners([-38, 6], [-14, -26], [-10, 10], [-18, 38]),
];
/**
 * How far from the gem's middle line, and how long, both before scaling.
 */
const ICICLES = [
	[-12, 13],
	[0, 22],
	[12, 15],
] as const;
const SPARKS = [
	[84, 42, 9],
	[128, 84, 7],
	[26, 62, 8],
	[176, 58, 9],
	[100, 12, 8],
	[56, 128, 6],
	[150, 138, 6],
] as const;

/** It is cold only to the touch. In the sun it hums. */
export const glitteringIceTree = growing(
	[20, 26, 38, 48, 58],
	(stage, paint) => {
		const gems = GEMS[stage];
		const all = (...shapes: Shape[]) =>
			solid(
				...gems.flatMap(([x, y, size, turn]) =>
					shapes.map((shape) => placed(shape, at(x, y, turn, size))),
				),
			);
		const icicles = gems.flatMap(([x, y, size, turn]) =>
			stage === 1
				? []
				: ICICLES.map(([dx, length]) => {
						// Only the root follows the gem's lean; the icicle is built on the canvas
						// and hangs straight down. The 36 is just inside the lower edge at 38. At
						// stage 2 the middle one starts at y 140.3 and ends near 154.
						const [px, py] = at(x, y, turn, size)(dx, 36);
						return blob(
							corners(
								[px - 4 * size, py],
								[px + 4 * size, py],
								[px, py + length * size],
							),
							"#D6F3FF",
						);
					}),
		);
		// Places are pulled in towards (100, 180) while the tree is small, and reach the listed
		// ones at stage 5. At stage 2 the first lands near (89.8, 100) with a radius of 6.5.
		const sparks: Shape[] =
			stage === 1
				? [sparkle(112, 138, 6, paint("#FFFDE4", "eye"))]
				: SPARKS.slice(0, stage + 2).map(([x, y, r]) =>
						sparkle(
							100 + (x - 100) * (0.4 + stage * 0.12),
							180 - (180 - y) * (0.3 + stage * 0.14),
							r * (0.4 + stage * 0.16),
							paint("#FFFDE4", "eye"),
						),
					);
		// The icicle layer is left out when there are none, as at stage 1. The white facets are
		// half clear, so the colours under them still show.
		return [
			solid(
				...gems.map(([x, y]) =>
					trunk(
						[
							[100, 188],
							[100 + (x - 100) * 0.1, 162],
							[(x + 100) / 2, (y + 156) / 2],
							[x, y + 10],
						],
						5 + stage * 2.8,
						"#7F9BD8",
						4 + stage,
					),
				),
				blob(
					corners(
						[96 - stage * 5, 188],
						[97 - stage, 172],
						[103 + stage, 172],
						[104 + stage * 5, 188],
					),
					"#7F9BD8",
				),
			),
			...(icicles.length ? [join(...icicles)] : []),
			all(blob(CUT, paint("#9BDCF8", "primary"))),
			all(blob(SHADED, paint("#5B9FE6", "secondary"))),
			{ ...all(...LIT.map((facet) => blob(facet, "#FFFFFF"))), opacity: 0.5 },
			join(...sparks),
		];
	},
);
