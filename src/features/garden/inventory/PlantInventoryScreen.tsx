/*
 * Lists every plant as a card in a sideways list and applies the chosen action to the slot whose
 * idx came with the route. Each card gets its records looked up from the plant store, so it can
 * tell a plant in the world from one put away. A press closes the screen and then calls placePlant
 * or putAway on the store.
 */
import { useState } from "react";
import { View } from "react-native";
import { type PlantId, TutProgress } from "#/data/ids";
import { getAllPlants } from "#/data/plants";
import { getPlantName, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { usePlantStore } from "#/state/plants";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tw } from "#/ui/tw";
import { SideList } from "../SideList";
import { PlantBackdrop } from "./PlantBackdrop";
import { PlantCard } from "./PlantCard";

/** Chooses what stands in one slot of the world. */
export function PlantInventoryScreen() {
	const { idx } = useRouteParams("PlantInventory");
	const navigation = useNavigation();
	const aboveCloseButton = useBottomListPadding();
	const { activePlants, myPlants, unlockProgress } = usePlantStore(
		({ activePlants, myPlants, unlockProgress }) => ({
			activePlants,
			myPlants,
			unlockProgress,
		}),
	);
	const canPointer = useMainStore(
		(main) => main.tutProgress === TutProgress.placeTree,
	);
	const plants = getAllPlants();
	const inSlot = activePlants[idx];
	// Slots can be empty, hence the optional access. The search covers all slots, so a plant
	// standing in another slot also offers to be put away.
	const inWorld = (id: PlantId) =>
		activePlants.find((it) => it?.plantId === id) ?? undefined;
	// Opens on the plant in this slot, or for an empty slot on the first plant not yet in the
	// world: with the first two standing, index 2. If all are standing the search gives -1, which
	// is raised to 0 below. Kept in state so that a store change does not move the starting point.
	const [startIndex] = useState(() =>
		plants.findIndex(({ id }) =>
			inSlot ? id === inSlot.plantId : !inWorld(id),
		),
	);

	// One action a visit: while the screen slides away, its button has turned into the opposite.
	const closeAnd = usePressOnce((action: () => void) => {
		navigation.goBack();
		action();
	});
	// Read once without subscribing, since only the actions are needed.
	const { placePlant, putAway } = usePlantStore.getState();

	return (
		<ModalWrapper title={plovanText("ui:place_e9463dccf0", "Place")}>
			<PlantBackdrop />
			<View style={[tw("flex-1 justify-center"), aboveCloseButton]}>
				<View>
					<SideList
						data={plants}
						keyExtractor={(_, index) => String(index)}
						initialScrollIndex={Math.max(startIndex, 0)}
						// The other cards follow once the screen is up.
						initialNumToRender={3}
						renderItem={({ item }) => (
							<PlantCard
								item={item}
								myPlant={myPlants.find((it) => it.plantId === item.id)}
								activePlant={inWorld(item.id)}
								progressMap={unlockProgress}
								replaceName={inSlot ? getPlantName(inSlot.plantId) : undefined}
								canPointer={canPointer}
								onPlace={() => closeAnd(() => placePlant(item.id, idx))}
								onPutAway={() => closeAnd(() => putAway(item.id))}
							/>
						)}
					/>
				</View>
			</View>
		</ModalWrapper>
	);
}
