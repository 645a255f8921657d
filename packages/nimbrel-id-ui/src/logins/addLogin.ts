/*
 * Links one more provider to an account: the host supplies the credential, and the account service
 * stores it. Cancelling and thrown errors come back as results too, so a caller branches on
 * `kind`.
 */
import type {
	IdentityAccount,
	IdentityClient,
	IdentityProvider,
} from "../client";
import { errorCode } from "./errorCode";
import type { SignInWithProvider } from "./providers";

export type AddLoginResult =
	| { kind: "added"; account: IdentityAccount }
	| { kind: "cancelled" }
	| { kind: "conflict"; provider: IdentityProvider }
	| { kind: "failed"; error: unknown };

export async function addLogin(
	client: IdentityClient,
	provider: IdentityProvider,
	signInWithProvider: SignInWithProvider,
): Promise<AddLoginResult> {
	try {
		const credential = await signInWithProvider(provider);
		if (!credential) return { kind: "cancelled" };
		return { kind: "added", account: await client.addIdentity(credential) };
	} catch (error) {
		// Errors of the host's sign-in land here as well, not only those of `addIdentity`.
		return errorCode(error) === "identity_in_use"
			? { kind: "conflict", provider }
			: { kind: "failed", error };
	}
}
