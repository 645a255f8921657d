import { mkdirSync } from "node:fs";
import { dirname } from "node:path";
import Database from "libsql";
import type { SyncAnswer } from "./router";

/** How `/app/time` behaves: as it should, or one of the ways in which it can fail. */
export type ClockFault = "status" | "unreadable" | "silent";

/** What happens to the next answer, after the call has taken effect. */
export interface NextAnswer {
	drop?: boolean;
	delayMs?: number;
}

/** Everything the server remembers, and what a test has ordered it to do. */
export function openStore(file: string) {
	if (file !== ":memory:") mkdirSync(dirname(file), { recursive: true });
	const db = new Database(file);
	db.exec(
		"CREATE TABLE IF NOT EXISTS push_tokens (install TEXT PRIMARY KEY, token TEXT NOT NULL)",
	);

	let clockOffsetMs = 0;
	let clockFault: ClockFault | undefined;
	let forcedSync: SyncAnswer | undefined;
	let nextAnswer: NextAnswer | undefined;

	return {
		now: () => new Date(Date.now() + clockOffsetMs),
		clockFault: () => clockFault,
		setClock(offsetMs: number, fault?: ClockFault) {
			clockOffsetMs = offsetMs;
			clockFault = fault;
		},

		savePushToken(install: string, token: string) {
			db.prepare("INSERT OR REPLACE INTO push_tokens VALUES (?, ?)").run(
				install,
				token,
			);
		},
		pushTokens: () =>
			db.prepare("SELECT install, token FROM push_tokens").all() as {
				install: string;
				token: string;
			}[],

		forceSync(answer?: SyncAnswer) {
			forcedSync = answer;
		},
		takeForcedSync() {
			const answer = forcedSync;
			forcedSync = undefined;
			return answer;
		},
		orderNextAnswer(order?: NextAnswer) {
			nextAnswer = order;
		},
		takeNextAnswer() {
			const order = nextAnswer;
			nextAnswer = undefined;
			return order;
		},

		reset() {
			db.exec("DELETE FROM push_tokens");
			clockOffsetMs = 0;
			clockFault = undefined;
			forcedSync = undefined;
			nextAnswer = undefined;
		},
		close: () => db.close(),
	};
}

export type Store = ReturnType<typeof openStore>;
