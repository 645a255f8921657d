/*
 * Draws a droplet creature with a separate hand-placed figure for each stage instead of scaling
 * one drawing. The stages share the tear and frown helpers and two motions, one for the body and
 * one for the plume on its head. From stage to stage the eyes widen and look further down, while
 * side limbs, a mouth and more tears join in.
 */
import {
	BODY,
	blob,
	chain,
	EYE,
	eye,
	mirrored,
	moving,
	rotate,
	SHADE,
	squash,
	sway,
	twin,
} from "../art/draw";
import type { CreatureDrawing, CreatureRecipe } from "./creature";

/**
 * A drop whose sharp tip is 12 above the given point and whose round end is 8 below it. Callers
 * wrap it in twin when both cheeks need one.
 */
const tear = (x: number, y: number) =>
	blob(
		[
			[x, y - 12, 0.4],
			[x + 6, y],
			[x, y + 8],
			[x - 6, y],
		],
		EYE,
	);

/**
 * A downturned mouth: its corners lie at y and its middle is higher. For frown(130, 10) the
 * corners are at [90, 130] and [110, 130], with the middle between 121 and 126.
 */
const frown = (y: number, half: number) =>
	blob(
		[
			[100 - half, y, 0.2],
			[100, y - half * 0.9],
			[100 + half, y, 0.2],
			[100, y - half * 0.4],
		],
		EYE,
	);

/**
 * The breathing of the whole body, wider and lower at once. The five stages share it, so a change
 * here alters them all.
 */
const sigh = squash(1.05, 0.94);
/**
 * Sways the plume on its own. In each stage the plume's base reaches below the top of the body, by
 * 12 units at stage 1 and 24 at stage 5, so the swing opens no gap between them.
 */
const drip = sway(-5, 60, 90);

