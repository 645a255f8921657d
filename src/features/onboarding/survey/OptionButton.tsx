/*
 * Draws the options of a survey question, either as a plain row of text or as a raised button.
 * Neither form keeps state: the parent says whether an option is chosen and handles the tap.
 */
import { View } from "react-native";
import { MyButton } from "#/ui/buttons/MyButton";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, smDarkColor } from "#/ui/theme";
import { OptionIcon } from "./OptionIcon";
import type { SurveyOption } from "./questions";

/**
 * The Next button of the survey uses it too, so it matches a chosen option.
 */
export const chosenBase = "#119072";

interface OptionProps {
	option: SurveyOption;
	chosen: boolean;
	onPress: () => void;
}

/** A row of text for whoever would rather not say. */
export function TextOption({ option, chosen, onPress }: OptionProps) {
	return (
		<Touchable
			role="radio"
			aria-checked={chosen}
			onPress={() => {
				// This row calls the feedback itself before passing on the tap; OptionButton hands
				// its onPress straight to MyButton.
				tapFeedback();
				onPress();
			}}
			style={{
				alignItems: "center",
				backgroundColor: chosen ? smDarkColor : "transparent",
				borderRadius: 12,
				justifyContent: "center",
				minHeight: 48,
			}}
		>
			<MyText style={{ color: chosen ? "#fff" : lightTheme.textColor }}>
				{option.text}
			</MyText>
		</Touchable>
	);
}

/**
 * Unless centred, the label takes all the free width, which pushes a checkbox to the right edge.
 * Sticker icons get a gap of 20 instead of 12, because a 60 wide sticker spills 10 beyond each
 * side of its 40 wide place, which leaves 10 before the text.
 */
export function OptionButton(
	props: OptionProps & {
		centered?: boolean;
		/** For long lists. */
		tight?: boolean;
		/** One of several ticks, not a choice. */
		tickable?: boolean;
	},
) {
	const { option, chosen, onPress, centered, tight, tickable } = props;
	const color = chosen ? "#fff" : lightTheme.textColor;
	return (
		<MyButton
			role={tickable ? "checkbox" : "radio"}
			aria-checked={chosen}
			onPress={onPress}
			style={{
				backgroundColor: chosen ? chosenBase : lightTheme.buttonShadowBg,
			}}
			innerStyle={{
				backgroundColor: chosen ? smDarkColor : lightTheme.buttonBg,
				gap: option.icon && "sticker" in option.icon ? 20 : 12,
				justifyContent: centered ? "center" : "flex-start",
				minHeight: tight ? 50 : 62,
				paddingHorizontal: 16,
			}}
			icon={option.icon && <OptionIcon icon={option.icon} color={color} />}
			textStyle={{
				color,
				flex: centered ? undefined : 1,
				fontSize: 16,
				lineHeight: 22,
				textAlign: centered ? "center" : "left",
			}}
			rightIcon={
				tickable && (
					<View>
						<Icon
							name={chosen ? "checkbox-marked" : "checkbox-blank-outline"}
							color={color}
						/>
					</View>
				)
			}
		>
			{option.text}
		</MyButton>
	);
}
