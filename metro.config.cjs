const { execFileSync } = require("node:child_process");
const { getDefaultConfig } = require("expo/metro-config");
const keepFirstDownloadSmall = require("./tools/chunks.cjs");
const offerScriptFonts = require("./tools/scriptFonts.cjs");

// Texts and fonts made from other files aren't in the repository.
execFileSync(process.execPath, ["--import", "tsx", "tools/texts/refresh.ts"], {
	cwd: __dirname,
	stdio: "inherit",
});
offerScriptFonts(`${__dirname}/public/fonts`);

// A build whose source maps are sent to the crash reports marks them with its own ids.
const config = process.env.SENTRY_AUTH_TOKEN
	? require("@sentry/react-native/metro").getSentryExpoConfig(__dirname)
	: getDefaultConfig(__dirname);

// `npm run gallery` shows the widget gallery in the game's place.
if (process.env.PLOVAN_GALLERY) {
	config.resolver.resolveRequest = (context, name, platform) =>
		context.resolveRequest(
			context,
			name === "#/app/App" ? `${__dirname}/gallery/App.tsx` : name,
			platform,
		);
}

// Build settings are written into the code, so each set of them has a cache of its own.
config.cacheVersion = JSON.stringify(
	Object.entries(process.env)
		.filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
		.sort(),
);

// A module runs when it is first used, not when the game starts.
config.transformer.getTransformOptions = async () => ({
	transform: { experimentalImportSupport: true, inlineRequires: true },
});

keepFirstDownloadSmall(config, [
	`${__dirname}/src/app/OnboardingStack.tsx`,
	`${__dirname}/src/features/world/screens.ts`,
]);

module.exports = config;
