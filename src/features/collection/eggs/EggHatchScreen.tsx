/*
 * Plays the change from an egg to its pet and then leads on to the decision about keeping it. Both
 * come in as route parameters, so nothing is hatched here and a redraw can't make a second pet.
 * The next screen gets only the pet's id.
 */
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { EggPicture } from "#/components/egg/EggPicture";
import { GenericGrowAnimation } from "#/components/pet/GrowPetAnimation";
import { plovanText } from "#/i18n";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { tw } from "#/ui/tw";

/**
 * Shared by the animation and both pictures, so that the pet takes the egg's place at the same
 * size.
 */
const SIZE = 200;

export function EggHatchScreen() {
	const { eggInfo, pet } = useRouteParams("EggHatch");
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	return (
		<View style={[tw("flex-1 overflow-hidden"), { zIndex: 0 }]}>
			<WaveBg pet={pet} />
			<View style={[tw("items-center"), { marginTop: top + 100 }]}>
				<GenericGrowAnimation
					size={SIZE}
					before={<EggPicture egg={eggInfo} isReady size={SIZE} />}
					after={<PetSprite pet={pet} size={SIZE} bounce />}
				/>
			</View>
			<DoneButton
				arrowRight
				text={plovanText("ui:next_1ff57a29d7", "Next")}
				onPress={() =>
					navigation.navigate("KeepPetDecision", { petId: pet.id, text: "???" })
				}
			/>
		</View>
	);
}
