import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "libsql";
import { z } from "zod";

type Value = string | number | null;

/** An id from outside. The database hands a text back only up to a NUL, so "a\0b" would pass for "a". */
export const id = z
	.string()
	.min(1)
	.max(200)
	.refine((text) => !text.includes("\0"), "An id holds no NUL.");

/** The embedded database. Whatever comes from outside travels as a value, never in a statement's text. */
export function openSql(file: string) {
	if (file !== ":memory:") mkdirSync(dirname(file), { recursive: true });
	const db = new Database(file);
	const tables: string[] = [];
	const statements = new Map<string, ReturnType<typeof db.prepare>>();

	function prepared(text: string) {
		const statement = statements.get(text) ?? db.prepare(text);
		statements.set(text, statement);
		return statement;
	}
	const all = <Row>(text: string, ...values: Value[]) =>
		prepared(text).all(values) as Row[];

	return {
		/** Makes a table unless it is there. `clear` empties it. */
		table(name: string, columns: string) {
			db.exec(`CREATE TABLE IF NOT EXISTS ${name} (${columns})`);
			tables.push(name);
		},
		all,
		one: <Row>(text: string, ...values: Value[]): Row | undefined =>
			all<Row>(text, ...values)[0],
		run(text: string, ...values: Value[]) {
			prepared(text).run(values);
		},
		/** All of the work's writes, or none if it throws. It must not wait; it may be nested. */
		transaction<Result>(work: () => Result): Result {
			db.exec("SAVEPOINT work");
			try {
				return work();
			} catch (error) {
				db.exec("ROLLBACK TO work");
				throw error;
			} finally {
				db.exec("RELEASE work");
			}
		},
		clear() {
			for (const name of tables) db.exec(`DELETE FROM ${name}`);
		},
		close: () => db.close(),
	};
}

export type Sql = ReturnType<typeof openSql>;
