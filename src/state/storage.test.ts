/*
 * Tests the stores together with their reading and writing, against a device held in memory.
 * `device` keeps the texts, `unreadable` names keys whose reading throws, and `room` limits the
 * total size. The modules are reset before each test, so `start` imports fresh stores that read
 * whatever the test has put on the device. Reads and writes run in the background, hence a test
 * calls `settle` or waits for a result before it looks at the device.
 */
import { createCipheriv, createHash } from "node:crypto";
import { beforeEach, expect, test, vi } from "vitest";

const device = new Map<string, string>();
const unreadable = new Set<string>();
/** How many characters the device takes. */
let room = Number.POSITIVE_INFINITY;

/**
 * Counts the texts but not the keys, and leaves out the text being replaced. With room for 10 and
 * 6 taken by others, a text of 5 throws and the old one stays.
 */
function put(key: string, text: string) {
	const others = [...device].filter(([other]) => other !== key);
	const taken = others.reduce((sum, [, { length }]) => sum + length, 0);
	if (taken + text.length > room) {
		throw new DOMException("Exceeded", "QuotaExceededError");
	}
	device.set(key, text);
}

/**
 * Measures as `put` does, so that a test can set `room` to a known margin above it.
 */
const takenRoom = () =>
	[...device.values()].reduce((sum, { length }) => sum + length, 0);

beforeEach(() => {
	device.clear();
	unreadable.clear();
	room = Number.POSITIVE_INFINITY;
	// The stores are made when their modules load; without this, `start` would hand back those of
	// the previous test.
	vi.resetModules();
	// Must come before the spies below, which it would otherwise undo.
	vi.restoreAllMocks();
	vi.unstubAllEnvs();
	vi.spyOn(console, "warn").mockImplementation(() => {});
	// Fixes the language, as the tests compare the titles of alerts word for word.
	vi.stubGlobal("navigator", { languages: ["en"] });
	vi.stubGlobal("localStorage", {
		getItem(key: string) {
			if (unreadable.has(key)) throw new Error("Disk");
			return device.get(key) ?? null;
		},
		setItem: put,
		removeItem: (key: string) => device.delete(key),
	});
});

/** Starts the app anew on what the device holds. Reading ends after `reading`. */
async function start(reading?: Promise<unknown>) {
	// The delay has to be in place before the stores are imported, because they read their
	// documents as soon as they are made.
	const { keyValue } = await import("#/platform/keyValue");
	const read = keyValue.getItem;
	vi.spyOn(keyValue, "getItem").mockImplementation(async (key) => {
		await reading;
		return read(key);
	});
	const { useMainStore: main } = await import("./main");
	const { usePetStore: pets } = await import("./pets");
	const { useShopStore: shop } = await import("./shop");
	return { keyValue, main, pets, shop };
}

/** Lets every read and write that is under way end. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

/**
 * A name that the device doesn't hold gives null.
 */
const stored = (name: string) => JSON.parse(device.get(name) ?? "null");
const document = (state: object, version = 0) =>
	JSON.stringify({ state, version });

async function reports() {
	const { recordingsOf } = await import("#/platform/recordings");
	return recordingsOf<{ message: string; tags: object }>("crashReports");
}

/**
 * Answers each alert with its last button while collecting the titles, so the queue is empty
 * afterwards and the next call gives only newer alerts.
 */
async function alertTitles() {
	const { frontAlert, answerAlert } = await import("#/platform/alertQueue");
	const titles = [];
	for (let alert = frontAlert(); alert; alert = frontAlert()) {
		titles.push(alert.title);
		answerAlert(alert.id, alert.buttons.at(-1)?.onPress);
	}
	return titles;
}

test("a first start writes the whole initial document, an absent field left out", async () => {
	const { shop, main } = await start();
	await settle();
	expect(shop.getState()._hasHydrated).toBe(true);
	// Compared as text, since the order of the fields counts too.
	expect(device.get("shop3")).toBe(
		'{"state":{"version":1,"itemIds":[],"lastRefresh":"","lastForceRefresh":"","refreshCount":0,"boughtMap":{},"_hasHydrated":true},"version":0}',
	);
	expect(stored("main2").state).not.toHaveProperty("onboardingState");
	expect(main.getState().createdAt).toBe(stored("main2").state.createdAt);
	main.getState().set({ onboardingState: {} as never });
	await settle();
	// The field starts as `undefined` in the initial state. JSON leaves it out, but its place
	// before `createdAt` is kept for when it gets a value.
	const fields = Object.keys(stored("main2").state);
	expect(fields.indexOf("onboardingState")).toBe(
		fields.indexOf("createdAt") - 1,
	);
});

