/** The things that moves are made of. Each lies around 0,0, some 40 across; what has a point aims right. */
import { mixed } from "../items/brushes";
import {
	at,
	box,
	disc,
	drop,
	faded,
	fill,
	inside,
	line,
	mirrored,
	oval,
	sparkle,
	starred,
	TAU,
	through,
	times,
	wheel,
} from "./kit";
import {
	ACID,
	BARK,
	CLAY,
	FIRE,
	GOLD,
	ICE,
	IRON,
	JADE,
	LEAF,
	PINK,
	RAGE,
	SAND,
	SNOW,
	STEEL,
	STONE,
	type Tones,
	VOID,
	WATER,
} from "./tones";

/**
 * Pupils, wicks, keyholes and hazard stripes use this one dark colour, so they look the same
 * whatever tones a prop is given. It is a plain colour, not a set of tones.
 */
const INK = "#241A38";

/** An outline with a shadow at its lower right, marks and a rim. */
export const solid = (d: string, [rim, body]: Tones, marks = "", depth = 2.2) =>
	line(d, rim, 2.2) +
	fill(d, mixed(body, rim, 0.36)) +
	inside(d, at(-depth, -depth, fill(d, body)) + marks);
/**
 * The stroke is centred on the outline and drawn first, so the fill hides its inner half and about
 * 1.2 of rim shows outside. Only the first two tones are read, which is why callers may pass empty
 * strings for the others. With no shadow or clipping it suits small parts and facets.
 */
const flat = (d: string, [rim, body]: Tones) =>
	line(d, rim, 2.4) + fill(d, body);
/**
 * Three strokes of one path: the rim is 2.2 wider than the body, so 1.1 shows on either side, and
 * a thin light line is shifted up and left. At width 3.5 the highlight is 1 wide and 0.5 off
 * centre.
 */
export const rod = (d: string, [rim, body, light]: Tones, width: number) =>
	line(d, rim, width + 2.2) +
	line(d, body, width) +
	at(-width / 7, -width / 7, line(d, light, width / 3.5));
/**
 * The last two hex digits are opacity: B0 is 176 of 255, about 69 percent, so the colour beneath
 * still tints the gleam.
 */
const shine = (d: string, width = 2) => line(d, "#FFFFFFB0", width);
/**
 * Give it the right half only. The copy is flipped across x 0, so a part that straddles the middle
 * would be drawn twice, while lines that start at x 0 join up with their reflection.
 */
const both = (half: string) => half + mirrored(half);

export const glint = (c: Tones) =>
	sparkle(0, 0, 22, c[1]) + sparkle(0, 0, 15, c[3]);
export const mote = (c: Tones) =>
	disc(0, 0, 11, c[1]) + disc(-1.5, -1.5, 7, c[2]);
export const droplet = (c: Tones) =>
	drop(0, 4, 12.5, c[0]) +
	drop(0, 4, 10.5, c[1]) +
	fill(oval(-4, 3, 2.6, 4.4), c[3]);
export const star = (c: Tones) =>
	flat(starred(5, 19, 9.5), c) + at(-1, -1, fill(starred(5, 10, 5), c[2]));
/**
 * Each disc is smaller and lighter than the one beneath, and the inner two creep up and left,
 * which puts the light on the same side as in `solid`.
 */
export const orb = (c: Tones) =>
	disc(0, 0, 20, c[0]) +
	disc(0, 0, 17.5, c[1]) +
	disc(-1, -1, 13, c[2]) +
	disc(-2, -2, 8, c[3]);
/**
 * Adding `66` to the tone makes it 40 percent opaque, which works only while tones are six-digit
 * hex colours.
 */
export const bubble = (c: Tones) =>
	fill(oval(0, 0, 18), `${c[2]}66`) +
	line(oval(0, 0, 18), c[1], 3.2) +
	line(oval(0, 0, 17), c[3], 1.4) +
	line("M-12-3Q-10-11-3-12", "white", 3.4) +
	line("M11 5Q9 10 5 11", PINK[2], 2.2);
/**
 * The facets reuse corners of the outline and add only inner points, so they meet the edge
 * exactly. Move a corner of the first path and the same numbers must move in the facets. Path data
 * here drops separators where a minus sign already parts two numbers.
 */
export const rock = (c: Tones) =>
	flat("M-19-3-11-16 5-19 17-9 20 7 9 18-11 17Z", c) +
	fill("M-19-3-11-16 5-19 10-8-5-1Z", c[2]) +
	fill("M20 7 9 18-11 17-3 9 10 6 17-9Z", mixed(c[1], c[0], 0.45));
export const shard = (c: Tones) =>
	flat("M22 0-8-7-19-1-10 7Z", c) + fill("M22 0-8-7-19-1Z", c[2]);
export const needle = (c: Tones) =>
	flat("M24 0-16-3.5-22 0-16 3.5Z", c) + fill("M24 0-16-3.5-22 0Z", c[2]);
export const leaf = (c: Tones) =>
	flat("M-18 0C-10-14 8-13 21 0 8 13-10 14-18 0Z", c) +
	fill("M-18 0C-10-14 8-13 21 0Z", c[2]) +
	line("M-23 1-18 0H12", c[0], 1.4);
