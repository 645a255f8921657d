import { beforeEach, expect, test, vi } from "vitest";
import { putVoiceFirst } from "#/platform/audioSession";
import { useWellnessStore } from "#/state/wellness";
import { screen } from "#/testing/renderScreen";
import { days, openListOn } from "#/testing/wellnessWeek";
import { playSound, stopSound } from "#/ui/sound/sounds";

vi.mock("#/platform/audioSession", { spy: true });
vi.mock("#/ui/sound/sounds", { spy: true });
beforeEach(() => vi.resetAllMocks());

const voices = () =>
	vi.mocked(playSound).mock.calls.filter(([key]) => key.startsWith("med"));
const isDoneOffered = () =>
	screen.queryByRole("button", { name: "Done" }) !== null;

async function openMeditation() {
	const game = await openListOn(days.meditation, {
		main2: (main) => ({ ...main, soundEnabled: false }),
	});
	await game.press("Start");
	return game;
}

test("the visual meditation is remembered, silent, and lasts its minute", async () => {
	const game = await openMeditation();
	await game.press("Audio meditation");
	expect(useWellnessStore.getState().meditationSoundOn).toBe(false);
	await game.press("Start");
	await game.wait(59_000);
	expect(isDoneOffered()).toBe(false);
	await game.wait(1100);
	await game.press("Done");
	expect(game.params()).toMatchObject({
		wellnessUpdateData: { meditateTimer: true },
	});
	expect(voices()).toEqual([]);
});

test("one voice speaks though sounds are off, its end offers Done, and leaving gives all back", async () => {
	const game = await openMeditation();
	await game.pressTwice("Start");
	expect(voices()).toEqual([[expect.any(String), expect.any(Function), true]]);
	const [key, ends] = voices()[0] ?? [];
	expect(isDoneOffered()).toBe(false);
	await game.act(() => ends?.());
	expect(isDoneOffered()).toBe(true);

	await game.back();
	expect(stopSound).toHaveBeenCalledWith(key);
	expect(game.recorded("audioSession").at(-1)).toBe("shared");
	expect(game.recorded("keepAwake")).toEqual([true, false]);
});

test("no voice begins for a player who left while the audio was being prepared", async () => {
	const game = await openMeditation();
	let prepared = () => {};
	vi.mocked(putVoiceFirst).mockReturnValue(
		new Promise((resolve) => {
			prepared = resolve;
		}),
	);
	await game.press("Start");
	await game.back();
	await game.act(prepared);
	expect(voices()).toEqual([]);
});

test("a failed start can be tried again, and a meditation without any voice still ends", async () => {
	const game = await openMeditation();
	vi.mocked(putVoiceFirst).mockRejectedValueOnce(new Error("busy"));
	vi.mocked(playSound).mockResolvedValue("");
	await game.press("Start");
	await game.wait(70_000);
	expect(isDoneOffered()).toBe(false);

	await game.press("Start");
	expect(voices().map(([key]) => key)).toEqual([expect.any(String), "med1"]);
	await game.wait(65_000);
	expect(isDoneOffered()).toBe(true);
});
