/*
 * Builds the drawings of eleven stickers, each a pet with a few props around it. The helpers at
 * the top draw a prop about its own origin, with negative y upwards, and the scenes place, scale
 * and tilt it with put or wear. A scene starts from figure, which gives the pet's shapes and,
 * where a prop must follow the body, the position of its head or neck. The order of the returned
 * list is the stacking order: what comes before the pet's shapes lies behind it, what comes after
 * lies in front.
 */
import { anger } from "../../../../src/art/creatures/anger";
import { anxious } from "../../../../src/art/creatures/anxious";
import { disdain } from "../../../../src/art/creatures/disdain";
import { envy } from "../../../../src/art/creatures/envy";
import { judgement } from "../../../../src/art/creatures/judgement";
import { sad } from "../../../../src/art/creatures/sad";
import { salty } from "../../../../src/art/creatures/salty";
import { spite } from "../../../../src/art/creatures/spite";
import {
	arc,
	blob,
	box,
	ellipse,
	join,
	ring,
	type Shape,
	solid,
	stroke,
} from "../../../../src/art/draw";
import { StickerId } from "../../../../src/data/ids";
import { figure, put, wear } from "../kit";
import * as prop from "../props";

/**
 * The brim sits around y 0 and the crown rises above it, so the origin is the place where the hat
 * meets the head. The brim comes after the crown and the band because it hides their lower edges:
 * both end at y 4, where the middle of the brim begins.
 */
const cowboyHat = (): Shape[] => [
	blob(
		[
			[-38, 4, 0.2],
			[-33, -46],
			[-14, -58],
			[0, -49],
			[14, -58],
			[33, -46],
			[38, 4, 0.2],
		],
		prop.BROWN,
	),
	blob(
		[
			[-39, -12, 0.1],
			[0, -6],
			[39, -12, 0.1],
			[40, 4, 0.2],
			[-40, 4, 0.2],
		],
		prop.RED,
	),
	blob(
		[
			[-84, -24, 0.4],
			[-42, -2],
			[0, 4],
			[42, -2],
			[84, -24, 0.4],
			[58, 14],
			[0, 22],
			[-58, 14],
		],
		prop.DARK_BROWN,
	),
	ellipse(-17, -38, 7, 10, "#CE9A6C", 16),
];

/**
 * The outer points of the panels lie about 50 from the centre, the radius of the cream disc: the
 * blue one has a corner at 40, -30, which is exactly 50 away. A new radius means moving these
 * points too, or the colours stop short of the rim or stick out.
 */
const beachBall = (): Shape[] => [
	ellipse(0, 0, 50, 50, prop.CREAM),
	blob(
		[
			[4, -50, 0.3],
			[-24, -44],
			[-48, -14],
			[-44, 6],
			[-22, -14],
		],
		prop.RED,
	),
	blob(
		[
			[10, -48, 0.3],
			[40, -30],
			[50, 2],
			[38, 16],
			[24, -16],
		],
		prop.BLUE,
	),
	blob(
		[
			[-32, 38],
			[-12, 8],
			[14, 12],
			[24, 44],
			[-4, 50],
		],
		prop.GOLD,
	),
	ellipse(6, -47, 9, 6, "white"),
	ellipse(-24, -32, 8, 5, "#FF9C86", -35),
];

/**
 * The handle comes first so that the body, which starts at y -32, covers its lower part. The
 * shaded strip ends flush with the body on the right, since 14 + 18 and -32 + 64 both give 32.
 */
const bag = (fill: string, shade: string): Shape[] => [
	ring(0, -34, 16, 18, 5, shade),
	box(-32, -32, 64, 70, fill),
	box(14, -32, 18, 70, shade),
	...put(prop.heart("white", "white"), { x: -8, y: 2, size: 0.3 }),
];

/**
 * The towers, the front wall and the door all end at y 40, the foot of the castle. Parts that
 * stand on others overlap them by 2 to leave no gap: the middle battlements end at -68 + 12 = -56
 * while their tower starts at -58, and the flagpole ends at -56 as well. The dark strips share the
 * right edges of their towers, at 22 and 58, so a change of a tower's width must move its strip.
 */
