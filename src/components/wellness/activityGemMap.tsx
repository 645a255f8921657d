// biome-ignore-all lint/correctness/noComponentHookFactories: each pair of drawings is made once, for the table
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import { ActivityType } from "#/data/ids";
import { type PlovanMessage, plovanMessage } from "#/i18n";
import { ActivityGem } from "#/ui/pictures/ActivityGem";
import { ActivityOre } from "#/ui/pictures/ActivityOre";

interface ActivityCrystal {
	/** The crystal's quality. */
	summaryName: PlovanMessage;
	Ore: ComponentType<SvgProps>;
	Gem: ComponentType<SvgProps>;
}

/**
 * Builds the two drawings for one activity by closing over it, so a caller can render either with
 * plain SVG props. Call it at module load, as the table below does: each call creates new
 * component types, and React would unmount and remount a drawing whose type changed between
 * renders.
 */
const crystal = (
	activity: ActivityType,
	summaryName: PlovanMessage,
): ActivityCrystal => ({
	summaryName,
	Ore: (props) => <ActivityOre activity={activity} {...props} />,
	Gem: (props) => <ActivityGem activity={activity} {...props} />,
});

/**
 * The record type makes a missing activity a compile error, but nothing checks that a key matches
 * the activity passed to `crystal`. With `ActivityType.Goal` as key and a different activity as
 * argument, the goal row would show the other's drawings.
 */
export const activityGemMap: Record<ActivityType, ActivityCrystal> = {
	[ActivityType.CBT]: crystal(
		ActivityType.CBT,
		plovanMessage("ui:crystal_quality_thoughtfulness", "thoughtfulness"),
	),
	[ActivityType.Gratitude]: crystal(
		ActivityType.Gratitude,
		plovanMessage("ui:crystal_quality_warmth", "warmth"),
	),
	[ActivityType.Goal]: crystal(
		ActivityType.Goal,
		plovanMessage("ui:crystal_quality_determination", "determination"),
	),
	[ActivityType.NameEmotion]: crystal(
		ActivityType.NameEmotion,
		plovanMessage("ui:self_awareness_134d3bc9eb", "self awareness"),
	),
	[ActivityType.Meditate]: crystal(
		ActivityType.Meditate,
		plovanMessage("ui:crystal_quality_calmness", "calmness"),
	),
	[ActivityType.Friendship]: crystal(
		ActivityType.Friendship,
		plovanMessage("ui:crystal_quality_friendship", "friendship"),
	),
	[ActivityType.Affirmation]: crystal(
		ActivityType.Affirmation,
		plovanMessage("ui:crystal_quality_power", "power"),
	),
};
