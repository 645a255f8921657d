/*
 * Draws the steps of replacing a login, while useIdentityChange holds the current step, the sheet
 * and the running action. The player verifies a linked login, chooses the new account, and
 * confirms the pair of old and new. Each later step carries what its next call needs: a change
 * token for choosing, a selection for confirming. A conflict leads to choosing again with the
 * token from its own step.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import type { IdentityProvider } from "../client";
import { Button } from "../controls/Button";
import {
	buttonLooks,
	DISABLED_OPACITY,
	type PressProps,
} from "../controls/buttonLooks";
import { TextButton } from "../controls/TextButton";
import { linkedLogins } from "../logins/loginRows";
import { providerNames } from "../logins/providers";
import { Icon } from "../marks/Icon";
import { IdText } from "../marks/IdText";
import { AppleLogo, GoogleLogo } from "../marks/providerLogos";
import { BottomSheet } from "../sheets/BottomSheet";
import { SheetColumn, SheetText, SheetTitle } from "../sheets/sheetContent";
import type { IdentityKey } from "../texts";
import {
	BORDER_WIDTH,
	centered,
	colors,
	ROW_MIN_HEIGHT,
	radii,
	space,
} from "../tokens";
import { useIdentityTranslation } from "../translator";
import {
	type IdentityChangeProps,
	useIdentityChange,
} from "./useIdentityChange";

/** Replaces a linked login with another account of the same provider. */
export function IdentityChangeSheet(props: IdentityChangeProps) {
	const {
		provider,
		context: { account },
	} = props;
	const { t } = useIdentityTranslation();
	// What is left in change are the actions and contactSupport; the sheet's buttons call these
	// and keep no state here.
	const { sheet, step, busy, ...change } = useIdentityChange(props);
	// Passes the provider's name to every text of the sheet, so the individual calls needn't.
	const say = (key: IdentityKey) =>
		t(key, { provider: providerNames[provider] });
	// One running action makes the whole sheet inert. In the verify step busy is also compared
	// with each login's provider, so the pressed button spins while the others are merely
	// disabled.
	const inert = busy !== undefined;
	const logins = linkedLogins(account.identities);
	// With exactly one login the text can speak of the current account and show its email, if it
	// has one. With two, this is undefined: the text speaks of connected logins and the email box
	// is left out.
	const onlyLogin = logins.length === 1 ? logins[0] : undefined;

	// "choose" and "conflict" share a block because both go on by choose with the step's change
	// token; a conflict swaps the title and adds help and, where offered, support. "confirm" has
	// no cancel button: its second button goes back to choosing, and leaving is up to the sheet's
	// own onClose.
	return (
		<BottomSheet
			visible={sheet.open}
			onShownChange={sheet.onShownChange}
			onClose={change.cancel}
		>
			<SheetColumn>
				{step.name === "verify" && (
					<>
						<SheetTitle>{say("replacement.verifyTitle")}</SheetTitle>
						<SheetText>
							{say(
								onlyLogin
									? "replacement.verifyCurrent"
									: "replacement.verifyConnected",
							)}
						</SheetText>
						{onlyLogin?.email ? (
							<View style={styles.box}>
								<SheetText variant="label" color="ink">
									{onlyLogin.email}
								</SheetText>
							</View>
						) : null}
						{logins.map((login) => (
							<VerifyButton
								key={login.provider}
								provider={login.provider}
								disabled={inert}
								loading={busy === login.provider}
								onPress={() => change.verify(login.provider)}
							/>
						))}
					</>
				)}
				{(step.name === "choose" || step.name === "conflict") && (
					<>
						<SheetTitle>
							{say(
								step.name === "choose"
									? "replacement.chooseNew"
									: "login.accountUsed",
							)}
						</SheetTitle>
						{step.name === "conflict" && (
							<SheetText>{say("replacement.conflictHelp")}</SheetText>
						)}
						<Button
							label={say("replacement.chooseAccount")}
							loading={inert}
							onPress={() => change.choose(step.changeToken)}
						/>
						{step.name === "conflict" && change.contactSupport && (
							<TextButton
								label={say("actions.contactSupport")}
								disabled={inert}
								onPress={change.contactSupport}
							/>
						)}
					</>
				)}
				{step.name === "confirm" ? (
					<>
						<SheetTitle>{say("replacement.confirmTitle")}</SheetTitle>
						<View style={styles.box}>
							<SheetText variant="caption" color="muted">
								{say("replacement.from")}
							</SheetText>
							<SheetText variant="label">
								{step.selection.oldEmail ?? say("replacement.currentAccount")}
							</SheetText>
							<View style={styles.arrow}>
								<Icon name="arrow-downward" color="star" />
							</View>
							<SheetText variant="caption" color="muted">
								{say("replacement.to")}
							</SheetText>
							<SheetText variant="label" color="ink">
								{step.selection.newEmail ?? say("replacement.newAccount")}
							</SheetText>
						</View>
						{account.products.length > 1 && (
							<SheetText variant="caption">
								{say("replacement.acrossGames")}
							</SheetText>
						)}
						<Button
							label={say("replacement.confirm")}
							loading={inert}
							onPress={() => change.confirm(step.selection)}
						/>
						{/* The service takes a confirmation token in a change token's place. */}
						<TextButton
							label={say("replacement.chooseAnother")}
							disabled={inert}
							onPress={() => change.choose(step.selection.confirmationToken)}
						/>
					</>
				) : (
					<TextButton
						label={say("actions.cancel")}
						disabled={inert}
						onPress={change.cancel}
					/>
				)}
			</SheetColumn>
		</BottomSheet>
	);
}

/**
 * A button for proving one login. While loading, a spinner replaces the logo and the text, but the
 * label stays on the Pressable, so a screen reader can still name the button.
 */
function VerifyButton({
	provider,
	onPress,
	disabled,
	loading,
}: PressProps & { provider: IdentityProvider }) {
	const { t } = useIdentityTranslation();
	const label = t("replacement.verifyWith", {
		provider: providerNames[provider],
	});
	// Google gets the primary look and its own logo; any other provider gets the secondary look
	// and Apple's. A new provider would need a case both here and at Logo.
	const { frame, content } =
		buttonLooks[provider === "google" ? "primary" : "secondary"];
	const Logo = provider === "google" ? GoogleLogo : AppleLogo;
	return (
		<Pressable
			role="button"
			aria-label={label}
			aria-busy={loading}
			disabled={disabled}
			onPress={() => onPress()}
			style={({ pressed }) => [
				styles.verify,
				frame,
				{ opacity: disabled ? DISABLED_OPACITY : pressed ? 0.8 : 1 },
			]}
		>
			{loading ? (
				<ActivityIndicator color={colors[content]} />
			) : (
				<>
					<View>
						<Logo size={21} />
					</View>
					<IdText variant="title" color={content} style={styles.verifyLabel}>
						{label}
					</IdText>
				</>
			)}
		</Pressable>
	);
}

/**
 * Heights in verify are minimums: a long label can wrap and make the button taller, and a button
 * that shows just the spinner doesn't shrink below a row's height.
 */
const styles = StyleSheet.create({
	box: {
		alignItems: "center",
		padding: space(4),
		borderRadius: radii.button,
		borderWidth: BORDER_WIDTH,
		borderColor: colors.line,
		backgroundColor: colors.page,
	},
	arrow: { marginVertical: 6 },
	verify: {
		...centered,
		flexDirection: "row",
		gap: 12,
		minHeight: ROW_MIN_HEIGHT,
		paddingHorizontal: 12,
		borderRadius: radii.button,
	},
	verifyLabel: { flexShrink: 1, textAlign: "center" },
});
