import type { BattleEffect, DmgMap } from "#/data/battleEffect";
import { battleStatOf, getTotalHp } from "#/data/battleStats";
import { getPetStartingMoves, getRandomMoves } from "#/data/moveDecks";
import type { Pet, PetMove } from "#/data/pet";
import { elementOfPet } from "#/data/petElement";
import { randInt } from "#/lib/random";
import { isKnownSkill } from "../skills/registry";
import { applyBattleEffectsToPet, petValuesToState } from "./petEffects";
import {
	type BattlePet,
	type BattlePetValues,
	deepClone,
	defaultCritChance,
} from "./records";

export interface BattlePetOptions {
	pet: Pet;
	dmgMap?: DmgMap;
	/** Those of its side. */
	effects?: readonly BattleEffect[];
	isCampaignBoss?: boolean;
	isUber?: boolean;
}

function deckOf(pet: Pet): PetMove[] {
	const known = (pet.moves ?? getRandomMoves(pet)).filter(({ skillId }) =>
		isKnownSkill(skillId),
	);
	const moves =
		known.length > 0
			? known
			: getPetStartingMoves(pet).map((skillId) => ({ skillId }));
	return moves.map((move) => ({
		...move,
		...pet.skillUnlockMap?.[move.skillId],
	}));
}

export function petToBattlePet({
	pet,
	dmgMap,
	effects = [],
	isCampaignBoss,
	isUber,
}: BattlePetOptions): BattlePet {
	const willpower = battleStatOf(pet, "willpower");
	const bulk = isUber ? 2.5 : isCampaignBoss ? 1.5 : 1;
	const totalHp = Math.round(getTotalHp(willpower) * bulk);
	const carried = dmgMap?.[pet.id];
	// A restored world can hold a weaker pet than the one that took the damage.
	const hp = carried?.isDead
		? 0
		: Math.max(totalHp - (carried?.hpLoss ?? 0), 0);
	const values: BattlePetValues = {
		id: pet.id,
		speciesId: pet.speciesId,
		primaryElement: elementOfPet(pet).element,
		level: pet.level,
		totalHp,
		isVivid: pet.isVivid,
		variant: pet.variant,
		name: pet.name,
		sizeDeviation: pet.sizeDeviation,
		neckItemId: pet.neckItemId,
		headItemId: pet.headItemId,
		stage: pet.stage,
		// Seeded, so that a pet without a nature has the same one on every screen.
		nature: pet.nature ?? randInt(0, 11, pet.id),
		intensity: pet.intensity,
		clarity: pet.clarity,
		stability: pet.stability,
		strengthTrainingPoints: pet.strengthTrainingPoints,
		balanceTrainingPoints: pet.balanceTrainingPoints,
		focusTrainingPoints: pet.focusTrainingPoints,
		calmTrainingPoints: pet.calmTrainingPoints,
		speedTrainingPoints: pet.speedTrainingPoints,
		willpowerTrainingPoints: pet.willpowerTrainingPoints,
		chanceToMiss: 1,
		chanceToCrit: defaultCritChance,
		healing: 1,
		critDmg: 2,
		hp,
		balance: battleStatOf(pet, "balance"),
		strength: battleStatOf(pet, "strength"),
		speed: battleStatOf(pet, "speed"),
		focus: battleStatOf(pet, "focus"),
		calm: battleStatOf(pet, "calm"),
		willpower,
	};
	const battlePet: BattlePet = {
		isUber,
		activeCounter: 1,
		values,
		state: petValuesToState(values, hp),
		effects: effects.map(deepClone),
		moves: deckOf(pet),
	};
	applyBattleEffectsToPet(battlePet);
	return battlePet;
}
