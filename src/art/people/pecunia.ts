/*
 * Draws a lady in a wide golden gown who trades her finery for garden clothes as the stages rise.
 * The recipe at the end sets glove, sleeve and hem from the stage, then stacks parasol, gown,
 * arms, ruffles and head. A friend holds the prop of stages 3 to 5 in her hand; for a foe it lies
 * in front, and the hand holds a fan.
 */
import { ring } from "../draw";
import { brows, cheeks, eyes, laugh, lips, neck, nose, skull } from "./face";
import {
	at,
	beads,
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
	patch,
	pointsOf,
	puffs,
	shape,
	WHITE,
} from "./ink";
import { armsOf, boot } from "./limbs";
import { blossom } from "./props";

const SKIN = { tone: "#F9C9B6", shade: "#E29E8C" };
const HAIR = "#D9DAE8";
const CURL = "#A5A6C2";
const GOWN = "#E0A92E";
const FOLD = "#BF861E";
const MUD = "#8A6240";
const ROSE = "#F3A6BC";

const strawHat: Figure = [
	oval(0, 0, 42, 9, "#F1D78E"),
	shape("-18,-1! -15,-15 0,-19 15,-15 18,-1! 0,2", "#F1D78E"),
	line("-16,-4 0,-1.6 16,-4", 4, "#5FA860"),
	at([14, -6], blossom(ROSE)),
];

/**
 * The front hair has an outline of width 0, so it melts into the big hair behind it. The paired
 * line then inks the hairline alone. Her lids are half closed except as a friend at stage 5, and
 * the straw hat with a small bun above it replaces the tall bun there.
 */
const head = (stage: number, foe: boolean): Figure => [
	stage < 5 && [
		oval(2, -54, 11, 9, HAIR),
		oval(1, -42, 19, 11, HAIR),
		line("-10,-44 0,-47 11,-44", 1.3, CURL),
	],
	shape("0,-38 22,-32 32,-14 29,2 0,6 -29,2 -32,-14 -22,-32", HAIR),
	skull("full", SKIN),
	shape(
		"-26,-1! -27,-17 -14,-28 14,-28 27,-17 26,-1! 19,-12 8,-15 0,-20! -8,-15 -19,-12",
		HAIR,
		0,
	),
	pair([
		line("25,-2 19,-12 8,-15 0,-20", 1.8),
		line("5,-27 16,-25 25,-15", 1.3, CURL),
		disc(28, 12, 2.8, WHITE),
	]),
	stage < 5 && beads("-12,-35 -6,-36.5 0,-37 6,-36.5 12,-35", 2.4, GOLD),
	at(
		[0, foe ? -2 : 0],
		cheeks("#F2607C", 0.45),
		eyes(SKIN, {
			closed: stage === 5 && !foe ? 0.2 : 0.5,
			frown: foe ? 18 : -4,
			look: [foe ? -1.4 : 0, 1.6],
			lids: "#BFA4DC",
			lashes: true,
			pupil: 3.3,
		}),
		brows(-9, foe ? 2.6 : -0.6, "#7D7E9C", 1.6),
		nose(SKIN),
		stage === 5 ? laugh(0.8) : lips(3.6, 1.6, -5, "#C42F55"),
		dot(10, 17, 0.9),
		line("-6,22.6 0,24 6,22.6", 1.1, SKIN.shade),
	),
	stage === 5 && at([0, -27, -7], oval(0, -22, 10, 8, HAIR), strawHat),
];

/**
 * Tilted by -12, the foot of the pole at 0,76 lands near 60,124. That is beside the left wrist at
 * 59,122 for stages 2 to 4, so moving either one means moving both.
 */
const parasol = at(
	[44, 50, -12],
	cord("0,-31 0,76", 2.2, WHITE),
	puffs("-35,4 -25,5 -15,6 -5,6 5,6 15,6 25,5 35,4", 4.6, WHITE, 1.5),
	shape("-40,2! -28,-17 0,-26 28,-17 40,2! 0,4", ROSE),
	pair(line("0,-26 12,-14 16,3", 1.2)),
);

/**
 * The clapper comes before the body of the bell, which leaves only its lower part in view.
 */
const bell: Figure = [
	cord("0,2 0,12", 2.4, MUD),
	disc(0, 25, 2.2, FOLD),
	shape("-9,23! -6,18 -4,11 4,11 6,18 9,23!", "#FFE070", 1.7),
	pair(line("13,13 15,19", 1.3)),
];

const lorgnette: Figure = [
	cord("3,32 0,3", 1.6, GOLD),
	pair([dot(7, 0, 6, "#DFF4FF"), inked(ring(7, 0, 7, 7, 2, GOLD), 0.9)]),
];

