import { useEffect, useRef, useState } from "react";
import { putVoiceFirst, shareAudio } from "#/platform/audioSession";
import { usePendingStep } from "#/ui/hooks/timers";
import type { SoundKey } from "#/ui/sound/soundFiles";
import { playSound, stopSound } from "#/ui/sound/sounds";

const FALLBACK = "med1";
/** A recording that never tells its end mustn't keep the player waiting. */
const LONGEST_MS = 65_000;

function silence(key: SoundKey) {
	stopSound(key);
	stopSound(FALLBACK);
	shareAudio().catch(() => {});
}

/** The voice of a meditation, which ends with the component. */
export function useVoiceOver(key: SoundKey, onEnd: () => void) {
	const [isPreparing, setIsPreparing] = useState(false);
	const isClosed = useRef(false);
	const safety = usePendingStep({ whileCovered: true });
	useEffect(() => {
		isClosed.current = false;
		return () => {
			isClosed.current = true;
			silence(key);
		};
	}, [key]);

	function ring() {
		playSound("timer");
		onEnd();
	}

	/** Says whether the meditation has begun. */
	async function start(): Promise<boolean> {
		safety.plan(onEnd, LONGEST_MS);
		try {
			await putVoiceFirst();
		} catch {
			safety.cancel();
			return false;
		}
		if (isClosed.current) {
			silence(key);
			return false;
		}
		setIsPreparing(true);
		const id = await playSound(key, ring, true);
		if (!id && !isClosed.current) await playSound(FALLBACK, ring, true);
		setIsPreparing(false);
		return !isClosed.current;
	}

	return { start, stop: () => silence(key), isPreparing };
}
