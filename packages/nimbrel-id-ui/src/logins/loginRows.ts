import type { IdentityLogin, IdentityProvider } from "../client";
import {
	defaultIdentityTranslate,
	type IdentityTranslate,
} from "../translator";
import { providerOrder } from "./providers";

const APPLE_RELAY_DOMAIN = "privaterelay.appleid.com";

export interface LoginRowData {
	provider: IdentityProvider;
	added: boolean;
	email?: string | null;
}

/** An address of Apple's private relay means nothing to its owner. */
export function formatIdentityEmail(
	email: string | null,
	t: IdentityTranslate = defaultIdentityTranslate,
	relayDomain = APPLE_RELAY_DOMAIN,
): string | null {
	return email?.endsWith(`@${relayDomain}`) ? t("login.hiddenEmail") : email;
}

/** One row a provider: the linked ones first, each group in the given order. */
export function loginRows(
	logins: IdentityLogin[],
	providers: readonly IdentityProvider[],
	t: IdentityTranslate = defaultIdentityTranslate,
	relayDomain?: string,
): LoginRowData[] {
	const rows = providers.map((provider) => {
		const login = logins.find((it) => it.provider === provider);
		return login
			? {
					provider,
					added: true,
					email: formatIdentityEmail(login.email, t, relayDomain),
				}
			: { provider, added: false };
	});
	return [
		...rows.filter((row) => row.added),
		...rows.filter((row) => !row.added),
	];
}

/** The first login of each provider that the player can sign in with here, in the account's order. */
export function linkedLogins(logins: IdentityLogin[]) {
	return logins.flatMap((login, index) => {
		const provider = providerOrder.find((it) => it === login.provider);
		const isFirst =
			logins.findIndex((it) => it.provider === provider) === index;
		return provider && isFirst ? [{ provider, email: login.email }] : [];
	});
}
