import { EffectRemovalId } from "#/data/battleIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SpeciesId } from "#/data/species";
import {
	type AbilityEntry,
	SkillTarget,
	standardEffectDuration,
} from "../abilities/steps";
import {
	effect,
	heal,
	hit,
	onAttacker,
	onFoe,
	onSelf,
	onVictim,
	plus,
	removeEffect,
	times,
} from "../abilities/stepWords";
import { type BattleTrigger, everyTurn, TrinketType } from "./triggers";

/** What every pet of a species does by itself. Screens show the texts of `getPassiveDisplay`. */
export interface Passive {
	speciesId: SpeciesId;
	name: string;
	desc: string;
	/** Its stat effects carry it too. */
	removalId?: EffectRemovalId;
	trigger: BattleTrigger;
	/** Empty where the engine knows the rule by the species. */
	ability: readonly AbilityEntry[];
}

const tagged = (removalId: EffectRemovalId, passive: Passive): Passive => ({
	...passive,
	removalId,
	ability: passive.ability.map((step) =>
		step.change.type === "stat-effect"
			? { ...step, change: { ...step.change, removalId } }
			: step,
	),
});

const forOneTurn = (effectId: NamedEffectId) =>
	effect(effectId, { duration: 1 });

export const mischiefPositiveEffects = [
	NamedEffectId.chaoticEnergyBonusStrength,
	NamedEffectId.chaoticEnergyBonusFocus,
	NamedEffectId.chaoticEnergyBonusSpeed,
	NamedEffectId.chaoticEnergyBonusBalance,
	NamedEffectId.chaoticEnergyBonusCalm,
].map(forOneTurn);

export const mischiefNegativeEffects = [
	NamedEffectId.chaoticEnergyNegativeStrength,
	NamedEffectId.chaoticEnergyNegativeFocus,
	NamedEffectId.chaoticEnergyNegativeSpeed,
	NamedEffectId.chaoticEnergyNegativeBalance,
	NamedEffectId.chaoticEnergyNegativeCalm,
].map(forOneTurn);

const envyPassive = tagged(EffectRemovalId.EnvyPassive, {
	speciesId: SpeciesId.Envy,
	name: "Ambition",
	desc: "Increased strength and focus against higher level foes.",
	trigger: { type: TrinketType.levelDiff, level: { below: -4 } },
	ability: [onSelf(times("focus", 1.1)), onSelf(times("strength", 1.1))],
});

export const anxiousPassive: Passive = {
	speciesId: SpeciesId.Anxious,
	name: "Restless Energy",
	desc: "Gain increased speed after each hit.",
	trigger: { type: TrinketType.onDealDmg },
	ability: [onAttacker(times("speed", 1.05))],
};

const sadPassive = tagged(EffectRemovalId.SadPassive, {
	speciesId: SpeciesId.Sad,
	name: "Shared Melancholy",
	desc: "Lowers foe's strength upon entering.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onFoe(times("strength", 0.85))],
});

export const angerPassive = tagged(EffectRemovalId.AngerPassive, {
	speciesId: SpeciesId.Anger,
	name: "Warrior Spirit",
	desc: "While low on health, gain strength and focus when hit.",
	trigger: { type: TrinketType.onTakeDmg, hp: { below: 0.3 } },
	ability: [onVictim(times("focus", 1.2)), onVictim(times("strength", 1.2))],
});

const painPassive: Passive = {
	speciesId: SpeciesId.Pain,
	name: "Kinetic Fuel",
	desc: "Gain increasing strength and focus when hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [onVictim(times("focus", 1.03)), onVictim(times("strength", 1.03))],
};

const spitePassive: Passive = {
	speciesId: SpeciesId.Spite,
	name: "Precise Ambush",
	desc: "Gains 10% strength and focus for 1 turn upon entering.",
	trigger: { type: TrinketType.onXPetTurns, count: 1 },
	ability: [onSelf(times("focus", 1.1, 1)), onSelf(times("strength", 1.1, 1))],
};

const lonelyPassive: Passive = {
	speciesId: SpeciesId.Lonely,
	name: "Renewing Waters",
	desc: "Every 5th skill cast, heal 10%.",
	trigger: { type: TrinketType.onCast },
	ability: [
		onSelf(effect(NamedEffectId.renewingWaters, { value: 1 })),
		onSelf(heal(0.1), {
			conditions: [
				{
					type: "named-effect",
					target: SkillTarget.caster,
					effectId: NamedEffectId.renewingWaters,
					equal: 5,
				},
			],
		}),
		onSelf(removeEffect(NamedEffectId.renewingWaters), {
			conditions: [
				{
					type: "named-effect",
					target: SkillTarget.caster,
					effectId: NamedEffectId.renewingWaters,
					above: 4,
				},
			],
		}),
	],
};

