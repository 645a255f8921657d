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

test.each([
	["without an account a clearing deletes", ""],
	["with an account a failed clearing brings it back", "install"],
])("offline, a message stays uncounted; %s", async (_, nbDeviceId) => {
	const game = await renderScreen("PetChat", chat);
	await game.wait(700);
	await game.type("a long day");
	await game.press("Send");
	await game.wait(500);
	screen.getByText("a long day");
	expect(useGeneralStore.getState().numPetMsgsSent).toBe(0);
	await game.act(() => useMainStore.getState().set({ nbDeviceId }));
	await game.press("Delete");
	await game.press("Yes");
	await game.wait(500);
	expect(screen.queryAllByText("a long day")).toHaveLength(nbDeviceId ? 1 : 0);
	expect(screen.queryAllByText("Can't reach server.")).toHaveLength(
		nbDeviceId ? 1 : 0,
	);
});

test("an unsent message outlasts the chat, until it has arrived", async () => {
	const game = await renderScreen("PetChat", chat);
	await game.wait(700);
	await game.type("a long day");
	const reopen = async () => {
		await game.back();
		await game.goTo("PetChat", chat);
		await game.wait(700);
		return screen.getByRole<HTMLInputElement>("textbox").value;
	};
	expect(await reopen()).toBe("a long day");
	await game.press("Send");
	await game.wait(500);
	screen.getByText("Can't reach server.");
	expect(await reopen()).toBe("a long day");
	const data = { msg: "Hello, you!", assistantMsgId: "r", token: "" };
	vi.stubGlobal(
		"fetch",
		vi.fn(async () => ({ ok: true, json: async () => [{ result: { data } }] })),
	);
	await game.press("Send");
	await game.wait(500);
	expect(await reopen()).toBe("");
	vi.unstubAllGlobals();
});
