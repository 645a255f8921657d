/*
 * Draws the score bar, sets the milestones along it and pays them out on a tap. Day score and
 * collected mark come from the store, and milestoneStatus makes a status of them for each
 * milestone, which decides its colours, its badge and whether it can be tapped. A tap runs
 * collect, which has claimDailyQuestReward pay and record the rewards before QuestReward opens to
 * show them. The store change then redraws the paid markers as claimed.
 */
import { StyleSheet, View } from "react-native";
import { disc, sparkle } from "#/art/things/marks";
import {
	type DailyQuestMilestone,
	getDailyQuestRewards,
} from "#/game/days/dailyQuests";
import { formatPlovanNumber, plovanText } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { useGeneralStore } from "#/state/general";
import { AlertCircle } from "#/ui/badges/AlertCircle";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { Canvas } from "#/ui/pictures/Canvas";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { skevTheme, smDarkColor, woodColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { describeReward, RewardPicture } from "../rewards";
import { ThinBar } from "../ThinBar";
import {
	claimDailyQuestReward,
	collectedMarkOf,
	dayScoreOf,
	milestoneStatus,
	QuestMilestoneStatus,
} from "./questRules";

/**
 * Shared by the label's height, its corner radius and the bottom padding of the whole, so that
 * they change together: 22 gives a radius of 11 and a padding of 8.
 */
const LABEL_HEIGHT = 22;

const startDot = [
	disc(woodColor, 50, 50, 50),
	disc(smDarkColor, 50, 50, 39),
	sparkle("#fff", 50, 50, 28),
];

function ScoreLabel({
	score,
	isReached,
}: {
	score: number;
	isReached: boolean;
}) {
	return (
		<View style={[styles.label, isReached && { backgroundColor: smDarkColor }]}>
			<MyText fs={12} white={isReached} allowFontScaling={false}>
				{formatPlovanNumber(score)}
			</MyText>
		</View>
	);
}

function Milestone(
	props: DailyQuestMilestone & {
		status: QuestMilestoneStatus;
		onCollect: () => void;
	},
) {
	const { score, reward, status } = props;
	// The picture is 12 smaller than its circle: 68 within 80 for the milestone at 100, 38 within
	// 50 for the others.
	const size = score === 100 ? 80 : 50;
	const isClaimed = status === QuestMilestoneStatus.CLAIMED;
	const isClaimable = status === QuestMilestoneStatus.CLAIMABLE;
	const isReached = isClaimed || isClaimable;
	// Goes before the reward in the spoken label and brings its own blank, so the word is heard
	// only while a tap would pay.
	const claim = isClaimable
		? `${plovanText("ui:claim_4ca41db028", "Claim")} `
		: "";
	// The marker is placed by its right edge: a score of 25 gives 75%, so that edge stands a
	// quarter of the way along, and 100 gives 0%, flush with the end. This needs scores from 0 to
	// 100.
	return (
		<View style={[styles.marker, { right: `${100 - score}%` }]}>
			<Touchable
				label={claim + describeReward(reward)}
				disabled={!isClaimable}
				onPress={props.onCollect}
				style={tw("items-center justify-center")}
			>
				<View
					style={[
						tw("items-center justify-center rounded-full"),
						{
							backgroundColor: isReached
								? skevTheme.selected
								: skevTheme.cardBg,
							borderColor: isClaimable ? woodColor : skevTheme.chipBg,
							borderWidth: 2,
							height: size,
							opacity: isClaimed ? 0.3 : 1,
							width: size,
						},
					]}
				>
					<RewardPicture reward={reward} size={size - 12} />
				</View>
				{isClaimed && (
					<Icon
						name="check-bold"
						size={size * 0.6}
						color={woodColor}
						style={tw("absolute")}
					/>
				)}
				{isClaimable && (
					<AlertCircle style={{ position: "absolute", right: 0, top: 0 }} />
				)}
			</Touchable>
			<ScoreLabel score={score} isReached={isReached} />
		</View>
	);
}

/** The day's score, and the rewards that stand along it. */
export function QuestProgress(props: { stackNavigation: PlovanNavigation }) {
	// Read at every drawing: the quest day can turn without a change of the store.
	const dayScore = useGeneralStore((general) => dayScoreOf(general));
	// Falls to 0 with a new quest day just as dayScore does, so the markers start the day
	// uncollected.
	const collectedMark = useGeneralStore((general) => collectedMarkOf(general));

	// Whichever milestone is tapped, all that are due are paid together, so two due ones lead to
	// one reward screen that shows both.
	function collect() {
		const rewards = claimDailyQuestReward();
		// An empty list means that nothing was due or that the grant didn't go through; then there
		// is no success sound and no screen.
		if (rewards.length === 0) return;
		tapFeedback({ key: "success" });
		props.stackNavigation.navigate("QuestReward", { rewards });
	}

	return (
		<View style={styles.whole}>
			<ThinBar
				label={plovanText("ui:daily_quests_88796f183e", "Daily Quests")}
				percent={clampNum(Math.floor(dayScore), 0, 100)}
				color={skevTheme.selected}
			/>
			<View style={[styles.marker, { bottom: 1, left: 0 }]}>
				<ScoreLabel score={0} isReached />
				<Canvas drawing={startDot} width={20} height={20} />
			</View>
			{getDailyQuestRewards().map((milestone) => (
				<Milestone
					key={milestone.score}
					{...milestone}
					status={milestoneStatus(milestone.score, dayScore, collectedMark)}
					onCollect={collect}
				/>
			))}
		</View>
	);
}

const styles = StyleSheet.create({
	whole: {
		height: 112,
		justifyContent: "flex-end",
		marginBottom: 8,
		paddingBottom: (LABEL_HEIGHT - 6) / 2,
	},
	marker: { alignItems: "center", bottom: 0, gap: 4, position: "absolute" },
	label: {
		alignItems: "center",
		backgroundColor: skevTheme.chipBg,
		borderRadius: LABEL_HEIGHT / 2,
		height: LABEL_HEIGHT,
		justifyContent: "center",
		paddingHorizontal: 7,
	},
});
