import { type ReactNode, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import {
	getPlovanActivityName,
	wellnessActivityList,
} from "#/components/wellness/activities";
import { moodTexts } from "#/components/wellness/wellnessHistoryMap";
import { formatPlovanNumber, plovanText, renderPlovanMessage } from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { moodIcons } from "#/ui/pictures/moodIcons";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyText } from "#/ui/text/MyText";
import { skevTheme, woodColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { activityRows, journalStats } from "./journalStats";
import { TabPage } from "./TabPage";

/**
 * Each card has flex-1, so two in a row share it evenly and one alone fills it.
 */
function Stat({ label, children }: { label: string; children: ReactNode }) {
	return (
		<Card flat style={[tw("flex-1 items-center"), { gap: 6 }]}>
			<MyText fs={13} style={tw("text-center")}>
				{label}
			</MyText>
			<View style={tw("items-center justify-center")}>{children}</View>
		</Card>
	);
}

function Figure({ children }: { children: string }) {
	return (
		<MyText white fs={28}>
			{children}
		</MyText>
	);
}

/**
 * Expects a real average; the caller leaves this out when no mood was logged.
 */
function Mood({ average }: { average: number }) {
	// The rounded average is the index of both the face and the text, while the figure keeps one
	// decimal: 3.46 gives index 3 beside "3.5". From 4.5 up it would round to 5, so it is held at
	// 4.
	const mood = Math.min(Math.round(average), 4);
	const Face = moodIcons[mood];
	return (
		<>
			<View style={tw("rounded-full overflow-hidden")}>
				{Face && <Face width={60} height={60} />}
			</View>
			<View style={[tw("flex-row"), { alignItems: "baseline", gap: 8 }]}>
				<Figure>
					{formatPlovanNumber(average, {
						minimumFractionDigits: 1,
						maximumFractionDigits: 1,
					})}
				</Figure>
				<MyText fs={14}>{renderPlovanMessage(moodTexts[mood])}</MyText>
			</View>
		</>
	);
}

function TodoListRow({ stack }: { stack: PlovanNavigation }) {
	return (
		<Touchable
			onPress={() => {
				tapFeedback();
				stack.navigate("TodoList");
			}}
		>
			<Card flat style={tw("flex-row items-center gap-3")}>
				<Icon name="checkbox-marked" size={24} color={woodColor} />
				<MyText white style={tw("flex-1")}>
					{plovanText("ui:todo_list_2432f9bbd4", "Todo List")}
				</MyText>
				<Icon name="chevron-right" size={24} />
			</Card>
		</Touchable>
	);
}

/**
 * The selector returns the stored counter itself, and activityRows, which builds new objects at
 * each call, runs outside it. The hook must stay above the early return, which drops the heading
 * along with the empty card.
 */
function ActivityBreakdown() {
	const rows = activityRows(
		useWellnessStore((wellness) => wellness.activityCounter),
	);
	if (rows.length === 0) return null;
	return (
		<>
			<MyText white fs={20} role="heading" style={tw("mt-3")}>
				{plovanText("ui:activity_breakdown_c8e268a2b7", "Activity Breakdown")}
			</MyText>
			<Card flat noPadding style={tw("px-4")}>
				{rows.map(({ type, count }, place) => {
					// An activity that is not in the list still gets its row, without an icon and
					// with its name from getPlovanActivityName.
					const activity = wellnessActivityList.find(
						(known) => known.activity === type,
					);
					return (
						<View
							key={type}
							style={[
								tw("flex-row items-center gap-3 py-3"),
								place > 0 && styles.parted,
							]}
						>
							{activity && <activity.icon width={24} height={24} />}
							<MyText style={tw("flex-1")}>
								{activity
									? renderPlovanMessage(activity.shortTitle)
									: getPlovanActivityName(type)}
							</MyText>
							<MyText white>{formatPlovanNumber(count)}</MyText>
						</View>
					);
				})}
			</Card>
		</>
	);
}

export function AvatarMeTab(props: { stackNavigation: PlovanNavigation }) {
	const history = useWellnessStore((wellness) => wellness.history);
	const streak = useWellnessStore((wellness) => wellness.highestStreakCount);
	// Recomputed only when history is a new array, so entries changed in place would not show.
	// Either result can be undefined: without moods the first card stays but is empty, without
	// stickers the second card is left out. Comparing with undefined, not by truthiness, lets an
	// average mood of 0 through.
	const { averageMood, favoriteSticker } = useMemo(
		() => journalStats(history),
		[history],
	);
	return (
		<TabPage {...useBottomListPadding()}>
			<MyText white fs={24} role="heading">
				{plovanText("ui:my_journal_stats_795837d8fa", "My Journal Stats")}
			</MyText>
			<View style={tw("flex-row gap-3")}>
				<Stat label={plovanText("ui:average_mood_7187d150ac", "Average Mood")}>
					{averageMood !== undefined && <Mood average={averageMood} />}
				</Stat>
				{favoriteSticker !== undefined && (
					<Stat
						label={plovanText(
							"ui:favorite_sticker_c8eebf4922",
							"Favorite Sticker",
						)}
					>
						<Sticker id={favoriteSticker} size={100} />
					</Stat>
				)}
			</View>
			<View style={tw("flex-row gap-3")}>
				<Stat
					label={plovanText("ui:total_entries_aa2d0ed703", "Total Entries")}
				>
					<Figure>{formatPlovanNumber(history.length)}</Figure>
				</Stat>
				<Stat
					label={plovanText("ui:longest_streak_c96c4286f0", "Longest Streak")}
				>
					<Figure>{`${formatPlovanNumber(streak)} 🔥`}</Figure>
				</Stat>
			</View>
			<TodoListRow stack={props.stackNavigation} />
			<ActivityBreakdown />
		</TabPage>
	);
}

/**
 * A line above each activity row but the first, so three rows have two lines between them.
 */
const styles = StyleSheet.create({
	parted: { borderTopColor: skevTheme.chipBg, borderTopWidth: 1 },
});
