import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { useMainStore } from "#/state/main";
import { recordWith, text } from "#/state/shapes";
import { useSyncStore } from "#/state/sync";
import { fillStores } from "#/testing/stores";
import { wipeLocalPlovan } from "../sync/wipe";
import { forgetDraft, keepDraft, keptDraft } from "./drafts";

const place = "kit 7";
const kept = () => keptDraft(place, recordWith({ text }));
const onDevice = () => JSON.stringify({ ...localStorage });

beforeEach(async () => {
	vi.useFakeTimers();
	await fillStores({});
	onTestFinished(() => {
		forgetDraft(place);
		vi.useRealTimers();
	});
});

test("who types without a pause is saved once a second, and forgotten words are in no document", async () => {
	const write = vi.spyOn(Storage.prototype, "setItem");
	for (let typed = 1; typed <= 25; typed++) {
		keepDraft(place, { text: "secret".padEnd(6 + typed, "!") });
		await vi.advanceTimersByTimeAsync(100);
	}
	expect(write).toHaveBeenCalledTimes(2);
	expect(onDevice()).toContain("secret!!!!!!!!!!!");
	forgetDraft(place);
	await vi.advanceTimersByTimeAsync(2000);
	expect([kept(), onDevice().includes("secret")]).toEqual([undefined, false]);
});

test("each world shows its own words", () => {
	keepDraft(place, { text: "Mine" });
	const { backupId, set } = useMainStore.getState();
	set({ backupId: "another world" });
	expect(kept()).toBeUndefined();
	keepDraft(place, { text: "Theirs" });
	set({ backupId });
	expect(kept()).toEqual({ text: "Mine" });
});

test("words wait for a world that is played on elsewhere, and go with one that is deleted", async () => {
	const account = { accountTag: "ours" };
	const { lockTo, forgetAccount, set } = useSyncStore.getState();
	keepDraft(place, { text: "Mine" });
	lockTo(account);
	wipeLocalPlovan();
	expect(kept()).toBeUndefined();
	set({ lastAccountTag: "theirs" });
	expect(kept()).toBeUndefined();
	set({ lastAccountTag: account.accountTag });
	expect(kept()).toEqual({ text: "Mine" });

	// Locked again, and a sign-in elsewhere that broke off has dropped the tie.
	lockTo(account);
	forgetAccount();
	keepDraft("kit 8", { text: "Mine, too" });
	wipeLocalPlovan();
	set({ lastAccountTag: account.accountTag });
	expect(kept()).toEqual({ text: "Mine" });

	wipeLocalPlovan();
	set({ lastAccountTag: account.accountTag });
	await vi.advanceTimersByTimeAsync(1);
	expect([kept(), onDevice().includes("Mine")]).toEqual([undefined, false]);
});
