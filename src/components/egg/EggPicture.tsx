import {
	crystalLimitOf,
	eggToColor,
	rollEggRarity,
} from "#/game/eggs/eggRolls";
import type { EggInfo } from "#/state/activePets";
import { SvgCreateSkevEgg } from "#/ui/pictures/SvgCreateSkevEgg";

/** An egg in the colour of its crystals. Only a ready one shows the pattern of its rarity. */
export function EggPicture(props: {
	egg: EggInfo;
	isReady: boolean;
	size: number;
}) {
	const { egg, size } = props;
	return (
		<SvgCreateSkevEgg
			eggFill={eggToColor(egg, crystalLimitOf(egg))}
			rarity={props.isReady ? rollEggRarity(egg) : null}
			width={size}
			height={size}
		/>
	);
}
