/*
 * Builds the layered drawings of hats, flowers and other headwear in a square about 100 units
 * wide, with most shapes centred on x 50. Small builders turn a few colours, and sometimes
 * measurements or extra marks, into lists of layers, and the table at the end ties item names to
 * recipes that call these builders or list layers directly. A list is painted in order, so what
 * belongs behind comes first and brims, visors and trims come late to cover the edges beneath
 * them. Nothing is kept between calls apart from fixed paths and one shared list of egg paint.
 * Some builders are exported so that other modules can reuse the shapes.
 */
import type { SpriteLayer } from "../../../src/art/draw";
import {
	disc,
	fill,
	group,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	around,
	dark,
	dots,
	flower,
	gleam,
	leaf,
	lightEdge,
	lit,
	type Recipe,
	rim,
	solid,
} from "./brushes";

/** A round crown of a hat that reaches up to `top`. */
export const dome = (top: number, bottom = 80, half = 37) =>
	`M${50 - half} ${bottom}C${50 - half} ${top + (bottom - top) * 0.3} ${50 - half * 0.6} ${top} 50 ${top}S${50 + half} ${top + (bottom - top) * 0.3} ${50 + half} ${bottom}Q50 ${bottom + 10} ${50 - half} ${bottom}Z`;

/**
 * `dome(26)` keeps the default base of 80 and half width of 37, so the crown spans x 13 to 87,
 * with its upper control points at y 42.2 (26 plus 0.3 of 54). The base edge sags to y 85 in the
 * middle. No edge trim is included; callers add a rim or crochet border after it.
 */
const beanie = (colour: string, marks: SpriteLayer[] = []) => [
	...solid(colour, dome(26), { marks }),
	gleam(31, 44, 8, 24),
];

/** A gathered edge along the head. */
const frill = (colour: string) => {
	// Places seven folds 12 apart on a curve that follows the head: y is 85 at x 50, about 84.4 at
	// x 62 and about 79.9 at x 14 and 86. `as const` keeps each pair a tuple of two numbers for
	// the destructuring below.
	const folds = [14, 26, 38, 50, 62, 74, 86].map(
		(x) => [x, 85 - ((x - 50) / 16) ** 2] as const,
	);
	// All the shadows go down before any fold. The folds overlap, being 12 apart with a radius of
	// 7.5, so drawing shadow and fold together would lay each shadow over the fold before it.
	return [
		...folds.map(([x, y]) => disc(dark(colour, 0.2), x, y + 2, 8)),
		...folds.map(([x, y]) => disc(colour, x, y, 7.5)),
	];
};

/**
 * With the default step the eleven lines stand at x 8, 17 and so on up to 98. They run to y 92,
 * lower than the beanie they mark, whose edge the rim then covers. A wider step pushes the last
 * ones past x 100.
 */
const ribs = (colour: string, step = 9) =>
	Array.from({ length: 11 }, (_, i) =>
		line(colour, 1.8, `M${8 + i * step} 60V92`),
	);

/**
 * The spoke and its tip are drawn once, pointing up from 0 0, and `around` repeats them 14 times
 * about the centre of the head. Tips sit 25 out, right on the edge of the disc, and spokes start
 * at 7, just clear of the middle of radius 6. Moving the head means changing 50 32 in all four
 * places; the stem must still end inside the disc.
 */
const puffball = (colour: string): SpriteLayer[] => [
	line("#4F9A6B", 5, "M50 86C52 74 47 64 50 50"),
	leaf(50, 84, 22, -62),
	disc(colour, 50, 32, 25),
	...around(14, 50, 32, line(lit(colour, 0.75), 1.8, "M0-7V-24")),
	...around(14, 50, 32, disc(lit(colour, 0.85), 0, -25, 3)),
	disc(dark(colour, 0.2), 50, 32, 6),
];

