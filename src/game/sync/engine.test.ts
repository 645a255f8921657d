import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Npc } from "#/data/npcs";
import { ONE_DAY } from "#/lib/time";
import { showAlert } from "#/platform/alerts";
import { reportError } from "#/platform/crashReports";
import {
	scheduledNotifications,
	scheduleNotification,
} from "#/platform/notifications";
import { appVersion } from "#/platform/version";
import { endNimbrelIdSession } from "#/services/account/identityClient";
import { useBattleStore } from "#/state/battle";
import { useGeneralStore } from "#/state/general";
import { type PendingUsernameChange, useMainStore } from "#/state/main";
import { useShopStore } from "#/state/shop";
import { useSyncStore } from "#/state/sync";
import { type TodoItem, useWellnessStore } from "#/state/wellness";
import { onEggPrefix } from "../reminders/egg";
import { afterPlovanLoad } from "./afterLoad";
import { joinPlovan, runExclusive, syncPlovan } from "./engine";
import type { SyncRequest } from "./sendSync";
import { beginSignIn } from "./signInMark";
import { snapshotPlovan } from "./snapshot";
import { wipeLocalPlovan } from "./wipe";

vi.mock("./afterLoad", () => ({ afterPlovanLoad: vi.fn() }));
vi.mock("#/services/account/identityClient", () => ({
	endNimbrelIdSession: vi.fn(),
}));
vi.mock("#/platform/alerts", { spy: true });
vi.mock("#/platform/crashReports", () => ({ reportError: vi.fn() }));
vi.mock("#/services/deviceKey", () => ({ deviceKey: async () => "key" }));

const main = () => useMainStore.getState();
const sync = () => useSyncStore.getState();
const alerts = () => vi.mocked(showAlert).mock.calls.map(([title]) => title);

const account = {
	accountTag: "tag",
	username: "Moss",
	hasVerifiedNumber: true,
	numPets: 3,
};
const saved = ({ upload, descendsFrom }: SyncRequest) => ({
	kind: "saved",
	revision: upload?.revision ?? descendsFrom.at(-1),
	account,
});
function load(theirs: object = { sm: 99 }, more: object = {}) {
	const world = snapshotPlovan();
	const backup = { ...world, main: { ...world.main, ...theirs } };
	return { kind: "load", revision: "theirs", account, backup, ...more };
}
const lost = () => Promise.reject(new TypeError("Failed to fetch"));

/** The server's next answers; after them it saves. */
let answers: (
	| object
	| ((request: SyncRequest, signal: AbortSignal) => unknown)
)[];
let requests: SyncRequest[];
const uploads = () => requests.map(({ upload }) => upload?.backup.main.sm);

vi.stubGlobal("fetch", async (_: string, { body, signal }: RequestInit) => {
	const request = JSON.parse(body as string);
	requests.push(request);
	const next = answers.shift() ?? saved;
	const data = typeof next === "function" ? await next(request, signal) : next;
	return data instanceof Response ? data : Response.json({ result: { data } });
});

beforeEach(async () => {
	wipeLocalPlovan();
	main().set({ nbDeviceId: "phone", starterId: 0 });
	[answers, requests] = [[], []];
	await syncPlovan("manual");
	requests = [];
	vi.clearAllMocks();
});
afterEach(() => {
	vi.useRealTimers();
});

test("a change is uploaded once, and a poll only asks", async () => {
	const { acked } = sync().history;
	main().set({ sm: 5 });
	expect(await syncPlovan("change")).toEqual({ kind: "saved" });
	expect(await syncPlovan("change")).toEqual({
		kind: "skipped",
		why: "unchanged",
	});
	const onWrite = vi.fn();
	const stop = useMainStore.subscribe(onWrite);
	await syncPlovan("interval");
	stop();
	expect(onWrite).not.toHaveBeenCalled();
	expect(uploads()).toEqual([5, undefined]);
	expect(requests[0]).toMatchObject({
		appDeviceId: "phone",
		intent: "sync",
		descendsFrom: [acked],
		deviceKey: "key",
	});
	expect(main()).toMatchObject({ nbUsername: "Moss", nbNumPets: 3 });
	expect(useGeneralStore.getState().lastBackupAt).not.toBe("");
});

