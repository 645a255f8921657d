/*
 * Tells the journal how to title, illustrate and phrase each stored wellness value. The activity
 * rows are derived from `wellnessActivityList`, and the rows for reflection, mood and two
 * self-care texts are added by hand. `activityRows` has to be built first, because two of the
 * added rows borrow its icons at module load.
 */
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import type { WeekdayActivity } from "#/data/activities";
import type { RowKey } from "#/game/journal/entry";
import { type PlovanMessage, plovanMessage, renderPlovanMessage } from "#/i18n";
import { SvgSelfCareIcon } from "#/ui/pictures/selfCare";
import { wellnessActivityList } from "./activities";

/** By mood score, like `moodIcons`. */
export const moodTexts = [
	plovanMessage("ui:mood.1", "Bad"),
	plovanMessage("ui:mood.2", "Meh"),
	plovanMessage("ui:mood.3", "Fine"),
	plovanMessage("ui:mood.4", "Well"),
	plovanMessage("ui:mood.5", "Great"),
];

interface WellnessHistoryRow {
	title: PlovanMessage;
	Icon: ComponentType<SvgProps>;
	/** The sentence that the journal shows for a stored value. */
	descFn: (value: unknown) => string;
}

const asWritten = (value: unknown) => String(value ?? "");

/**
 * The cast isn't checked: an activity absent from the list would have no row, and a missing
 * `gratitude` or `emotion` would throw while the module loads.
 */
const activityRows = Object.fromEntries(
	wellnessActivityList.map(({ key, rowTitle, Gem, describe = asWritten }) => [
		key,
		{
			title: rowTitle,
			Icon: Gem,
			// Without a `describe` of its own, an activity shows its value as text, with `null`
			// and `undefined` as an empty string.
			descFn: (value: unknown) => renderPlovanMessage(describe(value)),
		},
	]),
) as Record<WeekdayActivity["key"], WellnessHistoryRow>;

export const wellnessHistoryMap: Readonly<
	Record<RowKey | "reflection", WellnessHistoryRow>
> = {
	...activityRows,
	reflection: {
		title: plovanMessage("ui:reflection_7538c2135b", "Reflection"),
		Icon: activityRows.gratitude.Icon,
		descFn: asWritten,
	},
	moodScore: {
		title: plovanMessage("ui:mood_780fe43f6e", "Mood"),
		Icon: activityRows.emotion.Icon,
		descFn: (score) => renderPlovanMessage(moodTexts[Number(score) || 0]),
	},
	overthink: {
		title: plovanMessage("ui:overthink_3b576ff1e5", "Overthink"),
		Icon: SvgSelfCareIcon,
		descFn: asWritten,
	},
	vent: {
		title: plovanMessage("ui:vent_retreat_0b14bfc45a", "Vent retreat"),
		Icon: SvgSelfCareIcon,
		descFn: asWritten,
	},
};