const paranoiaPassive: Passive = {
	speciesId: SpeciesId.Paranoia,
	name: "Locked In",
	desc: "Add 1% to your crit chance after each hit.",
	trigger: { type: TrinketType.onDealDmg },
	ability: [onAttacker(plus("chanceToCrit", 1))],
};

const sonderPassive: Passive = {
	speciesId: SpeciesId.Sonder,
	name: "Rapid Evolution",
	desc: "Increased healing.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onSelf(times("healing", 1.1))],
};

const sanctimonyPassive: Passive = {
	speciesId: SpeciesId.Sanctimony,
	name: "Jagged Scales",
	desc: "Chance to apply erosion when hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [
		onAttacker(
			effect(NamedEffectId.eroded, { duration: standardEffectDuration }),
			{ chance: 0.25 },
		),
	],
};

const abandonmentPassive = tagged(EffectRemovalId.AbandonmentPassive, {
	speciesId: SpeciesId.Abandonment,
	name: "Protective Curl",
	desc: "While low on health, gain balance and calm when hit.",
	trigger: { type: TrinketType.onTakeDmg, hp: { below: 0.3 } },
	ability: [onVictim(times("balance", 1.15)), onVictim(times("calm", 1.15))],
});

const jealousPassive: Passive = {
	speciesId: SpeciesId.Jealous,
	name: "Covetous Claws",
	desc: "Steal HP with each hit.",
	trigger: { type: TrinketType.onDealDmg },
	ability: [
		onAttacker(heal(0.01, { from: { speciesId: SpeciesId.Jealous } })),
		onVictim(hit("hp", 0.01, { from: { speciesId: SpeciesId.Jealous } })),
	],
};

const gluttonyPassive: Passive = {
	speciesId: SpeciesId.Gluttony,
	name: "Destructive Appetite",
	desc: "25% Chance to erode on each hit.",
	trigger: { type: TrinketType.onDealDmg },
	ability: [
		onVictim(
			effect(NamedEffectId.eroded, { duration: standardEffectDuration }),
			{ chance: 0.25 },
		),
	],
};

const pridePassive: Passive = {
	speciesId: SpeciesId.Pride,
	name: "Metallic Feathers",
	desc: "Chance to apply rust when hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [
		onAttacker(
			effect(NamedEffectId.rust, { duration: standardEffectDuration }),
			{ chance: 0.25 },
		),
	],
};

const lustPassive: Passive = {
	speciesId: SpeciesId.Lust,
	name: "Intensifying Desire",
	desc: "Increases damage done and damage taken every turn.",
	trigger: { type: TrinketType.passive },
	ability: [],
};

const slothPassive: Passive = {
	speciesId: SpeciesId.Sloth,
	name: "Hibernation",
	desc: "Heal a bit when swapping in.",
	trigger: { type: TrinketType.onSwapIn },
	ability: [onSelf(heal(0.05))],
};

const wrathPassive: Passive = {
	speciesId: SpeciesId.Wrath,
	name: "Blazing Farewell",
	desc: "Deal damage when defeated.",
	trigger: { type: TrinketType.onDeath },
	ability: [onFoe(hit("hp", 0.1, { from: { speciesId: SpeciesId.Wrath } }))],
};

const greedPassive: Passive = {
	speciesId: SpeciesId.Greed,
	name: "Flame Dancing",
	desc: "Mental moves increase strength. Physical moves increase focus.",
	trigger: { type: TrinketType.onCast },
	ability: [onSelf({ type: "Flame Dancing" })],
};

const estrangementPassive: Passive = {
	speciesId: SpeciesId.Estrangement,
	name: "Disperse",
	desc: "Drench for 1 turn when defeated.",
	trigger: { type: TrinketType.onDeath },
	ability: [onFoe(effect(NamedEffectId.drenched, { duration: 2 }))],
};

const nostalgiaPassive: Passive = {
	speciesId: SpeciesId.Nostalgia,
	name: "Vivid Memories",
	desc: "Increased focus for each unique skill used.",
	trigger: { type: TrinketType.onCast },
	ability: [onSelf({ type: "Vivid Memories" })],
};

const judgementPassive = tagged(EffectRemovalId.JudgementPassive, {
	speciesId: SpeciesId.Judgement,
	name: "Dominion",
	desc: "Increased strength and focus against lower level foes.",
	trigger: { type: TrinketType.levelDiff, level: { above: 4 } },
	ability: [onSelf(times("focus", 1.1)), onSelf(times("strength", 1.1))],
});

