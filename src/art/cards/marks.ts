/*
 * Small pictures for cards, each drawn in a fixed box of its own and returned as a list of layers
 * from back to front. The banner and the hexagon put their gradient first and refer to it by the
 * id they are given, so each one on a page needs a different id. The two step pictures share a
 * tilted card and differ in what lies on it.
 */
import { type Drawing, fill, group, line, sparkle } from "../things/marks";
import { gold, gradient, outlined } from "./paints";

/** 198 by 34. */
export const cardBanner = (
	id: string,
	top: string,
	bottom: string,
): Drawing => [
	gradient(id, [top, bottom]),
	fill(bottom, "M0 9H45V34H0L8 21.5ZM198 9H153V34H198L190 21.5Z"),
	// The darkest tails would be lost on a dark page.
	line(
		"#ffffff33",
		1,
		"M16 9.5H1L8.5 21.5 1 33.5H44M182 9.5H197L189.5 21.5 197 33.5H154",
	),
	fill(
		"#000",
		"M20 29H45V34ZM178 29H153V34ZM13 9h6l4 20H20ZM185 9h-6l-4 20h3Z",
		0.35,
	),
	fill(
		`url(#${id})`,
		"M13 0H185Q188 0 187 3L179 27Q178 29 176 29H22Q20 29 19 27L11 3Q10 0 13 0Z",
	),
	line("#ffffff4d", 1, "M15 2H183"),
	line("#ffffff1f", 1, "M23 26.5H175"),
];

export interface HexagonColors {
	top: string;
	bottom: string;
	/**
	 * Outlines the coloured hexagon, which is smaller than the white one beneath, so a thin white
	 * rim stays outside this line.
	 */
	stroke: string;
}

/** 80 by 30. */
export const powerHexagon = (id: string, colours: HexagonColors): Drawing => [
	gradient(id, [colours.top, colours.bottom]),
	fill("#fff", "M12 0H68L80 15 68 30H12L0 15Z"),
	outlined(
		`url(#${id})`,
		colours.stroke,
		1.5,
		"M13 2.2H67L77.2 15 67 27.8H13L2.8 15Z",
	),
	fill("#fff", "M13.5 3.5H66.5L73 12H7Z", 0.14),
];

/** 12 by 14. */
export const upgradedMark = (colour: string): Drawing => [
	fill(colour, "M6 0l6 5v3.5l-6-5-6 5V5ZM6 5.5l6 5V14L6 9l-6 5v-3.5Z"),
];

/**
 * Its middle is 50, 50, the point both step pictures turn around, so the tilt does not shift it.
 */
const smallCard = (face: string, edge: string) =>
	outlined(
		face,
		edge,
		6,
		"M30 12H70q8 0 8 8V80q0 8-8 8H30q-8 0-8-8V20q0-8 8-8Z",
	);

/**
 * The added 33 is an alpha of 20%, so `colour` must be a six-digit hex: "#8DE6E0" becomes
 * "#8DE6E033".
 */
export const upgradeStep = (colour: string): Drawing => [
	group(
		"rotate(-8 50 50)",
		smallCard(`${colour}33`, colour),
		group("translate(33 29) scale(2.85)", ...upgradedMark("#fff")),
	),
];

/**
 * The sparkles stay outside the group and so are not tilted with the card.
 */
export const goldenStep = (gem: string): Drawing => [
	group(
		"rotate(-8 50 50)",
		smallCard(gold.mid, gold.light),
		fill(gold.shine, "M25 58 64 15H75L25 72Z", 0.6),
		outlined(gem, gold.edge, 3, "M50 31 65 41V59L50 69 35 59V41Z"),
		fill("#fff", "M50 33V50L37 58V42Z", 0.45),
	),
	sparkle("#fff", 82, 20, 16),
	sparkle(gold.shine, 16, 78, 11),
];
