import type { SoundPlayer } from "./sound";

export type { SoundPlayer };

/**
 * Browsers stay silent until the page is first touched. A loop asked for before
 * that starts with the touch; a single sound would come too late and is dropped.
 */
export function createSoundPlayer(asset: number | string): SoundPlayer {
	const audio = new Audio(String(asset));
	let waitsForTouch = false;
	let pausedWhileHidden = false;

	function start() {
		waitsForTouch = false;
		audio.play().catch((error: DOMException) => {
			if (error.name !== "NotAllowedError" || !audio.loop) return;
			waitsForTouch = true;
			// A finger counts only once it is lifted, and buttons stop clicks from bubbling.
			addEventListener("click", () => waitsForTouch && start(), {
				capture: true,
				once: true,
			});
		});
	}

	/** As on phones, sounds pause while the app is in the background. */
	function followPage() {
		if (document.hidden) {
			pausedWhileHidden = !audio.paused;
			audio.pause();
		} else if (pausedWhileHidden) {
			pausedWhileHidden = false;
			start();
		}
	}
	document.addEventListener("visibilitychange", followPage);

	return {
		get playing() {
			return waitsForTouch || pausedWhileHidden || !audio.paused;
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
			pausedWhileHidden = false;
			audio.pause();
		},
		rewind() {
			audio.currentTime = 0;
		},
		release() {
			waitsForTouch = false;
			pausedWhileHidden = false;
			document.removeEventListener("visibilitychange", followPage);
			audio.pause();
			audio.removeAttribute("src");
		},
		onceFinished(listener) {
			audio.addEventListener("ended", () => listener(), { once: true });
		},
	};
}
