import type { Pet, SkillUnlock } from "#/data/pet";
import { inGems } from "#/data/prices";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { skillMap } from "#/game/battle/skills/registry";
import { type Skill, SkillUnlockStage } from "#/game/battle/skills/skill";
import { changePet, readOwnedPet } from "#/game/pets/petRecords";
import { trackEvent } from "#/platform/analytics";
import { useMainStore } from "#/state/main";
import {
	type CardStep,
	getPrice,
	getUnlockedStage,
	nextCardStep,
	priceOfStep,
} from "./cardSteps";

const steps: Record<CardStep, { event: string; adds: SkillUnlock }> = {
	unlock: { event: "UnlockCard", adds: {} },
	upgrade: { event: "UpgradeCard", adds: { upgraded: true } },
	golden: { event: "GoldenCard", adds: { golden: true } },
};

/** The pet as it is now, if its card has yet to take this step. */
export function readPetBefore(
	step: CardStep,
	petId: string,
	skillId: SkillId,
): Pet | undefined {
	const pet = readOwnedPet(petId);
	return pet && nextCardStep(pet, skillMap[skillId]) === step ? pet : undefined;
}

/** Takes a card's next step for skill points, or for 0 once it is paid in gems. */
export function takeCardStep(
	step: CardStep,
	petId: string,
	skillId: SkillId,
	pointsSpent: number,
): boolean {
	const pet = readPetBefore(step, petId, skillId);
	if (!pet) return false;
	const { skillPoints = 0, skillUnlockMap: cards } = pet;
	if (pointsSpent > skillPoints) return false;

	const { event, adds } = steps[step];
	void trackEvent(event, {
		species: SpeciesId[pet.speciesId],
		skill: SkillId[skillId],
		pointsSpent,
		zg: pointsSpent ? 0 : inGems(priceOfStep(step, skillMap[skillId])),
	});
	changePet(petId, {
		skillPoints: skillPoints - pointsSpent,
		skillUnlockMap: { ...cards, [skillId]: { ...cards?.[skillId], ...adds } },
	});
	return true;
}

export function getUnlockInfoForStage(stage: SkillUnlockStage): SkillUnlock {
	if (stage >= SkillUnlockStage.Golden) return { golden: true, upgraded: true };
	return stage === SkillUnlockStage.Upgraded ? { upgraded: true } : {};
}

export type TalentCurrency = "bm" | "points";

/** The talents' way up the ladder: one stage on from `stage`, whether the skill has an upgrade or not. */
export function buyTalent(
	petId: string,
	skill: Skill,
	stage: SkillUnlockStage,
	currency: TalentCurrency,
): boolean {
	const pet = readOwnedPet(petId);
	if (!pet || getUnlockedStage(pet, skill) !== stage) return false;
	const price = getPrice(skill.tier || 1, stage);
	const { skillPoints = 0 } = pet;
	const main = useMainStore.getState();
	if (price > (currency === "bm" ? main.bm : skillPoints)) return false;

	if (currency === "bm") main.set({ bm: main.bm - price });
	changePet(petId, {
		skillPoints: currency === "bm" ? skillPoints : skillPoints - price,
		skillUnlockMap: {
			...pet.skillUnlockMap,
			[skill.id]: getUnlockInfoForStage(stage + 1),
		},
	});
	return true;
}
