/*
 * Keeps the access token in memory and the refresh token in the store, and renews the one with the
 * other. `authed` asks `accessToken`, which gives the cached token or waits for `refresh`; that
 * runs `rotate`, which saves the new pair. Store calls share one queue and so run in the order
 * they were made.
 */
import { parseTokens } from "./answers";
import { IdentityError } from "./errors";
import type { Method, Send } from "./send";
import type { IdentitySession, RefreshTokenStore } from "./types";

/**
 * A token that expires at 12:00:00 is used until just before 11:59:00, then renewed, so that it
 * does not run out on the way.
 */
const RENEWAL_MARGIN_MS = 60_000;

const ignore = () => {};

/**
 * The tokens of one client. Every replacement of the session starts a new
 * generation, and work that began in an older one ends in "session_changed".
 */
export function createSession(
	send: Send,
	store: RefreshTokenStore,
	now: () => number,
) {
	let generation = 0;
	let cached: { value: string; expiresAt: number } | undefined;
	let running: { generation: number; result: Promise<string> } | undefined;
	let storeQueue: Promise<unknown> = Promise.resolve();

	// The queue goes on from the caught promise: a failed store call rejects for its own caller
	// but does not block the next.
	function inOrder<Result>(work: () => Promise<Result>) {
		const result = storeQueue.then(work);
		storeQueue = result.catch(ignore);
		return result;
	}
	const readRefreshToken = () => inOrder(() => store.get());
	const writeRefreshToken = (token: string | null) =>
		inOrder(() => store.set(token));

	function requireCurrent(began: number) {
		if (began !== generation) throw new IdentityError("session_changed");
	}

	function cache(tokens: IdentitySession) {
		const expiresAt = Date.parse(tokens.accessTokenExpiresAt);
		cached = { value: tokens.accessToken, expiresAt };
	}

	function logOut(refreshToken: string | null) {
		if (!refreshToken) return;
		send("POST", "/v1/sessions/logout", { refreshToken }).catch(ignore);
	}

	function replaceSession(tokens: IdentitySession | null) {
		generation++;
		cached = undefined;
		if (tokens) cache(tokens);
		// Queued ahead of the write below, so it still sees the old token. Logging that out is not
		// awaited and may fail without harm to the replacement.
		readRefreshToken().then((old) => {
			// The same session handed over twice must not end itself.
			if (old !== tokens?.refreshToken) logOut(old);
		}, ignore);
		return writeRefreshToken(tokens?.refreshToken ?? null);
	}

	async function rotate(began: number) {
		const refreshToken = await readRefreshToken();
		requireCurrent(began);
		if (!refreshToken) throw new IdentityError("signed_out");

		let tokens: IdentitySession;
		try {
			tokens = parseTokens(
				await send("POST", "/v1/sessions/refresh", { refreshToken }),
			);
		} catch (error) {
			// Comes first, so that the rejection of an old token cannot clear the store of a newer
			// session.
			requireCurrent(began);
			if (error instanceof IdentityError && error.code === "signed_out") {
				cached = undefined;
				await writeRefreshToken(null);
			}
			throw error;
		}
		// These tokens arrived for a session that is gone. Nobody will store them, so they are
		// logged out before the check throws.
		if (began !== generation) logOut(tokens.refreshToken);
		requireCurrent(began);
		cache(tokens);
		// Queued with no await since the check, so a later `replaceSession` reads this token as
		// the old one and logs it out.
		await writeRefreshToken(tokens.refreshToken);
		return tokens.accessToken;
	}

	function refresh() {
		// Callers in one generation share a refresh, so the same refresh token is not sent twice
		// at once.
		if (running?.generation === generation) return running.result;
		const result: Promise<string> = rotate(generation).finally(() => {
			// A newer generation may have put its own refresh here, which must stay.
			if (running?.result === result) running = undefined;
		});
		running = { generation, result };
		return result;
	}

	async function accessToken(began: number) {
		requireCurrent(began);
		if (cached && now() < cached.expiresAt - RENEWAL_MARGIN_MS) {
			return cached.value;
		}
		const token = await refresh();
		requireCurrent(began);
		return token;
	}

	async function authed(method: Method, path: string, body?: object) {
		const began = generation;
		const token = await accessToken(began);
		try {
			return await send(method, path, body, token);
		} catch (error) {
			const tokenWasRejected =
				error instanceof IdentityError &&
				error.status === 401 &&
				error.code === "unknown";
			if (!tokenWasRejected) throw error;
			// Another request may have renewed it already. If A and B both fail with token 1 and A
			// has cached token 2, B keeps that and retries with it. A second failure goes to the
			// caller.
			if (cached?.value === token) cached = undefined;
			return send(method, path, body, await accessToken(began));
		}
	}

	return {
		generation: () => generation,
		requireCurrent,
		replaceSession,
		readRefreshToken,
		accessToken,
		authed,

		/** The refresh token as proof: read after any due refresh has replaced it. */
		async freshRefreshToken(began: number) {
			await accessToken(began);
			const refreshToken = await readRefreshToken();
			requireCurrent(began);
			return refreshToken;
		},

		/** For a client that goes on with this session. */
		async tokens(): Promise<IdentitySession | null> {
			const refreshToken = await readRefreshToken();
			if (!refreshToken) return null;
			// With nothing cached the expiry becomes the epoch, 1970, which a check against the
			// clock sees as past.
			const { value = "", expiresAt = 0 } = cached ?? {};
			const accessTokenExpiresAt = new Date(expiresAt).toISOString();
			return { accessToken: value, accessTokenExpiresAt, refreshToken };
		},

		/** Makes the next request fetch a new access token. */
		async dropAccessToken(began: number) {
			// A refresh still running would otherwise cache its token after the drop.
			await running?.result.catch(ignore);
			requireCurrent(began);
			cached = undefined;
		},
	};
}
