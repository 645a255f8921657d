/*
 * Stores which install and account each public key belongs to, for lookup by key.
 */
import type { Sql } from "./sql";

interface RestoreKey {
	publicKey: string;
	installId: string;
	accountTag: string;
}

/** The public halves of restore credentials, one for each install. */
export function openRestoreKeys(sql: Sql) {
	sql.table(
		"restore_keys",
		"publicKey TEXT PRIMARY KEY, installId TEXT NOT NULL UNIQUE, accountTag TEXT NOT NULL",
	);

	return {
		get: (publicKey: string) =>
			sql.one<RestoreKey>(
				"SELECT * FROM restore_keys WHERE publicKey = ?",
				publicKey,
			),
		// REPLACE removes the row that clashes on either publicKey or installId, so an install's
		// new key displaces its old one.
		put({ publicKey, installId, accountTag }: RestoreKey) {
			sql.run(
				"INSERT OR REPLACE INTO restore_keys VALUES (?, ?, ?)",
				publicKey,
				installId,
				accountTag,
			);
		},
	};
}
