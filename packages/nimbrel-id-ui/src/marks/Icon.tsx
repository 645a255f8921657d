/*
 * Draws a named icon as a single SVG path, coloured by a token and scaled from a grid of 24 units.
 * The names come from two tables that need different paint: lines that are stroked, and outlines
 * that are filled. `isStroke` tells them apart at run time, and `IconName` joins them for the type
 * checker.
 */
import Svg, { Path } from "react-native-svg";
import { type ColorToken, colors } from "../tokens";

/**
 * Must agree with the `viewBox` in `Icon`, which spells out the same 24.
 */
const GRID = 24;

/**
 * Bare lines, drawn with `fill` off. A name may stand in one table only: `isStroke` looks here, so
 * a twin in `glyphs` would never be drawn.
 */
const strokes = {
	close: "M18 6 6 18M6 6 18 18",
	check: "M20 6 9 17 4 12",
	"arrow-back": "M12 19 5 12 12 5M19 12H5",
	"arrow-forward": "M5 12H19M12 5 19 12 12 19",
	add: "M5 12H19M12 5V19",
	"chevron-right": "M9 18 15 12 9 6",
};

/** Outlines of the Material Design Icons (Apache License 2.0). */
const glyphs = {
	"question-mark":
		"M10,19H13V22H10V19M12,2C17.35,2.22 19.68,7.62 16.5,11.67C15.67,12.67 14.33,13.33 13.67,14.17C13,15 13,16 13,17H10C10,15.33 10,13.92 10.67,12.92C11.33,11.92 12.67,11.33 13.5,10.67C15.92,8.43 15.32,5.26 12,5A3,3 0 0,0 9,8H6A6,6 0 0,1 12,2Z",
	cancel:
		"M12,2C17.53,2 22,6.47 22,12C22,17.53 17.53,22 12,22C6.47,22 2,17.53 2,12C2,6.47 6.47,2 12,2M15.59,7L12,10.59L8.41,7L7,8.41L10.59,12L7,15.59L8.41,17L12,13.41L15.59,17L17,15.59L13.41,12L17,8.41L15.59,7Z",
	"check-circle":
		"M12 2C6.5 2 2 6.5 2 12S6.5 22 12 22 22 17.5 22 12 17.5 2 12 2M10 17L5 12L6.41 10.59L10 14.17L17.59 6.58L19 8L10 17Z",
	error:
		"M13,13H11V7H13M13,17H11V15H13M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z",
	badge:
		"M17,3H14V6H10V3H7A2,2 0 0,0 5,5V21A2,2 0 0,0 7,23H17A2,2 0 0,0 19,21V5A2,2 0 0,0 17,3M12,8A2,2 0 0,1 14,10A2,2 0 0,1 12,12A2,2 0 0,1 10,10A2,2 0 0,1 12,8M16,16H8V15C8,13.67 10.67,13 12,13C13.33,13 16,13.67 16,15V16M13,5H11V1H13V5M16,19H8V18H16V19M12,21H8V20H12V21Z",
	block:
		"M12 2C17.5 2 22 6.5 22 12S17.5 22 12 22 2 17.5 2 12 6.5 2 12 2M12 4C10.1 4 8.4 4.6 7.1 5.7L18.3 16.9C19.3 15.5 20 13.8 20 12C20 7.6 16.4 4 12 4M16.9 18.3L5.7 7.1C4.6 8.4 4 10.1 4 12C4 16.4 7.6 20 12 20C13.9 20 15.6 19.4 16.9 18.3Z",
	"cloud-off":
		"M19.8 22.6L17.15 20H6.5Q4.2 20 2.6 18.4T1 14.5Q1 12.58 2.19 11.08 3.38 9.57 5.25 9.15 5.33 8.95 5.4 8.76 5.5 8.57 5.55 8.35L1.4 4.2L2.8 2.8L21.2 21.2M21.6 18.75L8.05 5.23Q8.93 4.63 9.91 4.31 10.9 4 12 4 14.93 4 16.96 6.04 19 8.07 19 11 20.73 11.2 21.86 12.5 23 13.78 23 15.5 23 16.5 22.63 17.31 22.25 18.15 21.6 18.75Z",
	refresh:
		"M17.65,6.35C16.2,4.9 14.21,4 12,4A8,8 0 0,0 4,12A8,8 0 0,0 12,20C15.73,20 18.84,17.45 19.73,14H17.65C16.83,16.33 14.61,18 12,18A6,6 0 0,1 6,12A6,6 0 0,1 12,6C13.66,6 15.14,6.69 16.22,7.78L13,11H20V4L17.65,6.35Z",
	mail: "M20,8L12,13L4,8V6L12,11L20,6M20,4H4C2.89,4 2,4.89 2,6V18A2,2 0 0,0 4,20H20A2,2 0 0,0 22,18V6C22,4.89 21.1,4 20,4Z",
	"arrow-downward":
		"M11,4H13V16L18.5,10.5L19.92,11.92L12,19.84L4.08,11.92L5.5,10.5L11,16V4Z",
};

/**
 * A new entry in either table becomes a valid name by itself.
 */
export type IconName = keyof typeof strokes | keyof typeof glyphs;

/**
 * The guard narrows both branches in `Icon`: true permits `strokes[name]`, and false leaves just
 * the keys of `glyphs`.
 */
const isStroke = (name: IconName): name is keyof typeof strokes =>
	name in strokes;

/**
 * `stroke` counts in drawn units, so it is turned into grid units before the `viewBox` scales it:
 * 2.2 at size 16 becomes 2.2 * 24 / 16 = 3.3, which shows as 2.2 again. The default, a tenth of
 * the size, comes to 2.4 grid units at any size. `size` must be above zero, and filled icons
 * ignore `stroke`.
 */
export function Icon({
	name,
	size = 24,
	color = "ink",
	stroke = size / 10,
}: {
	name: IconName;
	size?: number;
	color?: ColorToken;
	/** The drawn width of a stroke icon's lines. */
	stroke?: number;
}) {
	return (
		<Svg
			width={size}
			height={size}
			viewBox="0 0 24 24"
			style={{ flexShrink: 0 }}
		>
			{isStroke(name) ? (
				<Path
					d={strokes[name]}
					fill="none"
					stroke={colors[color]}
					strokeWidth={(stroke * GRID) / size}
					strokeLinecap="round"
					strokeLinejoin="round"
				/>
			) : (
				<Path d={glyphs[name]} fill={colors[color]} />
			)}
		</Svg>
	);
}
