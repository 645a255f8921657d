/*
 * Builds a crab whose two claws grow at different speeds, on a shell that gains salt grains from
 * stage 3. Pincers are outlined around their wrist and then moved into place, while legs, eyes and
 * shell are measured from wide, top and middle. Arms and claws share a rotation on each side, so
 * they swing as one. The whole body also leans sideways, more the higher a point lies.
 */
import {
	BODY,
	bar,
	blob,
	chain,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	rotate,
	SHADE,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A pincer as tall as `size`, on its wrist at x, y. */
const pincer = (x: number, y: number, size: number, tilt: number) => {
	// Scaling and turning happen about the origin, where the wrist is, and the shift comes last.
	// Shifting first would swing and scale the claw away from its wrist. The outline is about 60
	// tall, hence size / 60.
	const put = chain(
		squash(size / 60, size / 60, 0, 0),
		rotate(tilt, 0, 0),
		shift(x, y),
	);
	// Claw and palm come back separately, so the recipe can merge the claw with its arm and leave
	// out the right palm until stage 4.
	return {
		claw: placed(
			blob(
				[
					[6, 4],
					[-16, -8],
					[-27, -30],
					[-14, -58, 0.4],
					[-4, -44, 0.3],
					[0, -28, 0.2],
					[10, -36, 0.3],
					[20, -52, 0.4],
					[26, -28],
					[18, -4],
				],
				BODY,
			),
			put,
		),
		palm: placed(ellipse(-6, -18, 9, 7, SHADE, -20), put),
	};
};

/** A crab that has taken offence and wears it on its shell. */
export const salty: CreatureRecipe = (stage) => {
	const wide = byStage(stage, 30, 36, 43, 49, 54);
	const top = byStage(stage, 136, 126, 116, 104, 96);
	const stalk = byStage(stage, 14, 20, 24, 30, 34);
	const ball = byStage(stage, 10, 12, 14, 16, 18);
	const great = byStage(stage, 36, 52, 66, 78, 88);
	const small = byStage(stage, 18, 24, 32, 52, 80);
	const middle = (top + 166) / 2;

	// Three right-hand legs, mirrored later. Each has an upper bar out to a knee and a lower bar
	// down to 178. With wide 54, the first starts at x 127 and the last at 148.6, and the knees
	// rise by 4 each time.
	const legs = [0, 1, 2].map((i) => {
		const x = 100 + wide * (0.5 + i * 0.2);
		const foot = 100 + wide * (0.62 + i * 0.36);
		return solid(
			bar([x, middle + 8], [foot + 5, 156 + i * -4], 9, BODY, 7),
			bar([foot + 4, 152 + i * -4], [foot + 2, 178], 8, BODY, 2),
		);
	});
	// The wrists lie 2 units beyond the outer ends of the arm bars in the shapes below, at the
	// same height; move both together or the claws come loose.
	const left = pincer(100 - wide - 10, middle - 8, great, -6);
	const right = pincer(100 + wide + 10, middle - 2, small, 10);
	// A distance from the middle, not a position: the left eye is at 100 - eyeX.
	const eyeX = wide * 0.5;
	const eyeY = top - stalk;
	/** Salt glitters on the shell, the big grains in the middle. */
	const grains = byStage(stage, 0, 0, 3, 5, 7);
	// Grains spread evenly about x 100 and sink with the square of their distance: with 5 grains,
	// off runs from -2 to 2 and the outer ones lie 6 lower. No grains gives an empty list, and the
	// group is then left out.
	const salt = Array.from({ length: grains }, (_, i) => {
		const off = i - (grains - 1) / 2;
		const size = i % 2 ? 4.5 : 7.5;
		const x = 100 + off * wide * 0.25;
		const y = top + 14 + off * off * 1.5;
		return blob(
			Array.from({ length: 8 }, (_, corner): Point => {
				// Eight corners, 45 degrees apart and starting straight up, alternate between full
				// and 0.34 radius, which makes a four-pointed star.
				const angle = (corner * Math.PI) / 4;
				const r = corner % 2 ? size * 0.34 : size;
				return [x + r * Math.sin(angle), y - r * Math.cos(angle), 0.2];
			}),
			EYE,
		);
	});

	return {
		shapes: [
			solid(...legs.map((leg) => twin(leg))),
			...moving(
				rotate(-7, 100 - wide, middle),
				solid(
					bar(
						[100 - wide * 0.7, middle + 6],
						[100 - wide - 8, middle - 8],
						12,
						BODY,
					),
					left.claw,
				),
				left.palm,
			),
			...moving(
				rotate(9, 100 + wide, middle),
				solid(
					bar(
						[100 + wide * 0.7, middle + 6],
						[100 + wide + 8, middle - 2],
						11,
						BODY,
					),
					right.claw,
				),
				...(stage > 3 ? [right.palm] : []),
			),
			blob(
				mirrored([
					[106, top],
					[100 + wide * 0.7, top + 5],
					[100 + wide, middle],
					[100 + wide * 0.72, 160],
					[106, 168],
				]),
				BODY,
			),
			twin(bar([100 - eyeX * 0.8, top + 8], [100 - eyeX, eyeY], 7, BODY)),
			twin(ellipse(100 - eyeX, eyeY, ball, ball, BODY)),
			...eye(100 - eyeX, eyeY, ball * 0.74, ball * 0.76, {
				look: [-ball * 0.2, ball * 0.1],
				pupil: ball * 0.3,
				twin: true,
			}),
			lid(100 - eyeX, eyeY, ball * 0.74, ball * 0.76, 0.45, {
				fill: SHADE,
				tilt: 14,
				twin: true,
			}),
			stroke(
				[-0.24, -0.12, 0, 0.12, 0.24].map(
					(x, i): Point => [
						100 + wide * x,
						middle + 13 + (i % 2 ? -1 : 1) * wide * 0.035,
					],
				),
				wide * 0.08,
				EYE,
			),
			...(grains ? [solid(...salt)] : []),
		],
		// The lean is 0 at y 178 and grows upwards, reaching 4 units at y 89, so the feet stay
		// put.
		motion: (x, y) => [x + ((178 - y) / 178) * 8, y],
		// A hat sits on both eyes; what is left of the face is between them and the scarf.
		head: { x: 100, y: eyeY - ball * 0.6, width: wide + ball },
		neck: { x: 100, y: Math.min(middle + 26, 164), width: wide * 1.2 },
	};
};
