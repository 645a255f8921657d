/*
 * Draws a low scorpion whose tail of plates curls over its head, gaining one plate per stage.
 * Tail, legs and claws are built at full size and scaled together. The head and neck anchors are
 * outside that call and apply the same size by hand, so a change to the layout has to be repeated
 * there.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	moving,
	paired,
	rotate,
	SHADE,
	scaled,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.62, 2: 0.72, 3: 0.82, 4: 0.9, 5: 0.96 };

/** Plates along an arch from the back over the head, with the sting at its end. */
const tail = (plates: number) => {
	// Degrees for plate i: 66, 39, 12, -15 and so on, carrying the arch from low on the right up
	// and over.
	const bend = (i: number) => 66 - i * 27;
	// Finds a point on an ellipse around (104, 84). Here out moves away from that centre and on
	// moves along the arch towards the sting. Plate 0 lands near (130.8, 147.9), close to the
	// pivot the recipe turns the tail about.
	const at = (i: number, out = 0, on = 0) => {
		const angle = (bend(i) * Math.PI) / 180;
		const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
		return [
			104 + (66 + out) * cos + on * sin,
			84 + (70 + out) * sin - on * cos,
		] as const;
	};
	// Plates use indexes 0 to plates - 1, and the sting takes the next one, so it follows the last
	// plate whatever their number.
	const row = Array.from({ length: plates }, (_, i) => i);
	return [
		solid(
			...row.map((i) =>
				ellipse(...at(i), 17 - i, 18.5 - i * 0.4, BODY, bend(i)),
			),
			blob(
				[
					at(plates, 12, -17),
					at(plates, 15, 8),
					at(plates, 2, 26),
					[...at(plates, -26, 40), 0.1],
					at(plates, -12, 16),
					at(plates, -11, -17),
				],
				BODY,
			),
		),
		solid(
			...row.map((i) => ellipse(...at(i, 2), 9 - i * 0.6, 3.4, SHADE, bend(i))),
		),
	];
};

const leg = (hip: number, foot: number) =>
	stroke(
		[
			[hip, 148],
			[(hip + foot) / 2 + 4, 146],
			[foot, 176],
		],
		8,
		BODY,
		4,
	);

/**
 * Outlines the left claw; the recipe mirrors it for the right.
 */
const claw = () =>
	blob(
		[
			[64, 146],
			[44, 132],
			[20, 128],
			[2, 138],
			[-3, 158, 0.1],
			[12, 149],
			[28, 158, 0.2],
			[14, 164],
			[2, 164, 0.1],
			[12, 178],
			[38, 179],
			[60, 164],
		],
		BODY,
	);

/** A scorpion that looks down on everybody, from below. */
export const scorn: CreatureRecipe = (stage) => {
	// Anchors scale by distance from (100, 176). The neck's pivot, 30 * size right and up from
	// there, is the scaled form of the tail's (130, 146), so what is worn there follows the tail.
	const size = SIZES[stage];
	return {
		shapes: scaled(
			[
				...moving(rotate(6, 130, 146), ...tail(stage + 2)),
				twin(solid(leg(140, 162), leg(136, 148))),
				ellipse(100, 142, 52, 34, BODY),
				...moving(paired(rotate(5, 140, 150)), twin(claw())),
				...eye(80, 134, 15, 16, { look: [-5, 4], twin: true }),
				lid(80, 134, 15, 16, 0.5, { twin: true, fill: SHADE, tilt: 6 }),
				blob(
					[
						[88, 160],
						[104, 160],
						[120, 152, 0.1],
						[106, 166],
					],
					EYE,
				),
			],
			size,
		),
		motion: squash(1.01, 0.98),
		head: { x: 100, y: 176 - 68 * size, width: 70 * size },
		// Its chin is on the ground, so the tail wears the scarf.
		neck: {
			x: 100 + 69 * size,
			y: 176 - 82 * size,
			width: 38 * size,
			tilt: 12,
			motion: rotate(6, 100 + 30 * size, 176 - 30 * size),
		},
	};
};
