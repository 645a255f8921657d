/*
 * Checks what an install remembers of its sync: the revisions it descends from, its account ties
 * and its mode, and how it recovers from a document that can't be read. The tests share one store,
 * which `wipe` returns to its initial fields as already hydrated. Two tests go further down, to
 * the stored text and to the device key.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { secureStore } from "#/platform/secureStore";
import { deviceKey } from "#/services/deviceKey";
import { descendsFrom, ownInstallId, useSyncStore } from "./sync";

const { getState } = useSyncStore;

beforeEach(() => getState().wipe());

test("a history descends from the confirmed revision, then from the pending ones", () => {
	expect(descendsFrom({ acked: null, pending: ["r1", "r2"] })).toEqual([
		"r1",
		"r2",
	]);
	expect(descendsFrom({ acked: "r0", pending: [] })).toEqual(["r0"]);
	expect(descendsFrom({ acked: "r0", pending: ["r1"] })).toEqual(["r0", "r1"]);
});

test("uploads wait for an answer, which ends a lock and a join", () => {
	const { propose, lockTo, beginJoin, acknowledge, discardPending } =
		getState();
	propose("r1", "d1");
	propose("r2", "d2");
	expect(getState()).toMatchObject({
		history: { acked: null, pending: ["r1", "r2"] },
		lastProposedDigest: "d2",
	});
	lockTo({ accountTag: "a" });
	// Must follow `lockTo`, which clears a pending join; this way the answer finds both to end.
	beginJoin({ appDeviceId: "i", accountTag: "a" });
	// Confirming r2 also settles r1, uploaded before it: the pending list is emptied whole.
	acknowledge({ revision: "r2", accountTag: "a", digest: "d2" });
	expect(getState()).toMatchObject({
		history: { acked: "r2", pending: [] },
		lastAckedDigest: "d2",
		lastProposedDigest: null,
		lastAccountTag: "a",
		lock: null,
		pendingJoin: null,
	});
	propose("r3", "d3");
	discardPending();
	expect(descendsFrom(getState().history)).toEqual(["r2"]);
});

test("forgetting an account keeps the lock, the outdated mark and the install's other id", () => {
	const { recordOwnInstall, recordOutdated, lockTo, forgetAccount, propose } =
		getState();
	recordOwnInstall({ accountTag: "a", from: "i", to: "j" });
	recordOutdated(true);
	lockTo({ accountTag: "a" });
	propose("r1", "d1");
	forgetAccount();
	expect(getState()).toMatchObject({
		history: { acked: null, pending: [] },
		lock: { accountTag: "a" },
		outdated: expect.any(String),
		_hasHydrated: true,
	});
	// The other id holds for just this pair of install and account; any mismatch gives back the id
	// passed in.
	expect([
		ownInstallId("i", "a"),
		ownInstallId("i", "b"),
		ownInstallId("k", "a"),
	]).toEqual(["j", "i", "k"]);
});

// A missing count means 1. From "single-device", 2 is the first change, 3 is none, and the last
// undefined changes back: two calls. Zustand tells listeners of any patch, even one with equal
// values, so the actions must compare first.
test("the mode tells only real changes", () => {
	const listener = vi.fn();
	const stop = useSyncStore.subscribe(listener);
	for (const installs of [undefined, 1, 2, 3, undefined]) {
		getState().recordInstalls(installs);
		getState().recordOutdated(false);
	}
	stop();
	expect(listener.mock.calls.map(([{ mode }]) => mode)).toEqual([
		"multi-device",
		"single-device",
	]);
});

test("an unreadable memory of the sync is replaced without a word", async () => {
	// The braces let it pass as plain text, so it fails in the JSON parser.
	localStorage.setItem("plovanSync1", "{broken}");
	// A fresh copy of the module makes a new store, which loads the broken text.
	vi.resetModules();
	const { useSyncStore: store } = await import("./sync");
	await vi.waitFor(() => expect(store.getState()._hasHydrated).toBe(true));
	// Hydration ends before the document is opened for writing, so the old text stays until the
	// next change.
	expect(localStorage.getItem("plovanSync1")).toBe("{broken}");
	store.getState().propose("r1", "d1");
	await vi.waitFor(() =>
		expect(
			JSON.parse(localStorage.getItem("plovanSync1") as string).state.history,
		).toEqual({ acked: null, pending: ["r1"] }),
	);
	expect(localStorage.getItem("plovanSync1")).not.toContain("_hasHydrated");
	// Imported after the reset, to get the same module copies as the new store.
	const { recordingsOf } = await import("#/platform/recordings");
	expect(recordingsOf("crashReports")).toEqual([]);
});

test("the device key is drawn once, and again after the phone refused to keep it", async () => {
	const write = vi.spyOn(secureStore, "setItem");
	// Just the first write fails. The null isn't remembered, and the two calls made together
	// afterwards share one key.
	write.mockRejectedValueOnce(new Error("Locked"));
	expect(await deviceKey()).toBeNull();
	const [key, same] = await Promise.all([deviceKey(), deviceKey()]);
	expect(key).toMatch(/^[0-9a-f-]{36}$/);
	expect(same).toBe(key);
	expect(await secureStore.getItem("plovanDeviceKey")).toBe(key);
});
