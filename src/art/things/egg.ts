/** An egg in its nest, in a square of 100 by 100. */
import { Rarity } from "#/data/elements";
import { type Drawing, disc, fill, group, line } from "./marks";

const straw = { dark: "#8B6440", middle: "#B98C5A", light: "#DDB57F" };

/**
 * Reaches from 6 down to 83 and is widest, from 21 to 79, at the height of 53. The shade in
 * eggInNest repeats its right side and bottom by hand, so a new shape here needs a new shade
 * there, or the two edges part.
 */
const SHELL =
	"M50 6C66 6 79 32 79 53 79 72 67 83 50 83 33 83 21 72 21 53 21 32 34 6 50 6Z";

/**
 * In the shell's coordinates and not clipped to it, so the marks must keep inside the outline by
 * their own numbers. A rarity without an entry leaves the egg plain, as null does.
 */
const patterns: Partial<Record<Rarity, Drawing>> = {
	[Rarity.legendary]: [
		fill("#FFA800", "M55 11L44 36 52 36 44 68 61 29 53 29Z"),
		fill("#FFA800", "M36 27L26 48 32 48 30 66 40 43 34 43Z"),
		fill("#FFA800", "M69 29L61 49 67 49 63 67 76 44 69 44Z"),
	],
	[Rarity.epic]: [
		line(
			"#215FFF",
			3.2,
			"M27 39L37 44 45 34 54 43 63 33 73 39M45 34L48 24 44 17M48 24L56 19M54 43L51 53 57 60M37 44L34 53M63 33L64 26",
		),
	],
	[Rarity.rare]: [
		line(
			"#FF7890",
			3.4,
			"M24 56C33 63 46 58 46 47 46 38 34 36 32 44 31 49 37 51 39 47",
		),
		line(
			"#FF7890",
			3.4,
			"M75 46C67 51 54 46 54 35 54 26 65 25 67 32 68 37 62 39 60 35",
		),
	],
	[Rarity.uncommon]: [
		line("#5AA9BA", 4, "M32 28Q36.5 23 41 28T50 28 59 28 68 28"),
		line("#5AA9BA", 1.8, "M28 36Q33.5 31 39 36T50 36 61 36 72 36"),
		line("#5AA9BA", 4, "M24 51Q30.5 45 37 51T50 51 63 51 76 51"),
		line("#5AA9BA", 1.8, "M23 59Q30 53 36.5 59T50 59 63.5 59 77 59"),
	],
	[Rarity.common]: [
		disc("#A095AE", 49, 40, 2, 2, 0.9),
		group("rotate(-30 58 20)", disc("#A095AE", 58, 20, 3, 4.6, 0.9)),
		disc("#A095AE", 35, 38, 5.5, 6.5, 0.9),
		disc("#A095AE", 66, 40, 7, 7.5, 0.9),
		disc("#A095AE", 50, 57, 7.5, 6.5, 0.9),
		disc("#A095AE", 30, 58, 5, 5.5, 0.9),
	],
};

/** `glow` names the soft light's gradient, which must be unique on the page. */
export function eggInNest(
	eggFill: string,
	rarity: Rarity | null | undefined,
	glow: string,
): Drawing {
	const white = (offset: number, stopOpacity: number) => ({
		tagName: "stop",
		props: { offset, stopColor: "#fff", stopOpacity },
	});
	// Stands where disc takes a colour. By SVG's default a gradient fits the box of the shape it
	// fills, so this one definition fades from centre to rim in three ellipses of different sizes.
	const light = `url(#${glow})`;
	// Later marks cover earlier ones: hollow and far rim, egg, shade, pattern, then the front
	// wall, which hides the shell from about 74 down at the middle. With the egg after the wall,
	// it would stand before the nest.
	return [
		{
			tagName: "defs",
			props: {},
			children: [
				{
					tagName: "radialGradient",
					props: { id: glow },
					children: [white(0, 1), white(1, 0)],
				},
			],
		},
		disc("#5A3A1E", 50, 91, 42, 6, 0.18),
		line(
			straw.dark,
			2.6,
			"M15 66Q8 62 4 55M85 66Q93 63 97 56M24 83Q15 87 8 85M76 83Q85 88 93 86",
		),
		disc(straw.dark, 50, 65, 42, 12),
		line(straw.light, 5, "M10 66C10 51 90 51 90 66"),
		fill(eggFill, SHELL),
		fill(
			"#1F1A2E",
			"M63 13C73 23 79 39 79 53 79 72 67 83 50 83 42 83 35 81 30 76 60 78 76 50 63 13Z",
			0.12,
		),
		...((rarity && patterns[rarity]) || []),
		fill(
			straw.light,
			"M7.5 65C16 77 84 77 92.5 65 93 83 74 93 50 93 26 93 7 83 7.5 65Z",
		),
		line(
			straw.middle,
			2.2,
			"M13 75Q26 83 44 81M52 79Q70 80 86 73M24 85Q38 90 52 88M58 86Q70 87 79 82",
		),
		line(
			"#F3DBB0",
			2,
			"M16 72Q28 77 40 76M42 84Q54 85 66 82M62 76Q74 75 83 71",
		),
		fill("#86BD85", "M82 72C82 63 88 58 95 59 96 67 90 72 82 72Z"),
		disc(light, 42, 34, 17, 23, 0.3),
		disc(light, 42, 26, 11, 14, 0.3),
		disc(light, 34, 42, 9, 14, 0.3),
		group("rotate(28 40 20)", disc("#fff", 40, 20, 2.4, 5, 0.9)),
		disc("#fff", 35.5, 29, 1.6, 1.6, 0.9),
	];
}
