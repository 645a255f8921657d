/** The trinkets from the back of a drawer. */

import {
	disc,
	fill,
	group,
	line,
	sparkle,
} from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	around,
	at,
	CREAM,
	dots,
	flower,
	GOLD,
	gleam,
	leaf,
	oval,
	type Recipe,
	SILVER,
	SOOT,
	scattered,
	slab,
	solid,
} from "./brushes";
import { dome, mushroom } from "./hats";
import { bead, gem } from "./ornaments";
import { chain, collar } from "./scarves";

/**
 * Layers are listed from back to front, so the order within a recipe matters: the lava lamp's
 * glass spans y 18 to 70, and its cap (5 to 19) and base (67 to 95) follow to cover both ends. The
 * mic and the pencil are drawn upright around 0 0 and then placed and turned as a whole by `at`,
 * so edit them in those upright coordinates. The pencil's barrel ends at y 16 and its metal tip
 * starts at 32; the dark grip from 10 to 34 comes later and hides both joins.
 */
export const oddments: Partial<Record<ItemName, Recipe>> = {
	// The darker disc lies 5 to the right and 4 below the gold one and has the same radius, so a
	// crescent of it shows as the coin's thickness. The ring of 18 studs is one dot drawn 35 above
	// the origin and repeated around the coin's middle at 48 49. With a radius of 1.8 it covers
	// 33.2 to 36.8, which keeps it between the inner face, of radius 29, and the rim at 41. The
	// clock below makes its four ticks in the same way, so both centres must be given again to
	// `around` when a dial is moved.
	Tabloon: () => [
		disc("#C4841A", 53, 53, 41),
		...solid(GOLD, oval(48, 49, 41), { depth: 3 }),
		...around(18, 48, 49, disc("#C4841A", 0, -35, 1.8)),
		disc("#FFDE7A", 48, 49, 29),
		fill(
			"#C4841A",
			"M30 31H66V44H62Q61 38 54 38V62L59 64V69H37V64L42 62V38Q35 38 34 44H30Z",
		),
		sparkle("#FFFFFF", 22, 24, 9),
	],
	"Backwards clock": () => [
		...solid("#4FA8C4", oval(52, 55, 34), { depth: 4 }),
		disc(CREAM, 52, 55, 26),
		...around(4, 52, 55, line("#8E8AB0", 2.6, "M0-19V-22")),
		line(SOOT, 4, "M52 39V55L40 61"),
		disc("#E0484F", 52, 55, 3.4),
		line("#E0484F", 6, "M84 24C64 2 26 8 13 38"),
		fill("#E0484F", "M3 30L25 39 7 53Z"),
	],
	"Silver hairpin": () => [
		line("#8E98B4", 5, "M64 32L10 82M70 38L20 92"),
		line("#DDE2EE", 1.8, "M63 31L12 79"),
		line("#8E98B4", 2, "M80 42V64"),
		...bead("#9FD8F0", 80, 66, 5.5),
		...flower(68, 30, 24, "#CDD4E6", { middle: "#7FC6E3" }),
		gem("#9FD8F0", 68, 30, 7),
	],
	"Leather journal": () => [
		fill("#6B3E24", slab(22, 12, 60, 80, 6)),
		fill(CREAM, slab(26, 12, 53, 76, 3)),
		...solid("#A9683A", slab(15, 8, 60, 82, 6), {
			depth: 3,
			marks: [fill("#8A5030", "M10 0H26V100H10Z")],
		}),
		line(
			"#E4B884",
			1.8,
			"M31 15h5m4 0h5m4 0h5m4 0h5M31 83h5m4 0h5m4 0h5m4 0h5M16 24H25M16 49H25M16 74H25",
		),
		leaf(42, 42, 22, 30, "#D9A066"),
		fill("#6B3E24", slab(54, 48, 32, 15, 6)),
		...bead(GOLD, 62, 55.5, 5),
	],
	"Karaoke mic": () => [
		at(
			56,
			44,
			38,
			...solid("#E8578E", "M-12 0H12L7 54Q0 58-7 54Z", { depth: 3 }),
			...solid(SILVER, oval(0, -16, 21), {
				depth: 4,
				marks: [
					line(
						"#8791AD",
						1.6,
						"M-12-40V8M0-40V8M12-40V8M-22-28H22M-22-17H22M-22-6H22",
					),
				],
			}),
			fill(GOLD, slab(-16, -1, 32, 8)),
			fill(CREAM, slab(-3, 16, 6, 12, 3)),
		),
		line("#7A62D0", 3, "M19 36V14L32 11V31"),
		...dots("#7A62D0", 5, 15, 36, 28, 32),
	],
	"Mechanical pencil": () => [
		at(
			50,
			50,
			45,
			line(SOOT, 2.5, "M0 48V57"),
			fill("#F590B4", slab(-5, -57, 10, 12, 3)),
			...solid(SILVER, "M-9 32H9L2 51H-2Z", { depth: 2 }),
			...solid("#4E8FE0", slab(-9, -48, 18, 64, 3), { depth: 4 }),
			fill(SOOT, slab(-10, 10, 20, 24, 3)),
			line("#8E8AB0", 1.6, "M-7 16H7M-7 22H7M-7 28H7"),
			line("#A9B1C8", 4, "M6-42H14V-16"),
		),
	],
	"Gold knight": () => [
		...solid(
			GOLD,
			"M30 78C30 62 46 56 46 44L28 52Q16 52 15 41L38 20 40 7 50 16C78 18 82 52 72 78Z",
			{ marks: [line("#D9941E", 6, "M54 18C76 26 78 52 70 76")] },
		),
		disc("#7A4B1A", 40, 30, 3),
		disc("#7A4B1A", 21, 43, 1.6),
		gleam(42, 64, 6, 30),
		...solid("#E4A626", slab(25, 74, 52, 9), { depth: 2 }),
		...solid(GOLD, slab(19, 82, 64, 11, 5), { depth: 3 }),
	],
	"Black diamonds": () => [
		gem("#4F4A6B", 24, 70, 19),
		gem("#4F4A6B", 78, 72, 16),
		gem("#35304A", 52, 38, 31),
		sparkle("#C9B2FF", 82, 16, 9),
		sparkle("#FFFFFF", 40, 24, 6),
		sparkle("#C9B2FF", 52, 84, 6),
	],
	"Potted plant": () => [
		line("#2E8B63", 3.5, "M50 62V34M50 62L36 46M50 62L66 46"),
		leaf(50, 38, 31, 0, "#5FC078"),
		leaf(38, 48, 31, -52),
		leaf(64, 48, 31, 52),
		...solid("#D97A4E", "M29 66H71L65 94H35Z", { depth: 4 }),
		...solid("#E8926A", slab(24, 58, 52, 13), { depth: 3 }),
	],
	"Lava lamp": () => [
		...solid("#8A55D0", "M41 18H59L72 60 64 70H36L28 60Z", {
			depth: 3,
			marks: [
				disc("#FF8A4E", 50, 70, 17, 9),
				disc("#FF9A5E", 45, 49, 8, 10),
				disc("#FFC45E", 53, 30, 5, 6),
				disc("#FFC45E", 60, 54, 4),
			],
		}),
		...solid(SILVER, "M44 5H56L59 19H41Z", { depth: 2 }),
		...solid(SILVER, "M33 67H67L59 79 71 95H29L41 79Z", { depth: 4 }),
	],
	// The legs come first so that the canvas and the ledge cover them. The hill in `marks` runs
	// from x 0 to 100 although the canvas only spans 17 to 83, so it relies on `solid` to keep it
	// within the outline. The cream frame traces the same slab as the canvas, and the two must
	// keep the same numbers. The ledge starts at y 64, just above the canvas's lower edge at 65,
	// which leaves no gap, and sticks out by 5 on either side.
	Easel: () => [
		line("#8A5A3C", 5, "M50 7V86"),
		line("#B9824E", 5.5, "M42 14L22 93M58 14L78 93"),
		...solid("#BFE6FA", slab(17, 17, 66, 48, 2), {
			depth: 2,
			marks: [
				disc("#FFD24D", 66, 32, 8),
				fill("#6CC48A", "M0 60Q30 30 56 54T100 48V70H0Z"),
			],
		}),
		line(CREAM, 3, slab(17, 17, 66, 48, 2)),
		fill("#A06A40", slab(12, 64, 76, 7, 3)),
	],
	// The white panel lies inside the grey board with a rim of 5 at the top and sides and 6 at the
	// bottom. The tray spans y 79 to 85 and so overlaps the board's lower edge at 81. The green
	// pen is a stroke of width 5 along y 76: it ends at 78.5, just above the tray, and has to move
	// with it.
	Whiteboard: () => [
		...solid("#A6AFC6", slab(5, 17, 90, 64, 6), { depth: 2 }),
		fill("#FFFFFF", slab(10, 22, 80, 53, 3)),
		line("#4E8FE0", 3.2, "M18 33H42M18 43H36M18 53H32"),
		line("#E0484F", 3.5, "M42 65L56 48 64 56 80 34M70 34H80V44"),
		fill("#7F89A6", slab(20, 79, 60, 6, 3)),
		line("#36A87F", 5, "M56 76H72"),
	],
	"Paper heart": () => [
		fill("#F0708F", "M50 28L66 12H80L94 28V44L50 90 6 44V28L20 12H34Z"),
		fill("#D94E74", "M50 28L66 12H80L94 28V44L50 90Z"),
		fill("#FBA8BC", "M6 44L34 12 50 28V44Z"),
		fill("#F0809C", "M94 44L66 12 50 28V44Z"),
		fill("#FFD9E2", "M6 28L20 12V28Z"),
		fill("#FFC4D2", "M94 28L80 12V28Z"),
		line("#B83A5E", 1.4, "M50 29V88"),
	],
	"Lump of coal": () => [
		...solid("#403C54", "M8 64L18 36 40 20 68 24 88 44 93 68 74 84 30 86Z", {
			marks: [
				fill("#6B6688", "M18 36L40 20 68 24 56 44 32 50Z"),
				fill("#524D6B", "M32 50L56 44 66 66 40 74ZM8 64L18 36 26 56Z"),
				line("#2A263A", 2, "M56 44L78 46M40 74L32 86"),
			],
		}),
		sparkle("#FFFFFF", 38, 34, 6),
		...dots("#403C54", 3, 14, 86, 88, 87),
	],
	"Keep out sign": () => [
		...solid("#9A6B48", slab(44, 50, 12, 45, 2), { depth: 3 }),
		...solid("#DE3F46", "M36 5H64L83 24V50L64 69H36L17 50V24Z", { depth: 4 }),
		line("#FFFFFF", 6, "M39 40V23M46.5 38V17M54 38V18M61 42V24M39 50L30 39"),
		fill("#FFFFFF", "M36 36H64V46Q64 59 50 59T36 48Z"),
	],
	"Mushroom hat": () => [
		line(
			"#6CB060",
			3.5,
			"M24 72Q30 88 50 86 70 88 76 72M50 86L42 94M50 86L58 94",
		),
		group(
			"translate(0 -14)",
			...mushroom(
				"#9A6BD0",
				dots("#F7EAFF", 6.5, 48, 36, 28, 58, 72, 48, 52, 58),
				24,
			),
		),
	],
	"Blue pearl hat": () => [
		...solid("#4A78D0", dome(26, 64, 30)),
		gleam(35, 40, 6, 32),
		...solid("#6C98E8", "M3 66Q20 56 50 62T97 66Q90 82 50 82T3 66Z", {
			depth: 3,
		}),
		...scattered("23 58, 33 61, 43 63, 53 63, 63 62", (x, y) =>
			bead("#E4F1FF", x, y, 5.2),
		),
		leaf(74, 54, 27, 26, "#BFE0FA"),
		...bead("#FFFFFF", 74, 57, 8),
	],
	"Diamond choker": () => [
		line("#2F2B42", 9, "M9 36C20 12 80 12 91 36"),
		...collar(
			SOOT,
			chain(7, (x, y) => [gem("#C4EEFF", x, y + 0.5, 4.2)]),
		),
		line(SILVER, 3, "M50 50V60"),
		gem("#8FD8F7", 50, 69, 15),
		sparkle(GOLD, 76, 68, 7),
	],
};
