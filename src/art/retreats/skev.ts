/*
 * Paints a small face at the centre of a turning whirl, above still water and between two banks.
 * Three sets of spiral arms lie over one another, from broad and faint to thin and bright, and the
 * head covers their inner ends. Crystals come before the nearer bank, which hides their feet. The
 * lights at the end skip spots less than 84 from the centre, enough for the head's 68 and a halo
 * of 15, so fewer than nine may appear.
 */
import {
	arc,
	blob,
	box,
	ellipse,
	join,
	type Point,
	ring,
	type Shape,
	stroke,
	twin,
} from "../draw";
import { faint, land, landscape, sky, spread } from "../places/place";
import { sparkle } from "../plants/plant";

/**
 * Centre of the whirl and the face, and the point that the floating lights keep away from.
 */
const [X, Y] = [195, 590];

/** One arm of the whirl, from its middle outwards. */
const arm = (start: number, reach: number, width: number, fill: string) =>
	stroke(
		Array.from({ length: 22 }, (_, i): Point => {
			// Angles are in radians. The 21 steps of 0.24 add up to 5.04, about four fifths of a
			// full turn.
			const angle = start + i * 0.24;
			// The power holds the arm close at first and lets it swing out later. With a reach of
			// 120 it starts at 56, has come to about 100 at i = 10 and ends at 176. The start lies
			// inside the head, so no blunt end shows.
			const radius = 56 + reach * (i / 21) ** 1.35;
			return [X + Math.cos(angle) * radius, Y + Math.sin(angle) * radius * 0.9];
		}),
		width,
		fill,
		1,
	);

/**
 * Three arms a third of a circle apart. They stay separate shapes so that the caller can fade each
 * one.
 */
const arms = (turn: number, reach: number, width: number, fill: string) =>
	[0, 1, 2].map((i) => arm(turn + (i * 2 * Math.PI) / 3, reach, width, fill));

/**
 * Stands on (x, y) and rises by `height`, with the tip moved sideways by `lean`. For 30, 790, 62,
 * -8 the tip is at (22, 728), and the widest part runs from x 11.6 to 36.4.
 */
const crystal = (
	x: number,
	y: number,
	height: number,
	lean: number,
): Shape[] => {
	const half = height * 0.2;
	const tip: Point = [x + lean, y - height, 0];
	// One facet, left for -1 and right for 1. Both use the same tip and the same foot point, so
	// they meet along a ridge without a gap.
	const side = (way: number, fill: string) =>
		blob(
			[
				tip,
				[x + lean * 0.75 + way * half, y - height * 0.72, 0],
				[x + way * half * 0.7, y, 0],
				[x, y, 0],
			],
			fill,
		);
	// The lighter facet is on the left, which makes the light seem to come from there.
	return [side(-1, "#8FF0D6"), side(1, "#35B79C")];
};

/** What is said drifts in, turns slowly, and is kept by no one. */
export const skev = landscape(({ down, glow }) => [
	sky(down("#17173A", "#24244C", "#38357A", "#5A4C9A")),
	ellipse(40, 200, 220, 190, glow("#6A4FB0", 0.35)),
	ellipse(380, 380, 190, 170, glow("#2F9C9C", 0.25)),
	faint(
		0.6,
		join(
			...spread(70, [0, 10, 390, 740], (x, y, _, i) =>
				ellipse(x, y, 0.7 + (i % 3) * 0.4, 0.7 + (i % 3) * 0.4, "#DCDCFF"),
			),
		),
	),
	join(
		...spread(11, [10, 60, 380, 700], (x, y, _, i) =>
			sparkle(x, y, 3 + (i % 3) * 1.5, "#CACBF5"),
		),
	),
	ellipse(X, Y, 250, 240, glow("#9A8FEA", 0.75, 0.1)),
	...arms(1, 190, 46, "#8F8FD0").map((it) => faint(0.22, it)),
	...arms(0, 120, 30, "#B9B4F5").map((it) => faint(0.45, it)),
	...arms(0.7, 84, 9, "#EDEDFF").map((it) => faint(0.8, it)),
	ellipse(X, Y, 104, 100, glow("#EDEDFF", 0.9, 0.55)),
	ellipse(X, Y, 68, 66, down("#34346A", "#1D1D42")),
	faint(0.5, ellipse(X - 28, Y - 42, 18, 7, "#6464A6", -32)),
	twin(arc(X - 25, Y, 13, 9, 5, "#FFFFFF"), X),
	twin(ellipse(X - 41, Y + 21, 9, 5, "#5B5199"), X),
	arc(X, Y + 25, 6, 3.5, 3, "#CACBE1"),
	land(
		[
			[-30, 712],
			[50, 722],
			[140, 752],
			[260, 750],
			[340, 716],
			[420, 704],
		],
		"#37336F",
	),
	box(-4, 750, 398, 100, down("#6E66B8", "#2B2B5C")),
	ellipse(X, 772, 130, 22, glow("#DCD8FF", 0.7)),
	faint(
		0.4,
		join(
			ring(X, 778, 52, 7, 1.4, "#EDEDFF"),
			ring(X, 781, 96, 15, 1.2, "#EDEDFF"),
			ring(X, 785, 146, 25, 1, "#EDEDFF"),
		),
	),
	...crystal(30, 790, 62, -8),
	...crystal(54, 796, 40, 9),
	...crystal(362, 792, 52, 7),
	...crystal(341, 800, 30, -8),
	land(
		[
			[-30, 776],
			[50, 786],
			[130, 826],
			[260, 830],
			[340, 792],
			[420, 778],
		],
		"#1D1D42",
	),
	...spread(9, [24, 440, 366, 740], (x, y, _, i) =>
		Math.hypot(x - X, y - Y) < 84
			? []
			: [
					ellipse(x, y, 15, 15, glow("#42D8B4", 0.6)),
					ellipse(x, y, 2.4 + (i % 2), 2.4 + (i % 2), "#B9FBE8"),
				],
	).flat(),
]);
