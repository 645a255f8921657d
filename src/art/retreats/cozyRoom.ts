/*
 * Paints an evening room from back to front: striped wall, window, string of lights, floor and
 * rug, then fireplace, armchair, cat and a steaming cup. Fireplace, chair and cat are functions
 * that return their own lists, which the scene spreads in at the right depth. The glow of the fire
 * follows the fireplace but precedes the chair and the cat, so it warms the wall and leaves those
 * two untinted. Coordinates are absolute, so a piece of furniture moves only if all its numbers
 * do.
 */
import {
	arc,
	bar,
	blob,
	box,
	ellipse,
	join,
	ring,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { faint, landscape, sky, spread } from "../places/place";
import { leaf, sparkle } from "../plants/plant";
import { slab } from "./slab";

/**
 * Where wall and floor meet. The wall runs 4 past it and the skirting 2, so no gap can show.
 * Flames, logs, chair and cat have heights of their own and would not follow a change here.
 */
const FLOOR = 668;

/**
 * Height is measured up from y 660, and only the tip leans. The flame at x 98 with height 74,
 * width 23 and lean 4 has its tip at (102, 586) and is 36.8 wide near the foot. The left side
 * swells a little further and higher than the right, which keeps it from looking like a drop.
 */
const flame = (
	x: number,
	height: number,
	width: number,
	lean: number,
	fill: string,
) =>
	blob(
		[
			[x + lean, 660 - height, 0.1],
			[x + width * 0.7, 660 - height * 0.5],
			[x + width * 0.8, 652],
			[x, 661],
			[x - width * 0.8, 652],
			[x - width * 0.8, 660 - height * 0.42],
		],
		fill,
	);

/**
 * The opening is 90 wide with upper corners of 44, so its top is nearly a half circle, while its
 * lower corners are square. Logs follow the flames to hide their feet. What stands on the mantel
 * ends at y 516, the top of the shelf: 478 + 38, 470 + 46 and 494 + 22.
 */
const fireplace = (): Shape[] => [
	box(22, 530, 150, FLOOR - 530, "#B96F5A"),
	join(
		...[
			[28, 542],
			[64, 542],
			[130, 542],
			[46, 556],
			[140, 562],
			[24, 590],
			[146, 604],
			[26, 626],
			[146, 642],
		].map(([x = 0, y = 0]) => slab(x, y, 22, 9, 3, "#CF8A6E")),
	),
	slab(52, 570, 90, FLOOR - 570, 44, "#38222F", 0),
	solid(
		flame(78, 46, 15, -5, "#F07F4B"),
		flame(98, 74, 23, 4, "#F07F4B"),
		flame(117, 50, 14, 6, "#F07F4B"),
	),
	flame(97, 52, 18, -3, "#FFC15E"),
	flame(98, 28, 9, 1, "#FFF1BE"),
	solid(
		bar([68, 666], [126, 656], 10, "#6B4135"),
		bar([70, 656], [128, 666], 10, "#6B4135"),
	),
	slab(12, 516, 170, 16, 5, "#E7BE96"),
	slab(12, FLOOR - 2, 170, 12, 4, "#DDB08C"),
	slab(28, 478, 12, 38, 2, "#7FB0A2"),
	slab(42, 470, 10, 46, 2, "#EFC069"),
	bar([68, 515], [58, 478], 11, "#8D97E4"),
	slab(94, 494, 11, 22, 2, "#FFF3DC"),
	leaf(99.5, 493, 13, 8, 0, "#FFD071"),
	solid(
		...[-55, -20, 14, 50].map((turn) =>
			leaf(146, 497, 32, 15, turn, "#79B58C"),
		),
	),
	slab(133, 494, 26, 22, 2, "#F3E1CB", 9),
];

/**
 * Back, seat, cushion, arms and shadow are centred on x 282. The arms come last because they
 * overlap the seat, the cushion and the edge of the cloth that hangs over the back.
 */
const armchair = (): Shape[] => [
	faint(0.25, ellipse(282, 730, 88, 12, "#38222F")),
	join(
		slab(222, 708, 11, 24, 4, "#5C382F"),
		slab(330, 708, 11, 24, 4, "#5C382F"),
	),
	slab(222, 560, 120, 140, 44, "#4E9387", 6),
	join(...[256, 282, 308].map((x) => ellipse(x, 594, 3, 3, "#3C776F"))),
	blob(
		[
			[296, 560, 0.3],
			[326, 568],
			[343, 596],
			[344, 646, 0.2],
			[306, 636, 0.2],
			[304, 594],
		],
		"#F3D9A9",
	),
	join(
		bar([305, 606], [344, 612], 5, "#E7907A"),
		bar([306, 620], [344, 627], 5, "#E7907A"),
	),
	blob(
		[
			[238, 626, 0.4],
			[262, 622],
			[284, 616, 0.4],
			[286, 642],
			[292, 668, 0.4],
			[244, 674, 0.4],
			[244, 650],
		],
		"#F0B75E",
	),
	slab(214, 682, 136, 34, 8, "#3F7E75"),
	slab(226, 664, 112, 26, 12, "#76BBA8"),
	join(
		slab(202, 634, 32, 82, 16, "#5FA696", 9),
		slab(330, 634, 32, 82, 16, "#5FA696", 9),
	),
];

/**
 * Body, head and ears overlap in one colour and read as a single outline. The tail needs its
 * lighter colour to show against the body it curls around, and the closed eyes sit 9 to either
 * side of the head's middle at x 96.
 */
const sleepingCat = (): Shape[] => [
	solid(
		blob(
			[
				[92, 762],
				[104, 734],
				[138, 722],
				[170, 738],
				[176, 764],
				[134, 770],
			],
			"#2B2438",
		),
		ellipse(96, 752, 22, 18, "#2B2438"),
		blob(
			[
				[76, 746, 0.3],
				[75, 724, 0.2],
				[93, 736, 0.3],
			],
			"#2B2438",
		),
		blob(
			[
				[99, 735, 0.3],
				[115, 724, 0.2],
				[117, 746, 0.3],
			],
			"#2B2438",
		),
	),
	stroke(
		[
			[172, 752],
			[166, 768],
			[142, 772],
			[120, 769],
		],
		11,
		"#4B4470",
		8,
	),
	join(arc(87, 752, 5, 3.5, 2, "#FFFFFF"), arc(105, 752, 5, 3.5, 2, "#FFFFFF")),
];

/**
 * The sine has its zeros at x 0, 195 and 390, where the two cords hang from the wall. The absolute
 * value makes the second half sag as well instead of arching up. Bulb 0 is at (8, 395.3) and bulb
 * 3, near the lowest point, at (110, 417.5).
 */
const bulbAt = (i: number) =>
	[
		8 + i * 34,
		392 + 26 * Math.abs(Math.sin(((8 + i * 34) / 195) * Math.PI)),
	] as const;
/**
 * Twelve bulbs from x 8 to 382, kept in one list so that the halos and the bulbs drawn later share
 * their places.
 */
const bulbs = Array.from({ length: 12 }, (_, i) => bulbAt(i));

/** The fire is lit, the tea is poured, and the night stays outside. */
export const cozyRoom = landscape(({ down, glow }) => [
	sky(down("#43304F", "#63425C", "#96605F", "#BC7F66"), FLOOR + 4),
	faint(
		0.05,
		join(
			...Array.from({ length: 8 }, (_, i) =>
				box(i * 52, 0, 24, FLOOR, "#FFFFFF"),
			),
		),
	),
	slab(222, 430, 128, 150, 64, "#E7BE96", 4),
	slab(230, 438, 112, 134, 56, down("#2B2F66", "#5A62A8"), 2),
	ellipse(312, 478, 30, 30, glow("#FFF3CF", 0.6)),
	ellipse(312, 478, 12, 12, "#FFF3CF"),
	join(
		...spread(8, [240, 468, 334, 552], (x, y, _, i) =>
			sparkle(x, y, 2 + (i % 3), "#E8E6FF"),
		),
	),
	solid(box(284, 436, 4, 138, "#E7BE96"), box(228, 504, 116, 4, "#E7BE96")),
	join(
		arc(97, 386, 98, 27, 1.6, "#3A2940"),
		arc(292, 386, 98, 27, 1.6, "#3A2940"),
	),
	...bulbs.map(([x, y]) => ellipse(x, y, 16, 16, glow("#FFD98A", 0.6))),
	join(...bulbs.map(([x, y]) => ellipse(x, y, 3.6, 4.8, "#FFEBB5"))),
	box(-4, FLOOR - 14, 398, 16, "#D9A57F"),
	box(-4, FLOOR, 398, 180, down("#94604B", "#62403E")),
	faint(
		0.14,
		join(...[690, 720, 760, 812].map((y) => box(-4, y, 398, 1.6, "#2B1B24"))),
	),
	ellipse(195, 760, 186, 54, "#D9826F"),
	ring(195, 760, 168, 45, 4, "#F6D6AE"),
	ellipse(195, 760, 128, 31, "#E79C80"),
	...fireplace(),
	ellipse(97, 650, 190, 170, glow("#FFC27A", 0.42)),
	...armchair(),
	...sleepingCat(),
	ellipse(238, 780, 20, 5, "#E9D2B8"),
	ring(252, 766, 8, 7, 3, "#FFF6E6"),
	slab(225, 757, 25, 22, 2, "#FFF6E6", 9),
	faint(
		0.6,
		stroke(
			[
				[237, 753],
				[233, 745],
				[240, 737],
				[236, 728],
			],
			3.4,
			"#FFFFFF",
			1,
		),
	),
]);
