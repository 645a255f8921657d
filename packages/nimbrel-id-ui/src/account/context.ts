import type { IdentityAccount, IdentityClient } from "../client";
import type { ToastInfo } from "../sheets/Toast";

export type NimbrelIdPage = "home" | "changePlayerId" | "help";

/** What the account screen hands to its pages and their sheets. */
export interface NimbrelIdScreenContext {
	client: IdentityClient;
	account: IdentityAccount;
	setAccount(account: IdentityAccount): void;
	showToast(toast: ToastInfo): void;
	/** Tells the player, or the host if the session is gone. */
	fail(error: unknown): void;
	navigate(page: NimbrelIdPage): void;
	contactSupport?(): void;
	identityChanged?(): void;
}
