/*
 * Paints a city at dusk across the lake from one table of houses. roofs turns the rows into a
 * single outline that mirror draws and reflects, and windows reads the same rows to place lights
 * on the fronts. The windows are painted after the reflection and have none of their own.
 */
import { blob, ellipse, join, type Point } from "../draw";
import { across, bank, gleams, mirror, SHORE } from "./lake";
import { cloud, faint, land, landscape, sky } from "./place";

/** Left edge, width, height; the last tells the roof: flat, round or pointed. */
const HOUSES = [
	[-30, 54, 60, 0],
	[24, 32, 96, 1],
	[56, 38, 70, 0],
	[94, 28, 130, 2],
	[122, 42, 84, 0],
	[226, 34, 78, 1],
	[260, 30, 118, 0],
	[290, 42, 90, 2],
	[332, 32, 140, 1],
	[364, 56, 74, 0],
] as const;

/**
 * Gives only the top line, from left to right. Walls appear because each house starts at the x
 * where its neighbour ends, so widths within a quarter must add up without gaps.
 */
const roofs = (from: number, to: number) =>
	HOUSES.slice(from, to).flatMap(([x, w, h, roof]): Point[] => {
		// Roofs rise above this: [94, 28, 130, 2] has its walls up to y 120 and its point at y 90.
		const top = SHORE - h;
		if (roof === 1)
			return [
				[x, top, 0],
				[x + w * 0.14, top - 10],
				[x + w / 2, top - 17],
				[x + w * 0.86, top - 10],
				[x + w, top, 0],
			];
		// Anything but 0 and 1 becomes pointed.
		return roof
			? [
					[x, top, 0],
					[x + w / 2, top - 30, 0],
					[x + w, top, 0],
				]
			: [
					[x, top, 0],
					[x + w, top, 0],
				];
	});

/** Two quarters with the evening sun between them. */
const SKYLINE: Point[] = [
	[-30, SHORE, 0],
	...roofs(0, 5),
	[164, SHORE, 0],
	[226, SHORE, 0],
	...roofs(5, 10),
	[420, SHORE, 0],
];

const windows = (fill: string) =>
	join(
		...HOUSES.flatMap(([x, w, h], house) =>
			Array.from({ length: 14 }, (_, i) => {
				// Two columns of seven rows: i 5 is the right window of the third row.
				const [column, row] = [i % 2, Math.floor(i / 2)];
				// Skips rows too near the water, then every fourth window, shifted from house to
				// house. The first house, 60 high, keeps three rows, and of i 0 to 5 only 0 and 4
				// stay dark.
				if (row * 14 > h - 24 || (i * 5 + house * 3) % 4 < 1) return [];
				// Columns start at 0.22 and 0.58 of the width and are 0.2 wide, which leaves equal
				// margins at both sides.
				const [left, top] = [
					x + w * (0.22 + column * 0.36),
					SHORE - h + 10 + row * 14,
				];
				return [
					blob(
						[
							[left, top, 0],
							[left + w * 0.2, top, 0],
							[left + w * 0.2, top + 7, 0],
							[left, top + 7, 0],
						],
						fill,
					),
				];
			}).flat(),
		),
	);

/** Across the water the city puts on its lights. */
export const lakeLucidSkyline = landscape(({ down, veil, glow }) => [
	sky(down("#5C5C9E", "#B881AE", "#F7A99B", "#FFD9A8"), SHORE + 2),
	...across(
		ellipse(195, 240, 230, 150, glow("#FFE9BE", 0.85)),
		ellipse(195, 250, 29, 31, "#FFF7DC"),
		faint(
			0.5,
			join(
				cloud(90, 100, 170, "#FFD9CB", 24),
				cloud(310, 80, 130, "#FFD9CB", 18),
				cloud(250, 130, 90, "#FFD9CB", 12),
			),
		),
		land(
			[
				[-30, SHORE, 0],
				[420, SHORE, 0],
			],
			down("#FFDDB4", "#F5B9A8", "#DD9DB2"),
			SHORE + 110,
		),
		...mirror(SKYLINE, down("#6F5C9A", "#A877A6"), veil("#8A6AA3", 0.5, 0.2)),
		windows("#FFE9A8"),
		ellipse(190, 290, 54, 56, glow("#FFF6DC", 0.95)),
		faint(0.7, gleams("#FFF0DC")),
	),
	...bank({
		ground: down("#E3B79F", "#C99AA0", "#A9829F", "#8B6D99"),
		edge: "#FFE6C8",
		grass: "#A57C9A",
		flowers: "#FFE3B0",
		reeds: "#86608F",
	}),
]);
