import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { trySilentSignIn } from "./silentSignIn";

const { plovanAnswers } = globalThis as unknown as {
	plovanAnswers: { restoreCredentials: object };
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
	["finds nothing", { searching: 500, submitting: undefined }, 500],
	["never answers", { searching: 1e6, submitting: undefined }, 8000],
	["is signing in", { searching: 3000, submitting: 15_000 }, 18_000],
])("a phone that %s", async (_, answers, waited) => {
	Object.assign(plovanAnswers.restoreCredentials, answers);
	const onEnd = vi.fn();
	trySilentSignIn(onEnd);
	await vi.advanceTimersByTimeAsync(waited - 1);
	expect(onEnd).not.toHaveBeenCalled();
	await vi.advanceTimersByTimeAsync(1);
	expect(onEnd).toHaveBeenCalledOnce();
	await vi.runAllTimersAsync();
	expect(onEnd).toHaveBeenCalledOnce();
});

test("nothing follows once the title is left", async () => {
	Object.assign(plovanAnswers.restoreCredentials, { searching: 100 });
	const onEnd = vi.fn();
	trySilentSignIn(onEnd)();
	await vi.runAllTimersAsync();
	expect(onEnd).not.toHaveBeenCalled();
});
