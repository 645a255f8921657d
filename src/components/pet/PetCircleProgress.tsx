import { type Growth, getLevelXpCap } from "#/data/levels";
import { LevelRing, type LevelRingLook } from "../LevelRing";

/** The level in a ring of experience. With an ending pet it counts the gain up. */
export function PetCircleProgress({
	startingPet,
	endingPet,
	...look
}: LevelRingLook & { startingPet: Growth; endingPet?: Growth }) {
	return (
		<LevelRing
			{...look}
			from={startingPet}
			to={endingPet}
			capOf={getLevelXpCap}
		/>
	);
}
