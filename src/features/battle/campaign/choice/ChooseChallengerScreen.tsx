/*
 * Lets the player pick a challenger and a stage, and starts the run. The selection lives in local
 * state, begins with what the general store remembers and is written back on each change, so the
 * next visit opens on it. The stage record found for the selection feeds the title, the scene, the
 * description and the start button. Starting either prepares a run and goes on to the team choice
 * or, for the hooded figure, opens the boss list.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BgId } from "#/data/ids";
import { Npc } from "#/data/npcs";
import {
	getSafeStageForChallenger,
	ladder,
} from "#/game/battle/challengers/ladder";
import { challengerReputationPointsToString } from "#/game/battle/challengers/reputation";
import {
	getChallenger,
	getChallengerStage,
} from "#/game/battle/challengers/table";
import { getChallengerDisplay, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Card } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { darkEdge, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { progressOf, rememberStage } from "../runs/challengerProgress";
import { setUpRun } from "../runs/run";
import { LANDSCAPE_LAYER, SkevPage } from "../SkevPage";
import { ChallengerScene } from "./ChallengerScene";
import { ChallengerStrip } from "./ChallengerStrip";
import { ExtraInfoQuestionMark } from "./ExtraInfoQuestionMark";
import { HighestBoss } from "./HighestBoss";
import { StageRow } from "./StageRow";
import { StartButton } from "./StartButton";

/**
 * Passed to useState as its initialiser, so it runs for the first render alone. That is why it
 * reads the store directly and doesn't subscribe to it.
 */
function lastSelection() {
	const { lastChallengerSelected, challengersClearedMap } =
		useGeneralStore.getState();
	// An id that the table doesn't know falls back to the Wilds, so there is a challenger to show.
	const npc = getChallenger(lastChallengerSelected)?.npc ?? Npc.Wilds;
	const remembered = challengersClearedMap[npc]?.lastStageSelected;
	// The saved stage can be missing or too high: a remembered 7 becomes 5 for Tilde.
	return { npc, stage: getSafeStageForChallenger(npc, remembered) };
}

export function ChooseChallengerScreen() {
	const navigation = useNavigation();
	const insets = useSafeAreaInsets();
	const cleared = useGeneralStore((general) => general.challengersClearedMap);
	// Challenger and stage sit in one state value and change together. Kept apart, they could be
	// paired wrongly, with the new challenger at the old one's stage.
	const [{ npc, stage }, select] = useState(lastSelection);

	function selectChallenger(npc: Npc) {
		// The stage chosen last goes first; without one, the highest beaten stage is used. The
		// result still has to be brought into the range of this challenger.
		const { lastStageSelected, highestStageBeaten } = progressOf(cleared, npc);
		select({
			npc,
			stage: getSafeStageForChallenger(
				npc,
				lastStageSelected ?? highestStageBeaten,
			),
		});
		// Just the challenger is saved here. The stage is saved when the player picks one in the
		// row.
		useGeneralStore.setState({ lastChallengerSelected: npc });
	}
	function selectStage(stage: number) {
		select({ npc, stage });
		// This also works for a challenger without an entry: choosing stage 2 creates a full one,
		// with zero wins, zero points and stage 2 as the last selected.
		rememberStage(npc, stage);
	}
	// Two quick taps count as one. The lock opens again when the page regains focus, so a player
	// who comes back can start another challenger.
	const start = usePressOnce(
		() => {
			// No run is set up on this path, as the boss isn't known yet. The boss list does it
			// after its own choice.
			if (npc === Npc.HoodedFigure) return navigation.navigate("BossList");
			setUpRun(npc, stage);
			navigation.navigate("PickTeam", { scenario: "campaign" });
		},
		{ releaseOnFocus: true },
	);

	const record = getChallengerStage(npc, stage);
	// Hooks must stay above this return, because React needs the same hooks in the same order on
	// every render.
	if (!record) return null;
	const { name, desc } = getChallengerDisplay(record);
	const points = progressOf(cleared, npc).reputationPoints;
	// The background fades in again only when its id changes, as the id is its key. The start
	// button is keyed by challenger and stage, so it is mounted anew and slides in for each
	// selection.
	const bgId = record.bg ?? BgId.DragonCityBeach;
	return (
		<SkevPage>
			<FadeIn key={bgId} pointerEvents="none" style={styles.landscape}>
				<View style={styles.dimmed}>
					<StarterBackground bgId={bgId} noExitAnim />
				</View>
			</FadeIn>
			<DarkenOverlay solidBottom />
			<LeftArrow />
			<ExtraInfoQuestionMark />
			<View style={[styles.title, { marginTop: insets.top + 4 }]}>
				<MyText role="heading" white fs={24} style={[styles.name, darkEdge]}>
					{name}
				</MyText>
				<MyText white fs={13} style={darkEdge}>
					{`- ${challengerReputationPointsToString(points)} -`}
				</MyText>
			</View>
			<ScrollView
				bounces={false}
				overScrollMode="never"
				showsVerticalScrollIndicator={false}
				contentContainerStyle={styles.column}
			>
				<ChallengerScene npc={npc} record={record} isFoe={points < 0} />
				{npc === Npc.HoodedFigure && <HighestBoss />}
				{ladder.includes(npc) && (
					<StageRow npc={npc} shown={stage} onSelect={selectStage} />
				)}
				<Card flat noPadding style={styles.description}>
					<MyText fs={13} style={tw("text-center")}>
						{desc ||
							plovanText(
								"ui:here_s_some_info_about_f3b8397408",
								"Here's some info about this character.",
							)}
					</MyText>
				</Card>
			</ScrollView>
			<StartButton
				key={`${npc}:${stage}`}
				npc={npc}
				levelRange={record.levelRange}
				onPress={start}
			/>
			<ChallengerStrip selected={npc} onSelect={selectChallenger} />
		</SkevPage>
	);
}

/**
 * The landscape is taken out of the layout and lies behind the upper 62 percent. The column may
 * grow, which lets the scene fill spare height on tall screens and scroll on short ones.
 */
const styles = StyleSheet.create({
	landscape: {
		height: "62%",
		position: "absolute",
		width: "100%",
		zIndex: LANDSCAPE_LAYER,
	},
	// The white words would be lost in a pale sky.
	dimmed: { flex: 1, opacity: 0.6 },
	title: { alignItems: "center", marginHorizontal: 48 },
	name: { lineHeight: 32, textAlign: "center" },
	column: { flexGrow: 1 },
	description: {
		alignSelf: "center",
		justifyContent: "center",
		marginTop: 10,
		maxWidth: 520,
		minHeight: 76,
		paddingHorizontal: 14,
		paddingVertical: 8,
		width: "92%",
	},
});
