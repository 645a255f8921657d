import { useRoute } from "@react-navigation/native";
import type { ComponentType } from "react";
import type { PlantId } from "#/data/ids";
import { plovanText } from "#/i18n";
import {
	type ActivePlant,
	type PlantSlot,
	usePlantStore,
} from "#/state/plants";
import { MyButton } from "#/ui/buttons/MyButton";
import { Page } from "#/ui/layout/Card";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

interface ActivePlantProps {
	/** As the store holds it now. */
	plant: ActivePlant;
	plantIndex: PlantSlot;
}

function PlantNotFound() {
	const navigation = useNavigation();
	function goBack() {
		const { routes } = navigation.getState();
		const list = routes.findIndex(({ name }) => name === "PlantWellnessList");
		const hasPlants = usePlantStore.getState().activePlants.some(Boolean);
		// What was written for this plant still stands there, and can go to another.
		if (list >= 0 && hasPlants) navigation.pop(routes.length - 1 - list);
		else navigation.popToTop();
	}
	return (
		<Page style={[tw("flex-1 items-center justify-center p-4"), { gap: 20 }]}>
			<MyText>
				{plovanText(
					"ui:could_not_find_plant_95939c0a07",
					"Could not find plant.",
				)}
			</MyText>
			<MyButton color="secondary" onPress={goBack}>
				{plovanText("ui:go_back_6aadac2f2b", "Go back")}
			</MyButton>
		</Page>
	);
}

/** Gives a screen the plant that its route's `plantId` names, as long as it stands in the world. */
export function withActivePlant(
	Screen: ComponentType<ActivePlantProps>,
): ComponentType {
	return function WithActivePlant() {
		const params = useRoute().params as { plantId?: PlantId } | undefined;
		const { plant, slot } = usePlantStore(({ activePlants }) => {
			const slot = activePlants.findIndex(
				(it) => it && it.plantId === params?.plantId,
			);
			return { plant: activePlants[slot], slot };
		});
		if (!plant) return <PlantNotFound />;
		return <Screen plant={plant} plantIndex={slot as PlantSlot} />;
	};
}
