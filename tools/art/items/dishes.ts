/*
 * Draws food icons as lists of layers, built afresh each time a recipe is called, with later
 * layers covering earlier ones. Small builders turn a colour or a position into one piece of food,
 * and the recipes place those pieces by coordinates. Many recipes hand their pieces to bowl, split
 * into what lies level in it, what is heaped up and what decorates the outside; others start from
 * a plate or from an outline of their own. Builders that end in at give a single layer, while
 * those that give a list have to be spread or wrapped in a group.
 */
import type { SpriteLayer } from "../../../src/art/draw";
import { disc, fill, group, line } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	around,
	at,
	dark,
	dots,
	gleam,
	leaf,
	lit,
	oval,
	type Recipe,
	scattered,
	solid,
} from "./brushes";
import { bowl, CHINA, chopsticks, plate, steam } from "./tableware";

const HERB = "#4FA85B";
/**
 * Also the base for the darker and lighter strokes on the rim of the pepperoni slice, so a change
 * here shifts all three tones together.
 */
const CRUST = "#DE9A4B";
const CHEESE = "#FFD45E";
const TOMATO = "#DC4B3E";
const SALMON = "#FF8A66";
/**
 * Local to the dishes; brushes exports a CREAM too, so importing that one here would clash with
 * this name.
 */
const CREAM = "#FFF6E3";
const BEEF = "#7D4230";

/**
 * A smaller top makes a taller heap: 18 rises 36 units above the shoulders at y 54, while 28 rises
 * 26. The lower edge is fixed and sags to y 66 in the middle. Keep top well above the shoulders,
 * that is below 54, or the heap flattens out.
 */
const mound = (top: number) =>
	`M10 54C10 ${top + 14} 28 ${top} 50 ${top}S90 ${top + 14} 90 54Q50 78 10 54Z`;

/**
 * The stripe sags from y 62 at the sides to 77 in the middle, and is meant for the marks of a
 * bowl.
 */
const band = (colour: string) => line(colour, 3.5, "M6 62Q50 92 94 62");

/**
 * Four strands 5 units apart, each 36 long; x and y give the left end of the top one. From 12, 46
 * they run to x 48 at heights 46, 51, 56 and 61. Each t mirrors the bend before it, so the waves
 * alternate without further control points.
 */
const noodles = (colour: string, x: number, y: number) =>
	[0, 5, 10, 15].map((down) =>
		line(colour, 2.8, `M${x} ${y + down}q6-6 12 0t12 0t12 0`),
	);

/**
 * Drawn around 0, 0 and then moved and turned as a whole, so the highlight turns with the block.
 */
const chunk = (colour: string, x: number, y: number, turn: number) =>
	at(
		x,
		y,
		turn,
		...solid(colour, "M-10-5Q-10-9-5-9H6Q11-9 11-4V5Q11 9 6 9H-5Q-10 9-10 5Z", {
			depth: 3,
		}),
		line(lit(colour, 0.3), 1.8, "M-6-4H3"),
	);

/**
 * The spots scale with the slice: at 37, 38 with size 8 they have radius 1.44 and sit at 34.2,
 * 35.6 and 39.8, 38.8. It gives a list, so New York pizza wraps it in a group before passing it to
 * around, placed 23 above the centre that the copies turn about.
 */
const pepperoni = (x: number, y: number, size: number) => [
	disc("#C9362F", x, y, size),
	...dots(
		"#EE7A62",
		size * 0.18,
		x - size * 0.35,
		y - size * 0.3,
		x + size * 0.35,
		y + size * 0.1,
	),
];

/**
 * Stands upright at turn 0, 16 wide and about 33 tall. The three pale stripes each climb 6 units
 * from left to right; the middle one goes from -8, 3 to 8, -3. Turns near 70 or 90 lay the slice
 * on its side, as the bagel needs.
 */
const fishSlice = (colour: string, x: number, y: number, turn: number) =>
	at(
		x,
		y,
		turn,
		...solid(colour, "M-8-15Q0-19 8-15V14Q0 18-8 14Z", {
			depth: 2.5,
			marks: [-8, 0, 8].map((down) =>
				line(lit(colour, 0.6), 1.5, `M-8 ${down + 3}L8 ${down - 3}`),
			),
		}),
	);

/**
 * The point at x, y is inside the body, not at its foot: the knot reaches about 20 above it and
 * the base about 14 below. The three folds start side by side under the knot.
 */
