import { EffectRemovalId } from "#/data/battleIds";
import { PetElement, Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { SpeciesId } from "#/data/species";
import { SkillTarget } from "../abilities/steps";
import {
	hit,
	ifPlain,
	ifUpgraded,
	onFoe,
	onSelf,
	removeEffect,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { DmgTypeIcon, type Skill } from "./skill";
import {
	either,
	foe,
	never,
	self,
	signatureOf,
	stacks,
	sureCrit,
	when,
} from "./skillWords";

export const festeringFlameSkill: Skill = {
	id: SkillId.FesteringFlame,
	name: "Festering Flame",
	description: "Reduces the target's calm by 40% for 1 turn.",
	...signatureOf(SpeciesId.Greed, PetElement.Fire),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	baseDmg: 26,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.ignite],
	animation: [{ animId: SkillAnimationId.FesteringFlame }],
	ability: [onFoe(times("calm", 0.6, 2)), onFoe(hit("strength", 26))],
};

export const goingNuclearSkill: Skill = {
	id: SkillId.GoingNuclear,
	name: "Going Nuclear",
	description: "Ignite everything.",
	...signatureOf(SpeciesId.Panic, PetElement.Fire),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: false,
	tooltips: [NamedEffectId.ignite],
	animation: [
		{ animId: SkillAnimationId.GoingNuclear, caster: true },
		{ animId: SkillAnimationId.GoingNuclear },
	],
	ability: [onSelf({ type: "Going Nuclear" })],
};

/** The turn swaps the chosen pet in, and gives it the boost. */
export const passTheTorchSkill: Skill = {
	id: SkillId.PassTheTorch,
	name: "Pass The Torch",
	description:
		"Sacrifice self to give incoming Nimbrel increased strength and focus.",
	...signatureOf(SpeciesId.Wrath, PetElement.Fire),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	priority: 1,
	animation: [{ animId: SkillAnimationId.PassTheTorch, caster: true }],
	ability: [onSelf(hit("hp", 1, { fieldTarget: SkillTarget.caster }))],
	aiConditions: [never],
};

export const selfSabotageSkill: Skill = {
	id: SkillId.SelfSabotage,
	name: "Self sabotage",
	description: "Lose 5% of your HP.",
	...signatureOf(SpeciesId.Pain, PetElement.Fire),
	rarity: Rarity.rare,
	cost: 2,
	upgradeable: true,
	baseDmg: 32,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.SelfSabotage }],
	ability: [
		onFoe(hit("strength", 32)),
		onSelf(hit("hp", 0.05, { fieldTarget: SkillTarget.caster })),
	],
};

export const unbridledRageSkill: Skill = {
	id: SkillId.UnbridledRage,
	name: "Unbridled Rage",
	description: "Gain 400% Strength and Focus. Set your HP to 1.",
	upgradedDescription: "Gain 500% Strength and Focus. Set your HP to 1.",
	...signatureOf(SpeciesId.Anger, PetElement.Fire),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	animation: [{ animId: SkillAnimationId.UnbridledRage, caster: true }],
	ability: [
		onSelf(times("focus", 5), ifPlain),
		onSelf(times("strength", 5), ifPlain),
		onSelf(times("focus", 6), ifUpgraded),
		onSelf(times("strength", 6), ifUpgraded),
		onSelf({ type: "set-hp", value: 1 }),
		// Setting hp sets off no passive, so the move brings Anger's own bonus along.
		onSelf({ ...times("focus", 1.2), removalId: EffectRemovalId.AngerPassive }),
		onSelf({
			...times("strength", 1.2),
			removalId: EffectRemovalId.AngerPassive,
		}),
	],
};

export const unwaveringFlameSkill: Skill = {
	id: SkillId.UnwaveringFlame,
	name: "Unwavering Flame",
	description: "Guaranteed to crit if you are below 20% HP.",
	upgradedDescription: "Guaranteed to crit if you are below 30% HP.",
	...signatureOf(SpeciesId.Determination, PetElement.Fire),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.UnwaveringFlame }],
	ability: [
		onFoe(
			either(
				self.hp({ below: 0.2 }),
				hit("focus", 20, sureCrit),
				hit("focus", 20),
			),
			ifPlain,
		),
		onFoe(
			either(
				self.hp({ below: 0.3 }),
				hit("focus", 20, sureCrit),
				hit("focus", 20),
			),
			ifUpgraded,
		),
	],
	aiConditions: [self.hp({ below: 0.2 })],
};

export const volcanicOutburstSkill: Skill = {
	id: SkillId.VolcanicOutburst,
	name: "Volcanic Outburst",
	description: "After 2 hits, detonate for additional damage.",
	...signatureOf(SpeciesId.Defiance, PetElement.Fire),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.VolcanicOutburst }],
	ability: [
		onFoe(
			either(
				foe.has(NamedEffectId.volcanicOutburst),
				hit("strength", 52),
				hit("strength", 20),
			),
			ifPlain,
		),
		onFoe(
			either(
				foe.has(NamedEffectId.volcanicOutburst),
				hit("strength", 66),
				hit("strength", 20),
			),
			ifUpgraded,
		),
		onFoe(stacks(NamedEffectId.volcanicOutburst, 1)),
		onFoe(
			removeEffect(NamedEffectId.volcanicOutburst),
			when(foe.holds(NamedEffectId.volcanicOutburst, { equal: 2 })),
		),
	],
};
