/*
 * Draws what is worn around the neck, and provides the curves and builders that other neckwear
 * shares. `scarf` lays a hanging tail, the band and the knot over each other, and gives the same
 * marks to tail and band, so a pattern covers both in one set of coordinates. `dyed` and
 * `vividScarf` only prepare colours and marks for it. `cord` and `chain` follow one curve, which
 * also runs along the band of `collar`, so charms placed by `chain` land on either. The recipes
 * near the end combine these builders.
 */
import type { SpriteLayer } from "../../../src/art/draw";
import {
	disc,
	fill,
	group,
	heart,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	both,
	dark,
	flower,
	gleam,
	isDim,
	leaf,
	lightEdge,
	lit,
	type Recipe,
	sized,
	solid,
} from "./brushes";

/** The band around the neck, seen from the front. */
export const BAND = "M7 25Q50 47 93 25 99 34 95 44 50 68 5 44 1 34 7 25Z";
/**
 * The end that hangs from the knot, right of the middle. It is a closed path of its own, so it can
 * be joined to `BAND` as one string for the rim of a vivid scarf.
 */
export const TAIL = "M56 48L72 43 80 82Q72 90 62 86Z";

/**
 * Each stripe is half a step wide, so the gaps are as wide as the stripes: step 20 gives stripes
 * of 10 and gaps of 10. The number of colours sets how far they reach, and six at step 20 have
 * their centres at 0 to 100. A slanted `d` needs more of them, because its lines shift sideways on
 * the way down.
 */
export const stripes = (
	colours: readonly string[],
	step: number,
	d = "M0 0V100",
) =>
	colours.map((colour, i) =>
		group(`translate(${i * step} 0)`, line(colour, step * 0.5, d)),
	);

/**
 * The threads start at the lower edge of the tail and go first in `scarf`, so the tail covers
 * their upper ends.
 */
const fringe = (colour: string) =>
	line(colour, 2.5, "M63 85L62 92M68 86L68 94M74 86L75 92M79 83L81 89");

/** A scarf with one end hanging down. */
export const scarf = (
	colour: string,
	{ marks = [] as SpriteLayer[], ends = dark(colour, 0.15) } = {},
): SpriteLayer[] => [
	fringe(ends),
	...solid(colour, TAIL, { depth: 4, marks }),
	...solid(colour, BAND, { depth: 4, marks }),
	...solid(
		lit(colour, 0.12),
		"M54 42Q64 38 73 40 78 48 74 56 64 60 56 56 51 48 54 42Z",
		{ depth: 4 },
	),
	gleam(22, 38, 7, -66),
];

/** Three bands of colour, one flowing into the next. */
const dyed = (top: string, middle: string, end: string) =>
	scarf(middle, {
		marks: [
			fill(top, "M0 0H34L30 100H0ZM0 0"),
			fill(end, "M0 66H100V100H0ZM78 0H100V66H84Z"),
		],
		ends: end,
	});

/** A silk ribbon, tied in front. */
const ribbon = (colour: string): SpriteLayer[] => [
	...solid(
		dark(colour, 0.12),
		"M46 48L28 84 40 80 46 90 54 52ZM54 48L72 84 60 80 54 90 46 52Z",
		{ depth: 3 },
	),
	...solid(colour, "M7 28Q50 48 93 28L95 40Q50 62 5 40Z", { depth: 3 }),
	...solid(
		lit(colour, 0.1),
		"M48 46C36 30 22 32 20 40 18 52 22 62 28 62 38 62 44 54 48 50ZM52 46C64 30 78 32 80 40 82 52 78 62 72 62 62 62 56 54 52 50Z",
		{ depth: 3 },
	),
	...solid(dark(colour, 0.12), "M43 41Q50 38 57 41L58 54Q50 58 42 54Z", {
		depth: 2,
	}),
	gleam(28, 42, 5, 50),
];

/**
 * The curve must keep the same three points as `onCord`, or beads would leave the cord.
 */
export const cord = (colour: string, width = 5) =>
	line(colour, width, "M7 30Q50 62 93 30");

/** Points along the cord, `along` from 0 to 1. */
const onCord = (along: number) => {
	// These are the weights of a quadratic Bézier curve with the points 7 30, 50 62 and 93 30.
	// Halfway, a and b are both 0.5: x is 1.75 + 25 + 23.25 = 50 and y is 7.5 + 31 + 7.5 = 46, the
	// lowest point of the cord.
	const [a, b] = [1 - along, along];
	return [
		a * a * 7 + 2 * a * b * 50 + b * b * 93,
		a * a * 30 + 2 * a * b * 62 + b * b * 30,
	] as const;
};

