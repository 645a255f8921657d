import { beforeEach, expect, test, vi } from "vitest";
import { type AppUpdateState, followAppUpdate } from "./appUpdate";
import type { UpdateCheckResult } from "./findUpdate";

const platform = vi.hoisted(() => ({
	isEmbeddedLaunch: true,
	downloadUpdate: vi.fn(),
	reloadApp: vi.fn(),
}));
const store = vi.hoisted(() => ({
	findUpdate: vi.fn(),
	openStore: vi.fn(),
	storeHasNewer: vi.fn(),
}));
vi.mock("#/platform/updates", () => platform);
vi.mock("./findUpdate", () => store);

const ota: UpdateCheckResult = {
	kind: "ota",
	updateId: "u1",
	downloaded: false,
};

const after = (ms: number, answer: UpdateCheckResult) =>
	new Promise((resolve) => setTimeout(() => resolve(answer), ms));

let progress: number;
let stopFollowing: () => void;

/** Opens a screen that looks for updates and gives what it shows. */
function open() {
	const shown: AppUpdateState[] = [];
	const live = { downloaded: () => undefined, progress: () => progress };
	const follower = followAppUpdate(live, (state) => shown.push(state));
	stopFollowing = follower.leave;
	return { ...follower, views: () => shown.map(({ view }) => view), shown };
}

beforeEach(() => {
	vi.useFakeTimers();
	vi.resetAllMocks();
	vi.spyOn(console, "warn").mockImplementation(() => {});
	progress = 0;
	localStorage.clear();
	platform.downloadUpdate.mockResolvedValue(undefined);
	return () => {
		stopFollowing();
		vi.useRealTimers();
	};
});

test.each([
	// the answer's delay and kind, what the screen shows
	[1000, "none", ["none"]],
	[1000, "store", ["store"]],
	[2000, "none", ["unknown"]],
	[2000, "store", ["unknown", "store"]],
] as const)("an answer after %i ms: %s", async (delay, kind, views) => {
	store.findUpdate.mockReturnValue(after(delay, { kind }));
	const screen = open();
	await vi.advanceTimersByTimeAsync(3000);
	expect(screen.views()).toEqual(views);
});

test("newer code installs itself once; then the player decides", async () => {
	store.findUpdate.mockResolvedValue(ota);
	open();
	await vi.advanceTimersByTimeAsync(0);
	expect(platform.reloadApp).toHaveBeenCalledTimes(1);

	stopFollowing();
	const again = open();
	await vi.advanceTimersByTimeAsync(0);
	expect(platform.reloadApp).toHaveBeenCalledTimes(1);
	expect(again.views()).toEqual(["ota"]);
	await again.update();
	expect(platform.reloadApp).toHaveBeenCalledTimes(2);
	expect(store.openStore).not.toHaveBeenCalled();
});

test("a spoilt record of installs never leads to another one", async () => {
	localStorage.setItem("autoInstalledUpdates", "{");
	store.findUpdate.mockResolvedValue(ota);
	const screen = open();
	await vi.advanceTimersByTimeAsync(0);
	expect(screen.views()).toEqual(["ota"]);
});

test("the record keeps the last ten installs", async () => {
	const old = Array.from({ length: 10 }, (_, i) => `embedded -> old${i}`);
	localStorage.setItem("autoInstalledUpdates", JSON.stringify(old));
	store.findUpdate.mockResolvedValue(ota);
	open();
	await vi.advanceTimersByTimeAsync(0);
	expect(
		JSON.parse(localStorage.getItem("autoInstalledUpdates") ?? ""),
	).toEqual([...old.slice(1), "embedded -> u1"]);
});

test("a download that stands still fails, and the store may then be the way", async () => {
	store.findUpdate.mockResolvedValue(ota);
	platform.downloadUpdate.mockReturnValue(new Promise(() => {}));
	const screen = open();
	await vi.advanceTimersByTimeAsync(59_000);
	progress = 0.5;
	await vi.advanceTimersByTimeAsync(59_000);
	expect(screen.shown.at(-1)?.view).toBe("installing");
	await vi.advanceTimersByTimeAsync(3000);
	expect(screen.shown.at(-1)).toEqual({ view: "ota", installFailed: true });

	store.storeHasNewer.mockResolvedValue(true);
	await screen.update();
	expect(store.openStore).toHaveBeenCalledTimes(1);
});

test("a screen that has gone restarts nothing", async () => {
	store.findUpdate.mockResolvedValue(ota);
	platform.downloadUpdate.mockImplementation(() => after(5000, ota));
	const screen = open();
	await vi.advanceTimersByTimeAsync(1000);
	screen.leave();
	await vi.advanceTimersByTimeAsync(9000);
	expect(platform.reloadApp).not.toHaveBeenCalled();
});
