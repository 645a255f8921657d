import { expect, test, vi } from "vitest";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { renderScreen, screen, weekPets } from "#/testing/renderScreen";

const chat = { petId: weekPets.friend.id };

test("the month's last message brings the limit, and a bonus is paid once", async () => {
	const data = { msg: "Hello, you!", assistantMsgId: "r", token: "" };
	vi.stubGlobal(
		"fetch",
		vi.fn(async () => ({ ok: true, json: async () => [{ result: { data } }] })),
	);
	const game = await renderScreen("PetChat", chat, { main2: { zg: 400 } });
	await game.act(() =>
		useGeneralStore.getState().set({ numPetMsgsSent: 2999 }),
	);
	await game.wait(700);
	await game.type("hi");
	await game.press("Send");
	await game.wait(500);
	screen.getByText("Hello, you!");
	await game.pressTwice(/Unlock for/);
	await game.press("Unlock");
	expect(useMainStore.getState().zg).toBe(0);
	expect(useGeneralStore.getState()).toMatchObject({
		numPetMsgsSent: 3000,
		bonusPetMsgs: 3000,
	});
	vi.unstubAllGlobals();
});

test("offline, a message stays uncounted, and a failed clearing brings it back", async () => {
	const game = await renderScreen("PetChat", chat);
	await game.wait(700);
	await game.type("a long day");
	await game.press("Send");
	await game.wait(500);
	await game.press("Delete");
	await game.press("Yes");
	await game.wait(500);
	screen.getByText("a long day");
	screen.getByText("Can't reach server.");
	expect(useGeneralStore.getState().numPetMsgsSent).toBe(0);
});
