import type { IdentityCredential } from "nimbrel-id-ui";
import type { LoginFailure } from "#/game/account/loginErrors";
import { describePlovanError } from "#/i18n";
import { signInWithProvider } from "#/services/account/signInWithProvider";

/** Asks Google or Apple who the player is. Null when they cancel, or after `onError`. */
export function askProvider(
	provider: IdentityCredential["provider"],
	onError: (error: LoginFailure) => void,
): Promise<IdentityCredential | null> {
	return signInWithProvider(provider).catch((failure) => {
		onError({ provider, title: describePlovanError(failure) });
		return null;
	});
}
