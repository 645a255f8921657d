/*
 * Grows scallop shells on stems that share one foot. The fan outline is computed once when the
 * module loads, and the recipe then places it for every shell of the stage. Stems and two side
 * shoots come first, then the shells behind, the front shell, a pearl at each hinge and, from
 * stage 4, pale bubbles.
 */
import {
	blob,
	ellipse,
	join,
	type Point,
	placed,
	type Shape,
	solid,
	stroke,
} from "../draw";
import { at, balls, growing, type PlantStage, trunk } from "./plant";

/** A scallop from its hinge: size and lean. */
type Shell = readonly [x: number, y: number, size: number, turn: number];
/**
 * The first shell is the front one, drawn over the others. At stage 1 it lies near the ground
 * without a stem.
 */
const SHELLS: Record<PlantStage, Shell[]> = {
	1: [[100, 182, 0.4, 0]],
	2: [[100, 150, 0.62, 4]],
	3: [
		[112, 112, 0.84, 14],
		[72, 136, 0.5, -30],
	],
	4: [
		[104, 96, 1, 4],
		[54, 122, 0.66, -30],
		[152, 128, 0.6, 30],
	],
	5: [
		[100, 92, 1.06, 0],
		[58, 106, 0.66, -28],
		[142, 106, 0.66, 28],
		[48, 152, 0.48, -46],
		[152, 152, 0.48, 46],
	],
};
/**
 * Middles of the six bulges along the rim, in degrees from upright and 24 apart.
 */
const RIBS = [-60, -36, -12, 12, 36, 60];
/**
 * Each rib adds a notch at reach 73 and two points at 77 that form the bulge: -36 gives a notch at
 * -48, then -42 and -30. The shaded grooves at -48, -24, 0, 24 and 48 run towards these notches,
 * so the two sets of angles must change together.
 */
const RIM: Point[] = RIBS.flatMap((turn): Point[] => {
	const on = (degrees: number, reach: number): [number, number] => [
		Math.sin((degrees * Math.PI) / 180) * reach,
		-Math.cos((degrees * Math.PI) / 180) * reach,
	];
	return [
		[...on(turn - 12, 73), 0],
		[...on(turn - 6, 77)],
		[...on(turn + 6, 77)],
	];
});

/**
 * The outline runs from the left of the hinge over the rim to the right. RIM goes from -72 to 66
 * degrees and has to keep that direction, or the outline would cross itself.
 */
const FAN: Point[] = [
	[-8, 0, 0.3],
	[-62, -32, 0.2],
	...RIM,
	[62, -32, 0.2],
	[8, 0, 0.3],
];

/** The tide forgot it here, and it decided to grow. Listen closely. */
export const seashellTree = growing([20, 26, 40, 52, 62], (stage, paint) => {
	const shells = SHELLS[stage];
	// The front shell gets a scallops call of its own, after the others. In a shared call all
	// shaded rims would lie beneath all light faces, and the front shell would no longer stand out
	// from its neighbours.
	const [front, ...others] = shells as [Shell, ...Shell[]];
	/** Shells with a rim in shade, so that one stands out from the next. */
	const scallops = (some: readonly Shell[]) => {
		const all = (...shapes: Shape[]) =>
			solid(
				...some.flatMap(([x, y, size, turn]) =>
					shapes.map((shape) => placed(shape, at(x, y, turn, size))),
				),
			);
		const light = paint("#FFC2B4", "primary");
		const shade = paint("#F0857F", "secondary");
		// Stages 1 and 2 have a single shell, so the call for the others gets an empty list and
		// adds no layers.
		return some.length === 0
			? []
			: [
					all(placed(blob(FAN, shade), at(0, 2, 0, 1.05))),
					all(
						blob(FAN, light),
						blob(
							[
								[-17, 5, 0.3],
								[-13, -10, 0.3],
								[13, -10, 0.3],
								[17, 5, 0.3],
							],
							light,
						),
					),
					all(
						...[-48, -24, 0, 24, 48].map((turn) =>
							placed(
								blob(
									[
										[0, -6, 0],
										[2.8, -52],
										[0, -71, 0],
										[-2.8, -52],
									],
									shade,
								),
								at(0, 0, turn),
							),
						),
					),
				];
	};
	// One stem runs to each shell, leaving the foot almost upright before it bends: for [72, 136]
	// it passes (95.52, 166) and (86, 152) and ends at (72, 130).
	return [
		...(stage > 1
			? [
					solid(
						...shells.map(([x, y]) =>
							trunk(
								[
									[100, 188],
									[100 + (x - 100) * 0.16, 166],
									[(x + 100) / 2, (y + 168) / 2],
									[x, y - 6],
								],
								5 + stage * 3,
								"#5FA9B5",
								4 + stage,
							),
						),
						...(
							[
								[-1, 0.6],
								[1, 0.76],
							] as const
						).map(([side, up]) =>
							stroke(
								[
									[100, 180],
									[100 + side * (8 + stage * 3), 178 - up * stage * 4],
									[100 + side * (12 + stage * 4), 170 - up * stage * 7],
								],
								3 + stage,
								"#5FA9B5",
								2 + stage,
							),
						),
					),
				]
			: []),
		...scallops(others),
		...scallops([front]),
		...balls(
			shells.map(([x, y, size]) => [x, y - 3 * size, 4 + size * 6]),
			paint("#FFF8EE", "eye"),
			"#D9C7DE",
		),
		...(stage > 3
			? [
					{
						...join(
							...(
								[
									[18, 60, 5],
									[182, 54, 4],
									[34, 28, 3.4],
									[168, 24, 6],
								] as const
							)
								.slice(0, stage * 2 - 6)
								.map(([x, y, r]) => ellipse(x, y, r, r, "#D8F6F5")),
						),
						opacity: 0.8,
					},
				]
			: []),
	];
});