export const gem = (c: Tones) =>
	flat("M-19-5-10-16H10L19-5 0 19Z", c) +
	fill("M-19-5-10-16H10L7-5Z", c[2]) +
	fill("M19-5 0 19 7-5Z", mixed(c[1], c[0], 0.45)) +
	fill("M-7-5 0-16 7-5Z", c[3]) +
	fill("M-7-5H7L0 19Z", mixed(c[1], c[2], 0.5));
export const heart = (c: Tones) =>
	solid(
		"M0 18C-30-2-16-26 0-10 16-26 30-2 0 18Z",
		c,
		shine("M-14-5Q-13-11-7-10", 2.6),
	);
export const plus = (c: Tones) =>
	flat("M-5-16H5V-5H16V5H5V16H-5V5H-16V-5H-5Z", c) +
	line("M0-11V11M-11 0H11", c[3], 3.4);
export const arrowUp = (c: Tones) =>
	flat("M0-20 16-1H7V18H-7V-1H-16Z", c) + fill("M0-20V18H-7V-1H-16Z", c[2]);
export const cloud = (c: Tones) =>
	solid(
		"M-17 10C-29 10-29-6-17-5-18-17-2-21 3-12 10-18 21-12 18-4 29-4 29 10 18 10Z",
		c,
		line("M-13-7Q-11-14-4-13", c[2], 2.2),
	);
/**
 * Radius and angle grow together: point i lies i / 3.1 out and i / 24 of a turn round. The last,
 * 59, ends about 19 from the centre after nearly two and a half turns, which keeps the coil within
 * the usual 40 across.
 */
export const spiral = (c: Tones) =>
	rod(
		through(
			Array.from({ length: 60 }, (_, i) => [
				(i / 3.1) * Math.cos((i / 24) * TAU),
				(i / 3.1) * Math.sin((i / 24) * TAU),
			]),
		),
		c,
		3.2,
	);
/**
 * Teeth reach from 12 to 20 and go down first, so the body of radius 14.5 hides their roots. With
 * eight of them the outline repeats every 45 degrees, which matters when choosing a spin speed.
 */
export const gear = (c: Tones) =>
	wheel(8, flat("M-4-12-3-20H3L4-12Z", c)) +
	solid(oval(0, 0, 14.5), c) +
	line(oval(0, 0, 9), c[2], 1.6) +
	disc(0, 0, 5, c[0]);
/**
 * The emblem is added after the clipped body, in the shield's own coordinates, so it lies on top
 * and may stick out past the edge.
 */
export const shield = (c: Tones, emblem = "") =>
	solid(
		"M0-21Q8-15 18-15C19 3 13 15 0 22-13 15-19 3-18-15Q-8-15 0-21Z",
		c,
		fill("M0-16Q-7-11-14-11C-14 2-10 11 0 17Z", c[2]),
	) + emblem;
export const note = (c: Tones) =>
	rod("M4 10V-16Q8-8 15-7", c, 3) + flat(oval(-3, 11, 8, 6), c);
export const zed = rod("M-11-12H11L-11 12H11", SNOW, 5);
/**
 * The dot is a stroke only 0.1 long. It shows as a dot because the ends of the line are round, and
 * it takes its size from the width of 5.
 */
export const query = (c: Tones) =>
	rod("M-9-9C-9-21 11-21 10-9 9-2 0-3 0 6M0 16v.1", c, 5);
/**
 * Called twice for the snowflake, wide and then narrow. Outlining the six arms before whitening
 * them keeps one arm's rim from cutting across its neighbour where they meet.
 */
const flakeArms = (colour: string, width: number) =>
	wheel(6, line("M0 0V-19M-6-15 0-10 6-15", colour, width));
export const snowflake = flakeArms(ICE[0], 4.8) + flakeArms("white", 2.6);
export const flower = (c: Tones) =>
	wheel(5, flat(oval(0, -11, 7.5, 9), c) + fill(oval(0, -8, 3.5, 5), c[2])) +
	flat(oval(0, 0, 5), GOLD);
export const anger = wheel(4, rod("M4-17Q4-4 17-4", RAGE, 4.4));
/**
 * `look` slides the iris, pupil and glint sideways together. They are passed as marks, so the lids
 * clip them: with a radius of 9.5 the iris starts to run past the corner once `look` exceeds 12.5.
 * The white is a makeshift set of tones, as `solid` needs only the rim and body.
 */
export const eye = (c: Tones, look = 0) =>
	solid(
		"M-22 0Q0-23 22 0 0 23-22 0Z",
		[c[0], "#FFFFFF", "", ""],
		disc(look, 0, 9.5, c[1]) +
			disc(look, 0, 5, INK) +
			disc(look - 3, -3, 2, "white"),
		1,
	);
export const crosshair = (c: Tones) =>
	rod(oval(0, 0, 15), c, 1.6) +
	wheel(4, rod("M0-21V-9", c, 1.6)) +
	disc(0, 0, 2, c[1]);
export const cycle = (c: Tones) =>
	wheel(3, rod("M-14-9Q-6-19 5-16", c, 5) + flat("M5-24 16-10 0-8Z", c));

// These stand on 0,0 and are 40 high.
export const crystal = (c: Tones) =>
	flat("M-5 0-8-29 0-41 8-29 5 0Z", c) +
	fill("M-5 0-8-29 0-41-2-28-1 0Z", c[2]) +
	fill("M5 0 8-29 0-41 4-28 2.5 0Z", mixed(c[1], c[0], 0.4)) +
	line("M-5-27-4-16", c[3], 1.2);
