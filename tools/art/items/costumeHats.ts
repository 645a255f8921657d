/** The hats of trades and holidays, and things that were never meant to be hats. */

import { disc, drop, fill, line } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	around,
	at,
	bands,
	both,
	CREAM,
	dark,
	dots,
	GOLD,
	gleam,
	INK,
	leaf,
	type Recipe,
	rim,
	SOOT,
	scattered,
	slab,
	solid,
} from "./brushes";
import { dome } from "./hats";
import { bead, snowflake } from "./ornaments";

/**
 * Each recipe lists its layers from back to front on a field roughly 100 units square with x 50 as
 * the middle, so moving an entry changes what it hides. Helpers such as solid, bead and rim give
 * lists and need spreading, while fill, line, disc and at give one layer. In the pinwheel, i * 90
 * + 20 turns the four vanes to 20, 110, 200 and 290 degrees, evenly round the pin at 50, 28. On
 * the ice cream, the sign of a sprinkle's turn also picks its colour: 20, 60 and 10 come out
 * white, -40, -30 and -50 blue, so flipping a sign recolours it.
 */
export const costumeHats: Partial<Record<ItemName, Recipe>> = {
	"Pinwheel hat": () => [
		...solid("#FFD24D", dome(50), {
			marks: [
				fill("#EE5A6E", "M50 48Q30 60 34 92H0V48Z"),
				fill("#5A9BEA", "M50 48Q70 60 66 92H100V48Z"),
			],
		}),
		line(CREAM, 4, "M50 52V28"),
		...["#EE5A6E", "#FFC42E", "#4CC89B", "#5A9BEA"].map((colour, i) =>
			at(
				50,
				28,
				i * 90 + 20,
				fill(colour, "M0 0V-24Q16-18 13-6Z"),
				fill(dark(colour, 0.2), "M0 0L13-6 12 0Z"),
			),
		),
		...bead("#FFFFFF", 50, 28, 4),
	],
	"Death cap mushroom": () => [
		...solid(
			"#F3EBD6",
			"M40 46H60L62 70Q74 76 70 84 50 90 30 84 26 76 38 70Z",
			{ depth: 4 },
		),
		fill("#FFFDF4", "M39 58H61L68 70Q62 74 58 70 50 76 42 70 38 74 32 70Z"),
		disc("#D9CFB0", 50, 52, 42, 8),
		...solid("#A8B860", "M5 50C10 28 30 14 50 14S90 28 95 50Q50 58 5 50Z", {
			marks: dots("#D3DC9A", 4.5, 24, 41, 76, 41),
		}),
		disc("#FFFBEA", 50, 31, 12, 11),
		fill("#FFFBEA", slab(43, 36, 14, 11, 3)),
		...dots("#4F5A34", 3.2, 45, 32, 55, 32),
		line("#4F5A34", 1.5, "M48 42V46M52 42V46"),
	],
	"Jester Hat": () => [
		...solid("#F7C13C", "M34 76C34 48 40 28 52 16 54 34 66 50 66 76Z"),
		...solid("#8A5FC4", "M16 76C22 62 20 50 9 52 12 28 46 32 50 80Z"),
		...solid("#36B08A", "M84 76C78 62 80 50 91 52 88 28 54 32 50 80Z"),
		...rim("#E0485F", 10, 86),
		...scattered("9 57, 52 14, 91 57", (x, y) => bead("#FFDA55", x, y, 6.5)),
	],
	"Viking Hat": () => [
		...both(
			...solid(CREAM, "M76 68C98 64 102 38 88 16 88 38 84 46 70 50Z", {
				depth: 3,
			}),
		),
		...solid("#A6AFC6", dome(34, 78, 35)),
		gleam(33, 51, 7, 30),
		fill("#B57C4A", "M45 33H55V78H45Z"),
		...rim("#B57C4A", 11, 86),
		...dots(
			"#FFE2A8",
			2.3,
			21,
			78,
			35,
			81,
			50,
			82,
			65,
			81,
			79,
			78,
			50,
			44,
			50,
			56,
			50,
			68,
		),
	],
	"Chef Hat": () => [
		...solid(
			"#FFFDFA",
			"M22 70V52C0 48 4 18 28 22 34 4 66 4 72 22 96 18 100 48 78 52V70Z",
		),
		line("#D5CFE4", 3, "M36 66Q36 52 32 44M50 68V42M64 66Q64 52 68 44"),
		...solid("#EFEBF7", "M19 64Q50 72 81 64L83 82Q50 92 17 82Z", { depth: 4 }),
	],
	"Pizza Hat": () => [
		...solid("#FFD25E", "M50 8L84 74Q50 84 16 74Z", {
			marks: [
				...scattered("51 34, 37 58, 64 62", (x, y) => bead("#D9483E", x, y, 8)),
				leaf(52, 52, 11, 50, "#4CA05F"),
				leaf(48, 73, 9, -20, "#4CA05F"),
			],
		}),
		...rim("#D9964E", 12, 87),
		fill("#FFD25E", "M30 72H42V80a3 3 0 0 1-6 0V78a3 3 0 0 1-6 0Z"),
	],
	"Ice cream hat": () => [
		at(
			52,
			58,
			14,
			...solid("#E4A85E", "M-20 0L-2-50Q0-53 2-50L20 0Z", {
				depth: 4,
				marks: [
					line(
						"#B97A3C",
						2,
						"M-20-10L14-44M-14 0L18-32M0 0L20-20M20-10L-14-44M14 0L-18-32M0 0L-20-20",
					),
				],
			}),
		),
		...solid(
			"#F9A8C6",
			"M16 74C14 40 86 40 84 74 94 80 86 88 78 84 76 94 66 94 64 85 56 90 48 88 44 85 42 96 30 96 30 85 18 90 6 82 16 74Z",
			{ depth: 4 },
		),
		...scattered(
			"32 66 20, 46 59 -40, 62 64 60, 52 75 10, 72 73 -30, 27 77 -50",
			(x, y, turn) =>
				at(
					x,
					y,
					turn,
					line(turn > 0 ? "#FFFFFF" : "#5FB8D9", 3, "M-2.5 0H2.5"),
				),
		),
	],
	"Felt fedora": () => [
		...solid(
			"#858AA3",
			"M22 74C22 54 26 36 34 30Q50 40 66 30C74 36 78 54 78 74Q50 84 22 74Z",
		),
		line("#6A6E88", 3, "M38 41Q42 48 39 55M62 41Q58 48 61 55"),
		...solid(SOOT, "M22 61Q50 70 78 61V76H22Z", { depth: 2 }),
		leaf(71, 69, 25, 28, "#E0584F"),
		...solid("#9A9FB8", "M4 68C24 76 62 76 96 76 94 94 16 98 4 68Z", {
			depth: 3,
		}),
	],
	"Pirate Hat": () => {
		// The outline starts at the left tip 4, 66, rises to 50, 28 and comes down to the right
		// tip 96, 66; the rest is the sagging lower edge back to the start. The gold trim below
		// repeats that first stretch, up to 96 66, as its own open path, because stroking the
		// whole constant would trim the lower edge as well. Reshaping the top here therefore means
		// making the same change in the trim, or the gold will leave the edge.
		const hat =
			"M4 66C20 62 20 28 50 28S80 62 96 66C92 82 74 80 50 86 26 80 8 82 4 66Z";
		// The red band goes first so that the black hat covers its upper part and leaves only the
		// lower strip in view. The two crossed strokes meet at 50, 69 and come before the skull,
		// which lies above the crossing. The skull is a disc centred at 50, 52 with a small slab
		// for the jaw, from 44 to 56 across and 57 to 66 down, in the same cream so that the two
		// merge into one shape. The eyes sit 4.5 units either side of the middle and must stay
		// last, since the cream disc would cover them.
		return [
			...solid("#D9484E", "M14 70H86V81Q50 94 14 81Z", { depth: 2 }),
			...solid(SOOT, hat),
			line(GOLD, 3.5, "M4 66C20 62 20 28 50 28S80 62 96 66"),
			line(CREAM, 4, "M35 62L65 76M65 62L35 76"),
			disc(CREAM, 50, 52, 11, 10),
			fill(CREAM, slab(44, 57, 12, 9, 2)),
			...dots(SOOT, 3, 45.5, 53, 54.5, 53),
		];
	},
	"Plunger Hat": () => [
		...solid("#DDB074", slab(45, 5, 10, 52, 5), { depth: 3 }),
		...solid("#B83238", slab(39, 46, 22, 14), { depth: 3 }),
		...solid("#D9484E", dome(54, 78, 31)),
		gleam(33, 66, 5, 50),
		...solid(
			"#B83238",
			"M17 75Q50 84 83 75 88 80 83 84 50 93 17 84 12 80 17 75Z",
			{ depth: 2 },
		),
	],
	"Karen Hair": () => [
		// Short and spiky behind, long and pointed in front.
		...solid(
			"#B98A48",
			"M12 82C4 62 8 44 18 36L14 25 27 27 29 14 41 20 50 8 58 19 71 13 73 26 86 28 82 39C94 50 95 66 88 82Q50 70 12 82Z",
			{ depth: 3 },
		),
		...solid(
			"#F2CB6C",
			"M34 30C56 14 84 26 91 50 96 66 96 82 92 97 85 93 81 87 80 78 62 79 44 71 33 57 28 64 24 72 22 80 20 88 15 94 8 97 3 72 8 42 34 30Z",
			{
				depth: 3,
				marks: [
					line(
						"#DBAB54",
						1.8,
						"M36 36Q46 60 80 73M34 40Q18 52 14 84M60 30Q84 42 88 84",
					),
					line("#FFF0BF", 2.4, "M47 36Q60 54 82 63M25 44Q14 58 11 80"),
				],
			},
		),
		at(
			57,
			35,
			14,
			line("#6B3F2A", 3, "M-22-2H22"),
			...[-22, 3].map((x) => fill("#6B3F2A", slab(x, -7, 19, 14, 6))),
			line("#C9A088", 1.8, "M-16 2L-12-3M9 2L13-3"),
		),
	],
	"Tinfoil Hat": () => [
		...solid(
			"#C4CCDE",
			"M12 80L22 62 28 46 42 32 46 18 62 6 58 22 64 36 76 52 79 64 89 80 70 87 50 85 30 88Z",
			{
				depth: 4,
				marks: [
					fill(
						"#F4F7FD",
						"M28 46L46 40 36 62ZM46 18L62 6 50 30ZM50 58L64 50 60 74ZM14 78L32 68 30 86Z",
					),
					fill(
						"#939DB8",
						"M46 40L64 36 50 58ZM36 62L52 72 32 68ZM64 50L79 64 60 74Z",
					),
					line("#7F89A6", 1.8, "M14 74L34 79 52 75 68 79 86 73"),
				],
			},
		),
		line("#6F9BE0", 2.6, "M73 12Q78 18 74 25M81 7Q89 18 83 30"),
	],
	"Watermelon hat": () => [
		...solid("#4CB068", dome(26), {
			marks: both(
				line(
					"#237A4A",
					5.5,
					"M52 24l8 14-3 10 8 12-3 14M62 26l14 12-1 10 10 12",
				),
			),
		}),
		line("#7A6A3A", 3.5, "M50 27q-2-10 6-10t2 5"),
		gleam(29, 46, 7, 28),
		...rim("#EAF7D0", 16, 85),
		...rim("#F4586E", 12, 87),
		...scattered("22 79, 36 82, 50 83, 64 82, 78 79", (x, y) =>
			drop(INK, x, y, 2.6),
		),
	],
	"Red Sunglasses": () => [
		line("#C6303C", 5, "M42 64Q50 58 58 64"),
		...both(
			...solid(
				"#E8404F",
				"M54 60Q74 52 96 54C96 76 88 85 74 85 60 85 54 74 54 60Z",
				{ depth: 2 },
			),
			fill(
				"#3C3560",
				"M60 64Q74 58 90 60C89 74 84 80 74 80 65 80 60 73 60 64Z",
			),
		),
		line("#A9A2DC", 2.6, "M19 71L26 64M25 75L34 66M67 72L74 65M73 75L83 65"),
	],
	"Pilot Hat": () => [
		...solid("#3F5294", "M17 64L5 44Q50 14 95 44L83 64Q50 74 17 64Z"),
		gleam(24, 44, 6, 66),
		...solid("#2C3560", "M16 62Q50 70 84 62V76H16Z", { depth: 2 }),
		line(GOLD, 3, "M18 68Q50 75 82 68"),
		...both(fill(GOLD, "M52 45L78 42Q74 49 68 49 66 55 52 55Z")),
		...bead("#FFE27A", 50, 49, 7),
		...solid(SOOT, "M15 74Q50 80 85 74C84 96 16 96 15 74Z", { depth: 2 }),
		line("#8E8AB0", 2.4, "M28 83Q36 86 44 86"),
	],
	"Legionnaire Hat": () => [
		...solid("#DE3F46", "M12 42C14-6 86-6 88 42L66 54H34Z", {
			marks: around(24, 50, 54, line("#B02A38", 1.8, "M0-20V-54")),
		}),
		line(GOLD, 6, "M31 50C36 28 64 28 69 50"),
		...solid("#D9A845", dome(40, 78, 35)),
		gleam(32, 56, 6, 36),
		...both(
			...solid("#C48F30", "M76 72H89Q92 88 84 96 76 90 76 72Z", { depth: 2 }),
		),
		...solid("#FFD863", "M13 72L50 62 87 72V80L50 76 13 80Z", { depth: 2 }),
		...bead("#DE3F46", 50, 68, 5),
	],
	"Santa hat": () => [
		...solid(
			"#DE3F46",
			"M87 76C86 44 70 18 46 18 24 18 10 34 8 54H17C20 46 24 44 27 44 20 56 15 66 13 76Z",
		),
		gleam(42, 32, 7, 60),
		...bead("#FFFFFF", 12, 58, 10),
		...scattered("17 77, 83 77, 30 80, 70 80, 43 82, 57 82", (x, y) => [
			disc("#DAD5EA", x + 1, y + 1.5, 9.5),
			disc("#FFFFFF", x, y, 9),
		]),
	],
	"Witch hat 2022": () => [
		...solid("#54457F", "M3 78C20 68 80 68 97 78 88 96 12 96 3 78Z", {
			depth: 3,
		}),
		...solid(
			"#63528F",
			"M25 76C34 54 34 28 48 10 62 4 76 12 84 28 74 22 66 22 61 25 64 44 70 60 75 76Q50 86 25 76Z",
		),
		fill("#F08A2E", "M30 61Q50 69 70 61L75 76Q50 86 25 76Z"),
		line("#FFE27A", 3.2, slab(43, 66, 14, 13, 2)),
		gleam(42, 38, 8, 16),
	],
	"Pumpkin hat 2022": () => [
		line("#4F8A4F", 7, "M50 36Q48 24 56 19"),
		leaf(48, 33, 20, -66, "#5FB060"),
		...solid(
			"#F58A2A",
			"M16 82C-4 56 16 26 40 34Q50 29 60 34C84 26 104 56 84 82Q50 92 16 82Z",
			{ marks: both(line("#DB6E1A", 2.6, "M60 34Q80 56 68 88")) },
		),
		...both(fill("#6B3420", "M56 58L64 46 72 58Z")),
		fill(
			"#6B3420",
			"M28 65L40 69 43 74 47 70H53L57 74 60 69 72 65C64 86 36 86 28 65Z",
		),
		gleam(21, 50, 6, 28),
	],
	"Candy corn hat": () => [
		...solid(
			"#FFF8EA",
			"M42 14Q50 2 58 14L62 23a5 5 0 0 0 3 9 5 5 0 0 0 5 9L85 74Q88 88 50 88T15 74Z",
			{ marks: bands(["#FF8A2E", "#FFD23D"], 30, 29, 12) },
		),
		gleam(35, 49, 8, 24),
	],
	"Pile of snow hat 2022": () => [
		...solid("#BFE6FA", "M17 78L21 96 27 80ZM71 80L77 97 83 78Z", { depth: 1 }),
		...solid(
			"#FAFDFF",
			"M10 80C2 70 12 60 22 60 22 46 32 42 38 42 42 28 62 28 66 44 76 44 80 52 79 60 92 60 98 74 88 81Q78 88 66 83 50 92 36 84 20 88 10 80Z",
		),
		line(
			"#C9DFF2",
			2.6,
			"M24 61Q34 66 44 62M56 52Q62 52 66 46M54 73Q68 74 78 62",
		),
		snowflake("#6FB5E4", 20, 32, 9),
		snowflake("#6FB5E4", 80, 24, 7),
	],
	"Cake hat": () => [
		line("#7FC6E3", 5, "M50 36V21"),
		drop("#FFB42E", 50, 12, 6),
		...solid("#F7A8C4", slab(28, 34, 44, 26), {
			depth: 4,
			marks: dots("#FFFFFF", 7, 32, 37, 44, 38, 56, 38, 68, 37),
		}),
		...solid("#F4CF96", "M14 62Q14 56 22 56H78Q86 56 86 62V81Q50 92 14 81Z", {
			marks: [
				line("#E0577F", 4, "M10 74Q50 84 90 74"),
				...dots("#FFFFFF", 8.5, 20, 59, 35, 61, 50, 62, 65, 61, 80, 59),
			],
		}),
		...bead("#E0384F", 21, 53, 5),
		...bead("#E0384F", 79, 53, 5),
	],
};
