import { blob, ellipse, join, stroke } from "../draw";
import { faint, land, landscape, sky, spread } from "./place";

const trunk = (x: number, y: number, w: number, fill: string) =>
	blob(
		[
			[x - w, y, 0],
			[x - w * 0.5, y - 60],
			[x - w * 0.42, -10, 0],
			[x + w * 0.42, -10, 0],
			[x + w * 0.5, y - 60],
			[x + w, y, 0],
		],
		fill,
	);

const fern = (x: number, y: number, s: number, side: 1 | -1) => {
	const leaf = (turn: number, length: number) => {
		const angle = (turn * Math.PI) / 180;
		return stroke(
			[
				[x, y],
				[
					x + side * Math.sin(angle) * length * 0.6,
					y - Math.cos(angle) * length * 0.7,
				],
				[
					x + side * Math.sin(angle) * length,
					y - Math.cos(angle) * length * 0.72,
				],
			],
			7 * s,
			"#5FA07F",
			1,
		);
	};
	return [
		leaf(10, 62 * s),
		leaf(36, 66 * s),
		leaf(62, 58 * s),
		leaf(-22, 46 * s),
	];
};

const cap = (x: number, y: number, s: number) =>
	blob(
		[
			[x - 10 * s, y - 9 * s, 0.4],
			[x - 6 * s, y - 17 * s],
			[x + 6 * s, y - 17 * s],
			[x + 10 * s, y - 9 * s, 0.4],
		],
		"#F4A98E",
	);
const stem = (x: number, y: number, s: number) =>
	blob(
		[
			[x - 3 * s, y, 0.5],
			[x - 2.4 * s, y - 10 * s, 0],
			[x + 2.4 * s, y - 10 * s, 0],
			[x + 3 * s, y, 0.5],
		],
		"#FBF0DC",
	);

/** Deep wood at mid-morning; the light finds its way down. */
export const somethingParkWilds = landscape(({ down, veil, glow }) => [
	sky(down("#7FC4A6", "#BFE6B9", "#F1F7CE", "#F1F7CE"), 300),
	ellipse(210, 170, 190, 190, glow("#FFFFE8", 1, 0.1)),
	join(
		...[30, 96, 150, 262, 318, 372].map((x, i) =>
			trunk(x, 262, 8 + (i % 3) * 2, down("#8FC8A6", "#A9D8B2")),
		),
	),
	land(
		[
			[-30, 246],
			[110, 254],
			[270, 240],
			[420, 252],
		],
		down("#9FD3A9", "#BFE4B8"),
		330,
	),
	join(
		trunk(8, 282, 26, down("#4F9177", "#6FAE8D")),
		trunk(72, 272, 15, down("#4F9177", "#6FAE8D")),
		trunk(346, 276, 18, down("#4F9177", "#6FAE8D")),
		trunk(392, 286, 26, down("#4F9177", "#6FAE8D")),
	),
	land(
		[
			[-30, 274],
			[120, 264],
			[280, 272],
			[420, 268],
		],
		down("#CDEBB9", "#AEDBAC", "#95CBA0"),
	),
	blob(
		[
			[-30, 400, 0],
			[70, 390],
			[150, 450],
			[120, 540],
			[-30, 580, 0],
		],
		down("#BEE4B1", "#9CD0A4"),
	),
	blob(
		[
			[420, 470, 0],
			[320, 480],
			[246, 570],
			[290, 670],
			[420, 700, 0],
		],
		down("#B1DDAB", "#8CC69B"),
	),
	land(
		[
			[-30, 690],
			[100, 664],
			[250, 740],
			[420, 720],
		],
		down("#A6D6A6", "#78B690"),
	),
	...(
		[
			[150, 60, 30, 150],
			[230, 50, 190, 330],
		] as const
	).map(([x, w, left, right]) =>
		blob(
			[
				[x, -10, 0],
				[x + w, -10, 0],
				[right, 560, 0],
				[left, 560, 0],
			],
			veil("#FFFFE0", 0.5, 0),
		),
	),
	join(
		blob(
			[
				[-30, -10, 0],
				[420, -10, 0],
				[420, 70, 0],
				[384, 104],
				[346, 70],
				[306, 82],
				[262, 34],
				[210, 46],
				[164, 28],
				[118, 68],
				[74, 66],
				[40, 112],
				[-30, 84, 0],
			],
			down("#3F8069", "#5E9F80"),
		),
	),
	faint(
		0.5,
		blob(
			[
				[-30, -10, 0],
				[420, -10, 0],
				[420, 36, 0],
				[350, 40],
				[290, 26],
				[220, 14],
				[140, 22],
				[76, 36],
				[20, 60],
				[-30, 44, 0],
			],
			"#2F6E5B",
		),
	),
	join(
		...fern(6, 620, 1.1, 1),
		...fern(388, 520, 0.9, -1),
		...fern(386, 800, 1.3, -1),
		...fern(2, 420, 0.7, 1),
	),
	join(...spread(7, [14, 352, 378, 790], stem)),
	join(...spread(7, [14, 352, 378, 790], cap)),
]);
