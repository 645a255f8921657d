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
	server = await startServer();
});
afterAll(() => server.stop());
beforeEach(() => order("/reset"));

const client = () =>
	createTRPCClient<AppRouter>({
		links: [httpBatchLink({ url: `${server.address}/trpc` })],
	});

test("keeps a push token and knows no linked install", async () => {
	await client().public.savePushToken.mutate({ token: "t", appDeviceId: "a" });
	expect(await order("/push-tokens")).toEqual([{ install: "a", token: "t" }]);
	expect(await client().public.getZoltStatus.query({ id: "a" })).toEqual({});
	const sync = {
		appDeviceId: "a",
		intent: "sync" as const,
		descendsFrom: [],
	};
	expect(await client().public.plovan.sync.mutate(sync)).toEqual({
		kind: "unlinked",
	});
});

test("tells the time, a turned clock's time, or nothing useful", async () => {
	const ask = () => fetch(`${server.address}/app/time`);
	await order("/clock", { offsetMs: 86_400_000 });
	const { time } = (await (await ask()).json()) as { time: string };
	expect(Date.parse(time) - Date.now()).toBeGreaterThan(86_000_000);
	await order("/clock", { fault: "status" });
	expect((await ask()).status).toBe(503);
});

test("can lose an answer after the call has taken effect", async () => {
	await order("/next-answer", { drop: true });
	await expect(
		client().public.savePushToken.mutate({ token: "t", appDeviceId: "b" }),
	).rejects.toThrow();
	expect(await order("/push-tokens")).toEqual([{ install: "b", token: "t" }]);
});

test("a web page elsewhere reads nothing and gives no orders", async () => {
	const from = { headers: { origin: "https://elsewhere.example" } };
	const time = await fetch(`${server.address}/app/time`, from);
	expect(time.headers.get("access-control-allow-origin")).toBeNull();
	const reset = await fetch(`${server.controlAddress}/reset`, {
		...from,
		method: "POST",
	});
	expect(reset.status).toBe(404);
});
