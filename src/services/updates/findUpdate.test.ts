import { beforeEach, expect, test, vi } from "vitest";
import { findUpdate } from "./findUpdate";

const updates = vi.hoisted(() => ({
	updatesEnabled: true,
	checkForUpdate: vi.fn(),
}));
const readStoreVersion = vi.hoisted(() => vi.fn());
vi.mock("#/platform/updates", () => updates);
vi.mock("#/platform/version", () => ({ appVersion: () => "4.11.0" }));
vi.mock("#/platform/storeListing", () => ({ readStoreVersion }));

beforeEach(() => {
	vi.useFakeTimers();
	updates.checkForUpdate.mockReset();
	readStoreVersion.mockReset();
	return () => vi.useRealTimers();
});

const never = new Promise<never>(() => {});
const failed = () => Promise.reject(new Error("Offline"));

test.each([
	// over-the-air check, store's version, found
	["off", "4.12.0", "store"],
	["off", "4.11.0", "none"],
	["off", "4.9.0", "none"],
	["off", "5", "store"],
	["off", "4.11.0.1", "store"],
	["off", "Varies with device", "unknown"],
	["off", failed, "unknown"],
	["none", "4.12.0", "store"],
	["none", "4.11.0", "none"],
	["fails", "4.12.0", "store"],
	["fails", "4.11.0", "unknown"],
	["hangs", "4.11.0", "unknown"],
	["none", () => never, "unknown"],
	["new", "4.12.0", "ota"],
])("updates %s, store at %s: %s", async (check, version, found) => {
	updates.updatesEnabled = check !== "off";
	const answers: Record<string, () => Promise<unknown>> = {
		none: async () => undefined,
		new: async () => ({ updateId: "u1" }),
		fails: failed,
		hangs: () => never,
	};
	updates.checkForUpdate.mockImplementation(answers[check] ?? failed);
	readStoreVersion.mockImplementation(
		typeof version === "string" ? async () => version : version,
	);
	const finding = findUpdate();
	await vi.advanceTimersByTimeAsync(30_000);
	expect((await finding).kind).toBe(found);
});

test("an update that waits for a restart is found without the network", async () => {
	const waiting = { updateId: "u1" };
	expect(await findUpdate(() => waiting)).toEqual({
		kind: "ota",
		updateId: "u1",
		downloaded: true,
	});
	expect(updates.checkForUpdate).not.toHaveBeenCalled();
});
