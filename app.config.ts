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
		// Without it there is no push token; reminders work all the same.
		googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
		// The project's template and some libraries ask for these.
		blockedPermissions: [
			"android.permission.SYSTEM_ALERT_WINDOW",
			"android.permission.READ_EXTERNAL_STORAGE",
			"android.permission.WRITE_EXTERNAL_STORAGE",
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
		"react-native-appsflyer",
		...googleSignIn,
	],
};

export default config;
