import { memo, useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BattleTutProgress } from "#/data/npcs";
import { SkillId } from "#/data/skillIds";
import type {
	BattleAction,
	BattleMove,
	BattleState,
} from "#/game/battle/engine/records";
import { activePet, isStanding } from "#/game/battle/engine/rules";
import { plovanText, usePlovanLanguage } from "#/i18n";
import { onBack } from "#/platform/back";
import { noteForReports } from "#/platform/crashReports";
import { vibrate } from "#/platform/haptics";
import { confirm } from "#/ui/ask";
import { useTimers } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { Inert } from "#/ui/layout/Inert";
import { useNavigation } from "#/ui/navigation/navigation";
import { isHapticsEnabled } from "#/ui/sound/switches";
import { quitBattle } from "../battleOutcome";
import { swapsForFree } from "../useBattle";
import { useLeaveBattle } from "../useLeaveBattle";
import { Bench, SwapInPicker } from "./Bench";
import { CONTROL_HEIGHT, Control } from "./Control";
import { MoveBar } from "./MoveBar";
import { Prompt } from "./Prompt";

const swappingMoves = [
	SkillId.DingDong,
	SkillId.PartingBlow,
	SkillId.PassTheTorch,
];

/** From playing a card until its turn starts: the card's glide to the middle. */
const SENDING_MS = 200;

const confirmQuit = () =>
	confirm({
		title: plovanText(
			"ui:are_you_sure_you_want_47f25f763e",
			"Are you sure you want to exit?",
		),
		message: plovanText(
			"ui:this_will_take_you_back_f83e0b7c97",
			"This will take you back to the challengers.",
		),
		yes: plovanText("ui:yes_85a39ab345", "Yes"),
		no: plovanText("ui:no_1ea442a134", "No"),
	});

