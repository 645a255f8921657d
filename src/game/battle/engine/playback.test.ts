import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { answersOf } from "#/platform/answers";
import { startBattle } from "#/testing/battle";
import { DisplayType } from "./displayRecords";
import {
	playBattleDisplays,
	type ShownDisplay,
	screenStateOf,
} from "./playback";
import { deepClone } from "./records";

beforeEach(() => {
	vi.useFakeTimers();
	vi.spyOn(Math, "random").mockReturnValue(0.5);
});

afterEach(() => {
	vi.useRealTimers();
	answersOf("device", { isAndroid9OrLower: false }).isAndroid9OrLower = false;
});

function play(battle: ReturnType<typeof startBattle>, move?: SkillId) {
	const screen = {
		shown: screenStateOf(deepClone(battle.state)),
		records: [] as ShownDisplay[],
		isAnimating: true,
		current: true,
	};
	playBattleDisplays({
		displays: move === undefined ? [] : battle.turn(move),
		nextState: battle.state,
		isCurrent: screen,
		setIsAnimating: (isAnimating) => Object.assign(screen, { isAnimating }),
		setState(next) {
			screen.shown = typeof next === "function" ? next(screen.shown) : next;
		},
		setBattleDisplay(change) {
			screen.records = change(screen.records);
		},
	});
	return screen;
}

test("records appear one by one with their hp, and the final state replaces them after a last pause", async () => {
	const battle = startBattle({}, { hp: 10 });
	const screen = play(battle, SkillId.SkevStrike);
	const start = Date.now();
	await vi.advanceTimersByTimeAsync(499);
	expect(screen.records).toMatchObject([{ zIndex: 40 }]);

	while (screen.records.length < 3) await vi.advanceTimersToNextTimerAsync();
	expect(screen.shown.hpUpdateMap).toEqual({ enemy: 0 });
	expect(screen.shown.bs.winnerId).toBeUndefined();

	await vi.runAllTimersAsync();
	expect(screen.shown).toEqual(screenStateOf(battle.state));
	expect(screen.isAnimating).toBe(false);
	expect(Date.now() - start).toBe(
		screen.records.reduce((sum, { sleep }) => sum + sleep, 500),
	);
});

test("leaving the screen stops it for good", async () => {
	const screen = play(startBattle(), SkillId.SkevStrike);
	const { shown } = screen;
	screen.current = false;
	await vi.runAllTimersAsync();
	expect(screen.shown).toBe(shown);
	expect([screen.records.length, screen.isAnimating]).toEqual([1, true]);
});

test("an old Android sees the numbers without the animations", async () => {
	answersOf("device", { isAndroid9OrLower: false }).isAndroid9OrLower = true;
	const screen = play(startBattle(), SkillId.SkevStrike);
	await vi.runAllTimersAsync();
	const types = screen.records.map(({ display }) => display.type);
	expect(types).toContain(DisplayType.dmg);
	expect(types).not.toContain(DisplayType.fx);
});

test("a fallen foe that is still in front is replaced; its passive waits before it shows", async () => {
	const battle = startBattle({}, { pets: [{}, { speciesId: SpeciesId.Sad }] });
	battle.foe.state.hp = 0;
	const screen = play(battle);
	await vi.advanceTimersByTimeAsync(499);
	expect(screen.shown.bs.players[1].pets[0].values.id).toBe("enemy1");
	expect(screen.records).toEqual([]);
	await vi.advanceTimersByTimeAsync(1);
	expect(screen.records).toMatchObject([{ display: { isPassive: true } }]);
});
