import { NimbrelIdSignInSheet, useNimbrelIdFonts } from "nimbrel-id-ui";
import { useEffect } from "react";
import { renderPlovanLoginError } from "#/i18n";
import { onBack } from "#/platform/back";
import { BusyShade } from "#/ui/layout/BusyShade";
import { useRouteParams } from "#/ui/navigation/navigation";
import { useSignIn } from "./useSignIn";

/** The one sign-in screen, for every provider: a sheet over the screen that opened it. */
export function AppleLoginScreen() {
	const hasFonts = useNimbrelIdFonts();
	const { sheet, signingIn, isRedeeming, error, choose, close } = useSignIn(
		useRouteParams("AppleLogin")?.loadBackup === true,
	);
	const isRunning = isRedeeming || signingIn !== undefined;
	useEffect(() => {
		if (isRunning) return onBack(() => true);
	}, [isRunning]);
	return (
		<>
			{(isRedeeming || (signingIn && !sheet.open)) && <BusyShade />}
			<NimbrelIdSignInSheet
				visible={hasFonts && sheet.open && !isRedeeming}
				onShownChange={sheet.onShownChange}
				onClose={() => isRunning || close()}
				onChoose={choose}
				signingIn={signingIn}
				error={renderPlovanLoginError(error)}
			/>
		</>
	);
}
