import type { EffectStat, StatChange } from "#/data/battleEffect";
import { PetElement } from "#/data/elements";
import { NamedEffectId } from "#/data/namedEffectIds";
import { SkillId } from "#/data/skillIds";
import {
	type AbilityEntry,
	SkillTarget,
	TriggerTarget,
} from "../abilities/steps";
import {
	effect,
	heal,
	hit,
	ifPlain,
	ifUpgraded,
	onAttacker,
	onFoe,
	onSelf,
	onVictim,
	times,
} from "../abilities/stepWords";
import * as numbers from "../skills/numbers";
import { type BattleTrigger, everyTurn, TrinketType } from "./triggers";

/** Its texts are the English ones: screens show those of `getEffectDisplay`. */
export interface EffectRecord {
	/** Its picture stands in where the effect has no drawing. */
	backupCardArtSkillId: SkillId;
	isDebuff: boolean;
	title: string;
	desc: string;
	/** For a move card, where `desc` would be too long. */
	tooltipDesc?: string;
	/** Hold while it lasts. */
	statChanges?: readonly StatChange[];
	change?: { trigger: BattleTrigger; ability: readonly AbilityEntry[] };
	/** What happens when its value has counted down. */
	popChanges?: readonly AbilityEntry[];
}

const atTurnEnd: BattleTrigger = { ...everyTurn, endstep: true };
const whenHit: BattleTrigger = { type: TrinketType.onTakeDmg };
const whenHitting: BattleTrigger = { type: TrinketType.onDealDmg };

const mult = (field: EffectStat, value: number): StatChange => ({
	operation: "mult",
	field,
	value,
});

const wearsDown = (effectId: NamedEffectId) => ({
	trigger: atTurnEnd,
	ability: [onSelf(hit("hp", 0.05, { from: { effectId } }))],
});

const brambleFragments = (value: number) =>
	effect(NamedEffectId.fragments, {
		value,
		triggerMultiplier: {
			target: TriggerTarget.victim,
			effectId: NamedEffectId.brambles,
		},
	});