/** Where the player acts: plays a card, swaps a pet or gives up. */
export const MoveSection = memo(function MoveSection(props: {
	encounterId: string;
	bs: BattleState;
	isAnimating: boolean;
	onSendSequence: (actions: BattleAction[], swapToPetId: string) => void;
	onSwap: (petId: string) => void;
	battleTutProgress: BattleTutProgress;
	/** A swapping move, while the player is asked whom it brings in. */
	pendingMove: BattleMove | null;
	setPendingMove: (move: BattleMove | null) => void;
}) {
	usePlovanLanguage();
	const { bs, isAnimating, battleTutProgress } = props;
	const { pendingMove, setPendingMove } = props;
	const navigation = useNavigation();
	const leave = useLeaveBattle();
	const timers = useTimers();
	const { bottom } = useSafeAreaInsets();
	const [activeMove, setActiveMove] = useState<BattleMove | null>(null);
	const [swapMenuOpen, setSwapMenuOpen] = useState(false);
	const [swapEnabled, setSwapEnabled] = useState(true);
	const playProgress = useSharedValue(0);
	// The state draws the lock; the ref holds it against a second press before that drawing.
	const [isSending, setIsSending] = useState(false);
	const sending = useRef(false);

	const pet = activePet(bs, 0);
	const mustChoose = !isStanding(pet) && !isAnimating;
	const hasControls = battleTutProgress >= BattleTutProgress.done;

	// biome-ignore lint/correctness/useExhaustiveDependencies: a turn with nothing to show only brings a new state
	useEffect(() => {
		if (isAnimating) return;
		playProgress.value = 0;
		sending.current = false;
		setIsSending(false);
		setActiveMove(null);
	}, [isAnimating, bs, playProgress]);

	useEffect(() => {
		if (activeMove !== null && isHapticsEnabled()) void vibrate("medium");
	}, [activeMove]);

	function send(move: BattleMove) {
		if (sending.current) return;
		sending.current = true;
		setIsSending(true);
		playProgress.value = withTiming(1, { duration: SENDING_MS });
		noteForReports("move-cast", { move: SkillId[move.skillId] });
		timers.after(SENDING_MS, () => {
			setSwapEnabled(true);
			props.onSendSequence([move], "");
		});
	}

	const onPlayMove = useLatest((move: BattleMove) => {
		if (sending.current) return;
		const isSwap =
			swappingMoves.includes(move.skillId) &&
			// With nobody on the bench it is played for what else it does.
			bs.players[0].pets.slice(1).some(isStanding);
		if (isSwap) setPendingMove(move);
		else send(move);
	});

	function putCardBack() {
		if (sending.current) return;
		setPendingMove(null);
		setActiveMove(null);
	}

	function openBench() {
		if (sending.current) return;
		setSwapMenuOpen(true);
		setActiveMove(null);
	}

	function sendOut(petId: string) {
		if (sending.current) return;
		setSwapMenuOpen(false);
		if (swapsForFree(bs)) setSwapEnabled(false);
		props.onSwap(petId);
	}

	async function quit() {
		if (sending.current || isAnimating || !(await confirmQuit())) return;
		quitBattle(bs, props.encounterId);
		leave();
	}

	const stepBack = useLatest(() => {
		if (!navigation.isFocused()) return false;
		if (swapMenuOpen) setSwapMenuOpen(false);
		else if (activeMove !== null && !isAnimating) putCardBack();
		// Nothing lies under a battle: back would close the game in the middle of it.
		else if (hasControls && !navigation.canGoBack()) void quit();
		else return false;
		return true;
	});
	useEffect(() => onBack(stepBack), [stepBack]);

	return (
		<View
			pointerEvents="box-none"
			style={[StyleSheet.absoluteFill, styles.section]}
		>
			{activeMove !== null && !isAnimating && !pendingMove && (
				<Pressable
					role="button"
					aria-label={plovanText(
						"ui:put_the_card_back_2bac1d7a45",
						"Put the card back",
					)}
					onPress={putCardBack}
					// VoiceOver else touches the middle, where the card may stand.
					onAccessibilityTap={putCardBack}
					style={StyleSheet.absoluteFill}
				/>
			)}
			<Inert when={pendingMove !== null} pointerEvents="box-none">
				<View pointerEvents="box-none" style={styles.controls}>
					<View>
						{swapMenuOpen && (
							<Control icon="arrow-left" onPress={() => setSwapMenuOpen(false)}>
								{plovanText("ui:back_639807a2e0", "BACK")}
							</Control>
						)}
						{hasControls && !isAnimating && !swapMenuOpen && !mustChoose && (
							<Control
								icon="swap-horizontal"
								disabled={!swapEnabled || isSending}
								onPress={openBench}
							>
								{plovanText("ui:swap_f4d4ba0eb8", "SWAP")}
							</Control>
						)}
					</View>
					{hasControls && !isAnimating && (
						<Control icon="exit-run" disabled={isSending} onPress={quit}>
							{plovanText("ui:quit_a872f67384", "QUIT")}
						</Control>
					)}
				</View>
				{mustChoose && (
					<Prompt>
						{plovanText(
							"ui:choose_a_pet_to_send_f276f355be",
							"CHOOSE A PET TO SEND OUT",
						)}
					</Prompt>
				)}
				{swapMenuOpen || mustChoose ? (
					<View style={{ paddingBottom: bottom }}>
						<Bench bs={bs} onPick={sendOut} />
					</View>
				) : (
					<MoveBar
						playProgress={playProgress}
						activeMove={activeMove}
						setActiveMove={setActiveMove}
						moves={pet.moves}
						onPlayMove={onPlayMove}
						isAnimating={isAnimating}
						isLocked={isSending || pendingMove !== null}
						battleTutProgress={battleTutProgress}
					/>
				)}
			</Inert>
			{pendingMove && (
				<SwapInPicker
					bs={bs}
					onPick={(petIdToSwapIn) => {
						setPendingMove(null);
						send({ ...pendingMove, petIdToSwapIn });
					}}
					onCancel={putCardBack}
				/>
			)}
		</View>
	);
});

const styles = StyleSheet.create({
	section: { justifyContent: "flex-end" },
	controls: {
		flexDirection: "row",
		height: CONTROL_HEIGHT,
		justifyContent: "space-between",
		marginBottom: 8,
		paddingHorizontal: 12,
	},
});
