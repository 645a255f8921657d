import { latestReleaseDay } from "../src/data/releaseDays";
import { type TestWorld, weekPets } from "../tools/worlds";
import { test as base, expect } from "./fixtures";
import { Game, PHONE } from "./game";

/** It has never seen the game, but for the release notes, which would open over a loaded world. */
const freshPhone: TestWorld = {
	from: "none",
	general2: { updateSeen: latestReleaseDay(new Date().toISOString())?.id ?? 0 },
};

const test = base.extend<{ phone: (world?: TestWorld) => Promise<Game> }>({
	/** Another phone on the same server. */
	phone: async ({ browser, server }, use) => {
		const games: Game[] = [];
		await use(async (world = freshPhone) => {
			const context = await browser.newContext(PHONE);
			const game = new Game(await context.newPage(), server);
			games.push(game);
			await game.open(world);
			return game;
		});
		for (const { page } of games) await page.context().close();
		expect(games.flatMap((game) => game.takeErrors())).toEqual([]);
	},
});

/** Presses a button that opens providers' pages, and is these persons there, one a page. */
async function beAt(game: Game, button: string | RegExp, ...persons: string[]) {
	let step = () => game.press(button);
	for (const name of persons) {
		const [popup] = await Promise.all([
			game.page.waitForEvent("popup"),
			step(),
		]);
		step = () => popup.getByRole("button", { name }).click();
	}
	await step();
}

async function link(game: Game, provider = "Google", person = "Greta") {
	await game.goTo("Settings");
	await game.press(/Sign in$/);
	await beAt(game, `Sign in with ${provider}`, person);
	await game.press("Done");
	await expect.poll(game.route).toBe("Settings");
}

async function load(game: Game, provider: string, person: string) {
	await game.press("Sign in");
	await beAt(game, `Sign in with ${provider}`, person);
	await expect(game.alert).toContainText("Load successful!");
	await game.press("OK");
	await expect.poll(game.route).toBe("Plovan");
}

const gemsOf = async (game: Game) => (await game.stored("main2")).zg;
const namesOf = async (game: Game) =>
	(await game.stored("pets0")).pets?.map(({ name }) => name);

/** Putting the phone away saves; done once the server holds this text. */
async function save(game: Game, text: string) {
	await game.leaveAndReturn();
	await expect
		.poll(async () => JSON.stringify(await game.server.order("/accounts")))
		.toContain(text);
}

const CLAIMED = '"nimbrelIdRewardClaimed":true';

test("a world is linked for one reward, comes to a fresh phone and is played on both", async ({
	game,
	phone,
}) => {
	await game.open({ main2: { zg: 5 } });
	await link(game);
	await save(game, CLAIMED);

	const second = await phone();
	await load(second, "Google", "Greta");
	expect(await namesOf(second)).toEqual(await namesOf(game));
	expect([await gemsOf(game), await gemsOf(second)]).toEqual([205, 205]);

	await second.goTo("RenamePet", { petId: weekPets.friend.id });
	await second.type("Thistle");
	await second.press("Done");
	await save(second, "Thistle");
	await game.leaveAndReturn();
	await expect.poll(() => namesOf(game)).toContain("Thistle");
});

test("a third phone locks the first, until its own player signs in there", async ({
	game,
	phone,
}) => {
	const stranger = await phone({ from: "started" });
	await link(stranger);
	await save(stranger, CLAIMED);

	await game.open();
	await game.goTo("AppleLogin");
	await beAt(game, "Sign in with Discord", "Dov");
	await save(game, weekPets.friend.name);
	for (const other of await Promise.all([phone(), phone()])) {
		await load(other, "Discord", "Dov");
	}
	await game.reload();
	await expect.poll(game.route).toBe("LockedPlovan");
	const pets = await namesOf(game);
	const locked = game.page.getByText("Your plovan is on another device");

	// Somebody who never played would get this world.
	await game.press("Sign in here");
	await beAt(game, "Sign in with Google", "Gus");
	await expect(game.page.getByText("No account found")).toBeVisible();
	await game.press("OK");
	// Somebody else's world would take its place.
	await game.press("Sign in here");
	await beAt(game, "Sign in with Google", "Greta");
	await expect(game.alert).toContainText("This will replace the plovan");
	await game.press("Cancel");
	await expect.poll(game.route).toBe("LockedPlovan");
	await game.reload();
	await expect(locked).toBeVisible();
	expect(await namesOf(game)).toEqual(pets);

	await game.press("Sign in here");
	await beAt(game, "Sign in with Discord", "Dov");
	await expect.poll(game.route).toBe("Plovan");
	expect(await namesOf(game)).toEqual(pets);
	await game.goTo("RenamePet", { petId: weekPets.friend.id });
	await game.type("Thistle");
	await game.press("Done");
	await save(game, "Thistle");
});

test("a new phone gets the world back by itself from the old one's credential", async ({
	game,
	phone,
}) => {
	const restoreCredentials = { available: true };
	await game.open({ answers: { restoreCredentials } });
	await link(game, "Apple", "Arlo");
	await expect
		.poll(async () => (await game.stored("main2")).restoreCredentialDeviceId)
		.not.toBe("");
	const credential = await game.page.evaluate(
		"plovanAnswers.restoreCredentials.credential",
	);
	const next = await phone({
		from: "none",
		answers: { restoreCredentials: { ...restoreCredentials, credential } },
	});
	await expect(next.alert).toContainText("Welcome back!");
	expect(await namesOf(next)).toEqual(await namesOf(game));
});

