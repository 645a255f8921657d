import type { Sql } from "../sql";

export interface StoredMessage {
	id: string;
	/** 1 is the player, 2 the pet. */
	role: 1 | 2;
	text: string;
}

/** What each account's pets and their player have said to each other. */
export function openConversations(sql: Sql) {
	sql.table(
		"chat_messages",
		`accountTag TEXT, petId TEXT, id TEXT, role INTEGER NOT NULL, text TEXT NOT NULL,
		PRIMARY KEY (accountTag, petId, id)`,
	);

	return {
		/** A message that is there already stays as it is. */
		add(accountTag: string, petId: string, { id, role, text }: StoredMessage) {
			sql.run(
				"INSERT OR IGNORE INTO chat_messages VALUES (?, ?, ?, ?, ?)",
				accountTag,
				petId,
				id,
				role,
				text,
			);
		},
		/** Newest first. */
		read: (accountTag: string, petId: string, offset: number, count: number) =>
			sql.all<StoredMessage>(
				"SELECT id, role, text FROM chat_messages WHERE accountTag = ? AND petId = ? ORDER BY rowid DESC LIMIT ? OFFSET ?",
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
