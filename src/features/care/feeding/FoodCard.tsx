import { memo } from "react";
import { View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { ItemCard } from "#/components/shop/ItemCard";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import {
	formatPlovanNumber,
	getItemDisplay,
	plovanText,
	usePlovanLanguage,
} from "#/i18n";
import { AmountText } from "#/ui/currency";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { type FoodEntry, isSpecialFood } from "./feed";

const PICTURE = 80;

function promiseOf({ chance, xp }: FoodEntry, isWild: boolean) {
	if (chance === undefined || xp === undefined) return;
	return isWild
		? plovanText("ui:chance_ecf898b15a", "{{value1}}% chance", {
				value1: chance,
			})
		: plovanText("ui:experience_b3d3bed5e2", "{{value1}} experience", {
				value1: xp,
			});
}

export const FoodCard = memo(function FoodCard(
	props: FoodEntry & {
		isWild: boolean;
		width: number;
		onPress: (itemId: ItemId) => void;
	},
) {
	usePlovanLanguage();
	const { itemId, quantity } = props;
	const { name, description } = getItemDisplay(itemsById[itemId]);
	const { secondaryButtonBg, secondaryButtonText } = useThemeContext();
	const promise = promiseOf(props, props.isWild);
	const count = `×${formatPlovanNumber(quantity)}`;
	const opacity = useSharedValue(1);
	const onThePlate = useAnimatedStyle(() => ({ opacity: opacity.value }));

	function press() {
		tapFeedback();
		props.onPress(itemId);
		if (isSpecialFood(itemId)) return;
		// The picture is with the pet for as long as it eats.
		opacity.value = withSequence(
			withTiming(0, { duration: 0 }),
			withDelay(900, withTiming(1, { duration: 100 })),
		);
	}

	return (
		<ItemCard
			name={name}
			onPress={press}
			style={{ width: props.width }}
			pictureSize={PICTURE}
			picture={
				<Animated.View style={onThePlate}>
					<ItemSprite itemId={itemId} frameSize={PICTURE} />
				</Animated.View>
			}
			badge={
				<View
					style={[
						tw("absolute rounded-full px-2 top-2"),
						{ backgroundColor: secondaryButtonBg, right: 8 },
					]}
				>
					<MyText fs={12} style={{ color: secondaryButtonText }}>
						{count}
					</MyText>
				</View>
			}
			footer={promise && <AmountText fs={14}>{promise}</AmountText>}
		>
			<MyText fs={11} secondary style={[tw("text-center"), { lineHeight: 15 }]}>
				{description}
			</MyText>
		</ItemCard>
	);
});
