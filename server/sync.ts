/*
 * Answers a phone's sync or join in one transaction. `answerSync` finds the sending install and
 * the account, then turns away, in this order, deleted or unlinked senders, older apps, copies
 * that need an id of their own, and locked phones. What is left activates the install and goes to
 * `reconcile`, which compares the revisions that the phone names with the account's head and
 * saves, loads or asks for an upload.
 */
import type { Account } from "./accounts";
import type { Install } from "./installs";
import { type Backup, isEmptyWorld } from "./saves";
import type { Store } from "./store";
import type { SyncAccount, SyncAnswer, SyncRequest } from "./syncProtocol";

/**
 * Numeric, so "2.10.0" is newer than "2.9.0", which plain text order would reverse; equal versions
 * are not newer.
 */
const isNewer = (version: string, than: string) =>
	version.localeCompare(than, "en", { numeric: true }) > 0;

function describe({ installs }: Store, account: Account): SyncAccount {
	return {
		accountTag: account.tag,
		activeInstalls: installs.active(account.tag).length,
		username: account.username,
		hasVerifiedNumber: account.hasVerifiedNumber,
		numPets: account.numPets,
	};
}

/** Settles the sender's world against the account's head. */
function reconcile(
	{ saves }: Store,
	install: Install,
	account: SyncAccount,
	{ upload, descendsFrom }: SyncRequest,
	appVersion?: string,
): SyncAnswer {
	const { accountTag } = account;
	const head = saves.head(accountTag);
	const load = (revision: string) => ({
		kind: "load" as const,
		revision,
		account,
		backup: saves.backup(accountTag) as Backup,
	});

	if (!upload) {
		// The last entry is the revision that the phone has now; an empty list gives undefined and
		// matches no head.
		if (head && head.revision === descendsFrom.at(-1)) {
			return { kind: "saved", revision: head.revision, account };
		}
		// A head further back among the ancestors means that an upload never arrived.
		return !head || head.isEmpty || descendsFrom.includes(head.revision)
			? { kind: "upload", account }
			: load(head.revision);
	}
	// With no head, or an empty one, any upload is saved without a look at its ancestors.
	if (head && !head.isEmpty) {
		if (isEmptyWorld(upload.backup)) return load(head.revision);
		// The upload's own revision is in the list so that a repeat, sent because the first answer
		// got lost, is no conflict.
		if (![...descendsFrom, upload.revision].includes(head.revision)) {
			saves.keepAside(accountTag, install.id, upload);
			return { ...load(head.revision), keptCopy: true };
		}
	}
	saves.save(accountTag, upload, appVersion);
	return { kind: "saved", revision: upload.revision, account };
}

/** `appVersion` is the sender's `x-app-version`. */
export function answerSync(
	store: Store,
	request: SyncRequest,
	appVersion?: string,
): SyncAnswer {
	return store.sql.transaction((): SyncAnswer => {
		const { installs, accounts, saves } = store;
		const { appDeviceId, intent, upload } = request;
		const sender = installs.senderOf(request);
		// An id alone may find the account, but just to tell of a deletion: without a sender the
		// answer stays "unlinked".
		const tag =
			request.accountTag ?? (sender ?? installs.get(appDeviceId))?.accountTag;
		const account = tag ? accounts.get(tag) : undefined;
		if (account?.isDeleted) return { kind: "unlinked", reason: "deleted" };
		if (!sender || !account) return { kind: "unlinked" };
		// It joined another account, and lost the memory of that with its app or disk.
		const isElsewhere = sender.accountTag !== account.tag;
		const isKnown = saves.everHad(account.tag, request.descendsFrom);
		if (isElsewhere && (intent === "join" || !isKnown)) {
			return { kind: "unlinked" };
		}

		const head = saves.head(account.tag);
		if (head && appVersion && isNewer(head.appVersion, appVersion)) {
			return { kind: "outdated" };
		}
		if (sender.id !== appDeviceId && !isElsewhere) {
			return {
				kind: "upload",
				account: describe(store, account),
				appDeviceId: sender.id,
			};
		}
		if (intent === "sync" && (sender.isLocked || isElsewhere)) {
			// The phone may start a new world next, and this would be lost with the old one.
			if (upload && !isEmptyWorld(upload.backup)) {
				saves.keepAside(account.tag, sender.id, upload);
			}
			return { kind: "locked", accountTag: account.tag };
		}
		// Before `describe`, so that `activeInstalls` counts the sender.
		installs.activate(sender, store.installLimit());
		const described = describe(store, account);
		return reconcile(store, sender, described, request, appVersion);
	});
}