test("a player takes a username, buys another, and imports their web pets", async ({
	game,
	page,
}) => {
	async function rename(name: string) {
		await game.type(name);
		await game.press("Update username");
		await expect(game.alert).toContainText("Your username has been saved.");
		await game.press("OK");
	}
	await game.open({ main2: { zg: 1000 } });
	await link(game);
	await game.press(/Set username$/);
	await rename("Wren");
	await game.press(/Wren$/);
	await game.press(/^Get username change/);
	await game.press("Confirm");
	await rename("Robin");
	expect(await game.stored("main2")).toMatchObject({
		zg: 200,
		nbUsername: "Robin",
	});

	await game.press("Import pets from web game");
	await game.press("Start import");
	await game.press("Import");
	await game.press("OK");
	expect(await namesOf(game)).toContain("Tuppence");
	await expect(page.getByText("Import pets from web game")).toHaveCount(0);
});

test("a player changes their player ID and their login", async ({
	game,
	page,
}) => {
	await game.open();
	await link(game);
	await game.press(/^Nimbrel ID/);
	// The stand-in makes up a player ID like "MistyComet886".
	await game.press(/^[A-Za-z]+\d+$/);
	await game.type("Wren77");
	await game.press("Change Player ID");
	await game.press("Confirm");
	await game.press(/^Change Google/);
	await beAt(game, /^Verify with Google/, "Greta", "Gus");
	await game.press("Confirm change");
	await expect(page.getByText("gus@people.example").first()).toBeVisible();
	// The sheet has a "Close" of its own until it has slid away.
	await expect(game.control("Close")).toHaveCount(1);
	await game.press("Close");
	await expect(game.control(/Wren77$/i)).toBeVisible();
});

test("a linked player's chat is still there after a restart", async ({
	game,
	page,
}) => {
	const chat = { petId: weekPets.friend.id };
	const said = page.getByText("I watered the basil", { exact: true });
	await game.open();
	await link(game);
	await game.goTo("PetChat", chat);
	await expect(page.getByRole("progressbar")).toHaveCount(0);
	await game.type("I watered the basil");
	await game.press("Send");
	await expect
		.poll(async () => (await game.stored("general2")).numPetMsgsSent)
		.toBe(1);
	await game.reload();
	await game.goTo("PetChat", chat);
	await expect(said).toBeVisible();
});

test("while the server is away, older messages are asked for only when the end is reached anew", async ({
	game,
	page,
}) => {
	await game.open();
	await link(game);
	const msgs = Array.from({ length: 30 }, (_, index) => ({
		id: `${index}`,
		role: 2,
		text: `Pebble ${index}`,
	}));
	let asked = 0;
	await page.route(/public\.getPetMsgs/, (route) => {
		asked += 1;
		if (asked > 1) return route.abort();
		const data = { msgs, nextOffset: 30, hasMore: true };
		return route.fulfill({ json: [{ result: { data } }] });
	});
	await game.goTo("PetChat", { petId: weekPets.friend.id });
	const scrollTo = (text: string) =>
		page.getByText(text, { exact: true }).scrollIntoViewIfNeeded();
	for (let round = 0; round < 2; round++) {
		const before = asked;
		await scrollTo("Pebble 29");
		await expect.poll(() => asked).toBeGreaterThan(before);
		await expect(page.getByRole("alert")).toHaveText("Can't reach server.");
		// A slow list may tell its end twice. A chat that asks by itself never rests.
		await expect(async () => {
			const soFar = asked;
			await page.waitForTimeout(1000);
			expect(asked).toBe(soFar);
		}).toPass();
		await scrollTo("Pebble 0");
	}
});

test("a deleted account leaves every phone at onboarding, with nothing to sign in to", async ({
	game,
	phone,
}) => {
	await game.open();
	await link(game);
	await save(game, CLAIMED);
	const second = await phone();
	await load(second, "Google", "Greta");

	await game.press("Delete account");
	await game.press("Confirm");
	await beAt(game, "Sign in with Google", "Greta");
	await expect.poll(game.route).toBe("NewGameOrLogin");
	await second.leaveAndReturn();
	await expect.poll(second.route).toBe("NewGameOrLogin");

	await game.press("Sign in");
	await beAt(game, "Sign in with Google", "Greta");
	await expect(game.page.getByText("No account found")).toBeVisible();
});

test("the first download holds no account screen, account font or server client", async ({
	server,
}) => {
	const read = async (path: string) =>
		(await fetch(server.address + path)).text();
	const scripts = (await read("/")).match(/(?<=src=")[^"]+\.js/g) ?? [];
	const code = (await Promise.all(scripts.map(read))).join("");
	const marks = [
		"nimbrelIdRewardClaimed",
		"playerIdAvailability",
		"Outfit_400Regular",
		"TRPCClientError",
	];
	// The first is the game's own: the search does find what is there.
	expect(marks.filter((mark) => code.includes(mark))).toEqual([marks[0]]);
});
