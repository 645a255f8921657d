/*
 * Plays the talk with a beaten challenger: a greeting, a choice about the saved snacks if there
 * are some, and an answer. `phase` drives it all and decides which parts are drawn. Each path
 * writes the win through updateChallengerReputationPoints under one shared guard, then goes to
 * ChallengeReward. With snacks, the write comes with the answer and the screen stays until the
 * next tap; without them, writing and leaving happen together.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { LinearTransition } from "react-native-reanimated";
import { WordAnimation } from "#/components/move/WordAnimation";
import type { ItemId } from "#/data/itemIds";
import { getSafeStageForChallenger } from "#/game/battle/challengers/ladder";
import { challengerReputationPointsToString } from "#/game/battle/challengers/reputation";
import type { ChallengerResponse } from "#/game/battle/challengers/responses";
import {
	getChallenger,
	getChallengerStage,
} from "#/game/battle/challengers/table";
import { WordStyles } from "#/game/battle/engine/displayRecords";
import {
	getChallengerDisplay,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { randInt } from "#/lib/random";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { EatItem } from "#/ui/motion/EatItem";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { wordStyles } from "../../wordStyles";
import { NpcSprite } from "../NpcSprite";
import { isFirstClear, progressOf } from "../runs/challengerProgress";
import { updateChallengerReputationPoints } from "../runs/run";
import { Caption, captionShade, TapAnywhere } from "./Caption";
import { ResultPage } from "./ResultPage";
import { SavedSnacks, SnackChoices } from "./SavedSnacks";
import { Speech } from "./Speech";

/**
 * The order is start, choose-action, then either taking, or choose-food and use-food. Only the two
 * closing phases include a ChallengerResponse, and the screen recognises them by its `response`
 * key, so a phase that is not an answer must not have a field of that name.
 */
type ChallengerDefeatedPhase =
	| { type: "start" }
	| { type: "choose-action" }
	| { type: "choose-food"; isThrow: boolean }
	| ({ type: "use-food"; selectedSnackId: ItemId } & ChallengerResponse)
	| ({ type: "taking" } & ChallengerResponse);

/**
 * Stand in when a challenger has no reply of its own: `thanks` after a snack, `seeYou` when the
 * snacks are kept. Both carry 0 points.
 */
const thanks = {
	response: plovanMessage("ui:battle_thanks", "Thanks"),
	points: 0,
};
const seeYou = {
	response: plovanMessage("ui:battle_see_you", "See you next time!"),
	points: 0,
};

