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
	removeEffect,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import {
	decompositionAuraTickDmg,
	upgradedDecompositionAuraTickDmg,
} from "./numbers";
import { DmgTypeIcon, type Skill, SynergyId } from "./skill";
import {
	either,
	foe,
	foeFell,
	gainStack,
	ofElement,
	plain,
	self,
	stacks,
	storedFocus,
	upgraded,
	when,
} from "./skillWords";

export const erodeSkill: Skill = {
	id: SkillId.Erode,
	name: "Erode",
	description: `Apply Erosion for ${standardEffectDuration} turns.`,
	...ofElement(PetElement.Earth),
	rarity: Rarity.common,
	tier: 1,
	cost: 1,
	upgradeable: false,
	tooltips: [NamedEffectId.eroded],
	synergyIds: [SynergyId.erode],
	animation: [{ animId: SkillAnimationId.Erode }],
	ability: [
		onFoe(effect(NamedEffectId.eroded, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.eroded)],
};

export const imminentShockwaveSkill: Skill = {
	id: SkillId.ImminentShockwave,
	name: "Imminent Shockwave",
	description: "Delay.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 30,
	dmgTypeIcon: DmgTypeIcon.physical,
	delay: 1,
	tooltips: [{ type: "delay" }],
	animation: [{ animId: SkillAnimationId.ImminentShockwave }],
	ability: [onFoe(hit("strength", 30))],
};

export const stoneSurgeSkill: Skill = {
	id: SkillId.StoneSurge,
	name: "Stone Surge",
	description: "A mighty eruption of conjured boulders.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 28,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.StoneSurge }],
	ability: [onFoe(hit("focus", 28))],
};

export const crystallizeSkill: Skill = {
	id: SkillId.Crystallize,
	name: "Crystallize",
	description: "Gain 4-6 crystals.",
	upgradedDescription: "Gain 5-7 crystals.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.crystals],
	synergyIds: [SynergyId.crystal],
	animation: [{ animId: SkillAnimationId.Crystallize, caster: true }],
	ability: [
		onSelf(effect(NamedEffectId.crystals, { randomValue: [4, 5, 6] }), ifPlain),
		onSelf(
			effect(NamedEffectId.crystals, { randomValue: [5, 6, 7] }),
			ifUpgraded,
		),
	],
};

export const excavationSkill: Skill = {
	id: SkillId.Excavation,
	name: "Excavation",
	description: "Apply erosion if it leaves target below 75% HP.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 3,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.eroded],
	synergyIds: [SynergyId.erode],
	animation: [{ animId: SkillAnimationId.Excavation }],
	ability: [
		onFoe(hit("focus", 20)),
		onFoe(
			effect(NamedEffectId.eroded, { duration: standardEffectDuration }),
			when(foe.hp({ below: 0.75 })),
		),
	],
	aiConditions: [foe.hp({ below: 0.75 })],
};

export const landslideSkill: Skill = {
	id: SkillId.Landslide,
	name: "Landslide",
	description: "Damage increased if eroded.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 3,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.eroded],
	synergyIds: [SynergyId.erode],
	animation: [{ animId: SkillAnimationId.Landslide }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.eroded),
				hit("strength", 36),
				hit("strength", 24),
			),
		),
	],
	aiConditions: [foe.has(NamedEffectId.eroded)],
};

export const crystalBeamSkill: Skill = {
	id: SkillId.CrystalBeam,
	name: "Crystal Beam",
	description: "Multiply by each crystal you have.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 3,
	upgradeable: true,
	baseDmg: 4,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.crystals],
	synergyIds: [SynergyId.crystal],
	animation: [{ animId: SkillAnimationId.CrystalBeam }],
	ability: [
		onFoe(hit("focus", 4, { multiplier: self.count(NamedEffectId.crystals) })),
	],
	aiConditions: [self.has(NamedEffectId.crystals)],
};

export const groundingSkill: Skill = {
	id: SkillId.Grounding,
	name: "Grounding",
	description: "Increase balance and calm by 25%.",
	upgradedDescription: "Increase balance and calm by 30%.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 2,
	upgradeable: true,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.Grounding, caster: true }],
	ability: [
		onSelf(times("balance", 1.25), ifPlain),
		onSelf(times("calm", 1.25), ifPlain),
		onSelf(times("balance", 1.3), ifUpgraded),
		onSelf(times("calm", 1.3), ifUpgraded),
	],
	aiConditions: [self.gained("balance", { below: 2 })],
};

