import { expect, test, vi } from "vitest";

vi.mock("./buildSettings", () => ({
	analyticsKey: "key",
	analyticsHost: "https://analytics.example",
}));

test.each([
	["offline", () => Promise.reject(new TypeError("Network request failed"))],
	["too busy", async () => new Response("", { status: 429 })],
	["ill", async () => new Response("", { status: 503 })],
	["behind a dead line", () => new Promise<Response>(() => {})],
])(
	"what happens while the service is %s, or before the player is known, is sent later",
	async (_, fail) => {
		vi.resetModules();
		vi.useFakeTimers();
		// The full name, or the runner would load ombrisk.web.ts.
		const { ombrisk } =
			await vi.importActual<typeof import("./ombrisk")>("./ombrisk.ts");
		const told: unknown[] = [];
		const fetch = vi.fn(async (_: string, { body }: { body: string }) => {
			for (const { event, userId } of JSON.parse(body).batch) {
				told.push([event, userId]);
			}
			return new Response();
		});
		vi.stubGlobal("fetch", fetch);
		fetch.mockImplementationOnce(fail);

		ombrisk.track("A", {});
		expect(fetch).not.toHaveBeenCalled();
		ombrisk.identify("player");
		await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
		expect(told).toEqual([]);
		await vi.advanceTimersByTimeAsync(60_000);
		ombrisk.track("B", {});
		await vi.waitFor(() =>
			expect(told).toEqual([
				["A", "player"],
				["B", "player"],
			]),
		);
		vi.unstubAllGlobals();
		vi.useRealTimers();
	},
);
