import { abandonment } from "../../../../src/art/creatures/abandonment";
import { desperate } from "../../../../src/art/creatures/desperate";
import { determination } from "../../../../src/art/creatures/determination";
import { downBad } from "../../../../src/art/creatures/downBad";
import { greed } from "../../../../src/art/creatures/greed";
import { grumpy } from "../../../../src/art/creatures/grumpy";
import { lonely } from "../../../../src/art/creatures/lonely";
import { merry } from "../../../../src/art/creatures/merry";
import { paranoia } from "../../../../src/art/creatures/paranoia";
import { sanctimony } from "../../../../src/art/creatures/sanctimony";
import { sloth } from "../../../../src/art/creatures/sloth";
import { sonder } from "../../../../src/art/creatures/sonder";
import { wonder } from "../../../../src/art/creatures/wonder";
import { wrath } from "../../../../src/art/creatures/wrath";
import {
	arc,
	blob,
	box,
	ellipse,
	join,
	ring,
	type Shape,
} from "../../../../src/art/draw";
import { StickerId } from "../../../../src/data/ids";
import { figure, put, wear } from "../kit";
import * as prop from "../props";

export const hopes: Partial<Record<StickerId, () => Shape[]>> = {
	[StickerId.IceCreamLonely]: () => [
		...figure(lonely, 3, { x: -34 }).shapes,
		...put(prop.iceCream(), { x: 138, y: 94, size: 0.95, tilt: 10 }),
	],

	[StickerId.PondSonder]: () => [
		ellipse(100, 168, 112, 28, prop.DARK_BLUE),
		ellipse(100, 163, 108, 25, prop.BLUE),
		...figure(sonder, 3, { y: 4, size: 1.16 }).shapes,
		blob(
			[
				[-6, 164],
				[40, 158],
				[100, 163],
				[160, 158],
				[206, 164],
				[170, 186],
				[100, 190],
				[30, 186],
			],
			prop.BLUE,
		),
		join(
			arc(70, 170, 24, -4, 4, prop.PALE_BLUE),
			arc(140, 178, 20, -4, 4, prop.PALE_BLUE),
		),
		ellipse(28, 168, 26, 9, prop.GREEN),
		ellipse(22, 165, 12, 3.5, prop.PALE_GREEN),
		...put(duck(), { x: 176, y: 156, size: 0.5 }),
	],

	[StickerId.MerryLove]: () => [
		...put(prop.heart(prop.RED, "#FF9C86"), {
			x: 24,
			y: 50,
			size: 0.5,
			tilt: -18,
		}),
		...figure(merry, 3, { into: 1, tilt: 4, size: 1.3, y: 6 }).shapes,
		...put(prop.heart(), { x: 176, y: 64, size: 0.62, tilt: 16 }),
		...put(prop.heart(), { x: 36, y: 112, size: 0.34, tilt: -10 }),
	],

	[StickerId.DownBadLove]: () => [
		...figure(downBad, 3).shapes,
		...put(prop.heart(prop.RED, "#FF9C86"), { x: 102, y: 44, size: 0.8 }),
		...put(prop.heart(), { x: 32, y: 78, size: 0.36, tilt: -16 }),
		...put(prop.heart(), { x: 172, y: 74, size: 0.42, tilt: 14 }),
	],

	[StickerId.DizzyParanoia]: () => {
		const { shapes } = figure(paranoia, 2, { tilt: 12, y: 8 });
		const orbit = [
			{ x: 32, y: 59, size: 0.34 },
			{ x: 74, y: 41, size: 0.44, tilt: 22 },
			{ x: 122, y: 67, size: 0.46, tilt: 44 },
			{ x: 170, y: 47, size: 0.36, tilt: 66 },
		].flatMap((place) => put([prop.star("#A877E8")], place));
		return [ring(104, 54, 78, 17, 5, prop.LILAC, -4), ...shapes, ...orbit];
	},

	[StickerId.RecyclingAbandonment]: () => [
		...put(bottle(), { x: 42, y: 84, size: 0.7, tilt: -22 }),
		...figure(abandonment, 3, { y: -10 }).shapes,
		blob(
			[
				[22, 112, 0.1],
				[178, 112, 0.1],
				[166, 184, 0.2],
				[34, 184, 0.2],
			],
			prop.GREEN,
		),
		blob(
			[
				[148, 112, 0.1],
				[178, 112, 0.1],
				[166, 184, 0.2],
				[142, 184, 0.2],
			],
			prop.DARK_GREEN,
		),
		box(16, 104, 168, 16, prop.DARK_GREEN),
		box(20, 106, 110, 5, prop.PALE_GREEN),
		...put([prop.recycling()], { x: 96, y: 152, size: 0.72 }),
	],

	[StickerId.ConfusedGrumpy]: () => [
		...figure(grumpy, 3, { tilt: -4, y: 6 }).shapes,
		...put([prop.questionMark()], { x: 100, y: 44, size: 0.9, tilt: 6 }),
		...put([prop.questionMark(prop.BLUE)], {
			x: 44,
			y: 62,
			size: 0.6,
			tilt: -18,
		}),
		...put([prop.questionMark(prop.PINK)], {
			x: 156,
			y: 60,
			size: 0.64,
			tilt: 20,
		}),
	],

	[StickerId.BirthdayDetermination]: () => {
		const { shapes, head } = figure(determination, 3);
		return [
			...put(prop.cake(), { x: 122, y: 66, size: 0.88, tilt: 4 }),
			...shapes,
			...wear(prop.partyHat(), { ...head, width: 44, tilt: -18 }),
		];
	},

	[StickerId.StudyWrath]: () => {
		const { shapes } = figure(wrath, 4, { y: -16 });
		return [
			...put(prop.closedBook(prop.RED, prop.DARK_RED), {
				x: 28,
				y: 172,
				size: 0.62,
			}),
			...put(prop.closedBook(prop.GREEN, prop.DARK_GREEN), {
				x: 32,
				y: 157,
				size: 0.58,
			}),
			...put(prop.closedBook(prop.GOLD, prop.DARK_GOLD), {
				x: 26,
				y: 143,
				size: 0.56,
			}),
			...shapes,
			...put(prop.glasses(), { x: 100, y: 84, size: 0.5 }),
			...put(prop.book(), { x: 108, y: 156, size: 0.84 }),
		];
	},

	[StickerId.BalloonsWonder]: () => [
		prop.string([100, 84], [56, 30]),
		prop.string([100, 84], [102, 14]),
		prop.string([100, 84], [148, 32]),
		...put(prop.balloon(), { x: 48, y: -6, size: 0.62, tilt: -14 }),
		...put(prop.balloon(prop.BLUE, prop.PALE_BLUE), {
			x: 152,
			y: -4,
			size: 0.62,
			tilt: 14,
		}),
		...put(prop.balloon(prop.GOLD, prop.PALE_GOLD), {
			x: 101,
			y: -22,
			size: 0.68,
		}),
		...figure(wonder, 2, { tilt: -10, y: 30, size: 1.75 }).shapes,
	],

	[StickerId.PaintSloth]: () => [
		...figure(sloth, 2, { size: 1.14 }).shapes,
		ellipse(128, 130, 12, 8, prop.RED, 10),
		ellipse(152, 144, 9, 7, prop.GOLD),
		ellipse(108, 128, 7, 6, prop.BLUE),
		...put(prop.palette(), { x: 138, y: 180, size: 0.72 }),
		...put(prop.brush(prop.BLUE), { x: 66, y: 182, size: 0.74, tilt: -74 }),
	],

	[StickerId.PrinceSanctimony]: () => {
		const { shapes, neck } = figure(sanctimony, 2, { size: 1.2 });
		return [
			blob(
				[
					[62, 96],
					[138, 96],
					[178, 178, 0.2],
					[100, 186],
					[22, 178, 0.2],
				],
				prop.RED,
			),
			blob(
				[
					[60, 110],
					[44, 176],
					[22, 179, 0.2],
					[44, 128],
				],
				prop.DARK_RED,
			),
			...shapes,
			...put(prop.crown(), { x: 100, y: neck.y - 70, size: 0.86 }),
		];
	},

	[StickerId.PlovanDesperate]: () => [
		...figure(desperate, 3, { y: 4 }).shapes,
		...put(prop.littleWorld(), { x: 100, y: 52, size: 0.88, tilt: 8 }),
	],

	[StickerId.SurfGreed]: () => [
		...put(prop.surfboard(), { x: 100, y: 160, tilt: -8 }),
		...figure(greed, 3, { y: -22, tilt: 12 }).shapes,
		...put(prop.wave(), { x: 100, y: 178 }),
	],
};

function duck(): Shape[] {
	return [
		blob(
			[
				[-46, 4],
				[-50, -16, 0.2],
				[-20, -6],
				[4, -12],
				[30, 0],
				[36, 22],
				[0, 34],
				[-34, 26],
			],
			prop.GOLD,
		),
		ellipse(20, -26, 24, 22, prop.GOLD),
		ellipse(44, -22, 13, 7, prop.DARK_GOLD),
		ellipse(25, -30, 4, 5, "#3A3A44"),
		ellipse(-6, 12, 18, 9, prop.DARK_GOLD, -12),
	];
}

function bottle(): Shape[] {
	return [
		blob(
			[
				[-9, -56, 0.1],
				[9, -56, 0.1],
				[10, -34],
				[22, -14],
				[22, 52, 0.2],
				[-22, 52, 0.2],
				[-22, -14],
				[-10, -34],
			],
			prop.PALE_BLUE,
		),
		box(-11, -66, 22, 13, prop.DARK_BLUE),
		box(-22, 0, 44, 24, prop.BLUE),
	];
}
