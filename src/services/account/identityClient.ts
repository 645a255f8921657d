import { createIdentityClient, secureTokenStore } from "nimbrel-id-ui/client";
import { nimbrelIdAudience, nimbrelIdUrl } from "#/platform/buildSettings";
import { secureStore } from "#/platform/secureStore";

/** The app's one client of the account service. */
export const identityClient = createIdentityClient({
	baseUrl: nimbrelIdUrl,
	audience: nimbrelIdAudience,
	plovanAudience: nimbrelIdAudience,
	store: secureTokenStore(secureStore),
});

export const endNimbrelIdSession = (): Promise<void> =>
	identityClient.signOut();
