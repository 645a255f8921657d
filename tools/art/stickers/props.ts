import {
	arc,
	bar,
	blob,
	box,
	ellipse,
	type Point,
	ring,
	type Shape,
	solid,
	stroke,
	twin,
} from "../../../src/art/draw";
import { put } from "./kit";

// Things around 0, 0 and about 100 wide: one highlight, one shadow. What is
// worn touches the body at its origin.

export const PINK = "#F78FB0";
export const RED = "#E8583D";
export const DARK_RED = "#C43F2B";
export const GOLD = "#FFCB52";
export const DARK_GOLD = "#EFA22F";
export const PALE_GOLD = "#FFE7A3";
export const GREEN = "#58BE8C";
export const DARK_GREEN = "#38986B";
export const PALE_GREEN = "#96DDB6";
export const BLUE = "#5FB4E5";
export const DARK_BLUE = "#3B8DC4";
export const PALE_BLUE = "#BFE5F8";
export const LILAC = "#9AA2EE";
export const DARK_LILAC = "#737CD0";
export const BROWN = "#B57C4E";
export const DARK_BROWN = "#8D5A36";
export const CREAM = "#FFF3DC";
const DARK_CREAM = "#EBD3A8";

/** Half of a heart hides behind its mirror image. */
export const heart = (fill = PINK, light = "#FFC3D4"): Shape[] => [
	blob(
		[
			[0, -22, 0.1],
			[24, -40],
			[47, -20],
			[36, 12],
			[0, 42, 0.15],
			[-36, 12],
			[-47, -20],
			[-24, -40],
		],
		fill,
	),
	ellipse(-25, -21, 10, 7, light, -35),
];

export const star = (fill = GOLD, points = 5, inner = 0.5): Shape =>
	blob(
		Array.from({ length: points * 2 }, (_, i): Point => {
			const angle = (i * Math.PI) / points - Math.PI / 2;
			const r = i % 2 ? 50 * inner : 50;
			return [Math.cos(angle) * r, Math.sin(angle) * r, i % 2 ? 0.1 : 0.3];
		}),
		fill,
	);

export const partyHat = (fill = BLUE, stripe = GOLD): Shape[] => [
	blob(
		[
			[0, -92, 0.2],
			[42, 2, 0.2],
			[0, 10],
			[-42, 2, 0.2],
		],
		fill,
	),
	blob(
		[
			[-14, -60, 0],
			[15, -60, 0],
			[22, -42, 0],
			[-21, -36, 0],
		],
		stripe,
	),
	blob(
		[
			[-29, -24, 0],
			[31, -24, 0],
			[38, -5, 0],
			[-37, 0, 0],
		],
		stripe,
	),
	ellipse(0, -92, 15, 15, PINK),
	ellipse(-4, -97, 5, 4, "#FFC3D4"),
];

const candle = (fill = PINK): Shape[] => [
	box(-5, -34, 10, 36, fill),
	box(-5, -34, 4, 36, "#FFD0DD"),
	blob(
		[
			[0, -62, 0],
			[8, -45],
			[0, -36],
			[-8, -45],
		],
		DARK_GOLD,
	),
	ellipse(0, -43, 3.5, 5, PALE_GOLD),
];

export const cake = (): Shape[] => [
	...put(candle(), { x: 0, y: -34 }),
	...put(candle(BLUE), { x: -24, y: -32, size: 0.85 }),
	...put(candle(BLUE), { x: 24, y: -32, size: 0.85 }),
	blob(
		[
			[-50, -32, 0.3],
			[50, -32, 0.3],
			[50, 34, 0.3],
			[-50, 34, 0.3],
		],
		CREAM,
	),
	box(-50, 6, 100, 8, PINK),
	blob(
		[
			[-52, -36, 0.4],
			[52, -36, 0.4],
			[52, -14],
			[40, -8],
			[30, -18],
			[18, -6],
			[4, -18],
			[-10, -4],
			[-24, -18],
			[-38, -6],
			[-52, -14],
		],
		PINK,
	),
	ellipse(-36, -28, 8, 3, "#FFC3D4"),
	blob(
		[
			[-60, 32, 0.4],
			[60, 32, 0.4],
			[52, 42, 0.4],
			[-52, 42, 0.4],
		],
		DARK_CREAM,
	),
];

