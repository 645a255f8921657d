import { anger } from "../../../../src/art/creatures/anger";
import { apathy } from "../../../../src/art/creatures/apathy";
import { defiance } from "../../../../src/art/creatures/defiance";
import { estrangement } from "../../../../src/art/creatures/estrangement";
import { glee } from "../../../../src/art/creatures/glee";
import { nostalgia } from "../../../../src/art/creatures/nostalgia";
import { pride } from "../../../../src/art/creatures/pride";
import { resistance } from "../../../../src/art/creatures/resistance";
import { sad } from "../../../../src/art/creatures/sad";
import {
	bar,
	blob,
	box,
	ellipse,
	join,
	type Shape,
	solid,
	stroke,
	twin,
} from "../../../../src/art/draw";
import { StickerId } from "../../../../src/data/ids";
import { figure, put, wear } from "../kit";
import * as prop from "../props";

const rose = (): Shape[] => [
	stroke(
		[
			[-100, 8],
			[-50, 0],
			[0, 6],
		],
		7,
		prop.DARK_GREEN,
	),
	blob(
		[
			[-48, 0, 0],
			[-42, -22],
			[-20, -26, 0.2],
			[-26, -6],
		],
		prop.GREEN,
	),
	blob(
		[
			[-4, 8],
			[4, -24],
			[32, -30],
			[54, -8],
			[46, 24],
			[16, 32],
		],
		prop.RED,
	),
	blob(
		[
			[12, -14],
			[32, -18],
			[42, 0],
			[30, 16],
			[14, 10],
			[24, -2],
		],
		prop.DARK_RED,
	),
	ellipse(10, -14, 8, 5, "#FF9C86", -50),
];

const dragonWing = (): Shape[] => [
	blob(
		[
			[0, 20, 0],
			[16, -30, 0.4],
			[74, -62, 0],
			[80, -26, 0.5],
			[70, -14, 0],
			[60, 10, 0.5],
			[44, 6, 0],
			[26, 30, 0.5],
		],
		prop.GREEN,
	),
	bar([6, 10], [72, -56], 5, prop.DARK_GREEN),
	bar([6, 12], [66, -14], 5, prop.DARK_GREEN),
];

const dragonHood = (): Shape[] => [
	solid(
		...[-30, 0, 30].flatMap((tilt) =>
			put(
				[
					blob(
						[
							[-12, -54, 0],
							[0, -88, 0.1],
							[12, -54, 0],
						],
						prop.GOLD,
					),
				],
				{ tilt },
			),
		),
	),
	blob(
		[
			[-60, 20, 0.3],
			[-56, -30],
			[0, -64],
			[56, -30],
			[60, 20, 0.3],
			[42, -2],
			[0, -14],
			[-42, -2],
		],
		prop.GREEN,
	),
	twin(ellipse(28, -34, 13, 14, prop.CREAM), 0),
	twin(ellipse(27, -33, 5, 8, "#454444"), 0),
];

const flame = (): Shape[] => [
	blob(
		[
			[0, 0, 0.2],
			[24, -24],
			[50, -16],
			[86, -34, 0],
			[78, -8],
			[98, 2, 0],
			[72, 12],
			[80, 30, 0],
			[38, 22],
		],
		prop.DARK_GOLD,
	),
	blob(
		[
			[8, 0, 0.2],
			[30, -12],
			[66, -6, 0],
			[32, 11],
		],
		prop.PALE_GOLD,
	),
];

const guitar = (): Shape[] => [
	bar([0, -14], [0, -104], 13, prop.DARK_BROWN, 11),
	box(-11, -122, 22, 24, "#454444"),
	blob(
		[
			[-12, -22],
			[-40, -46, 0.3],
			[-38, -8],
			[-24, 6],
			[-46, 30],
			[-28, 56],
			[24, 56],
			[44, 28],
			[24, 4],
			[36, -32, 0.3],
			[12, -20],
		],
		prop.RED,
	),
	blob(
		[
			[-2, -8],
			[16, 10],
			[18, 38],
			[-8, 36],
		],
		prop.CREAM,
	),
	box(-12, 30, 24, 7, "#454444"),
	bar([-3, 32], [-2, -102], 2, prop.CREAM),
	bar([3, 32], [2, -102], 2, prop.CREAM),
	ellipse(-28, -30, 4, 8, "#FF9C86", 18),
];

const bonnet = (): Shape[] => [
	blob(
		[
			[-62, 16],
			[-58, -26],
			[-30, -56],
			[22, -58],
			[56, -30],
			[60, 8, 0.3],
			[36, -8],
			[0, -14],
			[-34, 0],
		],
		prop.PALE_BLUE,
	),
	blob(
		[
			[-68, 24, 0.3],
			[-42, -10],
			[0, -22],
			[42, -14],
			[70, 14, 0.3],
			[40, 2],
			[0, -4],
			[-40, 10],
		],
		prop.BLUE,
	),
	...[-30, 2, 32].flatMap((x, i) => [
		...put([prop.star([prop.GOLD, "white", prop.GOLD][i], 6, 0.6)], {
			x,
			y: -20 - 8 * (i % 2),
			size: 0.34,
		}),
		ellipse(x, -20 - 8 * (i % 2), 5, 5, prop.RED),
	]),
];

const microphone = (): Shape[] => [
	bar([0, 12], [0, 84], 17, "#6D7A8C", 11),
	box(-13, 4, 26, 14, prop.GOLD),
	ellipse(0, -14, 25, 25, "#B9C4D4"),
	join(box(-24, -16, 48, 4, "#8E9BB0"), box(-2, -38, 4, 46, "#8E9BB0")),
	ellipse(-10, -24, 7, 5, "white", -35),
];