const dumpling = (x: number, y: number) =>
	at(
		x,
		y,
		0,
		...solid(
			CREAM,
			"M-19 4C-19-8-8-12-4-19Q0-22 4-19C8-12 19-8 19 4 19 17-19 17-19 4Z",
			{ depth: 4 },
		),
		line("#D9BE96", 1.7, "M-2-16Q-6-7-12-3M0-16V-2M2-16Q6-7 12-3"),
	);

/**
 * y is the level of the top face, and the side is drawn first so that the face covers its upper
 * edge. Stacks must be listed from the bottom up; steps of 11 leave about 5 units of each lower
 * face showing in front. It is passed straight to flatMap, which also supplies an index, so a
 * second parameter here would silently receive that.
 */
const pancake = (y: number) => [
	...solid("#F6C178", `M14 ${y}V${y + 5}A36 13 0 0 0 86 ${y + 5}V${y}Z`, {
		depth: 3,
	}),
	disc("#E38A35", 50, y, 36, 12),
];

/**
 * The stem starts inside the middle lobe, which comes last and hides its foot as well as the inner
 * edges of the side lobes. The whole spans 15 units either side of x.
 */
const pumpkin = (x: number, y: number) => [
	line("#4F8A4B", 3.5, `M${x} ${y - 8}q0-6 4-7`),
	...[-7, 7].map((side) => disc("#E86F1C", x + side, y, 8, 10)),
	disc("#FF9433", x, y, 7, 10.5),
];

/**
 * The lean of 24 is fixed. The pale disc at the upper end is the cut rim, and the smaller filling
 * over it leaves a ring of it visible; the seeds are placed to fall within the filling.
 */
const stuffedSquash = (x: number, y: number) =>
	at(
		x,
		y,
		24,
		...solid("#9CC860", "M-11-24H11C15-6 17 24 0 24S-15-6-11-24Z", {
			depth: 4,
			marks: [line("#CBE59B", 2, "M-5-18Q-8 2-5 16M3-18V16")],
		}),
		disc("#E6F1BC", 0, -24, 11.5, 7),
		disc("#96583A", 0, -25, 8, 5.5),
		...dots(CREAM, 1.3, -4, -26, 1, -28, 4, -24, -1, -23),
	);

/**
 * The meat covers the start of the bone: scaled by 1.55, its right edge reaches about 17, so the
 * bone shows from there to the knobs at 25. The inner chunk stays at 0, 0 because the outer at
 * does the placing. Seeds are added outside the scaled group to keep their own size. A turn of
 * -140 points the bone up and to the left.
 */
const shortRib = (x: number, y: number, turn: number) =>
	at(
		x,
		y,
		turn,
		line("#F3E3CC", 8, "M0 0H23"),
		...dots("#F3E3CC", 4.6, 25, -3, 25, 3),
		group("scale(1.55)", chunk("#8E4526", 0, 0, 0)),
		...dots(CREAM, 1.1, -6, 2, 1, 5, 6, -1),
	);

/**
 * Eight discs of radius 6 set 11 units out make the frilled edge, reaching 17 from the centre, and
 * the larger disc fills the gap between them. The veins must follow it or they would be hidden.
 */
const kale = (x: number, y: number, colour: string): SpriteLayer[] => [
	...around(8, x, y, disc(colour, 0, -11, 6)),
	disc(colour, x, y, 12),
	line(
		lit(colour, 0.4),
		1.6,
		`M${x} ${y + 12}V${y - 9}M${x} ${y + 4}l-7-7M${x} ${y + 4}l7-7`,
	),
];

/**
 * Steam and the whole squash come before their bowls, so the bowl hides their lower ends. The
 * pepperoni slice is drawn in ordinary coordinates, shifted by -50, -50 and then placed at 50, 50
 * with a turn of 18, which tilts it about its middle without moving it.
 */
