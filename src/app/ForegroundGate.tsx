import { useEffect } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useSyncHold } from "#/game/sync/hold";
import { onBack } from "#/platform/back";
import { TopLayer } from "#/platform/topLayer";

/** Lies over everything, and blocks the system's back and every touch, while a sync may still change the world. */
export function ForegroundGate() {
	const covered = useSyncHold((hold) => hold.covered);
	useEffect(() => {
		if (covered) return onBack(() => true);
	}, [covered]);
	if (!covered) return null;
	return (
		<TopLayer>
			<View style={styles.shade}>
				<ActivityIndicator color="white" size="large" />
			</View>
		</TopLayer>
	);
}

const styles = StyleSheet.create({
	shade: {
		flex: 1,
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: "rgba(0, 0, 0, 0.35)",
	},
});
