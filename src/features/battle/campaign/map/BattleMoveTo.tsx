/*
 * Moves a pet between points that its parent chooses, and asks for the next one through
 * `onNextPoint`. A new target starts a walk, and `arrive` is planned for when it ends. Arrival
 * either asks for the next point at once or turns the pet, plays a move and asks afterwards. The
 * waits all go through the one pending step `next`.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import type { Pet } from "#/data/pet";
import type { SkillAnimationId } from "#/game/battle/animationIds";
import { skillMap } from "#/game/battle/skills/registry";
import { getPetDisplayName } from "#/i18n";
import { choose } from "#/lib/random";
import { Touchable } from "#/ui/buttons/Touchable";
import { usePendingStep } from "#/ui/hooks/timers";
import { useLatest } from "#/ui/hooks/useLatest";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import type { WorldPoint } from "#/ui/motion/spawnBox";
import { turnTo, useWalk, useWalkStyles } from "#/ui/motion/walk";
import { tw } from "#/ui/tw";
import { PlayMoveAnimation } from "./PlayMoveAnimation";

const PAUSE_AFTER_TURNING = 2000;

export interface BattleMoveToProps {
	pet: Pet;
	size: number;
	/** The pet stands at its first target, and walks to every later one. */
	target: WorldPoint;
	playsMoves: boolean;
	zIndex?: number;
	onPress?: () => void;
	onNextPoint: () => void;
	/** Mirrored to face the direction of the walk. */
	children: ReactNode;
	noFlipChildren?: ReactNode;
}

/** Walks a pet to its target, where it may show one of its moves towards the middle of the screen. */
export function BattleMoveTo(props: BattleMoveToProps) {
	const { pet, size, target, onPress, onNextPoint } = props;
	const { width } = useViewDimensions();
	const walk = useWalk(() => target);
	const { walking, turning } = useWalkStyles(walk);
	const next = usePendingStep();
	const [animId, setAnimId] = useState<SkillAnimationId>();
	// Compared by identity in the effect below, so mounting starts no walk, while a new point
	// object does even with equal coordinates.
	const start = useRef(target);
	// False until the first walk ends, so a move can follow the second walk at the earliest.
	const hasArrivedBefore = useRef(false);

	const arrive = useLatest(() => {
		const move =
			props.playsMoves && hasArrivedBefore.current
				? choose(pet.moves ?? [])
				: undefined;
		hasArrivedBefore.current = true;
		// Only the first step of the skill's animation is shown. A pet without moves, an unknown
		// skill and an empty animation all end up without a step, and the pet just walks on.
		const step = move && skillMap[move.skillId]?.animation[0];
		if (!step) return onNextPoint();
		const play = () => setAnimId(step.animId);
		// With a width of 400 and a target at x 100 this is 1, at x 300 it is -1, and exactly in
		// the middle 0. The product below is negative only when the pet looks away from the
		// middle; then it turns first and the move waits for the pause.
		const toMiddle = Math.sign(width / 2 - target.x);
		if (walk.facing.value * toMiddle >= 0) return play();
		walk.facing.value = turnTo(toMiddle);
		next.plan(play, PAUSE_AFTER_TURNING);
	});

	const { walkTo } = walk;
	useEffect(() => {
		if (target !== start.current) next.plan(arrive, walkTo(target));
	}, [target, walkTo, next, arrive]);

	const content = (
		<>
			<Animated.View style={[tw("flex-1"), turning]}>
				{props.children}
				{animId !== undefined && (
					<PlayMoveAnimation
						width={size}
						animId={animId}
						onFinish={() => {
							// Cleared before the next walk, so that the same move chosen again
							// still changes the state and mounts a new animation.
							setAnimId(undefined);
							// By a timer, so that the pet rests while its screen is covered.
							next.plan(onNextPoint, 0);
						}}
					/>
				)}
			</Animated.View>
			{props.noFlipChildren}
		</>
	);
	return (
		<Animated.View
			style={[
				styles.pet,
				{ height: size, width: size, zIndex: props.zIndex },
				walking,
			]}
		>
			{onPress ? (
				<Touchable
					label={getPetDisplayName(pet)}
					onPress={onPress}
					style={tw("flex-1")}
				>
					{content}
				</Touchable>
			) : (
				content
			)}
		</Animated.View>
	);
}

const styles = StyleSheet.create({
	pet: { left: 0, position: "absolute", top: 0 },
});
