/*
 * Draws roses as rings of overlapping ellipses around an eye. Stems, thorns and leaves are joined
 * in one green layer at the bottom, and four rings follow from the widest to the narrowest, in
 * shade and light by turns. The eye, its pupil and a glint close the pile.
 */
import {
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { around, at, growing, leaf, type PlantStage } from "./plant";

type Rose = readonly [x: number, y: number, size: number, turn: number];
/**
 * The first rose of a stage stands on the main stem, and the thorns and stem leaves take their
 * height from it.
 */
const ROSES: Record<PlantStage, Rose[]> = {
	1: [[102, 150, 0.34, 0]],
	2: [[104, 116, 0.56, 8]],
	3: [[106, 80, 0.86, 6]],
	4: [
		[110, 68, 1.04, 6],
		[48, 116, 0.56, -20],
	],
	5: [
		[100, 64, 1.26, 0],
		[40, 122, 0.64, -22],
		[162, 124, 0.62, 22],
	],
};

/** Petal upon petal, and in the middle somebody is home. */
export const skevRose = growing([18, 24, 34, 46, 58], (stage, paint) => {
	const roses = ROSES[stage];
	const all = (...shapes: Shape[]) =>
		solid(
			...roses.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	// Each ellipse is set reach above the middle and then turned around it. Outwards a ring
	// extends to reach + 0.8 × r, which gives 44.2, 37.6, 25.4 and about 20.3 for the four calls,
	// so a border of each ring stays visible around the next.
	const ringOf = (
		count: number,
		reach: number,
		r: number,
		from: number,
		fill: string,
	) =>
		around(
			count,
			(turn) => placed(ellipse(0, -reach, r, r * 0.8, fill), at(0, 0, turn)),
			from,
		);
	const light = paint("#D868C4", "primary");
	const shade = paint("#93379C", "secondary");
	const green = "#4B7F6A";
	const thorns = roses.flatMap(([x, y], i) =>
		i
			? []
			: [0.3, 0.5, 0.7].map((t, k) => {
					// A point on the straight line from foot to bloom: at stage 3 and t = 0.5 it
					// is (103, 134). The thorns point left, right and left.
					const [px, py] = [100 + (x - 100) * t, 188 + (y - 188) * t];
					const side = k % 2 ? 1 : -1;
					return blob(
						[
							[px, py - 4, 0],
							[px + side * (5 + stage * 1.7), py - 5 - stage, 0],
							[px, py + 4, 0],
						],
						green,
					);
				}),
	);
	// The three leaves behind each bloom are 56 × size long and the petals reach 44.2 × size, so
	// just their tips show.
	return [
		solid(
			...roses.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 + (x - 100) * 0.3, (188 + y) / 2 + 8],
						[x, y],
					],
					4 + stage,
					green,
					4 + stage * 0.4,
				),
			),
			...thorns,
			...(
				[
					[-66, 0.24],
					[64, 0.34],
					[-60, 0.5],
				] as const
			)
				.slice(0, stage)
				.map(([turn, up]) =>
					leaf(
						100,
						188 - (188 - (roses[0]?.[1] ?? 0)) * up,
						18 + stage * 6,
						12 + stage * 3,
						turn,
						green,
					),
				),
			...roses.flatMap(([x, y, size, turn]) =>
				[-130, 130, 180].map((a) =>
					leaf(x, y, 56 * size, 20 * size, a + turn, green),
				),
			),
		),
		all(ringOf(7, 29, 19, 0, shade)),
		all(ringOf(6, 24, 17, 12, light)),
		all(ringOf(5, 15, 13, 40, shade)),
		all(ringOf(5, 11, 11.6, 14, light)),
		all(ellipse(0, 0, 12, 12, paint("#D9FBE8", "eye"))),
		all(ellipse(1, 1, 5, 6.4, "#2B2144")),
		join(
			...roses.map(([x, y, size]) =>
				ellipse(x - 1.5 * size, y - 2 * size, 1.8 * size, 2 * size, "#FFFFFF"),
			),
		),
	];
});
