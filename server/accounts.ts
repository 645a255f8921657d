import { randomUUID } from "node:crypto";
import type { Sql } from "./sql";

/** A player's account at the game server. */
export interface Account {
	/** `tag` and `userId` are opaque and never change. */
	tag: string;
	userId: string;
	username: string | null;
	hasVerifiedNumber: boolean;
	/** Pets in the web game. */
	numPets: number;
	/** The row outlives the account, so that its other installs can be told. */
	isDeleted: boolean;
}

type Details = Pick<Account, "username" | "hasVerifiedNumber" | "numPets">;

export function openAccounts(sql: Sql) {
	sql.table(
		"accounts",
		`tag TEXT PRIMARY KEY,
		userId TEXT NOT NULL UNIQUE,
		username TEXT UNIQUE COLLATE NOCASE,
		hasVerifiedNumber INTEGER NOT NULL DEFAULT 0,
		numPets INTEGER NOT NULL DEFAULT 0,
		isDeleted INTEGER NOT NULL DEFAULT 0`,
	);

	const select = (condition: string, ...values: string[]) =>
		sql
			.all<Account>(`SELECT * FROM accounts WHERE ${condition}`, ...values)
			.map((row) => ({
				...row,
				hasVerifiedNumber: Boolean(row.hasVerifiedNumber),
				isDeleted: Boolean(row.isDeleted),
			}));
	const get = (tag: string): Account | undefined => select("tag = ?", tag)[0];

	function update(tag: string, changes: Partial<Details>): Account {
		const account = { ...(get(tag) as Account), ...changes };
		sql.run(
			"UPDATE accounts SET username = ?, hasVerifiedNumber = ?, numPets = ? WHERE tag = ?",
			account.username,
			Number(account.hasVerifiedNumber),
			account.numPets,
			tag,
		);
		return account;
	}

	return {
		get,
		update,
		all: () => select("TRUE"),
		/** Whatever the case of its letters. */
		named: (username: string): Account | undefined =>
			select("username = ?", username)[0],
		create(
			details: Partial<Details> = {},
			tag: string = randomUUID(),
		): Account {
			sql.run(
				"INSERT INTO accounts (tag, userId) VALUES (?, ?)",
				tag,
				randomUUID(),
			);
			return update(tag, details);
		},
		/** Frees its name. `store.deleteAccount` also erases its worlds. */
		markDeleted(tag: string) {
			update(tag, { username: null, hasVerifiedNumber: false, numPets: 0 });
			sql.run("UPDATE accounts SET isDeleted = 1 WHERE tag = ?", tag);
		},
	};
}
