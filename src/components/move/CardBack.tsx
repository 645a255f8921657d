/*
 * Draws the back of a card as one picture stretched over its parent, in the colours of the
 * element. The golden back needs more room than the card, so its view box and its style grow by
 * the same shares.
 */
import { memo, useId } from "react";
import { StyleSheet, View } from "react-native";
import { CARD_UNITS, goldenCardBack, plainCardBack } from "#/art/cards/backs";
import {
	type ElementKey,
	elementColorScheme,
	elementToCardColors,
} from "#/game/battle/elementColors";
import { Canvas } from "#/ui/pictures/Canvas";

/** Fills the card; a golden one stands out beyond its sides and top. */
export const CardBack = memo(function CardBack(props: {
	element?: ElementKey;
	golden?: boolean;
	/**
	 * Reaches the golden drawing alone; a plain back ignores it.
	 */
	noDragons?: boolean;
	/** The card's height over its width. */
	aspect?: number;
}) {
	const { element = -1, golden, noDragons, aspect = 1 } = props;
	const height = CARD_UNITS * aspect;
	const look = {
		id: useId(),
		height,
		element,
		...elementToCardColors(element),
	};
	const gemColor = elementColorScheme[element].banner;
	// A quarter of the width on either side and 11% of the height on top, as in `styles.golden`.
	// The view is then 150% wide and 111% high, like the view box, and the card's own part stays
	// in register with the card.
	const [side, top] = golden ? [CARD_UNITS * 0.25, height * 0.11] : [0, 0];
	return (
		<View
			pointerEvents="none"
			style={golden ? styles.golden : StyleSheet.absoluteFill}
		>
			<Canvas
				drawing={
					golden
						? goldenCardBack({ ...look, gemColor, noDragons })
						: plainCardBack(look)
				}
				viewBox={`${-side} ${-top} ${CARD_UNITS + 2 * side} ${height + top}`}
				width="100%"
				height="100%"
				preserveAspectRatio="none"
			/>
		</View>
	);
});

const styles = StyleSheet.create({
	golden: {
		bottom: 0,
		left: "-25%",
		position: "absolute",
		right: "-25%",
		top: "-11%",
	},
});
