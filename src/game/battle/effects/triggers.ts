import type { NamedEffectId } from "#/data/namedEffectIds";
import type { Threshold, TriggerTarget } from "../abilities/steps";

/** When a trinket, a named effect or a passive acts. */
export enum TrinketType {
	/** Every `count`-th turn of the battle. */
	everyXTurns = 1,
	/** Every `count`-th turn of the pet in front. */
	everyXPetTurns = 2,
	/** On turn `count` of the pet in front. */
	onXPetTurns = 3,
	/** On turn `count` of the battle. */
	onXTurn = 4,
	onDealDmg = 5,
	onTakeDmg = 6,
	/** Never fires: the engine knows the rule by the trinket or the species. */
	passive = 7,
	onHeal = 8,
	onCrit = 9,
	/** On arrival, as the last pet of its side that stands. */
	lastStand = 10,
	hp = 11,
	/** When the holder's level less the foe's comes within `level`. */
	levelDiff = 12,
	/** Against each foe, until the holder leaves. */
	debuffAura = 13,
	/** When the holder's hit fells its target. */
	onExecute = 14,
	onSwapIn = 15,
	onDeath = 16,
	/** On arrival, while no pet of its side has fallen. */
	allStand = 17,
	/** On coming in for a fallen pet. */
	vengeance = 18,
	newOpponent = 19,
	/** Keeps `effectId` off the holder. */
	effectImmunity = 20,
	swapOut = 21,
	onCast = 22,
	onSwapAndStart = 23,
	/** When a pet comes in after `count` - 1 of its side have fallen. */
	onXPetSwapIn = 24,
	none = 25,
}

export interface BattleTrigger {
	type: TrinketType;
	count?: number;
	/** Fires when the turn ends instead of when it opens. */
	endstep?: boolean;
	/** Shares of the holder's total hp. */
	hp?: Threshold;
	level?: Threshold;
	effectId?: NamedEffectId;
	/** For `onTakeDmg`: that pet must have stacks of the effect, or with `not` have none. */
	conditions?: readonly {
		target: TriggerTarget;
		effectId: NamedEffectId;
		not?: boolean;
	}[];
}

export const everyTurn: BattleTrigger = {
	type: TrinketType.everyXTurns,
	count: 1,
};
