/*
 * Shows the player id in large type beside the mark, as a button if `onPress` is given and as a
 * plain row otherwise.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { IdMark } from "../marks/IdMark";
import { IdText } from "../marks/IdText";

export function PlayerIdHero({
	playerId,
	onPress,
}: {
	playerId: string;
	onPress?(): void;
}) {
	const content = (
		<>
			<IdMark size={34} />
			<IdText variant="playerId" color="ink" style={styles.name}>
				{playerId}
			</IdText>
		</>
	);
	return onPress ? (
		<Pressable
			role="button"
			aria-label={playerId}
			hitSlop={12}
			onPress={() => onPress()}
			style={styles.row}
		>
			{content}
		</Pressable>
	) : (
		<View style={styles.row}>{content}</View>
	);
}

/**
 * The name shrinks within the full width, so a long id does not push past the edge.
 */
const styles = StyleSheet.create({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: 16.5,
		maxWidth: "100%",
	},
	name: { flexShrink: 1 },
});
