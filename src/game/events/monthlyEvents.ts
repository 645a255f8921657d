import { MonthlyEventId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { plovanText } from "#/i18n";
import { trueNow } from "#/lib/time";
import {
	eventMonthOf,
	type GeneralFields,
	isEventUnderWay,
} from "#/state/general";
import { monthlyFreeSpecials, monthlyZoltSpecials } from "./monthlyItems";
import {
	generateRewards,
	type MonthlyEventDay,
	rewardsOfAugust2024,
} from "./monthlyRewards";

/** How the event of a month looks. */
interface MonthlyEventInfo {
	month: number;
	readonly name: string;
	headerBgColor: string;
	listBgColor: string;
	itemBgColor: string;
	/** Texts of a day that is unlocked. */
	activeTextColor: string;
	lockedTextColor: string;
}

export interface ActiveMonthlyEvent extends MonthlyEventInfo {
	id: MonthlyEventId;
	/** The days of the month. */
	limit: number;
	/** The last day, at local midnight. */
	endDate: Date;
	/** Element 0 is empty, element 1 is day 1. */
	rewards: [Record<string, never>, ...MonthlyEventDay[]];
}

function look(
	month: number,
	name: () => string,
	headerBgColor: string,
	listBgColor: string,
	itemBgColor: string,
	activeTextColor: string,
	lockedTextColor = "#fff",
): MonthlyEventInfo {
	return {
		month,
		// Looked up at each reading, so that it follows the language.
		get name() {
			return name();
		},
		headerBgColor,
		listBgColor,
		itemBgColor,
		activeTextColor,
		lockedTextColor,
	};
}

export const staticMonthlyEventInfo: Readonly<
	Record<MonthlyEventId, MonthlyEventInfo>
> = {
	[MonthlyEventId.OriginalVividCrowns]: look(-1, () => "", "", "", "", "", ""),
	[MonthlyEventId.January]: look(
		MonthlyEventId.January,
		() => plovanText("ui:snowball_showdown_4cab676db6", "Snowball Showdown"),
		"#96C9D4",
		"#8BB6BF",
		"#729AA3",
		"#96C9D4",
	),
	[MonthlyEventId.February]: look(
		MonthlyEventId.February,
		() => plovanText("ui:frosty_fairytale_38ef8fa387", "Frosty Fairytale"),
		"#D4B4E2",
		"#CCA9DC",
		"#BD94D0",
		"#D4B4E2",
	),
	[MonthlyEventId.March]: look(
		MonthlyEventId.March,
		() => plovanText("ui:magical_melodies_028c82665e", "Magical Melodies"),
		"#A5C1B4",
		"#D7E9E1",
		"#BDD5CA",
		"#A5C1B4",
	),
	[MonthlyEventId.April]: look(
		MonthlyEventId.April,
		() => plovanText("ui:april_showers_f3a0fa3412", "April Showers"),
		"#A38DFA",
		"#CCBFFF",
		"#B6A4FF",
		"#A38DFA",
	),
	[MonthlyEventId.May]: look(
		MonthlyEventId.May,
		() => plovanText("ui:plovan_gala_16b034e77c", "Plovan Gala"),
		"#E97522",
		"#CF681D",
		"#B94E00",
		"#D60429",
	),
	[MonthlyEventId.June]: look(
		MonthlyEventId.June,
		() => plovanText("ui:radiant_rainbows_eb9df3c8fd", "Radiant Rainbows"),
		"#EF567A",
		"#F5859F",
		"#EA6C89",
		"#EF567A",
	),
	[MonthlyEventId.July]: look(
		MonthlyEventId.July,
		() => plovanText("ui:summer_sunburst_51d30cfd5e", "Summer Sunburst"),
		"#1ABBC6",
		"#4FDAE3",
		"#3BC9D2",
		"#3BC9D2",
	),
	[MonthlyEventId.August]: look(
		MonthlyEventId.August,
		() => plovanText("ui:tidal_treasures_960174756e", "Tidal Treasures"),
		"#6B95FF",
		"#B2C8FF",
		"#98B2F8",
		"#98B2F8",
	),
	[MonthlyEventId.September]: look(
		MonthlyEventId.September,
		() => plovanText("ui:fall_festival_551005becb", "Fall Festival"),
		"#6CAA4F",
		"#DDA618",
		"#C99612",
		"#6CAA4F",
	),
	[MonthlyEventId.October]: look(
		MonthlyEventId.October,
		() => plovanText("ui:bewitching_ball_ea5746f5bc", "Bewitching Ball"),
		"#4C4BA1",
		"#484786",
		"#313060",
		"#4C4BA1",
	),
	[MonthlyEventId.November]: look(
		MonthlyEventId.November,
		() =>
			plovanText("ui:pumpkin_spice_soiree_8d45903282", "Pumpkin Spice Soiree"),
		"#D39538",
		"#D19944",
		"#BC7E21",
		"#D39538",
	),
	[MonthlyEventId.December]: look(
		MonthlyEventId.December,
		() => plovanText("ui:winter_wonderland_ae099512ec", "Winter Wonderland"),
		"#96B6D4",
		"#7497B9",
		"#5F84A7",
		"#96B6D4",
	),
};

/** `month` runs from 1 to 12. */
export function monthlyEventDates(year: number, month: number) {
	const endDate = new Date(year, month, 0);
	return { limit: endDate.getDate(), endDate };
}

/** Also for a step below 0, on a phone whose clock was set back. */
function atStep(list: readonly ItemId[], step: number): ItemId {
	const place = ((step % list.length) + list.length) % list.length;
	return list[place] as ItemId;
}

function rewardsOf(year: number, month: number, limit: number) {
	if (year === 2024 && month === 8) return rewardsOfAugust2024();
	const step = 2 * (month - 8 + 12 * (year - 2024));
	const pair = (place: number) =>
		[
			atStep(monthlyFreeSpecials, place),
			atStep(monthlyZoltSpecials, place),
		] as const;
	return generateRewards(
		limit,
		{ 3: pair(step), 16: ItemId["Ghost mushroom"], 26: pair(step + 1) },
		`${month}|${year}`,
	);
}

/** The event to play now: the one under way, else that of the present month. */
export function getEventToPlay(general: GeneralFields): ActiveMonthlyEvent {
	return getActiveMonthlyEvent(
		isEventUnderWay(general)
			? new Date(2000, eventMonthOf(general))
			: trueNow(),
	);
}

/** The event of the date's local month. */
export function getActiveMonthlyEvent(date = new Date()): ActiveMonthlyEvent {
	const year = date.getFullYear();
	const id: MonthlyEventId = date.getMonth() + 1;
	const info = staticMonthlyEventInfo[id];
	const dates = monthlyEventDates(year, id);
	return {
		...info,
		get name() {
			return info.name;
		},
		id,
		...dates,
		rewards: [{}, ...rewardsOf(year, id, dates.limit)],
	};
}
