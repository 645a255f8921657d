import { createHash } from "node:crypto";
import { expect, onTestFinished, test, vi } from "vitest";
import { syncPlovan } from "#/game/sync/engine";
import { isSigningIn } from "#/game/sync/signInMark";
import { keyValue } from "#/platform/keyValue";
import { identityClient } from "#/services/account/identityClient";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { renderGame, renderScreen, screen } from "#/testing/renderScreen";
import {
	linkedDevice,
	loads,
	notFound,
	type Script,
	scriptServer,
	session,
} from "#/testing/scriptedServer";
import "#/platform/browserSession";

const GOOGLE = "Sign in with Google";
const DISCORD = "Sign in with Discord";

/** Google's page signs somebody in; the others return with this query. */
const pagesReturn = (query: string | null) => async (url: string) => {
	const state = new URL(url, "http://server").searchParams.get("state");
	if (state) return `app://#state=${state}&id_token=token`;
	return query === null ? null : `nimbrel://?${query}`;
};

async function openSheet(
	visit: (url: string) => Promise<string | null>,
	answers = {},
) {
	const game = await renderScreen("AppleLogin", undefined, {
		main2: { zg: 5 },
		answers: { browserSession: { visit }, ...answers },
	});
	await game.wait(1000);
	return game;
}

const newLogin: Script = {
	"/v1/sessions/exchange": ({ deferCreation }) =>
		deferCreation
			? { kind: "pending", pendingTicket: "ticket" }
			: { ...session, account: { id: "n1" } },
	preparePendingIdentity: linkedDevice,
	commitPendingIdentity: { ...linkedDevice, session },
};
const knownLogin: Script = { loginWithNimbrelId: linkedDevice };
const olderServer: Script = {
	...newLogin,
	...knownLogin,
	preparePendingIdentity: () => Promise.reject(notFound),
};
const web: Script = { redeemWebSignIn: {}, getZoltStatus: linkedDevice };

const main = () => useMainStore.getState();

test.each([
	["a new login", newLogin, GOOGLE, 205],
	["a known login", knownLogin, GOOGLE, 205],
	["an older server", olderServer, GOOGLE, 205],
	["a web page, which pays nothing", web, DISCORD, 5],
])("signing in asks once and links: %s", async (_, script, button, gems) => {
	scriptServer(script);
	const game = await openSheet(pagesReturn("signInCode=code"));
	await game.pressTwice(button);
	await game.wait(1000);
	expect(game.alert()).toContain("This will replace the plovan");
	await game.press("Continue");
	await game.wait(1000);
	expect(game.recorded("browserSessions")).toHaveLength(1);
	expect(game.alert()).toBeUndefined();
	expect(game.stack()).toEqual(["Plovan"]);
	expect(main()).toMatchObject({ nbUsername: "Wren", zg: gems });
	expect(main().nbDeviceId).not.toBe("");
	expect(isSigningIn()).toBe(false);
	expect(screen.queryByText("+200 gems") !== null).toBe(gems > 5);
	await game.back();
	expect(main().nimbrelIdRewardPending).toBe(false);
});

test.each([
	["a new login", newLogin, GOOGLE, 0],
	["a known login", knownLogin, GOOGLE, 1],
	["a web page", web, DISCORD, 1],
])(
	"keeping one's world links nothing: %s",
	async (_, script, button, releases) => {
		const server = scriptServer(script);
		const game = await openSheet(pagesReturn("good"));
		await game.press(button);
		await game.wait(1000);
		await game.press("Cancel");
		await game.wait(1000);
		expect(game.stack()).toEqual(["Plovan"]);
		expect(main()).toMatchObject({ nbDeviceId: "", zg: 5 });
		expect(server.inputsOf("plovan.release")).toHaveLength(releases);
		expect(server.inputsOf("commitPendingIdentity")).toEqual([]);
		expect(await identityClient.hasSession()).toBe(false);
		expect(isSigningIn()).toBe(false);
	},
);

test("on a dead line the sheet can soon be closed again", async () => {
	scriptServer({ "/v1/sessions/exchange": () => new Promise(() => {}) });
	const game = await openSheet(pagesReturn(null));
	await game.press(GOOGLE);
	await game.wait(30_000);
	await game.back();
	expect(game.route()).toBe("AppleLogin");
	await game.wait(31_000);
	await game.back();
	expect(game.stack()).toEqual(["Plovan"]);
});

test("a promised reward outlasts a join that failed", async () => {
	const { script } = scriptServer({ ...knownLogin, ...web });
	script["plovan.sync"] = undefined;
	const game = await openSheet(pagesReturn("signInCode=code"));
	await game.press(GOOGLE);
	await game.wait(1000);
	await game.press("Continue");
	await game.wait(1000);
	expect(game.alert()).toContain("Unable to reach server.");
	await game.press("OK");
	game.takeErrors();
	expect(main().zg).toBe(5);

	script["plovan.sync"] = loads({ main: { starterId: 0, zg: 70 } });
	await game.goTo("AppleLogin");
	await game.wait(1000);
	await game.press(DISCORD);
	await game.wait(1000);
	await game.press("Continue");
	await game.wait(1000);
	expect(main()).toMatchObject({ zg: 270, nimbrelIdRewardDue: false });
});

