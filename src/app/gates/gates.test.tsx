import { expect, test } from "vitest";
import { ensureRestoreCredential } from "#/game/account/restoreCredential";
import { createRestoreCredential } from "#/platform/restoreCredentials";
import { appVersion } from "#/platform/version";
import { identityClient } from "#/services/account/identityClient";
import { usePetStore } from "#/state/pets";
import { useSyncStore } from "#/state/sync";
import { renderGame, screen } from "#/testing/renderScreen";
import {
	linkedDevice,
	loads,
	scriptServer,
	session,
} from "#/testing/scriptedServer";

const lock = { accountTag: "wren" };

test("a locked install starts anew only when asked to, and while it is locked", async () => {
	scriptServer();
	await identityClient.acceptSession(session);
	const game = await renderGame({ plovanSync1: { lock } });
	await game.press("Start new plovan");
	await game.press("Cancel");
	await game.press("Start new plovan");
	await game.act(() => useSyncStore.getState().set({ lock: null }));
	await game.press("Start new");
	expect(usePetStore.getState().pets).not.toEqual([]);
	expect(game.route()).toBe("Plovan");

	await game.act(() => useSyncStore.getState().lockTo(lock));
	await game.press("Start new plovan");
	await game.press("Start new");
	expect(game.route()).toBe("NewGameOrLogin");
	expect(await identityClient.hasSession()).toBe(false);
});

test("whoever starts anew isn't given the last player's world back by the phone's credential", async () => {
	const request = { requestJson: '{"challenge":"c"}' };
	const { script, inputsOf } = scriptServer({
		getRestoreCredentialAuthenticationOptions: request,
		signInWithRestoreCredential: linkedDevice,
		getRestoreEnrollmentGrantWithNimbrelId: () =>
			new Promise((end) => setTimeout(end, 2000, {})),
	});
	const game = await renderGame({
		main2: { nbDeviceId: "phone" },
		plovanSync1: { lock },
		answers: { restoreCredentials: { available: true } },
	});
	await createRestoreCredential(request.requestJson);
	await identityClient.acceptSession(session);
	script["plovan.sync"] = loads({ main: { starterId: 0 } });
	await game.press("Start new plovan");
	// The phone is busy with another one.
	await game.act(ensureRestoreCredential);
	await game.press("Start new");
	await game.wait(5000);
	expect(game.route()).toBe("NewGameOrLogin");
	expect(inputsOf("signInWithRestoreCredential")).toEqual([]);
});

test("an outdated app checks again, and a sync that is too slow still lifts the gate", async () => {
	const { script } = scriptServer();
	script["plovan.sync"] = { kind: "outdated" };
	const game = await renderGame({
		main2: { nbDeviceId: "phone" },
		plovanSync1: { lock, outdated: appVersion() },
		answers: { store: { version: appVersion() } },
	});
	await game.wait(2000);
	expect(screen.getByText("No update available yet.")).toBeTruthy();
	script["plovan.sync"] = () =>
		new Promise((end) => setTimeout(end, 20_000, { kind: "locked", ...lock }));
	await game.pressTwice("Check again");
	expect(screen.getByRole("button", { name: "Checking…" }).ariaDisabled).toBe(
		"true",
	);
	await game.wait(15_100);
	expect(screen.getByText("Couldn't connect. Try again.")).toBeTruthy();
	await game.wait(30_000);
	expect(game.route()).toBe("LockedPlovan");
});
