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
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import {
	icyRapidsTickDmg,
	surgingTidesTickDmg,
	upgradedIcyRapidsTickDmg,
	upgradedSurgingTidesTickDmg,
} from "./numbers";
import { basePriority, DmgTypeIcon, type Skill, SynergyId } from "./skill";
import {
	either,
	foe,
	foeFell,
	gainStack,
	ofElement,
	plain,
	repeated,
	self,
	stacks,
	upgraded,
	when,
} from "./skillWords";

export const bubbleBlastSkill: Skill = {
	id: SkillId.BubbleBlast,
	name: "Bubble Blast",
	description: "A blast of bubbles.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 28,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainWater],
	animation: [{ animId: SkillAnimationId.BubbleBlast }],
	ability: [onFoe(hit("focus", 28))],
};

export const downpourSkill: Skill = {
	id: SkillId.Downpour,
	name: "Downpour",
	description: `Drench the target for ${standardEffectDuration} turns. Priority.`,
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: false,
	priority: basePriority,
	tooltips: [NamedEffectId.drenched, { type: "priority" }],
	synergyIds: [SynergyId.drench],
	animation: [{ animId: SkillAnimationId.Downpour }],
	ability: [
		onFoe(effect(NamedEffectId.drenched, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.drenched)],
};

export const ripCurrentSkill: Skill = {
	id: SkillId.RipCurrent,
	name: "Rip Current",
	description: "Priority.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 26,
	dmgTypeIcon: DmgTypeIcon.physical,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	synergyIds: [SynergyId.plainWater],
	animation: [{ animId: SkillAnimationId.RipCurrent }],
	ability: [onFoe(hit("strength", 26))],
};

export const arcticGustSkill: Skill = {
	id: SkillId.ArcticGust,
	name: "Arctic Gust",
	description: "Apply 2 chill over the next 2 turns.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 2,
	upgradeable: false,
	tooltips: [NamedEffectId.chill, NamedEffectId.frozen],
	synergyIds: [SynergyId.chill],
	animation: [{ animId: SkillAnimationId.ArcticGust }],
	ability: [onFoe(stacks(NamedEffectId.arcticGust, 2))],
	aiConditions: [foe.lacks(NamedEffectId.arcticGust)],
};

export const coldShoulderSkill: Skill = {
	id: SkillId.ColdShoulder,
	name: "Cold Shoulder",
	description: "Apply 1 chill.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 2,
	upgradeable: true,
	baseDmg: 16,
	upgradedBaseDmg: 22.4,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.chill, NamedEffectId.frozen],
	synergyIds: [SynergyId.chill],
	animation: [{ animId: SkillAnimationId.ColdShoulder }],
	ability: [
		onFoe(hit("focus", 16), ifPlain),
		onFoe(hit("focus", 22), ifUpgraded),
		onFoe(stacks(NamedEffectId.chill, 1), { fast: true }),
	],
};

export const coldSnapSkill: Skill = {
	id: SkillId.ColdSnap,
	name: "Cold Snap",
	description: "Doubled if drenched.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 2,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.drenched],
	synergyIds: [SynergyId.drench],
	animation: [{ animId: SkillAnimationId.ColdSnap }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.drenched),
				hit("strength", 40),
				hit("strength", 20),
			),
		),
	],
	aiConditions: [foe.has(NamedEffectId.drenched)],
};

export const frostArmorSkill: Skill = {
	id: SkillId.FrostArmor,
	name: "Frost Armor",
	description: "When you get hit, apply chill. Lasts for 3 turns. Priority.",
	upgradedDescription:
		"When you get hit, apply chill. Lasts for 4 turns. Priority.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 2,
	upgradeable: true,
	priority: basePriority,
	tooltips: [NamedEffectId.chill, NamedEffectId.frozen, { type: "priority" }],
	synergyIds: [SynergyId.chill],
	animation: [{ animId: SkillAnimationId.FrostArmor, caster: true }],
	ability: [
		onSelf(effect(NamedEffectId.frostArmor, { duration: 3 }), ifPlain),
		onSelf(effect(NamedEffectId.frostArmor, { duration: 4 }), ifUpgraded),
	],
	aiConditions: [self.lacks(NamedEffectId.frostArmor)],
};

