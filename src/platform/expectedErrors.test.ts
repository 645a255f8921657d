/*
 * Pins down which failures count as expected, by giving sample messages to the matchers and, for
 * sign-ins, errors that carry a code. A sample that should match needs to hit just one text or
 * pattern of the list.
 */
import { describe, expect, test } from "vitest";
import {
	errorMessageOf,
	isExpectedAppsFlyerInitError,
	isExpectedStoreOrAuthError,
	matchesPlovanSentryIgnore,
} from "./expectedErrors";

test("anything that is thrown has a message", () => {
	// `String()` calls this method; its throw must end as an empty message instead of escaping
	// from `errorMessageOf`.
	const unreadable = {
		toString() {
			throw new Error();
		},
	};
	expect(
		[
			"plain",
			new Error("inside"),
			{ message: "record" },
			42,
			undefined,
			unreadable,
		].map(errorMessageOf),
	).toEqual(["plain", "inside", "record", "42", "undefined", ""]);
});

describe("a failure that tells the team nothing", () => {
	test.each([
		"TypeError: Network request failed (offline)",
		"android.view.ViewGroup.dispatchDraw(ViewGroup.java)",
		'Unable to resolve host "x.appsflyer.com": No address',
		"failed to connect to /10.0.0.1 (port 443) from AppsFlyer",
		"database or disk is full (code 13 sqlite_full)",
		"Caused by: Error code 13: database or disk is full",
		"Caused by: User interaction is not allowed.",
		"UNAuthorizationStatus: denied",
		"Call to function 'ExpoUpdates.checkForUpdateAsync' has been rejected.",
	])("%s", (message) => {
		expect(matchesPlovanSentryIgnore(message)).toBe(true);
	});
	// Near misses: the network pattern wants a capital N, the authorization one wants "denied",
	// and the host one wants "appsflyer" between the quotes.
	test.each([
		"network request failed",
		"UNAuthorizationStatus authorized",
		'Unable to resolve host "nimbrel.com"',
		"undefined is not a function",
		"",
	])("but not: %s", (message) => {
		expect(matchesPlovanSentryIgnore(message)).toBe(false);
	});
});

test("a sign-in's code counts only where something was said", () => {
	const withCode = (code: unknown, message: string) =>
		isExpectedStoreOrAuthError(Object.assign(new Error(message), { code }));
	expect(withCode(10, "Refused")).toBe(true);
	expect(withCode("DEVELOPER_ERROR", "Refused")).toBe(true);
	// An empty message returns false before the code is looked at. Codes are compared as text, so
	// the number 10 above matches "10".
	expect(withCode(10, "")).toBe(false);
	expect(withCode(12, "Refused")).toBe(false);
});

test("attribution may fail without a network alone", () => {
	// Here an unresolved host is enough, whatever its name and case, while the report filter also
	// asks for "appsflyer" in it.
	expect(isExpectedAppsFlyerInitError("unable to resolve HOST x")).toBe(true);
	expect(isExpectedAppsFlyerInitError("Invalid developer key")).toBe(false);
});
