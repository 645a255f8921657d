import { createAudioPlayer } from "expo-audio";
import { listenToLifeCycle } from "./appState";
import { isAndroid } from "./build";

export type SoundPlayer = {
	readonly playing: boolean;
	loop: boolean;
	play(): void;
	pause(): void;
	rewind(): void;
	release(): void;
	/** Calls the listener the next time the sound reaches its end, and never again. */
	onceFinished(listener: () => void): void;
};

/** A loaded sound that hasn't begun after this long never will. */
const BEGINS_WITHIN_MS = 1000;

/** `asset` is what the bundler gives for a required sound file. */
export function createSoundPlayer(asset: number | string): SoundPlayer {
	const player = createAudioPlayer(asset);
	let skipped: ReturnType<typeof setTimeout> | undefined;
	let forgetReturns = () => {};

	/** Android doesn't start a sound while the phone is set to vibrate, and tells nobody. */
	function endIfSkipped(end: () => void) {
		clearTimeout(skipped);
		skipped = setTimeout(() => {
			if (player.playing) return;
			if (!player.isLoaded) return endIfSkipped(end);
			skipped = setTimeout(end, player.duration * 1000 - BEGINS_WITHIN_MS);
		}, BEGINS_WITHIN_MS);
	}

	return {
		get playing() {
			return player.playing;
		},
		get loop() {
			return player.loop;
		},
		set loop(loop) {
			player.loop = loop;
		},
		play() {
			forgetReturns();
			player.play();
		},
		pause() {
			clearTimeout(skipped);
			forgetReturns();
			// What a phone has halted for the background it plays on in front, also
			// if the finger that it sounded for was lifted meanwhile.
			if (!player.playing) {
				forgetReturns = listenToLifeCycle((state) => {
					if (state === "active") player.pause();
				});
			}
			player.pause();
		},
		rewind() {
			// After its end Android's player still means to play, and begins as soon as
			// it is rewound, also on a phone that is set to vibrate by now.
			if (isAndroid) player.pause();
			player.seekTo(0).catch(() => {});
		},
		release() {
			clearTimeout(skipped);
			forgetReturns();
			// `remove` only unlists it: its decoder and audio track would wait for the garbage collector.
			player.remove();
			player.release();
		},
		onceFinished(listener) {
			const subscription = player.addListener(
				"playbackStatusUpdate",
				(status) => {
					if (status.playing) clearTimeout(skipped);
					if (status.isLoaded && status.didJustFinish) finish();
				},
			);
			function finish() {
				clearTimeout(skipped);
				subscription.remove();
				listener();
			}
			endIfSkipped(finish);
		},
	};
}
