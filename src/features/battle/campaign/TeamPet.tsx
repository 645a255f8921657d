/*
 * Draws a team pet's avatar with a bar and a "hp/total" line beneath it. The damage is read from
 * the battle store, so the component renders again when the run's dmgMap changes.
 */
import { View } from "react-native";
import type { Pet } from "#/data/pet";
import { petToBattlePet } from "#/game/battle/engine/battlePet";
import { formatPlovanNumber } from "#/i18n";
import { useBattleStore } from "#/state/battle";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { HpBar } from "../HpBar";
import { PetAvatar, type PetAvatarProps } from "./PetAvatar";

/** A pet of the run's team over the hit points that it has left. */
export function TeamPet(props: PetAvatarProps & { pet: Pet }) {
	const dmgMap = useBattleStore((run) => run.dmgMap);
	// The pet itself holds no current hit points here: they are worked out from the pet and the
	// damage map. With 30 of 120 left the bar gets 0.25; at 0 the avatar fades to 0.45.
	const { hp, totalHp } = petToBattlePet({ pet: props.pet, dmgMap }).values;
	return (
		<View style={{ marginHorizontal: 8 }}>
			<View style={{ opacity: hp > 0 ? 1 : 0.45 }}>
				<PetAvatar {...props} noRemove />
			</View>
			<View style={{ marginHorizontal: 16, marginTop: 20 }}>
				<HpBar percent={hp / totalHp} />
				<MyText white fs={12} style={tw("text-center")}>
					{`${formatPlovanNumber(hp)}/${formatPlovanNumber(totalHp)}`}
				</MyText>
			</View>
		</View>
	);
}
