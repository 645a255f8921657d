/*
 * Draws a dragon tree with one tuft of sword leaves per head. Each head's row sets where its trunk
 * ends and how long its leaves are, and the berries at its heart scale with that length. Stage 1
 * is only a tuft near the ground; trunks come at stage 2, and the tail with its red tip at stage
 * 3. Bark is drawn before the leaves, so the tufts hide the trunk ends.
 */
import { ellipse, join, type Shape, solid, stroke } from "../draw";
import {
	growing,
	halfLeaf,
	type Lump,
	leaf,
	type PlantStage,
	trunk,
} from "./plant";

/** Heads of sword leaves: where they sit, and how long the leaves are. */
const HEADS: Record<PlantStage, Lump[]> = {
	1: [[100, 172, 36]],
	2: [[104, 132, 46]],
	3: [
		[70, 104, 42],
		[130, 88, 46],
	],
	4: [
		[48, 100, 42],
		[104, 70, 50],
		[156, 102, 42],
	],
	5: [
		[40, 106, 38],
		[160, 108, 38],
		[66, 68, 42],
		[136, 66, 42],
		[101, 50, 46],
	],
};
/**
 * Even steps of 26 degrees, mirrored around straight up. The outermost pass 90, so they droop.
 */
const TURNS = [-104, -78, -52, -26, 0, 26, 52, 78, 104];

/** An old one with many heads; its tail still twitches when it dreams. */
export const dragonTree = growing([24, 32, 46, 58, 70], (stage, paint) => {
	const heads = HEADS[stage];
	// The caller says what to draw, and this decides where. Leaves and their shaded halves both
	// come through here and so get the same places. Leaves further from upright start lower and
	// are shorter: at 104 degrees a length of 36 drops about 7.5 and shrinks to about 30.
	const swords = (
		make: (x: number, y: number, length: number, turn: number) => Shape,
	) =>
		solid(
			...heads.flatMap(([x, y, length]) =>
				TURNS.map((turn) =>
					make(
						x,
						y + Math.abs(turn) * length * 0.002,
						length * (1 - Math.abs(turn) * 0.0016),
						turn,
					),
				),
			),
		);
	const bark = "#B08A78";
	// Trunk, bark shadow and tail are all scaled from this: 10 at stage 2, 19 at stage 5.
	const w = 4 + stage * 3;
	// The last point is the tip, and the red leaf further down repeats its sums. At stage 3 the
	// tip is (158, 154) and the leaf starts at (158, 160), so they overlap by 6.
	const tail = [
		[100, 180],
		[128, 184],
		[144 + stage * 4, 176],
		[146 + stage * 4, 160 - stage * 2],
	] as const;
	// The trunks share a foot at (100, 188) and part higher up. In the shaded halves the sign of
	// the width follows the turn, so left and right leaves are shaded as mirror images; the
	// upright one counts as right.
	return [
		...(stage > 1
			? [
					solid(
						...heads.map(([x, y]) =>
							trunk(
								[
									[100, 188],
									[100 + (x - 100) * 0.2, 156],
									[x - (x - 100) * 0.2, (y + 150) / 2],
									[x, y - 4],
								],
								w,
								bark,
								5 + stage * 1.2,
							),
						),
						...(stage > 2 ? [stroke(tail, w * 0.8, bark, 4)] : []),
					),
					join(
						...heads.map(([x, y]) =>
							stroke(
								[
									[103 + w * 0.16, 187],
									[103 + w * 0.14 + (x - 100) * 0.2, 156],
									[x + 2 - (x - 100) * 0.2, (y + 150) / 2],
								],
								w * 0.3,
								"#8F6A60",
								1,
							),
						),
					),
				]
			: []),
		...(stage > 2
			? [
					leaf(
						146 + stage * 4,
						166 - stage * 2,
						16 + stage * 2,
						18,
						8,
						"#D9534A",
					),
				]
			: []),
		swords((x, y, length, turn) =>
			leaf(x, y, length, length * 0.3, turn, paint("#4FBFA8", "primary")),
		),
		swords((x, y, length, turn) =>
			halfLeaf(
				x,
				y,
				length,
				(turn < 0 ? -1 : 1) * length * 0.3,
				turn,
				paint("#2C8C86", "secondary"),
			),
		),
		join(
			...heads.flatMap(([x, y, length]) =>
				(
					[
						[0, 0],
						[-0.17, 0.08],
						[0.17, 0.08],
						[0, 0.2],
					] as const
				).map(([dx, dy]) =>
					ellipse(
						x + dx * length,
						y + dy * length - 2,
						length * 0.1,
						length * 0.1,
						paint("#FF6B57", "eye"),
					),
				),
			),
		),
	];
});
