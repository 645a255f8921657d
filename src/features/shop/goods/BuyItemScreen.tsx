import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { type ItemId, ItemType } from "#/data/itemIds";
import { type Item, itemsById } from "#/data/items";
import { SpeciesId } from "#/data/species";
import { alertNotEnoughZg } from "#/game/money/notEnough";
import {
	formatPlovanNumber,
	getItemDisplay,
	getRarityName,
	type PlovanMessage,
	plovanMessage,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { useShopStore } from "#/state/shop";
import { MyButton } from "#/ui/buttons/MyButton";
import { rarityToColor } from "#/ui/currency";
import { Card } from "#/ui/layout/Card";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useRouteParams } from "#/ui/navigation/navigation";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { Header, MyText, useTextScale } from "#/ui/text/MyText";
import { PointedTag } from "#/ui/text/tags";
import { lightTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { buyGood, UNLIMITED } from "./buyGood";
import {
	alertTooLittleSm,
	Balances,
	Price,
	rarityLabel,
	StockLine,
} from "./goodTexts";

const PICTURE = 120;
const ECHO = 150;

const typeHints: Partial<Record<ItemType, PlovanMessage>> = {
	[ItemType.petHead]: plovanMessage(
		"ui:this_can_be_placed_on_a6424efdc7",
		"This can be placed on a pet's head.",
	),
	[ItemType.petNeck]: plovanMessage(
		"ui:this_can_be_placed_on_84a3ba2fd4",
		"This can be placed on a pet's neck.",
	),
	[ItemType.food]: plovanMessage(
		"ui:this_can_be_fed_to_17d545752b",
		"This can be fed to pets.",
	),
};

function GoodPicture({ item: { id, type } }: { item: Item }) {
	if (type !== ItemType.petHead && type !== ItemType.petNeck) {
		return <ItemSprite itemId={id} frameSize={PICTURE} />;
	}
	const slot = type === ItemType.petHead ? "headItemId" : "neckItemId";
	return (
		<PetSprite
			pet={{ speciesId: SpeciesId.Lonely, stage: 4, [slot]: id }}
			size={PICTURE}
		/>
	);
}

/** A copy of what was bought swells and fades. */
function PurchaseEcho({ itemId }: { itemId: ItemId }) {
	const progress = useOneShotProgress(500);
	const fading = useAnimatedStyle(() => ({
		opacity: 1 - progress.value,
		transform: [{ scale: 1 + progress.value }],
	}));
	return (
		<Animated.View
			pointerEvents="none"
			aria-hidden
			style={[styles.echo, fading]}
		>
			<ItemSprite itemId={itemId} frameSize={ECHO} />
		</Animated.View>
	);
}

function GoodDescription({ item }: { item: Item }) {
	const hint = typeHints[item.type];
	return (
		<Card style={styles.card}>
			<View style={tw("flex-row items-center justify-between gap-3")}>
				<Header adjustsFontSizeToFit style={{ flexShrink: 1 }}>
					{item.name}
				</Header>
				<PointedTag
					short
					right
					text={rarityLabel(item.rarity)}
					color={rarityToColor[item.rarity]}
					onPress={() =>
						showAlert(
							plovanText(
								"ui:this_item_s_rarity_is_626f398501",
								"This item's rarity is {{value1}}.",
								{
									value1: getRarityName(item.rarity),
								},
							),
						)
					}
				/>
			</View>
			{!!item.description && (
				<MyText secondary fs={14} style={tw("mt-1")}>
					{item.description}
				</MyText>
			)}
			{hint && (
				<View style={styles.hint}>
					<MyText fs={12} quiet={0.7}>
						{renderPlovanMessage(hint)}
					</MyText>
				</View>
			)}
		</Card>
	);
}

export function BuyItemScreen() {
	const offer = useRouteParams("BuyItem");
	const { itemId, supply } = offer;
	const padding = useBottomListPadding();
	const [purchased, setPurchased] = useState(0);
	const remaining =
		supply - useShopStore(({ boughtMap }) => boughtMap[itemId] ?? 0);
	const isAvailable = supply === UNLIMITED || remaining > 0;
	const item = getItemDisplay(itemsById[itemId]);

	function buy() {
		const outcome = buyGood(offer);
		if (outcome === "bought") setPurchased((count) => count + 1);
		if (outcome !== "tooDear") return;
		if (item.zoltCost) alertNotEnoughZg();
		else alertTooLittleSm();
	}

	return (
		<ModalWrapper>
			<Balances />
			{/* A long text scrolls, and leaves the price in sight. */}
			<ScrollView
				style={{ flexGrow: 0 }}
				contentContainerStyle={tw("items-center px-5")}
			>
				<View style={styles.picture}>
					<GoodPicture item={item} />
					{purchased > 0 && <PurchaseEcho key={purchased} itemId={itemId} />}
				</View>
				<GoodDescription item={item} />
			</ScrollView>
			<View style={[tw("items-center px-5"), padding]}>
				{supply !== UNLIMITED && <StockLine remaining={remaining} fs={14} />}
				<Price item={item} sm={offer.price} fs={20} />
				<MyButton
					color="secondary"
					disabled={!isAvailable}
					onPress={buy}
					style={{
						marginVertical: 12,
						minWidth: 120,
						opacity: isAvailable ? 1 : 0.4,
					}}
				>
					{plovanText("ui:buy_64e3cb0e49", "Buy")}
				</MyButton>
				{/* Its line is kept free, or the button would move under the finger. */}
				<View style={{ minHeight: 21 * useTextScale() }}>
					{purchased > 0 && (
						<MyText secondary fs={14} aria-live="polite">
							{plovanText("ui:purchased_834c442c58", "Purchased {{value1}}", {
								value1: formatPlovanNumber(purchased),
							})}
						</MyText>
					)}
				</View>
			</View>
		</ModalWrapper>
	);
}

const styles = StyleSheet.create({
	picture: {
		height: PICTURE,
		marginBottom: 20,
		marginTop: 48,
		width: PICTURE,
		zIndex: 1,
	},
	echo: {
		left: (PICTURE - ECHO) / 2,
		position: "absolute",
		top: (PICTURE - ECHO) / 2,
	},
	card: { marginBottom: 20, maxWidth: 400, width: "100%" },
	hint: {
		borderColor: lightTheme.selected,
		borderTopWidth: 1,
		marginTop: 10,
		paddingTop: 8,
	},
});
