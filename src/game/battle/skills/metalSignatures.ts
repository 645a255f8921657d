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
	plus,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { DmgTypeIcon, type Skill } from "./skill";
import {
	either,
	foe,
	growingHit,
	jab,
	repeated,
	signatureOf,
	stacks,
} from "./skillWords";

export const backstabSkill: Skill = {
	id: SkillId.Backstab,
	name: "Backstab",
	description: "Increase enemy balance by 20%.",
	...signatureOf(SpeciesId.Spite, PetElement.Metal),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 36,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.Backstab }],
	ability: [onFoe(hit("strength", 36)), onFoe(times("balance", 1.2))],
};

export const conspiracyTheorySkill: Skill = {
	id: SkillId.ConspiracyTheory,
	name: "Conspiracy theory",
	description: "1-7 hits.",
	upgradedDescription: "1-9 hits.",
	...signatureOf(SpeciesId.Paranoia, PetElement.Metal),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 8,
	upgradedBaseDmg: 8,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [
		{ animId: SkillAnimationId.ConspiracyTheory },
		{ animId: SkillAnimationId.ConspiracyTheory, caster: true },
	],
	ability: [
		onFoe(repeated([1, 7], hit("strength", 8, jab)), ifPlain),
		onFoe(repeated([1, 9], hit("strength", 8, jab)), ifUpgraded),
	],
};

export const deepeningMadnessSkill: Skill = {
	id: SkillId.DeepeningMadness,
	name: "Deepening Madness",
	description: "Each cast increases damage, but reduces balance and calm.",
	...signatureOf(SpeciesId.Lust, PetElement.Metal),
	rarity: Rarity.rare,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	upgradedBaseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.DeepeningMadness }],
	ability: [
		...growingHit(NamedEffectId.deepeningMadness, 20, 20),
		onSelf(stacks(NamedEffectId.deepeningMadness, 1)),
	],
};

export const franticLungeSkill: Skill = {
	id: SkillId.FranticLunge,
	name: "Frantic Lunge",
	description: "Double damage if target is below 50% HP.",
	...signatureOf(SpeciesId.Desperate, PetElement.Metal),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 20,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.FranticLunge }],
	ability: [
		onFoe(
			either(
				foe.hp({ above: 0.5, equal: 0.5 }),
				hit("strength", 20),
				hit("strength", 40),
			),
		),
	],
	aiConditions: [foe.hp({ below: 0.5 })],
};

export const gaslightSkill: Skill = {
	id: SkillId.Gaslight,
	name: "Gaslight",
	description: "Increase enemy focus by 10%, but lower calm by 40%.",
	...signatureOf(SpeciesId.Envy, PetElement.Metal),
	rarity: Rarity.common,
	cost: 1,
	upgradeable: false,
	animation: [{ animId: SkillAnimationId.Gaslight }],
	ability: [
		onFoe(effect(NamedEffectId.gaslight, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.gaslight)],
};

export const regalSpikesSkill: Skill = {
	id: SkillId.RegalSpikes,
	name: "Regal Spikes",
	description: "Add 20% to your crit chance",
	upgradedDescription: "Add 30% to your crit chance",
	...signatureOf(SpeciesId.Pride, PetElement.Metal),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: true,
	baseDmg: 18,
	upgradedBaseDmg: 18,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.SpikeEruption }],
	ability: [
		onFoe(hit("strength", 18)),
		onSelf(plus("chanceToCrit", 20), ifPlain),
		onSelf(plus("chanceToCrit", 30), ifUpgraded),
	],
};

export const toxifySkill: Skill = {
	id: SkillId.Toxify,
	name: "Toxify",
	description: "Reverses healing.",
	...signatureOf(SpeciesId.Disdain, PetElement.Metal),
	rarity: Rarity.rare,
	cost: 3,
	upgradeable: false,
	animation: [],
	ability: [
		onFoe(effect(NamedEffectId.toxify, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.toxify)],
};

export const verticalPlummetSkill: Skill = {
	id: SkillId.VerticalPlummet,
	name: "Vertical Plummet",
	description: "25% chance to apply Rust to self.",
	...signatureOf(SpeciesId.Judgement, PetElement.Metal),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 32,
	dmgTypeIcon: DmgTypeIcon.physical,
	tooltips: [NamedEffectId.rust],
	animation: [{ animId: SkillAnimationId.VerticalPlummet }],
	ability: [
		onFoe(hit("strength", 32)),
		onSelf(effect(NamedEffectId.rust, { duration: 3 }), { chance: 0.25 }),
	],
};
