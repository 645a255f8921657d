/*
 * Holds what can be said about a player ID without a request: its length and characters, which
 * problems have a text, and whether the account may change it.
 */
import type { IdentityAccount } from "../client";
import type { IdentityKey } from "../texts";

export const PLAYER_ID_MAX_LENGTH = 15;

export const playerIdErrorKeys = {
	taken: "playerId.taken",
	length: "playerId.length",
	characters: "playerId.characters",
	not_allowed: "playerId.notAllowed",
} satisfies Record<string, IdentityKey>;

export type PlayerIdProblem = keyof typeof playerIdErrorKeys;

/**
 * Object.hasOwn keeps inherited names such as "toString" from passing as problems.
 */
export const isPlayerIdProblem = (reason?: string): reason is PlayerIdProblem =>
	reason !== undefined && Object.hasOwn(playerIdErrorKeys, reason);

/** The mistakes that need no request. The account service has the last word. */
export function localPlayerIdProblem(
	text: string,
): "length" | "characters" | null {
	// Length goes first: "é" is reported as too short, "abcé" for its characters.
	if (text.length < 4 || text.length > PLAYER_ID_MAX_LENGTH) return "length";
	return /^[A-Za-z0-9]+$/.test(text) ? null : "characters";
}

export const canChangePlayerId = (account: IdentityAccount) =>
	account.playerId !== null && account.playerIdChangesLeft > 0;
