import { useEffect, useMemo, useRef } from "react";
import { randInt } from "#/lib/random";
import type { ActivePet } from "#/state/activePets";
import { usePendingStep } from "#/ui/hooks/timers";
import { boxToRandomPoint, type SpawnBox } from "#/ui/motion/spawnBox";
import { useWalk } from "#/ui/motion/walk";
import { MoveTo, type MoveToProps } from "./MoveTo";

const LONGEST_PAUSE = 10_000;
const pause = () => 1 + LONGEST_PAUSE * Math.random();

/** Calm visitors mostly stay where they are, for as long as they visit. */
function standsStill({
	spawnId,
	stability,
}: Pick<ActivePet, "spawnId" | "stability">): boolean {
	return !!spawnId && stability >= randInt(0, 62, spawnId);
}

interface RandomMoveToProps extends Omit<MoveToProps, "walk"> {
	pet: ActivePet;
	box: SpawnBox;
	boxIndex: number;
}

/** Stands in its part of the world, or wanders about there. */
export function RandomMoveTo({
	pet,
	box,
	boxIndex,
	size,
	...rest
}: RandomMoveToProps) {
	const still = useMemo(() => standsStill(pet), [pet]);
	const nextWalk = usePendingStep();
	const walk = useWalk(() => boxToRandomPoint(box, size));
	const { walkTo } = walk;
	const home = useRef(boxIndex);

	useEffect(() => {
		const walkAfterPause = () => {
			// A still one moves only when another has left and its place has changed.
			if (still && home.current === boxIndex) return;
			nextWalk.plan(() => {
				home.current = boxIndex;
				walkTo(boxToRandomPoint(box, size));
				walkAfterPause();
			}, pause());
		};
		walkAfterPause();
		return nextWalk.cancel;
	}, [still, nextWalk, box, boxIndex, size, walkTo]);

	return <MoveTo {...rest} walk={walk} size={size} />;
}
