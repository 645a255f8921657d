/*
 * Shows a row of options as a radio group and reports a press through `onSwitch`. It holds no
 * selection itself: the caller passes `value` back in, and the option that equals it is drawn as
 * chosen.
 */
import { View } from "react-native";
import { Touchable } from "../buttons/Touchable";
import { MyLabel } from "../text/MyText";
import { lightTheme, primaryColors } from "../theme";
import { tw } from "../tw";

type ToggleOption<Value> = { label: string; value: Value };

// Margin and padding always add up alike, so no label moves with the selection.
const chosen = {
	borderRadius: 50,
	marginHorizontal: 8,
	marginVertical: 6,
	paddingHorizontal: 12,
	paddingVertical: 4,
};
/**
 * Horizontally 12 + 8 equals the 8 + 12 of `chosen`, and vertically 4 + 6 equals its 6 + 4. Change
 * one style and the other has to follow.
 */
const unchosen = {
	marginHorizontal: 12,
	marginVertical: 4,
	paddingHorizontal: 8,
	paddingVertical: 6,
};

/** A pill of options, one of them selected. */
export function Toggle<
	Value,
	Option extends ToggleOption<Value> = ToggleOption<Value>,
>(props: {
	options: readonly Option[];
	value: Value;
	onSwitch: (option: Option) => void;
	dark?: boolean;
	marginVertical?: number;
}) {
	const { options, value, onSwitch, dark, marginVertical = 12 } = props;
	const selectedBg = dark ? primaryColors[700] : primaryColors[400];
	return (
		<View
			role="radiogroup"
			style={[
				tw("flex-row items-center justify-center self-center"),
				{
					backgroundColor: dark ? primaryColors[900] : "#fff",
					borderRadius: 50,
					marginVertical,
				},
			]}
		>
			{options.map((option) => {
				// Strict equality, so object values must be the same reference. The key is the
				// value as a string, which therefore has to differ between options.
				const isSelected = option.value === value;
				return (
					<Touchable
						key={String(option.value)}
						role="radio"
						aria-checked={isSelected}
						reach={9}
						onPress={() => onSwitch(option)}
						style={
							isSelected ? [chosen, { backgroundColor: selectedBg }] : unchosen
						}
					>
						<MyLabel
							fs={12}
							white={dark}
							// The pill keeps its own colours, whatever theme it lies in.
							style={[
								{ color: dark ? "#fff" : lightTheme.textColor },
								isSelected && { opacity: 1 },
							]}
						>
							{option.label}
						</MyLabel>
					</Touchable>
				);
			})}
		</View>
	);
}
