import { USERNAME_PRICE } from "#/data/prices";
import type { PendingUsernameChange } from "#/state/main";
import { isRecord } from "#/state/shapes";

const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

/** A sound record of a username change, without any other field; else nothing. */
export function pendingUsernameChangeSchema(
	given: unknown,
): PendingUsernameChange | undefined {
	if (!isRecord(given)) return undefined;
	const { requestId, appDeviceId, userId, gemBalance, kind, cost } = given;
	if (
		typeof requestId !== "string" ||
		!UUID.test(requestId) ||
		typeof appDeviceId !== "string" ||
		typeof userId !== "string" ||
		typeof gemBalance !== "number" ||
		!Number.isInteger(gemBalance) ||
		gemBalance < 0
	) {
		return undefined;
	}
	const common = { requestId, appDeviceId, userId, gemBalance };
	// When the price changes, the old one must pass too: somebody may have paid it and still wait.
	if (kind === "purchase" && cost === USERNAME_PRICE)
		return { ...common, kind, cost };

	const { username, previousUsername } = given;
	return kind === "rename" &&
		cost === 0 &&
		typeof username === "string" &&
		(previousUsername === null || typeof previousUsername === "string")
		? { ...common, kind, cost, username, previousUsername }
		: undefined;
}
