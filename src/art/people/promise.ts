/*
 * Builds one character as a list of parts painted from back to front, so an entry's place in the
 * list decides what it covers. The stage and the foe flag pick the pose, the props and the face,
 * and a condition that fails leaves false where a part would be. Most props are drawn around 0,0
 * and moved into the picture by at, but the contract already has picture coordinates. The head is
 * built in its own space and placed near the end, over the collar.
 */
import { brows, cheeks, eyes, lips, neck, nose, skull } from "./face";
import {
	at,
	beads,
	cord,
	disc,
	dot,
	type Figure,
	flipped,
	GOLD,
	ground,
	line,
	oval,
	type PersonRecipe,
	pair,
	patch,
	plate,
	shape,
	WHITE,
} from "./ink";
import { armsOf, leg, shoe, sleeve } from "./limbs";
import { sparkle, wings } from "./props";

const SKIN = { tone: "#E0AC7E", shade: "#BD8656" };
const HAIR = "#5A3B3A";
const SHINE = "#8A5F55";
const COAT = "#A53052";
const LAPEL = "#78203F";
const VEST = "#F59432";
const SILK = "#544E6C";

/**
 * The origin lies on the brim and the crown rises to y -32, so the same hat can sit on the head or
 * be turned over in a hand. The brim comes last to cover the lower edges of crown and band.
 */
const topHat: Figure = [
	shape("-16,0! -19,-29! 0,-32 19,-29! 16,0!", SILK),
	patch("-15.6,-9! 15.6,-9! 15,-1! -15,-1!", VEST),
	line("-12,-25 -11,-14", 2.4, "#8F88AC"),
	shape("-30,-5! -16,-1 0,0 16,-1 30,-5! 22,4 0,6 -22,4", SILK),
];

const grin = at(
	[0, 14, -3],
	shape("-12,-1! 0,1 12,-1! 7,6 0,8 -7,6", WHITE, 1.5),
	line("-8,3 0,4.4 8,3", 0.7, "#B8AFA8"),
);

/** One corner knows more than the other. */
const smirk = [
	line("-7,16.6 -1,18 5,16.4 10,12", 1.9),
	line("9,9.6 11.6,11.4 12,14", 1.3, SKIN.shade),
];

/**
 * A foe's face is the same at every stage. For a friend, stage 4 lowers the lids to 0.3, and stage
 * 5 swaps the grin for plain lips and widens the pupils from 3 to 3.8.
 */
const head = (stage: number, foe: boolean): Figure => {
	// This also decides where the hat is: a foe at stage 5 still wears it, while a friend at stage
	// 5 holds it instead. The two conditions must stay opposite, or the hat appears twice or not
	// at all.
	const honest = stage === 5 && !foe;
	return [
		shape("-25,4! -27,-8 -21,-22 -4,-28 14,-26 25,-16 26,4! 0,8", HAIR),
		skull("round", SKIN),
		(honest || foe) && cheeks(),
		eyes(
			SKIN,
			foe
				? { closed: 0.4, frown: 4, look: [1.8, 0.6], pupil: 3.2 }
				: {
						closed: stage === 4 ? 0.3 : 0,
						frown: -12,
						size: 0.92,
						pupil: honest ? 3.8 : 3,
					},
		),
		shape(
			"-25,2! -25,-12 -18,-23 -4,-28 9,-33 22,-27! 25,-13 25,2! 21,-5 17,-12 4,-11 -8,-15 -14,-12 -20,-6",
			HAIR,
		),
		line("-8,-21 4,-23 15,-25", 1.6, SHINE),
		foe
			? [
					line("-16.5,-5 -11,-6.6 -5.5,-5", 2.2, HAIR),
					line("5.5,-8 11,-11.4 17,-8.6", 2.2, HAIR),
				]
			: brows(-9, stage >= 4 ? -1.6 : 0, HAIR),
		nose(SKIN),
		foe ? smirk : honest ? at([0, 1.4], lips(5, 2.4)) : grin,
		!honest && at(foe ? [1, -14, 8] : [4, -22, 10], topHat),
	];
};

/**
 * Drawn where a friend's hand holds it; a foe's copy is moved 26 to the left.
 */
const contract: Figure = [
	shape(
		"144,104! 170,104! 169,140 174,168 190,182! 168,190! 152,174 145,142",
		"#FBF1D8",
	),
	[114, 121, 128, 134, 139, 143, 147].map((y, i) =>
		line(`150,${y} ${164 - (i % 2) * 3},${y}`, i < 3 ? 1.5 : 0.7, "#8B8398"),
	),
	disc(163, 168, 4, "#DB3A3F"),
	cord("143,104 171,104", 5, "#EBDAB4"),
];

