import { genWildPet } from "#/data/genWildPet";
import { SpeciesId } from "#/data/species";
import { rollVivid } from "#/data/vivids";
import { getActivePetOpts } from "#/game/pets/visitorRolls";
import { clampNum } from "#/lib/numbers";
import { randInt, rollChance } from "#/lib/random";
import {
	dateOfDay,
	entryOfDay,
	getDayString,
	getPrevDayString,
	trueNow,
} from "#/lib/time";
import { trackEvent } from "#/platform/analytics";
import { type ActivePet, useActivePetStore } from "#/state/activePets";
import { useWellnessStore, type WellnessFields } from "#/state/wellness";

export const STREAK_WEEK = 7;

export const isVividDay = (streak: number) => streak % STREAK_WEEK === 0;

/** What tells whether a streak has lasted. */
export interface StreakRecords
	extends Pick<WellnessFields, "streakCount" | "history">,
		Partial<Pick<WellnessFields, "lastEntryAt">> {
	/** Of activities that were finished, but aren't in the history before their reward is collected. */
	owedDays?: string[];
}

/**
 * An entry of any kind, of today or yesterday, keeps the streak. So does one that
 * was written last and lies ahead, since the date has gone back, and one that was
 * truly written yesterday: a flight or the clock has skipped a date.
 */
export function streakGoesOn(
	{ streakCount, history, lastEntryAt = "", owedDays = [] }: StreakRecords,
	day: string,
): boolean {
	const [newest] = history;
	if (streakCount === 0 || !newest) return false;
	const yesterday = getPrevDayString(dateOfDay(day));
	const wroteYesterday =
		!!Date.parse(lastEntryAt) &&
		getDayString(new Date(lastEntryAt)) >= getPrevDayString(trueNow());
	return (
		newest.day >= yesterday ||
		!!entryOfDay(history, yesterday) ||
		owedDays.includes(yesterday) ||
		wroteYesterday
	);
}

/** Determination, who comes the stronger the longer the streak has lasted. */
function rollStreakPet(streak: number): ActivePet {
	const weeks = Math.floor(streak / STREAK_WEEK);
	const pet = genWildPet({
		level: randInt(1, Math.min(streak, 100)),
		stage: randInt(1, clampNum(weeks, 1, 5)),
		speciesId: SpeciesId.Determination,
		isVivid: isVividDay(streak),
	});
	const variant = pet.isVivid || rollChance(0.5) ? rollVivid() : pet.variant;
	return { ...pet, variant, ...getActivePetOpts() };
}

/** Makes the streak this long and sends its pet, unless that day is counted already. */
export function countStreakDay(streak: number): void {
	const { streakCount, highestStreakCount, set } = useWellnessStore.getState();
	if (streakCount !== streak - 1) return;
	set({
		highestStreakCount: Math.max(highestStreakCount, streak),
		streakCount: streak,
	});
	if (streak > 1) useActivePetStore.getState().addPets([rollStreakPet(streak)]);
	trackEvent("WaterStreakDisplayed", { streakLength: streak });
}
