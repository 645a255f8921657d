/*
 * Paints a pale, misty landscape in muted colours, from the sky and low sun through hills and
 * trees to a path and open ground. Trees are placed right after the hill they stand on and before
 * the next one, so nearer land can overlap them. The path widens from 10 to 220 and ends at y 860,
 * below the 844 of the drawing box, so its end is never seen. The side hills follow it and would
 * cover it where they meet.
 */
import { blob, ellipse, join, stroke } from "../draw";
import {
	cloud,
	faint,
	land,
	landscape,
	roundTree,
	sky,
	spread,
	way,
} from "./place";

/**
 * One colour for stem and leaves, so the joined parts look like a single plant.
 */
const SPROUT = "#7C978B";
/**
 * Grows up from x, y: the stem sways right, then left, and two leaves with opposite tilts sit at
 * its top. All lengths scale with size, which spread sets from about 0.64 at y 330 to 1.06 at y
 * 800.
 */
const sprout = (x: number, y: number, size: number) =>
	join(
		stroke(
			[
				[x, y],
				[x + size, y - 9 * size],
				[x - size, y - 16 * size],
			],
			2.4 * size,
			SPROUT,
			1.4 * size,
		),
		ellipse(x - 6 * size, y - 18 * size, 6.5 * size, 3.2 * size, SPROUT, 24),
		ellipse(x + 5 * size, y - 20 * size, 6 * size, 3 * size, SPROUT, -32),
	);

/** Before the first friend: first light, mist, and hills that wait for colour. */
export const neutral = landscape(({ down, glow }) => [
	sky(down("#A9B8CB", "#CFD1DA", "#F2E0D4", "#FCEBD6"), 300),
	ellipse(262, 190, 260, 180, glow("#FFF3DC", 1, 0.05)),
	ellipse(262, 178, 33, 36, "#FFFBF1"),
	faint(
		0.6,
		join(cloud(78, 128, 130, "#FFFFFF"), cloud(336, 88, 100, "#FFFFFF")),
	),
	land(
		[
			[-30, 176],
			[80, 168],
			[210, 220],
			[420, 208],
		],
		down("#B9C5CE", "#DCDDDA"),
		320,
	),
	land(
		[
			[-30, 238],
			[150, 240],
			[310, 196],
			[420, 206],
		],
		down("#AABDBB", "#D3DAD2"),
		330,
	),
	join(
		roundTree(318, 206, 26, 40, "#9DB3AF"),
		roundTree(340, 208, 34, 54, "#9DB3AF"),
		roundTree(366, 210, 24, 34, "#9DB3AF"),
	),
	land(
		[
			[-30, 238],
			[80, 234],
			[240, 264],
			[420, 250],
		],
		down("#9CB4AA", "#C5D2C7"),
		420,
	),
	join(
		roundTree(18, 242, 44, 70, "#8EA99F"),
		roundTree(52, 244, 28, 42, "#8EA99F"),
	),
	faint(0.8, ellipse(190, 266, 300, 26, glow("#FFFFFF", 0.9))),
	land(
		[
			[-30, 280],
			[140, 284],
			[300, 264],
			[420, 262],
		],
		down("#B4C7B9", "#A3B9AC", "#96AFA2"),
	),
	way(
		[
			[238, 269, 10],
			[222, 300, 22],
			[250, 360, 40],
			[196, 440, 54],
			[150, 540, 88],
			[214, 680, 130],
			[190, 860, 220],
		],
		down("#DFE2D3", "#C6D1C2", "#B0C2B3"),
	),
	blob(
		[
			[-30, 410, 0],
			[50, 420],
			[92, 480],
			[78, 590],
			[-30, 700, 0],
		],
		down("#ADC2B4", "#9BB3A6"),
	),
	blob(
		[
			[420, 540, 0],
			[342, 580],
			[312, 690],
			[330, 850, 0],
			[420, 850, 0],
		],
		down("#A6BDB0", "#8BA599"),
	),
	blob(
		[
			[-30, 660, 0],
			[50, 676],
			[88, 760],
			[52, 850, 0],
			[-30, 850, 0],
		],
		down("#A0B8AB", "#88A296"),
	),
	join(...spread(9, [10, 330, 380, 800], sprout)),
]);
