/** Crowns, tiaras and what else is worn with ceremony. */
import type { SpriteLayer } from "../../../src/art/draw";
import {
	disc,
	drop,
	fill,
	group,
	heart,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	around,
	at,
	both,
	CREAM,
	dark,
	flower,
	GOLD,
	gleam,
	INK,
	leaf,
	lit,
	type Recipe,
	rim,
	SILVER,
	scattered,
	slab,
	solid,
} from "./brushes";
import { cowboyHat, dome, topHat } from "./hats";
import { bead, gem, hibiscus, snowflake, star } from "./ornaments";

/**
 * Both long edges sag by the same curve, 12 units apart: at the ends the band runs from y 66 to
 * 78, and in the middle from 72 to 84. The middle of the band at x 50 is thus y 78, which is where
 * circlet sets its large stone.
 */
const CIRCLET = "M13 66Q50 78 87 66V78Q50 90 13 78Z";

/**
 * Sets one large stone and two small ones on the band, the small ones 21 units either side of the
 * middle and 2.5 higher to follow the sag. The crowns that use it put it last, because it hides
 * the lower ends of their spikes, flames or branches, which stop at about y 76 to 80. It gives a
 * flat list, so callers spread it.
 */
const circlet = (colour: string, stone: string) => [
	...solid(colour, CIRCLET, { depth: 3 }),
	gem(stone, 50, 78, 7),
	...bead(stone, 29, 75.5, 3.6),
	...bead(stone, 71, 75.5, 3.6),
];

/**
 * The dark stroke is 2 units wider and lies 1 unit lower, so the upper edges meet, at 74.5 on the
 * ends, while 2 units of shade show below the coloured stroke. Swapping the two lines would bury
 * the colour. Tiaras add it after their upright pieces, to cover the feet, and before the stones
 * that sit on it.
 */
const tiaraBand = (colour: string) => [
	line(dark(colour), 7, "M14 78Q50 90 86 78"),
	line(colour, 5, "M14 77Q50 89 86 77"),
];

/** Upright pieces along the head, the outer ones first: x, height and lean of each. */
const fan = (places: string, piece: (height: number) => SpriteLayer[]) =>
	scattered(places, (x, height, turn) => at(x, 80, turn, ...piece(height)));

/**
 * Takes colour and half width first and returns the function that fan calls with each height. The
 * foot is at 0, 0 and up is negative, so with half 8 and height 56 the shoulders are at -8, -44
 * and 8, -44, the tip at 0, -56 and the foot 5.6 wide on each side. The second fill covers just
 * the left half, as the lighter facet. Shoulders lie 12 below the tip whatever the height, so
 * heights must stay well above 12.
 */
const shard = (colour: string, half: number) => (height: number) => [
	fill(
		colour,
		`M${-half * 0.7} 0L${-half} ${12 - height} 0 ${-height} ${half} ${12 - height} ${half * 0.7} 0Z`,
	),
	fill(
		lit(colour, 0.55),
		`M${-half * 0.7} 0L${-half} ${12 - height} 0 ${-height}V0Z`,
	),
];

/**
 * Fire Crown draws this outline three times, each copy smaller and paler than the last. The shifts
 * go with the scales to keep x 50 in place: 11 + 50 * .78 and 26 + 50 * .48 both give 50. They
 * also bring the lower edges to about y 82 in the middle, where the circlet hides them. Change a
 * scale and its shift has to be worked out again.
 */
const FLAMES =
	"M13 76C4 62 8 48 14 36 16 46 22 50 26 52 22 40 28 30 34 24 34 34 38 38 41 40 40 26 46 14 56 6 54 22 66 28 64 44 70 40 72 34 72 26 82 36 80 46 77 54 84 50 87 44 88 38 96 52 94 66 87 76Q50 86 13 76Z";

/**
 * Recipes mostly work upwards from the back: tall pieces, then the band over their feet, then
 * stones. Places given to fan name the outer pieces first, so the middle one lies over its
 * neighbours. Mermaid tiara ignores the first number of each place, since its shells all turn
 * about 50, 82; there the second number is the full reach, a straight part up to height - 10
 * topped by a half circle of radius 10.
 */
