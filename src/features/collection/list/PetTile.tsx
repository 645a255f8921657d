/*
 * Draws one pet of the grid and works out how many columns the grid should have. A tile is
 * memoized and takes its size, selection colour and handlers from the list, so it redraws when one
 * of those props or the language changes. The fixed offsets in the styles place the star, level
 * and stone around the sprite.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { favoriteColor } from "#/components/pet/TopOfPetCard";
import type { Pet } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { getPetDisplayName, plovanText, usePlovanLanguage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { ElementStone } from "#/ui/pictures/ElementStone";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { primaryColors } from "#/ui/theme";

/** Three columns on a phone; on wider screens the fewest that keep a tile under 300. */
export function columnsFor(width: number): number {
	if (width <= 700) return 3;
	// Adding 1 keeps the tile strictly below 300: a width of 1200 gives 5 columns of 240, not 4 of
	// 300. At 701 the sum is 3, and the minimum raises it to 4.
	const columns = Math.max(4, Math.floor(width / 300) + 1);
	// A width that is NaN or infinite fails this comparison too, so the grid falls back to 3
	// columns.
	return columns < 50 ? columns : 3;
}

/** Of the long press, for screen readers. */
const selectText = () => plovanText("ui:select_2a78025de6", "Select");

/**
 * The handlers receive the pet, so the list can share one function among its tiles. Passing a new
 * function on every render would defeat the memo.
 */
export const PetTile = memo(function PetTile(props: {
	pet: Pet;
	/**
	 * The full column width. At 130 the tile is 150 high and the sprite 82 wide.
	 */
	width: number;
	/** The background while it is selected. */
	highlight?: string;
	shadow: boolean;
	showElement: boolean;
	onPress: (pet: Pet) => void;
	onLongPress: (pet: Pet) => void;
}) {
	// Called for its subscription: the props stay the same when the language changes, so without
	// it the name and level would keep their old wording.
	usePlovanLanguage();
	const { pet, width, highlight } = props;
	const name = getPetDisplayName(pet);
	const level = plovanText("ui:lv_d26f460a65", "Lv{{value1}}", {
		value1: pet.level,
	});
	return (
		<Touchable
			aria-selected={highlight ? true : undefined}
			accessibilityActions={[{ name: "longpress", label: selectText() }]}
			onAccessibilityAction={() => props.onLongPress(pet)}
			onPress={() => props.onPress(pet)}
			onLongPress={() => props.onLongPress(pet)}
			style={[styles.tile, { height: width + 20 }]}
		>
			<View
				style={[
					styles.face,
					{ backgroundColor: highlight ?? primaryColors[200] },
				]}
			/>
			<View>
				<PetSprite pet={pet} size={width - 48} shadow={props.shadow} />
				{props.showElement && (
					<View style={styles.stone}>
						<ElementStone {...elementStoneOf(pet)} width={16} height={16} />
					</View>
				)}
			</View>
			<MyText
				fs={14}
				numberOfLines={1}
				adjustsFontSizeToFit
				minimumFontScale={0.65}
				style={styles.name}
			>
				{name}
			</MyText>
			{pet.favorite && (
				<Icon name="star" size={18} color={favoriteColor} style={styles.star} />
			)}
			<MyText fs={11} quiet={0.6} style={styles.level}>
				{level}
			</MyText>
		</Touchable>
	);
});

/**
 * Picks out the two fields by name because the result is spread straight into the props of
 * ElementStone.
 */
function elementStoneOf(pet: Pet) {
	const { element, isDeviant } = elementOfPet(pet);
	return { element, isDeviant };
}

const styles = StyleSheet.create({
	tile: { alignItems: "center", paddingTop: 28 },
	face: { borderRadius: 18, inset: 4, position: "absolute" },
	stone: { alignSelf: "center", bottom: -6, position: "absolute" },
	name: { marginTop: 6, maxWidth: "82%", textAlign: "center" },
	star: { left: 14, position: "absolute", top: 11 },
	level: { position: "absolute", right: 16, top: 12 },
});
