/*
 * Draws a hiker with round glasses and a pack, whose gear changes with the stage. The recipe at
 * the end picks the props and hands stage and mood on to the head, then stacks everything from
 * back to front. A friend stands with both arms drawn; a foe crouches behind a round tin disc with
 * only the fingers showing.
 */
import { ring } from "../draw";
import { brows, cheeks, eyes, laugh, neck, nose, skull } from "./face";
import {
	at,
	cord,
	disc,
	dot,
	type Figure,
	GOLD,
	ground,
	inked,
	line,
	oval,
	type PersonRecipe,
	pair,
	plate,
	puffs,
	shape,
	WHITE,
} from "./ink";
import { armsOf, boot, leg, sleeve } from "./limbs";

const SKIN = { tone: "#96603E", shade: "#70422A" };
const HAIR = "#382838";
const SHIRT = "#7CC05A";
const SHORTS = "#4E8F48";
const PACK = "#F0A03C";
const FLAP = "#D9772C";
const TIN = "#CDD4DE";
/**
 * The cloth has the colour of the skin, which makes the arms bare. The short sleeves are drawn
 * over their upper ends later.
 */
const arm = armsOf({
	cloth: SKIN.tone,
	skin: SKIN.tone,
	width: 8.5,
	cuffWidth: 7.5,
});

/**
 * Drawn near 0,0 because it is put down in two places from stage 2 on: in a foe's mouth, or on the
 * cord around a friend's neck.
 */
const whistle = shape("-3,-2! 11,-2! 13,4 8,8 3,2! -3,2!", "#8FD4F7", 1.3);

const helmet: Figure = [
	shape("-27,-12! -22,-28 0,-36 22,-28 27,-12! 0,-17", "#58B5E8"),
	line("0,-31 0,-23", 2.8),
	pair(line("12,-28 14,-21", 2.8)),
];

const rangerHat: Figure = [
	oval(0, -21, 38, 7.5, "#C9A468"),
	shape("-19,-22! -14,-38 -6,-42 0,-39 6,-42 14,-38 19,-22! 0,-19", "#DDBB80"),
	line("-17,-24 0,-22 17,-24", 3.4, SHORTS),
	disc(0, -30, 3.4, GOLD),
];

/**
 * The tufts of hair move from the top of the head to its sides at stage 3, where the helmet would
 * cover them; stage 5 swaps the helmet for the hat. The pale lenses go under the eyes and the gold
 * rims over them, so the glass doesn't dull the pupils.
 */
const head = (stage: number, foe: boolean): Figure => [
	pair(
		at(
			stage >= 3 ? [31, -8] : [24, -25],
			puffs("0,0 0,-7 6,-3.5 6,3.5 0,7 -6,3.5 -6,-3.5", 6.5, HAIR),
		),
	),
	skull("round", SKIN),
	shape(
		"-25,0! -25,-14 -14,-25 0,-27 14,-25 25,-14 25,0! 18,-13 0,-19! -18,-13",
		HAIR,
	),
	stage < 3 && pair(line("14,-25 22,-17", 3, GOLD)),
	cheeks("#F2695C", 0.45),
	pair({ ...dot(11.6, 2, 10.4, WHITE), opacity: 0.3 }),
	eyes(
		SKIN,
		foe
			? { size: 1.2, pupil: 2 }
			: { size: 1.12, pupil: 4.9, look: stage === 3 ? [1.5, -1] : [0, -0.6] },
	),
	pair(inked(ring(11.8, 2, 11.6, 11.4, 2.2, GOLD), 0.9)),
	brows(-12.5, foe ? -2.6 : -1.4, HAIR, 1.8),
	at([0, 1.5], nose(SKIN)),
	foe
		? line("-6,18 -3,16 0,18.4 3,16 6,18", 1.6)
		: at([0, 2.4], laugh(stage === 5 ? 0.85 : 0.7)),
	foe && stage >= 2 && at([3, 17, -10], whistle),
	stage === 5 ? rangerHat : stage >= 3 && helmet,
	(foe || stage === 3) &&
		at(
			foe ? [-27, 17] : [36, -32],
			shape("0,-6! 3.6,2 0,5 -3.6,2", "#BFE8FF", 1.2),
		),
];

/**
 * Worn before stage 5, with the bedroll at stage 4 alone. Paired parts are mirrored about x 100,
 * so the buckle around x 141 comes back around 59. The cross and the mug stay outside the pairs,
 * as they belong to one side.
 */
