import type { Sql } from "./sql";

/** A world as the app uploaded it. It goes back unchanged; only these fields are ever read. */
export interface Backup {
	main?: { starterId?: unknown; zg?: unknown; pendingUsernameChange?: unknown };
	pet?: { pets?: unknown };
}

interface Upload {
	revision: string;
	backup: Backup;
}

/** The newest save of an account. */
interface Head {
	revision: string;
	/** Of the app that uploaded it. */
	appVersion: string;
	isEmpty: boolean;
}

/** A phone that is still in onboarding has neither a starter nor a pet. Species 0 is a starter. */
export const isEmptyWorld = ({ main, pet }: Backup) =>
	typeof main?.starterId !== "number" &&
	!(Array.isArray(pet?.pets) && pet.pets.length > 0);

export function openSaves(sql: Sql) {
	sql.table(
		"heads",
		`accountTag TEXT PRIMARY KEY,
		revision TEXT NOT NULL,
		appVersion TEXT NOT NULL,
		isEmpty INTEGER NOT NULL,
		backup TEXT NOT NULL`,
	);
	sql.table(
		"revisions",
		"accountTag TEXT, revision TEXT, PRIMARY KEY (accountTag, revision)",
	);
	sql.table(
		"kept_copies",
		`accountTag TEXT,
		revision TEXT,
		install TEXT NOT NULL,
		backup TEXT NOT NULL,
		PRIMARY KEY (accountTag, revision)`,
	);

	function head(accountTag: string): Head | undefined {
		const row = sql.one<Head>(
			"SELECT revision, appVersion, isEmpty FROM heads WHERE accountTag = ?",
			accountTag,
		);
		return row && { ...row, isEmpty: Boolean(row.isEmpty) };
	}

	return {
		head,
		hasBackup: (accountTag: string) => head(accountTag)?.isEmpty === false,
		/** The world that the head holds. */
		backup(accountTag: string): Backup | undefined {
			const row = sql.one<{ backup: string }>(
				"SELECT backup FROM heads WHERE accountTag = ?",
				accountTag,
			);
			return row && JSON.parse(row.backup);
		},
		save(accountTag: string, { revision, backup }: Upload, appVersion = "") {
			sql.run(
				"INSERT OR REPLACE INTO heads VALUES (?, ?, ?, ?, ?)",
				accountTag,
				revision,
				appVersion,
				Number(isEmptyWorld(backup)),
				JSON.stringify(backup),
			);
			sql.run(
				"INSERT OR IGNORE INTO revisions VALUES (?, ?)",
				accountTag,
				revision,
			);
		},
		/** One of these was the account's head at some time. */
		everHad: (accountTag: string, revisions: string[]) =>
			revisions.some((revision) =>
				sql.one(
					"SELECT 1 FROM revisions WHERE accountTag = ? AND revision = ?",
					accountTag,
					revision,
				),
			),
		/** For a world that lost a conflict, or that a locked phone still had. */
		keepAside(accountTag: string, install: string, upload: Upload) {
			sql.run(
				"INSERT OR IGNORE INTO kept_copies VALUES (?, ?, ?, ?)",
				accountTag,
				upload.revision,
				install,
				JSON.stringify(upload.backup),
			);
		},
		/** Oldest first. */
		keptCopies: (accountTag: string) =>
			sql
				.all<{ revision: string; install: string; backup: string }>(
					"SELECT revision, install, backup FROM kept_copies WHERE accountTag = ? ORDER BY rowid",
					accountTag,
				)
				.map((row) => ({ ...row, backup: JSON.parse(row.backup) as Backup })),
		erase(accountTag: string) {
			for (const table of ["heads", "revisions", "kept_copies"]) {
				sql.run(`DELETE FROM ${table} WHERE accountTag = ?`, accountTag);
			}
		},
	};
}

export type Saves = ReturnType<typeof openSaves>;