test("runs stand back for a sign-in, a lock and one another", async () => {
	const why = async (...run: Parameters<typeof syncPlovan>) => {
		const result = await syncPlovan(...run);
		return "why" in result ? result.why : result.kind;
	};
	const [release, other] = [beginSignIn(), beginSignIn()];
	other();
	other();
	expect([await why("launch"), await why("manual")]).toEqual([
		"signing-in",
		"saved",
	]);
	release();
	expect([await why("background"), await why("background")]).toEqual([
		"saved",
		"throttled",
	]);

	answers = [{ kind: "locked", accountTag: "tag" }];
	expect([await why("interval"), await why("interval")]).toEqual([
		"locked",
		"locked",
	]);
	main().set({ sm: 5 });
	requests = [];
	// Triggers that wait are one run, and the active one has its say.
	const waiting = [why("change"), why("foreground"), why("background")];
	expect(await Promise.all(waiting)).toEqual(["saved", "saved", "saved"]);
	expect([uploads(), sync().lock]).toEqual([[undefined], null]);
});

test("a task that fails doesn't stop the queue, and no sync overtakes it", async () => {
	const task = runExclusive(async () => {
		await new Promise((done) => setTimeout(done, 20));
		throw new Error(`${requests.length} requests`);
	});
	const run = syncPlovan("manual");
	await expect(task).rejects.toThrow("0 requests");
	expect(await run).toEqual({ kind: "saved" });
});

test("after seven unanswered uploads it only asks, until the server wants the world", async () => {
	answers = Array(8).fill(lost);
	for (let sm = 1; sm <= 8; sm++) {
		main().set({ sm });
		expect(await syncPlovan("manual")).toEqual({ kind: "failed" });
	}
	answers = [{ kind: "upload", account }, lost];
	await syncPlovan("manual");
	expect(uploads()).toEqual([1, 2, 3, 4, 5, 6, 7, undefined, undefined, 8]);
	expect(sync().history.pending).toEqual([requests[9]?.upload?.revision]);
	expect(reportError).not.toHaveBeenCalled();
});

test("a load is applied at once if nothing is unsent, isn't uploaded back, and lets a battle run go on", async () => {
	useBattleStore.getState().set({ active: true });
	answers = [load()];
	expect(await syncPlovan("interval")).toEqual({ kind: "load" });
	await syncPlovan("change");
	expect([main().sm, uploads(), alerts()]).toEqual([99, [undefined], []]);
	expect(afterPlovanLoad).toHaveBeenCalledWith({ resetScreens: true });
	expect(useBattleStore.getState().active).toBe(true);
});

const whilePlaying = (sm: number, answer: object) => () => {
	main().set({ sm });
	return answer;
};

test("whatever is played while a load is under way reaches the server first", async () => {
	const kept = load(undefined, { keptCopy: true });
	answers = [whilePlaying(1, load()), whilePlaying(2, kept), kept];
	expect(await syncPlovan("interval")).toEqual({ kind: "load" });
	expect([main().sm, uploads(), alerts()]).toEqual([
		99,
		[undefined, 1, 2],
		["Loaded your latest save"],
	]);
});

test("what was played just before a lock reaches the server before the lock counts", async () => {
	const locked = { kind: "locked", accountTag: "tag" };
	answers = [whilePlaying(1, locked), lost];
	expect(await syncPlovan("interval")).toEqual({ kind: "failed" });
	expect(sync().lock).toBeNull();
	answers = [locked, locked, load(), load()];
	await syncPlovan("interval");
	expect([uploads(), sync().lock]).toEqual([
		[undefined, 1, undefined, 1],
		{ accountTag: "tag" },
	]);
	await syncPlovan("launch");
	expect([main().sm, sync().lock]).toEqual([99, null]);
});

