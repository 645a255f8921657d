import {
	BODY,
	blob,
	EYE,
	ellipse,
	type Motion,
	moving,
	type Point,
	SHADE,
	shift,
	solid,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A star of any size; `turn` in degrees, `waist` is how deep it is cut. */
const star = (
	[x, y]: readonly [number, number],
	size: number,
	fill: string,
	{ waist = 0.5, soft = 0.8, turn = 0, points = 5 } = {},
) =>
	blob(
		Array.from({ length: points * 2 }, (_, i): Point => {
			const angle = ((i * 180) / points + turn) * (Math.PI / 180);
			const r = i % 2 ? size * waist : size;
			return [x + r * Math.sin(angle), y - r * Math.cos(angle), soft];
		}),
		fill,
	);

/** A star on two points, seeing the sky for the first time, every time. */
export const wonder: CreatureRecipe = (stage) => {
	const size = byStage(stage, 34, 49, 63, 76, 86);
	const y = 177 - size * 0.83;
	const ball = size * byStage(stage, 0.44, 0.4, 0.37, 0.35, 0.34);
	const middle = [100, y] as const;

	/** Arms open and lift, the feet stay. */
	const open: Motion = (px, py) => {
		const out = Math.abs(px - 100) / size;
		const up = Math.max(0, (177 - py) / (size * 1.2));
		return [px + (px - 100) * 0.03 * up, py - size * 0.16 * out ** 2 * up];
	};
	const guest = (side: -1 | 1, small: number) =>
		star([100 + side * size * 0.96, y - size * 0.58], small, BODY, {
			turn: side * 16,
			soft: 0.6,
		});

	return {
		shapes: [
			...moving(
				shift(0, -size * 0.06),
				...(stage > 2
					? [
							solid(
								guest(1, size * 0.24),
								...(stage > 3 ? [guest(-1, size * 0.2)] : []),
							),
						]
					: []),
			),
			star(middle, size, BODY, { waist: 0.54 }),
			star(middle, ball * 1.42, SHADE, {
				points: byStage(stage, 8, 8, 9, 10, 12),
				waist: 0.8,
				turn: 36,
				soft: 1.2,
			}),
			ellipse(100, y, ball, ball, EYE),
			ellipse(100, y - ball * 0.24, ball * 0.62, ball * 0.66, BODY),
			solid(
				star([100 - ball * 0.12, y - ball * 0.4], ball * 0.36, EYE, {
					soft: 0.2,
					waist: 0.42,
				}),
				ellipse(
					100 + ball * 0.24,
					y + ball * 0.06,
					ball * 0.1,
					ball * 0.1,
					EYE,
				),
			),
		],
		motion: open,
		head: { x: 100, y: y - size * 0.8, width: Math.max(size * 0.5, 19) },
		neck: { x: 100, y: y + ball * 1.08, width: size * 0.7 },
	};
};
