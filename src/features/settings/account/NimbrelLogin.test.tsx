import { expect, test } from "vitest";
import { identityClient } from "#/services/account/identityClient";
import { useMainStore } from "#/state/main";
import { renderScreen, screen } from "#/testing/renderScreen";
import { type Script, scriptServer, session } from "#/testing/scriptedServer";
import "#/platform/browserSession";

const signedIn = async (url: string) =>
	`app://#id_token=token&state=${new URL(url, "http://server").searchParams.get("state")}`;

async function setUp(script: Script, visit = signedIn, plovanSync1 = {}) {
	const server = scriptServer(script);
	const game = await renderScreen("Settings", undefined, {
		main2: { nbDeviceId: "phone", zg: 5 },
		plovanSync1,
		answers: { browserSession: { visit } },
	});
	expect(screen.getByText("Get 200 gems")).toBeTruthy();
	await game.press(/Set up$/);
	await game.wait(1000);
	await game.pressTwice("Continue with Google");
	return Object.assign(game, server);
}

test.each<[string, Script]>([
	["a known login", { "plovan.linkNimbrelId": { ok: true } }],
	[
		"a new login",
		{
			"/v1/sessions/exchange": { kind: "pending", pendingTicket: "ticket" },
			commitPendingIdentity: { ok: true, session },
		},
	],
])(
	"linking %s pays once, and says so after the sheet has gone",
	async (_, script) => {
		const game = await setUp(script);
		expect(useMainStore.getState().zg).toBe(205);
		expect(screen.queryByText("+200 gems")).toBeNull();
		await game.wait(1000);
		await game.press("Done");
		expect(screen.queryByText("Get 200 gems")).toBeNull();
		await game.press(/wren7$/);
		expect(game.route()).toBe("NimbrelId");
	},
);

test.each([
	["Google account already used", { error: "other_id" }],
	["Something went wrong.", { error: "Invalid token." }],
	["Unable to connect to the server.", undefined],
])(
	"a link that fails pays nothing and keeps no session: %s",
	async (text, answer) => {
		const game = await setUp({ "plovan.linkNimbrelId": answer });
		await game.wait(1000);
		expect(screen.getByText(text)).toBeTruthy();
		expect(useMainStore.getState().zg).toBe(5);
		expect(await identityClient.hasSession()).toBe(false);
		game.takeErrors();
	},
);

test("a link that never ends leaves no Nimbrel ID that would pass for the player's own", async () => {
	const game = await setUp({
		"plovan.linkNimbrelId": () => new Promise(() => {}),
	});
	await game.wait(1000);
	expect(game.inputsOf("plovan.linkNimbrelId")).toHaveLength(1);
	expect(await identityClient.hasSession()).toBe(false);
});

test("who closes the sheet while a provider asks links nothing", async () => {
	let answer = () => {};
	const game = await setUp({}, async (url) => {
		await new Promise<void>((resolve) => {
			answer = resolve;
		});
		return signedIn(url);
	});
	await game.back();
	await game.wait(1000);
	answer();
	await game.wait(1000);
	expect(game.inputsOf("/v1/sessions/exchange")).toEqual([]);
});

test("nothing is linked before a join is through: the server would link the account that is left", async () => {
	const pendingJoin = { appDeviceId: "phone", accountTag: "wren" };
	const game = await setUp({ "plovan.sync": undefined }, signedIn, {
		pendingJoin,
	});
	await game.wait(1000);
	expect(screen.getByText("Unable to connect to the server.")).toBeTruthy();
	expect(game.inputsOf("/v1/sessions/exchange")).toEqual([]);
	expect(game.inputsOf("plovan.linkNimbrelId")).toEqual([]);
});