test("another account's world comes by a join alone, and nothing of this one stays in it", async () => {
	const stranger = { ...account, accountTag: "stranger" };
	const { general, main: theirs } = snapshotPlovan();
	const foreign = load(undefined, {
		account: stranger,
		backup: {
			general,
			main: { ...theirs, sm: 99, backupId: "theirs" },
			wellness: { hopeBox: [] },
		},
	});
	useWellnessStore.getState().set({ todos: [{ id: "mine" } as TodoItem] });
	useShopStore.getState().set({ refreshCount: 4 });
	useBattleStore.getState().set({ active: true, owedReward: { items: [] } });
	useGeneralStore.getState().set({ lastChallengerSelected: Npc.Pandora });
	await scheduleNotification({
		identifier: `${onEggPrefix}1`,
		content: {},
		trigger: { type: "date", date: Date.now() + ONE_DAY },
	});
	sync().lockTo({ accountTag: "tag" });
	answers = [whilePlaying(1, foreign)];
	await syncPlovan("launch");
	expect([main().sm, uploads(), main().nbDeviceId]).toEqual([
		1,
		[undefined],
		"",
	]);
	expect(sync().lock).toEqual({ accountTag: "tag" });
	answers = [foreign, foreign];
	await joinPlovan({ appDeviceId: "phone", accountTag: "stranger" });
	expect([main().sm, sync().lock]).toEqual([99, null]);
	expect(useWellnessStore.getState().todos).toEqual([]);
	expect(useShopStore.getState().refreshCount).toBe(0);
	const { active, owedReward } = useBattleStore.getState();
	expect([active, owedReward]).toEqual([false, undefined]);
	expect(useGeneralStore.getState().lastChallengerSelected).toBe(Npc.Tilde);
	expect(await scheduledNotifications()).toEqual([]);
});

test("a locked world goes into no other account, whose player could read it there", async () => {
	sync().lockTo({ accountTag: "tag" });
	const stranger = { ...account, accountTag: "stranger" };
	answers = [lost, load({ backupId: "theirs" }, { account: stranger })];
	await joinPlovan({ appDeviceId: "phone", accountTag: "stranger" });
	expect(await syncPlovan("interval")).toEqual({ kind: "load" });
	expect(uploads()).toEqual([undefined, undefined]);
	expect(sync()).toMatchObject({ lock: null, lastAccountTag: "stranger" });
});

test("a phone that was locked before it had a world opens with a new account", async () => {
	main().set({ starterId: null });
	sync().lockTo({ accountTag: "tag" });
	const mine = { ...account, accountTag: "mine" };
	answers = [
		{ kind: "upload", account: mine },
		(request) => ({ ...saved(request), account: mine }),
	];
	await joinPlovan({ appDeviceId: "phone", accountTag: "mine" });
	expect(sync()).toMatchObject({ lock: null, lastAccountTag: "mine" });
});

test.each<[string, () => void, object, boolean]>([
	[
		"is this one, after its account was forgotten",
		sync().forgetAccount,
		{},
		true,
	],
	["is another of the same account", () => {}, { backupId: "theirs" }, false],
	["is the one before a new one was begun", wipeLocalPlovan, {}, false],
])(
	"what a save of old lacks stays, and a battle goes on, only if its world %s",
	async (_, leave, theirs, stays) => {
		const { general, main: saved } = snapshotPlovan();
		const backup = { general, main: { ...saved, ...theirs } };
		leave();
		useWellnessStore.getState().set({ todos: [{ id: "mine" } as TodoItem] });
		useBattleStore.getState().set({ active: true });
		answers = [load(undefined, { backup })];
		await joinPlovan({ appDeviceId: "phone", accountTag: "tag" });
		const { todos } = useWellnessStore.getState();
		expect([todos.length === 1, useBattleStore.getState().active]).toEqual([
			stays,
			stays,
		]);
	},
);

