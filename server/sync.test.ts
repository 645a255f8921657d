/*
 * Calls `answerSync` directly on an in-memory store, without HTTP, and checks the answers and what
 * the saves hold afterwards. Before each test the store is emptied, a new account gets three
 * signed-in installs, and "a" joins with the first world. That world's revision is the head from
 * which the cases branch, by naming it in `descendsFrom` or not.
 */
import { randomUUID } from "node:crypto";
import { beforeEach, expect, test } from "vitest";
import { openStore } from "./store";
import { answerSync } from "./sync";
import type { SyncRequest } from "./syncProtocol";

const store = openStore(":memory:");
let tag: string;

/**
 * Species 0 counts as a starter, so this is no empty world even without pets; the number tells
 * worlds apart.
 */
const world = (sm: number) => ({
	main: { starterId: 0, sm },
	pet: { pets: [] },
});
const empty = { main: { starterId: null }, pet: { pets: [] } };
const upload = (backup: typeof empty | ReturnType<typeof world>) => ({
	revision: randomUUID(),
	backup,
});

/** Each install's key is "key of" its id. */
const ask = (
	id: string,
	request: Partial<SyncRequest> = {},
	version = "2.10.0",
) =>
	answerSync(
		store,
		{
			appDeviceId: id,
			intent: "sync",
			descendsFrom: [],
			deviceKey: `key of ${id}`,
			...request,
		},
		version,
	);
const first = upload(world(1));
const head = first.revision;

beforeEach(() => {
	store.reset();
	tag = store.accounts.create().tag;
	for (const id of ["a", "b", "c"])
		store.installs.signIn(id, `key of ${id}`, tag);
	// Only "a" joins here, so "b" and "c" are signed in but not yet active. The head is saved as
	// from app 2.10.0, the default of `ask`.
	ask("a", { intent: "join", upload: first });
});

const next = upload(world(2));

// The answer depends on where the head stands in `descendsFrom`. Last: in step. Further back, as
// in [head, "lost"]: the phone has something newer and should upload it. Absent: the phone is
// behind and loads. A repeated upload passes with an empty list because its own revision is the
// head.
test.each<[string, Partial<SyncRequest>, object, object]>([
	[
		"in step",
		{ descendsFrom: [head] },
		{ kind: "saved", revision: head },
		world(1),
	],
	[
		"whose upload never came",
		{ descendsFrom: [head, "lost"] },
		{ kind: "upload" },
		world(1),
	],
	[
		"that is behind",
		{ descendsFrom: ["old"] },
		{ kind: "load", backup: world(1) },
		world(1),
	],
	[
		"that is ahead",
		{ descendsFrom: [head, "lost"], upload: next },
		{ kind: "saved", revision: next.revision },
		world(2),
	],
	["that repeats an upload", { upload: first }, { kind: "saved" }, world(1)],
	[
		"with an empty world",
		{ descendsFrom: [head], upload: upload(empty) },
		{ kind: "load" },
		world(1),
	],
])("answers a phone %s", (_, request, answer, save) => {
	expect(ask("b", request)).toMatchObject(answer);
	expect([store.saves.backup(tag), store.saves.keptCopies(tag)]).toEqual([
		save,
		[],
	]);
});

test("keeps the world that loses a conflict", () => {
	// "b" names no ancestor, so `next` counts as not grown from the head. Its sync still activates
	// it beside "a", hence 2.
	expect(ask("b", { upload: next })).toMatchObject({
		kind: "load",
		revision: head,
		keptCopy: true,
		account: { activeInstalls: 2 },
	});
	expect(store.saves.keptCopies(tag)).toEqual([{ ...next, install: "b" }]);
});

test("an empty save is no backup, is never loaded, and yields to any world", () => {
	store.saves.erase(tag);
	expect(ask("a").kind).toBe("upload");
	ask("a", { upload: upload(empty) });
	// The head exists now but is empty, so "b" is asked for a world instead of getting that one.
	expect([store.saves.hasBackup(tag), ask("b").kind]).toEqual([
		false,
		"upload",
	]);
	expect(ask("b", { upload: next }).kind).toBe("saved");
	expect(store.saves.hasBackup(tag)).toBe(true);
});

test("a third phone locks the one away longest, and only a join frees that; what it still sends is kept", () => {
	const kinds = () => ["a", "b", "c"].map((id) => ask(id).kind);
	ask("b", { intent: "join" });
	ask("c", { intent: "join" });
	store.installs.signIn("a", "key of a", tag);
	expect(kinds()).toEqual(["locked", "load", "load"]);
	ask("a", { descendsFrom: [head], upload: next });
	expect(store.saves.keptCopies(tag)).toEqual([{ ...next, install: "a" }]);
	// With two places, held by "b" and "c", this join takes the one of "b", which joined before
	// "c".
	ask("a", { intent: "join" });
	expect(kinds()).toEqual(["load", "locked", "load"]);
});

