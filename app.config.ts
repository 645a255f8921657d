import type { ExpoConfig } from "expo/config";
import { version } from "./package.json";

// Over-the-air updates are on only where the build names both their address and
// the certificate that they are signed with: an unsigned update is refused.
const updatesUrl = process.env.UPDATES_URL;
const certificate = process.env.UPDATES_CERTIFICATE;
if (updatesUrl && !certificate) {
	throw new Error("UPDATES_URL needs UPDATES_CERTIFICATE: updates are signed.");
}

// Links that begin with the maker's web address open the app.
const webHost =
	process.env.EXPO_PUBLIC_WEB_ORIGIN &&
	new URL(process.env.EXPO_PUBLIC_WEB_ORIGIN).host;

// On iOS Google's sign-in returns to its client identifier, read backwards.
const iosUrlScheme = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split(".")
	.reverse()
	.join(".");
const googleSignIn: ExpoConfig["plugins"] = iosUrlScheme
	? [["@react-native-google-signin/google-signin", { iosUrlScheme }]]
	: [];

// Names that crash reports give to places in the code come from its source maps.
const {
	SENTRY_AUTH_TOKEN,
	SENTRY_ORG: organization,
	SENTRY_PROJECT: project,
	SENTRY_URL: url,
} = process.env;
const sourceMaps: ExpoConfig["plugins"] = SENTRY_AUTH_TOKEN
	? [["@sentry/react-native", { organization, project, url }]]
	: [];

// Each build that a store gets has a higher number than the one before.
const buildNumber = process.env.BUILD_NUMBER || "1";
if (!/^[1-9]\d*$/.test(buildNumber)) {
	throw new Error("BUILD_NUMBER is a whole number from 1 on.");
}

// Those of src/i18n/locales.ts, which a configuration can't import.
const languages = "en fr es zh zh-Hant ja ko de id it pt-BR ru hi vi".split(
	" ",
);

const sky = "#C1DEDE";

const config: ExpoConfig = {
	name: "Nimbrel Plovan",
	slug: "nimbrel-plovan",
	// The second is where a sign-in with Apple returns to.
	scheme: ["nimbrel", "com.nimbrel"],
	version,
	orientation: "portrait",
	userInterfaceStyle: "light",
	icon: "./assets/icon.png",
	platforms: ["android", "ios", "web"],
	android: {
		package: "com.nimbrel",
		versionCode: Number(buildNumber),
		// Without it there is no push token; reminders work all the same.
		googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
		// The project's template and some libraries ask for these. Attribution
		// does without the advertising ID, which iPhones don't give it either.
		blockedPermissions: [
			"android.permission.SYSTEM_ALERT_WINDOW",
			"android.permission.READ_EXTERNAL_STORAGE",
			"android.permission.WRITE_EXTERNAL_STORAGE",
			"com.google.android.gms.permission.AD_ID",
		],
		adaptiveIcon: {
			foregroundImage: "./assets/icon-foreground.png",
			backgroundColor: sky,
		},
		intentFilters: webHost
			? [
					{
						action: "VIEW",
						autoVerify: true,
						data: { scheme: "https", host: webHost },
						category: ["BROWSABLE", "DEFAULT"],
					},
				]
			: [],
	},
	ios: {
		bundleIdentifier: "com.nimbrel",
		buildNumber,
		appleTeamId: process.env.APPLE_TEAM_ID,
		supportsTablet: true,
		// An iPad that shares its screen allows every orientation.
		requireFullScreen: true,
		associatedDomains: webHost ? [`applinks:${webHost}`] : [],
	},
	web: { bundler: "metro", output: "single", favicon: "./assets/favicon.png" },
	runtimeVersion: { policy: "appVersion" },
	updates:
		updatesUrl && certificate
			? {
					url: updatesUrl,
					codeSigningCertificate: certificate,
					codeSigningMetadata: { keyid: "main", alg: "rsa-v1_5-sha256" },
				}
			: { enabled: false },
	extra: { isSandbox: process.env.EXPO_PUBLIC_SANDBOX === "true" },
	plugins: [
		[
			"expo-splash-screen",
			{
				backgroundColor: sky,
				image: "./assets/splash.png",
				imageWidth: 300,
				// Android shows a round icon in place of a picture.
				android: { image: "./assets/icon-foreground.png", imageWidth: 200 },
				// Else it stands small in the middle, and grows when the game's own follows.
				ios: { enableFullScreenImage_legacy: true },
			},
		],
		[
			"expo-notifications",
			{ icon: "./assets/notification.png", color: "#231F7C" },
		],
		[
			"expo-audio",
			{
				microphonePermission: false,
				recordAudioAndroid: false,
				enableBackgroundPlayback: false,
			},
		],
		[
			"expo-localization",
			{
				supportsRTL: false,
				supportedLocales: {
					android: languages,
					ios: languages.map((it) => (it === "zh" ? "zh-Hans" : it)),
				},
			},
		],
		// Built with Xcode 27, an app that lives without scenes ends as soon as it starts.
		["expo-build-properties", { ios: { enableSceneSupport: true } }],
		"react-native-appsflyer",
		"./tools/androidProject.cjs",
		"./tools/iosProject.cjs",
		...googleSignIn,
		...sourceMaps,
	],
};

export default config;
