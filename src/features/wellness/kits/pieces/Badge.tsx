import { type StyleProp, View, type ViewStyle } from "react-native";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { smDarkColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** A white sign on a small coloured disc. */
export function Badge({
	icon,
	color = smDarkColor,
	style,
}: {
	icon: IconName;
	color?: string;
	style?: StyleProp<ViewStyle>;
}) {
	return (
		<View
			style={[
				tw("items-center justify-center rounded-full"),
				{ backgroundColor: color, height: 24, width: 24 },
				style,
			]}
		>
			<Icon name={icon} size={16} color="#fff" />
		</View>
	);
}