test("an older app is told so, and saves nothing", () => {
	// The set-up saved the head from 2.10.0, and this sender is older than that.
	expect(ask("b", { descendsFrom: [head], upload: next }, "2.9.0")).toEqual({
		kind: "outdated",
	});
	expect(store.saves.backup(tag)).toEqual(world(1));
});

test.each(["another key", undefined])(
	"an install's id opens nothing with %s",
	(deviceKey) => {
		expect(
			ask("a", { deviceKey, descendsFrom: ["guess"], upload: next }),
		).toEqual({ kind: "unlinked" });

		// Nor does signing in under it take the install from its holder.
		store.installs.signIn("a", deviceKey, store.accounts.create().tag);
		// With a key, the sign-in made a separate install, whose id comes back in the answer;
		// without one there is nothing to tell the sender from the holder.
		expect(ask("a", { deviceKey, intent: "join" })).toMatchObject(
			deviceKey
				? { kind: "upload", appDeviceId: expect.any(String) }
				: { kind: "unlinked" },
		);
		expect(ask("a")).toMatchObject({
			kind: "load",
			account: { accountTag: tag },
		});
	},
);

test("a copy of a phone's storage gets an id of its own, once; a phone that can't read its key goes on", () => {
	const copy = { deviceKey: "new key", descendsFrom: [head] };
	const answer = ask("a", copy) as { appDeviceId: string };
	expect(answer).toMatchObject({
		kind: "upload",
		appDeviceId: expect.any(String),
	});
	expect(ask("a", copy)).toEqual(answer);
	expect(ask(answer.appDeviceId, copy).kind).toBe("saved");
	// Without a key, the known revision vouches for it.
	expect(ask("a", { ...copy, deviceKey: undefined }).kind).toBe("saved");
});

test("a sign-in moves an install only when it joins, and only to the account that it names", () => {
	const other = store.accounts.create().tag;
	const theirs = upload(world(7));
	store.saves.save(other, theirs);
	const here = { descendsFrom: [head], accountTag: tag };
	const join = { intent: "join" as const, accountTag: other };
	expect(ask("a", join)).toEqual({ kind: "unlinked" });

	store.installs.signIn("a", "key of a", other);
	// The sign-in alone moves nothing: syncs still go to the account that `here` names.
	expect(ask("a", here)).toMatchObject({ kind: "saved", revision: head });
	expect(ask("a", { ...here, intent: "join" }).kind).toBe("saved");
	store.installs.release("a", "key of a");
	expect(ask("a", join)).toEqual({ kind: "unlinked" });

	store.installs.signIn("a", "key of a", other);
	expect(ask("a", join)).toMatchObject({ kind: "load", backup: world(7) });
	// A phone that forgot its join still has the first account's world.
	expect(ask("a", { ...here, upload: next })).toEqual({
		kind: "locked",
		accountTag: tag,
	});
	// The copy stays with the account whose world it is, not the one the install now belongs to.
	expect(store.saves.keptCopies(tag)).toHaveLength(1);
	expect(store.saves.keptCopies(other)).toEqual([]);
});

test("an install without a key is bound to the first that names a revision, and opens to no other", () => {
	store.installs.signIn("d", undefined, tag);
	const keyless = { deviceKey: undefined };
	expect(ask("d", { ...keyless, intent: "join" }).kind).toBe("load");
	expect(ask("d", keyless)).toEqual({ kind: "unlinked" });
	expect(ask("d", { deviceKey: "a stranger's" })).toEqual({ kind: "unlinked" });
	expect(store.installs.findByKey("d", undefined)).toBeUndefined();
	const known = { descendsFrom: [head] };
	// A revision that the account had opens the install without a key; the next call brings one
	// and binds the install to it.
	expect(ask("d", { ...keyless, ...known }).kind).toBe("saved");
	expect(ask("d", known).kind).toBe("saved");
	expect(store.installs.findByKey("d", "key of d")).toMatchObject({ id: "d" });
});

test("a stranger's install is unlinked; a deleted account's are told why, and its worlds are gone", () => {
	// Makes a kept copy first, so that the deletion has one to remove.
	ask("b", { upload: next });
	store.deleteAccount(tag);
	// "d" has no install, so no account is found and no reason given.
	expect([ask("a"), ask("d")]).toEqual([
		{ kind: "unlinked", reason: "deleted" },
		{ kind: "unlinked" },
	]);
	expect([store.saves.backup(tag), store.saves.keptCopies(tag)]).toEqual([
		undefined,
		[],
	]);
});
