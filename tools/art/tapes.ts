/** The journal's seven tapes: seamless tiles in assets/tapes, and a contact sheet. */
import { mkdirSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { cell, sheet } from "./shared/sheet";

/**
 * The tile must hold an even number of motif steps both ways, here 6 by 2 steps of 20. The large
 * motifs alternate like a chessboard, and an odd number would put two of the same kind side by
 * side at the seam.
 */
const [WIDTH, HEIGHT] = [120, 40];
/**
 * A tile of 120 by 40 points becomes an image of 360 by 120 pixels.
 */
const PIXELS_A_POINT = 3;

const dot = (x: number, y: number, r: number, fill: string) =>
	`<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const turned = (degrees: number, inner: string) =>
	`<g transform="rotate(${degrees})">${inner}</g>`;
/**
 * The copies turn about the origin, so the inner drawing has to lie off centre, pointing up. With
 * a count of 5 they stand at 0, 72, 144, 216 and 288 degrees.
 */
const around = (count: number, inner: string) =>
	Array.from({ length: count }, (_, i) =>
		turned((360 * i) / count, inner),
	).join("");

const slice = (peel: string, flesh: string) =>
	dot(0, 0, 5, peel) +
	dot(0, 0, 4.2, "#FFFBEA") +
	around(7, path("M0-.7L-1.3-3.4Q0-4 1.3-3.4Z", flesh));
const leaf = (fill: string) => path("M-3 0Q0-2.8 3 0Q0 2.8-3 0", fill);
const daisy = (petal: string) =>
	around(8, `<ellipse cy="-3" rx="1.25" ry="2.1" fill="${petal}"/>`) +
	dot(0, 0, 1.7, "#F5B83D");
/**
 * The petals point up and the dots lie below the centre before they are turned, so each dot ends
 * up between two petals.
 */
const blossom = (petal: string) =>
	around(
		5,
		path("M0 0C-2.6-2.6-2-4.8-.5-5.5L0-4.8L.5-5.5C2-4.8 2.6-2.6 0 0", petal),
	) + around(5, dot(0, 1.3, 0.45, "#D9587F"));
const sparkle = (fill: string) =>
	path("M0-2.4Q.3-.3 2.4 0Q.3.3 0 2.4Q-.3.3-2.4 0Q-.3-.3 0-2.4", fill);
const star = around(
	5,
	`<path d="M-1.5-1.4L0-4.2L1.5-1.4L0 0Z" fill="#FFDD80" stroke="#FFDD80" stroke-linejoin="round"/>`,
);
const moon = path(
	"M1-4.6A4.7 4.7 0 1 0 4.5 1.6A3.9 3.9 0 0 1 1-4.6",
	"#FFF3CF",
);
const cloud = (fill: string) =>
	`<rect x="-7" y="-.6" width="14" height="4.4" rx="2.2" fill="${fill}"/>${dot(-2.4, -0.4, 2.8, fill)}${dot(1.6, -0.8, 3.5, fill)}`;
const mushroom = (cap: string) =>
	path("M-1.4 0H1.4L1.9 4Q0 5.2-1.9 4Z", "#FFFDF6") +
	path("M-5 .2C-5-6 5-6 5 .2Q0 2-5 .2", cap) +
	dot(-2.3, -1.5, 0.9, "#fff") +
	dot(0.6, -2.8, 0.75, "#fff") +
	dot(2.6, -0.8, 0.7, "#fff");
/**
 * It reaches 10 to each side, half a motif step, so neighbours touch at their corners as long as
 * the pattern has no lean.
 */
const diamond = (fill: string) =>
	path("M0-10L10 0L0 10L-10 0Z", fill) + path("M0-3L3 0L0 3L-3 0Z", "#fff");

/** Two large motifs take turns, with a small one between them. */
interface Pattern {
	ground: string;
	/**
	 * The first is for cells whose row and column add up to an even number, the second for the odd
	 * ones.
	 */
	large: [string, string];
	small: string;
	/** By how many degrees the large ones lean, left and right. */
	lean?: number;
}

/**
 * The key becomes the name of the image file, and the order here is the order of rows on the
 * contact sheet.
 */
const tapes: Record<string, Pattern> = {
	"pink-diamond": {
		ground: "#FDE3EA",
		large: [diamond("#F5A9BF"), diamond("#F9C3D2")],
		small: dot(0, -6, 1, "#E27C9C"),
	},
	citrus: {
		ground: "#FFF0B3",
		large: [slice("#F59A3C", "#FBB45E"), slice("#8FBF4D", "#B9DB78")],
		small: turned(-50, leaf("#6FA85A")),
		lean: 20,
	},
	flower: {
		ground: "#A9CDB0",
		large: [daisy("#fff"), daisy("#FFE9EE")],
		small: turned(50, leaf("#6FA37F")),
		lean: 12,
	},
	cloud: {
		ground: "#A8D4F0",
		large: [
			cloud("#fff"),
			`<g transform="scale(-.8 .8)">${cloud("#EAF5FD")}</g>`,
		],
		small: dot(0, -3, 0.7, "#fff"),
	},
	star: {
		ground: "#474A8C",
		large: [star, moon],
		small: sparkle("#B9BDF2"),
		lean: 12,
	},
	blossom: {
		ground: "#DE9CBE",
		large: [blossom("#FFF5F8"), blossom("#FFD9E4")],
		small: turned(30, leaf("#FBE4EE")),
		lean: 18,
	},
	mushroom: {
		ground: "#E6D3B3",
		large: [mushroom("#D9574F"), mushroom("#B57B4E")],
		small: turned(-60, leaf("#8BA567")),
		lean: 10,
	},
};

function tile({ ground, large, small, lean = 0 }: Pattern): string {
	const motifs = [];
	// Both strips of a page show the tile from 6 to 16. Motifs past an edge close the seam.
	for (let row = -1; row <= 2; row++) {
		// The small motif of column -1 is centred at x 0 and that of column 5 at x 120, so each
		// edge shows one half of the same drawing.
		for (let column = -1; column <= 6; column++) {
			const [x, y] = [10 + 20 * column, 11.5 + 20 * row];
			// In JavaScript -1 % 2 is -1, so a comparison with 1 would take the odd cells of a
			// negative sum for even ones.
			const isOdd = (row + column) % 2 !== 0;
			motifs.push(
				cell(turned(isOdd ? lean : -lean, large[isOdd ? 1 : 0]), x, y),
				cell(small, x + 10, y),
			);
		}
	}
	return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>${motifs.join("")}</svg>`;
}

mkdirSync("assets/tapes", { recursive: true });
for (const [name, pattern] of Object.entries(tapes)) {
	const fitTo = { mode: "zoom", value: PIXELS_A_POINT } as const;
	// Full colour resolution (4:4:4) keeps the edges of these small coloured motifs from smearing.
	await sharp(new Resvg(tile(pattern), { fitTo }).render().asPng())
		.jpeg({ quality: 85, chromaSubsampling: "4:4:4", mozjpeg: true })
		.toFile(`assets/tapes/${name}.jpeg`);
}

/**
 * Two copies lie side by side, which brings the seam into view. Three times enlarged, a tile is
 * 120 high, and the row height of 130 leaves a gap of 10.
 */
const rows = Object.values(tapes).map((pattern, row) =>
	cell(tile(pattern) + cell(tile(pattern), WIDTH, 0), 0, row * 130, 3),
);
// Two tiles of 120 at three times their size are 720 wide, hence six widths.
sheet("tapes", 6 * WIDTH, rows.length * 130, rows.join(""));