test("a document replaces the initial fields that it holds, and keeps what this version doesn't know", async () => {
	device.set("shop3", document({ boughtMap: { 190: 2 }, fromNewerApp: [1] }));
	const { shop } = await start();
	await settle();
	expect(shop.getState()).toMatchObject({ boughtMap: { 190: 2 }, itemIds: [] });
	expect(stored("shop3").state.fromNewerApp).toEqual([1]);
});

test.each([
	["the device can't read", undefined],
	["no JSON", '{"state":private}'],
	["no state", "{}"],
	["neither plain nor enciphered", "hello"],
])(
	"an unreadable document stays as it is, and the player is told: %s",
	async (_, text) => {
		// Here the document itself is sound, and only reading it throws.
		if (!text) unreadable.add("pets0");
		device.set("pets0", text ?? document({ pets: [{ id: "a" }] }));
		// A second store fails as well: there are two reports, yet the player sees one alert.
		device.set("shop3", "{broken too}");
		vi.stubGlobal("navigator", { languages: ["de"] });
		const before = device.get("pets0");
		const { pets, shop } = await start();
		// The cipher loads late on a busy machine.
		await vi.waitFor(
			async () => expect(await reports()).toHaveLength(2),
			20_000,
		);
		// A change in a store whose document couldn't be read must not overwrite that document.
		pets.getState().set({ sortBy: null });
		await settle();
		expect(device.get("pets0")).toBe(before);
		expect(shop.getState()._hasHydrated).toBe(false);
		await vi.waitFor(async () =>
			expect(await alertTitles()).toEqual(["Da ist etwas schiefgelaufen"]),
		);
		expect((await reports()).map(({ tags }) => tags)).toEqual(
			expect.arrayContaining([
				{ store: "pets0", hydration: "failed" },
				{ store: "shop3", hydration: "failed" },
			]),
		);

		// The message of a JSON error can quote the text it failed on, and the player's data must
		// not reach a report.
		expect(JSON.stringify(await reports())).not.toContain("private");

		// Starting over is a choice: it replaces the document.
		unreadable.clear();
		pets.getState().reset();
		await settle();
		expect(pets.getState()._hasHydrated).toBe(true);
		expect(stored("pets0").state.pets).toEqual([]);
	},
);

test("a change before the document was read is not written, and the document wins", async () => {
	device.set("main2", document({ sm: 50 }));
	let endReading = () => {};
	const { main } = await start(
		new Promise<void>((resolve) => {
			// A promise runs its executor at once, so `endReading` is set before `start` is
			// called.
			endReading = resolve;
		}),
	);
	main.getState().set({ sm: 1, zg: 7 });
	await settle();
	expect(main.getState()._hasHydrated).toBe(false);
	expect(stored("main2").state).toEqual({ sm: 50 });
	endReading();
	await settle();
	// `sm` stands in the document, so its 50 replaces the early 1. `zg` doesn't, so the early 7
	// stays and is now written.
	expect(stored("main2").state).toMatchObject({ sm: 50, zg: 7 });
});

test("a document of another version is set aside before the store writes its own", async () => {
	// The pets store names no `migrate`, so it can't take over the state of version 3.
	const newer = document({ pets: [{ id: "a" }] }, 3);
	device.set("pets0", newer);
	const { pets } = await start();
	await settle();
	expect(pets.getState()).toMatchObject({ pets: [], _hasHydrated: true });
	const copies = [...device].filter(([key]) => key.startsWith("pets0."));
	// The copy is the old text to the letter, under a key that begins with the store's name and a
	// dot.
	expect(copies.map(([, text]) => text)).toEqual([newer]);
	expect(stored("pets0").version).toBe(0);
});

test("an old collection log is read although the device has no room for a copy", async () => {
	const log = { 3: { 7: { count: 2, stage: 2 } } };
	device.set("petlog", document({ log }, 1));
	const { keyValue } = await start();
	// Set before the log's module is imported, so that even its first write fails.
	vi.spyOn(keyValue, "setItems").mockRejectedValue(new Error("disk is full"));
	const { usePetLogStore } = await import("./petLog");
	await settle();
	// `migrate` derives the vivid record from the log: vivid 7 was counted for species 3 at stage
	// 2.
	expect(usePetLogStore.getState()).toMatchObject({
		log,
		vividLog: { 7: { speciesId: 3, stage: 2 } },
		_hasHydrated: true,
	});
});

