/*
 * Draws the sign-in button of one provider in that brand's own colors. The provider picks the
 * colors, the logo and the name in the translated label; `intent` picks the wording. While
 * loading, a spinner replaces logo and text, and presses are ignored.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import type { IdentityProvider } from "../client";
import { providerNames } from "../logins/providers";
import { IdText } from "../marks/IdText";
import { AppleLogo, GoogleLogo } from "../marks/providerLogos";
import { BORDER_WIDTH, centered, radii } from "../tokens";
import { useIdentityTranslation } from "../translator";
import type { PressProps } from "./buttonLooks";

/**
 * Fixed values, not theme tokens, so a change of theme leaves them alone. Each provider needs an
 * entry, as the button looks its colors up here.
 */
const brands = {
	apple: { backgroundColor: "#000", borderColor: "#000", color: "#fff" },
	google: { backgroundColor: "#fff", borderColor: "#747775", color: "#1F1F1F" },
};

export function BrandButton({
	provider,
	intent = "signIn",
	onPress,
	disabled,
	loading,
}: PressProps & {
	provider: IdentityProvider;
	intent?: "signIn" | "continue";
}) {
	const { t } = useIdentityTranslation();
	// `color` is for the spinner, the text and the Apple logo; the rest styles the frame.
	const { color, ...frame } = brands[provider];
	// Also the `aria-label`, so the button keeps its name while the spinner hides the text.
	const label = t(
		intent === "continue" ? "login.continueWith" : "login.signInWith",
		{ provider: providerNames[provider] },
	);
	return (
		<Pressable
			role="button"
			aria-label={label}
			aria-busy={loading}
			disabled={disabled || loading}
			onPress={() => onPress()}
			style={({ pressed }) => [
				styles.button,
				frame,
				{ opacity: pressed ? 0.8 : 1 },
			]}
		>
			{loading ? (
				<ActivityIndicator color={color} />
			) : (
				<>
					{provider === "apple" ? (
						<View style={styles.raised}>
							<AppleLogo size={20.5} color={color} />
						</View>
					) : (
						<View>
							<GoogleLogo size={21} />
						</View>
					)}
					<IdText variant="title" style={[styles.label, { color }]}>
						{label}
					</IdText>
				</>
			)}
		</Pressable>
	);
}

/**
 * The height is a minimum and the label may shrink, so a long translation wraps and the button
 * grows.
 */
const styles = StyleSheet.create({
	button: {
		...centered,
		alignSelf: "stretch",
		flexDirection: "row",
		gap: 14,
		minHeight: 66,
		paddingHorizontal: 12,
		borderRadius: radii.button,
		borderWidth: BORDER_WIDTH,
	},
	raised: { top: -0.5 },
	label: { flexShrink: 1, textAlign: "center" },
});
