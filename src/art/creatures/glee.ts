/*
 * Draws a laughing egg whose features are measured from its half width and its top, so a few
 * numbers per stage reshape the whole. Stalks and pompons are gathered in two lists first, then
 * mirrored and painted under the body. Each stage from the second adds something: feet, arms, a
 * tail and finally tears. The limbs carry a motion of their own about the egg's upper middle, on
 * top of the squash of the body.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	mirrored,
	moving,
	type Point,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

const pompon = ([x, y]: readonly [number, number], size: number) =>
	blob(
		Array.from({ length: 18 }, (_, i): Point => {
			// Steps of 20 degrees, starting at the top, with radii that alternate between 1.06 and
			// 0.84 of the size. This gives nine bumps. The number of points has to stay even, or
			// two outer points would meet where the outline closes.
			const angle = (i * Math.PI) / 9;
			const r = i % 2 ? size * 0.84 : size * 1.06;
			return [
				x + r * Math.sin(angle),
				y - r * Math.cos(angle),
				i % 2 ? 0 : 1.9,
			];
		}),
		SHADE,
	);

/** An egg that laughs with its whole body, pompons last. */
export const glee: CreatureRecipe = (stage) => {
	const half = byStage(stage, 30, 36, 42, 49, 56);
	const top = byStage(stage, 112, 94, 76, 58, 44);
	// Stage 1 has no feet and sits on the ground itself; from stage 2 the egg is lifted to make
	// room for them.
	const sole = byStage(stage, 177, 171, 168, 166, 165);
	const ball = byStage(stage, 9, 11, 13, 15, 18);
	// Eyes, mouth and shoulder hang in a chain from the top, so moving one takes the later ones
	// along. At stage 5 they fall at 78.7, 95.5 and 117.9.
	const eyeY = top + half * 0.62;
	const mouthY = eyeY + half * 0.3;
	const shoulder = mouthY + half * 0.4;

	// Kept apart from the pompons so that each list becomes one shape in its own colour, with the
	// pompons painted over the stalk ends.
	const stalks = [];
	const balls = [];
	// The stalk is laid out upright on the centre line and its points are turned by this function.
	// At stage 5 the tip ends 54.7 beside the pivot and 60.8 above it; mirroring supplies the
	// second antenna.
	const antenna = rotate(-42, 100, top + half * 0.6);
	const tip = antenna(100, top - half * 0.86);
	stalks.push(
		stroke(
			[
				antenna(100, top + half * 0.3),
				antenna(100 + half * 0.14, top - half * 0.24),
				tip,
			],
			half * 0.24,
			BODY,
			half * 0.16,
		),
	);
	balls.push(pompon(tip, ball));
	if (stage > 2) {
		// Stroke and pompon share this point, so the ball stays on the wrist. Its height works out
		// to mouthY, since the shoulder lies the same 0.4 below the mouth as the hand rises.
		const hand = [100 - half * 1.5, shoulder - half * 0.4] as const;
		stalks.push(
			stroke(
				[
					[100 - half * 0.8, shoulder + half * 0.1],
					[100 - half * 1.2, shoulder + half * 0.06],
					hand,
				],
				half * 0.24,
				BODY,
				half * 0.18,
			),
		);
		balls.push(pompon(hand, ball * 1.05));
	}
	// The stalks' inner ends lie within the egg's outline, and the body has to come after them to
	// hide the joints. The tail swings about the egg's foot, so it is kept out of the limbs'
	// group.
	return {
		shapes: [
			...(stage > 3
				? moving(
						rotate(-8, 100, sole),
						stroke(
							[
								[100 + half * 0.5, sole - 12],
								[100 + half * 1.06, sole - 2],
								[100 + half * 1.4, sole + 2],
							],
							half * 0.16,
							BODY,
						),
						pompon([100 + half * 1.4, sole + 2], ball * 0.66),
					)
				: []),
			...(stage > 1
				? [
						twin(
							ellipse(
								100 - half * 0.5,
								174 - half * 0.04,
								half * 0.32,
								half * 0.16,
								SHADE,
								6,
							),
						),
					]
				: []),
			...moving(
				squash(1.06, 1.04, 100, top + half),
				twin(solid(...stalks)),
				twin(solid(...balls)),
			),
			blob(
				mirrored([
					[100 + half * 0.36, top],
					[100 + half * 0.86, top + half * 0.5],
					[100 + half, (top + sole) / 2 + half * 0.2],
					[100 + half * 0.72, sole - 4],
					[100 + half * 0.26, sole],
				]),
				BODY,
			),
			twin(
				crescent(
					100 - half * 0.44,
					eyeY,
					half * 0.28,
					-half * 0.3,
					EYE,
					half * 0.14,
				),
			),
			blob(
				mirrored([
					[100 + half * 0.3, mouthY + half * 0.06, 0.8],
					[100 + half * 0.72, mouthY - half * 0.06, 0.2],
					[100 + half * 0.5, mouthY + half * 0.56],
					[100 + half * 0.14, mouthY + half * 0.76],
				]),
				EYE,
			),
			ellipse(100, mouthY + half * 0.54, half * 0.28, half * 0.15, SHADE),
			...(stage === 5
				? [
						twin(
							blob(
								[
									[100 - half * 0.74, eyeY + 2, 0.3],
									[100 - half * 0.68, eyeY + half * 0.2],
									[100 - half * 0.78, eyeY + half * 0.28],
									[100 - half * 0.86, eyeY + half * 0.18],
								],
								EYE,
							),
						),
					]
				: []),
		],
		motion: squash(0.95, 1.07),
		head: { x: 100, y: top + half * 0.16, width: half * 1.1 },
		neck: { x: 100, y: mouthY + half * 0.8, width: half * 1.9 },
	};
};
