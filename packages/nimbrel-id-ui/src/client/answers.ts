/*
 * Turns the account service's untyped answers into the client's types. Each parser opens the value
 * with fieldsOf, which accepts anything, and then checks the fields one by one. A missing
 * essential throws an IdentityError with the code "unknown"; some lesser fields fall back to null
 * or zero.
 */
import { IdentityError } from "./errors";
import type {
	IdentityAccount,
	IdentityPicture,
	IdentityProvider,
	IdentitySelection,
	IdentitySession,
	PlayerIdAvailability,
} from "./types";

const malformed = (subject: string) =>
	new IdentityError("unknown", null, `Unexpected ${subject} response.`);

/**
 * Null, text and numbers become an empty object, so a wrong answer fails at the field checks and
 * not with a TypeError while it is taken apart.
 */
export const fieldsOf = (value: unknown) =>
	(typeof value === "object" && value !== null ? value : {}) as Record<
		string,
		unknown
	>;

export function requireText(value: unknown, subject: string): string {
	if (typeof value !== "string") throw malformed(subject);
	return value;
}

/**
 * For fields that may be absent: a value of the wrong type counts as none.
 */
const textOrNull = (value: unknown) =>
	typeof value === "string" ? value : null;

export function parseTokens(answer: unknown): IdentitySession {
	const { accessToken, accessTokenExpiresAt, refreshToken } = fieldsOf(answer);
	return {
		accessToken: requireText(accessToken, "session"),
		accessTokenExpiresAt: requireText(accessTokenExpiresAt, "session"),
		refreshToken: requireText(refreshToken, "session"),
	};
}

export function parseAccount(answer: unknown): IdentityAccount {
	const { id, pictureId, playerId, playerIdChangesLeft, identities, products } =
		fieldsOf(answer);
	if (!Array.isArray(identities) || !Array.isArray(products)) {
		throw malformed("account");
	}
	// The changes left may come as a number or as digits; a missing value gives NaN and so 0,
	// which permits no change.
	return {
		id: requireText(id, "account"),
		pictureId: textOrNull(pictureId),
		playerId: textOrNull(playerId),
		playerIdChangesLeft: Number(playerIdChangesLeft) || 0,
		identities: identities.map(fieldsOf).map(({ provider, email }) => ({
			provider: provider as IdentityProvider,
			email: textOrNull(email),
		})),
		products: products.map(String),
	};
}

export function parsePictures(answer: unknown): IdentityPicture[] {
	const { pictures } = fieldsOf(answer);
	if (!Array.isArray(pictures)) throw malformed("pictures");
	return pictures.map(fieldsOf).map(({ id, imageUrl }) => ({
		id: String(id),
		imageUrl: String(imageUrl),
	}));
}

/**
 * Only real booleans count, and a refusal must bring its reason.
 */
export function parseAvailability(answer: unknown): PlayerIdAvailability {
	const { available, reason } = fieldsOf(answer);
	if (available === true) return { available };
	if (available !== false) throw malformed("availability");
	return { available, reason: requireText(reason, "availability") };
}

export function parseSelection(answer: unknown): IdentitySelection {
	const subject = "identity selection";
	const { confirmationToken, oldEmail, newEmail } = fieldsOf(answer);
	// Null is a valid answer here, but a missing address is an error, stricter than textOrNull.
	const email = (value: unknown) =>
		value === null ? null : requireText(value, subject);
	return {
		confirmationToken: requireText(confirmationToken, subject),
		oldEmail: email(oldEmail),
		newEmail: email(newEmail),
	};
}