/**
 * Calls `draw` once for each place from left to right and joins the results. `draw` has to return
 * an array even for a single layer, and an empty one leaves a gap. `count` must be at least 2,
 * because the spacing divides by `count - 1`.
 */
export const chain = (
	count: number,
	draw: (x: number, y: number, i: number) => SpriteLayer[],
) =>
	Array.from({ length: count }, (_, i) => {
		// Keeps a tenth of the curve free at both ends. Five places lie at 0.1, 0.3, 0.5, 0.7 and
		// 0.9. As the middle control point is halfway between the ends, x grows evenly, here 15.6,
		// 32.8, 50, 67.2 and 84.4, while y sinks towards the middle and rises again.
		const [x, y] = onCord(0.1 + (0.8 * i) / (count - 1));
		return draw(x, y, i);
	}).flat();

/**
 * One wing is drawn to the right, about 20 units wide, and mirrored for the left, so `size` is
 * about the reach of a single wing: 12 gives a scale of 0.6. The body comes last and covers the
 * seam between the wings. It returns a single group, which callers of `chain` wrap in an array.
 */
const butterfly = (x: number, y: number, size: number, colour: string) =>
	group(
		`translate(${x} ${y}) scale(${size / 20})`,
		...[-1, 1].map((side) =>
			group(
				`scale(${side} 1)`,
				fill(colour, "M1 0C4-16 18-18 20-10 20-2 12 2 1 2Z"),
				fill(dark(colour, 0.25), "M1 1C10 2 16 6 14 12 10 18 3 12 1 4Z"),
				disc("#FFFFFF", 13, -9, 3),
			),
		),
		line("#3E3E60", 3, "M0-8V8"),
	);

/** The front of a swimming ring, with a dolphin that leaps along it. */
const float = (colour: string, dolphin: string): SpriteLayer[] => [
	...solid(
		lit(colour, 0.3),
		"M2 37C2 24 18 22 22 33 28 43 38 47 50 47S72 43 78 33C82 22 98 24 98 37 97 66 76 84 50 84S3 66 2 37Z",
		{
			marks: [
				fill(
					"#FFFFFF",
					"M0 42L24 34 30 42 6 62ZM18 74L38 42H48L40 88ZM100 42L76 34 70 42 94 62ZM82 74L62 42H54L62 88Z",
				),
			],
		},
	),
	sized(
		11,
		17,
		0.8,
		...solid(
			dolphin,
			"M96 63L86 57C84 46 70 38 56 38L47 26C46 32 43 36 41 41 28 46 19 55 15 67L2 68C6 75 11 78 17 77L17 90C24 85 26 79 24 73 32 65 42 62 52 63L48 76C58 74 64 69 67 64 75 66 83 66 89 66Z",
			{ depth: 3 },
		),
		fill("#FFFFFF", "M92 64C80 58 66 56 52 59 60 64 76 67 89 66Z"),
		disc("#1D1B22", 76, 51, 3.6),
		disc("#FFFFFF", 75.2, 50, 1.3),
	),
];

/**
 * At x 50 the band spans y 39 to 52 and the cord's curve passes at 46, so charms from `chain` sit
 * close to its middle. They follow the band and its gleam and are never covered by them. Changing
 * the band's path means checking it against `onCord`.
 */
export const collar = (colour: string, charm: SpriteLayer[]): SpriteLayer[] => [
	...solid(colour, "M7 28Q50 50 93 28L95 40Q50 64 5 40Z", { depth: 3 }),
	gleam(20, 39, 5, -66),
	...charm,
];

/** A cape over both shoulders, which flares and falls open in front. */
export const cloak = (colour: string, lining: string, clasp: string) => [
	fill(lining, "M30 42H70L72 82Q50 77 28 82Z"),
	...both(
		...solid(
			colour,
			"M50 46C64 46 78 40 86 30 92 44 94 64 98 80Q92 88 84 85 76 93 65 90C64 72 58 58 50 46Z",
			{ depth: 3, marks: [line(dark(colour, 0.2), 2, "M76 52Q83 68 84 85")] },
		),
	),
	...solid(
		lit(colour, 0.15),
		"M11 26Q50 47 89 26 94 31 91 38 50 62 9 38 6 31 11 26Z",
		{ depth: 3 },
	),
	disc(dark(clasp), 50, 50, 8),
	disc(clasp, 49, 49, 7),
];

