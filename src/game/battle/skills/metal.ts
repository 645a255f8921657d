import { PetElement, Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { standardEffectDuration } from "../abilities/steps";
import {
	effect,
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	plus,
	removeEffect,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { dancingBladesTickDmg, upgradedDancingBladesTickDmg } from "./numbers";
import { DmgTypeIcon, type Skill, SynergyId } from "./skill";
import {
	doubled,
	either,
	foe,
	foeFell,
	jab,
	noCrit,
	ofElement,
	plain,
	repeated,
	self,
	stacks,
	sureCrit,
	upgraded,
	when,
} from "./skillWords";

export const alloyBurstSkill: Skill = {
	id: SkillId.AlloyBurst,
	name: "Alloy Burst",
	description: "A shimmering beam of metallic stardust.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 2,
	upgradeable: true,
	baseDmg: 28,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.plainMetal],
	animation: [{ animId: SkillAnimationId.AlloyBurst }],
	ability: [onFoe(hit("focus", 28))],
};

export const oxidizeSkill: Skill = {
	id: SkillId.Oxidize,
	name: "Oxidize",
	description: `Apply Rust for ${standardEffectDuration} turns.`,
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 1,
	cost: 1,
	upgradeable: false,
	tooltips: [NamedEffectId.rust],
	synergyIds: [SynergyId.rust],
	animation: [{ animId: SkillAnimationId.Oxidize }],
	ability: [
		onFoe(effect(NamedEffectId.rust, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.rust)],
};

export const steelWhirlSkill: Skill = {
	id: SkillId.SteelWhirl,
	name: "Steel Whirl",
	description: "Strike three times.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.uncommon,
	tier: 1,
	cost: 3,
	upgradeable: true,
	baseDmg: 9,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.SteelWhirl }],
	ability: [onFoe(repeated(3, hit("strength", 9, jab)))],
};

export const hydraulicPressSkill: Skill = {
	id: SkillId.HydraulicPress,
	name: "Hydraulic Press",
	description: "Ignores bonus defense.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	baseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.plainMetal],
	animation: [{ animId: SkillAnimationId.HydraulicPress }],
	ability: [onFoe(hit("strength", 24, { ignoreBonusDefenses: true }))],
};

export const laserPrecisionSkill: Skill = {
	id: SkillId.LaserPrecision,
	name: "Laser Precision",
	description: "Consumes rust to deal double damage.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	baseDmg: 26,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.rust],
	synergyIds: [SynergyId.rust],
	animation: [{ animId: SkillAnimationId.LaserPrecision }],
	ability: [
		onFoe(
			either(foe.has(NamedEffectId.rust), hit("focus", 52), hit("focus", 26)),
		),
		onFoe(removeEffect(NamedEffectId.rust)),
	],
	aiConditions: [foe.has(NamedEffectId.rust)],
};

export const sharpenSkill: Skill = {
	id: SkillId.Sharpen,
	name: "Sharpen",
	description: "Add 40% to your crit chance.",
	upgradedDescription: "Add 50% to your crit chance.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 2,
	cost: 1,
	upgradeable: true,
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.Sharpen, caster: true }],
	ability: [
		onSelf(plus("chanceToCrit", 40), ifPlain),
		onSelf(plus("chanceToCrit", 50), ifUpgraded),
	],
	aiConditions: [self.gained("chanceToCrit", { below: 100 })],
};

export const corrosiveBlastSkill: Skill = {
	id: SkillId.CorrosiveBlast,
	name: "Corrosive Blast",
	description: "Apply rust if target is below 75% HP.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.rust],
	synergyIds: [SynergyId.rust],
	animation: [{ animId: SkillAnimationId.CorrosiveBlast }],
	ability: [
		onFoe(hit("focus", 20)),
		onFoe(
			effect(NamedEffectId.rust, { duration: standardEffectDuration }),
			when(foe.hp({ below: 0.75 })),
		),
	],
	aiConditions: [],
};

export const nervesOfSteelSkill: Skill = {
	id: SkillId.NervesOfSteel,
	name: "Nerves of Steel",
	description: `If polish is 0, gain 2 polish, 40% balance, 40% calm for ${standardEffectDuration} turns.`,
	upgradedDescription: `If polish is 0, gain 3 polish and 40% balance and calm for ${standardEffectDuration} turns.`,
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.polish],
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.NervesOfSteel, caster: true }],
	ability: [
		onSelf(
			times("balance", 1.4, standardEffectDuration),
			when(self.lacks(NamedEffectId.polish)),
		),
		onSelf(
			times("calm", 1.4, standardEffectDuration),
			when(self.lacks(NamedEffectId.polish)),
		),
		// Last, so that the steps above still find the caster without polish.
		onSelf(
			stacks(NamedEffectId.polish, 2),
			when(plain, self.lacks(NamedEffectId.polish)),
		),
		onSelf(
			stacks(NamedEffectId.polish, 3),
			when(upgraded, self.lacks(NamedEffectId.polish)),
		),
	],
	aiConditions: [self.lacks(NamedEffectId.polish)],
};

