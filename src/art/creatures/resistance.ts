/*
 * Assembles a castle on feet from one reusable tower outline, with a face and a barred gate on the
 * middle tower. Measurements flow downwards from top and half to the collar, the eye line and the
 * gate, so changing either moves the whole face. Stage 3 adds the right tower with its flag, stage
 * 4 the left tower and stage 5 the upper one.
 */
import {
	BODY,
	bar,
	blob,
	ellipse,
	eye,
	lid,
	moving,
	type Point,
	SHADE,
	solid,
	squash,
	twin,
} from "../draw";
import { byStage, type CreatureRecipe } from "./creature";

/** A tower from its battlements, wider than its neck, down to its foot. */
const tower = (
	x: number,
	top: number,
	foot: number,
	half: number,
	teeth: number,
) => {
	// Each tooth adds four points from left to right; the outline then goes down the right side
	// and back up the left, so this order keeps it from crossing itself.
	const merlons: Point[] = [];
	// Teeth and gaps share one width, with one gap fewer than teeth: 4 teeth make 7 parts, so a
	// half of 56 gives 112 / 7 = 16.
	const width = (half * 2) / (teeth * 2 - 1);
	for (let i = 0; i < teeth; i++) {
		const left = x - half + i * width * 2;
		merlons.push(
			[left, top + width * 0.8, 0],
			[left, top, 0.2],
			[left + width, top, 0.2],
			[left + width, top + width * 0.8, 0],
		);
	}
	const collar = top + width * 0.8 + half * 0.24;
	return blob(
		[
			...merlons,
			[x + half, collar, 0.2],
			[x + half * 0.8, collar + half * 0.22, 0.3],
			[x + half * 0.86, (collar + foot) / 2 + 6],
			[x + half * 1.06, foot, 0.3],
			[x - half * 1.06, foot, 0.3],
			[x - half * 0.86, (collar + foot) / 2 + 6],
			[x - half * 0.8, collar + half * 0.22, 0.3],
			[x - half, collar, 0.2],
		],
		BODY,
	);
};

/** A tortoise that is its own castle. Nobody gets in; the flag is up. */
export const resistance: CreatureRecipe = (stage) => {
	const half = byStage(stage, 31, 39, 46, 52, 56);
	const top = byStage(stage, 118, 98, 84, 76, 70);
	// Separate from the collar inside tower, though close to it: at stage 5 this one is 28 below
	// top and that one 26.24. Changing tower's proportions does not move the face.
	const collar = top + half * 0.5;
	const r = half * 0.28;
	const eyeY = collar + half * 0.36;
	const gate = half * 0.42;
	const gateY = eyeY + r * 1.7;
	const side = half * 1.14;
	// The two zeros never reach a shape, because the side towers and the flag start at stage 3.
	const sideTop = byStage(stage, 0, 0, 62, 50, 58);

	const foot = (x: number) =>
		blob(
			[
				[x - half * 0.3, 154, 0.4],
				[x + half * 0.3, 154, 0.4],
				[x + half * 0.36, 177, 0.6],
				[x - half * 0.36, 177, 0.6],
			],
			BODY,
		);
	const body = [tower(100, top, 168, half, 4), twin(foot(100 + half * 0.8))];
	if (stage > 2) {
		body.push(tower(100 + side, sideTop, 166, half * 0.42, 2));
		body.push(foot(100 + side * 1.1));
	}
	if (stage > 3) {
		body.push(tower(100 - side, sideTop + 14, 166, half * 0.42, 2));
		body.push(foot(100 - side * 1.1));
	}
	// Its foot lies 20 below the main tower's top, so the two overlap.
	if (stage > 4) body.push(tower(100, 22, top + 20, half * 0.62, 3));
	// The flag's motion grows with distance from this x: cloth 30 units out moves 4.8 inwards and
	// 6 down, while the edge beside the pole hardly stirs.
	const pole = 100 + side;
	const flagY = sideTop - 34;

	return {
		shapes: [
			...(stage > 2
				? [
						bar([pole, sideTop + 10], [pole, flagY - 3], 4, BODY),
						...moving(
							(x, y) => [x - (x - pole) * 0.16, y + (x - pole) * 0.2],
							blob(
								[
									[pole + 2, flagY, 0],
									[pole + 14, flagY + 4],
									[pole + 30, flagY + 1, 0.2],
									[pole + 21, flagY + 10, 0.2],
									[pole + 30, flagY + 21, 0.2],
									[pole + 14, flagY + 21],
									[pole + 2, flagY + 17, 0],
								],
								SHADE,
							),
						),
					]
				: []),
			solid(...body),
			twin(
				solid(
					...[0.66, 0.86, 1.06].map((x) =>
						ellipse(100 + half * x, 173, half * 0.08, half * 0.11, SHADE),
					),
				),
			),
			blob(
				[
					[100 - gate, 167, 0.2],
					[100 - gate * 0.94, gateY + (166 - gateY) * 0.4],
					[100, gateY],
					[100 + gate * 0.94, gateY + (166 - gateY) * 0.4],
					[100 + gate, 167, 0.2],
				],
				SHADE,
			),
			solid(
				...[-0.5, 0, 0.5].map((x) =>
					bar(
						[100 + x * gate, gateY],
						[100 + x * gate, 168],
						half * 0.07,
						BODY,
					),
				),
				...[0.4, 0.75].map((y) => {
					const at = gateY + (168 - gateY) * y;
					return bar([100 - gate, at], [100 + gate, at], half * 0.07, BODY);
				}),
			),
			...eye(100 - half * 0.38, eyeY, r, r * 1.05, {
				look: [r * 0.1, 0],
				pupil: r * 0.46,
				twin: true,
			}),
			lid(100 - half * 0.38, eyeY, r, r * 1.05, 0.3, {
				twin: true,
				fill: SHADE,
			}),
		],
		motion: squash(1.01, 0.985),
		head: {
			x: 100,
			y: stage === 5 ? 28 : top + 4,
			width: half * (stage === 5 ? 1 : 1.5),
		},
		neck: { x: 100, y: eyeY + r * 1.3, width: half * 1.74 },
	};
};
