/*
 * Draws a serpent as separate humps, a tail and a neck with a head, which do not touch above the
 * ground. Each stage reads its positions from a table, while thickness and head size grow by
 * formula, so no scaling follows. Humps are split into two moving groups by their place in the
 * list, and the head and neck anchors come from the same numbers as the drawing.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	type Point,
	SHADE,
	type Shape,
	shift,
	solid,
	stroke,
	sway,
} from "../art/draw";
import type { CreatureRecipe, Stage } from "./creature";

/** Middle, half the width and height of a hump. */
type Hump = readonly [x: number, half: number, height: number];

/**
 * The neck is an x and the head a y, so a smaller head value means a taller animal.
 */
interface Build {
	/** Where the neck leaves the ground, and how high the head is. */
	neck: number;
	head: number;
	humps: readonly Hump[];
	/**
	 * The tail's x; left out, no tail is drawn.
	 */
	tail?: number;
}

/**
 * Humps are listed from the neck backwards. The order matters, since neighbours in the list land
 * in different groups: at stage 5 those at 116 and 30 move together, and the one at 68 apart.
 */
const BUILDS: Record<Stage, Build> = {
	1: { neck: 118, head: 122, humps: [[78, 16, 24]] },
	2: { neck: 128, head: 106, humps: [[84, 19, 34]], tail: 46 },
	3: {
		neck: 140,
		head: 86,
		humps: [
			[100, 20, 44],
			[56, 16, 30],
		],
		tail: 22,
	},
	4: {
		neck: 150,
		head: 64,
		humps: [
			[108, 22, 58],
			[60, 18, 40],
		],
		tail: 20,
	},
	5: {
		neck: 158,
		head: 42,
		humps: [
			[116, 22, 74],
			[68, 18, 52],
			[30, 13, 32],
		],
		tail: 4,
	},
};

/**
 * An arch through five points, with both feet at 178. The height is that of the line's middle, so
 * the stroke's thickness comes on top of it.
 */
const hump = ([x, half, height]: Hump, thick: number): Shape =>
	stroke(
		[
			[x - half, 178],
			[x - half * 0.9, 176 - height * 0.55],
			[x, 176 - height],
			[x + half * 0.9, 176 - height * 0.55],
			[x + half, 178],
		],
		thick,
		BODY,
	);

/**
 * The base starts 0.3 of the thickness above the hump's line, still within the stroke, so no gap
 * shows. At stage 1 the hump's line peaks at 152, and the fin runs from about 147.6 to 133.
 */
const fin = ([x, half, height]: Hump, thick: number): Shape =>
	blob(
		[
			[x - half * 0.5, 176 - height - thick * 0.3, 0.3],
			[x - half * 0.3, 176 - height - thick * 1.3, 0.2],
			[x + half * 0.5, 176 - height - thick * 0.3, 0.3],
		],
		SHADE,
	);

/** A sea serpent whose parts have drifted out of touch. */
export const estrangement: CreatureRecipe = (stage) => {
	const { neck, head, humps, tail } = BUILDS[stage];
	const thick = 13 + stage * 1.6;
	const r = 17 + stage * 2;
	const x = neck + 10;
	// Indexes count from 0, so this holds the first and third humps.
	const odd = humps.filter((_, i) => i % 2 === 0);
	const even = humps.filter((_, i) => i % 2 === 1);
	// From the ground upwards. The last point is the middle of the head, so the head drawn later
	// covers the neck's end.
	const spine: Point[] = [
		[neck, 178],
		[neck - 8, (178 + head) / 2 + 14],
		[neck - 4, head + r],
		[x, head],
	];
	// Fins come before humps so that the arches cover their bases. With one hump the second group
	// is empty and adds no shapes.
	const group = (some: readonly Hump[]) =>
		some.length === 0
			? []
			: [
					solid(...some.map((one) => fin(one, thick))),
					solid(...some.map((one) => hump(one, thick))),
				];
	return {
		shapes: [
			...moving(shift(0, 0), ...group(odd)),
			...moving(shift(0, 0), ...group(even)),
			...(tail === undefined
				? []
				: [
						stroke(
							[
								[tail + 8, 178],
								[tail + 2, 164],
								[tail + 6, 150],
							],
							thick * 0.7,
							BODY,
							3,
						),
					]),
			stroke(spine, thick * 1.15, BODY, thick),
			blob(
				[
					[x - r * 0.9, head - r * 0.5],
					[x, head - r * 0.9],
					[x + r * 1.1, head - r * 0.4],
					[x + r * 1.7, head + r * 0.2],
					[x + r * 1.2, head + r * 0.7],
					[x - r * 0.3, head + r * 0.8],
				],
				BODY,
			),
			...eye(x + r * 0.2, head - r * 0.1, r * 0.5, r * 0.52, {
				look: [r * 0.2, 0],
				pupil: r * 0.24,
			}),
			lid(x + r * 0.2, head - r * 0.1, r * 0.5, r * 0.52, 0.36, {
				fill: SHADE,
				tilt: -14,
			}),
			ellipse(x + r * 1.35, head + r * 0.1, 2, 2, EYE),
		],
		motion: sway(5, 120),
		head: { x, y: head - r * 0.7, width: r * 1.7 },
		neck: { x: neck - 6, y: head + r * 1.5, width: thick * 1.9 },
	};
};
