/*
 * Paints a dim room with one lit chair, working from the wall to the dust in the air. Fern and
 * side table come before the cone of light, which therefore veils them, while the chair comes
 * after it and keeps its full colours. The cone's foot runs from x 34 to 356, exactly the width of
 * the rug, 195 ± 161, so both have to change together. The floor lines spread from steps of 58 at
 * the wall to 104 at the front, which gives the floor its depth.
 */
import {
	bar,
	blob,
	box,
	ellipse,
	join,
	ring,
	type Shape,
	solid,
	twin,
} from "../draw";
import { faint, landscape, sky, spread } from "../places/place";
import { leaf } from "../plants/plant";
import { slab } from "./slab";

/**
 * Foot of the wall. The wall is painted 4 beyond it, so the floor overlaps it without a gap.
 */
const FLOOR = 660;
/**
 * Axis of the chair, the light and the rug. Some chair parts have plain numbers that are symmetric
 * about 195, such as the seat from 130 to 260, so changing this alone would pull the chair apart.
 */
const MIDDLE = 195;
/**
 * The darkest tone goes to legs and rungs further back, the lightest to the faces that catch the
 * light.
 */
const [WOOD, LIT, SHADE] = ["#B9805A", "#DDA878", "#8A5A44"];

/**
 * Built from the back legs forward to the cushion, so that the seat hides the lower ends of the
 * backrest. The front legs reach y 752 and the back ones 728, which makes them look nearer. The
 * slats fan out towards the top: the one at x 174 starts at 171.48, and the middle one stays
 * upright.
 */
const chair = (): Shape[] => [
	faint(0.24, ellipse(MIDDLE, 742, 82, 17, "#2A2745")),
	twin(bar([156, 650], [152, 728], 9, SHADE, 7), MIDDLE),
	box(154, 694, 82, 5, SHADE),
	join(
		...[174, 195, 216].map((x) =>
			bar([x + (x - MIDDLE) * 0.12, 524], [x, 640], 7, WOOD),
		),
	),
	twin(bar([146, 516], [154, 644], 11, WOOD), MIDDLE),
	blob(
		[
			[136, 512, 0.4],
			[MIDDLE, 498],
			[254, 512, 0.4],
			[252, 538, 0.4],
			[MIDDLE, 528],
			[138, 538, 0.4],
		],
		LIT,
	),
	faint(0.6, ellipse(178, 509, 22, 2.6, "#FBDDB0", -6)),
	box(140, 708, 110, 6, WOOD),
	twin(bar([143, 660], [135, 752], 13, WOOD, 9), MIDDLE),
	slab(130, 650, 130, 17, 6, WOOD),
	blob(
		[
			[148, 630, 0.2],
			[242, 630, 0.2],
			[260, 655, 0.2],
			[130, 655, 0.2],
		],
		LIT,
	),
	blob(
		[
			[154, 626],
			[MIDDLE, 621],
			[236, 626],
			[248, 646],
			[MIDDLE, 652],
			[142, 646],
		],
		"#7FA9A6",
	),
	ellipse(MIDDLE, 632, 40, 8, "#9CC4BC"),
];

/**
 * Leaves shrink as they lean: a turn of 16 gives a length of 82.4, a turn of -40 only 68. They
 * start at y 662 and 664, below the pot's rim at 654, so the pot has to be drawn after them.
 */
const fern = (): Shape[] => [
	faint(0.22, ellipse(44, 702, 34, 7, "#2A2745")),
	solid(
		...[-40, -12, 16, 42].map((turn) =>
			leaf(44, 662, 92 - Math.abs(turn) * 0.6, 26, turn, "#4C7F7C"),
		),
	),
	solid(
		...[-62, -26, 2, 30, 64].map((turn) =>
			leaf(44, 664, 58, 20, turn, "#6BA191"),
		),
	),
	slab(22, 658, 44, 44, 3, "#B7A6BE", 16),
	slab(18, 654, 52, 10, 4, "#D3C3D2"),
];

/**
 * The tissue reaches down to y 636 and the box starts at 632, so drawing the box second makes the
 * tissue come out of it.
 */
const sideTable = (): Shape[] => [
	faint(0.22, ellipse(334, 716, 36, 7, "#2A2745")),
	join(
		bar([322, 660], [312, 716], 6, SHADE, 4),
		bar([346, 660], [356, 716], 6, SHADE, 4),
	),
	slab(300, 654, 68, 9, 4, WOOD),
	// Tissues, in case.
	blob(
		[
			[324, 636, 0.3],
			[320, 616, 0.2],
			[333, 621],
			[346, 612, 0.2],
			[343, 636, 0.3],
		],
		"#FFFFFF",
	),
	slab(312, 632, 44, 22, 4, "#A7AEE8"),
	join(...[322, 334, 346].map((x) => ellipse(x, 644, 2.4, 2.4, "#E6E8FF"))),
];

/** A quiet room, and a chair in the light for whoever needs to hear it. */
export const emptyChair = landscape(({ down, glow, veil }) => [
	sky(down("#333A5C", "#4A5278", "#727397"), FLOOR + 4),
	faint(
		0.07,
		join(
			...[-62, 44, 150, 256, 362].map((x) =>
				slab(x, 560, 90, 74, 6, "#FFFFFF"),
			),
		),
	),
	faint(0.14, box(-4, 540, 398, 6, "#FFFFFF")),
	box(-4, FLOOR - 12, 398, 14, "#8C89A8"),
	box(-4, FLOOR, 398, 190, down("#6D6078", "#463F5C")),
	faint(
		0.14,
		join(
			...[-3, -2, -1, 0, 1, 2, 3].map((i) =>
				bar(
					[MIDDLE + i * 58, FLOOR],
					[MIDDLE + i * 104, 850],
					1.4,
					"#1F1A2E",
					2.4,
				),
			),
		),
	),
	...fern(),
	...sideTable(),
	faint(
		0.7,
		blob(
			[
				[170, 70, 0],
				[220, 70, 0],
				[356, 746, 0],
				[34, 746, 0],
			],
			veil("#FFEFC9", 0, 0.26),
		),
	),
	ellipse(MIDDLE, 590, 170, 200, glow("#FFE9BD", 0.42)),
	ellipse(MIDDLE, 750, 161, 40, "#D9BFA6"),
	ring(MIDDLE, 750, 146, 33, 3, "#BC9C8E"),
	ellipse(MIDDLE, 748, 130, 30, glow("#FFF3D6", 0.9, 0.3)),
	...chair(),
	faint(
		0.55,
		join(
			...spread(26, [100, 330, 292, 680], (x, y, _, i) =>
				ellipse(x, y, 0.9 + (i % 3) * 0.5, 0.9 + (i % 3) * 0.5, "#FFF6DE"),
			),
		),
	),
]);
