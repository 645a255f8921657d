import type { SoundPlayer } from "./sound";

export type { SoundPlayer };

/**
 * Browsers stay silent until the page is first touched. A loop asked for before
 * that starts with the touch; a single sound would come too late and is dropped.
 */
export function createSoundPlayer(asset: number | string): SoundPlayer {
	const audio = new Audio(String(asset));
	let waitsForTouch = false;

	function start() {
		waitsForTouch = false;
		audio.play().catch((error: DOMException) => {
			if (error.name !== "NotAllowedError" || !audio.loop) return;
			waitsForTouch = true;
			addEventListener("pointerdown", () => waitsForTouch && start(), {
				once: true,
			});
		});
	}

	return {
		get playing() {
			return waitsForTouch || !audio.paused;
		},
		get loop() {
			return audio.loop;
		},
		set loop(loop) {
			audio.loop = loop;
		},
		play: start,
		pause() {
			waitsForTouch = false;
			audio.pause();
		},
		rewind() {
			audio.currentTime = 0;
		},
		release() {
			waitsForTouch = false;
			audio.pause();
			audio.removeAttribute("src");
		},
		onceFinished(listener) {
			audio.addEventListener("ended", () => listener(), { once: true });
		},
	};
}
