/*
 * Lists the days of the event with the free lane on the left, the zolt lane on the right and a
 * line with the day's number between them. Row 0 holds the banners, so a row's index is also its
 * day. Lane states are worked out from the progress on each draw, and a claim goes up to the
 * screen, which pays it. The list may be unmounted while another screen covers it, so the row to
 * return to is kept outside it.
 */
import { FlashList } from "@shopify/flash-list";
import { useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { ActiveMonthlyEvent } from "#/game/events/monthlyEvents";
import type { MonthlyEventDay } from "#/game/events/monthlyRewards";
import { formatPlovanNumber, plovanText, usePlovanLanguage } from "#/i18n";
import { readableTone } from "#/ui/contrast";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { DayItem } from "./DayItem";
import { SvgFreeBanner, SvgZoltBanner } from "./eventPictures";
import { type EventProgress, type Lane, laneState } from "./eventRules";

interface TrackProps {
	event: ActiveMonthlyEvent;
	progress: EventProgress;
	/**
	 * The day counts from 1, as the rows do, and not from 0 as the stored claims do.
	 */
	onClaim: (day: number, lane: Lane) => void;
}

function Banners() {
	return (
		<View style={[tw("flex-row"), { height: 70 }]}>
			<View style={styles.half}>
				<SvgFreeBanner />
			</View>
			<View style={[styles.line, { backgroundColor: "#fff" }]} />
			<View style={styles.half}>
				<SvgZoltBanner />
			</View>
		</View>
	);
}

function DayRow(props: TrackProps & { day: number; rewards: MonthlyEventDay }) {
	const { event, progress, day } = props;
	// A reward takes a third of the window, up to 160: 130 on a width of 390, and the full 160
	// from 480 on.
	const { width } = useWindowDimensions();
	const isUnlocked = day <= progress.unlocked;
	const color = isUnlocked
		? readableTone("#fff", event.activeTextColor)
		: event.lockedTextColor;
	const dim = readableTone("#fff", event.itemBgColor);
	// White marks the part of the line that has been reached, and a tone of the event's item
	// colour the rest.
	const lit = (isLit: boolean) => ({ backgroundColor: isLit ? "#fff" : dim });
	// Both lanes share the cell and differ only in the state, the reward and the accent that the
	// lane's name selects.
	const cell = (lane: Lane) => (
		<View style={styles.half}>
			<DayItem
				isZolt={lane === "zolt"}
				state={laneState(progress, day, lane)}
				item={props.rewards[lane]}
				width={Math.min(160, width / 3)}
				itemBgColor={event.itemBgColor}
				onClaim={() => props.onClaim(day, lane)}
			/>
		</View>
	);
	// The upper half of the line is lit if this day is unlocked, the lower half only if the next
	// one is too. With 3 unlocked, the white ends at the circle of day 3.
	return (
		<View style={[tw("flex-row"), { height: 200 }]}>
			{cell("free")}
			<View style={[tw("items-center"), { width: 50, marginHorizontal: -12 }]}>
				<View style={[styles.line, tw("flex-1"), lit(isUnlocked)]} />
				<View style={[styles.circle, lit(isUnlocked)]}>
					<MyText
						allowFontScaling={false}
						fs={10}
						style={{ color, lineHeight: 12.5 }}
					>
						{plovanText("ui:day_c45bc4a7dc", "DAY")}
					</MyText>
					<MyText
						allowFontScaling={false}
						fs={24}
						style={{ color, lineHeight: 30, marginVertical: -2 }}
					>
						{formatPlovanNumber(day)}
					</MyText>
				</View>
				<View
					style={[styles.line, tw("flex-1"), lit(day < progress.unlocked)]}
				/>
			</View>
			{cell("zolt")}
		</View>
	);
}

/** The month's days from top to bottom. It opens at the last one that is unlocked. */
export function RewardTrack(props: TrackProps) {
	const { event, progress } = props;
	// Rows are redrawn when extraData changes, so the language is read here and passed along;
	// otherwise a row could keep its old words.
	const language = usePlovanLanguage();
	// Days can share one object of rewards, and a recycled row is drawn anew only for another item.
	const rows = useMemo(
		() => event.rewards.map((rewards, day) => ({ day, rewards })),
		[event],
	);
	// With day 1 or none unlocked the list starts at the top, so that the banners are seen.
	// Otherwise it starts at the unlocked day, held to the last row because an index past the end
	// has no row.
	const [firstRow, setFirstRow] = useState(
		progress.unlocked > 1
			? Math.min(progress.unlocked, event.rewards.length - 1)
			: undefined,
	);
	// A browser takes a covered screen's size away, and the list then loses its
	// place. It leaves meanwhile, and comes back on the day that was claimed.
	const [isHidden, setHidden] = useState(false);
	// Remembers the row before the claim opens another screen, since the list may be gone by then.
	// It replaces the onClaim in the spread props, so it must stay after them. Day 1 goes back to
	// the top with the banners.
	function claim(day: number, lane: Lane) {
		setFirstRow(day > 1 ? day : undefined);
		props.onClaim(day, lane);
	}
	// A layout width of 0 is the sign of being covered. The outer view stays mounted, so it can
	// notice when the width returns.
	return (
		<View
			style={tw("flex-1")}
			onLayout={({ nativeEvent }) => setHidden(nativeEvent.layout.width === 0)}
		>
			{!isHidden && (
				<FlashList
					// On most days no reward can be pressed: a keyboard reaches the track itself.
					tabIndex={0}
					data={rows}
					extraData={[progress, language]}
					initialScrollIndex={firstRow}
					getItemType={({ day }) => (day === 0 ? "banners" : "day")}
					showsVerticalScrollIndicator={false}
					renderItem={({ item: { day, rewards } }) =>
						day === 0 ? (
							<Banners />
						) : (
							<DayRow
								{...props}
								onClaim={claim}
								day={day}
								rewards={rewards as MonthlyEventDay}
							/>
						)
					}
				/>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	half: { alignItems: "center", flex: 1, justifyContent: "center" },
	line: { width: 3 },
	circle: {
		alignItems: "center",
		borderRadius: 25,
		height: 50,
		justifyContent: "center",
		width: 50,
	},
});
