import { activitiesOfWeek, type WeekdayActivity } from "#/data/activities";
import { choose, rollChance } from "#/lib/random";
import type { WellnessDayEntry } from "#/state/wellness";

/** Something the player did or wrote, which a pet brings up again. */
export interface Memory {
	entry: WellnessDayEntry;
	activity: WeekdayActivity;
}

/** The newest days are no memories yet. */
const TOO_RECENT = 3;

export function pickMemory(
	history: readonly WellnessDayEntry[],
): Memory | undefined {
	const remembers =
		rollChance(0.75) ||
		(history.length > 7 && rollChance(0.5)) ||
		(history.length > 5 && rollChance(0.25));
	const entry = remembers ? choose(history.slice(TOO_RECENT)) : undefined;
	if (!entry) return undefined;
	const activity = choose(
		activitiesOfWeek.filter(({ key }) => entry[key] !== undefined),
	);
	return activity && { entry, activity };
}

/** Only what one activity left in a day. */
export function pickFields(
	entry: WellnessDayEntry,
	{ key }: Pick<WeekdayActivity, "key">,
): Partial<WellnessDayEntry> {
	const wanted = [key, `${key}_text`, ...(key === "goal" ? ["goalSize"] : [])];
	return Object.fromEntries(
		Object.entries(entry).filter(([field]) => wanted.includes(field)),
	);
}
