import { type StyleProp, View, type ViewStyle } from "react-native";
import { Icon } from "#/ui/icons/Icon";
import { smColor } from "#/ui/theme";

/** Sits on the top right corner of something that a pet's skill points can pay for. */
export function ExclamationBadge(props: { style?: StyleProp<ViewStyle> }) {
	return (
		<View
			testID="affordable"
			pointerEvents="none"
			style={[
				{
					backgroundColor: smColor,
					borderColor: "#fff",
					borderRadius: 10,
					borderWidth: 1.5,
					padding: 2,
					position: "absolute",
					right: -10,
					top: -10,
					zIndex: 3,
				},
				props.style,
			]}
		>
			<Icon name="exclamation-thick" size={13} color="#fff" />
		</View>
	);
}
