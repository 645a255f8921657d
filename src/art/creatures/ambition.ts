/*
 * Stacks one head per stage into a totem. `heads` lists them from the top down, and `ambition`
 * takes the first few, turns them round and builds from the ground up, lowering the y in `ground`
 * by each height. The parts are placed one by one and then gathered by kind, so that limbs and
 * skulls lie under chins, chins under eyes, and eyes under pupils for the whole tower.
 */
import {
	arc,
	BODY,
	blob,
	chain,
	crescent,
	EYE,
	ellipse,
	join,
	lid,
	mirrored,
	moving,
	placed,
	ripple,
	rotate,
	SHADE,
	type Shape,
	scaled,
	shift,
	solid,
	squash,
	stroke,
	twin,
} from "../draw";
import type { CreatureRecipe } from "./creature";

/** One head of the tower, drawn around x 100 with its top at y 0. */
interface Head {
	half: number;
	/**
	 * How far this head lifts the ones above it. The skull reaches 1 beyond it at both ends, so
	 * neighbours overlap and no gap shows.
	 */
	height: number;
	/**
	 * Drawn before the skulls, which cover where the limbs begin.
	 */
	limbs: Shape;
	white: Shape;
	/**
	 * Lies over `white`, so pupils, lids and teeth gaps belong here.
	 */
	dark: Shape;
}

const skull = (half: number, height: number) =>
	blob(
		mirrored([
			[100 + half * 0.5, -1],
			[100 + half * 0.94, height * 0.2],
			[100 + half, height * 0.62],
			[100 + half * 0.72, height + 1],
		]),
		BODY,
	);

const eyes = (x: number, y: number, r: number) =>
	twin(ellipse(100 - x, y, r, r * 1.1, EYE));

const pupils = (x: number, y: number, r: number) =>
	twin(ellipse(100 - x, y, r, r * 1.2, BODY));

/** From the dreamer on top down to the one who carries them all. */
const heads = (): Head[] => [
	{
		half: 27,
		height: 43,
		limbs: twin(
			stroke(
				[
					[122, 26],
					[138, 12],
					[134, -20],
				],
				11,
				BODY,
				9,
			),
		),
		white: join(eyes(11, 17, 10), arc(100, 32, 6, 4.5, 3, EYE)),
		dark: pupils(10, 11.5, 4.2),
	},
	{
		half: 33,
		height: 34,
		limbs: twin(
			blob(
				[
					[126, 4],
					[142, -6, 0.4],
					[143, 10],
					[130, 18],
				],
				BODY,
			),
		),
		white: join(eyes(13, 16, 9), crescent(100, 30, 6, -4, EYE)),
		dark: pupils(12, 11, 4),
	},
	{
		half: 36,
		height: 32,
		limbs: twin(
			blob(
				[
					[130, 8],
					[164, 0, 0.4],
					[160, 10, 0.4],
					[168, 16, 0.4],
					[154, 20, 0.4],
					[130, 24],
				],
				BODY,
			),
		),
		white: join(twin(arc(85, 19, 8, -6, 3, EYE)), ellipse(100, 26, 4, 3, EYE)),
		dark: ellipse(100, 26.5, 2, 1.3, BODY),
	},
	{
		half: 40,
		height: 32,
		limbs: twin(ellipse(143, 18, 9, 8, BODY)),
		white: join(eyes(17, 16, 10), crescent(100, 27, 8, -2, EYE, 2)),
		dark: join(lid(83, 16, 10, 11, 0.5, { twin: true }), pupils(17, 18, 4)),
	},
	{
		half: 48,
		height: 38,
		limbs: twin(
			blob(
				[
					[134, 26],
					[158, 28],
					[164, 38],
					[126, 39],
				],
				BODY,
			),
		),
		white: join(
			eyes(22, 14, 11),
			blob(
				[
					[86, 26, 0.5],
					[114, 26, 0.5],
					[112, 34, 0.5],
					[88, 34, 0.5],
				],
				EYE,
			),
		),
		dark: join(
			pupils(20, 15, 3),
			...[93, 100, 107].map((x) => ellipse(x, 30, 0.9, 5, BODY)),
		),
	},
];

/**
 * Shrinks the picture as the tower grows: one head is 43 high and five are 179, which become about
 * 58 and 145.
 */
const SIZES = { 1: 1.35, 2: 1.2, 3: 1.06, 4: 0.92, 5: 0.81 };

/** A totem: whoever wants higher climbs on one more head. */
export const ambition: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	let ground = 176;
	// The order matters, because each step changes `ground`. The lowest head has to come first.
	const tower = heads()
		.slice(0, stage)
		.reverse()
		.map(({ half, height, ...parts }, i) => {
			// From here on `ground` is the top of this head. At stage 2 the lower head starts at
			// 142 and the dreamer at 99.
			ground -= height;
			// The further down, the flatter pressed.
			const press = squash(1 + (stage - 1 - i) * 0.07, 1, 100, 0);
			// Widening comes before the shift and leaves the height alone, so the sum of heights
			// still holds. At stage 5 the lowest head is 1.28 times as wide and the top one
			// unchanged.
			const place = chain(press, shift(0, ground));
			return {
				skull: placed(skull(half, height), place),
				chin: placed(crescent(100, height, half * 0.9, 6, SHADE, 5), place),
				limbs: placed(parts.limbs, place),
				white: placed(parts.white, place),
				dark: placed(parts.dark, place),
			};
		});
	// After the loop this is the top of the whole tower, from which flag, glints, head and neck
	// are measured.
	const crown = ground;
	const all = (part: keyof (typeof tower)[0]) =>
		tower.map((head) => head[part]);

	// Turns around a point near the dreamer's raised left hand. It is built at each stage but
	// shown from stage 4.
	const flag = moving(
		rotate(8, 66, crown - 14),
		stroke(
			[
				[66, crown + 4],
				[63, crown - 20],
				[62, crown - 44],
			],
			4,
			BODY,
		),
		blob(
			[
				[62, crown - 44, 0.3],
				[90, crown - 36, 0.3],
				[64, crown - 25, 0.3],
			],
			SHADE,
		),
	);
	// The first chin is skipped because the lowest head casts its shadow on nobody. `head` and
	// `neck` are not passed through `scaled`, so they repeat the scaling around y 176: at stage 1
	// the crown is 133, and the head lies at 176 - 40 * 1.35 = 122.
	return {
		shapes: scaled(
			[
				...(stage >= 4 ? flag : []),
				solid(...all("limbs"), ...all("skull")),
				join(
					twin(ellipse(66, crown - 14, 3, 4.5, SHADE)),
					...all("chin").slice(1),
				),
				join(...all("white")),
				join(...all("dark")),
				join(
					twin(ellipse(88, crown + 9, 1.8, 2, EYE)),
					...(stage > 1 ? [twin(ellipse(86, crown + 52, 1.7, 1.9, EYE))] : []),
				),
			],
			size,
		),
		motion: chain(ripple(3, 90, 10), squash(0.97, 1.04)),
		head: { x: 100, y: 176 - (173 - crown) * size, width: 50 * size },
		neck: {
			x: stage === 1 ? 124 : 100,
			y: stage === 1 ? 160 : 176 - (138 - crown) * size,
			width: 52 * size,
		},
	};
};
