/** Ices and coffees. */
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
	gleam,
	leaf,
	oval,
	type Recipe,
	solid,
} from "./brushes";
import { beaker, cup, steam } from "./tableware";

/**
 * One brown for whatever shows coffee: the drink in the golden cup, the surface in the mug, and
 * also the pupils of the figure in the golden cup. A change of shade here therefore changes that
 * face too.
 */
const COFFEE = "#5E3524";

/** Three turns of something soft, standing on y 52. */
const swirl = (colour: string) => [
	...solid(colour, oval(50, 46, 27, 11), { depth: 4 }),
	...solid(colour, oval(50, 33, 21, 10), { depth: 4 }),
	...solid(
		colour,
		"M36 22C36 13 52 14 52 3 62 8 66 16 64 22 60 30 38 30 36 22Z",
		{ depth: 4 },
	),
];

/**
 * Some pictures are drawn in plain 0 to 100 coordinates and only then tilted: an inner
 * translate(-50 -50) cancels the move in `at(50, 50, -8, …)`, which leaves a turn about the
 * middle, so the two pairs of numbers must stay equal. The styrofoam cup does the same around 50,
 * 52. The latte reuses the cone's swirl, flattened: its lowest point, y 57, becomes 57 × .66 - 1 =
 * 36.6. The beaker's rim becomes 28 × .9 + 10 = 35.2, so the beaker, drawn later, covers the foot
 * of the cream and leaves no gap.
 */
export const treats: Partial<Record<ItemName, Recipe>> = {
	"Something Park cone": () => [
		...solid("#E3A857", "M28 50H72L53 96Q50 100 47 96Z", {
			marks: [0, 13, 26, 39].map((down) =>
				line("#B97A35", 1.8, `M24 ${38 + down}l52 36M76 ${38 + down}l-52 36`),
			),
		}),
		...swirl("#F9CFDD"),
		gleam(37, 32, 4, 60),
		...dots("#59BFD6", 1.7, 46, 21, 60, 36, 34, 47),
		...dots("#FFB92E", 1.7, 56, 17, 47, 36, 52, 50, 66, 47),
	],
	"Snow cone": () => [
		...solid("#CFEAF7", oval(50, 36, 31), {
			marks: [
				fill("#EE4B63", "M10 0H90V28Q80 26 76 36T62 34 48 38 34 32 10 34Z"),
				...dots("#FFFFFF", 1.5, 44, 14, 58, 20, 50, 28, 68, 26, 30, 42, 62, 44),
			],
		}),
		...solid("#E9E4F2", "M18 46Q50 56 82 46L53 95Q50 99 47 95Z", {
			marks: [
				line("#4F9FE0", 5, "M20 60Q50 70 80 60"),
				line("#4F9FE0", 3, "M30 74Q50 81 70 74"),
			],
		}),
		gleam(33, 20, 6, 42),
	],
	"Firecracker pop": () => [
		at(
			50,
			50,
			20,
			line("#E3BC82", 9, "M0 20V44"),
			...solid(
				"#F3EFF7",
				"M0-49C10-47 14-36 15-24L20 22Q20 27 15 27H-15Q-20 27-20 22L-15-24C-14-36-10-47 0-49Z",
				{
					depth: 5,
					marks: [
						fill("#EA4050", "M-30-55H30V-21H-30Z"),
						fill("#3F7FE8", "M-30 2H30V30H-30Z"),
						fill("#2A1B4A", "M-4-44L-6 27H-9ZM4-44L9 27H6Z", 0.18),
					],
				},
			),
			gleam(-8, -33, 5, 12),
		),
		sparkle("#FFC94A", 24, 20, 9),
		sparkle("#FFC94A", 84, 52, 7),
	],
	"Ice cream sandwich": () => [
		at(
			50,
			50,
			-8,
			group(
				"translate(-50 -50)",
				...solid("#53301F", "M6 58L38 72 94 48V60L38 85 6 70Z", { depth: 3 }),
				...solid("#FFF3DA", "M8 44L38 56 92 34V51L38 74 8 60Z", { depth: 3 }),
				fill("#53301F", "M6 38L38 50 94 28V36L38 59 6 46Z"),
				fill("#7A4A30", "M6 38L62 17 94 28 38 51Z"),
				...dots(
					"#42251A",
					1.9,
					26,
					37,
					38,
					42,
					39,
					32,
					51,
					37,
					52,
					27,
					64,
					32,
					65,
					23,
					76,
					28,
				),
				drop("#F3E3C2", 68, 78, 5),
			),
		),
	],
	"Golden Lonely coffee": () => [
		...cup("#F2B92E", COFFEE, line("#FFE9A3", 3, "M12 54Q47 74 82 54")),
		...solid("#FFD45E", "M34 42C32 12 62 12 60 42Q47 47 34 42Z", { depth: 3 }),
		...[42, 52].flatMap((x) => [
			disc("#FFFFFF", x, 32, 3.8, 4.6),
			disc(COFFEE, x, 30.5, 2),
		]),
		sparkle("#FFC94A", 18, 18, 9),
		sparkle("#FFC94A", 76, 16, 7),
	],
	"Coffee mug": () => [
		...steam(20, 34, 52),
		line("#3C9690", 8, "M70 44C98 38 98 78 70 74"),
		...solid("#4FB5AC", "M14 32H74V80Q74 92 44 92T14 80Z"),
		disc("#B6E5DF", 44, 32, 30, 9),
		disc(COFFEE, 44, 33, 25, 6),
		disc("#FFFFFF", 34, 58, 4, 5),
		disc("#FFFFFF", 54, 58, 4, 5, 0.22),
		line("#FFFFFF", 2.6, "M34 71Q42 78 50 73"),
		gleam(20, 54, 7),
	],
	"Beat up styrofoam cup": () => [
		at(
			50,
			52,
			-8,
			group(
				"translate(-50 -52)",
				...solid(
					"#E9E5E0",
					"M22 20H78L73 48 66 57 71 66 68 88Q50 96 32 88L30 62 25 52Z",
					{
						marks: [
							fill("#A9744A", "M34 22H44V40Q41 48 38 40Z", 0.6),
							fill("#2A1B4A", "M74 46L48 58 72 68Z", 0.14),
							line("#ABA39E", 1.8, "M66 57L48 58 42 66M26 52L37 56M52 76l8 4"),
						],
					},
				),
				disc("#D5CFC9", 50, 22, 32, 9.5),
				disc("#F4F1EC", 50, 19, 32, 8.5),
				disc("#B5A99E", 50, 19, 26, 5.5),
				fill("#8F847C", "M54 23L60 36 63 29 68 32 69 21Z"),
			),
		),
		drop("#8A5A3C", 84, 84, 5),
	],
	"Pumpkin Spice Latte": () => [
		line("#8E4526", 5, "M62 24L78 5"),
		group("translate(0 -1) scale(1 .66)", ...swirl("#FBEBD0")),
		...dots("#B5622D", 1.3, 44, 16, 55, 13, 52, 23, 38, 27, 62, 28),
		group(
			"translate(0 10) scale(1 .9)",
			...solid("#F0E2CE", beaker, {
				marks: [fill("#8E4F2E", "M0 42Q50 50 100 42V76Q50 86 0 76Z")],
			}),
		),
		line(dark("#F0E2CE", 0.12), 5, "M22 36Q50 41 78 36"),
		leaf(50, 58, 9, 50),
		...[43, 57].map((x) => disc("#F07A1F", x, 67, 8, 10)),
		disc("#FF9F3D", 50, 67, 7, 10.5),
	],
};
