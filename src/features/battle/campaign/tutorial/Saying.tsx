import { StyleSheet } from "react-native";
import { MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";

/** A line of a scene, on a pale plate that keeps it readable over the landscape. */
export function Saying(props: { maxWidth: number; children: string }) {
	return (
		<MyText
			fs={18}
			style={[styles.saying, { maxWidth: props.maxWidth + 2 * PADDING }]}
		>
			{props.children}
		</MyText>
	);
}

const PADDING = 16;

const styles = StyleSheet.create({
	saying: {
		backgroundColor: "rgba(255, 255, 255, 0.85)",
		borderRadius: 16,
		color: skevTheme.pageBg,
		marginBottom: 12,
		overflow: "hidden",
		paddingHorizontal: PADDING,
		paddingVertical: 8,
		textAlign: "center",
	},
});
