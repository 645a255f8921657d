import type { IdentityCredential, IdentityProvider } from "../client";

export const providerNames = {
	google: "Google",
	apple: "Apple",
	discord: "Discord",
	tiktok: "TikTok",
};

/** Whatever a player can sign in with. */
export type SignInProvider = keyof typeof providerNames;

export const providerOrder: readonly IdentityProvider[] = ["google", "apple"];

/** The host asks the provider for a fresh credential. Null means that the player cancelled. */
export type SignInWithProvider = (
	provider: IdentityProvider,
	options?: { purpose: "reauthenticate" | "replacement" },
) => Promise<IdentityCredential | null>;
