import { expect, test, vi } from "vitest";
import { keyValue } from "#/platform/keyValue";
import { useMainStore } from "#/state/main";
import { renderScreen, screen } from "#/testing/renderScreen";
import { loads, type Script, scriptServer } from "#/testing/scriptedServer";

const BUY = /^Get username change/;
const status = (cost: number) => ({
	kind: "ready",
	userId: "u1",
	username: "Wren",
	cost,
});

async function open(cost: number, script: Script = {}, zg = 1200) {
	const server = scriptServer({
		"plovan.usernameChangeStatus": status(cost),
		...script,
	});
	const game = await renderScreen("SetUsername", undefined, {
		main2: { nbDeviceId: "phone", zg },
	});
	await game.wait(100);
	async function press(name: string | RegExp) {
		await game.pressTwice(name);
		await game.wait(100);
	}
	return { game, server, press };
}

const main = () => useMainStore.getState();

test("only a sound, new name is sent, and without its blanks", async () => {
	const { game, server, press } = await open(0, {
		"plovan.changeUsername": { kind: "success" },
	});
	for (const name of ["ab", "a".repeat(16), "Zoë", "a b c", "wREN"]) {
		await game.type(name);
		await press("Update username");
		expect(screen.getByRole("alert").textContent).toMatch(
			name === "wREN" ? /different/ : /3–15/,
		);
	}
	await game.type(" Pip7 ");
	await press("Update username");
	expect(server.inputsOf("plovan.changeUsername")).toMatchObject([
		{ username: "Pip7", previousUsername: "Wren", cost: 0 },
	]);
	expect(game.alert()).toContain("Your username has been saved.");
	expect(game.stack()).toEqual(["Plovan"]);
});

test("a purchase that breaks off twice is paid once and sent as the same request", async () => {
	const { game, server, press } = await open(1000);
	const { script } = server;
	const sync = script["plovan.sync"];
	script["plovan.sync"] = undefined;
	await press(BUY);
	await press("Confirm");
	expect(server.inputsOf("plovan.buyUsernameChange")).toEqual([]);
	expect(JSON.parse(localStorage.main2).state).toMatchObject({
		zg: 200,
		pendingUsernameChange: { gemBalance: 1200 },
	});

	script["plovan.sync"] = sync;
	await press("Retry");
	script["plovan.buyUsernameChange"] = { kind: "success" };
	script["plovan.usernameChangeStatus"] = status(0);
	await press("Retry");
	const [lost, again] = server.inputsOf("plovan.buyUsernameChange");
	expect(again).toEqual(lost);
	expect(main()).toMatchObject({ zg: 200, pendingUsernameChange: null });
	expect(screen.getByRole("textbox", { name: "New username" })).toBeTruthy();
	game.takeErrors();
});

test("a refusal refunds, also after the screen was left", async () => {
	const refusal = { kind: "error", error: "No." };
	const { game, press } = await open(1000, {
		"plovan.buyUsernameChange": () =>
			new Promise((end) => setTimeout(end, 2000, refusal)),
	});
	await press(BUY);
	await press("Confirm");
	await game.back();
	expect(main().zg).toBe(200);
	await game.wait(3000);
	expect(main()).toMatchObject({ zg: 1200, pendingUsernameChange: null });
});

test("whoever turns out to have no account after paying has the gems back, and is told why", async () => {
	const { server, press } = await open(1000);
	server.script["plovan.sync"] = { kind: "unlinked" };
	await press(BUY);
	await press("Confirm");
	expect(server.inputsOf("plovan.buyUsernameChange")).toEqual([]);
	expect(main()).toMatchObject({
		zg: 1200,
		nbDeviceId: "",
		pendingUsernameChange: null,
	});
	screen.getByText("Sign in to change your username.");
});

test("the server hears of no change that the device couldn't note", async () => {
	const { game, server, press } = await open(0);
	const full = vi
		.spyOn(keyValue, "setItems")
		.mockRejectedValue(new Error("Full"));
	await game.type("Pip");
	await press("Update username");
	full.mockRestore();
	expect(server.inputsOf("plovan.changeUsername")).toEqual([]);
	game.takeErrors();
});

test("999 gems buy nothing", async () => {
	const { game, press } = await open(1000, {}, 999);
	await press(BUY);
	expect(game.alert()).toContain("Not enough gems.");
	expect(main()).toMatchObject({ zg: 999, pendingUsernameChange: null });
});

test("the account is asked for under the id that a late join has brought", async () => {
	const { script, inputsOf } = scriptServer({
		"plovan.usernameChangeStatus": status(0),
		"plovan.sync": undefined,
	});
	const game = await renderScreen("SetUsername", undefined, {
		main2: { nbDeviceId: "copy" },
		plovanSync1: { pendingJoin: { appDeviceId: "copy", accountTag: "wren" } },
	});
	await game.wait(100);
	const { account, revision } = loads({});
	script["plovan.sync"] = ({ appDeviceId }) =>
		appDeviceId === "copy"
			? { kind: "upload", account, appDeviceId: "own" }
			: { kind: "saved", account, revision };
	await game.press("Try again");
	await game.wait(100);
	expect(inputsOf("plovan.usernameChangeStatus")).toEqual([
		{ appDeviceId: "own" },
	]);
	game.takeErrors();
});
