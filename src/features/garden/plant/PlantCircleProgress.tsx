import { LevelRing } from "#/components/LevelRing";
import { type Growth, getPlantLevelCap } from "#/data/levels";

/** The level in a ring of nutrients. With an ending plant it counts the gain up. */
export function PlantCircleProgress(props: {
	size: number;
	startingPlant: Growth;
	endingPlant?: Growth;
	delay?: number;
}) {
	const { startingPlant, endingPlant, ...rest } = props;
	return (
		<LevelRing
			{...rest}
			from={startingPlant}
			to={endingPlant}
			capOf={getPlantLevelCap}
		/>
	);
}
