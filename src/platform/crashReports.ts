import * as Sentry from "@sentry/react-native";
import type { ComponentType } from "react";
import { crashReportingDsn } from "./buildSettings";
import { plovanSentryIgnoreErrors } from "./expectedErrors";

const NOTE_CATEGORY = "plovan";
const navigation = Sentry.reactNavigationIntegration();

/** What reports need of the navigation. */
export type Container = {
	addListener(event: "state", listener: () => void): unknown;
	getCurrentRoute(): { name: string } | undefined;
};

/** What an error boundary knows about the crash it caught. */
export type CaughtWhileDrawing = {
	componentStack: string;
	handled: boolean;
};

/** Logs, touched views and requests can hold what the player wrote. */
const isHarmless = ({ category = "" }: Sentry.Breadcrumb) =>
	["navigation", NOTE_CATEGORY].includes(category);

/**
 * Goes on to an iPhone's own reporter, which would note each touched field with the
 * text in it, and send that after a crash that no JavaScript sees.
 */
const forIos = { enableAutoBreadcrumbTracking: false };

export function startCrashReports(): void {
	Sentry.init({
		...forIos,
		dsn: crashReportingDsn,
		enabled: crashReportingDsn !== "",
		ignoreErrors: [...plovanSentryIgnoreErrors],
		integrations: [navigation],
		enableNativeFramesTracking: false,
		beforeBreadcrumb: (breadcrumb) =>
			isHarmless(breadcrumb) ? breadcrumb : null,
		// The phone's own breadcrumbs join a report without passing there.
		beforeSend: (event) => ({
			...event,
			breadcrumbs: event.breadcrumbs?.filter(isHarmless),
		}),
	});
}

/** Reports an error and gives the id under which support finds it. */
export function reportError(
	error: unknown,
	tags: Record<string, string> = {},
	caught?: CaughtWhileDrawing,
): string {
	if (!caught) return Sentry.captureException(error, { tags });
	return Sentry.captureException(error, {
		captureContext: {
			tags,
			contexts: { react: { componentStack: caught.componentStack } },
		},
		mechanism: { type: "error_boundary", handled: caught.handled },
	});
}

/** Adds a breadcrumb to every later report. Never note anything that was typed. */
export function noteForReports(message: string, data: object): void {
	Sentry.addBreadcrumb({ category: NOTE_CATEGORY, message, data: { ...data } });
}

/** Every later report carries the tag. */
export function tagCrashReports(name: string, value: string): void {
	Sentry.setTag(name, value);
}

/** Route changes become breadcrumbs: names only, since parameters can hold private writing. */
export function watchRoutes(container: Container): void {
	navigation.registerNavigationContainer(container);
}

export function withCrashReports<Properties extends Record<string, unknown>>(
	Root: ComponentType<Properties>,
): ComponentType<Properties> {
	return Sentry.wrap(Root);
}