const saltyPassive: Passive = {
	speciesId: SpeciesId.Salty,
	name: "Crystalline Shell",
	desc: "Gain a crystal when hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [onVictim(effect(NamedEffectId.crystals, { value: 1 }))],
};

const sadgePassive: Passive = {
	speciesId: SpeciesId.Sadge,
	name: "Included",
	desc: "Increased speed while no one on your team is exhausted.",
	trigger: { type: TrinketType.allStand },
	ability: [onSelf(times("speed", 1.2))],
};

export const downBadPassive: Passive = {
	speciesId: SpeciesId.DownBad,
	name: "Zooming",
	desc: "Always goes first at the beginning of battle.",
	trigger: { type: TrinketType.passive },
	ability: [],
};

const cringePassive: Passive = {
	speciesId: SpeciesId.Cringe,
	name: "Dangling Vines",
	desc: "Attacks have a chance to apply entangled.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [
		onAttacker(
			effect(NamedEffectId.entangled, { duration: standardEffectDuration }),
			{ chance: 0.25 },
		),
	],
};

const grumpyPassive: Passive = {
	speciesId: SpeciesId.Grumpy,
	name: "Payback",
	desc: "Gains increased strength and focus after swapping in for a defeated ally.",
	trigger: { type: TrinketType.vengeance },
	ability: [onSelf(times("strength", 1.1)), onSelf(times("focus", 1.1))],
};

const curiousPassive: Passive = {
	speciesId: SpeciesId.Curious,
	name: "Inquisitive",
	desc: "Increased focus for one turn when a new foe switches in.",
	trigger: { type: TrinketType.newOpponent },
	ability: [onSelf(times("focus", 1.2, 1))],
};

const gleePassive = tagged(EffectRemovalId.GleePassive, {
	speciesId: SpeciesId.Glee,
	name: "Jubilant Squeal",
	desc: "Lowers foe's focus upon entering.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onFoe(times("focus", 0.85))],
});

const rejectionPassive: Passive = {
	speciesId: SpeciesId.Rejection,
	name: "Poisonous Spines",
	desc: "Damages foes when taking hits.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [
		onAttacker(hit("hp", 0.015, { from: { speciesId: SpeciesId.Rejection } })),
	],
};

const desperatePassive = tagged(EffectRemovalId.DesperatePassive, {
	speciesId: SpeciesId.Desperate,
	name: "Dire Strikes",
	desc: "While low on health, add 20% crit chance when hit.",
	trigger: { type: TrinketType.onTakeDmg, hp: { below: 0.3 } },
	ability: [onVictim(plus("chanceToCrit", 20))],
});

const defiancePassive = tagged(EffectRemovalId.DefiancePassive, {
	speciesId: SpeciesId.Defiance,
	name: "Defiant Aura",
	desc: "Reduce foe's balance upon entering.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onFoe(times("balance", 0.85))],
});

const merryPassive: Passive = {
	speciesId: SpeciesId.Merry,
	name: "Cheerleader",
	desc: "Boost incoming teammate's focus when you swap out.",
	trigger: { type: TrinketType.swapOut },
	ability: [onSelf(times("focus", 1.1))],
};

const apathyPassive: Passive = {
	speciesId: SpeciesId.Apathy,
	name: "Brush Off",
	desc: "Chance to avoid debuffs.",
	trigger: { type: TrinketType.passive },
	ability: [],
};

const disdainPassive = tagged(EffectRemovalId.DisdainPassive, {
	speciesId: SpeciesId.Disdain,
	name: "Contemptous Glare",
	desc: "Reduce foe's calm upon entering.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onFoe(times("calm", 0.85))],
});

const panicPassive: Passive = {
	speciesId: SpeciesId.Panic,
	name: "Very Wary",
	desc: "Priority when low on health.",
	trigger: { type: TrinketType.passive },
	ability: [],
};

const resistancePassive: Passive = {
	speciesId: SpeciesId.Resistance,
	name: "Reinforcing Crust",
	desc: "Gain balance and calm each time you are hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [onVictim(times("balance", 1.02)), onVictim(times("calm", 1.02))],
};

const determinationPassive = tagged(EffectRemovalId.DeterminationPassive, {
	speciesId: SpeciesId.Determination,
	name: "Unwavering Resolve",
	desc: "While low on health, gain all stats when hit.",
	trigger: { type: TrinketType.onTakeDmg, hp: { below: 0.3 } },
	ability: [
		onVictim(times("strength", 1.1)),
		onVictim(times("focus", 1.1)),
		onVictim(times("speed", 1.1)),
		onVictim(times("calm", 1.1)),
		onVictim(times("balance", 1.1)),
	],
});