export const iceShatterSkill: Skill = {
	id: SkillId.IceShatter,
	name: "Ice Shatter",
	description: "Shatter a frozen enemy.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 2,
	upgradeable: true,
	baseDmg: 80,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.frozen],
	synergyIds: [SynergyId.chill],
	animation: [{ animId: SkillAnimationId.IceShatter }],
	ability: [onFoe(hit("strength", 80), when(foe.has(NamedEffectId.frozen)))],
	aiConditions: [foe.has(NamedEffectId.frozen)],
};

export const undertowSkill: Skill = {
	id: SkillId.Undertow,
	name: "Undertow",
	description: "If the target is defeated, double cast your next move.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 3,
	cost: 2,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainWater],
	animation: [{ animId: SkillAnimationId.Undertow }],
	ability: [
		onFoe(hit("focus", 24)),
		onSelf({ type: "double-cast-next-move" }, when(foeFell)),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const hydroGulpSkill: Skill = {
	id: SkillId.HydroGulp,
	name: "Hydro Gulp",
	description: "Gain 20% HP if the target is drenched.",
	upgradedDescription: "Gain 30% HP if the target is drenched.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 2,
	upgradeable: true,
	baseDmg: 18,
	upgradedBaseDmg: 18,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.drenched],
	synergyIds: [SynergyId.drench],
	animation: [{ animId: SkillAnimationId.HydroGulp }],
	ability: [
		onFoe(hit("strength", 18)),
		onSelf(heal(0.2), when(plain, foe.has(NamedEffectId.drenched))),
		onSelf(heal(0.3), when(upgraded, foe.has(NamedEffectId.drenched))),
	],
	aiConditions: [foe.has(NamedEffectId.drenched)],
};

export const iceBreathSkill: Skill = {
	id: SkillId.IceBreath,
	name: "Ice Breath",
	description: "Apply 1 chill if target is drenched.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 2,
	upgradeable: true,
	baseDmg: 26,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.chill, NamedEffectId.frozen, NamedEffectId.drenched],
	animation: [{ animId: SkillAnimationId.IceBreath }],
	ability: [
		onFoe(hit("focus", 26)),
		onFoe(
			stacks(NamedEffectId.chill, 1),
			when(foe.has(NamedEffectId.drenched)),
		),
	],
	aiConditions: [foe.has(NamedEffectId.drenched)],
};

export const superSoakSkill: Skill = {
	id: SkillId.SuperSoak,
	name: "Super Soak",
	description: "Refresh drenched.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 2,
	upgradeable: true,
	baseDmg: 16,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.drenched],
	synergyIds: [SynergyId.drench],
	animation: [{ animId: SkillAnimationId.SuperSoak }],
	ability: [
		onFoe(hit("focus", 16)),
		onFoe(
			effect(NamedEffectId.drenched, { duration: standardEffectDuration }),
			when(foe.has(NamedEffectId.drenched)),
		),
	],
	aiConditions: [foe.has(NamedEffectId.drenched)],
};

export const icyRapidsSkill: Skill = {
	id: SkillId.IcyRapids,
	name: "Icy Rapids",
	description: "Adds damage on hit.",
	...ofElement(PetElement.Water),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	baseDmg: icyRapidsTickDmg,
	upgradedBaseDmg: upgradedIcyRapidsTickDmg,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.IcyRapids, caster: true }],
	ability: gainStack(NamedEffectId.icyRapids),
	aiConditions: [self.holds(NamedEffectId.icyRapids, { below: 3 })],
};

export const snowpocalypseSkill: Skill = {
	id: SkillId.Snowpocalypse,
	name: "Snowpocalypse",
	description: "Strikes for each chill on target.",
	...ofElement(PetElement.Water),
	rarity: Rarity.uncommon,
	tier: 5,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.chill],
	synergyIds: [SynergyId.chill],
	animation: [{ animId: SkillAnimationId.Snowpocalypse }],
	ability: [onFoe(repeated(foe.count(NamedEffectId.chill), hit("focus", 20)))],
	aiConditions: [foe.holds(NamedEffectId.chill, { above: 1 })],
};

export const surgingTidesSkill: Skill = {
	id: SkillId.SurgingTides,
	name: "Surging Tides",
	description: "Inflicts damage each turn to the target.",
	...ofElement(PetElement.Water),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	baseDmg: surgingTidesTickDmg,
	upgradedBaseDmg: upgradedSurgingTidesTickDmg,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.plainWater],
	animation: [{ animId: SkillAnimationId.SurgingTides, caster: true }],
	ability: gainStack(NamedEffectId.surgingTides),
};
