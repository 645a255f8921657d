/*
 * Runs one list of messages through both the Sentry filter and describePlovanError, so that the
 * two agree on which texts mean offline.
 */
import { expect, test } from "vitest";
import { matchesPlovanSentryIgnore } from "#/platform/expectedErrors";
import { describePlovanError } from "./errors";

test.each([
	["fetch failed: java.net.UnknownHostException: no such host", true],
	["Failed to fetch", true],
	["Load failed", true],
	["NetworkError when attempting to fetch resource.", true],
	["Network request failed", true],
	["Failed to fetch the pet's name", false],
])("%s means that the player is offline: %s", (message, isOffline) => {
	expect(matchesPlovanSentryIgnore(message)).toBe(isOffline);
	// A text that isn't a network failure must come back word for word.
	expect(describePlovanError(new TypeError(message))).toEqual(
		isOffline ? describePlovanError("network") : message,
	);
});
