import { NamedEffectId } from "#/data/namedEffectIds";
import type { SpriteLayer } from "../draw";
import {
	type Drawing,
	disc,
	drop,
	fill,
	group,
	heart,
	line,
	sparkle,
} from "./marks";

const INK = "#1D1B22";
const CREAM = "#FFF7EA";

/** Face and lower edge of the piece that a drawing stands on. */
type Ground = readonly [face: string, edge: string];
const water: Ground = ["#4FA0CC", "#2F769E"];
const ice: Ground = ["#7FC6E3", "#4C95B5"];
const fire: Ground = ["#E8695F", "#B4413F"];
const earth: Ground = ["#E0A03A", "#A96F17"];
const metal: Ground = ["#8690DE", "#5A64B4"];
const wood: Ground = ["#35B493", "#1C8169"];
const mind: Ground = ["#DD75A5", "#A94778"];
const night: Ground = ["#6B5FA8", "#463C7E"];
const stone: Ground = ["#A39C9A", "#716B6A"];

/** What helps stands on a round piece. */
const boon = ([face, edge]: Ground, ...marks: SpriteLayer[]): Drawing => [
	disc(edge, 50, 51.5, 47, 46.5),
	disc(face, 50, 47.5, 47, 45.5),
	...marks,
];

/** What harms stands on a square one. */
const bane = ([face, edge]: Ground, ...marks: SpriteLayer[]): Drawing => [
	fill(edge, "M24 8H76Q96 8 96 28V78Q96 98 76 98H24Q4 98 4 78V28Q4 8 24 8Z"),
	fill(face, "M24 3H76Q96 3 96 23V71Q96 91 76 91H24Q4 91 4 71V23Q4 3 24 3Z"),
	...marks,
];

/** Somebody small and black, who lives through most of this. */
const somebody = (x = 50, y = 50, size = 1, ...face: SpriteLayer[]) =>
	group(
		`translate(${x} ${y}) scale(${size})`,
		fill(
			INK,
			"M0-27C17-27 26-12 27 4 28 20 20 27 0 27-20 27-28 20-27 4-26-12-17-27 0-27Z",
		),
		...face,
	);

const openEyes = (dx = 0, dy = 0) => [
	disc("white", -10, -3, 8, 9),
	disc("white", 10, -3, 8, 9),
	disc(INK, -10 + dx, -3 + dy, 3.6, 4.4),
	disc(INK, 10 + dx, -3 + dy, 3.6, 4.4),
];
const shutEyes = [line("white", 4, "M-16-3Q-10 3-4-3M4-3Q10 3 16-3")];

const snowflake = (colour: string, x: number, y: number, size: number) =>
	group(
		`translate(${x} ${y}) scale(${size / 30})`,
		line(
			colour,
			7,
			"M0-28V28M-24-14L24 14M-24 14L24-14M-8-25L0-17 8-25M-8 25L0 17 8 25M-26-6L-15-9-18-20M26 6L15 9 18 20M26-6L15-9 18-20M-26 6L-15 9-18 20",
		),
	);

const flame = (x: number, y: number, size: number) =>
	group(
		`translate(${x} ${y}) scale(${size / 30})`,
		fill(
			"#FFB03B",
			"M-2-32C10-24 12-14 11-8 15-9 17-13 18-17 25-8 27 1 26 9 25 23 14 31 0 31-15 31-26 22-26 8-26-1-21-7-16-13-15-8-13-6-10-5-10-15-7-25-2-32Z",
		),
		fill(
			"#FFF0B0",
			"M-1 0C4 5 9 9 9 17 9 24 5 28-1 28-8 28-12 23-12 17-12 10-5 8-1 0Z",
		),
	);

const shield = (colour: string, lit: string) => [
	fill(
		colour,
		"M50 14Q64 24 80 24C82 50 74 70 50 83 26 70 18 50 20 24Q36 24 50 14Z",
	),
	fill(lit, "M50 14V83C26 70 18 50 20 24Q36 24 50 14Z"),
];

