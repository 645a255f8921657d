import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
	sway,
} from "../draw";
import { byStage, type CreatureRecipe, type Stage } from "./creature";

const BUILDS: Record<Stage, { head: number; body: number }> = {
	1: { head: 112, body: 0.62 },
	2: { head: 96, body: 0.72 },
	3: { head: 78, body: 0.82 },
	4: { head: 60, body: 0.92 },
	5: { head: 44, body: 1 },
};

const heart = (x: number, y: number, r: number, fill: string) =>
	blob(
		[
			[x, y - r * 0.5, 0.2],
			[x + r * 0.6, y - r],
			[x + r * 1.05, y - r * 0.3],
			[x, y + r, 0.2],
			[x - r * 1.05, y - r * 0.3],
			[x - r * 0.6, y - r],
		],
		fill,
	);

/** Neck and head of a swan that looks back over its shoulder, to the right. */
const neckAndHead = (
	y: number,
	body: number,
	fill: string,
	size = 1,
): Shape[] => {
	const foot = 176 - 30 * body;
	const x = 74;
	const rise = foot - y;
	const neck: Point[] = [
		[98, foot + 10],
		[x - 4, foot - rise * 0.2],
		[x - 22, foot - rise * 0.6],
		[x - 16, foot - rise * 0.95],
		[x, y],
	];
	const lashes = [196, 228, 260].map((degrees) => {
		const angle = (degrees * Math.PI) / 180;
		const on = (reach: number) =>
			[
				x + 4 + reach * Math.cos(angle),
				y + 1 + reach * Math.sin(angle),
			] as const;
		return bar(on(11), on(16), 3, EYE, 2);
	});
	const headed = squash(size, size, x, y);
	const [skull, ...face] = [
		ellipse(x, y, 21, 19, fill),
		// Too far gone for a glint.
		...eye(x + 4, y + 1, 10, 10, { look: [3, 2], pupil: 5 }).slice(0, 2),
		lid(x + 4, y + 1, 10, 10, 0.5, {
			fill: fill === BODY ? SHADE : BODY,
			tilt: 8,
		}),
		solid(...lashes),
	].map((shape) => placed(shape, headed)) as [Shape, ...Shape[]];
	const beak = blob(
		[
			[x + 10, y - 6, 0.3],
			[x + 20, y + 3],
			[x + 27, y + 14, 0.3],
			[x + 8, y + 13, 0.3],
		],
		fill === BODY ? SHADE : BODY,
	);
	return [
		placed(beak, headed),
		solid(stroke(neck, 22 * body, fill, 17), skull),
		...face,
	];
};

/** A swan in love, as far as one can see, with a swan. */
export const lust: CreatureRecipe = (stage) => {
	const { head, body } = BUILDS[stage];
	const on = (x: number, y: number, r = 1): Point => [
		100 + x * body,
		176 - y * body,
		r,
	];
	const lift = 0.5 + stage * 0.1;
	const young = byStage(stage, 1.4, 1.3, 1.2, 1.1, 1);
	const first = neckAndHead(head, body, BODY, young);
	return {
		shapes: [
			...(stage > 4
				? neckAndHead(head, body, SHADE).map((shape) =>
						placed(shape, (x, y) => [200 - x, y]),
					)
				: []),
			...moving(
				squash(1.05, 1.06, 100, 176 - 30 * body),
				blob(
					mirrored([
						on(8, 30),
						on(34, 50 * lift),
						on(60, 86 * lift),
						on(84, 96 * lift, 0.2),
						on(82, 76 * lift, 0.5),
						on(96, 74 * lift, 0.2),
						on(86, 54 * lift, 0.5),
						on(94, 46 * lift, 0.2),
						on(64, 12),
					]),
					BODY,
				),
			),
			...first,
			blob(mirrored([on(10, 40), on(40, 38), on(58, 18), on(36, 0)]), BODY),
			heart(100, 176 - 20 * body, 15 * body, SHADE),
		],
		motion: sway(6, 120),
		head: { x: 72, y: head - 17 * young, width: 38 * young },
		neck: { x: 54, y: 176 - 30 * body - (146 - head) * 0.5, width: 34 },
	};
};
