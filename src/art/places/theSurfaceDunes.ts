import { blob, ellipse, join, ring, stroke } from "../draw";
import { faint, land, landscape, sky } from "./place";

const ripple = (x: number, y: number, w: number) =>
	stroke(
		[
			[x - w, y],
			[x - w * 0.4, y - w * 0.1],
			[x + w * 0.2, y + w * 0.06],
			[x + w, y - w * 0.04],
		],
		w * 0.045,
		"#D49C76",
		0.6,
	);

/** Sand that remembers the wind, in the long light before evening. */
export const theSurfaceDunes = landscape(({ down, glow }) => [
	sky(down("#7FB6C6", "#C4D6C6", "#F7DFB0", "#FFE7B8"), 300),
	faint(
		0.55,
		join(
			ellipse(302, 84, 34, 37, "#FFF6E0"),
			ring(302, 84, 60, 12, 4, "#FFF6E0", -14),
		),
	),
	ellipse(104, 196, 230, 160, glow("#FFF8DA", 1, 0.06)),
	ellipse(104, 190, 35, 38, "#FFFDF0"),
	land(
		[
			[-30, 226],
			[70, 208],
			[180, 234],
			[300, 194, 0.5],
			[420, 232],
		],
		down("#E9BE92", "#F6D7A8"),
		330,
	),
	blob(
		[
			[300, 194, 0.5],
			[420, 232, 0],
			[420, 300, 0],
			[330, 300, 0],
			[318, 240],
			[280, 216],
		],
		down("#D3A083", "#E5B893"),
	),
	land(
		[
			[-30, 262],
			[60, 254],
			[150, 228, 0.4],
			[290, 262],
			[420, 268],
		],
		down("#F7D9A6", "#EDC295"),
	),
	blob(
		[
			[150, 228, 0.3],
			[290, 262],
			[420, 268, 0],
			[420, 300, 0],
			[180, 300, 0],
			[196, 270],
			[156, 250],
		],
		down("#DCA984", "#E8B991"),
	),
	land(
		[
			[-30, 276],
			[130, 288],
			[290, 268],
			[420, 276],
		],
		down("#FBE0B0", "#F2CB9C", "#EBBB8E"),
	),
	blob(
		[
			[420, 352, 0],
			[320, 366],
			[236, 448, 0.7],
			[310, 520],
			[420, 548, 0],
		],
		down("#EDC498", "#E6B389"),
	),
	blob(
		[
			[-30, 610, 0],
			[90, 570],
			[236, 612, 0.5],
			[420, 660, 0],
			[420, 850, 0],
			[-30, 850, 0],
		],
		down("#F8D8A8", "#E8B98D", "#DDA57E"),
	),
	blob(
		[
			[236, 612, 0.4],
			[330, 632],
			[420, 660, 0],
			[420, 850, 0],
			[262, 850, 0],
			[300, 740],
		],
		down("#E3B087", "#D39A75"),
	),
	join(
		ripple(80, 350, 56),
		ripple(130, 372, 44),
		ripple(70, 420, 66),
		ripple(96, 500, 62),
		ripple(70, 664, 60),
		ripple(110, 730, 84),
		ripple(60, 776, 70),
	),
]);
