import { cringe } from "../../../../src/art/creatures/cringe";
import { curious } from "../../../../src/art/creatures/curious";
import { gluttony } from "../../../../src/art/creatures/gluttony";
import { jealous } from "../../../../src/art/creatures/jealous";
import { lust } from "../../../../src/art/creatures/lust";
import { pain } from "../../../../src/art/creatures/pain";
import { panic } from "../../../../src/art/creatures/panic";
import { rejection } from "../../../../src/art/creatures/rejection";
import { sadge } from "../../../../src/art/creatures/sadge";
import {
	arc,
	blob,
	box,
	ellipse,
	join,
	ring,
	SHADE,
	type Shape,
	solid,
	stroke,
	twin,
} from "../../../../src/art/draw";
import { StickerId } from "../../../../src/data/ids";
import { figure, put, wear } from "../kit";
import * as prop from "../props";

const feather = (fill = prop.PALE_BLUE): Shape[] => [
	blob(
		[
			[-34, 14, 0.1],
			[-8, -14],
			[34, -16, 0.2],
			[14, 10],
		],
		fill,
	),
	stroke(
		[
			[-42, 20],
			[-8, 2],
			[24, -10],
		],
		4,
		prop.BLUE,
	),
];

const cushion = (): Shape[] => [
	blob(
		[
			[-92, -22, 0.3],
			[0, -15],
			[92, -22, 0.3],
			[84, 0],
			[92, 22, 0.3],
			[0, 26],
			[-92, 22, 0.3],
			[-84, 0],
		],
		prop.RED,
	),
	blob(
		[
			[-86, 12],
			[0, 16],
			[86, 12],
			[92, 22, 0.3],
			[0, 26],
			[-92, 22, 0.3],
		],
		prop.DARK_RED,
	),
	twin(ellipse(93, 0, 8, 8, prop.GOLD), 0),
	ellipse(-52, -10, 18, 4, "#FF9C86", 4),
];

const yarn = (): Shape[] => [
	ellipse(0, 0, 42, 42, prop.RED),
	join(
		arc(-4, -14, 34, -14, 5, prop.DARK_RED),
		arc(0, 2, 40, -14, 5, prop.DARK_RED),
		arc(4, 18, 36, -14, 5, prop.DARK_RED),
	),
	arc(-10, -28, 18, -7, 5, "#FF9C86"),
];

const nightcap = (): Shape[] => [
	blob(
		[
			[-50, 0, 0.2],
			[-40, -42],
			[0, -66],
			[60, -56],
			[92, -12],
			[62, -28],
			[44, -24],
			[50, 0, 0.2],
		],
		prop.LILAC,
	),
	blob(
		[
			[4, -65, 0.2],
			[30, -66],
			[40, -26, 0.2],
			[22, -24, 0.2],
		],
		prop.DARK_LILAC,
	),
	blob(
		[
			[-56, -12],
			[0, -8],
			[56, -12],
			[56, 8],
			[0, 14],
			[-56, 8],
		],
		prop.CREAM,
	),
	ellipse(94, -6, 14, 14, prop.CREAM),
];

const moon = (): Shape =>
	blob(
		[
			[8, -50, 0.2],
			[-30, -34],
			[-42, 6],
			[-14, 42],
			[30, 38, 0.2],
			[-4, 18],
			[-14, -14],
		],
		prop.GOLD,
	);

const alarmClock = (): Shape[] => [
	twin(ellipse(26, -44, 16, 13, prop.DARK_RED, 34), 0),
	twin(
		stroke(
			[
				[24, 34],
				[34, 50],
			],
			8,
			prop.DARK_RED,
		),
		0,
	),
	ellipse(0, 0, 44, 44, prop.RED),
	ellipse(0, 0, 33, 33, prop.CREAM),
	join(
		stroke(
			[
				[0, 0],
				[0, -22],
			],
			6,
			"#454444",
		),
		stroke(
			[
				[0, 0],
				[15, 8],
			],
			6,
			"#454444",
		),
	),
];

const bubbles = (
	...each: readonly (readonly [x: number, y: number, r: number])[]
): Shape[] => [
	solid(...each.map(([x, y, r]) => ellipse(x, y, r, r, "#CDE9F8"))),
	join(
		...each.map(([x, y, r]) =>
			ellipse(x - r * 0.3, y - r * 0.35, r * 0.34, r * 0.24, "white", -30),
		),
	),
];

const toast = (): Shape[] => [
	blob(
		[
			[-30, 40, 0.1],
			[-30, -8, 0.4],
			[-38, -26],
			[-20, -42],
			[20, -42],
			[38, -26],
			[30, -8, 0.4],
			[30, 40, 0.1],
		],
		prop.BROWN,
	),
	blob(
		[
			[-22, 40, 0.1],
			[-22, -8, 0.4],
			[-28, -24],
			[-16, -34],
			[16, -34],
			[28, -24],
			[22, -8, 0.4],
			[22, 40, 0.1],
		],
		"#F1C98B",
	),
];

