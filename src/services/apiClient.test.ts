import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, expect, test, vi } from "vitest";

let server: Server;
let requests: { url: string; headers: Record<string, unknown> }[];
let answer: { status: number; body: string };

beforeEach(async () => {
	requests = [];
	server = createServer((request, response) => {
		requests.push({ url: request.url ?? "", headers: request.headers });
		response.writeHead(answer.status, { "content-type": "application/json" });
		response.end(answer.body);
	});
	await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
	const { port } = server.address() as AddressInfo;
	vi.resetModules();
	vi.stubEnv("EXPO_PUBLIC_GAME_SERVER_URL", `http://127.0.0.1:${port}`);
});

afterEach(() => {
	vi.unstubAllEnvs();
	server.close();
	server.closeAllConnections();
});

const status = { id: "install" };

test("a caller can tell a result, a server error and no answer apart", async () => {
	const { apiClient, serverErrorOf } = await import("./apiClient");
	const outcome = () =>
		apiClient.public.getZoltStatus.query(status).then(
			(result) => ({ result }),
			(failure) => ({ serverError: serverErrorOf(failure)?.code }),
		);

	const refusal = { error: "User not found." };
	answer = {
		status: 200,
		body: JSON.stringify([{ result: { data: refusal } }]),
	};
	expect(await outcome()).toEqual({ result: refusal });

	const data = { code: "NOT_FOUND", httpStatus: 404 };
	const error = { message: "No such procedure", code: -32004, data };
	answer = { status: 404, body: JSON.stringify([{ error }]) };
	expect(await outcome()).toEqual({ serverError: "NOT_FOUND" });

	answer = { status: 502, body: "<html>Bad gateway</html>" };
	expect(await outcome()).toEqual({ serverError: undefined });

	server.close();
	server.closeAllConnections();
	expect(await outcome()).toEqual({ serverError: undefined });
});

test("a sync never shares its request with other calls", async () => {
	const { apiClient } = await import("./apiClient");
	answer = { status: 200, body: "[]" };
	await Promise.allSettled([
		apiClient.public.getZoltStatus.query(status),
		apiClient.public.plovan.sync.mutate({
			appDeviceId: "install",
			intent: "sync",
			descendsFrom: [],
		}),
		apiClient.public.getZoltStatus.query(status),
	]);
	expect(requests.map(({ url }) => url.replace(/\?.*/, "")).sort()).toEqual([
		"/trpc/public.getZoltStatus,public.getZoltStatus",
		"/trpc/public.plovan.sync",
	]);
	for (const { headers } of requests) {
		expect(headers["x-app-version"]).toMatch(/^\d+\./);
	}
});
