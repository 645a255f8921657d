import { type Drawing, disc, fill, group, line, sparkle } from "./marks";

const INK = "#3E3E60";

const bell = (turn: number) =>
	group(
		`rotate(${turn} 50 56)`,
		line(INK, 4, "M50 22V7"),
		fill("#D89626", "M34 21a16 13 0 0 1 32 0Z"),
		fill("#F5C64F", "M34 21a15 13 0 0 1 27-8q-2 8-10 8Z"),
		line("#FFF1BF", 2, "M40 16q2-3 6-4"),
	);

const hours = Array.from({ length: 12 }, (_, hour) =>
	group(
		`rotate(${hour * 30} 50 56)`,
		disc(hour % 3 ? "#D9CFCB" : "#8C8686", 50, 34, hour % 3 ? 1.1 : 1.7),
	),
);

/** The picture of the daily reminder. */
export const alarmClock: Drawing = [
	disc(INK, 50, 95, 32, 3, 0.1),
	line(INK, 6, "M33 82 26 92M67 82l7 10"),
	bell(-36),
	bell(36),
	line(INK, 4, "M50 22v-7M46 14h8"),
	disc("#DE6461", 50, 56, 35),
	disc("#EF7B77", 48.5, 54.5, 33),
	disc("#EBDDD6", 50, 56, 27),
	disc("#FFFBF6", 50.6, 57, 26, 25.8),
	line("#FFC3BD", 2.5, "M20 47a31 31 0 0 1 9-14"),
	...hours,
	line(INK, 4, "M50 56 40 49"),
	line(INK, 3, "M50 56 64 45"),
	disc(INK, 50, 56, 3.6),
	disc("#F5C64F", 50, 56, 1.5),
	line("#DE6461", 2, "M44 66q6 5 12 0"),
	sparkle("#F5C64F", 93, 52, 6),
	sparkle("#ADC7BB", 7, 64, 4.5),
];
