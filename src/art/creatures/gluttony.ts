/*
 * Draws a hippo with a gaping mouth at one size and hands it to grown with a factor for the stage.
 * The list runs from the dark throat through the tongue and lower jaw to the upper jaw, and this
 * order is what puts the tongue inside the mouth. The upper jaw takes nostrils, tooth and eyes
 * along as it turns about a hinge at the back.
 */
import {
	BODY,
	blob,
	EYE,
	ellipse,
	eye,
	moving,
	type Point,
	rotate,
	SHADE,
	type Shape,
	solid,
	squash,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** It rolls out like a carpet, in time with a sweet that is being saved. */
const tongue = (end: number, sweet: boolean): Shape[] => [
	solid(
		stroke(
			[
				[126, 120],
				[84, 124],
				[56, 134],
				[44, 156],
				[end, 167],
			],
			26,
			SHADE,
			16,
		),
		ellipse(end, 162, 14, 14, SHADE),
	),
	stroke(
		Array.from({ length: 13 }, (_, i): Point => {
			// Thirteen points wind inwards from radius 10 to 1.36 over 8.4 radians, about one and
			// a third turns. The curl stays well within the roll of radius 14 around the same
			// centre.
			const [angle, r] = [i * 0.7 - 0.6, 10 - i * 0.72];
			return [end + r * Math.cos(angle), 162 + r * Math.sin(angle)];
		}),
		2.4,
		BODY,
	),
	...(sweet
		? [
				solid(
					ellipse(88, 124, 8, 7, EYE),
					...[-1, 1].map((side) =>
						blob(
							[
								[88 + side * 5, 124, 0],
								[88 + side * 16, 117, 0.3],
								[88 + side * 16, 131, 0.3],
							],
							EYE,
						),
					),
				),
			]
		: []),
];

/** A hippo that is a bag that is a mouth. */
export const gluttony: CreatureRecipe = (stage) => {
	// Eyes are drawn larger for the small stages to offset part of the shrinking: 17 * 0.54 gives
	// 9.2 at stage 1, where 14 would give 7.6. The sockets are always 5 wider than the eye.
	const r = byStage(stage, 17, 16, 15, 14, 14);
	// The tongue exists from stage 3, so its first two lengths are mere fillers. Later ends move
	// left, 42, 30 and 18, which unrolls it further. From stage 4 the jaw turns by 4 degrees
	// instead of 7.
	return grown(
		{
			shapes: [
				blob(
					[
						[150, 70],
						[64, 52, 0.3],
						[76, 96],
						[62, 146, 0.3],
						[140, 150],
					],
					SHADE,
				),
				...(stage > 2
					? tongue(byStage(stage, 0, 0, 42, 30, 18), stage > 4)
					: []),
				blob(
					[
						[136, 120],
						[112, 140],
						[78, 146],
						[58, 132, 0.7],
						[46, 142],
						[54, 168],
						[90, 177],
						[160, 177],
						[192, 150],
						[190, 100],
						[164, 60],
						[130, 70],
					],
					BODY,
				),
				...moving(
					rotate(stage > 3 ? -4 : -7, 150, 100),
					solid(
						ellipse(152, 34, 9, 13, BODY, 35),
						ellipse(92, 32, r + 5, r + 5, BODY),
						ellipse(124, 30, r + 5, r + 5, BODY),
						blob(
							[
								[172, 110],
								[132, 100],
								[96, 76],
								[52, 74],
								[26, 58],
								[24, 30],
								[48, 20],
								[80, 34],
								[140, 30],
								[176, 66],
							],
							BODY,
						),
					),
					ellipse(40, 33, 5, 3.5, SHADE, -20),
					blob(
						[
							[82, 68, 0.3],
							[83, 90],
							[100, 92],
							[104, 72, 0.3],
						],
						EYE,
					),
					...eye(92, 32, r, r, { look: [-3, 4], pupil: r * 0.5 }),
					...eye(124, 30, r, r, { look: [-3, 4], pupil: r * 0.5 }),
				),
			],
			motion: squash(1.01, 0.98),
			head: { x: 114, y: 7, width: 60 },
			neck: { x: 161, y: 100, width: 54, tilt: -16 },
		},
		byStage(stage, 0.54, 0.66, 0.78, 0.9, 1),
	);
};