test("a document that an old version enciphered is read and written back plainly", async () => {
	const salt = Buffer.from("saltsalt");
	const blocks = [Buffer.alloc(0)];
	// Each round hashes the previous digest, the pass phrase and the salt. Three MD5 digests of 16
	// bytes give 48: 32 for the key and 16 for the initialization vector.
	for (let i = 0; i < 3; i++) {
		const hash = createHash("md5");
		hash.update(blocks.at(-1) as Buffer).update("tenletters");
		blocks.push(hash.update(salt).digest());
	}
	const key = Buffer.concat(blocks);
	const cipher = createCipheriv(
		"aes-256-cbc",
		key.subarray(0, 32),
		key.subarray(32),
	);
	// The salt travels in front of the enciphered text, after the marker that OpenSSL uses, and
	// the whole is Base64.
	const text = Buffer.concat([
		Buffer.from("Salted__"),
		salt,
		cipher.update(document({ nbUsername: "Zoë" })),
		cipher.final(),
	]).toString("base64");

	device.set("main2", text);
	vi.stubEnv("EXPO_PUBLIC_LEGACY_PASS_PHRASE", "");
	await start();
	await settle();
	// A start that can't decipher the document leaves it untouched, so the next one can still read
	// it.
	expect(device.get("main2")).toBe(text);

	vi.resetModules();
	vi.stubEnv("EXPO_PUBLIC_LEGACY_PASS_PHRASE", "tenletters");
	await start();
	await vi.waitFor(() => expect(stored("main2").state.nbUsername).toBe("Zoë"));
});

test("slow writes never overtake each other, and the last change lands", async () => {
	const { keyValue, main } = await start();
	await settle();
	const written: number[] = [];
	// Each delay is shorter than the one before: writes running side by side would end in reverse
	// order.
	const delays = [8, 4, 1];
	vi.spyOn(keyValue, "setItems").mockImplementation(async ([document]) => {
		await new Promise((resolve) => setTimeout(resolve, delays.shift()));
		written.push(JSON.parse(document?.[1] ?? "").state.sm);
	});
	for (const sm of [1, 2, 3]) {
		main.getState().set({ sm });
		// Gives a write the chance to begin between two changes, instead of all three falling into
		// one step.
		await Promise.resolve();
	}
	main.getState().set({ sm: 4 });
	await vi.waitFor(() => expect(written.at(-1)).toBe(4));
	expect(written[0]).toBe(1);
	// Changes may be written together, so the number of writes is left open. Only their order, the
	// first and the last are fixed.
	expect(written).toEqual(written.toSorted());
});

test("a full device is told once while the alert is open, and what failed is written when there is room", async () => {
	const { keyValue, main, shop } = await start();
	await settle();
	const write = vi.spyOn(keyValue, "setItems");
	// Three wordings of a full device. The first alert is still unanswered when the others fail,
	// so no further one is added.
	for (const error of [
		new Error("No space left on device"),
		new Error("Error code 14: unable to open database file"),
		new DOMException("Exceeded", "QuotaExceededError"),
	]) {
		write.mockRejectedValueOnce(error);
		main.getState().set({ sm: 5 });
		await settle();
	}
	expect(await alertTitles()).toEqual(["Device storage is full."]);

	// The alert has been answered by now, so a new failure is told again.
	write.mockRejectedValueOnce(new Error("disk is full"));
	main.getState().set({ sm: 6 });
	await settle();
	expect(await alertTitles()).toEqual(["Device storage is full."]);

	// An error that doesn't mean a full device gives a report and no alert.
	write.mockRejectedValueOnce(new Error("Locked"));
	main.getState().set({ sm: 7 });
	await settle();
	expect(await alertTitles()).toEqual([]);
	expect((await reports()).map(({ message }) => message)).toEqual(["Locked"]);
	expect(stored("main2").state.sm).toBe(0);

	// A change in another store also brings the waiting one to the device: `main2` goes from 0 to
	// 7 without a change of its own.
	shop.getState().set({ refreshCount: 1 });
	await settle();
	expect(stored("main2").state.sm).toBe(7);
});

