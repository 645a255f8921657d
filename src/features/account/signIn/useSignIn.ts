import { couldNotLogin, type IdentityProvider, useSheet } from "nimbrel-id-ui";
import { useEffect, useRef, useState } from "react";
import { askProvider } from "#/components/account/askProvider";
import { getZoltStatus } from "#/game/account/finishSignIn";
import {
	type LoginFailure,
	type LoginProvider,
	somethingWentWrong,
	webSignInError,
} from "#/game/account/loginErrors";
import { signInWithNimbrelId } from "#/game/account/signIn";
import { beginSignIn } from "#/game/sync/signInMark";
import {
	describePlovanError,
	plovanIdentityTranslate,
	plovanText,
} from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import { installId } from "#/platform/installId";
import { useOneAtATime } from "#/ui/hooks/usePressOnce";
import { useNavigation } from "#/ui/navigation/navigation";
import { redeemReturn, visitSignInPage, type WebProvider } from "./webSignIn";

function alertStillLoading() {
	showAlert(
		plovanText("ui:still_loading_96a341ba91", "Still loading"),
		plovanText(
			"ui:please_try_again_in_a_7ba353b04a",
			"Please try again in a moment.",
		),
	);
}

/** Runs the sign-in that the player chooses, and closes the screen after it. */
export function useSignIn(loadBackup: boolean) {
	const navigation = useNavigation();
	const sheet = useSheet(true);
	const [signingIn, setSigningIn] = useState<IdentityProvider>();
	const [isRedeeming, setIsRedeeming] = useState(false);
	const [error, setError] = useState<LoginFailure>();
	/** Read ahead: a browser opens a window only right after the press. */
	const knownInstallId = useRef<string>(undefined);
	const releaseOnClose = useRef<() => void>(undefined);
	// A join that lifts a lock or ends onboarding takes the screen away.
	const isOpen = useRef(true);
	useEffect(() => {
		isOpen.current = true;
		installId().then((id) => {
			knownInstallId.current = id;
		}, reportError);
		return () => {
			isOpen.current = false;
			releaseOnClose.current?.();
		};
	}, []);

	function close() {
		if (isOpen.current) navigation.goBack();
	}

	function fail(failure: LoginFailure) {
		setSigningIn(undefined);
		setError(failure);
		sheet.show();
	}

	async function signInWithAccount(provider: IdentityProvider) {
		const credential = await askProvider(provider, setError);
		if (!credential || !isOpen.current) return;
		setSigningIn(provider);
		try {
			const appDeviceId = await installId();
			const outcome = await signInWithNimbrelId({
				credential,
				mode: loadBackup ? "check" : "login",
				appDeviceId,
				closeSheet: sheet.close,
			});
			if (outcome.kind === "done") close();
			else fail(outcome.error);
		} catch (failure) {
			reportError(failure);
			const message = describePlovanError(failure);
			fail(
				loadBackup
					? { provider, title: somethingWentWrong, message }
					: couldNotLogin(provider, failure, plovanIdentityTranslate),
			);
		}
	}

	async function signInOnWeb(provider: WebProvider) {
		const appDeviceId = knownInstallId.current;
		if (!appDeviceId) return alertStillLoading();
		const release = beginSignIn();
		releaseOnClose.current = release;
		try {
			const returned = await visitSignInPage(provider, appDeviceId, loadBackup);
			if (!returned || !isOpen.current) return;
			// The rest goes on behind the closed screen.
			releaseOnClose.current = undefined;
			setIsRedeeming(true);
			const { isLinked, error, restoreEnrollmentGrant } = await redeemReturn(
				returned,
				appDeviceId,
			);
			if (!isLinked && error) return fail(webSignInError(error, provider));
			close();
			// It tells the player of a failure itself.
			if (isLinked) {
				await getZoltStatus(true, restoreEnrollmentGrant).catch(reportError);
			}
		} catch (failure) {
			reportError(failure);
			fail({ provider, title: somethingWentWrong });
		} finally {
			release();
			setIsRedeeming(false);
		}
	}

	const choose = useOneAtATime((provider: LoginProvider) =>
		provider === "google" || provider === "apple"
			? signInWithAccount(provider)
			: signInOnWeb(provider),
	);

	return { sheet, signingIn, isRedeeming, error, choose, close };
}