/** A droplet that grows into a rain spirit. */
export const sad: CreatureRecipe = (stage): CreatureDrawing => {
	// Each case returns and there is no default, which the compiler accepts because the cases
	// cover the stages. A further stage would need a drawing of its own here.
	switch (stage) {
		case 1:
			return {
				shapes: [
					...moving(
						drip,
						blob(
							[
								[94, 96],
								[100, 66, 0.3],
								[106, 96],
								[100, 104],
							],
							BODY,
						),
					),
					blob(
						mirrored([
							[103, 92],
							[120, 100],
							[134, 128],
							[134, 156],
							[114, 174],
						]),
						BODY,
					),
					blob(
						mirrored([
							[103, 152],
							[113, 156],
							[114, 166],
							[104, 170],
						]),
						SHADE,
					),
					...eye(86, 132, 11, 13, { look: [2, 4], pupil: 4.5, twin: true }),
					tear(74, 156),
				],
				motion: sigh,
				head: { x: 100, y: 94, width: 50 },
				neck: { x: 100, y: 150, width: 68 },
			};
		// The plume starts to bend to one side, and the first stubs of limbs stand beside the
		// body. They run under its edge, so the joins stay hidden.
		case 2:
			return {
				shapes: [
					...moving(
						drip,
						blob(
							[
								[92, 76],
								[98, 40],
								[110, 50],
								[108, 76],
								[100, 84],
							],
							BODY,
						),
					),
					twin(
						blob(
							[
								[54, 150],
								[40, 158],
								[42, 172],
								[60, 172],
							],
							BODY,
						),
					),
					blob(
						mirrored([
							[104, 70],
							[128, 82],
							[146, 116],
							[146, 152],
							[118, 174],
						]),
						BODY,
					),
					blob(
						mirrored([
							[104, 142],
							[120, 146],
							[124, 162],
							[106, 170],
						]),
						SHADE,
					),
					...eye(83, 118, 14, 16, { look: [3, 5], pupil: 6, twin: true }),
					tear(68, 146),
				],
				motion: sigh,
				head: { x: 100, y: 74, width: 62 },
				neck: { x: 100, y: 140, width: 90 },
			};
		// The mouth appears from this stage on. There is still a single tear, on the left cheek.
		case 3:
			return {
				shapes: [
					twin(
						blob(
							[
								[56, 120],
								[28, 132],
								[22, 152],
								[40, 150],
								[60, 142],
							],
							BODY,
						),
					),
					...moving(
						drip,
						blob(
							[
								[88, 66],
								[90, 26],
								[112, 30],
								[108, 46],
								[110, 66],
								[100, 76],
							],
							BODY,
						),
					),
					blob(
						mirrored([
							[104, 58],
							[134, 68],
							[150, 106],
							[150, 150],
							[122, 176],
						]),
						BODY,
					),
					blob(
						mirrored([
							[104, 134],
							[126, 138],
							[130, 160],
							[108, 170],
						]),
						SHADE,
					),
					...eye(80, 104, 16, 18, { look: [4, 6], pupil: 7, twin: true }),
					tear(62, 134),
					frown(130, 10),
				],
				motion: sigh,
				head: { x: 100, y: 62, width: 76 },
				neck: { x: 100, y: 132, width: 102 },
			};
		// Each limb now has a shaded inlay. Limb and inlay sit in the same moving group, so the
		// inlay can't slide off when the limb turns.
		case 4:
			return {
				shapes: [
					...moving(
						rotate(4, 100, 120),
						twin(
							blob(
								[
									[52, 104],
									[18, 96],
									[8, 122],
									[16, 150],
									[36, 134],
									[58, 138],
								],
								BODY,
							),
						),
						twin(
							blob(
								[
									[46, 112],
									[24, 108],
									[18, 124],
									[30, 130],
									[50, 128],
								],
								SHADE,
							),
						),
					),
					...moving(
						drip,
						blob(
							[
								[86, 54],
								[82, 12],
								[108, 8],
								[120, 22],
								[108, 30],
								[112, 54],
								[100, 64],
							],
							BODY,
						),
					),
					blob(
						mirrored([
							[104, 44],
							[138, 56],
							[156, 98],
							[152, 150],
							[124, 178],
						]),
						BODY,
					),
					blob(
						mirrored([
							[104, 128],
							[130, 132],
							[134, 160],
							[108, 174],
						]),
						SHADE,
					),
					...eye(78, 94, 17, 19, { look: [4, 7], pupil: 7.5, twin: true }),
					twin(tear(60, 126)),
					frown(122, 12),
				],
				motion: sigh,
				head: { x: 100, y: 48, width: 84 },
				neck: { x: 100, y: 126, width: 110 },
			};
		// The plume becomes a crown that is even on both sides, with its points written out in
		// pairs around x = 100, such as 74 and 126. Crown and limbs run past zero, to y = -6 and x
		// = -4, so the picture needs room beyond its edges.
		case 5:
			return {
				shapes: [
					...moving(
						chain(squash(1, 1.06, 100, 110)),
						twin(
							blob(
								[
									[50, 92],
									[12, 62],
									[-4, 84],
									[2, 128],
									[20, 112],
									[28, 140],
									[46, 122],
									[60, 132],
								],
								BODY,
							),
						),
						twin(
							blob(
								[
									[46, 98],
									[18, 78],
									[10, 94],
									[22, 102],
									[30, 120],
									[50, 114],
								],
								SHADE,
							),
						),
					),
					...moving(
						drip,
						blob(
							[
								[84, 46],
								[74, 4],
								[92, -6],
								[100, 10],
								[108, -6],
								[126, 4],
								[116, 46],
								[100, 58],
							],
							BODY,
						),
						blob(
							[
								[94, 34],
								[90, 12],
								[100, 20],
								[110, 12],
								[106, 34],
								[100, 42],
							],
							SHADE,
						),
					),
					blob(
						mirrored([
							[104, 34],
							[142, 48],
							[162, 96],
							[160, 150],
							[130, 184],
						]),
						BODY,
					),
					blob(
						mirrored([
							[104, 122],
							[134, 126],
							[140, 160],
							[108, 180],
						]),
						SHADE,
					),
					...eye(76, 86, 19, 21, { look: [5, 8], pupil: 8.5, twin: true }),
					twin(tear(58, 122)),
					twin(tear(70, 144)),
					frown(118, 14),
				],
				motion: sigh,
				head: { x: 100, y: 40, width: 92 },
				neck: { x: 100, y: 118, width: 120 },
			};
	}
};
