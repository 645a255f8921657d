import { IDBFactory } from "fake-indexeddb";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type * as port from "./secureStore.web";

// All other tests get a plain store in its place.
const { secureStore } = await vi.importActual<typeof port>("./secureStore.web");

const SECRET = "a refresh token, with ü and 🌱";

beforeEach(() => {
	vi.stubGlobal("indexedDB", new IDBFactory());
	localStorage.clear();
});
afterEach(() => vi.unstubAllGlobals());

const answerOf = <Result>(request: IDBRequest<Result>) =>
	new Promise<Result>((resolve) => {
		request.onsuccess = () => resolve(request.result);
	});

/** A table as anybody finds it who looks into the browser. */
async function table(name: "keys" | "secrets") {
	const database = await answerOf(indexedDB.open("plovanSecureStore"));
	return database.transaction(name, "readwrite").objectStore(name);
}

test("secrets lie enciphered, under one key that can't be taken out", async () => {
	localStorage.setItem("plovanDeviceKey", "from an earlier version");
	// Both are the first use.
	await Promise.all(["a", "b"].map((it) => secureStore.setItem(it, SECRET)));
	expect(await secureStore.getItem("a")).toBe(SECRET);
	expect(await secureStore.getItem("b")).toBe(SECRET);

	const [a, b] = await answerOf((await table("secrets")).getAll());
	expect(new TextDecoder().decode(a.data)).not.toContain("token");
	expect(a.iv).not.toEqual(b.iv);
	const [key] = await answerOf((await table("keys")).getAll());
	await expect(crypto.subtle.exportKey("raw", key)).rejects.toThrow(
		/extractable/,
	);
	expect(localStorage.getItem("plovanDeviceKey")).toBeNull();
});

test("a secret that was removed, or whose key is lost, is absent", async () => {
	await secureStore.setItem("removed", SECRET);
	await secureStore.setItem("kept", SECRET);
	await secureStore.removeItem("removed");
	expect(await secureStore.getItem("removed")).toBeNull();
	expect(await secureStore.getItem("kept")).toBe(SECRET);
	await answerOf((await table("keys")).clear());
	expect(await secureStore.getItem("kept")).toBeNull();
});

test.each(["indexedDB", "crypto"])(
	"without %s a call fails, and nothing falls back to the clear",
	async (facility) => {
		vi.stubGlobal(facility, undefined);
		await expect(secureStore.setItem("a", SECRET)).rejects.toThrow();
		await expect(secureStore.getItem("a")).rejects.toThrow();
		expect(localStorage.length).toBe(0);
	},
);
