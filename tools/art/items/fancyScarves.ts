/** Scarves with a creature, a season or a story in them. */

import type { SpriteLayer } from "../../../src/art/draw";
import { disc, drop, fill, line, sparkle } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import { SpeciesId } from "../../../src/data/species";
import { vividColorMap } from "../../../src/data/vividColors";
import { Vivid } from "../../../src/data/vivids";
import {
	at,
	CREAM,
	dots,
	GOLD,
	INK,
	lit,
	oval,
	RAINBOW,
	type Recipe,
	SOOT,
	scattered,
	sized,
	slab,
	solid,
} from "./brushes";
import type { Coat } from "./ornaments";
import {
	bat,
	bead,
	beady,
	bolt,
	creature,
	gem,
	smile,
	snowflake,
	star,
	ZOLT,
} from "./ornaments";
import { BAND, chain, scarf, stripes, TAIL } from "./scarves";

/**
 * Casts the map's entry to Coat for the compiler only; nothing is checked when it runs. Callers
 * take `primary`, `secondary` and `eye` out of the result straight away, so a vivid without an
 * entry would throw there, when the recipe is called and not when the module loads. A vivid passed
 * to this needs all three colours in the map. The Royal Estrangement scarf goes round it by
 * writing its own three colours out.
 */
const coatOf = (vivid: Vivid) => vividColorMap[vivid] as Coat;

/** Where a pattern shows: along the band and on the hanging end. */
const SPOTS = "14 40, 29 47, 44 50, 85 41, 69 72";

/** A band, and a tail of its own kind under it. */
const wrap = (colour: string, tail: SpriteLayer[], ...marks: SpriteLayer[]) => [
	...tail,
	...solid(colour, BAND, { depth: 4, marks }),
];

/** The scarf of a first companion, with its likeness on a badge. */
const starter = (
	species: SpeciesId,
	colour: string,
	sign: (x: number, y: number) => SpriteLayer,
) => [
	...scarf(colour, { marks: scattered("13 39, 85 41, 68 66, 71 78", sign) }),
	...bead(lit(colour, 0.75), 36, 59, 18),
	creature(species, 1, 35.5, 58, 27),
];

/**
 * Puts the caller's marks ahead of the flakes in the same list, so stripes or trim lie under the
 * snow and never cross it. `flakes` also colours the ends of the scarf, which keeps the two
 * matched. Three flakes of size 7 are marks of the scarf itself, while the larger one at 69 72 is
 * added after the finished scarf and so lies over whatever the scarf has drawn there. Layers a
 * caller wants behind everything, such as the second tail of the blue scarf, have to come before
 * this call.
 */
const snowy = (colour: string, flakes: string, ...marks: SpriteLayer[]) => [
	...scarf(colour, {
		marks: [
			...marks,
			...scattered("18 42, 38 49, 85 41", (x, y) => snowflake(flakes, x, y, 7)),
		],
		ends: flakes,
	}),
	snowflake(flakes, 69, 72, 8),
];

/** The sea serpent, curled around the neck. */
const estrangement = (
	{ primary, secondary, eye }: Coat,
	...marks: SpriteLayer[]
) => [
	...chain(6, (x, y) => [
		at(x, y + 6, (50 - x) * 0.6, fill(secondary, "M-7 0L0 14 7 0Z")),
	]),
	line(primary, 9, "M16 44Q12 60 18 72"),
	fill(secondary, "M18 68L6 86 19 81 30 87Z"),
	line(secondary, 2.5, BAND),
	...wrap(primary, [], ...chain(7, (x, y) => [disc(secondary, x, y + 1, 2.6)])),
	fill(secondary, "M62 52L48 50 54 60 44 66 58 70Z"),
	line(secondary, 3, "M56 62C56 44 80 44 94 62 96 78 56 82 56 62Z"),
	...solid(primary, "M56 62C56 44 80 44 94 62 96 78 56 82 56 62Z", {
		depth: 3,
	}),
	disc(eye, 71, 60, 8),
	...beady(72.5, 60.5, 4.2),
	disc(eye, 88, 65, 1.6),
	...marks,
];

