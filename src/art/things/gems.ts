import { ActivityType } from "#/data/ids";
import { type Drawing, fill } from "./marks";

/** A cut gem: the whole in its middle tone, the lit and the dark facets, a glint. */
const cut = (
	[light, middle, shade]: readonly [string, string, string],
	whole: string,
	lit: string,
	dark: string,
	table: string,
): Drawing => [
	fill(middle, whole),
	fill(light, lit),
	fill(shade, dark),
	fill("white", table, 0.55),
];

/** The gem of each activity, with a cut of its own. */
export const gems: Record<ActivityType, Drawing> = {
	[ActivityType.Goal]: cut(
		["#FFD98A", "#F3AD37", "#C67C14"],
		"M50 5L62 34 94 38 70 59 77 91 50 75 23 91 30 59 6 38 38 34Z",
		"M50 5L50 50 38 34ZM6 38L38 34 50 50ZM30 59L6 38 50 50Z",
		"M94 38L70 59 50 50ZM77 91L70 59 50 50ZM77 91L50 75 50 50Z",
		"M50 30L56 44 50 50 42 41Z",
	),
	[ActivityType.Meditate]: cut(
		["#BCE3F5", "#74B4D6", "#4787A8"],
		"M50 4L80 44 82 62 70 84 50 95 30 84 18 62 20 44Z",
		"M50 4L50 34 34 56 18 62 20 44Z",
		"M82 62L66 56 50 78 50 95 70 84ZM50 78L66 56 82 62 70 84Z",
		"M50 34L58 45 42 67 34 56Z",
	),
	[ActivityType.NameEmotion]: cut(
		["#C9CFFF", "#8D97E4", "#5E68BC"],
		"M30 8H70L92 30V70L70 92H30L8 70V30Z",
		"M30 8H70L60 28H40L28 40V60L8 70V30Z",
		"M92 30V70L70 92H30L40 72H60L72 60V40Z",
		"M40 28H56L28 56V40Z",
	),
	[ActivityType.CBT]: cut(
		["#A9F3DB", "#42CFAE", "#1E9A80"],
		"M24 5H76L88 17V83L76 95H24L12 83V17Z",
		"M24 5H76L66 23H34L30 27V73L12 83V17Z",
		"M88 17V83L76 95H24L34 77H66L70 73V27Z",
		"M34 23H56L30 56V27Z",
	),
	[ActivityType.Affirmation]: cut(
		["#FFC2D3", "#E8698A", "#B93A5D"],
		"M50 93L8 46 10 24 28 9 50 22 72 9 90 24 92 46Z",
		"M28 9L50 22 50 38 26 36 8 46 10 24Z",
		"M92 46L74 36 50 68 50 93ZM72 9L90 24 92 46 74 36Z",
		"M26 36L50 38 40 54Z",
	),
	[ActivityType.Friendship]: cut(
		["#F0CBFF", "#C98BE0", "#9050AB"],
		"M50 5L91 75 80 92H20L9 75Z",
		"M50 5L50 32 27 72 9 75Z",
		"M91 75L73 72 27 72 9 75 20 92H80Z",
		"M50 32L59 48 41 72H27Z",
	),
	[ActivityType.Gratitude]: cut(
		["#FFC4B8", "#EF7B77", "#BE4845"],
		"M26 14H74L95 40 50 92 5 40Z",
		"M26 14H50L34 38 5 40Z",
		"M95 40L66 38 50 92ZM95 40L66 38 74 14Z",
		"M50 14L60 29 40 38H34Z",
	),
};
