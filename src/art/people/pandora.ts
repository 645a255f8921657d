/*
 * Draws a woman in a white suit and a tiara, with a box that tells the stage: locked at first,
 * larger and chained from stage 3, open for a friend at stage 5. A foe's box stays locked and
 * stands on the ground, while a friend carries it. The recipe at the end chooses clothes, arms and
 * box, and puts the head on last, over the neck and collar.
 */
import { brows, cheeks, eyes, laugh, lips, neck, nose, skull } from "./face";
import {
	at,
	cord,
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
	pointsOf,
	shape,
	WHITE,
} from "./ink";
import { armsOf, boot, leg } from "./limbs";
import { blossom, sparkle } from "./props";

const SKIN = { tone: "#E0AC7E", shade: "#BD8656" };
const HAIR = "#30283A";
const STEEL = "#8E99AE";
const TITANIUM = "#D3DBE8";
const PINK = "#F280A8";
const BOX = "#6A4A9C";
const arm = armsOf({
	cloth: WHITE,
	skin: SKIN.tone,
	width: 12,
	cuffWidth: 8.5,
});

/**
 * The face sits in a group of its own, so a foe's can slide down by 2 under a hairline that stays
 * put. The hair follows the face to cover the top of the forehead, and the tiara follows the hair.
 * A foe keeps the closed mouth even at stage 5.
 */
const head = (stage: number, foe: boolean): Figure => [
	skull("long", SKIN),
	at(
		[0, foe ? 2.5 : 0.5],
		stage >= 4 && !foe && cheeks(),
		eyes(
			SKIN,
			foe
				? { closed: 0.36, frown: 16, pupil: 2.6, look: [0, -0.4], lashes: true }
				: {
						closed: stage === 5 ? 0 : 0.24,
						frown: stage === 3 ? -6 : 4,
						lashes: true,
					},
		),
		brows(
			foe ? -6 : -8.5,
			foe ? 2.6 : stage === 3 || stage === 5 ? -0.8 : 0.6,
			HAIR,
		),
		nose(SKIN),
		stage === 5 && !foe
			? at([0, 1], laugh(0.8))
			: at(
					[0, 1],
					lips(
						4,
						foe ? -1 : stage === 3 ? 0 : 1.2,
						stage === 4 ? -9 : 0,
						"#8E3046",
					),
				),
	),
	shape(
		"-25,3! -27,-13 -16,-26 0,-29 16,-26 27,-13 25,3! 19,-10 7,-15 0,-20! -7,-15 -19,-10",
		HAIR,
	),
	at(
		[0, 1],
		shape(
			"-17,-22! -17,-32! -9,-28! 0,-39! 9,-28! 17,-32! 17,-22! 0,-25",
			TITANIUM,
			1.6,
		),
		dot(0, -29.5, 2.2, PINK),
	),
	stage >= 4 && at([-25, -7, 0, 1.3], blossom("#F2485C")),
];

/**
 * The points climb from the tip to the head, so each lock overlaps the one below it. Odd and even
 * locks differ in colour and lean to opposite sides, which gives the plaited look.
 */
const braid: Figure = [
	shape("72,120! 77,130 71,141! 67,130", HAIR),
	pointsOf("72,116 71,106 71,96 72,86 73,76 76,66 79,57").map(([x, y], i) =>
		oval(x - 3, y, 5.4, 7, i % 2 ? HAIR : "#453A52", i % 2 ? 22 : -22),
	),
	line("67,123 74,122", 3, PINK),
];

/** It stands on 0,0. */
const lockedBox = (chained: boolean): Figure => [
	shape("-11,0! -11,-11! -7,-17 7,-17 11,-11! 11,0!", BOX),
	line("-11,-10 11,-10", 1.3),
	chained &&
		pair(
			pointsOf("-8.4,-14 -4.8,-11.4 4.8,-4.6 8.4,-2").map(([x, y]) =>
				oval(x, y, 2.6, 1.5, TITANIUM, 36),
			),
		),
	plate("-3,-11 3,-11 3,-4.6 -3,-4.6", GOLD, 1.2),
	dot(0, -8, 0.9),
];

