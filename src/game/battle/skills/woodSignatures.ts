import { PetElement, Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { standardEffectDuration } from "../abilities/steps";
import {
	effect,
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	removeEffect,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { jittersTickDmg, upgradedJittersTickDmg } from "./numbers";
import { basePriority, DmgTypeIcon, type Skill } from "./skill";
import {
	countdown,
	foe,
	never,
	self,
	signatureOf,
	stacks,
	storedFocus,
	when,
} from "./skillWords";

export const awoogaSkill: Skill = {
	id: SkillId.Awooga,
	name: "Awooga",
	description: "Gain 20% speed",
	upgradedDescription: "Gain 30% speed",
	...signatureOf(SpeciesId.DownBad, PetElement.Wood),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.Awooga }],
	ability: [
		onFoe(hit("strength", 20)),
		onSelf(times("speed", 1.2), ifPlain),
		onSelf(times("speed", 1.3), ifUpgraded),
	],
};

export const bigDreamSkill: Skill = {
	id: SkillId.BigDream,
	name: "Big Dream",
	description: "After 3 casts unleash dream.",
	...signatureOf(SpeciesId.Wonder, PetElement.Wood),
	rarity: Rarity.common,
	cost: 1,
	upgradeable: true,
	baseDmg: 100,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [],
	ability: [
		onSelf(stacks(NamedEffectId.bigDream, 1)),
		onFoe(
			hit("focus", 100, { frontAnimId: SkillAnimationId.BigDream }),
			when(self.holds(NamedEffectId.bigDream, { equal: 3 })),
		),
		onSelf(
			removeEffect(NamedEffectId.bigDream),
			when(self.holds(NamedEffectId.bigDream, { equal: 3 })),
		),
	],
};

/** Has no steps: the engine puts one of the foe's moves in its slot. */
export const copycatSkill: Skill = {
	id: SkillId.Copycat,
	name: "Copycat",
	description: "Copies one of your opponent's skills each turn.",
	upgradedDescription:
		"Copies one of your opponent's skills each turn. It is upgraded.",
	...signatureOf(SpeciesId.Mischief, PetElement.Wood),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	animation: [],
	ability: [],
};

/** The turn swaps the chosen pet in after the hit. */
export const dingDongSkill: Skill = {
	id: SkillId.DingDong,
	name: "Ding Dong",
	description: "Swap Out. Priority.",
	...signatureOf(SpeciesId.Merry, PetElement.Wood),
	rarity: Rarity.common,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	priority: 1,
	tooltips: [{ type: "priority" }],
	animation: [],
	ability: [onFoe(hit("focus", 20))],
	aiConditions: [never],
};

export const jittersSkill: Skill = {
	id: SkillId.Jitters,
	name: "Jitters",
	description: "When you get hit, strike back. Priority.",
	...signatureOf(SpeciesId.Anxious, PetElement.Wood),
	rarity: Rarity.uncommon,
	cost: 1,
	upgradeable: true,
	baseDmg: jittersTickDmg,
	upgradedBaseDmg: upgradedJittersTickDmg,
	dmgTypeIcon: DmgTypeIcon.physical,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	animation: [],
	ability: [
		onSelf(
			effect(NamedEffectId.jitters, { duration: standardEffectDuration }),
			ifPlain,
		),
		onSelf(
			effect(NamedEffectId.jitters, {
				duration: standardEffectDuration,
				upgraded: true,
			}),
			ifUpgraded,
		),
	],
	aiConditions: [self.lacks(NamedEffectId.jitters)],
};

export const vitalitySapSkill: Skill = {
	id: SkillId.VitalitySap,
	name: "Vitality Sap",
	description: "Gain HP equal to damage done.",
	...signatureOf(SpeciesId.Jealous, PetElement.Wood),
	rarity: Rarity.common,
	cost: 1,
	upgradeable: true,
	baseDmg: 14,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.VitalitySap }],
	ability: [onFoe(hit("focus", 14, { lifesteal: 1 }))],
};

export const watermelonSeedSkill: Skill = {
	id: SkillId.WatermelonSeed,
	name: "Watermelon Seed",
	description: "After 3 turns, deal damage.",
	...signatureOf(SpeciesId.Cringe, PetElement.Wood),
	rarity: Rarity.common,
	cost: 1,
	upgradeable: true,
	baseDmg: 40,
	upgradedBaseDmg: 48,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [],
	ability: [
		onFoe(
			effect(NamedEffectId.watermelonSeed, {
				...countdown(3),
				...storedFocus(40),
			}),
			ifPlain,
		),
		onFoe(
			effect(NamedEffectId.watermelonSeed, {
				...countdown(3),
				...storedFocus(48),
			}),
			ifUpgraded,
		),
	],
	aiConditions: [foe.lacks(NamedEffectId.watermelonSeed)],
};

export const wildFlurrySkill: Skill = {
	id: SkillId.WildFlurry,
	name: "Wild Flurry",
	description: "Apply 2 Fragments to self.",
	...signatureOf(SpeciesId.Curious, PetElement.Wood),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 32,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.fragments],
	animation: [{ animId: SkillAnimationId.WildFlurry }],
	ability: [
		onFoe(hit("focus", 32)),
		onSelf(stacks(NamedEffectId.fragments, 2)),
	],
};