const leaf = (colour: string, transform: string) =>
	group(transform, fill(colour, "M0 0C4-14 16-22 32-20 30-5 18 4 0 0Z"));

const cloud = (colour: string, x: number, y: number, size = 1) =>
	group(
		`translate(${x} ${y}) scale(${size})`,
		fill(
			colour,
			"M-22 16C-34 16-36 0-24-3-25-16-8-21-2-13 8-22 24-13 21-2 33-1 33 16 21 16Z",
		),
	);

const chaos = boon(
	["#4B4674", "#2C2850"],
	...["#F0807A", "#F3AD37", "#42D8B4", "#74BDE2", "#B49BF0"].map((colour, i) =>
		group(
			`rotate(${i * 72} 50 47)`,
			fill(
				colour,
				"M50 47C44 34 46 20 62 9 74 15 74 30 66 35 60 39 54 40 50 47Z",
			),
		),
	),
	disc(CREAM, 50, 47, 7),
);

const drawings: Partial<Record<NamedEffectId, Drawing>> = {
	[NamedEffectId.entangled]: bane(
		wood,
		somebody(50, 48, 1.12, ...openEyes(0, 2)),
		line("#B6F2C9", 8, "M18 66C36 74 64 72 84 58"),
		line("#7BDDA5", 8, "M18 40C24 22 46 18 62 22 76 26 84 36 82 48"),
		leaf("#D9FBE0", "translate(66 66) scale(.8)"),
	),
	[NamedEffectId.fragments]: bane(
		["#A9745A", "#75492F"],
		fill(
			"#FFE3C2",
			"M46 12L60 44 46 52ZM86 24L70 58 58 46ZM80 78L50 72 62 60ZM22 82L32 54 46 64ZM12 34L42 44 32 52Z",
		),
		fill(
			"#E8B98C",
			"M46 12L60 44 53 48ZM86 24L70 58 64 52ZM80 78L50 72 56 66ZM22 82L46 64 39 59ZM12 34L32 52 37 48Z",
		),
	),
	[NamedEffectId.crystals]: boon(
		earth,
		fill(
			"#FFF3D6",
			"M50 12L64 30 60 78H40L36 30ZM22 36L34 42 40 78H28ZM78 36L66 42 60 78H72Z",
		),
		fill(
			"#F9CF86",
			"M50 12L64 30 60 78H50ZM78 36L72 78H66L66 42ZM34 42L40 78H34Z",
		),
		fill("#8C5A10", "M20 74Q50 66 80 74Q76 86 50 87 24 86 20 74Z"),
	),
	[NamedEffectId.eroded]: bane(
		earth,
		fill(
			"#7A5A3A",
			"M24 24Q30 14 46 18L70 18Q82 24 80 38 68 36 68 46 70 54 78 54L76 62Q64 58 60 66 60 72 52 74L26 72Q16 60 18 44Z",
		),
		fill("#A67F57", "M24 24Q30 14 46 18L60 18 50 36 32 42 18 46Z"),
		fill(
			"#7A5A3A",
			"M80 58L88 62 84 70 76 68ZM66 72L76 74 74 82 66 82ZM54 79L60 80 59 86 53 85Z",
		),
	),
	[NamedEffectId.reflection]: boon(
		mind,
		fill("#F8D9E8", "M18 76L74 76 78 84H22Z"),
		line(CREAM, 9, "M22 22L47 68 72 28"),
		fill(CREAM, "M80 13L84 42 58 28Z"),
		sparkle("#FFE27A", 47, 70, 15),
	),
	[NamedEffectId.rust]: bane(
		metal,
		fill(
			"#C9CDF3",
			"M44 12H56L59 23 68 27 78 21 86 30 80 40 83 46 92 50V58L81 61 78 68 83 77 75 85 65 80 58 83 56 90H44L41 82 33 78 24 84 15 76 20 66 17 59 7 56V45L18 42 22 34 16 25 25 16 34 22 41 20Z",
		),
		fill(
			"#B5652F",
			"M44 12H56L59 23 68 27 78 21 86 30 80 40 70 44 62 36 50 38 40 30 41 20ZM17 59L30 56 38 66 36 79 33 78 24 84 15 76 20 66Z",
		),
		disc("#DB8A4C", 68, 33, 4),
		disc("#DB8A4C", 26, 70, 4),
		disc(metal[0], 50, 51, 13),
	),
	[NamedEffectId.polish]: boon(
		metal,
		fill("white", "M40 50L74 14 86 11 84 23 50 60Z"),
		fill("#C7CCF5", "M50 60L45 55 86 11 84 23Z"),
		line("#3E4790", 8, "M31 45L55 69M41 59L24 76"),
		sparkle("#FFE27A", 30, 24, 15),
		sparkle("#FFE27A", 74, 60, 13),
	),
	[NamedEffectId.moltenFury]: boon(
		fire,
		flame(50, 38, 33),
		somebody(
			50,
			60,
			0.92,
			fill(
				"#FFB03B",
				"M-20-10L-3-3Q-5 7-12 6-20 4-20-10ZM20-10L3-3Q5 7 12 6 20 4 20-10Z",
			),
			line("#FFB03B", 4, "M-8 16L-3 12 3 16 8 12"),
		),
	),
	[NamedEffectId.ignite]: bane(fire, flame(50, 47, 37)),
	[NamedEffectId.drenched]: bane(
		water,
		cloud(CREAM, 50, 34, 1.1),
		...[
			[30, 66],
			[50, 74],
			[70, 66],
		].map(([x, y]) => drop("#CFEFFF", x as number, y as number, 8)),
	),
	[NamedEffectId.chill]: bane(ice, snowflake("white", 50, 47, 36)),
	[NamedEffectId.frostArmor]: boon(
		ice,
		...shield("#3D7FA3", "#5497BA"),
		snowflake("white", 50, 47, 20),
	),
	[NamedEffectId.frozen]: bane(
		["#4C95B5", "#2C6C8B"],
		somebody(50, 52, 0.88, ...openEyes()),
		fill(
			"#D4F2FD",
			"M26 16H74Q84 16 84 26V70Q84 80 74 80H26Q16 80 16 70V26Q16 16 26 16Z",
			0.55,
		),
		line(
			"white",
			5,
			"M26 16H74Q84 16 84 26V70Q84 80 74 80H26Q16 80 16 70V26Q16 16 26 16ZM26 38L38 26",
		),
	),
	[NamedEffectId.germinate]: boon(
		wood,
		line("#145E4D", 7, "M50 78C51 66 50 56 49 46"),
		fill(
			"#E4FBD4",
			"M49 48C46 28 32 18 12 20 14 42 30 52 49 48ZM50 54C52 38 66 28 86 30 84 50 68 60 50 54Z",
		),
		fill("#7A4B2E", "M28 78Q50 66 72 78 66 89 50 90 34 89 28 78Z"),
	),
	[NamedEffectId.arcticGust]: bane(
		ice,
		line(
			"white",
			8,
			"M12 38H54C68 38 68 19 54 19 47 19 44 24 45 29M12 54H72C88 54 88 34 75 35M20 70H50C62 70 62 84 50 83",
		),
		snowflake("#E6F8FF", 76, 74, 11),
	),
	[NamedEffectId.hotPotato]: boon(
		fire,
		line(
			CREAM,
			6,
			"M34 30C28 22 40 18 34 10M52 28C46 20 58 16 52 8M69 31C63 23 75 19 69 11",
		),
		fill(
			"#A66A2E",
			"M18 60C17 43 32 35 52 36 72 37 86 48 84 62 82 77 66 84 46 83 28 82 19 74 18 60Z",
		),
		fill(
			"#D9A05B",
			"M20 58C20 45 33 38 51 39 66 40 76 46 78 55 72 68 58 73 44 72 30 71 21 66 20 58Z",
		),
		disc("#A66A2E", 36, 52, 3),
		disc("#A66A2E", 54, 60, 3),
		disc("#A66A2E", 62, 48, 3),
	),
	[NamedEffectId.spikedShell]: boon(
		water,
		fill(
			"#FFF0DC",
			"M50 8L58 24 72 14 73 31 90 30 82 45 95 54 80 61 84 76 H16L20 61 5 54 18 45 10 30 27 31 28 14 42 24Z",
		),
		fill(
			"#F2A277",
			"M50 22C70 22 80 38 80 54 80 66 76 76 76 76H24C24 76 20 66 20 54 20 38 30 22 50 22Z",
		),
		line(
			"#B9603A",
			6,
			"M72 70C72 40 52 34 42 42 32 52 40 66 50 64 57 62 57 54 51 53",
		),
	),
	[NamedEffectId.jitters]: boon(
		mind,
		somebody(
			50,
			48,
			1,
			...openEyes(0, 0),
			line("white", 4, "M-10 14L-5 10 0 14 5 10 10 14"),
		),
		line(
			"#FFE27A",
			6,
			"M17 26L11 35 18 43 11 52 18 60M83 26L89 35 82 43 89 52 82 60",
		),
	),
	[NamedEffectId.pyromania]: boon(
		fire,
		line("#FFE2BC", 9, "M24 80L56 48"),
		disc("#8E2B33", 58, 46, 9),
		flame(64, 33, 24),
	),
	[NamedEffectId.briarSeed]: boon(
		wood,
		fill(
			"#0F6653",
			"M26 20L38 30 30 38ZM76 20L70 38 62 30ZM12 52L28 48 27 60ZM88 52L73 60 72 48ZM24 80L32 66 40 74ZM76 80L60 74 68 66Z",
		),
		fill(
			"#8A5634",
			"M50 14C66 22 76 38 76 53 76 70 64 80 50 80 36 80 24 70 24 53 24 38 34 22 50 14Z",
		),
		fill(
			"#BC8151",
			"M50 14C54 30 52 60 42 79 31 75 24 66 24 53 24 38 34 22 50 14Z",
		),
		line("#E8BD8E", 5, "M36 44C38 38 40 34 43 31"),
	),
	[NamedEffectId.icyRapids]: boon(
		water,
		fill("#EAF9FF", "M30 50L36 26 50 14 60 24 74 34 76 50Z"),
		fill("#A9DCF0", "M50 14L60 24 74 34 76 50H56L60 36Z"),
		line(
			"white",
			8,
			"M12 58C20 50 28 50 36 58S54 66 62 58 78 50 88 58M20 75C27 68 34 68 41 75S56 82 63 75 74 70 80 73",
		),
	),
	[NamedEffectId.dancingBlades]: boon(
		metal,
		...[1, -1].map((side) =>
			group(
				`translate(50 47) scale(${side} 1)`,
				fill("white", "M32-36C34-12 18 10-10 24L-17 17C2 4 18-14 32-36Z"),
				fill(
					"#C7CCF5",
					"M32-36C34-12 18 10-10 24L-13.500 20.500C8 8 24-12 32-36Z",
				),
				line("#3E4790", 7, "M-22 12L-5 29M-14 21L-25 32"),
			),
		),
	),
	[NamedEffectId.deepeningMadness]: boon(
		night,
		line(
			"#F6B8E0",
			8,
			"M50 48C50 42 58 42 59 50 60 60 46 64 39 56 30 45 40 30 54 31 71 33 78 50 70 63 60 79 36 79 25 63 14 43 24 20 46 16",
		),
	),
	[NamedEffectId.surgingTides]: boon(
		water,
		fill(
			"white",
			"M10 66C12 36 30 16 56 17 76 18 86 32 82 46 78 36 68 34 62 40 54 48 60 60 74 62 82 63 88 60 90 60 84 80 68 91 50 91 30 91 14 82 10 66Z",
		),
		fill(
			"#BCE4F7",
			"M20 72C22 46 34 28 54 24 42 36 40 56 52 68 62 76 76 76 83 73 76 84 64 91 50 91 36 91 26 84 20 72Z",
		),
	),
	[NamedEffectId.decompositionAura]: boon(
		["#6E9A4E", "#456A2C"],
		fill("#F4EAD5", "M42 50H58L62 82H38Z"),
		fill(
			"#6A3F7C",
			"M16 54C16 32 30 20 50 20 70 20 84 32 84 54 70 60 30 60 16 54Z",
		),
		disc("#D9B6EA", 36, 38, 6),
		disc("#D9B6EA", 58, 32, 5),
		disc("#D9B6EA", 68, 47, 5),
		disc("#E7F7B8", 20, 72, 4),
		disc("#E7F7B8", 80, 70, 5),
		disc("#E7F7B8", 72, 82, 3),
		disc("#E7F7B8", 28, 84, 3),
	),
	[NamedEffectId.brambles]: boon(
		["#2B8C5A", "#175C38"],
		...[0, 51, 103, 154, 206, 257, 309].map((turn) =>
			group(`rotate(${turn} 50 47)`, fill("#E8F2B8", "M42 24L58 7 59 26Z")),
		),
		line("#E8F2B8", 7, "M50 23A24 24 0 1 1 49.9 23Z"),
		disc("#E8698A", 44, 44, 8),
		disc("#E8698A", 58, 52, 8),
	),
	[NamedEffectId.girlboss]: boon(
		mind,
		somebody(
			50,
			56,
			1.02,
			fill("#FF9DC6", "M-23-9H23V-3Q22 8 11 8 3 8 1-3H-1Q-3 8-11 8-22 8-23-3Z"),
			line("white", 3, "M-17-3L-13-6M6-3L10-6"),
			fill("#E7406F", "M-8 15Q-4 12 0 14 4 12 8 15 4 21 0 21-4 21-8 15Z"),
		),
		fill("#FFD24D", "M28 32L24 10 39 20 50 6 61 20 76 10 72 32Q50 26 28 32Z"),
	),
	[NamedEffectId.gatekeep]: bane(
		mind,
		fill("#7C2F55", "M18 84V44C18 24 32 12 50 12S82 24 82 44V84Z"),
		line("#FFE3EF", 7, "M34 80V30M50 80V18M66 80V30M22 46H78M22 66H78"),
		line("#FFE3EF", 7, "M18 84V44C18 24 32 12 50 12S82 24 82 44V84"),
	),
	[NamedEffectId.gaslight]: bane(
		mind,
		line("#5D2340", 6, "M38 20C38 6 62 6 62 20"),
		fill("#5D2340", "M30 28L38 18H62L70 28ZM34 74H66L72 84H28Z"),
		fill("#FFF1C4", "M30 30H70L65 73H35Z"),
		fill(
			"#F59B2E",
			"M51 38C56 46 62 51 61 59 60 66 56 69 50 69 44 69 39 65 39 58 39 50 48 47 51 38Z",
		),
	),
	[NamedEffectId.draconicZen]: bane(
		["#C9587F", "#93325A"],
		fill(
			"#FFD27A",
			"M34 30C22 28 17 18 20 8 26 16 36 16 42 24ZM66 30C78 28 83 18 80 8 74 16 64 16 58 24Z",
		),
		somebody(
			50,
			48,
			1.02,
			...shutEyes,
			disc("#FFD27A", 0, -15, 4),
			line("white", 3.5, "M-6 12Q0 17 6 12"),
		),
		fill(
			"#FFE3EF",
			"M50 88C34 88 20 80 16 66 30 64 42 72 50 82 58 72 70 64 84 66 80 80 66 88 50 88Z",
		),
	),
	[NamedEffectId.isolate]: bane(
		night,
		fill("#D9D4F7", "M22 76V44C22 26 34 14 50 14S78 26 78 44V76Z", 0.35),
		somebody(
			50,
			57,
			0.66,
			...openEyes(0, 3),
			line("white", 4, "M-7 16Q0 10 7 16"),
		),
		line(
			"white",
			5,
			"M22 76V44C22 26 34 14 50 14S78 26 78 44V76M32 46C32 36 37 29 43 26",
		),
		fill("#D6B27C", "M14 75H86V84H14Z"),
		disc("#D6B27C", 50, 12, 5),
	),
	[NamedEffectId.stoneMirror]: boon(
		stone,
		line("#4F4947", 10, "M50 66V86"),
		disc("#5F5957", 50, 40, 29, 31),
		disc("#BFE6F2", 50, 40, 21, 23),
		fill("white", "M36 44L54 20 62 24 40 54ZM48 60L68 34 70 42 54 62Z", 0.8),
	),
	[NamedEffectId.latentMisery]: bane(
		night,
		fill("#E8C58A", "M26 10H74V20H26ZM26 74H74V84H26Z"),
		fill(
			"#E3DEFB",
			"M32 20H68C68 36 56 40 54 47 56 54 68 58 68 74H32C32 58 44 54 46 47 44 40 32 36 32 20Z",
		),
		fill(
			"#4C95D0",
			"M37 31H63C60 38 53 41 51 47V58C58 62 63 67 64 74H36C37 67 42 62 49 58V47C47 41 40 38 37 31Z",
		),
	),
	[NamedEffectId.latentMiseryDot]: bane(
		night,
		group(
			"translate(50 36)",
			cloud("#2A2350", 0, 0, 1.25),
			...openEyes(0, 4).map((mark) => group("translate(0 5) scale(.8)", mark)),
		),
		...[
			[27, 70],
			[42, 79],
			[58, 70],
			[73, 79],
		].map(([x, y]) => drop("#9CC7F5", x as number, y as number, 6)),
	),
	[NamedEffectId.watermelonSeed]: bane(
		["#7DC77B", "#4A934B"],
		fill("#23774A", "M6 32H94C94 62 74 82 50 82 26 82 6 62 6 32Z"),
		fill("#EAF9D0", "M13 32H87C86 58 70 75 50 75 30 75 14 58 13 32Z"),
		fill("#F0616B", "M19 32H81C80 54 67 69 50 69 33 69 20 54 19 32Z"),
		...[
			[34, 42],
			[50, 40],
			[66, 42],
			[42, 55],
			[58, 55],
		].map(([x, y]) => drop(INK, x as number, y as number, 4.5)),
	),
	[NamedEffectId.bigDream]: boon(
		["#7E8AE0", "#5560B5"],
		group("translate(52 42)", cloud("white", 0, 0, 1.36)),
		sparkle("#FFC23D", 50, 41, 20),
		disc("white", 36, 72, 6),
		disc("white", 29, 82, 3.5),
	),
	[NamedEffectId.toxify]: bane(
		["#8E62B8", "#5F3B86"],
		fill("#F3E8FF", "M40 14H60V36L80 72Q84 82 73 83H27Q16 82 20 72L40 36Z"),
		fill("#8FCB3A", "M34 52H66L77 72Q80 79 72 79H28Q20 79 23 72Z"),
		disc("#DDF59C", 42, 66, 6),
		disc("#DDF59C", 58, 71, 4),
		disc("#DDF59C", 56, 60, 3),
		fill("#5F3B86", "M36 10H64V19H36Z"),
	),
	[NamedEffectId.imaginaryFriend]: boon(
		["#5FB8C9", "#35869A"],
		group(
			"translate(64 42)",
			fill(
				"white",
				"M0-27C17-27 26-12 27 4 28 20 20 27 0 27-20 27-28 20-27 4-26-12-17-27 0-27Z",
				0.75,
			),
			...[-5, 13].map((x) => disc("#35869A", x, -3, 4, 5)),
			line("#35869A", 3.5, "M-2 9Q4 14 10 9"),
		),
		somebody(
			38,
			58,
			0.92,
			...openEyes(3, -1),
			line("white", 4, "M-6 13Q1 19 8 13"),
		),
	),
	[NamedEffectId.volcanicOutburst]: bane(
		fire,
		fill(
			"#FFD27A",
			"M42 42C40 30 30 28 26 16 38 18 40 24 44 28 44 20 46 14 51 8 55 15 57 21 57 28 61 23 66 18 76 17 70 28 61 31 58 42Z",
		),
		fill("#5E3434", "M38 40H62L88 82H12Z"),
		fill("#FFB03B", "M38 40H62L69 52 64 62 58 52 50 70 44 53 36 60 32 50Z"),
	),
	[NamedEffectId.meaningOfLife]: boon(
		["#F2B84B", "#B98020"],
		fill("#7A4B2E", "M44 58H56L60 84H40Z"),
		heart("#1F9A80", 50, 40, 33),
		heart("#52DBBA", 47, 38, 27),
	),
	[NamedEffectId.dissolve]: bane(
		["#5FB79A", "#37836B"],
		fill("#F4FFF8", "M24 14H76V46H66V56H56V46H44V60H34V50H24Z"),
		fill("#D1F2E2", "M62 14H76V46H66V56H62Z"),
		fill(
			"#F4FFF8",
			"M24 58H32V66H24ZM46 64H55V73H46ZM66 62H74V70H66ZM35 73H41V79H35ZM60 77H65V82H60Z",
		),
	),
	[NamedEffectId.renewingWaters]: boon(
		water,
		drop("white", 50, 46, 29),
		fill("#2FAE8C", "M45 36H55V47H66V57H55V68H45V57H34V47H45Z"),
	),
	[NamedEffectId.stunned]: bane(
		earth,
		somebody(
			50,
			55,
			0.98,
			line("white", 4.5, "M-16-8L-6 2M-6-8L-16 2M6-8L16 2M16-8L6 2"),
			line("white", 4, "M-7 14Q0 9 7 14"),
		),
		sparkle("#FFF3B0", 20, 26, 13),
		sparkle("#FFF3B0", 50, 16, 13),
		sparkle("#FFF3B0", 80, 26, 13),
	),
	[NamedEffectId.enraged]: bane(
		["#D8383F", "#9C1F2A"],
		somebody(
			50,
			54,
			1.15,
			fill(
				"white",
				"M-21-12L-3-3Q-4 9-12 8-21 6-21-12ZM21-12L3-3Q4 9 12 8 21 6 21-12Z",
			),
			disc(INK, -9, 1, 3.5),
			disc(INK, 9, 1, 3.5),
			line("white", 4, "M-9 18Q0 10 9 18"),
		),
		line("#FFD9D2", 6, "M14 20L24 28M12 36L20 38M86 20L76 28M88 36L80 38"),
	),
	[NamedEffectId.sleeping]: bane(
		["#4A5AA8", "#2C3978"],
		somebody(42, 60, 1, ...shutEyes),
		line("#FFE9A8", 6, "M60 14H80L61 34H82M44 16H55L45 27H56"),
	),
	[NamedEffectId.hardened]: boon(
		stone,
		...shield("#B5702F", "#D18B45"),
		line(
			"#FFE3C2",
			5,
			"M22 40H78M30 60H70M50 20V40M38 40V60M62 40V60M50 60V78",
		),
	),
	[NamedEffectId.vulnerable]: bane(
		stone,
		group(
			"translate(-4 1) rotate(-7 50 50)",
			fill(
				"#7484D8",
				"M47 14V30L38 42 50 54 44 83C26 70 18 50 20 24Q36 24 47 14Z",
			),
		),
		group(
			"translate(5 2) rotate(8 50 50)",
			fill(
				"#5463B8",
				"M53 14Q66 24 80 24C82 50 74 70 52 83L58 54 46 42 55 30Z",
			),
		),
	),
	[NamedEffectId.immune]: boon(
		["#F0B63F", "#B57D14"],
		somebody(
			50,
			50,
			0.86,
			...openEyes(0, -1),
			line("white", 4, "M-8 11Q0 19 8 11"),
		),
		disc("#FFFBE0", 50, 47, 37, 37, 0.35),
		line("white", 5, "M50 10A37 37 0 1 1 49.900 10ZM24 42C25 34 30 27 37 24"),
	),
};

/** What shows a named effect; the ten kinds of incited chaos look the same. */
export const effectDrawing = (id: number): Drawing | undefined =>
	id >= NamedEffectId.chaoticEnergyBonusStrength &&
	id <= NamedEffectId.chaoticEnergyNegativeCalm
		? chaos
		: drawings[id as NamedEffectId];
