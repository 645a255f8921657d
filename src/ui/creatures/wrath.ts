/*
 * Draws a burning bird whose wings are redrawn for each stage while the body keeps one shape. The
 * crest also grows by stage, and grown then sizes the whole. Wings and crest have motions of their
 * own besides that of the body.
 */
import {
	BODY,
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
} from "../art/draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

const SIZES: Record<Stage, number> = { 1: 0.6, 2: 0.7, 3: 0.8, 4: 0.9, 5: 1 };

/** The right wing: a hand of flames, with more and longer fingers. */
const WINGS: Record<Stage, readonly Point[]> = {
	1: [
		[128, 112],
		[150, 96],
		[160, 72, 0.2],
		[168, 102],
		[184, 100, 0.2],
		[166, 134],
		[134, 142],
	],
	2: [
		[128, 108],
		[146, 84],
		[152, 58, 0.2],
		[163, 86],
		[180, 74, 0.2],
		[178, 104],
		[192, 110, 0.2],
		[166, 142],
		[134, 144],
	],
	3: [
		[128, 104],
		[144, 74],
		[146, 44, 0.2],
		[160, 72],
		[176, 54, 0.2],
		[177, 86],
		[196, 82, 0.2],
		[184, 118],
		[162, 146],
		[134, 146],
	],
	4: [
		[128, 100],
		[142, 66],
		[142, 32, 0.2],
		[158, 62],
		[174, 38, 0.2],
		[176, 76],
		[198, 66, 0.2],
		[188, 102],
		[200, 112, 0.2],
		[166, 148],
		[134, 148],
	],
	5: [
		[128, 96],
		[140, 56],
		[136, 18, 0.2],
		[156, 52],
		[172, 18, 0.2],
		[176, 62],
		[202, 44, 0.2],
		[192, 86],
		[210, 92, 0.2],
		[192, 124],
		[198, 142, 0.2],
		[164, 152],
		[134, 150],
	],
};

/** A bird that stands its ground, on fire. */
export const wrath: CreatureRecipe = (stage) => {
	// Height of the flame on the head before scaling. Its tip is at 60 - crest, so y goes from 25
	// at stage 1 to 5 at stage 5.
	const crest = 30 + stage * 5;
	// Only the right wing is stored, and twin supplies the left. Points with roundness 0.2 are the
	// fingertips: two at stage 1, five at stage 5.
	const wing = WINGS[stage];
	// One motion serves both wings, so it picks pivot and direction by the side a point is on.
	// This works because the wing points stay well clear of x = 100: the right wing begins at 128
	// and its twin at 72.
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
						[130, 66],
						[134, 92],
						[142, 124],
						[138, 158],
						[112, 172],
					]),
					BODY,
				),
				solid(...[84, 93, 107, 116].map((x) => ellipse(x, 173, 6, 5, BODY))),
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
						[106, 128],
						[120, 132],
						[120, 152],
						[106, 162],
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
