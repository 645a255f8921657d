import type { SpriteLayer } from "../draw";

export const gold = {
	shine: "#FFF8D6",
	light: "#FFE594",
	mid: "#F3BE45",
	deep: "#C9871F",
	edge: "#7C4A12",
};

/** A gradient from top to bottom, leaning to the right by `lean`. Paths use it as `url(#id)`. */
export const gradient = (
	id: string,
	colours: readonly string[],
	lean = 0,
): SpriteLayer => ({
	tagName: "defs",
	props: {},
	children: [
		{
			tagName: "linearGradient",
			props: { id, x1: 0, y1: 0, x2: lean, y2: 1 },
			children: colours.map((stopColor, i) => ({
				tagName: "stop",
				props: { offset: i / (colours.length - 1), stopColor },
			})),
		},
	],
});

export const outlined = (
	fill: string,
	stroke: string,
	strokeWidth: number,
	d: string,
): SpriteLayer => ({
	tagName: "path",
	props: { d, fill, stroke, strokeWidth, strokeLinejoin: "round" },
});