export const crowns: Partial<Record<ItemName, Recipe>> = {
	"Icy tiara": () => [
		...fan(
			"20 24 -22, 80 24 22, 33 38 -12, 67 38 12, 50 56 0",
			shard("#7CC8EE", 8),
		),
		...tiaraBand("#CDEEFC"),
		disc("#3F93C9", 50, 72, 13),
		snowflake("#FFFFFF", 50, 72, 10),
	],
	"Titanium tiara": () => [
		...both(line("#8791AD", 5, "M16 78L20 58 34 80 34 46 50 80")),
		...solid(SILVER, "M50 26L65 60 50 84 35 60Z", { depth: 4 }),
		...tiaraBand(SILVER),
		gem("#8A7BE8", 50, 60, 8),
		...scattered("20 56, 34 44, 66 44, 80 56", (x, y) =>
			bead("#E8ECF6", x, y, 4.5),
		),
	],
	"Mermaid tiara": () => [
		...both(line("#F58A7A", 5, "M22 78L16 54M19 66L8 62M18 60L25 50")),
		...scattered(
			"0 34 -52, 0 34 52, 0 44 -27, 0 44 27, 0 50 0",
			(_, height, turn) =>
				at(
					50,
					82,
					turn,
					...solid("#C9A6F0", `M0 0L-10 ${10 - height}a10 10 0 0 1 20 0Z`, {
						depth: 3,
					}),
				),
		),
		...tiaraBand("#4FCFCB"),
		...scattered("16 77, 27 80, 38 82, 62 82, 73 80, 84 77", (x, y) =>
			bead(CREAM, x, y, 5),
		),
		...bead("#FFFFFF", 50, 78, 9),
	],
	"Dark crown": () => {
		// Kept in a constant because the glow stroke and the solid body must follow exactly the
		// same edge.
		const thorns =
			"M13 76C4 58 6 42 12 28 14 44 20 52 28 56 26 42 28 30 34 20 35 36 38 46 42 50L50 8 58 50C62 46 65 36 66 20 72 30 74 42 72 56 80 52 86 44 88 28 94 42 96 58 87 76Q50 86 13 76Z";
		// The purple stroke straddles the outline, 1.75 units to each side, and the body drawn
		// over it covers the inner half, leaving a thin glow around the thorns.
		return [
			line("#8E6BD6", 3.5, thorns),
			...solid("#38324F", thorns),
			gem("#C86BF5", 50, 58, 7),
			...circlet("#5B4A8A", "#C86BF5"),
		];
	},
	"Bejeweled Crown": () => [
		...solid(
			GOLD,
			"M13 76L9 38Q22 54 31 32Q42 50 50 22Q58 50 69 32Q78 54 91 38L87 76Q50 86 13 76Z",
		),
		...bead("#4CC89B", 10, 36, 5),
		...bead("#4CC89B", 90, 36, 5),
		...bead("#5A9BEA", 31, 30, 5),
		...bead("#5A9BEA", 69, 30, 5),
		...bead("#EE5A8E", 50, 20, 6),
		gem("#E0384F", 50, 58, 11),
		gem("#8A6BE8", 26, 59, 7),
		gem("#2FB8C9", 74, 59, 7),
		...circlet("#E09A22", "#4CE0A8"),
	],
	"King's crown": () => [
		line(GOLD, 4.5, "M50 6V22M44 12H56"),
		...solid("#C6304A", "M16 74C0 44 20 24 50 30 80 24 100 44 84 74Z"),
		...both(line(GOLD, 6, "M16 72C0 44 20 22 50 29")),
		line(GOLD, 9, "M50 28V72"),
		...bead(GOLD, 50, 25, 7),
		gleam(27, 45, 6, 36),
		fill(GOLD, "M13 72L18 54 29 66 36 56 50 68 64 56 71 66 82 54 87 72 50 80Z"),
		gem("#4E8FE8", 50, 56, 8),
		...rim("#FFFFFF", 13, 86),
		...scattered("21 77, 35 80, 50 81, 65 80, 79 77", (x, y) =>
			drop(INK, x, y, 2.8),
		),
	],
	"Fire Crown": () => [
		...solid("#F0553A", FLAMES),
		group("translate(11 22) scale(.78 .74)", fill("#FF9A3D", FLAMES)),
		group("translate(26 43) scale(.48)", fill("#FFE066", FLAMES)),
		...circlet("#A82E34", "#FFD24D"),
	],
	"Earth Crown": () => [
		...solid(
			"#9A6B48",
			"M13 76L7 52 17 36 32 50 68 46 82 32 94 52 87 76Q50 86 13 76Z",
		),
		...solid("#C4905C", "M24 78L31 44 41 34 50 14 61 32 69 42 77 78Z", {
			marks: [
				fill("#F0D6A8", "M30 10H70V40L58 36 52 44 45 37 30 44Z"),
				line("#9A6B48", 3, "M28 58L44 54 56 60 74 55"),
			],
		}),
		...circlet("#6E4A34", "#FFB43D"),
	],
	"Wood Crown": () => [
		...both(
			line("#8A5A3C", 6, "M18 72Q12 60 14 48M35 76Q36 54 30 40"),
			leaf(14, 51, 21, -12, "#6CC46A"),
			leaf(30, 43, 23, -14),
			leaf(22, 70, 17, 16, "#6CC46A"),
		),
		line("#8A5A3C", 7, "M50 78V36"),
		leaf(50, 40, 29, 0, "#6CC46A"),
		leaf(50, 62, 18, 44),
		leaf(50, 62, 18, -44),
		...circlet("#A9714A", "#7BE08A"),
	],
	"Water Crown": () => [
		...both(
			...solid(
				"#3F9BE0",
				"M50 80V60C60 58 62 36 78 36 90 36 96 46 92 54 88 46 78 50 82 58L87 76Z",
				{ depth: 3 },
			),
			line("#D6F3FE", 3.5, "M67 45C74 33 92 35 93 50"),
			drop("#7CD0F5", 76, 24, 5),
		),
		...solid(
			"#62C4F2",
			"M50 12C56 30 68 42 68 56 68 80 32 80 32 56 32 42 44 30 50 12Z",
		),
		gleam(41, 49, 7, 20),
		...circlet("#2A69B8", "#BFF0FA"),
	],
	"Metal Crown": () => [
		...fan(
			"19 38 -12, 81 38 12, 34 52 -6, 66 52 6, 50 68 0",
			shard("#8E98B4", 8),
		),
		...around(8, 50, 58, fill("#5E6684", slab(-3.5, -16, 7, 10, 1))),
		disc("#5E6684", 50, 58, 12),
		...bead(GOLD, 50, 58, 6),
		...circlet("#6F7896", "#E8ECF6"),
	],
	"Royal dragon crown": () => [
		...both(
			...solid(
				"#7B45C4",
				"M62 70C64 46 78 28 97 22Q90 34 96 46 86 48 90 62 82 62 84 74Z",
				{ depth: 3 },
			),
			line(GOLD, 3, "M62 66C66 44 78 28 95 23M72 44L93 45M72 44L87 61"),
			fill(CREAM, "M54 30Q62 20 62 6 72 20 64 38Z"),
		),
		...solid(
			GOLD,
			"M50 20L56 28 70 34 66 44 72 50 62 56 60 70Q50 76 40 70L38 56 28 50 34 44 30 34 44 28Z",
			{ depth: 4 },
		),
		...both(
			fill("#C6203C", "M53 48L64 40Q64 51 53 48Z"),
			disc("#9A5A14", 54.5, 64, 2),
		),
		gem("#4CE0C8", 50, 35, 5),
		...circlet("#E09A22", "#B06BF5"),
	],
	"Unicorn horn": () => [
		...solid("#FFF0FA", "M35 80L48 8Q50 4 52 8L65 80Z", {
			depth: 4,
			marks: ["#F7A8CF", "#FFD45E", "#8FDCD0", "#B9A2F2"].map((colour, i) =>
				line(colour, 6.5, `M30 ${34 + i * 15}L70 ${16 + i * 15}`),
			),
		}),
		...flower(31, 79, 11, "#B9A2F2"),
		...flower(69, 79, 11, "#8FD3F0"),
		...flower(50, 80, 12, "#F7A8CF"),
		sparkle(GOLD, 72, 28, 8),
		sparkle(GOLD, 28, 44, 6),
	],
	"Princess Hat": () => [
		fill(
			"#D9C2FA",
			"M50 9C74 8 72 34 86 42S98 66 92 74C84 62 76 66 72 50S62 24 50 9Z",
		),
		...solid("#F58AB8", "M48 8Q50 4 52 8L80 78Q50 88 20 78Z", {
			marks: [line(CREAM, 3, "M30 38L70 28M20 62L76 46")],
		}),
		gleam(39, 48, 8, 22),
		...rim("#FFE0EE", 10, 86),
		heart("#E0457B", 50, 78, 10),
	],
	"Bejeweled cowboy hat": () => [
		...cowboyHat("#F078B4", "#F99BCB", "#FFFFFF"),
		star("#FFFFFF", 52, 49, 10),
		gem("#5FD0F0", 50, 70, 8),
		gem("#A68BEA", 33, 69, 5),
		gem("#A68BEA", 67, 69, 5),
		...scattered("10 76, 22 82, 36 85, 50 86, 64 85, 78 82, 90 76", (x, y) =>
			bead("#E6FAFF", x, y, 3),
		),
		sparkle(GOLD, 85, 40, 8),
		sparkle(GOLD, 14, 46, 6),
	],
	"Silk Top Hat": () => [
		...topHat("#EFEAF7", "#FBF8FF", "#8A5FC4", [
			fill("#FFFFFF", "M40 10H48L47 70H41Z"),
		]),
		...flower(68, 67, 11, "#C9A6F0", { middle: "#FFFFFF" }),
	],
	"Special Top Hat": () => [
		...topHat("#2F9E9A", "#3DB8B0", GOLD, [
			line("#237F82", 5, "M42 10V70M56 10V70M69 10V70"),
		]),
		at(
			70,
			66,
			22,
			...solid("#F0607C", "M0 0C-12-16-10-40 2-56 12-38 12-16 0 0Z", {
				depth: 4,
			}),
			line(CREAM, 2, "M0 0L1-40"),
		),
		star("#FFFFFF", 50, 71, 9),
		...bead(GOLD, 70, 67, 5),
		sparkle(GOLD, 11, 40, 7),
	],
	"Pearl cloche hat": () => [
		...solid("#7FB8B4", dome(24, 76, 35)),
		gleam(32, 42, 8, 28),
		...solid("#9CD0CA", "M15 70Q50 80 85 70L95 86Q50 92 5 86Z", { depth: 3 }),
		...scattered("19 68, 28 70.5, 37 72, 46 73, 55 73, 64 72", (x, y) =>
			bead("#FFF8F2", x, y, 4.8),
		),
		...flower(76, 64, 15, "#F7D9E6"),
		...bead("#FFFFFF", 76, 64, 6),
	],
	"Peony Wreath": () => [
		...both(leaf(22, 78, 19, -78), leaf(34, 68, 24, -16)),
		...scattered("23 73 15, 77 73 15, 50 69 21", (x, y, size) => {
			// The colour depends on x being exactly 50, so nudging the middle bloom sideways would
			// turn it pale like the other two. Each bloom is three flowers on one centre, largest
			// first: size 21 gives 21, 15.12 and 8.82, each lighter than the one beneath, and the
			// smallest takes the base colour again for its middle.
			const colour = x === 50 ? "#E8578E" : "#F9AECB";
			return [
				...flower(x, y, size, colour, { petals: 9 }),
				...flower(x, y, size * 0.72, lit(colour, 0.25), { petals: 7 }),
				...flower(x, y, size * 0.42, lit(colour, 0.5), { middle: colour }),
			];
		}),
	],
	"Hibiscus flower": () => [
		leaf(44, 76, 36, -84),
		leaf(56, 76, 36, 84),
		hibiscus("#F0485F", 50, 56, 33),
	],
};
