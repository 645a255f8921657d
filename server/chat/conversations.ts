import type { Sql } from "../sql";

export interface StoredMessage {
	id: string;
	/** 1 is the player, 2 the pet. */
	role: 1 | 2;
	text: string;
	/** When the server heard it, in epoch milliseconds. */
	at?: number;
}

/** What each account's pets and their player have said to each other. */
export function openConversations(sql: Sql) {
	sql.table(
		"chat_messages",
		`accountTag TEXT, petId TEXT, id TEXT, role INTEGER NOT NULL, text TEXT NOT NULL,
		PRIMARY KEY (accountTag, petId, id)`,
	);
	const columns = sql.all<{ name: string }>("PRAGMA table_info(chat_messages)");
	if (!columns.some(({ name }) => name === "at")) {
		sql.run(
			"ALTER TABLE chat_messages ADD COLUMN at INTEGER NOT NULL DEFAULT 0",
		);
	}

	return {
		/** A message that is there already stays as it is. */
		add(accountTag: string, petId: string, { id, role, text }: StoredMessage) {
			sql.run(
				"INSERT OR IGNORE INTO chat_messages VALUES (?, ?, ?, ?, ?, ?)",
				accountTag,
				petId,
				id,
				role,
				text,
				Date.now(),
			);
		},
		/** Newest first. */
		read: (accountTag: string, petId: string, offset: number, count: number) =>
			sql.all<Required<StoredMessage>>(
				"SELECT id, role, text, at FROM chat_messages WHERE accountTag = ? AND petId = ? ORDER BY rowid DESC LIMIT ? OFFSET ?",
				accountTag,
				petId,
				count,
				offset,
			),
		clear(accountTag: string, petId: string) {
			sql.run(
				"DELETE FROM chat_messages WHERE accountTag = ? AND petId = ?",
				accountTag,
				petId,
			);
		},
		erase(accountTag: string) {
			sql.run("DELETE FROM chat_messages WHERE accountTag = ?", accountTag);
		},
	};
}
