/** The backs of move cards: `CARD_UNITS` wide, and as high as asked, so that no corner is stretched. */
import { PetElement } from "#/data/elements";
import { type Drawing, fill, group, line, sparkle } from "../things/marks";
import { dragon } from "./dragon";
import { gold, gradient, outlined } from "./paints";

/**
 * Mirroring and the right edge of every frame are worked out from this width. `goldenCardBack`
 * writes the middle as a plain 90, so the two must change together.
 */
export const CARD_UNITS = 180;

/**
 * The golden back takes its frame, outline and emblem colours from `gold` and reads just the id,
 * height, element and body colour from here.
 */
interface CardBackLook {
	/** Tells its gradients from those of other cards. */
	id: string;
	height: number;
	/**
	 * -1 picks the star. The Record type of `emblems` demands a path for each value allowed here.
	 */
	element: PetElement | -1;
	/**
	 * Fills the full height, but the frame above it ends 4 units sooner, so it shows as a lip
	 * along the bottom.
	 */
	cardBottomBorderColor: string;
	cardBodyColor: string;
	/**
	 * On a plain back this also colours the emblems and the clasps.
	 */
	cardBodyStroke: string;
	cardBorderGradientTop: string;
	cardBorderGradientBottom: string;
}

/** Drop, bolt head, crystal, flame, leaf and star, each from its middle. */
const emblems: Record<CardBackLook["element"], string> = {
	[PetElement.Water]: "m0-5q3.4 4.4 3.4 6.4a3.4 3.4 0 0 1-6.8 0q0-2 3.4-6.4Z",
	[PetElement.Metal]:
		"m0-4 3.5 2v4l-3.5 2-3.5-2v-4Zm0 2.5a1.5 1.5 0 0 0 0 3 1.5 1.5 0 0 0 0-3Z",
	[PetElement.Earth]: "m0-5.5 3.2 3.5-1.2 7h-4l-1.2-7Z",
	[PetElement.Fire]: "m1-6q-.5 3 1.5 5.5c3 6.5-8 7.5-5.8-.5l1.3 1q-.5-4 3-6Z",
	[PetElement.Wood]: "m2.5-5.5q3 8-3.5 9l-1 2-1-.5 1-2q-3.5-5 4.5-8.5Z",
	[-1]: "m0-5q.6 4.4 3.8 5-3.2.6-3.8 5-.6-4.4-3.8-5 3.2-.6 3.8-5Z",
};

/**
 * Runs clockwise from the top left. `inset` moves the sides and the top, while `bottom` is a y of
 * its own, because stacked layers end at different heights. With inset 7 and r 8 the top edge goes
 * from x 15 to 165 and the sides lie at 7 and 173.
 */
function rounded(inset: number, bottom: number, r: number): string {
	const [near, far] = [inset, CARD_UNITS - inset];
	const arc = `a${r} ${r} 0 0 1`;
	return `M${near + r} ${near}H${far - r}${arc} ${r} ${r}V${bottom - r}${arc} ${-r} ${r}H${near + r}${arc} ${-r} ${-r}V${near + r}${arc} ${r} ${-r}Z`;
}

/**
 * Maps x to 180 - x, so an emblem at 13.8 returns at 166.2. Halves that end at x 90 meet in the
 * middle.
 */
const bothSides = (...left: Drawing): Drawing => [
	...left,
	group(`translate(${CARD_UNITS} 0) scale(-1 1)`, ...left),
];

/** The element's emblems run down the margin beside the art. */
function body(look: CardBackLook, stroke: string, emblem: string): Drawing {
	const { height, element, cardBodyColor } = look;
	// A height of 280 gives 9 emblems, the last at y 240. Below 84 there are none.
	const count = Math.floor((height - 60) / 24);
	// Each emblem starts with a relative move, so the absolute `M` before it decides where it
	// lands, and one path can hold the whole column.
	const column = Array.from(
		{ length: count },
		(_, i) => `M13.8 ${48 + i * 24}${emblems[element]}`,
	);
	return [
		outlined(cardBodyColor, stroke, 1.5, rounded(7, height - 11, 8)),
		...bothSides(fill(emblem, column.join(""), 0.6)),
	];
}

