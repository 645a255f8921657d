import type { Pet } from "#/data/pet";
import { petGrowPrices } from "#/data/prices";
import { pay } from "#/game/money/paying";
import { changePet, readPet } from "#/game/pets/petRecords";
import { usePetLogStore } from "#/state/petLog";

export const LAST_STAGE = 5;

export const levelToEvolve = (stage: number) => 5 * stage;

export const priceToEvolve = (stage: number): number =>
	petGrowPrices[stage - 1] ?? petGrowPrices[0];

/** Grows a pet out of the stage in which it was drawn, so a double tap pays once. */
export function evolve({ id, stage }: Pet): "evolved" | "tooPoor" | "outdated" {
	const pet = readPet(id);
	if (pet?.stage !== stage) return "outdated";
	if (!pay({ sm: priceToEvolve(stage) })) return "tooPoor";
	usePetLogStore.getState().logPet({ ...pet, stage: stage + 1 }, 0);
	changePet(id, { stage: stage + 1 });
	return "evolved";
}
