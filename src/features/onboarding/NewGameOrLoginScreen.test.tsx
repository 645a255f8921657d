import { expect, test } from "vitest";
import { identityClient } from "#/services/account/identityClient";
import { renderGame } from "#/testing/renderScreen";
import { scriptServer, session } from "#/testing/scriptedServer";

test.each([
	["is ended if a deleted game has left it", "", false],
	[
		"stays with who has just signed in to an account without one",
		"phone",
		true,
	],
])("a new world begins, and the session %s", async (_, nbDeviceId, stays) => {
	scriptServer({});
	const game = await renderGame({ from: "none", main2: { nbDeviceId } });
	await identityClient.acceptSession(session);
	await game.press("Start");
	await game.wait(100);
	expect(game.recorded("analytics")).toContainEqual(
		expect.objectContaining({
			event: "StartNewGame",
			properties: expect.objectContaining({ nimbrelIdSession: true }),
		}),
	);
	expect(await identityClient.hasSession()).toBe(stays);
});
