/*
 * Checks which analytics calls end up in the recordings, with the build flag replaced by an object
 * that tests can change. Each test loads a new copy of the analytics module, because its user
 * promise and its set of told steps live as long as the module does.
 */
import { beforeEach, expect, test, vi } from "vitest";

/**
 * `vi.mock` is moved above the imports, so the object that its factory returns has to be hoisted
 * with it.
 */
const build = vi.hoisted(() => ({ __prod__: true }));
vi.mock("./build", () => build);

async function freshRun() {
	vi.resetModules();
	const { forgetRecordings, recordingsOf } = await import("./recordings");
	forgetRecordings();
	return {
		...(await import("./analytics")),
		sent: () => recordingsOf("analytics"),
	};
}

beforeEach(() => {
	build.__prod__ = true;
});

test("a tutorial step is told once a run, and the caller's properties win", async () => {
	const { trackEvent, trackTutorialProgress, sent } = await freshRun();
	await trackTutorialProgress(2);
	await trackTutorialProgress(2);
	await trackEvent("Mood", { otaUpdateId: "mine" });
	expect(sent()).toMatchObject([
		{
			event: "TutorialProgressCleared",
			properties: { index: 2, title: "waterPlant", otaUpdateId: "embedded" },
		},
		{ event: "Mood", properties: { otaUpdateId: "mine" } },
	]);
});

test("what is known of the player waits until it is known who plays", async () => {
	const { setAnalyticsUser, setIsOrganic, sent } = await freshRun();
	// Not awaited yet: this call stays pending until `setAnalyticsUser` resolves the user, so
	// awaiting it here would hang the test.
	const told = setIsOrganic({ af_status: "Organic" });
	// These two can be awaited: an unknown status, or a string without `af_status`, returns before
	// the user is waited for.
	await setIsOrganic({ af_status: "Else" });
	await setIsOrganic("Organic");
	expect(sent()).toEqual([]);
	setAnalyticsUser(() => "player");
	await told;
	expect(sent()).toEqual([
		{ identify: "player" },
		{ setUserProperties: { af_status: "Organic" } },
	]);
});

test("a sandbox build tells nothing", async () => {
	build.__prod__ = false;
	const analytics = await freshRun();
	analytics.setAnalyticsUser(() => "player");
	await analytics.trackEvent("Mood");
	await analytics.setHasBattled();
	await analytics.setCurrentUserForAnalytics();
	expect(analytics.sent()).toEqual([]);
});
