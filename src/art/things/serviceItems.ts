/*
 * Draws the things that pets ask for, keyed by item name. The repeated parts, such as hearts,
 * flowers and stamps, are drawn around the origin and then moved into place by a transform, while
 * the rest is written straight in the square of 100. `satisfies` checks that each value is a
 * Drawing and still keeps the exact keys in the type, so a misspelt item name fails to compile.
 */
import { type Drawing, disc, fill, group, line } from "./marks";

/**
 * The scale acts first and the move second, so the marks' origin lands exactly on x and y whatever
 * the size. The other way round, the position would be scaled too: 31 at size 1.1 would become
 * 34.1.
 */
const at = (x: number, y: number, size: number, ...marks: Drawing) =>
	group(`translate(${x} ${y}) scale(${size})`, ...marks);

/**
 * Not the heart of the marks module: here `size` is a plain factor on a shape 20 wide, so 0.6
 * gives a heart 12 wide. Swapping one for the other needs new sizes.
 */
const heart = (colour: string, x: number, y: number, size: number) =>
	at(
		x,
		y,
		size,
		fill(
			colour,
			"M0 9C-4 6-10 2-10-3-10-10-2-11 0-5 2-11 10-10 10-3 10 2 4 6 0 9Z",
		),
	);

/**
 * Five petals a fifth of a turn apart, their centres 8 from the origin. With a radius of 6.5 they
 * overlap their neighbours but leave a small hole at the centre, which the middle covers and so
 * must come last. The flower reaches 14.5 times `size`.
 */
const bloom = (
	petal: string,
	middle: string,
	x: number,
	y: number,
	size: number,
) =>
	at(
		x,
		y,
		size,
		...[0, 72, 144, 216, 288].map((turn) =>
			group(`rotate(${turn})`, disc(petal, 0, -8, 6.5)),
		),
		disc(middle, 0, 0, 5),
	);

/**
 * `tooth` must use relative path commands alone, so that each copy starts where the last one
 * ended.
 */
const teeth = (count: number, tooth: string) => tooth.repeat(count);

/** Perforated all round. */
const stamp = (place: string, ground: string, ...picture: Drawing) => {
	// Runs clockwise from the top left corner. A tooth is 2 straight, a bite 4 across and 2
	// straight, 8 in all, so 6 make the width of 48 and 7 the height of 56, and the outline ends
	// where it began. The arcs' sweep of 0 bends the bites inwards; 1 would make bumps.
	const edge = `M-24-28${teeth(6, "h2a2 2 0 0 0 4 0h2")}${teeth(7, "v2a2 2 0 0 0 0 4v2")}${teeth(6, "h-2a2 2 0 0 0-4 0h-2")}${teeth(7, "v-2a2 2 0 0 0 0-4v-2")}Z`;
	// The same edge, shifted a little, lies beneath as a shadow. The ground leaves a border of 6,
	// of which the bites take 2. Nothing clips the picture, so it must keep within 18 to each side
	// and 22 up and down.
	return group(
		place,
		at(1.5, 2, 1, fill("#C9B49B", edge)),
		fill("#FFF3DC", edge),
		fill(ground, "M-18-22H18V22H-18Z"),
		...picture,
	);
};

