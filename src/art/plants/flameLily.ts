/*
 * Draws lilies whose petals are tongues of flame. Each bloom is three rings of tongues around the
 * origin, a wide red one, an orange one and a small yellow one, drawn in that order so the
 * brighter rings lie on top. The rings are then copied to every bloom of the stage. Stems and
 * leaves come first and grow from the same foot.
 */
import { blob, type Point, placed, type Shape, solid, stroke } from "../draw";
import { at, growing, leaf, type PlantStage } from "./plant";

/** A bloom: its heart, its size and its lean. */
type Bloom = readonly [x: number, y: number, size: number, turn: number];
/**
 * The stem ends at the heart, so a bloom and its stem move together. Later stages add smaller
 * blooms lower down around the main one.
 */
const BLOOMS: Record<PlantStage, Bloom[]> = {
	1: [[102, 156, 0.34, 6]],
	2: [[104, 124, 0.6, 6]],
	3: [
		[108, 94, 0.84, 8],
		[66, 136, 0.44, -16],
	],
	4: [
		[104, 84, 1, 2],
		[50, 118, 0.6, -18],
		[154, 124, 0.56, 18],
	],
	5: [
		[100, 78, 1.16, 0],
		[44, 98, 0.74, -20],
		[158, 100, 0.74, 20],
		[66, 144, 0.44, -14],
		[136, 148, 0.42, 14],
	],
};

/** A tongue of fire from the heart of the bloom, bent like a petal. */
const tongue = (turn: number, length: number, width: number, fill: string) => {
	// Picks the side the tip curls to, away from the middle; a turn of 0 curls right.
	const bend = turn < 0 ? -1 : 1;
	// Drawn upright from 6 below the heart, so the tongues of a ring overlap there and leave no
	// hole. With length 52, width 24 and a turn to the right, the tip is at (8.16, -52).
	const points: Point[] = [
		[-width * 0.2, 6],
		[-width * 0.5 - bend * 2, -length * 0.36],
		[-width * 0.14 + bend * width * 0.1, -length * 0.7],
		[bend * width * 0.34, -length, 0.1],
		[width * 0.34 + bend * width * 0.16, -length * 0.58],
		[width * 0.5, -length * 0.3],
		[width * 0.2, 6],
	];
	// Turned only after the bend is in, so the curl keeps its shape at every angle.
	return placed(blob(points, fill), at(0, 0, turn));
};

/** Warm enough to hold your hands to, and it never burns anybody. */
export const flameLily = growing([18, 24, 36, 46, 56], (stage, paint) => {
	const blooms = BLOOMS[stage];
	// Takes a list, unlike a call with loose shapes, because each ring comes straight out of a
	// map.
	const all = (shapes: readonly Shape[]) =>
		solid(
			...blooms.flatMap(([x, y, size, turn]) =>
				shapes.map((shape) => placed(shape, at(x, y, turn, size))),
			),
		);
	// The stems swing out to the far side before they reach the bloom: for x 154 the middle point
	// is at 89.2. Leaves go from two at stage 1 to all six at stage 5. Tongues nearer upright are
	// longer, so an orange one is 58.4 at -18 degrees and 51.6 at -52.
	return [
		solid(
			...blooms.map(([x, y]) =>
				stroke(
					[
						[100, 188],
						[100 - (x - 100) * 0.2, (188 + y) / 2 + 10],
						[x, y],
					],
					3 + stage,
					"#4E8F5B",
					3,
				),
			),
			...(
				[
					[-62, 36],
					[58, 40],
					[-38, 46],
					[34, 30],
					[74, 30],
					[-76, 28],
				] as const
			)
				.slice(0, stage + 1)
				.map(([turn, length]) =>
					leaf(
						100,
						187,
						length * (0.5 + stage * 0.17),
						9 + stage * 1.6,
						turn,
						"#5FA765",
					),
				),
		),
		all(
			[-74, -44, 44, 74].map((turn) =>
				tongue(turn, 52, 24, paint("#E0453E", "secondary")),
			),
		),
		all(
			[-52, -18, 20, 54].map((turn) =>
				tongue(
					turn,
					62 - Math.abs(turn) * 0.2,
					25,
					paint("#FF7F3F", "primary"),
				),
			),
		),
		all(
			[-30, 2, 32].map((turn) =>
				tongue(turn, 38 - Math.abs(turn) * 0.2, 15, paint("#FFD75E", "eye")),
			),
		),
	];
});