/**
 * The pale underside goes first so the cap overlaps it. With the defaults the cap spans x 4 to 96,
 * has corners rounded over 6 units and a lower edge that bows up to y 73 in the middle. `top` and
 * `half` reshape the cap and move the gleam, but the underside and the spots stay where they are,
 * so a new size needs spots placed to suit. A `half` above 50 leaves the square.
 */
export const mushroom = (
	colour: string,
	spots: SpriteLayer[],
	top = 30,
	half = 46,
): SpriteLayer[] => [
	...solid("#F3E3CC", "M18 74Q50 62 82 74L80 84Q50 92 20 84Z", { depth: 3 }),
	...solid(
		colour,
		`M${50 - half} 72C${50 - half} ${top + 14} ${50 - half * 0.6} ${top} 50 ${top}S${50 + half} ${top + 14} ${50 + half} 72Q${50 + half} 78 ${44 + half} 78Q50 68 ${56 - half} 78Q${50 - half} 78 ${50 - half} 72Z`,
		{ marks: spots },
	),
	gleam(50 - half * 0.56, top + 17, 7, 42),
];

/**
 * Widest at y 60, from x 22 to 78, and 70 tall. Both whole eggs use it; the egg hats have a wider
 * outline of their own with a jagged lower edge.
 */
const egg =
	"M50 18C68 18 78 44 78 60 78 78 66 88 50 88S22 78 22 60C22 44 32 18 50 18Z";
/**
 * Bands run the full width from 0 to 100, so the same paint fits the eggs and the wider egg hats.
 * The yellow dots fill y 53 to 59, leaving 3 units to the pink above and the blue below. This one
 * list is passed to all four egg recipes, so changing a layer in it changes every one of them.
 */
const eggPaint = [
	fill(
		"#F7A8C4",
		"M0 36L12 44 25 36 37 44 50 36 62 44 75 36 88 44 100 36V50H0Z",
	),
	fill("#7FC6E3", "M0 62H100V72H0Z"),
	...[26, 38, 50, 62, 74].map((x) => disc("#FFD45E", x, 56, 3)),
];

/**
 * Only the right ear is drawn. The transform moves x 50 to the origin, flips for side -1 and moves
 * back, so x 68 lands on 32, and whatever `solid` adds to the ear is mirrored with it. The band
 * comes last to lie over both ears.
 */
const bunnyEars = (colour: string, inner: string): SpriteLayer[] => [
	...[-1, 1].flatMap((side) => [
		group(
			`translate(50 0) scale(${side} 1) translate(-50 0)`,
			...solid(colour, "M56 78C50 56 54 16 68 8 82 8 84 46 76 78Z"),
			fill(inner, "M62 72C58 54 62 24 69 18 76 24 76 52 71 72Z"),
		),
	]),
	...rim(dark(colour, 0.12), 7),
];

/**
 * The visor is painted after the badge and its upper edge reaches y 68 at the centre, so a badge
 * has to stay above that to be seen whole; the white disc of the baseball cap ends at 64. The
 * visor also has to reach below the crown, whose edge sags to y 81 there, and does so down to 83.
 * Its colour is shared with the button on top.
 */
const cap = (colour: string, badge: SpriteLayer[], visor = dark(colour)) => [
	...solid(colour, dome(30, 76)),
	line(dark(colour, 0.2), 2, "M50 31V74M32 40Q26 54 27 74M68 40Q74 54 73 74"),
	disc(visor, 50, 30, 5, 3.5),
	gleam(33, 46, 7, 26),
	...badge,
	...solid(visor, "M14 74Q50 62 86 74 96 80 92 90 50 76 8 90 4 80 14 74Z", {
		depth: 3,
	}),
];

/**
 * Trunk first, so the leaves cover its upper end at y 50. They all grow from 50 51, and the
 * shorter unturned leaf goes last, over the bases of the four turned ones. The trunk starts at y
 * 66, just above the visor.
 */
