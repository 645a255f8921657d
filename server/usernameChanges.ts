import type { Sql } from "./sql";

export interface UsernameChange {
	kind: "purchase" | "rename";
	username: string | null;
}

/** The username requests that succeeded, so that each takes effect once. */
export function openUsernameChanges(sql: Sql) {
	sql.table(
		"username_changes",
		"accountTag TEXT, requestId TEXT, kind TEXT NOT NULL, username TEXT, PRIMARY KEY (accountTag, requestId)",
	);

	return {
		get: (accountTag: string, requestId: string) =>
			sql.one<UsernameChange>(
				"SELECT kind, username FROM username_changes WHERE accountTag = ? AND requestId = ?",
				accountTag,
				requestId,
			),
		add(accountTag: string, requestId: string, change: UsernameChange) {
			sql.run(
				"INSERT INTO username_changes VALUES (?, ?, ?, ?)",
				accountTag,
				requestId,
				change.kind,
				change.username,
			);
		},
		/** A change was bought, and no rename has followed it. */
		isPaidFor: (accountTag: string) =>
			sql.one<UsernameChange>(
				"SELECT kind FROM username_changes WHERE accountTag = ? ORDER BY rowid DESC LIMIT 1",
				accountTag,
			)?.kind === "purchase",
		erase(accountTag: string) {
			sql.run("DELETE FROM username_changes WHERE accountTag = ?", accountTag);
		},
	};
}
