import { expect, test, vi } from "vitest";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import {
	renderScreen,
	type ScreenGame,
	screen,
	weekPets,
} from "#/testing/renderScreen";
import { loads, scriptServer } from "#/testing/scriptedServer";

const chat = { petId: weekPets.friend.id };
const reply = { msg: "Hello, you!", assistantMsgId: "r", token: "" };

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
	await game.act(() => {
		useMainStore.getState().set({ nbDeviceId });
		useGeneralStore.getState().set({ petMsgToken: "what the pet remembers" });
	});
	await game.press("Delete");
	await game.press("Yes");
	await game.wait(500);
	expect(useGeneralStore.getState().petMsgToken).toBe("");
	expect(screen.queryAllByText("a long day")).toHaveLength(nbDeviceId ? 1 : 0);
	expect(screen.queryAllByText("Can't reach server.")).toHaveLength(
		nbDeviceId ? 1 : 0,
	);
});

const linked = { main2: { nbDeviceId: "phone" } };
const joining = {
	...linked,
	plovanSync1: { pendingJoin: { appDeviceId: "phone", accountTag: "wren" } },
};

test("words go to no account before its join is through, nor after it has brought another world", async () => {
	const server = scriptServer({ "plovan.sync": undefined, msgPet: reply });
	const game = await renderScreen("PetChat", chat, joining);
	await game.wait(700);
	await game.type("a long day");
	await game.press("Send");
	await game.wait(500);
	screen.getByText("Can't reach server.");
	expect(await reopen(game)).toBe("a long day");
	const theirs = { main: { starterId: 0, backupId: "theirs" } };
	server.script["plovan.sync"] = loads(theirs);
	await game.press("Send");
	await game.wait(500);
	expect(game.stack()).not.toContain("PetChat");
	expect(server.inputsOf("msgPet")).toEqual([]);
});

test("a message that is stored only after the history was deleted is deleted, too", async () => {
	const stored: string[] = [];
	scriptServer({
		getPetMsgs: { msgs: [] },
		msgPet: async () => {
			await new Promise((end) => setTimeout(end, 2000));
			stored.push("a long day");
			return reply;
		},
		clearHistory: () => stored.splice(0),
	});
	const game = await renderScreen("PetChat", chat, linked);
	await game.wait(700);
	await game.type("a long day");
	await game.press("Send");
	await game.press("Delete");
	await game.press("Yes");
	await game.wait(3000);
	expect(stored).toEqual([]);
});

test.each([
	["swallows everything", () => new Promise(() => {}), linked],
	["swallows a join", () => new Promise(() => {}), joining],
	[
		"dies within the answer",
		async () => new Response(new ReadableStream(), { status: 200 }),
		linked,
	],
])(
	"on a line that %s the player can soon write again",
	async (_, answer, world) => {
		vi.stubGlobal("fetch", vi.fn(answer));
		const game = await renderScreen("PetChat", chat, world);
		const canSend = () =>
			screen.getByRole("button", { name: "Send" }).ariaDisabled !== "true";
		await game.type("a long day");
		await game.wait(30_000);
		expect(canSend()).toBe(false);
		await game.wait(31_000);
		screen.getByText("Can't reach server.");
		expect(canSend()).toBe(true);
		vi.unstubAllGlobals();
	},
);

/** What stands in the field when the player comes back. */
async function reopen(game: ScreenGame): Promise<string> {
	await game.back();
	await game.goTo("PetChat", chat);
	await game.wait(700);
	return screen.getByRole<HTMLInputElement>("textbox").value;
}

test("what is written outlasts the chat until it has arrived, however often it was sent in vain", async () => {
	const game = await renderScreen("PetChat", chat);
	const post = async (words: string) => {
		await game.type(words);
		await game.pressTwice("Send");
		await game.wait(500);
	};
	await game.wait(700);
	await game.type("a long day");
	expect(await reopen(game)).toBe("a long day");
	await post("a long day");
	screen.getByText("Can't reach server.");
	await post("hello?");
	await game.type("and");
	expect(await reopen(game)).toBe("a long day\nhello?\nand");

	const data = { msg: "Hello, you!", assistantMsgId: "r", token: "" };
	const heard = vi.fn(async () => ({
		ok: true,
		json: async () => [{ result: { data } }],
	}));
	vi.stubGlobal("fetch", heard);
	await game.press("Send");
	await game.wait(500);
	expect(await reopen(game)).toBe("");

	heard.mockRejectedValue(new TypeError("Failed to fetch"));
	await post("never mind");
	await game.type("hi");
	await game.press("Delete");
	await game.press("Yes");
	expect(await reopen(game)).toBe("hi");
	vi.unstubAllGlobals();
});

test("after many messages in vain a pet still hears every word", async () => {
	const game = await renderScreen("PetChat", chat);
	const heard = new Set<string>();
	const listen = async (_: unknown, { body }: { body: string }) => {
		const { msgs } = JSON.parse(body)[0];
		for (const { content } of msgs) heard.add(content);
		const data = { msg: "I hear", assistantMsgId: `${heard.size}`, token: "" };
		return { ok: true, json: async () => [{ result: { data } }] };
	};
	const post = async (words?: string) => {
		if (words) await game.type(words);
		await game.press("Send");
		await game.wait(500);
	};
	await game.wait(700);
	const said = ["a", "b", "c", "d", "e", "f"].map((it) => it.repeat(300));
	for (const words of said) await post(words);
	vi.stubGlobal("fetch", vi.fn(listen));
	await post("Hello?");
	expect(await reopen(game)).toBe(said.slice(0, 2).join("\n"));
	await post();
	expect(screen.getByRole<HTMLInputElement>("textbox").value).toBe(said[1]);
	await post();
	expect(await reopen(game)).toBe("");
	expect([...heard]).toEqual(expect.arrayContaining([...said, "Hello?"]));
	vi.unstubAllGlobals();
});