export const smoothSwipeSkill: Skill = {
	id: SkillId.SmoothSwipe,
	name: "Smooth Swipe",
	description: "Can't crit. Next turn, gain 100% crit chance.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	baseDmg: 10,
	upgradedBaseDmg: 14,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.SmoothSwipe }],
	ability: [
		onFoe(hit("strength", 10, noCrit), ifPlain),
		onFoe(hit("strength", 14, noCrit), ifUpgraded),
		onSelf(plus("chanceToCrit", 100, 2)),
	],
	aiConditions: [self.gained("chanceToCrit", { below: 100 })],
};

export const ironClawSkill: Skill = {
	id: SkillId.IronClaw,
	name: "Iron Claw",
	description: "Guaranteed to crit if target has rust.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 4,
	cost: 1,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.rust],
	synergyIds: [SynergyId.polish, SynergyId.rust],
	animation: [{ animId: SkillAnimationId.IronClaw }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.rust),
				hit("strength", 20, sureCrit),
				hit("strength", 20),
			),
		),
	],
	aiConditions: [foe.has(NamedEffectId.rust)],
};

export const steamrollSkill: Skill = {
	id: SkillId.Steamroll,
	name: "Steamroll",
	description: "If fatal, gain 5 polish, 40% balance, 40% calm for 3 turns.",
	upgradedDescription:
		"If fatal, gain 10 polish, 40% balance, 40% calm for 3 turns.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.uncommon,
	tier: 4,
	cost: 3,
	upgradeable: true,
	baseDmg: 24,
	upgradedBaseDmg: 24,
	dmgTypeIcon: DmgTypeIcon.mental,
	tooltips: [NamedEffectId.polish],
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.Steamroll }],
	ability: [
		onFoe(hit("focus", 24)),
		onSelf(stacks(NamedEffectId.polish, 5), when(plain, foeFell)),
		onSelf(stacks(NamedEffectId.polish, 10), when(upgraded, foeFell)),
		onSelf(times("balance", 1.4, 3), when(foeFell)),
		onSelf(times("calm", 1.4, 3), when(foeFell)),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const temperSkill: Skill = {
	id: SkillId.Temper,
	name: "Temper",
	description: "Double your polish. If polish is 0, gain 2 polish.",
	upgradedDescription: "Double your polish. If polish is 0, gain 3 polish.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 4,
	cost: 1,
	upgradeable: true,
	tooltips: [NamedEffectId.polish],
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.Temper, caster: true }],
	ability: [
		onSelf(doubled(NamedEffectId.polish), when(self.has(NamedEffectId.polish))),
		onSelf(
			stacks(NamedEffectId.polish, 2),
			when(plain, self.lacks(NamedEffectId.polish)),
		),
		onSelf(
			stacks(NamedEffectId.polish, 3),
			when(upgraded, self.lacks(NamedEffectId.polish)),
		),
	],
};

export const dancingBladesSkill: Skill = {
	id: SkillId.DancingBlades,
	name: "Dancing Blades",
	description: "Blades dance around you, causing damage on crit.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	baseDmg: dancingBladesTickDmg,
	upgradedBaseDmg: upgradedDancingBladesTickDmg,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [SynergyId.plainMetal],
	animation: [{ animId: SkillAnimationId.DancingBlades, caster: true }],
	ability: [
		onSelf(
			effect(NamedEffectId.dancingBlades, { value: 1, upgraded: false }),
			ifPlain,
		),
		onSelf(
			effect(NamedEffectId.dancingBlades, { value: 1, upgraded: true }),
			ifUpgraded,
		),
	],
};

export const mendingStrikeSkill: Skill = {
	id: SkillId.MendingStrike,
	name: "Mending Strike",
	description: "Gain 20% HP on crit.",
	upgradedDescription: "Gain 30% HP on crit.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.uncommon,
	tier: 5,
	cost: 2,
	upgradeable: true,
	baseDmg: 22,
	upgradedBaseDmg: 22,
	dmgTypeIcon: DmgTypeIcon.physical,
	synergyIds: [],
	animation: [{ animId: SkillAnimationId.MendingStrike }],
	ability: [
		onFoe(hit("strength", 22, { healOnCrit: 0.2 }), ifPlain),
		onFoe(hit("strength", 22, { healOnCrit: 0.3 }), ifUpgraded),
	],
	aiConditions: [],
};

export const wreckingBallSkill: Skill = {
	id: SkillId.WreckingBall,
	name: "Wrecking Ball",
	description: "Guaranteed to crit if target has full HP.",
	...ofElement(PetElement.Metal),
	rarity: Rarity.common,
	tier: 5,
	cost: 1,
	upgradeable: true,
	baseDmg: 16,
	dmgTypeIcon: DmgTypeIcon.mental,
	synergyIds: [SynergyId.polish],
	animation: [{ animId: SkillAnimationId.WreckingBall }],
	ability: [
		onFoe(
			either(
				foe.hp({ equal: 1 }),
				hit("focus", 16, sureCrit),
				hit("focus", 16),
			),
		),
	],
	aiConditions: [foe.hp({ equal: 1 })],
};