const cookie = (): Shape[] => [
	blob(
		[
			[-44, -24, 0.2],
			[-22, -46],
			[24, -42],
			[48, -8],
			[36, 34],
			[-4, 48],
			[-34, 36, 0.2],
			[-28, 20, 0.2],
			[-42, 14, 0.2],
			[-28, -4, 0.2],
			[-44, -12, 0.2],
		],
		"#DDA361",
	),
	join(
		ellipse(-8, -22, 7, 6, prop.DARK_BROWN),
		ellipse(20, -20, 7, 6, prop.DARK_BROWN),
		ellipse(30, 8, 7, 6, prop.DARK_BROWN),
		ellipse(2, 6, 7, 6, prop.DARK_BROWN),
		ellipse(10, 30, 7, 6, prop.DARK_BROWN),
		ellipse(-16, 28, 6, 5, prop.DARK_BROWN),
	),
	arc(4, -36, 18, -4, 4, "#F1C98B"),
];

const burger = (): Shape[] => [
	blob(
		[
			[-50, 18, 0.3],
			[50, 18, 0.3],
			[44, 38],
			[-44, 38],
		],
		prop.DARK_GOLD,
	),
	box(-50, 4, 100, 16, prop.DARK_BROWN),
	blob(
		[
			[-56, -4],
			[56, -4],
			[40, 12, 0.2],
			[26, 2],
			[10, 13, 0.2],
			[-8, 2],
			[-24, 12, 0.2],
			[-42, 4],
		],
		prop.GREEN,
	),
	box(-50, -13, 100, 9, prop.RED),
	blob(
		[
			[-52, -12, 0.3],
			[-40, -40],
			[0, -50],
			[40, -40],
			[52, -12, 0.3],
		],
		"#F0B05A",
	),
	join(
		ellipse(-20, -34, 5, 3, prop.CREAM, -20),
		ellipse(2, -40, 5, 3, prop.CREAM),
		ellipse(24, -32, 5, 3, prop.CREAM, 20),
	),
];

const fries = (): Shape[] => [
	solid(
		box(-31, -48, 9, 50, prop.GOLD),
		box(-19, -58, 9, 60, prop.GOLD),
		box(-7, -50, 9, 50, prop.GOLD),
		box(5, -62, 9, 60, prop.GOLD),
		box(17, -48, 9, 50, prop.GOLD),
	),
	blob(
		[
			[-36, -14, 0.1],
			[0, -2],
			[36, -14, 0.1],
			[28, 48, 0.1],
			[-28, 48, 0.1],
		],
		prop.RED,
	),
	blob(
		[
			[16, -7, 0.1],
			[36, -14, 0.1],
			[28, 48, 0.1],
			[14, 48, 0.1],
		],
		prop.DARK_RED,
	),
];

const mug = (): Shape[] => [
	ring(32, 4, 18, 20, 7, prop.DARK_BLUE),
	box(-34, -26, 66, 62, prop.BLUE),
	box(16, -26, 16, 62, prop.DARK_BLUE),
	ellipse(-1, -26, 33, 8, prop.DARK_BROWN),
];

const bolt = (): Shape =>
	blob(
		[
			[6, -46, 0],
			[-22, 6, 0],
			[-4, 6, 0],
			[-12, 46, 0],
			[22, -10, 0],
			[4, -10, 0],
			[20, -46, 0],
		],
		prop.GOLD,
	);