/**
 * The base sits on y 0 and the tip at -41, so it can rise from a ground line. Shrunken copies
 * serve as thorns, teeth and gate points elsewhere, so a change of height reaches those too.
 */
export const spike = (c: Tones) =>
	flat("M-8 0Q-3-18 0-41 3-18 8 0Z", c) + fill("M-8 0Q-3-18 0-41L1 0Z", c[2]);
export const crag = (c: Tones) =>
	flat("M-13 0-10-19-5-23-1-40 7-31 9-16 13 0Z", c) +
	fill("M-13 0-10-19-5-23-1-40 1-20-4 0Z", c[2]) +
	line("M3-12 8-16M-9-9-4-11", c[0], 1);
/**
 * The leaning crystals go down first, and the upright one then covers the place where the three
 * bases cross.
 */
export const cluster = (c: Tones) =>
	at(-6, 0, crystal(c), 0.68, -32) +
	at(6, 0, crystal(c), 0.76, 28) +
	crystal(c);
/**
 * A leaf turns about its middle, so each position is chosen to bring its stalk end to the top of
 * the stem at 0,-24. The right one: 12 - 18 * 0.7 * cos 35 is about 1.7 across, and the height
 * comes to about -24.8.
 */
export const sprout =
	rod("M0 0Q3-12 0-24", LEAF, 2.6) +
	at(-11, -28, leaf(LEAF), 0.58, 205) +
	at(12, -32, leaf(LEAF), 0.7, -35);
export const tree =
	solid("M-6 0Q-2-8-3-22H3Q2-8 6 0Z", BARK, "", 1.5) +
	solid(
		"M-10-15C-23-15-22-31-12-31-11-45 11-45 12-31 22-31 23-15 10-15Z",
		LEAF,
		disc(-4, -34, 5, LEAF[2]) +
			disc(-13, -25, 3, LEAF[2]) +
			disc(7, -26, 2.4, LEAF[2]),
	);
export const pine =
	flat("M-2 0V-8H2V0Z", BARK) +
	solid("M0-42 9-28H5L13-17H8L16-6H-16L-8-17H-13L-5-28H-9Z", JADE);
export const mushroom = (c: Tones) =>
	solid("M-6 0-4-22H4L6 0Q0 2-6 0Z", SAND) +
	solid(
		"M-19-19C-18-44 18-44 19-19Q0-14-19-19Z",
		c,
		disc(-8, -28, 3.6, c[3]) + disc(4, -33, 2.6, c[3]) + disc(10, -23, 3, c[3]),
	);
/**
 * The lava begins at y -30, above the rim at -28, and relies on clipping to trim it to the mouth.
 * Drawn outside `solid` it would spill over the edge.
 */
export const volcano = solid(
	"M-27 0Q-12-12-8-28H8Q12-12 27 0Z",
	IRON,
	fill(
		"M-12-30H12L10-15Q7-11 6-20 3-22 2-9-1-5-2-18-5-23-7-16-11-13-12-30Z",
		FIRE[1],
	) + line("M-6-27H6", FIRE[2], 3),
);
/**
 * The foam is six discs along an arc of radius 14 about 8,-25, from -0.8 to 1.7 radians measured
 * from the top. Sizes rise from 2.9 at the ends to 4.1 in the middle. It is added after the body
 * so that it can overhang the crest unclipped.
 */
export const wave = (c: Tones) =>
	solid(
		"M-34 0C-18-6-16-40 6-40 20-40 27-28 21-21 19-28 8-29 6-20 4-10 14-2 28 0Z",
		c,
		line("M-20-2C-10-10-9-31 5-33M-8-1Q-3-8-2-18", c[2], 2),
	) +
	times(6, (i) =>
		disc(
			8 + 14 * Math.sin(i * 0.5 - 0.8),
			-25 - 14 * Math.cos(i * 0.5 - 0.8),
			4.4 - Math.abs(i - 2.5) * 0.6,
			c[3],
		),
	);

export const log =
	solid(
		"M-22-9H20V9H-22C-28 9-28-9-22-9Z",
		BARK,
		line("M-20-4H-6M0-1H12M-16 4H-2", BARK[0], 1),
	) +
	flat("M-6-9-3-15 2-14 1-9Z", BARK) +
	flat(oval(20, 0, 5.5, 9), [BARK[0], BARK[3], "", ""]) +
	line(oval(20, 0, 2.6, 5), BARK[1], 1);
export const stick =
	rod("M-26 2-8-1 6 1 24 0M-8-1 0-8", BARK, 3) +
	at(5, -12, leaf(LEAF), 0.3, -35);
/**
 * The thorns are placed before the wood, which hides their flat bases. The upper pair lean -10 and
 * 10 degrees, and the lower pair point down at 190 and 170.
 */
export const club =
	times(
		2,
		(i) =>
			at(26 + i * 8, -6, spike(STONE), 0.2, i * 20 - 10) +
			at(26 + i * 8, 6, spike(STONE), 0.2, 190 - i * 20),
	) +
	solid(
		"M-4-2.5 32-8C44-9 44 9 32 8L-4 2.5Z",
		CLAY,
		disc(29, -3, 1.8, CLAY[0]) +
			disc(35, 2, 1.3, CLAY[0]) +
			line("M2-3V3M5-3V3M8-3V3", CLAY[3], 1.4),
	);
