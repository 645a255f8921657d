/*
 * Runs the restore sign-in against a scripted server and a phone whose credential the tests can
 * inspect. The table covers how the server may answer, and the last test covers a caller that left
 * and an answer that is too late. Each test creates a credential first, since without one the
 * sign-in ends before anything is submitted.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createRestoreCredential } from "#/platform/restoreCredentials";
import { useMainStore } from "#/state/main";
import {
	linkedDevice,
	loads,
	type Script,
	scriptServer,
} from "#/testing/scriptedServer";
import { fillStores } from "#/testing/stores";
import { restoreSignInFromRestoreCredential } from "./restoreSignIn";

const phone = (
	globalThis as unknown as {
		plovanAnswers: {
			restoreCredentials: { available: boolean; credential?: object };
		};
	}
).plovanAnswers.restoreCredentials;

const request = { requestJson: '{"challenge":"c"}' };
const SIGN_IN = "signInWithRestoreCredential";
const main = () => useMainStore.getState();

/**
 * The defaults describe a sign-in that succeeds with a saved world. Entries in `script` replace
 * them, and an explicit `undefined` does so too, which is how the world fails to come.
 */
const serve = (script: Script = {}) =>
	scriptServer({
		getRestoreCredentialRegistrationOptions: request,
		registerRestoreCredential: {},
		getRestoreCredentialAuthenticationOptions: request,
		[SIGN_IN]: linkedDevice,
		"plovan.sync": loads({ main: { starterId: 0 } }),
		...script,
	});

beforeEach(async () => {
	await fillStores({});
	phone.available = true;
});

afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

const restore = (isStillWanted = () => true, onSubmitting = () => {}) =>
	restoreSignInFromRestoreCredential({ isStillWanted, onSubmitting });

// An account without a backup is linked although the result is false. A backup that fails to load
// leaves the phone unlinked but keeps the credential, which only a revoked answer removes.
test.each<
	[string, Script, { loaded: boolean; linked: boolean; kept: boolean }]
>([
	["a saved world", {}, { loaded: true, linked: true, kept: true }],
	[
		"no world",
		{ [SIGN_IN]: { ...linkedDevice, hasBackup: false } },
		{ loaded: false, linked: true, kept: true },
	],
	[
		"a world that doesn't come",
		{ "plovan.sync": undefined },
		{ loaded: false, linked: false, kept: true },
	],
	[
		"a revoked credential",
		{ [SIGN_IN]: { error: "No.", revoked: true } },
		{ loaded: false, linked: false, kept: false },
	],
])("a silent sign-in to %s", async (_, script, expected) => {
	serve(script);
	await createRestoreCredential(request.requestJson);
	// The fields are evaluated in order, so `linked` and `kept` are read after the restore has
	// ended.
	expect({
		loaded: await restore(),
		linked: main().nbDeviceId !== "",
		kept: phone.credential !== undefined,
	}).toEqual(expected);
});

test("nothing is sent for a caller that left, and an answer after the deadline loads nothing", async () => {
	// The answer takes 25 seconds, 5 more than the deadline allows.
	const server = serve({
		[SIGN_IN]: () =>
			new Promise((end) => setTimeout(end, 25_000, linkedDevice)),
	});
	await createRestoreCredential(request.requestJson);
	expect(await restore(() => false)).toBe(false);
	expect(server.inputsOf(SIGN_IN)).toEqual([]);

	let result: Promise<boolean> | undefined;
	// The clock is faked right before the submission. The steps up to there run in real time,
	// while the deadline and the server's delay both start on the fake clock.
	await new Promise((submitting) => {
		result = restore(undefined, () => submitting(vi.useFakeTimers()));
	});
	await vi.advanceTimersByTimeAsync(20_000);
	expect(await result).toBe(false);
	// Now 30 seconds have passed, so the server's answer at 25 is covered as well.
	await vi.advanceTimersByTimeAsync(10_000);
	expect(server.inputsOf(SIGN_IN)).toHaveLength(1);
	expect(server.inputsOf("plovan.sync")).toEqual([]);
	expect(main().nbDeviceId).toBe("");
});
