/** Hats that are, or pretend to be, alive. */

import type { SpriteLayer } from "../../../src/art/draw";
import { disc, fill, line, sparkle } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import { SpeciesId } from "../../../src/data/species";
import {
	at,
	both,
	CREAM,
	dark,
	dots,
	GOLD,
	gleam,
	INK,
	inside,
	leaf,
	lit,
	oval,
	RAINBOW,
	type Recipe,
	rim,
	SOOT,
	scattered,
	slab,
	solid,
} from "./brushes";
import { dome } from "./hats";
import { bead, beady, bolt, creature, spider, ZOLT } from "./ornaments";

/**
 * Upper and lower wing, for the right half alone: `both` turns x into 100 - x for the left half,
 * so the inner edge at 52 comes back at 48, and the body disc, drawn later, covers the slit. Each
 * outline serves twice, as the clip for the colour discs and as the edge line over them. The discs
 * are centred on 50, 60. The upper wing reaches about 60 from there, so the first radius of 62
 * fills it; an outline that reaches further would be left bare at its tip. The lower wing reaches
 * about 40 and lies over the upper one.
 */
const WINGS = [
	"M52 58C54 34 72 14 90 16 100 20 96 50 78 58Z",
	"M52 60H76C92 64 88 84 74 87 62 88 54 76 52 60Z",
] as const;

/** Its wings change colour from the body outward. */
const butterfly = (
	edge: string,
	colours: readonly string[],
	...marks: SpriteLayer[]
) => [
	...both(
		...WINGS.flatMap((wing) => [
			inside(
				wing,
				...colours.map((colour, i) =>
					disc(colour, 50, 60, 62 - (i * 50) / colours.length - (i ? 8 : 0)),
				),
			),
			line(edge, 3.5, wing),
		]),
		...marks,
		line("#5B5580", 2.4, "M51 42Q52 30 59 24"),
		disc("#5B5580", 59, 24, 2.6),
	),
	disc("#5B5580", 50, 64, 4.5, 19),
	disc("#5B5580", 50, 44, 5.5),
];

/**
 * Read in pairs of x and y: three spots on the upper wing, at 87 25, 88 35 and 78 27, and one on
 * the lower, at 76 78. `both` makes them eight. They come after the wings and are not clipped, so
 * each must lie inside an outline of WINGS by itself, and a change to those outlines means moving
 * them. The count of numbers must stay even, or the last spot has no y. The layers are made once
 * on loading and shared by several butterflies, so nothing may alter them in place.
 */
const spots = dots("#FFFFFF", 2.8, 87, 25, 88, 35, 78, 27, 76, 78);

/**
 * The order crown, creature, brim matters: the crown ends at y 77 in the middle, while the brim
 * begins at about 74.5 there, so the brim hides the crown's lower edge and whatever of the
 * creature hangs below it. The highlight is passed as a mark, which clips it to the brim. `colour`
 * must be a hash and six hex digits, since `dark` and `lit` cut it into pairs: "#F590B4" moved a
 * tenth of the way gives a brim of "#E184A9", just enough to set it off from the crown.
 */
const bucketHat = (colour: string, stage: 2 | 3) => [
	...solid(colour, "M17 72L24 28Q50 18 76 28L83 72Q50 82 17 72Z"),
	creature(SpeciesId.Panic, stage, 50, 50, 50),
	...solid(dark(colour, 0.1), "M17 69Q50 80 83 69L97 84Q50 98 3 84Z", {
		depth: 3,
		marks: [line(lit(colour), 1.8, "M8 78Q50 91 92 78")],
	}),
];

/**
 * Keys are checked against ItemName, but a missing one is no error, as the record is partial. The
 * recipes are functions, so a call that goes through `solid` or `inside` takes new clip ids, and
 * drawings put into one svg don't clip each other. Helpers that return a list, such as `solid`,
 * `both`, `dots` and `rim`, need the spread; `line`, `disc` and `gleam` give one layer. The number
 * of colours of a butterfly sets the width of its rings: five of them, as for the candy one, give
 * radii of 62, 44, 34, 24 and 14.
 */
