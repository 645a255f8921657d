import { useEffect, useReducer } from "react";
import { eggTimeLeft, isEggReady } from "#/game/eggs/eggTime";
import { ONE_MINUTE } from "#/lib/time";
import { listenToLifeCycle } from "#/platform/appState";
import type { EggInfo } from "#/state/activePets";
import { useTimers } from "#/ui/hooks/timers";

/** Until it is, the caller is drawn again each minute, and in the last one each second. */
export function useEggReady(egg: EggInfo | null): boolean {
	const [, redraw] = useReducer((count: number) => count + 1, 0);
	const timers = useTimers({ whileCovered: true });
	const isReady = !!egg && isEggReady(egg);
	useEffect(() => {
		if (!egg || isReady) return;
		const left = Math.max(eggTimeLeft(egg), 0);
		const beat = left > ONE_MINUTE ? ONE_MINUTE : 1000;
		return timers.after((left % beat) + 1, redraw);
	});
	// Timers stand still while the phone sleeps.
	useEffect(() => listenToLifeCycle(redraw), []);
	return isReady;
}
