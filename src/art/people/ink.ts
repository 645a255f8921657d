/**
 * The pen that people are drawn with: flat shapes inside a dark outline, in a
 * box of 200 × 200 with the ground at y 192.
 *
 * Points are written as text, "x,y x,y …". The curve runs smoothly through
 * them, but for a corner at each one that ends in "!".
 */
import {
	blob,
	chain,
	ellipse,
	type Motion,
	type Point,
	placed,
	rotate,
	type Shape,
	type SpriteLayer,
	shift,
	toLayers,
} from "../draw";

export const PERSON_BOX = "0 0 200 200";
export const INK = "#241D33";
const OUTLINE = 2;
export const WHITE = "#FFFDF7";
export const GOLD = "#F7C548";

interface Mark extends Shape {
	pen?: readonly [colour: string, width: number];
	open?: boolean;
}

/** Marks from back to front; `false` leaves out what a stage doesn't have. */
export type Figure = Mark | false | undefined | readonly Figure[];

/** A challenger at one of five stages, as a friend or as a foe. */
export type PersonRecipe = (stage: number, foe: boolean) => Figure;

const marksOf = (figure: Figure): Mark[] => {
	if (!figure) return [];
	return "outlines" in figure ? [figure] : figure.flatMap(marksOf);
};

export const pointsOf = (text: string): Point[] =>
	text.split(" ").map((point) => {
		const [x = 0, y = 0] = point.split(",").map(Number.parseFloat);
		return [x, y, point.endsWith("!") ? 0 : 1];
	});

export const inked = (plain: Shape, width = OUTLINE): Mark => ({
	...plain,
	pen: [INK, width],
});

/** Colour without an outline: shade, stripes, light. */
export const patch = (
	points: string,
	fill: string,
	opacity?: number,
): Mark => ({
	...blob(pointsOf(points), fill),
	opacity,
});

export const shape = (points: string, fill: string, width?: number) =>
	inked(patch(points, fill), width);

/** A shape with a corner at every point. */
export const plate = (points: string, fill: string, width?: number) =>
	shape(`${points.replaceAll(" ", "! ")}!`, fill, width);

export const oval = (...inputs: Parameters<typeof ellipse>) =>
	inked(ellipse(...inputs), Math.min(OUTLINE, 0.6 + inputs[2] / 4));

export const dot = (x: number, y: number, r: number, fill = INK) =>
	ellipse(x, y, r, r, fill);

export const disc = (x: number, y: number, r: number, fill: string) =>
	oval(x, y, r, r, fill);

export const glow = (x: number, y: number, r: number, fill: string): Figure =>
	[1, 0.7].map((part) => ({ ...dot(x, y, r * part, fill), opacity: 0.28 }));

/** A curve whose two ends stay apart. */
export function curve(points: readonly Point[], fill = "none"): Mark {
	const last = points.length - 1;
	const [closed = []] = blob(
		points.map(([x, y, round], i) => [x, y, i % last ? round : 0]),
		fill,
	).outlines;
	return { fill, outlines: [closed.slice(0, -6)], open: true };
}

export const line = (points: string, width = 1.5, colour = INK): Mark => ({
	...curve(pointsOf(points)),
	pen: [colour, width],
});

/** Several marks inside one outline: curls, clouds, fingers. */
export function merged(figure: Figure, outline = OUTLINE): Figure {
	const marks = marksOf(figure);
	const behind = marks.map(
		(mark): Mark => ({
			...mark,
			pen: [INK, (mark.pen?.[1] ?? 0) + 2 * outline],
		}),
	);
	return [behind, marks];
}

/** A thick line with an outline: straps, poles, strands. */
export const cord = (points: string, width: number, colour: string) =>
	merged(line(points, width, colour), 1.5);

/** Round puffs, one at each point, inside one outline. */
export const puffs = (points: string, r: number, fill: string, rim = 1.8) =>
	merged(
		pointsOf(points).map(([x, y]) => dot(x, y, r, fill)),
		rim,
	);

export const beads = (points: string, r: number, fill: string): Figure =>
	pointsOf(points).map(([x, y]) => disc(x, y, r, fill));

export const moved = (motion: Motion, ...figure: Figure[]): Figure =>
	marksOf(figure).map((mark) => placed(mark, motion));

/** Puts down what was drawn around 0,0. Lines keep their width at any size. */
export const at = (
	[x, y, tilt = 0, size = 1]: readonly [number, number, number?, number?],
	...figure: Figure[]
) =>
	moved(
		chain((px, py) => [px * size, py * size], rotate(tilt, 0, 0), shift(x, y)),
		figure,
	);

export const flipped = (figure: Figure, axis = 0) =>
	moved((x, y) => [2 * axis - x, y], figure);

export const pair = (figure: Figure, axis = 0): Figure => [
	figure,
	flipped(figure, axis),
];

export const ground = (half: number, x = 100): Mark => ({
	...ellipse(x, 191, half, 6, INK),
	opacity: 0.16,
});

export const figureLayers = (figure: Figure): SpriteLayer[] =>
	marksOf(figure).flatMap(({ pen, open, ...plain }) =>
		toLayers([plain]).map(({ tagName, props }) => ({
			tagName,
			props: {
				...props,
				...(open && { d: String(props.d).slice(0, -1) }),
				...(pen && {
					stroke: pen[0],
					strokeWidth: pen[1],
					strokeLinecap: "round",
					strokeLinejoin: "round",
				}),
			},
		})),
	);

/** The figure in one colour, without its shadows and lights. */
export const silhouetteOf = (figure: Figure, colour: string): Figure =>
	marksOf(figure)
		.filter(({ opacity }) => opacity === undefined)
		.map((mark) => ({
			...mark,
			fill: mark.fill === "none" ? "none" : colour,
			pen: mark.pen && [colour, mark.pen[1]],
		}));
