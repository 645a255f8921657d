/*
 * Draws a text input in a bordered box, with a soft ring around it and a message below it on
 * error. Focus is kept here, while `status` comes from the caller; together they decide border,
 * ring, check mark and message. Other props go on to the `TextInput`.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { Icon, type IconName } from "../marks/Icon";
import { IdText, MAX_FONT_SCALE } from "../marks/IdText";
import { useWholeWords } from "../marks/useWholeWords";
import { BORDER_WIDTH, colors, radii, typography } from "../tokens";

/**
 * An error brings its own text and icon; no status at all means a neutral field.
 */
export type FieldStatus =
	{ kind: "available" } | { kind: "error"; text: string; icon: IconName };

export function TextField({
	status,
	leading,
	onFocus,
	onBlur,
	...input
}: Omit<TextInputProps, "style"> & {
	status?: FieldStatus;
	leading?: ReactNode;
}) {
	const [focused, setFocused] = useState(false);
	const letters = useWholeWords(styles.input);
	const wrong = status?.kind === "error";
	// An error beats focus: a focused field with an error has the danger border and no lit ring.
	// An available one stays lit after it loses focus.
	const highlighted = !wrong && (focused || status?.kind === "available");
	const borderColor = wrong
		? colors.danger
		: highlighted
			? colors.star
			: colors.line;
	// Props written before `{...input}` are defaults that a caller may override. `style` and the
	// focus handlers come after it, so they hold.
	return (
		<View>
			<View style={[styles.ring, highlighted && styles.lit]}>
				<View style={[styles.box, { borderColor }]}>
					{leading}
					<TextInput
						placeholderTextColor={colors.muted}
						selectionColor={colors.star}
						underlineColorAndroid="transparent"
						maxFontSizeMultiplier={MAX_FONT_SCALE}
						{...input}
						style={letters}
						onFocus={(event) => {
							// The caller's handler was taken out of `input` and has to be called
							// here, or it would be lost.
							setFocused(true);
							onFocus?.(event);
						}}
						onBlur={(event) => {
							setFocused(false);
							onBlur?.(event);
						}}
					/>
					{status?.kind === "available" && (
						<Icon name="check-circle" size={30} color="ok" />
					)}
				</View>
			</View>
			{wrong && (
				<View style={styles.pill}>
					<Icon name={status.icon} size={23} color="danger" />
					<IdText
						role="alert"
						aria-live="polite"
						variant="caption"
						color="danger"
					>
						{status.text}
					</IdText>
				</View>
			)}
		</View>
	);
}

/**
 * The padding is there even when unlit, so lighting the ring moves nothing. The message's margins
 * count it in: 9 - 6 = 3 on top puts it 9 below the box, and 6 on the left lines it up with the
 * box's edge.
 */
const RING = 6;

/**
 * Adding `RING` to the outer radius keeps the two rounded corners parallel.
 */
const styles = StyleSheet.create({
	ring: { padding: RING, borderRadius: radii.field + RING },
	lit: { backgroundColor: "rgba(123, 108, 246, 0.15)" },
	box: {
		flexDirection: "row",
		alignItems: "center",
		gap: 18.5,
		height: 72,
		paddingHorizontal: 21.5,
		borderRadius: radii.field,
		borderWidth: BORDER_WIDTH,
		backgroundColor: colors.surface,
	},
	input: {
		...typography.field,
		flex: 1,
		minWidth: 0,
		height: "100%",
		padding: 0,
		color: colors.ink,
		// The ring shows the focus; a browser would draw a box inside it.
		outlineStyle: "solid",
		outlineWidth: 0,
	},
	pill: {
		flexDirection: "row",
		alignItems: "center",
		alignSelf: "flex-start",
		gap: 5.5,
		height: 36,
		marginTop: 9 - RING,
		marginLeft: RING,
		paddingLeft: 9,
		paddingRight: 12,
		borderRadius: 18,
		backgroundColor: "rgba(224, 68, 94, 0.085)",
	},
});
