import {
	BODY,
	blob,
	crescent,
	EYE,
	ellipse,
	eye,
	mirrored,
	moving,
	placed,
	rotate,
	SHADE,
	solid,
	stroke,
} from "../draw";
import { byStage, type CreatureRecipe, grown } from "./creature";

/** A bell in a jester's cap, dancing on its clapper. */
export const merry: CreatureRecipe = (stage) => {
	const tips = byStage(
		stage,
		[40],
		[-52, 52],
		[-66, 0, 66],
		[-76, -28, 28, 76],
		[-84, -42, 0, 42, 84],
	);
	const swing = 5;
	const tilt = rotate(-swing);
	const cap = tips.map((lean, i) => {
		const at = (turn: number, r: number) => rotate(turn, 100, 76)(100, 76 - r);
		const end = at(lean * 1.3, 70);
		return {
			cloth: stroke(
				[at(lean * 0.5, 4), at(lean * 0.8, 36), at(lean, 56), end],
				38,
				i % 2 ? BODY : SHADE,
				8,
			),
			ball: ellipse(...end, 9, 9, i % 2 ? SHADE : BODY),
		};
	});
	const colour = (fill: string) =>
		cap
			.flatMap(({ cloth, ball }) => [cloth, ball])
			.filter((part) => part.fill === fill);
	const ruff = [-3, -2, -1, 0, 1, 2, 3].map((i) =>
		ellipse(100 + i * 17, 153 - Math.abs(i), 10, 10, SHADE),
	);

	const shapes = [
		stroke(
			[
				[100, 140],
				[101, 160],
				[100, 174],
			],
			12,
			BODY,
		),
		ellipse(92, 172, 15, 6, SHADE, 6),
		...moving(
			rotate(-8, 100, 78),
			...[BODY, SHADE].flatMap((fill) => {
				const parts = colour(fill);
				return parts.length ? [solid(...parts)] : [];
			}),
		),
		...(stage > 3 ? [solid(...ruff)] : []),
		blob(
			mirrored([
				[114, 62],
				[138, 80],
				[146, 116],
				[166, 142, 0.5],
				[160, 151, 0.5],
				[112, 156],
			]),
			BODY,
		),
		...eye(80, 100, 13, 15, { look: [2, 0], pupil: 6.5 }),
		crescent(120, 104, 13, -14, EYE, 5),
		crescent(101, 121, 22, 16, EYE, 13),
	];
	const [headX, headY] = tilt(100, 70);
	const [neckX, neckY] = tilt(100, 146);

	return grown(
		{
			shapes: shapes.map((shape) => placed(shape, tilt)),
			motion: rotate(swing * 2),
			head: { x: headX, y: headY, width: 48, tilt: -swing },
			neck: { x: neckX, y: neckY, width: 112, tilt: -swing },
		},
		byStage(stage, 0.5, 0.62, 0.75, 0.88, 1),
	);
};