test.each([
	["linking", {}],
	["joining a deleted account", { reason: "deleted" }],
])("%s that breaks off wipes nothing, also while locked", async (_, more) => {
	sync().lockTo({ accountTag: "tag" });
	answers = [lost];
	await joinPlovan({ appDeviceId: "phone", accountTag: "another" });
	answers = [{ kind: "unlinked", ...more }];
	await syncPlovan("launch");
	expect(main().starterId).toBe(0);
	expect(sync().lock).toEqual({ accountTag: "tag" });
});

test("the reward for a link is paid once, when the server confirms the link", async () => {
	main().set({ nimbrelIdRewardDue: true });
	const join = { appDeviceId: "phone", accountTag: "another" };
	const another = { ...account, accountTag: "another" };
	const theirs = load({ zg: 30 }, { account: another });
	answers = [lost, theirs, theirs];
	await joinPlovan(join);
	expect(main().zg).toBe(0);
	await joinPlovan(join);
	expect(main().zg).toBe(230);
	await joinPlovan(join);
	expect(main()).toMatchObject({ zg: 230, nimbrelIdRewardDue: false });
});

test("a conflict's second upload is named afterwards, though its answer was lost", async () => {
	answers = [whilePlaying(1, load()), lost];
	expect(await syncPlovan("interval")).toEqual({ kind: "failed" });
	await syncPlovan("interval");
	const second = requests[1]?.upload?.revision;
	expect(requests[1]?.descendsFrom).not.toContain(second);
	expect([requests[2]?.descendsFrom.at(-1), main().sm]).toEqual([second, 1]);
});

test.each([
	["as a rule", false],
	["when a full disk lost the note of the account", true],
])(
	"the reward for linking outlives a load, and is uploaded, %s",
	async (_, forgets) => {
		const theirs = load({ zg: 30 });
		main().claimNimbrelIdReward();
		if (forgets) sync().forgetAccount();
		answers = [theirs];
		await syncPlovan("manual");
		const rewarded = { zg: 230, nimbrelIdRewardClaimed: true };
		expect(main()).toMatchObject({ ...rewarded, nimbrelIdRewardPending: true });
		expect(requests[1]?.upload?.backup.main).toMatchObject(rewarded);
	},
);

test.each<[string, () => object]>([
	["a malformed save", () => load({ items: "none" })],
	["a load without a save", () => load({}, { backup: null })],
	["a load without a revision", () => load({ sm: 9 }, { revision: undefined })],
	[
		"a server's error",
		() =>
			Response.json(
				{
					error: {
						message: "No",
						code: -32603,
						data: { code: "INTERNAL_SERVER_ERROR", httpStatus: 500 },
					},
				},
				{ status: 500 },
			),
	],
])("%s is reported and changes nothing", async (_, answer) => {
	const before = [snapshotPlovan(), sync()];
	answers = [answer()];
	expect(await syncPlovan("manual")).toEqual({ kind: "failed" });
	expect([snapshotPlovan(), sync()]).toEqual(before);
	expect(reportError).toHaveBeenCalledOnce();
});

test("a repaired store is written, told of and synced", async () => {
	answers = [
		{ kind: "restore", stores: { shop: { refreshCount: 4 } }, account },
	];
	expect(await syncPlovan("manual")).toEqual({ kind: "saved" });
	expect(useShopStore.getState().refreshCount).toBe(4);
	expect(requests[1]?.upload?.backup.shop.refreshCount).toBe(4);
	expect(alerts()).toEqual(["Loading from backup"]);
});

