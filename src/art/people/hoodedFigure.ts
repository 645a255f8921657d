/*
 * Draws a cloaked figure holding a lantern on a bent pole, as one fixed list of marks from back to
 * front. It takes no stage or mood, so each call gives the same picture. The order carries the
 * effect: the dark openings lie on the cloak and the eyes on the openings, while the hand covers
 * the pole and the sleeve runs up to the hand.
 */
import { ellipse } from "../draw";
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
	pair,
	patch,
	plate,
	shape,
	WHITE,
} from "./ink";

const CLOAK = "#5B54A0";
const FOLD = "#443E7E";
const HEM = "#B9B0F0";
/**
 * Fills both the gap under the cloak and the inside of the hood, so that the white eyes in each
 * stand out.
 */
const DARK = "#15111F";

/** Nobody has seen the face. Something small lives under the hem. */
export const hoodedFigure = (): Figure => [
	ground(56),
	shape(
		"80,78! 66,120 56,164 42,188! 66,191 98,189 124,192 146,188! 134,156 128,116 116,78!",
		CLOAK,
	),
	patch("106,100! 118,140 124,190! 143,187! 132,154 125,112!", FOLD),
	line("76,126 71,160 64,182", 1.5, FOLD),
	shape("96,136! 86,166 72,190! 118,190! 104,166", DARK),
	at([95, 177], pair([ellipse(6, 0, 4.4, 5.4, WHITE), dot(5, -1.4, 2.2)])),
	line("94,132 82,165 68,187", 2.2, HEM),
	line("98,132 108,165 122,187", 2.2, HEM),
	glow(172, 66, 26, "#FFE9A0"),
	cord("148,191 147,120 146,56 151,33 164,28 172,37", 3.6, "#9A7350"),
	line("172,38 172,52"),
	oval(172, 66, 9.5, 12, "#FFE9A0"),
	shape("172,59! 176,68 172,73 168,68", WHITE, 0),
	plate("166,51 178,51 180,56 164,56", GOLD, 1.6),
	plate("165,76 179,76 177,80 167,80", GOLD, 1.6),
	oval(147, 108, 7, 6.5, HEM),
	line("148,106 153,106", 1.1),
	line("148,110 153,110", 1.1),
	shape("114,86! 128,98 141,101! 141,122 134,142! 118,128 110,110!", CLOAK),
	shape(
		"76,76! 66,92 60,110! 80,115 97,104! 114,114 132,106! 127,90 118,76!",
		FOLD,
	),
	shape(
		"97,90! 70,80 63,58 71,34 70,22 56,20! 72,10 98,14 122,32 131,58 123,80",
		CLOAK,
	),
	shape("98,31! 116,46 121,66 110,80 97,84 82,79 74,65 80,46", HEM, 1.4),
	patch("98,36! 113,49 117,66 108,77 97,80 84,76 78,65 83,49", DARK),
	at([98, 61], pair(ellipse(8.5, 0, 3.8, 5.6, WHITE, -6))),
	disc(97, 95, 5, GOLD),
];