export const atHome: Partial<Record<StickerId, () => Shape[]>> = {
	[StickerId.SittingPain]: () => [
		...put(cushion(), { x: 100, y: 174, size: 0.94 }),
		...figure(pain, 3, { y: -26 }).shapes,
		...put(feather(), { x: 22, y: 92, size: 0.6, tilt: -30 }),
		...put(feather(), { x: 180, y: 84, size: 0.66, tilt: 24 }),
		...put(feather(), { x: 160, y: 36, size: 0.5, tilt: -60 }),
	],

	[StickerId.YarnCurious]: () => [
		...figure(curious, 3).shapes,
		stroke(
			[
				[60, 160],
				[104, 182],
				[150, 172],
				[146, 150],
				[112, 142],
				[104, 120],
				[140, 108],
				[166, 122],
			],
			5,
			prop.RED,
		),
		...put(yarn(), { x: 48, y: 146, size: 0.86 }),
	],

	[StickerId.SleepSadge]: () => {
		const { shapes, head } = figure(sadge, 3, { y: -16 });
		return [
			...put([moon()], { x: 16, y: 30, size: 0.66 }),
			...put([prop.star(prop.PALE_GOLD)], { x: 50, y: 12, size: 0.26 }),
			blob(
				[
					[8, 84, 0.4],
					[100, 74],
					[192, 84, 0.4],
					[202, 120],
					[196, 164, 0.4],
					[4, 164, 0.4],
					[-2, 120],
				],
				"#DFE2FF",
			),
			...shapes,
			twin(ellipse(84, 91, 12.5, 14, SHADE)),
			twin(arc(84, 91, 9, 6, 4, "white")),
			...wear(nightcap(), { ...head, y: head.y - 2 }, 1.3),
			blob(
				[
					[-10, 150, 0.4],
					[60, 144],
					[100, 134],
					[140, 144],
					[210, 150, 0.4],
					[214, 200, 0.3],
					[-14, 200, 0.3],
				],
				prop.BLUE,
			),
			blob(
				[
					[-10, 150, 0.4],
					[60, 144],
					[100, 134],
					[140, 144],
					[210, 150, 0.4],
					[211, 164, 0.4],
					[140, 159],
					[100, 150],
					[60, 159],
					[-11, 164, 0.4],
				],
				prop.CREAM,
			),
			join(
				...[10, 54, 100, 146, 190].map((x, i) =>
					ellipse(x, 186 - 10 * (i % 2), 6, 6, prop.PALE_BLUE),
				),
			),
		];
	},

	[StickerId.StressedCringe]: () => [
		...put([bolt()], { x: 40, y: 42, size: 0.6, tilt: -24 }),
		...put([bolt()], { x: 168, y: 44, size: 0.6, tilt: 28 }),
		...figure(cringe, 3).shapes,
		...put([prop.spiral(prop.RED, 6)], { x: 104, y: 34, size: 0.9 }),
		...put(mug(), { x: 24, y: 158, size: 0.62, tilt: -8 }),
	],

	[StickerId.BedtimePanic]: () => [
		blob(
			[
				[10, 176, 0],
				[10, 96, 0.3],
				[100, 62],
				[190, 96, 0.3],
				[190, 176, 0],
			],
			prop.BROWN,
		),
		blob(
			[
				[36, 104],
				[100, 94],
				[164, 104],
				[160, 140],
				[40, 140],
			],
			prop.CREAM,
		),
		...figure(panic, 3, { size: 1.2, y: -4 }).shapes,
		blob(
			[
				[6, 142, 0.3],
				[60, 134],
				[100, 142],
				[140, 134],
				[194, 142, 0.3],
				[196, 190, 0.2],
				[4, 190, 0.2],
			],
			prop.LILAC,
		),
		blob(
			[
				[6, 142, 0.3],
				[60, 134],
				[100, 142],
				[140, 134],
				[194, 142, 0.3],
				[194, 154],
				[100, 156],
				[6, 154],
			],
			"#DFE2FF",
		),
		...[34, 84, 150].flatMap((x, i) =>
			put([prop.star(prop.GOLD)], { x, y: 172 + (i % 2) * 3, size: 0.17 }),
		),
		...put(alarmClock(), { x: 186, y: 60, size: 0.62, tilt: 14 }),
	],

	[StickerId.BubbleLust]: () => [
		...figure(lust, 3, { y: -22 }).shapes,
		blob(
			[
				[-6, 128, 0.2],
				[206, 128, 0.2],
				[188, 176],
				[150, 188],
				[50, 188],
				[12, 176],
			],
			prop.PINK,
		),
		blob(
			[
				[170, 128, 0.1],
				[206, 128, 0.2],
				[188, 176],
				[150, 188],
				[132, 188],
				[164, 170],
			],
			"#E36F92",
		),
		box(-12, 122, 224, 12, "#FFC3D4"),
		...bubbles(
			[18, 116, 15],
			[42, 110, 18],
			[70, 118, 14],
			[98, 112, 17],
			[128, 118, 14],
			[154, 110, 18],
			[182, 116, 14],
			[150, 66, 9],
			[172, 42, 13],
			[126, 34, 7],
		),
	],

	[StickerId.ToastyJealous]: () => [
		...put(toast(), { x: 44, y: 84, size: 0.74, tilt: -12 }),
		...put(toast(), { x: 158, y: 84, size: 0.74, tilt: 12 }),
		...figure(jealous, 3, { y: -4 }).shapes,
		blob(
			[
				[14, 120, 0.4],
				[186, 120, 0.4],
				[190, 180, 0.2],
				[10, 180, 0.2],
			],
			prop.GREEN,
		),
		blob(
			[
				[150, 118, 0.2],
				[186, 120, 0.4],
				[190, 180, 0.2],
				[146, 180, 0.2],
			],
			prop.DARK_GREEN,
		),
		box(24, 180, 26, 10, "#454444"),
		box(150, 180, 26, 10, "#454444"),
		box(24, 128, 84, 7, prop.PALE_GREEN),
		ellipse(168, 148, 9, 9, prop.GOLD),
	],

	[StickerId.CookieGluttony]: () => [
		...figure(gluttony, 3, { x: -14, flip: true }).shapes,
		...put(cookie(), { x: 150, y: 134, size: 0.94 }),
		join(
			ellipse(94, 178, 5, 4, "#DDA361"),
			ellipse(110, 184, 4, 3, "#DDA361"),
			ellipse(80, 186, 4, 3, "#DDA361"),
		),
	],

	[StickerId.FastFoodRejection]: () => [
		...put(fries(), { x: 20, y: 138, size: 0.84, tilt: -10 }),
		...figure(rejection, 3, { y: -8 }).shapes,
		...put(burger(), { x: 152, y: 158, size: 0.82, tilt: 3 }),
	],
};