export const dishes: Partial<Record<ItemName, Recipe>> = {
	"Bowl of rice": () =>
		bowl("#4F7FD0", CREAM, {
			heap: [
				...solid("#F7F0E1", mound(18)),
				...scattered(
					"30 38 30, 44 28 -20, 58 32 40, 70 42 -30, 48 44 10, 24 50 -30, 38 55 50, 60 54 -15, 76 53 30",
					(x, y, turn) =>
						at(
							x,
							y,
							turn,
							disc("#D9CBB0", 0, 1, 4, 2),
							disc("#FFFFFF", 0, 0, 4, 1.8),
						),
				),
			],
			marks: [band("#DCE8FF")],
		}),
	"Mac and cheese": () =>
		bowl("#3FA9A0", "#F2A92E", {
			heap: [
				...solid("#F2A92E", mound(24)),
				...scattered(
					"34 32 -20, 52 25 10, 68 34 50, 20 46 -50, 41 45 160, 59 43 -30, 79 48 70, 31 58 20, 52 59 0, 69 57 190",
					(x, y, turn) =>
						at(
							x,
							y,
							turn,
							line("#D98A1E", 8, "M-6 4Q0-6 6 4"),
							line("#FFDB66", 6, "M-6 3Q0-7 6 3"),
							disc("#C97A18", 6, 3.5, 1.5),
						),
				),
			],
		}),
	"Pepperoni slice": () => [
		at(
			50,
			50,
			18,
			group(
				"translate(-50 -50)",
				...solid(CHEESE, "M16 22Q50 8 84 22L53 94Q50 98 47 94Z", {
					marks: [
						line(TOMATO, 6, "M14 28Q50 14 86 28"),
						...pepperoni(37, 38, 8),
						...pepperoni(63, 43, 8.5),
						...pepperoni(47, 63, 7.5),
					],
				}),
				line(dark(CRUST, 0.15), 13, "M17 20Q50 6 83 20"),
				line(CRUST, 10, "M16 19Q50 5 82 18"),
				line(lit(CRUST), 2.5, "M24 14Q36 10 48 10"),
			),
		),
	],
	"New York pizza": () => [
		...solid(CRUST, oval(50, 50, 46), { depth: 4 }),
		disc(TOMATO, 50, 50, 38.5),
		...around(10, 50, 50, disc(CHEESE, 0, -25, 11)),
		disc(CHEESE, 50, 50, 28),
		...around(6, 50, 50, line("#D98A2E", 1.6, "M0 0V-38")),
		...around(6, 50, 50, group("", ...pepperoni(0, -23, 6.5)), 30),
		leaf(50, 52, 13, -40, HERB),
		leaf(50, 52, 13, 60, HERB),
		gleam(21, 23, 6, 45),
	],
	"Organic acai bowl": () =>
		bowl("#9A6642", "#6B2A7C", {
			heap: [
				...solid("#7B3391", mound(28)),
				...scattered("24 46, 32 38, 42 32", (x, y) => [
					disc("#E9CF7E", x, y + 1, 8),
					disc("#FFF0B8", x, y, 7.3),
					disc("#D9B560", x, y, 1.8),
				]),
				...scattered("62 30 -15, 76 41 25", (x, y, turn) =>
					at(
						x,
						y,
						turn,
						fill("#F0485A", "M0-12C8-8 11 2 8 7Q0 11-8 7C-11 2-8-8 0-12Z"),
						fill("#FFB3B8", "M0-6Q5 2 3 5H-3Q-5 2 0-6Z"),
					),
				),
				...dots("#8FA0F5", 4.2, 53, 45, 46, 52, 57, 55, 66, 53, 37, 57),
			],
		}),
	"Organic kale salad": () =>
		bowl("#D9A866", "#2C7A52", {
			heap: [
				...kale(34, 29, "#2C8058"),
				...kale(62, 26, "#35915F"),
				...kale(22, 44, "#49A866"),
				...kale(78, 43, "#3C9B60"),
				...kale(49, 47, "#6CBF6B"),
				...scattered("33 55, 66 53, 48 26", (x, y) => [
					disc(TOMATO, x, y, 6),
					disc("#FFB0A0", x - 2, y - 2, 1.7),
				]),
			],
			marks: [band("#B9824A")],
		}),
	"Beef Noodle Soup": () => [
		...steam(22, 30, 48),
		...bowl(CHINA, "#A8512A", {
			level: noodles("#F8E2A8", 12, 46),
			heap: [
				leaf(42, 46, 24, -40, HERB),
				chunk(BEEF, 56, 38, -12),
				chunk(BEEF, 75, 46, 18),
				chunk("#8E4E36", 57, 54, 6),
				...dots("#8FD06A", 2, 40, 56, 32, 51, 70, 59),
			],
			marks: [band("#4F7FD0")],
		}),
	],
	"Miso Ramen": () => [
		...bowl("#D5453F", "#DFA553", {
			level: noodles("#FFE9A3", 30, 42),
			heap: [
				at(27, 33, -14, fill("#27483F", "M-10-15H10V11H-10Z")),
				...chopsticks("#8A5A3C"),
				at(
					27,
					50,
					-12,
					disc("#FFFFFF", 0, 0, 13, 9.5),
					disc("#FFA01E", 1, 0, 6.5, 5.5),
				),
				...around(9, 72, 50, disc("#FFFFFF", 0, -7, 3.2)),
				disc("#FFFFFF", 72, 50, 8),
				line("#F472A6", 2, "M72 50q3-1 2 2t-6-1 4-6 6 5"),
				...dots(HERB, 2.2, 48, 56, 54, 60, 50, 40),
			],
			marks: [line("#FFE0B0", 2, "M26 72v6h7v-4h6v7h8v-5h7v5h8v-7h6v4h7v-6")],
		}),
	],
	"Butternut Squash Soup": () => [
		...solid(
			"#EDBB78",
			"M62 16C62 4 80 4 80 16 80 26 90 28 88 44H54C52 28 62 26 62 16Z",
			{ depth: 4 },
		),
		line("#6E8A45", 4, "M71 7V3"),
		...steam(24, 24, 40),
		...bowl("#5E8F6B", "#FF9A28", {
			level: [
				line(CREAM, 3, "M50 49q8-3 9 1t-13 5-11-7 18-7 19 9"),
				...scattered("22 47, 28 54, 78 52", (x, y) =>
					disc("#5C7A38", x, y, 3.5, 1.8),
				),
			],
		}),
	],
	"Xiao Long Bao": () => [
		disc("#EBC88A", 50, 54, 46, 19),
		disc("#A87B42", 50, 55, 41, 15),
		dumpling(50, 33),
		dumpling(29, 51),
		dumpling(70, 51),
		...solid("#DDB069", "M4 54A46 18 0 0 0 96 54V74A46 19 0 0 1 4 74Z", {
			marks: [line("#A87B42", 2.2, "M4 64A46 18 0 0 0 96 64M44 78v9M52 78v9")],
		}),
		line("#F3D9A4", 3, "M5.5 54A44.5 17 0 0 0 94.5 54"),
	],
	"Kaisen Donburi": () =>
		bowl("#34304A", CREAM, {
			heap: [
				leaf(54, 42, 32, 8, HERB),
				fishSlice(SALMON, 22, 44, -38),
				fishSlice(SALMON, 35, 37, -18),
				fishSlice("#D83A5B", 66, 37, 18),
				fishSlice("#D83A5B", 79, 45, 38),
				line("#FFB59B", 10, "M31 58Q38 44 50 54"),
				line("#F0633F", 1.8, "M31 49l6 6M40 45v9M49 47l-4 7"),
				fill("#F0633F", "M51 52l9-7 1 11Z"),
				...dots("#FF7A1A", 3, 58, 61, 64, 58, 70, 59, 64, 63, 52, 62),
			],
			marks: [band("#D5453F")],
		}),
	"Pumpkin Pancakes": () => [
		...plate(CHINA, 78, 16),
		...[66, 55, 44, 33].flatMap(pancake),
		fill(
			"#A5501F",
			"M26 31C30 21 72 21 75 32Q75 38 66 40V49Q62 55 59 49V42Q50 44 42 42V58Q38 64 34 58V39Q26 37 26 31Z",
		),
		...solid("#FFE98F", "M40 22L52 18 62 23V29L50 34 40 29Z", { depth: 3 }),
		...pumpkin(80, 76),
	],
	// The top face shares the corners 14, 36, then 50, 48 and 86, 36 with the front, so move them
	// in both. The faint dark fill is the last mark, to shade every band on the right-hand side.
	Moussaka: () => [
		...plate("#7FB2E3", 76, 18),
		...solid("#A8482E", "M14 36L50 48 86 36V70L50 85 14 70Z", {
			marks: [
				line("#5A2F73", 6, "M10 56L50 71 90 56"),
				line("#F2C863", 7, "M10 68L50 83 90 68"),
				line(CREAM, 13, "M10 38L50 52 90 38"),
				fill("#2A1B4A", "M50 40H90V90H50Z", 0.12),
			],
		}),
		fill("#F2BE62", "M14 36L50 21 86 36 50 48Z"),
		...scattered("36 35, 62 37, 50 41, 52 28", (x, y) =>
			disc("#CE8436", x, y, 6, 2.4),
		),
		leaf(50, 33, 16, -40, HERB),
		leaf(50, 33, 16, 40, HERB),
	],
	"Uni Caviar Toast": () => [
		...solid(
			"#B9702F",
			"M6 54L52 72 94 52V68Q94 71 91 72L55 89Q52 90 49 89L9 73Q6 72 6 69Z",
		),
		fill("#F3CB84", "M6 54L48 36 94 52 52 72Z"),
		...scattered("36 48, 50 55, 62 46", (x, y) =>
			at(
				x,
				y,
				-22,
				...solid("#FFA41F", oval(0, 0, 21, 9.5), { depth: 3 }),
				line("#E07C10", 1.5, "M-14 1H14"),
			),
		),
		...scattered(
			"50 22, 45 28, 55 28, 40 34, 50 33, 60 34, 45 39, 55 39",
			(x, y) => [
				disc("#2E2B40", x, y, 5.2),
				disc("#A6A3C4", x - 1.6, y - 1.8, 1.3),
			],
		),
		line(HERB, 2.4, "M58 26L76 14"),
	],
	"Biang Biang Noodles": () =>
		bowl("#3E5A8C", "#C9432B", {
			level: ["M10 48Q26 34 44 46T88 44", "M16 60Q34 46 52 58T90 54"].flatMap(
				(d) => [line("#D9A75A", 10, d), line("#FCE7B2", 7.5, d)],
			),
			heap: [
				line("#8A5A3C", 3.2, "M26 17L94 5M26 22L96 15"),
				...["M42 15C36 28 48 36 40 50", "M57 12C52 26 64 36 57 52"].flatMap(
					(d) => [line("#D9A75A", 13, d), line("#FCE7B2", 10.5, d)],
				),
				...dots(
					"#D2301F",
					1.9,
					41,
					30,
					57,
					24,
					59,
					42,
					43,
					45,
					30,
					53,
					68,
					57,
					52,
					58,
				),
				leaf(70, 50, 17, 50, HERB),
			],
		}),
	"Lox Bagel": () => [
		...solid(CRUST, "M8 64H92C92 80 76 88 50 88S8 80 8 64Z"),
		line("#F3ECDD", 10, "M12 65Q50 78 88 65"),
		line(HERB, 5, "M8 58q8 10 16 5M92 58q-8 10-16 5"),
		...scattered("24 60 -70, 50 65 90, 76 60 70", (x, y, turn) =>
			fishSlice(SALMON, x, y, turn),
		),
		...solid("#E8A656", "M7 46C7 26 28 18 50 18S93 26 93 46C93 64 7 64 7 46Z"),
		disc("#C07C35", 50, 33, 15, 7.5),
		disc("#7A4524", 50, 34.5, 10, 4.5),
		...dots(CREAM, 1.4, 24, 42, 34, 48, 48, 50, 62, 48, 75, 42, 72, 31, 30, 29),
		disc("#6B8A3A", 92, 88, 3.4),
	],
	// The sauce shares the plate's centre line at y 70, and the lowest squash comes last so that
	// it stands in front.
	Kousa: () => [
		...plate(CHINA, 70, 22),
		disc(TOMATO, 50, 70, 39, 16),
		stuffedSquash(27, 52),
		stuffedSquash(51, 50),
		stuffedSquash(72, 57),
	],
	"Galbi Jim": () => [
		line("#3D3B4C", 5, "M10 56Q-1 60 10 67M90 56Q101 60 90 67"),
		...bowl("#4A4658", "#6B2F1C", {
			heap: [
				shortRib(54, 30, -36),
				shortRib(33, 46, -140),
				shortRib(66, 50, -20),
				disc("#FF8A2B", 47, 58, 8, 6.5),
				disc("#F2C863", 24, 57, 6.5, 5),
				line("#7CC95E", 2.6, "M44 36l8 5M48 43l8-1"),
			],
		}),
	],
	// The leek goes before the bowl, which hides its foot. The three strokes in the marks pass
	// right through their centre, so turns of 120 degrees give a star with six arms.
	Vichyssoise: () => [
		at(
			62,
			44,
			32,
			line("#DDEBC0", 10, "M0 0V-22"),
			line("#3F9A5B", 5, "M-3-20L-10-38M3-20L9-37"),
			line("#66B86A", 5, "M0-18V-40"),
		),
		...bowl("#8CC4E8", "#FBF3D6", {
			level: [
				line("#E6D7A3", 2, "M22 50Q50 64 78 50"),
				line(HERB, 2.4, "M38 45l6 2M48 50l6-3M42 53l5 1M57 52l6 1M54 42l5 1"),
			],
			marks: around(3, 50, 77, line("#FFFFFF", 1.8, "M0-6V6")),
		}),
	],
};