/**
 * Leaves and roots come first, so the white stalk hides where they begin. The roots spread from x
 * -2, 0 and 2 to -4, 0 and 4.
 */
const leek: Figure = [
	pair(shape("-3,-22! 4,-42 19,-58! 12,-38 4,-18!", "#4E9A55", 1.7)),
	shape("-4,-20! -5,-46 0,-68! 5,-46 4,-20!", "#7CC05A", 1.7),
	[-4, 0, 4].map((x) => line(`${x / 2},18 ${x},24`, 1.3)),
	shape("-4.4,-22! 4.4,-22! 5,12 0,19 -5,12", "#F3F8DC"),
	patch("-3.4,-23! 3.4,-23! 3.6,-12! -3.6,-12!", "#BFE08F"),
];

/**
 * Opens from 0,0, where a foe's fingers are later drawn over the pivot.
 */
const fan: Figure = [
	shape("0,0! -30,-15! -18,-28 0,-33 18,-28 30,-15!", "#8E3A78"),
	pointsOf("-18,-28 -6,-32 6,-32 18,-28").map(([x, y]) =>
		line(`0,0 ${x},${y}`, 1.1),
	),
	line("-25,-16 -15,-25 0,-29 15,-25 25,-16", 1.8, GOLD),
];

export const pecunia: PersonRecipe = (stage, foe) => {
	const glove = stage >= 4 ? "#B08A62" : SKIN.tone;
	// Built on each call, since its colours depend on the stage: bare arms at first, sleeves and
	// gloves from stage 4.
	const arm = armsOf({
		cloth: stage >= 4 ? "#F1E8D6" : SKIN.tone,
		skin: glove,
		width: 13,
		cuffWidth: 8.5,
	});
	// The gown reaches 2 below this at its middle: to 191, on the ground, or to 174 at stage 5,
	// which uncovers the boots.
	const hem = stage === 5 ? 172 : 189;
	return [
		ground(58),
		stage >= 2 && stage < 5 && parasol,
		stage === 5 &&
			pair(at([112, 182], boot("#4E9A55", 14), dot(8, 4, 2, MUD)), 100),
		shape(
			`84,98! 116,98! 129,114 130,134 143,156 150,${hem - 2}! 126,${hem + 1} 100,${hem + 2} 74,${hem + 1} 50,${hem - 2}! 57,156 70,134 71,114`,
			GOWN,
		),
		shape(
			`100,140! 112,160 120,${hem + 1}! 100,${hem + 2} 80,${hem + 1}! 88,160`,
			"#F8DC8C",
			1.5,
		),
		pair(line(`125,148 133,162 137,${hem - 4}`, 1.8, FOLD), 100),
		line("72,136 100,141 128,136", 4, "#8E3A78"),
		disc(100, 141, 4, "#5CCBB0"),
		stage >= 4 &&
			pointsOf("66,166 73,161 130,164").map(([x, y]) => dot(x, y, 2.6, MUD)),
		shape("86,98! 114,98! 111,112 100,118 89,112", SKIN.tone, 1.5),
		at([100, 72], neck(SKIN, 9)),
		beads("88,104 91,109 95,112 100,113.4 105,112 109,109 112,104", 2.5, WHITE),
		stage === 1 || stage === 5
			? arm("75,110 55,124 66,134")
			: arm("75,110 62,134 59,122"),
		foe && arm("125,110 134,136 113,122"),
		!foe && [
			stage === 3 && at([163, 112], bell),
			stage === 4 && at([147, 78], lorgnette),
			stage === 5 && at([152, 106, 8], leek),
			arm(
				"125,110 142,128 150,111",
				stage >= 4 ? {} : { hand: "flat", bend: 88, otherThumb: true },
			),
		],
		pair(
			[
				puffs(
					"119,100 126,103 130,109 124,110 126,116 121,117 122,123 120,129",
					6,
					WHITE,
				),
				line("125,107 125.6,109", 1.2),
				line("122,119 122,121", 1.2),
			],
			100,
		),
		at([100, foe ? 71 : 73, foe ? 10 : -4, 1.02], head(stage, foe)),
		foe && [
			stage === 3 && at([162, 167], bell),
			stage === 4 && at([122, 168, 180], lorgnette),
			stage === 5 && at([158, 170, 4], leek),
			at([103, 114, 8, 1.05], fan),
			oval(106, 118, 6, 5.4, glove),
			line("102,116 106,118", 1),
			line("101.4,119.4 105,121", 1),
		],
	];
};