test("an app that is too old neither loads nor uploads", async () => {
	answers = [load(undefined, { outdated: true }), { kind: "outdated" }];
	expect(await syncPlovan("manual")).toEqual({ kind: "outdated" });
	expect([main().sm, sync().outdated]).toEqual([0, appVersion()]);
	main().set({ sm: 5 });
	await syncPlovan("manual");
	sync().set({ outdated: "0.0.1" });
	await syncPlovan("manual");
	expect([uploads(), sync().outdated]).toEqual([
		[undefined, undefined, 5],
		null,
	]);
});

test.each([
	[
		"keeps the world, and refunds what only the account could give",
		{},
		null,
		0,
	],
	["wipes a deleted account's world", { reason: "deleted" }, null, null],
	["wipes a locked world", {}, { accountTag: "tag" }, null],
])("being unlinked %s", async (_, more, lock, starterId) => {
	sync().set({ lock });
	const bought = { kind: "purchase", cost: 1000 } as PendingUsernameChange;
	main().set({ zg: 200, pendingUsernameChange: bought });
	answers = [{ kind: "unlinked", ...more }];
	await syncPlovan("manual");
	expect(main()).toMatchObject({
		nbDeviceId: "",
		nbUsername: "",
		starterId,
		zg: starterId === null ? 0 : 1200,
		pendingUsernameChange: null,
	});
	expect(sync()).toMatchObject({ lastAccountTag: null, lock: null });
	await vi.dynamicImportSettled();
	expect(endNimbrelIdSession).toHaveBeenCalledTimes("reason" in more ? 1 : 0);
});

test("a join links in the step that acknowledges it, under the id that the server gave", async () => {
	main().set({ nbDeviceId: "" });
	answers = [
		{ kind: "upload", account, appDeviceId: "own" },
		load(undefined, { keptCopy: true }),
	];
	const join = {
		appDeviceId: "copy",
		accountTag: "tag",
		successTitle: "Welcome back!",
	};
	expect(await joinPlovan(join)).toEqual({ kind: "load" });
	expect(requests).toMatchObject([
		{ appDeviceId: "copy", intent: "join" },
		{ appDeviceId: "own", intent: "join" },
	]);
	expect([main().nbDeviceId, alerts()]).toEqual(["own", ["Welcome back!"]]);
	expect(sync().ownInstall).toEqual({
		accountTag: "tag",
		from: "copy",
		to: "own",
	});
});

test("a join that breaks off after the server gave a new id is taken up under that", async () => {
	const answer = { account, appDeviceId: "own" };
	answers = [{ kind: "upload", ...answer }, lost];
	main().set({ nbDeviceId: "copy" });
	await joinPlovan({ appDeviceId: "copy", accountTag: "another" });
	await syncPlovan("launch");
	expect(requests[2]).toMatchObject({
		appDeviceId: "own",
		intent: "join",
		accountTag: "another",
	});
});

test("a join whose answer was lost says so, and the next run takes it up", async () => {
	answers = [lost];
	await joinPlovan({ appDeviceId: "phone", accountTag: "another" });
	expect(requests[0]?.descendsFrom).toEqual([]);
	expect(alerts()).toEqual([expect.stringContaining("Unable to reach server")]);
	await syncPlovan("change");
	expect([requests[1]?.intent, sync().pendingJoin]).toEqual(["join", null]);
});

test("an answer counts for nothing once the caller has given up, or after five minutes", async () => {
	const caller = new AbortController();
	answers = [
		() => {
			caller.abort();
			return load();
		},
	];
	const join = {
		appDeviceId: "phone",
		accountTag: "tag",
		signal: caller.signal,
	};
	expect(await joinPlovan(join)).toEqual({ kind: "failed" });
	expect([main().sm, alerts()]).toEqual([0, []]);

	vi.useFakeTimers();
	answers = [
		(_: unknown, signal: AbortSignal) => {
			vi.advanceTimersByTime(300_000);
			signal.throwIfAborted();
			return load();
		},
	];
	expect(await syncPlovan("manual")).toEqual({ kind: "failed" });
});
