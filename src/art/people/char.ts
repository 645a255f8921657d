import { cheeks, eyes, lips, neck, nose, skull } from "./face";
import {
	at,
	beads,
	cord,
	type Figure,
	flipped,
	GOLD,
	ground,
	line,
	moved,
	oval,
	type PersonRecipe,
	pair,
	plate,
	pointsOf,
	shape,
	WHITE,
} from "./ink";
import { armsOf, leg, sleeve, sneaker } from "./limbs";
import { redScarf } from "./tilde";

const SKIN = { tone: "#F3CFA4", shade: "#D8A878" };
const HAIR = "#332E44";
const HOODIE = "#A3A8B6";
const FOLD = "#7F8496";
const CAP = "#3FA463";
const JEANS = "#4F6499";
const STEEL = "#DDE2EA";
const arm = armsOf({ cloth: HOODIE, skin: SKIN.tone, width: 13 });

const head = (stage: number, foe: boolean): Figure => [
	foe
		? [
				shape("2,-38! 24,-28 34,-4 30,20 0,33 -30,20 -34,-4 -22,-29", HOODIE),
				oval(0, 0, 28, 28, "#565A6E"),
			]
		: shape("16,-19! 32,-17 43,-11 41,-7 22,-9!", "#2B7D49"),
	skull("long", SKIN),
	stage === 5 && !foe && cheeks(),
	eyes(
		SKIN,
		foe
			? { closed: 0.36, look: [0, 2.2], pupil: 3.2 }
			: stage === 5
				? { closed: 0.22 }
				: {
						closed: 0.42,
						frown: stage === 4 ? -10 : 0,
						look: [-2.2, 1.4],
						pupil: 3.1,
					},
	),
	shape(
		"-24,5! -27,-12 -15,-24 15,-24 27,-12 24,5! 20,-8! 14,-6! 11,-11! 3,-4! 1,-10! -9,-4! -9,-9! -19,-3! -20,-6!",
		HAIR,
	),
	foe
		? shape("-29,-8! -21,-27 2,-35 23,-26 29,-8! 16,-19 0,-22 -16,-19", HOODIE)
		: [
				shape("-26,-12! -21,-26 -2,-33 19,-27 26,-12! 0,-16", CAP),
				shape("-11,-16! -9,-23 -3,-25 3,-23 5,-16!", HAIR, 1.4),
				line("-11,-16.5 5,-16.5", 2.4, "#BFE8C8"),
				oval(0, -33, 3, 1.8, CAP),
			],
	foe && [line("-16,-6 -6,-3.6", 2.2), line("6,-6 11,-9 17,-7", 2.2)],
	nose(SKIN),
	at(
		[foe ? 2 : 0, 2],
		foe
			? [lips(6, 2, -16), line("5,12 7.4,14.6", 1.3)]
			: stage === 5
				? lips(5.5, 2.6, -6)
				: lips(4, stage === 4 ? -1.6 : 0, 6),
	),
];

const board = (mended: boolean): Figure => {
	const wheels = beads("-24,10 24,10", 4.6, GOLD);
	const half = shape(
		"0,-8! -30,-8 -39,0 -30,8 2,8! -3,4! 3,0! -4,-4!",
		"#F08A3C",
	);
	return mended
		? [
				wheels,
				shape("-30,-8 0,-8 30,-8 39,0 30,8 0,8 -30,8 -39,0", "#F08A3C"),
				line("-1,-7 -4,-3 3,0 -2,4 1,7", 2.6, "#FFE9A0"),
				pair(line("16,-6 16,6", 3, CAP)),
			]
		: [
				beads("-24,10", 4.6, GOLD),
				half,
				line("-16,-6 -16,6", 3, CAP),
				at([4, 3, 48], flipped([beads("-24,-10", 4.6, GOLD), half])),
			];
};

const toolBelt: Figure = [
	cord("86,134 84,154", 3, STEEL),
	shape("80,152! 88,153! 88,160! 85,156! 82,156! 79,159!", STEEL, 1.4),
	plate("81,129 119,131 119,137 81,135", "#94623A", 1.6),
	cord("109,140 110,127", 3, "#DB3A3F"),
	shape("104,135! 119,135! 118,148 105,148", "#B98250", 1.6),
	plate("94,129 101,129 101,137 94,137", GOLD, 1.3),
];

export const char: PersonRecipe = (stage, foe) => {
	const slouch = stage === 5 ? 0 : foe ? -0.5 : 1;
	const stooped = (...figure: Figure[]) =>
		moved(
			(x, y) => [
				x - slouch * 9 * ((132 - y) / 56) ** 2,
				y + (Math.abs(slouch) * 6 * (132 - y)) / 56,
			],
			figure,
		);
	return [
		ground(38),
		leg("91,128 85,157 89,183", JEANS, 16, 11),
		leg("109,128 110,157 113,183", JEANS, 16, 11),
		at([89, 182], flipped(sneaker(CAP))),
		at([113, 182], sneaker(CAP)),
		line("82,157 88,158", 1.6, "#9FB0D8"),
		stooped(
			shape("80,78 84,66 100,64 118,65 123,78 100,86", FOLD),
			shape(
				"90,73! 110,73! 120,82 120,108 120,126 117,133! 83,133! 80,126 80,108 80,82",
				HOODIE,
			),
			line("82,128 118,128", 1.2),
			sleeve("83,79 72,106 90,119", HOODIE, 13, 11),
			stage < 4 && sleeve("117,79 128,106 110,119", HOODIE, 13, 11),
			shape("92,110! 108,110! 113,125! 87,125!", FOLD, 1.6),
			stage < 3 && pair(line("105,82 106,98", 1.6, WHITE), 100),
			stage === 5 && toolBelt,
			stage >= 4 && [
				at(stage === 5 ? [136, 116, -66] : [138, 112, -14], board(stage === 5)),
				arm("117,79 131,100 132,117"),
			],
			at([100, 47], neck(SKIN, 5.5)),
			stage >= 3 && at([100, 84, 0, 0.9], flipped(redScarf)),
			stage >= 2 && [
				plate("90,74 110,74 110,80 90,80", HAIR, 1.5),
				pointsOf("92,78 100,79 108,78").map(([x, y]) =>
					at([x, y, (100 - x) * 5], plate("-2.4,-1 2.4,-1 0,6", STEEL, 1.1)),
				),
			],
		),
		at(
			[
				100 - slouch * 11,
				46 + Math.abs(slouch) * 6,
				foe ? 9 : slouch * -7,
				0.98,
			],
			head(stage, foe),
		),
	];
};
