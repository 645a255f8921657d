/*
 * Paints the lake at night with a glowing oval door between two mountains. Stars go straight onto
 * the sky, and the water painted later hides the lowest ones. Mountains, door and water pass
 * through across, which lifts them by 58; the bank, the last glow and the sparks come afterwards
 * at their written heights.
 */
import { ellipse, join, type Point, ring } from "../draw";
import { across, bank, gleams, mirror, SHORE } from "./lake";
import { faint, land, landscape, sky, spread } from "./place";

/**
 * Ends at x 176 while the right side begins at 216, so the gap is centred on the door at x 196.
 */
const LEFT: Point[] = [
	[-30, SHORE, 0],
	[-30, 150],
	[30, 120],
	[92, 196],
	[150, 232],
	[176, SHORE, 0],
];
const RIGHT: Point[] = [
	[216, SHORE, 0],
	[260, 214],
	[316, 140],
	[376, 108],
	[420, 160],
	[420, SHORE, 0],
];
/**
 * The middle of the door before across lifts it, so it appears at y 100. Its outer oval ends at y
 * 238, 12 above the shore.
 */
const [X, Y] = [196, 158];

/** At night the lake opens a door, and leaves it open. */
export const lakeLucidPortal = landscape(({ down, veil, glow }) => [
	sky(down("#2E2A62", "#584D9C", "#9A82C9", "#D9B4DD"), SHORE + 2),
	join(
		...spread(30, [4, 8, 386, 210], (x, y, _, i) =>
			ellipse(x, y, 0.9 + (i % 3) * 0.5, 1 + (i % 3) * 0.5, "#EFE6FF"),
		),
	),
	...across(
		land(
			[
				[-30, SHORE, 0],
				[420, SHORE, 0],
			],
			down("#D7B9E6", "#A99BDC", "#7F7AC6"),
			SHORE + 110,
		),
		ellipse(X, Y, 190, 190, glow("#9FF0F0", 0.75, 0.1)),
		...mirror(LEFT, down("#4B4590", "#8377BC"), veil("#5E56A4", 0.5, 0.25)),
		...mirror(RIGHT, down("#4B4590", "#8377BC"), veil("#5E56A4", 0.5, 0.25)),
		ellipse(X, Y, 62, 80, "#8FE9EC"),
		ellipse(X, Y, 53, 70, down("#6C6BD0", "#9C8AE6", "#F3C3EA")),
		ring(X, Y + 6, 40, 54, 4, "#C9F6F2", 8),
		ring(X, Y + 10, 26, 36, 4, "#E6FBF4", 16),
		ellipse(X, Y + 14, 10, 16, "#FFFFFF"),
		ellipse(X, 290, 70, 60, glow("#C9FBF4", 1)),
		faint(0.5, gleams("#E9F6FF")),
	),
	...bank({
		ground: down("#9C90D6", "#7F78C4", "#6963AC", "#565197"),
		edge: "#CFC4F2",
		grass: "#645DA9",
		flowers: "#A9F2EC",
		reeds: "#4F4996",
	}),
	ellipse(X, 300, 120, 50, glow("#C9FBF4", 0.35)),
	join(
		...spread(9, [120, 284, 280, 440], (x, y) =>
			ellipse(x, y, 2, 2.4, "#FFFFFF"),
		),
	),
]);
