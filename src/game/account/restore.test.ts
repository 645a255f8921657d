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
import {
	ensureRestoreCredential,
	forgetRestoreCredential,
	renewRestoreCredential,
	setRestoreEnrollmentGrant,
} from "./restoreCredential";
import { restoreSignInFromRestoreCredential } from "./restoreSignIn";

const phone = (
	globalThis as unknown as {
		plovanAnswers: {
			restoreCredentials: {
				available: boolean;
				cloudBackupEnabled: boolean;
				credential?: object;
			};
		};
	}
).plovanAnswers.restoreCredentials;

const request = { requestJson: '{"challenge":"c"}' };
const OPTIONS = "getRestoreCredentialRegistrationOptions";
const REGISTER = "registerRestoreCredential";
const SIGN_IN = "signInWithRestoreCredential";
const main = () => useMainStore.getState();

const serve = (script: Script = {}) =>
	scriptServer({
		[OPTIONS]: request,
		[REGISTER]: {},
		getRestoreCredentialAuthenticationOptions: request,
		[SIGN_IN]: linkedDevice,
		"plovan.sync": loads({ main: { starterId: 0 } }),
		...script,
	});

beforeEach(async () => {
	await fillStores({});
	Object.assign(phone, { available: true, cloudBackupEnabled: true });
	await forgetRestoreCredential(false);
});

afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

test("two grants in a row register once; a new login gets a new credential", async () => {
	const server = serve({
		getRestoreEnrollmentGrantWithNimbrelId: {
			restoreEnrollmentGrant: "renewed",
		},
	});
	main().set({ nbDeviceId: "phone" });
	setRestoreEnrollmentGrant("first");
	setRestoreEnrollmentGrant("second");
	await vi.waitFor(() =>
		expect(main().restoreCredentialDeviceId).toBe("phone"),
	);
	const old = phone.credential;
	await renewRestoreCredential(async () => "access");
	await vi.waitFor(() =>
		expect(main().restoreCredentialDeviceId).toBe("phone"),
	);
	expect(server.inputsOf(OPTIONS)).toMatchObject([
		{ grant: "second" },
		{ grant: "renewed" },
	]);
	expect(phone.credential).not.toEqual(old);
});

test("a forget during a registration has the last word", async () => {
	const server = serve();
	main().set({ nbDeviceId: "phone" });
	setRestoreEnrollmentGrant("grant");
	await vi.waitFor(() => expect(fetch).toHaveBeenCalled(), { interval: 1 });
	await forgetRestoreCredential(false);
	expect(server.inputsOf(REGISTER)).toHaveLength(1);
	expect(main().restoreCredentialDeviceId).toBe("");
	expect(phone.credential).toBeUndefined();
});

test.each([
	["Too many requests, try again soon.", 2],
	["Invalid token.", 1],
])("only a rate limit keeps the grant: %s", async (error, tries) => {
	vi.useFakeTimers();
	const server = serve({ [OPTIONS]: { error } });
	main().set({ nbDeviceId: "phone" });
	setRestoreEnrollmentGrant("grant");
	await vi.advanceTimersByTimeAsync(100);
	ensureRestoreCredential();
	await vi.advanceTimersByTimeAsync(100);
	expect(server.inputsOf(OPTIONS)).toHaveLength(tries);
});

const restore = (isStillWanted = () => true, onSubmitting = () => {}) =>
	restoreSignInFromRestoreCredential({ isStillWanted, onSubmitting });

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
	expect({
		loaded: await restore(),
		linked: main().nbDeviceId !== "",
		kept: phone.credential !== undefined,
	}).toEqual(expected);
});

test("nothing is sent for a caller that left, and an answer after the deadline loads nothing", async () => {
	const server = serve({
		[SIGN_IN]: () =>
			new Promise((end) => setTimeout(end, 25_000, linkedDevice)),
	});
	await createRestoreCredential(request.requestJson);
	expect(await restore(() => false)).toBe(false);
	expect(server.inputsOf(SIGN_IN)).toEqual([]);

	let result: Promise<boolean> | undefined;
	await new Promise((submitting) => {
		result = restore(undefined, () => submitting(vi.useFakeTimers()));
	});
	await vi.advanceTimersByTimeAsync(20_000);
	expect(await result).toBe(false);
	await vi.advanceTimersByTimeAsync(10_000);
	expect(server.inputsOf(SIGN_IN)).toHaveLength(1);
	expect(server.inputsOf("plovan.sync")).toEqual([]);
	expect(main().nbDeviceId).toBe("");
});
