import { expect, test } from "vitest";
import { identityClient } from "#/services/account/identityClient";
import { renderGame } from "#/testing/renderScreen";
import { scriptServer, session } from "#/testing/scriptedServer";

test("a new world doesn't take over the session that a deleted game has left", async () => {
	scriptServer({});
	const game = await renderGame("none");
	await identityClient.acceptSession(session);
	await game.press("Start");
	await game.wait(100);
	expect(game.recorded("analytics")).toContainEqual(
		expect.objectContaining({
			event: "StartNewGame",
			properties: expect.objectContaining({ nimbrelIdSession: true }),
		}),
	);
	expect(await identityClient.hasSession()).toBe(false);
});
