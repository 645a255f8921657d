import { StyleSheet, View } from "react-native";
import { PlantId, TutProgress } from "#/data/ids";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { useMainStore } from "#/state/main";
import { usePlantStore } from "#/state/plants";
import { StarterBackground } from "#/ui/backgrounds/StarterBackground";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { UpdateViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PlantSection } from "./plants/PlantSection";

/** Where the player chooses which plant stands in each place. */
export function CreatePlovanScreen() {
	const navigation = useNavigation();
	const bgId = useMainStore((main) => main.bgId);
	const starterId = useMainStore((main) => main.starterId);
	const placesTree = useMainStore(
		(main) => main.tutProgress === TutProgress.placeTree,
	);
	const hasTree = usePlantStore(({ activePlants }) =>
		activePlants.some((plant) => plant?.plantId === PlantId["Umbrella Tree"]),
	);
	const isStepDone = placesTree && hasTree;

	const finish = usePressOnce(() => {
		tapFeedback();
		if (hasTree) advanceTutorial(TutProgress.placeTree);
		navigation.goBack();
	});

	return (
		<UpdateViewDimensions>
			<StarterBackground bgId={bgId} starterId={starterId} noExitAnim />
			<View
				pointerEvents="none"
				style={[
					StyleSheet.absoluteFill,
					{ backgroundColor: "rgba(0, 0, 0, 0.3)" },
				]}
			/>
			<PlantSection
				createScreen
				onPress={(_, idx) => navigation.navigate("PlantInventory", { idx })}
			/>
			<DoneButton onPress={finish} pointer={isStepDone} />
		</UpdateViewDimensions>
	);
}
