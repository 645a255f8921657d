/*
 * Turns errors into records in a browser instead of sending them. Uncaught errors and rejections
 * take the same path through `reportError` as caught ones, and each report carries the tags and
 * breadcrumbs gathered in module state up to then.
 */
import type { ComponentType } from "react";
import { randomUuid } from "#/lib/uuid";
import type { CaughtWhileDrawing, Container } from "./crashReports";
import { errorMessageOf, matchesPlovanSentryIgnore } from "./expectedErrors";
import { record } from "./recordings";

type CrashReport = {
	id: string;
	message: string;
	tags: Record<string, string>;
	breadcrumbs: string[];
	caught?: CaughtWhileDrawing;
};

const tagsOfAll: Record<string, string> = {};
let watched: Container | undefined;
let breadcrumbs: string[] = [];

export function startCrashReports(): void {
	window.addEventListener("error", ({ error }) => reportError(error));
	window.addEventListener("unhandledrejection", ({ reason }) =>
		reportError(reason),
	);
}

export function reportError(
	error: unknown,
	tags: Record<string, string> = {},
	caught?: CaughtWhileDrawing,
): string {
	const message = errorMessageOf(error);
	const id = randomUuid().replaceAll("-", "");
	// An expected failure is not recorded, yet the caller still gets an id.
	if (matchesPlovanSentryIgnore(message)) return id;
	console.warn("Reported:", error, tags);
	record("crashReports", {
		id,
		message,
		tags: { ...tagsOfAll, ...tags },
		breadcrumbs,
		caught,
	} satisfies CrashReport);
	return id;
}

export function noteForReports(message: string, data: object): void {
	// A new array leaves the breadcrumbs of earlier reports unchanged. At most 20 remain: the last
	// 19 and this one.
	breadcrumbs = [
		...breadcrumbs.slice(-19),
		`${message} ${JSON.stringify(data)}`,
	];
}

export function tagCrashReports(name: string, value: string): void {
	tagsOfAll[name] = value;
}

export function watchRoutes(container: Container): void {
	// A second listener on the same container would note each route change twice.
	if (watched === container) return;
	watched = container;
	const note = () => {
		const route = container.getCurrentRoute();
		if (route) breadcrumbs = [...breadcrumbs.slice(-19), route.name];
	};
	// Notes the route that is already open, which no state event would tell.
	note();
	container.addListener("state", note);
}

export function withCrashReports<Properties>(
	Root: ComponentType<Properties>,
): ComponentType<Properties> {
	return Root;
}
