/*
 * Adapts a host's key-value storage to `RefreshTokenStore`, with the token under one key.
 */
import type { RefreshTokenStore } from "./types";

/** The device's storage for secrets, which the host brings. */
interface SecureStorage {
	getItem(key: string): Promise<string | null>;
	setItem(key: string, text: string): Promise<void>;
	removeItem(key: string): Promise<void>;
}

/**
 * Stores made with the same storage and key share one token.
 */
export const secureTokenStore = (
	storage: SecureStorage,
	key = "nimbrel-id.refresh-token",
): RefreshTokenStore => ({
	get: () => storage.getItem(key),
	set: (token) =>
		token === null ? storage.removeItem(key) : storage.setItem(key, token),
});
