/**
 * Who owns an install. Its id proves nothing: it stands in support reports and
 * addresses. So the owner is known by the device key, by a sign-in, or by naming
 * a revision that only the account's own phones can know.
 */
import { randomUUID } from "node:crypto";
import type { Saves } from "./saves";
import type { Sql } from "./sql";
import { sha256Hex } from "./tickets";

/** An install of the app that plays an account's world. */
export interface Install {
	/** What it syncs under. */
	id: string;
	accountTag: string;
	/** Of its device key; null while it has never shown one. */
	keyHash: string | null;
	/** For a copy of another install's storage: the id that it came with. */
	copyOf: string | null;
	/** The account has too many installs, and this one was away longest. */
	isLocked: boolean;
	/** Counts up with the account's syncs; null until its first. */
	seen: number | null;
}

/** The `x-device-key` header or a sync's `deviceKey`; a phone that can't read its own sends none. */
type Key = string | undefined;

interface Sender {
	appDeviceId: string;
	deviceKey?: string;
	intent: "sync" | "join";
	/** The account that it plays or joins; older apps don't say. */
	accountTag?: string;
	descendsFrom: string[];
}

const hashOf = (key: Key) => (key ? sha256Hex(key) : null);

export function openInstalls(sql: Sql, { everHad }: Saves) {
	sql.table(
		"installs",
		`id TEXT PRIMARY KEY,
		accountTag TEXT NOT NULL,
		keyHash TEXT,
		copyOf TEXT,
		isLocked INTEGER NOT NULL DEFAULT 0,
		seen INTEGER`,
	);
	// What an install's player has signed in to, and not joined yet: another account, or its own while it is locked.
	sql.table(
		"invitations",
		"installId TEXT PRIMARY KEY, accountTag TEXT NOT NULL",
	);

	const select = (condition: string, ...values: (string | null)[]) =>
		sql
			.all<Install>(`SELECT * FROM installs WHERE ${condition}`, ...values)
			.map((row) => ({ ...row, isLocked: Boolean(row.isLocked) }));
	const get = (id: string): Install | undefined => select("id = ?", id)[0];
	const active = (accountTag: string) =>
		select(
			"accountTag = ? AND NOT isLocked AND seen IS NOT NULL ORDER BY seen DESC",
			accountTag,
		);

	function put(install: Install): Install {
		sql.run(
			"INSERT OR REPLACE INTO installs VALUES (?, ?, ?, ?, ?, ?)",
			install.id,
			install.accountTag,
			install.keyHash,
			install.copyOf,
			Number(install.isLocked),
			install.seen,
		);
		return install;
	}

	/** A missing key is nobody's. */
	const findByKey = (id: string, key: Key): Install | undefined =>
		key
			? select("keyHash = ? AND ? IN (id, copyOf)", hashOf(key), id)[0]
			: undefined;

	/** One that signed in without a key takes the first that it syncs with. Until then its id must do. */
	const findKeyless = (id: string): Install | undefined =>
		select("id = ? AND keyHash IS NULL AND seen IS NULL", id)[0];

	const findCaller = (id: string, key: Key) =>
		key ? findByKey(id, key) : findKeyless(id);

	/** An id that is taken stays its holder's: the newcomer gets one of its own. */
	function add(id: string, key: Key, accountTag: string, isLocked = false) {
		const isTaken = get(id) !== undefined;
		return put({
			id: isTaken ? randomUUID() : id,
			accountTag,
			keyHash: hashOf(key),
			copyOf: isTaken ? id : null,
			isLocked,
			seen: null,
		});
	}

	const bindKey = (install: Install, key: Key) =>
		key && !install.keyHash
			? put({ ...install, keyHash: hashOf(key) })
			: install;

	const invitationOf = ({ id }: Install) =>
		sql.one<{ accountTag: string }>(
			"SELECT accountTag FROM invitations WHERE installId = ?",
			id,
		)?.accountTag;

	function dropInvitation({ id }: Install) {
		sql.run("DELETE FROM invitations WHERE installId = ?", id);
	}

	return {
		/** By its id alone, which proves nothing. */
		get,
		findByKey,
		all: () => select("TRUE"),
		/** Those that play the account's world, the last one seen first. */
		active,
		/**
		 * For a caller who has proved the account. An install that plays another one
		 * stays there until it joins, since the player may still decline. False if
		 * nothing tells the caller from a stranger who knows the id.
		 */
		signIn(id: string, key: Key, accountTag: string): boolean {
			const own = findCaller(id, key);
			if (own) {
				dropInvitation(own);
				if (own.accountTag !== accountTag || own.isLocked) {
					sql.run("INSERT INTO invitations VALUES (?, ?)", own.id, accountTag);
				}
				return true;
			}
			const holder = get(id);
			if (holder?.accountTag === accountTag && !(key && holder.keyHash)) {
				bindKey(holder, key);
				return true;
			}
			if (holder && !key) return false;
			add(id, key, accountTag);
			return true;
		},
		/**
		 * The account that it signed in to last. A locked phone may have been left to
		 * somebody else, so its account opens only after a new sign-in.
		 */
		signedInTo(id: string, key: Key): string | undefined {
			const own = findCaller(id, key);
			return (
				own &&
				(invitationOf(own) ?? (own.isLocked ? undefined : own.accountTag))
			);
		},
		/** The player has declined: the install stays with its account, if it ever played there. */
		release(id: string, key: Key) {
			const own = findCaller(id, key);
			if (!own) return;
			if (own.seen === null && !invitationOf(own)) {
				sql.run("DELETE FROM installs WHERE id = ?", own.id);
			}
			dropInvitation(own);
		},
		/** The install that a sync comes from. If that is a join, it first moves to the account that it signed in to. */
		senderOf(sender: Sender): Install | undefined {
			const { appDeviceId: id, deviceKey: key, descendsFrom } = sender;
			const own = findByKey(id, key) ?? findKeyless(id);
			if (own) {
				const invitedTo = invitationOf(own);
				const joins =
					sender.intent === "join" &&
					(sender.accountTag ?? invitedTo) === invitedTo;
				if (!invitedTo || !joins) return bindKey(own, key);
				dropInvitation(own);
				const accountTag = invitedTo;
				return put({ ...own, accountTag, isLocked: false, seen: null });
			}

			const holder = get(id);
			const accountTag = sender.accountTag ?? holder?.accountTag;
			if (!holder || !accountTag || !everHad(accountTag, descendsFrom)) {
				return undefined;
			}
			// A locked phone can't read its key.
			if (!key) return holder;
			const isSameAccount = holder.accountTag === accountTag;
			if (isSameAccount && !holder.keyHash) return bindKey(holder, key);
			// Another key means that the storage was copied.
			return add(id, key, accountTag, isSameAccount && holder.isLocked);
		},
		/** Makes it the last one seen, and locks those beyond the limit. */
		activate(install: Install, limit: number) {
			const others = active(install.accountTag).filter(
				({ id }) => id !== install.id,
			);
			put({ ...install, isLocked: false, seen: (others[0]?.seen ?? 0) + 1 });
			for (const other of others.slice(limit - 1)) {
				put({ ...other, isLocked: true });
			}
		},
	};
}
