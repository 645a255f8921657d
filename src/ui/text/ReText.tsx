import { useState } from "react";
import type { StyleProp, TextInputProps, TextStyle } from "react-native";
import { TextInput } from "react-native";
import Animated, {
	type SharedValue,
	useAnimatedProps,
} from "react-native-reanimated";

import { primaryFonts } from "./fonts";

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** Follows a text of the animation engine without drawing the screen again. */
export function ReText({
	text,
	style,
	...rest
}: Omit<TextInputProps, "value" | "style"> & {
	text: SharedValue<string>;
	style?: StyleProp<TextStyle>;
}) {
	const [start] = useState(() => text.value);
	const animatedProps = useAnimatedProps(
		// A text field has a `text` that only the animation engine may set.
		() => ({ text: text.value }) as unknown as TextInputProps,
	);
	return (
		<AnimatedTextInput
			underlineColorAndroid="transparent"
			editable={false}
			tabIndex={-1}
			defaultValue={start}
			{...rest}
			animatedProps={animatedProps}
			style={[{ color: "black", fontFamily: primaryFonts.regular }, style]}
		/>
	);
}
