/*
 * Draws a wolf at full size and scales it by stage, then adds a pot lid that is not scaled. Only
 * the lid's position follows the wolf's size. Most of the wolf is given as its right half and
 * mirrored about x = 100, and head and neck anchors repeat the scaling from the ground line at
 * 176.
 */
import {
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
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
	twin,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

const SIZES = [0.52, 0.64, 0.78, 0.9, 1];

/** The lid of the same old pot, whatever size its bearer has. */
const potLid = (x: number, y: number) => [
	ellipse(x, y, 25, 26, BODY),
	ellipse(x, y, 20, 21, SHADE),
	join(ellipse(x, y, 7, 7.5, BODY)),
	ellipse(x - 2, y - 2.5, 2, 2, EYE),
];

/** Small, and first through the door. */
export const dauntless: CreatureRecipe = (stage) => {
	// Stages count from 1 and the list from 0. The cast tells the compiler that stages 1 to 5 all
	// find an entry.
	const size = SIZES[stage - 1] as number;
	// From back to front: the tail, then legs, body and head as one solid, then the face. Moving
	// the face forward in the list would hide it under the head.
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
		...eye(82, 60, 11, 13, { look: [2, 0], pupil: 6, twin: true }),
		lid(82, 60, 11, 13, 0.22, { tilt: 16, twin: true }),
		blob(
			mirrored([
				[108, 70],
				[118, 82],
				[106, 94],
			]),
			SHADE,
		),
		join(ellipse(100, 73, 6, 4.5, BODY), crescent(100, 82, 8, 5, BODY)),
	];
	// The lid goes through moving but not through scaled. At stage 1 it is 50 wide beside a head
	// anchor of 60 × 0.52 = 31.2, and centred at about 78, 151; at full size it sits at 58, 128.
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
void EYE;