export const animalHats: Partial<Record<ItemName, Recipe>> = {
	"Blue morpho butterfly": () =>
		butterfly("#34386E", ["#2F62D9", "#2F9BF5", "#7FE0FF"], ...spots),
	"Rainbow butterfly": () => butterfly("#FFFFFF", RAINBOW),
	"Cotton candy butterfly": () =>
		butterfly("#E58BB8", ["#BDE6FA", "#F7B8D8", "#FFFFFF"], ...spots),
	"Sunset butterfly": () =>
		butterfly("#A8406E", ["#E0627A", "#F58A5A", "#FFD27A"], ...spots),
	"Seaside butterfly": () =>
		butterfly(
			"#2F86B5",
			["#3FAFC9", "#7FDCCF", "#FFF0C9"],
			line("#FFFFFF", 2.6, "M72 36q4-6 8-2t9-4M68 76q3-4 6-1t6-2"),
		),
	"Gravity butterfly": () =>
		butterfly(
			"#3C3578",
			["#6C63B8", "#A79BEA", "#E4C8FF"],
			disc("#FFFFFF", 81, 32, 5),
			line("#FFFFFF", 1.8, "M72 37L90 27"),
		),
	"Cosmic butterfly": () =>
		butterfly(
			"#E58BD8",
			["#2B3078", "#4A4FB8", "#B86FD0"],
			sparkle("#FFE27A", 82, 32, 9),
			sparkle("#FFE27A", 74, 75, 6),
		),
	"Candy butterfly": () =>
		butterfly("#D6405F", [
			"#F0607C",
			"#FFFFFF",
			"#F0607C",
			"#FFFFFF",
			"#F0607C",
		]),
	"Berry butterfly": () =>
		butterfly(
			"#6B2758",
			["#A8437F", "#D9609A", "#FFC4DC"],
			...scattered("80 30, 87 31, 83 37", (x, y) => bead("#6A5AC9", x, y, 4.2)),
		),
	"Iridescent butterfly": () =>
		butterfly(
			"#B5A6E8",
			["#9FF0E0", "#C4B8FF", "#FFC4EA", "#FFF6C4", "#B8F0FF"],
			sparkle("#FFFFFF", 82, 30, 10),
			sparkle(GOLD, 93, 66, 5),
		),
	"Lonely hat": () => [
		...solid(
			SOOT,
			"M12 86C18 66 14 18 50 18S82 66 88 86Q80 92 74 84 66 94 58 86 50 94 42 86 34 94 26 84 20 92 12 86Z",
		),
		disc("#FFFFFF", 50, 48, 14, 17),
		...beady(51, 47, 7),
		line("#FFFFFF", 2.4, "M45 73Q50 69 55 73"),
		...both(line("#7A76A8", 3.5, "M66 68L76 65M67 75L78 73")),
		gleam(31, 36, 6, 30),
	],
	"Zolt Gluttony hat": () => [
		...both(
			disc(ZOLT.secondary, 78, 34, 8, 10),
			disc(ZOLT.primary, 62, 30, 13),
		),
		...solid(ZOLT.primary, dome(28)),
		...both(disc("#FFFFFF", 62, 31, 9), ...beady(61, 32, 4.5)),
		fill("#9E3552", "M16 66H84L82 80Q50 92 18 80Z"),
		...both(fill("#FFFFFF", slab(58, 68, 11, 15, 3))),
		...solid(
			lit(ZOLT.primary, 0.3),
			"M10 62C10 40 90 40 90 62 90 78 10 78 10 62Z",
			{ depth: 4 },
		),
		...dots("#B5651E", 3.4, 30, 57, 70, 57),
		bolt(ZOLT.secondary, 50, 59, 11),
	],
	"Carrot angler hat": () => [
		line("#8A5A3C", 4, "M36 52C34 14 62 4 82 12"),
		line("#E4E3F2", 1.8, "M82 12V26"),
		...solid("#58B5A0", dome(44)),
		gleam(29, 60, 6, 36),
		...rim("#FFE9C4", 8, 86),
		disc("#FFF3B8", 82, 42, 16, 20, 0.45),
		...[-36, 0, 36].map((turn) => leaf(82, 31, 12, turn, "#4CB05F")),
		...solid("#FF8A2E", "M73 34Q82 25 91 34 89 50 82 63 75 50 73 34Z", {
			depth: 3,
			marks: [line("#D9661A", 1.8, "M73 39H81M83 46H90")],
		}),
	],
	"Laser chicken hat": () => [
		...dots("#E8404F", 8, 39, 24, 50, 18, 61, 24),
		...both(
			...solid("#F0E6DC", "M78 56Q94 54 97 66 92 78 80 78Z", { depth: 2 }),
		),
		...solid("#FFFBF4", dome(26)),
		...both(
			line("#FF3355", 6.5, "M63 50L94 22"),
			line("#FFD9E0", 2.2, "M63 50L94 22"),
			disc("#FF3355", 63, 50, 6.5),
			sparkle("#FFFFFF", 63, 50, 6),
		),
		disc("#E8404F", 50, 73, 5, 8),
		...solid("#FFB42E", "M40 60L50 52 60 60 50 71Z", { depth: 2 }),
	],
	"Squid hat": () => [
		...both(
			line(
				"#E8728E",
				7.5,
				"M72 72C80 86 96 84 93 68M63 74Q66 88 76 88M54 76Q53 84 58 89",
			),
		),
		...solid("#E8728E", "M50 5L82 34 50 42 18 34Z", { depth: 3 }),
		...solid(
			"#F99BB0",
			"M50 10C68 26 76 52 78 74Q50 86 22 74C24 52 32 26 50 10Z",
			{ marks: dots("#FFD0DC", 3, 50, 30, 43, 42, 57, 43) },
		),
		...both(disc("#FFFFFF", 63, 63, 8.5), ...beady(62, 64, 4.6)),
	],
	"Panic II Bucket Hat": () => bucketHat("#FFD45E", 2),
	"Panic III Bucket Hat": () => bucketHat("#F590B4", 3),
	"Flamingo float hat": () => [
		fill("#F0709E", "M20 68L4 46 15 50 14 38 34 62Z"),
		...solid("#F98FB5", "M8 72C8 54 92 54 92 72 92 94 8 94 8 72Z"),
		disc("#C94A7C", 48, 68, 22, 5),
		line("#F98FB5", 12, "M76 70C88 50 58 44 60 26 62 14 76 14 78 22"),
		fill(CREAM, "M80 16C92 18 96 28 92 38L78 28Z"),
		fill(SOOT, "M92 24Q96 31 92 39L85 32Z"),
		...beady(73, 19, 2.6),
		gleam(24, 77, 7, -70),
		fill("#FFC4DA", "M38 78Q52 72 64 79 54 88 38 78Z"),
	],
	"Serpent hat": () => [
		line("#2E9B6A", 6, "M80 78Q96 76 93 60"),
		...[
			[11, 70, 78],
			[20, 56, 60],
		].flatMap(([x = 0, y = 0, width = 0]) =>
			solid("#45B880", slab(x, y, width, 18, 9), {
				depth: 4,
				marks: [22, 36, 50, 64, 78].map((along) =>
					sparkle("#FFE27A", along, y + 9, 6),
				),
			}),
		),
		line("#45B880", 14, "M52 58C66 46 36 42 44 26"),
		line("#E8404F", 2.4, "M68 27H80L85 22M80 27L85 31"),
		...solid("#58C990", "M36 24C36 8 60 8 71 22 74 34 36 42 36 24Z", {
			depth: 3,
		}),
		disc("#FFF3B8", 53, 20, 5),
		...beady(54, 20, 3),
	],
	// Seen from the side, so nothing goes through `both` and there is a single eye, at the right
	// of the head. The beak must come before the head: its back corners at 78 34 and 78 48 lie
	// within the head's radius of 20 around 63 38, so the head hides them and the beak seems to
	// grow out of it. The head in turn covers the top of the body. Smaller parts get a smaller
	// depth, because the shadow is as wide as the shift: 6 left and 3.6 up for the body, 2 and 1.2
	// for the beak.
	Duck: () => [
		...solid(
			"#FFD23D",
			"M8 48C18 58 32 56 48 54L80 54C92 70 80 88 50 88S8 74 8 48Z",
		),
		...solid("#FF8A3D", "M78 34Q88 38 96 35 97 48 78 48Z", { depth: 2 }),
		...solid("#FFDA55", oval(63, 38, 20), { depth: 3 }),
		fill("#F0B422", "M26 66Q44 60 58 68 52 82 38 79 28 76 26 66Z"),
		...beady(70, 34, 3.4),
		gleam(53, 29, 5, 40),
	],
	"Deer Antlers": () => [
		...both(
			line(
				"#C99A66",
				6.5,
				"M62 78C62 56 84 48 82 12M66 62Q56 48 60 36M77 46Q90 44 93 30M81 32Q70 26 69 16",
			),
			...solid("#A9714A", "M72 76Q78 58 97 60 94 78 72 76Z", { depth: 2 }),
			fill("#F7CDB8", "M78 73Q82 64 92 64 89 73 78 73Z"),
		),
		...rim("#8A5A3C", 6),
	],
	"Frog Hat": () => [
		...both(disc("#6CC46A", 70, 36, 15)),
		...solid("#6CC46A", dome(34, 78)),
		...both(
			disc("#FFFFFF", 70, 35, 10),
			...beady(69, 36, 5.6),
			disc("#F9A0B0", 73, 60, 6, 4),
		),
		line("#2E6B43", 3, "M37 57Q50 69 63 57"),
		...solid("#8AD680", "M13 73Q50 83 87 73L96 85Q50 97 4 85Z", { depth: 3 }),
	],
	"Turtle Hat": () => [
		...solid(
			"#9AD68A",
			"M18 72L3 76 18 80ZM20 76H36Q36 92 22 90 16 86 20 76ZM58 76H74Q80 90 68 91 58 90 58 76Z",
			{ depth: 2 },
		),
		...solid("#9AD68A", oval(85, 62, 12.5), { depth: 3 }),
		...solid("#3F9468", "M12 74C12 24 80 24 80 74Z", {
			marks: [
				line(
					"#A8DC8E",
					3,
					"M37 46H55L62 58 55 70H37L30 58ZM37 46L30 36M55 46L62 36M62 58H80M30 58H12",
				),
			],
		}),
		...solid("#E4C98A", slab(9, 70, 74, 11, 5), { depth: 2 }),
		...beady(88, 59, 2.6),
		line("#2E6B43", 1.8, "M87 67Q91 69 94 66"),
	],
	"Spider Hat": () => [spider("#62568F", 50, 60, 46)],
	"Bat headband": () => [
		...both(
			...solid(
				"#7358B0",
				"M56 62C62 44 76 32 96 30Q90 42 96 54 84 52 82 66 72 60 62 74Z",
				{ depth: 3 },
			),
			fill(SOOT, "M52 50L64 34 65 58Z"),
		),
		...rim("#F08A2E", 6),
		...solid(SOOT, oval(50, 63, 17), { depth: 3 }),
		...both(
			disc("#FFE27A", 57, 60, 4.4),
			disc(INK, 56.5, 60.5, 2),
			fill("#FFFFFF", "M52 69H57L54.5 75Z"),
		),
	],
	"Ghost hat 2022": () => [
		...both(line("#ECE8F8", 9, "M70 58Q80 56 84 46")),
		...solid(
			"#FAF8FF",
			"M22 84C28 64 22 22 50 22S72 64 78 84Q72 92 64 83 57 93 50 84 43 93 36 83 28 92 22 84Z",
		),
		...both(disc(INK, 59, 47, 3.6, 5), disc("#F9B8CC", 64, 56, 4, 2.6)),
		disc(INK, 50, 58, 3.4, 4.4),
	],
	"Adventure buddy hat": () => [
		...solid("#6B63B0", "M34 42C32 8 68 8 66 42Z", { depth: 3 }),
		line("#6B63B0", 5, "M64 32L74 24"),
		line("#8A5A3C", 2.4, "M75 36V7"),
		fill("#E8695F", "M76 6L94 13 76 20Z"),
		...dots("#FFFFFF", 5.5, 44, 28, 56, 28),
		...beady(45, 28.5, 2.8),
		...beady(57, 28.5, 2.8),
		...solid("#D9BE86", dome(38, 76, 33)),
		gleam(32, 53, 6, 36),
		...solid("#5F8F5A", "M18 64Q50 74 82 64L83 76Q50 86 17 76Z", { depth: 3 }),
		...solid("#E8D2A0", "M16 74Q50 84 84 74L97 84Q50 98 3 84Z", { depth: 3 }),
		disc(GOLD, 50, 66, 10),
		disc("#FFFFFF", 50, 66, 7.5),
		at(
			50,
			66,
			30,
			fill("#E0484F", "M-3 0L0-7 3 0Z"),
			fill(SOOT, "M-3 0L0 7 3 0Z"),
		),
	],
};
