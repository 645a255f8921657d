/*
 * Tests the queue and single retry around frame reads, and the cache keys, with the database
 * module replaced by a mock.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getPetSpriteCacheKey, sqliteKvGetItem } from "./frameCache";

/**
 * vi.mock is lifted above the imports, so its factory can only use a variable that is hoisted too.
 */
const read = vi.hoisted(() => vi.fn());
vi.mock("#/platform/frameDatabase", () => ({ readFrames: read }));

beforeEach(() => {
	read.mockReset();
});

test("tries once more when the database lost one of its objects, and only then", async () => {
	read.mockRejectedValueOnce(new Error("Native object Already Released"));
	read.mockResolvedValueOnce("frames");
	expect(await sqliteKvGetItem("Sad1")).toBe("frames");

	read.mockRejectedValue(new Error("disk I/O error"));
	await expect(sqliteKvGetItem("Sad1")).rejects.toThrow("disk");
	// Two calls came from the retried read; the disk error adds just one.
	expect(read).toHaveBeenCalledTimes(3);
});

test("works one by one, and goes on after a failure", async () => {
	// The mock swaps in the real reject only when the queue calls read, so the test must wait for
	// that call before failing it.
	let fail = (_: Error) => {};
	read.mockImplementationOnce(
		() => new Promise((_, reject) => (fail = reject)),
	);
	read.mockResolvedValueOnce("second");
	const first = sqliteKvGetItem("a");
	const second = sqliteKvGetItem("b");
	await vi.waitFor(() => expect(read).toHaveBeenCalledTimes(1));
	fail(new Error("gone"));
	await expect(first).rejects.toThrow("gone");
	expect(await second).toBe("second");
});

// A suffix belongs to one exact species and stage: Lust4 has one, Lust3 doesn't.
test.each([
	["Lust", 4, "Lust4-v2"],
	["Lust", 3, "Lust3"],
	["Temperance", 5, "Temperance5-v3"],
	["Down Bad", 4, "Down Bad4"],
])("keeps the frames of %s %s under %s", (species, stage, key) => {
	expect(getPetSpriteCacheKey(species, stage)).toBe(key);
});
