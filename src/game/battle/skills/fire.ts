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
	FIRECRACKER_MOLTEN_FURY,
	hotPotatoTickDmg,
	upgradedHotPotatoTickDmg,
} from "./numbers";
import { basePriority, DmgTypeIcon, type Skill, SynergyId } from "./skill";
import {
	doubled,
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

export const crossfireSkill: Skill = {
	id: SkillId.Crossfire,
	name: "Crossfire",
	description: "Strike twice.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 3,
	upgradeable: true,
	baseDmg: 14,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.Crossfire }],
	ability: [onFoe(repeated(2, hit("strength", 14, jab)))],
};

export const dragonBreathSkill: Skill = {
	id: SkillId.DragonBreath,
	name: "Dragon Breath",
	description: "Ignite 30%.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 1,
	cost: 1,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.DragonBreath }],
	ability: [onFoe(hit("focus", 24, { ignite: 0.3 }))],
};

export const heatUpSkill: Skill = {
	id: SkillId.HeatUp,
	name: "Heat up",
	description:
		"Increase strength and focus by 100% until the end of next round.",
	upgradedDescription:
		"Increase strength and focus by 120% until the end of next round.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	synergyIds: [SynergyId.plainFire],
	animation: [{ animId: SkillAnimationId.HeatUp, caster: true }],
	ability: [
		onSelf(times("focus", 2, 2), ifPlain),
		onSelf(times("strength", 2, 2), ifPlain),
		onSelf(times("focus", 2.2, 2), ifUpgraded),
		onSelf(times("strength", 2.2, 2), ifUpgraded),
	],
	aiConditions: [self.gained("focus", { below: 2 })],
};

export const firestormSkill: Skill = {
	id: SkillId.Firestorm,
	name: "Firestorm",
	description: "Ignite 300%.",
	upgradedDescription: "Ignite 350%.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	baseDmg: 10,
	upgradedBaseDmg: 10,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.Firestorm }],
	ability: [
		onFoe(hit("focus", 10, { ignite: 3 }), ifPlain),
		onFoe(hit("focus", 10, { ignite: 3.5 }), ifUpgraded),
	],
};

export const flameLanceSkill: Skill = {
	id: SkillId.FlameLance,
	name: "Flame Lance",
	description: "Ignite 100%.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	baseDmg: 17,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.FlameLance }],
	ability: [onFoe(hit("strength", 17, { ignite: 1 }))],
};

export const moltenFurySkill: Skill = {
	id: SkillId.MoltenFury,
	name: "Molten Fury",
	description: "Enter Molten Fury. If already in Molten Fury, end the effect.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 2,
	upgradeable: false,
	tooltips: [NamedEffectId.moltenFury],
	synergyIds: [SynergyId.molten],
	animation: [{ animId: SkillAnimationId.MoltenFury, caster: true }],
	ability: [onSelf({ type: "Molten Fury" })],
	aiConditions: [self.lacks(NamedEffectId.moltenFury), self.hp({ above: 0.7 })],
};

export const cauterizeSkill: Skill = {
	id: SkillId.Cauterize,
	name: "Cauterize",
	description: "End Molten Fury, gain 10% HP for each stack.",
	upgradedDescription: "End Molten Fury, gain 12% HP for each stack.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 2,
	upgradeable: true,
	synergyIds: [SynergyId.molten],
	animation: [{ animId: SkillAnimationId.Cauterize, caster: true }],
	ability: [
		onSelf(
			heal(0.1, { multiplier: self.spend(NamedEffectId.moltenFury) }),
			ifPlain,
		),
		onSelf(
			heal(0.12, { multiplier: self.spend(NamedEffectId.moltenFury) }),
			ifUpgraded,
		),
	],
	aiConditions: [self.has(NamedEffectId.moltenFury), self.hp({ below: 0.5 })],
};

export const fieryRampageSkill: Skill = {
	id: SkillId.FieryRampage,
	name: "Fiery Rampage",
	description:
		"Ignite 10%. If the target is defeated, double your Molten Fury.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite, SynergyId.molten],
	animation: [{ animId: SkillAnimationId.FieryRampage }],
	ability: [
		onFoe(hit("strength", 24, { ignite: 0.1 })),
		onSelf(doubled(NamedEffectId.moltenFury), when(foeFell)),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const firecrackerSkill: Skill = {
	id: SkillId.Firecracker,
	name: "Firecracker",
	description: `Detonate ignite twice. If you have ${FIRECRACKER_MOLTEN_FURY} Molten Fury, increase damage by 100%.`,
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 3,
	upgradeable: false,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.Firecracker }],
	ability: [onFoe({ type: "Firecracker" })],
	aiConditions: [
		self.holds(NamedEffectId.moltenFury, {
			above: FIRECRACKER_MOLTEN_FURY - 1,
		}),
		foe.has(NamedEffectId.ignite),
	],
};