/** What the player brings to a pet in need. */
export const serviceItems = {
	"water-bottle": [
		fill(
			"#8FD3EF",
			"M41 18H59V24C59 29 71 31 71 42V86Q71 96 61 96H39Q29 96 29 86V42C29 31 41 29 41 24Z",
		),
		fill(
			"#62B4DC",
			"M55 18H59V24C59 29 71 31 71 42V86Q71 96 61 96H54Q63 94 63 85V43C63 33 55 31 55 24Z",
		),
		fill("#FFFFFF", "M29 52H71V76H29Z"),
		fill("#DCE9F0", "M63 52H71V76H63Z"),
		fill(
			"#3D8FD0",
			"M49 55C53 61 56 64 56 67A7 6.5 0 0 1 42 67C42 64 45 61 49 55Z",
		),
		fill("#3D8FD0", "M42 5H58Q62 5 62 9V19H38V9Q38 5 42 5Z"),
		line("#7DBDEA", 2, "M44 9V15M50 9V15"),
		line("#FFFFFF", 4, "M36 45Q36 39 41 36M36 83V87"),
	],
	"movie-ticket": [
		group(
			"rotate(-16 50 50)",
			fill(
				"#BE3C49",
				"M11 30H89Q94 30 94 35V45A8 8 0 0 0 94 61V71Q94 76 89 76H11Q6 76 6 71V61A8 8 0 0 0 6 45V35Q6 30 11 30Z",
			),
			fill(
				"#EC666B",
				"M11 26H89Q94 26 94 31V41A8 8 0 0 0 94 57V67Q94 72 89 72H11Q6 72 6 67V57A8 8 0 0 0 6 41V31Q6 26 11 26Z",
			),
			fill(
				"#FFF3DC",
				"M23 33H61Q65 33 65 37V61Q65 65 61 65H23Q19 65 19 61V37Q19 33 23 33Z",
			),
			disc("#3E3E60", 42, 49, 13),
			...[0, 72, 144, 216, 288].map((turn) =>
				group(`rotate(${turn} 42 49)`, disc("#FFF3DC", 42, 41.5, 3)),
			),
			line("#FFF3DC", 2.5, "M73 31V35M73 42V46M73 52V56M73 63V67"),
		),
	],
	bouquet: [
		fill(
			"#2FAE8C",
			"M44 54C24 56 10 48 7 34 22 32 38 38 44 54ZM56 54C76 56 90 48 93 34 78 32 62 38 56 54Z",
		),
		fill("#E9C99A", "M20 44H80L56 78 63 95Q50 99 37 95L44 78Z"),
		bloom("#8D97E4", "#FFF3DC", 31, 29, 1.1),
		bloom("#FFC65A", "#D68620", 69, 29, 1.1),
		bloom("#FFD9E0", "#F3A637", 50, 18, 1),
		bloom("#EC666B", "#FFE2A6", 50, 40, 1.15),
		fill("#D9AE73", "M82 44L56 78H44L46 62Z"),
		fill("#FFF3DC", "M18 44L60 68 55 78H44Z"),
		fill("#D53C60", "M50 78L33 69Q29 78 33 87ZM50 78L67 69Q71 78 67 87Z"),
		disc("#A82848", 50, 78, 5),
	],
	box: [
		fill("#7A5B4E", "M16 40L50 27 84 40 50 54Z"),
		fill("#E2B07A", "M16 40L50 54V92L19 78Q16 77 16 73Z"),
		fill("#BF8850", "M84 40L50 54V92L81 78Q84 77 84 73Z"),
		fill("#D9A169", "M16 40L50 27 39 13 5 26Z"),
		fill("#EFC590", "M84 40L50 27 61 13 95 26Z"),
		fill("#F5D5A8", "M16 40L50 54 39 66 4 51Z"),
		fill("#D9A169", "M84 40L50 54 61 66 96 51Z"),
		group("translate(68 73) skewY(-22)", heart("#8A5A34", 0, 0, 0.65)),
	],
	blanket: [
		fill("#6F7ACB", "M20 56H82Q94 56 94 70T82 86H20Q6 86 6 71T20 56Z"),
		line("#4E58A6", 3, "M24 72H92"),
		fill("#A4ADF0", "M20 28H78Q90 28 90 38V56Q90 64 80 64H20Q8 64 8 46T20 28Z"),
		fill("#FFF3DC", "M20 28H40V46H20ZM60 28H78Q80 28 80 29V46H60Z"),
		fill("#F58083", "M40 46H60V64H40Z"),
		heart("#EC666B", 30, 37.5, 0.6),
		line(
			"#FFFFFF",
			2,
			"M18 55H22M27 55H31M67 55H71M76 55H80M18 79H22M30 79H34M42 79H46M54 79H58M66 79H70M78 79H82",
		),
		line("#7D8794", 3.5, "M66 40L86 10"),
		line("#D53C60", 2.5, "M85 12C74 0 70 22 58 15S42 20 50 37"),
	],
	bandage: [
		group(
			"rotate(-38 50 50)",
			fill("#D9A169", "M17 36H83A17 17 0 0 1 83 70H17A17 17 0 0 1 17 36Z"),
			fill("#F5CB9B", "M17 32H83A17 17 0 0 1 83 66H17A17 17 0 0 1 17 32Z"),
			fill(
				"#FFF3DC",
				"M37 36H63Q67 36 67 40V58Q67 62 63 62H37Q33 62 33 58V40Q33 36 37 36Z",
			),
			...[13, 23, 77, 87].flatMap((x) =>
				[43, 55].map((y) => disc("#D9A169", x, y, 2)),
			),
		),
		heart("#EC666B", 49.5, 50, 0.9),
	],
	stamps: [
		stamp(
			"translate(35 40) rotate(-14)",
			"#80B3CC",
			disc("#FFE2A6", -5, -8, 7),
			fill("#2FAE8C", "M-18 12Q-6-2 6 10T18 8V22H-18Z"),
		),
		stamp(
			"translate(64 61) rotate(11)",
			"#EC666B",
			heart("#FFF3DC", 0, 1, 1.25),
		),
	],
	"gym-pass": [
		line("#F3AD37", 6, "M30 5L50 30 70 5"),
		fill(
			"#1F8A70",
			"M16 36H84Q92 36 92 44V86Q92 94 84 94H16Q8 94 8 86V44Q8 36 16 36Z",
		),
		fill(
			"#42C9A6",
			"M16 32H84Q92 32 92 40V82Q92 90 84 90H16Q8 90 8 82V40Q8 32 16 32Z",
		),
		line("#DFD8D7", 8, "M50 29V38"),
		line("#FFFFFF", 5, "M22 60H78"),
		line("#3E3E60", 8, "M35 49V71M65 49V71"),
		line("#3E3E60", 6, "M26 54V66M74 54V66"),
		line("#D7F5EA", 3, "M18 82H44M52 82H62"),
	],
} satisfies Record<string, Drawing>;
