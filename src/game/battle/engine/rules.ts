import { PetElement } from "#/data/elements";
import type { Threshold } from "../abilities/steps";
import { type Passive, petPassiveMap } from "../effects/passives";
import type {
	BattlePet,
	BattlePlayer,
	BattleState,
	PlayerId,
	SideIdx,
} from "./records";

export const sides = [0, 1] as const;

export const otherSide = (side: SideIdx): SideIdx => (side === 0 ? 1 : 0);

export const activePet = (state: BattleState, side: SideIdx) =>
	state.players[side].pets[0];

export const isStanding = (pet: BattlePet) => pet.state.hp > 0;

export const standingCount = ({ pets }: BattlePlayer) =>
	pets.filter(isStanding).length;

export const hpShare = (pet: BattlePet) => pet.state.hp / pet.values.totalHp;

/** A species from a newer version of the game has none. */
export const passiveOf = (pet: BattlePet): Passive | undefined =>
	petPassiveMap[pet.values.speciesId];

const beats: Record<PetElement, PetElement> = {
	[PetElement.Fire]: PetElement.Metal,
	[PetElement.Wood]: PetElement.Earth,
	[PetElement.Water]: PetElement.Fire,
	[PetElement.Metal]: PetElement.Wood,
	[PetElement.Earth]: PetElement.Water,
};

export function isElementBoostedAgainst(
	attacking: PetElement | null | undefined,
	defending: PetElement | null | undefined,
): boolean {
	return typeof attacking === "number" && beats[attacking] === defending;
}

export function isWithin(value: number, { above, below, equal }: Threshold) {
	return (
		(above !== undefined && value > above) ||
		(below !== undefined && value < below) ||
		value === equal
	);
}

/** In a trigger's threshold a bound of 0 is none. */
function passesTrigger(value: number, threshold: Threshold = {}) {
	return isWithin(value, {
		above: threshold.above || undefined,
		below: threshold.below || undefined,
		equal: threshold.equal || undefined,
	});
}

export const doesHpTrigger = (pet: BattlePet, threshold?: Threshold) =>
	passesTrigger(hpShare(pet), threshold);

export const doesLevelDiffTrigger = (
	pet: BattlePet,
	other: BattlePet,
	threshold?: Threshold,
) => passesTrigger(pet.values.level - other.values.level, threshold);

export function applyHpLoss(pet: BattlePet, amount: number) {
	if (amount > 0) pet.state.hp = Math.max(pet.state.hp - amount, 0);
}

/** The empty text while both sides stand. When both have fallen, the given side wins. */
export function getWinnerId(
	{ players }: BattleState,
	side: SideIdx = 0,
): PlayerId | "" {
	const own = players[side];
	const other = players[otherSide(side)];
	if (!other.pets.some(isStanding)) return own.id;
	return own.pets.some(isStanding) ? "" : other.id;
}

/** Notes the winner in the state, and tells whether there is one. */
export function settleWinner(state: BattleState, side?: SideIdx): boolean {
	const winnerId = getWinnerId(state, side);
	if (winnerId) state.winnerId = winnerId;
	return winnerId !== "";
}
