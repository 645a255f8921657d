import { z } from "zod";
import type { Account } from "./accounts";
import type { Install } from "./installs";
import { type Backup, isEmptyWorld } from "./saves";
import { id } from "./sql";
import type { Store } from "./store";

export const syncRequest = z.object({
	appDeviceId: id,
	intent: z.enum(["sync", "join"]),
	descendsFrom: z.array(id).max(50),
	upload: z
		.object({
			revision: z.uuid(),
			backup: z.record(z.string(), z.record(z.string(), z.unknown())),
		})
		.optional(),
	deviceKey: id.optional(),
	/** The account that the sender plays or joins; older apps don't say. */
	accountTag: id.optional(),
});

export type SyncRequest = z.infer<typeof syncRequest>;

export interface SyncAccount {
	accountTag: string;
	/** Above 1, several devices play this world. */
	activeInstalls?: number;
	username: string | null;
	hasVerifiedNumber: boolean;
	numPets: number;
}

/** What a sync call may answer; the app decides by `kind`. */
export type SyncAnswer<World = Backup> =
	| { kind: "unlinked"; reason?: string }
	| { kind: "outdated" }
	| { kind: "locked"; accountTag: string }
	| { kind: "saved"; revision: string; account: SyncAccount }
	| {
			kind: "load";
			revision: string;
			account: SyncAccount;
			backup: World;
			outdated?: boolean;
			keptCopy?: boolean;
			appDeviceId?: string;
	  }
	| { kind: "restore"; stores: Partial<World>; account: SyncAccount }
	| { kind: "upload"; account: SyncAccount; appDeviceId?: string };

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
		if (head && head.revision === descendsFrom.at(-1)) {
			return { kind: "saved", revision: head.revision, account };
		}
		// A head further back among the ancestors means that an upload never arrived.
		return !head || head.isEmpty || descendsFrom.includes(head.revision)
			? { kind: "upload", account }
			: load(head.revision);
	}
	if (head && !head.isEmpty) {
		if (isEmptyWorld(upload.backup)) return load(head.revision);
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
		installs.activate(sender, store.installLimit());
		const described = describe(store, account);
		return reconcile(store, sender, described, request, appVersion);
	});
}
