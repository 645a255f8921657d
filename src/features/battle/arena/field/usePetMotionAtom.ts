import {
	Easing,
	interpolate,
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { PetMotionType } from "#/game/battle/abilities/steps";
import {
	DisplayType,
	DmgType,
	type TimedDisplay,
} from "#/game/battle/engine/displayRecords";
import type { PlayerId } from "#/game/battle/engine/records";
import { useNewRecords } from "../contexts";

export const bigShake = 15;

/** A boosted hit's animation lands this long before its end. */
export const IMPACT_BEFORE_END = 800;

export const isBoostedHitOn = (record: TimedDisplay, playerId: PlayerId) =>
	record.playerId === playerId &&
	record.display.type === DisplayType.fx &&
	typeof record.display.boostedElement === "number";

/** A progress from 0 to 1 that starts when a boosted hit lands. */
export const onImpactOf = ({ duration }: TimedDisplay) =>
	withDelay(
		Math.max(duration - IMPACT_BEFORE_END, 0),
		withTiming(1, { duration: 500 }),
	);

const withoutABlow = [DmgType.mental, DmgType.hp, DmgType.heal];

/** How a record moves the pet of a side, if it does. */
export function motionFor(record: TimedDisplay, playerId: PlayerId) {
	const { display } = record;
	const isOwn = record.playerId === playerId;
	if (display.type === DisplayType.dmg) {
		if (isOwn) return PetMotionType.knockback;
		return withoutABlow.includes(display.dmgType)
			? undefined
			: PetMotionType.shortLunge;
	}
	if (isBoostedHitOn(record, playerId)) return PetMotionType.bigShake;
	return isOwn && "motion" in display ? display.motion : undefined;
}

const thereAndBack = (duration: number) =>
	withSequence(
		withTiming(1, { duration, easing: Easing.ease }),
		withTiming(0, { duration: 500, easing: Easing.out(Easing.ease) }),
	);

function progressOf(motion: PetMotionType, record: TimedDisplay) {
	switch (record.display.type) {
		case DisplayType.dmg:
			return thereAndBack(motion === PetMotionType.shortLunge ? 100 : 1);
		case DisplayType.fx:
			return onImpactOf(record);
		default:
			return withTiming(1, { duration: 500 });
	}
}

/** How far each motion turns and moves a pet; one that sways goes to both sides twice. */
const reaches: Record<
	number,
	{ x?: number; y?: number; degrees?: number; sways?: boolean }
> = {
	[PetMotionType.shake]: { x: 5, sways: true },
	[PetMotionType.hop]: { y: 5, sways: true },
	[PetMotionType.lunge]: { x: 200 },
	[PetMotionType.knockback]: { degrees: 15, x: -30 },
	[PetMotionType.mentalCast]: { degrees: -15, x: -50 },
	[PetMotionType.bigShake]: { x: bigShake, sways: true },
	[PetMotionType.shortLunge]: { x: 100 },
};

/** The transform of a side's pet, in a box that faces the opponent. */
export function usePetMotionAtom({ playerId }: { playerId: PlayerId }) {
	const motion = useSharedValue(0);
	const progress = useSharedValue(0);
	useNewRecords((record) => {
		const next = motionFor(record, playerId);
		if (!next) return;
		progress.value = 0;
		motion.value = next;
		progress.value = progressOf(next, record);
	});
	return useAnimatedStyle(() => {
		const { x = 0, y = 0, degrees = 0, sways } = reaches[motion.value] ?? {};
		const p = sways
			? interpolate(
					progress.value,
					[0, 0.2, 0.4, 0.6, 0.8, 1],
					[0, 1, -1, 1, -1, 0],
				)
			: progress.value;
		return {
			transform: [
				{ rotate: `${degrees * p}deg` },
				{ translateX: x * p },
				{ translateY: y * p },
			],
		};
	});
}
