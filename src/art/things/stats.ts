/*
 * Holds one drawing for each battle stat, built once when the module loads and looked up by name.
 * Marks are listed from back to front, and many shapes get their thickness from a dark copy below
 * and a lighter, smaller one shifted up and left: in `healing`, a heart of 48 at 50, 52 lies under
 * one of 42 at 47, 49. The keys are plain strings to the type, so the compiler does not tell when
 * a stat has no entry, and the lookup then gives undefined.
 */
import { type Drawing, disc, fill, group, heart, sparkle } from "./marks";

/**
 * Kept apart because two field names share it, and declared first because the record reads it
 * while being built. The discs go from large to small, each covering the last one's middle, which
 * leaves rings 13 wide. The star's points reach 34, just past the white ring's 32.
 */
const critChance: Drawing = [
	disc("#D9579B", 50, 50, 45),
	disc("#FFF3F8", 50, 50, 32),
	disc("#D9579B", 50, 50, 19),
	sparkle("#FFD24D", 50, 50, 34),
];

/** The drawing of each battle stat, by the name of its field. */
export const statDrawings: Record<string, Drawing> = {
	// A dumbbell.
	strength: [
		group(
			"rotate(-35 50 50)",
			fill("#B23F3F", "M26 44H74V56H26Z"),
			fill(
				"#E7605F",
				"M15 20H29Q35 20 35 26V74Q35 80 29 80H15Q9 80 9 74V26Q9 20 15 20ZM71 20H85Q91 20 91 26V74Q91 80 85 80H71Q65 80 65 74V26Q65 20 71 20Z",
			),
			fill(
				"#B23F3F",
				"M1 34H9V66H1Q-3 66-3 62V38Q-3 34 1 34ZM91 34H99Q103 34 103 38V62Q103 66 99 66H91ZM9 62H35V74Q35 80 29 80H15Q9 80 9 74ZM65 62H91V74Q91 80 85 80H71Q65 80 65 74Z",
			),
			fill("#FFC0B4", "M14 27H21V50H14ZM70 27H77V50H70Z"),
		),
	],
	// A watchful eye.
	focus: [
		fill(
			"#6F79D2",
			"M2 50C16 26 32 15 50 15 68 15 84 26 98 50 84 74 68 85 50 85 32 85 16 74 2 50Z",
		),
		fill(
			"white",
			"M14 50C25 34 37 27 50 27 63 27 75 34 86 50 75 66 63 73 50 73 37 73 25 66 14 50Z",
		),
		disc("#4B55AE", 50, 50, 21),
		disc("black", 50, 50, 11),
		disc("white", 43, 42, 6),
	],
	// Stones piled on each other.
	balance: [
		disc("#B9741A", 50, 80, 44, 16),
		disc("#F3AD37", 47, 77, 38, 12),
		disc("#8C8686", 52, 50, 31, 14.5),
		disc("#B4ADAC", 49, 47, 26, 11),
		disc("#C0781A", 49, 21, 20, 14),
		disc("#FFD07A", 46, 18, 15, 10),
	],
	// A lotus on the water.
	calm: [
		disc("#3F8FB8", 50, 81, 46, 11),
		fill(
			"#65AFD3",
			"M50 82C28 84 8 72 3 46 22 44 42 56 50 82ZM50 82C72 84 92 72 97 46 78 44 58 56 50 82Z",
		),
		fill(
			"#92D2EC",
			"M50 84C28 76 20 52 27 27 44 36 54 58 50 84ZM50 84C72 76 80 52 73 27 56 36 46 58 50 84Z",
		),
		fill("#D3F0FA", "M50 84C34 66 34 34 50 12 66 34 66 66 50 84Z"),
	],
	// A winged shoe would be too small to tell: a bolt.
	speed: [
		fill(
			"#D89014",
			"M59 3Q65 1 63 8L55 37H80Q87 38 82 45L39 95Q33 99 35 91L44 59H20Q13 58 17 51Z",
		),
		fill(
			"#FFC947",
			"M59 3Q63 1 60 8L48 42H74Q80 43 75 48L39 91 50 53H20Q14 53 17 49Z",
		),
		fill("#FFF0BF", "M50 17L32 43 26 43Z"),
	],
	healing: [
		heart("#2FAE8C", 50, 52, 48),
		heart("#57D3B2", 47, 49, 42),
		fill("white", "M43 26H57V41H72V55H57V70H43V55H28V41H43Z"),
	],
	critChance,
	chanceToCrit: critChance,
	// A blow that bursts.
	critDmg: [
		fill(
			"#C9433F",
			"M50 1L60 24 80 9 78 34 99 35 84 52 98 71 74 70 76 94 56 79 43 99 35 77 12 88 20 64 1 55 21 43 9 20 34 25Z",
		),
		fill(
			"#FF9A3D",
			"M51 17L58 34 71 24 69 42 84 45 72 54 80 66 65 64 65 79 53 70 44 83 39 69 25 75 30 60 16 54 31 46 24 32 40 36Z",
		),
		fill(
			"#FFF1B8",
			"M51 36L56 45 66 47 59 54 61 64 51 60 42 65 43 55 35 48 46 46Z",
		),
	],
};
