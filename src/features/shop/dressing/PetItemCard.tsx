/*
 * Draws one radio button of the wardrobe list as a card whose picture rises above its top edge. It
 * keeps no state: the caller decides what is active, which count to show and what a press does.
 * The sizes of picture and offsets follow from the given width, so cards of equal width line up.
 */
import { StyleSheet, View } from "react-native";
import type { ItemId } from "#/data/itemIds";
import { formatPlovanNumber } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { Card } from "#/ui/layout/Card";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** A thing to wear, or without an item the choice of none. What is chosen has left its card: a pale picture in a ring. */
export function PetItemCard(props: {
	itemId?: ItemId;
	text: string;
	quantity?: number;
	active: boolean;
	width: number;
	onPress: () => void;
}) {
	const { itemId, quantity, active, width } = props;
	const { selected, textColor } = useThemeContext();
	// A width of 130 gives a picture of 85.8. Half of that, 42.9, pads the outside and puts the
	// card's edge at the picture's middle; the other half, plus 2, pads the inside so that the
	// name starts below the picture.
	const picture = width * 0.66;
	// The ring's border is there even when transparent, so choosing a card does not shift its
	// contents. The count's box is likewise kept without a quantity, which gives the "none" card
	// the same height; a quantity of 0 is still printed.
	return (
		<Touchable
			role="radio"
			aria-checked={active}
			onPress={props.onPress}
			style={[styles.place, { paddingTop: picture / 2, width }]}
		>
			<Card
				noPadding
				style={[
					styles.card,
					{
						borderColor: active ? textColor : "transparent",
						paddingTop: picture / 2 + 2,
					},
				]}
			>
				<View style={styles.name}>
					<MyLabel
						fs={11}
						numberOfLines={2}
						adjustsFontSizeToFit
						style={tw("text-center")}
					>
						{props.text}
					</MyLabel>
				</View>
				<View
					style={[
						styles.count,
						quantity !== undefined && { backgroundColor: selected },
					]}
				>
					{quantity !== undefined && (
						<MyText fs={12}>{formatPlovanNumber(quantity)}</MyText>
					)}
				</View>
			</Card>
			<View
				style={[styles.picture, { height: picture, opacity: active ? 0.5 : 1 }]}
			>
				{itemId === undefined ? (
					<Icon name="cancel" size={picture * 0.6} color={textColor} />
				) : (
					<ItemSprite itemId={itemId} frameSize={picture} />
				)}
			</View>
		</Touchable>
	);
}

/**
 * The picture is positioned absolutely and takes no room in the layout, which is why the paddings
 * above must reserve it.
 */
const styles = StyleSheet.create({
	place: { paddingBottom: 18, paddingHorizontal: 6 },
	card: {
		alignItems: "center",
		borderWidth: 2,
		gap: 2,
		paddingBottom: 8,
		paddingHorizontal: 3,
	},
	name: { justifyContent: "center", maxWidth: "100%", minHeight: 33 },
	count: {
		alignItems: "center",
		borderRadius: 12,
		justifyContent: "center",
		minHeight: 24,
		minWidth: 24,
		paddingHorizontal: 6,
	},
	picture: {
		alignSelf: "center",
		justifyContent: "center",
		position: "absolute",
		top: 0,
	},
});
