import {
	blob,
	type Point,
	type Shape,
	type SpriteLayer,
	toLayers,
} from "../draw";

/**
 * A landscape that is stretched over the whole screen, from a small phone to a
 * tablet: drawn in a box of 390 × 844, sky and far hills above, open ground
 * from y 270 down. The id keeps its gradients apart from those of other
 * drawings on the screen.
 */
export type PlaceRecipe = (id: string) => SpriteLayer[];

export const PLACE_BOX = "0 0 390 844";

/** Paints that change within a shape. */
export interface Paints {
	/** Even steps of colour from the top of a shape to its bottom. */
	down: (...colours: string[]) => string;
	/** One colour from one opacity at the top to another at the bottom. */
	veil: (colour: string, top: number, bottom: number) => string;
	/** Light around a middle, solid up to the core (0 to 1) and gone at the rim. */
	glow: (colour: string, opacity?: number, core?: number) => string;
}

type Stop = readonly [offset: number, colour: string, opacity?: number];

/** A place from its shapes, the sky first; its gradients are gathered on the way. */
export const landscape =
	(draw: (paints: Paints) => Shape[]): PlaceRecipe =>
	(id) => {
		const gradients: SpriteLayer[] = [];
		const gradient = (
			tagName: string,
			box: SpriteLayer["props"],
			stops: readonly Stop[],
		) => {
			const name = `${id}-${gradients.length}`;
			gradients.push({
				tagName,
				props: { id: name, ...box },
				children: stops.map(([offset, stopColor, stopOpacity = 1]) => ({
					tagName: "stop",
					props: { offset, stopColor, stopOpacity },
				})),
			});
			return `url(#${name})`;
		};
		const linear = (stops: readonly Stop[]) =>
			gradient("linearGradient", { x1: 0, y1: 0, x2: 0, y2: 1 }, stops);
		const shapes = draw({
			down: (...colours) =>
				linear(colours.map((colour, i) => [i / (colours.length - 1), colour])),
			veil: (colour, top, bottom) =>
				linear([
					[0, colour, top],
					[1, colour, bottom],
				]),
			glow: (colour, opacity = 1, core = 0) =>
				gradient("radialGradient", { cx: 0.5, cy: 0.5, r: 0.5 }, [
					[core, colour, opacity],
					[core + (1 - core) * 0.35, colour, opacity * 0.45],
					[1, colour, 0],
				]),
		});
		return [
			{ tagName: "defs", props: {}, children: gradients },
			...toLayers(shapes),
		];
	};

/** Land below a line that runs from the left edge to the right one. */
export const land = (crest: readonly Point[], fill: string, bottom = 850) =>
	blob([[-30, bottom, 0], ...crest, [420, bottom, 0]], fill);

export const sky = (fill: string, bottom = 850) =>
	land(
		[
			[-30, -6, 0],
			[420, -6, 0],
		],
		fill,
		bottom,
	);

/** A heap of cloud on a flat base. */
export const cloud = (
	x: number,
	y: number,
	width: number,
	fill: string,
	height = width * 0.36,
) => {
	const at = (px: number, py: number, r = 1): Point => [
		x + px * width,
		y - py * height,
		r,
	];
	return blob(
		[
			at(-0.5, 0.06),
			at(-0.47, 0.34),
			at(-0.3, 0.46),
			at(-0.17, 0.88),
			at(0.06, 1),
			at(0.2, 0.62),
			at(0.36, 0.56),
			at(0.5, 0.16),
			at(0.44, 0),
		],
		fill,
	);
};

/** Spots spread evenly over the ground; the nearer, the larger. */
export const spread = <T>(
	count: number,
	[left, top, right, bottom]: readonly [number, number, number, number],
	make: (x: number, y: number, size: number, i: number) => T,
): T[] =>
	Array.from({ length: count }, (_, i) => {
		const along = ((i + 1) * 0.7549 + top * 0.0173) % 1;
		const down = ((i + 1) * 0.5698) % 1;
		const y = top + (bottom - top) * down;
		return make(left + (right - left) * along, y, 0.35 + (0.75 * y) / 844, i);
	});

/** A few blades of grass. */
export const tuft = (x: number, y: number, size: number, fill: string) =>
	blob(
		[
			[x - 7 * size, y, 0],
			[x - 7 * size, y - 11 * size, 0.2],
			[x - 1 * size, y - 4 * size, 0],
			[x + 3 * size, y - 17 * size, 0.2],
			[x + 5 * size, y - 3 * size, 0],
			[x + 11 * size, y - 10 * size, 0.2],
			[x + 9 * size, y, 0],
		],
		fill,
	);

export const faint = (opacity: number, shape: Shape): Shape => ({
	...shape,
	opacity,
});

/** A path or stream, from far to near: the middle and the width at each bend. */
export const way = (
	bends: readonly (readonly [x: number, y: number, width: number])[],
	fill: string,
) =>
	blob(
		[
			...bends.map(([x, y, width]): Point => [x + width / 2, y]),
			...bends.toReversed().map(([x, y, width]): Point => [x - width / 2, y]),
		],
		fill,
	);

/** A round treetop on a short stem, seen from afar. */
export const roundTree = (
	x: number,
	y: number,
	width: number,
	height: number,
	fill: string,
) =>
	blob(
		[
			[x - width * 0.05, y, 0],
			[x - width * 0.06, y - height * 0.24, 0],
			[x - width * 0.42, y - height * 0.28],
			[x - width * 0.44, y - height * 0.66],
			[x, y - height],
			[x + width * 0.44, y - height * 0.66],
			[x + width * 0.42, y - height * 0.28],
			[x + width * 0.06, y - height * 0.24, 0],
			[x + width * 0.05, y, 0],
		],
		fill,
	);
