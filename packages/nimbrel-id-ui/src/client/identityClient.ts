/*
 * Offers the account service's routes as typed calls on one session. Sign-in goes through
 * `exchange`, which sends no access token; most account calls go through `session.authed`, which
 * adds one and renews it when due. Answers are parsed before the session is replaced, so one that
 * a parser rejects leaves the old session in place. Flows with several awaits note the session's
 * generation first and compare it afterwards.
 */
import {
	fieldsOf,
	parseAccount,
	parseAvailability,
	parsePictures,
	parseSelection,
	parseTokens,
	requireText,
} from "./answers";
import { IdentityError } from "./errors";
import { createSend, type Method } from "./send";
import { createSession } from "./session";
import type {
	DeletionProof,
	IdentityClientOptions,
	IdentityCredential,
	IdentityProvider,
	IdentitySession,
	PlovanSignInStart,
} from "./types";

/** The client of the account service. It keeps the session itself. */
export function createIdentityClient(options: IdentityClientOptions) {
	const {
		audience,
		plovanAudience = "plovan",
		now = () => Date.now(),
	} = options;
	const send = createSend(options);
	const session = createSession(send, options.store, now);

	const signOut = () => session.replaceSession(null);

	const exchange = async (fields: object) =>
		fieldsOf(await send("POST", "/v1/sessions/exchange", fields));

	const account = async (method: Method, path: string, body?: object) =>
		parseAccount(await session.authed(method, path, body));

	// `authed` compares generations while it gets a token, not once the answer is in. The check
	// after it discards an answer that arrives when the session has already been replaced.
	async function changeStep(step: string, body: object) {
		const began = session.generation();
		const path = `/v1/me/identity-change/${step}`;
		const answer = await session.authed("POST", path, body);
		session.requireCurrent(began);
		return answer;
	}

	return {
		async signIn(credential: IdentityCredential) {
			const answer = await exchange({ ...credential, audience });
			const tokens = parseTokens(answer);
			const { id, isNew } = fieldsOf(answer.account);
			// Read before `replaceSession`, so that an answer without a usable id does not start a
			// session.
			const accountId = requireText(id, "session");
			await session.replaceSession(tokens);
			return { accountId, isNew: isNew === true };
		},

		/** Signs a known login in; for a new one it makes no account yet. */
		async beginPlovanSignIn(
			credential: IdentityCredential,
		): Promise<PlovanSignInStart> {
			// Refused before any request, so no login reaches the exchange with `deferCreation`
			// under another audience.
			if (audience !== plovanAudience) {
				throw new IdentityError("unknown", null, "Plovan audience required");
			}
			const answer = await exchange({
				...credential,
				audience,
				deferCreation: true,
			});
			// Any other kind is taken as a full session and has to parse as tokens.
			if (answer.kind !== "pending") {
				await session.replaceSession(parseTokens(answer));
				return { kind: "session" };
			}
			const ticket = requireText(answer.pendingTicket, "pending identity");
			// A pending login has no session yet. Ending the previous one keeps later calls from
			// acting for the earlier account.
			await signOut();
			return { kind: "pending", pendingTicket: ticket };
		},

		/** Adopts a session that the game server hands over. */
		acceptSession: async (tokens: IdentitySession) =>
			session.replaceSession(parseTokens(tokens)),
		/** The session's tokens, for another client that accepts them. */
		sessionTokens: session.tokens,
		signOut,
		// Asks the store, not the service: a refresh token that has been revoked still counts
		// until a refresh fails.
		hasSession: async () => Boolean(await session.readRefreshToken()),
		accessToken: () => session.accessToken(session.generation()),

		me: () => account("GET", "/v1/me"),
		pictures: async () => parsePictures(await send("GET", "/v1/pictures")),
		setPicture: (pictureId: string) =>
			account("PUT", "/v1/me/picture", { pictureId }),

		// Without a seed the body is `{}`, as JSON leaves out undefined fields.
		generatePlayerId: (seed?: string) =>
			account("POST", "/v1/me/player-id/generate", { seed }),
		async playerIdAvailability(playerId: string) {
			// Encoding keeps the id one path segment: "a/b" becomes "a%2Fb".
			const path = `/v1/player-ids/${encodeURIComponent(playerId)}/available`;
			return parseAvailability(await session.authed("GET", path));
		},
		changePlayerId: (playerId: string) =>
			account("PUT", "/v1/me/player-id", { playerId }),

		addIdentity: (credential: IdentityCredential) =>
			account("POST", "/v1/me/identities", credential),
		async verifyIdentityChange(
			provider: IdentityProvider,
			credential: IdentityCredential,
		) {
			const refreshToken = await session.freshRefreshToken(
				session.generation(),
			);
			const { changeToken } = fieldsOf(
				await changeStep("verify", { provider, credential, refreshToken }),
			);
			return { changeToken: requireText(changeToken, "identity verification") };
		},
		selectIdentityReplacement: async (
			changeToken: string,
			credential: IdentityCredential,
		) =>
			parseSelection(await changeStep("select", { changeToken, credential })),
		async confirmIdentityChange(confirmationToken: string) {
			const began = session.generation();
			const changed = parseAccount(
				await changeStep("confirm", { confirmationToken }),
			);
			// The refresh token stays; only the access token from before the change goes, so the
			// next request renews it.
			await session.dropAccessToken(began);
			return changed;
		},

		async prepareDeletion(
			credential?: IdentityCredential,
		): Promise<DeletionProof> {
			const began = session.generation();
			// Any due renewal happens here, before the proof is built. The verify call then
			// normally finds a cached access token and does not replace the refresh token it is
			// sending.
			const refreshToken = await session.freshRefreshToken(began);
			if (!refreshToken) throw new IdentityError("signed_out");
			const proof = { refreshToken, ...(credential && { credential }) };
			await session.authed("POST", "/v1/me/deletion/verify", proof);
			session.requireCurrent(began);
			return proof;
		},
		async deleteAccount(body: object) {
			const began = session.generation();
			await session.authed("DELETE", "/v1/me", body);
			// A session adopted while the deletion ran is a newer one and must not be signed out
			// with the old.
			if (began === session.generation()) await signOut();
		},
	};
}

export type IdentityClient = ReturnType<typeof createIdentityClient>;
