/*
 * Builds four pictures of a climb, from a low green hill to a snowy summit among clouds and stars.
 * Each entry lists its shapes from back to front, and the map at the end wraps it so that the
 * shapes are made and turned into layers when the entry is called. A summit's coordinates are
 * written twice, once for the hill or peak and once for its flag, so both must change together.
 */
import { crag } from "../activityPlaces/brushes";
import { bar, blob, ellipse, join, type Shape, toLayers } from "../draw";
import { cloud, roundTree } from "../places/place";
import { sparkle } from "../plants/plant";

const FOOT = 90;

/**
 * Takes the summit as its point: the pole starts 2 below it, to stand in the rock, and ends 16
 * above. The highest summit, at 17, puts the pole's top at 1, just inside the square.
 */
const flag = (x: number, y: number): Shape[] => [
	bar([x, y + 2], [x, y - 16], 1.8, "#FFF6EC"),
	crag([x + 0.8, y - 16, x + 15, y - 11.5, x + 0.8, y - 7], "#FFB838"),
];

/** A peak with its shaded side, and snow down to `snow` of its height. */
const peak = (
	x: number,
	top: number,
	half: number,
	light: string,
	shade: string,
	snow = 0,
): Shape[] => {
	const height = FOOT - top;
	// The snow line on the slope: with top 29, half 40 and snow 0.3, the height is 61, so the snow
	// ends 12 to each side at 47.3.
	const [dx, y] = [half * snow, top + height * snow];
	const ridge = x + half * 0.1;
	return [
		crag([x - half, FOOT, x, top, x + half, FOOT], light, 0),
		crag(
			[
				x,
				top,
				x + half,
				FOOT,
				x + half * 0.2,
				FOOT,
				x - half * 0.04,
				top + height * 0.66,
				ridge,
				top + height * 0.36,
			],
			shade,
			0,
		),
		...(snow
			? [
					crag(
						[x, top, x - dx, y, x - dx * 0.4, y - 4, ridge, y + 4],
						"#FFFFFF",
						0,
					),
					crag(
						[x, top, ridge, y + 4, x + dx * 0.6, y - 3, x + dx, y],
						"#D9D6F7",
						0,
					),
				]
			: []),
	];
};

/**
 * Drawn after the peaks to hide their flat feet, so `half` must reach past the outermost foot.
 */
const meadow = (half: number) => ellipse(50, FOOT, half, 4.5, "#5FB58C");

/** From a stroll to a life's climb, each in a square of 100. */
export const goalMountains = [
	(): Shape[] => [
		blob(
			[
				[18, FOOT, 0],
				[34, 71],
				[50, 64],
				[66, 71],
				[82, FOOT, 0],
			],
			"#8FD6A0",
		),
		blob(
			[
				[54, 64.4, 0],
				[66, 71],
				[82, FOOT, 0],
				[56, FOOT, 0],
				[61, 77],
			],
			"#6CC094",
		),
		meadow(38),
		join(
			ellipse(36, 80, 2, 2, "#FFFFFF"),
			ellipse(46, 74, 1.6, 1.6, ""),
			ellipse(68, 83, 1.8, 1.8, ""),
		),
		...flag(50, 64),
	],
	(): Shape[] => [
		...peak(72, 64, 20, "#6CC0A8", "#52A698"),
		...peak(46, 44, 34, "#8AD4C4", "#5AAEAC"),
		meadow(44),
		join(roundTree(20, 91, 13, 19, "#3F9679"), roundTree(80, 92, 10, 14, "")),
		...flag(46, 44),
	],
	(): Shape[] => [
		...peak(24, 56, 20, "#8FA8E8", "#748AD2"),
		...peak(54, 29, 40, "#A5BCF5", "#7C90DC", 0.3),
		meadow(48),
		join(roundTree(84, 92, 10, 14, "#3F9679"), roundTree(74, 93, 7, 10, "")),
		...flag(54, 29),
	],
	(): Shape[] => [
		join(
			sparkle(22, 22, 7, "#FFE9A8"),
			sparkle(82, 28, 5, ""),
			sparkle(34, 8, 3.4, ""),
		),
		...peak(21, 46, 20, "#B79CE4", "#9580D0", 0.3),
		...peak(79, 42, 20, "#B79CE4", "#9580D0", 0.3),
		...peak(50, 17, 36, "#D9B0EA", "#A384D8", 0.36),
		meadow(49),
		join(cloud(24, 76, 40, "#FFFFFF", 12), cloud(76, 68, 34, "", 10)),
		...flag(50, 17),
	],
].map((shapes) => () => toLayers(shapes()));