export const balloon = (fill = RED, light = "#FF9C86"): Shape[] => [
	blob(
		[
			[0, 50, 0],
			[8, 60, 0.2],
			[-8, 60, 0.2],
		],
		fill,
	),
	blob(
		[
			[0, -50],
			[40, -14],
			[24, 30],
			[0, 52, 0.6],
			[-24, 30],
			[-40, -14],
		],
		fill,
	),
	ellipse(-17, -22, 8, 13, light, 28),
];

export const string = (
	from: readonly [number, number],
	to: readonly [number, number],
	fill = "#6D7A8C",
	bend = 6,
): Shape =>
	stroke(
		[
			from,
			[(from[0] * 2 + to[0]) / 3 + bend, (from[1] * 2 + to[1]) / 3],
			[(from[0] + to[0] * 2) / 3 - bend, (from[1] + to[1] * 2) / 3],
			to,
		],
		3,
		fill,
	);

export const crown = (): Shape[] => [
	blob(
		[
			[-44, 4, 0.2],
			[-52, -48, 0],
			[-24, -22, 0],
			[0, -62, 0],
			[24, -22, 0],
			[52, -48, 0],
			[44, 4, 0.2],
			[0, 12],
		],
		GOLD,
	),
	blob(
		[
			[-46, -10, 0.1],
			[0, -2],
			[46, -10, 0.1],
			[44, 5, 0.2],
			[0, 13],
			[-44, 5, 0.2],
		],
		DARK_GOLD,
	),
	ellipse(0, 5, 8, 6, RED),
	twin(ellipse(26, 1, 6, 5, BLUE), 0),
	ellipse(0, -62, 8, 8, PALE_GOLD),
	twin(ellipse(52, -48, 7, 7, PALE_GOLD), 0),
];

export const glasses = (): Shape[] => [
	ring(-27, 0, 26, 24, 6, RED),
	ring(27, 0, 26, 24, 6, RED),
	arc(0, 0, 8, -5, 6, RED),
];

export const book = (fill = BLUE, shade = DARK_BLUE): Shape[] => [
	blob(
		[
			[-64, -22, 0.2],
			[0, -12, 0],
			[64, -22, 0.2],
			[64, 32, 0.2],
			[0, 42, 0],
			[-64, 32, 0.2],
		],
		fill,
	),
	blob(
		[
			[0, -12, 0],
			[64, -22, 0.2],
			[64, 32, 0.2],
			[0, 42, 0],
		],
		shade,
	),
	blob(
		[
			[-56, -28],
			[-26, -32],
			[0, -16, 0],
			[0, 34, 0],
			[-28, 20],
			[-56, 24, 0.2],
		],
		CREAM,
	),
	blob(
		[
			[56, -28],
			[26, -32],
			[0, -16, 0],
			[0, 34, 0],
			[28, 20],
			[56, 24, 0.2],
		],
		DARK_CREAM,
	),
];

export const closedBook = (fill: string, shade: string): Shape[] => [
	box(-48, -12, 96, 24, fill),
	box(-40, -6, 90, 12, CREAM),
	box(-48, -12, 10, 24, shade),
];

export const iceCream = (): Shape[] => [
	blob(
		[
			[-34, -2, 0.1],
			[34, -2, 0.1],
			[0, 84, 0.2],
		],
		DARK_GOLD,
	),
	bar([-22, 14], [12, 52], 4, BROWN),
	bar([22, 14], [-12, 52], 4, BROWN),
	bar([0, 2], [18, 26], 4, BROWN),
	bar([0, 2], [-18, 26], 4, BROWN),
	ellipse(0, -56, 33, 30, "#A8E3C9"),
	blob(
		[
			[-40, -8],
			[-36, -36],
			[0, -50],
			[36, -36],
			[40, -8],
			[28, 6],
			[16, -4],
			[4, 12],
			[-10, -2],
			[-26, 6],
		],
		PINK,
	),
	ellipse(-14, -68, 9, 7, "#DDF8EB", -30),
	ellipse(-22, -30, 8, 5, "#FFC3D4", -30),
	ellipse(4, -90, 11, 11, RED),
	ellipse(0, -94, 3.5, 3, "#FFB5A4"),
];

/** A round world with a tree on it. */
export const littleWorld = (): Shape[] => [
	bar([0, -40], [2, -66], 9, DARK_BROWN, 6),
	solid(
		ellipse(-14, -74, 17, 15, DARK_GREEN),
		ellipse(16, -74, 17, 15, DARK_GREEN),
		ellipse(1, -86, 20, 17, DARK_GREEN),
	),
	ellipse(-6, -90, 9, 6, PALE_GREEN),
	ellipse(0, 0, 48, 48, BLUE),
	blob(
		[
			[-46, -14],
			[-26, -41],
			[4, -48],
			[14, -30],
			[-4, -18],
			[-10, 0],
			[-30, 4],
		],
		GREEN,
	),
	blob(
		[
			[14, 0],
			[40, -12],
			[46, 12],
			[28, 36],
			[12, 24],
		],
		GREEN,
	),
	ellipse(-22, -27, 10, 6, PALE_GREEN, -38),
];

