import { useState } from "react";
import {
	Easing,
	type SharedValue,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { randInt } from "#/lib/random";
import type { WorldPoint } from "./spawnBox";

/** Where a walker is and which way it looks: values that move without any redraw. */
export interface Walk {
	x: SharedValue<number>;
	y: SharedValue<number>;
	/** 1 to the right, -1 to the left. */
	facing: SharedValue<number>;
	/** Sets out in a straight line, from wherever the last walk has led so far. Gives the milliseconds it takes. */
	walkTo: (goal: WorldPoint) => number;
}

/** Creatures that stand side-on are drawn looking left. */
const AS_DRAWN = -1;

export const turnTo = (side: number) => withTiming(side, { duration: 180 });

export function useWalk(start: () => WorldPoint): Walk {
	const [from] = useState(start);
	const x = useSharedValue(from.x);
	const y = useSharedValue(from.y);
	const facing = useSharedValue(AS_DRAWN);
	const [walkTo] = useState(() => (goal: WorldPoint) => {
		const walk = { duration: randInt(5, 10) * 1000, easing: Easing.linear };
		const ahead = goal.x < x.value ? -1 : 1;
		facing.value = turnTo(ahead);
		x.value = withTiming(goal.x, walk);
		y.value = withTiming(goal.y, walk);
		return walk.duration;
	});
	return { x, y, facing, walkTo };
}

/** For the view that goes along, and for the one inside it that is mirrored on the way to the right. */
export function useWalkStyles({ x, y, facing }: Walk) {
	const walking = useAnimatedStyle(() => ({
		transform: [{ translateX: x.value }, { translateY: y.value }],
	}));
	const turning = useAnimatedStyle(() => ({
		transform: [{ scaleX: facing.value * AS_DRAWN }],
	}));
	return { walking, turning };
}
