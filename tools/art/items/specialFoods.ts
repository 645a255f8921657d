/** The foods that change a pet: teas, mushrooms and a root. */
import type { SpriteLayer } from "../../../src/art/draw";
import {
	disc,
	drop,
	fill,
	group,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	dark,
	dots,
	flower,
	gleam,
	leaf,
	lit,
	oval,
	type Recipe,
	solid,
} from "./brushes";
import { beaker, cup, steam } from "./tableware";

/** Each tea wears the colour of its stat, and what it is brewed from, drawn around 0, 0. */
const brews = {
	jasmine: {
		colour: "#1FC4A4",
		drink: "#E9DC8A",
		sign: [leaf(2, 4, 17, 110, "#17806B"), ...flower(0, 0, 13, "#FFFFFF")],
	},
	ginseng: {
		colour: "#FF8A1F",
		drink: "#C9862E",
		sign: [
			line("#FFF0CC", 3, "M0 2Q-3 9-9 12M0 2Q4 8 7 13M-2-2L-10 1M2-2L10 2"),
			disc("#FFF0CC", 0, -2, 4.6, 7.5),
			leaf(0, -8, 9, -55, "#2C7A52"),
			leaf(0, -8, 9, 55, "#2C7A52"),
		],
	},
	oolong: {
		colour: "#AED527",
		drink: "#A8642A",
		sign: [leaf(-1, 11, 22, -32, "#2F6B45"), leaf(0, 11, 20, 38, "#47854A")],
	},
	elderberry: {
		colour: "#4FBFE5",
		drink: "#5B2A6E",
		sign: [
			line("#B03A66", 1.8, "M0-13V0M0-9L-8-2M0-9L8-2"),
			...dots("#37275E", 4.2, -9, -1, 0, -2, 9, -1, -5, 6, 5, 6, 0, 11),
			...dots("#A99BE0", 1.1, -10, -2, -1, -3, 8, -2, -6, 5, 4, 5),
		],
	},
	hibiscus: {
		colour: "#E27AE8",
		drink: "#C2244D",
		sign: [
			...flower(0, 0, 14, "#E8294F", { middle: "#8E1438", width: 0.5 }),
			line("#FFE066", 2, "M0 0L8-9"),
			disc("#FFE066", 8, -9, 2.4),
		],
	},
} satisfies Record<
	string,
	{ colour: string; drink: string; sign: SpriteLayer[] }
>;

/**
 * Taken from the table itself, so a brew added there needs no second edit here. The `satisfies`
 * check makes each entry carry a colour, a drink and a sign, yet keeps the five keys known, so a
 * misspelt `brews.jasmin` fails to compile.
 */
type Brew = (typeof brews)[keyof typeof brews];

/**
 * Takes the brew now and hands back a recipe that builds its layers afresh at each call. The steam
 * comes first, so that the cup is painted over it: two wisps at x 36 and 56 rise from y 23 to y 7,
 * clear of the rim, whose top is at y 28. The sign is drawn around 0, 0 and moved to 47, 66, which
 * is the cup's middle line and below the front of the rim at y 52. It goes in as marks of the
 * cup's body, so the gleam still lies over it.
 */
const tea =
	({ colour, drink, sign }: Brew): Recipe =>
	() => [...steam(23, 36, 56), ...cup(colour, drink, at(47, 66, 0, ...sign))];

/**
 * Leaves out the brew's `drink`, since the lid covers the surface. The order is back to front: the
 * straw starts at y 24, under a lid whose top is at y 19, and the lid follows the beaker to hide
 * its rim at y 28. The sign is the one the teacup uses, a quarter larger and moved to 49, 64: the
 * hibiscus dot at 8, -9 lands at 59, 52.75. Within the marks the two pale bands come before the
 * sign, so that the sign lies over them.
 */
const bigGulp =
	({ colour, sign }: Brew): Recipe =>
	() => [
		line("#EA5160", 6, "M52 24L56 9 74 5"),
		...solid(colour, beaker, {
			marks: [
				line(lit(colour, 0.7), 3.5, "M20 40Q50 46 80 40M20 83Q50 92 80 83"),
				group("translate(49 64) scale(1.25)", ...sign),
			],
		}),
		...solid(
			"#E9E4F2",
			"M26 19H74L77 25H80Q83 25 83 29T80 33Q50 38 20 33 17 33 17 29T20 25H23Z",
			{ depth: 3 },
		),
		gleam(29, 55, 8, -6),
	];

/**
 * Layers are listed from back to front, so handles, spouts, leaves and limbs precede the body that
 * covers their roots. The truffle's ring is split for this reason: the darker arc, with sweep flag
 * 1, runs over the top and is drawn before the body, while the brighter one, with flag 0, runs
 * below and is drawn after it. Both need the same `at(50, 52, -20)`, or the halves no longer meet
 * at their ends. The keys must be item names, and `Partial` lets this table hold just its share of
 * them.
 */
