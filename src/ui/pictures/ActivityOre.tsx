/*
 * Draws three crystals in a rock. The shapes are the same for all activities, and only the three
 * shades taken from the table differ.
 */
import Svg, { Path, type SvgProps } from "react-native-svg";
import { ActivityType } from "#/data/ids";

/** Light, middle and shade of each activity's crystals. */
const shades: Record<ActivityType, readonly [string, string, string]> = {
	[ActivityType.NameEmotion]: ["#C3C9FF", "#8D97E4", "#6670C2"],
	[ActivityType.Meditate]: ["#BCE3F5", "#80B3CC", "#558AA6"],
	[ActivityType.Goal]: ["#FFDE96", "#F3AD37", "#CC8419"],
	[ActivityType.CBT]: ["#A9F3DB", "#42D8B4", "#23A387"],
	[ActivityType.Gratitude]: ["#FFC0B4", "#EF7B77", "#C9524F"],
	[ActivityType.Affirmation]: ["#FFB9CC", "#E8698A", "#BE3F62"],
	[ActivityType.Friendship]: ["#F0CBFF", "#C98BE0", "#9A5DB4"],
};

/** Raw crystals in their rock, as a plant bears them on the day of their activity. */
export function ActivityOre({
	activity,
	...rest
}: SvgProps & { activity: ActivityType }) {
	// The table's `Record` type demands an entry for every activity, so a new one without shades
	// fails to compile rather than here.
	const [light, middle, shade] = shades[activity];
	// Later paths paint over earlier ones: the side crystals, then the tall middle one with its
	// white glint, and last the rock, which hides their feet. The crystals end at y 74 to 78,
	// while the rock reaches down to 95. `rest` follows the defaults, so a caller can change the
	// size of 40.
	return (
		<Svg width={40} height={40} viewBox="0 0 100 100" {...rest}>
			<Path d="M22 34 37 30 48 74 26 76Z" fill={middle} />
			<Path d="M22 34 30 44 34 76 26 76Z" fill={light} />
			<Path d="M78 40 65 34 54 74 74 78Z" fill={shade} />
			<Path d="M65 34 68 47 62 76 54 74Z" fill={middle} />
			<Path d="M50 6 66 25 63 78 37 78 35 25Z" fill={middle} />
			<Path d="M50 6 35 25 37 78 47 78 46 30Z" fill={light} />
			<Path d="M50 6 66 25 63 78 56 78 57 31Z" fill={shade} />
			<Path d="M41 31 44 36 44 58 41 56Z" fill="white" fillOpacity={0.75} />
			<Path
				d="M12 83C12 74 20 66 30 68 36 60 46 66 50 70 56 62 68 62 72 69 82 67 89 75 88 83 87 93 74 95 50 95 26 95 13 93 12 83Z"
				fill="#6F6A78"
			/>
			<Path
				d="M19 80C21 73 28 71 32 73 38 67 45 71 49 75 42 79 30 84 19 80Z"
				fill="#8E8998"
			/>
		</Svg>
	);
}
