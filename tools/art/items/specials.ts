/** What is neither worn nor eaten. */

import { skevBall } from "../../../src/art/things/elements";
import { disc, fill, group, sparkle } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	dots,
	GOLD,
	gleam,
	INK,
	type Recipe,
	SILVER,
	scattered,
	slab,
	solid,
} from "./brushes";
import { bolt } from "./ornaments";

/**
 * The memory drive is drawn upright around 0, 0, then moved and turned as one; its case starts at
 * y -23 and covers the end of the plug, which reaches y -18. In the Skev cell the ball is scaled
 * by .44 and moved by 27, 31, so its point 50, 50 lands on 49, 53, the middle of the pale disc.
 * Each colour of the vivid dust fills down to y 100, so the next one must be drawn later and start
 * lower: their left edges are at y 58, 66, 74 and 82.
 */
export const specials: Partial<Record<ItemName, Recipe>> = {
	"Memory drive": () => [
		at(
			50,
			50,
			32,
			...solid(SILVER, slab(-13, -44, 26, 26, 3), { depth: 3 }),
			fill("#5E6684", `${slab(-8, -37, 6, 7, 1)}${slab(2, -37, 6, 7, 1)}`),
			...solid("#5B62C4", slab(-21, -23, 42, 64, 10), { depth: 5 }),
			fill("#E4E9FF", slab(-15, -13, 29, 33, 6)),
			disc("#6FF0B8", 0, 30, 3.6),
			fill(INK, "M-11 15C-13-12 12-12 10 15Z"),
			...dots("#FFFFFF", 3.4, -4.5, 5, 3.5, 5),
			...dots(INK, 1.5, -4, 5.4, 4, 5.4),
		),
		sparkle(GOLD, 20, 22, 9),
		sparkle(GOLD, 84, 76, 7),
	],
	"Skev cell": () => [
		fill("#8E98B4", slab(41, 6, 18, 12, 3)),
		...solid("#42D8B4", slab(24, 18, 52, 70, 8), {
			marks: [disc("#C4F7E8", 49, 53, 23)],
		}),
		group("translate(27 31) scale(.44)", ...skevBall),
		...solid(SILVER, slab(21, 14, 58, 13), { depth: 3 }),
		...solid(SILVER, slab(21, 80, 58, 13), { depth: 3 }),
		bolt(GOLD, 89, 42, 11),
		bolt(GOLD, 11, 62, 9),
	],
	"Vivid dust": () => [
		...solid(
			"#DDEAF7",
			"M39 22H61V36C90 48 88 92 60 92H40C12 92 10 48 39 36Z",
			{
				marks: [
					...["#F578B4", "#FFC94A", "#4CD8B0", "#7A8CF5"].map((colour, i) =>
						fill(
							colour,
							`M0 ${58 + i * 8}Q25 ${44 + i * 9} 50 ${52 + i * 10}T100 ${52 + i * 9}V100H0Z`,
						),
					),
					...scattered("40 64 5, 62 74 6, 44 82 4", (x, y, size) =>
						sparkle("#FFFFFF", x, y, size),
					),
				],
			},
		),
		...solid("#C4905C", slab(40, 8, 20, 15, 3), { depth: 3 }),
		fill("#BCCDE4", slab(35, 20, 30, 7, 3)),
		gleam(30, 51, 6, 36),
		sparkle("#F578B4", 82, 26, 10),
		sparkle("#4CD8B0", 18, 28, 7),
		sparkle(GOLD, 90, 46, 5),
	],
};
