/** Brushes for small drawings in a square of 100 by 100. */
import type { SpriteLayer } from "../draw";

export type Drawing = readonly SpriteLayer[];

/** A filled outline, as path text. */
export const fill = (colour: string, d: string, opacity = 1): SpriteLayer => ({
	tagName: "path",
	props: { d, fill: colour, ...(opacity < 1 && { fillOpacity: opacity }) },
});

/** A round-ended line, as path text. */
export const line = (
	colour: string,
	width: number,
	d: string,
): SpriteLayer => ({
	tagName: "path",
	props: {
		d,
		fill: "none",
		stroke: colour,
		strokeWidth: width,
		strokeLinecap: "round",
		strokeLinejoin: "round",
	},
});

export const disc = (
	colour: string,
	cx: number,
	cy: number,
	rx: number,
	ry = rx,
	opacity = 1,
): SpriteLayer => ({
	tagName: "ellipse",
	props: { cx, cy, rx, ry, fill: colour, fillOpacity: opacity },
});

/** Moves, turns or scales marks, as the transform text says. */
export const group = (transform: string, ...marks: SpriteLayer[]) => ({
	tagName: "g",
	props: { transform },
	children: marks,
});

/** A star with four slim points. */
export const sparkle = (colour: string, x: number, y: number, size: number) => {
	const waist = size * 0.22;
	const [a, b] = [size - waist, -waist];
	return fill(
		colour,
		`M${x} ${y - size}l${waist} ${a}l${a} ${waist}l${-a} ${waist}l${b} ${a}l${b} ${-a}l${-a} ${b}l${a} ${b}Z`,
	);
};

/** A drop that stands on its round end. */
export const drop = (colour: string, x: number, y: number, size: number) =>
	fill(
		colour,
		`M${x} ${y - size * 1.25}C${x + size * 0.35} ${y - size * 0.6} ${x + size * 0.8} ${y - size * 0.2} ${x + size * 0.8} ${y + size * 0.3}A${size * 0.8} ${size * 0.8} 0 1 1 ${x - size * 0.8} ${y + size * 0.3}C${x - size * 0.8} ${y - size * 0.2} ${x - size * 0.35} ${y - size * 0.6} ${x} ${y - size * 1.25}Z`,
	);

export const heart = (colour: string, x: number, y: number, size: number) =>
	group(
		`translate(${x} ${y}) scale(${size / 20})`,
		fill(
			colour,
			"M0 17C-6 12-19 4-19-7-19-14-14-18-9-18-5-18-2-16 0-12 2-16 5-18 9-18 14-18 19-14 19-7 19 4 6 12 0 17Z",
		),
	);
