/*
 * Builds a llama from a handful of measures looked up by stage, so that legs, fleece, neck and
 * head stretch at different rates instead of being scaled as a whole. The body is laid out
 * directly in picture coordinates, while the head is drawn around 0, 0 and carried to the end of
 * the neck by one motion. That same motion also yields the hat's anchor. Curls mark the first four
 * stages, then beads and a fringed blanket take over.
 */
import {
	BODY,
	bar,
	blob,
	chain,
	ellipse,
	eye,
	lid,
	type Motion,
	type Point,
	placed,
	rotate,
	SHADE,
	type Shape,
	shift,
	solid,
	squash,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A llama with its nose up. It has seen you, and that was enough. */
export const disdain: CreatureRecipe = (stage) => {
	const headY = byStage(stage, 126, 101, 78, 60, 46);
	const back = byStage(stage, 154, 143, 134, 128, 122);
	// This is the radius of a fleece tuft, and the neck, curls, beads and blanket are measured
	// from it too, so a change here reaches well beyond the coat.
	const wool = byStage(stage, 12, 15, 18, 21, 24);
	const long = byStage(stage, 24, 31, 38, 45, 52);
	const size = byStage(stage, 0.8, 0.88, 0.96, 1.03, 1.1);
	// The neck keeps to the front leg, which stands at rump - 0.86 * long and so stays 10 to its
	// right at each stage.
	const neckX = 100 - long * 0.86;
	const rump = 110;

	// Offsets are shares of the body's length and of the wool's radius. Eight tufts go round the
	// edge and the last one, at 0, 0, fills the middle.
	const tufts: [number, number][] = [
		[-0.95, -0.1],
		[-0.5, -0.5],
		[0.05, -0.64],
		[0.62, -0.5],
		[1, 0],
		[0.6, 0.5],
		[0, 0.56],
		[-0.6, 0.5],
		[0, 0],
	];
	const fleece = tufts.map(([x, y]) =>
		ellipse(rump + x * long * 0.9, back + y * wool, wool, wool * 0.92, BODY),
	);
	const curls = [
		[-0.3, -0.3],
		[0.5, -0.2],
		[0.1, 0.5],
		[0.86, 0.4],
		[-0.6, 0.4],
	]
		.slice(0, stage)
		.map(([dx = 0, dy = 0]) => {
			// The slice gives stage 3 its first three curls, for example. Each row holds two
			// numbers, so the zero defaults above do not come into play.
			const [x, y, r] = [rump + dx * long * 0.8, back + dy * wool, wool * 0.4];
			return stroke(
				[
					[x - r, y + r * 0.4],
					[x - r * 0.6, y - r * 0.7],
					[x + r * 0.6, y - r * 0.7],
					[x + r * 0.7, y + r * 0.4],
					[x, y + r * 0.4],
				],
				r * 0.36,
				SHADE,
			);
		});
	const legs = [-0.86, -0.46, 0.5, 0.9].flatMap((x) => [
		bar([rump + x * long, back], [rump + x * long, 177], 9 * size, BODY),
		ellipse(rump + x * long, back + wool * 1.1, 8 * size, 10 * size, BODY),
	]);

	// The order matters: turning and sizing happen about 0, 0 while the head is still there, and
	// the shift comes last. Shifted first, the head would swing and shrink around the picture's
	// corner.
	const put: Motion = chain(
		rotate(9, 0, 0),
		squash(size, size, 0, 0),
		shift(neckX, headY),
	);
	// The sides take the full lean but the tip only a fifth of it, so the ear bows outwards
	// instead of tipping over.
	const ear = (x: number, lean: number): Point[] => [
		[x - 6, -12, 0.6],
		[x - 8 + lean, -32],
		[x + lean * 0.2, -48, 0.5],
		[x + 5 + lean, -32],
		[x + 6, -12, 0.6],
	];
	const head = [
		solid(
			blob(ear(-6, -3), BODY),
			blob(ear(17, 5), BODY),
			ellipse(5, -16, 12, 9, BODY),
			ellipse(5, 0, 23, 20, BODY),
			blob(
				[
					[-6, -8],
					[-24, -8],
					[-33, 0],
					[-28, 12],
					[-4, 15],
				],
				BODY,
			),
		),
		solid(
			ellipse(-27, -1, 4, 2.6, SHADE, -40),
			stroke(
				[
					[-30, 7],
					[-23, 6],
					[-16, 9],
				],
				2.6,
				SHADE,
			),
		),
		...eye(-8, -4, 9, 9.5, { look: [1, 4], pupil: 4 }),
		...eye(13, -3, 9, 9.5, { look: [1, 4], pupil: 4 }),
		solid(
			lid(-8, -4, 9, 9.5, 0.55, { fill: SHADE }),
			lid(13, -3, 9, 9.5, 0.55, { fill: SHADE }),
			bar([20, -3], [32, -7], 3.4, SHADE, 1),
			bar([19, -6], [29, -14], 3.4, SHADE, 1),
		),
	].map((shape) => placed(shape, put));
	// Sending the crown through the same motion keeps a hat on the head when the neck or the tilt
	// changes; the anchor's tilt of 9 repeats the turn in that motion.
	const [topX, topY] = put(5, -20);
	const finery: Shape[] = [];
	if (stage > 3) {
		for (const i of [-1.5, -0.5, 0.5, 1.5]) {
			// The square makes the string of beads sag: the outer two sit 6.75 above the base
			// height and the inner two 0.75.
			const y = back - wool * 1.4 - i ** 2 * 3;
			finery.push(ellipse(neckX + 6 + i * wool * 0.42, y, 5.5, 6, SHADE));
		}
	}
	if (stage > 4) {
		// Blanket and tassels both hang from this height; the tassels are centred 4 below it, so
		// they overlap the edge.
		const hem = back + 12;
		finery.push(
			blob(
				[
					[rump - 22, back - wool * 1.3, 0.4],
					[rump + 26, back - wool * 1.34, 0.4],
					[rump + 32, hem, 0.2],
					[rump - 26, hem, 0.2],
				],
				SHADE,
			),
			...[-23, -9, 5, 19, 29].map((x) =>
				ellipse(rump + x, hem + 4, 5, 6, SHADE),
			),
		);
	}

	return {
		shapes: [
			solid(
				...legs,
				...fleece,
				stroke(
					[
						[neckX + 14, back + 6],
						[neckX + 4, back - wool],
						[neckX + 3, (back + headY) / 2],
						[neckX + 5, headY],
					],
					wool * 1.7,
					BODY,
					wool * 0.95,
				),
			),
			...(stage < 5 ? [solid(...curls)] : []),
			...head,
			...(finery.length ? [solid(...finery)] : []),
			...(stage > 4
				? [
						stroke(
							[-20, -10, 0, 10, 20].map(
								(x, i): Point => [rump + 2 + x, back - 8 + (i % 2) * 9, 0],
							),
							5,
							BODY,
						),
					]
				: []),
		],
		// The head turns away, the neck follows halfway, the hooves do not bother.
		motion: (x, y) => {
			// Runs from 0 at the back to 1 at head height, capped at 1.2 for the ears. Halfway up,
			// a point moves 7 * 0.25 = 1.75 left and 1.5 up. The floor of 0 must come before the
			// squaring, or the legs would be dragged along.
			const t = Math.min(1.2, Math.max(0, (back - y) / (back - headY)));
			return x < neckX + 40 ? [x - 7 * t ** 2, y - 3 * t] : [x, y];
		},
		head: { x: topX, y: topY, width: 40 * size, tilt: 9 },
		neck: {
			x: neckX + 4,
			y: headY + 32 * size,
			width: Math.max(21, wool * 1.5),
		},
	};
};
