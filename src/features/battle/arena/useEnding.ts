/*
 * Watches the shown state for a winner, then gathers the results and sends an analytics event at
 * once, while navigation waits for a short timer. The tally is read only at that point, so it
 * holds what the whole battle added.
 */
import { useEffect } from "react";
import { type BattleState, MY_ID } from "#/game/battle/engine/records";
import { activePet } from "#/game/battle/engine/rules";
import { trackEvent } from "#/platform/analytics";
import { useTimers } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { useNavigation } from "#/ui/navigation/navigation";
import { describeBattle, findEncounter, recordOutcome } from "./battleOutcome";
import type { PetBattleParams, Tally } from "./useBattle";
import { useLeaveBattle } from "./useLeaveBattle";

const LAST_LOOK_MS = 300;

/** Once a winner is shown: records the outcome, and moves on to victory or defeat. */
export function useEnding(
	bs: BattleState,
	{ pets, oppPets, scenario }: PetBattleParams,
	tally: Tally,
) {
	const navigation = useNavigation();
	const leave = useLeaveBattle();
	const timers = useTimers();

	const end = useLatest(() => {
		const encounter = findEncounter(scenario.encounterId);
		// With no encounter there is nothing to record or report, so the player just leaves after
		// the same delay.
		if (!encounter) return timers.after(LAST_LOOK_MS, leave);
		const won = bs.winnerId === MY_ID;
		const result = {
			encounter,
			petIdToShow: activePet(bs, 0).values.id,
			skillPointsMap: tally.skillPointsMap,
			xpMap: recordOutcome(bs, encounter),
		};
		void trackEvent("BattleComplete", {
			won,
			...describeBattle(bs, encounter, pets, oppPets),
		});
		// replace takes the battle off the stack, so going back can't reopen it. Only victory also
		// gets the rest of the tally.
		timers.after(LAST_LOOK_MS, () => {
			if (won) navigation.replace("BattleVictory", { ...tally, ...result });
			else navigation.replace("BattleDefeat", result);
		});
	});
	// As a boolean it changes once, so later states with the same winner don't run end again.
	const isOver = Boolean(bs.winnerId);
	useEffect(() => {
		if (isOver) end();
	}, [isOver, end]);
}