/** The catalogs are made from it, so it can't look texts up: those that do join in `namedEffects.ts`. */
export const effectTable: Readonly<Record<NamedEffectId, EffectRecord>> = {
	[NamedEffectId.entangled]: {
		backupCardArtSkillId: SkillId.Entangle,
		isDebuff: true,
		title: "Entangle",
		desc: "Reduces speed by 40%. Deals damage each turn.",
		statChanges: [mult("speed", 0.6)],
		change: wearsDown(NamedEffectId.entangled),
	},
	[NamedEffectId.fragments]: {
		backupCardArtSkillId: SkillId.Splinter,
		isDebuff: true,
		title: "Fragments",
		desc: "Take extra damage when hit.",
		change: {
			trigger: whenHit,
			ability: [
				onVictim(
					hit("strength", numbers.fragmentTickDmg, {
						element: PetElement.Wood,
						triggerMultiplier: {
							target: TriggerTarget.victim,
							effectId: NamedEffectId.fragments,
						},
						from: { effectId: NamedEffectId.fragments },
					}),
				),
			],
		},
	},
	[NamedEffectId.crystals]: {
		backupCardArtSkillId: SkillId.Crystallize,
		isDebuff: false,
		title: "Crystals",
		desc: "When you get hit, deal damage back to the attacker.",
		change: {
			trigger: whenHit,
			ability: [
				onAttacker(
					hit("hp", 0.01, {
						element: null,
						multiplier: {
							target: SkillTarget.other,
							effectId: NamedEffectId.crystals,
						},
						from: { effectId: NamedEffectId.crystals },
					}),
				),
			],
		},
	},
	[NamedEffectId.eroded]: {
		backupCardArtSkillId: SkillId.Erode,
		isDebuff: true,
		title: "Erosion",
		desc: "Reduces balance and calm by 25%. Deals damage each turn.",
		statChanges: [mult("balance", 0.75), mult("calm", 0.75)],
		change: wearsDown(NamedEffectId.eroded),
	},
	[NamedEffectId.reflection]: {
		backupCardArtSkillId: SkillId.ReflectingStone,
		isDebuff: false,
		title: "Reflection",
		desc: "Reflect mental damage back",
		// The engine sends a hit on focus back.
		change: { trigger: whenHit, ability: [] },
	},
	[NamedEffectId.rust]: {
		backupCardArtSkillId: SkillId.Oxidize,
		isDebuff: true,
		title: "Rust",
		desc: "Reduces healing by 50%. Deals damage each turn.",
		statChanges: [mult("healing", 0.5)],
		change: wearsDown(NamedEffectId.rust),
	},
	[NamedEffectId.polish]: {
		backupCardArtSkillId: SkillId.Temper,
		isDebuff: false,
		title: "Polish",
		desc: "Increases crit damage. Consumed on crit.",
		statChanges: [{ operation: "add", field: "critDmg", value: 0.4 }],
	},
	[NamedEffectId.moltenFury]: {
		backupCardArtSkillId: SkillId.MoltenFury,
		isDebuff: false,
		title: "Molten Fury",
		desc: "Increases strength and focus, but you take damage. Effect gets stronger each turn.",
		// What each stack adds to the factor.
		statChanges: [mult("strength", 0.1), mult("focus", 0.1)],
		change: {
			trigger: everyTurn,
			ability: [
				onSelf(
					hit("hp", 0.02, { from: { effectId: NamedEffectId.moltenFury } }),
				),
				onSelf(effect(NamedEffectId.moltenFury, { value: 1 })),
			],
		},
	},
	[NamedEffectId.ignite]: {
		backupCardArtSkillId: SkillId.DragonBreath,
		isDebuff: true,
		title: "Ignite",
		desc: "Damage spread across 3 turns. Stacking will detonate for full damage.",
		tooltipDesc: "Additional damage spread over 3 turns.",
		change: {
			trigger: atTurnEnd,
			ability: [
				onSelf({
					type: "dot-tick",
					effectId: NamedEffectId.ignite,
					field: "flat-hp",
					element: null,
				}),
			],
		},
	},
	[NamedEffectId.drenched]: {
		backupCardArtSkillId: SkillId.Downpour,
		isDebuff: true,
		title: "Drenched",
		desc: "Reduces strength and focus.",
		statChanges: [mult("strength", 0.7), mult("focus", 0.7)],
	},
	[NamedEffectId.chill]: {
		backupCardArtSkillId: SkillId.ArcticGust,
		isDebuff: true,
		title: "Chill",
		desc: "After 4 chill the target is frozen and takes damage.",
	},
	[NamedEffectId.frostArmor]: {
		backupCardArtSkillId: SkillId.FrostArmor,
		isDebuff: false,
		title: "Frost Armor",
		desc: "When hit, apply chill to the attacker.",
		change: {
			trigger: whenHit,
			ability: [onAttacker(effect(NamedEffectId.chill, { value: 1 }))],
		},
	},
	[NamedEffectId.frozen]: {
		backupCardArtSkillId: SkillId.Snowpocalypse,
		isDebuff: true,
		title: "Frozen",
		desc: "Stunned.",
	},
	[NamedEffectId.germinate]: {
		backupCardArtSkillId: SkillId.Germinate,
		isDebuff: false,
		title: "Germinate",
		desc: "When this expires you heal.",
		popChanges: [
			onSelf(heal(numbers.baseGerminateHeal), ifPlain),
			onSelf(heal(numbers.upgradedGerminateHeal), ifUpgraded),
		],
	},
	[NamedEffectId.arcticGust]: {
		backupCardArtSkillId: SkillId.ArcticGust,
		isDebuff: true,
		title: "Arctic Gust",
		desc: "Applies chill.",
	},
	[NamedEffectId.hotPotato]: {
		backupCardArtSkillId: SkillId.HotPotato,
		isDebuff: false,
		title: "Hot Potato",
		desc: "When you get hit, deal damage. Raises balance and calm by 40%.",
		statChanges: [mult("balance", 1.4), mult("calm", 1.4)],
		change: {
			trigger: whenHit,
			ability: [
				onAttacker(
					hit("focus", numbers.hotPotatoTickDmg, {
						upgradedValue: numbers.upgradedHotPotatoTickDmg,
						element: PetElement.Fire,
						from: { effectId: NamedEffectId.hotPotato },
					}),
				),
			],
		},
	},
	[NamedEffectId.spikedShell]: {
		backupCardArtSkillId: SkillId.SpikedShell,
		isDebuff: false,
		title: "Spiked Shell",
		desc: "When you get hit, deal damage.",
		change: {
			trigger: whenHit,
			ability: [
				onAttacker(
					hit("strength", numbers.spikedShellTickDmg, {
						upgradedValue: numbers.upgradedSpikedShellTickDmg,
						element: PetElement.Water,
						from: { effectId: NamedEffectId.spikedShell },
					}),
				),
			],
		},
	},
	[NamedEffectId.jitters]: {
		backupCardArtSkillId: SkillId.Jitters,
		isDebuff: false,
		title: "Jitters",
		desc: "When you get hit, strike back.",
		change: {
			trigger: whenHit,
			ability: [
				onAttacker(
					hit("strength", numbers.jittersTickDmg, {
						upgradedValue: numbers.upgradedJittersTickDmg,
						element: PetElement.Wood,
					}),
				),
			],
		},
	},
	[NamedEffectId.pyromania]: {
		backupCardArtSkillId: SkillId.Pyromania,
		isDebuff: false,
		title: "Pyromania",
		desc: "Hits apply ignite.",
		// The engine turns a share of the hit into Ignite.
		change: { trigger: whenHitting, ability: [] },
	},
	[NamedEffectId.briarSeed]: {
		backupCardArtSkillId: SkillId.BriarSeed,
		isDebuff: false,
		title: "Briar Seed",
		desc: "Hits apply fragments.",
		change: {
			trigger: whenHitting,
			ability: [
				onVictim(
					effect(NamedEffectId.fragments, {
						value: 1,
						triggerMultiplier: {
							target: TriggerTarget.source,
							effectId: NamedEffectId.briarSeed,
						},
					}),
				),
			],
		},
	},
	[NamedEffectId.icyRapids]: {
		backupCardArtSkillId: SkillId.IcyRapids,
		isDebuff: false,
		title: "Icy Rapids",
		desc: "Hits deal increased damage.",
		change: {
			trigger: whenHitting,
			ability: [
				onVictim(
					hit("focus", numbers.icyRapidsTickDmg, {
						upgradedValue: numbers.upgradedIcyRapidsTickDmg,
						element: PetElement.Water,
						triggerMultiplier: {
							target: TriggerTarget.source,
							effectId: NamedEffectId.icyRapids,
						},
						from: { effectId: NamedEffectId.icyRapids },
					}),
				),
			],
		},
	},
	[NamedEffectId.dancingBlades]: {
		backupCardArtSkillId: SkillId.DancingBlades,
		isDebuff: false,
		title: "Dancing Blades",
		desc: "Deals damage every time you crit.",
		change: {
			trigger: { type: TrinketType.onCrit },
			ability: [
				onVictim(
					hit("strength", numbers.dancingBladesTickDmg, {
						upgradedValue: numbers.upgradedDancingBladesTickDmg,
						element: PetElement.Metal,
						triggerMultiplier: {
							target: TriggerTarget.source,
							effectId: NamedEffectId.dancingBlades,
						},
						// It never crits, so it never sets itself off.
						critChance: -999999,
					}),
				),
			],
		},
	},
	[NamedEffectId.deepeningMadness]: {
		backupCardArtSkillId: SkillId.DeepeningMadness,
		isDebuff: false,
		title: "Deepening Madness",
		desc: "Deepening Madness increased damage and reduces balance and calm.",
		// What each stack adds to the factor.
		statChanges: [
			mult("balance", -numbers.deepeningMadnessDefMulti),
			mult("calm", -numbers.deepeningMadnessDefMulti),
		],
	},
	[NamedEffectId.surgingTides]: {
		backupCardArtSkillId: SkillId.SurgingTides,
		isDebuff: false,
		title: "Surging Tides",
		desc: "Inflicts damage each turn to the target.",
		change: {
			trigger: atTurnEnd,
			ability: [
				onFoe(
					hit("strength", numbers.surgingTidesTickDmg, {
						upgradedValue: numbers.upgradedSurgingTidesTickDmg,
						element: PetElement.Water,
						multiplier: {
							target: SkillTarget.caster,
							effectId: NamedEffectId.surgingTides,
						},
						from: { effectId: NamedEffectId.surgingTides },
					}),
				),
			],
		},
	},
	[NamedEffectId.decompositionAura]: {
		backupCardArtSkillId: SkillId.DecompositionAura,
		isDebuff: false,
		title: "Decomposition Aura",
		desc: "Steal life each turn.",
		change: {
			trigger: everyTurn,
			ability: [
				onFoe(
					hit("focus", numbers.decompositionAuraTickDmg, {
						upgradedValue: numbers.upgradedDecompositionAuraTickDmg,
						element: PetElement.Earth,
						multiplier: {
							target: SkillTarget.caster,
							effectId: NamedEffectId.decompositionAura,
						},
						lifesteal: 1,
						from: { effectId: NamedEffectId.decompositionAura },
					}),
				),
			],
		},
	},
	[NamedEffectId.brambles]: {
		backupCardArtSkillId: SkillId.Brambles,
		isDebuff: false,
		title: "Brambles",
		desc: "",
		change: {
			trigger: whenHit,
			ability: [
				onAttacker(brambleFragments(numbers.bramblesFragmentCount), ifPlain),
				onAttacker(
					brambleFragments(numbers.upgradedBramblesFragmentCount),
					ifUpgraded,
				),
			],
		},
	},
	[NamedEffectId.girlboss]: {
		backupCardArtSkillId: SkillId.Girlboss,
		isDebuff: false,
		title: "Girlboss",
		desc: "Girlboss is dealing increased damage.",
	},
	[NamedEffectId.gatekeep]: {
		backupCardArtSkillId: SkillId.Gatekeep,
		isDebuff: true,
		title: "Gatekeep",
		desc: "Increased strength by 10% and decreased balance by 40%.",
		statChanges: [mult("strength", 1.1), mult("balance", 0.6)],
	},
	[NamedEffectId.gaslight]: {
		backupCardArtSkillId: SkillId.Gaslight,
		isDebuff: true,
		title: "Gaslight",
		desc: "Increased focus by 10% and decreased calm by 40%.",
		statChanges: [mult("focus", 1.1), mult("calm", 0.6)],
	},
	[NamedEffectId.draconicZen]: {
		backupCardArtSkillId: SkillId.DraconicZen,
		isDebuff: true,
		title: "Draconic Zen",
		desc: "Increased strength and focus by 50%",
		statChanges: [mult("strength", 1.5), mult("focus", 1.5)],
	},
	[NamedEffectId.isolate]: {
		backupCardArtSkillId: SkillId.Isolate,
		isDebuff: true,
		title: "Isolate",
		desc: "Takes damage each turn.",
		change: {
			trigger: atTurnEnd,
			ability: [
				onSelf({
					type: "dot-tick",
					effectId: NamedEffectId.isolate,
					field: "focus",
					element: PetElement.Water,
				}),
			],
		},
	},
	[NamedEffectId.stoneMirror]: {
		backupCardArtSkillId: SkillId.StoneMirror,
		isDebuff: false,
		title: "Stone Mirror",
		desc: "Reflect physical damage back",
		// The engine sends a hit on strength back.
		change: { trigger: whenHit, ability: [] },
	},
	[NamedEffectId.latentMisery]: {
		backupCardArtSkillId: SkillId.LatentMisery,
		isDebuff: true,
		title: "Latent Misery",
		desc: "Misery is imminent.",
	},
	[NamedEffectId.latentMiseryDot]: {
		backupCardArtSkillId: SkillId.LatentMisery,
		isDebuff: true,
		title: "Latent Misery",
		desc: "Takes damage each turn.",
		change: {
			trigger: atTurnEnd,
			ability: [
				onSelf({
					type: "dot-tick",
					effectId: NamedEffectId.latentMiseryDot,
					field: "focus",
					element: PetElement.Water,
				}),
			],
		},
	},
	[NamedEffectId.watermelonSeed]: {
		backupCardArtSkillId: SkillId.WatermelonSeed,
		isDebuff: true,
		title: "Watermelon Seed",
		desc: "A watermelon is growing.",
	},
	[NamedEffectId.bigDream]: {
		backupCardArtSkillId: SkillId.BigDream,
		isDebuff: false,
		title: "Big Dream",
		desc: "A Dream is manifesting.",
	},
	[NamedEffectId.toxify]: {
		backupCardArtSkillId: SkillId.Toxify,
		isDebuff: true,
		title: "Toxify",
		desc: "Reverses Healing.",
	},
	[NamedEffectId.imaginaryFriend]: {
		backupCardArtSkillId: SkillId.ImaginaryFriend,
		isDebuff: false,
		title: "Imaginary Friend",
		desc: "Next skill is duplicated.",
	},
	[NamedEffectId.volcanicOutburst]: {
		backupCardArtSkillId: SkillId.VolcanicOutburst,
		isDebuff: true,
		title: "Volcanic Outburst",
		desc: "Detonates for damage after 2 stacks.",
	},
	[NamedEffectId.meaningOfLife]: {
		backupCardArtSkillId: SkillId.MeaningOfLife,
		isDebuff: false,
		title: "Meaning Of Life",
		desc: "",
	},
	[NamedEffectId.dissolve]: {
		backupCardArtSkillId: SkillId.Dissolve,
		isDebuff: true,
		title: "Dissolve",
		desc: "Takes damage each turn.",
		change: {
			trigger: atTurnEnd,
			ability: [
				onSelf({
					type: "dot-tick",
					effectId: NamedEffectId.dissolve,
					field: "focus",
					element: PetElement.Earth,
				}),
			],
		},
	},
	[NamedEffectId.renewingWaters]: {
		backupCardArtSkillId: SkillId.MeaningOfLife,
		isDebuff: false,
		title: "Renewing Waters",
		desc: "Heal 10% after 5 stacks.",
	},
	[NamedEffectId.stunned]: {
		backupCardArtSkillId: SkillId.Grounding,
		isDebuff: true,
		title: "Stunned",
		desc: "Stunned.",
	},
	[NamedEffectId.enraged]: {
		backupCardArtSkillId: SkillId.UnbridledRage,
		isDebuff: true,
		title: "Enraged",
		desc: "Enraged.",
	},
	[NamedEffectId.sleeping]: {
		backupCardArtSkillId: SkillId.Snowpocalypse,
		isDebuff: true,
		title: "Sleeping",
		desc: "Resting.",
		popChanges: [
			onSelf(effect(NamedEffectId.enraged, { value: 0 })),
			onSelf(times("strength", 3), ifPlain),
			onSelf(times("focus", 3), ifPlain),
			onSelf(times("strength", 11), ifUpgraded),
			onSelf(times("focus", 11), ifUpgraded),
		],
	},
	[NamedEffectId.hardened]: {
		backupCardArtSkillId: SkillId.HardCrust,
		isDebuff: false,
		title: "Hardened",
		desc: "Increased balance and calm.",
		statChanges: [mult("balance", 3), mult("calm", 3)],
	},
	[NamedEffectId.vulnerable]: {
		backupCardArtSkillId: SkillId.Gatekeep,
		isDebuff: true,
		title: "Vulnerable",
		desc: "Decreased balance and calm.",
		statChanges: [mult("balance", 0.5), mult("calm", 0.5)],
	},
	[NamedEffectId.immune]: {
		backupCardArtSkillId: SkillId.HardCrust,
		isDebuff: false,
		title: "Immune",
		desc: "Immune to all damage.",
	},
	[NamedEffectId.scorchingStrike]: {
		backupCardArtSkillId: SkillId.ScorchingStrike,
		isDebuff: true,
		title: "Scorching Strike",
		desc: "Taking increased damage from Scorching Strike.",
	},
	[NamedEffectId.darkBlast]: {
		backupCardArtSkillId: SkillId.DarkBlast,
		isDebuff: false,
		title: "Dark Blast",
		desc: "Dark Blast does double damage.",
	},
	[NamedEffectId.chaoticEnergyBonusStrength]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: false,
		title: "Incite Chaos",
		desc: "Strength increased by 20%.",
		statChanges: [mult("strength", 1.2)],
	},
	[NamedEffectId.chaoticEnergyBonusFocus]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: false,
		title: "Incite Chaos",
		desc: "Focus increased by 20%.",
		statChanges: [mult("focus", 1.2)],
	},
	[NamedEffectId.chaoticEnergyBonusSpeed]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: false,
		title: "Incite Chaos",
		desc: "Speed increased by 20%.",
		statChanges: [mult("speed", 1.2)],
	},
	[NamedEffectId.chaoticEnergyBonusBalance]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: false,
		title: "Incite Chaos",
		desc: "Balance increased by 20%.",
		statChanges: [mult("balance", 1.2)],
	},
	[NamedEffectId.chaoticEnergyBonusCalm]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: false,
		title: "Incite Chaos",
		desc: "Calm increased by 20%.",
		statChanges: [mult("calm", 1.2)],
	},
	[NamedEffectId.chaoticEnergyNegativeStrength]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: true,
		title: "Incite Chaos",
		desc: "Strength decreased by 20%.",
		statChanges: [mult("strength", 0.8)],
	},
	[NamedEffectId.chaoticEnergyNegativeFocus]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: true,
		title: "Incite Chaos",
		desc: "Focus decreased by 20%.",
		statChanges: [mult("focus", 0.8)],
	},
	[NamedEffectId.chaoticEnergyNegativeSpeed]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: true,
		title: "Incite Chaos",
		desc: "Speed decreased by 20%.",
		statChanges: [mult("speed", 0.8)],
	},
	[NamedEffectId.chaoticEnergyNegativeBalance]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: true,
		title: "Incite Chaos",
		desc: "Balance decreased by 20%.",
		statChanges: [mult("balance", 0.8)],
	},
	[NamedEffectId.chaoticEnergyNegativeCalm]: {
		backupCardArtSkillId: SkillId.Copycat,
		isDebuff: true,
		title: "Incite Chaos",
		desc: "Calm decreased by 20%.",
		statChanges: [mult("calm", 0.8)],
	},
};
