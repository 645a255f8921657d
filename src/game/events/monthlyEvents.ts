/*
 * Puts together the event of a calendar month: its looks from a fixed table, its dates from the
 * calendar and its rewards from the year and month. `getEventToPlay` picks the month from the
 * player's stored progress and the corrected time, then passes a date to `getActiveMonthlyEvent`,
 * which merges the three parts. Nothing is kept between calls; the track is rebuilt each time and
 * comes out equal for the same month. Months are read in local time.
 */
import { MonthlyEventId } from "#/data/ids";
import { ItemId } from "#/data/itemIds";
import { type PlovanMessage, plovanMessage } from "#/i18n";
import { trueNow } from "#/lib/time";
import type { GeneralFields } from "#/state/general";
import { eventMonthOf, isEventUnderWay } from "./eventProgress";
import { monthlyFreeSpecials, monthlyZoltSpecials } from "./monthlyItems";
import {
	generateRewards,
	type MonthlyEventDay,
	rewardsOfAugust2024,
} from "./monthlyRewards";

/** How the event of a month looks. */
interface MonthlyEventInfo {
	/**
	 * The same number as the entry's key for the twelve calendar months, and -1 for the entry that
	 * has none.
	 */
	month: number;
	/**
	 * The calendar months hold a message that still has to be rendered; the plain string serves
	 * the blank entry.
	 */
	name: PlovanMessage | string;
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

/**
 * The `Record` type demands an entry for each `MonthlyEventId`, so a new id without looks fails to
 * compile. That is also why `OriginalVividCrowns` has a blank entry.
 */
export const staticMonthlyEventInfo: Readonly<
	Record<MonthlyEventId, MonthlyEventInfo>
> = {
	[MonthlyEventId.OriginalVividCrowns]: {
		month: -1,
		name: "",
		headerBgColor: "",
		listBgColor: "",
		itemBgColor: "",
		activeTextColor: "",
		lockedTextColor: "",
	},
	[MonthlyEventId.January]: {
		month: MonthlyEventId.January,
		name: plovanMessage("ui:snowball_showdown_4cab676db6", "Snowball Showdown"),
		headerBgColor: "#96C9D4",
		listBgColor: "#8BB6BF",
		itemBgColor: "#729AA3",
		activeTextColor: "#96C9D4",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.February]: {
		month: MonthlyEventId.February,
		name: plovanMessage("ui:frosty_fairytale_38ef8fa387", "Frosty Fairytale"),
		headerBgColor: "#D4B4E2",
		listBgColor: "#CCA9DC",
		itemBgColor: "#BD94D0",
		activeTextColor: "#D4B4E2",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.March]: {
		month: MonthlyEventId.March,
		name: plovanMessage("ui:magical_melodies_028c82665e", "Magical Melodies"),
		headerBgColor: "#A5C1B4",
		listBgColor: "#D7E9E1",
		itemBgColor: "#BDD5CA",
		activeTextColor: "#A5C1B4",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.April]: {
		month: MonthlyEventId.April,
		name: plovanMessage("ui:april_showers_f3a0fa3412", "April Showers"),
		headerBgColor: "#A38DFA",
		listBgColor: "#CCBFFF",
		itemBgColor: "#B6A4FF",
		activeTextColor: "#A38DFA",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.May]: {
		month: MonthlyEventId.May,
		name: plovanMessage("ui:plovan_gala_16b034e77c", "Plovan Gala"),
		headerBgColor: "#E97522",
		listBgColor: "#CF681D",
		itemBgColor: "#B94E00",
		activeTextColor: "#D60429",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.June]: {
		month: MonthlyEventId.June,
		name: plovanMessage("ui:radiant_rainbows_eb9df3c8fd", "Radiant Rainbows"),
		headerBgColor: "#EF567A",
		listBgColor: "#F5859F",
		itemBgColor: "#EA6C89",
		activeTextColor: "#EF567A",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.July]: {
		month: MonthlyEventId.July,
		name: plovanMessage("ui:summer_sunburst_51d30cfd5e", "Summer Sunburst"),
		headerBgColor: "#1ABBC6",
		listBgColor: "#4FDAE3",
		itemBgColor: "#3BC9D2",
		activeTextColor: "#3BC9D2",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.August]: {
		month: MonthlyEventId.August,
		name: plovanMessage("ui:tidal_treasures_960174756e", "Tidal Treasures"),
		headerBgColor: "#6B95FF",
		listBgColor: "#B2C8FF",
		itemBgColor: "#98B2F8",
		activeTextColor: "#98B2F8",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.September]: {
		month: MonthlyEventId.September,
		name: plovanMessage("ui:fall_festival_551005becb", "Fall Festival"),
		headerBgColor: "#6CAA4F",
		listBgColor: "#DDA618",
		itemBgColor: "#C99612",
		activeTextColor: "#6CAA4F",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.October]: {
		month: MonthlyEventId.October,
		name: plovanMessage("ui:bewitching_ball_ea5746f5bc", "Bewitching Ball"),
		headerBgColor: "#4C4BA1",
		listBgColor: "#484786",
		itemBgColor: "#313060",
		activeTextColor: "#4C4BA1",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.November]: {
		month: MonthlyEventId.November,
		name: plovanMessage(
			"ui:pumpkin_spice_soiree_8d45903282",
			"Pumpkin Spice Soiree",
		),
		headerBgColor: "#D39538",
		listBgColor: "#D19944",
		itemBgColor: "#BC7E21",
		activeTextColor: "#D39538",
		lockedTextColor: "#fff",
	},
	[MonthlyEventId.December]: {
		month: MonthlyEventId.December,
		name: plovanMessage("ui:winter_wonderland_ae099512ec", "Winter Wonderland"),
		headerBgColor: "#96B6D4",
		listBgColor: "#7497B9",
		itemBgColor: "#5F84A7",
		activeTextColor: "#96B6D4",
		lockedTextColor: "#fff",
	},
};

/** `month` runs from 1 to 12. */
export function monthlyEventDates(year: number, month: number) {
	// Day 0 is the day before the first. As `Date` counts months from 0, `month` here points to
	// the following month, and the result is the last day of the wanted one: 2024 and 2 give 29
	// February. Larger months roll on into later years, which `checkMonthlyEventStatus` relies on
	// when it counts months from 2000.
	const endDate = new Date(year, month, 0);
	return { limit: endDate.getDate(), endDate };
}

/** Also for a step below 0, on a phone whose clock was set back. */
function atStep(list: readonly ItemId[], step: number): ItemId {
	// The remainder of a negative number is negative in JavaScript, so the length is added and the
	// remainder taken again. In a list of 10, step -2 gives -2, then 8; step 12 gives 2, then 12,
	// then 2. The list must not be empty.
	const place = ((step % list.length) + list.length) % list.length;
	return list[place] as ItemId;
}

/**
 * A month's track depends on nothing but the year, the month and the item lists, so reordering or
 * lengthening a list can also change the specials of months already played.
 */
function rewardsOf(year: number, month: number, limit: number) {
	// This track has its own fixed 31 days and ignores `limit`.
	if (year === 2024 && month === 8) return rewardsOfAugust2024();
	// Each month uses up two places of the lists, counted from August 2024 as 0. September 2024
	// starts at 2, December 2025 at 2 * (4 + 12) = 32, and July 2024 at -2.
	const step = 2 * (month - 8 + 12 * (year - 2024));
	// Takes both lanes from the same place, so the free and zolt lists have to be kept in step
	// with each other for items that belong together.
	const pair = (place: number) =>
		[
			atStep(monthlyFreeSpecials, place),
			atStep(monthlyZoltSpecials, place),
		] as const;
	// September 2024 gives places 2 on day 3 and 3 on day 26. The last argument seeds the food
	// draws, for example "9|2024"; another format would redraw the foods of every generated month,
	// even in the middle of an event.
	return generateRewards(
		limit,
		{ 3: pair(step), 16: ItemId["Ghost mushroom"], 26: pair(step + 1) },
		`${month}|${year}`,
	);
}

/** The event to play now: the one under way, else that of the present month. */
export function getEventToPlay(general: GeneralFields): ActiveMonthlyEvent {
	// The count from `eventMonthOf` is taken as months since January 2000, so 311 becomes 1
	// December 2025 and the year's own rewards are found. Where the id and the stamp don't match,
	// the count is not a number, the comparison in `isEventUnderWay` is false, and the corrected
	// present time is used instead.
	return getActiveMonthlyEvent(
		isEventUnderWay(general)
			? new Date(2000, eventMonthOf(general))
			: trueNow(),
	);
}

/** The event of the date's local month. */
export function getActiveMonthlyEvent(date = new Date()): ActiveMonthlyEvent {
	const year = date.getFullYear();
	// `getMonth` starts at 0, so the ids of the calendar months must stay 1 to 12 for the table
	// lookup and the date arithmetic to hold.
	const id: MonthlyEventId = date.getMonth() + 1;
	const dates = monthlyEventDates(year, id);
	return {
		...staticMonthlyEventInfo[id],
		id,
		...dates,
		rewards: [{}, ...rewardsOf(year, id, dates.limit)],
	};
}
