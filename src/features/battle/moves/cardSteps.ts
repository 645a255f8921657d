/*
 * Prices the steps by which a move's card goes from locked to golden, and tells which step a pet's
 * card takes next. The state lives in the pet's skillUnlockMap: no entry means locked, and flags
 * on the entry mark the later stages. canAffordNextStep joins the two halves, taking the step from
 * nextCardStep and its cost from priceOfStep.
 */
import type { Pet } from "#/data/pet";
import {
	GOLDEN_CARD_PRICE,
	UPGRADE_CARD_PRICE,
	unlockCardPrice,
} from "#/data/prices";
import { type Skill, SkillUnlockStage } from "#/game/battle/skills/skill";

/** The price of the step that leaves a stage. */
export function getPrice(
	tier: number,
	stage = SkillUnlockStage.Locked,
): number {
	switch (stage) {
		case SkillUnlockStage.Locked:
			return unlockCardPrice(tier);
		case SkillUnlockStage.Unlocked:
			return UPGRADE_CARD_PRICE;
		case SkillUnlockStage.Upgraded:
			return GOLDEN_CARD_PRICE;
		default:
			return 0;
	}
}

/**
 * A tier that is missing or 0 is priced as tier 1.
 */
export const getSkillPrice = (skill: Pick<Skill, "tier">) =>
	getPrice(skill.tier || 1);

export function getUnlockedStage(
	pet: Pick<Pet, "skillUnlockMap"> | undefined,
	skill: Pick<Skill, "id">,
): SkillUnlockStage {
	const card = pet?.skillUnlockMap?.[skill.id];
	// An empty card, {}, is truthy and so counts as unlocked.
	if (!card) return SkillUnlockStage.Locked;
	if (card.golden) return SkillUnlockStage.Golden;
	return card.upgraded ? SkillUnlockStage.Upgraded : SkillUnlockStage.Unlocked;
}

export type CardStep = "unlock" | "upgrade" | "golden";

/** Nothing for a card that has come all the way. */
export function nextCardStep(
	pet: Pick<Pet, "skillUnlockMap">,
	skill: Skill,
): CardStep | undefined {
	const card = pet.skillUnlockMap?.[skill.id];
	if (!card) return "unlock";
	// A skill without an upgrade skips this step: its card {} goes straight to "golden".
	if (skill.upgradeable && !card.upgraded) return "upgrade";
	return card.golden ? undefined : "golden";
}

export function priceOfStep(step: CardStep, skill: Skill): number {
	if (step === "unlock") return getSkillPrice(skill);
	return step === "upgrade" ? UPGRADE_CARD_PRICE : GOLDEN_CARD_PRICE;
}

export function canAffordNextStep(
	pet: Pick<Pet, "skillUnlockMap" | "skillPoints">,
	skill: Skill,
): boolean {
	const step = nextCardStep(pet, skill);
	return (
		step !== undefined && priceOfStep(step, skill) <= (pet.skillPoints ?? 0)
	);
}
