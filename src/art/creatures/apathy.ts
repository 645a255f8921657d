/*
 * Stacks one pancake per stage and gives each a pair of half-shut eyes. The loop fills four lists,
 * for rims, cakes, eyes and lids, and the result lays them over each other kind by kind, with the
 * syrup between cakes and eyes.
 */
import {
	BODY,
	blob,
	eye,
	lid,
	mirrored,
	type Point,
	SHADE,
	type Shape,
	solid,
	together,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A pancake. Later more pancakes, each less interested than the one above. */
export const apathy: CreatureRecipe = (stage) => {
	const half = byStage(stage, 44, 54, 64, 74, 84);
	const thick = 31;
	const step = thick + 1;
	// Worked out so that the lowest pancake ends at y 177. At stage 5 the top is 18, and 18 + 4 *
	// 32 + 31 gives 177.
	const top = 177 - thick - step * (stage - 1);
	const drift = [0, 8, -6, 5, -4];

	const pancake = (
		x: number,
		y: number,
		w: number,
		deep: number,
		fill: string,
	) => {
		// Just the right side, from top to bottom; `mirrored` adds the left one around x.
		const edge: Point[] = [
			[x + w * 0.6, y],
			[x + w, y + deep * 0.38],
			[x + w * 0.95, y + deep * 0.8],
			[x + w * 0.5, y + deep],
		];
		return blob(mirrored(edge, x), fill);
	};
	const rims: Shape[] = [];
	const cakes: Shape[] = [];
	const faces: Shape[][] = [];
	const lids: Shape[] = [];
	for (let i = 0; i < stage; i++) {
		const y = top + step * i;
		const x = 100 + (drift[i] ?? 0);
		// The factor runs 0.86, 0.905, 0.95, 0.995 and 0.86 again, so the widths look uneven but
		// stay the same on each drawing.
		const w = half * (0.86 + ((i * 5) % 4) * 0.045);
		// The rim ends 6 lower than the cake on it, and that strip shows as its side.
		rims.push(pancake(x, y + 1, w, thick - 1, SHADE));
		cakes.push(pancake(x, y, w * 0.99, thick - 6, BODY));
		const r = thick * 0.26;
		// Runs 0.44, 0.59, 0.74, 0.89 and then 0.92, where the cap holds back 1.04.
		const shut = Math.min(0.44 + i * 0.15, 0.92);
		for (const side of [-1, 1]) {
			const eyeX = x - half * 0.06 + side * half * 0.23;
			const eyeY = y + thick * 0.42;
			faces.push(
				eye(eyeX, eyeY, r * 1.15, r, { look: [2, 1.5], pupil: r * 0.42 }),
			);
			lids.push(lid(eyeX, eyeY, r * 1.15, r, shut, { fill: SHADE }));
		}
	}
	// The x of the run of syrup. It ends about 51 below the top, on the second pancake, so it
	// needs at least two.
	const drop = 100 + half * 0.66;
	const syrup: Point[] = [
		[100 - half * 0.5, top + 1],
		[100 - half * 0.1, top - 5],
		[100 + half * 0.46, top - 3],
		[drop + 7, top + 8],
		[drop + 6, top + thick],
		[drop + 8, top + thick * 1.4],
		[drop, top + thick * 1.64],
		[drop - 8, top + thick * 1.4],
		[drop - 5, top + thick],
		[drop - 7, top + 10],
		[100 + half * 0.3, top + 3],
	];

	return {
		shapes: [
			solid(...rims),
			solid(...cakes),
			...(stage > 1 ? [blob(syrup, SHADE)] : []),
			...together(...faces),
			solid(...lids),
		],
		// Only the top one slides, and not far.
		motion: (x, y) => [y < top + step ? x + 7 : x, y],
		head: { x: 100, y: top - 4, width: half * 0.8 },
		// On the edge of the top pancake: anywhere else it would cover somebody's eyes.
		neck: {
			x: 100 + half * 0.6,
			y: top + thick * 0.3,
			width: half * 0.62,
		},
	};
};
