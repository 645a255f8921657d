/** The trinkets that look after someone: drinks, candles, soft things. */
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
	at,
	bands,
	both,
	CREAM,
	dots,
	flower,
	GOLD,
	gleam,
	INK,
	leaf,
	lit,
	oval,
	type Recipe,
	SILVER,
	SOOT,
	scattered,
	slab,
	solid,
} from "./brushes";
import { bead, star } from "./ornaments";
import { beaker, CHINA, cup, steam } from "./tableware";

/**
 * The glow comes first, or its lower end, at y 41, would tint the top of the wax, which begins at
 * 37. The wick follows the pale top so that it stands in it, and the small flame lies on the large
 * one. The sign goes last, on a label from 30 to 68 across and 55 to 85 down. It isn't clipped, so
 * it must fit there: the lavender fans out from 49 83 and its upright stem ends near y 57.
 */
const candle = (wax: string, ...sign: SpriteLayer[]) => [
	disc("#FFE9A8", 50, 23, 16, 18, 0.5),
	...solid(wax, slab(22, 40, 56, 52, 9)),
	disc(lit(wax, 0.55), 50, 43, 27, 6),
	line(SOOT, 2.5, "M50 43V32"),
	drop("#FF9A3D", 50, 24, 11),
	drop("#FFE27A", 50, 28, 5.5),
	fill(CREAM, slab(30, 55, 38, 30, 6)),
	...sign,
];

/**
 * What is passed as marks is clipped to the glass and lies under its shadow, so a drink can be
 * drawn as bands over the full width of the square, without following the sides. Three bands from
 * 36 in steps of 19 start at 36, 55 and 74, and each later one paints over the rest of the one
 * before. The gleam stays outside the clip, on top of the drink.
 */
const tumbler = (...marks: SpriteLayer[]) => [
	...solid("#DCE8F5", beaker, { depth: 4, marks }),
	gleam(32, 58, 10, -6),
];

/**
 * The sign of `turn` also picks the side of the thumb: -8 puts its end at x 15, and 8 at -15, so
 * that in a pair at 25 and 75 both thumbs point to the middle. A turn of 0 counts as the right
 * mitten. The thumb is drawn before the hand, which hides its root; its end lies about on the
 * hand's edge, so roughly the outer half of the stroke shows. The beads come last, to cover the
 * straight hem at y 24.
 */
const mitten = (x: number, turn: number) =>
	at(
		x,
		52,
		turn,
		line("#E0587A", 12, `M0 10L${turn < 0 ? 15 : -15}-4`),
		...solid("#F0708F", "M-14 24C-24-48 24-48 14 24Z", { depth: 4 }),
		heart(CREAM, 0, -6, 8),
		...scattered("-11 26, 11 26, 0 28", (a, b) => bead("#FFFFFF", a, b, 8.5)),
	);

/**
 * In the bath bomb the yellow line repeats the upper curve of the blue fill, so the two must be
 * changed together or the border leaves its edge. Both run from 0 to 100 and rely on the clip of
 * `solid` to end at the ball. The third number given to `scattered` is free for the callback to
 * use: here it is a size, so "82 22 9" is a bubble of 9 at 82 22, while for the iced coffee it is
 * a turn. Left out, it becomes 0.
 */
