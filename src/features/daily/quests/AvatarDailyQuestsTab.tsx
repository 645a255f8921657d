/*
 * Draws the day's unclaimed quests under the score bar and hands claims on to claimDailyQuests.
 * The cards shown, their order and the claim-all footer follow from questProgress in the store. A
 * claim writes a new questProgress, the tab redraws from it, and the claimed card flips out while
 * the rest slide into place. RefreshCountdown passes the end of the quest day up through onDayEnd.
 */
import { useId } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	FlipOutXUp,
	LinearTransition,
} from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import {
	DailyQuestState,
	dailyQuests,
	getDailyQuestState,
	hasQuestToClaim,
} from "#/game/days/dailyQuests";
import { plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { TAB_BAR_HEIGHT_WITH_MARGIN } from "#/ui/buttons/MyTabBar";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { TabPage } from "../avatar/TabPage";
import { QuestCard } from "./QuestCard";
import { QuestProgress } from "./QuestProgress";
import { claimDailyQuests } from "./questRules";
import { RefreshCountdown } from "./RefreshCountdown";

/**
 * The button passes the ids of all daily quests, done or not, since claimDailyQuests itself leaves
 * out those that aren't complete.
 */
function ClaimAll() {
	// The fill finds its gradient by id, and in a browser ids are shared by the whole page, so a
	// fixed one could clash with another drawing's.
	const gradient = useId();
	return (
		<>
			<View pointerEvents="none" style={styles.shade}>
				<Svg width="100%" height="100%">
					<Defs>
						<LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
							<Stop offset={0} stopColor="black" stopOpacity={0} />
							<Stop offset={1} stopColor="black" stopOpacity={1} />
						</LinearGradient>
					</Defs>
					<Rect width="100%" height="100%" fill={`url(#${gradient})`} />
				</Svg>
			</View>
			<ActionButton
				buttonType="Additive"
				onPress={() => claimDailyQuests(dailyQuests.map(({ id }) => id))}
				style={styles.claimAll}
			>
				{plovanText("ui:claim_all_cc38c1868a", "Claim all")}
			</ActionButton>
		</>
	);
}

export function AvatarDailyQuestsTab(props: {
	stackNavigation: PlovanNavigation;
	onDayEnd: (instant: number) => void;
}) {
	const questProgress = useGeneralStore((general) => general.questProgress);
	// Claimed quests drop out, then those nearest to done come first: shares of 0.2, 1 and 0.5 are
	// shown as 1, 0.5, 0.2. The map has already made a new array, so the sort leaves dailyQuests
	// in its own order.
	const open = dailyQuests
		.map((quest) => ({
			quest,
			...getDailyQuestState(quest.id, questProgress[quest.id], quest),
		}))
		.filter(({ type }) => type !== DailyQuestState.claimed)
		.sort((a, b) => b.percentDone - a.percentDone);
	return (
		<TabPage
			paddingBottom={300}
			footer={hasQuestToClaim(questProgress) && <ClaimAll />}
		>
			<View style={tw("flex-row items-center justify-between gap-3")}>
				<MyText white fs={18} role="heading">
					{plovanText("ui:daily_quests_88796f183e", "Daily Quests")}
				</MyText>
				<RefreshCountdown onDayEnd={props.onDayEnd} />
			</View>
			<QuestProgress stackNavigation={props.stackNavigation} />
			{open.map(({ quest }) => (
				<Animated.View
					key={quest.id}
					exiting={FlipOutXUp}
					layout={LinearTransition}
				>
					<QuestCard
						quest={quest}
						stackNavigation={props.stackNavigation}
						onClaim={(id) => claimDailyQuests([id])}
					/>
				</Animated.View>
			))}
		</TabPage>
	);
}

const styles = StyleSheet.create({
	shade: { bottom: 0, height: 150, left: 0, position: "absolute", right: 0 },
	claimAll: {
		bottom: TAB_BAR_HEIGHT_WITH_MARGIN,
		boxShadow: "0px 0px 24px 12px rgba(0, 0, 0, 0.6)",
		position: "absolute",
		right: 16,
	},
});
