import { ellipse, join, type Point } from "../draw";
import { gleams, mirror, pads, SHORE } from "./lake";
import { cloud, faint, land, landscape, sky } from "./place";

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
	ellipse(196, 176, 220, 170, glow("#FFFAF0", 1)),
	ellipse(196, 152, 30, 32, "#FFFEF8"),
	join(cloud(92, 84, 120, "#FFFFFF", 34), cloud(320, 66, 90, "#FFFFFF", 24)),
	land(
		[
			[-30, SHORE, 0],
			[420, SHORE, 0],
		],
		down("#F3E3EC", "#C9D6F1", "#A9C3E8", "#8FB0DB"),
	),
	...mirror(FAR, down("#9FA9DC", "#D7CFE9"), veil("#A3AFDF", 0.42, 0.2)),
	...mirror(NEAR, down("#7F9CCB", "#A9C0DE"), veil("#7F9CCB", 0.34, 0.2)),
	...mirror(OTHER, down("#7F9CCB", "#A9C0DE"), veil("#7F9CCB", 0.34, 0.2)),
	ellipse(196, 330, 60, 90, glow("#FFFFFF", 0.8)),
	faint(0.6, gleams("#FFFFFF")),
	pads("#7FB7B4"),
	join(
		ellipse(38, 460, 6, 8, "#FFD3DF"),
		ellipse(46, 461, 6, 7, "#FFD3DF", 40),
		ellipse(30, 461, 6, 7, "#FFD3DF", -40),
		ellipse(352, 654, 8, 11, "#FFD3DF"),
		ellipse(363, 656, 8, 10, "#FFD3DF", 40),
		ellipse(341, 656, 8, 10, "#FFD3DF", -40),
	),
]);
