/*
 * Plays one short scene over its parent without taking touches: a single progress value drives
 * both the item's rise and its shrinking.
 */
import { StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import type { ItemId } from "#/data/itemIds";
import { ItemSprite } from "../sprites/ItemSprite";
import { MildSuccessAnimation } from "./MildSuccessAnimation";
import { useOneShotProgress } from "./useOneShotProgress";

/**
 * Scales of the item, in order. A repeated value holds the size for a step, and the last 0 makes
 * the item vanish.
 */
const bites = [1, 2, 2, 2, 1, 0.7, 0.7, 0.5, 0.5, 0.2, 0.2, 0];
/**
 * Spreads the 12 scales evenly from 0 to 1, as `interpolate` needs one moment for each: the second
 * falls at 1/11.
 */
const biteTimes = bites.map((_, i) => i / (bites.length - 1));

/** A thing that rises into place and is eaten up in bites. */
export function EatItem({ itemId }: { itemId: ItemId }) {
	const progress = useOneShotProgress(1000);
	const eaten = useAnimatedStyle(() => ({
		transform: [
			{ translateY: interpolate(progress.value, [0, 0.2, 1], [100, 0, 0]) },
			{ scale: interpolate(progress.value, biteTimes, bites) },
		],
	}));
	return (
		<View
			pointerEvents="none"
			style={[
				StyleSheet.absoluteFill,
				{ alignItems: "center", justifyContent: "center" },
			]}
		>
			<MildSuccessAnimation delay={200} />
			<Animated.View style={eaten}>
				<ItemSprite itemId={itemId} frameSize={50} />
			</Animated.View>
		</View>
	);
}