export const palette = (): Shape[] => [
	blob(
		[
			[-50, 0],
			[-34, -32],
			[14, -38],
			[50, -14],
			[46, 18],
			[22, 14],
			[14, 34],
			[-28, 34],
		],
		"#E2B07B",
	),
	ellipse(-30, 0, 10, 9, RED),
	ellipse(-14, -21, 10, 9, GOLD),
	ellipse(12, -23, 10, 9, GREEN),
	ellipse(32, -6, 10, 9, BLUE),
	ellipse(-12, 20, 9, 8, CREAM),
];

export const brush = (paint = RED): Shape[] => [
	bar([0, 60], [0, -6], 9, BROWN, 12),
	box(-7, -22, 14, 18, "#B9C4D4"),
	blob(
		[
			[-9, -22],
			[-10, -40],
			[2, -60, 0],
			[10, -38],
			[9, -22],
		],
		paint,
	),
];

/** The three turning arrows of things that are used again. */
export const recycling = (fill = "white"): Shape =>
	solid(
		...[0, 120, 240].flatMap((turn) =>
			put(
				[
					bar([-17, -23], [13, -23], 12, fill),
					blob(
						[
							[12, -38, 0],
							[31, -23, 0],
							[12, -8, 0],
						],
						fill,
					),
				],
				{ tilt: turn },
			),
		),
	);

export const questionMark = (fill = GOLD): Shape =>
	solid(
		stroke(
			[
				[-20, -24],
				[-8, -43],
				[14, -40],
				[18, -20],
				[2, -6],
				[0, 14],
			],
			13,
			fill,
		),
		ellipse(0, 33, 9, 9, fill),
	);

export const spiral = (fill: string, width = 5): Shape =>
	stroke(
		Array.from({ length: 19 }, (_, i): Point => {
			const r = 3 + i * 1.6;
			const a = (i * Math.PI) / 4;
			return [Math.cos(a) * r, Math.sin(a) * r];
		}),
		width,
		fill,
	);

export const wave = (): Shape[] => [
	blob(
		[
			[-110, 30, 0.2],
			[-96, 0],
			[-60, -6],
			[-28, 4],
			[10, -8],
			[50, 2],
			[84, -14],
			[110, 8],
			[104, 34, 0.2],
		],
		BLUE,
	),
	blob(
		[
			[-108, 32, 0.2],
			[-80, 14],
			[-40, 20],
			[0, 12],
			[44, 20],
			[84, 10],
			[106, 32, 0.2],
		],
		DARK_BLUE,
	),
	solid(
		ellipse(-74, -2, 14, 5, "white"),
		ellipse(-50, -1, 9, 4, "white"),
		ellipse(82, -7, 13, 6, "white"),
		ellipse(60, 2, 8, 4, "white"),
	),
];

export const surfboard = (): Shape[] => [
	blob(
		[
			[-112, -2, 0.3],
			[-50, -15],
			[60, -15],
			[118, -14, 0.3],
			[64, 11],
			[-60, 11],
		],
		GOLD,
	),
	blob(
		[
			[-108, 0, 0.2],
			[-50, -3],
			[60, -2],
			[114, -12, 0.2],
			[66, 4],
			[-58, 5],
		],
		RED,
	),
];

export const cloudlet = (fill = "#E3EEF8", light = "#F7FBFF"): Shape[] => [
	solid(
		ellipse(-40, 6, 32, 22, fill),
		ellipse(-10, -12, 34, 28, fill),
		ellipse(30, 3, 34, 25, fill),
		box(-40, 4, 70, 24, fill),
	),
	ellipse(-16, -22, 18, 10, light, -12),
	ellipse(28, -12, 13, 7, light),
];

export const note = (fill = DARK_LILAC): Shape =>
	solid(
		ellipse(-10, 28, 14, 10, fill, -20),
		box(-1, -34, 6, 62, fill),
		blob(
			[
				[2, -36, 0],
				[24, -22],
				[22, -4, 0.3],
				[2, -18, 0],
			],
			fill,
		),
	);
