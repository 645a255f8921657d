import { blob, ellipse, join } from "../draw";
import { cloud, land, landscape, roundTree, sky, spread, way } from "./place";

const bush = (x: number, y: number, w: number, fill: string) =>
	blob(
		[
			[x - w, y, 0.2],
			[x - w * 0.94, y - w * 0.5],
			[x - w * 0.4, y - w * 0.72],
			[x, y - w],
			[x + w * 0.5, y - w * 0.74],
			[x + w * 0.96, y - w * 0.44],
			[x + w, y, 0.2],
		],
		fill,
	);
const column = (x: number) =>
	blob(
		[
			[x - 3, 258, 0],
			[x - 2.4, 200, 0],
			[x + 2.4, 200, 0],
			[x + 3, 258, 0],
		],
		"#FFFFFF",
	);

/** High summer in the park; there is shade for everybody. */
export const somethingParkPavillion = landscape(({ down, glow }) => [
	sky(down("#63B5E0", "#A6D9EA", "#E3F3E6", "#FBF7DC"), 300),
	ellipse(320, 70, 150, 150, glow("#FFFCE0", 1, 0.12)),
	join(cloud(66, 92, 126, "#FFFFFF"), cloud(262, 140, 90, "#FFFFFF")),
	land(
		[
			[-30, 214],
			[100, 190],
			[250, 220],
			[420, 196],
		],
		down("#8CCBB1", "#C6E6C0"),
		330,
	),
	join(
		...(
			[
				[14, 60, 92],
				[60, 46, 66],
				[330, 50, 74],
				[374, 64, 100],
				[104, 30, 42],
			] as const
		).map(([x, w, h]) => roundTree(x, 254, w, h, down("#5DB08E", "#86C9A0"))),
	),
	// The pavilion: dark within, then columns, roof and steps.
	blob(
		[
			[156, 258, 0],
			[158, 200, 0],
			[254, 200, 0],
			[256, 258, 0],
		],
		down("#8FC3C0", "#C3E2CE"),
	),
	join(...[158, 182, 230, 254].map(column)),
	blob(
		[
			[140, 204, 0.2],
			[172, 178],
			[206, 146, 0.4],
			[240, 178],
			[272, 204, 0.2],
			[206, 208],
		],
		down("#F58F7C", "#E9765F"),
	),
	blob(
		[
			[206, 146, 0.4],
			[240, 178],
			[272, 204, 0.2],
			[232, 207, 0],
			[222, 176],
		],
		"#D9614F",
	),
	join(
		ellipse(206, 142, 5, 7, "#FFE08A"),
		blob(
			[
				[146, 256, 0],
				[266, 256, 0],
				[272, 268, 0],
				[140, 268, 0],
			],
			"#FFF7E8",
		),
	),
	land(
		[
			[-30, 258],
			[100, 266],
			[206, 264],
			[310, 266],
			[420, 256],
		],
		down("#C3E8A6", "#A5DA9C", "#8ECB92"),
	),
	way(
		[
			[206, 262, 76],
			[208, 300, 66],
			[232, 360, 62],
			[186, 450, 74],
			[170, 560, 104],
			[220, 690, 140],
			[200, 860, 220],
		],
		down("#FFF3D6", "#F3E5BE", "#E3D9AF"),
	),
	blob(
		[
			[-30, 380, 0],
			[50, 384],
			[112, 450],
			[96, 540],
			[-30, 590, 0],
		],
		down("#B4E09F", "#93CE95"),
	),
	blob(
		[
			[420, 460, 0],
			[340, 470],
			[282, 560],
			[300, 650],
			[420, 700, 0],
		],
		down("#AADB9B", "#88C68F"),
	),
	blob(
		[
			[-30, 640, 0],
			[50, 650],
			[118, 750],
			[112, 850, 0],
			[-30, 850, 0],
		],
		down("#A2D698", "#76B888"),
	),
	join(
		bush(4, 440, 34, down("#7DC493", "#57A583")),
		bush(386, 560, 40, down("#7DC493", "#57A583")),
		bush(388, 352, 24, down("#7DC493", "#57A583")),
		bush(2, 720, 42, down("#7DC493", "#57A583")),
	),
	join(
		...spread(16, [6, 330, 384, 820], (x, y, s) =>
			join(
				ellipse(x - 4 * s, y, 2.8 * s, 3 * s, "#FFFFFF"),
				ellipse(x + 4 * s, y - 2 * s, 2.8 * s, 3 * s, "#FFFFFF"),
				ellipse(x, y - 6 * s, 2.8 * s, 3 * s, "#FFFFFF"),
			),
		),
	),
]);
