import { Rarity } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import { standardEffectDuration } from "../abilities/steps";
import { effect, hit, onFoe, onSelf } from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import { girlbossBaseDmg, girlbossDmg } from "./numbers";
import { DmgTypeIcon, type Skill } from "./skill";
import {
	foe,
	growingHit,
	ofEveryElement,
	ofNoElement,
	stacks,
} from "./skillWords";

export const skevPulseSkill: Skill = {
	id: SkillId.SkevPulse,
	name: "Skev Pulse",
	description: "An ethereal pulse of mysterious energy.",
	...ofEveryElement,
	rarity: Rarity.basic,
	cost: 3,
	upgradeable: true,
	baseDmg: 30,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.SkevPulse }],
	ability: [onFoe(hit("focus", 30))],
};

export const skevStrikeSkill: Skill = {
	id: SkillId.SkevStrike,
	name: "Skev Strike",
	description: "An impact imbued with cosmic power.",
	...ofEveryElement,
	rarity: Rarity.basic,
	cost: 3,
	upgradeable: true,
	baseDmg: 30,
	dmgTypeIcon: DmgTypeIcon.physical,
	animation: [{ animId: SkillAnimationId.SkevStrike }],
	ability: [onFoe(hit("strength", 30))],
};

export const gatekeepSkill: Skill = {
	id: SkillId.Gatekeep,
	name: "Gatekeep",
	description: "Increase enemy strength by 10%, but lower balance by 50%.",
	...ofNoElement,
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: false,
	animation: [{ animId: SkillAnimationId.Gatekeep }],
	ability: [
		onFoe(effect(NamedEffectId.gatekeep, { duration: standardEffectDuration })),
	],
	aiConditions: [foe.lacks(NamedEffectId.gatekeep)],
};

export const girlbossSkill: Skill = {
	id: SkillId.Girlboss,
	name: "Girlboss",
	description: "Each cast increases damage",
	...ofEveryElement,
	rarity: Rarity.common,
	tier: 3,
	cost: 1,
	upgradeable: true,
	baseDmg: girlbossBaseDmg,
	upgradedBaseDmg: girlbossBaseDmg,
	dmgTypeIcon: DmgTypeIcon.mental,
	animation: [{ animId: SkillAnimationId.Girlboss }],
	ability: [
		...growingHit(NamedEffectId.girlboss, girlbossBaseDmg, girlbossDmg),
		onSelf(stacks(NamedEffectId.girlboss, 1)),
	],
};