/** The scarf of a vivid, in its colours; its pattern goes by the vivid's number. */
export const vividScarf = (
	{ primary, secondary, eye }: Record<"primary" | "secondary" | "eye", string>,
	pattern: number,
): SpriteLayer[] => {
	// All four patterns are built and one is picked by the remainder of `pattern` by 4, so 6 takes
	// the third. The 36 dots stand in rows of eight, with odd rows shifted by half the spacing of
	// 12: dot 9 is in column 1 of row 1, at x 6 + 12 + 6 = 24 and y 43. The outer two sparkles sit
	// at 38 and the inner two at 48, as the band hangs lower in the middle.
	const patterns = [
		stripes(Array(14).fill(secondary), 9),
		Array.from({ length: 36 }, (_, i) =>
			disc(
				secondary,
				6 + (i % 8) * 12 + (Math.floor(i / 8) % 2) * 6,
				30 + Math.floor(i / 8) * 13,
				3.5,
			),
		),
		[18, 34, 66, 84].map((x, i) => sparkle(secondary, x, i % 3 ? 48 : 38, 8)),
		stripes(Array(16).fill(secondary), 10, "M-30 0L30 100"),
	];
	// The rim goes first so that the scarf is laid over it, and the sparkle in the eye colour
	// last, on the knot. For dim colours the whole stack shrinks to 0.92 and shifts by 4: the
	// band's sides at about x 1 and 99 move to about 5 and 95, which frees space for the rim.
	const layers = [
		lightEdge(`${BAND}${TAIL}`, primary, secondary),
		...scarf(primary, { marks: patterns[pattern % 4] ?? [], ends: secondary }),
		sparkle(eye, 64, 48, 7),
	];
	// The band reaches from side to side: a wide rim needs room.
	return isDim(primary, secondary) ? [sized(4, 3, 0.92, ...layers)] : layers;
};

/**
 * The strips of "Rainbow scarf" are 14 wide but start 13 apart, so each overlaps the last by 1 and
 * no gap shows; eight of them cover x -2 to 103. "Checkered Scarf" has ten rows of six squares, 18
 * apart and 9 wide, with odd rows shifted by 9 so that squares and gaps alternate. In chains of
 * five, index 2 is the middle charm and gets the larger size. `flower` is passed on as the array
 * that `chain` expects, while the single layers of `leaf` and `butterfly` are wrapped.
 */
