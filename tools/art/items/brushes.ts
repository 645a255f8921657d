/**
 * Brushes for the pictures of items, in a square of 100 by 100. A thing to wear
 * is drawn for its place: hats stand on a head as wide as x 13 to 87 at y 80,
 * scarves hang on a neck as wide as x 8 to 92 at y 36.
 */
import type { SpriteLayer } from "../../../src/art/draw";
import { disc, fill, group, line } from "../../../src/art/things/marks";

export type Recipe = () => SpriteLayer[];

const channels = (colour: string) =>
	[1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** A colour on its way to another. */
export const mixed = (from: string, to: string, share: number) => {
	const end = channels(to);
	const between = channels(from).map((start, i) =>
		Math.round(start + ((end[i] as number) - start) * share)
			.toString(16)
			.padStart(2, "0"),
	);
	return `#${between.join("")}`;
};

export const lit = (colour: string, share = 0.45) =>
	mixed(colour, "#FFFFFF", share);
export const dark = (colour: string, share = 0.28) =>
	mixed(colour, "#2A1B4A", share);

/** So dark all over that it needs a wide rim of light. */
export const isDim = (...colours: string[]) =>
	colours.flatMap(channels).every((channel) => channel < 0xa0);

/** A rim of light, drawn first: it keeps dark things apart from black creatures. */
export function lightEdge(d: string, primary: string, secondary: string) {
	return isDim(primary, secondary)
		? line(lit(secondary, 0.62), 8, d)
		: line(lit(secondary, 0.35), 4, d);
}

let cuts = 0;

/** Shows of the marks only what lies inside the outline. */
export function inside(d: string, ...marks: SpriteLayer[]): SpriteLayer {
	const id = `cut${++cuts}`;
	return {
		tagName: "g",
		props: {},
		children: [
			{ tagName: "clipPath", props: { id }, children: [fill("black", d)] },
			{ tagName: "g", props: { "clip-path": `url(#${id})` }, children: marks },
		],
	};
}

/** An outline in its colour, with marks on it and a shadow along its lower right. */
export const solid = (
	colour: string,
	d: string,
	{ depth = 6, marks = [] as SpriteLayer[] } = {},
): SpriteLayer[] => {
	// What the outline leaves free when it moves up and left is the shadow.
	const shadow = `M-60-60H160V160H-60Z${d}`;
	return [
		fill(colour, d),
		inside(
			d,
			...marks,
			group(`translate(${-depth} ${-depth * 0.6})`, {
				tagName: "path",
				props: {
					d: shadow,
					fill: dark(colour, 0.75),
					fillOpacity: 0.3,
					"fill-rule": "evenodd",
				},
			}),
		),
	];
};

/** A soft white stroke of light. */
export const gleam = (x: number, y: number, length: number, tilt = 0) =>
	group(
		`translate(${x} ${y}) rotate(${tilt})`,
		disc("#FFFFFF", 0, 0, length * 0.28, length, 0.6),
	);

/** Copies around a middle point. */
export const around = (
	count: number,
	x: number,
	y: number,
	mark: SpriteLayer,
	from = 0,
) =>
	Array.from({ length: count }, (_, i) =>
		group(`translate(${x} ${y}) rotate(${from + (i * 360) / count})`, mark),
	);

export const flower = (
	x: number,
	y: number,
	size: number,
	colour: string,
	{ petals = 5, middle = "#FFC94A", width = 0.4 } = {},
): SpriteLayer[] => [
	...around(
		petals,
		x,
		y,
		disc(dark(colour, 0.16), 0, -size * 0.56, size * width * 1.08, size * 0.48),
	),
	...around(
		petals,
		x,
		y,
		disc(colour, -size * 0.03, -size * 0.55, size * width * 0.9, size * 0.42),
	),
	disc(middle, x, y, size * 0.28),
	disc(lit(middle), x - size * 0.07, y - size * 0.07, size * 0.13),
];

export const leaf = (
	x: number,
	y: number,
	size: number,
	turn: number,
	colour = "#3FA98A",
) =>
	group(
		`translate(${x} ${y}) rotate(${turn}) scale(${size / 30})`,
		fill(colour, "M0 0C-14-8-14-22 0-32 14-22 14-8 0 0Z"),
		fill(dark(colour, 0.2), "M0 0C14-8 14-22 0-32Z"),
	);

/** The rim on which a hat sits, a little bent as a head is. */
export const rim = (colour: string, height: number, bottom = 84) =>
	solid(
		colour,
		`M12 ${bottom - 5 - height}Q50 ${bottom + 5 - height} 88 ${bottom - 5 - height}Q92 ${bottom - 5 - height / 2} 88 ${bottom - 5}Q50 ${bottom + 6} 12 ${bottom - 5}Q8 ${bottom - 5 - height / 2} 12 ${bottom - 5 - height}Z`,
		{ depth: 3 },
	);

export const oval = (x: number, y: number, rx: number, ry = rx) =>
	`M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export const at = (
	x: number,
	y: number,
	turn: number,
	...marks: SpriteLayer[]
) => group(`translate(${x} ${y}) rotate(${turn})`, ...marks);

/** Dots of one colour, from x and y in turns. */
export const dots = (colour: string, size: number, ...xy: number[]) =>
	xy.flatMap((x, i) =>
		i % 2 ? [] : [disc(colour, x, xy[i + 1] as number, size)],
	);

/** One mark at each place of a list like "20 30, 40 30 15": x, y and perhaps a turn. */
export const scattered = (
	places: string,
	mark: (x: number, y: number, turn: number) => SpriteLayer | SpriteLayer[],
) =>
	places.split(", ").flatMap((place) => {
		const [x = 0, y = 0, turn = 0] = place.split(" ").map(Number);
		return mark(x, y, turn);
	});

export const GOLD = "#F7C13C";
export const SILVER = "#BCC4D8";
export const CREAM = "#FFF3E3";
export const INK = "#1D1B22";
/** The black of things: light enough to show on a black creature. */
export const SOOT = "#46425F";
export const RAINBOW = [
	"#EE5A6E",
	"#FF9A4D",
	"#FFD24D",
	"#4CC89B",
	"#74A8F0",
	"#A68BEA",
];

/** The outline of a box with round corners. */
export const slab = (
	x: number,
	y: number,
	width: number,
	height: number,
	r = 4,
) =>
	`M${x + r} ${y}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}Z`;

/** The marks and their mirror image. */
export const both = (...marks: SpriteLayer[]) => [
	group("translate(100 0) scale(-1 1)", ...marks),
	...marks,
];

/** Marks drawn around the origin, put somewhere at some scale. */
export const sized = (
	x: number,
	y: number,
	scale: number,
	...marks: SpriteLayer[]
) => group(`translate(${x} ${y}) scale(${scale})`, ...marks);

/** Level stripes from `top` down, the last one to the bottom. */
export const bands = (
	colours: readonly string[],
	top: number,
	step: number,
	sag = 0,
) =>
	colours.map((colour, i) =>
		fill(colour, `M0 ${top + i * step}q50 ${sag} 100 0V100H0Z`),
	);

/** The marks with a thin grey line around them all. */
export function outlined(marks: SpriteLayer[]): SpriteLayer[] {
	const greyed = ({ tagName, props, children }: SpriteLayer): SpriteLayer[] => {
		if (props["clip-path"] || tagName === "clipPath") return [];
		if (children)
			return [{ tagName, props, children: children.flatMap(greyed) }];
		const strokeWidth = Number(props.strokeWidth ?? 0) + 2.4;
		return [
			{
				tagName,
				props: {
					...props,
					stroke: "#C4BED6",
					strokeWidth,
					strokeLinejoin: "round",
				},
			},
		];
	};
	// A little smaller, to leave the line room inside the square.
	return [sized(1.5, 1.5, 0.97, ...marks.flatMap(greyed), ...marks)];
}
