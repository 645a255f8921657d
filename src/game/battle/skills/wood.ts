import { PetElement, Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { standardEffectDuration } from "../abilities/steps";
import {
	effect,
	heal,
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { DmgTypeIcon, type Skill, SynergyId } from "./skill";
import {
	countdown,
	either,
	foe,
	foeFell,
	gainStack,
	jab,
	ofElement,
	plain,
	repeated,
	self,
	stacks,
	upgraded,
	when,
} from "./skillWords";

export const entangleSkill: Skill = {
	id: SkillId.Entangle,
	name: "Entangle",
	description: `Apply entangle for ${standardEffectDuration} turns.`,
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 1,
	cost: 1,
	upgradeable: false,
	tooltips: [NamedEffectId.entangled],
	synergyIds: [SynergyId.entangle],
	animation: [{ animId: SkillAnimationId.Entangle }],
	ability: [
		onFoe(
			effect(NamedEffectId.entangled, { duration: standardEffectDuration }),
		),
	],
	aiConditions: [foe.lacks(NamedEffectId.entangled)],
};

export const leafVolleySkill: Skill = {
	id: SkillId.LeafVolley,
	name: "Leaf Volley",
	description: "Strike 4 times.",
	upgradedDescription: "Strike 5 times.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 1,
	cost: 5,
	upgradeable: true,
	baseDmg: 7,
	upgradedBaseDmg: 7,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.fragment],
	animation: [{ animId: SkillAnimationId.LeafVolley }],
	ability: [
		onFoe(repeated(4, hit("strength", 7, jab)), ifPlain),
		onFoe(repeated(5, hit("strength", 7, jab)), ifUpgraded),
	],
};

export const sylvanPulseSkill: Skill = {
	id: SkillId.SylvanPulse,
	name: "Sylvan Pulse",
	description: "A harmonious surge of nature's vitality.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 28,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainWood],
	animation: [{ animId: SkillAnimationId.SylvanPulse }],
	ability: [onFoe(hit("focus", 28))],
};

export const logThumpSkill: Skill = {
	id: SkillId.LogThump,
	name: "Log Thump",
	description: "Strike twice if entangled.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 2,
	cost: 5,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.entangled],
	synergyIds: [SynergyId.entangle],
	animation: [{ animId: SkillAnimationId.LogThump }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.entangled),
				repeated(2, hit("strength", 20)),
				hit("strength", 20),
			),
		),
	],
	aiConditions: [foe.has(NamedEffectId.entangled)],
};

export const splinterSkill: Skill = {
	id: SkillId.Splinter,
	name: "Splinter",
	description: "Apply 5 fragments.",
	upgradedDescription: "Apply 6 fragments.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.fragments],
	synergyIds: [SynergyId.fragment],
	animation: [{ animId: SkillAnimationId.Splinter }],
	ability: [
		onFoe(stacks(NamedEffectId.fragments, 5), ifPlain),
		onFoe(stacks(NamedEffectId.fragments, 6), ifUpgraded),
	],
};

export const tendrilSlapSkill: Skill = {
	id: SkillId.TendrilSlap,
	name: "Tendril Slap",
	description: "40% chance to apply entangle for 3 turns.",
	upgradedDescription: "60% chance to apply entangle for 3 turns.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.entangled],
	synergyIds: [SynergyId.entangle],
	animation: [{ animId: SkillAnimationId.TendrilSlap }],
	ability: [
		onFoe(hit("focus", 20)),
		onFoe(effect(NamedEffectId.entangled, { duration: 3 }), {
			...ifPlain,
			chance: 0.4,
		}),
		onFoe(effect(NamedEffectId.entangled, { duration: 3 }), {
			...ifUpgraded,
			chance: 0.6,
		}),
	],
	aiConditions: [foe.lacks(NamedEffectId.entangled)],
};

export const growthSpurtSkill: Skill = {
	id: SkillId.GrowthSpurt,
	name: "Growth Spurt",
	description: "Gain 50% speed.",
	upgradedDescription: "Gain 60% speed.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 3,
	cost: 4,
	upgradeable: true,
	synergyIds: [SynergyId.plainWood],
	animation: [{ animId: SkillAnimationId.GrowthSpurt, caster: true }],
	ability: [
		onSelf(times("speed", 1.5), ifPlain),
		onSelf(times("speed", 1.6), ifUpgraded),
	],
	aiConditions: [self.gained("speed", { below: 2 })],
};

