import { useState } from "react";
import {
	Easing,
	type SharedValue,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";
import type { WorldPoint } from "./spawnBoxes";

/** Where a visitor is and which way it looks: values that move without any redraw. */
export interface Walk {
	x: SharedValue<number>;
	y: SharedValue<number>;
	/** 1 to the right, -1 to the left. */
	facing: SharedValue<number>;
	/** Sets out in a straight line, from wherever the last walk has led so far. */
	walkTo: (goal: WorldPoint) => void;
}

export function useWalk(start: () => WorldPoint): Walk {
	const [from] = useState(start);
	const x = useSharedValue(from.x);
	const y = useSharedValue(from.y);
	const facing = useSharedValue(1);
	const [walkTo] = useState(() => (goal: WorldPoint) => {
		const walk = { duration: randInt(5, 10) * 1000, easing: Easing.linear };
		const ahead = goal.x < x.value ? -1 : 1;
		facing.value = withTiming(ahead, { duration: 180 });
		x.value = withTiming(goal.x, walk);
		y.value = withTiming(goal.y, walk);
	});
	return { x, y, facing, walkTo };
}
