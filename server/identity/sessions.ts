import { randomUUID } from "node:crypto";
import type { Sql } from "../sql";
import { MINUTE, newSecret, sha256Hex, type Tickets } from "../tickets";

export const ACCESS_LIFETIME_MS = 15 * MINUTE;

/** A replaced refresh token stays good this long, or a lost answer would sign the player out. */
const GRACE_MS = MINUTE;

export interface Session {
	sessionId: string;
	identityId: string;
}

export interface SessionTokens {
	accessToken: string;
	accessTokenExpiresAt: string;
	refreshToken: string;
}

export function openSessions(
	sql: Sql,
	tickets: Tickets,
	accessLifetimeMs: () => number,
) {
	sql.table(
		"refresh_tokens",
		"hash TEXT PRIMARY KEY, sessionId TEXT NOT NULL, identityId TEXT NOT NULL, expiresAt INTEGER",
	);

	function renew({ sessionId, identityId }: Session): SessionTokens {
		const now = Date.now();
		const refreshToken = newSecret();
		sql.run("DELETE FROM refresh_tokens WHERE expiresAt <= ?", now);
		sql.run(
			"UPDATE refresh_tokens SET expiresAt = ? WHERE sessionId = ? AND expiresAt IS NULL",
			now + GRACE_MS,
			sessionId,
		);
		sql.run(
			"INSERT INTO refresh_tokens VALUES (?, ?, ?, NULL)",
			sha256Hex(refreshToken),
			sessionId,
			identityId,
		);
		const lifetime = accessLifetimeMs();
		return {
			accessToken: tickets.issue("access", { sessionId }, lifetime),
			accessTokenExpiresAt: new Date(now + lifetime).toISOString(),
			refreshToken,
		};
	}

	return {
		renew,
		start: (identityId: string) =>
			renew({ sessionId: randomUUID(), identityId }),
		byRefreshToken: (token: string) =>
			sql.one<Session>(
				"SELECT sessionId, identityId FROM refresh_tokens WHERE hash = ? AND (expiresAt IS NULL OR expiresAt > ?)",
				sha256Hex(token),
				Date.now(),
			),
		/** An access token ends with its session. */
		byAccessToken(token: string) {
			const ticket = tickets.read("access", token);
			return (
				ticket &&
				sql.one<Session>(
					"SELECT sessionId, identityId FROM refresh_tokens WHERE sessionId = ?",
					ticket.sessionId,
				)
			);
		},
		end({ sessionId }: Session) {
			sql.run("DELETE FROM refresh_tokens WHERE sessionId = ?", sessionId);
		},
		endAll(identityId: string) {
			sql.run("DELETE FROM refresh_tokens WHERE identityId = ?", identityId);
		},
	};
}
