/*
 * Paints a morning lake by giving three mountain outlines to mirror, which adds a fading,
 * flattened reflection below each. Heights are written against SHORE at y 250, and across then
 * lifts the whole far side by 58. The bank is added last and unshifted, covering the lower end of
 * the water.
 */
import { ellipse, join, type Point } from "../draw";
import { across, bank, gleams, mirror, pads, SHORE } from "./lake";
import { cloud, faint, land, landscape, sky } from "./place";

/**
 * The peak at y 112 is reflected to 250 + 138 * 0.72 = 349.36. Points on SHORE reflect onto
 * themselves, so the outline must start and end there to meet its image.
 */
const FAR: Point[] = [
	[-30, SHORE, 0],
	[-30, 176],
	[60, 130],
	[140, 206],
	[214, 168],
	[300, 112],
	[380, 176],
	[420, 168],
	[420, SHORE, 0],
];
const NEAR: Point[] = [
	[-30, SHORE, 0],
	[-30, 206],
	[40, 198],
	[120, 238],
	[190, SHORE, 0],
];
/**
 * Starts at x 250 where the near left shore stops at 190, which leaves open water below the sun.
 */
const OTHER: Point[] = [
	[250, SHORE, 0],
	[320, 232],
	[384, 200],
	[420, 202],
	[420, SHORE, 0],
];

/** A lake so clear that the morning looks twice. */
export const lakeLucid = landscape(({ down, veil, glow }) => [
	sky(down("#8FB4E6", "#C4CDF0", "#F6DCE6", "#FFEFE0"), SHORE + 2),
	...across(
		ellipse(196, 176, 220, 170, glow("#FFFAF0", 1)),
		ellipse(196, 152, 30, 32, "#FFFEF8"),
		join(cloud(92, 104, 120, "#FFFFFF", 34), cloud(320, 92, 90, "#FFFFFF", 24)),
		land(
			[
				[-30, SHORE, 0],
				[420, SHORE, 0],
			],
			down("#F3E3EC", "#BFD0F0", "#8FB4E2"),
			SHORE + 110,
		),
		...mirror(FAR, down("#9FA9DC", "#D7CFE9"), veil("#A3AFDF", 0.42, 0.2)),
		...mirror(NEAR, down("#7F9CCB", "#A9C0DE"), veil("#7F9CCB", 0.34, 0.2)),
		...mirror(OTHER, down("#7F9CCB", "#A9C0DE"), veil("#7F9CCB", 0.34, 0.2)),
		ellipse(196, 290, 54, 46, glow("#FFFFFF", 0.9)),
		faint(0.7, gleams("#FFFFFF")),
		pads("#6FAFA6"),
		join(
			ellipse(40, 294, 3, 4.4, "#FFD3DF"),
			ellipse(44, 295, 3, 4, "#FFD3DF", 40),
			ellipse(36, 295, 3, 4, "#FFD3DF", -40),
			ellipse(344, 300, 3, 4.4, "#FFD3DF"),
			ellipse(348, 301, 3, 4, "#FFD3DF", 40),
			ellipse(340, 301, 3, 4, "#FFD3DF", -40),
		),
	),
	...bank({
		ground: down("#CBE3CC", "#A5CFBB", "#84B8AE", "#6BA0A2"),
		edge: "#F4EEDD",
		grass: "#86BBA9",
		flowers: "#FFF6F2",
		reeds: "#5E9A93",
	}),
]);
