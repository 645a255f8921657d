import { randomUuid } from "#/lib/uuid";
import { createSoundPlayer, type SoundPlayer } from "#/platform/sound";
import { packagedSound } from "./packagedSounds";
import { type SoundKey, soundFiles } from "./soundFiles";
import { isBgMusicEnabled, isSoundEnabled } from "./switches";

/** Loading a file takes longer than playing it: each key reuses one player. */
const players = new Map<SoundKey, { id: string; player: SoundPlayer }>();

function start(
	key: SoundKey,
	{ loop = false, onFinish }: { loop?: boolean; onFinish?: () => void },
): string {
	try {
		let entry = players.get(key);
		if (entry?.player.playing) return entry.id;
		if (entry) {
			entry.player.rewind();
		} else {
			const player = createSoundPlayer(packagedSound(soundFiles[key]));
			if (loop) player.loop = true;
			entry = { id: randomUuid(), player };
		}
		entry.player.play();
		if (onFinish) entry.player.onceFinished(onFinish);
		players.set(key, entry);
		return entry.id;
	} catch {
		return "";
	}
}

/**
 * Plays a sound once. Gives the empty text when it is muted or can't play; then
 * `onFinish` is never called. A sound that is still playing isn't started again.
 */
export async function playSound(
	key: SoundKey,
	onFinish?: () => void,
	force = false,
): Promise<string> {
	if (!force && !isSoundEnabled()) return "";
	return start(key, { onFinish });
}

/** Plays a sound over and over; with `music` it obeys the music switch. */
export function loopSound(key: SoundKey, music = false, force = false): string {
	if (!force && !(music ? isBgMusicEnabled() : isSoundEnabled())) return "";
	return start(key, { loop: true });
}

/** Ends a sound and forgets its player. */
export function stopSound(key: SoundKey): void {
	const entry = players.get(key);
	players.delete(key);
	try {
		entry?.player.pause();
		entry?.player.release();
	} catch {
		// A player that fails to stop is forgotten all the same.
	}
}

/** Halts a sound; the next play starts it from the beginning. */
export function pauseSound(key: SoundKey): void {
	try {
		players.get(key)?.player.pause();
	} catch {
		// It can't be playing then.
	}
}
