import {
	BODY,
	bar,
	blob,
	EYE,
	ellipse,
	eye,
	join,
	lid,
	moving,
	rotate,
	SHADE,
	scaled,
	solid,
	squash,
	stroke,
} from "../draw";
import type { CreatureRecipe } from "./creature";

const SIZES = { 1: 0.6, 2: 0.7, 3: 0.8, 4: 0.9, 5: 0.98 };

/** It fell, of course. */
const iceCream = () => [
	blob(
		[
			[6, 164, 0.1],
			[32, 152, 0.1],
			[-2, 124, 0.1],
		],
		SHADE,
	),
	solid(
		bar([12, 158], [10, 138], 2.5, BODY),
		bar([24, 154], [2, 144], 2.5, BODY),
		ellipse(24, 164, 17, 14, BODY),
		blob(
			[
				[4, 172],
				[24, 170],
				[44, 172],
				[56, 179],
				[24, 181],
				[-8, 179],
			],
			BODY,
		),
	),
];

/** A duckling that will not, no, never, and stamps its foot about it. */
export const petulance: CreatureRecipe = (stage) => {
	const size = SIZES[stage];
	const pout = stage * 5;
	const tuft = 12 + stage * 5;
	const feather = (lean: number, length: number) =>
		stroke(
			[
				[112, 48],
				[112 + lean * 0.4, 44 - length * 0.6],
				[112 + lean, 44 - length],
			],
			11,
			BODY,
			3,
		);
	const duck = [
		...moving(
			rotate(12, 112, 48),
			solid(
				feather(-12, tuft * 0.7),
				feather(6, tuft),
				feather(22, tuft * 0.75),
			),
		),
		solid(
			stroke(
				[
					[130, 156],
					[132, 172],
				],
				10,
				BODY,
			),
			ellipse(124, 173, 17, 6, BODY),
		),
		...moving(
			rotate(14, 112, 150),
			solid(
				stroke(
					[
						[100, 156],
						[96, 172],
					],
					10,
					BODY,
				),
				ellipse(88, 173, 17, 6, BODY),
			),
		),
		solid(
			ellipse(114, 86, 46, 42, BODY),
			blob(
				[
					[84, 110],
					[78, 140],
					[94, 164],
					[130, 164],
					[152, 146],
					[176, 130, 0.2],
					[156, 124],
					[146, 108],
				],
				BODY,
			),
		),
		...moving(
			squash(1.07, 1.07, 84, 108),
			blob(
				[
					[96, 82],
					[72 - pout * 0.4, 84],
					[56 - pout, 74],
					[46 - pout, 88],
					[50 - pout, 98],
					[36 - pout, 108],
					[46 - pout, 126],
					[70 - pout * 0.4, 132],
					[98, 128],
				],
				BODY,
			),
			blob(
				[
					[96, 90],
					[72 - pout * 0.4, 91],
					[58 - pout, 83],
					[53 - pout, 91],
					[64 - pout * 0.6, 102],
					[94, 106],
				],
				SHADE,
			),
			blob(
				[
					[92, 111],
					[70 - pout * 0.5, 108],
					[52 - pout, 104],
					[43 - pout, 110],
					[52 - pout, 121],
					[72 - pout * 0.4, 125],
					[90, 121],
				],
				SHADE,
			),
		),
		ellipse(136, 106, 13, 10, SHADE),
		...eye(88, 72, 14, 16, { look: [-3, 1], pupil: 8, twin: 105 }),
		join(
			lid(88, 72, 14, 16, 0.3, { tilt: 20 }),
			lid(122, 72, 14, 16, 0.3, { tilt: -20 }),
		),
		blob(
			[
				[137, 80, 0.2],
				[143, 91],
				[137, 97],
				[131, 91],
			],
			EYE,
		),
	];
	return {
		shapes: [...scaled(duck, size, 110), ...(stage >= 4 ? iceCream() : [])],
		motion: squash(1.01, 0.985),
		head: { x: 110 + 4 * size, y: 176 - 128 * size, width: 62 * size },
		neck: { x: 110 + 2 * size, y: 176 - 52 * size, width: 74 * size },
	};
};