const dish: Figure = [
	disc(0, -19, 2.6, "#58B5E8"),
	shape("-17,-2! -12,-13 0,-17 12,-13 17,-2!", WHITE),
	line("-11,-7 -5,-9 0,-6 5,-9 11,-7", 1.6, "#4A90D9"),
	oval(0, -1, 21, 3, "#58B5E8"),
	line("-9,-22 -11,-27 -8,-32", 1.8, WHITE),
	line("9,-22 7,-27 10,-32", 1.8, WHITE),
];

export const promise: PersonRecipe = (stage, foe) => {
	const rolled = stage === 5;
	// At stage 5 the cloth takes the skin colour, so the arm looks bare, and a short coat sleeve
	// is laid over its upper part.
	const arm = armsOf({
		cloth: rolled ? SKIN.tone : COAT,
		skin: SKIN.tone,
		width: rolled ? 8.5 : 10.5,
		cuffWidth: rolled ? 7 : 9,
	});
	// A foe's contract is painted before the body and lies under it. A friend's comes after the
	// coat but before the arm, so the fist closes over it.
	const holdsContract = stage === 3 || stage === 4;
	return [
		ground(40),
		holdsContract && foe && at([-26, 0], contract),
		pair(shape("104,120! 115,118! 123,142 128,164! 112,152", LAPEL), 100),
		leg("94,128 88,158 86,183", SILK, 12, 8),
		leg("106,128 113,155 105,183", SILK, 12, 8),
		at(
			[86, 182],
			flipped([shoe("#7A4A30"), plate("-5,-2 4,-2 6,3 -5,3", WHITE, 1.3)]),
		),
		at([105, 182], shoe("#7A4A30"), plate("-5,-2 4,-2 6,3 -5,3", WHITE, 1.3)),
		shape(
			"91,87! 109,87! 113,108 112,131! 104,136! 100,131! 96,136! 88,131! 87,108",
			VEST,
		),
		plate("93,87 107,87 100,108", WHITE, 1.4),
		beads("100,113 100,120 100,126", 1.3, GOLD),
		pair(
			[
				shape("107,86! 119,92! 115,112 116,130! 109,122 107,106", COAT),
				plate("107,86 114,94 111,98 113,101 107,110", LAPEL, 1.2),
			],
			100,
		),
		stage >= 2 && [
			line("100,120 95,126 89,120", 1.8, "#FFE070"),
			disc(89, 121, 3.2, "#FFE070"),
		],
		stage >= 2 &&
			!rolled && [cord("58,190 62,126", 2.8, SILK), disc(62, 121, 4.6, GOLD)],
		rolled
			? [
					arm("83,95 70,116 64,128"),
					sleeve("84,93 73,112", COAT, 12),
					line("69,110 77,115", 4, WHITE),
					!foe && at([56, 139, 168, 0.8], flipped(topHat)),
				]
			: arm(stage >= 2 ? "84,93 70,112 65,124" : "84,93 66,110 80,123"),
		holdsContract && !foe && contract,
		foe
			? arm("116,93 137,108 143,88", { hand: "crossed" })
			: rolled
				? [
						arm("117,95 130,117 143,112", { hand: "flat", bend: 14 }),
						at([154, 105], dish),
					]
				: arm(
						holdsContract ? "116,93 128,114 139,108" : "116,93 130,112 147,109",
						{ hand: holdsContract ? "fist" : "open" },
					),
		rolled && [
			sleeve("116,93 127,106", COAT, 12),
			line("123,110 131,103", 4, WHITE),
		],
		stage === 4 && [
			dot(60, 130, 2, GOLD),
			dot(64, 131, 2, "#5CCBB0"),
			sparkle(50, 132),
		],
		at([100, 59], neck(SKIN, 4.6)),
		stage === 4
			? [
					shape("94,89! 106,89! 113,104! 101,118! 88,105!", WHITE, 1.6),
					line("93,104 101,112! 108,104", 1.4, "#DB3A3F"),
				]
			: [
					pair(plate("100,92 109,88 109,97", "#49A6A8", 1.4), 100),
					disc(100, 92, 2, "#49A6A8"),
				],
		at([100, 61, foe ? 4 : -6, 0.96], head(stage, foe)),
		rolled && at([132, 30, 22, 1.1], wings("#58A5F5", WHITE)),
	];
};
