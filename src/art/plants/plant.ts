import {
	blob,
	chain,
	ellipse,
	join,
	type Motion,
	type Point,
	placed,
	rotate,
	type Shape,
	shift,
	solid,
	squash,
	stroke,
} from "../draw";

/** Which of a vivid's three colours takes the place of a plain one. */
export type VividRole = "eye" | "primary" | "secondary";

/**
 * A colour of the plant: as it is in its plain look; in its vivid look the key
 * colour of the role, if the vivid is to change it.
 */
export type Paint = (plain: string, role?: VividRole) => string;

export type PlantStage = 1 | 2 | 3 | 4 | 5;

interface PlantDrawing {
	/** Left, top, width, height; a square, standing on its lower edge. */
	viewBox: string;
	/** Bottom layer first, beginning with the shadow on the ground. */
	shapes: Shape[];
}

export type PlantRecipe = (stage: PlantStage, paint: Paint) => PlantDrawing;

/** Where every plant stands in its box of 200 × 200. */
const GROUND = 186;

/** A plant from its shapes; `shadow` is how far it spreads over the ground, stage by stage. */
export const growing =
	(
		shadow: readonly [number, number, number, number, number],
		draw: (stage: PlantStage, paint: Paint) => readonly Shape[],
	): PlantRecipe =>
	(stage, paint) => ({
		viewBox: "0 0 200 200",
		shapes: [
			{
				...ellipse(100, GROUND, shadow[stage - 1] as number, 9, "#1F1A2E"),
				opacity: 0.14,
			},
			...draw(stage, paint),
		],
	});

/** A part drawn around 0, 0, put where it belongs. */
export const at = (x: number, y: number, turn = 0, size = 1): Motion =>
	chain(squash(size, size, 0, 0), rotate(turn, 0, 0), shift(x, y));

/** A pointed leaf or petal from its foot; it points up, or clockwise from there. */
export const leaf = (
	x: number,
	y: number,
	length: number,
	width: number,
	turn: number,
	fill: string,
) =>
	placed(
		blob(
			[
				[0, 0, 0.3],
				[width / 2, -length * 0.45],
				[0, -length, 0.2],
				[-width / 2, -length * 0.45],
			],
			fill,
		),
		at(x, y, turn),
	);

/** The half of a leaf that lies in its own shade. */
export const halfLeaf = (
	x: number,
	y: number,
	length: number,
	width: number,
	turn: number,
	fill: string,
) =>
	placed(
		blob(
			[
				[0, 0, 0],
				[width / 2, -length * 0.45],
				[0, -length, 0],
			],
			fill,
		),
		at(x, y, turn),
	);

export type Lump = readonly [x: number, y: number, radius: number];

/** A crown of round lumps: all of it in shade, and the light on the upper left of each. */
export const crown = (
	lumps: readonly Lump[],
	light: string,
	shade: string,
): Shape[] => [
	solid(...lumps.map(([x, y, r]) => ellipse(x, y, r, r * 0.94, shade))),
	solid(
		...lumps.map(([x, y, r]) =>
			ellipse(x - r * 0.15, y - r * 0.17, r * 0.76, r * 0.7, light),
		),
	),
];

/** Petals, dots or drops around a middle. */
export const around = (
	count: number,
	make: (turn: number, i: number) => Shape,
	from = 0,
	sweep = 360,
) =>
	solid(
		...Array.from({ length: count }, (_, i) =>
			make(from + (i * sweep) / (sweep === 360 ? count : count - 1), i),
		),
	);

/** Round things with their glints: fruits, pearls, lights. */
export const balls = (
	spots: readonly Lump[],
	fill: string,
	glint = "#FFFFFF",
): Shape[] => [
	join(...spots.map(([x, y, r]) => ellipse(x, y, r, r, fill))),
	{
		...join(
			...spots.map(([x, y, r]) =>
				ellipse(x - r * 0.34, y - r * 0.38, r * 0.27, r * 0.24, glint),
			),
		),
		opacity: 0.75,
	},
];

/** A trunk or branch: wide at the foot, with a flare into the ground. */
export const trunk = (
	points: readonly Point[],
	width: number,
	fill: string,
	endWidth = width * 0.5,
) => stroke(points, width, fill, endWidth);

/** A star with four thin rays. */
export const sparkle = (x: number, y: number, r: number, fill: string) =>
	blob(
		[0, 1, 2, 3, 4, 5, 6, 7].map((i): Point => {
			const reach = i % 2 ? r * 0.22 : r;
			const angle = (i * Math.PI) / 4;
			return [x + reach * Math.sin(angle), y - reach * Math.cos(angle), 0.1];
		}),
		fill,
	);
