import { randomUUID } from "node:crypto";
import { beforeEach, expect, test } from "vitest";
import { openStore } from "./store";
import { answerSync, type SyncRequest } from "./sync";

const store = openStore(":memory:");
let tag: string;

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
		store.installs.link(id, `key of ${id}`, tag);
	ask("a", { intent: "join", upload: first });
});

const next = upload(world(2));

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
	expect([store.saves.hasBackup(tag), ask("b").kind]).toEqual([
		false,
		"upload",
	]);
	expect(ask("b", { upload: next }).kind).toBe("saved");
	expect(store.saves.hasBackup(tag)).toBe(true);
});

test("a third phone locks the one away longest, and only a join frees that", () => {
	const kinds = () => ["a", "b", "c"].map((id) => ask(id).kind);
	ask("b", { intent: "join" });
	ask("c", { intent: "join" });
	store.installs.link("a", "key of a", tag);
	expect(kinds()).toEqual(["locked", "load", "load"]);
	ask("a", { intent: "join" });
	expect(kinds()).toEqual(["load", "locked", "load"]);
});

test("an older app is told so, and saves nothing", () => {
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
		store.installs.link("a", deviceKey, store.accounts.create().tag);
		expect(ask("a", { deviceKey })).toMatchObject({
			kind: "upload",
			appDeviceId: expect.any(String),
		});
		store.installs.release("a", deviceKey);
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
	expect(ask("a", { ...copy, deviceKey: undefined }).kind).toBe("saved");
});

test("a released install is unlinked; a deleted account's are told why, and its worlds are gone", () => {
	ask("b", { upload: next });
	store.installs.release("b", "key of b");
	store.deleteAccount(tag);
	expect([ask("a"), ask("b")]).toEqual([
		{ kind: "unlinked", reason: "deleted" },
		{ kind: "unlinked" },
	]);
	expect([store.saves.backup(tag), store.saves.keptCopies(tag)]).toEqual([
		undefined,
		[],
	]);
});
