import { useEffect } from "react";
import { putVoiceFirst, shareAudio } from "#/platform/audioSession";
import { useLatest } from "#/ui/hooks/useLatest";
import type { SoundKey } from "#/ui/sound/soundFiles";
import { loopSound, playSound, stopSound } from "#/ui/sound/sounds";
import { useStopBgMusic } from "#/ui/sound/worldMusic";

/** Speaks the line shown, if there is one, over music that goes on between lines. */
export function usePanicAudio(
	isOn: boolean,
	voice: SoundKey | undefined,
	onSpoken: () => void,
): void {
	useStopBgMusic();
	useEffect(() => {
		// The lines can be read, so a phone that refuses its audio mode is no reason to stop.
		putVoiceFirst().catch(() => {});
		return () => void shareAudio().catch(() => {});
	}, []);

	useEffect(() => {
		if (isOn) return () => stopSound("panicMusic");
	}, [isOn]);

	const tellSpoken = useLatest(onSpoken);
	useEffect(() => {
		if (!isOn || !voice) return;
		let isCurrent = true;
		loopSound("panicMusic");
		playSound(voice, () => isCurrent && tellSpoken(), true);
		return () => {
			isCurrent = false;
			stopSound(voice);
		};
	}, [isOn, voice, tellSpoken]);
}
