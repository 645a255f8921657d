import { genWildPet } from "#/data/genWildPet";
import { SpeciesId } from "#/data/species";
import { rollVivid } from "#/data/vivids";
import { getActivePetOpts } from "#/game/pets/visitorRolls";
import { clampNum } from "#/lib/numbers";
import { randInt, rollChance } from "#/lib/random";
import { trackEvent } from "#/platform/analytics";
import { type ActivePet, useActivePetStore } from "#/state/activePets";
import { useWellnessStore } from "#/state/wellness";

export const STREAK_WEEK = 7;

export const isVividDay = (streak: number) => streak % STREAK_WEEK === 0;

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