export function ChallengerDefeatedScreen() {
	const navigation = useNavigation();
	const npc = useBattleStore((run) => run.npc);
	const stage = useBattleStore((run) =>
		getSafeStageForChallenger(run.npc, run.stage),
	);
	const snacks = useBattleStore((run) => run.inventory);
	const progress = useGeneralStore((general) => general.challengersClearedMap);
	const { reputationPoints } = progressOf(progress, npc);
	// Zero is not hostile: -1 makes a foe, 0 does not.
	const isFoe = reputationPoints < 0;
	const challenger = getChallenger(npc);
	const record = getChallengerStage(npc, stage);
	const texts = getChallengerDisplay(record);
	// Settled on mount, before the win is written. Asked again afterwards, isFirstClear could see
	// the new progress and turn a first clear into a repeat.
	const [firstTime] = useState(() => isFirstClear(progress, npc, stage));
	// Chosen once, so the greeting stays the same across renders. Three statements give the range
	// 0 to 2; a record without a list gives 0 to 0. If the display texts have nothing at that
	// index, the plain greeting is spoken.
	const [statement] = useState(() =>
		randInt(0, (record?.statements?.length ?? 1) - 1),
	);
	const [phase, setPhase] = useState<ChallengerDefeatedPhase>({
		type: "start",
	});
	// Set in use-food and taking only, and typed so that `response` and `points` can be read from
	// it.
	const answer = "response" in phase ? phase : undefined;

	const leave = () => navigation.replace("ChallengeReward", { firstTime });
	// One guard for all three ways in which the win is written.
	const once = usePressOnce((endRun: () => void) => endRun());

	// Handles the tap anywhere. After an answer the win is already written, so it just leaves.
	// From the greeting it opens the choice if there are snacks; otherwise it writes the win with
	// 0 points, so that a player without food still gets it recorded, and leaves.
	function goOn() {
		if (answer) leave();
		else if (snacks.length > 0) setPhase({ type: "choose-action" });
		else {
			once(() => {
				updateChallengerReputationPoints(0);
				leave();
			});
		}
	}
	// Falls back to seeYou both when the challenger has no takingResponse and when that returns
	// nothing. The points always come from the reply being shown, so text and score agree.
	function keepSnacks() {
		const taking = challenger?.takingResponse?.(snacks) ?? seeYou;
		setPhase({ type: "taking", ...taking });
		updateChallengerReputationPoints(taking.points);
		tapFeedback();
	}
	function offerSnack(itemId: ItemId, isThrow: boolean) {
		tapFeedback({ subtle: true });
		// True on a repeat clear when the act goes against the standing: throwing at a friend or
		// sharing with a foe. With 5 points isFoe is false, so a throw gives true !== false and is
		// contrary, while sharing is not. A first clear never counts as contrary.
		const contrary = !firstTime && isThrow !== isFoe;
		const reply =
			challenger?.foodResponse?.(itemId, isThrow, contrary) ?? thanks;
		setPhase({ type: "use-food", selectedSnackId: itemId, ...reply });
		// The one write that names an item, since here a snack is used; the other two pass points
		// alone.
		updateChallengerReputationPoints(reply.points, itemId);
		playSound(isThrow ? "splat" : "crunch");
	}

	// Decides between the full-size tap target and the snacks. They must not be shown together, as
	// the target would lie over the page and catch the taps meant for a snack.
	const isSpeaking = phase.type === "start" || !!answer;
	// Speech and TapAnywhere are keyed by phase, so each new line of talk mounts afresh and its
	// delay runs again. The snacks are visible during choose-action too, but get onPick only in
	// choose-food, when it is known whether a tap throws or shares.
	return (
		<ResultPage
			pet={record?.pets?.[0]}
			skev
			veiled={phase.type !== "start"}
			phase={phase.type}
		>
			<FadeIn style={[captionShade, styles.header]}>
				<MyText white role="heading">
					{texts?.name}
				</MyText>
				<MyText white fs={12}>
					- {challengerReputationPointsToString(reputationPoints)} -
				</MyText>
			</FadeIn>
			<View style={styles.stage}>
				{isSpeaking && (
					<Speech key={phase.type} delay={500}>
						{answer
							? renderPlovanMessage(answer.response)
							: (texts?.statements?.[statement] ??
								plovanText("ui:battle_greeting", "Yo"))}
					</Speech>
				)}
				<Animated.View layout={LinearTransition.duration(500)}>
					<NpcSprite npc={npc} stage={stage} size={270} isFoe={isFoe} />
					{phase.type === "use-food" && (
						<View style={styles.eating}>
							<EatItem itemId={phase.selectedSnackId} />
						</View>
					)}
					{answer && <Friendship points={answer.points} />}
				</Animated.View>
			</View>
			{isSpeaking ? (
				<TapAnywhere key={phase.type} delay={1000} onPress={goOn} />
			) : (
				<SavedSnacks
					snacks={snacks}
					onPick={
						phase.type === "choose-food"
							? (itemId) => once(() => offerSnack(itemId, phase.isThrow))
							: undefined
					}
				/>
			)}
			{phase.type === "choose-action" && (
				<SnackChoices
					challenger={texts?.name ?? ""}
					// The cards still take presses while they slide out.
					onChoose={(isThrow) =>
						setPhase((now) =>
							now.type === "choose-action"
								? { type: "choose-food", isThrow }
								: now,
						)
					}
					onKeep={() => once(keepSnacks)}
				/>
			)}
			{phase.type === "choose-food" && (
				<Caption delay={2000} style={styles.hint}>
					{phase.isThrow
						? plovanText("ui:tap_food_to_throw", "TAP THE FOOD TO THROW")
						: plovanText("ui:tap_food_to_share", "TAP THE FOOD TO SHARE")}
				</Caption>
			)}
		</ResultPage>
	);
}

/** On a dark tag and below the face: bare letters are lost against hair and clothes. */
function Friendship({ points }: { points: number }) {
	// Zero is treated as a gain: 0 reads "Friendship + 0" in the buff colours, while -3 keeps its
	// own sign and takes the debuff colours.
	const { fillColor, borderColor } =
		wordStyles[points < 0 ? WordStyles.debuff : WordStyles.buff];
	return (
		<WordAnimation
			fillColor={fillColor}
			tagColor={skevTheme.pageBg}
			tagBorderColor={borderColor}
			text={plovanText("ui:friendship_49c616a8ee", "Friendship {{value1}}", {
				value1: points < 0 ? points : `+ ${points}`,
			})}
			delay={500}
			duration={6000}
			down={90}
		/>
	);
}

/**
 * `eating` is absolute, so the snack lies over the sprite, 100 from its top, and does not push the
 * layout about.
 */
const styles = StyleSheet.create({
	header: { alignItems: "center", marginBottom: 8 },
	stage: {
		alignItems: "center",
		alignSelf: "stretch",
		flexGrow: 1,
		justifyContent: "center",
		marginBottom: 8,
	},
	eating: {
		alignSelf: "center",
		height: 100,
		position: "absolute",
		top: 100,
		width: 100,
	},
	hint: { marginBottom: 24, marginTop: 16 },
});
