import { type Drawing, disc, fill, group, line, sparkle } from "./marks";

/** Single things that a screen or two show, each by its name. */
export const things = {
	clock: [
		disc("#598EA9", 50, 50, 46),
		disc("#FFFFFF", 50, 50, 36),
		line("#E6DEDC", 5, "M50 20V24M50 76V80M20 50H24M76 50H80"),
		line("#525151", 8, "M50 30V50L64 60"),
	],
	guidedPlan: [
		fill(
			"#2FAE8C",
			"M8 82C22 60 40 90 56 68 64 56 74 62 92 50V86Q92 94 84 94H16Q8 94 8 86Z",
		),
		line("#FFF3DC", 6, "M16 84C30 66 44 92 60 74 66 66 70 62 72 56"),
		line("#7A5B4E", 6, "M72 60V12"),
		fill("#EF7B77", "M72 9L36 20 72 36Z"),
		fill("#C9524F", "M72 22L36 20 72 36Z"),
	],
	flexiblePlan: [
		group(
			"rotate(12 50 50)",
			...[-1, 1].flatMap((side) =>
				group(
					`translate(50 50) scale(${side} 1)`,
					fill("#8D97E4", "M3-2C8-34 30-46 42-38 50-28 38-6 3 2Z"),
					fill("#F3AD37", "M3 2C24 0 36 10 32 24 26 38 8 34 3 8Z"),
					disc("#DCE0F8", 30, -25, 6),
					disc("#FFE2A6", 21, 17, 4.5),
				),
			),
			line("#3E3E60", 7, "M50 34V68"),
			line("#3E3E60", 3, "M50 34Q46 22 38 20M50 34Q54 22 62 20"),
		),
	],
	iceCube: [
		fill(
			"#8FD3EF",
			"M18 10H82Q92 10 92 20V82Q92 92 82 92H18Q8 92 8 82V20Q8 10 18 10Z",
		),
		fill(
			"#C9EEFB",
			"M20 8H80Q90 8 90 18V76Q90 86 80 86H20Q10 86 10 76V18Q10 8 20 8Z",
		),
		line("#FFFFFF", 6, "M22 40L42 20M22 58L32 48"),
		line("#9FDBF2", 4, "M78 58L66 68 70 80M58 86L52 74"),
	],
	moveSquare: [
		fill(
			"#3F3F6E",
			"M22 6H78Q94 6 94 22V78Q94 94 78 94H22Q6 94 6 78V22Q6 6 22 6Z",
		),
		fill(
			"#6F6FA4",
			"M22 6H78Q94 6 94 22V72Q94 88 78 88H22Q6 88 6 72V22Q6 6 22 6Z",
		),
		line(
			"#9292D2",
			5,
			"M28 16H72Q84 16 84 28V66Q84 78 72 78H28Q16 78 16 66V28Q16 16 28 16Z",
		),
		sparkle("#FFD45E", 50, 47, 24),
	],
	portal: [
		disc("#3C3578", 50, 50, 47),
		disc("#5F57B5", 50, 50, 39),
		line(
			"#9A8FEA",
			8,
			"M50 50C50 42 60 42 61 51 62 62 46 66 38 57 28 44 40 27 56 28 76 30 82 52 72 67 60 84 32 82 21 64",
		),
		line("#7BDDF2", 5, "M79 34C70 14 42 8 25 24M22 76C36 92 62 92 76 80"),
		disc("#FFFFFF", 51, 50, 5),
	],
} satisfies Record<string, Drawing>;
