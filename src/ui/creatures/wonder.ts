/*
 * Draws a star-shaped body around one big eye, with sizes and positions worked out from a single
 * stage size.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	type Point,
	SHADE,
	solid,
	squash,
} from "../art/draw";
import { byStage, type CreatureRecipe } from "./creature";

const star = (
	x: number,
	y: number,
	size: number,
	fill: string,
	{ waist = 0.5, soft = 0.8, turn = 0, points = 5 } = {},
) =>
	blob(
		Array.from({ length: points * 2 }, (_, i): Point => {
			// Even steps give tips and odd ones the notches between them. Five points make ten
			// steps of 36 degrees, starting straight up.
			const angle = ((i * 180) / points + turn) * (Math.PI / 180);
			const r = i % 2 ? size * waist : size;
			return [x + r * Math.sin(angle), y - r * Math.cos(angle), soft];
		}),
		fill,
	);

/** A star on two points, seeing the sky for the first time, every time. */
export const wonder: CreatureRecipe = (stage) => {
	const size = byStage(stage, 34, 48, 62, 76, 88);
	// The two lower tips lie about 0.81 of the size below the centre, so this keeps the feet near
	// 176 as the star grows.
	const y = 177 - size * 0.83;
	const ball = size * byStage(stage, 0.42, 0.4, 0.38, 0.37, 0.36);

	// From stage 4 a second star shows behind; its turn of 36 degrees puts its tips in the front
	// star's notches.
	return {
		shapes: [
			...(stage > 3 ? [star(100, y, size * 0.92, SHADE, { turn: 36 })] : []),
			star(100, y, size, BODY, { waist: 0.54 }),
			ellipse(100, y, ball, ball, EYE),
			ellipse(100, y - ball * 0.2, ball * 0.6, ball * 0.64, BODY),
			solid(
				star(100 - ball * 0.12, y - ball * 0.36, ball * 0.34, EYE, {
					soft: 0.2,
					waist: 0.42,
				}),
				ellipse(
					100 + ball * 0.22,
					y + ball * 0.08,
					ball * 0.1,
					ball * 0.1,
					EYE,
				),
			),
		],
		motion: squash(1.03, 1.03),
		head: { x: 100, y: y - size * 0.84, width: size * 0.5 },
		neck: { x: 100, y: y - size * 0.52, width: size * 0.7 },
	};
};