test("a full device lets the player finish a sentence: a draft's failed writes are told once", async () => {
	const { keyValue, main } = await start();
	const { useDraftStore } = await import("./drafts");
	await settle();
	const write = vi.spyOn(keyValue, "setItems");
	write.mockRejectedValue(new Error("disk is full"));
	const type = async (text: string) => {
		useDraftStore.getState().set({ worlds: { here: { text } } });
		await settle();
		return alertTitles();
	};
	expect(await type("T")).toEqual(["Device storage is full."]);
	// The first alert was answered, yet the draft's next failure stays silent, unlike that of the
	// main store below.
	expect(await type("Ti")).toEqual([]);
	main.getState().set({ sm: 5 });
	await settle();
	expect(await alertTitles()).toEqual(["Device storage is full."]);
	expect(await type("Tired")).toEqual([]);

	write.mockRestore();
	// The draft's last text is written along with this change, although nothing more was typed.
	main.getState().set({ sm: 6 });
	await settle();
	expect(stored("drafts0").state.worlds).toEqual({ here: { text: "Tired" } });
});

test.each(["main2", "pets0", "shop3"])(
	"what a press changes lands whole or not at all, also when only %s doesn't fit",
	async (tooBig) => {
		const { main, pets, shop } = await start();
		await settle();
		const before = new Map(device);
		// A note of 1 character fits into the 500 left, one of 1000 doesn't. Each store is the one
		// too big in turn, so the result can't hang on the order of writing.
		room = takenRoom() + 500;
		for (const [name, { getState }] of Object.entries({
			shop3: shop,
			pets0: pets,
			main2: main,
		})) {
			const note = "!".repeat(name === tooBig ? 1000 : 1);
			getState().set({ note } as never);
		}
		await settle();
		// This small change would fit alone, but must not land while the earlier ones are held
		// back.
		main.getState().set({ sm: 7 });
		await settle();
		expect(device).toEqual(before);

		room = Number.POSITIVE_INFINITY;
		const { writeChanges } = await import("./storage");
		// Nothing was dropped by the failures: with room again, one call writes all that was
		// waiting.
		expect(await writeChanges()).toBe(true);
		for (const name of before.keys()) {
			expect(stored(name).state.note).toMatch(/^!+$/);
		}
		expect(stored("main2").state.sm).toBe(7);
	},
);

test("on a device that is nearly full, what shrinks makes room for what grows", async () => {
	const { main, pets } = await start();
	await settle();
	pets.getState().set({ note: "!".repeat(1000) } as never);
	await settle();
	// Ten characters are spare while `main2` grows by over 900, so the shrunken `pets0` has to be
	// written first, although it changed last.
	room = takenRoom() + 10;
	main.getState().set({ note: "!".repeat(900) } as never);
	pets.getState().set({ note: "" } as never);
	await settle();
	expect(stored("main2").state.note).toHaveLength(900);
});

test("a document that needs mending opens on a full device, and is written with its copy once there is room", async () => {
	// Fills the device with complete documents, so that on the second start only the spoilt one
	// needs writing.
	await start();
	await settle();
	// The 7 is no pet and is left out; the record with an id is kept and filled up.
	const spoilt = document({ pets: [7, { id: "a" }] });
	device.set("pets0", spoilt);
	room = takenRoom();
	vi.resetModules();
	const { pets } = await start();
	await settle();
	expect(pets.getState()).toMatchObject({
		pets: [{ id: "a" }],
		_hasHydrated: true,
	});
	expect(await alertTitles()).toEqual(["Device storage is full."]);
	// Without room for the copy, the spoilt text isn't replaced, as what was left out would be
	// gone.
	expect(device.get("pets0")).toBe(spoilt);

	room = Number.POSITIVE_INFINITY;
	// This change makes the store write again, now with room for both the mended document and the
	// copy.
	pets.getState().set({ sortBy: null });
	await settle();
	expect(stored("pets0").state.pets).toHaveLength(1);
	const copies = [...device].filter(([key]) => key.startsWith("pets0."));
	expect(copies.map(([, text]) => text)).toEqual([spoilt]);
});

test("a reset brings back this run's first values and drops what started absent", async () => {
	const { main } = await start();
	await settle();
	// Taken before the change, since a reset must give these same values back rather than make new
	// ones.
	const { id, backupId } = main.getState();
	main.getState().set({ id: "other", sm: 9, onboardingState: {} as never });
	main.getState().reset();
	await settle();
	expect(main.getState()).toMatchObject({ id, backupId, sm: 0 });
	expect(main.getState()._hasHydrated).toBe(true);
	expect(stored("main2").state).not.toHaveProperty("onboardingState");
});
