const { mkdirSync, writeFileSync } = require("node:fs");
const {
	AndroidConfig,
	withAndroidManifest,
	withAppBuildGradle,
	withDangerousMod,
} = require("expo/config-plugins");

const databaseFiles = (domain, name) =>
	["", "-wal", "-shm", "-journal"].map((end) => [domain, name + end]);

/**
 * Android backs up 25 MB an app, and nothing of one that has more: what can be
 * made or fetched again stays out. So does what only the old phone can decipher,
 * and the attribution's mark, since a new phone is a new install.
 */
const excluded = [
	...databaseFiles("file", "SQLite/sprites.db"),
	["file", ".expo-internal"],
	...databaseFiles("database", "updates.db"),
	["sharedpref", "SecureStore"],
	["sharedpref", "appsflyer-data"],
]
	.map(([domain, path]) => `<exclude domain="${domain}" path="${path}"/>`)
	.join("\n");

const backupRules = {
	// Android 11 and older.
	backup_rules: `<full-backup-content>\n${excluded}\n</full-backup-content>`,
	data_extraction_rules: `<data-extraction-rules>
<cloud-backup>\n${excluded}\n</cloud-backup>
<device-transfer>\n${excluded}\n</device-transfer>
</data-extraction-rules>`,
};

const application = {
	"android:fullBackupContent": "@xml/backup_rules",
	"android:dataExtractionRules": "@xml/data_extraction_rules",
	// From Android 16 on only games stay upright on tablets and foldables.
	"android:appCategory": "game",
	// The code switches mirroring off, too, but only from the second start on.
	"android:supportsRtl": "false",
};

const withManifest = (config) =>
	withAndroidManifest(config, (config) => {
		const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(
			config.modResults,
		);
		// Libraries set some of these, too: without the last line the build stops.
		Object.assign($, application, {
			"tools:replace": Object.keys(application).join(),
		});
		return config;
	});

const withBackupRules = (config) =>
	withDangerousMod(config, [
		"android",
		(config) => {
			const folder = `${config.modRequest.platformProjectRoot}/app/src/main/res/xml`;
			mkdirSync(folder, { recursive: true });
			for (const [name, rules] of Object.entries(backupRules)) {
				const text = `<?xml version="1.0" encoding="utf-8"?>\n${rules}\n`;
				writeFileSync(`${folder}/${name}.xml`, text);
			}
			return config;
		},
	]);

/** Without these settings a release is signed for trying out only. */
const uploadKey = `signingConfigs {
        if (System.getenv('ANDROID_KEYSTORE')) {
            upload {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
            }
        }`;

const withUploadKey = (config) =>
	withAppBuildGradle(config, (config) => {
		const signed = config.modResults.contents
			.replace("signingConfigs {", uploadKey)
			.replace(
				/(release \{[^}]*signingConfig )signingConfigs\.debug/,
				"$1signingConfigs.findByName('upload') ?: signingConfigs.debug",
			);
		if (!signed.includes("findByName('upload')")) {
			throw new Error("The Android project's template signs in another way.");
		}
		config.modResults.contents = signed;
		return config;
	});

/** What the game needs of the Android project beyond its configuration's own fields. */
module.exports = (config) =>
	withUploadKey(withBackupRules(withManifest(config)));