export const seed = (c: Tones) =>
	solid(
		"M0-18C16-6 15 16 0 16S-16-6 0-18Z",
		c,
		line("M-3-8Q-8 0-6 8", c[2], 2.4),
	);
export const burr =
	flat(starred(11, 21, 12), LEAF) +
	solid(oval(0, 0, 12.5), BARK, line("M-7-2Q-6-7-1-7", BARK[2], 2.4));
export const melon = solid(
	oval(0, 0, 20, 17),
	LEAF,
	both(line("M4-17Q9 0 4 17M11-15Q20 0 11 15", LEAF[0], 2.8)) +
		shine("M-14-5Q-12-11-6-12"),
);
/**
 * Three arcs of radius 21, 18.5 and 16.5 leave bands of rind between them. The seeds follow the
 * curve: the middle one sits lowest at y 3, the outer ones at -2.2, tilted 44 degrees either way.
 */
export const melonSlice =
	flat("M-21-7A21 21 0 0 0 21-7Z", LEAF) +
	fill("M-18.5-7A18.5 18.5 0 0 0 18.5-7Z", LEAF[3]) +
	fill("M-16.5-7A16.5 16.5 0 0 0 16.5-7Z", RAGE[1]) +
	times(5, (i) =>
		drop(i * 5.5 - 11, 3 - Math.abs(i - 2) * 2.6, 1.2, INK, (2 - i) * 22),
	);
export const iceCube = solid(
	box(-17, -17, 34, 34, 4),
	ICE,
	fill("M-17 4 4-17H12L-17 12Z", ICE[2]) + shine("M-12-4V-12H-4"),
	3,
);
export const snowball = solid(
	oval(0, 0, 18),
	SNOW,
	line("M-9 5q3 3 6 1M3-7q4 0 6 3M4 8l3-1", ICE[1], 1.6),
	3.5,
);
/**
 * The inner `at` pushes a thorn 15 out from the centre, and the outer one then turns it about 0,8.
 * The seven run from -78 to 78 degrees in steps of 26, and the dome drawn afterwards covers their
 * roots.
 */
export const shell =
	times(7, (i) => at(0, 8, at(0, -15, spike(SNOW), 0.38), 1, i * 26 - 78)) +
	solid(
		"M-21 10C-21-18 21-18 21 10Z",
		JADE,
		line(
			"M-6-5H6L10 3 5 10H-5L-10 3ZM-6-5-9-11M6-5 9-11M10 3H20M-10 3H-20",
			JADE[0],
			1.3,
		),
	) +
	flat(box(-23, 9, 46, 4, 2), SAND);
export const urchin =
	wheel(14, at(0, -7, spike(VOID), 0.38)) +
	solid(oval(0, 0, 11), VOID, shine("M-6-2Q-5-6-1-7"));
/**
 * The blade points right with its tip at 27, and 0,0 falls on the blade just past the guard. To
 * swing it by the hilt, wrap it in another `at` that shifts it right by about 26 and turn the
 * outer one, or it will spin about that point.
 */
export const sword =
	flat("M-10-3.5H18L27 0 18 3.5H-10Z", STEEL) +
	fill("M-10-3.5H18L27 0H-10Z", "white") +
	rod("M-21 0H-12", RAGE, 3) +
	rod("M-11-7V7M-23 0h.1", GOLD, 3);
export const dagger =
	flat("M-4-5Q12-6 23-2 12 7-4 5Z", STEEL) +
	fill("M-4 1Q12 2 23-2 12 7-4 5Z", "white") +
	rod("M-18 0H-6", VOID, 5) +
	rod("M-4-9Q-7 0-4 9M-20 0h.1", GOLD, 3);
/** Held at 0,0. */
export const hammer = (c: Tones) =>
	rod("M-2 0H30", BARK, 3.4) +
	solid(box(24, -13, 15, 26, 2.5), c, line("M24-8H39M24 8H39", c[2], 1.6));
export const pickaxe =
	rod("M-2 0H33", BARK, 3.2) +
	solid("M24-21Q47 0 24 21 35 0 24-21Z", STEEL, "", 1.2);
/**
 * The striking face is at y -12, so anything laid on the anvil belongs just above that; the foot
 * ends at 14.
 */
export const anvil = solid(
	"M-26-12H20V-4Q8-3 8 4L15 10V14H-13V10L-6 4Q-6-1-12-2-22-4-26-12Z",
	IRON,
	line("M-21-10H18", IRON[3], 2),
);
export const ironBall =
	rod(oval(0, -20, 3.5), STEEL, 1.6) +
	solid(
		oval(0, 0, 18),
		IRON,
		line("M-12-3Q-10-11-3-12", IRON[3], 3) +
			disc(6, 6, 1.5, IRON[0]) +
			disc(10, 0, 1, IRON[0]),
		3.5,
	);
/**
 * Links lie 6 apart, going down from 0, alternating between open rings and bars seen edge on. A
 * length of 66 gives 11 links, the last ring ending at 63.8, which meets the eye of an `ironBall`
 * hung at 86. Lengths are rounded to whole links, and below 3 nothing is drawn.
 */
