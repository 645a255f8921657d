import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	withTiming,
	ZoomOut,
} from "react-native-reanimated";
import { NamedEffectId } from "#/data/namedEffectIds";
import type {
	BattlePet,
	BattlePetValues,
	PlayerId,
} from "#/game/battle/engine/records";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useCovered } from "#/ui/navigation/navigation";
import { Thing } from "#/ui/pictures/Thing";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyText } from "#/ui/text/MyText";
import { useShownPet } from "../contexts";
import { FxAtom } from "./FxAtom";
import { boxSideOf, spriteLayout } from "./spriteLayout";
import { usePetMotionAtom } from "./usePetMotionAtom";

/** A side's pet on the field. Its motion and its animations outlive a swap. */
export function BattlePetSprite(props: {
	pet: BattlePet;
	reverse?: boolean;
	playerId: PlayerId;
	isAnimating: boolean;
	overheadText?: string;
}) {
	const { pet, playerId } = props;
	const side = boxSideOf(useViewDimensions().width);
	const { size, lowered, fxLowered, outward } = spriteLayout(
		pet.values.sizeDeviation,
		side,
	);
	const motion = usePetMotionAtom({ playerId });
	const isCovered = useCovered();
	const { hp, namedEffects } = useShownPet(pet, playerId);
	const has = (id: NamedEffectId) =>
		namedEffects.some(({ effectId }) => effectId === id);
	const isFrozen = has(NamedEffectId.frozen);
	const isStill = isFrozen || has(NamedEffectId.stunned) || hp === 0;
	return (
		<View style={styles.column}>
			<View
				style={{
					height: side,
					width: side,
					transform: [
						{ scaleX: props.reverse ? -1 : 1 },
						{ translateX: -outward },
					],
				}}
			>
				<Animated.View
					key={pet.values.id}
					exiting={ZoomOut}
					style={{
						position: "absolute",
						bottom: -lowered,
						left: (side - size) / 2,
					}}
				>
					<Figure
						values={pet.values}
						size={size}
						motion={motion}
						bounce={!isStill && !props.isAnimating && !isCovered}
						hasFallen={hp === 0}
					/>
				</Animated.View>
				<View pointerEvents="none" style={{ top: fxLowered, height: side }}>
					<FxAtom displayRanged={false} playerId={playerId} />
				</View>
				{isFrozen && <Ice side={side} lowered={Math.min(lowered, side / 3)} />}
			</View>
			{props.overheadText ? (
				<MyText white shadow style={styles.overhead}>
					{props.overheadText}
				</MyText>
			) : null}
		</View>
	);
}

const Figure = memo(function Figure(props: {
	values: BattlePetValues;
	size: number;
	motion: ReturnType<typeof usePetMotionAtom>;
	bounce: boolean;
	hasFallen: boolean;
}) {
	const { size, bounce, hasFallen } = props;
	// Every turn brings a fresh copy of the same looks.
	const [looks] = useState(props.values);
	const fading = useAnimatedStyle(() => ({
		opacity: withTiming(hasFallen ? 0.4 : 1, { duration: 700 }),
	}));
	return (
		<AppearanceAnimation>
			<Animated.View testID="fighter" style={[props.motion, fading]}>
				<PetSprite
					pet={looks}
					size={size}
					bounce={bounce}
					willToggleBounce
					shadow
					style={styles.turned}
				/>
			</Animated.View>
		</AppearanceAnimation>
	);
});

const Ice = memo(function Ice(props: { side: number; lowered: number }) {
	return (
		<FadeIn duration={200} style={{ position: "absolute", top: props.lowered }}>
			<View testID="ice" style={styles.ice}>
				<Thing name="iceCube" width={props.side} height={props.side} />
			</View>
		</FadeIn>
	);
});

const styles = StyleSheet.create({
	column: { alignItems: "center" },
	// Creatures are drawn facing left, and the box faces right.
	turned: { transform: [{ scaleX: -1 }] },
	ice: { opacity: 0.5 },
	overhead: { position: "absolute", top: 20 },
});