const wonderPassive: Passive = {
	speciesId: SpeciesId.Wonder,
	name: "Unleash Potential",
	desc: "Every 3 turns, gain 20% focus for 1 turn.",
	trigger: { type: TrinketType.everyXPetTurns, count: 3 },
	ability: [onSelf(times("focus", 1.2, 1))],
};

export const mischiefPassive: Passive = {
	speciesId: SpeciesId.Mischief,
	name: "Chaotic Energy",
	desc: "Mischief's stats shift each turn.",
	trigger: { type: TrinketType.everyXPetTurns, count: 1 },
	ability: [
		onSelf(
			{ type: "choose", choices: mischiefPositiveEffects },
			{ conditions: [{ type: "odd-turn", target: SkillTarget.caster }] },
		),
		onSelf(
			{ type: "choose", choices: mischiefNegativeEffects },
			{ conditions: [{ type: "even-turn", target: SkillTarget.caster }] },
		),
	],
};

const persistencePassive: Passive = {
	speciesId: SpeciesId.Persistence,
	name: "Steady Recovery",
	desc: "Heal 3% each turn.",
	trigger: everyTurn,
	ability: [onSelf(heal(0.03))],
};

const ambitionPassive: Passive = {
	speciesId: SpeciesId.Ambition,
	name: "Charging Up",
	desc: "Gain 5% strength and focus after each cast.",
	trigger: { type: TrinketType.onCast },
	ability: [onSelf(times("focus", 1.05)), onSelf(times("strength", 1.05))],
};

const convictionPassive: Passive = {
	speciesId: SpeciesId.Conviction,
	name: "Steadfast Retribution",
	desc: "Gain increasing crit chance when hit.",
	trigger: { type: TrinketType.onTakeDmg },
	ability: [onVictim(plus("chanceToCrit", 1.02))],
};

const joyPassive: Passive = {
	speciesId: SpeciesId.Joy,
	name: "Energize",
	desc: "Boost incoming teammate's strength when you swap out.",
	trigger: { type: TrinketType.swapOut },
	ability: [onSelf(times("strength", 1.1))],
};

const wistfulPassive: Passive = {
	speciesId: SpeciesId.Wistful,
	name: "Yearning Heart",
	desc: "Lower enemy's calm and balance when defeated.",
	trigger: { type: TrinketType.onDeath },
	ability: [onFoe(times("calm", 0.5)), onFoe(times("balance", 0.5))],
};

const scornPassive: Passive = {
	speciesId: SpeciesId.Scorn,
	name: "Contemptuous Guard",
	desc: "Starts battle with increased balance and calm.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [onSelf(times("balance", 1.25)), onSelf(times("calm", 1.25))],
};

/** For a species without a passive of its own. */
export const createMoreStatsPassive = (speciesId: SpeciesId): Passive => ({
	speciesId,
	name: "Bonus Stats",
	desc: "Starts battle with increased balance, calm, strength, speed, and focus.",
	trigger: { type: TrinketType.onSwapAndStart },
	ability: [
		onSelf(times("balance", 1.05)),
		onSelf(times("calm", 1.05)),
		onSelf(times("strength", 1.05)),
		onSelf(times("speed", 1.05)),
		onSelf(times("focus", 1.05)),
	],
});

const ownPassives = [
	envyPassive,
	anxiousPassive,
	sadPassive,
	angerPassive,
	painPassive,
	spitePassive,
	lonelyPassive,
	paranoiaPassive,
	sonderPassive,
	sanctimonyPassive,
	abandonmentPassive,
	jealousPassive,
	gluttonyPassive,
	pridePassive,
	lustPassive,
	slothPassive,
	wrathPassive,
	greedPassive,
	estrangementPassive,
	nostalgiaPassive,
	judgementPassive,
	saltyPassive,
	sadgePassive,
	downBadPassive,
	cringePassive,
	grumpyPassive,
	curiousPassive,
	gleePassive,
	rejectionPassive,
	desperatePassive,
	defiancePassive,
	merryPassive,
	apathyPassive,
	disdainPassive,
	panicPassive,
	resistancePassive,
	determinationPassive,
	wonderPassive,
	mischiefPassive,
	persistencePassive,
	ambitionPassive,
	convictionPassive,
	joyPassive,
	wistfulPassive,
	scornPassive,
];

export const petPassiveMap = Object.fromEntries(
	Object.values(SpeciesId)
		.filter((id) => typeof id === "number")
		.map((id) => [
			id,
			ownPassives.find(({ speciesId }) => speciesId === id) ??
				createMoreStatsPassive(id),
		]),
) as Readonly<Record<SpeciesId, Passive>>;
