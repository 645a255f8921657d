/*
 * Opens one database, hands it to the modules that keep tables, and gathers them into the object
 * that the rest of the server works with. Beside the tables it holds settings in plain variables,
 * such as the clock offset or a forced answer, which are lost when the process ends. Deletions
 * that span several tables run in one transaction, and `reset` puts both tables and settings back
 * to the start.
 */
import { openAccounts } from "./accounts";
import { openConversations } from "./chat/conversations";
import { openIdentities } from "./identity/identities";
import { ACCESS_LIFETIME_MS, openSessions } from "./identity/sessions";
import { openInstalls } from "./installs";
import { openOwners } from "./owners";
import { createIdTokens } from "./providers/idTokens";
import { openRestoreKeys } from "./restoreKeys";
import { openSaves } from "./saves";
import { openSql } from "./sql";
import type { SyncAnswer } from "./syncProtocol";
import { openTickets } from "./tickets";
import { openUsernameChanges } from "./usernameChanges";

/** How many installs may play one account's world at a time. */
const INSTALL_LIMIT = 2;

/** How `/app/time` behaves: as it should, or one of the ways in which it can fail. */
type ClockFault = "status" | "unreadable" | "silent";

/** What happens to the next answer, after the call has taken effect. */
interface NextAnswer {
	drop?: boolean;
	delayMs?: number;
}

/** Everything the server remembers, and what a test has ordered it to do. */
export function openStore(file: string) {
	const sql = openSql(file);
	sql.table("push_tokens", "install TEXT PRIMARY KEY, token TEXT NOT NULL");
	const accounts = openAccounts(sql);
	const saves = openSaves(sql);
	const installs = openInstalls(sql, saves);
	const owners = openOwners(sql);
	const usernameChanges = openUsernameChanges(sql);
	const conversations = openConversations(sql);
	const tickets = openTickets(sql);
	const identities = openIdentities(sql);
	// Passed as a function so that a later `setAccessLifetime` counts. The variable is declared
	// further down, so calling this while `openSessions` still runs would throw.
	const sessions = openSessions(sql, tickets, () => accessLifetimeMs);

	let installLimit = INSTALL_LIMIT;
	let accessLifetimeMs = ACCESS_LIFETIME_MS;
	let knowsPendingIdentities = true;
	let clockOffsetMs = 0;
	let clockFault: ClockFault | undefined;
	let forcedSync: SyncAnswer | undefined;
	let nextAnswer: NextAnswer | undefined;

	/** Its installs stay linked: each is told at its next sync. */
	function deleteAccount(tag: string) {
		sql.transaction(() => {
			// Marked, not removed: `answerSync` still needs the account to answer "unlinked" with
			// the reason "deleted".
			accounts.markDeleted(tag);
			for (const table of [saves, owners, usernameChanges, conversations]) {
				table.erase(tag);
			}
		});
	}

	return {
		sql,
		accounts,
		installs,
		saves,
		owners,
		usernameChanges,
		conversations,
		restoreKeys: openRestoreKeys(sql),
		tickets,
		identities,
		sessions,
		idTokens: createIdTokens(),
		deleteAccount,
		/** Its game account goes with it. */
		deleteIdentity(id: string) {
			sql.transaction(() => {
				// Must come first, since `deleteAccount` erases the owners' rows for the tag. Its
				// own transaction nests inside this one, so a later failure undoes it too.
				const tag = owners.accountOfIdentity(id);
				if (tag) deleteAccount(tag);
				sessions.endAll(id);
				identities.erase(id);
			});
		},

		setAccessLifetime(lifetimeMs: number) {
			accessLifetimeMs = lifetimeMs;
		},
		knowsPendingIdentities: () => knowsPendingIdentities,
		setKnowsPendingIdentities(knows: boolean) {
			knowsPendingIdentities = knows;
		},
		installLimit: () => installLimit,
		setInstallLimit(limit: number) {
			installLimit = limit;
		},

		// Tickets expire by the real `Date.now()`, so a turned clock doesn't age them.
		now: () => new Date(Date.now() + clockOffsetMs),
		clockFault: () => clockFault,
		// Leaving out `fault` ends an earlier one.
		setClock(offsetMs: number, fault?: ClockFault) {
			clockOffsetMs = offsetMs;
			clockFault = fault;
		},

		savePushToken(install: string, token: string) {
			sql.run(
				"INSERT OR REPLACE INTO push_tokens VALUES (?, ?)",
				install,
				token,
			);
		},
		pushTokens: () =>
			sql.all<{ install: string; token: string }>(
				"SELECT install, token FROM push_tokens",
			),

		forceSync(answer?: SyncAnswer) {
			forcedSync = answer;
		},
		// Reading clears it, so one order affects one call.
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

		// `clear` empties the tables but keeps them and their prepared statements. A new setting
		// above needs its line here, or it leaks from one test into the next.
		reset() {
			sql.clear();
			installLimit = INSTALL_LIMIT;
			accessLifetimeMs = ACCESS_LIFETIME_MS;
			knowsPendingIdentities = true;
			clockOffsetMs = 0;
			clockFault = undefined;
			forcedSync = undefined;
			nextAnswer = undefined;
		},
		close: sql.close,
	};
}

export type Store = ReturnType<typeof openStore>;
