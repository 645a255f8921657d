/*
 * Draws a kneeling figure with up to three pairs of raised arms. Nothing is scaled at the end:
 * face, knees, eyes and seats are measured from the head radius of the stage, and the arms from
 * that radius and the height of the top wrist. Arms and palms are computed for the left side in
 * one pass, then mirrored and layered as two groups.
 */
import {
	BODY,
	blob,
	chain,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	sway,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** An open hand, its wrist at x, y, fingers up. */
const hand = (x: number, y: number, size: number, tilt: number) =>
	placed(
		blob(
			[
				[-5, 6],
				[-20, -8, 0.6],
				[-9, -9, 0.3],
				[-14, -28, 0.6],
				[-4, -14, 0.3],
				[0, -32, 0.6],
				[5, -14, 0.3],
				[15, -27, 0.6],
				[9, -8, 0.3],
				[20, -6, 0.6],
				[5, 6],
			],
			BODY,
		),
		chain(squash(size / 24, size / 24, 0, 0), rotate(tilt, 0, 0), shift(x, y)),
	);

/** On its knees, and all arms. */
export const desperate: CreatureRecipe = (stage) => {
	const head = byStage(stage, 25, 29, 33, 37, 41);
	// The y of the first pair's wrists, so a smaller number means a higher reach.
	const reach = byStage(stage, 104, 78, 54, 34, 22);
	const pairs = byStage(stage, 1, 1, 2, 3, 3);
	// Ties the face to the ground: a bigger head sits higher, at about y 139 at stage 1 and 121 at
	// stage 5.
	const faceY = 168 - head * 1.15;
	const thin = byStage(stage, 6, 7, 7, 8, 8);
	const size = byStage(stage, 15, 18, 20, 22, 24);

	/** Each further pair starts lower and reaches out wider. */
	const arms = Array.from({ length: pairs }, (_, pair) => {
		const out = head * (1.12 + pair * 0.5);
		// Each pair starts 22% of the way from reach to y 160 below the one before. At stage 5 the
		// wrists are at y 22, 52.4 and 82.7. The pair is const so that it can be spread as two
		// arguments.
		const wrist = [
			100 - out * 0.94,
			reach + pair * (160 - reach) * 0.22,
		] as const;
		// Must use the same angle and pivot as the hand below, or the palm slides off it.
		const palm = rotate(-6 - pair * 8, ...wrist);
		// Arm and palm are returned apart so that the arms can form one group in one fill and the
		// palms another above it.
		return {
			arm: solid(
				stroke(
					[
						[100 - head * 0.6, faceY + head * 0.7],
						[100 - out * 1.02, faceY + head * 0.2 - pair * 4],
						[100 - out * 1.04, (faceY + wrist[1]) / 2],
						wrist,
					],
					thin,
					BODY,
				),
				hand(...wrist, size, -6 - pair * 8),
			),
			palm: ellipse(
				...palm(wrist[0], wrist[1] - size * 0.28),
				size * 0.26,
				size * 0.22,
				SHADE,
			),
		};
	});

	// The arms come first, so the body and head cover the shoulders where the pairs meet.
	return {
		shapes: [
			...moving(
				sway(-8, 150),
				twin(solid(...arms.map(({ arm }) => arm))),
				twin(solid(...arms.map(({ palm }) => palm))),
			),
			solid(
				blob(
					mirrored([
						[100 + head * 0.4, faceY + head * 0.5],
						[100 + head * 0.9, 160],
						[100 + head * 1.2, 172],
						[100 + head * 0.9, 178],
					]),
					BODY,
				),
				ellipse(100, faceY, head, head * 0.94, BODY),
			),
			twin(ellipse(100 - head * 0.52, 171, head * 0.4, head * 0.17, SHADE, -6)),
			crescent(100, faceY + head * 0.76, head * 0.2, -head * 0.13, EYE),
			...eye(100 - head * 0.42, faceY - head * 0.04, head * 0.36, head * 0.42, {
				look: [head * 0.1, -head * 0.14],
				pupil: head * 0.2,
				twin: true,
			}),
			lid(
				100 - head * 0.42,
				faceY - head * 0.04,
				head * 0.36,
				head * 0.42,
				0.16,
				{
					tilt: -30,
					twin: true,
				},
			),
		],
		motion: squash(1.02, 0.97),
		head: { x: 100, y: faceY - head * 0.74, width: head * 1.4 },
		neck: { x: 100, y: faceY + head * 0.84, width: head * 1.4 },
	};
};
