import type { SoundPlayer } from "./sound";

export type { SoundPlayer };

/**
 * Browsers stay silent until the page is first touched. A loop asked for before
 * that starts with the touch; a single sound would come too late and is dropped.
 */
export function createSoundPlayer(asset: number | string): SoundPlayer {
	const audio = new Audio(String(asset));
	let waitsForTouch = false;
	let rests = false;

	function start() {
		waitsForTouch = false;
		audio.play().catch((error: DOMException) => {
			if (error.name !== "NotAllowedError" || !audio.loop) return;
			waitsForTouch = true;
			// A finger counts only once it is lifted, and buttons keep clicks to themselves.
			addEventListener("click", () => waitsForTouch && start(), {
				capture: true,
				once: true,
			});
		});
	}

	/** As on phones, nothing sounds on while the player is elsewhere. */
	function followPage() {
		if (document.hidden) {
			rests = !audio.paused;
			audio.pause();
		} else if (rests) {
			rests = false;
			start();
		}
	}
	document.addEventListener("visibilitychange", followPage);

	return {
		get playing() {
			return waitsForTouch || rests || !audio.paused;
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
			rests = false;
			audio.pause();
		},
		rewind() {
			audio.currentTime = 0;
		},
		release() {
			waitsForTouch = false;
			rests = false;
			document.removeEventListener("visibilitychange", followPage);
			audio.pause();
			audio.removeAttribute("src");
		},
		onceFinished(listener) {
			audio.addEventListener("ended", () => listener(), { once: true });
		},
	};
}
