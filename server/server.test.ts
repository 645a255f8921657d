/*
 * Runs the real server and talks to it over HTTP. Orders go to the control address and change how
 * the game address answers; the results are then read back from either one. One server is shared
 * by the tests and reset before each, so they must run one after another.
 */
import { get } from "node:http";
import { createTRPCClient, httpBatchLink } from "@trpc/client";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import type { AppRouter } from "./router";
import { startServer } from "./server";

let server: Awaited<ReturnType<typeof startServer>>;
const order = (path: string, body: unknown = {}) =>
	fetch(`${server.controlAddress}${path}`, {
		method: "POST",
		body: JSON.stringify(body),
	}).then((response) => response.json());

beforeAll(async () => {
	server = await startServer({ gameFolder: "public" });
});
afterAll(() => server.stop());
beforeEach(() => order("/reset"));

const client = () =>
	createTRPCClient<AppRouter>({
		links: [httpBatchLink({ url: `${server.address}/trpc` })],
	});

test("keeps a push token and knows no linked install", async () => {
	const token = "t".repeat(1000);
	await client().public.savePushToken.mutate({ token, appDeviceId: "a" });
	expect(await order("/push-tokens")).toEqual([{ install: "a", token }]);
	expect(await client().public.getZoltStatus.query({ id: "a" })).toEqual({});
	const sync = {
		appDeviceId: "a",
		intent: "sync" as const,
		descendsFrom: [],
	};
	// The push token alone made no install, so there is no sender and no reason is given.
	expect(await client().public.plovan.sync.mutate(sync)).toEqual({
		kind: "unlinked",
	});
});

test("tells the time, a turned clock's time, or nothing useful", async () => {
	const ask = () => fetch(`${server.address}/app/time`);
	await order("/clock", { offsetMs: 86_400_000 });
	const { time } = (await (await ask()).json()) as { time: string };
	// The clock is one day ahead, 86,400,000 ms; the 400,000 ms of slack cover the time that
	// passes between the answer and the check.
	expect(Date.parse(time) - Date.now()).toBeGreaterThan(86_000_000);
	await order("/clock", { fault: "status" });
	expect((await ask()).status).toBe(503);
});

test("has pages for the settings' links", async () => {
	const ask = (name: string) => fetch(`${server.address}/pages/${name}`);
	expect(await (await ask("privacy")).text()).toContain("<h1>Privacy policy");
	expect((await ask("elsewhere")).status).toBe(404);
});

test("serves a golden card's video in pieces, as players ask for it, and nothing beside the videos", async () => {
	const ask = (file: string) =>
		fetch(`${server.address}/app/golden/${file}`, {
			headers: { range: "bytes=4-7" },
		});
	// Both ends of a range count, so bytes 4-7 are four bytes: the `ftyp` mark that follows the
	// length field of an MP4's first box.
	const video = await ask("Poke.mp4");
	expect([
		video.status,
		video.headers.get("content-type"),
		await video.text(),
	]).toEqual([206, "video/mp4", "ftyp"]);
	// `%2F` keeps the slashes encoded; `fetch` would resolve a plain `../` itself, and the server
	// would not see it.
	for (const file of ["Diminish.mp4", "..%2F..%2F..%2Fstore.ts"]) {
		expect((await ask(file)).status).toBe(404);
	}
});

test("can lose an answer after the call has taken effect", async () => {
	await order("/next-answer", { drop: true });
	await expect(
		client().public.savePushToken.mutate({ token: "t", appDeviceId: "b" }),
	).rejects.toThrow();
	// The row is there although the client saw a failure: the drop hits the answer, not the write.
	expect(await order("/push-tokens")).toEqual([{ install: "b", token: "t" }]);
});

test("a web page elsewhere reads nothing and gives no orders", async () => {
	const from = { headers: { origin: "https://elsewhere.example" } };
	const time = await fetch(`${server.address}/app/time`, from);
	// Node's `fetch` doesn't enforce the browser's rule, so the test looks at the header that a
	// browser would go by.
	expect(time.headers.get("access-control-allow-origin")).toBeNull();
	const reset = await fetch(`${server.controlAddress}/reset`, {
		...from,
		method: "POST",
	});
	expect(reset.status).toBe(404);
});

test("a page of this machine may ask first, and reads the procedures' answers", async () => {
	const origin = "http://localhost:8081";
	const url = `${server.address}/trpc/public.getZoltStatus?input={"id":"a"}`;
	// A browser sends this OPTIONS request first because `x-device-key` is not among the headers
	// it may send across origins unasked.
	const asked = await fetch(url, { method: "OPTIONS", headers: { origin } });
	expect(asked.headers.get("access-control-allow-headers")).toContain(
		"x-device-key",
	);
	for (const { ok, headers } of [
		asked,
		await fetch(url, { headers: { origin } }),
	]) {
		expect(ok).toBe(true);
		expect(headers.get("access-control-allow-origin")).toBe(origin);
	}
});

test("a foreign name that points at this machine is refused on both ports", async () => {
	// A browser puts the name it was given into Host, whatever address that name resolves to.
	const headers = { host: "localhost.elsewhere.example" };
	for (const url of [
		`${server.address}/app/time`,
		`${server.address}/`,
		`${server.controlAddress}/push-tokens`,
	]) {
		// `fetch` would put the true host in its place.
		const status = await new Promise((done) =>
			get(url, { headers }, (answer) => done(answer.resume().statusCode)),
		);
		expect(status, url).toBe(403);
	}
});

/**
 * The wrapper adds 11 bytes: `report(32)` is 33,554,432 + 11 bytes long, just over 32 MiB.
 */
const report = (megabytes: number) =>
	JSON.stringify({ text: "x".repeat(megabytes * 1024 * 1024) });

test.each([
	["a large report", "/app/debug", report(31), 200],
	["a report beyond the limit", "/app/debug", report(32), 413],
	["a report that is no JSON", "/app/debug", "{", 400],
	["a call without its input", "/trpc/public.savePushToken", "{}", 400],
	["an unknown call", "/trpc/public.nothing", "{}", 404],
	["an unknown path", "/nothing", "{}", 404],
])(
	"answers %s in JSON and without a stack trace",
	async (_, path, body, status) => {
		const answer = await fetch(server.address + path, {
			method: "POST",
			headers: { "content-type": "application/json" },
			body,
		});
		expect(answer.status).toBe(status);
		// `json()` rejects a body that is no JSON, so this line checks the format as well.
		expect(JSON.stringify(await answer.json())).not.toContain("stack");
	},
);

test("a phone on the network reaches the game's port only where that was asked for", async () => {
	const networkHost = "192.168.1.20";
	const open = await startServer({ networkHost });
	// Connects to localhost and merely claims the other host, so the test needs no second device.
	const statusAt = (address: string, host: string) =>
		new Promise((resolve) => {
			get(
				`${address}/app/time`,
				{ headers: { host: `${host}:8090` } },
				(answer) => resolve(answer.resume().statusCode),
			);
		});
	expect(await statusAt(open.address, networkHost)).toBe(200);
	expect(await statusAt(open.address, "elsewhere.example")).toBe(403);
	// `networkHost` widens the game's port alone, and only on the server that was started with it.
	expect(await statusAt(open.controlAddress, networkHost)).toBe(403);
	expect(await statusAt(server.address, networkHost)).toBe(403);
	await open.stop();
});
