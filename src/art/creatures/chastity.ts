import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	holding,
	lid,
	mirrored,
	moving,
	type Point,
	placed,
	SHADE,
	solid,
	squash,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

const HINGE = 164;

/** On the fan of a scallop: -1 is its left end, 1 its right, `reach` 1 the rim. */
const onFan = (along: number, reach: number): Point => {
	const angle = along * 1.02;
	const length = 146 * Math.cos(angle) ** 0.55 * reach;
	return [100 + Math.sin(angle) * length, HINGE - Math.cos(angle) * length];
};

/** Half a shell, with as many waves along its rim as it has ribs. */
const valve = (waves: number, fill: string) =>
	blob(
		[
			[88, HINGE + 8],
			...Array.from({ length: waves }, (_, i): Point[] => {
				const [x, y] = onFan((2 * i) / waves - 1, 0.97);
				return [[x, y, 0.4], onFan((2 * i + 1) / waves - 1, 1.05)];
			}).flat(),
			onFan(1, 0.97),
			[112, HINGE + 8],
		],
		fill,
	);

/** Coral on the left shoulder of the shell. */
const coral = (size: number) =>
	placed(
		solid(
			...(
				[
					[
						[52, 66],
						[32, 44],
						[26, 12],
					],
					[
						[32, 44],
						[12, 40],
						[6, 22],
					],
					[
						[29, 28],
						[42, 20],
						[46, 4],
					],
				] as Point[][]
			).map((twig) => stroke(twig, 11, SHADE, 8)),
		),
		squash(size, size, 40, 60),
	);

/** A shell that opens a crack, looks, and shuts again. */
export const chastity: CreatureRecipe = (stage) => {
	const waves = byStage(stage, 5, 5, 7, 7, 9);
	const young = byStage(stage, 1.2, 1.12, 1.06, 1, 1);
	/** From the third stage on the eyes make room for a pearl. */
	const middle = stage > 2 ? 86 : 100;
	const lower = squash(1.04, 0.62, 100, HINGE);
	const ribs = Array.from({ length: waves - 1 }, (_, i) => {
		const along = (2 * (i + 1)) / waves - 1;
		return stroke([onFan(along, 0.3), onFan(along, 0.84)], 3, SHADE, 7);
	});
	return grown(
		{
			shapes: [
				...moving(
					squash(1, 0.96, 100, HINGE),
					...(stage > 3 ? [coral(0.9)] : []),
					...(stage > 4 ? [placed(coral(0.7), (x, y) => [200 - x, y])] : []),
					valve(waves, BODY),
				),
				...holding(
					...eye(middle - 23, 66, 18 * young, 19 * young, {
						look: [5, -3],
						twin: middle,
					}),
					lid(middle - 23, 66, 18 * young, 19 * young, 0.14, {
						tilt: -20,
						twin: middle,
					}),
					...(stage > 2
						? [ellipse(143, 72, 11, 11, EYE), crescent(143, 70, 5, 4, SHADE)]
						: []),
				),
				...moving(
					squash(1, 1.18, 100, HINGE),
					placed(valve(waves, SHADE), lower),
					placed(valve(waves, BODY), squash(0.97, 0.57, 100, HINGE)),
					placed(solid(...ribs), squash(0.97, 0.57, 100, HINGE)),
				),
				blob(
					mirrored([
						[134, HINGE - 10, 0.2],
						[138, 177, 0.4],
					]),
					BODY,
				),
			],
			motion: squash(1.01, 0.985),
			head: { x: 100, y: 18, width: 74 },
			neck: { x: 100, y: 138, width: 66 },
		},
		byStage(stage, 0.52, 0.64, 0.76, 0.88, 1),
	);
};
