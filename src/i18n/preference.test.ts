/*
 * Runs the language preference against an in-memory `localStorage` and a device that asks for
 * Swedish, then Austrian German. Each test imports the i18n modules anew, because the language,
 * the one-time start and the queue of changes live in module variables.
 */
import { beforeEach, expect, it, vi } from "vitest";

const stored = new Map<string, string>();
const storage = {
	getItem: vi.fn((key: string) => stored.get(key) ?? null),
	setItem: vi.fn((key: string, text: string) => void stored.set(key, text)),
};

/** A fresh start of the app on a German device. */
async function start() {
	vi.resetModules();
	return import(".");
}

beforeEach(() => {
	stored.clear();
	vi.clearAllMocks();
	vi.stubGlobal("localStorage", storage);
	vi.stubGlobal("navigator", { languages: ["sv-SE", "de-AT"] });
});

it.each([
	["ko", "ko"],
	["pt-br", "de"],
	[undefined, "de"],
])("starts with the stored choice %s in %s", async (choice, language) => {
	// `pt-br` isn't accepted as a preference, so the device decides: `sv-SE` is passed over and
	// `de-AT` gives `de`.
	if (choice) stored.set("plovan.language", choice);
	const { initializePlovanLanguage, plovanI18n } = await start();
	// Both calls get the same promise, hence the single read.
	await Promise.all([initializePlovanLanguage(), initializePlovanLanguage()]);
	expect(plovanI18n.language).toBe(language);
	expect(storage.getItem).toHaveBeenCalledTimes(1);
});

it("applies quick choices in order and survives a full device", async () => {
	const { plovanI18n, setPlovanLanguage } = await start();
	const seen: string[] = [];
	plovanI18n.onLanguageChanged(() => seen.push(plovanI18n.language));
	// Just the first write fails: `fr` is loaded but never applied, and the queue goes on with
	// `ja`.
	storage.setItem.mockImplementationOnce(() => {
		throw new Error("full");
	});
	const changes = ["fr", "ja", "system"] as const;
	const results = await Promise.allSettled(changes.map(setPlovanLanguage));
	expect(results.map(({ status }) => status)).toEqual([
		"rejected",
		"fulfilled",
		"fulfilled",
	]);
	expect(seen).toEqual(["ja", "de"]);
	expect(stored.get("plovan.language")).toBe("system");
});

it("doesn't store a language whose texts can't be fetched", async () => {
	// Must come before `start`, since `doMock` affects later imports only.
	vi.doMock("./packed/ko.json", () => Promise.reject(new Error("Offline")));
	const { plovanI18n, setPlovanLanguage } = await start();
	await setPlovanLanguage("fr");
	await expect(setPlovanLanguage("ko")).rejects.toThrow();
	expect([plovanI18n.language, stored.get("plovan.language")]).toEqual([
		"fr",
		"fr",
	]);
	vi.doUnmock("./packed/ko.json");
});
