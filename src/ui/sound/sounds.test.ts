import { beforeEach, expect, test, vi } from "vitest";

const { players, switches, vibrations } = vi.hoisted(() => ({
	players: [] as FakePlayer[],
	switches: { soundEnabled: true, bgMusicEnabled: true, hapticsEnabled: true },
	vibrations: [] as string[],
}));

/** A player whose sound ends when the test says so. */
class FakePlayer {
	playing = false;
	loop = false;
	log: string[] = [];
	waiting: (() => void)[] = [];

	constructor(readonly file: string) {
		if (file === "sounds/Grow.wav") throw new Error("missing");
		players.push(this);
	}
	play() {
		this.playing = true;
		this.log.push("play");
	}
	pause() {
		this.playing = false;
	}
	rewind() {
		this.log.push("rewind");
	}
	release() {
		this.log.push("release");
	}
	onceFinished(listener: () => void) {
		this.waiting.push(listener);
	}
	finish() {
		this.playing = false;
		for (const listener of this.waiting.splice(0)) listener();
	}
}

vi.mock("./packagedSounds", () => ({ packagedSound: (file: string) => file }));
vi.mock("#/platform/sound", () => ({
	createSoundPlayer: (file: string) => new FakePlayer(file),
}));
vi.mock("#/platform/haptics", () => ({
	vibrate: async (impact: string) => vibrations.push(impact),
}));
vi.mock("#/state/main", () => ({
	useMainStore: { getState: () => switches },
}));

const { loopSound, pauseSound, playSound, stopSound } = await import(
	"./sounds"
);
const { soundKeys } = await import("./soundFiles");
const { tapFeedback } = await import("./tapFeedback");

beforeEach(() => {
	for (const key of soundKeys) stopSound(key);
	players.length = 0;
	vibrations.length = 0;
	Object.assign(switches, {
		soundEnabled: true,
		bgMusicEnabled: true,
		hapticsEnabled: true,
	});
});

test("quick presses share one sound, and only the first hears its end, once", async () => {
	const [first, second] = [vi.fn(), vi.fn()];
	const id = await playSound("success", first);
	expect(id).not.toBe("");
	expect(await playSound("success", second)).toBe(id);
	players[0]?.finish();
	expect(await playSound("success")).toBe(id);
	players[0]?.finish();
	expect(first).toHaveBeenCalledTimes(1);
	expect(second).not.toHaveBeenCalled();
	expect(players).toHaveLength(1);
	expect(players[0]?.log).toEqual(["play", "rewind", "play"]);
});

test("a paused sound starts over, a stopped one gets a new player", async () => {
	const id = await playSound("rain");
	pauseSound("rain");
	expect(await playSound("rain")).toBe(id);
	expect(players[0]?.log).toEqual(["play", "rewind", "play"]);
	stopSound("rain");
	expect(players[0]).toMatchObject({ playing: false });
	expect(players[0]?.log.at(-1)).toBe("release");
	expect(await playSound("rain")).not.toBe(id);
	expect(players).toHaveLength(2);
});

test("each switch silences its own kind, and force goes past it", async () => {
	switches.soundEnabled = false;
	const onFinish = vi.fn();
	expect(await playSound("med1", onFinish)).toBe("");
	expect(loopSound("purr")).toBe("");
	expect(loopSound("plovanBg", true)).not.toBe("");
	expect(players[0]?.loop).toBe(true);
	expect(await playSound("med1", onFinish, true)).not.toBe("");

	switches.soundEnabled = true;
	switches.bgMusicEnabled = false;
	stopSound("plovanBg");
	expect(loopSound("plovanBg", true)).toBe("");
	expect(loopSound("plovanBg", true, true)).not.toBe("");
	expect(loopSound("purr")).not.toBe("");
	expect(onFinish).not.toHaveBeenCalled();
});

test("a missing file is silence", async () => {
	expect(await playSound("grow")).toBe("");
	expect(loopSound("grow")).toBe("");
});

test.each([
	[{}, undefined, ["medium"], ["sounds/Button_25.wav"]],
	[{}, { key: "success" }, ["medium"], ["sounds/Success4.wav"]],
	[{}, { subtle: true }, ["light"], []],
	[{ hapticsEnabled: false }, { subtle: true }, [], ["sounds/Button_25.wav"]],
	[{ soundEnabled: false }, { key: "success" }, ["medium"], []],
] as const)("switches %j, press %j", async (off, options, felt, heard) => {
	Object.assign(switches, off);
	await tapFeedback(options);
	expect(vibrations).toEqual(felt);
	expect(players.map(({ file }) => file)).toEqual(heard);
});
