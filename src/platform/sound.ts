import { createAudioPlayer } from "expo-audio";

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

/** `asset` is what the bundler gives for a required sound file. */
export function createSoundPlayer(asset: number | string): SoundPlayer {
	const player = createAudioPlayer(asset);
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
		play: () => player.play(),
		pause: () => player.pause(),
		rewind: () => void player.seekTo(0).catch(() => {}),
		release: () => player.remove(),
		onceFinished(listener) {
			const subscription = player.addListener(
				"playbackStatusUpdate",
				(status) => {
					if (!status.isLoaded || !status.didJustFinish) return;
					subscription.remove();
					listener();
				},
			);
		},
	};
}
