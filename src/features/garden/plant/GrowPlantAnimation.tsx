/*
 * Plays a plant's growth by drawing it twice, at the stage it leaves and at the stage it reaches,
 * and handing both pictures to the shared animation.
 */
import {
	type EvolveRequest,
	GenericGrowAnimation,
} from "#/components/pet/GrowPetAnimation";
import type { ActivePlant } from "#/state/plants";
import { PlantSprite } from "#/ui/sprites/PlantSprite";

export const PLANT_SIZE = 120;

export function GrowPlantAnimation(props: {
	plant: ActivePlant;
	evolveTo: EvolveRequest;
}) {
	const { plant, evolveTo } = props;
	const at = (stage: number) => (
		<PlantSprite plant={{ ...plant, stage }} frameSize={PLANT_SIZE} />
	);
	return (
		<GenericGrowAnimation
			size={PLANT_SIZE}
			before={at(evolveTo.start)}
			after={at(evolveTo.end)}
		/>
	);
}
