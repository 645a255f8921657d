import { type ReactNode, useEffect, useState } from "react";
import type { ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { Touchable } from "#/ui/buttons/Touchable";
import { FadeIn } from "#/ui/motion/entrance";
import { useWalkStyles, type Walk } from "#/ui/motion/walk";
import { useCovered } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { SwirlCatchAnim } from "./SwirlCatchAnim";

/** No visitor's badge covers its neighbour's name. */
const ABOVE_VISITORS = 99;

export interface MoveToProps {
	walk: Walk;
	size: number;
	label?: string;
	style?: ViewStyle;
	onPress: () => void;
	/** A touch starts the catch, and `onPress` follows when that is done. */
	animBeforePress?: boolean;
	/** Mirrored to face the direction of the walk. */
	children?: ReactNode;
	/** Goes along over everybody who stands near, and is never mirrored. */
	nameTag?: (walk: Walk) => ReactNode;
}

/** One square of the world that goes where its walk goes, and answers touches. */
export function MoveTo({
	walk,
	size,
	label,
	style,
	onPress,
	animBeforePress,
	children,
	nameTag,
}: MoveToProps) {
	const { walking, turning } = useWalkStyles(walk);

	const [catching, setCatching] = useState(false);
	const covered = useCovered();
	useEffect(() => {
		// It can be pressed again once the player is back from the catch.
		if (!covered) setCatching(false);
	}, [covered]);
	const startCatch = () => {
		if (catching) return;
		tapFeedback({ key: "fastCatch" });
		setCatching(true);
	};

	const square = {
		height: size,
		left: 0,
		position: "absolute",
		top: 0,
		width: size,
	} as const;

	return (
		<>
			<Animated.View style={[square, style, walking]}>
				<FadeIn style={{ flex: 1 }}>
					<Touchable
						label={label}
						onPressIn={animBeforePress ? startCatch : undefined}
						// Screen readers press without touching.
						onPress={animBeforePress ? startCatch : onPress}
						style={{ flex: 1 }}
					>
						<Animated.View style={[{ flex: 1 }, turning]}>
							{catching && <SwirlCatchAnim size={size} onDone={onPress} />}
							{children}
						</Animated.View>
					</Touchable>
				</FadeIn>
			</Animated.View>
			{nameTag && (
				<Animated.View
					pointerEvents="none"
					aria-hidden
					style={[square, { zIndex: ABOVE_VISITORS }, walking]}
				>
					<FadeIn style={{ flex: 1 }}>{nameTag(walk)}</FadeIn>
				</Animated.View>
			)}
		</>
	);
}
