/*
 * Builds one character from the ground up as a list painted back to front, with the head last.
 * Rising stages add to the figure: a scarf from 2, a sign from 3, a megaphone at 4, and at 5 an
 * apron and a brush while the sign gets its painting. A foe keeps the same belongings, but crosses
 * both arms over the chest, so the megaphone or brush is placed down by the feet instead of in the
 * hand.
 */
import {
	brows,
	cheeks,
	eyes,
	laugh,
	lips,
	neck,
	nose,
	shout,
	skull,
} from "./face";
import {
	at,
	cord,
	dot,
	type Figure,
	GOLD,
	ground,
	line,
	oval,
	type PersonRecipe,
	pair,
	patch,
	plate,
	pointsOf,
	puffs,
	shape,
	WHITE,
} from "./ink";
import { armsOf, leg, sneaker } from "./limbs";
import { scarf } from "./props";

const SKIN = { tone: "#DDA274", shade: "#BC7C50" };
const HAIR = "#F4602A";
const JACKET = "#DB3A3F";
const BLACK = "#504A63";
const PAINT = "#3FB8B0";
/**
 * One set of arms serves every pose, since neither stage nor foe changes the sleeve.
 */
const arm = armsOf({
	cloth: JACKET,
	skin: SKIN.tone,
	width: 15,
	cuffWidth: 11,
});

/**
 * Drawn around a neck at 0,0, so whoever uses it has to place it with at.
 */
export const redScarf = scarf("#A81F38", "#FFB9A0", 22);

/**
 * The first shape is the tied hair, which must precede the skull to stay behind it. Foe is tested
 * before stage for the eyes, brows and mouth, but the streak of paint at stage 5 shows on a foe as
 * well. A friend at stage 3 gets lids at 0.14, brows at 1.6 and nearly flat lips at 0.6.
 */
const head = (stage: number, foe: boolean): Figure => [
	shape(
		"2,-26! 9,-42 26,-46 41,-35 52,-33 61,-44! 60,-24 45,-16 30,-24 20,-27 15,-19!",
		HAIR,
	),
	line("14,-36 26,-39 42,-27 53,-26", 2, "#FFA24A"),
	oval(10, -28, 7, 4, GOLD, 25),
	skull("square", SKIN),
	cheeks("#E8402F", foe ? 0.7 : 0.35),
	foe
		? eyes(SKIN, { closed: 0.36, frown: 24, pupil: 2.8, look: [0, 1] })
		: eyes(SKIN, { closed: stage < 5 ? 0.14 : 0, frown: 18, lashes: true }),
	shape(
		"-25,2! -28,-13 -17,-27 2,-29 20,-24 27,-11 25,2! 20,-8 13,-16! 5,-12 -3,-11! -1,-16! -11,-12 -20,-10!",
		HAIR,
	),
	line("-18,-19 -10,-24 -2,-25", 2, "#FFA24A"),
	brows(foe ? -5 : -7.5, foe ? 3.4 : stage < 5 ? 1.6 : 0, "#7E2418", 2.6),
	nose(SKIN),
	foe
		? shout
		: stage === 5
			? laugh(1.1)
			: stage === 4
				? laugh(0.8)
				: lips(5.5, stage === 3 ? 0.6 : 2.4, -10),
	stage === 5 && line("-21,14 -15,11", 2.6, PAINT),
	foe &&
		pair([
			puffs("35,3", 1.8, WHITE, 1.3),
			puffs("42,0 47,-5 50,1 45,4", 4, WHITE, 1.3),
		]),
];

/**
 * The origin is the middle of the board, and the pole runs 138 down from it. Placed at y 52, its
 * foot therefore lands near 190, at ground level.
 */
const sign = (painted: boolean) =>
	at(
		[40, 52, -5],
		cord("0,0 0,138", 3.6, "#C79A63"),
		plate("-27,-20 27,-20 27,18 -27,18", WHITE),
		painted && [
			dot(17, -11, 5, GOLD),
			patch("-17,-3! -3,-15! 11,-3!", JACKET),
			[-13, -3, 7].map((x) => line(`${x},-2 ${x},11`, 2.4, PAINT)),
			line("-21,12 20,12", 3, "#6CBB5C"),
		],
	);

/**
 * The handle hangs just below the origin, so placing the figure at a hand puts the grip there. The
 * arm is painted afterwards and covers it.
 */
const megaphone: Figure = [
	cord("2,0 2,13", 4, BLACK),
	plate("-6,-4 4,-5 25,-14 25,14 4,5 -6,4", WHITE),
	patch("9,-6! 14,-8.2! 14,8.2! 9,6!", JACKET),
	oval(25, 0, 4.4, 14, JACKET),
];

const brush: Figure = [
	cord("0,12 0,-14", 3.6, "#C79A63"),
	shape("-6,-18! -7,-27 -3,-36! 2,-33 7,-27 6,-18!", PAINT),
	plate("-6,-19 6,-19 5,-13 -5,-13", "#D5D9E2", 1.6),
];

/**
 * Already in picture coordinates, to fit over the jacket. The four spots alternate, starting with
 * PAINT and then GOLD.
 */
const apron: Figure = [
	shape(
		"89,116! 111,116! 113,134! 121,138! 122,162! 100,165 78,162! 79,138! 87,134!",
		"#F6EBD3",
	),
	shape("91,143! 109,143! 107,153 93,153", "#E5D3AE", 1.4),
	pointsOf("95,126 115,155 84,147 105,133").map(([x, y], i) =>
		dot(x, y, 2.6, i % 2 ? GOLD : PAINT),
	),
];

export const tilde: PersonRecipe = (stage, foe) => [
	ground(44),
	stage >= 3 && sign(stage === 5),
	pair(
		[leg("111,156 116,183", SKIN.tone, 13, 10), at([116, 182], sneaker(BLACK))],
		100,
	),
	at(
		[86, 172, -18],
		plate("-5,-2.2 5,-2.2 5,2.2 -5,2.2", "#FBE3C4", 1),
		dot(0, 0, 1, SKIN.shade),
	),
	shape("80,142! 120,142! 124,164! 103,166! 100,158! 97,166! 76,164!", BLACK),
	shape(
		"88,104! 112,104! 123,112 123,130 121,144! 79,144! 77,130 77,112",
		JACKET,
	),
	plate("94,106 106,106 105,144 95,144", WHITE, 1.5),
	pair(plate("105,140 121,140 120,147 105,147", BLACK, 1.6), 100),
	stage === 5 && apron,
	foe
		? [
				stage === 4 && at([150, 176, 12], megaphone),
				stage === 5 && at([146, 180, 64], brush),
				arm("119,111 126,131 91,128"),
				arm("81,111 75,135 110,133", { bend: -25 }),
			]
		: [
				stage >= 3 ? arm("82,112 66,128 54,124") : arm("82,111 59,126 73,139"),
				stage === 4 && at([148, 108, -18], megaphone),
				stage === 5 && at([151, 116, 16], brush),
				stage >= 4
					? arm("118,112 136,130 147,123")
					: arm("118,111 141,126 127,139"),
			],
	at([100, 77, 0, 1.1], neck(SKIN)),
	stage >= 2
		? at([100, 107], redScarf)
		: pair(shape("106,103! 115,103! 114,109 106,114!", BLACK, 1.6), 100),
	at([100, foe ? 79 : 76, foe ? 0 : -4, 1.14], head(stage, foe)),
];
