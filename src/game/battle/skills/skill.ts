import type { PetElement, Rarity } from "#/data/elements";
import type { NamedEffectId } from "#/data/namedEffectIds";
import type { SkillId } from "#/data/skillIds";
import type { SpeciesId } from "#/data/species";
import type { AbilityCondition, AbilityEntry } from "../abilities/steps";
import type { SkillAnimationId } from "../animationIds";

/** The unit of damage: every skill hits for a multiple of it. */
export const baseSkillDmg = 20;

/** A lower number acts earlier; a swap counts 1. */
export const basePriority = 30;

/** The kind of damage that a card advertises. */
export enum DmgTypeIcon {
	physical = 1,
	mental = 2,
	speed = 3,
	balance = 4,
}

export enum SkillUnlockStage {
	Locked = 1,
	Unlocked = 2,
	Upgraded = 3,
	Golden = 4,
}

export enum SynergyId {
	chill = 1,
	drench = 2,
	plainWater = 3,
	crystal = 4,
	erode = 5,
	plainEarth = 6,
	ignite = 7,
	molten = 8,
	plainFire = 9,
	entangle = 10,
	fragment = 11,
	plainWood = 12,
	polish = 13,
	rust = 14,
	plainMetal = 15,
}

export interface SkillAnimationEntry {
	animId: SkillAnimationId;
	/** Plays on the caster's side instead of the foe's. */
	caster?: boolean;
}

type SkillTooltip = NamedEffectId | { type: "priority" | "delay" };

/** Its texts are the English ones: screens show those of `getSkillDisplay`. */
export interface Skill {
	id: SkillId;
	name: string;
	description: string;
	upgradedDescription?: string;
	rarity: Rarity;
	element: PetElement | null;
	/** The elements whose pets Shapeshift may give it to. */
	elementsCanCast: readonly PetElement[];
	/** The species whose signature skill it is. */
	speciesCanCast: readonly SpeciesId[];
	levelRequirement: number;
	cost: number;
	tier?: number;
	upgradeable?: boolean;
	/** The card's figure; the steps carry their own damage. */
	baseDmg?: number;
	/** With it, the steps tell the upgraded cast themselves; without it, every hit grows by a fifth. */
	upgradedBaseDmg?: number;
	dmgTypeIcon?: DmgTypeIcon;
	priority?: number;
	/** Acts after the foe, unless a priority decides. */
	delay?: number;
	tooltips?: readonly SkillTooltip[];
	synergyIds?: readonly SynergyId[];
	ability: readonly AbilityEntry[];
	/** At most two, played in order. */
	animation: readonly SkillAnimationEntry[];
	/** All must hold for the opponent to choose it. */
	aiConditions?: readonly AbilityCondition[];
}

/** The power printed on a card: about three times the damage, in fives. */
export const displayDmg = (dmg: number) => Math.round((dmg * 3) / 5) * 5;

export function baseDmgToUpgradedDmg(dmg: number, unrounded = false): number {
	return unrounded ? dmg * 1.2 : Math.round(dmg * 1.2);
}
