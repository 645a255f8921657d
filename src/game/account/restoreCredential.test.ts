import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useMainStore } from "#/state/main";
import { useSyncStore } from "#/state/sync";
import { type Script, scriptServer } from "#/testing/scriptedServer";
import { fillStores } from "#/testing/stores";
import {
	ensureRestoreCredential,
	forgetRestoreCredential,
	renewRestoreCredential,
	setRestoreEnrollmentGrant,
} from "./restoreCredential";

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
const main = () => useMainStore.getState();

const serve = (script: Script = {}) =>
	scriptServer({ [OPTIONS]: request, [REGISTER]: {}, ...script });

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

test("a grant waits until the join is through: the credential would be the last account's", async () => {
	vi.useFakeTimers();
	const server = serve();
	const join = { appDeviceId: "phone", accountTag: "wren" };
	useSyncStore.getState().beginJoin(join);
	main().set({ nbDeviceId: "phone" });
	setRestoreEnrollmentGrant("grant");
	await vi.advanceTimersByTimeAsync(100);
	expect(server.inputsOf(OPTIONS)).toEqual([]);
	useSyncStore.getState().set({ pendingJoin: null });
	ensureRestoreCredential();
	await vi.advanceTimersByTimeAsync(100);
	expect(server.inputsOf(OPTIONS)).toMatchObject([{ grant: "grant" }]);
});
