import type { NamedEffect } from "#/data/battleEffect";
import { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import type { AbilityEntry } from "../abilities/steps";
import { effect, heal, onSelf, removeEffect } from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { namedEffectInfoMap } from "../effects/namedEffects";
import {
	baseMeaningOfLifeHeal,
	upgradedMeaningOfLifeHeal,
} from "../skills/numbers";

interface Countdown {
	/** At each of its upkeeps. */
	tick?: AbilityEntry;
	/** At the last one. */
	pop?: readonly AbilityEntry[];
}

function countdownOf({
	effectId,
	upgraded,
	unmitigatedValue = 0,
}: NamedEffect): Countdown | undefined {
	switch (effectId) {
		case NamedEffectId.arcticGust:
			return { tick: onSelf(effect(NamedEffectId.chill, { value: 1 })) };
		case NamedEffectId.meaningOfLife: {
			const share = upgraded
				? upgradedMeaningOfLifeHeal
				: baseMeaningOfLifeHeal;
			return { tick: onSelf(heal(share)) };
		}
		case NamedEffectId.watermelonSeed: {
			const burst = onSelf({
				type: "unmitigated-dmg",
				field: "focus",
				value: unmitigatedValue,
				element: PetElement.Wood,
				frontAnimId: SkillAnimationId.WatermelonSeed,
			});
			return { pop: [burst] };
		}
		case NamedEffectId.latentMisery: {
			const misery = effect(NamedEffectId.latentMiseryDot, {
				duration: 3,
				unmitigatedValue,
			});
			return { pop: [onSelf(misery)] };
		}
		default: {
			const pop = namedEffectInfoMap[effectId].popChanges;
			return pop && { pop };
		}
	}
}

/** This upkeep's steps of an effect whose value counts the upkeeps left; nothing for any other. */
export function countdownSteps(
	carried: NamedEffect,
): AbilityEntry[] | undefined {
	const countdown = countdownOf(carried);
	if (!countdown) return undefined;
	const { tick, pop = [] } = countdown;
	const { effectId, value = 1 } = carried;
	const rest =
		value > 1
			? [onSelf({ type: "set-named-effect-value", effectId, value: value - 1 })]
			: [...pop, onSelf(removeEffect(effectId))];
	return tick ? [tick, ...rest] : rest;
}
