/*
 * Draws a hippo that is mostly mouth and hands it to grown together with its size. The parts are
 * laid out at full size around x = 100, and later stages add nostrils, a tongue, creases and a
 * sweet. Mouth, teeth and motion share one centre line, so they must be moved together.
 */
import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	SHADE,
	type Shape,
	solid,
	twin,
} from "../art/draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

/**
 * The mouth is half its height before the size is applied, so it grows faster than the body.
 */
const BUILDS: Record<Stage, { size: number; mouth: number }> = {
	1: { size: 0.62, mouth: 24 },
	2: { size: 0.72, mouth: 28 },
	3: { size: 0.82, mouth: 32 },
	4: { size: 0.91, mouth: 36 },
	5: { size: 1, mouth: 40 },
};

/**
 * The sign of the height gives the direction: positive hangs down, negative stands up. At stage 5
 * the upper teeth run from 76 to 96 and the lower ones from 140.8 up to 108.8.
 */
const tooth = (x: number, y: number, width: number, height: number): Shape =>
	blob(
		[
			[x - width, y, 0.3],
			[x - width * 0.8, y + height],
			[x + width * 0.8, y + height],
			[x + width, y, 0.3],
		],
		EYE,
	);

/** The tongue grows until it is a slide, with the next sweet on its way. */
const tongue = (end: number, sweet: boolean): Shape[] => [
	blob(
		mirrored([
			[112, 116],
			[125, 132],
			[126, end - 16],
			[112, end],
		]),
		SHADE,
	),
	...(sweet
		? [
				solid(
					ellipse(100, 150, 9, 8, EYE),
					twin(
						blob(
							[
								[106, 150, 0],
								[118, 142, 0.3],
								[118, 158, 0.3],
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
	const { size, mouth } = BUILDS[stage];
	const y = 112;
	// The tongue ends at 154, 166 and 178 from stage 3 on, which is 10, 18 and 26 below the
	// mouth's edge. Its outline needs an end beyond 148, or its points would no longer run
	// downwards.
	return grown(
		{
			shapes: [
				solid(twin(ellipse(134, 170, 18, 9, BODY))),
				blob(
					mirrored([
						[108, 49],
						[124, 38],
						[143, 54],
						[156, 82],
						[182, 112],
						[184, 152],
						[150, 174],
						[110, 176],
					]),
					BODY,
				),
				...(stage > 1 ? [twin(ellipse(90, 70, 4, 3, SHADE, -20))] : []),
				ellipse(100, y, 64, mouth, SHADE),
				...(stage > 2 ? tongue(118 + stage * 12, stage > 4) : []),
				...(stage > 3 ? [twin(crescent(46, 152, 16, 10, SHADE, 4))] : []),
				solid(
					twin(tooth(128, y - mouth * 0.9, 10, mouth * 0.5)),
					twin(tooth(142, y + mouth * 0.72, 9, -mouth * 0.8)),
				),
				...eye(75, 55, 12, 12, { look: [2, 3], pupil: 6, twin: true }),
				lid(75, 55, 12, 12, 0.24, { twin: true }),
			],
			// Points above the mouth's line sink by 16% of their distance to it and the rest stay,
			// so the top of the head, at 49, moves to about 59.
			motion: (x, py) => [x, py + Math.max(0, (y - py) * 0.16)],
			head: { x: 100, y: 43, width: 80 },
			neck: { x: 100, y: 152, width: 84 },
		},
		size,
	);
};
