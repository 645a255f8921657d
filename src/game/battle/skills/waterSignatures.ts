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
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { spikedShellTickDmg, upgradedSpikedShellTickDmg } from "./numbers";
import { basePriority, DmgTypeIcon, type Skill } from "./skill";
import { countdown, foe, self, signatureOf, storedFocus } from "./skillWords";

export const draconicZenSkill: Skill = {
	id: SkillId.DraconicZen,
	name: "Draconic Zen",
	description: "Increase strength and focus by 50% for 3 turns.",
	...signatureOf(SpeciesId.Estrangement, PetElement.Water),
	rarity: Rarity.common,
	tier: 0,
	cost: 1,
	animation: [],
	ability: [
		onSelf(
			effect(NamedEffectId.draconicZen, { duration: standardEffectDuration }),
		),
	],
	aiConditions: [self.lacks(NamedEffectId.draconicZen)],
};

export const imaginaryFriendSkill: Skill = {
	id: SkillId.ImaginaryFriend,
	name: "Imaginary Friend",
	description: "Next skill is duplicated.",
	...signatureOf(SpeciesId.Lonely, PetElement.Water),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: false,
	animation: [],
	ability: [
		onSelf(effect(NamedEffectId.imaginaryFriend, { duration: 2 })),
		onSelf({ type: "double-cast-next-move" }),
	],
	aiConditions: [self.lacks(NamedEffectId.imaginaryFriend)],
};

export const isolateSkill: Skill = {
	id: SkillId.Isolate,
	name: "Isolate",
	description: "Damage over three turns.",
	...signatureOf(SpeciesId.Sad, PetElement.Water),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	baseDmg: 44,
	upgradedBaseDmg: 53,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [],
	ability: [
		onFoe(
			effect(NamedEffectId.isolate, { duration: 3, ...storedFocus(15) }),
			ifPlain,
		),
		onFoe(
			effect(NamedEffectId.isolate, { duration: 3, ...storedFocus(18) }),
			ifUpgraded,
		),
	],
	aiConditions: [foe.lacks(NamedEffectId.isolate)],
};

export const latentMiserySkill: Skill = {
	id: SkillId.LatentMisery,
	name: "Latent Misery",
	description: "After three turns, apply big damage over time.",
	...signatureOf(SpeciesId.Sadge, PetElement.Water),
	rarity: Rarity.rare,
	tier: 0,
	cost: 2,
	upgradeable: true,
	baseDmg: 88,
	upgradedBaseDmg: 106,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [],
	ability: [
		onFoe(
			effect(NamedEffectId.latentMisery, {
				...countdown(3),
				...storedFocus(29),
			}),
			ifPlain,
		),
		onFoe(
			effect(NamedEffectId.latentMisery, {
				...countdown(3),
				...storedFocus(35),
			}),
			ifUpgraded,
		),
	],
	aiConditions: [foe.lacks(NamedEffectId.latentMisery)],
};

export const meaningOfLifeSkill: Skill = {
	id: SkillId.MeaningOfLife,
	name: "Meaning of life",
	description: "Gain 50% of your HP over 5 turns.",
	upgradedDescription: "Gain 60% of your HP over 5 turns.",
	...signatureOf(SpeciesId.Sonder, PetElement.Water),
	rarity: Rarity.rare,
	cost: 4,
	upgradeable: true,
	animation: [],
	ability: [
		onSelf(effect(NamedEffectId.meaningOfLife, { value: 5 }), ifPlain),
		onSelf(
			effect(NamedEffectId.meaningOfLife, { value: 5, upgraded: true }),
			ifUpgraded,
		),
	],
	aiConditions: [self.lacks(NamedEffectId.meaningOfLife)],
};

export const spikedShellSkill: Skill = {
	id: SkillId.SpikedShell,
	name: "Spiked Shell",
	description: "When you get hit, deal damage. Priority.",
	...signatureOf(SpeciesId.Abandonment, PetElement.Water),
	rarity: Rarity.common,
	tier: 0,
	cost: 1,
	upgradeable: true,
	baseDmg: spikedShellTickDmg,
	upgradedBaseDmg: upgradedSpikedShellTickDmg,
	dmgTypeIcon: DmgTypeIcon.physical,
	priority: basePriority,
	tooltips: [{ type: "priority" }],
	animation: [{ animId: SkillAnimationId.SpikedShell, caster: true }],
	ability: [
		onSelf(
			effect(NamedEffectId.spikedShell, { duration: standardEffectDuration }),
			ifPlain,
		),
		onSelf(
			effect(NamedEffectId.spikedShell, {
				duration: standardEffectDuration,
				upgraded: true,
			}),
			ifUpgraded,
		),
	],
	aiConditions: [self.lacks(NamedEffectId.spikedShell)],
};

export const spineBarrageSkill: Skill = {
	id: SkillId.SpineBarrage,
	name: "Spine Barrage",
	description: `Reduce own speed by 25% for ${standardEffectDuration} turns.`,
	...signatureOf(SpeciesId.Rejection, PetElement.Water),
	rarity: Rarity.uncommon,
	cost: 2,
	upgradeable: true,
	baseDmg: 32,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.SpineBarrage }],
	ability: [
		onFoe(hit("strength", 32)),
		onSelf(times("speed", 0.75, standardEffectDuration)),
	],
};
