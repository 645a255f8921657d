import { TrinketId } from "#/data/battleIds";
import { ItemId } from "#/data/itemIds";
import { NamedEffectId } from "#/data/namedEffectIds";
import {
	type AbilityCondition,
	type AbilityEntry,
	SkillTarget,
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
	type StepOptions,
	times,
} from "../abilities/stepWords";
import { SkillAnimationId } from "../animationIds";
import type { SkillAnimationEntry } from "../skills/skill";
import { type BattleTrigger, everyTurn, TrinketType } from "./triggers";

/** How good a reward a trinket is. */
export enum BattleOptionTier {
	low = 1,
	mid = 2,
	high = 3,
}

/** A charm that a side carries for a whole battle. Screens show the texts of `getTrinketDisplay`. */
export interface Trinket {
	id: TrinketId;
	/** Its picture stands for the trinket. */
	itemId: ItemId;
	name: string;
	desc: string;
	tierReward: BattleOptionTier;
	element: null;
	trigger: BattleTrigger;
	ability: readonly AbilityEntry[];
	animation: readonly SkillAnimationEntry[];
}

/** The most that one hit takes of a pet's total hp behind the pillow. */
export const FLUFFY_PILLOW_PERCENT = 0.5;
const pillowShare = `${FLUFFY_PILLOW_PERCENT * 100}%`;

const sparkle = [{ animId: SkillAnimationId.Girlboss, caster: true }];

const carries = (
	effectId: NamedEffectId,
	more?: { not?: boolean; equal?: number },
): AbilityCondition => ({
	type: "named-effect",
	target: SkillTarget.caster,
	effectId,
	...more,
});

const beautySleep = (turns: number, upgraded: boolean) => [
	onSelf(effect(NamedEffectId.stunned, { duration: turns })),
	onSelf(effect(NamedEffectId.sleeping, { value: turns, upgraded })),
];

/** Guarded until the dream is about to come true, and again once it has. */
function dreamCycle(guard: NamedEffectId) {
	const { bigDream, vulnerable } = NamedEffectId;
	const awake = carries(bigDream, { not: true });
	const aboutToStrike = carries(bigDream, { equal: 2 });
	return [
		onSelf(effect(guard, { value: 0 }), { conditions: [awake] }),
		onSelf(removeEffect(vulnerable), {
			conditions: [awake, carries(vulnerable)],
		}),
		onSelf(removeEffect(guard), { conditions: [aboutToStrike] }),
		onSelf(effect(vulnerable, { value: 0 }), { conditions: [aboutToStrike] }),
	];
}

function resolve(factor: number) {
	const onceBelowHalf: StepOptions = {
		conditions: [
			carries(NamedEffectId.enraged, { not: true }),
			{ type: "hp", target: SkillTarget.caster, below: 0.5 },
		],
	};
	return [
		onSelf(times("strength", factor), onceBelowHalf),
		onSelf(times("focus", factor), onceBelowHalf),
		onSelf(effect(NamedEffectId.enraged, { value: 0 }), onceBelowHalf),
	];
}

const stakes = (factor: number) =>
	(["strength", "focus", "balance", "calm"] as const).map((stat) =>
		onSelf(times(stat, factor)),
	);

type TrinketRow = Pick<Trinket, "id" | "itemId" | "name" | "desc" | "trigger"> &
	Partial<Trinket>;

