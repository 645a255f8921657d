import type { TrinketId } from "#/data/battleIds";
import type { Pet } from "#/data/pet";
import { type BattlePetOptions, petToBattlePet } from "./battlePet";
import { maybeShapeshiftOrCopycatMove } from "./borrowedMoves";
import {
	type BattlePet,
	type BattlePets,
	type BattlePlayer,
	type BattleState,
	deepClone,
	type PlayerId,
} from "./records";
import { isStanding } from "./rules";

export interface BattleTeam extends Omit<BattlePetOptions, "pet"> {
	id: PlayerId;
	/** The first one that can still stand goes out first. */
	pets: readonly Pet[];
	trinkets?: readonly TrinketId[];
}

export function makeSureFirstPetIsntDead(pets: BattlePet[]): BattlePet[] {
	const first = pets.find(isStanding);
	return first ? [first, ...pets.filter((pet) => pet !== first)] : pets;
}

function petsOf(team: BattleTeam): BattlePets {
	const [first, ...bench] = team.pets.map((pet) =>
		petToBattlePet({ pet, ...team }),
	);
	if (!first) throw new Error(`The team "${team.id}" has no pet`);
	return [first, ...bench];
}

function playerOf(
	{ id, effects = [], trinkets = [] }: BattleTeam,
	pets: BattlePets,
	[foe]: BattlePets,
): BattlePlayer {
	return {
		id,
		beforeMainChanges: [],
		persistentEffects: effects.map(deepClone),
		trinkets: [...trinkets],
		pets: makeSureFirstPetIsntDead(
			pets.map((pet) => maybeShapeshiftOrCopycatMove(pet, foe)),
		) as BattlePets,
	};
}

/** The player's team comes first. The first turn opens with `doUpkeep`. */
export function createBattleState([mine, theirs]: readonly [
	BattleTeam,
	BattleTeam,
]): BattleState {
	const myPets = petsOf(mine);
	const theirPets = petsOf(theirs);
	return {
		turnCount: 0,
		skillsCast: [],
		players: [
			playerOf(mine, myPets, theirPets),
			playerOf(theirs, theirPets, myPets),
		],
	};
}
