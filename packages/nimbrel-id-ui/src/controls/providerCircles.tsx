/*
 * Draws round provider marks in two forms: a labelled image with a cancel badge for a login
 * already in use, and a button that signs in. Both take the logo, its scale and its fill from
 * `circles`.
 */
import type { ComponentType } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { providerNames, type SignInProvider } from "../logins/providers";
import { Icon } from "../marks/Icon";
import {
	AppleLogo,
	DiscordLogo,
	GoogleLogo,
	type LogoProps,
	TikTokLogo,
} from "../marks/providerLogos";
import { BORDER_WIDTH, circle, colors } from "../tokens";
import { useIdentityTranslation } from "../translator";

/**
 * The type demands an entry for each sign-in provider. `markShare` is the logo's part of the
 * diameter: 0.425 at size 60 gives 25.5.
 */
const circles: Record<
	SignInProvider,
	{ Mark: ComponentType<LogoProps>; markShare: number; fill?: string }
> = {
	apple: { Mark: AppleLogo, markShare: 0.33 },
	google: { Mark: GoogleLogo, markShare: 0.34 },
	discord: { Mark: DiscordLogo, markShare: 0.425, fill: "#5865F2" },
	tiktok: { Mark: TikTokLogo, markShare: 0.5, fill: "#000" },
};

/** A provider's mark with a red cross on it. */
export function LoginCircle({
	provider,
	size,
}: {
	provider: SignInProvider;
	size: number;
}) {
	const { t } = useIdentityTranslation();
	const { Mark, markShare, fill } = circles[provider];
	// `accessible` joins logo and badge into one element, so a screen reader reads the single
	// label. Without a `fill` the circle gets the surface color and a thin line.
	return (
		<View
			accessible
			role="img"
			aria-label={t("login.alreadyUsed", { provider: providerNames[provider] })}
		>
			<View
				style={[
					circle(size),
					{
						borderWidth: BORDER_WIDTH,
						borderColor: fill ?? colors.line,
						backgroundColor: fill ?? colors.surface,
					},
				]}
			>
				<Mark size={size * markShare} />
			</View>
			<View style={styles.badge}>
				<Icon name="cancel" size={30} color="danger" />
			</View>
		</View>
	);
}

export function LegacyLoginButton({
	provider,
	onPress,
	disabled,
	size = 60,
}: {
	provider: SignInProvider;
	onPress(): void;
	disabled?: boolean;
	size?: number;
}) {
	const { t } = useIdentityTranslation();
	// Here a provider without a `fill` shows its bare logo, with no border.
	const { Mark, markShare, fill = "transparent" } = circles[provider];
	// `disabled` stops presses but does not dim the button.
	return (
		<Pressable
			role="button"
			aria-label={t("login.signInWith", { provider: providerNames[provider] })}
			disabled={disabled}
			onPress={() => onPress()}
			style={({ pressed }) => [
				circle(size),
				{ backgroundColor: fill, opacity: pressed ? 0.7 : 1 },
			]}
		>
			<Mark size={size * markShare} />
		</Pressable>
	);
}

/**
 * The badge is 30 wide at any circle size, to match its icon, and sticks out 3 past the corner.
 * Its background covers what lies behind the icon.
 */
const styles = StyleSheet.create({
	badge: {
		...circle(30),
		position: "absolute",
		right: -3,
		bottom: -3,
		backgroundColor: colors.surface,
	},
});
