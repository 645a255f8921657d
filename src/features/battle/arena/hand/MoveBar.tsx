import { memo, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, {
	FadeOut,
	FlipOutXUp,
	type SharedValue,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
	BIG_CARD_HEIGHT,
	BIG_CARD_WIDTH,
	BigMoveCard,
} from "#/components/move/BigMoveCard";
import { BattleTutProgress } from "#/data/npcs";
import { getSkillName, plovanText, usePlovanLanguage } from "#/i18n";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { FadeIn } from "#/ui/motion/entrance";
import { Pointer } from "#/ui/motion/Pointer";
import { useCovered } from "#/ui/navigation/navigation";
import { skevTheme } from "#/ui/theme";
import { SlideIn } from "../SlideIn";
import {
	bigCardTransform,
	CARD_GAP,
	cardSideOf,
	ROW_PADDING,
} from "./cardGeometry";
import { Prompt } from "./Prompt";
import { SquareMoveCard } from "./SquareMoveCard";
import { findCard, type Hand, useCardDrag } from "./useCardDrag";

/** Android takes no touch outside a view's parent, so the bar's box reaches up around the big card. */
const HEADROOM = 420;
const BIG_CARD_BOTTOM = 112;

export const MoveBar = memo(function MoveBar(
	props: Hand & {
		playProgress: SharedValue<number>;
		isAnimating: boolean;
		/** A played card is on its way, or waits for its pet. */
		isLocked: boolean;
		battleTutProgress: BattleTutProgress;
	},
) {
	usePlovanLanguage();
	const { moves, playProgress, isAnimating } = props;
	const { width, height } = useViewDimensions();
	const { bottom } = useSafeAreaInsets();
	const [boxSize, setBoxSize] = useState(0);
	const row = {
		width: boxSize || width,
		side: cardSideOf(width),
		count: moves.length,
	};
	const isCovered = useCovered();
	const drag = useCardDrag(props, row, !props.isLocked && !isCovered);
	const { x, y, gestureState } = drag;
	const following = useAnimatedStyle(() => ({
		transform: bigCardTransform(
			{ x: x.value, y: y.value },
			playProgress.value,
			row,
			height,
		),
	}));
	const barHeight = row.side + 2 * ROW_PADDING + bottom;
	const selected = findCard(moves, props.activeMove);
	return (
		<View
			pointerEvents="box-none"
			onLayout={({ nativeEvent }) => setBoxSize(nativeEvent.layout.width)}
			style={[styles.box, { height: barHeight + HEADROOM }]}
		>
			{!isAnimating && (
				<>
					<Invitation
						isCovered={selected !== undefined}
						bottom={barHeight + 8}
						isFirstTime={props.battleTutProgress === BattleTutProgress.start}
					/>
					<SlideIn from="below" duration={500}>
						<View style={[styles.bar, { height: barHeight }]}>
							<DarkenOverlay />
							<GestureDetector gesture={drag.gesture}>
								<View collapsable={false} style={styles.cards}>
									{moves.map((move, index) => (
										<Pressable
											// biome-ignore lint/suspicious/noArrayIndexKey: a borrowed move can stand twice
											key={index}
											role="button"
											aria-label={getSkillName(move.skillId)}
											aria-expanded={move === selected}
											onPress={() => drag.pressCard(index)}
										>
											<SquareMoveCard
												move={move}
												isSelected={move === selected}
												noAnimation
												noGlow={isCovered}
											/>
										</Pressable>
									))}
								</View>
							</GestureDetector>
						</View>
					</SlideIn>
				</>
			)}
			<Animated.View
				pointerEvents="box-none"
				style={[
					styles.bigCard,
					{ bottom: bottom + BIG_CARD_BOTTOM },
					following,
				]}
			>
				{selected && (
					<BigMoveCard
						key={`${selected.skillId} ${selected.isCopycat}`}
						move={selected}
						label={plovanText("ui:play_e62b73f299", "Play {{move}}", {
							move: getSkillName(selected.skillId),
						})}
						noAnimation
						noMarginTop
						disabled={isAnimating}
						gestureState={isAnimating ? undefined : gestureState}
						isInDropZone={
							isAnimating ||
							gestureState === "on-target" ||
							gestureState === "disabled"
						}
						exiting={drag.justPlayed ? FlipOutXUp : FadeOut}
						onPress={() => drag.play(selected)}
					/>
				)}
			</Animated.View>
		</View>
	);
});

function Invitation(props: {
	bottom: number;
	isFirstTime: boolean;
	/** The big card stands where it does. */
	isCovered: boolean;
}) {
	return (
		<View
			pointerEvents="none"
			style={[
				styles.invitation,
				{ bottom: props.bottom, opacity: props.isCovered ? 0 : 1 },
			]}
		>
			{props.isFirstTime && (
				<FadeIn delay={500} style={styles.hint}>
					<Pointer size={40} style={styles.pointer} />
					<Prompt fs={13}>
						{plovanText(
							"ui:use_your_moves_to_lower_a1798522b3",
							"Use your moves to lower the foe's stamina.",
						)}
					</Prompt>
				</FadeIn>
			)}
			<FadeIn duration={100} style={styles.betweenControls}>
				<Prompt fs={11}>
					{plovanText(
						"ui:choose_a_move_to_play_9ff2ac5004",
						"Choose a move to play",
					)}
				</Prompt>
			</FadeIn>
		</View>
	);
}

const styles = StyleSheet.create({
	box: { justifyContent: "flex-end", marginTop: -HEADROOM },
	bar: { backgroundColor: skevTheme.cardBg, zIndex: 0 },
	cards: {
		flexDirection: "row",
		gap: CARD_GAP,
		justifyContent: "center",
		paddingVertical: ROW_PADDING,
	},
	bigCard: {
		height: BIG_CARD_HEIGHT,
		left: 0,
		position: "absolute",
		width: BIG_CARD_WIDTH,
		zIndex: 10,
	},
	invitation: { alignItems: "center", left: 0, position: "absolute", right: 0 },
	betweenControls: { paddingHorizontal: 88 },
	hint: { gap: 8, marginBottom: 8, marginHorizontal: 24 },
	pointer: { position: "relative" },
});
