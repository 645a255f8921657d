import { useRoute } from "@react-navigation/native";
import type { ComponentType } from "react";
import { View } from "react-native";
import { PlantId } from "#/data/ids";
import { type PetOrVisitor, usePetById } from "#/game/pets/petRecords";
import { plovanText } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { useNavigation } from "#/ui/navigation/navigation";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { lightTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

export interface ActivePetProps {
	pet: PetOrVisitor;
}

function PetHasLeft() {
	const navigation = useNavigation();
	return (
		<ThemeProvider theme={lightTheme}>
			<View
				style={[
					tw("flex-1 items-center justify-center px-5"),
					{ backgroundColor: primaryColors[50], gap: 24 },
				]}
			>
				<MyText fs={18} style={tw("text-center")}>
					{plovanText(
						"ui:your_pet_has_left_for_9681e4dda9",
						"Your pet has left for the day.",
					)}
				</MyText>
				<PlantSprite
					plant={{ plantId: PlantId["Tree of Life"], stage: 3 }}
					frameSize={100}
				/>
				<MyButton color="secondary" onPress={() => navigation.popToTop()}>
					{plovanText(
						"ui:return_to_your_plovan_318ab5bfb9",
						"Return to your plovan",
					)}
				</MyButton>
			</View>
		</ThemeProvider>
	);
}

/** Turns the route's `petId` into the live `pet`, owned or visiting. */
export function withActivePet<Props extends ActivePetProps>(
	Screen: ComponentType<Props>,
) {
	return function WithActivePet(props: Omit<Props, "pet">) {
		const params = useRoute().params as { petId?: string } | undefined;
		const pet = usePetById(params?.petId);
		return pet ? <Screen {...(props as Props)} pet={pet} /> : <PetHasLeft />;
	};
}
