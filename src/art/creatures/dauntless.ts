/*
 * Draws a caped wolf that carries a pot lid as a shield. Cape, mane, body and face are built at
 * full size and scaled by stage, but the lid is added after scaling, so it looks huge on the
 * smallest wolf. Only the lid's position follows the stage factor, and the two seats are computed
 * with it too.
 */
import {
	arc,
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.52, 2: 0.64, 3: 0.78, 4: 0.9, 5: 1 };

/** The lid of the same old pot, whatever size its bearer has. */
const potLid = (x: number, y: number) => [
	ellipse(x, y, 25, 26, BODY),
	ellipse(x, y, 20, 21, SHADE),
	ellipse(x, y, 6, 6.5, BODY),
	placed(crescent(x, y - 11, 9, -4, EYE, 2.5), rotate(-40, x, y)),
];

/** A mane of flames, blown back by the same wind as the cape. */
const mane = (size: number) =>
	placed(
		blob(
			[
				[84, 40],
				[94, 12],
				[118, -4],
				[160, -16, 0.1],
				[146, 6, 0.6],
				[166, 10],
				[196, 2, 0.1],
				[178, 30, 0.6],
				[188, 36],
				[210, 34, 0.1],
				[190, 62],
				[150, 92],
				[100, 90],
			],
			SHADE,
		),
		squash(size, size, 100, 66),
	);

/** Small, and first through the door. */
export const dauntless: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	// Eyes are drawn larger for the young, 15.2 at stage 1 down to 12 at stage 5, which makes up
	// for part of the scaling that follows.
	const r = 12 + (5 - stage) * 0.8;
	// Bottom layer first: the cape and, from stage 4, the mane lie behind the body and head. The
	// mane's own size is multiplied by the stage factor later, giving about 0.70 and then 0.92.
	const wolf: Shape[] = [
		...moving(
			rotate(-6, 112, 96),
			blob(
				[
					[110, 92],
					[150, 104],
					[186, 88],
					[208, 98, 0.2],
					[198, 120],
					[212, 146, 0.2],
					[176, 152],
					[140, 166],
					[112, 150],
				],
				SHADE,
			),
		),
		...(stage >= 4
			? moving(rotate(-5, 110, 70), mane(stage === 5 ? 0.92 : 0.78))
			: []),
		solid(
			twin(
				stroke(
					[
						[114, 140],
						[124, 174],
					],
					20,
					BODY,
					16,
				),
			),
			twin(ellipse(128, 174, 14, 6, BODY)),
			blob(
				mirrored([
					[116, 88],
					[136, 102],
					[130, 134],
					[122, 152],
				]),
				BODY,
			),
			blob(
				mirrored([
					[106, 38],
					[122, 34],
					[136, 8, 0.1],
					[148, 50],
					[162, 74, 0.2],
					[142, 84],
					[114, 100],
				]),
				BODY,
			),
		),
		...eye(81, 62, r, r * 1.15, { look: [2, 0], pupil: r * 0.55, twin: true }),
		lid(81, 62, r, r * 1.15, 0.17, { tilt: 12, twin: true }),
		ellipse(100, 82, 14, 11, SHADE),
		join(ellipse(100, 76, 6, 4.5, BODY), arc(101, 84, 6, 3.5, 2.6, BODY)),
	];
	// The lid's centre goes from about 78, 151 at stage 1 to 58, 128 at stage 5, while its radius
	// stays at 25 by 26. Anything moved into wolf would be scaled as well.
	return {
		shapes: [
			...scaled(wolf, size),
			...moving(rotate(3), ...potLid(100 - 42 * size, 176 - 48 * size)),
		],
		motion: squash(1.01, 0.985),
		head: { x: 100, y: 176 - 140 * size, width: 60 * size },
		neck: { x: 100, y: 176 - 78 * size, width: 56 * size },
	};
};