const bigPack = (bedroll: boolean): Figure => [
	pair(shape("146,120! 163,122 165,150 146,156!", FLAP), 100),
	pair(line("150,130 164,130", 1.3), 100),
	shape("58,84 100,78 142,84 151,120 146,162 100,168 54,162 49,120", PACK),
	shape("56,82 100,76 144,82 150,108 100,114 50,108", FLAP),
	pair(
		[
			cord("140,98 141,118", 3, "#94623A"),
			plate("137,112 145,112 145,118 137,118", TIN, 1.2),
		],
		100,
	),
	at([157, 141], line("-3,0 3,0", 2.4, WHITE), line("0,-3 0,3", 2.4, WHITE)),
	line("42,153 41,160"),
	at(
		[40, 166, 8],
		inked(ring(-7, 0, 4.4, 4.4, 2, TIN), 1.1),
		plate("-5,-6 6,-6 6,6 -5,6", TIN, 1.6),
	),
	bedroll && [
		shape("42,58! 158,58! 165,69 158,81! 42,81!", "#8C7BD0"),
		pair(cord("143,59 143,80", 3, "#94623A"), 100),
		oval(42, 69.5, 9, 11.5, "#B3A6EA"),
		line("42,70 45,68 42,64 38,70 43,76", 1.3),
	],
];

/**
 * The rows shift right by half the square of their index, to x 136, 136.5, 138 and 140.5, and so
 * follow the bend of the paper.
 */
const checklist: Figure = [
	shape(
		"130,128! 152,126! 155,156 163,176 188,180! 184,192! 150,189 135,164",
		WHITE,
	),
	[136, 145, 154, 163].map((y, i) =>
		at(
			[136 + i * i * 0.5, y],
			line("0,0 2,2! 5,-2", 1.4, SHORTS),
			line("8,0 13,-0.4", 1.2, "#9A94A8"),
		),
	),
	line("152,178 157,176", 1.2, "#9A94A8"),
	line("168,182 167,187", 1.2, "#9A94A8"),
];

/**
 * The pole comes last to cover the edge where the flag is fastened.
 */
const pennant: Figure = [
	shape("150,34! 168,36 192,47! 170,52 149,60!", "#F2695C"),
	shape("156,51! 159,43 168,42! 165,49", WHITE, 0),
	cord("143,190 150,32", 2.6, "#C79A63"),
];

export const hyphen: PersonRecipe = (stage, foe) => {
	// A foe's pack and body sink by 9, while the feet stay at y 183.5 and the legs bend instead.
	// The head sinks by 13.5, from 91 to 104.5, deeper into the shoulders. What stands on the
	// ground beside the body is shifted back by the same 9.
	const duck = foe ? 9 : 0;
	return [
		ground(46),
		at(
			[0, duck],
			stage < 5
				? bigPack(stage === 4)
				: shape("78,120 100,114 122,120 127,150 100,157 73,150", PACK),
		),
		pair(
			[
				leg(
					foe ? "111,164 106,174 112,184" : "109,160 108,184",
					SKIN.tone,
					9.5,
				),
				at(
					[foe ? 112 : 108, 183.5, 0, 0.85],
					plate("-6,-9 6,-9 6,-2 -6,-2", WHITE, 1.5),
					boot("#94623A", 3),
				),
			],
			100,
		),
		at(
			[0, duck],
			shape(
				"84,146! 116,146! 119,165! 102,166! 100,160! 98,166! 81,165!",
				SHORTS,
			),
			shape("90,117! 110,117! 117,124 117,150! 83,150! 83,124", SHIRT),
			line("100,126 100,149", 1.1),
			pair(cord("111,119 110,134 115,146", 3.2, FLAP), 100),
			stage >= 4 && at([0, -duck], stage === 4 ? checklist : pennant),
			!foe && [
				arm("82,127 73,143 84,140"),
				arm(
					stage === 5
						? "118,126 134,130 142,120"
						: stage === 4
							? "118,127 126,141 131,136"
							: "118,127 127,143 116,140",
				),
			],
			pair(sleeve("114,121 122,133", SHIRT, 12), 100),
			at([100, 92], neck(SKIN, 5)),
			pair(plate("100,126 107,117 112,121 107,129", "#B5E08F", 1.4), 100),
			!foe &&
				stage >= 2 && [
					line("94,126 100,137! 106,126", 1.4, WHITE),
					at([95, 139, 0, 0.85], whistle),
				],
		),
		at([100, 91 + duck * 1.5, foe ? -5 : 4, 1.1], head(stage, foe)),
		foe && [
			disc(100, 151, 23, TIN),
			inked(ring(100, 151, 18, 18, 0.1, TIN), 1),
			line("87,146 90,140 96,137", 2.2, WHITE),
			disc(100, 151, 5, "#4A4458"),
			pair(
				[
					oval(121, 146, 5, 6, SKIN.tone),
					line("117,144 121,144", 0.9),
					line("117,148 121,148", 0.9),
				],
				100,
			),
		],
	];
};
