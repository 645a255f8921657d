/*
 * Draws two stamps under a postmark as one static picture. Each stamp is drawn around the origin
 * and then moved and turned as a whole, so its paper, shadow and scene stay aligned.
 */
import { memo } from "react";
import type { SvgProps } from "react-native-svg";
import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	ring,
	type Shape,
	solid,
	stroke,
	toLayers,
} from "#/art/draw";
import { at, leaf } from "#/art/plants/plant";
import { Canvas } from "#/ui/pictures/Canvas";

/**
 * Signs of the four corners in drawing order, clockwise from the top left, as y grows downward.
 */
const corners = [
	[-1, -1],
	[1, -1],
	[1, 1],
	[-1, 1],
] as const;

/**
 * Takes half sizes: 21 and 27 give a sheet 42 wide and 54 high.
 */
const panel = (halfWidth: number, halfHeight: number, fill: string) =>
	blob(
		corners.map(([x, y]): Point => [x * halfWidth, y * halfHeight, 0]),
		fill,
	);

/** Paper with a toothed edge, around the origin. */
function paper(fill: string): Shape {
	// Teeth along the top and bottom reach x = ±21, the corners themselves. Those down the sides
	// stop at y = ±20.25, one step of 6.75 short of the corner teeth.
	const tooth = (x: number, y: number) => ellipse(x, y, 2.3, 2.3, fill);
	const across = [-3, -2, -1, 0, 1, 2, 3].map((step) => step * 7);
	const down = [-3, -2, -1, 0, 1, 2, 3].map((step) => step * 6.75);
	return solid(
		panel(21, 27, fill),
		...across.flatMap((x) => [tooth(x, -27), tooth(x, 27)]),
		...down.flatMap((y) => [tooth(-21, y), tooth(21, y)]),
	);
}

/**
 * The darker sheet comes first and slightly lower right, so it shows as a shadow behind the white
 * one.
 */
const stamp = (x: number, y: number, turn: number, picture: Shape[]) => [
	placed(paper("#DDCFC4"), at(x + 1, y + 1.5, turn)),
	...[paper("#FFFFFF"), ...picture].map((it) => placed(it, at(x, y, turn))),
];

// biome-ignore format: a drawing reads best with each outline on one line
/** A sunrise and a seedling, and the post office's mark over them, 100 × 100. */
const stamps = (): Shape[] => [
	...stamp(33, 41, -12, [
		panel(17, 23, "#F6A09A"),
		ellipse(-2, -2, 9, 9, "#FFEFA8"),
		blob([[-17, 8, 0], [-6, 2], [6, 8], [17, 4, 0], [17, 23, 0], [-17, 23, 0]], "#8D97E4"),
	]),
	...stamp(66, 60, 9, [
		panel(17, 23, "#BDE0EE"),
		stroke([[0, 16], [-1, 6], [0, -3]], 2.4, "#4F9A68"),
		solid(leaf(0, 2, 16, 10, -52, "#5FB27A"), leaf(0, -2, 18, 11, 40, "#5FB27A")),
		blob([[-17, 18, 0], [0, 13], [17, 18, 0], [17, 23, 0], [-17, 23, 0]], "#8E6C5C"),
	]),
	{
		...join(
			ring(76, 25, 14, 14, 1.5, "#525151"),
			ring(76, 25, 9, 9, 1, "#525151"),
			...[18, 24, 30].map((y) =>
				stroke([[38, y], [44, y - 2], [51, y + 1], [58, y - 1]], 1.4, "#525151"),
			),
		),
		opacity: 0.55,
	},
];

export const SvgStamps = memo((props: SvgProps) => (
	<Canvas drawing={toLayers(stamps())} {...props} />
));