export const scarves: Partial<Record<ItemName, Recipe>> = {
	"Peach dolphin float": () => float("#FFAF8C", "#F0795A"),
	"Sea dolphin float": () => float("#5FB8D9", "#2F83B8"),
	"Lemon dolphin float": () => float("#FFD95E", "#EDA02B"),
	"Rainbow scarf": () =>
		scarf("#EE5A6E", {
			marks: [
				"#EE5A6E",
				"#FF9A4D",
				"#FFD24D",
				"#4CC89B",
				"#74A8F0",
				"#A68BEA",
				"#EE5A6E",
				"#FF9A4D",
			].map((colour, i) =>
				fill(colour, `M${i * 13 - 2} 0H${i * 13 + 12}V100H${i * 13 - 2}Z`),
			),
			ends: "#A68BEA",
		}),
	"Fluffy bunny scarf 2022": () => fluffy("#FFF6F0", "#F7B5C8"),
	"Fluffy bunny scarf 2023": () => fluffy("#C9A27F", "#F3CFB4"),
	"Maroon ribbon scarf": () => ribbon("#9E3552"),
	"Blue ribbon scarf": () => ribbon("#4E8FD0"),
	"Yellow ribbon scarf": () => ribbon("#F7C13C"),
	"Red ribbon scarf": () => ribbon("#E0484F"),
	"Green ribbon scarf": () => ribbon("#36A87F"),
	"Lavender ribbon scarf": () => ribbon("#B09AE6"),
	"Red bowtie": () => [
		...solid("#FFFFFF", "M7 28Q50 46 93 28L95 36Q50 56 5 36Z", { depth: 2 }),
		...solid(
			"#E0484F",
			"M47 48L20 34Q16 34 16 38V66Q16 70 20 70L47 56ZM53 48L80 34Q84 34 84 38V66Q84 70 80 70L53 56Z",
			{
				marks: [26, 74].flatMap((x) => [
					disc("#FFFFFF", x, 45, 3),
					disc("#FFFFFF", x, 59, 3),
					disc("#FFFFFF", x < 50 ? x + 10 : x - 10, 52, 3),
				]),
			},
		),
		...solid("#C2303A", "M43 45Q50 42 57 45V59Q50 62 43 59Z", { depth: 2 }),
	],
	"Retro pink flower collar": () =>
		collar(
			"#F7D9E6",
			chain(5, (x, y, i) =>
				flower(x, y + 1, i === 2 ? 15 : 12, i % 2 ? "#F58A5A" : "#EE6FA5"),
			),
		),
	"Daisy chain": () => [
		cord("#4FA96F", 4),
		...chain(6, (x, y, i) => [leaf(x + 7, y + 5, 11, i < 3 ? 150 : 200)]),
		...chain(7, (x, y) =>
			flower(x, y, 12, "#FFFFFF", { petals: 8, width: 0.26 }),
		),
	],
	"Cowboy scarf": () => [
		...solid("#D9484E", "M5 28Q50 46 95 28L92 44 52 88Q50 90 48 88L8 44Z", {
			marks: [
				...[26, 42, 58, 74].map((x) => disc("#FFE9DC", x, 50, 2.8)),
				...[34, 50, 66].map((x) => disc("#FFE9DC", x, 60, 2.8)),
				...[43, 57].map((x) => disc("#FFE9DC", x, 70, 2.8)),
			],
		}),
		...solid("#E8666A", "M5 26Q50 46 95 26L94 38Q50 58 6 38Z", { depth: 3 }),
		gleam(22, 37, 6, -66),
	],
	"Fall camel scarf": () =>
		scarf("#C8945A", {
			marks: stripes(Array(6).fill("#8E5A36"), 20),
			ends: "#8E5A36",
		}),
	"Red Pumpkin Scarf": () => [
		...scarf("#B93A3C"),
		...[-1, 0, 1].map((side) =>
			disc(side ? "#F08A2E" : "#FFA04A", 30 + side * 7, 53, 8, 10),
		),
		line("#3F7F4F", 4, "M30 43Q30 39 34 37"),
	],
	"Checkered Scarf": () =>
		scarf("#F3ECEA", {
			marks: Array.from({ length: 60 }, (_, i) =>
				fill(
					"#4B4674",
					`M${(i % 6) * 18 + (Math.floor(i / 6) % 2) * 9} ${18 + Math.floor(i / 6) * 8}h9v8h-9Z`,
				),
			),
			ends: "#4B4674",
		}),
	"Warm pink scarf": () => scarf("#F58AA8"),
	"Turquoise heart collar": () =>
		collar("#3FC1BE", [
			heart("#C73A5C", 50, 63, 15),
			heart("#F0607C", 49, 62, 13),
			gleam(43, 58, 3, 40),
		]),
	"Blue butterfly chain": () => [
		cord("#E4C46A", 3.5),
		...chain(5, (x, y, i) => [
			butterfly(x, y + 2, i === 2 ? 17 : 12, "#5A9BEA"),
		]),
	],
	"Orange butterfly chain": () => [
		cord("#E4C46A", 3.5),
		...chain(5, (x, y, i) => [
			butterfly(x, y + 2, i === 2 ? 17 : 12, "#F7913C"),
		]),
	],
	"Cotton candy scarf": () => dyed("#BDE6FA", "#F7B8D8", "#BDE6FA"),
	"Sunset scarf": () => dyed("#FFC36B", "#F58A5A", "#C9547F"),
	"Seaside scarf": () => dyed("#FFF0C9", "#62C8CF", "#2F86B5"),
	"Gravity scarf": () => dyed("#A79BEA", "#6C63B8", "#3C3578"),
	"Cosmic scarf": () => [
		...dyed("#E58BD8", "#5A5FC4", "#343A86"),
		...[
			[16, 42],
			[40, 50],
			[84, 42],
			[70, 72],
		].map(([x, y]) => sparkle("#FFE27A", x as number, y as number, 5)),
	],
	"Candy scarf": () =>
		scarf("#F0607C", {
			marks: stripes(Array(10).fill("#FFFFFF"), 16, "M-50 0L10 100"),
		}),
	"Berry scarf": () => dyed("#F7A8C4", "#C24C86", "#7B2F66"),
	"Chunky Knit Scarf": () => [
		...solid("#E9C9A4", "M56 46L76 42 82 84 74 90 66 86 60 90Z", {
			marks: knit("#CFA478"),
		}),
		...solid(
			"#E9C9A4",
			"M6 20Q50 40 94 20 102 34 96 48 50 74 4 48-2 34 6 20Z",
			{ marks: knit("#CFA478") },
		),
	],
	"Deer Scarf": () => [
		...scarf("#A8503F", {
			marks: [
				line("#FFF3E3", 3, "M0 32Q50 54 100 32M0 44Q50 66 100 44M56 80L84 74"),
			],
			ends: "#FFF3E3",
		}),
		group(
			"translate(68 68) scale(.5)",
			fill(
				"#FFF3E3",
				"M-9 16L-7-4-14-8-7-11 7-11 14-8 7-4 9 16 4 16 0 4-4 16Z",
			),
			line("#FFF3E3", 3.5, "M-5-11L-12-24M-9-18L-16-19M5-11L12-24M9-18L16-19"),
		),
	],
	"Wizard Cape": () => [
		...cloak("#5B62C4", "#3C3F8F", "#FFD45E"),
		...[
			[20, 54],
			[80, 54],
			[26, 76],
			[74, 76],
		].map(([x, y]) => sparkle("#FFD45E", x as number, y as number, 6)),
	],
};

