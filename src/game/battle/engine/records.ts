import type { BattleEffect } from "#/data/battleEffect";
import type { TrinketId } from "#/data/battleIds";
import type { BattleStat, TrainedPet } from "#/data/battleStats";
import type { PetElement } from "#/data/elements";
import type { Pet, PetMove } from "#/data/pet";
import type { SkillId } from "#/data/skillIds";

export const MY_ID = "me";
export const OPP_ID = "enemy";
export type PlayerId = typeof MY_ID | typeof OPP_ID;

/** The player's side is 0, the opponent's 1. */
export type SideIdx = 0 | 1;

/** A pet's numbers of the moment. Only `hp` survives a rebuild. */
export interface BattlePetState extends Record<BattleStat, number> {
	/** Always 1: no hit misses. */
	chanceToMiss: number;
	/** In percent. */
	chanceToCrit: number;
	/** Multiplies the heals that the pet gets. */
	healing: number;
	/** Multiplies its critical hits. */
	critDmg: number;
	hp: number;
}

/** What is fixed for the battle: its looks, and its numbers at the start. */
export interface BattlePetValues
	extends BattlePetState,
		TrainedPet,
		Pick<
			Pet,
			| "id"
			| "isVivid"
			| "variant"
			| "name"
			| "sizeDeviation"
			| "neckItemId"
			| "headItemId"
			| "stage"
			| "nature"
		> {
	primaryElement: PetElement;
	totalHp: number;
}

export interface BattleMove extends PetMove {
	/** The slot borrows another skill each turn. */
	isShapeshift?: boolean;
	isCopycat?: boolean;
	/** The pet that a swapping move brings in. */
	petIdToSwapIn?: string;
}

interface BattleSwap {
	swapToPetId: string;
}

export type BattleAction = BattleMove | BattleSwap;

export interface BattlePet {
	isUber?: boolean;
	/** Its turns in front since it came in. */
	activeCounter: number;
	values: BattlePetValues;
	state: BattlePetState;
	/** In the order of their arrival, which decides the numbers. */
	effects: BattleEffect[];
	moves: BattleMove[];
}

/** The pet in front, then the bench. */
export type BattlePets = [BattlePet, ...BattlePet[]];

export interface BattlePlayer {
	id: PlayerId;
	/** Each repeats the side's first action of the next turn. */
	beforeMainChanges: { type: "dupe-move" }[];
	/** What every pet of the side starts with, and gets back on the bench. */
	persistentEffects: BattleEffect[];
	trinkets: TrinketId[];
	pets: BattlePets;
}

/** Plain values only, so that `deepClone` copies all of it. */
export interface BattleState {
	turnCount: number;
	/** A cast joins the log after it has resolved. */
	skillsCast: { skillId: SkillId; playerId: PlayerId; petId: string }[];
	players: [BattlePlayer, BattlePlayer];
	winnerId?: PlayerId;
}

/** Whole percents against the battle's start; crit chance in points. */
export interface BattleStatChanges {
	balanceChange: number;
	strengthChange: number;
	speedChange: number;
	focusChange: number;
	calmChange: number;
	healingChange: number;
	critDmgChange: number;
	critChanceChange: number;
}

export const defaultCritChance = 6;

/** No stat, damage or heal grows beyond it. */
export const VALUE_CAP = 420_000_000;

/** An independent copy of plain records and lists; quicker than a trip through JSON. */
export function deepClone<T>(value: T): T {
	if (typeof value !== "object" || value === null) return value;
	if (Array.isArray(value)) return value.map(deepClone) as T;
	const copy = { ...value };
	for (const key in value) {
		const field = value[key];
		if (typeof field === "object") copy[key] = deepClone(field);
	}
	return copy;
}
