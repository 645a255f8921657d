/*
 * Draws one foe of the preview as a single button, so that level, sprite and element react to a
 * press together.
 */
import type { Pet } from "#/data/pet";
import { getPetDisplayName } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { skevTheme } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { ElementChip, levelText } from "../PetAvatar";

/** A foe between its level and its element; a press opens its battle info. */
export function PetWithElement({
	pet,
	size = 200,
}: {
	pet: Pet;
	size?: number;
}) {
	const navigation = useNavigation();
	// The name isn't drawn here, so the label carries it along with the level for screen readers.
	// The whole pet is passed to the modal, which therefore needs no lookup by id.
	return (
		<Touchable
			label={`${getPetDisplayName(pet)}, ${levelText(pet)}`}
			onPress={() => navigation.navigate("PetBattleInfoModal", { values: pet })}
			style={tw("items-center")}
		>
			<MyText white>{levelText(pet)}</MyText>
			<PetSprite pet={pet} size={size} bounce shadow underText />
			<ElementChip pet={pet} color={skevTheme.chipBorder} />
		</Touchable>
	);
}
