import { z } from "zod";
import { credentialShape } from "../providers/idTokens";
import type { Store } from "../store";
import { Refusal } from "./refusal";
import type { Session } from "./sessions";

export const proofShape = z.object({
	refreshToken: z.string().min(1).max(200),
	credential: credentialShape.optional(),
});

/**
 * An access token alone can't end or hand over an account. The caller also holds
 * its session's refresh token, and has just signed in with one of its logins.
 */
export async function checkProof(
	store: Store,
	session: Session,
	{ refreshToken, credential }: z.infer<typeof proofShape>,
) {
	const held = store.sessions.byRefreshToken(refreshToken);
	if (held?.sessionId !== session.sessionId || !credential) {
		throw new Refusal("reauthentication_required");
	}
	const login = await store.idTokens.verify(credential);
	if (store.identities.holderOf(login) !== session.identityId) {
		throw new Refusal("verification_mismatch");
	}
}
