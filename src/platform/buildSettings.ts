/**
 * What is fixed when the app is built. Each value is read by its whole name,
 * since the bundler replaces exactly that text. Without its key a service stays
 * silent. What the phone projects need beside these stands in app.config.ts.
 */
import { __sandbox__, servedFrom } from "./build";

/** The game server. In a browser it is the one that served the page, unless set. */
export const nbApiUrl =
	(__sandbox__
		? process.env.EXPO_PUBLIC_GAME_SERVER_STAGING_URL
		: process.env.EXPO_PUBLIC_GAME_SERVER_URL) || servedFrom;

/** The service of the player accounts. */
export const nimbrelIdUrl =
	(__sandbox__
		? process.env.EXPO_PUBLIC_ACCOUNT_SERVICE_STAGING_URL
		: process.env.EXPO_PUBLIC_ACCOUNT_SERVICE_URL) || servedFrom;

/** Names this app towards the account service. */
export const nimbrelIdAudience =
	process.env.EXPO_PUBLIC_ACCOUNT_AUDIENCE || "plovan";

/** The host of Apple's authorization page. The stand-in plays it too. */
export const appleSignInUrl =
	process.env.EXPO_PUBLIC_APPLE_SIGN_IN_URL || nimbrelIdUrl;
/** The domain of the addresses that Apple hands out in place of a hidden one. */
export const appleRelayDomain =
	process.env.EXPO_PUBLIC_APPLE_RELAY_DOMAIN || undefined;
export const appleServiceId =
	process.env.EXPO_PUBLIC_APPLE_SERVICE_ID || "com.nimbrel.id";

export const googleWebClientId =
	process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || "nimbrel-web-client";
export const googleIosClientId =
	process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || "";

/** Serves the pictures and videos that aren't packaged. */
export const imageHost = process.env.EXPO_PUBLIC_IMAGE_HOST || servedFrom;

/** Links that start with it open the app. */
export const webOrigin =
	process.env.EXPO_PUBLIC_WEB_ORIGIN || "https://nimbrel.example";

/** Where the web game is played; pets that came from it name it. */
export const webGameSite =
	process.env.EXPO_PUBLIC_WEB_GAME_SITE || "nimbrel.example";

export const supportEmail =
	process.env.EXPO_PUBLIC_SUPPORT_EMAIL || "support@nimbrel.example";

/** A page of the stand-in, which holds the place of a real one. None on a phone without a server. */
const placeholder = (page: string) => nbApiUrl && `${nbApiUrl}/pages/${page}`;

/** Where the book is sold. */
export const bookShopUrl =
	process.env.EXPO_PUBLIC_BOOK_SHOP_URL || placeholder("book");

/** The store page of Nimbrel Drovik. */
export const siblingGameUrl =
	process.env.EXPO_PUBLIC_SIBLING_GAME_URL || placeholder("sibling-game");

export const instagramUrl =
	process.env.EXPO_PUBLIC_INSTAGRAM_URL || placeholder("instagram");
export const tikTokUrl =
	process.env.EXPO_PUBLIC_TIKTOK_URL || placeholder("tiktok");
export const youTubeUrl =
	process.env.EXPO_PUBLIC_YOUTUBE_URL || placeholder("youtube");
export const communityUrl =
	process.env.EXPO_PUBLIC_COMMUNITY_URL || placeholder("community");
export const termsUrl =
	process.env.EXPO_PUBLIC_TERMS_URL || placeholder("terms");
export const privacyUrl =
	process.env.EXPO_PUBLIC_PRIVACY_URL || placeholder("privacy");

/** The instant that the waiting screen of the battles counts down to. */
export const newAreaOpensAt =
	process.env.EXPO_PUBLIC_NEW_AREA_OPENS_AT || "2024-01-01T00:00:00Z";

export const crashReportingDsn =
	process.env.EXPO_PUBLIC_CRASH_REPORTING_DSN || "";
export const attributionKey = process.env.EXPO_PUBLIC_ATTRIBUTION_KEY || "";
/** Digits alone, also where it is written as the store's address has it: "id123". */
export const appStoreId = (process.env.EXPO_PUBLIC_APP_STORE_ID || "").replace(
	/^id/,
	"",
);
export const analyticsKey = process.env.EXPO_PUBLIC_ANALYTICS_KEY || "";
export const analyticsHost = process.env.EXPO_PUBLIC_ANALYTICS_HOST || "";

/** Reads the documents that old versions stored enciphered. */
export const legacyPassPhrase =
	process.env.EXPO_PUBLIC_LEGACY_PASS_PHRASE || "";

/** A public clock, asked at the first visit of a month's event. */
export const timeServiceUrl =
	process.env.EXPO_PUBLIC_TIME_SERVICE_URL || nbApiUrl;