export const chain = (length: number) =>
	times(Math.round(length / 6), (i) =>
		i % 2
			? rod(`M0 ${i * 6 - 3}v6`, STEEL, 1.2)
			: rod(oval(0, i * 6, 2.4, 3.8), STEEL, 1.1),
	);
export const sawBlade =
	wheel(12, flat("M-5-14 4-22 5-13Z", STEEL)) +
	solid(
		oval(0, 0, 15.5),
		STEEL,
		wheel(3, line("M-5-10Q2-13 8-8", "white", 1.8)),
	) +
	flat(oval(0, 0, 4), RAGE);
/**
 * Only the five studs turn. Turning the whole tyre would carry the shadow of `solid` round with
 * it, and the light would seem to circle.
 */
const tyre = (c: Tones, turn: number) =>
	solid(oval(0, 0, 10), c) +
	at(0, 0, wheel(5, disc(0, -6.5, 1, c[3])), 1, turn) +
	disc(0, 0, 3, c[0]);
/**
 * The wheels differ in size but share one ground line: 11 + 0.9 * 10 and 7 + 1.3 * 10 both come to
 * 20. Keep that sum when changing a scale. Both take the same `turn`, in degrees.
 */
export const roller = (turn: number) =>
	rod("M5-6V-19", IRON, 3) +
	rod("M-22-5V-21M-8-5V-21", IRON, 1.4) +
	flat(box(-26, -24, 22, 4), RAGE) +
	solid(
		"M-26 8V-7H10L15-1V8Z",
		GOLD,
		line("M-3-3V3M1-3V3M5-3V3", GOLD[0], 1.2),
	) +
	at(-17, 11, tyre(IRON, turn), 0.9) +
	at(15, 7, tyre(STEEL, turn), 1.3) +
	rod("M4 2 15 7", GOLD, 2.6);
/** Its face is at y 0. */
export const press =
	solid(box(-6, -70, 12, 62), STEEL, line("M-2-70V-10", "white", 2)) +
	solid(box(-11, -17, 22, 8), IRON) +
	solid(
		box(-27, -10, 54, 10),
		GOLD,
		times(7, (i) => fill(`M${i * 10 - 34} 0l7-10h5l-7 10Z`, INK)),
	);
/**
 * The outer talons hang 2 lower and turn 7 degrees away from the middle one, so they spread. The
 * wrist is drawn last to cover where they join.
 */
export const claw =
	times(3, (i) =>
		at(
			i * 10 - 10,
			Math.abs(i - 1) * 2,
			flat("M-4.5-6Q-7 16 10 26 2 12 4.5-6Z", STEEL) +
				line("M-2-4Q-4 6-1 14", "white", 1.2),
			1,
			(1 - i) * 7,
		),
	) +
	solid(
		"M-16-3V-11L-9-16V-27H9V-16L16-11V-3Z",
		IRON,
		times(3, (i) => disc(i * 10 - 10, -7, 1.8, IRON[3])),
	);
/**
 * The liquid is wider than the flask and gets cut to its shape, so only its wavy top at about y 2
 * has to be drawn with care. The tones passed in colour the liquid, not the glass.
 */
export const flask = (c: Tones) =>
	solid(
		"M-5-18H5V-7L17 13Q19 19 12 19H-12Q-19 19-17 13L-5-7Z",
		SNOW,
		fill("M-20 3Q-8-2 0 2T20 2V22H-20Z", c[1]) +
			disc(-4, 11, 2.6, c[2]) +
			disc(5, 8, 1.8, c[2]),
	) + flat(box(-6, -22, 12, 5), BARK);
/**
 * The distance from the middle bar sets the arch: the tops stand at -12, -15, -18, -15 and -12.
 * The gold points start 1 lower, so they overlap the bars and leave no gap.
 */
export const gate =
	times(
		5,
		(i) =>
			rod(`M${i * 7 - 14} 22V${Math.abs(i - 2) * 3 - 18}`, STEEL, 1.6) +
			at(i * 7 - 14, Math.abs(i - 2) * 3 - 17, spike(GOLD), 0.2),
	) +
	rod("M-18-5H18M-18 15H18", STEEL, 1.8) +
	both(
		solid(
			box(18, -14, 7, 37),
			STONE,
			line("M18-4H25M18 5H25M18 14H25", STONE[0], 0.7),
			1.2,
		) + flat(oval(21.5, -17, 3), GOLD),
	);
export const padlock =
	rod("M-9-2V-10C-9-22 9-22 9-10V-2", STEEL, 4) +
	solid(
		box(-15, -4, 30, 23, 4),
		GOLD,
		disc(0, 5, 3.4, INK) + line("M0 6V12", INK, 2.6),
	);
/**
 * `inner` sits between the dark pane and the gold frame, so the bars pass in front of the flame.
 * It is not clipped, so the caller must keep it small enough and place it in the lantern's
 * coordinates. The pane is 80 percent opaque.
 */
export const lantern = (inner: string) =>
	rod(oval(0, -24, 3.5), GOLD, 1.2) +
	fill("M-13-12H13L9 15H-9Z", `${VOID[0]}CC`) +
	inner +
	rod("M-13-12-9 15M13-12 9 15", GOLD, 1.4) +
	solid("M-16-11-5-21H5L16-11Z", GOLD) +
	solid(box(-12, 14, 24, 5), GOLD, "", 1.2);
