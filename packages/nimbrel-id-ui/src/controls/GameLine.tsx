/*
 * Shows a host game's icon beside the player's username in one row.
 */
import {
	Image,
	type ImageSourcePropType,
	StyleSheet,
	View,
} from "react-native";
import { IdText } from "../marks/IdText";

export interface HostGame {
	icon: ImageSourcePropType;
	username: string;
}

export function GameLine({ icon, username }: HostGame) {
	return (
		<View style={styles.row}>
			<Image source={icon} style={styles.icon} />
			<IdText color="muted" style={styles.name}>
				{username}
			</IdText>
		</View>
	);
}

/**
 * Only the name shrinks: a long username gives way within the full width while the icon stays 24
 * wide.
 */
const styles = StyleSheet.create({
	row: { flexDirection: "row", alignItems: "center", gap: 7, maxWidth: "100%" },
	icon: { width: 24, height: 24, borderRadius: 6 },
	name: { flexShrink: 1 },
});
