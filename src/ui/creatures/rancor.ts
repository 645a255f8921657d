/*
 * Draws a heavy beast with plates along its back and a lower jaw that moves apart from the head.
 * The parts are built at full size and shrunk together, while the jaw and plates also grow by
 * stage.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	rotate,
	SHADE,
	type Shape,
	scaled,
	solid,
	squash,
	stroke,
	sway,
} from "../art/draw";
import type { CreatureRecipe } from "./creature";

const SIZES = [0.56, 0.68, 0.8, 0.9, 1];

/**
 * One back plate: a triangle with a wide foot at y + 10 and a sharp tip, pushed sideways by lean.
 */
const plate = (x: number, y: number, height: number, lean: number) =>
	blob(
		[
			[x - 13, y + 10, 0.2],
			[x + lean, y - height, 0.1],
			[x + 15, y + 10, 0.2],
		],
		SHADE,
	);

/** It has not forgotten, and it has the jaw for it. */
export const rancor: CreatureRecipe = (stage) => {
	const size = SIZES[stage - 1] as number;
	// The x of the muzzle's front, which moves left with age: 12 at stage 1, -12 at stage 5. Upper
	// and lower jaw both use it, so they lengthen together.
	const jaw = 12 - (stage - 1) * 6;
	const beast: Shape[] = [
		solid(
			...[94, 112, 130, 148, 164].map((x, i) =>
				plate(
					x,
					104 + Math.abs(i - 1.5) * 3,
					16 + stage * 7 - Math.abs(i - 1.5) * 6,
					6,
				),
			),
		),
		...moving(
			rotate(-8, 160, 130),
			stroke(
				[
					[150, 134],
					[184, 138],
					[204, 116],
					[200, 84],
				],
				44,
				BODY,
				3,
			),
		),
		solid(
			ellipse(122, 134, 54, 32, BODY),
			...[84, 104, 142, 160].map((x) =>
				stroke(
					[
						[x, 146],
						[x - 2, 175],
					],
					17,
					BODY,
					19,
				),
			),
		),
		...moving(
			rotate(-7, 76, 138),
			blob(
				[
					[84, 136],
					[40, 144],
					[jaw + 4, 142],
					[jaw, 154],
					[40, 162],
					[84, 162],
				],
				BODY,
			),
		),
		blob(
			[
				[96, 104],
				[74, 94],
				[56, 110],
				[jaw + 14, 118],
				[jaw - 4, 126],
				[jaw + 2, 138],
				[50, 142],
				[90, 144],
			],
			BODY,
		),
		...eye(72, 112, 12, 12, { look: [-4, 1] }),
		lid(72, 112, 12, 12, 0.4, { tilt: -14, fill: SHADE }),
	];
	// Only the shapes pass through scaled, so the anchors repeat the scaling by hand around [100,
	// 176]. At size 1 the head is at [76, 96]; at 0.56 it is near [86.6, 131.2].
	return {
		shapes: scaled(beast, size),
		motion: squash(1.01, 0.98),
		head: { x: 100 - 24 * size, y: 176 - 80 * size, width: 50 * size },
		neck: { x: 100 - 10 * size, y: 176 - 42 * size, width: 60 * size },
	};
};
void [crescent, EYE, sway];
