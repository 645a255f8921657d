import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	lid,
	mirrored,
	moving,
	type Point,
	rotate,
	SHADE,
	solid,
	squash,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const SIZES: Record<Stage, number> = { 1: 0.6, 2: 0.7, 3: 0.8, 4: 0.9, 5: 1 };

/** The right wing: a hand of flames, with more and longer fingers. */
const WINGS: Record<Stage, readonly Point[]> = {
	1: [
		[126, 108],
		[150, 92],
		[158, 66, 0.2],
		[166, 98],
		[184, 92, 0.2],
		[168, 124],
		[130, 130],
	],
	2: [
		[126, 104],
		[146, 82],
		[150, 52, 0.2],
		[162, 84],
		[180, 66, 0.2],
		[178, 98],
		[194, 102, 0.2],
		[168, 128],
		[130, 130],
	],
	3: [
		[126, 102],
		[144, 76],
		[144, 40, 0.2],
		[159, 78],
		[176, 48, 0.2],
		[176, 86],
		[197, 78, 0.2],
		[182, 114],
		[158, 130],
		[130, 130],
	],
	4: [
		[126, 100],
		[142, 70],
		[140, 28, 0.2],
		[157, 72],
		[174, 32, 0.2],
		[175, 80],
		[200, 60, 0.2],
		[186, 104],
		[203, 106, 0.2],
		[166, 130],
		[130, 130],
	],
	5: [
		[126, 98],
		[140, 62],
		[134, 12, 0.2],
		[154, 66],
		[170, 10, 0.2],
		[173, 74],
		[202, 36, 0.2],
		[187, 96],
		[212, 82, 0.2],
		[188, 122],
		[160, 132],
		[130, 130],
	],
};

/** A bird that stands its ground, on fire. */
export const wrath: CreatureRecipe = (stage) => {
	const crest = 30 + stage * 5;
	const wing = WINGS[stage];
	return grown(
		{
			shapes: [
				...moving(
					(x, y) => rotate(x > 100 ? 9 : -9, x > 100 ? 132 : 68, 130)(x, y),
					twin(blob(wing, SHADE)),
				),
				...moving(
					squash(0.94, 1.1, 100, 64),
					blob(
						mirrored([
							[100, 60 - crest, 0.2],
							[107, 62 - crest * 0.5, 0.5],
							[122, 64 - crest * 0.8, 0.2],
							[122, 70],
						]),
						BODY,
					),
				),
				blob(
					mirrored([
						[106, 58],
						[133, 66],
						[138, 92],
						[142, 124],
						[134, 152],
						[110, 162],
					]),
					BODY,
				),
				solid(
					twin(bar([114, 154], [116, 174], 8, BODY)),
					...[80, 91, 109, 120].map((x) => ellipse(x, 174, 7, 4.5, BODY)),
				),
				...eye(82, 90, 14, 14, { look: [4, 2], pupil: 5, twin: true }),
				lid(82, 90, 14, 14, 0.42, { tilt: 28, twin: true }),
				blob(
					[
						[89, 102, 0.3],
						[100, 98],
						[111, 102, 0.3],
						[100, 120, 0.1],
					],
					EYE,
				),
				blob(
					mirrored([
						[106, 126],
						[119, 130],
						[118, 146],
						[106, 154],
					]),
					SHADE,
				),
			],
			motion: squash(1.02, 0.97),
			head: { x: 100, y: 66, width: 58 },
			neck: { x: 100, y: 122, width: 84 },
		},
		SIZES[stage],
	);
};
