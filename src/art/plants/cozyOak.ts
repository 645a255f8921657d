/*
 * Draws an oak with a home inside its trunk. Stage 1 is a sprout with its own shapes and returns
 * early; the later stages share one path, in which trunk, door, windows and lanterns are worked
 * out from the stage. The layers build on each other: the trunk, then its shadow, the crown, the
 * door and the dark window frames, with the lamplight over them and the window bars last. The same
 * lamp colour lights the windows, the door knob and the lanterns.
 */
import {
	arc,
	blob,
	box,
	ellipse,
	join,
	type Point,
	type Shape,
	stroke,
} from "../draw";
import { crown, growing, type Lump, leaf, type PlantStage } from "./plant";

/**
 * Stage 1 is empty because it returns before the crown is drawn.
 */
const CROWNS: Record<PlantStage, Lump[]> = {
	1: [],
	2: [
		[100, 108, 22],
		[84, 118, 15],
		[117, 118, 15],
	],
	3: [
		[70, 92, 27],
		[130, 92, 27],
		[100, 74, 32],
		[100, 98, 22],
	],
	4: [
		[100, 74, 34],
		[50, 86, 31],
		[150, 86, 31],
		[78, 60, 33],
		[124, 58, 34],
		[100, 92, 28],
	],
	5: [
		[36, 88, 33],
		[164, 88, 33],
		[62, 54, 36],
		[138, 54, 36],
		[100, 36, 34],
		[100, 84, 34],
		[70, 100, 24],
		[132, 100, 24],
		[100, 62, 40],
		[66, 80, 34],
		[134, 80, 34],
	],
};

/** The trunk from half its width and its height: wide as a cottage. */
const trunkOf = (half: number, height: number): Point[] => [
	[100 - half * 1.35, 187, 0.2],
	[100 - half, 178],
	[100 - half * 0.9, 187 - height, 0],
	[100 + half * 0.9, 187 - height, 0],
	[100 + half, 178],
	[100 + half * 1.35, 187, 0.2],
];

/** Somebody lives here, and the light is always on. */
export const cozyOak = growing([20, 30, 46, 60, 72], (stage, paint) => {
	const light = paint("#F0B65A", "primary");
	const shade = paint("#CF8642", "secondary");
	const lamp = paint("#FFE08A", "eye");
	// Everything below counts on stage 2 or more; the window slice, for one, ends at stage - 2.
	if (stage === 1) {
		return [
			stroke(
				[
					[100, 150],
					[99, 140],
					[102, 132],
				],
				4,
				"#8C6247",
				3,
			),
			leaf(102, 134, 26, 17, 46, light),
			leaf(102, 134, 24, 16, -42, shade),
			blob(
				[
					[80, 160],
					[100, 156],
					[120, 160],
					[116, 178],
					[100, 189, 0.6],
					[84, 178],
				],
				"#C08A5A",
			),
			blob(
				[
					[76, 162],
					[82, 150],
					[100, 146],
					[118, 150],
					[124, 162],
					[100, 165],
				],
				"#8C6247",
			),
			ellipse(100, 175, 5.5, 6, lamp),
		];
	}
	// Half the trunk's width goes from 18.8 at stage 2 to 35 at stage 5, and its top rises from y
	// 125 to y 92.
	const half = 8 + stage * 5.4;
	const height = 40 + stage * 11;
	// The foot stays at 187 whatever the size. Drawn at 1.25 and then at 1, the door gets a frame
	// at the sides and top but none underneath. At stage 3 that is 11 by 27.5 behind 8.8 by 22,
	// counting half the width.
	const door = (size: number, fill: string) => {
		const [w, h] = [(stage * 2.6 + 1) * size, (stage * 6 + 4) * size];
		return blob(
			[
				[100 - w, 187, 0],
				[100 - w, 187 - h * 0.7, 0.4],
				[100, 187 - h],
				[100 + w, 187 - h * 0.7, 0.4],
				[100 + w, 187, 0],
			],
			fill,
		);
	};
	// Stage 3 gets one window, stage 4 two and stage 5 three. The third sits at y 116 and waits
	// until the trunk is tall enough to hold it.
	const windows: Lump[] =
		stage === 2
			? [[100, 152, 6]]
			: (
					[
						[100 - half * 0.52, 138, 7],
						[100 + half * 0.52, 132, 7],
						[100, 116, 6],
					] as Lump[]
				).slice(0, stage - 2);
	// Position and length of the string. Outside stage 5 the list is empty, and the length check
	// below then drops the string layer. For [44, 122, 30] the string runs from 108 to 138 and the
	// lamp starts at 134.5, so the two overlap.
	const lanterns = (
		[
			[44, 122, 30],
			[158, 122, 30],
			[22, 118, 14],
			[178, 118, 14],
		] as const
	).slice(0, stage === 5 ? 2 : 0);
	// Smaller than the frame, which is 1.4 by 1.5 radii, so a dark edge shows all round.
	const lit: Shape[] = windows.map(([x, y, r]) =>
		ellipse(x, y, r, r * 1.1, lamp),
	);
	// The shadow on the trunk repeats the right-hand points of trunkOf; if one changes, so must
	// the other. Leaf tufts come in twos: 2, 4 and 6 for stages 3 to 5.
	return [
		blob(trunkOf(half, height), "#A9785A"),
		blob(
			[
				[100 + half * 0.2, 187, 0],
				[100 + half * 0.4, 160],
				[100 + half * 0.3, 187 - height, 0],
				[100 + half * 0.9, 187 - height, 0],
				[100 + half, 178],
				[100 + half * 1.35, 187, 0.2],
			],
			"#8C6247",
		),
		...crown(CROWNS[stage], light, shade),
		// Tufts of leaves
		...(stage > 2
			? [
					join(
						...(
							[
								[78, 62],
								[118, 74],
								[96, 44],
								[58, 84],
								[142, 58],
								[150, 90],
							] as const
						)
							.slice(0, stage * 2 - 4)
							.map(([x, y]) => arc(x, y, 8, -5, 2.8, shade)),
					),
				]
			: []),
		...(stage > 2 ? [door(1.25, "#6B4632"), door(1, "#D9734E")] : []),
		join(
			...windows.map(([x, y, r]) => ellipse(x, y, r * 1.4, r * 1.5, "#6B4632")),
		),
		...(lanterns.length
			? [
					join(
						...lanterns.map(([x, y, drop]) =>
							box(x - 0.8, y - 14, 1.6, drop, "#6B4632"),
						),
					),
				]
			: []),
		join(
			...lit,
			...(stage > 2
				? [ellipse(100 + stage * 1.5, 187 - stage * 2.6, 1.6, 1.6, lamp)]
				: []),
			...lanterns.map(([x, y, drop]) =>
				ellipse(x, y + drop - 10, 6, 7.5, lamp),
			),
		),
		join(
			...windows.flatMap(([x, y, r]) => [
				box(x - 0.8, y - r * 1.1, 1.6, r * 2.2, "#6B4632"),
				box(x - r, y - 0.8, r * 2, 1.6, "#6B4632"),
			]),
		),
	];
});
