/*
 * Builds one character as a list painted from back to front. Stages add a flower from 2, a lantern
 * from 3, a letter at 4, and at 5 a baguette and a white butterfly. The foe flag mostly moves
 * things about: the camera leaves the chest for a raised hand, and a high collar is laid over the
 * lower face. That is why the foe's collar, camera and right-hand arm come after the head, while a
 * friend's arm comes before it.
 */
import { brows, cheeks, eyes, lips, neck, nose, skull } from "./face";
import {
	at,
	beads,
	disc,
	dot,
	type Figure,
	GOLD,
	glow,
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
import { armsOf, boot, leg, sleeve } from "./limbs";
import { sparkle, wings } from "./props";

const SKIN = { tone: "#F8E4DA", shade: "#DDB8AE" };
const HAIR = "#83397A";
const COAT = "#554F6E";
const LINING = "#A52A55";
/**
 * Shared by the earring, the seal on the letter and the flower.
 */
const RUBY = "#EE2D55";
const arm = armsOf({ cloth: COAT, skin: SKIN.tone, width: 10.5, cuffWidth: 9 });

/**
 * The dark back hair comes first and the front lock after the eyes, so the lock falls across the
 * left of the face. The earring follows the hair to stay in sight. Lids and brows test foe first,
 * but the mouth goes by stage alone: 2.2 at stage 5, 1 at stage 2 and otherwise 0.
 */
const head = (stage: number, foe: boolean): Figure => [
	shape("0,-29 21,-24 29,-6 27,9! 0,14 -30,25! -30,-4 -21,-23", "#622A5E"),
	skull("pointed", SKIN),
	stage >= 3 && !foe && cheeks("#F27C8C", 0.4),
	eyes(SKIN, {
		closed: foe ? 0.5 : stage === 5 ? 0.18 : 0.32,
		frown: foe ? 18 : stage === 4 ? -10 : 4,
		look: [0, foe ? 1.6 : 0.6],
		lids: "#E2C4D8",
		lashes: true,
	}),
	brows(-8.5, foe ? 2.6 : stage === 4 ? -1.4 : -0.4, "#622A5E", 1.8),
	nose(SKIN),
	at(
		[1, 0.5],
		lips(
			stage === 5 ? 4.6 : 3,
			stage === 5 ? 2.2 : stage === 2 ? 1 : 0,
			-6,
			"#A5486A",
		),
	),
	shape(
		"-20,27! -30,13 -30,-8 -18,-26 4,-29 22,-22 27,-3! 18,-11 9,-18! 3,-4 -6,11",
		HAIR,
	),
	line("-22,-8 -15,-19 -4,-24", 2.2, "#B868AC"),
	line("26,9 26,13", 1.1),
	plate("26,12 29.4,17 26,22 22.6,17", RUBY, 1.2),
];

/**
 * Centred close to the lens, so one drawing serves both on the chest at 0.95 and in the raised
 * hand at 1.2.
 */
const camera: Figure = [
	plate("-5,-12 5,-12 7,-7 -7,-7", "#CDD4DE", 1.5),
	plate("-13,-8 13,-8 13,8 -13,8", "#CDD4DE"),
	patch("-12,-3! 12,-3! 12,7! -12,7!", "#7A5240"),
	disc(0, 0.5, 7, "#E9EDF3"),
	disc(0, 0.5, 4.2, "#35508F"),
	dot(-1.4, -1, 1.4, WHITE),
];

/**
 * The origin is at the top of the handle, so the lantern hangs from the point where it is placed.
 * The glow has to be first and the flame after the pane, or the pane would hide it.
 */
const lantern: Figure = [
	glow(0, 20, 23, "#FFE9A0"),
	line("-6,10 -5,1 0,-2 5,1 6,10"),
	plate("-8,12 8,12 7,30 -7,30", "#FFE9A0"),
	shape("0,16! 3.4,24 0,28 -3.4,24", "#F79A38", 0),
	plate("-5,7 5,7 10,12 -10,12", "#B98250", 1.6),
	plate("-9,30 9,30 9,33 -9,33", "#B98250", 1.6),
];

const letter: Figure = [
	plate("-12,-8 12,-8 12,8 -12,8", WHITE, 1.6),
	line("-12,-8 0,2! 12,-8", 1.1),
	disc(0, 2, 2.8, RUBY),
];

/**
 * Each x gives one slanted cut: -28 runs from -30,2 to -25,-3. The middle is left without cuts.
 */
const baguette: Figure = [
	shape("-34,-5 0,-6.5 34,-5 40,0 34,5 0,6.5 -34,5 -40,0", "#E3AC5E"),
	[-28, -16, 16, 28].map((x) => line(`${x - 2},2 ${x + 3},-3`, 2, "#FBE7BC")),
];

/**
 * The baguette precedes the coat and so looks carried on the back. At stage 4 a friend holds the
 * letter, while a foe has it lower down, at 112,124. The flower comes after the collar, which
 * would otherwise cover it.
 */
export const volo: PersonRecipe = (stage, foe) => [
	ground(34),
	pair(
		[
			leg("107,150 106,182", HAIR, 9, 8),
			at([106, 183.5, 0, 0.85], boot(COAT, 8)),
		],
		100,
	),
	plate("86,120 114,120 126,168 74,168", LINING),
	pair(leg("106,120 106,172", "#622A5E", 10, 8.5), 100),
	stage === 5 && at(foe ? [132, 108, -40, 0.9] : [128, 104, -48], baguette),
	shape(
		"90,74! 110,74! 118,81! 113,116 119,144 130,171! 110,168! 100,130! 90,168! 70,171! 81,144 87,116 82,81!",
		COAT,
	),
	line("100,86 100,130", 1.2),
	line("88,121 112,121", 3.4, "#7F789C"),
	beads("100,121", 2.6, GOLD),
	pair(plate("100,88 108,70 124,60 118,82", LINING), 100),
	at([100, 48], neck(SKIN, 4.6)),
	!foe && [
		pair(line("107,82 109,103", 1.6, "#C79A63"), 100),
		at([100, 108, 0, 0.95], camera),
	],
	stage >= 3 && at([59, 125], lantern),
	stage >= 3
		? arm("85,81 74,108 64,118")
		: foe
			? sleeve("85,81 73,106 86,124", COAT, 10.5, 9)
			: arm("85,81 69,108 80,111"),
	!foe &&
		(stage === 4
			? [
					at([144, 88, 12], letter),
					arm("115,81 129,112 138,103"),
					at(
						[140, 101, 40],
						plate("-6,-2.6 6,-2.6 6,2.6 -6,2.6", "#EFE3C4", 1.2),
						line("-3,2 2,-2", 0.8),
					),
				]
			: stage === 5
				? arm("115,81 131,104 121,116")
				: arm("115,81 124,108 124,128", { hand: "flat", otherThumb: true })),
	at([100, foe ? 50 : 47, foe ? 3 : -3, 0.96], head(stage, foe)),
	foe && [
		shape("78,59! 100,62 122,59! 115,82! 100,87 85,82!", COAT),
		line("80,61 100,64 120,61", 2, LINING),
		line("100,65 100,86", 1.2),
		stage === 4 && at([112, 124, 14, 0.8], letter),
		at([141, 68, -8, 1.2], camera),
		arm("115,83 136,103 142,85"),
		sparkle(157, 48, 1.7),
	],
	stage >= 2 &&
		at(
			[112, 92, 0, 1.15],
			oval(4, 5, 3.6, 2, "#6CBB5C", 40),
			disc(0, 0, 4.8, RUBY),
			line("0,0.4 1.6,-1 -0.6,-2.2 -2.2,0.6 0.8,2.6", 0.9),
		),
	stage === 5 && [
		glow(69, 79, 17, WHITE),
		at([69, 79, -24, 1.1], wings(WHITE, "#D9D2EE")),
	],
];