export const crown =
	solid(
		"M-17 13-21-11-9-1 0-17 9-1 21-11 17 13Z",
		GOLD,
		line("M-18 8H18", GOLD[3], 1.6) + disc(0, 1, 3, PINK[1]),
	) +
	both(flat(oval(21, -12, 2.2), PINK)) +
	flat(oval(0, -18, 2.4), PINK);
export const briefcase =
	rod("M-7-11V-17H7V-11", GOLD, 2) +
	solid(
		box(-20, -12, 40, 28, 4),
		PINK,
		line("M-20-2Q0 6 20-2", PINK[0], 1.4) + shine("M-15-8H-8"),
	) +
	flat(box(-3, -1, 6, 7), GOLD);
/**
 * The mark goes over the sheet but under the pin, and is not clipped to the paper.
 */
export const paper = (mark: string) =>
	flat(box(-13, -16, 26, 32), [STONE[0], SAND[3], "", ""]) +
	mark +
	flat(oval(0, -15, 2.6), RAGE);
export const pyramid =
	solid(
		"M0-21 23 17H-23Z",
		GOLD,
		line("M-19 11H19M-6 11V17M8 11V17", GOLD[0], 0.8),
	) + at(0, 2, eye(JADE), 0.48);
export const bomb =
	rod("M7-14Q12-24 19-19", SAND, 1.6) +
	at(7, -12, flat(box(-4, -4, 8, 7), STEEL), 1, 30) +
	solid(oval(0, 3, 16), IRON, line("M-11 1Q-9-7-3-8", IRON[3], 2.8), 3);
export const cracker =
	rod("M0-15Q0-23 6-23", SAND, 1.2) +
	solid(
		box(-6, -15, 12, 32, 2),
		RAGE,
		line("M-6-10H6M-6 12H6", GOLD[1], 2.4) +
			at(0, 1, fill(starred(5, 4.4, 2), GOLD[2])),
	);
export const torch =
	solid("M-4-8H4L2 22H-2Z", BARK, "", 1.2) + solid("M-9-15H9L5-5H-5Z", GOLD);
export const match =
	rod("M0-10V24", SAND, 3) + solid(oval(0, -13, 4.4, 6), RAGE);
export const candle =
	line("M0-8V-13", INK, 1.2) +
	solid(
		box(-7, -8, 14, 26, 2),
		SAND,
		fill("M-8-9H8V0Q5 3 4-3 1-5 0 3-3 6-4-2H-8Z", "white"),
	) +
	solid("M-16 16H16Q13 22 0 22T-16 16Z", GOLD, "", 1.2);
export const potato =
	solid(
		"M-20 2C-21-11-8-13 2-14 23-16 26 10 8 13-4 15-19 16-20 2Z",
		CLAY,
		line("M-14 5h1M14-5h1M10 8h1M-9-8h1", CLAY[0], 1.6),
	) +
	line("M-8-4-4-2-8 0M8-5 4-3 8-1", INK, 1.5) +
	fill(oval(0, 5, 3, 3.4), RAGE[0]);
/**
 * `level` runs from 0 to 1 and is not limited here: 0 puts the top of the column at y 8, 0.5 at
 * -5.5 and 1 at -19, the end of the tube. The column starts at 12, inside the bulb, so the two
 * stay joined even at 0.
 */
export const thermometer = (level: number) =>
	rod("M0-19V10", SNOW, 7) +
	flat(oval(0, 14, 7.5), SNOW) +
	disc(0, 14, 5.5, RAGE[1]) +
	line(`M0 12V${8 - 27 * level}`, RAGE[1], 3.6) +
	line("M6-15h3M6-8h3M6-1h3", "white", 1.3) +
	disc(-2, 12, 1.5, "white");
/** Its mouth is at 20, 4. */
export const dragon = (c: Tones, gape: number) =>
	flat("M-8-10Q-14-22-25-23-17-16-16-6Z", SAND) +
	flat("M-14-6-26-5-19 1-26 7-17 9-21 16-8 12Z", [c[0], c[2], "", ""]) +
	at(
		-8,
		5,
		flat("M14 0 16-4 18 0 21-4 23 0Z", SNOW) +
			solid("M-6-2 25 0Q24 6 14 7L-2 9Z", c),
		1,
		gape * 26,
	) +
	flat("M8 3 10 8 12 3 16 8 18 3Z", SNOW) +
	solid("M-17 6C-20-14-4-17 4-9L15-7Q22-11 23-3L22 4H0Q-8 12-17 6Z", c) +
	fill("M-8-8 2-5Q-5 1-8-8Z", GOLD[3]) +
	line("M-3.5-6V-3.5M18-4h.5", INK, 1.5);
export const lance =
	rod("M-34 0H8", GOLD, 2) +
	flat("M4 0 11-7 36 0 11 7Z", FIRE) +
	fill("M8 0 12-3.5 29 0 12 3.5Z", FIRE[3]) +
	rod("M4-6V6", RAGE, 2);
/**
 * The remainder of i by 4 is 0 for the first and last tooth, which makes those two the larger
 * fangs. Teeth are spikes turned to hang down, with their bases tucked under the gum.
 */
