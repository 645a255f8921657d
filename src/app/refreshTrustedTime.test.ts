import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ONE_HOUR } from "#/lib/time";
import { forgetRecordings, recordingsOf } from "#/platform/recordings";
import { useGeneralStore } from "#/state/general";
import { refreshTrustedTime } from "./refreshTrustedTime";

const trusted = "2026-12-20T12:00:00.000Z";
const fetchTime = vi.fn();

beforeEach(() => {
	forgetRecordings();
	useGeneralStore.getState().reset();
	fetchTime.mockImplementation(async () => Response.json({ time: trusted }));
	vi.stubGlobal("fetch", fetchTime);
	vi.useFakeTimers({ toFake: ["Date"] });
	vi.setSystemTime(trusted);
});

afterEach(() => {
	vi.useRealTimers();
	vi.unstubAllGlobals();
});

test.each([
	[ONE_HOUR, true, 0],
	[ONE_HOUR + 1, true, 1],
	[2 * ONE_HOUR, false, 0],
	[-2 * ONE_HOUR, true, 0],
])(
	"a phone %i ms ahead, first time of the run %s: %i time skips told",
	async (ahead, isFirst, told) => {
		vi.setSystemTime(Date.parse(trusted) + ahead);
		await refreshTrustedTime(isFirst);
		expect(recordingsOf("analytics")).toHaveLength(told);
		expect(useGeneralStore.getState().trustedNowIso).toBe(
			isFirst ? trusted : "",
		);
	},
);

test("without an answer nothing changes", async () => {
	fetchTime.mockRejectedValue(new TypeError("Network request failed"));
	const before = useGeneralStore.getState();
	await expect(refreshTrustedTime(true)).rejects.toThrow();
	expect(useGeneralStore.getState()).toBe(before);
});
