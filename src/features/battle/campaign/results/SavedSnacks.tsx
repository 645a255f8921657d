/*
 * Draws the snacks left after a win over a challenger, and the choice to throw one, share one or
 * leave with them all. Neither component holds state: presses go out through callbacks, and the
 * parent decides what is mounted next. The exit animations sit on the outermost views, so they
 * play when the parent takes a block away.
 */
import { StyleSheet, View } from "react-native";
import Animated, {
	FadeOut,
	LinearTransition,
	SlideOutDown,
} from "react-native-reanimated";
import type { ItemId } from "#/data/itemIds";
import { getItemName, plovanText } from "#/i18n";
import type { InventoryEntry } from "#/state/inventory";
import { Touchable } from "#/ui/buttons/Touchable";
import { Card } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { BattleStatIcon } from "#/ui/pictures/BattleStatIcon";
import { SvgCuddleIcon } from "#/ui/pictures/symbols";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { bodyColor } from "#/ui/theme";
import { Caption } from "./Caption";
import { CHOICE_ICON, ChoiceCards } from "./ChoiceCards";

/** With `onPick` the snacks are large, and can be pressed. */
export function SavedSnacks({
	snacks,
	onPick,
}: {
	/**
	 * One sprite is drawn for each entry, whatever its quantity: two slices and a bowl of rice
	 * give two sprites. The item id is the key, so an id may occur only once.
	 */
	snacks: readonly InventoryEntry[];
	onPick?: (itemId: ItemId) => void;
}) {
	// When the set of snacks or their size changes, the layout transition slides each one to its
	// new place in 500 ms.
	return (
		<Animated.View exiting={FadeOut} style={styles.block}>
			<Caption delay={500}>
				{plovanText(
					"ui:you_saved_some_snacks_c204b680af",
					"You saved some snacks!",
				)}
			</Caption>
			<View style={styles.snacks}>
				{snacks.map(({ itemId }) => (
					<Animated.View key={itemId} layout={LinearTransition.duration(500)}>
						<Touchable
							label={getItemName(itemId)}
							disabled={!onPick}
							onPress={() => onPick?.(itemId)}
						>
							<ItemSprite itemId={itemId} frameSize={onPick ? 100 : 50} />
						</Touchable>
					</Animated.View>
				))}
			</View>
		</Animated.View>
	);
}

/**
 * The cards settle only what is to be done. No item is passed on, so the snack itself has to be
 * picked separately, through `onPick` of the row.
 */
export function SnackChoices(props: {
	challenger: string;
	onChoose: (isThrow: boolean) => void;
	/**
	 * The third way out, which gives nothing to the challenger. Its card fades in a second late,
	 * under the two choices.
	 */
	onKeep: () => void;
}) {
	return (
		<Animated.View exiting={SlideOutDown} style={styles.block}>
			<ChoiceCards
				left={{
					icon: <BattleStatIcon stat="strength" {...CHOICE_ICON} />,
					title: plovanText("ui:throw_c78054582e", "Throw"),
					hint: plovanText("ui:at_223e65e81a", "at {{value1}}???", {
						value1: props.challenger,
					}),
					onPress: () => props.onChoose(true),
				}}
				right={{
					icon: <SvgCuddleIcon fill={bodyColor} {...CHOICE_ICON} />,
					title: plovanText("ui:share_0b060acf4d", "SHARE"),
					hint: plovanText("ui:how_kind_03bb7fed7f", "How kind!"),
					onPress: () => props.onChoose(false),
				}}
			/>
			<FadeIn delay={1000}>
				<Touchable onPress={props.onKeep}>
					<Card style={styles.keep}>
						<MyText fs={14} style={styles.text}>
							{plovanText(
								"ui:keep_the_snacks_and_leave_967c643125",
								"Keep the snacks and leave.",
							)}
						</MyText>
					</Card>
				</Touchable>
			</FadeIn>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	block: { alignItems: "center", alignSelf: "stretch" },
	snacks: {
		flexDirection: "row",
		flexWrap: "wrap",
		gap: 8,
		justifyContent: "center",
		marginTop: 8,
	},
	keep: { marginTop: 12, paddingVertical: 12, width: 304 },
	text: { textAlign: "center" },
});
