/*
 * Draws the pictures for self-care: batteries by charge, moons by quality of sleep, a thumb up and
 * down, and a first-aid case. Small builders hold what the pictures of a set share, and each
 * picture adds its own marks on top. The two lists are scales, so their order carries meaning. All
 * is built once, when the module loads, and then shared.
 */
import {
	type Drawing,
	disc,
	drop,
	fill,
	group,
	heart,
	line,
	sparkle,
} from "./marks";

const INK = "#3E3E60";

/**
 * A rectangle with rounded corners, from its top left corner and clockwise. `r` may be at most
 * half the shorter side, or the straight parts turn negative and the outline crosses itself; the
 * red sliver, 6 wide with r 3, is right at that limit.
 */
const slab = (
	colour: string,
	x: number,
	y: number,
	w: number,
	h: number,
	r: number,
) =>
	fill(
		colour,
		`M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}Z`,
	);

/**
 * Bars are 14.6 wide and 16.8 apart, so four run from 13.5 to 78.5 and leave 4.5 of the screen
 * free at both ends; a fifth would cover the case. `more` comes last, to lie over the bars.
 */
const battery = (bars: number, colour: string, ...more: Drawing): Drawing => [
	slab("#56567E", 84, 39, 13, 22, 5),
	slab("#56567E", 3, 22, 86, 56, 14),
	slab("#F7F3EE", 9, 28, 74, 44, 9),
	...Array.from({ length: bars }, (_, i) => [
		slab(colour, 13.5 + i * 16.8, 32.5, 14.6, 35, 5),
		fill("#FFFFFF", `M${17 + i * 16.8} 37h3v12h-3Z`, 0.45),
	]).flat(),
	...more,
];

/** From empty to full. */
export const batteries: readonly Drawing[] = [
	battery(0, "", slab("#EF7B77", 13.5, 32.5, 6, 35, 3)),
	battery(1, "#F39B69"),
	battery(2, "#F5C64F"),
	battery(3, "#8FCF7A"),
	battery(
		4,
		"#2FAE8C",
		fill("#FFE27A", "M56 10 30 55H44L38 90 66 43H51Z"),
		fill("#F3BF3D", "M56 10 51 43H66L38 90 50 49H44Z"),
	),
];

/**
 * The lit disc sits up and left of the shaded one, which leaves a dark crescent at the lower
 * right. The faces are placed by hand around x 45.5, so they must move with it.
 */
const moon = (colour: string, shade: string): Drawing => [
	disc(shade, 47, 55, 40),
	disc(colour, 45, 52, 37.5, 37),
	disc(shade, 33, 26, 5, 3.5),
	disc(shade, 68, 76, 3.5, 2.5),
];
const snore = (x: number, y: number, size: number) =>
	line("#6670C2", size * 0.3, `M${x} ${y}h${size}l${-size} ${size}h${size}`);
const cheeks = [disc("#F6A09A", 21, 64, 6, 4), disc("#F6A09A", 70, 64, 6, 4)];

/** The moon after a night without sleep, up to the best of nights. */
export const sleeps: readonly Drawing[] = [
	[
		...moon("#C4C6E4", "#A3A6CF"),
		...[31, 60].flatMap((x) => [
			disc("#8A8CBC", x, 55, 13),
			disc("#FFFFFF", x, 50, 12),
			disc(INK, x, 50, 3),
		]),
		line(INK, 3.5, "M35 77l5-3 5 3 5-3 5 3"),
	],
	[
		...moon("#CFD8EC", "#AEBAD9"),
		...[31, 60].flatMap((x) => [
			disc("#A3A9D2", x, 57, 11, 9),
			fill("#FFFFFF", `M${x - 11} 50a11 11 0 0 0 22 0Z`),
			fill(INK, `M${x - 4.5} 50a4.5 5 0 0 0 9 0Z`),
			line(INK, 3.5, `M${x - 11} 50h22`),
		]),
		line(INK, 3.5, "M38 77q7-5 14 0"),
	],
	[
		...moon("#EFE8CF", "#D8CDA8"),
		line(INK, 4, "M22 52q9 7 18 0M39 73l13-2"),
		disc("#FFFFFF", 60, 51, 10),
		disc(INK, 62, 52, 4.5),
		drop("#8FD3EF", 84, 24, 10),
	],
	[
		...moon("#FCE7A4", "#EFCD74"),
		line(INK, 4, "M22 52q9 8 18 0M51 52q9 8 18 0M40 70q5 4 11 0"),
		snore(79, 8, 14),
	],
	[
		...moon("#FFDE82", "#F3BC4D"),
		...cheeks,
		line(INK, 4, "M22 52q9 9 18 0M51 52q9 9 18 0M36 68q9 10 19 0"),
		fill(
			"#8D97E4",
			"M10 38C10 14 34 2 56 7 72 10 84 20 90 36 82 30 76 28 71 29Z",
		),
		line("#FFFFFF", 8, "M11 39Q38 22 72 30"),
		disc("#FFFFFF", 90, 39, 7),
		disc("#DCE0F8", 92, 41, 4),
		sparkle("#FFD45E", 90, 84, 9),
	],
];

const thumb = (cuff: string, cuffShade: string): Drawing => [
	fill(
		"#F7C05A",
		"M28 48C38 42 44 30 45 15 46 5 62 6 63 20 63 28 61 34 59 40H83C94 40 95 52 87 55 94 58 92 68 84 69 89 73 87 81 79 82 82 87 78 92 72 92H48C40 92 35 88 28 87Z",
	),
	fill(
		"#E8A23A",
		"M28 79C38 80 42 85 52 85H80C80 89 77 92 72 92H48C40 92 35 88 28 87Z",
	),
	line("#D98E2B", 3, "M85 55H70M82 69H68M77 82H66"),
	line("#FFE2A6", 4, "M52 17Q52 28 47 37"),
	slab(cuffShade, 7, 43, 24, 50, 7),
	slab(cuff, 7, 43, 24, 44, 7),
	disc("#FFFFFF", 19, 76, 3.5),
];

export const thumbsUp = thumb("#42D8B4", "#23A387");
/**
 * Mirrored top to bottom, y becoming 100 - y, and not turned, so the cuff stays on the left.
 */
export const thumbsDown: Drawing = [
	group("translate(0 100) scale(1 -1)", ...thumb("#8D97E4", "#6670C2")),
];

/** A first-aid case with a heart for its cross. */
export const selfCareCase: Drawing = [
	line("#23A387", 7, "M35 28V21Q35 14 42 14H58Q65 14 65 21V28"),
	slab("#23A387", 6, 26, 88, 64, 16),
	slab("#42D8B4", 6, 26, 88, 57, 16),
	line("#A9F3DB", 4, "M15 46V43Q15 35 23 35"),
	disc("#FFFFFF", 50, 55, 22),
	heart("#EF7B77", 50, 56.5, 15),
];