const jaw = (c: Tones) =>
	times(5, (i) => at(i * 8 - 16, -2, spike(SNOW), i % 4 ? 0.26 : 0.36, 180)) +
	solid(
		"M-23 0C-22-19 22-19 23 0Q0-5-23 0Z",
		c,
		line("M-13-8Q-7-12 0-12", c[2], 2),
	);
/**
 * The lower jaw is the upper one turned upside down and slightly smaller, drawn first so that the
 * upper fangs close over it. The gum lines are 10 + 2 * `gape` apart, so a `gape` of 0 still
 * leaves room for the teeth.
 */
export const jaws = (c: Tones, gape: number) =>
	at(0, gape + 5, jaw(c), 0.92, 180) + at(0, -gape - 5, jaw(c));
/**
 * Squeezing flattens only the bulb's height, from 9 at 0 to 4 at 1; the horn keeps its shape.
 */
export const klaxon = (squeeze: number) =>
	solid("M-10-2Q10-2 20-15V15Q10 2-10 2Z", GOLD, shine("M2-2Q11-4 16-8", 1.4)) +
	flat(oval(20, 0, 4, 15), GOLD) +
	fill(oval(20.5, 0, 2.2, 11), GOLD[0]) +
	solid(oval(-17, 0, 9.5, 9 - 5 * squeeze), RAGE, shine("M-22-2Q-20-5-16-5"));
export const plaster =
	solid(
		box(-22, -7.5, 44, 15, 7),
		SAND,
		fill(box(-7, -7.5, 14, 15), SAND[3]) +
			both(line("M12-3h.1M12 3h.1M16 0h.1", SAND[0], 1.4)),
	) + at(0, 0, heart(RAGE), 0.24);
export const fist = (c: Tones) =>
	solid(box(-23, -9, 14, 19), c) +
	solid(
		"M-12-12Q0-17 13-14 21-13 20-7 23-3 20 0 23 4 20 7 21 14 12 14H-4Q-14 12-12-12Z",
		c,
		line("M10-7H20M10 0H20M10 7H20M-4-3Q6-6 6 2 4 7-3 6", c[0], 1.2) +
			line("M-6-10Q2-12 12-11", c[2], 2),
	);
export const ram =
	solid(
		"M-14-12Q6-20 14-4L21 9Q20 17 11 16L-14 10Q-22 0-14-12Z",
		SAND,
		disc(19, 10, 3, BARK[0]),
	) +
	line("M5-4 12-1", INK, 1.5) +
	disc(8, 0.5, 1.7, INK) +
	rod("M5-13C-4-26-25-18-22-2-19 11-3 10-3 1-3-6-12-7-13-1", CLAY, 6.5) +
	line("M-4-21-5-14M-15-19-12-13M-24-9-18-7M-21 6-16 2", CLAY[0], 1);
/**
 * The legs swing opposite ways: at `stride` 1 the feet are 6 further out on either side, at 0
 * straight down, at -1 drawn in. The body follows and covers the hips.
 */
export const boar = (stride: number) =>
	rod(`M-14 8l${-6 * stride} 10M6 8l${6 * stride} 10`, BARK, 4) +
	flat("M-20-6-19-17-12-13-8-22-2-15 4-21 8-11Z", RAGE) +
	solid("M-24 0C-24-18 6-19 15-6L24-1V9L8 12C-10 16-24 13-24 0Z", BARK) +
	flat(oval(24, 4, 2.4, 5), PINK) +
	flat("M3-9 2-17 9-11Z", BARK) +
	flat("M11 9Q21 9 20-5 17 4 11 4Z", SNOW) +
	fill("M7-6 14-3Q8 1 7-6Z", GOLD[3]);
/** Seen from the front, as one would rather not. */
export const boarHead =
	flat("M-16-10-17-25-8-18 0-31 8-18 17-25 16-10Z", RAGE) +
	both(flat("M13-13 27-20 20-2Z", STONE)) +
	solid(
		"M0-18C17-18 22-6 18 5L12 18Q0 25-12 18L-18 5C-22-6-17-18 0-18Z",
		STONE,
	) +
	both(
		fill("M4-3 15-9 13 0Q8 2 4-3Z", GOLD[3]) +
			disc(9.4, -2.6, 1.7, INK) +
			line("M3-6 16-12", INK, 2.4) +
			flat("M8 16C17 17 21 9 20-1 27 11 20 25 7 22Z", SNOW),
	) +
	solid(oval(0, 11, 9.5, 7), PINK) +
	both(disc(3.6, 11, 1.8, PINK[0]));
/**
 * The red bands repeat the ring's radius of 15 and its body width of 10, so the outline stays
 * visible along their edges.
 */
export const lifebuoy =
	rod(oval(0, 0, 15), SNOW, 10) +
	wheel(4, line("M8.6-12.3A15 15 0 0 1 14.1-5.1", RAGE[1], 10));
export const paw = (c: Tones) =>
	flat("M0-1C9-1 18 17 7 17Q0 14-7 17C-18 17-9-1 0-1Z", c) +
	both(flat(oval(6, -11, 4, 6), c) + flat(oval(16, -2, 3.6, 5), c)) +
	line("M-6 9Q-4 4 0 3", c[2], 2.4);
/**
 * `sheen` moves the streaks by 34, the height of the glass, and they are clipped to it. At -1 and
 * 1 they lie wholly outside, so a sweep between the two crosses the mirror and leaves no trace at
 * either end. A depth of 0 keeps the glass free of a shadow.
 */
