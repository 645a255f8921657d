import { useEffect, useMemo, useRef } from "react";
import { randInt } from "#/lib/random";
import type { ActivePet } from "#/state/activePets";
import { useCovered } from "#/ui/navigation/navigation";
import { MoveTo, type MoveToProps } from "./MoveTo";
import { boxToRandomPoint, type SpawnBox } from "./spawnBoxes";
import { useWalk } from "./walk";

const LONGEST_PAUSE = 10_000;
const pause = () => 1 + LONGEST_PAUSE * Math.random();

/** Calm visitors mostly stay where they are, for as long as they visit. */
export function standsStill({
	spawnId,
	stability,
}: Pick<ActivePet, "spawnId" | "stability">): boolean {
	return !!spawnId && stability >= randInt(0, 62, spawnId);
}

export interface RandomMoveToProps extends Omit<MoveToProps, "walk"> {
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
	const covered = useCovered();
	const walk = useWalk(() => boxToRandomPoint(box, size));
	const { walkTo } = walk;
	const home = useRef(boxIndex);

	useEffect(() => {
		if (covered) return;
		let timer: ReturnType<typeof setTimeout>;
		const walkAfterPause = () => {
			// A still one moves only when another has left and its place has changed.
			if (still && home.current === boxIndex) return;
			timer = setTimeout(() => {
				home.current = boxIndex;
				walkTo(boxToRandomPoint(box, size));
				walkAfterPause();
			}, pause());
		};
		walkAfterPause();
		return () => clearTimeout(timer);
	}, [still, covered, box, boxIndex, size, walkTo]);

	return <MoveTo {...rest} walk={walk} size={size} />;
}
