/*
 * Runs the replacement of one login as a chain of steps for a sheet to draw. A sign-in with a
 * connected login yields a change token, a sign-in with the new login turns it into a selection,
 * and confirming that selection changes the account. The step state carries the token or selection
 * that the next call needs. Actions go through run together with a handler, which turns a failure
 * into a toast, a step back or the screen's general failure.
 */
import { useState } from "react";
import type { IdentityProvider, IdentitySelection } from "../client";
import { errorCode } from "../logins/errorCode";
import { providerNames, type SignInWithProvider } from "../logins/providers";
import type { ToastInfo } from "../sheets/Toast";
import { useStepSheet } from "../sheets/useStepSheet";
import type { IdentityKey } from "../texts";
import type { NimbrelIdScreenContext } from "./context";

/**
 * "conflict" keeps the change token, so another login can be chosen without verifying again.
 */
export type IdentityChangeStep =
	| { name: "verify" }
	| { name: "choose" | "conflict"; changeToken: string }
	| { name: "confirm"; selection: IdentitySelection };

/**
 * Codes without an entry here go to context.fail.
 */
const replacementErrorKeys: Record<string, IdentityKey> = {
	verification_mismatch: "replacement.verificationMismatch",
	change_expired: "replacement.expired",
	identity_change_unavailable: "replacement.unavailable",
	apple_code_required: "replacement.appleCodeRequired",
	apple_code_invalid: "replacement.appleCodeInvalid",
	invalid_id_token: "replacement.invalidToken",
	same_identity: "replacement.sameAccount",
};

export interface IdentityChangeProps {
	/** Whose login is replaced. */
	provider: IdentityProvider;
	context: NimbrelIdScreenContext;
	signInWithProvider: SignInWithProvider;
	onDismiss(): void;
}

/**
 * Verify, select, confirm: each call hands a token to the next. The sheet hides
 * while a provider's own sign-in is on screen.
 */
export function useIdentityChange({
	provider,
	context,
	signInWithProvider,
	onDismiss,
}: IdentityChangeProps) {
	const { client } = context;
	const { sheet, busy, run, cancel, dismiss, isMounted } = useStepSheet<
		IdentityProvider | "confirm"
	>(onDismiss);
	const [step, setStep] = useState<IdentityChangeStep>({ name: "verify" });

	const tell = (kind: ToastInfo["kind"], key: IdentityKey) =>
		context.showToast({
			kind,
			message: { key, values: { provider: providerNames[provider] } },
		});

	// An expired change or a wrong verification can't go on with the present token, so these two
	// return to the first step. Other known codes leave the step as it is.
	function explain(error: unknown) {
		const code = errorCode(error);
		const key = code && replacementErrorKeys[code];
		if (!key) return context.fail(error);
		if (code === "change_expired" || code === "verification_mismatch")
			setStep({ name: "verify" });
		tell("error", key);
	}

	// Null means that the player cancelled or the sheet is gone, and callers simply stop.
	async function credentialOf(...request: Parameters<SignInWithProvider>) {
		await sheet.close();
		if (!isMounted()) return null;
		const credential = await signInWithProvider(...request);
		return isMounted() ? credential : null;
	}

	async function select(changeToken: string) {
		// Set before the sign-in, so a cancelled one leaves the player at this step with the token
		// kept.
		setStep({ name: "choose", changeToken });
		const credential = await credentialOf(provider, { purpose: "replacement" });
		if (!credential) return;
		try {
			const selection = await client.selectIdentityReplacement(
				changeToken,
				credential,
			);
			setStep({ name: "confirm", selection });
		} catch (error) {
			// Only a login that belongs to another account is settled here; the rest reaches the
			// handler given to run.
			if (errorCode(error) !== "identity_in_use") throw error;
			setStep({ name: "conflict", changeToken });
		}
	}

	async function verify(connected: IdentityProvider) {
		const credential = await credentialOf(connected, {
			purpose: "reauthenticate",
		});
		if (!credential) return;
		const { changeToken } = await client.verifyIdentityChange(
			provider,
			credential,
		);
		// One press thus leads through two sign-ins, first the connected login and then the new
		// one.
		await select(changeToken);
	}

	/** The account, if it has the new login: the service may have changed it and its answer be lost. */
	async function changedAfterAll({ oldEmail, newEmail }: IdentitySelection) {
		// Without a new address that differs from the old, the account can't show whether the
		// change was made.
		if (!newEmail || newEmail === oldEmail) return undefined;
		// A failure of this lookup is dropped, so that the player is told about the confirmation's
		// own error.
		const account = await client.me().catch(() => undefined);
		const login = account?.identities.find((it) => it.provider === provider);
		return login?.email === newEmail ? account : undefined;
	}

	async function confirm(selection: IdentitySelection) {
		const account = await client
			.confirmIdentityChange(selection.confirmationToken)
			.catch(async (error) => {
				const changed = await changedAfterAll(selection);
				if (changed) return changed;
				throw error;
			});
		// Also when the sheet is gone: the host's credentials must follow the new login.
		context.identityChanged?.();
		if (!isMounted()) return;
		context.setAccount(account);
		// Success is told only if the sheet was really dismissed.
		if (await dismiss()) tell("success", "replacement.changed");
	}

	// At this point the login was free when chosen and has been linked since, so the chain starts
	// over instead of showing the conflict step.
	function explainConfirmation(error: unknown) {
		if (errorCode(error) !== "identity_in_use") return explain(error);
		setStep({ name: "verify" });
		tell("error", "replacement.linkedMeanwhile");
	}

	return {
		sheet,
		step,
		busy,
		cancel,
		verify: (connected: IdentityProvider) =>
			run(connected, () => verify(connected), explain),
		choose: (changeToken: string) =>
			run(provider, () => select(changeToken), explain),
		confirm: (selection: IdentitySelection) =>
			run("confirm", () => confirm(selection), explainConfirmation),
		contactSupport:
			context.contactSupport &&
			(async () => {
				// Support opens only after the sheet has agreed to be cancelled.
				if (await cancel()) context.contactSupport?.();
			}),
	};
}