export const mirror = (frame: Tones, glass: Tones, sheen = 0) =>
	solid("M-16 22V-12L-8-22H8L16-12V22Z", frame) +
	solid(
		"M-11 17V-10L-6-17H6L11-10V17Z",
		glass,
		at(
			0,
			sheen * 34,
			line("M-14 6 14-14", "white", 5) + line("M-14 14 14-6", "white", 1.6),
		),
		0,
	);
export const moon = solid(
	"M4-19A19 19 0 1 0 19 7 15 15 0 0 1 4-19Z",
	GOLD,
	line("M-14 1q3 3 6 0M-7 10q3 2 5 0", GOLD[0], 1.2),
);
/**
 * The ring is drawn whole, the globe hides its far side, and the lower half of the ring is then
 * drawn again to pass in front.
 */
export const planet = (c: Tones) =>
	rod(oval(0, 0, 24, 6), GOLD, 1.8) +
	solid(oval(0, 0, 14), c, line("M-14-6Q0-1 14-6", c[2], 2.6)) +
	rod("M-24 0A24 6 0 0 0 24 0", GOLD, 1.8);
export const pistol =
	solid(oval(-6, -12, 10, 6), WATER, shine("M-12-14H-4")) +
	solid("M-17 2H-7L-10 18H-20Z", FIRE) +
	rod("M-6 9Q1 9 1 3", GOLD, 1.4) +
	solid(box(-21, -7, 38, 11, 4), ACID) +
	flat(box(16, -5, 7, 7), FIRE);
/**
 * `level` puts the surface at 19 - 30 * level: the bottom at 0, 4 at one half and -11 at 1, a
 * little below the rim at -15. The straw comes first and shows faintly through the glass, which is
 * 92 percent opaque.
 */
export const glass = (level: number) =>
	rod("M2 14 7-22-2-27", RAGE, 2.2) +
	faded(
		0.92,
		solid(
			"M-14-15H14L10 19H-10Z",
			SNOW,
			fill(`M-15 ${19 - 30 * level}q7-4 15 0t15 0V20H-15Z`, WATER[1]) +
				shine("M-9-10-7 13"),
		),
	);
export const bell =
	flat(oval(0, 15, 4), BARK) +
	rod(oval(0, -19, 2.6), GOLD, 1.4) +
	solid(
		"M-19 13Q-12 7-12-3C-12-22 12-22 12-3Q12 7 19 13Z",
		GOLD,
		line("M-16 9H16", GOLD[0], 1) + shine("M-7-1Q-8-10-3-12"),
	);
/**
 * Eyes, whiskers and ears are given for the right side only. The mouth line starts at x 0, so its
 * reflection completes the curve.
 */
export const cat = (c: Tones) =>
	solid("M-18 2-17-19-6-11H6L17-19 18 2C18 21-18 21-18 2Z", c) +
	both(
		fill(oval(7, 0, 3.8, 4.6), "white") +
			fill(oval(7, 0, 1.5, 3.6), INK) +
			line("M13 7H23M13 10 22 13M0 8Q2 12 5 9", c[0], 1) +
			fill("M14-14 9-10 14-7Z", PINK[2]),
	);
export const hourglass =
	solid(
		"M-12-18H12Q12-5 2 0 12 5 12 18H-12Q-12 5-2 0-12-5-12-18Z",
		SNOW,
		fill("M-12-10H12L0 1ZM-13 18 0 9 13 18Z", VOID[1]) +
			line("M0 0V12", VOID[1], 1),
	) + rod("M-15-19H15M-15 19H15", BARK, 3);
/**
 * It grows up from 0,0 rather than lying around it, so that turning it swings the tip while the
 * base stays put.
 */
const petal =
	flat("M0 0C-11-8-8-21 0-28 8-21 11-8 0 0Z", PINK) +
	fill("M0-2C-6-8-5-17 0-23 5-17 6-8 0-2Z", PINK[2]);
/**
 * Angles of 72 and 36 with their reflections, plus one upright, make five petals 36 degrees apart
 * from one base at 0,11. The upright one comes last and overlaps its neighbours.
 */
export const lotus =
	fill(oval(0, 13, 24, 4.5), LEAF[1]) +
	both(at(0, 11, petal, 0.85, 72) + at(0, 11, petal, 0.95, 36)) +
	at(0, 11, petal);

/** A creature, for the moves that are about oneself. */
export const pet = (
	mood: "wide" | "calm" | "cross" | "sad",
	body = "#14121C",
	eyes = "white",
) =>
	fill(
		"M-18 12C-22-8-12-17 0-17S22-8 18 12Q17 18 0 18T-18 12ZM-15-9-14-23-4-15ZM4-15 14-23 15-9Z",
		body,
	) +
	both(
		{
			wide: disc(7, -1, 5.5, eyes) + disc(6.5, -1, 1.8, body),
			calm: line("M3.5-1Q7.5 4 11.5-1", eyes, 1.8),
			cross: fill("M2 0 13-6C14 6 3 7 2 0Z", eyes) + disc(7, 0.5, 1.6, body),
			sad:
				fill("M2.5-5 13 0C12 7 1 7 2.5-5Z", eyes) + disc(6.5, 1.5, 1.8, body),
		}[mood],
	);
