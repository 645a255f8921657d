import {
	type AudioMode,
	setAudioModeAsync,
	setIsAudioActiveAsync,
} from "expo-audio";
import { isAndroid } from "./build";

type Mode = Partial<AudioMode>;

const shared: Mode = {
	interruptionMode: "mixWithOthers",
	playsInSilentMode: false,
};
let mode = shared;

function setMode(next: Mode): Promise<void> {
	mode = next;
	return setAudioModeAsync(next);
}

/** The game's sounds mix with other apps' and obey the mute switch. */
export const shareAudio = (): Promise<void> => setMode(shared);

export function releaseAudio(): Promise<void> {
	return setIsAudioActiveAsync(false);
}

/** For a guiding voice, which is heard despite the mute switch. `shareAudio` is the way back. */
export function putVoiceFirst(): Promise<void> {
	return setMode({
		interruptionMode: isAndroid ? "duckOthers" : "mixWithOthers",
		playsInSilentMode: true,
	});
}

/** How long the video library may take to change the session after it told of a change. */
const VIDEO_TAKES_MS = 300;

/**
 * On an iPhone the video library sets the audio session at every change of a
 * player, even a muted one, and the game's music then sounds despite the mute
 * switch. Called at each such change, this brings back what the game had set.
 */
export function takeAudioBackFromVideo(): void {
	if (isAndroid) return;
	for (const delay of [0, VIDEO_TAKES_MS]) {
		setTimeout(() => setAudioModeAsync(mode).catch(() => {}), delay);
	}
}
