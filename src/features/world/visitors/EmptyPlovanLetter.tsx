/*
 * Shows a letter in the lower part of the world; a press opens it, notes which refresh it was read
 * at, and reports the press with the number of pets.
 */
import { useWindowDimensions, View } from "react-native";
import { plovanText } from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useActivePetStore } from "#/state/activePets";
import { usePetStore } from "#/state/pets";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { SvgLetter } from "#/ui/pictures/scenery";
import { tapFeedback } from "#/ui/sound/tapFeedback";

/**
 * Reads both stores at the moment of the press, so the component needn't follow them. The mark is
 * a copy of the last refresh, so it stops matching as soon as a refresh changes that value.
 */
function markRead() {
	const visitors = useActivePetStore.getState();
	visitors.set({ letterReadAtRefresh: visitors.lastRefresh });
	trackEvent("EmptyPlovanLetterPressed", {
		userNumPets: usePetStore.getState().pets.length,
	});
}

/** The letter shown in a world without visitors. */
export function EmptyPlovanLetter() {
	const navigation = useNavigation();
	const { height } = useWindowDimensions();
	return (
		<View
			pointerEvents="box-none"
			style={{
				alignItems: "center",
				bottom: height / 3,
				position: "absolute",
				width: "100%",
				zIndex: 10,
			}}
		>
			<Touchable
				label={plovanText("ui:letter_1bf163f269", "Letter")}
				onPress={() => {
					tapFeedback();
					navigation.navigate("PetLetter");
					markRead();
				}}
			>
				<SvgLetter width={60} height={60} />
			</Touchable>
		</View>
	);
}