/** A clasp over the lower left corner. */
const clasp = (height: number) =>
	`M1 ${height - 42}q8 5 8 15 0 14 14 14 10 0 15 8H14q-13 0-13-13Z`;

export function plainCardBack(look: CardBackLook): Drawing {
	const { id, height, cardBodyStroke } = look;
	return [
		gradient(id, [look.cardBorderGradientTop, look.cardBorderGradientBottom]),
		fill(look.cardBottomBorderColor, rounded(0, height, 14)),
		fill(`url(#${id})`, rounded(0, height - 4, 14)),
		line("#ffffff40", 1, rounded(1.5, height - 5.5, 12.5)),
		...body(look, cardBodyStroke, cardBodyStroke),
		...bothSides(
			fill(cardBodyStroke, clasp(height)),
			sparkle("#ffffffcc", 8.5, height - 12.5, 4),
		),
	];
}

/**
 * Drawn around 0, 0 and 13 high each way at size 10, so size 11.5 reaches about 15. The facets are
 * see-through white and black, which lets them shade whatever colour the gem has.
 */
function jewel(colour: string, x: number, y: number, size: number) {
	return group(
		`translate(${x} ${y}) scale(${size / 10})`,
		outlined(gold.light, gold.edge, 1, "M0-13 11-6V6L0 13-11 6V-6Z"),
		outlined(colour, gold.edge, 0.8, "M0-9.5 8-4.5v9l-8 5-8-5v-9Z"),
		fill("#fff", "M0-9.5V-5l-4 2.5v5l-4 2v-9Z", 0.5),
		fill("#fff", "M0-5l4 2.5v5L0 5l-4-2.5v-5Z", 0.2),
		fill("#000", "M8-4.5v9l-8 5V5l4-2.5v-5Z", 0.28),
	);
}

/** Reaches a quarter of the width beyond each side, and 11% of the height above the top. */
export function goldenCardBack(
	look: CardBackLook & { gemColor: string; noDragons?: boolean },
): Drawing {
	const { id, height, gemColor } = look;
	const { shine, light, mid, deep, edge } = gold;
	// The dragon and the crest are drawn for a card 280 high. The dragon scales from the top left
	// corner, the crest around x 90 so that it stays centred.
	const scale = height / 280;
	// Starts 26 above `y` and ends 26 below it, at the same size on a card of any height.
	const feathers = (y: number) =>
		`M1 ${y - 26}q-3 10-10 12 1 5 5 7-3 5-9 7 6 2 9 7-4 2-5 7 7 2 10 12Z`;
	// Dragons and crest come before the frame, which hides whatever reaches inside the card. The
	// clasps and side gems come last, to sit on the edge.
	return [
		gradient(id, [light, mid, shine, mid, deep, light, mid], 0.6),
		...(look.noDragons
			? bothSides(outlined(mid, edge, 1, feathers(height / 2)))
			: bothSides(group(`scale(${scale})`, ...dragon(gemColor)))),
		group(
			`translate(90 0) scale(${scale}) translate(-90 0)`,
			...bothSides(
				outlined(
					mid,
					edge,
					1,
					"M90 4H40q-2-9 2-14 3 7 11 5-3-8 1-14 3 8 12 8-2-9 3-15 4 9 21 9Z",
				),
				line(shine, 1.2, "M71-19q4 6 9 6M56-11q4 4 9 4"),
			),
			jewel(gemColor, 90, -15, 11.5),
		),
		fill(edge, rounded(0, height, 14)),
		outlined(`url(#${id})`, deep, 1, rounded(0.5, height - 4, 14)),
		line(shine, 1, rounded(2.5, height - 6, 12)),
		...body(look, edge, light),
		...bothSides(
			outlined(light, deep, 1, clasp(height)),
			jewel(gemColor, 9, height - 14, 6.5),
			jewel(gemColor, 2.5, height / 2, 5),
		),
	];
}
