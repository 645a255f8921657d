/*
 * Issues random secrets that stand for a stored meaning until they expire. The caller gets the
 * secret, the table gets its hash, and `read` hashes what comes in to find the row again. A read
 * leaves the ticket in place; what may be used once has to be passed to `spend`.
 */
import { createHash, randomBytes } from "node:crypto";
import type { Login } from "./providers/persons";
import type { Sql } from "./sql";

export const MINUTE = 60_000;

/**
 * 32 random bytes become 43 characters that need no escaping in a URL.
 */
export const newSecret = () => randomBytes(32).toString("base64url");

/** Secrets are only ever compared, so the database holds nothing but this. */
export const sha256Hex = (text: string) =>
	createHash("sha256").update(text).digest("hex");

interface OfInstall {
	installId: string;
	accountTag: string;
}

interface LoginChange {
	sessionId: string;
	from: Login;
}

/** What each kind of ticket stands for. */
interface Meanings {
	access: { sessionId: string };
	/** `accountTag` is what the account will be called, if one is made. */
	pendingIdentity: { login: Login; accountTag: string };
	loginChange: LoginChange;
	loginConfirmation: LoginChange & { to: Login };
	webSignIn: {
		login: Login;
		installId: string;
		codeChallenge: string;
		mustExist: boolean;
	};
	restoreGrant: OfInstall;
	restoreRegistration: OfInstall;
	/**
	 * Carries no data: that the ticket exists is all it says.
	 */
	restoreSignIn: true;
}

type Kind = keyof Meanings;

/** Short-lived secrets: tokens, codes, grants and challenges. */
export function openTickets(sql: Sql) {
	sql.table(
		"tickets",
		"hash TEXT PRIMARY KEY, kind TEXT NOT NULL, meaning TEXT NOT NULL, expiresAt INTEGER NOT NULL",
	);

	// The kind is part of the lookup, so a secret issued as one kind finds nothing as another. At
	// `expiresAt` itself the ticket has already ended.
	function read<K extends Kind>(kind: K, secret: string) {
		const row = sql.one<{ meaning: string }>(
			"SELECT meaning FROM tickets WHERE hash = ? AND kind = ? AND expiresAt > ?",
			sha256Hex(secret),
			kind,
			Date.now(),
		);
		return row && (JSON.parse(row.meaning) as Meanings[K]);
	}

	return {
		issue<K extends Kind>(
			kind: K,
			meaning: Meanings[K],
			lifetimeMs = 10 * MINUTE,
		) {
			const secret = newSecret();
			// Expired rows go whenever a ticket is issued, as `read` merely ignores them.
			sql.run("DELETE FROM tickets WHERE expiresAt <= ?", Date.now());
			sql.run(
				"INSERT INTO tickets VALUES (?, ?, ?, ?)",
				sha256Hex(secret),
				kind,
				JSON.stringify(meaning),
				Date.now() + lifetimeMs,
			);
			return secret;
		},
		read,
		// Deletes whatever the kind and doesn't say if there was a row.
		spend(secret: string) {
			sql.run("DELETE FROM tickets WHERE hash = ?", sha256Hex(secret));
		},
	};
}

export type Tickets = ReturnType<typeof openTickets>;
