/*
 * Checks how long the title waits for a silent sign-in, with the restore itself replaced by timed
 * pauses on a fake clock.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { restoreSignInFromRestoreCredential } from "./restoreSignIn";
import { trySilentSignIn } from "./silentSignIn";

vi.mock("./restoreSignIn", () => ({
	restoreSignInFromRestoreCredential: vi.fn(),
}));

const pause = (ms: number) => new Promise((end) => setTimeout(end, ms));

/** How many milliseconds the phone looks for its credential, and the server takes with one. */
function playPhone(times: { searching: number; submitting?: number }) {
	vi.mocked(restoreSignInFromRestoreCredential).mockImplementation(
		async ({ isStillWanted, onSubmitting }) => {
			await pause(times.searching);
			// Keeps the order of the real sign-in: search, ask whether the caller still waits,
			// announce the submission, then wait for the server.
			if (times.submitting === undefined || !isStillWanted()) return false;
			onSubmitting();
			await pause(times.submitting);
			return false;
		},
	);
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

// The last number is the expected wait. An endless search is cut off at 8000 ms, but submitting
// lifts that limit, so 3000 + 15,000 gives 18,000.
test.each([
	["finds nothing", { searching: 500, submitting: undefined }, 500],
	["never answers", { searching: 1e6, submitting: undefined }, 8000],
	["is signing in", { searching: 3000, submitting: 15_000 }, 18_000],
])("a phone that %s", async (_, answers, waited) => {
	playPhone(answers);
	const onEnd = vi.fn();
	trySilentSignIn(onEnd);
	// The import has to settle before the clock moves, or the pauses wouldn't have begun yet.
	await vi.dynamicImportSettled();
	await vi.advanceTimersByTimeAsync(waited - 1);
	expect(onEnd).not.toHaveBeenCalled();
	await vi.advanceTimersByTimeAsync(1);
	expect(onEnd).toHaveBeenCalledOnce();
	// Lets a search that was given up finish, which must not call `onEnd` again.
	await vi.runAllTimersAsync();
	expect(onEnd).toHaveBeenCalledOnce();
});

test("nothing follows once the title is left", async () => {
	playPhone({ searching: 100 });
	const onEnd = vi.fn();
	// The returned function is called at once, so the wait is cancelled before the search begins.
	trySilentSignIn(onEnd)();
	await vi.dynamicImportSettled();
	await vi.runAllTimersAsync();
	expect(onEnd).not.toHaveBeenCalled();
});
