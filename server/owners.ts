import type { Login } from "./providers/persons";
import type { Sql } from "./sql";

/** A Nimbrel ID, or a login that the game server knows by itself. */
export type Owner = Pick<Login, "subject"> & {
	provider: Login["provider"] | "nimbrelId";
};

export const nimbrelId = (subject: string): Owner => ({
	provider: "nimbrelId",
	subject,
});

/** Who may sign in to which game account. */
export function openOwners(sql: Sql) {
	sql.table(
		"owners",
		"provider TEXT, subject TEXT, accountTag TEXT NOT NULL, PRIMARY KEY (provider, subject)",
	);

	const accountOf = ({ provider, subject }: Owner) =>
		sql.one<{ accountTag: string }>(
			"SELECT accountTag FROM owners WHERE provider = ? AND subject = ?",
			provider,
			subject,
		)?.accountTag;

	return {
		accountOf,
		accountOfIdentity: (identityId: string) => accountOf(nimbrelId(identityId)),
		identityOf: (accountTag: string) =>
			sql.one<Owner>(
				"SELECT subject FROM owners WHERE provider = 'nimbrelId' AND accountTag = ?",
				accountTag,
			)?.subject,
		add({ provider, subject }: Owner, accountTag: string) {
			sql.run(
				"INSERT OR IGNORE INTO owners VALUES (?, ?, ?)",
				provider,
				subject,
				accountTag,
			);
		},
		erase(accountTag: string) {
			sql.run("DELETE FROM owners WHERE accountTag = ?", accountTag);
		},
	};
}
