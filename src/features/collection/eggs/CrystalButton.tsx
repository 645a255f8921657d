/*
 * Draws a gem above its count and makes the pair one button, with a label that depends on where
 * the crystal is. It keeps no state: the caller supplies the count, the look and the action, so
 * the same button can serve for placing a crystal or taking it back.
 */
import { View } from "react-native";
import { activityGemMap } from "#/components/wellness/activities";
import type { ActivityType } from "#/data/ids";
import { formatPlovanNumber, plovanText, renderPlovanMessage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { primaryColors, woodColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/**
 * Functions, so that the text is looked up at each render. Their keys are also the type of the
 * place prop, so a new place needs a label here.
 */
const labels = {
	egg: (values: { value1: string; value2: string }) =>
		plovanText(
			"ui:in_the_egg_2d41ed0349",
			"{{value1}}: {{value2}} in the egg",
			values,
		),
	hand: (values: { value1: string; value2: string }) =>
		plovanText(
			"ui:to_place_3a829c6011",
			"{{value1}}: {{value2}} to place",
			values,
		),
};

/** A kind of crystal over its count, in the egg or still in the player's hand. */
export function CrystalButton(props: {
	kind: ActivityType;
	place: keyof typeof labels;
	size: number;
	count: number;
	/**
	 * Changes the look only; presses are stopped by disabled.
	 */
	dimmed: boolean;
	disabled: boolean;
	onPress: () => void;
}) {
	const { Gem, summaryName } = activityGemMap[props.kind];
	// The padding follows the gem: a size of 36 gives 36 / 9 = 4.
	const { size } = props;
	const count = formatPlovanNumber(props.count);
	// Five crystals in the egg turn the number wood-coloured; five in the hand leave it white.
	const isFull = props.place === "egg" && props.count >= 5;
	return (
		<Touchable
			label={labels[props.place]({
				value1: renderPlovanMessage(summaryName),
				value2: count,
			})}
			disabled={props.disabled}
			onPress={() => {
				void tapFeedback();
				props.onPress();
			}}
			style={[
				tw("items-center"),
				{ gap: 4, opacity: props.dimmed ? 0.2 : 1, padding: size / 9 },
			]}
		>
			<Gem width={size} height={size} />
			<View
				style={[
					tw("rounded-full items-center px-2"),
					{ backgroundColor: primaryColors[900], minWidth: 28 },
				]}
			>
				<MyText fs={13} style={{ color: isFull ? woodColor : "#fff" }}>
					{count}
				</MyText>
			</View>
		</Touchable>
	);
}
