/** Necklaces, chains and collars. */
import type { SpriteLayer } from "../../../src/art/draw";
import {
	disc,
	drop,
	fill,
	group,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	both,
	dark,
	GOLD,
	INK,
	leaf,
	type Recipe,
	SILVER,
	SOOT,
	solid,
} from "./brushes";
import { bead, gem, hibiscus, spider } from "./ornaments";
import { chain, collar, cord } from "./scarves";

/**
 * The short line starts at 50 46, the lowest point of the cord, so the setting hangs from the
 * chain; moving the cord's curve means moving this too. The stone comes after its setting and the
 * sparkle last, because later layers cover earlier ones.
 */
const pendant = (metal: string, stone: string) => [
	cord(dark(metal), 3),
	...chain(13, (x, y) => bead(metal, x, y, 4)),
	line(metal, 4, "M50 46V55"),
	line(metal, 5, "M41 55H59L66 64 50 84 34 64Z"),
	gem(stone, 50, 67, 15),
	sparkle("#FFFFFF", 66, 56, 7),
];

/**
 * The spikes come before the collar so that the band hides their bases. Their turn grows with the
 * distance from the middle: the first of five stands at x 15.6 and turns by about 24, the third by
 * 0, the last by about -24. Passing `marks` replaces the default beads, which sit at the same five
 * places as the spikes.
 */
const spiked = (colour: string, spikes: string, ...marks: SpriteLayer[]) => [
	...chain(5, (x, y) => [
		at(
			x,
			y + 7,
			(50 - x) * 0.7,
			fill(spikes, "M-6.5 0L0 19 6.5 0Z"),
			fill(dark(spikes, 0.25), "M0 0V19L6.5 0Z"),
		),
	]),
	...collar(
		colour,
		marks.length ? marks : chain(5, (x, y) => bead(spikes, x, y + 0.5, 3.4)),
	),
];

const jewelled = (colour: string, stone: string, setting: string) =>
	collar(
		colour,
		chain(5, (x, y, i) => {
			// Index 2 is the middle of the five stones, so the count and this test must change
			// together.
			const size = i === 2 ? 12 : 6.5;
			// The large stone hangs 6 below the cord instead of 1.
			const low = y + (i === 2 ? 6 : 1);
			// A gem reaches 1.1 times its size to either side, so a disc of 1.25 times leaves a
			// rim: 13.2 against 15 for the middle stone.
			return [disc(setting, x, low, size * 1.25), gem(stone, x, low, size)];
		}),
	);

/**
 * Each recipe is a function, so no layers are built until it is called. In "Hibiscus chain" the
 * middle place stays empty, since a larger flower is set there by hand afterwards. "Prince's
 * collar" draws the lower ruffle at 68 before the upper one at 58, which therefore overlaps it.
 */
export const necklaces: Partial<Record<ItemName, Recipe>> = {
	"Gold diamond necklace": () => pendant(GOLD, "#9FE0F7"),
	"Platinum diamond necklace": () => pendant(SILVER, "#CDBFFA"),
	"Black spiked collar": () => spiked(SOOT, "#D5DAE8"),
	"Pink spiked collar": () => spiked("#F56FA8", "#D5DAE8"),
	"Aqua spiked collar": () => spiked("#2FC4D4", GOLD),
	"Watermelon spiked collar": () =>
		spiked(
			"#F4586E",
			"#4CB068",
			line("#C9EDB0", 3, "M6 40Q50 63 94 40"),
			...chain(7, (x, y) => [drop(INK, x, y - 1, 2.6)]),
		),
	"Diamond collar": () => jewelled("#8FA8E0", "#B5EAFC", "#5568A8"),
	"Ruby collar": () => jewelled("#8E2340", "#E8304F", GOLD),
	"Hibiscus chain": () => [
		cord("#3F9468", 4),
		...both(leaf(34, 50, 18, 200), leaf(16, 42, 15, 190)),
		...chain(5, (x, y, i) =>
			i === 2 ? [] : [hibiscus(i % 2 ? "#FF9A4D" : "#F578A8", x, y + 2, 12)],
		),
		hibiscus("#F0485F", 50, 53, 16),
	],
	"Spider necklace": () => [
		cord("#8E98B4", 3),
		line(
			"#A9B1C8",
			1.5,
			"M16 36Q32 46 30 56 44 50 50 60 56 50 70 56 68 46 84 36M30 42V56M70 42V56M50 46V60",
		),
		spider(SILVER, 50, 68, 30),
	],
	"Prince's collar": () => [
		...both(line(GOLD, 3.5, "M92 42Q84 70 52 66")),
		...[68, 58].map((y, i) =>
			group(
				`translate(0 ${y})`,
				...solid(
					i ? "#FFFFFF" : "#E9E4F2",
					"M42-8H58L66 14Q58 20 55 15 50 23 45 15 42 20 34 14Z",
					{ depth: 2 },
				),
			),
		),
		...both(
			...solid("#3F62C4", "M50 44Q76 40 92 26L97 42 66 62Z", { depth: 2 }),
			line(GOLD, 3, "M96 42L66 62 51 46"),
		),
		disc(GOLD, 50, 50, 9),
		gem("#E8304F", 50, 50, 6.5),
	],
	"Blue Tie": () => [
		...solid("#3F7FD6", "M45 54H55L63 84 50 96 37 84Z", {
			depth: 3,
			marks: [line("#A8D4FA", 3.5, "M30 72L70 56M30 84L70 68M30 96L70 80")],
		}),
		...solid("#2F68BC", "M41 42H59L55 57H45Z", { depth: 2 }),
		...both(
			...solid("#F4F2FB", "M50 42Q76 38 92 27L95 37 66 57Z", { depth: 2 }),
		),
	],
};