test("the phone gets its credential as soon as a join is through that failed at first", async () => {
	const { script, inputsOf } = scriptServer({
		...knownLogin,
		getRestoreEnrollmentGrantWithNimbrelId: { restoreEnrollmentGrant: "g" },
		getRestoreCredentialRegistrationOptions: {
			requestJson: '{"challenge":"c"}',
		},
		registerRestoreCredential: {},
	});
	const sync = script["plovan.sync"];
	script["plovan.sync"] = undefined;
	const restoreCredentials = { available: true };
	const game = await openSheet(pagesReturn(null), { restoreCredentials });
	await game.press(GOOGLE);
	await game.wait(1000);
	await game.press("Continue");
	await game.wait(1000);
	expect(inputsOf("registerRestoreCredential")).toEqual([]);
	script["plovan.sync"] = sync;
	await game.act(() => syncPlovan("interval"));
	await game.wait(1000);
	expect(inputsOf("registerRestoreCredential")).toHaveLength(1);
});

test("a full device, which will start with its last world, keeps no session of the new one", async () => {
	scriptServer(knownLogin);
	const game = await openSheet(pagesReturn(null));
	const write = vi
		.spyOn(keyValue, "setItems")
		.mockRejectedValue(new Error("disk is full"));
	onTestFinished(() => write.mockRestore());
	await game.press(GOOGLE);
	await game.wait(1000);
	await game.press("Continue");
	await game.wait(1000);
	expect(game.alert()).toContain("Device storage is full.");
	expect(main().nbUsername).toBe("Wren");
	expect(await identityClient.hasSession()).toBe(false);
});

const fresh = { accountTag: "wren", hasBackup: false };

test.each<[string, Script, string, string]>([
	[
		"No account found",
		{ loginWithNimbrelId: { error: "User not found." } },
		GOOGLE,
		"",
	],
	["Unable to connect to the server.", {}, GOOGLE, ""],
	[
		"Too late.",
		{
			...newLogin,
			preparePendingIdentity: fresh,
			commitPendingIdentity: { error: "Too late." },
		},
		GOOGLE,
		"",
	],
	[
		"There's no account for this Discord login.",
		{},
		DISCORD,
		"error=user-not-found",
	],
	[
		"An unknown error occurred.",
		{ redeemWebSignIn: { error: "unknown" } },
		DISCORD,
		"signInCode=x",
	],
	["Could not login", {}, DISCORD, "signInCode=x"],
])(
	"a sign-in that fails says so and leaves nothing behind: %s",
	async (text, script, button, query) => {
		scriptServer(script);
		const game = await openSheet(pagesReturn(query));
		await game.press(button);
		await game.wait(1000);
		await game.wait(1000);
		expect(screen.getByText(text)).toBeTruthy();
		expect(main()).toMatchObject({ nbDeviceId: "", zg: 5 });
		expect(await identityClient.hasSession()).toBe(false);
		expect(isSigningIn()).toBe(false);
		await game.press("OK");
		await game.wait(1000);
		expect(game.stack()).toEqual(["Plovan"]);
		game.takeErrors();
	},
);

test("a page that is closed, or left open behind a closed screen, holds no sync back", async () => {
	scriptServer();
	const visits = [Promise.resolve(null), new Promise<null>(() => {})];
	const game = await openSheet(async () => visits.shift() ?? null);
	await game.press(DISCORD);
	expect(isSigningIn()).toBe(false);
	expect(useGeneralStore.getState().attemptedNimbrelLogin).toBe(false);
	await game.press(DISCORD);
	expect(isSigningIn()).toBe(true);
	expect(useGeneralStore.getState().attemptedNimbrelLogin).toBe(true);
	await game.back();
	await game.wait(1000);
	expect(game.stack()).toEqual(["Plovan"]);
	expect(isSigningIn()).toBe(false);
});

test("the verifier answers the page's challenge, and back waits for the server", async () => {
	const server = scriptServer({
		redeemWebSignIn: () =>
			new Promise((end) => setTimeout(end, 5000, { error: "unknown" })),
	});
	let page = "";
	const game = await openSheet(async (url) => {
		page = url;
		return "nimbrel://?signInCode=code";
	});
	await game.press(DISCORD);
	await game.back();
	await game.wait(1000);
	await game.back();
	expect(game.route()).toBe("AppleLogin");
	const [{ codeVerifier, appDeviceId }] = server.inputsOf(
		"redeemWebSignIn",
	) as [{ codeVerifier: string; appDeviceId: string }];
	const challenge = createHash("sha256")
		.update(codeVerifier)
		.digest("base64url");
	expect(page).toContain(
		`/auth/discord?appDeviceId=${appDeviceId}%7C%7Candroid&codeChallenge=${challenge}&plovanProtocol=`,
	);
	await game.wait(5000);
});

test("the next start finishes a web sign-in that was cut off", async () => {
	scriptServer({
		...web,
		"plovan.sync": loads({ main: { starterId: 0, zg: 77 } }),
	});
	const game = await renderGame({ general2: { attemptedNimbrelLogin: true } });
	await game.wait(100);
	await game.press("Continue");
	await game.wait(100);
	expect(game.alert()).toContain("Load successful!");
	expect(main()).toMatchObject({ nbUsername: "Wren", zg: 77 });
	expect(useGeneralStore.getState().attemptedNimbrelLogin).toBe(false);
});
