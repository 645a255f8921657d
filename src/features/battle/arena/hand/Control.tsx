import { StyleSheet } from "react-native";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { MyLabel } from "#/ui/text/MyText";

export const CONTROL_HEIGHT = 52;

/** Swap, back or quit: a glyph over its word. */
export function Control(props: {
	icon: IconName;
	children: string;
	disabled?: boolean;
	onPress: () => void;
}) {
	return (
		<FadeIn duration={200}>
			<Touchable
				disabled={props.disabled}
				onPress={props.onPress}
				style={[styles.control, props.disabled && styles.dimmed]}
			>
				<Icon name={props.icon} color="#fff" />
				<MyLabel white>{props.children}</MyLabel>
			</Touchable>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	control: {
		alignItems: "center",
		backgroundColor: "rgba(24, 24, 52, 0.8)",
		borderRadius: 14,
		height: CONTROL_HEIGHT,
		justifyContent: "center",
		minWidth: 56,
		paddingHorizontal: 6,
	},
	dimmed: { opacity: 0.5 },
});