const sandcastle = (): Shape[] => [
	box(-3, -96, 5, 40, prop.BROWN),
	blob(
		[
			[2, -96, 0],
			[30, -86, 0.2],
			[2, -74, 0],
		],
		prop.RED,
	),
	solid(
		box(-22, -58, 44, 60, prop.GOLD),
		box(-58, -26, 34, 66, prop.GOLD),
		box(24, -26, 34, 66, prop.GOLD),
		box(-40, -8, 80, 48, prop.GOLD),
	),
	solid(
		...[-22, -5, 12].map((x) => box(x, -68, 10, 12, prop.GOLD)),
		...[-58, -42, 24, 40].map((x) => box(x, -36, 12, 12, prop.GOLD)),
	),
	solid(
		box(10, -56, 12, 48, prop.DARK_GOLD),
		box(47, -24, 11, 64, prop.DARK_GOLD),
	),
	blob(
		[
			[-13, 40, 0],
			[-13, 16, 0.3],
			[0, 4],
			[13, 16, 0.3],
			[13, 40, 0],
		],
		prop.BROWN,
	),
];

/** A dog of one long balloon. */
const balloonDog = (): Shape[] => [
	ellipse(-42, -2, 11, 26, "#E36F92"),
	ellipse(26, 8, 11, 26, "#E36F92"),
	ellipse(-8, -16, 34, 14, prop.PINK),
	ellipse(-28, 4, 11, 27, prop.PINK),
	ellipse(12, 10, 11, 27, prop.PINK),
	ellipse(-50, -34, 6, 18, prop.PINK, -24),
	ellipse(22, -36, 10, 21, prop.PINK, 12),
	ellipse(18, -64, 8, 17, "#E36F92", -18),
	ellipse(30, -64, 8, 17, prop.PINK, 10),
	ellipse(48, -48, 21, 12, prop.PINK, 6),
	join(
		ellipse(-18, -22, 11, 4, "#FFC3D4", -4),
		ellipse(48, -52, 8, 3, "#FFC3D4"),
	),
];

/**
 * Three bars through the centre make six arms, as each bar counts on both sides; a fourth at 180
 * degrees would cover the first. This gives one shape and not a list, so callers wrap it in an
 * array for put.
 */
const flake = (fill = prop.BLUE): Shape =>
	solid(
		...[0, 60, 120].flatMap((tilt) =>
			put([box(-30, -4, 60, 8, fill)], { tilt }),
		),
	);

/**
 * The bobble comes first, so that the cap hides its lower part, and the dark cuff comes last, over
 * the cap's bottom edge at y 0.
 */
const woolHat = (): Shape[] => [
	ellipse(0, -66, 17, 16, prop.CREAM),
	blob(
		[
			[-50, 0, 0.2],
			[-42, -40],
			[0, -60],
			[42, -40],
			[50, 0, 0.2],
		],
		prop.BLUE,
	),
	box(-47, -30, 94, 9, prop.CREAM),
	blob(
		[
			[-56, -12],
			[0, -8],
			[56, -12],
			[56, 8],
			[0, 14],
			[-56, 8],
		],
		prop.DARK_BLUE,
	),
];

/**
 * Only the wing that reaches to the right, with its root near x 0. The one on the left is the same
 * drawing flipped, so both change together.
 */
const wing = (): Shape[] => [
	blob(
		[
			[0, 14, 0.2],
			[18, -30],
			[62, -50, 0.4],
			[66, -28],
			[76, -20, 0.4],
			[64, -2],
			[68, 10, 0.4],
			[46, 18],
			[38, 28, 0.4],
			[14, 28],
		],
		prop.PALE_BLUE,
	),
	blob(
		[
			[10, 14],
			[26, -18],
			[50, -32, 0.3],
			[44, -8],
			[24, 14],
		],
		"#E6F6FF",
	),
];

