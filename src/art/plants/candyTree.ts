/*
 * Builds the picture of a tree of lollipops for one growth stage. The table of lollies drives it
 * all: each row gives a middle and a radius, and the sticks, discs, swirls, beads and highlights
 * are worked out from those three numbers. The callback handed to growing returns the layers from
 * back to front, so the sticks come first and the gloss last. Colours that go through paint carry
 * a slot name, while the peppermint and the white stay fixed.
 */
import {
	bar,
	blob,
	ellipse,
	join,
	placed,
	type Shape,
	solid,
	together,
} from "../draw";
import { around, at, growing, type Lump, type PlantStage } from "./plant";

/**
 * The first row of each stage is the lolly on top of the trunk and the rest hang on side sticks,
 * so the order matters.
 */
const LOLLIES: Record<PlantStage, Lump[]> = {
	1: [[100, 142, 15]],
	2: [[100, 104, 26]],
	3: [
		[100, 66, 34],
		[54, 112, 18],
	],
	4: [
		[100, 48, 38],
		[44, 96, 22],
		[154, 100, 24],
	],
	5: [
		[100, 50, 42],
		[36, 76, 26],
		[164, 78, 27],
		[52, 128, 18],
		[146, 132, 18],
	],
};

/** One curved arm of the swirl. */
const swirl = ([x, y, r]: Lump, turn: number, fill: string) => {
	// Angles run clockwise from straight up, and reach is a share of the radius. For the lolly
	// [100, 142, 15] with turn 0, on(88, 0.97) lands near (114.5, 141.5).
	const on = (angle: number, reach: number, round = 1) => {
		const a = ((turn + angle) * Math.PI) / 180;
		return [
			x + Math.sin(a) * r * reach,
			y - Math.cos(a) * r * reach,
			round,
		] as const;
	};
	// Out from the middle along 26 and 70 degrees, then back along 106 and 62. Both edges gain 44
	// degrees on the way to the rim, which is what bends the arm.
	return blob(
		[
			on(0, 0, 0),
			on(26, 0.5),
			on(70, 0.97, 0),
			on(88, 0.97, 0.9),
			on(106, 0.97, 0),
			on(62, 0.5),
		],
		fill,
	);
};

/** A peppermint stick: white, with stripes around it. */
const stick = (
	[fromX, fromY]: readonly [number, number],
	[toX, toY]: readonly [number, number],
	width: number,
): Shape[] => {
	const length = Math.hypot(toX - fromX, toY - fromY);
	// Zero is straight up and positive leans right. From (100, 158) to (44, 111.4) gives about -50
	// degrees.
	const turn = (Math.atan2(toX - fromX, fromY - toY) * 180) / Math.PI;
	const [half, gap] = [width / 2, width * 1.15];
	// Each stripe is half a width thick and climbs half a width from left to right. The step of
	// 1.15 widths leaves white between them.
	const stripe = (_: unknown, i: number) =>
		blob(
			[
				[-half, -i * gap - width * 0.4, 0],
				[half, -i * gap - width * 0.9, 0],
				[half, -i * gap - width * 0.4, 0],
				[-half, -i * gap + width * 0.1, 0],
			],
			"#F2657F",
		);
	// Bar and stripes are built upright from the origin and then moved with the same placement, so
	// they stay lined up. Rounding up lets the last stripe run past the tip.
	return [
		bar([0, 0], [0, -length], width, "#FFF6F4"),
		join(...Array.from({ length: Math.ceil(length / gap) }, stripe)),
	].map((shape) => placed(shape, at(fromX, fromY, turn)));
};

/** Sweet all the way down. The trunk is peppermint. */
export const candyTree = growing([18, 26, 38, 50, 60], (stage, paint) => {
	const lollies = LOLLIES[stage];
	const width = 9 + stage * 2;
	// Index 0 is falsy and takes the trunk branch. Sticks stop inside the disc, at 0.9 or 0.7 of
	// the radius below its middle. Side sticks start 40 below the lolly, but no lower than 176:
	// the one at [52, 128, 18] would give 186 and is held back.
	const sticks = lollies.map(([x, y, r], i) =>
		i
			? stick([100, Math.min(y + r + 40, 176)], [x, y + r * 0.7], width * 0.6)
			: stick([100, 188], [100, y + r * 0.9], width),
	);
	return [
		...together(...sticks),
		solid(
			...lollies.map(([x, y, r]) =>
				ellipse(x, y, r * 1.08, r * 1.08, "#FFFFFF"),
			),
		),
		join(
			...lollies.map(([x, y, r]) =>
				ellipse(x, y, r, r, paint("#FF9CC2", "primary")),
			),
		),
		join(
			...lollies.flatMap((it) =>
				[0, 90, 180, 270].map((turn) =>
					swirl(it, turn, paint("#F0609A", "secondary")),
				),
			),
		),
		join(
			...lollies.map(([x, y, r]) =>
				around(8, (turn) => {
					// Beads sit on the edge of the white disc, which is 1.08 radii wide as well;
					// change the two together.
					const a = (turn * Math.PI) / 180;
					return ellipse(
						x + Math.sin(a) * r * 1.08,
						y - Math.cos(a) * r * 1.08,
						r * 0.13,
						r * 0.13,
						paint("#7FE3E0", "eye"),
					);
				}),
			),
		),
		{
			...join(
				...lollies.map(([x, y, r]) =>
					ellipse(
						x - r * 0.42,
						y - r * 0.52,
						r * 0.26,
						r * 0.13,
						"#FFFFFF",
						-38,
					),
				),
			),
			opacity: 0.8,
		},
	];
});
