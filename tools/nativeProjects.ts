import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { plovanLocales } from "../src/i18n/locales";

/** What no browser shows: whether the phones' projects say of the game what they must. */
export function checkNativeProjects(folder: string) {
	const read = (file: string) => readFileSync(join(folder, file), "utf8");
	const main = "android/app/src/main";
	const manifest = read(`${main}/AndroidManifest.xml`);
	const application = /<application [^>]+>/.exec(manifest)?.[0] ?? "";
	for (const attribute of [
		'android:allowBackup="true"',
		'android:fullBackupContent="@xml/backup_rules"',
		'android:dataExtractionRules="@xml/data_extraction_rules"',
		'android:appCategory="game"',
		'android:supportsRtl="false"',
		'android:localeConfig="@xml/locales_config"',
	]) {
		assert.ok(application.includes(attribute), `No ${attribute}`);
	}
	for (const rules of ["backup_rules", "data_extraction_rules"]) {
		assert.match(read(`${main}/res/xml/${rules}.xml`), /"SQLite\/sprites\.db"/);
	}
	const gradle = read("android/app/build.gradle");
	assert.match(gradle, /versionCode 42\n/);

	const locales = read(`${main}/res/xml/locales_config.xml`);
	assert.deepEqual(
		[...locales.matchAll(/android:name="(.+?)"/g)].map(([, name]) => name),
		plovanLocales,
	);
	const info = read("ios/NimbrelPlovan/Info.plist");
	const [, list = ""] =
		/CFBundleLocalizations<\/key>(.+?)<\/array>/s.exec(info) ?? [];
	assert.deepEqual(
		[...list.matchAll(/<string>(.+?)</g)].map(([, name]) => name),
		plovanLocales.map((locale) => (locale === "zh" ? "zh-Hans" : locale)),
	);
	assert.match(info, /CFBundleVersion<\/key>\s*<string>42</);
	assert.match(info, /UISceneDelegateClassName<\/key>/);

	const reason = "NSPhotoLibraryAddUsageDescription";
	assert.ok(info.includes(`<key>${reason}</key>`));
	const project = read("ios/NimbrelPlovan.xcodeproj/project.pbxproj");
	for (const locale of plovanLocales) {
		const name = locale === "zh" ? "zh-Hans" : locale;
		const strings = `${name}.lproj/InfoPlist.strings`;
		assert.match(
			read(`ios/NimbrelPlovan/Supporting/${strings}`),
			new RegExp(`^${reason} = ".+";$`, "m"),
		);
		assert.ok(project.includes(`"${strings}"`), `Not packed: ${strings}`);
	}
}
