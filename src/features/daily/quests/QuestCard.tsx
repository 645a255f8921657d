/*
 * Draws one quest as a card with its points, its progress and a single button, which claims the
 * quest when it is done and otherwise leaves for another screen. The card reads its own progress
 * from the store, and getDailyQuestState turns that into a state and a share done, from which
 * colours, counter, bar and button follow. Claiming is left to the owner through onClaim; once the
 * store changes, the card redraws from it.
 */
import { StyleSheet, View } from "react-native";
import { QuestId } from "#/data/ids";
import {
	type DailyQuest,
	DailyQuestState,
	getDailyQuestState,
} from "#/game/days/dailyQuests";
import {
	formatPlovanNumber,
	getQuestDisplay,
	plovanDataMessage,
	plovanText,
} from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { useGeneralStore } from "#/state/general";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import type { PlovanNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { skevTheme, smDarkColor, woodColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { openOverWorld } from "../openOverWorld";
import { ThinBar } from "../ThinBar";

/**
 * ItemShop and ViewNimbrels replace what lies above the stack's first screen, so going back from
 * them leads there and not to the quests. SelfCareKit is reached by a plain navigate, without that
 * reset. A quest without a case of its own closes everything down to the first screen.
 */
function goToQuest(id: QuestId, stack: PlovanNavigation) {
	switch (id) {
		case QuestId.buyFromShop:
			return openOverWorld(stack, { route: "ItemShop", params: undefined });
		case QuestId.feedPet:
		case QuestId.PutCosmeticOnPet:
			return openOverWorld(stack, { route: "ViewNimbrels", params: undefined });
		case QuestId.physicalCheckIn:
			return stack.navigate("SelfCareKit");
		default:
			return stack.popToTop();
	}
}

export function QuestCard(props: {
	quest: DailyQuest;
	stackNavigation: PlovanNavigation;
	onClaim: (id: QuestId) => void;
}) {
	const { quest, stackNavigation } = props;
	const { id } = quest;
	const progress = useGeneralStore(({ questProgress }) => questProgress[id]);
	const { type, percentDone } = getDailyQuestState(id, progress, quest);
	// Any state but incomplete counts as done, a claimed quest too; the tab filters those out
	// before it draws cards. The counter knows just 0/1 and 1/1, while the bar shows the share: an
	// incomplete quest with a percentDone of 0.4 reads 0/1 with the bar at 40.
	const isDone = type !== DailyQuestState.incomplete;
	const { description, info } = getQuestDisplay(quest);

	// Reached only where info has text, since the button for it is left out otherwise.
	function explain() {
		stackNavigation.navigate("AlertModal", {
			title: plovanDataMessage({ kind: "quest", id, field: "description" }),
			desc: plovanDataMessage({ kind: "quest", id, field: "info" }),
		});
	}

	// Feedback and action hang on the same isDone as the button's label, so what a tap does
	// matches what the button says.
	function press() {
		tapFeedback(isDone ? { key: "success" } : undefined);
		if (isDone) props.onClaim(id);
		else goToQuest(id, stackNavigation);
	}

	return (
		<View
			role="group"
			aria-label={description}
			// Android's screen reader would read its name twice.
			importantForAccessibility="no"
			style={[styles.card, isDone && styles.done]}
		>
			<View style={[styles.score, isDone && { backgroundColor: smDarkColor }]}>
				<MyText fs={14} white={isDone} allowFontScaling={false}>
					{formatPlovanNumber(quest.score)}
				</MyText>
			</View>
			<View style={[tw("flex-1"), { gap: 2 }]}>
				<View style={[tw("flex-row items-center"), { gap: 6 }]}>
					<MyText
						fs={14}
						white={isDone}
						style={{ flexShrink: 1, lineHeight: 19 }}
					>
						{description}
					</MyText>
					{info && (
						<Touchable
							label={plovanText("ui:more_info_7dd4d97d9a", "More info")}
							reach={12}
							onPress={explain}
						>
							<Icon
								name="information-outline"
								size={18}
								color={isDone ? "#fff" : skevTheme.secondaryTextColor}
							/>
						</Touchable>
					)}
				</View>
				<MyText fs={12} secondary white={isDone}>
					{isDone ? "1/1" : "0/1"}
				</MyText>
				<ThinBar
					label={description}
					percent={clampNum(percentDone * 100, 0, 100)}
					color={isDone ? woodColor : skevTheme.selected}
				/>
			</View>
			<ActionButton
				buttonType={isDone ? "Additive" : "Fresh"}
				onPress={press}
				style={{ minWidth: 100, paddingHorizontal: 12, paddingVertical: 6 }}
			>
				{isDone
					? plovanText("ui:claim_4ca41db028", "Claim")
					: plovanText("ui:go_6cc8519b91", "Go")}
			</ActionButton>
		</View>
	);
}

/**
 * The score disc hangs over the card's left edge: it is 34 wide and starts 18 to the left, so 16
 * of it lie inside, clear of the content that begins at 26. The card's left margin gives the
 * overhang room.
 */
const styles = StyleSheet.create({
	card: {
		alignItems: "center",
		backgroundColor: skevTheme.cardBg,
		borderColor: skevTheme.chipBg,
		borderRadius: 16,
		borderWidth: 2,
		flexDirection: "row",
		gap: 12,
		marginLeft: 14,
		paddingLeft: 26,
		paddingRight: 12,
		paddingVertical: 12,
	},
	done: { backgroundColor: "#12494D", borderColor: woodColor },
	score: {
		alignItems: "center",
		backgroundColor: skevTheme.chipBg,
		borderRadius: 17,
		height: 34,
		justifyContent: "center",
		left: -18,
		position: "absolute",
		width: 34,
	},
});
