/// <reference types="expo/types/metro-require" />

/** What the bundler packed for a file name of the sound table. */
export function packagedSound(file: string): number | string {
	const packaged = require.context(
		"../../../assets",
		true,
		/^\.\/(sounds|meditation-voice-overs)\/.+\.(wav|mp3|m4a)$/,
	);
	const names = packaged.keys();
	const name = names.find(
		(key) => key === `./${file}` || key.startsWith(`./${file}.`),
	);
	if (!name) throw new Error(`No sound file ${file}`);
	return packaged(name);
}
