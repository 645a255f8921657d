/*
 * Draws the logo with an ID badge that juts out over its lower right corner. The badge is placed
 * absolutely, so the part beyond the box takes no room in the layout around it.
 */
import { View } from "react-native";
import { badgeRadius, colors, face } from "../tokens";
import { IdText } from "./IdText";
import { NimbrelLogo } from "./NimbrelLogo";

export function IdMark({
	size,
	onDark = false,
}: {
	size: number;
	onDark?: boolean;
}) {
	// Also the letters' line height, which centres them: size 60 gives 25.5.
	const height = 0.425 * size;
	return (
		<View aria-hidden style={{ width: size, height: size }}>
			<NimbrelLogo size={size} />
			<View
				style={{
					position: "absolute",
					right: -0.14 * size,
					bottom: -0.11 * size,
					height,
					paddingHorizontal: 0.155 * size,
					borderRadius: badgeRadius(height),
					justifyContent: "center",
					backgroundColor: onDark ? colors.page : colors.ink,
				}}
			>
				<IdText
					allowFontScaling={false}
					color={onDark ? "ink" : "surface"}
					style={{ ...face("bold"), fontSize: 0.3 * size, lineHeight: height }}
				>
					ID
				</IdText>
			</View>
		</View>
	);
}
