/*
 * Checks that a backup carries a world from one device to another whole, without what belongs to
 * the device alone. The tests fill the real stores, take a snapshot, wipe or reload, apply the
 * backup and read the stores again. Others feed in malformed or doubtful parts, or compare digests
 * to see what counts as a change. The stores outlive each test, so a wipe has to come before the
 * next one.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { useGeneralStore } from "#/state/general";
import { useMainStore } from "#/state/main";
import { usePetStore } from "#/state/pets";
import { useWellnessStore } from "#/state/wellness";
import { readyMadePet, worlds } from "../../../tools/worlds";
import {
	applyBackup,
	hasLocalPlovan,
	plovanDigest,
	snapshotPlovan,
	watchPlovan,
} from "./snapshot";
import { wipeLocalPlovan } from "./wipe";

const main = () => useMainStore.getState();
const general = () => useGeneralStore.getState();
const digest = () => plovanDigest(snapshotPlovan());
const purchase = {
	requestId: "3b241101-e2bb-4255-8caf-4136c566a962",
	appDeviceId: "a",
	userId: "u",
	gemBalance: 1200,
	kind: "purchase",
	cost: 1000,
};

beforeEach(wipeLocalPlovan);

test("a world travels whole, and what belongs to the device stays", () => {
	usePetStore.getState().addPet(readyMadePet(1));
	main().set({ starterId: 0, sm: 70, nbDeviceId: "theirs", bm: 9 });
	// The round trip through JSON drops undefined fields, as travel does, and leaves the backup no
	// object in common with the stores.
	const backup = JSON.parse(JSON.stringify(snapshotPlovan()));
	wipeLocalPlovan();
	main().set({
		nbDeviceId: "mine",
		soundEnabled: false,
		nimbrelIdRewardPending: true,
	});
	general().set({ hasSentPushToken: true, lastBackupAt: "then" });
	const chosen = { profileStickerPicked: true, defaultFontId: "2" };
	useWellnessStore.getState().set({ ...chosen, defaultBgColorId: 3 });

	applyBackup(backup);
	// `bm` isn't among the main fields that travel: the 9 stays behind and the 0 left by the wipe
	// remains. The pending reward doesn't travel either, but `fixUp` supplies false for it.
	expect(main()).toMatchObject({
		starterId: 0,
		sm: 70,
		bm: 0,
		nbDeviceId: "mine",
		soundEnabled: false,
		nimbrelIdRewardPending: false,
	});
	expect(general()).toMatchObject({
		hasSentPushToken: false,
		lastBackupAt: "then",
	});
	expect(usePetStore.getState()).toMatchObject({
		pets: backup.pet.pets,
		autoBackupsEnabled: true,
	});
	// Nothing was chosen when the backup was taken, so it lacks these three. `fixUp` fills in
	// undefined; without that the choices made here would survive.
	expect(useWellnessStore.getState()).toMatchObject({
		profileStickerPicked: undefined,
		defaultFontId: undefined,
		defaultBgColorId: undefined,
	});
});

test.each([
	["a part that is no record", { shop: "closed" }],
	["a list that is none", { wellness: { todos: {} } }],
	["a map that is none", { general: { questProgress: [] } }],
])("%s is refused before anything is written", (_, spoilt) => {
	const before = snapshotPlovan();
	// The sound pet part comes first in the order of parts, so its write is already prepared when
	// the spoilt part throws, and must not have run.
	const backup = { pet: { pets: [readyMadePet(1)] }, ...spoilt };
	expect(() => applyBackup(backup as never)).toThrow("malformed");
	expect(snapshotPlovan()).toBe(before);
});

test("a part can't replace an operation or bring a debt, and keeps what only a newer app knows", () => {
	applyBackup({
		main: {
			changeInventory: 1,
			_hasHydrated: false,
			sm: -5,
			otherStoreBackupIds: null,
		},
		pet: { kennels: 2 },
	});
	expect(main()).toMatchObject({
		_hasHydrated: true,
		sm: 0,
		otherStoreBackupIds: {},
	});
	expect(main().changeInventory).toBeTypeOf("function");
	// The pet part names no fields, so an unknown one is kept and read back into the next
	// snapshot.
	expect(snapshotPlovan().pet).toMatchObject({ kennels: 2 });
});

// In turn: an extra field is dropped, 500 isn't the price, "7" is no UUID, half a gem is no
// integer, and a rename needs `previousUsername` to be null or a string, not absent.
test.each([
	[{ ...purchase, extra: 1 }, purchase],
	[{ ...purchase, cost: 500 }, null],
	[{ ...purchase, requestId: "7" }, null],
	[{ ...purchase, gemBalance: 0.5 }, null],
	[{ ...purchase, kind: "rename", cost: 0, username: "Moss" }, null],
])("a username change travels only if it is sound: %j", (given, kept) => {
	applyBackup({ main: { pendingUsernameChange: given } });
	expect(main().pendingUsernameChange).toEqual(kept);
});

test("watcher and digest follow the world, not the device", () => {
	const onChange = vi.fn();
	const stop = watchPlovan(onChange);
	const before = digest();
	main().set({ nbUsername: "Moss", bm: 4 });
	general().set({ lastBackupAt: "now" });
	expect([onChange.mock.calls.length, digest()]).toEqual([0, before]);
	main().set({ sm: 1 });
	expect(onChange).toHaveBeenCalledOnce();
	expect(digest()).not.toBe(before);
	stop();
	main().set({ sm: 0 });
	// Setting `sm` back to 0 builds a new snapshot, yet its digest equals the first, since only
	// the contents are hashed. The count stays at 1 because the watcher has stopped.
	expect([onChange.mock.calls.length, digest()]).toEqual([1, before]);
});

test("a starter of species 0, or a pet, is a world", () => {
	expect(hasLocalPlovan()).toBe(false);
	main().set({ starterId: 0 });
	expect(hasLocalPlovan()).toBe(true);
	main().set({ starterId: null });
	usePetStore.getState().addPet(readyMadePet(1));
	expect(hasLocalPlovan()).toBe(true);
});

test("a loaded world has the same digest after a restart", async () => {
	// Plays a restart: fresh modules bring fresh stores, which have only localStorage to load
	// from. The wait lets that loading finish.
	async function start() {
		vi.resetModules();
		const sync = await import("./snapshot");
		await new Promise(setImmediate);
		return sync;
	}
	await new Promise(setImmediate);
	for (const [name, text] of Object.entries(worlds.week())) {
		localStorage.setItem(name, text);
	}
	const backup = JSON.stringify((await start()).snapshotPlovan());
	localStorage.clear();
	const first = await start();
	first.applyBackup(JSON.parse(backup));
	expect(first.hasLocalPlovan()).toBe(true);
	await new Promise(setImmediate);
	const second = await start();
	// The digest hashes JSON text, so even fields that came back in another order would make the
	// two differ.
	expect(second.plovanDigest(second.snapshotPlovan())).toBe(
		first.plovanDigest(first.snapshotPlovan()),
	);
});
