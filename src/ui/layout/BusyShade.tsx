import { ActivityIndicator, StyleSheet, View } from "react-native";

/** Dims its parent under a large spinner, and takes the touches. */
export function BusyShade() {
	return (
		<View style={styles.shade}>
			<ActivityIndicator color="white" size="large" />
		</View>
	);
}

const styles = StyleSheet.create({
	shade: {
		...StyleSheet.absoluteFill,
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: "rgba(0, 0, 0, 0.35)",
	},
});