const palmCap = (colour: string) =>
	cap(colour, [
		line("#7A4B2E", 3.5, "M50 66Q52 58 50 50"),
		...[-80, -35, 35, 80].map((turn) => leaf(50, 51, 16, turn, "#2E8B63")),
		leaf(50, 51, 13, 0, "#2E8B63"),
	]);

/**
 * Every petal is drawn upright from its base at 0 0 and turned around that point. The dark outer
 * pair comes first, then the middle pair, then the upright petal, so the flower builds from back
 * to front. Turned by 74 degrees, an outer petal 45 long ends about 43 units to the side, near x 7
 * or 93, still inside the square. Outer petals get no `tips` colour; without a given one the
 * others use a lighter `colour`.
 */
const lotus = (colour: string, heartwood: string, tips = lit(colour)) => [
	...[-74, 74].map((turn) =>
		group(
			`translate(50 82) rotate(${turn})`,
			fill(dark(colour, 0.24), "M0 0C-15-14-13-34 0-45 13-34 15-14 0 0Z"),
		),
	),
	...[-42, 42].map((turn) =>
		group(
			`translate(50 83) rotate(${turn})`,
			fill(colour, "M0 0C-17-14-15-40 0-54 15-40 17-14 0 0Z"),
			fill(tips, "M0-54C-8-46-11-38-11-30Q0-38 11-30 11-38 8-46 0-54Z"),
		),
	),
	group(
		"translate(50 85)",
		fill(lit(colour, 0.25), "M0 0C-20-16-18-46 0-62 18-46 20-16 0 0Z"),
		fill(tips, "M0-62C-8-54-13-44-14-34Q0-44 14-34 13-44 8-54 0-62Z"),
		disc(heartwood, 0, -12, 6, 8),
	),
];

/**
 * `marks` belong to the crown alone, and the band is painted afterwards, so a pattern can run the
 * whole height without crossing the band. None of the three colours is derived from another, so a
 * caller must choose a band that stands out.
 */
export const topHat = (
	colour: string,
	brim: string,
	band: string,
	marks: SpriteLayer[] = [],
) => [
	...solid(colour, "M24 76L20 22Q50 12 80 22L76 76Q50 86 24 76Z", { marks }),
	...solid(band, "M23 60Q50 70 77 60L76 74Q50 84 24 74Z", { depth: 4 }),
	gleam(31, 38, 11, -4),
	...solid(brim, "M6 76Q24 84 50 84T94 76Q98 84 88 88 50 98 12 88 2 84 6 76Z", {
		depth: 3,
	}),
];

/**
 * The crown peaks at y 26 on both sides and dips to 32 at x 50 for the crease. The brim comes last
 * and hides the flat lower edge of the band at y 76. Its own upper edge is at 76 in the middle,
 * just under the buckle, which ends at 75; a higher brim would cut into it.
 */
export const cowboyHat = (colour: string, brim: string, band: string) => [
	...solid(
		colour,
		"M26 76C24 50 28 28 38 26 44 24 46 32 50 32S56 24 62 26C72 28 76 50 74 76Z",
	),
	...solid(band, "M25 62Q50 72 75 62V76H25Z", { depth: 3 }),
	disc("#FFD24D", 50, 70, 5),
	gleam(35, 42, 7, 10),
	...solid(
		brim,
		"M2 62C8 76 26 74 50 76 74 74 92 76 98 62 100 84 76 92 50 92S0 84 2 62Z",
		{ depth: 4 },
	),
];

