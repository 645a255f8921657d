/*
 * Paints a beach at dusk from the sky down to the leaves in the foreground. Sun, clouds and a far
 * hill come before the sea, then foam, two layers of sand, the palms and the hammock between them.
 * The hammock's ropes and cloth use fixed points near the trunks, so moving a palm means moving
 * those too. The far side of the cloth, the pillow and the near side are drawn in that order,
 * which makes the pillow lie inside. Leaves and blossoms at the lower edge come last and frame the
 * view.
 */
import {
	arc,
	bar,
	blob,
	box,
	ellipse,
	join,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { cloud, faint, land, landscape, sky, spread } from "../places/place";
import { leaf, sparkle } from "../plants/plant";

/**
 * Top of the sea. The sky runs 4 past it and the hill's feet 2, and the sea then covers both
 * overlaps. The sun moves with it, but the clouds, birds, hilltops and glints have fixed heights.
 */
const HORIZON = 580;

/**
 * Root at (x, y), tip at an offset of dx and dy. The upper edge is lifted by 22 and the lower by
 * only 2, so the leaf arches. Both lifts are fixed, which keeps short and long leaves about
 * equally thick. From (82, 504) with -76 and 20, the tip is at (6, 524) and the upper bend at
 * (37.9, 486).
 */
const frond = (x: number, y: number, dx: number, dy: number, fill: string) =>
	blob(
		[
			[x, y, 0.2],
			[x + dx * 0.58, y + dy * 0.2 - 22],
			[x + dx, y + dy, 0.1],
			[x + dx * 0.48, y + dy * 0.2 - 2],
		],
		fill,
	);

/**
 * `foot` and `top` are both heights in the picture, not lengths, and `top` has to be the smaller
 * number for the palm to stand upright.
 */
const palm = (x: number, foot: number, lean: number, top: number): Shape[] => {
	// The leaves and nuts hang from here, not from the foot: x 56 with a lean of 26 puts them
	// around 82.
	const crown = x + lean;
	// The ends are offsets from the crown, so one set of numbers serves palms of any place and
	// lean.
	const fronds = (fill: string, ends: readonly (readonly [number, number])[]) =>
		solid(...ends.map(([dx, dy]) => frond(crown, top, dx, dy, fill)));
	// The trunk first bends slightly against its lean and then with it: for the left palm x goes
	// 56, 53.4, 63.8, 82. Dark leaves, nuts and bright leaves follow in that order, so the nuts
	// sit between the two layers and the trunk's end is covered.
	return [
		faint(0.16, ellipse(x, foot, 26, 6, "#7A4A44")),
		stroke(
			[
				[x, foot],
				[x - lean * 0.1, foot - (foot - top) * 0.35],
				[x + lean * 0.3, foot - (foot - top) * 0.72],
				[crown, top],
			],
			18,
			"#9A6650",
			9,
		),
		fronds("#2A7C74", [
			[-58, -22],
			[58, -26],
			[-44, 52],
			[46, 54],
		]),
		join(
			ellipse(crown - 7, top + 9, 7, 7, "#6B4135"),
			ellipse(crown + 8, top + 10, 7, 7, "#6B4135"),
		),
		fronds("#3FA08A", [
			[-76, 20],
			[76, 18],
			[-28, -46],
			[30, -48],
		]),
	];
};

/**
 * Five petals 72 degrees apart, all turned by 14 so that none points straight along an axis. Width
 * and centre follow the size: 17 gives petals 15.3 wide and a centre of radius 3.4.
 */
const hibiscus = (x: number, y: number, size: number): Shape[] => [
	solid(
		...[0, 72, 144, 216, 288].map((turn) =>
			leaf(x, y, size, size * 0.9, turn + 14, "#F0788A"),
		),
	),
	ellipse(x, y, size * 0.2, size * 0.2, "#FFE08A"),
];

/** An evening on an island with one hammock, and no boat in sight. */
export const tropical = landscape(({ down, glow, veil }) => [
	sky(down("#2F5E96", "#4C8DB8", "#9CC3CC", "#F8CDB0", "#FFE2A8"), HORIZON + 4),
	faint(
		0.7,
		join(
			...spread(12, [10, 50, 380, 220], (x, y, _, i) =>
				sparkle(x, y, 2 + (i % 3), "#FFFFFF"),
			),
		),
	),
	ellipse(195, HORIZON - 14, 190, 160, glow("#FFF2C4", 0.95, 0.1)),
	ellipse(195, HORIZON - 10, 42, 42, "#FFF8DE"),
	cloud(40, 400, 170, veil("#FFFFFF", 0.7, 0.1), 44),
	cloud(350, 340, 150, veil("#FFFFFF", 0.55, 0.05), 38),
	cloud(250, 530, 110, veil("#FFF3E2", 0.8, 0.2), 20),
	join(
		arc(190, 462, 6, -4, 1.6, "#6B7FA3"),
		arc(202, 462, 6, -4, 1.6, "#6B7FA3"),
		arc(216, 480, 4, -3, 1.3, "#6B7FA3"),
		arc(224, 480, 4, -3, 1.3, "#6B7FA3"),
	),
	blob(
		[
			[-20, HORIZON + 2, 0],
			[14, 552],
			[50, 560],
			[104, HORIZON + 2, 0],
		],
		"#9DB5BF",
	),
	box(-4, HORIZON, 398, 160, down("#5FB0C0", "#56C8C2", "#B6EDD6")),
	faint(
		0.8,
		join(
			...[
				[586, 44],
				[595, 32],
				[606, 50],
				[619, 28],
				[634, 40],
				[650, 20],
			].map(([y = 0, half = 0], i) =>
				ellipse(195 + (i % 2) * 10 - 5, y, half, 1.8, "#FFF6D6"),
			),
		),
	),
	faint(
		0.35,
		join(
			...spread(9, [0, 596, 390, 668], (x, y) =>
				ellipse(x, y, 24, 1.2, "#FFFFFF"),
			),
		),
	),
	faint(
		0.85,
		land(
			[
				[-30, 708],
				[40, 688],
				[110, 684],
				[190, 670],
				[280, 680],
				[350, 680],
				[420, 704],
			],
			"#FFFFFF",
		),
	),
	land(
		[
			[-30, 718],
			[70, 696],
			[195, 682],
			[320, 690],
			[420, 714],
		],
		"#EBCB9C",
	),
	land(
		[
			[-30, 728],
			[70, 706],
			[195, 692],
			[320, 700],
			[420, 724],
		],
		down("#FCE7BA", "#F1C896"),
	),
	join(
		...spread(22, [10, 730, 380, 836], (x, y, size) =>
			ellipse(x, y, 2.4 * size, 1.2 * size, "#DFB283"),
		),
	),
	faint(0.14, ellipse(196, 752, 92, 9, "#7A4A44")),
	...palm(56, 742, 26, 504),
	...palm(338, 746, -22, 530),
	join(
		bar([56, 650], [98, 678], 2.4, "#FFF6E6"),
		bar([338, 652], [294, 678], 2.4, "#FFF6E6"),
	),
	blob(
		[
			[94, 675, 0],
			[196, 690],
			[298, 675, 0],
			[250, 712],
			[196, 720],
			[142, 712],
		],
		"#C9565F",
	),
	ellipse(140, 692, 22, 11, "#FFF6E6", 22),
	blob(
		[
			[94, 675, 0],
			[146, 700],
			[196, 706],
			[246, 700],
			[298, 675, 0],
			[256, 718],
			[196, 732],
			[136, 718],
		],
		"#F08578",
	),
	stroke(
		[
			[104, 683],
			[142, 709],
			[196, 719],
			[250, 709],
			[288, 683],
		],
		3.6,
		"#FFE9C4",
	),
	solid(
		...[0, 72, 144, 216, 288].map((turn) =>
			leaf(236, 782, 13, 8, turn + 10, "#F3985F"),
		),
	),
	solid(
		...[-14, 18, 48, 76].map((turn) => leaf(-2, 850, 96, 36, turn, "#2A7C74")),
		...[8, -24, -56].map((turn) => leaf(392, 852, 86, 34, turn, "#2A7C74")),
	),
	solid(
		...[4, 36, 66].map((turn) => leaf(0, 852, 66, 26, turn, "#3FA08A")),
		...[-8, -42, -74].map((turn) => leaf(392, 852, 60, 24, turn, "#3FA08A")),
	),
	...hibiscus(40, 812, 17),
	...hibiscus(358, 822, 14),
]);
