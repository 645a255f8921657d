import { ellipse, join } from "./draw";
import { cloud, faint, landscape, sky, spread } from "./places/place";
import { sparkle } from "./plants/plant";

/** A pale morning sky, quiet enough to lie behind pages of writing. */
export const cloudPage = landscape(({ down, veil, glow }) => [
	sky(down("#C5DDF3", "#DEDFF6", "#F6E3EA", "#FCEBDD")),
	ellipse(330, 70, 190, 190, glow("#FFF8E4", 0.9, 0.1)),
	faint(
		0.7,
		join(
			...spread(14, [10, 20, 380, 700], (x, y, _, i) =>
				sparkle(x, y, 3 + (i % 3), "#FFFFFF"),
			),
		),
	),
	faint(
		0.45,
		join(
			cloud(120, 52, 120, "#FFFFFF"),
			cloud(250, 300, 170, "#FFFFFF"),
			cloud(140, 560, 190, "#FFFFFF"),
		),
	),
	cloud(28, 150, 190, veil("#FFFFFF", 0.95, 0.55)),
	cloud(366, 196, 170, veil("#FFFFFF", 0.95, 0.5)),
	cloud(10, 420, 200, veil("#FFFFFF", 0.8, 0.35)),
	cloud(390, 520, 220, veil("#FFFFFF", 0.8, 0.35)),
	cloud(300, 810, 380, veil("#FFFFFF", 0.7, 0.1), 130),
	cloud(50, 850, 360, veil("#FFFFFF", 0.9, 0.5), 130),
	cloud(310, 880, 340, "#FFFFFF", 100),
]);
