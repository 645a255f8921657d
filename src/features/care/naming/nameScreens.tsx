/** Nothing in the game leads to the route `NamePet`. */
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { changePet } from "#/game/pets/petRecords";
import { plovanText } from "#/i18n";
import { useNavigation } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { NameDialog } from "./NameDialog";

/**
 * The field starts with the present name, so confirming at once writes that same name again.
 * Clearing it first writes the species name, which NameDialog puts in for an empty field.
 */
function RenamePet({ pet }: ActivePetProps) {
	const navigation = useNavigation();
	return (
		<NameDialog
			pet={pet}
			question={plovanText("ui:rename_your_pet_e905614303", "Rename your pet?")}
			initial={pet.name}
			button={plovanText("ui:done_11a6767d56", "Done")}
			onName={(name) => {
				// The record is changed before the screen is left, and by id, so only the name is
				// passed.
				changePet(pet.id, { name });
				navigation.goBack();
			}}
		/>
	);
}

/** For a visitor about to be kept: the reward stores it under the name. */
function NamePet({ pet }: ActivePetProps) {
	// Starts with an empty field, so confirming without typing gives the species name.
	const navigation = useNavigation();
	return (
		<NameDialog
			pet={pet}
			question={plovanText(
				"ui:give_your_pet_a_name_8c3d12aaba",
				"Give your pet a name?",
			)}
			initial=""
			button={plovanText("ui:next_1ff57a29d7", "Next")}
			onName={(name) => {
				playSound("befriend");
				// The name goes into a copy made for the route, and the `pet` that was passed in
				// stays as it was.
				navigation.navigate("Reward", { pet: { ...pet, name }, state: "keep" });
			}}
		/>
	);
}

/**
 * The wrapper supplies the `pet` that the inner component relies on.
 */
export const RenamePetScreen = withActivePet(RenamePet);
export const NamePetScreen = withActivePet(NamePet);
