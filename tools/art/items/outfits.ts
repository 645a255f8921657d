/** Cloaks, suits and what else hangs from the neck over the whole body. */

import {
	disc,
	drop,
	fill,
	heart,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	both,
	GOLD,
	INK,
	type Recipe,
	SOOT,
	scattered,
	slab,
	solid,
} from "./brushes";
import { bat, bead, gem } from "./ornaments";
import { chain, cloak } from "./scarves";

/**
 * Each tuft brings its own shadow, slightly larger and shifted down and right. Shadow and tuft are
 * laid down place by place, so a later tuft also shades the earlier ones it overlaps, and the
 * order of `places` shows.
 */
const fur = (places: string, size: number) =>
	scattered(places, (x, y) => [
		disc("#DAD5EA", x + 0.8, y + 1.4, size + 0.4),
		disc("#FFFFFF", x, y, size),
	]);

/**
 * Mirrored pairs run from the shoulders inwards, and the middle tuft comes last so that it lies
 * over its neighbours. Two outfits share these places with different sizes.
 */
const FUR_COLLAR = "12 35, 88 35, 24 41, 76 41, 37 45, 63 45, 50 47";

/**
 * The raised collar points of "Dracula Cloak" come before the cloak, which covers their lower
 * ends. In "King's Cloak" the dark drops follow the fur, or the tufts would hide them. The third
 * number of each sprinkle on "Rubber Ring Donut" is its turn and also picks its colour: above 20
 * is white, below 0 blue and the rest yellow, so 40, -30 and 0 give one of each. Turning a
 * sprinkle can therefore recolour it.
 */
export const outfits: Partial<Record<ItemName, Recipe>> = {
	"Dracula Cloak": () => [
		...both(
			fill("#C6203C", "M72 40L97 19 90 40Z"),
			line(SOOT, 3, "M97 19L90 40"),
		),
		...cloak(SOOT, "#C6203C", GOLD),
		...both(line("#E8404F", 3, "M56 57Q64 72 65 88")),
		gem("#E8304F", 49.5, 50, 5.5),
		bat("#8E8AB0", 22, 68, 11),
		bat("#8E8AB0", 78, 68, 11),
	],
	"Santa Suit": () => [
		...solid("#DE3F46", "M8 34Q50 56 92 34Q98 60 92 84Q50 96 8 84Q2 60 8 34Z", {
			marks: [
				fill("#FFFFFF", "M44 40H56V96H44Z"),
				line(SOOT, 10, "M0 65Q50 77 100 65"),
			],
		}),
		line("#FFFFFF", 8, "M9 84Q50 96 91 84"),
		fill(SOOT, slab(42, 64, 16, 14)),
		line(GOLD, 3.5, slab(42, 64, 16, 14, 2)),
		...fur(FUR_COLLAR, 8),
	],
	"Princess Cape": () => [
		...cloak("#F58AB8", "#FFE0EE", GOLD),
		...fur("8 82, 16 85, 24 88, 32 89, 92 82, 84 85, 76 88, 68 89", 5.5),
		...chain(9, (x, y) => bead("#FFFFFF", x, y - 3, 3.4)),
		heart(GOLD, 50, 52, 13),
		heart("#E0457B", 50, 51.5, 9),
		...both(sparkle("#FFFFFF", 78, 66, 7)),
	],
	"King's Cloak": () => [
		...cloak("#B82848", "#6B3FA8", GOLD),
		...both(
			line("#FFFFFF", 8, "M57 54Q66 70 67 87"),
			line(GOLD, 3.5, "M71 88Q78 88 84 83 91 85 96 79"),
			drop(INK, 63, 67, 2.4),
			drop(INK, 66.5, 81, 2.4),
		),
		...fur(FUR_COLLAR, 9.5),
		...scattered("13 36, 87 36, 31 44, 69 44", (x, y) => drop(INK, x, y, 2.8)),
		...bead(GOLD, 50, 54, 9),
		gem("#4E8FE8", 49.5, 54, 5.5),
	],
	"Rubber Ring Donut": () => [
		...solid(
			"#E4A85E",
			"M2 48C2 34 12 32 20 37 40 48 60 48 80 37 88 32 98 34 98 48 98 70 74 82 50 82S2 70 2 48Z",
			{
				marks: [
					fill(
						"#F98FB8",
						"M0 20H100V52Q92 54 88 62T74 66 60 70 44 70 28 67 14 60 0 52Z",
					),
				],
			},
		),
		...scattered(
			"12 46 40, 24 54 -30, 36 56 60, 48 61 0, 60 55 -50, 72 57 30, 86 46 -40",
			(x, y, turn) =>
				at(
					x,
					y,
					turn,
					line(
						turn > 20 ? "#FFFFFF" : turn < 0 ? "#5FB8D9" : "#FFE27A",
						3.4,
						"M-3 0H3",
					),
				),
		),
	],
};
