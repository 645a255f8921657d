/*
 * Checks how much of a list of lines is shown at a given progress, and how the ticking behind that
 * progress starts, ends and is stopped. The clock is faked, so the timer tests move time by hand
 * and read what the callbacks recorded.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createTimers } from "#/lib/timers";
import { startTyping, typedText } from "./Typewriter";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Of several lines each is typed within a quarter of its share, so 0.125 is half of that quarter
 * and shows four of the eight letters.
 */
const three = ["12345678", "abcdefgh", "ABCDEFGH"];

test.each([
	[["12345678"], 0, ""],
	[["12345678"], 0.5, "1234"],
	[["12345678"], 1, "12345678"],
	[three, 0.125, "1234"],
	[three, 0.25, "12345678"],
	[three, 0.9, "12345678"],
	// The line before stands to the end: the next one never flashes up whole.
	[three, 1, "12345678"],
	[three, 1.0001, ""],
	[three, 1.125, "abcd"],
	[three, 3, "ABCDEFGH"],
	[["only one", ""], 2, ""],
	[[], 0, ""],
])("%j at %d reads %j", (lines, progress, text) => {
	expect(typedText(lines, progress)).toBe(text);
});

function type(pace: Parameters<typeof startTyping>[1]) {
	const run = { progress: 0, done: 0, stop: () => {} };
	run.stop = startTyping(
		createTimers(),
		pace,
		(progress) => {
			run.progress = progress;
		},
		() => run.done++,
	);
	return run;
}

test("a line over two seconds is half there after one and done once after two", () => {
	const run = type({ lines: 1, duration: 2000 });
	vi.advanceTimersByTime(1000);
	expect(run.progress).toBeCloseTo(0.5);
	vi.advanceTimersByTime(900);
	expect(run.done).toBe(0);
	// Forty steps of a fortieth may fall a hair short of the end.
	vi.advanceTimersByTime(150);
	expect(run).toMatchObject({ progress: 1, done: 1 });
	vi.advanceTimersByTime(5000);
	expect(run.done).toBe(1);
});

test("waits for its delay, and a removed one never ticks", () => {
	const kept = type({ lines: 1, duration: 50, delay: 500 });
	const removed = type({ lines: 1, duration: 50, delay: 500 });
	// The delay ends at 500 ms and the first tick is due at 550, so at 520 `stop` has to cancel
	// the ticking and no longer the delay.
	vi.advanceTimersByTime(520);
	expect(kept.progress).toBe(0);
	removed.stop();
	vi.advanceTimersByTime(1000);
	expect(kept).toMatchObject({ progress: 1, done: 1 });
	expect(removed).toMatchObject({ progress: 0, done: 0 });
});

test("an empty list is done at the first tick", () => {
	// No lines make a step of 0, and a progress of 0 is already the end of them.
	const run = type({ lines: 0, duration: 1000 });
	vi.advanceTimersByTime(50);
	expect(run.done).toBe(1);
});
