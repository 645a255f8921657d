import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { createSoundPlayer } from "./sound.ts";

/** A phone's player of a five-second sound. Like the real one, it throws once it is released. */
class PhonePlayer {
	isLoaded = true;
	duration = 5;
	isReleased = false;
	private isPlaying = false;
	private listeners = new Set<(status: object) => void>();

	get playing() {
		if (this.isReleased) throw new Error("The player was released.");
		return this.isPlaying;
	}
	tell(status: { playing: boolean; didJustFinish?: boolean }) {
		this.isPlaying = status.playing;
		for (const listener of this.listeners)
			listener({ isLoaded: true, ...status });
	}
	addListener(_: string, listener: (status: object) => void) {
		this.listeners.add(listener);
		return { remove: () => this.listeners.delete(listener) };
	}
	/** Over, an Android's player still means to play, and a seek lets it. */
	meansToPlay = true;
	play() {}
	pause() {
		this.meansToPlay = false;
		this.isPlaying = false;
	}
	async seekTo() {
		this.isPlaying = this.meansToPlay;
	}
	remove() {}
	release() {
		this.isReleased = true;
	}
}

let phone: PhonePlayer;
vi.mock("expo-audio", () => ({ createAudioPlayer: () => phone }));

const lifeCycle = new Set<(state: string) => void>();
vi.mock("./appState", () => ({
	listenToLifeCycle(listener: (state: string) => void) {
		lifeCycle.add(listener);
		return () => lifeCycle.delete(listener);
	},
}));

function play() {
	const player = createSoundPlayer(1);
	const onEnd = vi.fn();
	player.play();
	player.onceFinished(onEnd);
	return { player, onEnd };
}

beforeEach(() => {
	vi.useFakeTimers();
	phone = new PhonePlayer();
});
afterEach(() => void vi.useRealTimers());

test.each([0, 3000])(
	"a sound that vibrate mode skips still ends after its length, loaded in %i ms",
	(loadingMs) => {
		phone.isLoaded = false;
		const { onEnd } = play();
		vi.advanceTimersByTime(loadingMs);
		phone.isLoaded = true;
		vi.advanceTimersByTime(4999);
		expect(onEnd).not.toHaveBeenCalled();
		vi.advanceTimersByTime(1);
		expect(onEnd).toHaveBeenCalledOnce();
	},
);

test("a sound that begins late ends when the phone says so, once", () => {
	const { onEnd } = play();
	vi.advanceTimersByTime(2000);
	phone.tell({ playing: true });
	vi.advanceTimersByTime(60_000);
	expect(onEnd).not.toHaveBeenCalled();
	phone.tell({ playing: false, didJustFinish: true });
	phone.tell({ playing: false, didJustFinish: true });
	expect(onEnd).toHaveBeenCalledOnce();
});

test("a stopped sound frees the phone's player and never ends", () => {
	const { player, onEnd } = play();
	player.release();
	vi.advanceTimersByTime(60_000);
	expect(phone.isReleased).toBe(true);
	expect(onEnd).not.toHaveBeenCalled();
});

test("a sound that is over doesn't begin again by being rewound", () => {
	const { player } = play();
	phone.tell({ playing: false, didJustFinish: true });
	player.rewind();
	expect(player.playing).toBe(false);
});

test("a sound that was paused in the background doesn't go on in front", () => {
	const { player } = play();
	const comeBack = () => {
		phone.tell({ playing: true });
		for (const tell of lifeCycle) tell("active");
	};
	phone.tell({ playing: false });
	player.pause();
	comeBack();
	expect(player.playing).toBe(false);
	player.play();
	comeBack();
	expect(player.playing).toBe(true);
});
