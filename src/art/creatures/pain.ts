import {
	BODY,
	bar,
	blob,
	chain,
	EYE,
	ellipse,
	join,
	type Point,
	placed,
	rotate,
	SHADE,
	shift,
	squash,
	twin,
} from "../draw";
import type { CreatureRecipe, Stage } from "./creature";

const BUILDS: Record<Stage, { radius: number; spikes: readonly number[] }> = {
	1: { radius: 33, spikes: [12, 20, 10, 16, 24, 9, 18, 12] },
	2: { radius: 38, spikes: [14, 26, 18, 12, 30, 20, 14, 28, 12] },
	3: { radius: 43, spikes: [16, 34, 18, 30, 14, 40, 20, 34, 16, 26] },
	4: { radius: 48, spikes: [18, 42, 20, 36, 24, 46, 18, 40, 26, 38, 16] },
	5: { radius: 52, spikes: [20, 48, 26, 50, 22, 44, 54, 24, 50, 28, 46, 18] },
};

/** An eye squeezed shut: a white angle that points to the nose. */
const squeezed = (x: number, y: number, size: number) =>
	blob(
		[
			[x - size, y - size, 0.2],
			[x + size, y, 0],
			[x - size, y + size, 0.2],
			[x - size * 0.85, y + size * 0.5, 0],
			[x + size * 0.25, y, 0],
			[x - size * 0.85, y - size * 0.5, 0],
		],
		EYE,
	);

/** Clenched teeth around 0, 0, a little crooked. */
const teeth = () =>
	blob(
		[
			[-20, 3, 0.6],
			[-15, -7, 0.7],
			[0, -5],
			[16, -8, 0.7],
			[20, 2, 0.6],
			[14, 8, 0.7],
			[0, 6],
			[-14, 9, 0.7],
		],
		EYE,
	);

const gaps = () =>
	join(
		bar([-19, 1], [19, 0], 2, BODY),
		bar([-9, -8], [-9, 9], 2, BODY),
		bar([1, -8], [1, 9], 2, BODY),
		bar([10, -9], [10, 9], 2, BODY),
	);

/** A sea-urchin that hurts itself on its own spikes. */
export const pain: CreatureRecipe = (stage) => {
	const { radius, spikes } = BUILDS[stage];
	const cy = 174 - radius;
	const count = spikes.length;
	// From one side of the feet over the head to the other.
	const at = (step: number, distance: number, roundness: number): Point => {
		const angle = ((step / count) * 260 + 140) * (Math.PI / 180);
		return [
			100 + Math.cos(angle) * distance,
			cy + Math.sin(angle) * distance,
			roundness,
		];
	};
	const outline = spikes.flatMap((length, i) => [
		at(i, radius, 0.3),
		at(i + 0.5 + (i % 3) * 0.08, radius + length, 0.1),
	]);
	const mouth = chain(
		squash(radius / 50, radius / 50, 0, 0),
		shift(100, cy + radius * 0.45),
	);
	const plaster = (x: number, y: number, tilt: number) => [
		placed(
			blob(
				[
					[x - 13, y - 5, 0.5],
					[x + 13, y - 5, 0.5],
					[x + 13, y + 5, 0.5],
					[x - 13, y + 5, 0.5],
				],
				EYE,
			),
			rotate(tilt, x, y),
		),
		ellipse(x, y, 4, 3, SHADE, tilt),
	];
	return {
		shapes: [
			blob(
				[...outline, at(count, radius, 0.4), [124, 176], [100, 178], [76, 176]],
				BODY,
			),
			twin(ellipse(100 + radius * 0.4, 175, radius * 0.26, 6, BODY)),
			twin(squeezed(100 - radius * 0.45, cy - radius * 0.04, radius * 0.23)),
			placed(teeth(), mouth),
			placed(gaps(), mouth),
			...(stage > 1
				? plaster(100 + radius * 0.4, cy - radius * 0.66, 24)
				: [ellipse(100 + radius * 0.36, cy - radius * 0.6, 8, 5.5, SHADE, 24)]),
			...(stage > 3
				? plaster(100 - radius * 0.3, cy - radius * 0.66, -52)
				: []),
		],
		motion: squash(0.93, 0.95),
		head: { x: 100, y: cy - radius * 0.9, width: radius * 1.5 },
		neck: {
			x: 100 + radius * 0.74,
			y: cy + radius * 0.48,
			width: radius * 0.8,
			tilt: -12,
		},
	};
};
