import { setAudioModeAsync, setIsAudioActiveAsync } from "expo-audio";
import { isAndroid } from "./build";

/** The game's sounds mix with other apps' and obey the mute switch. */
export function shareAudio(): Promise<void> {
	return setAudioModeAsync({
		interruptionMode: "mixWithOthers",
		playsInSilentMode: false,
	});
}

export function releaseAudio(): Promise<void> {
	return setIsAudioActiveAsync(false);
}

/** For a guiding voice, which is heard despite the mute switch. `shareAudio` is the way back. */
export function putVoiceFirst(): Promise<void> {
	return setAudioModeAsync({
		interruptionMode: isAndroid ? "duckOthers" : "mixWithOthers",
		playsInSilentMode: true,
	});
}
