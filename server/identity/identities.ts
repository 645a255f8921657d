import { randomUUID } from "node:crypto";
import type { Login } from "../providers/persons";
import type { Sql } from "../sql";
import { pictureIds } from "./pictures";

/** A Nimbrel ID: the account that the maker's products share. */
export interface Identity {
	id: string;
	pictureId: string | null;
	playerId: string | null;
	playerIdChangesLeft: number;
}

export function openIdentities(sql: Sql) {
	sql.table(
		"identities",
		`id TEXT PRIMARY KEY,
		pictureId TEXT,
		playerId TEXT UNIQUE COLLATE NOCASE,
		playerIdChangesLeft INTEGER NOT NULL DEFAULT 1`,
	);
	sql.table(
		"logins",
		`provider TEXT, subject TEXT, email TEXT, identityId TEXT NOT NULL,
		PRIMARY KEY (provider, subject), UNIQUE (identityId, provider)`,
	);

	const get = (id: string) =>
		sql.one<Identity>("SELECT * FROM identities WHERE id = ?", id);

	/** Takes the place of the identity's login at that provider, if it has one. */
	function setLogin(id: string, { provider, subject, email }: Login) {
		sql.run(
			"INSERT OR REPLACE INTO logins VALUES (?, ?, ?, ?)",
			provider,
			subject,
			email,
			id,
		);
	}

	return {
		get,
		setLogin,
		create(login: Login) {
			const id = randomUUID();
			// Without one, a new player would be greeted by an empty disc.
			sql.run(
				"INSERT INTO identities (id, pictureId) VALUES (?, ?)",
				id,
				pictureIds[0] ?? null,
			);
			setLogin(id, login);
			return id;
		},
		update({ id, pictureId, playerId, playerIdChangesLeft }: Identity) {
			sql.run(
				"UPDATE identities SET pictureId = ?, playerId = ?, playerIdChangesLeft = ? WHERE id = ?",
				pictureId,
				playerId,
				playerIdChangesLeft,
				id,
			);
		},
		/** The id of the identity that a login belongs to. */
		holderOf: ({ provider, subject }: Login) =>
			sql.one<{ identityId: string }>(
				"SELECT identityId FROM logins WHERE provider = ? AND subject = ?",
				provider,
				subject,
			)?.identityId,
		holderOfPlayerId: (playerId: string) =>
			sql.one<Identity>("SELECT * FROM identities WHERE playerId = ?", playerId)
				?.id,
		logins: (id: string) =>
			sql.all<Login>(
				"SELECT provider, subject, email FROM logins WHERE identityId = ? ORDER BY rowid",
				id,
			),
		removeLogin(id: string, provider: string) {
			sql.run(
				"DELETE FROM logins WHERE identityId = ? AND provider = ?",
				id,
				provider,
			);
		},
		erase(id: string) {
			sql.run("DELETE FROM logins WHERE identityId = ?", id);
			sql.run("DELETE FROM identities WHERE id = ?", id);
		},
	};
}
