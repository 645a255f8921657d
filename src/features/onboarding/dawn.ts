import { ellipse, join } from "#/art/draw";
import {
	cloud,
	faint,
	land,
	landscape,
	roundTree,
	sky,
	spread,
	tuft,
} from "#/art/places/place";

/** Behind the title: a warm morning over soft hills that nobody lives in yet. */
export const dawn = landscape(({ down, glow }) => [
	sky(down("#F9CDB8", "#FBDCC6", "#FDEBD3", "#FFF6E2"), 640),
	ellipse(195, 430, 330, 330, glow("#FFFBEF", 1, 0.08)),
	ellipse(195, 470, 62, 62, "#FFFDF4"),
	faint(
		0.75,
		join(cloud(70, 150, 120, "#FFF8EE"), cloud(330, 96, 96, "#FFF8EE")),
	),
	faint(0.55, cloud(318, 262, 130, "#FFF8EE")),
	land(
		[
			[-30, 540],
			[70, 506],
			[200, 548],
			[320, 514],
			[420, 534],
		],
		down("#BFD8C9", "#D5E4D0"),
		700,
	),
	join(
		roundTree(44, 520, 26, 40, "#A9CBB8"),
		roundTree(68, 520, 34, 56, "#A9CBB8"),
		roundTree(330, 524, 30, 46, "#A9CBB8"),
	),
	land(
		[
			[-30, 592],
			[110, 596],
			[260, 560],
			[420, 582],
		],
		down("#A3CBB4", "#BBD9C0"),
		780,
	),
	land(
		[
			[-30, 640],
			[120, 622],
			[280, 652],
			[420, 630],
		],
		down("#9CCAAF", "#86B99F"),
	),
	faint(
		0.5,
		join(
			...spread(16, [6, 668, 384, 836], (x, y, size) =>
				tuft(x, y, size * 0.8, "#6FA68C"),
			),
		),
	),
	join(
		...spread(9, [16, 676, 380, 830], (x, y, size) =>
			ellipse(x, y, 3.6 * size, 3.6 * size, "#FFF4DC"),
		),
	),
]);

/** Behind the questions: the same morning, so pale that nothing distracts. */
export const paleMorning = landscape(({ down, glow }) => [
	sky(down("#FDEEE4", "#FBF3EE", "#F8F4F4")),
	ellipse(195, 120, 300, 210, glow("#FFFDF8", 1, 0.1)),
	land(
		[
			[-30, 716],
			[90, 696],
			[230, 732],
			[420, 700],
		],
		down("#F2ECE6", "#EDEAE2"),
	),
	land(
		[
			[-30, 776],
			[120, 788],
			[290, 760],
			[420, 782],
		],
		down("#E6E9DF", "#DDE6DB"),
	),
]);

/** Lets the last answers fade away under a button. */
export const mist = landscape(({ veil }) => [
	sky(veil("#E6E9DF", 0, 1), 340),
	land(
		[
			[-30, 340, 0],
			[420, 340, 0],
		],
		"#E6E9DF",
	),
]);
