/*
 * Holds the drawings of the monthly event as vector marks: Rira with the present, the stopwatch,
 * the two lane banners and the lock. Each drawing is a constant list of marks that a small
 * component hands to the canvas with its size. Where a view box is given, the coordinates belong
 * to it and not to the size on screen.
 */
import { BODY, EYE, SHADE } from "#/art/draw";
import {
	type Drawing,
	disc,
	fill,
	group,
	line,
	sparkle,
} from "#/art/things/marks";
import { riraBoa, riraColors, riraHead } from "#/art/things/rira";
import { Canvas } from "#/ui/pictures/Canvas";
import { zoltSecondaryColor } from "#/ui/theme";

/**
 * Shared by the free banner and the rewards below it, so that a lane keeps one colour.
 */
export const freeLaneColor = "#3DD6B1";

const { gold, rose, boa, boaShade } = riraColors;

/**
 * Each entry is x, y and size, from the top of the hanging boa to its tip. It is used twice: the
 * first disc gives a shade of size 11 at 105, 146 and a lighter one of size 9 at 104, 144.
 */
const boaEnd = [
	[104, 144, 10],
	[99, 158, 9.5],
	[101, 172, 9],
	[96, 185, 8],
] as const;

/**
 * The order of the marks matters, as later ones lie over earlier ones. The boa's shade discs all
 * come before its light ones, so no shadow falls on a neighbouring tuft, and the head comes after
 * the body.
 */
const rira: Drawing = [
	disc(EYE, 146, 128, 92, 92, 0.14),
	disc(EYE, 146, 128, 68, 68, 0.12),
	fill(
		BODY,
		"M118 196C84 204 58 186 60 156C61 140 70 128 82 122C78 142 84 166 120 170Z",
	),
	fill(
		SHADE,
		"M61 149C63 137 71 127 82 122Q79 134 81 146L74 142 70 151 66 145Z",
	),
	fill(
		BODY,
		"M122 120H170C184 146 190 176 188 200H104C102 176 108 146 122 120Z",
	),
	disc(SHADE, 146, 188, 22, 32),
	// She holds up the day's present.
	line(BODY, 15, "M172 156Q204 172 216 154"),
	disc(BODY, 218, 151, 14, 7),
	group(
		"translate(220 146) rotate(8)",
		fill("#E4595F", "M-14-22H14V-2Q14 0 12 0H-12Q-14 0-14-2Z"),
		fill("#F58083", "M-17-29H17V-20H-17Z"),
		fill(
			gold,
			"M-3.500-29H3.500V0H-3.500ZM0-29C-6-44-20-34-8-29ZM0-29C6-44 20-34 8-29Z",
		),
	),
	...boaEnd.map(([x, y, size]) => disc(boaShade, x + 1, y + 2, size + 1)),
	...boaEnd.map(([x, y, size]) => disc(boa, x, y, size - 1)),
	group("translate(143 88) rotate(-7)", ...riraHead, ...riraBoa),
	sparkle(EYE, 72, 96, 8),
	sparkle(gold, 222, 184, 7),
	sparkle(EYE, 252, 150, 6),
	sparkle(rose, 246, 176, 4),
];

export const SvgRira = () => (
	<Canvas drawing={rira} width={300} height={200} viewBox="0 0 300 200" />
);

/**
 * Drawn on a field of about 100 by 100 and shown at 30, so the strokes are thick enough to survive
 * the shrinking.
 */
const stopwatch: Drawing = [
	line(gold, 12, "M40 8H60M50 8V20M78 24L84 18"),
	disc(gold, 50, 57, 41),
	disc(EYE, 50, 57, 31),
	line(SHADE, 8, "M50 38V58L63 66"),
];

export const SvgTimeIcon = () => (
	<Canvas drawing={stopwatch} width={30} height={30} />
);

/**
 * The fold comes first and shows at both ends behind the face. The emblem comes last and has to
 * fit around x = 50, between the sparkles at 27 and 73.
 */
function Banner(props: { face: string; fold: string; emblem: Drawing }) {
	const drawing = [
		fill(props.fold, "M0 12H100L93 25 100 38H76V30H24V38H0L7 25Z"),
		fill(
			props.face,
			"M17 2H83Q87 2 87 6V28Q87 32 83 32H17Q13 32 13 28V6Q13 2 17 2Z",
		),
		sparkle(EYE, 27, 17, 4.5),
		sparkle(EYE, 73, 17, 4.5),
		...props.emblem,
	];
	return (
		<Canvas drawing={drawing} width={100} height={40} viewBox="0 0 100 40" />
	);
}

// Emblems instead of words, so that the banners need no translation.
const present = [
	fill(
		EYE,
		"M40 12H49V17H40ZM51 12H60V17H51ZM41.500 18.500H49V28H41.500ZM51 18.500H58.500V28H51Z",
	),
	line(EYE, 1.8, "M50 11C46 3 40 9 47 11H53C60 9 54 3 50 11"),
];
/**
 * The facets are lines in the banner's own colour, so they look cut out of the stone. A new face
 * colour has to be changed here too.
 */
const gem = [
	fill(EYE, "M43 8H57L63 15 50 28 37 15Z"),
	line(zoltSecondaryColor, 1.1, "M37 15H63M47 8L45 15 50 28 55 15 53 8"),
];

export const SvgFreeBanner = () => (
	<Banner face={freeLaneColor} fold="#22A989" emblem={present} />
);

export const SvgZoltBanner = () => (
	<Banner face={zoltSecondaryColor} fold="#A63DB5" emblem={gem} />
);

/**
 * The shackle's ends run down to 46, below the body's upper edge at 42, so that no gap shows
 * between them.
 */
const lock: Drawing = [
	line(EYE, 12, "M31 46V31a19 19 0 0 1 38 0V46"),
	fill(
		EYE,
		"M24 42H76Q86 42 86 52V84Q86 94 76 94H24Q14 94 14 84V52Q14 42 24 42Z",
	),
	line("#525151", 12, "M50 61V75"),
];

/**
 * At 16 it fits inside the 26 wide mark of a locked reward.
 */
export const SvgSimpleLock = () => (
	<Canvas drawing={lock} width={16} height={16} />
);