export const specialFoods: Partial<Record<ItemName, Recipe>> = {
	"Jasmine tea": tea(brews.jasmine),
	"Ginseng tea": tea(brews.ginseng),
	"Oolong tea": tea(brews.oolong),
	"Elderberry tea": tea(brews.elderberry),
	"Hibiscus tea": tea(brews.hibiscus),
	"Big gulp jasmine": bigGulp(brews.jasmine),
	"Big gulp ginseng": bigGulp(brews.ginseng),
	"Big gulp oolong": bigGulp(brews.oolong),
	"Big gulp elderberry": bigGulp(brews.elderberry),
	"Big gulp hibiscus": bigGulp(brews.hibiscus),
	"Cleansing tea": () => [
		line("#5FA8D3", 6, "M74 46C100 38 98 78 72 76"),
		fill("#7DBBE0", "M24 74C10 70 14 52 3 42L11 38C20 46 18 54 28 56Z"),
		...solid("#B5DFF5", "M36 32H64C88 44 88 80 68 90H32C12 80 12 44 36 32Z", {
			marks: [
				fill("#4FCFCB", "M0 54Q25 48 50 54T100 54V100H0Z"),
				drop("#FFFFFF", 49, 71, 10),
			],
		}),
		...solid("#5FA8D3", "M32 35Q34 23 50 23T68 35Z", { depth: 3 }),
		disc("#4A8FBC", 50, 20, 5),
		gleam(29, 48, 6, 30),
		sparkle("#59C9E0", 20, 18, 9),
		sparkle("#59C9E0", 80, 18, 6),
	],
	"Ghost mushroom": () => [
		...solid(
			"#DCD9F5",
			"M32 44H68C68 62 74 76 78 92Q69 84 63 93 56 84 50 93 43 84 37 93 30 84 22 92C28 76 32 62 32 44Z",
		),
		...solid(
			"#62CDBB",
			"M6 46C6 20 28 7 50 7S94 20 94 46Q94 54 84 52 50 45 16 52 6 54 6 46Z",
			{
				marks: [
					...dots("#F2FFFB", 6, 50, 22, 72, 33),
					...dots("#F2FFFB", 4, 24, 38, 42, 37),
				],
			},
		),
		disc("#3E3E60", 42, 63, 3.4, 5),
		disc("#3E3E60", 57, 63, 3.4, 5),
		disc("#3E3E60", 49.5, 74, 2.6, 3.4),
		gleam(28, 21, 6, 50),
	],
	"Cosmic truffle": () => [
		at(50, 52, -20, line("#D9A23A", 4, "M-46 0A46 13 0 0 1 46 0")),
		...solid(
			"#43318C",
			"M50 16Q61 13 67 22 80 23 81 37 90 47 83 58 85 73 72 78 65 90 52 86 39 91 31 80 17 77 18 62 10 52 18 41 17 26 32 23 38 13 50 16Z",
			{
				marks: [
					fill("#C255D6", oval(38, 40, 20, 13), 0.45),
					fill("#3FBDE5", oval(62, 66, 19, 11), 0.35),
					sparkle("#FFFFFF", 56, 35, 8),
					sparkle("#FFE9A3", 35, 48, 5),
					...dots(
						"#FFFFFF",
						1.3,
						42,
						28,
						70,
						44,
						52,
						52,
						44,
						78,
						66,
						74,
						26,
						54,
					),
				],
			},
		),
		at(50, 52, -20, line("#FFD45E", 4, "M-46 0A46 13 0 0 0 46 0")),
		sparkle("#C255D6", 14, 18, 7),
	],
	"Dream reaper": () => [
		...solid(
			"#D9C9E8",
			"M42 50H58C54 66 62 78 64 90Q50 98 36 90C44 78 40 66 42 50Z",
			{ depth: 4 },
		),
		...solid(
			"#8E2566",
			"M8 58C22 46 26 10 54 6 68 4 80 10 84 22 76 16 68 17 67 23 70 38 80 50 92 58Q88 66 80 61 76 72 68 62 50 58 34 62 26 74 21 61 12 66 8 58Z",
			{
				marks: [
					fill("#FFE08A", "M50 24A13 13 0 1 0 61 43 11 11 0 0 1 50 24Z"),
					...dots("#F59BD0", 2.2, 28, 51, 72, 52, 58, 15),
				],
			},
		),
		drop("#C255D6", 25, 81, 4.5),
		drop("#C255D6", 77, 77, 3.5),
		gleam(37, 24, 6, 32),
	],
	"Rejuvenation root": () => [
		leaf(50, 34, 29, -48, "#4FB868"),
		leaf(50, 34, 29, 48, "#4FB868"),
		leaf(50, 34, 30, 0, "#7CD673"),
		line(dark("#EBC48A", 0.12), 6, "M32 54Q20 56 14 66M68 54Q80 52 86 42"),
		line(dark("#EBC48A", 0.12), 8, "M44 74Q42 86 31 93M56 74Q60 86 68 93"),
		...solid(
			"#EBC48A",
			"M50 29C72 29 76 48 69 63Q63 82 50 82T31 63C24 48 28 29 50 29Z",
			{ marks: [line("#C9975A", 1.8, "M32 67h9M56 73h10M60 38h9")] },
		),
		line("#6B4226", 2.2, "M38 51q3-4 6 0M55 51q3-4 6 0M46 58q4 4 8 0"),
		...dots("#F59B8B", 3, 36, 57, 63, 57),
		sparkle("#7CD673", 16, 38, 6),
		sparkle("#7CD673", 84, 72, 6),
	],
};
