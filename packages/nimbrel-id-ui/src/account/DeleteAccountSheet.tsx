/*
 * Loads the account to learn which logins it can offer, then runs the deletion as one chain: close
 * the sheet, sign in again, trade the credential for a proof, wait for the host's answer. verify
 * wraps the chain in run, which also takes the failure handler. Loading and deleting share the
 * failed flag, so both show the same alert.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type {
	DeletionProof,
	IdentityAccount,
	IdentityClient,
	IdentityProvider,
} from "../client";
import { BrandButton } from "../controls/BrandButton";
import { Button } from "../controls/Button";
import { linkedLogins } from "../logins/loginRows";
import type { SignInWithProvider } from "../logins/providers";
import { BottomSheet } from "../sheets/BottomSheet";
import { SheetColumn, SheetText, SheetTitle } from "../sheets/sheetContent";
import { useStepSheet } from "../sheets/useStepSheet";
import { colors } from "../tokens";
import { useIdentityTranslation } from "../translator";

/** Has the player prove a login, and hands the proof to the host, which deletes. */
export function DeleteAccountSheet({
	client,
	signInWithProvider,
	onConfirm,
	onDismiss,
}: {
	client: IdentityClient;
	signInWithProvider: SignInWithProvider;
	onConfirm(proof: DeletionProof): Promise<"deleted" | "failed">;
	onDismiss(): void;
}) {
	const { t } = useIdentityTranslation();
	const { sheet, busy, run, cancel, dismiss, isMounted } =
		useStepSheet<true>(onDismiss);
	const [account, setAccount] = useState<IdentityAccount>();
	const [failed, setFailed] = useState(false);

	useEffect(() => {
		// Until this answers there are no login buttons, just the spinner. If it fails, the alert
		// takes the spinner's place and cancel remains.
		client.me().then(setAccount, () => setFailed(true));
	}, [client]);

	async function proveAndDelete(provider?: IdentityProvider) {
		setFailed(false);
		// The close is awaited so that the provider's sign-in starts after it. The sheet may be
		// unmounted during a wait, hence the isMounted checks between the steps.
		await sheet.close();
		if (!isMounted()) return;
		// Undefined and null differ here. An account without identities passes no provider, so the
		// credential is undefined and the chain goes on to prepareDeletion; null from the sign-in
		// ends the chain quietly.
		const credential =
			provider &&
			(await signInWithProvider(provider, { purpose: "reauthenticate" }));
		if (credential === null || !isMounted()) return;
		const proof = await client.prepareDeletion(credential);
		if (!isMounted()) return;
		// "deleted" dismisses the sheet for good, while "failed" raises the alert.
		if ((await onConfirm(proof)) === "failed") setFailed(true);
		else await dismiss();
	}

	// The step is marked with a plain true because it doesn't matter which login is being proved:
	// busy holds back the buttons together.
	const verify = (provider?: IdentityProvider) =>
		run(
			true,
			() => proveAndDelete(provider),
			() => setFailed(true),
		);

	return (
		<BottomSheet
			visible={sheet.open}
			onShownChange={sheet.onShownChange}
			onClose={cancel}
		>
			<SheetColumn>
				<SheetTitle>{t("deletion.title")}</SheetTitle>
				<SheetText>{t("deletion.verify")}</SheetText>
				{linkedLogins(account?.identities ?? []).map(({ provider, email }) => (
					<View key={provider} style={styles.login}>
						{email ? (
							<SheetText variant="caption" color="muted">
								{email}
							</SheetText>
						) : null}
						<BrandButton
							provider={provider}
							disabled={busy}
							onPress={() => verify(provider)}
						/>
					</View>
				))}
				{account?.identities.length === 0 && (
					<Button
						variant="destructive"
						label={t("deletion.title")}
						loading={busy}
						onPress={verify}
					/>
				)}
				{!account && !failed && (
					<ActivityIndicator color={colors.muted} style={styles.spinner} />
				)}
				{failed && (
					<SheetText role="alert" color="danger">
						{t("deletion.failed")}
					</SheetText>
				)}
				<Button
					variant="secondary"
					label={t("actions.cancel")}
					disabled={busy}
					onPress={cancel}
				/>
			</SheetColumn>
		</BottomSheet>
	);
}

const styles = StyleSheet.create({
	login: { gap: 6 },
	spinner: { height: 66 },
});
