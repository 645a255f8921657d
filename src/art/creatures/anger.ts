/*
 * Draws a calf with a crater on its head. The stage picks the horn tips and the overall size,
 * smoke for the first two stages and flames after that, then adds lava at stage 4 and a nose ring
 * at stage 5. Everything is drawn at full size and handed to `grown` with the size of the stage.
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
	type Point,
	SHADE,
	type Shape,
	squash,
	stroke,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const SIZES: Record<Stage, number> = {
	1: 0.68,
	2: 0.76,
	3: 0.84,
	4: 0.92,
	5: 1,
};

/** Horn by horn: the tip moves out and up. */
const HORNS: Record<Stage, Point> = {
	1: [154, 84, 0.2],
	2: [164, 74, 0.2],
	3: [172, 64, 0.2],
	4: [180, 50, 0.2],
	5: [178, 34, 0.2],
};

/**
 * Called with 2 at stage 1 and 3 at stage 2, where the third and highest puff appears.
 */
const smoke = (puffs: number) =>
	join(
		ellipse(95, 73, 12, 10, SHADE),
		ellipse(108, 60, 9, 8, SHADE),
		...(puffs > 2 ? [ellipse(98, 47, 6, 5, SHADE)] : []),
	);

/**
 * Two of these lie inside each other, the inner one half as wide. At stage 3 they are 52 and 25
 * high, so their tips reach y 40 and 67. The foot at y 92 is hidden by the head and crater drawn
 * later.
 */
const flame = (height: number, fill: string, width = 1): Shape => {
	const x = (dx: number) => 100 + dx * width;
	const y = (up: number) => 92 - up * height;
	return blob(
		[
			[x(-15), y(0)],
			[x(-20), y(0.4)],
			[x(-17), y(0.78), 0.2],
			[x(-8), y(0.5), 0.6],
			[x(3), y(1), 0.2],
			[x(9), y(0.52), 0.6],
			[x(19), y(0.7), 0.2],
			[x(20), y(0.34)],
			[x(14), y(0)],
		],
		fill,
	);
};

/** What runs down the flanks from the crater. */
const lava = () =>
	twin(
		blob(
			[
				[124, 84],
				[138, 100],
				[148, 120],
				[152, 146],
				[146, 154],
				[141, 144],
				[138, 124],
				[126, 104],
			],
			SHADE,
		),
	);

/**
 * Open at the top, with both ends on the muzzle. It takes the place of the mouth.
 */
const noseRing = () =>
	stroke(
		[
			[92, 142],
			[87, 152],
			[94, 161],
			[106, 161],
			[113, 152],
			[108, 142],
		],
		4,
		EYE,
	);

/** A calf with a volcano for a head: first it smokes, then it burns. */
export const anger: CreatureRecipe = (stage) => {
	// The middle of each horn follows from its tip: at stage 5, with the tip at y 34, the two
	// sides bend at 71 and 75.
	const [tipX, tipY] = HORNS[stage];
	// From 20.6 at stage 1 down to 17.4, so a young calf has larger eyes for its head.
	const eyeSize = 21.4 - stage * 0.8;
	return grown(
		{
			shapes: [
				...moving(
					squash(1.12, 1.18, 100, 88),
					...(stage < 3
						? [smoke(stage + 1)]
						: [flame(22 + stage * 10, SHADE), flame(10 + stage * 5, EYE, 0.5)]),
				),
				twin(
					blob(
						[
							[126, 94],
							[tipX - 14, (tipY + 100) / 2 + 4],
							[tipX, tipY, 0.2],
							[tipX + 9, (tipY + 100) / 2 + 8],
							[tipX - 6, 116],
							[138, 122],
						],
						BODY,
					),
				),
				blob(
					mirrored([
						[106, 88],
						[126, 80],
						[142, 108],
						[158, 142],
						[158, 170],
						[130, 178],
						[110, 172],
					]),
					BODY,
				),
				ellipse(100, 87, 22, 5, SHADE),
				...(stage > 3 ? [lava()] : []),
				...eye(78, 116, eyeSize, eyeSize, {
					look: [5, 3],
					pupil: 10 - stage * 0.5,
					twin: true,
				}),
				lid(78, 116, eyeSize, eyeSize, 0.28, { tilt: 24, twin: true }),
				ellipse(100, 143, 30, 15, SHADE),
				twin(ellipse(90, 138, 4, 3, BODY)),
				stage > 4 ? noseRing() : crescent(100, 152, 13, -6, EYE),
			],
			motion: squash(1.04, 0.94),
			head: { x: 100, y: 84, width: 56 },
			neck: { x: 100, y: 156, width: 64 },
		},
		SIZES[stage],
	);
};
