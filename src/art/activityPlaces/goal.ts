import { bar, ellipse, join, solid, stroke } from "../draw";
import { cloud, faint, landscape, sky, tuft, way } from "../places/place";
import { blossoms, crag, hill, points, stars } from "./brushes";

const pine = (x: number, y: number, h: number, fill: string) =>
	solid(
		bar([x, y], [x, y - h * 0.3], h * 0.07, fill),
		...[0.12, 0.36, 0.58].map((from, i) => {
			const half = h * (0.27 - i * 0.06);
			return crag(
				[
					x - half,
					y - h * from,
					x,
					y - h * (from + 0.44),
					x + half,
					y - h * from,
				],
				fill,
			);
		}),
	);

/** Sunrise over a sea of cloud; a path leads to the flag on the peak. */
export const goalPlace = landscape(({ down, glow, veil }) => [
	sky(down("#7F8FE0", "#E9B0CE", "#FFD2A8", "#FFF0C4"), 480),
	stars(14, [10, 20, 370, 130], "#FFF8E8"),
	ellipse(96, 268, 190, 190, glow("#FFF6D0", 1, 0.15)),
	ellipse(96, 268, 40, 40, "#FFFCEA"),
	faint(
		0.8,
		join(
			cloud(70, 170, 130, "#FFE6E4", 26),
			cloud(360, 214, 110, "#FFE6E4", 22),
		),
	),
	crag(
		[
			-30, 500, -30, 330, 20, 286, 70, 336, 120, 306, 220, 400, 420, 280, 420,
			500,
		],
		down("#D9A6C9", "#F8CFC4"),
	),
	crag(
		[
			30, 560, 150, 340, 186, 306, 268, 156, 318, 250, 346, 272, 430, 420, 430,
			560,
		],
		down("#C795C6", "#E9B5C4"),
	),
	crag(
		[
			268, 156, 318, 250, 346, 272, 430, 420, 430, 540, 250, 540, 290, 400, 262,
			320, 282, 250,
		],
		down("#8E76B8", "#BD9AC6"),
		0,
	),
	crag([268, 155, 222, 240, 244, 228, 256, 256, 282, 250], "#FFF6EC", 0),
	crag([268, 155, 282, 250, 296, 236, 319, 251], "#DCD0F2", 0),
	bar([268, 158], [268, 122], 2.2, "#6B5596"),
	crag([269, 122, 282, 125, 298, 131, 282, 135, 269, 140], "#FFB838", 0.4),
	stroke(
		points([120, 470, 220, 420, 176, 372, 246, 330, 222, 292, 254, 262]),
		5,
		"#FFE6D2",
		1.5,
	),
	solid(
		cloud(30, 560, 280, down("#FFEFE0", "#F6C9CF"), 110),
		cloud(340, 566, 300, "", 120),
	),
	hill([548, 540, 556, 544], down("#F8D0D0", "#D9AED4"), 720),
	solid(
		cloud(110, 640, 260, veil("#FFF4EA", 1, 0), 74),
		cloud(370, 650, 200, "", 70),
	),
	hill([640, 664, 650, 690, 700], down("#A495CB", "#8478B4")),
	solid(
		pine(22, 656, 84, "#6E68A6"),
		pine(62, 668, 58, ""),
		pine(372, 704, 70, ""),
	),
	hill([760, 716, 690, 716, 690], down("#A9CF9F", "#5E9C86")),
	way(
		[
			[214, 692, 12],
			[184, 722, 34],
			[226, 772, 62],
			[170, 870, 130],
		],
		down("#FBE8C4", "#E6C39A"),
	),
	ellipse(306, 764, 30, 12, "#7E77A8"),
	ellipse(304, 747, 22, 10, "#9A92C0", -5),
	ellipse(308, 733, 14, 8, "#B8AED6", 8),
	ellipse(305, 722, 8, 6, "#DCD0F2"),
	solid(pine(14, 850, 170, down("#4C8A7C", "#356B68"))),
	join(
		tuft(108, 760, 1, "#5E9C86"),
		tuft(356, 790, 1.3, ""),
		tuft(268, 822, 1.3, ""),
		tuft(266, 724, 0.8, ""),
	),
	...blossoms(
		[
			[130, 742, 6],
			[84, 800, 8],
			[338, 812, 9],
			[362, 740, 6],
			[290, 796, 7],
		],
		"#FFF6EC",
		"#FFB838",
	),
]);
