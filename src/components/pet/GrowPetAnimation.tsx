import { NavigationContext } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect } from "react";
import { View } from "react-native";
import Animated, {
	Easing,
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { createEvenInput } from "#/ui/motion/createEvenInput";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { playSound, stopSound } from "#/ui/sound/sounds";
import { PetSprite, type PetSpriteOptions } from "#/ui/sprites/PetSprite";
import { tw } from "#/ui/tw";

/** The stage before and the stage after. */
export interface EvolveRequest {
	start: number;
	end: number;
}

const GROW_MS = 4000;
const CHANGE_AT = 1.65 / 2;
const easing = Easing.out(Easing.ease);

const oldScales = [
	0.9, 1.1, 0.4, 1.15, 0.6, 1.2, 0.8, 1.3, 1.1, 1.4, 1.2, 1.45, 1.25, 1.4, 0,
];
const newScales = [0, 2, 0.5, 1.5, 1];

/** One form pulses ever larger and vanishes; the other pops up in its place. */
export function GenericGrowAnimation(props: {
	size: number;
	before: ReactNode;
	after: ReactNode;
}) {
	const { size } = props;
	const progress = useOneShotProgress(GROW_MS, 0, easing);
	const screen = useContext(NavigationContext);
	useEffect(() => {
		void playSound("grow");
		// Phones don't draw a covered screen again, so no effect would end it there.
		const stopListening = screen?.addListener("blur", () => stopSound("grow"));
		return () => {
			stopListening?.();
			stopSound("grow");
		};
	}, [screen]);
	const oldPoints = createEvenInput(oldScales, [0, CHANGE_AT]);
	const newPoints = createEvenInput(newScales, [CHANGE_AT, 1]);
	const vanishing = useAnimatedStyle(() => ({
		transform: [
			{ scale: interpolate(progress.value, oldPoints, oldScales, "clamp") },
		],
	}));
	const appearing = useAnimatedStyle(() => ({
		transform: [
			{ scale: interpolate(progress.value, newPoints, newScales, "clamp") },
		],
	}));
	const layer = tw("absolute w-full h-full items-center justify-center");
	return (
		<View pointerEvents="none" style={{ width: size, height: size }}>
			<Animated.View style={[layer, vanishing]}>{props.before}</Animated.View>
			<Animated.View style={[layer, appearing]}>{props.after}</Animated.View>
		</View>
	);
}

export function GrowPetAnimation(props: {
	pet: PetSpriteOptions;
	evolveTo: EvolveRequest;
	size: number;
}) {
	const { pet, evolveTo, size } = props;
	const at = (stage: number) => ({ pet: { ...pet, stage }, size });
	return (
		<GenericGrowAnimation
			size={size}
			before={<PetSprite {...at(evolveTo.start)} shadow />}
			after={<PetSprite {...at(evolveTo.end)} shadow bounce />}
		/>
	);
}