export const repurposeSkill: Skill = {
	id: SkillId.Repurpose,
	name: "Repurpose",
	description: "If the target is defeated, steal their balance and calm.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 3,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.Repurpose }],
	ability: [
		onFoe(hit("strength", 24)),
		onSelf({ type: "Repurpose" }, when(foeFell)),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const dissolveSkill: Skill = {
	id: SkillId.Dissolve,
	name: "Dissolve",
	description: "Damage over three turns. Only usable on eroded targets.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.rare,
	tier: 4,
	cost: 2,
	upgradeable: true,
	baseDmg: 60,
	upgradedBaseDmg: 72,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.eroded],
	animation: [{ animId: SkillAnimationId.Dissolve }],
	ability: [
		onFoe(
			effect(NamedEffectId.dissolve, { duration: 3, ...storedFocus(20) }),
			when(plain, foe.has(NamedEffectId.eroded)),
		),
		onFoe(
			effect(NamedEffectId.dissolve, { duration: 3, ...storedFocus(24) }),
			when(upgraded, foe.has(NamedEffectId.eroded)),
		),
	],
	aiConditions: [
		foe.has(NamedEffectId.eroded),
		foe.lacks(NamedEffectId.dissolve),
	],
};

export const mineralizeSkill: Skill = {
	id: SkillId.Mineralize,
	name: "Mineralize",
	description: "Remove all crystals, gain 5% HP for each crystal.",
	upgradedDescription: "Remove all crystals, gain 6% HP for each crystal.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 3,
	upgradeable: true,
	tooltips: [NamedEffectId.crystals],
	synergyIds: [SynergyId.crystal],
	animation: [{ animId: SkillAnimationId.Mineralize, caster: true }],
	ability: [
		onSelf(
			heal(0.05, { multiplier: self.spend(NamedEffectId.crystals) }),
			ifPlain,
		),
		onSelf(
			heal(0.06, { multiplier: self.spend(NamedEffectId.crystals) }),
			ifUpgraded,
		),
	],
	aiConditions: [self.has(NamedEffectId.crystals), self.hp({ below: 0.7 })],
};

export const quakingRetributionSkill: Skill = {
	id: SkillId.QuakingRetribution,
	name: "Quaking Retribution",
	description: "10x damage when you are below 20% HP.",
	upgradedDescription: "10x damage when you are below 30% HP.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.rare,
	tier: 4,
	cost: 3,
	upgradeable: true,
	baseDmg: 12,
	upgradedBaseDmg: 12,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.QuakingRetribution }],
	ability: [
		onFoe(
			either(self.hp({ below: 0.2 }), hit("strength", 60), hit("strength", 12)),
			ifPlain,
		),
		onFoe(
			either(self.hp({ below: 0.3 }), hit("strength", 60), hit("strength", 12)),
			ifUpgraded,
		),
	],
	aiConditions: [self.hp({ below: 0.2 })],
};

export const crystalSmashSkill: Skill = {
	id: SkillId.CrystalSmash,
	name: "Crystal Smash",
	description:
		"Consumes up to 5 crystals dealing damage for each crystal consumed.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.rare,
	tier: 5,
	cost: 2,
	upgradeable: true,
	baseDmg: 11,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.crystals],
	animation: [{ animId: SkillAnimationId.CrystalSmash }],
	ability: [
		onFoe(
			either(
				self.holds(NamedEffectId.crystals, { above: 4 }),
				hit("strength", 55),
				hit("strength", 11, { multiplier: self.count(NamedEffectId.crystals) }),
			),
			when(self.has(NamedEffectId.crystals)),
		),
		// The last ones go at once: the badge shows every count, also one below 0.
		onSelf(
			removeEffect(NamedEffectId.crystals),
			when(
				self.holds(NamedEffectId.crystals, { below: 6 }),
				self.has(NamedEffectId.crystals),
			),
		),
		onSelf(
			stacks(NamedEffectId.crystals, -5),
			when(self.has(NamedEffectId.crystals)),
		),
	],
	aiConditions: [self.holds(NamedEffectId.crystals, { above: 4 })],
};

export const decompositionAuraSkill: Skill = {
	id: SkillId.DecompositionAura,
	name: "Decomposition Aura",
	description: "Steal life each turn.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	baseDmg: decompositionAuraTickDmg,
	upgradedBaseDmg: upgradedDecompositionAuraTickDmg,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.DecompositionAura, caster: true }],
	ability: gainStack(NamedEffectId.decompositionAura),
};

export const geosquashSkill: Skill = {
	id: SkillId.Geosquash,
	name: "Geosquash",
	description: "Calculate based on balance difference.",
	...ofElement(PetElement.Earth),
	rarity: Rarity.uncommon,
	tier: 5,
	cost: 3,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.balance,
	synergyIds: [SynergyId.plainEarth],
	animation: [{ animId: SkillAnimationId.Geosquash }],
	ability: [onFoe(hit("balance", 20))],
};
