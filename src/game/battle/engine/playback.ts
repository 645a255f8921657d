import type { BattleEffect } from "#/data/battleEffect";
import { sleep } from "#/lib/time";
import { isAndroid9OrLower } from "#/platform/device";
import {
	type BattleDisplay,
	DisplayType,
	type DisplayUpdates,
	type TimedDisplay,
} from "./displayRecords";
import type { BattleStatChanges, BattleState, PlayerId } from "./records";
import { replaceFallenEnemy } from "./swap";

type BySide<T> = Partial<Record<PlayerId, T>>;

/** What the screen shows: a side's entry in a map stands in for that of its pet in `bs`. */
export interface BattleScreenState {
	bs: BattleState;
	hpUpdateMap: BySide<number>;
	effectsUpdateMap: BySide<BattleEffect[]>;
	statsUpdateMap: BySide<BattleStatChanges>;
}

/** A record on the screen, until its view removes it by its id. */
export type ShownDisplay = TimedDisplay & { zIndex: number };

export interface Playback {
	nextState: BattleState;
	displays: readonly BattleDisplay[];
	/** False once the screen is left. */
	isCurrent: { readonly current: boolean };
	setIsAnimating: (isAnimating: boolean) => void;
	setState: (
		next:
			| BattleScreenState
			| ((previous: BattleScreenState) => BattleScreenState),
	) => void;
	setBattleDisplay: (
		change: (previous: ShownDisplay[]) => ShownDisplay[],
	) => void;
}

const LOWEST_Z_INDEX = 40;
const PAUSE_AFTER_LAST_BLOW = 500;

export const screenStateOf = (bs: BattleState): BattleScreenState => ({
	bs,
	hpUpdateMap: {},
	effectsUpdateMap: {},
	statsUpdateMap: {},
});

/** A map that has no update stays the same object, so its views aren't drawn again. */
function withUpdates(
	shown: BattleScreenState,
	{ hpUpdate = [], effectsUpdate = [], statsUpdate = [] }: DisplayUpdates,
): BattleScreenState {
	const next = { ...shown };
	for (const { playerId, hp } of hpUpdate) {
		next.hpUpdateMap = { ...next.hpUpdateMap, [playerId]: hp };
	}
	for (const { playerId, effects } of effectsUpdate) {
		next.effectsUpdateMap = { ...next.effectsUpdateMap, [playerId]: effects };
	}
	for (const { playerId, statChanges } of statsUpdate) {
		next.statsUpdateMap = { ...next.statsUpdateMap, [playerId]: statChanges };
	}
	return next;
}

/** Shows the records one by one, then the final state. Once the screen is left it sets nothing more. */
export async function playBattleDisplays({
	nextState,
	displays,
	isCurrent,
	setIsAnimating,
	setState,
	setBattleDisplay,
}: Playback): Promise<void> {
	const replacement = nextState.winnerId
		? []
		: replaceFallenEnemy(nextState, 0);
	for (const [index, record] of [...displays, ...replacement].entries()) {
		if ("state" in record) {
			setState(screenStateOf(record.state));
			continue;
		}
		if (record.frontSleep) {
			await sleep(record.frontSleep);
			if (!isCurrent.current) return;
		}
		if (record.hpUpdate || record.effectsUpdate || record.statsUpdate) {
			setState((shown) => withUpdates(shown, record));
		}
		const { type } = record.display;
		if (type === DisplayType.fx && isAndroid9OrLower()) continue;
		const zIndex = LOWEST_Z_INDEX + index;
		setBattleDisplay((shown) => [...shown, { ...record, zIndex }]);
		if (type !== DisplayType.nothing) await sleep(record.sleep);
		if (!isCurrent.current) return;
	}
	if (nextState.winnerId) await sleep(PAUSE_AFTER_LAST_BLOW);
	if (!isCurrent.current) return;
	setState(screenStateOf(nextState));
	setIsAnimating(false);
}
