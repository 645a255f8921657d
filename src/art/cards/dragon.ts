/*
 * Builds a dragon whose body winds down a sine curve, while head, legs and tail tip are fixed
 * paths fitted to it. `onBody` turns a place on the body into coordinates, and the outline, belly,
 * crest and scales all take their points from it, so they bend together when the curve changes.
 * The fixed paths do not follow and would have to be moved by hand.
 */
import { type Drawing, disc, fill, group, line } from "../things/marks";
import { gold, outlined } from "./paints";

const JOINTS = 48;

/** A point of the dragon, `along` from neck (0) to tail (1), and `across` from belly (-1) to back (1). */
function onBody(along: number, across: number): string {
	// About two full waves from neck to tail. `along` must stay within 0 and 1, or the powers and
	// the root for the girth give NaN and spoil the path.
	const turn = along * Math.PI * 4.1 + 0.35;
	const [x, y] = [-17 - 10 * Math.sin(turn), -8 + along * 250];
	// The slope of the curve above, as an angle from the vertical. It repeats the 10, 4.1 and 250
	// of that curve, so they must change in both places.
	const lean = Math.atan2(-10 * Math.PI * 4.1 * Math.cos(turn), 250);
	// Half the thickness: 8.5 at the neck, thinning to 1 at the tail.
	const girth = 7.5 * Math.sqrt(1 - along ** 2.2) + 1;
	const reach = across * girth;
	// Steps sideways at a right angle to the curve, the back to the left. The back at the neck, 0
	// and 1, comes out as "-28.1 -11.7".
	return `${(x - reach * Math.cos(lean)).toFixed(1)} ${(y + reach * Math.sin(lean)).toFixed(1)}`;
}

const steps = (count: number) =>
	Array.from({ length: count + 1 }, (_, i) => i / count);

/**
 * Goes down one side and back up the other, so that the outline closes without crossing itself.
 */
function band(from: number, to: number): string {
	const down = steps(JOINTS).map((along) => onBody(along, from));
	const up = steps(JOINTS).map((along) => onBody(1 - along, to));
	return `M${[...down, ...up].join("L")}Z`;
}

/**
 * Leaves out the last two steps because marks reach a little past their own place. With 20 steps
 * the last mark starts at 0.9 and reaches 0.955; one at 0.95 would reach 1.005, beyond the tail.
 */
const repeated = (count: number, mark: (along: number) => string) =>
	steps(count).slice(0, -2).map(mark).join("");

/** Climbs the left side of a card 280 high, and looks over its corner to the gem. */
export function dragon(gem: string): Drawing {
	const crest = repeated(
		20,
		(at) =>
			`M${onBody(at, 0.8)}Q${onBody(at + 0.02, 1.7)} ${onBody(at + 0.055, 2)}L${onBody(at + 0.05, 0.8)}Z`,
	);
	const scales = repeated(
		34,
		(at) =>
			`M${onBody(at + 0.02, -0.1)}Q${onBody(at + 0.042, 0.3)} ${onBody(at + 0.02, 0.75)}M${onBody(at + 0.03, -0.95)}L${onBody(at + 0.03, -0.35)}`,
	);
	const leg = (y: number) =>
		outlined(
			gold.mid,
			gold.edge,
			1,
			`M-22 ${y}q10-1 13 7l7-4 6 1-5 2 7 3-7 1 4 4-7-2q-7 5-11 0q-3-3-9-3Z`,
		);
	// The crest and legs come before the body, which covers their roots.
	return [
		outlined(gem, gold.edge, 1, crest),
		outlined(
			gem,
			gold.edge,
			1,
			"M-24 236c-9 4-12 12-10 21l4-5c-1 8 1 14 7 20 0-6 3-9 5-14l3 5c3-11 0-20-9-27Z",
		),
		fill(gold.light, "M-24 239c-5 7-4 14 0 21 4-7 5-14 0-21Z"),
		leg(34),
		leg(156),
		outlined(gold.mid, gold.edge, 1.2, band(-1, 1)),
		fill(gold.shine, band(-0.9, -0.35), 0.9),
		line(gold.deep, 0.9, scales),
		group(
			"translate(-17 -12) rotate(-4)",
			outlined(
				gem,
				gold.edge,
				1,
				"M-6-8-22-7l6 4-9 5 8 1-6 8 9-2-2 8 9-5 3 5 5-9Z",
			),
			outlined(
				gold.shine,
				gold.edge,
				1,
				"M1-10C-4-17-12-15-23-18c5 6 12 5 15 12Z",
			),
			outlined(
				gold.mid,
				gold.edge,
				1.2,
				"M-12 2C-13-8-5-12 4-12c6 1 8 5 14 5 2-4 9-3 9 2 0 4-3 6-7 6L9 2l13 3c-1 4-7 5-13 5C0 14-11 11-12 2Z",
			),
			fill(gold.shine, "M-7-5C-4-10 4-11 9-8 3-9-2-8-7-5ZM17 1l2 3 2-3Z"),
			outlined("#fff", gold.edge, 0.9, "M-1-5Q5-7 9-2 2 1-1-5Z"),
			disc(gold.edge, 5, -3.2, 1.5, 2),
			disc(gold.edge, 23, -5, 1),
			line(gold.deep, 1, "M-6 1q1 6 8 6"),
			line(gold.light, 1.1, "M26-2c8 4 10-8 17-7 4 1 3 6 0 5"),
		),
	];
}
