import {
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
	twin,
} from "../draw";
import {
	cloud,
	faint,
	landscape,
	roundTree,
	sky,
	spread,
	tuft,
} from "../places/place";
import { at, crown } from "../plants/plant";
import { blossoms, fan, hill, points } from "./brushes";

const butterfly = (
	x: number,
	y: number,
	size: number,
	turn: number,
	[upper, lower]: readonly [string, string],
): Shape[] =>
	[
		twin(ellipse(7, 7, 6, 8, lower, -35), 0),
		twin(ellipse(10, -6, 8, 12, upper, 40), 0),
		twin(
			join(ellipse(13, -9, 2.8, 3.2, "#FFFDF4"), ellipse(8, 9, 1.6, 1.6, "")),
			0,
		),
		solid(
			ellipse(0, 1, 1.7, 9, "#5B4780"),
			twin(stroke(points([0, -6, 2, -13, 5, -17]), 0.9, ""), 0),
		),
	].map((part) => placed(part, at(x, y, turn, size)));

const amber = ["#FFB84D", "#F58F55"] as const;
const blue = ["#7FB8FF", "#7F8CF0"] as const;
const pink = ["#FF9CC4", "#E873B0"] as const;

const lupins = [
	[20, 690, 1.3],
	[56, 730, 1.1],
	[338, 724, 1.1],
	[372, 680, 1.35],
] as const;

/** A clearing between lilac trees, where the butterflies go about in pairs. */
export const friendshipPlace = landscape(({ down, glow }) => [
	sky(down("#8FB4F0", "#CFD0FA", "#FFE4EE", "#FFF6DC"), 460),
	ellipse(195, 320, 190, 180, glow("#FFFDE8", 1, 0.1)),
	faint(
		0.85,
		join(cloud(200, 130, 150, "#FFFFFF", 30), cloud(150, 300, 100, "", 18)),
	),
	solid(
		...[50, 104, 156, 236, 290, 344].map((x, i) =>
			roundTree(x, 464, 84, 116 + Math.abs(i - 2.5) * 22, "#DCC6F0"),
		),
	),
	hill([420, 404, 414, 402], down("#E2F2C4", "#B8E2AC", "#86C79C")),
	solid(
		stroke(points([20, 604, 34, 440, 22, 300, 40, 200]), 30, "#8A6C94", 14),
		stroke(points([28, 350, 64, 280, 88, 226]), 11, "", 5),
		stroke(points([374, 598, 358, 430, 370, 300, 354, 190]), 28, "", 14),
		stroke(points([364, 330, 330, 270, 312, 220]), 10, "", 5),
	),
	...crown(
		[
			[-6, 250, 52],
			[44, 206, 52],
			[92, 206, 32],
			[4, 140, 62],
			[70, 146, 40],
			[0, 60, 60],
		],
		"#DDB2F2",
		"#B78CDE",
	),
	...crown(
		[
			[398, 240, 52],
			[348, 194, 50],
			[304, 198, 30],
			[390, 124, 62],
			[326, 136, 38],
			[396, 44, 56],
		],
		"#FBC4E0",
		"#E49ACC",
	),
	hill([590, 574, 612, 590, 570], down("#B4E0A6", "#7CC298")),
	hill([720, 690, 730, 716, 690], down("#93D09E", "#56A48A")),
	join(
		...spread(16, [10, 610, 380, 836], (x, y, size) =>
			tuft(x, y, size, "#5FAE8C"),
		),
	),
	...blossoms(
		spread(13, [70, 606, 330, 830], (x, y, size) => [x, y, size * 8] as const),
		"#FFFDF4",
		"#FFC24D",
	),
	...blossoms(
		spread(8, [20, 633, 370, 820], (x, y, size) => [x, y, size * 7] as const),
		"#F7B0D8",
		"#FFF0B0",
	),
	join(
		...lupins.map(([x, y]) =>
			stroke(points([x, 850, x + 2, y + 70, x, y]), 3.4, "#3F8C78"),
		),
	),
	...["#9A7CE0", "#C4A8F7"].map((fill, side) =>
		solid(
			...lupins.flatMap(([x, y, s]) =>
				[0, 1, 2, 3, 4, 5].map((row) =>
					ellipse(
						x + (side ? -1 : 1) * (1.5 + row) * s,
						y + (row * 9 + side * 3) * s,
						(3.6 + row * 0.5) * s,
						4.4 * s,
						fill,
					),
				),
			),
		),
	),
	fan(30, 858, 76, 8, "#3F8C78"),
	fan(364, 858, 80, -8, "#3F8C78"),
	...butterfly(160, 196, 0.95, 22, amber),
	...butterfly(222, 172, 0.8, -20, blue),
	...butterfly(288, 290, 0.55, -28, pink),
	...butterfly(104, 284, 0.5, 18, blue),
	...butterfly(118, 660, 1.35, 24, blue),
	...butterfly(176, 632, 0.95, -18, pink),
	...butterfly(290, 690, 1.2, -26, amber),
]);