/** Its points and jewels make the crown of each vivid its own. */
export const vividCrown = (
	{ primary, secondary, eye }: Record<"primary" | "secondary" | "eye", string>,
	cut: number,
): SpriteLayer[] => {
	// All four outlines start at 13 78 and close through 87 78 with the same curve, so one band
	// fits each of them. A new outline must keep that base, and the `% 4` below has to grow with
	// the list or it is never picked.
	const points = [
		"M13 78L8 34 28 54 38 24 50 48 62 24 72 54 92 34 87 78Q50 90 13 78Z",
		"M13 78L10 40Q22 52 30 50L50 16 70 50Q78 52 90 40L87 78Q50 90 13 78Z",
		"M13 78V42Q22 30 31 42V50Q40 22 50 22T69 50V42Q78 30 87 42V78Q50 90 13 78Z",
		"M13 78L6 46 24 58 26 30 41 52 50 18 59 52 74 30 76 58 94 46 87 78Q50 90 13 78Z",
	];
	// A diamond around its centre, `size` up and down and three quarters of that to each side. For
	// 50, 77 and 7 the corners are 50 70, 55.25 77, 50 84 and 44.75 77, which puts the lowest one
	// on the bottom edge of the band.
	const jewel = (x: number, y: number, size: number) =>
		fill(
			eye,
			`M${x} ${y - size}L${x + size * 0.75} ${y} ${x} ${y + size} ${x - size * 0.75} ${y}Z`,
		);
	// `cut` must be a whole number from 0 up. It wraps round, so 5 picks the second outline, but
	// -1 or a fraction finds none, and `as string` hides that from the compiler. The last disc
	// sits at y 58 for the first outline, because that one dips to 48 at the centre and a disc at
	// 40 would float in the gap; the others rise to 22 or higher there.
	return [
		lightEdge(points[cut % 4] as string, primary, secondary),
		...solid(primary, points[cut % 4] as string),
		...solid(secondary, "M13 66Q50 78 87 66V78Q50 90 13 78Z", { depth: 3 }),
		jewel(50, 77, 7),
		jewel(27, 73.5, 5),
		jewel(73, 73.5, 5),
		disc(eye, 50, cut % 4 ? 40 : 58, 4.5),
	];
};

/**
 * Names without an entry give undefined, as the table is Partial. In the Tropical Wreath,
 * `Math.min(i, 5 - i)` yields 0, 1, 2, 2, 1, 0, so leaf sizes run 26, 36, 44, 44, 36, 26, and the
 * sine lowers the inner leaves by up to about 4.8. The horn is drawn with x counted from the
 * centre line, so its transform needs no shift back, unlike the bunny ears: x 13 lands on 63 or
 * 37. The backwards cap lists its visor first to keep it behind the crown.
 */
