/*
 * Draws a serpent as separate pieces that rise from one waterline near y 178: neck with head,
 * humps and tail. A table says where each piece surfaces, and thickness and head size grow evenly
 * with the stage. Nothing connects the pieces except the puddles, which are painted after them and
 * cover the cut ends. Humps and tail move on their own, besides the motion of the whole.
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
	solid,
	squash,
	stroke,
	sway,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

/** Where a hump leaves the ground (its middle) and how high it rises. */
type Hump = readonly [x: number, height: number];

interface Build {
	/** Where the neck leaves the ground, and how high the head is. */
	neck: number;
	/**
	 * A y coordinate, so a smaller number means a higher head: 124 at stage 1 and 40 at stage 5.
	 */
	head: number;
	humps: readonly Hump[];
	tail: number;
}

/**
 * Neck and tail move apart as the stages go up, from 36 between them to 140, and the humps surface
 * in the space that opens.
 */
const BUILDS: Record<Stage, Build> = {
	1: { neck: 110, head: 124, humps: [], tail: 74 },
	2: { neck: 126, head: 106, humps: [[84, 34]], tail: 48 },
	3: { neck: 138, head: 86, humps: [[88, 42]], tail: 38 },
	4: {
		neck: 146,
		head: 64,
		humps: [
			[104, 52],
			[60, 38],
		],
		tail: 20,
	},
	5: {
		neck: 152,
		head: 40,
		humps: [
			[108, 66],
			[58, 46],
		],
		tail: 12,
	},
};

/** A sea serpent whose parts have drifted out of touch. */
export const estrangement: CreatureRecipe = (stage) => {
	const { neck, head, humps, tail } = BUILDS[stage];
	const thick = 12 + stage * 1.4;
	// The unit for the head: skull, mane, eye and lid are multiples of it around x and head, so
	// they keep their proportions.
	const r = 18 + stage * 1.8;
	const x = neck + 8;
	const half = 11;
	const girth = 9 + stage * 0.6;
	// The fin comes first, so the arch is painted over its base. With a height of 66 the arch
	// peaks at 178 - 66 = 112 and the fin's tip reaches 92 at stage 5. The arch's feet stay 22
	// apart whatever the height, so taller humps look steeper.
	const hump = ([at, height]: Hump): Shape[] => [
		blob(
			[
				[at - 6, 178 - height - girth * 0.2, 0.3],
				[at - 7, 176 - height - girth * 1.5, 0.1],
				[at + 9, 178 - height - girth * 0.2, 0.3],
			],
			SHADE,
		),
		stroke(
			[
				[at - half, 175],
				[at - half * 0.94, 176 - height * 0.66],
				[at, 178 - height],
				[at + half * 0.94, 176 - height * 0.66],
				[at + half, 175],
			],
			girth,
			BODY,
		),
	];
	// Widths go by position: neck first, tail second, and from the third on the lookup finds
	// nothing and falls back to the hump's width, 20.6 at stage 5. Keep neck and tail in front
	// when the list changes.
	const puddles = [neck, tail, ...humps.map(([at]) => at)].map((at, i) =>
		ellipse(at, 178, [thick * 0.9, 11][i] ?? half + girth * 0.8, 4.5, SHADE),
	);
	// The neck leans back 8 at about a third of its height and then comes forward to end in the
	// middle of the head, which is painted over it.
	const spine: Point[] = [
		[neck, 174],
		[neck - 8, 178 - (178 - head) * 0.36],
		[neck - 5, head + r * 0.9],
		[x, head],
	];
	// Humps with an even index are pressed to 0.86 while odd ones stretch to 1.16, about their own
	// spot on the waterline, so the feet hardly move. The mane starts at stage 3. The two extra
	// points at stage 5 go in before its last one, because the outline has to run on in order
	// round the edge.
	return {
		shapes: [
			// They come up by turns, never together.
			...humps.flatMap((one, i) =>
				moving(squash(1, i % 2 ? 1.16 : 0.86, one[0], 178), ...hump(one)),
			),
			...moving(
				sway(-6, 40, 178),
				stroke(
					[
						[tail + 4, 179],
						[tail - 2, 162],
						[tail + 2, 150 - stage * 2],
					],
					thick * 0.9,
					BODY,
					3,
				),
				blob(
					[
						[tail, 154 - stage * 2, 0.3],
						[tail - 13, 140 - stage * 3, 0.2],
						[tail + 1, 144 - stage * 3, 0.5],
						[tail + 14, 136 - stage * 3, 0.2],
						[tail + 4, 154 - stage * 2, 0.3],
					],
					BODY,
				),
			),
			...(stage > 2
				? [
						blob(
							[
								[x - r * 0.5, head - r * 0.6],
								[x - r * 1.5, head - r * 0.9, 0.2],
								[x - r * 1.2, head - r * 0.1, 0.5],
								[x - r * 1.7, head + r * 0.4, 0.2],
								[x - r * 0.9, head + r * 0.8, 0.5],
								...(stage > 4
									? ([
											[x - r * 1.5, head + r * 1.6, 0.2],
											[x - r * 0.7, head + r * 1.6],
										] as Point[])
									: []),
								[x - r * 0.3, head + r * 0.6],
							],
							SHADE,
						),
					]
				: []),
			stroke(spine, thick * 1.2, BODY, thick),
			blob(
				[
					[x - r * 0.85, head - r * 0.4],
					[x - r * 0.1, head - r * 0.95],
					[x + r, head - r * 0.4],
					[x + r * 1.55, head + r * 0.2],
					[x + r * 1.1, head + r * 0.7],
					[x - r * 0.4, head + r * 0.75],
				],
				BODY,
			),
			solid(...puddles),
			...eye(x + r * 0.14, head - r * 0.14, r * 0.54, r * 0.56, {
				look: [r * 0.22, 0],
				pupil: r * 0.26,
			}),
			lid(x + r * 0.14, head - r * 0.14, r * 0.54, r * 0.56, 0.3, {
				fill: SHADE,
				tilt: -16,
			}),
			ellipse(x + r * 1.25, head + r * 0.1, 1.8, 1.8, EYE),
		],
		motion: sway(5, 120, 178),
		head: { x, y: head - r * 0.7, width: r * 1.7 },
		neck: { x: neck - 6, y: head + r * 1.35, width: thick * 1.9 },
	};
};
