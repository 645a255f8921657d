/*
 * Draws the food from a battle as a card with picture, rarity, name and description, all looked up
 * from the itemId on each render. The rarity flag is exported separately, because the reward rows
 * pin it to their cards too.
 */
import { StyleSheet, View } from "react-native";
import type { Rarity } from "#/data/elements";
import type { ItemId } from "#/data/itemIds";
import { itemsById } from "#/data/items";
import { getItemDisplay, getRarityName, plovanText } from "#/i18n";
import { rarityToColor } from "#/ui/currency";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { PointedTag } from "#/ui/text/tags";
import { useThemeContext } from "#/ui/theme";

/** Pinned to a top corner of its card. */
export function RarityFlag({
	rarity,
	right,
}: {
	rarity: Rarity;
	/**
	 * Moves the flag from the top left to the top right corner and turns the tag to match.
	 */
	right?: boolean;
}) {
	// Takes no room in the layout and sticks out 6 past the side, so it has to be a direct child
	// of the card it marks.
	return (
		<View
			style={[
				styles.flag,
				right ? { right: -6, top: 10 } : { left: -6, top: -4 },
			]}
		>
			<PointedTag
				tiny
				noNegativeMargin
				right={right}
				text={getRarityName(rarity)}
				color={rarityToColor[rarity]}
			/>
		</View>
	);
}

/** The food that a battle dropped, under its banner. */
export function Loot({ itemId, wide }: { itemId: ItemId; wide?: boolean }) {
	const { name, description, rarity } = getItemDisplay(itemsById[itemId]);
	const { chipBg } = useThemeContext();
	// The wide card gives the description longer lines and so comes out lower; the heal screen
	// asks for it when the view is under 700 high.
	return (
		<>
			<ShopHeader marginBottom={0}>
				{plovanText("ui:loot_839e7c0353", "Loot")}
			</ShopHeader>
			<Card style={[styles.card, { width: wide ? 304 : 200 }]}>
				<AppearanceAnimation style={styles.picture}>
					<ItemSprite itemId={itemId} frameSize={120} />
				</AppearanceAnimation>
				<RarityFlag rarity={rarity} right />
				<MyText adjustsFontSizeToFit style={styles.text}>
					{name}
				</MyText>
				<View style={[styles.divider, { backgroundColor: chipBg }]} />
				<MyText secondary fs={11} style={styles.text}>
					{description}
				</MyText>
			</Card>
		</>
	);
}

/**
 * The two 88s belong together: the picture is lifted that far above the card, and the margin keeps
 * the space free below the banner. Of its 120, the remaining 32 reach into the card, which the top
 * padding of 40 clears before the name begins.
 */
const styles = StyleSheet.create({
	flag: { position: "absolute" },
	card: { alignItems: "center", marginTop: 88, paddingTop: 40 },
	picture: { position: "absolute", top: -88 },
	divider: { alignSelf: "stretch", height: 1, marginVertical: 6 },
	text: { textAlign: "center" },
});