/**
 * Fills the whole picture with zigzags, meant as `marks` for both the tail and the band of the
 * knitted scarf, so the stitches line up where the two meet.
 */
function knit(colour: string): SpriteLayer[] {
	// Nine lines stand 12 apart and swing 6 to the side every 10 down: the first alternates
	// between x -4 and 2, the last between 92 and 98, from y 14 to 84.
	return Array.from({ length: 9 }, (_, i) =>
		line(
			colour,
			2.5,
			`M${i * 12 - 4} 14L${i * 12 + 2} 24 ${i * 12 - 4} 34 ${i * 12 + 2} 44 ${i * 12 - 4} 54 ${i * 12 + 2} 64 ${i * 12 - 4} 74 ${i * 12 + 2} 84`,
		),
	);
}

/**
 * A scarf of round tufts with a rabbit's head hanging in front; `ears` also colours the cheeks.
 */
function fluffy(colour: string, ears: string): SpriteLayer[] {
	const tufts = Array.from({ length: 11 }, (_, i) => {
		// Runs from 0 to 1 over the eleven tufts; the divisor has to stay one below their number.
		const along = i / 10;
		// The product is 0 at both ends and 0.25 halfway, so the tufts follow an arc: 11 31 at the
		// left, 50 46 in the middle, 89 31 at the right. They stand 7.8 apart with a radius of 9
		// and therefore overlap into one band.
		return [11 + 78 * along, 31 + 60 * along * (1 - along)] as const;
	});
	// Both discs are drawn above a pivot at 50 62, inside the head, and turned around it. An ear
	// turned by 24 has its middle near 60 39, close to the unturned dark disc at 62 40 that shades
	// it; those dark discs are placed by hand and must follow a change of turn or length.
	const ear = (turn: number) =>
		at(50, 62, turn, disc(colour, 0, -25, 8, 19), disc(ears, 0, -24, 4, 14));
	// All tuft shadows come before all tufts, so no shadow falls on a neighbour and the fur reads
	// as one piece. The ears follow the dark discs of head and ears but precede the light head,
	// which hides their lower ends: an ear starts 6 above the pivot, while the head reaches up to
	// y 52.5. The face comes last, with eye and cheek given for one side and passed to `both`.
	return [
		...tufts.map(([x, y]) => disc(dark(colour, 0.14), x, y + 2, 9.5)),
		...tufts.map(([x, y]) => disc(colour, x, y, 9)),
		disc(dark(colour, 0.16), 50, 70, 19.5, 17.5),
		disc(dark(colour, 0.16), 38, 40, 9, 19),
		disc(dark(colour, 0.16), 62, 40, 9, 19),
		ear(-24),
		ear(24),
		disc(colour, 50, 69, 18.5, 16.5),
		...both(disc("#1D1B22", 57.5, 66, 2.6, 3.2), disc(ears, 62, 73, 3.6, 2.6)),
		fill("#E2718F", "M46.5 71H53.5L50 75Z"),
		line(dark(colour, 0.5), 1.6, "M45 78Q47.5 80 50 77 52.5 80 55 78"),
	];
}