const rows: TrinketRow[] = [
	{
		id: TrinketId.lycheeCandle,
		itemId: ItemId["Lychee candle"],
		name: "Lychee candle",
		desc: "Every 3 turns, your current pet gains 10% strength and focus.",
		tierReward: BattleOptionTier.low,
		trigger: { type: TrinketType.everyXTurns, count: 3 },
		ability: [onSelf(times("strength", 1.1)), onSelf(times("focus", 1.1))],
		animation: sparkle,
	},
	{
		id: TrinketId.silverHairpin,
		itemId: ItemId["Silver hairpin"],
		name: "Silver hairpin",
		desc: "Every 3 turns, you are guaranteed to crit.",
		tierReward: BattleOptionTier.low,
		trigger: { type: TrinketType.everyXTurns, count: 3 },
		ability: [onSelf(plus("chanceToCrit", 100, 1))],
		animation: sparkle,
	},
	{
		id: TrinketId.sleepMask,
		itemId: ItemId["Sleep mask"],
		name: "Sleep mask",
		desc: "Every 5 turns, your opponent is frozen.",
		tierReward: BattleOptionTier.high,
		trigger: { type: TrinketType.everyXTurns, count: 5 },
		ability: [onFoe(effect(NamedEffectId.frozen, { duration: 1 }))],
		animation: [{ animId: SkillAnimationId.Girlboss }],
	},
	{
		id: TrinketId.leatherJournal,
		itemId: ItemId["Leather journal"],
		name: "Leather journal",
		desc: "Every 3 turns, you gain 5% of each stat.",
		tierReward: BattleOptionTier.high,
		trigger: { type: TrinketType.everyXTurns, count: 3 },
		ability: [
			onSelf(times("speed", 1.05)),
			onSelf(times("focus", 1.05)),
			onSelf(times("calm", 1.05)),
			onSelf(times("strength", 1.05)),
			onSelf(times("balance", 1.05)),
		],
		animation: sparkle,
	},
	{
		id: TrinketId.peppermintTea,
		itemId: ItemId["Peppermint tea"],
		name: "Peppermint tea",
		desc: "Every turn, you gain 5% of your life.",
		trigger: everyTurn,
		ability: [
			onSelf(heal(0.05, { from: { trinketId: TrinketId.peppermintTea } })),
		],
		animation: sparkle,
	},
	{
		id: TrinketId.bathBomb,
		itemId: ItemId["Bath bomb"],
		name: "Bath bomb",
		desc: "On the first turn of battle, gain 100% strength and focus.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: [onSelf(times("strength", 2, 1)), onSelf(times("focus", 2, 1))],
		animation: sparkle,
	},
	{
		id: TrinketId.yogaMat,
		itemId: ItemId["Yoga mat"],
		name: "Yoga mat",
		desc: "On the first turn of battle, gain 50% balance and calm.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: [onSelf(times("balance", 1.5, 1)), onSelf(times("calm", 1.5, 1))],
		animation: sparkle,
	},
	{
		id: TrinketId.lavenderCandle,
		itemId: ItemId["Lavender candle"],
		name: "Lavender candle",
		desc: "Every 3 turns, your current pet gains 10% balance and calm.",
		tierReward: BattleOptionTier.low,
		trigger: { type: TrinketType.everyXTurns, count: 3 },
		ability: [onSelf(times("balance", 1.1)), onSelf(times("calm", 1.1))],
		animation: sparkle,
	},
	{
		id: TrinketId.headphones,
		itemId: ItemId.Headphones,
		name: "Headphones",
		desc: "Switching pets doesn't skip your turn.",
		tierReward: BattleOptionTier.high,
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.karaokeMic,
		itemId: ItemId["Karaoke mic"],
		name: "Karaoke mic",
		desc: "After you switch pets, double cast the next move.",
		tierReward: BattleOptionTier.high,
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.saltLamp,
		itemId: ItemId["Salt lamp"],
		name: "Salt lamp",
		desc: "When you heal, deal damage equal to the amount healed.",
		trigger: { type: TrinketType.onHeal },
		ability: [
			onFoe(
				hit("flat-hp", 0, {
					takeTriggerValue: 1,
					from: { trinketId: TrinketId.saltLamp },
				}),
			),
		],
	},
	{
		id: TrinketId.stressBall,
		itemId: ItemId["Stress ball"],
		name: "Stress ball",
		desc: "When you deal damage, you heal for 10% of the damage dealt.",
		trigger: { type: TrinketType.onDealDmg },
		ability: [
			onAttacker(
				heal(0, {
					flat: true,
					takeTriggerValue: 0.1,
					from: { trinketId: TrinketId.stressBall },
				}),
			),
		],
	},
	{
		id: TrinketId.nailBuffers,
		itemId: ItemId["Nail buffers"],
		name: "Nail buffers",
		desc: "When you buff your pet, all pets gain the buff.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.guaSha,
		itemId: ItemId["Gua sha"],
		name: "Gua sha",
		desc: "Gain 10% strength and focus when you heal.",
		trigger: { type: TrinketType.onHeal },
		ability: [onSelf(times("strength", 1.1)), onSelf(times("focus", 1.1))],
	},
	{
		id: TrinketId.goldKnight,
		itemId: ItemId["Gold knight"],
		name: "Gold knight",
		desc: "Critical strike damage is increased by 50%.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: [onSelf(times("critDmg", 1.5))],
		animation: sparkle,
	},
	{
		id: TrinketId.matchaLatte,
		itemId: ItemId["Matcha latte"],
		name: "Matcha latte",
		desc: "Multi hit moves hit 1 extra time.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.mechanicalPencil,
		itemId: ItemId["Mechanical pencil"],
		name: "Mechanical pencil",
		desc: "Gain 10% strength and focus when you crit.",
		trigger: { type: TrinketType.onCrit },
		ability: [
			onAttacker(times("strength", 1.1)),
			onAttacker(times("focus", 1.1)),
		],
	},
	{
		id: TrinketId.softDumbbell,
		itemId: ItemId["Soft dumbbell"],
		name: "Soft dumbbell",
		desc: "Moves can't crit, but you deal 20% more damage.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.fluffyPillow,
		itemId: ItemId["Fluffy pillow"],
		name: "Fluffy pillow",
		desc: `When you take damage that would do over ${pillowShare} of your HP, take ${pillowShare} instead.`,
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.macchiato,
		itemId: ItemId.Macchiato,
		name: "Macchiato",
		desc: "Both sides can't heal.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.weightedBlanket,
		itemId: ItemId["Weighted blanket"],
		name: "Weighted blanket",
		desc: "Both sides can't gain stats.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.fuzzyMittens,
		itemId: ItemId["Fuzzy mittens"],
		name: "Fuzzy mittens",
		desc: "Both sides can't crit.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.insulatedMug,
		itemId: ItemId["Insulated mug"],
		name: "Insulated mug",
		desc: "Double your healing.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: [onSelf(times("healing", 2))],
		animation: sparkle,
	},
	{
		id: TrinketId.icedCoffee,
		itemId: ItemId["Iced coffee"],
		name: "Iced coffee",
		desc: "Do 20% more damage, but take 20% more damage.",
		trigger: { type: TrinketType.passive },
	},
	{
		id: TrinketId.espressoShot,
		itemId: ItemId["Espresso shot"],
		name: "Espresso shot",
		desc: "Double speed, but take 50% more damage",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: [onSelf(times("speed", 2))],
	},
	{
		id: TrinketId.brecht,
		itemId: ItemId["Sloth wish"],
		name: "Brecht's Beauty Sleep",
		desc: "Brecht is not going to be happy when he wakes up.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: beautySleep(3, false),
	},
	{
		id: TrinketId.megaBrecht,
		itemId: ItemId["Sloth wish"],
		name: "Brecht's Beauty Sleep",
		desc: "Brecht is not going to be happy when he wakes up.",
		trigger: { type: TrinketType.onXTurn, count: 1 },
		ability: beautySleep(2, true),
	},
	{
		id: TrinketId.booper,
		itemId: ItemId["Wonder wish"],
		name: "Dream Cycle",
		desc: "Booper is vulnerable when attacking, but has increased defense otherwise.",
		trigger: everyTurn,
		ability: dreamCycle(NamedEffectId.hardened),
	},
	{
		id: TrinketId.megaBooper,
		itemId: ItemId["Wonder wish"],
		name: "Dream Cycle",
		desc: "Booper is vulnerable when attacking, but immune otherwise.",
		trigger: everyTurn,
		ability: dreamCycle(NamedEffectId.immune),
	},
	{
		id: TrinketId.deter,
		itemId: ItemId["Determination wish"],
		name: "Deter's Resolve",
		desc: "Deter gains strength and focus when below 50% hp.",
		trigger: everyTurn,
		ability: resolve(5),
	},
	{
		id: TrinketId.megaDeter,
		itemId: ItemId["Determination wish"],
		name: "Deter's Resolve",
		desc: "Deter gains strength and focus when below 50% hp.",
		trigger: everyTurn,
		ability: resolve(11),
	},
	{
		id: TrinketId.jeff,
		itemId: ItemId["Spite wish"],
		name: "Peetering Out",
		desc: "Jeff's strength and focus is reduced every turn.",
		trigger: everyTurn,
		ability: [onSelf(times("strength", 0.85)), onSelf(times("focus", 0.85))],
	},
	{
		id: TrinketId.cringy,
		itemId: ItemId["Cringe wish"],
		name: "Regenerative Skin",
		desc: "Cringy is healed when hit.",
		trigger: { type: TrinketType.onTakeDmg },
		ability: [onVictim(heal(0.2))],
	},
	{
		id: TrinketId.megaCringy,
		itemId: ItemId["Cringe wish"],
		name: "Regenerative Skin",
		desc: "Cringy is healed when hit.",
		trigger: { type: TrinketType.onTakeDmg },
		ability: [onVictim(heal(1))],
	},
	{
		id: TrinketId.tent,
		itemId: ItemId["Sonder wish"],
		name: "Extra Rapid Evolution",
		desc: "Tent gains 20% HP each turn.",
		trigger: everyTurn,
		ability: [onSelf(heal(0.2))],
	},
	{
		id: TrinketId.megaTent,
		itemId: ItemId["Sonder wish"],
		name: "Extra Rapid Evolution",
		desc: "Tent gains 50% HP each turn.",
		trigger: everyTurn,
		ability: [onSelf(heal(0.5))],
	},
	{
		id: TrinketId.zooA,
		itemId: ItemId["Grumpy wish"],
		name: "Increasing Stakes",
		desc: "The second Nimbrel swapped in has increased stats.",
		trigger: { type: TrinketType.onXPetSwapIn, count: 2 },
		ability: stakes(2),
	},
	{
		id: TrinketId.zooB,
		itemId: ItemId["Grumpy wish"],
		name: "Increasing Stakes II",
		desc: "The third Nimbrel swapped in has even more increased stats.",
		trigger: { type: TrinketType.onXPetSwapIn, count: 3 },
		ability: stakes(3),
	},
	{
		id: TrinketId.megaZooA,
		itemId: ItemId["Grumpy wish"],
		name: "Increasing Stakes",
		desc: "The second Nimbrel swapped in has increased stats.",
		trigger: { type: TrinketType.onXPetSwapIn, count: 2 },
		ability: stakes(3),
	},
	{
		id: TrinketId.megaZooB,
		itemId: ItemId["Grumpy wish"],
		name: "Increasing Stakes II",
		desc: "The third Nimbrel swapped in has even more increased stats.",
		trigger: { type: TrinketType.onXPetSwapIn, count: 3 },
		ability: stakes(5),
	},
];

export const trinketMap = Object.fromEntries(
	rows.map((row): [TrinketId, Trinket] => [
		row.id,
		{
			tierReward: BattleOptionTier.mid,
			element: null,
			ability: [],
			animation: [],
			...row,
		},
	]),
) as Readonly<Record<TrinketId, Trinket>>;