export const comforts: Partial<Record<ItemName, Recipe>> = {
	"Bath bomb": () => [
		...solid("#F7A8CF", oval(48, 57, 35), {
			marks: [
				fill("#8FD8F0", "M0 70Q30 46 50 60T100 50V100H0Z"),
				line("#FFF3B8", 6, "M0 70Q30 46 50 60T100 50"),
				...dots("#FFFFFF", 2, 56, 34, 66, 44, 44, 44, 36, 76, 56, 80, 68, 70),
			],
		}),
		gleam(30, 39, 7, 42),
		...scattered("82 22 9, 64 12 5, 90 42 4.5, 14 24 6", (x, y, size) =>
			bead("#BFE6FA", x, y, size),
		),
	],
	"Lychee candle": () =>
		candle(
			"#F48A9E",
			leaf(46, 65, 11, 60),
			...bead("#DE3F56", 43, 72, 9),
			...dots("#A3233E", 1.2, 40, 75, 45, 77, 46, 71),
			...bead("#F7DCE4", 57, 75, 7),
		),
	"Lavender candle": () =>
		candle(
			"#A88BE0",
			...[-24, 0, 24].map((turn) =>
				at(
					49,
					83,
					turn,
					line("#4F9A6B", 1.8, "M0 0V-12"),
					...dots("#7A55C4", 2.8, -1, -12, 1, -16, -1, -19, 0, -23),
				),
			),
		),
	"Sleep mask": () => [
		line("#5B5FA8", 5, "M10 48C10 14 90 14 90 48"),
		...solid(
			"#8D97E4",
			"M5 54C5 32 30 34 50 36 70 34 95 32 95 54 95 78 66 80 56 68Q50 62 44 68C34 80 5 78 5 54Z",
			{ depth: 4 },
		),
		...both(
			line(
				"#FFFFFF",
				3.2,
				"M61 52Q72 62 83 52M64 57L62 62M72 58V64M80 57L82 62",
			),
		),
		sparkle("#FFE27A", 50, 46, 6),
	],
	"Yoga mat": () => [
		...solid("#5FCDB5", "M30 52H82L96 82H22Z", { depth: 3 }),
		...solid("#35A894", "M24 28H76C96 28 96 66 76 66H24Z", {
			depth: 4,
			marks: [line("#F7C13C", 6, "M66 26Q80 47 66 68")],
		}),
		disc("#8FE4D0", 24, 47, 18, 19),
		line("#238574", 3, "M24 47c5-3 7 6 0 7-10 0-10-15 0-15 16 0 15 23-1 23"),
		gleam(52, 36, 9, 90),
	],
	"Peppermint tea": () => [
		...cup(
			CHINA,
			"#9CCB6A",
			line("#E0485F", 5, "M30 46L34 86M47 46V86M64 46L60 86"),
		),
		leaf(52, 42, 25, 36, "#3FB070"),
		leaf(52, 42, 20, -22, "#5FC888"),
		...steam(26, 26),
	],
	"Nail buffers": () => [
		at(
			42,
			50,
			-24,
			...solid("#7FD0D8", slab(-11, -43, 22, 86, 11), { depth: 3 }),
			...dots("#FFFFFF", 1.5, -3, -32, 4, -25, -4, -18, 3, 24, -3, 32),
		),
		at(
			56,
			50,
			28,
			...solid("#F590B4", slab(-11, -43, 22, 86, 11), {
				depth: 3,
				marks: [fill("#C9A6F0", "M-12 0H12V44H-12Z")],
			}),
			...dots(
				"#FFFFFF",
				1.5,
				-3,
				-32,
				4,
				-25,
				-4,
				-18,
				3,
				-10,
				-3,
				10,
				3,
				20,
				-3,
				30,
			),
		),
		sparkle(GOLD, 86, 52, 9),
		sparkle(GOLD, 13, 56, 6),
	],
	"Gua sha": () => [
		...solid(
			"#6CCB9E",
			"M12 36C8 14 34 8 46 22 52 28 58 26 64 20 80 8 98 26 88 46 80 60 80 70 78 80 74 96 56 92 46 78 36 64 16 60 12 36Z",
			{
				marks: [
					line("#B5EDD0", 3, "M24 50Q44 42 54 56T78 66M56 40Q68 42 80 32"),
				],
			},
		),
		gleam(25, 29, 7, 40),
	],
	"Salt lamp": () => [
		disc("#FFC98A", 50, 46, 43, 41, 0.35),
		...solid("#F78F62", "M26 80L20 56 28 30 44 12 62 17 74 38 80 60 73 80Z", {
			marks: [
				fill("#FFB58C", "M28 30L44 12 50 34 36 52 20 56Z"),
				disc("#FFD09A", 50, 62, 19, 21),
				disc("#FFF0C4", 50, 66, 10, 12),
			],
		}),
		...solid("#8A5A3C", slab(20, 78, 60, 14, 5), { depth: 3 }),
	],
	"Stress ball": () => [
		...solid(
			"#FFCB3D",
			"M50 22C72 6 96 24 92 52 94 80 70 92 50 80 30 92 6 80 8 52 4 24 28 6 50 22Z",
		),
		line(INK, 3.6, "M28 40L39 46 28 52M72 40L61 46 72 52M41 60Q50 69 59 60"),
		...both(disc("#F9977F", 76, 61, 6, 4)),
		line("#E09A22", 2.6, "M44 26L46 32M56 26L54 32"),
		gleam(22, 30, 6, 40),
	],
	"Soft dumbbell": () => [
		at(
			50,
			50,
			-28,
			...solid("#FFE0B8", slab(-24, -8, 48, 16), { depth: 2 }),
			...[-43, 15].flatMap((x) => [
				...solid("#8FB8F0", slab(x, -24, 28, 48, 13), { depth: 4 }),
				line("#FFFFFF", 2, `M${x + 13}-17v5m0 5v5m0 5v5m0 5v4`),
			]),
		),
	],
	"Weighted blanket": () => [
		...solid("#4F62A8", slab(7, 62, 86, 22, 11), { depth: 3 }),
		line("#E4E9FF", 3.5, "M22 68H88"),
		...solid("#7388D4", slab(7, 22, 86, 45, 14), {
			depth: 4,
			marks: [
				line("#566AB8", 2.4, "M28 20V70M50 20V70M72 20V70M0 44H100"),
				...scattered("18 34, 61 33, 39 55, 82 55", (x, y) =>
					star("#FFE9A8", x, y, 6),
				),
			],
		}),
	],
	"Fuzzy mittens": () => [mitten(25, -8), mitten(75, 8)],
	"Espresso shot": () => [
		group(
			"translate(12 20) scale(.8)",
			...cup("#5B5578", "#4A2A1A"),
			disc("#C48A4E", 47, 41, 22, 5.5),
			at(
				47,
				66,
				30,
				disc("#D9A066", 0, 0, 7, 10),
				line("#4A2A1A", 1.8, "M0-9Q-3-2 0 0T0 9"),
			),
		),
		...steam(36, 40, 58),
	],
	// The handle comes first because its ends, at 74 42 and 70 70, lie inside the glass, which
	// then hides them. The layers begin at 28, 45 and 62, and a sag of 8 lowers their middle by 4,
	// half of the control point's offset. The foam disc is as wide as the mouth, 16 to 78, and
	// covers the level start of the first band, which shows from about 38 down to 49 in the
	// middle.
	Macchiato: () => [
		line("#BCCDE4", 6, "M74 42C98 38 96 72 70 70"),
		...solid("#DCE8F5", "M16 28H78L72 78Q70 88 60 88H34Q24 88 22 78Z", {
			depth: 4,
			marks: bands(["#FFF6E8", "#C48A4E", "#6B3E24"], 28, 17, 8),
		}),
		disc("#FFFBF2", 47, 28, 31, 10),
		disc("#A9683A", 47, 28, 11, 4.5),
		gleam(28, 58, 8, -8),
	],
	"Iced coffee": () => [
		line("#3FB08A", 5, "M54 40L62 8H74"),
		...tumbler(
			...bands(["#7A4A2C", "#B9824E", "#EDD2A8"], 36, 19, 8),
			...scattered("42 46 15, 61 50 -20, 48 66 35", (x, y, turn) =>
				at(x, y, turn, fill("#EAF6FF", slab(-7, -7, 14, 14, 3), 0.8)),
			),
		),
		fill("#C4D4E8", slab(19, 25, 62, 6, 3)),
	],
	"Matcha latte": () => [
		...cup("#E8D2B0", "#7FB84E", line("#5F9A48", 4, "M8 62Q47 78 86 62")),
		group("translate(47 41) scale(1 .48)", heart("#FFFFFF", 0, 0, 15)),
		...steam(24, 36, 56),
	],
	"Skinny vanilla latte": () => [
		...solid("#F7EAD2", "M33 18H67L62 94H38Z", {
			depth: 4,
			marks: [fill("#C4905C", "M0 42H100V74H0Z")],
		}),
		...solid(CHINA, "M29 22V16H34L36 7H64L66 16H71V22Z", { depth: 2 }),
		line("#4A2A1A", 3, "M38 70L62 47"),
		...flower(50, 58, 11, "#FFFBE8", { width: 0.3 }),
	],
	"Insulated mug": () => [
		line(SOOT, 7, "M66 36H80Q86 36 86 44V60Q86 68 78 68H64"),
		...solid("#3F9E9A", "M20 24H72L66 86Q65 93 58 93H34Q27 93 26 86Z", {
			marks: [fill(SILVER, "M0 20H100V33H0ZM0 83H100V100H0Z")],
		}),
		...solid(SOOT, slab(17, 14, 58, 12), { depth: 2 }),
		fill(SOOT, slab(24, 8, 18, 9, 3)),
		gleam(31, 50, 9, -5),
		drop("#FFB45E", 47, 60, 10),
		drop("#FFF0C4", 47, 63, 5),
	],
	"Fluffy pillow": () => [
		...solid(
			"#CFE0FA",
			"M7 22Q22 28 30 25 50 18 70 25 78 28 93 22 88 36 91 50T93 80Q78 74 70 77 50 84 30 77 22 74 7 80 12 64 9 50T7 22Z",
			{
				marks: [
					line(
						"#FFFFFF",
						5,
						"M26 20Q18 50 26 82M42 18Q38 50 42 84M58 18Q62 50 58 84M74 20Q82 50 74 82",
					),
				],
			},
		),
		line(
			"#9FB5E4",
			2.4,
			"M40 46Q50 54 60 46M14 29L21 35M86 29L79 35M14 73L21 67",
		),
		leaf(74, 24, 18, 30, "#F7C4DC"),
	],
	"Bedtime book": () => [
		fill("#2B3078", slab(18, 20, 64, 72, 7)),
		fill(CREAM, slab(24, 76, 58, 12, 5)),
		fill("#F0607C", "M60 78H69V97L64.5 92 60 97Z"),
		...solid("#4A52B0", slab(18, 8, 64, 71, 6), {
			depth: 3,
			marks: [fill("#343A8E", "M10 0H28V90H10Z")],
		}),
		disc("#FFE27A", 53, 44, 17),
		disc("#4A52B0", 61, 38, 14),
		sparkle("#FFFFFF", 66, 38, 6),
		sparkle("#FFFFFF", 38, 20, 4),
		sparkle("#FFFFFF", 70, 66, 4),
	],
	"Juicy fruit": () => [
		leaf(42, 22, 24, 62),
		...solid("#FF9A2E", oval(40, 48, 32)),
		gleam(22, 35, 7, 36),
		at(
			62,
			62,
			-24,
			fill("#F07E1A", "M-33 0A33 33 0 0 0 33 0Z"),
			fill(CREAM, "M-29 0A29 29 0 0 0 29 0Z"),
			fill("#FFB43D", "M-26 0A26 26 0 0 0 26 0Z"),
			line(CREAM, 2, "M0 1V26M0 1L-19 19M0 1L19 19"),
		),
		drop("#FFB43D", 84, 30, 7),
		drop("#FFB43D", 20, 87, 5),
	],
	// The band ends at y 60 on x 17 and 83, inside the outer shells, so the shells have to be
	// drawn after it. The dark cushions follow and overlap the shells from 76 to 80, which leaves
	// no gap between them. `both` mirrors whole layers, shadows included: the shade lies at the
	// lower right of the right cup and at the lower left of the other. The padding follows the
	// band's arc, with its middle at 15.5 against 15.
	Headphones: () => [
		line("#5B5580", 8, "M17 60C10 0 90 0 83 60"),
		line("#F58A7A", 11, "M33 21Q50 10 67 21"),
		...both(
			...solid("#F58A7A", slab(76, 54, 18, 32, 8), { depth: 3 }),
			...solid("#5B5580", slab(64, 48, 16, 42, 8), { depth: 3 }),
		),
	],
	"Puffer vest": () => [
		fill("#A8461E", slab(34, 8, 32, 24, 6)),
		...both(
			...solid(
				"#F5833A",
				"M50 30L62 8Q70 8 69 18L80 22C74 36 78 46 86 48Q90 56 86 62 90 70 86 76 90 90 78 91H50Z",
				{
					depth: 3,
					marks: [
						line("#CC5F22", 2.4, "M50 46H80M50 62H88M50 76H88M56 26L69 18"),
					],
				},
			),
		),
		line(CREAM, 3, "M50 31V90"),
		fill(SOOT, slab(47, 34, 6, 10, 2)),
		gleam(29, 54, 6, 80),
	],
	"Surgical mask": () => [
		...both(line("#B5B0CC", 3, "M78 34C102 24 102 74 78 64")),
		...solid("#8FD0EA", "M20 32Q50 20 80 32V66Q50 86 20 66Z", {
			depth: 3,
			marks: [
				line(
					"#5FAED0",
					2.6,
					"M28 43Q50 40 72 43M28 52Q50 55 72 52M28 61Q50 69 72 61",
				),
			],
		}),
		line("#FFFFFF", 3.5, "M21 32V66M79 32V66M40 31Q50 28 60 31"),
	],
};
