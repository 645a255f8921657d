import { StyleSheet } from "react-native";
import Animated, { FadeOut } from "react-native-reanimated";
import { plovanText } from "#/i18n";
import {
	ActionButton,
	type ActionButtonProps,
} from "#/ui/buttons/ActionButton";
import { FadeIn } from "#/ui/motion/entrance";

export const nextText = () => plovanText("ui:next_1ff57a29d7", "Next");
export const doneText = () => plovanText("ui:done_11a6767d56", "Done");

/** The one button that leads on; it fades in and out. */
export function KitButton({
	buttonType = "Neutral",
	onPress,
	children,
}: Pick<ActionButtonProps, "buttonType" | "onPress" | "children">) {
	return (
		<Animated.View exiting={FadeOut.duration(150)} style={styles.place}>
			<FadeIn>
				<ActionButton buttonType={buttonType} onPress={() => onPress()}>
					{children}
				</ActionButton>
			</FadeIn>
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	place: { alignSelf: "center", marginTop: 24, width: 200 },
});
