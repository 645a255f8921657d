/*
 * Lays out a drooping hound that spreads into a puddle, with all measurements taken from a few
 * numbers per stage. The face hangs in a chain from top: eyes, then nose, then chin, spaced by
 * half. The puddle and the ear tips instead stay near a fixed ground level, so a higher top
 * stretches the body between them. Caps keep the chin and the neck anchor above the puddle while
 * the animal is still low.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	SHADE,
	solid,
	squash,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A hound that has melted into its own puddle, ears first. */
export const sadge: CreatureRecipe = (stage) => {
	const top = byStage(stage, 122, 100, 76, 48, 20);
	const half = byStage(stage, 25, 30, 36, 42, 47);
	const puddle = byStage(stage, 52, 68, 82, 96, 106);
	const ear = byStage(stage, 36, 48, 60, 71, 80);
	// At stage 5 the chain gives eyes at 60.42, nose at 89.56 and chin at 134.21.
	const eyeY = top + half * 0.86;
	const nose = eyeY + half * 0.62;
	// Can fall below the ground line at early stages: stage 1 gives 182.75. That is why the body
	// outline caps its chin point at 160, just above the fixed point at 162; uncapped, the outline
	// would double back on itself.
	const chin = nose + half * 0.95;
	// Describes the left eye; the eye, the lid and the creases added from stage 4 share it, so
	// they stay aligned.
	const face = { x: 100 - half * 0.44, rx: half * 0.32, ry: half * 0.36 };

	return {
		shapes: [
			blob(
				mirrored([
					[100 + half * 0.4, top],
					[100 + half * 0.86, top + half * 0.5],
					[100 + half * 0.84, eyeY + half * 0.2],
					[100 + half * 1.06, nose + half * 0.5],
					[100 + half * 0.86, Math.min(chin + half * 0.2, 160)],
					[100 + half * 0.96, 162],
					[100 + puddle * 0.8, 169],
					[100 + puddle, 177],
					[100 + puddle * 0.6, 183],
				]),
				BODY,
			),
			...moving(
				squash(1.04, 1.04, 100, top),
				twin(
					blob(
						[
							[100 + half * 0.5, top + half * 0.06],
							[100 + half * 1.14, top + half * 0.2],
							[100 + ear * 0.94, top + (170 - top) * 0.4],
							[100 + ear * 1.2, 158],
							[100 + ear * 1.04, 177],
							[100 + ear * 0.7, 168],
							[100 + ear * 0.74, top + (170 - top) * 0.63],
							[100 + half * 1.04, top + (170 - top) * 0.32],
							[100 + half * 0.84, top + half * 0.7],
						],
						SHADE,
					),
				),
			),
			...eye(face.x, eyeY, face.rx, face.ry, {
				look: [half * 0.07, half * 0.08],
				pupil: half * 0.16,
				twin: true,
			}),
			lid(face.x, eyeY, face.rx, face.ry, 0.4, {
				tilt: -22,
				fill: SHADE,
				twin: true,
			}),
			crescent(
				100,
				chin - half * 0.12,
				half * 0.5,
				-half * 0.3,
				EYE,
				half * 0.12,
			),
			solid(
				ellipse(100, nose, half * 0.34, half * 0.22, SHADE),
				...(stage > 3
					? [
							twin(
								crescent(
									face.x,
									eyeY + half * 0.44,
									half * 0.3,
									half * 0.16,
									SHADE,
									half * 0.08,
								),
							),
						]
					: []),
			),
			ellipse(
				100 - half * 0.1,
				nose - half * 0.08,
				half * 0.09,
				half * 0.05,
				EYE,
			),
		],
		motion: squash(1.03, 0.95),
		head: { x: 100, y: top + half * 0.24, width: half * 1.5 },
		neck: {
			x: stage === 1 ? 128 : 100,
			y: Math.min(chin + half * 0.1, 162),
			width: half * 1.8,
		},
	};
};
