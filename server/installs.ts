import { randomUUID } from "node:crypto";
import type { Sql } from "./sql";
import { sha256Hex } from "./tickets";

/** An install of the app that is linked to an account. */
export interface Install {
	/** What it syncs under. */
	id: string;
	accountTag: string;
	/** Of the first device key that it signed in or synced with. */
	keyHash: string | null;
	/** For a copy of another install's storage: the id that it came with. */
	copyOf: string | null;
	/** The account has too many installs, and this one was away longest. */
	isLocked: boolean;
	/** Counts up with the account's syncs; null until its first. */
	seen: number | null;
}

/** The `x-device-key` header or a sync's `deviceKey`; a broken secure store sends none. */
type Key = string | undefined;

const hashOf = (key: Key) => (key ? sha256Hex(key) : null);

export function openInstalls(sql: Sql) {
	sql.table(
		"installs",
		`id TEXT PRIMARY KEY,
		accountTag TEXT NOT NULL,
		keyHash TEXT,
		copyOf TEXT,
		isLocked INTEGER NOT NULL DEFAULT 0,
		seen INTEGER`,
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

	function find(id: string, key: Key): Install | undefined {
		const install = get(id);
		if (install?.keyHash === hashOf(key)) return install;
		return select("copyOf = ? AND keyHash IS ?", id, hashOf(key))[0];
	}

	function claim(id: string, key: Key): Install | undefined {
		const install = get(id);
		return key && install?.keyHash === null
			? put({ ...install, keyHash: hashOf(key) })
			: find(id, key);
	}

	/** An id that is taken stays its holder's: the newcomer gets one of its own. */
	function add(id: string, key: Key, accountTag: string, isLocked = false) {
		const isCopy = get(id) !== undefined;
		return put({
			id: isCopy ? randomUUID() : id,
			accountTag,
			keyHash: hashOf(key),
			copyOf: isCopy ? id : null,
			isLocked,
			seen: null,
		});
	}

	return {
		/** By its id alone, which proves nothing: see `find`. */
		get,
		/** The install that this pair of id and key is. */
		find,
		/**
		 * The same, but an install without a key takes this one. Only for a sign-in or
		 * a sync: a phone that merely asks must not be given a link that a stranger made.
		 */
		claim,
		all: () => select("TRUE"),
		/** Those that play the account's world, the last one seen first. */
		active,
		/** For a caller who has proved the account. A lock on the same account stays until a join. */
		link(id: string, key: Key, accountTag: string): Install {
			const known = claim(id, key);
			if (!known) return add(id, key, accountTag);
			return known.accountTag === accountTag
				? known
				: put({ ...known, accountTag, isLocked: false, seen: null });
		},
		addCopy: (original: Install, key: string) =>
			add(original.id, key, original.accountTag, original.isLocked),
		/** Unlinks this pair of id and key, and nobody else. */
		release(id: string, key: Key) {
			const install = find(id, key);
			if (install) sql.run("DELETE FROM installs WHERE id = ?", install.id);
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
