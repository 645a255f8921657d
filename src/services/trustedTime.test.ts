import { afterEach, expect, test, vi } from "vitest";
import { getTrustedUTCDateString } from "./trustedTime";

afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

test("a trusted time is a readable instant that came in time", async () => {
	const answer = vi.fn();
	vi.stubGlobal("fetch", answer);
	const time = "2025-12-03T08:00:00.000Z";
	answer.mockResolvedValue(Response.json({ time }));
	expect(await getTrustedUTCDateString()).toBe(time);
	for (const bad of [
		Response.json({ time }, { status: 500 }),
		Response.json({ time: "soon" }),
		Response.json({}),
	]) {
		answer.mockResolvedValue(bad);
		await expect(getTrustedUTCDateString()).rejects.toThrow();
	}
	vi.useFakeTimers();
	answer.mockReturnValue(new Promise(() => {}));
	const late = expect(getTrustedUTCDateString()).rejects.toThrow("No time");
	await vi.advanceTimersByTimeAsync(15_000);
	await late;
});
