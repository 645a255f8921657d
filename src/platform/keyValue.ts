import { openDatabaseAsync, type SQLiteDatabase } from "expo-sqlite";

let opening: Promise<SQLiteDatabase> | undefined;

async function openTable() {
	// The file and table that `expo-sqlite/kv-store` made for older versions.
	const database = await openDatabaseAsync("ExpoSQLiteStorage");
	await database.execAsync(
		"CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)",
	);
	return database;
}

/** Opens it once a run. After a failure the next call tries again. */
function table(): Promise<SQLiteDatabase> {
	opening ??= openTable().catch((error) => {
		opening = undefined;
		throw error;
	});
	return opening;
}

/** Texts under a key, in the embedded database: rows of any size can be read back. */
export const keyValue = {
	async getItem(key: string): Promise<string | null> {
		const row = await (await table()).getFirstAsync<{ value: string }>(
			"SELECT value FROM storage WHERE key = ?",
			key,
		);
		return row?.value ?? null;
	},
	setItem: (key: string, text: string): Promise<void> =>
		keyValue.setItems([[key, text]]),
	/**
	 * Writes all or none. One statement is a transaction of its own; the library's
	 * exclusive ones lock out every other query, and hide that the device is full.
	 */
	async setItems(texts: readonly (readonly [string, string])[]): Promise<void> {
		const rows = texts.map(() => "(?, ?)").join(", ");
		await (await table()).runAsync(
			`INSERT INTO storage (key, value) VALUES ${rows} ON CONFLICT (key) DO UPDATE SET value = excluded.value`,
			texts.flat(),
		);
	},
	async removeItem(key: string): Promise<void> {
		await (await table()).runAsync("DELETE FROM storage WHERE key = ?", key);
	},
};
