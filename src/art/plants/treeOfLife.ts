/*
 * Draws a sapling with a few leaves in stages 1 and 2, and from stage 3 a tree of two trunks under
 * a crown of lumps. Both forms use the same three paints, so a vivid recolours them alike. In the
 * grown tree the crown hides the flat upper ends of the trunks, and the fruits lie on top.
 */
import { blob, join } from "../draw";
import {
	balls,
	crown,
	growing,
	halfLeaf,
	type Lump,
	leaf,
	type PlantStage,
	trunk,
} from "./plant";

/**
 * Stages 1 and 2 are empty because the recipe returns its sapling before it looks here; the same
 * goes for FRUITS.
 */
const CROWNS: Record<PlantStage, Lump[]> = {
	1: [],
	2: [],
	3: [
		[78, 96, 27],
		[122, 98, 26],
		[100, 74, 30],
	],
	4: [
		[62, 92, 30],
		[138, 94, 29],
		[82, 112, 22],
		[120, 112, 22],
		[100, 58, 38],
	],
	5: [
		[46, 92, 33],
		[154, 94, 33],
		[74, 114, 26],
		[128, 116, 26],
		[66, 52, 32],
		[136, 52, 33],
		[100, 36, 34],
		[100, 80, 36],
	],
};
const FRUITS: Record<PlantStage, Lump[]> = {
	1: [],
	2: [],
	3: [[112, 84, 6]],
	4: [
		[84, 58, 7],
		[130, 84, 7],
		[64, 100, 7],
	],
	5: [
		[70, 44, 8],
		[126, 40, 7],
		[100, 76, 8],
		[44, 98, 8],
		[154, 92, 8],
		[78, 116, 7],
		[128, 116, 7],
	],
};

/** Two trunks that grew into one, with a golden fruit for every friend. */
export const treeOfLife = growing([20, 26, 36, 48, 62], (stage, paint) => {
	const light = paint("#72CFAF", "primary");
	const shade = paint("#3FA587", "secondary");
	const gold = paint("#F8B03C", "eye");
	if (stage < 3) {
		// The sapling's tip, where its upper leaves and its one ball meet. The leaves to the left
		// get a negative width for their shaded half, which mirrors it to the lower side.
		const top = stage === 1 ? 142 : 104;
		return [
			trunk(
				[
					[100, 187],
					[98, (187 + top) / 2],
					[101, top],
				],
				stage * 3 + 3,
				"#8A6252",
				4,
			),
			join(
				leaf(101, top + 2, 24 + stage * 9, 18 + stage * 5, 58, light),
				leaf(101, top + 2, 26 + stage * 10, 20 + stage * 5, -52, light),
				...(stage === 2
					? [
							leaf(100, 142, 28, 18, 72, light),
							leaf(99, 150, 26, 17, -74, light),
						]
					: []),
			),
			join(
				halfLeaf(101, top + 2, 24 + stage * 9, 18 + stage * 5, 58, shade),
				halfLeaf(101, top + 2, 26 + stage * 10, -20 - stage * 5, -52, shade),
				...(stage === 2
					? [
							halfLeaf(100, 142, 28, 18, 72, shade),
							halfLeaf(99, 150, 26, -17, -74, shade),
						]
					: []),
			),
			...balls([[101, top - 3, 3 + stage * 2]], gold),
		];
	}
	// The unit for the trunks' widths, 16 at stage 5. There the inner edges cross by 3.2 at the
	// ground, which joins the trunks, and stand 3.2 apart at height 150, where they part.
	const w = stage * 3.2;
	const top = 98 + (5 - stage) * 4;
	/** One of the two trunks; they lean away from each other. */
	const half = (side: 1 | -1, fill: string) =>
		blob(
			[
				[100 - side * w * 0.1, 188, 0],
				[100 + side * w * 0.1, 150],
				[100 + side * w * 0.9, top, 0],
				[100 + side * w * 2.2, top, 0],
				[100 + side * w * 1.3, 150],
				[100 + side * w * 1.4, 174],
				[100 + side * w * 2.3, 188, 0.2],
			],
			fill,
		);
	return [
		half(1, "#6E4A40"),
		half(-1, "#8A6252"),
		...crown(CROWNS[stage], light, shade),
		...balls(FRUITS[stage], gold),
	];
});
