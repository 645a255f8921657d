import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import type { Pet } from "#/data/pet";
import { getItemDisplay, getPetDisplayName, plovanText } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { useTimers } from "#/ui/hooks/timers";
import { useCloseOnBack } from "#/ui/hooks/useCloseOnBack";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { FadeIn } from "#/ui/motion/entrance";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { egoColor, lightTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

const FADE_OUT_MS = 150;
const centered = tw("text-center max-w-sm");

/** Asks before a food that changes the pet for good. A press beside the button declines. */
export function ConfirmFood(props: {
	pet: Pet;
	itemId: ItemId;
	onConfirm: () => void;
	onClosed: () => void;
}) {
	const { name, description } = getItemDisplay(itemsById[props.itemId]);
	const timers = useTimers({ whileCovered: true });
	const opacity = useSharedValue(0);
	useEffect(() => {
		opacity.value = withTiming(1, { duration: 200 });
	}, [opacity]);
	const fading = useAnimatedStyle(() => ({ opacity: opacity.value }));

	const answer = usePressOnce((confirmed: boolean) => {
		opacity.value = withTiming(0, { duration: FADE_OUT_MS });
		timers.after(FADE_OUT_MS, props.onClosed);
		if (confirmed) props.onConfirm();
	});
	useCloseOnBack(() => answer(false));

	return (
		<Animated.View
			aria-modal
			style={[StyleSheet.absoluteFill, styles.layer, fading]}
		>
			<Pressable
				role="button"
				aria-label={plovanText("ui:cancel_19766ed6cc", "Cancel")}
				onPress={() => answer(false)}
				style={StyleSheet.absoluteFill}
			/>
			<View pointerEvents="none" style={tw("items-center gap-3")}>
				<MyText white fs={18} style={centered}>
					{plovanText("ui:feed_8a93321f60", "Feed {{value1}}", {
						value1: getPetDisplayName(props.pet),
					})}
				</MyText>
				<MyText white fs={28} style={[centered, { marginTop: -12 }]}>
					{plovanText("ui:feed_food_question", "{{food}}?", { food: name })}
				</MyText>
				<ItemSprite itemId={props.itemId} frameSize={140} />
				<FadeIn delay={300}>
					<MyText white fs={16} style={centered}>
						{description}
					</MyText>
				</FadeIn>
				<MyText fs={13} style={[centered, { color: egoColor }]}>
					{plovanText(
						"ui:special_foods_permanently_alter_your_2c04060619",
						"Special foods permanently alter your pet.",
					)}
				</MyText>
			</View>
			<FadeIn delay={400} style={tw("mt-8")}>
				<ThemeProvider theme={lightTheme}>
					<MyButton
						onPress={() => answer(true)}
						innerStyle={{ minHeight: 52, minWidth: 180 }}
						textStyle={{ fontSize: 18 }}
					>
						{plovanText("ui:confirm_eebdd24a77", "Confirm")}
					</MyButton>
				</ThemeProvider>
			</FadeIn>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	layer: {
		alignItems: "center",
		backgroundColor: "rgba(20, 18, 24, 0.93)",
		justifyContent: "center",
		padding: 24,
		// Over the round close button.
		zIndex: 1003,
	},
});
