/*
 * Draws a spider whose geometry comes from one row of numbers per stage: body height, body radius
 * and the span of its legs. Face and anchors are multiples of the radius, so they keep their place
 * as the body grows.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	moving,
	paired,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	twin,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

const SPIDERS = [
	{ y: 144, r: 22, reach: 50, knee: 22 },
	{ y: 132, r: 26, reach: 62, knee: 34 },
	{ y: 120, r: 30, reach: 74, knee: 46 },
	{ y: 110, r: 34, reach: 86, knee: 56 },
	{ y: 104, r: 38, reach: 98, knee: 66 },
];

/** A spider that is ever so pleased to see you. */
export const malice: CreatureRecipe = (stage) => {
	const { y, r, reach, knee } = SPIDERS[stage - 1] as (typeof SPIDERS)[0];
	// Builds a leg and its twin, with the knee at 78% of the reach and the foot at 177. At stage
	// 1, leg(1, 1) bends at [139, 122] and lands at [150, 177]. The small ellipse rounds the joint
	// between the two strokes.
	const leg = (out: number, up: number) => {
		const bend = [100 + reach * out * 0.78, y - knee * up] as const;
		return twin(
			solid(
				stroke([[100 + r * 0.5, y], bend], 8, BODY, 6),
				stroke([bend, [100 + reach * out, 177]], 6, BODY, 2),
				ellipse(...bend, 3.6, 3.6, BODY),
			),
		);
	};
	// By reach, the legs alternate between the two groups, 1 and 0.6 against 0.82 and 0.42, so
	// neighbours turn opposite ways.
	return {
		shapes: [
			...moving(paired(rotate(-4, 100, y)), solid(leg(1, 1), leg(0.6, 0.5))),
			...moving(
				paired(rotate(4, 100, y)),
				solid(leg(0.82, 0.86), leg(0.42, 0.1)),
			),
			ellipse(100, y - r * 0.9, r * 1.05, r, BODY),
			ellipse(100, y + r * 0.2, r * 0.95, r * 0.8, BODY),
			...eye(100 - r * 0.36, y + r * 0.02, r * 0.26, r * 0.28, {
				look: [r * 0.04, r * 0.04],
				twin: true,
			}),
			join(
				twin(ellipse(100 - r * 0.72, y - r * 0.2, r * 0.1, r * 0.11, EYE)),
				twin(ellipse(100 - r * 0.44, y - r * 0.44, r * 0.1, r * 0.11, EYE)),
				twin(ellipse(100 - r * 0.14, y - r * 0.5, r * 0.08, r * 0.09, EYE)),
			),
			blob(
				[
					[100 - r * 0.6, y + r * 0.36, 0.2],
					[100, y + r * 0.56],
					[100 + r * 0.6, y + r * 0.36, 0.2],
					[100, y + r * 0.86],
				],
				EYE,
			),
			ellipse(100, y - r * 1.3, r * 0.4, r * 0.3, SHADE),
		],
		motion: squash(1, 0.97),
		head: { x: 100, y: y - r * 1.8, width: r * 1.6 },
		neck: { x: 100, y: y + r * 0.9, width: r * 1.5 },
	};
};
