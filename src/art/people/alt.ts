import { brows, cheeks, eyes, lips, neck, nose, shutEyes, skull } from "./face";
import {
	at,
	beads,
	cord,
	disc,
	type Figure,
	GOLD,
	ground,
	line,
	moved,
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
import { armsOf, boot, leg, sleeve } from "./limbs";
import { scarf } from "./props";

const SKIN = { tone: "#E0BB8A", shade: "#BD9562" };
const HAIR = "#2C3760";
const COAT = "#6887B5";
const FOLD = "#516E9C";
const CANOPY = "#49A6A8";
const WOOD = "#C79A63";
const arm = armsOf({ cloth: COAT, skin: SKIN.tone, width: 14, cuffWidth: 13 });

const captainsCap: Figure = [
	shape("-21,-21! -28,-31 0,-39 28,-31 21,-21!", WHITE),
	shape("-22,-24! 0,-26 22,-24! 24,-17! 0,-12 -24,-17!", "#1F2747"),
	line("-19,-20 0,-21 19,-20", 1.6, GOLD),
	disc(0, -30, 3.4, GOLD),
];

const head = (stage: number, foe: boolean): Figure => [
	shape(
		"0,-30 11,-32 20,-26 29,-21 29,-12 33,-4 25,3 0,6 -25,3 -33,-4 -29,-12 -30,-21 -21,-26 -13,-32",
		HAIR,
	),
	skull("long", SKIN),
	patch(
		"-21.5,11! -13,18 -6,14.4 0,13.6 6,14.4 13,18 21.5,11! 12,23.6 0,26.4 -12,23.6",
		HAIR,
		0.13,
	),
	at(
		[foe ? -6 : 0, 1.5],
		stage === 5 && !foe && cheeks("#E0785C", 0.35),
		foe
			? shutEyes(3)
			: eyes(SKIN, {
					closed: stage === 5 ? 0.3 : 0.44,
					frown: -12,
					look: [0, 1.4],
					lids: "#D3A977",
				}),
		brows(-7, -2, HAIR, 2.8),
		nose(SKIN),
		at(
			[0, 1],
			foe
				? lips(3, -1.4)
				: lips(
						stage === 5 ? 5.5 : 3.6,
						[1, 0.6, -1.4, 0.2, 2.6][stage - 1] ?? 0,
					),
		),
	),
	shape(
		foe
			? "-25,6! -27,-13 -13,-27 10,-28 26,-17 26,-2 22,9! 17,2 14,-6 6,-13! -4,-9 -12,-11 -20,-6"
			: "-25,7! -28,-12 -14,-27 10,-28 26,-16 26,7! 20,-3 17,-11 10,-15! 6,-8 -2,-6 -7,-2! -8,-9! -15,-7 -20,-2",
		HAIR,
	),
	line("-18,-17 -10,-20 -2,-19 4,-23", 1.8, "#55669E"),
	stage >= 4 && at([0, -1, -6], captainsCap),
];

const openUmbrella = at(
	[137, 29, 5],
	cord("0,-26 0,80 -3,86 -8,83", 2.4, WOOD),
	shape(
		"-60,6! -42,-15 0,-24 42,-15 60,6! 46,1 31,7! 15,1 0,7! -15,1 -31,7! -46,1",
		CANOPY,
	),
	pair(shape("0,-24! 21,-13 31,7! 15,1 0,7!", "#7CCAC4", 1.4)),
);

const closedUmbrella: Figure = [
	cord("130,190 128,128 124,122 119,126", 2.4, WOOD),
	shape("121,145! 128,148! 136,144! 134,164 130,184! 124,164", CANOPY),
	line("123,158 134,155", 1.3),
];

const rainCloud: Figure = [
	pointsOf("153,74 163,80 173,73 157,92 169,94").map(([x, y]) =>
		line(`${x},${y} ${x - 1},${y + 5}`, 2.2, "#4A90D9"),
	),
	puffs("152,60 159,54 168,54 174,60 163,61", 6.5, "#DDE4F0"),
	at([163, 58, 0, 0.4], shutEyes(3)),
];

const rainbow: Figure = [
	cord("149,68 153,56 164,51 175,56 179,68", 9, GOLD),
	line("146,68 151,54 164,48 177,54 182,68", 3, "#F2695C"),
	line("152,68 155,58 164,54 173,58 176,68", 3, "#58B5E8"),
	puffs("146,70 152,71 176,71 182,70", 4, WHITE, 1.4),
];

const keepsakes: Figure = [
	at(
		[-8, -14, -10],
		plate("-7,-9 7,-9 7,8 -7,8", GOLD, 1.5),
		plate("-4,-6 4,-6 4,4 -4,4", "#BFE8FF", 1),
	),
	plate("8,-9 8,-28 20,-12", WHITE, 1.5),
	plate("-19,-10 19,-10 17,13 -17,13", "#D2A56C"),
	plate("-7,-4 7,-4 7,3 -7,3", WHITE, 1.1),
];

const oar: Figure = [
	cord("50,188 44,66", 4, WOOD),
	shape("44,82! 35,66 33,30 41,24 50,29 52,65", "#DDB27C"),
	line("35.5,42 49.5,41", 4, "#F2695C"),
];

const figure: PersonRecipe = (stage, foe) => [
	ground(46, 94),
	stage >= 3 ? at([0, 14], openUmbrella) : closedUmbrella,
	stage >= 3 && at([0, 12], stage === 5 ? rainbow : rainCloud),
	stage === 5 && oar,
	[82, 104].map((x) => leg(`${x},150 ${x},172`, HAIR, 11)),
	pair(at([104, 182], boot(GOLD, 13)), 93),
	shape(
		"82,80! 104,80! 115,90 119,124 124,161! 93,165 62,161! 67,124 71,90",
		COAT,
	),
	patch("108,100! 117,122 122,160! 110,162!", FOLD),
	line(foe ? "80,88 76,163" : "93,88 93,164", 1.4),
	beads(foe ? "74,106 73,122 72,138" : "88,106 88,122 88,138", 1.9, GOLD),
	line("101,140 111,141"),
	arm(stage >= 3 ? "111,88 121,116 126,112" : "111,88 122,104 125,117"),
	stage === 5
		? arm("75,88 64,114 53,114")
		: stage === 4
			? [
					sleeve("75,88 58,112 54,130", COAT, 14, 13),
					at([66, 128, -5], keepsakes),
					oval(50, 137, 5.4, 5, SKIN.tone),
					line("51,135 55,135", 1),
					line("51,138.4 55,138.4", 1),
				]
			: foe
				? sleeve("75,88 66,116 78,136", COAT, 14, 12)
				: arm("75,88 64,112 62,133", { hand: "flat" }),
	at([93, 54], neck(SKIN)),
	stage >= 2
		? at([93, 86], scarf("#F3E6CB", "#D9705C", 58))
		: pair(plate("93,90 102,79 111,85 103,96", FOLD, 1.6), 93),
	at([foe ? 90 : 94, foe ? 58 : 56, foe ? -10 : 6, 0.92], head(stage, foe)),
	foe && shape("68,79! 79,84 86,89! 98,77 119,67! 114,88 90,97 74,93", FOLD),
];

/** The coat is drawn out, and what is above it moves up: he is the tallest of them. */
export const alt: PersonRecipe = (stage, foe) =>
	moved(
		(x, y) => [x, y - 12 * Math.min(Math.max((170 - y) / 50, 0), 1)],
		figure(stage, foe),
	);