export const flamesOfFurySkill: Skill = {
	id: SkillId.FlamesOfFury,
	name: "Flames of Fury",
	description:
		"If the target has ignite and you are in Molten Fury, gain 3 Molten Fury stacks.",
	upgradedDescription:
		"If the target has ignite and you are in Molten Fury, gain 4 Molten Fury stacks.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 4,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 22,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.molten, SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.FlamesOfFury }],
	ability: [
		onFoe(hit("strength", 20), ifPlain),
		onFoe(hit("strength", 22), ifUpgraded),
		onSelf(
			stacks(NamedEffectId.moltenFury, 3),
			when(
				plain,
				self.has(NamedEffectId.moltenFury),
				foe.has(NamedEffectId.ignite),
			),
		),
		onSelf(
			stacks(NamedEffectId.moltenFury, 4),
			when(
				upgraded,
				self.has(NamedEffectId.moltenFury),
				foe.has(NamedEffectId.ignite),
			),
		),
	],
	aiConditions: [self.has(NamedEffectId.moltenFury)],
};

export const hotPotatoSkill: Skill = {
	id: SkillId.HotPotato,
	name: "Hot Potato",
	description:
		"When you get hit, deal damage. Raise balance and calm by 40%. Lasts for 3 turns. Priority.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 4,
	cost: 1,
	upgradeable: true,
	baseDmg: hotPotatoTickDmg,
	upgradedBaseDmg: upgradedHotPotatoTickDmg,
	dmgTypeIcon: DmgTypeIcon.mental,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	synergyIds: [SynergyId.plainFire],
	animation: [{ animId: SkillAnimationId.HotPotato, caster: true }],
	ability: [
		onSelf(
			effect(NamedEffectId.hotPotato, { duration: standardEffectDuration }),
			ifPlain,
		),
		onSelf(
			effect(NamedEffectId.hotPotato, {
				duration: standardEffectDuration,
				upgraded: true,
			}),
			ifUpgraded,
		),
	],
	aiConditions: [self.lacks(NamedEffectId.hotPotato)],
};

export const supernovaSkill: Skill = {
	id: SkillId.Supernova,
	name: "Supernova",
	description: "Lose all your HP. Multiply by each Molten Fury stack.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.molten],
	animation: [{ animId: SkillAnimationId.Supernova }],
	ability: [
		onFoe(
			hit("focus", 20, { multiplier: self.spend(NamedEffectId.moltenFury) }),
		),
		onSelf(hit("hp", 1)),
	],
	aiConditions: [
		self.holds(NamedEffectId.moltenFury, { above: 3 }),
		self.hp({ below: 0.5 }),
	],
};

export const flameGobbleSkill: Skill = {
	id: SkillId.FlameGobble,
	name: "Flame Gobble",
	description: "Gain 20% HP if the target has ignite. Consume ignite.",
	upgradedDescription: "Gain 30% HP if the target has ignite. Consume ignite.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.uncommon,
	tier: 5,
	cost: 2,
	upgradeable: true,
	baseDmg: 22,
	upgradedBaseDmg: 22,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.ignite],
	synergyIds: [SynergyId.ignite],
	animation: [{ animId: SkillAnimationId.FlameGobble }],
	ability: [
		onFoe(hit("focus", 22)),
		onSelf(heal(0.2), when(plain, foe.has(NamedEffectId.ignite))),
		onSelf(heal(0.3), when(upgraded, foe.has(NamedEffectId.ignite))),
		onFoe(removeEffect(NamedEffectId.ignite)),
	],
	aiConditions: [foe.has(NamedEffectId.ignite)],
};

export const pyromaniaSkill: Skill = {
	id: SkillId.Pyromania,
	name: "Pyromania",
	description: "Add 40% ignite to your hits.",
	upgradedDescription: "Add 50% ignite to your hits.",
	...ofElement(PetElement.Fire),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.ignite],
	animation: [{ animId: SkillAnimationId.Pyromania, caster: true }],
	ability: gainStack(NamedEffectId.pyromania),
};
