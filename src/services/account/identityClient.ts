import {
	createIdentityClient,
	type IdentityClient,
	type RefreshTokenStore,
	secureTokenStore,
} from "nimbrel-id-ui/client";
import { nimbrelIdAudience, nimbrelIdUrl } from "#/platform/buildSettings";
import { secureStore } from "#/platform/secureStore";
import { fetchInTime } from "../fetchInTime";

const createClient = (store: RefreshTokenStore) =>
	createIdentityClient({
		baseUrl: nimbrelIdUrl,
		audience: nimbrelIdAudience,
		plovanAudience: nimbrelIdAudience,
		store,
		fetch: fetchInTime,
	});

/** The app's one client of the account service. Its session is always that of the linked account. */
export const identityClient = createClient(secureTokenStore(secureStore));

export const endNimbrelIdSession = (): Promise<void> =>
	identityClient.signOut();

/**
 * Signs in for as long as the steps run. Their session lies in memory, and takes
 * the place of the phone's own only if they `keep` it: one that is declined, fails
 * or breaks off leaves no trace.
 */
export async function withTrialSession<Result>(
	steps: (client: IdentityClient, keep: () => Promise<void>) => Promise<Result>,
): Promise<Result> {
	let refreshToken: string | null = null;
	const client = createClient({
		get: async () => refreshToken,
		async set(token) {
			refreshToken = token;
		},
	});
	async function keep() {
		const tokens = await client.sessionTokens();
		if (!tokens) return;
		await identityClient.acceptSession(tokens);
		refreshToken = null;
	}
	try {
		return await steps(client, keep);
	} finally {
		if (refreshToken) await client.signOut();
	}
}
