import { TutProgress } from "#/data/ids";
import { __prod__ } from "./build";
import { reportError } from "./crashReports";
import { ombrisk } from "./ombrisk";
import { isEmbeddedLaunch, runningUpdateId, runtimeVersion } from "./updates";
import { appVersion } from "./version";

type Properties = Record<string, unknown>;

let resolveUser: (readId: () => string) => void;
/** Known once the main store has loaded: before that its id is a random placeholder. */
const user = new Promise<() => string>((resolve) => {
	resolveUser = resolve;
});

/** Start-up calls this when the main store has loaded. */
export function setAnalyticsUser(readId: () => string): void {
	resolveUser(readId);
}

const reportedTutorialSteps = new Set<TutProgress>();

export function getVersionProps(): Properties {
	return {
		$app_version: appVersion(),
		$runtime_version: runtimeVersion,
		otaUpdateId: isEmbeddedLaunch
			? "embedded"
			: (runningUpdateId ?? "embedded"),
		isEmbeddedLaunch,
	};
}

/** Reports what the player did. Never give it anything that was typed. */
export async function trackEvent(
	event: string,
	properties: Properties = {},
): Promise<void> {
	if (!__prod__) return;
	ombrisk.track(event, { ...getVersionProps(), ...properties });
}

/** A step counts the first time in a run. */
export async function trackTutorialProgress(step: TutProgress): Promise<void> {
	if (reportedTutorialSteps.has(step)) return;
	reportedTutorialSteps.add(step);
	await trackEvent("TutorialProgressCleared", {
		index: step,
		title: TutProgress[step],
	});
}

export async function setCurrentUserForAnalytics(): Promise<void> {
	if (!__prod__) return;
	const readId = await user;
	ombrisk.identify(readId());
}

export async function setUserProperty(
	name: string,
	value: unknown,
): Promise<void> {
	if (!__prod__) return;
	await setCurrentUserForAnalytics();
	ombrisk.setUserProperties({ [name]: value });
}

/** Takes what the attribution service knows about this install. */
export async function setIsOrganic(conversion: unknown): Promise<void> {
	try {
		const status = (conversion as { af_status?: unknown } | null)?.af_status;
		if (status !== "Organic" && status !== "Non-organic") return;
		await setUserProperty("af_status", status);
	} catch (error) {
		reportError(error);
	}
}

export function setDailyReminderState(isSet: boolean): Promise<void> {
	return setUserProperty("DailyReminder", isSet);
}

export function setHasBattled(): Promise<void> {
	return setUserProperty("HasBattled", true);
}
