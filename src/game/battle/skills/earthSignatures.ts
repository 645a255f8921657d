import { PetElement, Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { SkillTarget } from "../abilities/steps";
import {
	effect,
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { basePriority, DmgTypeIcon, type Skill } from "./skill";
import { doubled, either, foe, never, self, signatureOf } from "./skillWords";

export const devourSkill: Skill = {
	id: SkillId.Devour,
	name: "Devour",
	description: "Consumes targets below 30% health.",
	upgradedDescription: "Consumes targets below 40% health.",
	...signatureOf(SpeciesId.Gluttony, PetElement.Earth),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.Devour }],
	ability: [
		onFoe(
			either(
				foe.hp({ below: 0.3 }),
				hit("hp", 0.3, { fieldTarget: SkillTarget.other }),
				hit("strength", 20),
			),
			ifPlain,
		),
		onFoe(
			either(
				foe.hp({ below: 0.4 }),
				hit("hp", 0.4, { fieldTarget: SkillTarget.other }),
				hit("strength", 20),
			),
			ifUpgraded,
		),
	],
	aiConditions: [foe.hp({ below: 0.3 })],
};

export const hardCrustSkill: Skill = {
	id: SkillId.HardCrust,
	name: "Hard Crust",
	description: "Double your crystals.",
	...signatureOf(SpeciesId.Salty, PetElement.Earth),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: false,
	animation: [],
	ability: [onSelf(doubled(NamedEffectId.crystals))],
	aiConditions: [self.holds(NamedEffectId.crystals, { above: 4 })],
};

export const lethargicWhackSkill: Skill = {
	id: SkillId.LethargicWhack,
	name: "Lethargic Whack",
	description: "Reduces own strength and focus by 100% for one turn.",
	...signatureOf(SpeciesId.Sloth, PetElement.Earth),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 60,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.LethargicWhack }],
	ability: [
		onFoe(hit("strength", 60)),
		onSelf(times("focus", 0, 2)),
		onSelf(times("strength", 0, 2)),
	],
	aiConditions: [self.gained("strength", { above: 0 })],
};

/** The turn swaps the chosen pet in after the hit. */
export const partingBlowSkill: Skill = {
	id: SkillId.PartingBlow,
	name: "Parting Blow",
	description: "Delay. Swap out.",
	...signatureOf(SpeciesId.Sanctimony, PetElement.Earth),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	delay: 1,
	tooltips: [{ type: "delay" }],
	animation: [],
	ability: [onFoe(hit("strength", 20))],
	aiConditions: [never],
};

export const primalChargeSkill: Skill = {
	id: SkillId.PrimalCharge,
	name: "Primal Charge",
	description: "Deals double damage to targets above 75% health.",
	...signatureOf(SpeciesId.Grumpy, PetElement.Earth),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 18,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.PrimalCharge }],
	ability: [
		onFoe(
			either(foe.hp({ below: 0.75 }), hit("strength", 18), hit("strength", 36)),
		),
	],
	aiConditions: [foe.hp({ above: 0.75 })],
};

export const ramSkill: Skill = {
	id: SkillId.Ram,
	name: "Ram",
	description: "25% chance to apply Erosion to self.",
	...signatureOf(SpeciesId.Apathy, PetElement.Earth),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 32,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.eroded],
	animation: [{ animId: SkillAnimationId.Ram }],
	ability: [
		onFoe(hit("strength", 32)),
		onSelf(effect(NamedEffectId.eroded, { duration: 3 }), { chance: 0.25 }),
	],
};

export const reflectingStoneSkill: Skill = {
	id: SkillId.ReflectingStone,
	name: "Reflecting Stone",
	description: "Reflect mental damage this turn. Priority.",
	...signatureOf(SpeciesId.Glee, PetElement.Earth),
	rarity: Rarity.uncommon,
	cost: 3,
	upgradeable: false,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	animation: [{ animId: SkillAnimationId.ReflectingStone, caster: true }],
	ability: [onSelf(effect(NamedEffectId.reflection, { duration: 1 }))],
};

/** Has no steps: the engine puts another move in its slot. */
export const shapeshiftSkill: Skill = {
	id: SkillId.Shapeshift,
	name: "Shapeshift",
	description: "Shapeshift transforms every turn into a random skill.",
	upgradedDescription:
		"Shapeshift transforms every turn into a random upgraded skill.",
	...signatureOf(SpeciesId.Nostalgia, PetElement.Earth),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	animation: [],
	ability: [],
};

export const stoneMirrorSkill: Skill = {
	id: SkillId.StoneMirror,
	name: "Stone Mirror",
	description: "Reflect physical damage this turn. Priority.",
	...signatureOf(SpeciesId.Resistance, PetElement.Earth),
	rarity: Rarity.uncommon,
	cost: 3,
	upgradeable: false,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	animation: [{ animId: SkillAnimationId.StoneMirror, caster: true }],
	ability: [onSelf(effect(NamedEffectId.stoneMirror, { duration: 1 }))],
};
