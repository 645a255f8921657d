import { setAudioModeAsync, setIsAudioActiveAsync } from "expo-audio";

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
