import { bar, blob, ellipse, join } from "../draw";
import { faint, land, landscape, sky, spread } from "./place";

const tiers = (x: number, y: number, w: number, h: number, fill: string) =>
	join(
		...[0, 0.27, 0.54].map((up, i) => {
			const [half, base] = [w * (0.5 - i * 0.11), y - h * up];
			return blob(
				[
					[x, base - h * 0.46, 0.2],
					[x + half * 0.5, base - h * 0.16],
					[x + half, base, 0.3],
					[x, base + h * 0.03],
					[x - half, base, 0.3],
					[x - half * 0.5, base - h * 0.16],
				],
				fill,
			);
		}),
	);
const FIRS = [
	[20, 272, 74, 150],
	[70, 264, 44, 84],
	[330, 264, 50, 96],
	[378, 274, 76, 160],
] as const;
const LAMPS = [
	[118, 300, 92],
	[286, 352, 112],
	[30, 560, 170],
] as const;

/** Winter dusk in the park; somebody has lit the lamps already. */
export const somethingParkSouthIII = landscape(({ down, glow }) => [
	sky(down("#46568F", "#8389BF", "#CDB9D8", "#F5D3D0"), 300),
	land(
		[
			[-30, 206],
			[110, 184],
			[250, 220],
			[420, 196],
		],
		down("#A5A9D6", "#D6CFE6"),
		330,
	),
	land(
		[
			[-30, 246],
			[120, 240],
			[270, 252],
			[420, 238],
		],
		down("#BFC3E6", "#E2DFF0"),
		330,
	),
	join(
		...FIRS.map(([x, y, w, h]) =>
			tiers(x, y, w, h, down("#56699F", "#7A8ABB")),
		),
	),
	join(
		...FIRS.map(([x, y, w, h]) =>
			tiers(x - w * 0.03, y - h * 0.1, w * 0.62, h * 0.9, "#DDE3F4"),
		),
	),
	land(
		[
			[-30, 270],
			[120, 262],
			[280, 274],
			[420, 266],
		],
		down("#F3F1FA", "#D9DCF0", "#C3CAE6"),
	),
	blob(
		[
			[420, 400, 0],
			[320, 400],
			[200, 460],
			[90, 452],
			[-30, 420, 0],
			[-30, 850, 0],
			[420, 850, 0],
		],
		down("#EFEFF9", "#CDD3EB", "#B9C1E0"),
	),
	blob(
		[
			[-30, 600, 0],
			[80, 610],
			[220, 680],
			[330, 670],
			[420, 640, 0],
			[420, 850, 0],
			[-30, 850, 0],
		],
		down("#E4E7F5", "#B9C2E1", "#A6B0D6"),
	),
	...LAMPS.map(([x, y, h]) =>
		ellipse(x, y + 2, h * 0.7, h * 0.2, glow("#FFE3A6", 0.95)),
	),
	join(
		...LAMPS.map(([x, y, h]) => bar([x, y], [x, y - h], h * 0.045, "#46568F")),
	),
	...LAMPS.map(([x, y, h]) =>
		ellipse(x, y - h * 1.08, h * 0.5, h * 0.54, glow("#FFE9B4", 0.9, 0.06)),
	),
	join(
		...LAMPS.map(([x, y, h]) =>
			ellipse(x, y - h * 1.08, h * 0.1, h * 0.13, "#FFF8DC"),
		),
	),
	join(
		...LAMPS.map(([x, y, h]) =>
			blob(
				[
					[x - h * 0.13, y - h * 1.17, 0.2],
					[x, y - h * 1.29, 0.4],
					[x + h * 0.13, y - h * 1.17, 0.2],
				],
				"#46568F",
			),
		),
	),
	faint(
		0.85,
		join(
			...spread(46, [2, 8, 388, 840], (x, y, s, i) =>
				ellipse(x, y, (2 + (i % 3)) * s, (2 + (i % 3)) * s, "#FFFFFF"),
			),
		),
	),
]);
