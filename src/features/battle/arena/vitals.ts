import type { BattlePet, BattlePetValues } from "#/game/battle/engine/records";
import { formatPlovanNumber, getPetDisplayName, plovanText } from "#/i18n";

/** Four golden cards earn a crown. */
export const isCrowned = ({ moves }: BattlePet) =>
	moves.length === 4 && moves.every(({ golden }) => golden);

/** A fighting pet's name, level and hp as they are written, and all three for a screen reader. */
export function vitalsOf(values: BattlePetValues, hpLeft: number) {
	const name = getPetDisplayName(values);
	const hp = formatPlovanNumber(Math.max(hpLeft, 0));
	const total = formatPlovanNumber(values.totalHp);
	return {
		name,
		level: plovanText("ui:lv_d26f460a65", "Lv{{value1}}", {
			value1: values.level,
		}),
		hp: `${hp}/${total}`,
		spoken: plovanText(
			"ui:level_of_hp_d4d6ac2829",
			"{{name}}, level {{level}}, {{hp}} of {{total}} HP",
			{ name, level: values.level, hp, total },
		),
	};
}
