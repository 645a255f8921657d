import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedProps,
	useAnimatedStyle,
	useSharedValue,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { getJournalXpCap } from "#/data/journalRanks";
import {
	hasRewardToClaim,
	profileSticker,
} from "#/game/journal/decorationUnlocks";
import { plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { useWellnessStore } from "#/state/wellness";
import { BouncyExclamation } from "#/ui/badges/BouncyExclamation";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { Sticker } from "#/ui/stickers/Sticker";
import { MyLabel } from "#/ui/text/MyText";
import { smColor } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { StickerSheet } from "./StickerSheet";

const SIZE = 60;
const RADIUS = 28;
const RING_LENGTH = 2 * Math.PI * RADIUS;
const ring = {
	cx: SIZE / 2,
	cy: SIZE / 2,
	r: RADIUS,
	strokeWidth: 4,
	fill: "none",
};

/** The badge with the rank under it. */
export const JOURNAL_HEADER_HEIGHT = 8 + SIZE + 22;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Counts in turns of the ring, one a rank, so that a new rank runs it full and on. */
function useRankMotion(level: number, xp: number) {
	const turns = level + xp / getJournalXpCap(level);
	const shown = useSharedValue(turns);
	const scale = useSharedValue(1);
	const last = useRef(turns);
	useEffect(() => {
		if (last.current === turns) return;
		last.current = turns;
		shown.value = withTiming(turns, { duration: 700 });
		scale.value = withSequence(
			withTiming(1.2, { duration: 200 }),
			withTiming(1, { duration: 200 }),
		);
	}, [turns, shown, scale]);
	return {
		filling: useAnimatedProps(() => ({
			strokeDashoffset: RING_LENGTH * (1 - (shown.value % 1)),
			// The round ends of an empty ring would leave a dot.
			strokeOpacity: shown.value % 1 > 0 ? 1 : 0,
		})),
		pulsing: useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] })),
	};
}

/** The profile sticker in a ring that fills toward the next rank. */
export function JournalHeader({
	isOnJournalPass = false,
}: {
	isOnJournalPass?: boolean;
}) {
	const navigation = useNavigation();
	const starter = useMainStore((main) => main.starterId);
	const { level, xp, sticker, hasReward } = useWellnessStore((state) => ({
		level: state.level,
		xp: state.xp,
		sticker: profileSticker(
			{ id: state.profileStickerId, picked: state.profileStickerPicked },
			starter,
		),
		hasReward: !isOnJournalPass && hasRewardToClaim(state),
	}));
	const [isChoosing, setChoosing] = useState(false);
	const { filling, pulsing } = useRankMotion(level, xp);
	const rank = plovanText("ui:rank_11fe66e7be", "Rank {{value1}}", {
		value1: level,
	});

	function choose(id: string) {
		setChoosing(false);
		useWellnessStore
			.getState()
			.set({ profileStickerId: id, profileStickerPicked: true });
	}

	return (
		<View pointerEvents="box-none" style={styles.header}>
			<Touchable
				label={
					isOnJournalPass
						? `${rank}, ${plovanText(
								"ui:change_your_sticker_5656a2a4ef",
								"Change your sticker",
							)}`
						: rank
				}
				onPress={() =>
					isOnJournalPass
						? setChoosing(true)
						: navigation.navigate("JournalBattlePass")
				}
				style={tw("items-center")}
			>
				<View style={styles.disc}>
					<Svg width={SIZE} height={SIZE} style={styles.ring} aria-hidden>
						<Circle {...ring} stroke="#fff" />
						<AnimatedCircle
							{...ring}
							stroke={smColor}
							strokeLinecap="round"
							strokeDasharray={[RING_LENGTH, RING_LENGTH]}
							animatedProps={filling}
						/>
					</Svg>
					<Animated.View style={[isOnJournalPass && styles.clipped, pulsing]}>
						<Sticker id={sticker} size={SIZE} />
						{isOnJournalPass && (
							<View style={styles.shade}>
								<Icon name="pencil" size={24} color="#fff" />
							</View>
						)}
					</Animated.View>
					{hasReward && (
						<View testID="reward-waits" style={styles.mark}>
							<BouncyExclamation />
						</View>
					)}
				</View>
				<View style={styles.rank}>
					<MyLabel white fs={12}>
						{rank}
					</MyLabel>
				</View>
			</Touchable>
			<StickerSheet
				isVisible={isChoosing}
				onClose={() => setChoosing(false)}
				onStickerPress={choose}
			/>
		</View>
	);
}

const styles = StyleSheet.create({
	header: {
		alignItems: "center",
		minHeight: JOURNAL_HEADER_HEIGHT,
		paddingTop: 8,
	},
	disc: {
		backgroundColor: "rgba(255, 255, 255, 0.6)",
		borderRadius: SIZE / 2,
		height: SIZE,
		width: SIZE,
	},
	ring: { position: "absolute", transform: [{ rotate: "-90deg" }] },
	clipped: { borderRadius: SIZE / 2, overflow: "hidden" },
	shade: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		backgroundColor: "rgba(0, 0, 0, 0.5)",
		justifyContent: "center",
	},
	// White alone is lost in the pale sky.
	rank: {
		backgroundColor: "rgba(52, 48, 96, 0.75)",
		borderRadius: 99,
		marginTop: 4,
		paddingHorizontal: 10,
	},
	mark: { position: "absolute", right: -6, top: -2 },
});