/**
 * Stands on 0,0 like the locked box, so either fits the same spot. The lid is drawn with its right
 * end at 0,0; the tilt of 68 therefore swings it around the corner of the box at 11,-10.
 */
const openBox: Figure = [
	glow(0, -17, 20, "#FFF3B8"),
	at([11, -10, 68], shape("-22,0! -18,-7 -4,-7 0,0!", BOX)),
	oval(0, -10, 11, 2.2, "#FFE070"),
	plate("-11,0 -11,-10 11,-10 11,0", BOX),
	plate("-3,-10 3,-10 3,-5 -3,-5", GOLD, 1.2),
	disc(-4, -20, 4, "#FFE070"),
	dot(-4, -20, 2, WHITE),
	sparkle(-5, -33, 0.6),
	sparkle(16, -36),
];

/**
 * Loose hair behind the body takes the place of the braid at stage 5, and flowers that of the
 * medals at stage 4. A friend's right forearm runs from 127,104 to 140,103, which turns the hand
 * by about 86 degrees; the bend of 6 brings it to about 92, nearly level under the box.
 */
export const pandora: PersonRecipe = (stage, foe) => [
	ground(42),
	stage >= 3 &&
		shape(
			"82,72! 118,72! 132,116 146,172! 122,168 100,174 78,168 54,172! 68,116",
			"#5F6C8C",
		),
	stage === 5 &&
		shape(
			"100,16 124,24 130,52 137,74 132,98! 120,92 100,90 80,92 68,98! 63,74 70,52 76,24",
			HAIR,
		),
	pair(
		[
			leg(
				foe ? "108,120 121,150 123,178" : "108,120 108,152 106,178",
				STEEL,
				16,
				9,
			),
			at([foe ? 123 : 106.5, 183, 0, 0.88], boot(WHITE, 24)),
		],
		100,
	),
	shape(
		"91,69! 109,69! 121,75! 117,94 113,109 117,123! 100,131! 83,123! 87,109 83,94 79,75!",
		WHITE,
	),
	pair(
		patch("113,84! 118,84! 112.4,108 115.6,122! 111,124! 108.6,108", TITANIUM),
		100,
	),
	plate("81,77 88,71 115,112 114,121", PINK, 1.5),
	shape("112,116! 122,134! 116,132! 113,138! 109,119!", PINK, 1.5),
	stage >= 2 &&
		stage !== 4 &&
		pointsOf("102,87 108,87 114,86").map(([x, y]) => [
			line(`${x},${y - 6} ${x},${y - 2}`, 2.6, "#4A90D9"),
			disc(x, y, 2.6, GOLD),
		]),
	stage < 5 && at([2, 0], braid),
	foe
		? [
				at([152, 190, 0, stage >= 3 ? 1.5 : 1], lockedBox(stage >= 3)),
				arm("82,76 62,94 77,108"),
				cord("152,84 196,50", 1.2, TITANIUM),
				arm("118,76 132,94 144,89"),
				oval(155, 82, 3.2, 8, TITANIUM, -38),
			]
		: [
				stage === 5
					? arm("82,76 72,100 64,116", { hand: "open", otherThumb: true })
					: arm("82,76 64,96 78,109"),
				arm("118,76 127,104 140,103", { hand: "flat", bend: 6 }),
				at(
					[150, 98, 0, stage >= 3 ? 1.45 : 1],
					stage === 5 ? openBox : lockedBox(stage >= 3),
				),
			],
	at([100, 42], neck(SKIN, 5)),
	shape("93,68! 100,70 107,68! 108,75! 100,78 92,75!", STEEL, 1.5),
	stage === 4 &&
		pointsOf("86,74 114,74 89,84 111,84 100,90").map(([x, y], i) =>
			at([x, y, i * 20, 0.78], blossom(i > 1 && i < 4 ? "#FFB070" : "#FFD3E2")),
		),
	at([100, foe ? 45 : 42, stage === 5 && !foe ? 6 : 0, 0.93], head(stage, foe)),
];
