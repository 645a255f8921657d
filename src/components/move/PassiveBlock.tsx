/*
 * Shows a pet's passive under a heading that names its owner. The same card is drawn either way,
 * and is wrapped in a touchable unless the block is disabled.
 */
import { StyleSheet, View } from "react-native";
import type { Pet } from "#/data/pet";
import { petPassiveMap } from "#/game/battle/effects/passives";
import { getPassiveDisplay, getPetDisplayName, plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { useThemeContext } from "#/ui/theme";

/** A pet's passive; a press opens its battle info. */
export function PassiveBlock({
	pet,
	disabled,
}: {
	pet: Pet;
	disabled?: boolean;
}) {
	const nav = useNavigation();
	const { cardBg, chipBorder } = useThemeContext();
	// The display is asked for only when the species has an entry in the map. Otherwise `passive`
	// is falsy, and its name and description fall back to empty text below.
	const passive = petPassiveMap[pet.speciesId] && getPassiveDisplay(pet);
	// Fills either heading. The ending of the displayed name picks the message: "Moss" gives
	// "Moss' …:" and "Otto" gives "Otto's …:". They are two messages, so each can be translated on
	// its own.
	const values = { name: getPetDisplayName(pet), passive: passive?.name ?? "" };
	const card = (
		<View
			style={[
				styles.card,
				{ backgroundColor: cardBg, borderColor: chipBorder },
			]}
		>
			<MyLabel fs={11} style={styles.centred}>
				{values.name.endsWith("s")
					? plovanText(
							"ui:battle_pet_passive_ends_s",
							"{{name}}' {{passive}}:",
							values,
						)
					: plovanText(
							"ui:battle_pet_passive",
							"{{name}}'s {{passive}}:",
							values,
						)}
			</MyLabel>
			<MyText fs={12} style={styles.centred}>
				{passive?.desc ?? ""}
			</MyText>
		</View>
	);
	// Keyed by pet, so another pet's block fades in anew, while changes to the same pet appear in
	// place.
	return (
		<FadeIn key={pet.id} duration={300} style={styles.place}>
			{disabled ? (
				card
			) : (
				<Touchable
					onPress={() => nav.navigate("PetBattleInfoModal", { values: pet })}
				>
					{card}
				</Touchable>
			)}
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	place: { alignSelf: "center", maxWidth: "100%" },
	card: {
		borderRadius: 16,
		borderWidth: 2,
		paddingHorizontal: 16,
		paddingVertical: 10,
	},
	centred: { textAlign: "center" },
});
