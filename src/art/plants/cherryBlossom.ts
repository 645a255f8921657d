/*
 * Draws a cherry tree in bloom from a short list of blossom clouds per stage. The trunk grows into
 * the first cloud and a branch into each other one, then every cloud is broken into smaller lumps
 * for the crown. Flowers are laid over the crown, and from stage 3 loose petals are added near the
 * ground.
 */
import { ellipse, join, type Shape, solid, stroke } from "../draw";
import {
	around,
	crown,
	growing,
	type Lump,
	type PlantStage,
	trunk,
} from "./plant";

/** Clouds of blossom: middle and half width. */
const CLOUDS: Record<PlantStage, Lump[]> = {
	1: [[108, 148, 11]],
	2: [[112, 114, 25]],
	3: [
		[130, 104, 36],
		[74, 76, 34],
	],
	4: [
		[146, 106, 38],
		[48, 90, 36],
		[106, 50, 46],
	],
	5: [
		[156, 114, 38],
		[40, 104, 36],
		[142, 58, 46],
		[58, 48, 46],
		[100, 28, 36],
	],
};
/**
 * Offsets and radius as shares of a cloud's half width. The outer lumps end at 0.62 + 0.38 = 1, so
 * a cloud fills the width its row promises. [108, 148, 11] gets its first lump at about (101.2,
 * 148.7) with radius 4.2.
 */
const LUMPS = [
	[-0.62, 0.06, 0.38],
	[0.62, 0.08, 0.37],
	[0.2, -0.16, 0.5],
	[-0.24, -0.2, 0.48],
	[0, 0.12, 0.38],
] as const;
/**
 * Position and turn of each loose petal. The stage number is also the count taken, so stage 5 uses
 * all five rows.
 */
const FALLING = [
	[48, 150, 20],
	[150, 158, 70],
	[66, 172, 130],
	[130, 174, 10],
	[170, 158, 100],
] as const;

/** For one week it is the only thing anybody talks about. */
export const cherryBlossom = growing([18, 26, 42, 56, 70], (stage, paint) => {
	const clouds = CLOUDS[stage];
	const bark = "#6E4A52";
	// The trunk ends at the first cloud, so reordering a stage moves the trunk. Every stage has a
	// cloud, and the zeros are never reached.
	const [fx = 0, fy = 0] = clouds[0] ?? [];
	const flower = (x: number, y: number, r: number) =>
		around(5, (turn) => {
			// Degrees clockwise from straight up. A petal sits r from the middle and is 0.74 r in
			// radius, so the flower reaches 1.74 r.
			const a = (turn * Math.PI) / 180;
			return ellipse(
				x + Math.sin(a) * r,
				y - Math.cos(a) * r,
				r * 0.74,
				r * 0.74,
				paint("#FFF6F8", "eye"),
			);
		});
	// Runs from 2.5 at stage 2 to 4 at stage 5. Stage 1 has a single flower with its own size,
	// 3.6.
	const size = 1.5 + stage * 0.5;
	// Trunk and branches stop 4 below the middle of their cloud, where the crown covers the ends.
	// With one cloud, slice(1) is empty and no branch is drawn.
	return [
		solid(
			trunk(
				[
					[94, 189],
					[90 - stage, 164],
					[112, (fy + 172) / 2],
					[fx, fy + 4],
				],
				5 + stage * 3.4,
				bark,
				3 + stage,
			),
			...clouds.slice(1).map(([x, y]) =>
				stroke(
					[
						[104, 146 - stage * 2],
						[(104 + x) / 2 - 6, (y + 140) / 2],
						[x, y + 4],
					],
					4 + stage * 1.6,
					bark,
					4,
				),
			),
		),
		...crown(
			clouds.flatMap(([x, y, r]) =>
				LUMPS.map(([dx, dy, part]): Lump => [x + dx * r, y + dy * r, part * r]),
			),
			paint("#FFC0D3", "primary"),
			paint("#EF93B3", "secondary"),
		),
		solid(
			...clouds.flatMap(([x, y, r]): Shape[] =>
				stage === 1
					? [flower(x, y - 1, 3.6)]
					: [
							flower(x - r * 0.56, y - r * 0.02, size),
							flower(x + r * 0.06, y - r * 0.36, size),
							flower(x + r * 0.56, y + r * 0.02, size),
							flower(x - r * 0.04, y + r * 0.14, size * 0.8),
						],
			),
		),
		...(stage > 2
			? [
					join(
						...FALLING.slice(0, stage).map(([x, y, turn]) =>
							ellipse(x, y, 4.4, 2.6, "#FFC0D3", turn),
						),
					),
				]
			: []),
	];
});
