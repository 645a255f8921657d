/*
 * Draws a decorated fir from a stack of tiers, listed from the ground up. Each tier gives a green
 * outline, a darker right side, a row of lights and, except for the topmost, two baubles. The last
 * tier also fixes where the star goes. Presents with ribbons join in from stage 4, and the lights
 * and star share one colour taken through paint.
 */
import { blob, box, ellipse, join, type Shape, solid, stroke } from "../draw";
import { balls, growing, type Lump, type PlantStage, sparkle } from "./plant";

/** Tiers from below: y of the rim, half its width, height. */
const TIERS: Record<PlantStage, Lump[]> = {
	1: [[172, 16, 34]],
	2: [
		[164, 30, 42],
		[140, 22, 40],
	],
	3: [
		[162, 44, 50],
		[130, 34, 46],
		[102, 24, 42],
	],
	4: [
		[164, 58, 56],
		[128, 46, 52],
		[94, 34, 48],
		[64, 22, 40],
	],
	5: [
		[166, 76, 62],
		[130, 62, 56],
		[94, 47, 52],
		[62, 33, 44],
	],
};

/** Put it up as early as you like. It has been looking forward all year. */
export const christmasTree = growing([18, 30, 44, 58, 76], (stage, paint) => {
	const tiers = TIERS[stage];
	const gold = paint("#FFD75E", "eye");
	// Relies on the topmost tier being last and on no stage being empty. At stage 3, [102, 24, 42]
	// puts the tip at 60.
	const [topRim, , topHeight] = tiers.at(-1) as Lump;
	const top = topRim - topHeight;
	// Clockwise from the tip, down the right edge, along the wavy rim and up the left. Each point
	// beside the middle line has a mirror twin, so change them in pairs.
	const tier = ([rim, half, height]: Lump, fill: string) =>
		blob(
			[
				[100, rim - height, 0.3],
				[100 + half * 0.44, rim - height * 0.4],
				[100 + half, rim - 4, 0.4],
				[100 + half * 0.6, rim + 3],
				[100 + half * 0.3, rim, 0.4],
				[100, rim + 6],
				[100 - half * 0.3, rim, 0.4],
				[100 - half * 0.6, rim + 3],
				[100 - half, rim - 4, 0.4],
				[100 - half * 0.44, rim - height * 0.4],
			],
			fill,
		);
	// The right edge repeats the points of tier, or the shadow would stick out of the green. The
	// last two points bring it back up inside the tier.
	const shaded = ([rim, half, height]: Lump, fill: string) =>
		blob(
			[
				[100, rim - height, 0],
				[100 + half * 0.44, rim - height * 0.4],
				[100 + half, rim - 4, 0.4],
				[100 + half * 0.6, rim + 3],
				[100 + half * 0.3, rim, 0.4],
				[100 + half * 0.1, rim + 5, 0],
				[100 + half * 0.26, rim - height * 0.4],
			],
			fill,
		);
	// Here t runs across the tier, with 0 in the middle. The last term makes the string climb to
	// the right: on [172, 16, 34] the first light is near (90.1, 166.3) and the last near (109.3,
	// 163.0).
	const lights = tiers.flatMap(([rim, half, height]) =>
		[-0.62, -0.24, 0.18, 0.58].map(
			(t): Lump => [
				100 + t * half,
				rim - height * 0.1 - (1 - t * t) * 2 - (t + 1) * height * 0.08,
				1.8 + stage * 0.5,
			],
		),
	);
	// Odd and even tiers swap sides so the baubles don't line up. The tier [164, 30, 42] at stage
	// 2 gets them at (86.2, 152) and (104.2, 147).
	const baubles = tiers.slice(0, -1).flatMap(([rim, half], i): Lump[] => [
		[100 + half * (i % 2 ? 0.5 : -0.46), rim - 12, 2.4 + stage * 0.8],
		[100 + half * (i % 2 ? -0.12 : 0.14), rim - 17, 2.4 + stage * 0.8],
	]);
	// Takes the left edge and the height, and stands the box on the ground line at 188. The
	// ribbons further down have their own numbers: a box at 34, 24 wide and 20 high, needs its
	// ribbon centred on 46 and starting at 168.
	const gift = (x: number, w: number, h: number, fill: string): Shape[] => [
		box(x, 188 - h, w, h, fill),
	];
	// The stem widens evenly around 100: at stage 1 it runs from 96.4 to 103.6. Its top at 160
	// lies behind the lowest tier.
	return [
		box(100 - 2 - stage * 1.6, 160, 4 + stage * 3.2, 28, "#7A5547"),
		solid(...tiers.map((it) => tier(it, paint("#4FAE7B", "primary")))),
		join(...tiers.map((it) => shaded(it, paint("#2F8465", "secondary")))),
		...(stage > 1 ? balls(baubles, "#E8504F") : []),
		join(
			...lights.map(([x, y, r]) => ellipse(x, y, r, r, gold)),
			sparkle(100, top + 1, 7 + stage * 2.4, gold),
			ellipse(100, top + 1, 2 + stage * 0.9, 2 + stage * 0.9, gold),
		),
		...(stage > 3
			? [
					join(
						...gift(34, 24, 20, "#E8504F"),
						...gift(146, 20, 15, "#E8504F"),
						...(stage === 5 ? gift(58, 15, 12, "#E8504F") : []),
					),
					join(
						box(44, 168, 4, 20, "#FFF3D6"),
						box(154, 173, 4, 15, "#FFF3D6"),
						stroke(
							[
								[46, 168],
								[39, 162],
								[38, 167],
								[46, 168],
								[54, 167],
								[53, 162],
								[46, 168],
							],
							2.4,
							"#FFF3D6",
						),
					),
				]
			: []),
	];
});