export const pokeSkill: Skill = {
	id: SkillId.Poke,
	name: "Poke",
	description: "Apply 2 fragments.",
	upgradedDescription: "Apply 3 fragments.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.fragments],
	synergyIds: [SynergyId.fragment],
	animation: [{ animId: SkillAnimationId.Poke }],
	ability: [
		onFoe(hit("strength", 20)),
		onFoe(stacks(NamedEffectId.fragments, 2), ifPlain),
		onFoe(stacks(NamedEffectId.fragments, 3), ifUpgraded),
	],
};

export const returnToTheForestSkill: Skill = {
	id: SkillId.ReturnToTheForest,
	name: "Return to the Forest",
	description: "If the target is defeated, heal 20% of your HP.",
	upgradedDescription: "If the target is defeated, heal 30% of your HP.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.rare,
	tier: 3,
	cost: 4,
	upgradeable: true,
	baseDmg: 24,
	upgradedBaseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainWood],
	animation: [{ animId: SkillAnimationId.JungleRush }],
	ability: [
		onFoe(hit("focus", 24)),
		onSelf(heal(0.2), when(plain, foeFell)),
		onSelf(heal(0.3), when(upgraded, foeFell)),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const fragmentBurstSkill: Skill = {
	id: SkillId.FragmentBurst,
	name: "Fragment Burst",
	description:
		"Multiply by fragments on target. Remove all fragments from target.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 5,
	upgradeable: true,
	baseDmg: 10,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.fragments],
	synergyIds: [SynergyId.fragment],
	animation: [{ animId: SkillAnimationId.FragmentBurst }],
	ability: [
		onFoe(hit("focus", 10, { multiplier: foe.spend(NamedEffectId.fragments) })),
	],
	aiConditions: [foe.has(NamedEffectId.fragments)],
};

export const germinateSkill: Skill = {
	id: SkillId.Germinate,
	name: "Germinate",
	description: "In 3 turns gain 50% of your HP.",
	upgradedDescription: "In 3 turns gain 60% of your HP.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 3,
	upgradeable: true,
	synergyIds: [SynergyId.plainWood],
	animation: [{ animId: SkillAnimationId.Germinate, caster: true }],
	ability: [
		onSelf(effect(NamedEffectId.germinate, countdown(3)), ifPlain),
		onSelf(
			effect(NamedEffectId.germinate, { ...countdown(3), upgraded: true }),
			ifUpgraded,
		),
	],
	aiConditions: [self.lacks(NamedEffectId.germinate)],
};

/** Plays the animation named after Return to the Forest, which plays this one. */
export const jungleRushSkill: Skill = {
	id: SkillId.JungleRush,
	name: "Jungle Rush",
	description: "Calculate based on speed difference.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.rare,
	tier: 4,
	cost: 4,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.speed,
	synergyIds: [SynergyId.plainWood],
	animation: [{ animId: SkillAnimationId.ReturnToTheForest }],
	ability: [onFoe(hit("speed", 20))],
};

export const bramblesSkill: Skill = {
	id: SkillId.Brambles,
	name: "Brambles",
	description: "Apply 3 fragments when hit.",
	upgradedDescription: "Apply 4 fragments when hit.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.fragments],
	animation: [{ animId: SkillAnimationId.Brambles, caster: true }],
	ability: gainStack(NamedEffectId.brambles),
};

export const briarSeedSkill: Skill = {
	id: SkillId.BriarSeed,
	name: "Briar Seed",
	description: "Apply 1 fragments to your hits.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: false,
	tooltips: [NamedEffectId.fragments],
	animation: [{ animId: SkillAnimationId.BriarSeed, caster: true }],
	ability: [onSelf(stacks(NamedEffectId.briarSeed, 1))],
};

export const treeTrunkSmashSkill: Skill = {
	id: SkillId.TreeTrunkSmash,
	name: "Tree trunk smash",
	description: "Double if target is entangled. Double if target has fragments.",
	...ofElement(PetElement.Wood),
	rarity: Rarity.rare,
	tier: 5,
	cost: 5,
	upgradeable: true,
	baseDmg: 18,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.entangled, NamedEffectId.fragments],
	synergyIds: [SynergyId.entangle, SynergyId.fragment],
	animation: [{ animId: SkillAnimationId.TreeTrunkSmash }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.entangled),
				either(
					foe.has(NamedEffectId.fragments),
					hit("strength", 72),
					hit("strength", 36),
				),
				either(
					foe.has(NamedEffectId.fragments),
					hit("strength", 36),
					hit("strength", 18),
				),
			),
		),
	],
	aiConditions: [
		foe.has(NamedEffectId.entangled),
		foe.has(NamedEffectId.fragments),
	],
};
