/*
 * Draws a pressable list entry: an icon, a label and a chevron at the end. A press changes the
 * background, not the opacity.
 */
import { Pressable, StyleSheet } from "react-native";
import { Icon, type IconName } from "../marks/Icon";
import { IdText } from "../marks/IdText";
import { BORDER_WIDTH, colors, radii } from "../tokens";

export function ListRow({
	icon,
	label,
	onPress,
}: {
	icon: IconName;
	label: string;
	onPress(): void;
}) {
	// There is no `aria-label`; the label's text inside names the button for screen readers.
	return (
		<Pressable
			role="button"
			onPress={() => onPress()}
			style={({ pressed }) => [
				styles.row,
				{ backgroundColor: pressed ? colors.fill : colors.surface },
			]}
		>
			<Icon name={icon} size={27.5} color="muted" />
			<IdText balanced variant="title" color="ink" style={styles.label}>
				{label}
			</IdText>
			<Icon name="chevron-right" size={20} stroke={2.5} color="muted" />
		</Pressable>
	);
}

/**
 * The label's `flex: 1` takes the free width and so pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: 20,
		minHeight: 70.5,
		paddingLeft: 20.5,
		paddingRight: 24.5,
		borderRadius: radii.list,
		borderWidth: BORDER_WIDTH,
		borderColor: colors.line,
	},
	label: { flex: 1 },
});
