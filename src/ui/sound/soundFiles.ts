/** The file of each single sound, below `assets/`. */
const singleSounds = {
	button: "sounds/Button_25.wav",
	success: "sounds/Success4.wav",
	modal: "sounds/Complete8.wav",
	timer: "sounds/Notification1.wav",
	purr: "sounds/SoftPurr.wav",
	letGo: "sounds/Win3.wav",
	befriend: "sounds/Success1.wav",
	grow: "sounds/Grow.wav",
	rain: "sounds/Rain.wav",
	rain2: "sounds/Rain2.wav",
	quality: "sounds/Quality.wav",
	crunch: "sounds/Crunch.wav",
	affirmation: "sounds/Win2.wav",
	magic: "sounds/Magic.wav",
	tutorialModal: "sounds/Drib_4.wav",
	msg: "sounds/Drib_0.wav",
	exploreBg: "sounds/dong",
	summon: "sounds/SoftSuccess5.wav",
	plovanBg: "sounds/ThePlovan",
	splat: "sounds/Splat",
	defeat: "sounds/Defeat.wav",
	unlock: "sounds/Unlock.wav",
	fastCatch: "sounds/Notification17.wav",
	panicMusic: "sounds/panic-relief/PanicMusic",
};

type UpTo6 = 1 | 2 | 3 | 4 | 5 | 6;
type UpTo11 = UpTo6 | 7 | 8 | 9 | 10 | 11;
type UpTo16 = UpTo11 | 12 | 13 | 14 | 15 | 16;

export type SoundKey =
	| keyof typeof singleSounds
	| `med${UpTo6}`
	| `chadPanic${UpTo11}`
	| `stacyPanic${UpTo16}`;

function numbered(count: number, key: string, file: string) {
	return Object.fromEntries(
		Array.from({ length: count }, (_, i) => [`${key}${i + 1}`, file + (i + 1)]),
	);
}

/** A name without an ending stands for a file of any sound format. */
export const soundFiles = {
	...singleSounds,
	...numbered(6, "med", "meditation-voice-overs/med-"),
	...numbered(11, "chadPanic", "sounds/panic-relief/chad/ChadPanic"),
	...numbered(16, "stacyPanic", "sounds/panic-relief/stacy/StacyPanic"),
} as Record<SoundKey, string>;

export const soundKeys = Object.keys(soundFiles) as SoundKey[];
