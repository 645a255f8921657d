import { useMemo } from "react";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import type { SpawnBox } from "#/ui/motion/spawnBox";
import { spawnBoxesOf } from "./spawnBoxes";

/** Where visitors stand and walk; the middle of the upper row is the nest's unless told otherwise. */
export function usePetSpawnBoxes(nestFree = true): SpawnBox[] {
	const { width, height } = useViewDimensions();
	return useMemo(
		() => spawnBoxesOf({ width, height }, nestFree),
		[width, height, nestFree],
	);
}
