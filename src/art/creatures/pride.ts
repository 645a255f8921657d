import {
	BODY,
	blob,
	EYE,
	ellipse,
	join,
	type Motion,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import { type CreatureRecipe, grown, type Stage } from "./creature";

interface Build {
	size: number;
	feathers: number;
	long: number;
	/** How far the fan opens to each side, in degrees. */
	open: number;
}

const BUILDS: Record<Stage, Build> = {
	1: { size: 0.74, feathers: 3, long: 100, open: 34 },
	2: { size: 0.8, feathers: 5, long: 106, open: 56 },
	3: { size: 0.86, feathers: 7, long: 113, open: 74 },
	4: { size: 0.93, feathers: 9, long: 116, open: 90 },
	5: { size: 0.97, feathers: 11, long: 119, open: 100 },
};

const ROOT = 134;

/** Opens the fan a little further. */
const spread: Motion = (x, y) => {
	const angle = Math.atan2(x - 100, ROOT - y) * 1.07;
	const distance = Math.hypot(x - 100, ROOT - y);
	return [100 + Math.sin(angle) * distance, ROOT - Math.cos(angle) * distance];
};

/** A peacock that need not open its eyes: it knows what it would see. */
export const pride: CreatureRecipe = (stage) => {
	const { size, feathers, long, open } = BUILDS[stage];
	const fan = Array.from({ length: feathers }, (_, i) =>
		rotate(-open + (i * 2 * open) / (feathers - 1), 100, ROOT),
	);
	const width = 17 - stage * 0.5;
	const feather = blob(
		[
			[96, ROOT],
			[100 - width, ROOT - long * 0.78],
			[100, ROOT - long],
			[100 + width, ROOT - long * 0.78],
			[104, ROOT],
		],
		SHADE,
	);
	const spot = (r: number, fill: string) =>
		ellipse(100, ROOT - long * 0.84, width * r, width * r * 1.1, fill);
	const crest = (turn: number) =>
		placed(
			solid(
				stroke(
					[
						[100, 70],
						[100, 56],
					],
					3,
					BODY,
				),
				ellipse(100, 55, 4, 5, BODY),
			),
			rotate(turn, 100, 84),
		);
	return grown(
		{
			shapes: [
				...moving(
					spread,
					solid(...fan.map((turn) => placed(feather, turn))),
					join(...fan.map((turn) => placed(spot(0.58, BODY), turn))),
					...(stage > 1
						? [join(...fan.map((turn) => placed(spot(0.26, EYE), turn)))]
						: []),
				),
				solid(
					twin(
						stroke(
							[
								[112, 150],
								[113, 174],
							],
							6,
							BODY,
						),
					),
					twin(ellipse(116, 175, 11, 4, BODY)),
				),
				...(stage > 2 ? [solid(crest(-30), crest(0), crest(30))] : []),
				blob(
					mirrored([
						[108, 64],
						[124, 80],
						[115, 102],
						[138, 116],
						[134, 146],
						[108, 160],
					]),
					BODY,
				),
				twin(
					stroke(
						[
							[81, 80],
							[84, 85],
							[91, 86],
							[95, 82],
						],
						3.2,
						EYE,
					),
				),
				blob(
					[
						[94, 87, 0.3],
						[106, 87, 0.3],
						[100, 99, 0.2],
					],
					EYE,
				),
				blob(
					mirrored([
						[103, 122, 0.4],
						[118, 118],
						[122, 132],
						[103, 148],
					]),
					SHADE,
				),
			],
			motion: squash(1.01, 1.02),
			head: { x: 100, y: 69, width: 48 },
			neck: { x: 100, y: 106, width: 44 },
		},
		size,
	);
};
