/*
 * Small marks that draw attention: a hopping exclamation mark, a help button, speech bubbles over
 * a pet and a red dot. The speech bubbles share Bubble, which draws a box with a tail; the
 * components around it settle the size and the place above the pet. The marks over a pet let
 * touches through. BouncyExclamation alone keeps animation state, in a shared value that its
 * effect sets going on mount.
 */
import { type ReactNode, useEffect } from "react";
import {
	type StyleProp,
	View,
	type ViewProps,
	type ViewStyle,
} from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withDelay,
	withRepeat,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { FadeIn } from "./entrance";
import { Icon } from "./icons/Icon";
import { useNav } from "./layout";
import { tapFeedback } from "./sound/tapFeedback";
import { Touchable } from "./Touchable";
import { MyText } from "./text";
import { bodyColor, egoColor, nightColor, smColor } from "./theme";
import { tw } from "./tw";

/** Marks something new. Hops twice every two seconds. */
export function BouncyExclamation(props: { bold?: boolean; bgColor?: string }) {
	// The default of `bgColor` reads `bold`, so `bold` must be unpacked before it.
	const { bold, bgColor = bold ? smColor : "#3DD6B1" } = props;
	const size = bold ? 20 : 16;
	const offset = useSharedValue(0);
	useEffect(() => {
		// One round takes 1000 + 200 + 400 + 200 + 200 = 2000 ms and ends at 0, where the next one
		// starts, so the endless repeat (-1) shows no jump.
		offset.value = withRepeat(
			withSequence(
				withDelay(1000, withTiming(-4, { duration: 200 })),
				withTiming(0, { duration: 400 }),
				withTiming(-4, { duration: 200 }),
				withTiming(0, { duration: 200 }),
			),
			-1,
		);
	}, [offset]);
	const hopping = useAnimatedStyle(() => ({
		transform: [{ translateY: offset.value }],
	}));
	return (
		<Animated.View
			style={[
				tw("items-center justify-center rounded-full"),
				{ backgroundColor: bgColor, height: size, width: size },
				hopping,
			]}
		>
			<Icon name="exclamation-thick" size={bold ? 16 : 10} color="white" />
		</Animated.View>
	);
}

/** Opens the extra information of the challenger choice. */
export function ExtraInfoQuestionMark() {
	const nav = useNav();
	const { top } = useSafeAreaInsets();
	// The safe area's top is added to the offset, which keeps the mark clear of a notch or status
	// bar.
	return (
		<FadeIn
			delay={700}
			style={{ position: "absolute", right: 18, top: top + 12, zIndex: 10 }}
		>
			<Touchable
				label={plovanText("ui:help_b79cac926e", "Help")}
				reach={18}
				onPress={() => {
					tapFeedback();
					nav.navigate("ExtraInfo");
				}}
			>
				<Icon name="help" color="white" style={{ opacity: 0.5 }} />
			</Touchable>
		</FadeIn>
	);
}

type ExclamationProps = {
	/** A heart in place of the exclamation mark. */
	heart?: boolean;
	emote?: string;
	blue?: boolean;
};

/**
 * `box` is the side of the square and `glyph` the size of the icon in it. The tail is an icon 1.6
 * times the glyph, centred by its `left` and hung below the box by a negative `bottom`, so it
 * takes no room in the layout.
 */
function Bubble({
	box,
	glyph,
	heart,
	emote,
	blue,
}: ExclamationProps & { box: number; glyph: number }) {
	// Blue wins over an emote, and an emote over a heart. The glyph is chosen apart from the fill:
	// a blue bubble with `heart` still shows a heart, and an emote replaces the icon whatever the
	// fill.
	const fill = blue
		? "#4A90E2"
		: emote
			? nightColor
			: heart
				? "#F3CE6C"
				: "pink";
	const color = blue ? egoColor : heart ? "#D8B046" : bodyColor;
	return (
		<View style={{ height: box, width: box }}>
			<Icon
				name="menu-down"
				size={glyph * 1.6}
				color={fill}
				style={{
					bottom: -glyph * 0.75,
					left: (box - glyph * 1.6) / 2,
					position: "absolute",
				}}
			/>
			<View
				style={[
					tw("flex-1 items-center justify-center"),
					{ backgroundColor: fill, borderRadius: box / 4 },
				]}
			>
				{emote ? (
					<MyText>{emote}</MyText>
				) : (
					<Icon
						name={heart ? "heart" : "exclamation-thick"}
						size={glyph}
						color={color}
					/>
				)}
			</View>
		</View>
	);
}

/** A small speech bubble. */
export function PinkExclamation({
	size,
	...rest
}: ExclamationProps & { size: number }) {
	// A size of 10 gives a box of 14.
	return <Bubble box={size * 1.4} glyph={size} {...rest} />;
}

/**
 * Spans the parent's full width and centres its child, so a bubble of any size stands over the
 * middle.
 */
const abovePet = {
	alignItems: "center",
	left: 0,
	position: "absolute",
	right: 0,
	zIndex: 10,
} as const;

/** Stands over a pet's head: livelier pets wear it larger and higher. */
export function PetActivityExclamation({
	pet,
	overrideIcon,
	...rest
}: ExclamationProps & {
	pet: Pick<Pet, "intensity" | "stage">;
	overrideIcon?: ReactNode;
}) {
	// Intensity runs from 0 to 62 here, which makes this 0 to 1 and the bubble's size 10 to 25.
	const liveliness = pet.intensity / 62;
	const calmTop = -5 - 2 * pet.stage;
	// A calm pet of a higher stage wears the bubble higher: -5 at stage 0, -11 at stage 3.
	// Liveliness closes that gap, since at full intensity the stage cancels out: -5 - 27 = -32 and
	// -11 - 21 = -32.
	const top = calmTop + (-27 + 2 * pet.stage) * liveliness;
	return (
		<View pointerEvents="none" style={[abovePet, { top }]}>
			{overrideIcon ?? (
				<PinkExclamation size={10 + 15 * liveliness} {...rest} />
			)}
		</View>
	);
}

/**
 * Unlike the activity bubble, this one keeps its size and height whatever the pet is like.
 */
export function EmoteExclamation(props: Omit<ExclamationProps, "blue">) {
	return (
		<View pointerEvents="none" style={[abovePet, { top: -20 }]}>
			<Bubble box={28} glyph={20} {...props} />
		</View>
	);
}

export function AlertCircle({
	size = 12,
	style,
	...rest
}: ViewProps & { size?: number }) {
	// React Native counts the border into the width, so a size of 12 gives a dot 14 across with 10
	// of red inside. The caller's style comes last and can override each of these values.
	return (
		<View
			{...rest}
			style={[
				{
					backgroundColor: "#ff2156",
					borderColor: "#FFA132",
					borderRadius: 999,
					borderWidth: 2,
					height: size + 2,
					width: size + 2,
				},
				style,
			]}
		/>
	);
}

/** Its children, with a red dot at their top right while `active`. */
export function AlertCircleWrapper(props: {
	active?: boolean;
	size?: number;
	style?: StyleProp<ViewStyle>;
	circleStyle?: StyleProp<ViewStyle>;
	children?: ReactNode;
}) {
	// The dot is placed against this outer view and reaches 8 points above it, so a style that
	// clips its overflow would cut the dot off.
	return (
		<View style={props.style}>
			{props.children}
			{props.active && (
				<AlertCircle
					size={props.size}
					style={[
						{ position: "absolute", right: 0, top: -8, zIndex: 1 },
						props.circleStyle,
					]}
				/>
			)}
		</View>
	);
}
