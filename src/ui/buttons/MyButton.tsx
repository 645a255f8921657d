/*
 * A button in two layers: a coloured base that stays put and a face that rests slightly above it.
 * A touch moves a shared value that lets the face dip, and the completed press then gives feedback
 * and calls the handler. Colours come from the theme or from a fixed pair for each brand. Surface
 * is told the colour of the face, since that is what the content stands on.
 */
import type { ReactNode, Ref } from "react";
import {
	ActivityIndicator,
	type GestureResponderEvent,
	Pressable,
	type PressableProps,
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	type View,
	type ViewStyle,
} from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withSequence,
	withTiming,
} from "react-native-reanimated";
import { Surface } from "../layout/Surface";
import { tapFeedback } from "../sound/tapFeedback";
import { airyLine, primaryFonts } from "../text/fonts";
import { MAX_FONT_SCALE } from "../text/MyText";
import { type Theme, useThemeContext } from "../theme";
import { tw } from "../tw";

/**
 * The pressable itself has to be animated, because the moving transform is applied to it directly.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

// A faint border, so that a white button shows on a white card.
const edge = "0px 0px 0px 1px rgba(61, 59, 60, 0.05)";

/** How far the face stands above its base, whose lower edge shows as a foot. */
const FOOT = 4;

type MyButtonColor = "default" | "secondary" | "google" | "discord" | "tiktok";

/**
 * The default branch serves "secondary". The branded colours with fixed values use the same colour
 * for base and face, so there just the shadow lines set the foot apart.
 */
function buttonColors(color: MyButtonColor, theme: Theme) {
	switch (color) {
		case "default":
		case "google":
			return {
				base: theme.buttonShadowBg,
				face: theme.buttonBg,
				text: theme.textColor,
			};
		case "discord":
			return { base: "#6767F2", face: "#6767F2", text: "#fff" };
		case "tiktok":
			return { base: "#EA404E", face: "#EA404E", text: "#fff" };
		default:
			return {
				base: theme.secondaryButtonShadowBg,
				face: theme.secondaryButtonBg,
				text: theme.buttonBg,
			};
	}
}

/**
 * `children`, `style` and `onPress` are left out of the inherited props because they are declared
 * anew in narrower forms, such as children that can't be a function.
 */
type MyButtonProps = Omit<PressableProps, "children" | "style" | "onPress"> & {
	children?: ReactNode;
	color?: MyButtonColor;
	onPress?: (event: GestureResponderEvent) => void;
	loading?: boolean;
	icon?: ReactNode;
	rightIcon?: ReactNode;
	/** Takes the place of the label. */
	textChildren?: ReactNode;
	style?: StyleProp<ViewStyle>;
	innerStyle?: StyleProp<ViewStyle>;
	textStyle?: StyleProp<TextStyle>;
	ref?: Ref<View>;
};

/** A raised button whose face sinks onto its base when touched. */
export function MyButton({
	children,
	color = "default",
	onPress,
	onPressIn,
	disabled,
	loading,
	icon,
	rightIcon,
	textChildren,
	style,
	innerStyle,
	textStyle,
	...rest
}: MyButtonProps) {
	const colors = buttonColors(color, useThemeContext());
	// The two plain colours get round corners, the branded ones nearly square corners. Base and
	// face share the value so that their outlines match.
	const borderRadius = color === "default" || color === "secondary" ? 16 : 5;
	// The face rests 4 points above its base; at 0 it covers the base exactly.
	const offset = useSharedValue(-FOOT);
	const dip = useAnimatedStyle(() => ({
		transform: [{ translateY: offset.value }],
	}));

	// The order of the props matters. `rest` follows the aria props, so a caller's own label wins,
	// but it stands before `disabled`, so it can't undo the block while loading. `dip` is the last
	// style, since a transform in `innerStyle` would otherwise stop the movement.
	return (
		<Surface
			ground={StyleSheet.flatten(innerStyle)?.backgroundColor ?? colors.face}
			style={[
				{
					backgroundColor: colors.base,
					borderRadius,
					boxShadow: `${edge}, 0px 2px 5px rgba(61, 59, 60, 0.1)`,
				},
				style,
			]}
		>
			<AnimatedPressable
				role="button"
				aria-label={
					loading && typeof children === "string" ? children : undefined
				}
				aria-busy={loading || undefined}
				{...rest}
				disabled={disabled || loading}
				onPressIn={(event) => {
					// The whole dip takes 200 ms and starts with the touch. The face comes up
					// again even while the finger stays down.
					offset.value = withSequence(
						withTiming(0, { duration: 100 }),
						withTiming(-FOOT, { duration: 100 }),
					);
					onPressIn?.(event);
				}}
				onPress={(event) => {
					// Without a handler there is no feedback either, though the face has already
					// dipped.
					if (!onPress) return;
					tapFeedback();
					onPress(event);
				}}
				style={[
					tw("flex-row items-center justify-center py-2 px-5"),
					{
						backgroundColor: colors.face,
						borderRadius,
						boxShadow: edge,
						minHeight: 44,
					},
					innerStyle,
					dip,
				]}
			>
				{icon}
				{loading ? (
					<ActivityIndicator color={colors.text} />
				) : (
					(textChildren ?? (
						<Text
							maxFontSizeMultiplier={MAX_FONT_SCALE}
							style={[
								tw("text-center text-sm"),
								{
									color: colors.text,
									flexShrink: 1,
									fontFamily: primaryFonts.regular,
									lineHeight: airyLine(
										StyleSheet.flatten(textStyle)?.fontSize ?? 14,
									),
								},
								textStyle,
							]}
						>
							{children}
						</Text>
					))
				)}
				{rightIcon}
			</AnimatedPressable>
		</Surface>
	);
}
