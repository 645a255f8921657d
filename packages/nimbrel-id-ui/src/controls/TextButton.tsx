/*
 * Draws a button of muted text with no frame, which fades when pressed or disabled.
 */
import { Pressable, StyleSheet } from "react-native";
import { IdText } from "../marks/IdText";
import { centered } from "../tokens";
import { DISABLED_OPACITY } from "./buttonLooks";

/** The quiet way out, under a sheet's main button. */
export function TextButton({
	label,
	onPress,
	disabled,
}: {
	label: string;
	onPress(): void;
	disabled?: boolean;
}) {
	// Disabled wins over pressed, so the opacity is then 0.4 and not 0.7.
	return (
		<Pressable
			role="button"
			disabled={disabled}
			onPress={() => onPress()}
			style={({ pressed }) => [
				styles.button,
				{ opacity: disabled ? DISABLED_OPACITY : pressed ? 0.7 : 1 },
			]}
		>
			<IdText variant="label" color="muted" style={styles.label}>
				{label}
			</IdText>
		</Pressable>
	);
}

/**
 * The least height keeps a short line of text easy to hit.
 */
const styles = StyleSheet.create({
	button: { ...centered, minHeight: 44 },
	label: { textAlign: "center" },
});
