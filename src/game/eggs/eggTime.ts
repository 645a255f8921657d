import { ONE_HOUR } from "#/lib/time";
import type { EggInfo } from "#/state/activePets";

export const EGG_DURATION = 8 * ONE_HOUR;

/** In milliseconds; below 0 once the egg is ready. */
export const eggTimeLeft = (egg: EggInfo) =>
	Date.parse(egg.startedAt) + EGG_DURATION - Date.now();

export const isEggReady = (egg: EggInfo) => eggTimeLeft(egg) < 0;
