/*
 * Builds a cactus from one pad outline that is scaled, turned and moved for each entry of the
 * stage's table. The fruits go down first, so that the pads cover their lower ends; the shaded
 * pads, their lighter faces, the spines and the flowers follow. Fruits and flowers both get their
 * places from onTop, which turns a position on a pad's upper edge into plant coordinates.
 */
import { blob, join, placed, type Shape, solid, stroke } from "../draw";
import { around, at, growing, leaf, type PlantStage } from "./plant";

/** A pad from its foot: size and lean. */
type Pad = readonly [x: number, y: number, size: number, turn: number];
/**
 * The pad on the ground comes first in each list, because the recipe leaves the first one bare
 * once there are others.
 */
const PADS: Record<PlantStage, Pad[]> = {
	1: [[100, 188, 0.42, 0]],
	2: [
		[100, 188, 0.7, 0],
		[112, 149, 0.38, 34],
	],
	3: [
		[100, 188, 0.92, 0],
		[84, 139, 0.56, -34],
		[116, 137, 0.62, 32],
	],
	4: [
		[100, 188, 1.04, 0],
		[80, 134, 0.74, -36],
		[120, 131, 0.8, 30],
		[54, 98, 0.46, -8],
		[146, 88, 0.48, 26],
	],
	5: [
		[100, 188, 1.14, 0],
		[76, 138, 0.82, -46],
		[124, 138, 0.82, 46],
		[100, 116, 0.94, 0],
		[40, 106, 0.54, -6],
		[160, 106, 0.54, 6],
		[118, 72, 0.44, 40],
	],
};
/** Tops of pads that bear something: a flower, or a fruit beside it. */
const onTop = (
	[x, y, size, turn]: Pad,
	along: number,
): readonly [number, number, number, number] => {
	// Follows the rounded top of the pad before size and lean are applied: 0 gives (0, -66), just
	// below the outline's top at -68, and 0.8 gives (20.8, -57.04).
	const [dx, dy] = at(x, y, turn, size)(along * 26, -66 + along * along * 14);
	return [dx, dy, size, turn + along * 40];
};

/** It keeps its distance until it knows you; then there is fruit. */
export const pricklyPear = growing([20, 30, 42, 50, 56], (stage, paint) => {
	const pads = PADS[stage];
	const all = (make: (pad: Pad) => Shape) => solid(...pads.map(make));
	// With a single pad that pad must bear, or stage 1 would have no flower and so nothing in the
	// eye colour.
	const bearing = pads.length > 1 ? pads.slice(1) : pads;
	const fruit = bearing.flatMap((it) => [onTop(it, -0.7), onTop(it, 0.8)]);
	return [
		join(
			...fruit.map(([x, y, size, turn]) =>
				placed(
					blob(
						[
							[-6, 3],
							[-7, -9],
							[0, -13],
							[7, -9],
							[6, 3],
						],
						"#E2557B",
					),
					at(x, y, turn, 0.5 + size * 0.6),
				),
			),
		),
		all(([x, y, size, turn]) =>
			placed(
				blob(
					[
						[0, 2, 0.6],
						[27, -20],
						[28, -52],
						[0, -68],
						[-28, -52],
						[-27, -20],
					],
					paint("#57A86B", "secondary"),
				),
				at(x, y, turn, size),
			),
		),
		all(([x, y, size, turn]) =>
			placed(
				blob(
					[
						[-4, -2],
						[16, -22],
						[17, -50],
						[-2, -64],
						[-25, -50],
						[-24, -20],
					],
					paint("#86D084", "primary"),
				),
				at(x, y, turn, size),
			),
		),
		join(
			...pads.flatMap(([x, y, size, turn]) =>
				(
					[
						[-10, -18],
						[8, -22],
						[-16, -36],
						[0, -38],
						[13, -44],
						[-8, -53],
					] as const
				).map(([dx, dy]) =>
					placed(
						stroke(
							[
								[dx - 3, dy - 4],
								[dx, dy],
								[dx + 3, dy - 4],
							],
							1.8,
							"#FFF6DC",
						),
						at(x, y, turn, size),
					),
				),
			),
		),
		solid(
			...bearing.map((it) => {
				// The five petals open like a fan, at -76, -38, 0, 38 and 76 degrees from the
				// pad's own direction. The 3 added to y sinks their feet a little into the pad.
				const [x, y, size, turn] = onTop(it, 0);
				return placed(
					around(
						5,
						(a) => leaf(0, 0, 19, 12, a, paint("#FFC24D", "eye")),
						-76,
						152,
					),
					at(x, y + 3, turn, 0.5 + size * 0.7),
				);
			}),
		),
	];
});
