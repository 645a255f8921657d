import {
	arc,
	bar,
	blob,
	box,
	ellipse,
	join,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { cloud, faint, landscape, roundTree, sky, way } from "../places/place";
import { balls, crown, type Lump, leaf } from "../plants/plant";
import { crag, hill, points } from "./brushes";

const appleTree = (x: number, y: number, s: number): Shape[] => {
	const lump = ([dx, dy, r]: Lump): Lump => [x + dx * s, y + dy * s, r * s];
	const leaves: Lump[] = [
		[-24, -52, 24],
		[24, -52, 24],
		[0, -74, 28],
		[0, -48, 22],
	];
	const apples: Lump[] = [
		[-28, -50, 4.6],
		[-8, -78, 4.6],
		[14, -66, 4.6],
		[30, -46, 4.6],
		[-2, -46, 4.6],
	];
	return [
		faint(0.15, ellipse(x, y, 34 * s, 6 * s, "#3F5A30")),
		bar([x, y], [x, y - 44 * s], 12 * s, "#946448", 7 * s),
		...crown(leaves.map(lump), "#93C56E", "#62A262"),
		...balls(apples.map(lump), "#EF6A5E"),
	];
};

const wheat = [4, 22, 40, 58, 78, 318, 338, 356, 374, 390].map(
	(x, i) => [x, 738 + ((i * 29) % 44), x < 195 ? 10 : -10] as const,
);

/** Fields and orchards in the late sun, and more apples than the basket holds. */
export const gratitudePlace = landscape(({ down, glow }) => [
	sky(down("#86BCE0", "#F6D9C0", "#FFD49C", "#FFEDB8"), 400),
	ellipse(110, 232, 180, 180, glow("#FFF8D4", 1, 0.15)),
	ellipse(110, 232, 38, 38, "#FFFBE4"),
	faint(
		0.85,
		join(cloud(290, 150, 150, "#FFF3E6", 36), cloud(40, 130, 110, "", 24)),
	),
	hill([290, 268, 296, 270, 250], down("#E9BBA4", "#F5D6A8"), 420),
	hill([350, 334, 300, 262, 284], down("#C9D488", "#E6DC96"), 480),
	solid(
		roundTree(282, 276, 24, 34, "#8FB674"),
		roundTree(372, 272, 28, 40, ""),
		roundTree(262, 284, 18, 24, ""),
	),
	box(306, 240, 42, 28, "#FFF4DE"),
	box(336, 216, 6, 16, "#B9604E"),
	crag([300, 242, 312, 222, 342, 222, 354, 242], "#DE7460", 0),
	join(box(313, 250, 9, 18, "#B9774E"), box(331, 249, 10, 9, "")),
	hill([316, 330, 372, 400, 396], down("#FAD47C", "#F0B95E"), 560),
	faint(
		0.4,
		join(
			...[0, 1, 2, 3].map((i) =>
				stroke(
					points([-10, 336 + i * 26, 90, 352 + i * 28, 220, 402 + i * 26]),
					5,
					"#FFF2C0",
					2,
				),
			),
		),
	),
	hill([520, 490, 456, 430, 440], down("#B9D484", "#8EBE76"), 700),
	hill([570, 584, 610, 600, 574], down("#F2B778", "#E39A66"), 760),
	faint(
		0.45,
		join(
			...[0, 1, 2].map((i) =>
				stroke(
					points([
						-10,
						590 + i * 24,
						120,
						610 + i * 24,
						240,
						630 + i * 22,
						400,
						598 + i * 24,
					]),
					5,
					"#FFDDA4",
				),
			),
		),
	),
	hill([650, 668, 690, 672, 650], down("#B4D47E", "#6CA866")),
	way(
		[
			[222, 688, 16],
			[244, 730, 44],
			[196, 790, 80],
			[220, 880, 130],
		],
		down("#FBEBBC", "#EBCB90"),
	),
	...appleTree(48, 700, 1.2),
	...appleTree(340, 690, 0.95),
	faint(0.15, ellipse(130, 782, 40, 7, "#3F5A30")),
	arc(128, 750, 26, -36, 4, "#A06C42"),
	...balls(
		[
			[112, 746, 10],
			[144, 746, 10],
			[128, 741, 11],
			[174, 778, 9],
		],
		"#EF6A5E",
	),
	blob(
		[
			[96, 748, 0.1],
			[160, 748, 0.1],
			[152, 782, 0.4],
			[104, 782, 0.4],
		],
		"#CF9758",
	),
	join(
		bar([95, 750], [161, 750], 6, "#A06C42"),
		bar([100, 762], [156, 762], 2, ""),
		bar([103, 772], [153, 772], 2, ""),
	),
	join(
		...wheat.map(([x, y, lean]) =>
			stroke(
				points([x - lean, 850, x - lean * 0.5, y + 60, x, y + 10]),
				2.4,
				"#E0AA48",
			),
		),
	),
	solid(
		...wheat.flatMap(([x, y, lean]) => [
			leaf(x, y + 12, 15, 7, lean, "#FFD873"),
			...[1, 2, 3, 4].flatMap((row) =>
				[-36, 36].map((turn) =>
					leaf(
						x - lean * 0.09 * row,
						y + 10 + row * 8,
						14,
						6.4,
						lean + turn,
						"",
					),
				),
			),
		]),
	),
]);
