/** The trinkets that are handed out: medals for the best, stickers for the rest. */
import type { SpriteLayer } from "../../../src/art/draw";
import { disc, fill, heart, line } from "../../../src/art/things/marks";
import type { ItemName } from "../../../src/data/itemGroups";
import {
	at,
	dark,
	dots,
	GOLD,
	gleam,
	INK,
	leaf,
	lit,
	oval,
	type Recipe,
	SILVER,
	scattered,
	sized,
	slab,
	solid,
} from "./brushes";
import { smile } from "./ornaments";

/** The sign is drawn around the origin, within 16 of it. */
const medal = (ribbon: string, metal: string, ...sign: SpriteLayer[]) => [
	fill(dark(ribbon, 0.2), "M58 5H82L60 46H38Z"),
	fill(ribbon, "M18 5H42L62 46H40Z"),
	fill(lit(ribbon, 0.75), "M27 5H33L54 46H48Z"),
	...solid(metal, oval(50, 65, 30), { depth: 4 }),
	disc(lit(metal, 0.5), 49.5, 64.5, 22.5),
	sized(49.5, 64.5, 1.05, ...sign),
];

/** Cut out with a white margin, which a grey line keeps apart from a white card. */
const sticker = (colour: string, d: string, ...marks: SpriteLayer[]) => [
	line("#D5D0E4", 13, d),
	line("#FFFFFF", 10, d),
	...solid(colour, d, { depth: 4 }),
	...marks,
];

/**
 * The two kinds use different coordinates. A medal's sign is drawn around 0 0 and moved to the
 * disc's middle at a scale of 1.05, so a point 16 away lands 16.8 from the centre, well inside the
 * bright disc of 22.5; the turned sword reaches 19 and still fits. A sticker's marks use the whole
 * square and are not clipped, so they must keep inside the outline themselves. The outline needs
 * room too: the grey line of 13 adds 6.5 on each side, so the circle of radius 39 already reaches
 * from 4.5 to 95.5.
 */
export const awards: Partial<Record<ItemName, Recipe>> = {
	"Hero's medal": () =>
		medal(
			"#DE3F46",
			GOLD,
			at(
				0,
				0,
				40,
				fill("#A3232E", "M-4 6V-13L0-19 4-13V6Z"),
				line("#7A4B2E", 4, "M-9 7H9M0 7V16"),
			),
		),
	"Scholar's medal": () =>
		medal(
			"#8A5FC4",
			SILVER,
			fill(
				"#5B3F9B",
				"M-1-7Q-8-13-16-10V10Q-8 7-1 13ZM1-7Q8-13 16-10V10Q8 7 1 13Z",
			),
			line("#FFFFFF", 1.6, "M-12-4L-5-2M-12 2L-5 4M12-4L5-2M12 2L5 4"),
		),
	"Winner's medal": () =>
		medal(
			"#3F7FD6",
			GOLD,
			fill(
				"#B9701A",
				"M-10-14H10C10-2 6 2 2 4V10H8V15H-8V10H-2V4C-6 2-10-2-10-14Z",
			),
			line("#B9701A", 2.6, "M-9-10H-15Q-15-1-6-1M9-10H15Q15-1 6-1"),
		),
	"Diplomat's medal": () =>
		medal(
			"#3FB8C4",
			SILVER,
			line("#2E8B63", 2.2, "M-12 14Q0 6 7-8"),
			...scattered(
				"-7 10 -30, -6 10 100, 1 2 -40, 1 2 90, 6 -6 30",
				(x, y, turn) => leaf(x, y, 12, turn, "#3FA96F"),
			),
		),
	"Racer's medal": () =>
		medal(
			"#FF9A3D",
			"#D9925A",
			fill("#FFFFFF", "M-10-13H14V5H-10Z"),
			fill(
				INK,
				"M-10-13h6v6h-6ZM2-13h6v6h-6ZM-4-7h6v6h-6ZM8-7h6v6h-6ZM-10-1h6v6h-6ZM2-1h6v6h-6Z",
			),
			line("#7A4B2E", 3, "M-11-14V16"),
		),
	"Survivor's medal": () =>
		medal(
			"#3F9468",
			"#D9925A",
			heart("#D6304A", 0, 1, 17),
			at(
				0,
				-1,
				-35,
				fill("#FFE9CC", slab(-13, -4, 26, 8)),
				fill("#E4B484", "M-4-4H4V4H-4Z"),
			),
		),
	"You tried sticker": () =>
		sticker(
			"#FFCB3D",
			"M54 11L63 36 89 34 70 55 82 86 50 71 27 84 31 57 11 45 39 37Z",
			smile(51, 51, 1),
			line(INK, 2, "M38 43L44 41M58 41L64 43"),
		),
	"Itchy sticker": () =>
		sticker(
			"#F9977F",
			oval(50, 50, 39),
			line(
				INK,
				3.5,
				"M31 38L41 44 31 49M69 38L59 44 69 49M35 64l6-4 6 5 6-5 6 5 6-4",
			),
			...dots("#D9383F", 3.4, 24, 58, 76, 58, 44, 24, 58, 79, 36, 76),
			line("#D9383F", 2.4, "M58 20L55 29M65 22L62 31M72 26L69 33"),
		),
	"Participation sticker": () =>
		sticker(
			"#5A9BEA",
			"M34 60A28 28 0 1 1 66 60L75 87 59 83 50 68 41 83 25 87Z",
			disc("#E4F1FF", 50, 37, 20),
			line("#2F68BC", 6, "M40 38L47 45 61 29"),
		),
	"Smelly sticker": () =>
		sticker(
			"#B9D45E",
			slab(12, 12, 76, 76, 22),
			...solid(
				"#FFFBF0",
				"M48 28H68V58Q68 66 60 70L40 79C26 82 22 68 33 63L48 55Z",
				{
					depth: 3,
					marks: [
						line("#E0584F", 3.5, "M46 34H70M46 42H70"),
						disc("#B5A58A", 28, 73, 10),
					],
				},
			),
			line(
				"#4F7A2E",
				3.2,
				"M25 54q-5-5 0-10t0-10M37 49q-5-5 0-10t0-10M78 64q-4-4 0-9t0-9",
			),
		),
	"Gooey sticker": () =>
		sticker(
			"#5FD6A0",
			"M14 48C14 0 86 0 86 48V66a6 6 0 0 1-12 0 5 5 0 0 0-10 0V82a7 7 0 0 1-14 0V70a5 5 0 0 0-10 0V74a6.5 6.5 0 0 1-13 0V62Q14 64 14 48Z",
			smile(50, 42, 1.3),
			gleam(29, 29, 7, 40),
		),
	"Lazy sticker": () =>
		sticker(
			"#B5A2EE",
			"M24 78C4 76 8 46 26 46 22 20 56 12 66 34 92 30 98 74 76 78Z",
			line(INK, 3.2, "M28 58Q34 64 40 58M56 58Q62 64 68 58"),
			disc(INK, 48, 69, 3.6, 3),
			line("#FFFFFF", 3.6, "M39 33H50L39 45H50"),
			line("#6B55B8", 3.6, "M76 10H88L76 22H88"),
		),
};
