import type { NamedEffect } from "#/data/battleEffect";
import { NamedEffectId } from "#/data/namedEffectIds";
import { getEffectDisplay } from "#/i18n/dataTexts";
import { describeEffectsWith } from "#/i18n/renderMessage";
import { plovanPlural, plovanText } from "#/i18n/text";
import * as numbers from "../skills/numbers";
import { type EffectRecord, effectTable } from "./effectTable";

type Describe = (effect: Pick<NamedEffect, "value" | "upgraded">) => string;

export interface NamedEffectInfo extends EffectRecord {
	/** Tells the numbers of the effect that a pet carries, in place of `desc`. */
	descFn?: Describe;
}

const descriptions: Partial<Record<NamedEffectId, Describe>> = {
	[NamedEffectId.polish]: ({ value = 0 }) =>
		plovanText(
			"data:increases_crit_damage_by_consumed_c0094e6d3c",
			"Increases crit damage by {{value1}}%. Consumed on crit.",
			{ value1: Math.round(40 * value) },
		),
	[NamedEffectId.moltenFury]: ({ value = 0 }) =>
		plovanText(
			"data:increases_strength_and_focus_by_6b2d8f02c9",
			"Increases strength and focus by {{value1}}%, but you take damage. Effect gets stronger each turn.",
			{ value1: 10 * value },
		),
	[NamedEffectId.deepeningMadness]: ({ value = 0 }) =>
		plovanText(
			"data:deepening_madness_does_increased_damage_1404943745",
			"Deepening Madness does {{value1}}% increased damage and reduces balance and calm by {{value2}}%.",
			{
				value1: 100 * value,
				value2: 100 * value * numbers.deepeningMadnessDefMulti,
			},
		),
	[NamedEffectId.girlboss]: ({ value = 0 }) =>
		plovanText(
			"data:girlboss_does_bonus_damage_d32a002c34",
			"Girlboss does {{value1}}% bonus damage.",
			{ value1: Math.round(100 * value * numbers.girlbossDmgMulti) },
		),
	[NamedEffectId.meaningOfLife]: ({ upgraded }) =>
		plovanText(
			"data:heal_hp_each_turn_5f1f6c5b66",
			"Heal {{value1}}% HP each turn.",
			{
				value1:
					100 *
					(upgraded
						? numbers.upgradedMeaningOfLifeHeal
						: numbers.baseMeaningOfLifeHeal),
			},
		),
	[NamedEffectId.scorchingStrike]: ({ value = 0 }) =>
		plovanText(
			"data:taking_increased_damage_from_scorching_aaca086d99",
			"Taking {{value1}}% increased damage from Scorching Strike.",
			{ value1: Math.round(100 * value) },
		),
	[NamedEffectId.brambles]: ({ upgraded }) =>
		plovanPlural(
			"data:effects.brambles.fragmentCount",
			"When you get hit, apply {{count}} fragment.",
			"When you get hit, apply {{count}} fragments.",
			upgraded
				? numbers.upgradedBramblesFragmentCount
				: numbers.bramblesFragmentCount,
		),
};

export const namedEffectInfoMap = Object.fromEntries(
	Object.entries(effectTable).map(([id, record]) => [
		id,
		{ ...record, descFn: descriptions[Number(id) as NamedEffectId] },
	]),
) as Readonly<Record<NamedEffectId, NamedEffectInfo>>;

// No pet carries an effect before this table is read, so it is early enough here.
describeEffectsWith((effect) => {
	const id: NamedEffectId = effect.effectId;
	const info: NamedEffectInfo | undefined = namedEffectInfoMap[id];
	return info?.descFn?.(effect) ?? getEffectDisplay(id, info)?.desc ?? "";
});
