/** Rira, who hosts the monthly events. */
import { BODY, EYE, SHADE } from "../draw";
import { type Drawing, disc, fill, group, line, sparkle } from "./marks";

export const riraColors = {
	gold: "#FFD166",
	rose: "#FF8FB5",
	boa: "#FFE3EE",
	boaShade: "#F9B4CF",
};
const { gold, rose, boa, boaShade } = riraColors;

const ear = [
	fill(BODY, "M10-28C14-56 38-74 60-76C68-52 62-22 42-6Z"),
	fill(SHADE, "M27-29C31-46 42-58 53-63C56-48 52-31 42-20Z"),
];
const openEye = [
	disc(EYE, 20, 2, 13, 14),
	disc(BODY, 21, 5, 6.5, 8),
	disc(EYE, 18.5, 3.5, 2.2),
	fill("#B79CFF", "M6.500 0C6-17 33-18 33.500-2Q20-5 6.500 0Z"),
	line(EYE, 1.8, "M33-2Q37-2 39-6M31-7Q35-8 36-12"),
];

/** Around the origin: 130 wide with the ears, from -76 to 38. */
export const riraHead: Drawing = [
	group("rotate(4)", ...ear),
	group("scale(-1 1) rotate(14)", ...ear),
	fill(
		BODY,
		"M0-37C26-37 44-22 47 0L56 12 47 14 51 23 40 23C32 34 16 38 0 38S-32 34-40 23L-51 23-47 14-56 12-47 0C-44-22-26-37 0-37Z",
	),
	...openEye,
	// The other eye winks.
	line(EYE, 3.6, "M-31 4Q-20-7-9 4"),
	line(EYE, 1.8, "M-31 3L-38 0M-28-1L-33-6"),
	disc(rose, -31, 17, 6.5, 3.8, 0.8),
	disc(rose, 33, 20, 6, 3.5, 0.8),
	fill(rose, "M-9 18Q0 22 9 17Q8 29 0 29T-9 18Z"),
	fill(gold, "M-17-31L-21-50-9-42-1-58 7-42 19-50 16-31Q0-37-17-31Z"),
	disc("#EF567A", -0.5, -42, 3.2, 4),
	line(gold, 2.6, "M56-24a6.500 6.500 0 1 1-5 3"),
];

const tufts = (colour: string, dy: number, size: number) =>
	[-36, -22, -7, 8, 23, 36].map((x) =>
		disc(colour, x, 47 - (x * x) / 130 + dy, size),
	);

/** The feathers around her neck, in the head's coordinates. */
export const riraBoa: Drawing = [
	...tufts(boaShade, 3, 11),
	...tufts(boa, 0, 9),
];

/** Her face on a medal, in a square of 100. */
export const simpleRira: Drawing = [
	disc(BODY, 50, 60, 38, 38, 0.12),
	disc(gold, 50, 57, 38),
	disc(rose, 50, 57, 33.5),
	group("translate(50 53) rotate(-6) scale(.62)", ...riraHead, ...riraBoa),
	sparkle(EYE, 8, 76, 7),
	sparkle(gold, 94, 34, 5),
];
