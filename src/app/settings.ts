/**
 * What is fixed when the app is built. Each value is read by its whole name,
 * since the bundler replaces exactly that text. What needs a missing key stays
 * silent; only the addresses have defaults, those of the stand-in server.
 */
import { __sandbox__ } from "#/platform/build";

const standIn = "http://localhost:8787";

/** The game server. */
export const nbApiUrl = __sandbox__
	? (process.env.EXPO_PUBLIC_NB_API_URL_STAGING ?? standIn)
	: (process.env.EXPO_PUBLIC_NB_API_URL ?? standIn);

/** The service of the player accounts. */
export const nimbrelIdUrl = __sandbox__
	? (process.env.EXPO_PUBLIC_NIMBREL_ID_URL_STAGING ?? standIn)
	: (process.env.EXPO_PUBLIC_NIMBREL_ID_URL ?? standIn);

export const webOrigin =
	process.env.EXPO_PUBLIC_WEB_ORIGIN ?? "https://nimbrel.example";
export const supportEmail =
	process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? "support@nimbrel.example";

export const crashReportingDsn =
	process.env.EXPO_PUBLIC_CRASH_REPORTING_DSN ?? "";
export const attributionKey = process.env.EXPO_PUBLIC_ATTRIBUTION_KEY ?? "";
export const appStoreId = process.env.EXPO_PUBLIC_APP_STORE_ID ?? "";
export const analyticsKey = process.env.EXPO_PUBLIC_ANALYTICS_KEY ?? "";
export const analyticsHost = process.env.EXPO_PUBLIC_ANALYTICS_HOST ?? "";

/** Reads the documents that old versions stored enciphered. */
export const legacyPassPhrase =
	process.env.EXPO_PUBLIC_LEGACY_PASS_PHRASE ?? "";
