import {
	blob,
	chain,
	ellipse,
	join,
	type Point,
	placed,
	rotate,
	shift,
} from "../draw";
import { faint, land, landscape, sky, spread } from "./place";

const CRATERS = [
	[92, 350, 40],
	[324, 392, 54],
	[196, 470, 34],
	[60, 566, 62],
	[330, 624, 74],
	[150, 742, 60],
] as const;

/** The ring before the planet (from 0 degrees on) or behind it (from 180). */
const halfRing = (from: number) => {
	const at = (degrees: number, rx: number, ry: number): Point => {
		const angle = (degrees * Math.PI) / 180;
		return [rx * Math.cos(angle), ry * Math.sin(angle)];
	};
	const steps = [0, 30, 60, 90, 120, 150, 180].map((step) => from + step);
	const band = [
		...steps.map((step) => at(step, 98, 20)),
		...steps.toReversed().map((step) => at(step, 86, 13)),
	];
	return placed(
		blob(band, "#FCEBDD"),
		chain(shift(262, 130), rotate(-14, 262, 130)),
	);
};

/** A rock with a wide head on a thin neck, worn by winds long gone. */
const mushroomRock = (
	x: number,
	y: number,
	w: number,
	h: number,
	fill: string,
) =>
	blob(
		[
			[x - w * 0.34, y, 0],
			[x - w * 0.2, y - h * 0.5],
			[x - w * 0.6, y - h * 0.7],
			[x - w * 0.3, y - h],
			[x + w * 0.4, y - h * 0.94],
			[x + w * 0.56, y - h * 0.66],
			[x + w * 0.16, y - h * 0.48],
			[x + w * 0.3, y, 0],
		],
		fill,
	);

/** A quiet plain above everything, with a ringed neighbour for company. */
export const theSurface = landscape(({ down, glow }) => [
	sky(down("#3B3A73", "#7468AE", "#C3A3D0", "#FBD6CF"), 300),
	join(
		...spread(26, [4, 10, 386, 180], (x, y, _, i) =>
			ellipse(x, y, 0.9 + (i % 3) * 0.5, 1 + (i % 3) * 0.5, "#F5EBFF"),
		),
	),
	ellipse(262, 128, 150, 150, glow("#FFE3D6", 0.5, 0.2)),
	halfRing(180),
	ellipse(262, 128, 56, 60, down("#FFE9D2", "#F4B7B4", "#B98AC0")),
	faint(
		0.45,
		join(
			blob(
				[
					[208, 112],
					[260, 122],
					[316, 110],
					[317, 120],
					[262, 134],
					[206, 122],
				],
				"#FFF5E2",
			),
			blob(
				[
					[208, 142],
					[260, 154],
					[314, 140],
					[310, 148],
					[262, 164],
					[212, 152],
				],
				"#FFF5E2",
			),
		),
	),
	halfRing(0),
	land(
		[
			[-30, 216],
			[80, 196],
			[220, 232],
			[420, 204],
		],
		down("#A58FC4", "#D9BBD6"),
		330,
	),
	join(
		mushroomRock(38, 262, 84, 112, down("#C3A4CE", "#7F6BAC")),
		mushroomRock(104, 264, 44, 52, down("#C3A4CE", "#7F6BAC")),
	),
	land(
		[
			[-30, 254],
			[130, 264],
			[280, 246],
			[420, 262],
		],
		down("#E2CDE4", "#C3B1DA", "#AFA0D0"),
	),
	land(
		[
			[-30, 420],
			[110, 398],
			[280, 440],
			[420, 420],
		],
		down("#D5C2E2", "#B6A7D5", "#A596CA"),
	),
	land(
		[
			[-30, 640],
			[130, 676],
			[290, 630],
			[420, 650],
		],
		down("#C6B5DD", "#A697CB", "#9486BD"),
	),
	join(...CRATERS.map(([x, y, r]) => ellipse(x, y, r, r * 0.3, "#EADAEC"))),
	join(
		...CRATERS.map(([x, y, r]) =>
			ellipse(x, y + r * 0.05, r * 0.88, r * 0.23, down("#8F80BA", "#B9A9D6")),
		),
	),
]);