/**
 * Draws eight rows of shallow arcs, 7 apart, from y 28 down to y 77. Each `q5 8 10 0` moves 10 to
 * the right and dips 4 at its middle, half of its control point's 8. Even rows start at x -5 and
 * odd rows at 0, so each arc hangs below the joint of two arcs above it, as fish scales do. Eleven
 * arcs span 110, so a row runs from -5 to 105 or from 0 to 110 and covers the full width of 100
 * either way. Band and tail of the Mermaid scarf use the same grid.
 */
const scales = (colour: string) =>
	Array.from({ length: 8 }, (_, row) =>
		line(
			colour,
			1.8,
			`M${row % 2 ? 0 : -5} ${28 + row * 7}${"q5 8 10 0".repeat(11)}`,
		),
	);

/**
 * Each entry is a function, so its layers are built afresh on every call. The table is Partial: a
 * lookup can find nothing, and callers have to allow for that. Order in a list is depth, later
 * layers covering earlier ones, which is why tails come first and faces last. Rainbow silk lines
 * are 3.8 wide but about 3 apart along the band, so no gap shows between colours. Bejeweled pink
 * picks its gems by x: of SPOTS, 29, 85 and 69 are odd and turn blue, 14 and 44 are even and turn
 * cream.
 */
export const fancyScarves: Partial<Record<ItemName, Recipe>> = {
	"Bubblegum scarf": () => [
		...scarf("#FF9ACB", {
			marks: scattered(SPOTS, (x, y) => bead("#7FE0E8", x, y, 4.5)),
			ends: "#7FE0E8",
		}),
		...bead("#FFB8DC", 36, 62, 16),
		...bead("#FFB8DC", 17, 72, 6),
	],
	"Paisley cowboy scarf": () => [
		...solid("#2F5FB0", "M5 28Q50 46 95 28L92 44 52 88Q50 90 48 88L8 44Z", {
			marks: [
				...scattered("31 55 -100, 68 55 80, 50 69 10", (x, y, turn) => {
					// The curl is drawn around 0 0, not at its place on the cloth, because `at`
					// turns it and then carries it to its spot; a path in cloth coordinates would
					// land far away. One constant serves both the fill and the white outline, so
					// the two can't drift apart when the shape is edited. The third number of each
					// group in the list is the turn: the curl at 31 55 gets -100, the one at 68 55
					// gets 80 and the lowest, at 50 69, gets 10.
					const curl = "M0 9C-9 9-9-3-1-4 4-5 4-9 1-12 12-9 11 9 0 9Z";
					return at(
						x,
						y,
						turn,
						fill("#4FC4D4", curl),
						line("#FFFFFF", 1.7, curl),
						line("#FFFFFF", 1.5, "M-1 4Q4 4 5-2"),
					);
				}),
				...dots(
					"#FFFFFF",
					1.6,
					50,
					53,
					45,
					55,
					55,
					55,
					38,
					67,
					63,
					67,
					16,
					46,
					85,
					46,
					50,
					83,
				),
			],
		}),
		...solid("#5588D4", "M5 26Q50 46 95 26L94 38Q50 58 6 38Z", { depth: 3 }),
		...chain(7, (x, y) => [disc(CREAM, x, y - 3, 1.8)]),
	],
	"Rainbow silk scarf": () => [
		...RAINBOW.flatMap((colour, i) => [
			line(
				lit(colour, 0.15),
				3.8,
				`M${54 + i * 2} 52C${40 + i * 3} 66 ${56 + i * 3.4} 74 ${38 + i * 4} ${88 + i}`,
			),
			line(
				lit(colour, 0.15),
				3.8,
				`M62 ${46 + i}C78 ${48 + i * 3} 76 ${62 + i * 3} ${94 - i * 1.4} ${62 + i * 3.4}`,
			),
		]),
		...RAINBOW.map((colour, i) =>
			line(
				lit(colour, 0.15),
				3.8,
				`M6 ${27 + i * 3}Q50 ${49 + i * 3.4} 94 ${27 + i * 3}`,
			),
		),
		...bead("#FFF6FB", 61, 49, 8),
	],
	"Sorrow scarf": () =>
		starter(SpeciesId.Sad, "#4E8FD0", (x, y) => drop("#D6F3FE", x, y, 4)),
	"Anxiety scarf": () =>
		starter(SpeciesId.Anxious, "#9A86D6", (x, y) =>
			line("#FFF3B8", 2, `M${x - 6} ${y + 2}l3-5 3 5 3-5 3 5`),
		),
	"Angry scarf": () =>
		starter(SpeciesId.Anger, "#DE4A3F", (x, y) => bolt("#FFD24D", x, y, 6)),
	"Envious scarf": () =>
		starter(SpeciesId.Envy, "#3FA96F", (x, y) =>
			sized(x, y, 1, disc("#E8FAD9", 0, 0, 5.5, 3.4), disc(INK, 1, 0, 2)),
		),
	"Ghostly scarf 2022": () => [
		...wrap(
			"#DDD8F5",
			[],
			line("#FFFFFF", 3, "M8 36q8 10 16 6t18 6 18 0 16-4 16-8"),
		),
		...solid(
			"#FBFAFF",
			"M46 60C46 34 82 34 82 60 82 74 86 82 94 86 84 92 78 88 74 85 70 92 62 90 60 84 50 86 46 76 46 60Z",
			{ depth: 4 },
		),
		disc(INK, 57, 57, 3, 4.4),
		disc(INK, 70, 57, 3, 4.4),
		disc(INK, 63.5, 67, 2.8, 3.6),
	],
	"Black cat scarf 2022": () => [
		...wrap(SOOT, [
			line(SOOT, 9, "M80 46C90 64 70 72 78 84 82 90 90 86 89 81"),
			disc("#FFFFFF", 89, 81, 4.6),
		]),
		line("#8E8AB0", 2, "M56 42Q76 40 90 32"),
		...solid("#575277", "M14 56L14 36 27 45H39L52 36V56C56 80 10 80 14 56Z", {
			depth: 3,
		}),
		fill("#F9A0B0", "M17 42L23 47 17 51ZM49 42L43 47 49 51ZM30 63H36L33 67Z"),
		line("#FFE27A", 2.4, "M20 58Q24 62 28 58M38 58Q42 62 46 58"),
		line("#D5CFE4", 1.3, "M22 66L8 65M22 68L10 72M44 66L58 65M44 68L56 72"),
	],
	"Trick or treat scarf 2022": () => [
		...scarf("#F58A2A", {
			marks: stripes(Array(7).fill("#6B4A9B"), 16),
			ends: "#6B4A9B",
		}),
		...solid("#F58A2A", "M24 48L40 52 38 86H20Z", { depth: 2 }),
		...bead("#F0607C", 26, 66, 6),
		...bead("#7FE0A8", 34, 67, 5),
		fill("#FFE27A", "M62 72L60 60 67 66 72 57 75 66 83 61 79 72Z"),
		...solid("#54457F", slab(17, 69, 24, 19, 5), { depth: 2 }),
		...solid("#54457F", slab(59, 69, 24, 19, 5), { depth: 2 }),
		smile(29, 77, 0.6, "#FFB45E"),
		smile(71, 77, 0.6, "#FFB45E"),
	],
	"Witch scarf 2022": () => [
		...scarf("#8A5FC4", {
			marks: [
				line("#8FE06A", 3, "M0 38Q50 68 100 38M56 84L84 78"),
				star("#FFE27A", 84, 38, 4.5),
				star("#FFE27A", 69, 68, 6),
			],
			ends: "#8FE06A",
		}),
		disc("#FFE27A", 33, 55, 15),
		bat("#38324F", 33, 55, 17),
	],
	"Golden rabbit scarf 2023": () => [
		...scarf("#D62F3C", {
			marks: [
				line(GOLD, 2.6, "M0 25Q50 55 100 25M0 38Q50 68 100 38M56 82L84 76"),
				sparkle(GOLD, 68, 68, 6),
			],
			ends: GOLD,
		}),
		at(27, 54, -14, disc(GOLD, 0, -8, 3.6, 11)),
		at(32, 54, 18, disc("#E0A422", 0, -8, 3.6, 11)),
		disc("#FFE9A8", 52, 72, 4.5),
		...solid(GOLD, oval(38, 70, 14, 11), { depth: 3 }),
		disc("#FFD45E", 26, 60, 10, 8.5),
		disc(GOLD, 26, 79, 6, 3),
		disc("#A3232E", 23, 59, 1.8),
	],
	"Red snowflake scarf": () => snowy("#D63B4C", "#FFFFFF"),
	"Blue snowflake scarf": () => [
		line("#3468B8", 13, "M50 54C52 68 38 74 44 88"),
		line("#FFFFFF", 2.5, "M39 84L48 82"),
		...snowy("#4482D6", "#FFFFFF"),
	],
	"Striped snowflake scarf": () =>
		snowy(
			"#2F9468",
			"#FFFFFF",
			line("#D63B4C", 5, "M8 0V60M28 0V60M48 0V60M94 0V60M56 84L84 80"),
			line("#D63B4C", 12, "M76 0V50"),
		),
	"Bright snowflake scarf": () =>
		snowy(
			"#FFE22E",
			"#F0388E",
			line("#FF7A1E", 3.5, "M0 39Q50 69 100 39M56 85L84 80"),
		),
	"Zolt Gluttony scarf": () => [
		...scarf(ZOLT.secondary, {
			marks: scattered(SPOTS, (x, y) => bolt(ZOLT.primary, x, y, 8)),
			ends: ZOLT.primary,
		}),
		disc("#8E3A2A", 35, 62, 21),
		creature(SpeciesId.Gluttony, 1, 34, 61, 32, ZOLT),
	],
	"Parasite scarf": () => {
		// In this table only this scarf and the Alkaline Estrangement scarf take their colours
		// from the vivid map, so a change to those vivids there changes the scarves too. The other
		// recipes carry fixed colours or, for Zolt, the shared ZOLT coat. The white of the eye,
		// the mouth and the teeth stay fixed here whatever the coat is.
		const { primary, secondary, eye } = coatOf(Vivid.Parasitic);
		// The tail is listed from its tip upwards, sizes 4, 5.5, 7 and 8, so each larger bead laps
		// over the smaller one below it. Along the band each leg comes before its own bead, which
		// hides where the leg starts; beads with an even index are primary and odd ones secondary.
		// The head follows so that it covers the beads behind it. Mouth precedes teeth: at the x
		// of a tooth's tip the mouth reaches about y 71.2, and the tips stop at 71, so they stay
		// inside it.
		return [
			...scattered("80 84 4, 76 77 5.5, 79 67 7, 83 55 8", (x, y, size) =>
				bead(secondary, x, y, size),
			),
			...chain(7, (x, y, i) => [
				line(secondary, 3, `M${x} ${y}l-2 15`),
				...bead(i % 2 ? secondary : primary, x, y + 1, 10),
			]),
			...solid(primary, oval(30, 60, 16), { depth: 3 }),
			disc("#FFFFFF", 30, 56, 8),
			...bead(eye, 31, 56, 5),
			fill("#7B2F46", "M21 67Q30 77 39 67Z"),
			fill("#FFFFFF", "M24 67L26.5 71 29 67ZM31 67L33.5 71 36 67Z"),
		];
	},
	"Doge scarf": () => [
		...wrap(
			"#E4A552",
			[
				line("#E4A552", 10, "M80 48C94 62 88 78 76 76 70 74 72 66 77 66"),
				disc(CREAM, 77, 66, 5),
			],
			line(CREAM, 6, "M0 42Q50 72 100 42"),
		),
		...solid(
			"#EDB566",
			"M16 58L18 37 31 46H43L56 37 58 58C64 88 10 88 16 58Z",
			{
				depth: 3,
				marks: [
					disc(CREAM, 37, 75, 20, 12),
					fill("#B9763C", "M20 42L27 47 20 51ZM54 42L47 47 54 51Z"),
				],
			},
		),
		...dots(CREAM, 2.4, 28, 52, 46, 52),
		disc("#FFFFFF", 28, 59, 4),
		disc("#FFFFFF", 46, 59, 4),
		...beady(29.5, 59, 2.8),
		...beady(47.5, 59, 2.8),
		disc(INK, 36, 67, 4, 3),
		line(INK, 1.6, "M29 73Q33 75 36 71 40 76 45 72"),
	],
	"Jellyfish scarf": () => [
		...[14, 28, 42, 58, 72, 86].map((x, i) =>
			line(
				i % 2 ? "#F7A8DC" : "#A8B8FA",
				4,
				`M${x} ${54 - Math.abs(x - 50) / 4}q-6 8 0 13t0 13 ${i % 2 ? "0 11" : "1 5"}`,
			),
		),
		...chain(9, (x, y) => [disc("#F7C4EA", x, y + 12, 6)]),
		...wrap(
			"#C4A0F2",
			[],
			...dots("#EBDDFF", 3.2, 16, 38, 27, 46, 74, 46, 85, 38),
		),
		smile(50, 46, 0.85, "#54357F"),
	],
	"Serpent scarf": () => [
		...wrap(
			"#45B880",
			[
				line("#2E9B6A", 8, "M20 46C10 62 28 68 18 82"),
				line("#2E9B6A", 4, "M18 82Q14 88 20 92"),
			],
			...scattered(SPOTS, (x, y) => sparkle("#FFE27A", x, y, 7)),
		),
		line("#E8404F", 2.4, "M60 80V89L56 94M60 89L64 94"),
		line("#58C990", 13, "M82 42C82 56 62 52 61 66"),
		...solid("#58C990", "M47 68C47 54 74 54 74 68 72 88 49 88 47 68Z", {
			depth: 3,
		}),
		...[54, 67].flatMap((x) => [
			disc("#FFF3B8", x, 69, 4.2),
			...beady(x, 69.5, 2.6),
		]),
	],
	"Mermaid scarf": () => [
		...wrap(
			"#3FC1BE",
			[
				...solid(
					"#B592F0",
					"M66 72C56 76 48 84 48 94 58 94 66 90 68 84 72 90 82 92 90 88 86 78 78 74 72 72Z",
					{ depth: 2 },
				),
				...solid("#35ADB4", "M52 48L78 42Q80 62 72 77H65Q62 62 52 48Z", {
					depth: 3,
					marks: scales("#B8F5EA"),
				}),
			],
			...scales("#B8F5EA"),
		),
		star("#FF9E87", 64, 49, 12),
		...bead("#FFFFFF", 64, 49, 3.4),
	],
	"Bejeweled pink scarf": () => [
		...scarf("#EE5FA5", {
			marks: [line(GOLD, 2.4, "M0 39Q50 69 100 39")],
			ends: GOLD,
		}),
		...scattered(SPOTS, (x, y) =>
			gem(x % 2 ? "#A8E4FA" : "#FFE9A8", x, y - 1, 6),
		),
		disc(GOLD, 64, 49, 11),
		gem("#B5EEFF", 64, 49, 9),
		sparkle(GOLD, 40, 70, 7),
		sparkle(GOLD, 90, 62, 5),
	],
	"Royal Estrangement scarf": () =>
		estrangement(
			{ primary: "#6B3FB8", secondary: GOLD, eye: "#FFFFFF" },
			fill(GOLD, "M63 50L61 38 68 43 73 35 77 44 85 42 80 53Z"),
			disc("#E8304F", 72, 46, 2.2),
		),
	"Alkaline Estrangement scarf": () => estrangement(coatOf(Vivid.Alkaline)),
	"Cake scarf": () => [
		...solid("#F4CF96", TAIL, {
			depth: 3,
			marks: [line("#E0577F", 4, "M54 70L84 64M54 81L84 75")],
		}),
		...solid("#F4CF96", "M7 27Q50 49 93 27L95 50Q50 76 5 50Z", {
			depth: 4,
			marks: [
				line("#E0577F", 4, "M0 42Q50 71 100 42"),
				...chain(8, (x, y) => [disc("#FFFFFF", x, y - 5, 8)]),
			],
		}),
		...chain(5, (x, y) => bead("#E0384F", x, y - 4, 4.5)),
	],
};