export const hats: Partial<Record<ItemName, Recipe>> = {
	"Cosmos flower": () => [
		leaf(50, 82, 24, -72),
		leaf(50, 82, 24, 72),
		...flower(50, 54, 34, "#EE8FBD", { petals: 8, width: 0.27 }),
	],
	// The stem ends at 46 62, a little above the base of the blade at 46 66, so the blade covers
	// the join. Veins share the blade's group and turn with it by 28 degrees, which puts the tip
	// near 75 16.
	Leaf: () => [
		line("#2E8B63", 5, "M50 88Q52 74 46 62"),
		group(
			"translate(46 66) rotate(28)",
			...solid("#52C59E", "M0 0C-24-10-26-40 2-58 28-40 24-10 0 0Z"),
			line("#2E8B63", 3, "M0 0L2-46M1-16L-11-26M1-28L12-38"),
		),
	],
	"Shitake mushroom": () =>
		mushroom("#A9714A", [
			line("#F0D6B4", 5, "M50 36V56M40 46H60M22 56L32 62M78 54L70 64"),
		]),
	"Big Mushroom Hat": () =>
		mushroom(
			"#D98A4E",
			[
				disc("#FBE6C8", 30, 42, 9, 7),
				disc("#FBE6C8", 62, 30, 10, 7),
				disc("#FBE6C8", 76, 56, 8),
				disc("#FBE6C8", 48, 56, 7, 6),
			],
			12,
			49,
		),
	"Amanita mushroom": () =>
		mushroom("#DE4A4A", [
			disc("#FFF6EC", 50, 42, 8, 6),
			disc("#FFF6EC", 27, 56, 7, 6),
			disc("#FFF6EC", 74, 56, 7, 6),
			disc("#FFF6EC", 50, 64, 5, 4),
		]),
	"Pompom hat": () => [
		disc(dark("#FFF3E3", 0.1), 51, 22, 14),
		disc("#FFF3E3", 49, 20, 13),
		...beanie("#DE5B58", [
			fill(
				"#FFF3E3",
				"M0 48L10 56 20 48 30 56 40 48 50 56 60 48 70 56 80 48 90 56 100 48V54L90 62 80 54 70 62 60 54 50 62 40 54 30 62 20 54 10 62 0 54Z",
			),
		]),
		...rim("#FFF3E3", 13, 86),
	],
	"Purple Beanie": () => [
		...solid(
			"#8A6BC9",
			"M14 78C8 50 20 24 46 22 60 12 78 20 74 32 86 44 90 60 86 78Q50 90 14 78Z",
			{ marks: ribs("#7A5AB8") },
		),
		gleam(29, 46, 8, 24),
		...rim("#A88BE0", 15, 87),
	],
	"Pink Dandelion": () => puffball("#F29CC0"),
	// Differs from the pink one by its head colour alone: spokes, tips and middle are shades
	// worked out from it, while stem and leaf stay green.
	Dandelion: () => puffball("#F8C33C"),
	"Bunny ears 2022": () => bunnyEars("#FFF6F0", "#F7B5C8"),
	"Bunny ears 2023": () => bunnyEars("#B9916F", "#F3CFB4"),
	"Easter egg 2022": () => [
		...solid("#FFF3DC", egg, { marks: eggPaint }),
		gleam(36, 36, 7, 24),
	],
	"Easter egg 2023": () => [
		...solid("#CFE9F7", egg, { marks: eggPaint }),
		gleam(36, 36, 7, 24),
	],
	"Easter egg hat 2022": () => [
		...solid(
			"#FFF3DC",
			"M13 80C13 40 30 18 50 18S87 40 87 80L76 88 66 79 58 90 50 80 42 90 34 79 24 88Z",
			{ marks: eggPaint },
		),
		gleam(32, 40, 8, 26),
	],
	"Easter egg hat 2023": () => [
		...solid(
			"#CFE9F7",
			"M13 80C13 40 30 18 50 18S87 40 87 80L76 88 66 79 58 90 50 80 42 90 34 79 24 88Z",
			{ marks: eggPaint },
		),
		gleam(32, 40, 8, 26),
	],
	"Baseball cap": () =>
		cap("#4E8FD0", [disc("#FFFFFF", 50, 55, 9), sparkle("#F3AD37", 50, 55, 8)]),
	"Backwards cap": () => [
		// The visor sticks out behind, the strap sits on the forehead.
		...solid("#B8414A", "M70 52C84 50 97 58 99 72 92 79 78 80 66 78Z", {
			depth: 3,
		}),
		line("#E8695F", 2.5, "M82 58Q91 62 94 71"),
		...solid("#E8695F", dome(26, 80, 36)),
		line("#C44D48", 2, "M50 27V58M31 38Q22 56 21 76M69 38Q78 56 79 76"),
		fill("#3B2440", "M33 77Q34 60 50 60T67 77Q50 82 33 77Z"),
		...solid("#FFF3E3", "M15 73Q50 85 85 73L85 81Q50 93 15 81Z", { depth: 2 }),
		...dots("#B8414A", 1.7, 42, 83.4, 50, 83.8, 58, 83.4),
		disc("#FFF3E3", 50, 26, 5, 3.5),
		gleam(31, 46, 7, 26),
	],
	"Pink palm cap": () => palmCap("#F49CBE"),
	"Yellow palm cap": () => palmCap("#FBCB52"),
	"Blue palm cap": () => palmCap("#79C2EA"),
	"Ruby hair bow": () => [
		...solid(
			"#D63B5C",
			"M48 64C30 40 12 38 8 48 4 62 8 84 16 88 28 90 42 78 48 70ZM52 64C70 40 88 38 92 48 96 62 92 84 84 88 72 90 58 78 52 70Z",
		),
		line("#A32644", 3, "M40 66Q26 58 18 60M60 66Q74 58 82 60"),
		...solid("#F0607C", "M42 58Q50 54 58 58L60 76Q50 80 40 76Z", { depth: 3 }),
		gleam(20, 54, 6, 50),
	],
	"Bee antennae": () => [
		line("#2A2630", 4.5, "M34 78C34 56 30 40 22 28M66 78C66 56 70 40 78 28"),
		...[21, 79].flatMap((x) => [
			...solid(
				"#FFC83D",
				`M${x - 12} 24A12 12 0 1 1 ${x + 12} 24A12 12 0 1 1 ${x - 12} 24Z`,
			),
			gleam(x - 4, 19, 3.5, 40),
		]),
		...solid("#FFC83D", "M12 74Q50 86 88 74V82Q50 94 12 82Z", {
			depth: 2,
			marks: [line("#2A2630", 6, "M24 72V92M41 72V96M59 72V96M76 72V92")],
		}),
	],
	"Cherry Blossom Crown": () => [
		line("#8A5A44", 6, "M12 76Q50 90 88 76"),
		leaf(30, 76, 18, -20),
		leaf(70, 76, 18, 20),
		...flower(16, 72, 14, "#FBC1D6", { middle: "#E8698A" }),
		...flower(84, 72, 14, "#FBC1D6", { middle: "#E8698A" }),
		...flower(33, 76, 13, "#FFE0EA", { middle: "#E8698A" }),
		...flower(67, 76, 13, "#FFE0EA", { middle: "#E8698A" }),
		...flower(50, 74, 19, "#F8A5C3", { middle: "#FFD45E" }),
	],
	"Tropical Wreath": () => [
		...[-70, -40, -16, 16, 40, 70].map((turn, i) =>
			leaf(
				28 + i * 8.8,
				80 + Math.sin((i / 5) * Math.PI) * 5,
				[26, 36, 44][Math.min(i, 5 - i)] as number,
				turn,
				i % 2 ? "#2E9B74" : "#4CBB8E",
			),
		),
		...flower(26, 76, 16, "#FF9A4D", { middle: "#FFE27A" }),
		...flower(74, 76, 16, "#FF9A4D", { middle: "#FFE27A" }),
		...flower(50, 76, 21, "#EE5A7B", { middle: "#FFE27A" }),
	],
	"Beige Beret": () => beret("#DCC09A"),
	// Same shape as the beige one; the stalk and headband shades follow from this single colour.
	Beret: () => beret("#C6384A"),
	"Top hat": () => topHat("#4A4668", "#5A5680", "#E8695F"),
	"Wizard hat": () => [
		...solid(
			"#5B62C4",
			"M20 78C30 60 36 34 56 8 62 6 66 10 62 16 66 40 74 62 80 78Q50 88 20 78Z",
			{
				marks: [
					sparkle("#FFD45E", 47, 54, 8),
					sparkle("#FFD45E", 62, 66, 6),
					sparkle("#FFD45E", 56, 30, 5),
				],
			},
		),
		...solid("#FFD45E", "M24 68Q50 80 77 68L80 78Q50 89 20 78Z", { depth: 3 }),
		...solid(
			"#6F78DC",
			"M4 78Q24 86 50 86T96 78Q100 86 88 91 50 99 12 91 0 86 4 78Z",
			{ depth: 3 },
		),
	],
	"Golden halo": () => [
		{
			tagName: "ellipse",
			props: {
				cx: 50,
				cy: 50,
				rx: 37,
				ry: 12,
				fill: "none",
				stroke: "#D99A1E",
				strokeWidth: 9,
			},
		},
		{
			tagName: "ellipse",
			props: {
				cx: 50,
				cy: 48,
				rx: 37,
				ry: 12,
				fill: "none",
				stroke: "#FFD24D",
				strokeWidth: 7,
			},
		},
		line("#FFF4C4", 3, "M17 44Q24 38 38 36.500"),
	],
	"Cowboy hat": () => cowboyHat("#B0764A", "#C58A5B", "#7A4B2E"),
	"Red horns": () =>
		[-1, 1].map((side) =>
			group(
				`translate(50 0) scale(${side} 1)`,
				...solid(
					"#DE3F46",
					"M13 82C10 70 16 60 24 56 32 50 32 36 25 22 44 32 50 56 38 82 30 90 18 90 13 82Z",
				),
				line("#A3232E", 3, "M16 70Q26 70 34 76M25 58Q32 58 38 62"),
			),
		),
	"Coral sun hat": () => [
		...solid("#FF9E87", dome(38, 78, 30)),
		...solid("#FFF3E3", "M20 66Q50 78 80 66V77Q50 88 20 77Z", { depth: 3 }),
		gleam(34, 50, 6, 30),
		...solid("#FFB09B", "M2 78Q24 74 50 78T98 78Q98 90 50 92T2 78Z", {
			depth: 3,
		}),
		...flower(74, 73, 11, "#FFFFFF"),
	],
	"Rainbow party hat": () => [
		...solid("#EE5A6E", "M50 8L84 78Q50 90 16 78Z", {
			marks: [
				fill("#FF9A4D", "M0 62Q50 76 100 62V50Q50 62 0 50Z"),
				fill("#FFD24D", "M0 50Q50 62 100 50V38Q50 48 0 38Z"),
				fill("#4CC89B", "M0 38Q50 48 100 38V27H0Z"),
				fill("#74A8F0", "M0 27H100V0H0Z"),
			],
		}),
		gleam(39, 48, 13, 25),
		...around(8, 50, 12, line("#FFFFFF", 4.5, "M0 0V-8")),
	],
	"Floral Crochet Hat": () => [
		...beanie("#F3DFC1", [
			line(
				"#DDBf94",
				2.5,
				"M10 46Q50 34 90 46M8 58Q50 46 92 58M8 70Q50 58 92 70",
			),
		]),
		...solid(
			"#F7E9D2",
			"M8 76Q50 84 92 76 98 86 92 90 84 84 77 94 69 86 60 96 50 88 40 96 31 86 23 94 16 84 8 90 2 86 8 76Z",
			{ depth: 3 },
		),
		...flower(30, 62, 10, "#EE8FBD"),
		...flower(50, 66, 12, "#8D97E4"),
		...flower(70, 62, 10, "#EE8FBD"),
	],
	"Bewitched bonnet": () => [
		line("#F3C4EE", 5, "M12 84Q5 89 9 96M88 84Q95 89 91 96"),
		...solid("#8A5FC4", dome(16), {
			marks: [line("#6B4A9B", 2.5, "M24 76Q26 62 32 54M76 76Q74 62 68 54")],
		}),
		gleam(30, 40, 9, 28),
		sparkle("#FFE27A", 50, 46, 16),
		...frill("#D9BDF5"),
	],
	"Ice Flower": () => [
		...around(6, 50, 52, fill("#8FD3F0", "M0 0L-13-20 0-38 13-20Z")),
		...around(6, 50, 52, fill("#D6F3FE", "M0 0L-13-20 0-38Z")),
		...around(6, 50, 52, fill("#5FB2D8", "M0 0L-7-13 0-21 7-13Z"), 30),
		disc("#FFFFFF", 50, 52, 7),
	],
	"Cone Hat": () => [
		...solid("#FF8A3D", "M44 12Q50 8 56 12L80 78Q50 88 20 78Z", {
			marks: [
				fill(
					"#FFF6EC",
					"M0 38Q50 46 100 38V50Q50 60 0 50ZM0 62Q50 74 100 62V71Q50 83 0 71Z",
				),
			],
		}),
		gleam(40, 40, 12, 20),
		...solid("#E87022", "M10 77Q50 86 90 77L92 87Q50 97 8 87Z", { depth: 3 }),
	],
	"Sleepy Hat": () => [
		...solid(
			"#7E9BE0",
			"M13 78C14 46 28 24 52 22 74 20 92 34 92 58L84 58C82 48 78 46 76 46 84 58 87 68 87 78Q50 90 13 78Z",
			{
				marks: [
					sparkle("#FFE27A", 36, 50, 8),
					sparkle("#FFE27A", 62, 38, 7),
					sparkle("#FFE27A", 60, 64, 6),
				],
			},
		),
		disc("#E4E3F2", 89, 66, 9),
		disc("#FFFFFF", 87, 64, 7.5),
		...rim("#FFFFFF", 12, 86),
	],
	"Construction Hat": () => [
		...solid("#FFC42E", dome(30, 76)),
		...solid("#FFD863", "M43 26H57Q60 26 60 30V76H40V30Q40 26 43 26Z", {
			depth: 3,
		}),
		gleam(29, 50, 8, 24),
		...solid(
			"#F0AC14",
			"M8 74Q50 86 92 74 98 82 90 86 50 96 10 86 2 82 8 74Z",
			{ depth: 3 },
		),
	],
	"Red Hat": () => [
		...solid("#D63B4C", dome(32, 74, 32)),
		...solid("#8E2340", "M18 62Q50 74 82 62V73Q50 84 18 73Z", { depth: 3 }),
		gleam(34, 46, 7, 28),
		...solid(
			"#E8505E",
			"M2 80C12 70 30 78 50 78S88 70 98 80C92 92 70 92 50 92S8 92 2 80Z",
			{ depth: 4 },
		),
		...flower(24, 68, 11, "#FFF3E3"),
	],
	"Gray lotus": () => lotus("#A8A5AE", "#F3E3C2"),
	"Cottton candy lotus": () => lotus("#F7A8CF", "#FFF3B8", "#BDE6FA"),
	"Sunset lotus": () => lotus("#F58A5A", "#FFE27A", "#FFC36B"),
	"Seaside lotus": () => lotus("#4FB5C9", "#FFF3C4", "#BFF0E4"),
	"Gravity lotus": () => lotus("#6C63B8", "#E4C8FF", "#A79BEA"),
	"Cosmic lotus": () => lotus("#4453A8", "#FFD45E", "#E58BD8"),
	"Candy lotus": () => lotus("#F0607C", "#FFFFFF", "#FFFFFF"),
	"Berry lotus": () => lotus("#A8437F", "#FFD9E8", "#E0699A"),
};

/**
 * A function declaration is hoisted, so the table above can name it before this point. Turned into
 * a const it would still work as long as no recipe is called before the module has finished
 * loading.
 */
function beret(colour: string): SpriteLayer[] {
	// The stalk goes first because the top edge of the cloth passes right by its foot at y 30 and
	// should lie over it. The headband goes last: it covers y 81 to about 88 at the centre and so
	// hides the lower edge of the cloth at 83.5.
	return [
		line(dark(colour), 5, "M54 30Q54 24 58 20"),
		...solid(
			colour,
			"M14 76C-2 66 4 42 30 34 56 26 92 32 97 54 99 68 92 74 86 78Q50 90 14 76Z",
		),
		gleam(26, 50, 8, 58),
		...solid(dark(colour, 0.2), "M14 74Q50 87 86 76V83Q50 94 14 82Z", {
			depth: 2,
		}),
	];
}
