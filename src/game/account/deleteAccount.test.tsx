import { expect, test, vi } from "vitest";
import { identityClient } from "#/services/account/identityClient";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { renderGame } from "#/testing/renderScreen";
import {
	loads,
	type Script,
	scriptServer,
	session,
} from "#/testing/scriptedServer";
import { confirmDeleteAccount, deleteAccount } from "./deleteAccount";

const proof = { refreshToken: "refresh" };
const DELETE = "plovan.deleteAccount";

async function start(script: Script, nbDeviceId: string, hasSession: boolean) {
	const server = scriptServer(script);
	const game = await renderGame({ main2: { nbDeviceId } });
	if (hasSession) await identityClient.acceptSession(session);
	await game.wait(100);
	return { game, server };
}

test.each<[string, Script, string, typeof proof | undefined]>([
	[
		"no proof for the Nimbrel ID",
		{ [DELETE]: { accountDeleted: true } },
		"phone",
		undefined,
	],
	["a refusal", { [DELETE]: { error: "Invalid token." } }, "phone", proof],
	["no network", {}, "phone", proof],
	["a Nimbrel ID alone, and no network", { "/v1/me": undefined }, "", proof],
])("nothing is wiped after %s", async (_, script, nbDeviceId, given) => {
	const { game } = await start(script, nbDeviceId, true);
	const { pets } = usePetStore.getState();
	const result = deleteAccount(given);
	await game.wait(100);
	expect(await result).toBe("failed");
	expect(game.alert()).toContain("Could not delete at this time.");
	expect(usePetStore.getState().pets).toBe(pets);
	expect(useMainStore.getState().nbDeviceId).toBe(nbDeviceId);
	expect(await identityClient.hasSession()).toBe(true);
});

test("a world that the account's join has only just brought isn't deleted in place of the last one", async () => {
	const server = scriptServer({
		"plovan.sync": undefined,
		[DELETE]: { accountDeleted: true },
	});
	const pendingJoin = { appDeviceId: "phone", accountTag: "wren" };
	const game = await renderGame({
		main2: { nbDeviceId: "phone" },
		plovanSync1: { pendingJoin },
	});
	await game.wait(100);
	const theirs = { main: { starterId: 0, backupId: "theirs", zg: 70 } };
	server.script["plovan.sync"] = loads(theirs);
	const result = deleteAccount();
	await game.wait(100);
	expect(await result).toBe("failed");
	expect(server.inputsOf(DELETE)).toEqual([]);
	expect(useMainStore.getState().zg).toBe(70);
});

test("a Nimbrel ID without a game account is deleted, too", async () => {
	const { game, server } = await start({}, "", true);
	const showSheet = vi.fn();
	await game.act(() => confirmDeleteAccount(showSheet));
	await game.press("Confirm");
	expect(showSheet).toHaveBeenCalledOnce();
	expect(game.route()).toBe("Plovan");
	await game.act(() => deleteAccount(proof));
	await game.wait(100);
	expect(server.inputsOf("/v1/me")).toEqual([proof]);
	expect(game.route()).toBe("NewGameOrLogin");
});

test("without a session one question does it, and a web account that stays is told", async () => {
	const { game, server } = await start(
		{ [DELETE]: { accountDeleted: false } },
		"phone",
		false,
	);
	await game.act(confirmDeleteAccount);
	await game.press("Cancel");
	await game.act(confirmDeleteAccount);
	await game.press("Confirm");
	await game.wait(100);
	expect(server.inputsOf(DELETE)).toEqual([{ appDeviceId: "phone" }]);
	expect(game.alert()).toContain("was not deleted");
	expect(usePetStore.getState().pets).toEqual([]);
	expect(game.route()).toBe("NewGameOrLogin");
});