const sun = (): Shape[] => [
	prop.star(prop.GOLD, 12, 0.78),
	ellipse(0, 0, 31, 31, prop.PALE_GOLD),
];

/**
 * The values are functions, so a drawing is made when it is asked for and not on import. The map
 * covers a part of the sticker ids, and a lookup of another id gives undefined.
 */
export const outside: Partial<Record<StickerId, () => Shape[]>> = {
	// The rope starts on the right side of the loop and runs down behind the pet. The hat takes
	// its place from the head, and its own y and tilt must come after the spread to replace the
	// head's values.
	[StickerId.CowboyAnxious]: () => {
		const { shapes, head } = figure(anxious, 3, { size: 1.1 });
		const rope = "#D9A865";
		return [
			ring(110, 12, 74, 18, 7, rope, -6),
			stroke(
				[
					[176, 14],
					[186, 60],
					[170, 110],
					[136, 150],
				],
				7,
				rope,
			),
			...shapes,
			...wear(cowboyHat(), { ...head, y: head.y - 6, tilt: -4 }, 1.1),
		];
	},

	// The ball has a radius of 50 × 0.8 = 40 and its centre is 40 above the head's point, so its
	// lowest edge just reaches that point. The pet's shapes come later and cover the overlap.
	[StickerId.BeachBallEnvy]: () => {
		const { shapes, head } = figure(envy, 2);
		return [
			...put(beachBall(), { x: head.x, y: head.y - 40, size: 0.8, tilt: -12 }),
			...shapes,
		];
	},

	[StickerId.SkyJudgement]: () => [
		...put(sun(), { x: 164, y: 20, size: 0.94 }),
		...figure(judgement, 3, { y: -24, size: 1.35 }).shapes,
		...put(prop.cloudlet("#CFE3F5"), { x: 104, y: 176, size: 1.2 }),
	],

	// The pet sits between the layers of the craft: the pale triangle lies behind it, the two
	// darker ones in front. All three share the edge from -16, 172 to 206, 104, so these two
	// points must move together. The red cloth is tied to the neck and follows the pet, but the
	// craft has fixed coordinates and doesn't.
	[StickerId.SoaringSpite]: () => {
		const { shapes, neck } = figure(spite, 3, { y: -22, tilt: -8 });
		return [
			blob(
				[
					[neck.x + 6, neck.y - 12],
					[neck.x + 60, neck.y - 30, 0.3],
					[neck.x + 78, neck.y - 12],
					[neck.x + 104, neck.y - 16, 0.2],
					[neck.x + 64, neck.y + 8],
				],
				prop.RED,
			),
			blob(
				[
					[-16, 172, 0],
					[206, 104, 0],
					[150, 166, 0],
				],
				prop.PALE_BLUE,
			),
			...shapes,
			blob(
				[
					[-16, 172, 0],
					[206, 104, 0],
					[112, 200, 0],
				],
				prop.BLUE,
			),
			blob(
				[
					[-16, 172, 0],
					[206, 104, 0],
					[70, 166, 0],
					[62, 196, 0],
				],
				prop.DARK_BLUE,
			),
		];
	},

	// The bags differ in size but stand on one line: their bodies end 38 below the origin, and
	// both 156 + 38 × 0.62 and 152 + 38 × 0.74 come to about 180. The glasses are measured from
	// the head; the lenses leave a gap of 2 between them, which the small box bridges.
	[StickerId.ShoppingDisdain]: () => {
		const { shapes, head } = figure(disdain, 3, { size: 1.1 });
		return [
			...shapes,
			...put(bag(prop.PINK, "#E36F92"), {
				x: 118,
				y: 156,
				size: 0.62,
				tilt: 4,
			}),
			...put(bag(prop.BLUE, prop.DARK_BLUE), {
				x: 160,
				y: 152,
				size: 0.74,
				tilt: -5,
			}),
			join(
				ellipse(head.x - 13, head.y + 17, 12, 11, prop.RED),
				ellipse(head.x + 14, head.y + 17, 13, 11, prop.RED),
				box(head.x - 6, head.y + 10, 12, 4, prop.RED),
			),
			join(
				ellipse(head.x - 17, head.y + 12, 4, 2.5, "#FFB5A4", -20),
				ellipse(head.x + 9, head.y + 12, 4, 2.5, "#FFB5A4", -20),
			),
		];
	},

	[StickerId.SandcastleSalty]: () => [
		...put(sandcastle(), { x: 134, y: 112, size: 1.1 }),
		ellipse(100, 178, 108, 16, prop.PALE_GOLD),
		...figure(salty, 2, { x: -34, y: 2, size: 1.05 }).shapes,
	],

	// The string comes first, so that the balloon dog covers its upper end. The dog is drawn
	// facing right, and flip turns it towards the left.
	[StickerId.BalloonEnvy]: () => [
		stroke(
			[
				[150, 56],
				[166, 84],
				[158, 112],
				[179, 137],
			],
			3,
			prop.PINK,
		),
		...figure(envy, 3).shapes,
		...put(balloonDog(), { x: 152, y: 32, size: 0.86, tilt: 8, flip: true }),
	],

	// The glass is painted over the red strokes, which hides the part of the straw below its rim
	// at y 92. The water repeats the two lower corners of the glass, so both shapes must change
	// together.
	[StickerId.HydratedAnxious]: () => [
		...figure(anxious, 3, { x: -34, size: 1.15 }).shapes,
		stroke(
			[
				[92, 138],
				[116, 74],
				[142, 62],
			],
			8,
			prop.RED,
		),
		stroke(
			[
				[140, 62],
				[148, 100],
				[152, 150],
			],
			8,
			prop.RED,
		),
		blob(
			[
				[112, 92, 0.1],
				[186, 92, 0.1],
				[178, 180, 0.2],
				[120, 180, 0.2],
			],
			"#DCF1FC",
		),
		blob(
			[
				[115, 112, 0.1],
				[150, 107],
				[184, 112, 0.1],
				[178, 180, 0.2],
				[120, 180, 0.2],
			],
			prop.BLUE,
		),
		box(124, 116, 7, 50, prop.PALE_BLUE),
	],

	// The snow lies in front of the pet, its bluish mass first and the white tops over it. The hat
	// is scaled on its own, by 1.25 against 1.15 for the pet, so a new size for one calls for a
	// look at the other.
	[StickerId.SnowyAnger]: () => {
		const { shapes, head } = figure(anger, 3, { size: 1.15, y: -8 });
		return [
			...shapes,
			...wear(woolHat(), { ...head, y: head.y - 2, tilt: -5 }, 1.25),
			solid(
				ellipse(40, 174, 42, 16, "#D8EAF7"),
				ellipse(100, 178, 50, 16, "#D8EAF7"),
				ellipse(160, 174, 42, 16, "#D8EAF7"),
			),
			solid(
				ellipse(34, 168, 22, 6, "white"),
				ellipse(150, 168, 24, 6, "white"),
			),
			...put([flake()], { x: 14, y: 62, size: 0.5, tilt: 10 }),
			...put([flake()], { x: 186, y: 54, size: 0.6 }),
			...put([flake("#8FCBEE")], { x: 168, y: 12, size: 0.36 }),
		];
	},

	// The wings stand 34 to either side of the middle at x 100, and come before the pet so that
	// they grow from behind its back.
	[StickerId.AngelSad]: () => {
		const { shapes } = figure(sad, 2, { size: 1.1 });
		return [
			...[false, true].flatMap((flip) =>
				put(wing(), { x: flip ? 66 : 134, y: 138, size: 0.94, flip }),
			),
			...shapes,
			ring(100, 22, 34, 10, 6, prop.GOLD),
			arc(86, 18, 14, -3, 2.5, prop.PALE_GOLD),
			...put(prop.cloudlet("#CFE3F5"), { x: 100, y: 190, size: 0.86 }),
		];
	},
};
