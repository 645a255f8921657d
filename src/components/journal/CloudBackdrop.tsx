import { StyleSheet, View } from "react-native";
import { cloudPage } from "#/art/cloudPage";
import { Place } from "#/ui/backgrounds/StarterBackground";

/** The sky behind the journal's pages; it fills its parent. */
export function CloudBackdrop() {
	return (
		<View pointerEvents="none" style={StyleSheet.absoluteFill}>
			<Place place={cloudPage} />
		</View>
	);
}