const briefcase = (): Shape[] => [
	blob(
		[
			[-20, -30, 0.2],
			[-16, -48, 0.3],
			[16, -48, 0.3],
			[20, -30, 0.2],
			[11, -30, 0.2],
			[9, -40, 0.3],
			[-9, -40, 0.3],
			[-11, -30, 0.2],
		],
		prop.DARK_BROWN,
	),
	box(-50, -32, 100, 66, prop.BROWN),
	box(-50, -4, 100, 7, prop.DARK_BROWN),
	box(-9, -9, 18, 17, prop.GOLD),
	box(-42, -26, 36, 5, "#CE9A6C"),
];

const tie = (): Shape[] => [
	blob(
		[
			[-9, 12, 0],
			[9, 12, 0],
			[18, 66, 0.1],
			[0, 84, 0],
			[-18, 66, 0.1],
		],
		prop.RED,
	),
	join(
		bar([-12, 38], [12, 28], 7, prop.CREAM),
		bar([-16, 60], [15, 48], 7, prop.CREAM),
	),
	blob(
		[
			[-15, -6, 0.1],
			[15, -6, 0.1],
			[9, 14, 0.1],
			[-9, 14, 0.1],
		],
		prop.DARK_RED,
	),
];

const tutu = (): Shape[] => [
	blob(
		[
			[-70, -12],
			[70, -12],
			[106, 12],
			[88, 24, 0.3],
			[66, 18],
			[46, 30, 0.3],
			[22, 20],
			[0, 32, 0.3],
			[-22, 20],
			[-46, 30, 0.3],
			[-66, 18],
			[-88, 24, 0.3],
			[-106, 12],
		],
		prop.PINK,
	),
	blob(
		[
			[-68, -14],
			[68, -14],
			[90, 2],
			[60, 10, 0.3],
			[30, 4],
			[0, 12, 0.3],
			[-30, 4],
			[-60, 10, 0.3],
			[-90, 2],
		],
		"#FFC3D4",
	),
];

export const onStage: Partial<Record<StickerId, () => Shape[]>> = {
	[StickerId.BirthdaySad]: () => {
		const { shapes, head } = figure(sad, 2, { x: -26, size: 1.15 });
		return [
			...shapes,
			...wear(
				prop.partyHat(prop.RED),
				{ ...head, x: head.x + 16, y: head.y + 8, tilt: 22 },
				0.95,
			),
			...put(prop.cake(), { x: 152, y: 146, size: 0.74 }),
		];
	},

	[StickerId.RoseAnger]: () => [
		...figure(anger, 3, { size: 1.2 }).shapes,
		...put(rose(), { x: 128, y: 158, size: 0.84, tilt: -8 }),
	],

	[StickerId.NostalgiaLove]: () => [
		...figure(nostalgia, 4, { y: 10 }).shapes,
		...put(prop.heart(prop.RED, "#FF9C86"), {
			x: 48,
			y: 70,
			size: 0.56,
			tilt: -12,
		}),
		...put(prop.heart(), { x: 26, y: 28, size: 0.42, tilt: 10 }),
		...put(prop.heart(), { x: 76, y: 16, size: 0.32, tilt: -8 }),
	],

	[StickerId.DragonGlee]: () => {
		const { shapes, head } = figure(glee, 3, { size: 1.1, tilt: -3 });
		return [
			...[false, true].flatMap((flip) =>
				put(dragonWing(), { x: flip ? 66 : 134, y: 126, size: 0.9, flip }),
			),
			...shapes,
			...wear(dragonHood(), { ...head, y: head.y + 2 }, 1.25),
			...put(flame(), { x: 118, y: 152, size: 0.74, tilt: 12 }),
		];
	},

	[StickerId.RockPride]: () => [
		...figure(pride, 3, { size: 1.05 }).shapes,
		...put(guitar(), { x: 92, y: 144, size: 0.7, tilt: 58 }),
		...put([prop.star()], { x: 16, y: 42, size: 0.34, tilt: -12 }),
		...put([prop.star()], { x: 186, y: 38, size: 0.4, tilt: 14 }),
	],

	[StickerId.BonnetEstrangement]: () => {
		const { shapes, head } = figure(estrangement, 3, { size: 1.1 });
		return [
			...shapes,
			stroke(
				[
					[head.x - 18, head.y + 8],
					[head.x - 12, head.y + 32],
					[head.x + 4, head.y + 40],
				],
				5,
				prop.BLUE,
			),
			...wear(bonnet(), { ...head, y: head.y + 6 }, 1.3),
		];
	},

	[StickerId.BalletResistance]: () => [
		twin(bar([82, 150], [82, 186], 11, "#FFD9C4")),
		twin(
			blob(
				[
					[74, 180, 0.2],
					[90, 180, 0.2],
					[87, 206, 0.3],
					[80, 206, 0.3],
				],
				prop.PINK,
			),
		),
		...figure(resistance, 3, { y: -22 }).shapes,
		...put(tutu(), { x: 100, y: 148, size: 0.9 }),
	],

	[StickerId.BusinessApathy]: () => [
		...figure(apathy, 3).shapes,
		...put(tie(), { x: 84, y: 116, size: 0.78 }),
		...put(briefcase(), { x: 162, y: 158, size: 0.62, tilt: 4 }),
	],

	[StickerId.KaraokeDefiance]: () => [
		...figure(defiance, 3).shapes,
		...put(microphone(), { x: 122, y: 114, size: 0.74, tilt: 24 }),
		...put([prop.note(prop.DARK_GOLD)], {
			x: 14,
			y: 60,
			size: 0.64,
			tilt: -10,
		}),
		...put([prop.note("#F0842C")], { x: 190, y: 48, size: 0.7, tilt: 10 }),
	],
};
