const { readdirSync } = require("node:fs");
const { join } = require("node:path");
const {
	IOSConfig,
	withInfoPlist,
	withXcodeProject,
} = require("expo/config-plugins");
const english = require("./texts/photoReasons.json");

const translations = join(__dirname, "../src/i18n/texts");

function translatedTexts(locale) {
	const folder = join(translations, locale);
	const entries = readdirSync(folder)
		.sort()
		.flatMap((file) => Object.entries(require(join(folder, file))));
	return Object.fromEntries(entries.map(([key, [text]]) => [key, text]));
}

const photoReasons = (texts) => ({
	NSPhotoLibraryUsageDescription: texts["ui:native.photoLibrary"],
	NSPhotoLibraryAddUsageDescription: texts["ui:native.photoLibraryAdd"],
});

const reasonsByLocale = () => ({
	en: photoReasons(english),
	...Object.fromEntries(
		readdirSync(translations, { withFileTypes: true })
			.filter((entry) => entry.isDirectory())
			.map(({ name }) => [
				name === "zh" ? "zh-Hans" : name,
				photoReasons(translatedTexts(name)),
			]),
	),
});

const withReasons = (config) =>
	withInfoPlist(config, (config) => {
		Object.assign(config.modResults, photoReasons(english));
		return config;
	});

const withTranslatedReasons = (config) =>
	withXcodeProject(config, async (config) => {
		const { modRequest, modResults: project } = config;
		config.modResults = await IOSConfig.Locales.setLocalesAsync(
			{ locales: reasonsByLocale() },
			{ projectRoot: modRequest.projectRoot, project },
		);
		return config;
	});

/**
 * The share sheet offers to save a picture among the photos, and an iPhone lets
 * no app do that which doesn't say why.
 */
module.exports = (config) => withTranslatedReasons(withReasons(config));
