/*
 * Draws a ram with folded arms, one stamping leg and horns that curl further with each stage. Body
 * and limbs are laid out at full size, the head is enlarged separately about a point at its base,
 * and grown then scales the lot with seats and movement. The head seat runs through the same
 * enlargement, which keeps a hat on the head at every stage.
 */
import {
	BODY,
	bar,
	blob,
	crescent,
	EYE,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** The left horn: up, out, down and in again, an eighth of a turn a step. */
const horn = (x: number, y: number, size: number, steps: number) => {
	// The root lies to the right of the curl's centre, behind the head, which is drawn after the
	// horns.
	const points: Point[] = [[x + size * 1.1, y - size * 0.5]];
	for (let i = 0; i <= steps; i++) {
		// Angles fall from -70 degrees, and since y points down this runs up and over to the left.
		// Seven steps end at -385, a little more than a full turn.
		const angle = (-70 - i * 45) * (Math.PI / 180);
		// The curl tightens by 9% of size a step, to 0.37 of it after seven. Twelve steps would
		// turn the radius negative.
		const r = size * (1 - i * 0.09);
		points.push([x + r * Math.cos(angle), y + r * Math.sin(angle)]);
	}
	return stroke(points, size * 0.8, SHADE, size * 0.2);
};

/** A ram that will not move over. */
export const defiance: CreatureRecipe = (stage) => {
	const steps = byStage(stage, 2, 4, 5, 6, 7);
	const curl = byStage(stage, 24, 26, 28, 31, 34);
	const face = byStage(stage, 1.6, 1.36, 1.16, 1.08, 1.04);
	// Works on shapes and on bare points alike, which is how the head seat uses it.
	const headed = squash(face, face, 100, 92);

	// Called twice for the near arm, 23 wide and then 17 in the other fill, leaving an edge of 3
	// on either side.
	const arm = (width: number, fill: string) =>
		stroke(
			[
				[62, 96],
				[54, 118],
				[88, 126],
				[128, 112],
			],
			width,
			fill,
		);
	const leg = (x: number) =>
		bar([100 + x * 0.8, 140], [100 + x, 170], 24, BODY, 28);
	const hoof = (x: number) =>
		bar([100 + x, 167], [100 + x, 177], 28, SHADE, 32);
	// Right half only, outer and inner points in turn.
	const flames: Point[] = [
		[106, 60, 0.3],
		[150, 40, 0.3],
		[150, 66, 0.4],
		[182, 62, 0.3],
		[168, 88, 0.4],
		[190, 102, 0.3],
		[158, 114, 0.4],
		[168, 134, 0.3],
		[130, 130, 0.4],
	];

	// The far arm is the near one mirrored and raised by 2, drawn first so the near arm crosses
	// over it.
	return grown(
		{
			shapes: [
				...(stage > 2
					? moving(squash(1.05, 1.1, 100, 120), blob(mirrored(flames), BODY))
					: []),
				solid(
					blob(
						mirrored([
							[118, 78],
							[148, 92],
							[146, 126],
							[132, 150],
							[106, 154],
						]),
						BODY,
					),
					leg(24),
				),
				...moving(shift(0, -6), leg(-24), hoof(-26)),
				solid(
					hoof(26),
					placed(arm(17, SHADE), (x, y) => [200 - x, y - 2]),
				),
				arm(23, BODY),
				arm(17, SHADE),
				...[
					twin(horn(54, 50, curl, steps)),
					blob(
						mirrored([
							[114, 18],
							[134, 30],
							[132, 58],
							[124, 86],
							[108, 94],
						]),
						BODY,
					),
					...eye(83, 50, 15, 14, { look: [2, 3], pupil: 6, twin: true }),
					lid(83, 50, 15, 14, 0.4, { tilt: 14, twin: true }),
					blob(
						mirrored([
							[102, 42, 0.4],
							[122, 32, 0.4],
							[118, 40, 0.4],
							[102, 50, 0.4],
						]),
						SHADE,
					),
					crescent(100, 80, 12, -5, EYE, 4),
				].map((shape) => placed(shape, headed)),
			],
			motion: squash(1.02, 0.98),
			head: { x: 100, y: headed(100, 24)[1], width: 58 * face },
			neck: { x: 100, y: 94, width: 84 },
		},
		byStage(stage, 0.46, 0.6, 0.74, 0.88, 1),
	);
};
