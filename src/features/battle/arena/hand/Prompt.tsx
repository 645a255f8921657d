import { StyleSheet, View } from "react-native";
import { MyLabel } from "#/ui/text/MyText";

/** What to do next, on a dark pill that reads on any landscape. */
export function Prompt({
	children,
	fs = 14,
}: {
	children: string;
	fs?: number;
}) {
	return (
		<View style={styles.pill}>
			<MyLabel white fs={fs} aria-live="polite" style={styles.text}>
				{children}
			</MyLabel>
		</View>
	);
}

const styles = StyleSheet.create({
	pill: {
		alignSelf: "center",
		backgroundColor: "rgba(24, 24, 52, 0.8)",
		borderRadius: 16,
		paddingHorizontal: 14,
		paddingVertical: 5,
	},
	text: { textAlign: "center" },
});
