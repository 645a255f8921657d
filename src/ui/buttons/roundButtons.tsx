/*
 * The round buttons that finish or close a page, and the arrow that leads back. The round ones are
 * held by AtMenuButton at the height of the menu button, so they appear where the user's thumb
 * already goes. Without a handler from the caller they give tap feedback and go back in the
 * navigation. The Android branches adjust position, icon and visibility to that platform.
 */
import type { ReactNode } from "react";
import {
	ActivityIndicator,
	type StyleProp,
	StyleSheet,
	type TextStyle,
	View,
	type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { isAndroid } from "#/platform/build";
import { Icon } from "../icons/Icon";
import { menuIconSize, useMenuButtonPoint } from "../layout/menuButtonPoint";
import { useIsKeyboardOpen } from "../layout/useIsKeyboardOpen";
import { FocusInAnimation } from "../motion/entrance";
import { Pointer } from "../motion/Pointer";
import { useNavigation } from "../navigation/navigation";
import { SvgLetGoIcon } from "../pictures/symbols";
import { tapFeedback } from "../sound/tapFeedback";
import { MyText } from "../text/MyText";
import { lightTheme, primaryColors } from "../theme";
import { tw } from "../tw";
import { Touchable } from "./Touchable";

/**
 * A function rather than a constant, so the text is looked up at the time of drawing and not when
 * the module loads.
 */
export const closeText = () => plovanText("ui:close_7d9eb7acb1", "Close");

/** The default press of a round button. */
function useGoBackWithFeedback() {
	const nav = useNavigation();
	return () => {
		tapFeedback();
		nav.goBack();
	};
}

/** Holds a round button where the world's menu button is. */
function AtMenuButton(props: {
	lift?: number;
	zIndex: number;
	still?: boolean;
	children: ReactNode;
}) {
	const { y } = useMenuButtonPoint();
	// The strip spans the full width to centre the button. With "box-none" the strip itself takes
	// no touches, so the page on both sides of the button stays usable.
	const place: ViewStyle = {
		alignItems: "center",
		bottom: y + (props.lift ?? 0),
		left: 0,
		position: "absolute",
		right: 0,
		zIndex: props.zIndex,
	};
	// `still` picks a plain view in place of the animated one. Switching it while mounted changes
	// the component type and so mounts the button anew.
	return props.still ? (
		<View pointerEvents="box-none" style={place}>
			{props.children}
		</View>
	) : (
		<FocusInAnimation pointerEvents="box-none" style={place}>
			{props.children}
		</FocusInAnimation>
	);
}

/**
 * A height equal to the width makes the fully rounded shape a circle.
 */
const face = (size: number, backgroundColor: string) => [
	tw("items-center justify-center rounded-full shadow-md"),
	{ backgroundColor, height: size, width: size },
];

type DoneButtonProps = {
	/** Takes the place of going back, and of its feedback. */
	onPress?: () => void;
	text?: string;
	arrowRight?: boolean;
	letGo?: boolean;
	icon?: ReactNode;
	iconColor?: string;
	/** A hand that points at the button. */
	pointer?: boolean;
	loading?: boolean;
	disabled?: boolean;
	textStyle?: TextStyle;
	/** Passed by the creature list, and ignored: the button stays in the middle. */
	rightSide?: boolean;
};

export function DoneButton({
	onPress,
	text,
	arrowRight,
	letGo,
	icon,
	iconColor = lightTheme.textColor,
	pointer,
	loading,
	disabled,
	textStyle,
}: DoneButtonProps) {
	const goBack = useGoBackWithFeedback();
	const iconSize = menuIconSize - 20;
	// Drawn above the button and also given as its spoken label, so both say the same even when
	// the icon is replaced.
	const caption = text ?? plovanText("ui:done_11a6767d56", "Done");

	// The first match wins: spinner, then the caller's icon, then the let-go picture, then arrow
	// or check. `iconColor` has no effect on a spinner or on a caller's own icon.
	function drawIcon() {
		if (loading) return <ActivityIndicator size={iconSize} color="black" />;
		if (icon) return icon;
		if (letGo) {
			return (
				<SvgLetGoIcon width={iconSize} height={iconSize} fill={iconColor} />
			);
		}
		return (
			<Icon
				name={arrowRight ? "chevron-right" : "check"}
				size={iconSize}
				color={iconColor}
			/>
		);
	}

	// The caption and the pointer are children of the Touchable, so they dim with it when pressed.
	// A given `onPress` replaces going back altogether, and loading blocks both.
	return (
		<AtMenuButton lift={isAndroid ? 20 : 0} zIndex={2}>
			<Touchable
				label={caption}
				disabled={disabled || loading}
				aria-busy={loading || undefined}
				onPress={onPress ?? goBack}
				style={face(menuIconSize, lightTheme.chipBg)}
			>
				{pointer && <Pointer size={100} style={{ top: -150 }} />}
				<View style={styles.captionPlace}>
					<MyText style={[styles.caption, textStyle]}>{caption}</MyText>
				</View>
				{drawIcon()}
			</Touchable>
		</AtMenuButton>
	);
}

type CloseMainMenuButtonProps = {
	/** Takes the place of going back, and of its feedback. */
	onPress?: () => void;
	small?: boolean;
	/** Appears without its entrance animation. */
	noEntering?: boolean;
};

export function CloseMainMenuButton({
	onPress,
	small,
	noEntering,
}: CloseMainMenuButtonProps) {
	const goBack = useGoBackWithFeedback();
	const isKeyboardOpen = useIsKeyboardOpen();
	// On Android the button disappears while the keyboard is open. The check stands after the
	// hooks because React needs the same hooks to run in each render.
	if (isAndroid && isKeyboardOpen) return null;
	// The icon is 20 points smaller than the circle, so the small button of 48 has an icon of 28.
	const size = small ? 48 : menuIconSize;
	return (
		<AtMenuButton zIndex={1002} still={noEntering}>
			<Touchable
				label={closeText()}
				onPress={onPress ?? goBack}
				style={face(size, lightTheme.chipBg)}
			>
				<Icon name="close" size={size - 20} color={lightTheme.textColor} />
			</Touchable>
		</AtMenuButton>
	);
}

/** The close button of a page: it follows the page's theme. */
export function ClosePageButton(props: { color: string; iconColor: string }) {
	// Takes no handler of its own: this button can only go back, and it appears without the
	// entrance animation.
	const goBack = useGoBackWithFeedback();
	return (
		<AtMenuButton zIndex={2} still>
			<Touchable
				label={closeText()}
				onPress={goBack}
				style={face(menuIconSize, props.color)}
			>
				<Icon name="close" size={menuIconSize - 20} color={props.iconColor} />
			</Touchable>
		</AtMenuButton>
	);
}

type LeftArrowProps = {
	onPress?: () => void;
	/** Dark, for light backgrounds. */
	lightMode?: boolean;
	/** Distance from the top, instead of the safe area's. */
	overrideTop?: number;
	style?: StyleProp<ViewStyle>;
};

/** Back, in the top left corner. */
export function LeftArrow({
	onPress,
	lightMode,
	overrideTop,
	style,
}: LeftArrowProps) {
	// The arrow goes back without the tap feedback that the round buttons give.
	const nav = useNavigation();
	const insets = useSafeAreaInsets();
	// An `overrideTop` of 0 is respected and puts the arrow at the very top; only a missing value
	// falls back to the safe area. `style` comes last and can move the arrow elsewhere.
	return (
		<View
			style={[
				{
					left: 0,
					position: "absolute",
					top: overrideTop ?? insets.top,
					zIndex: 1,
				},
				style,
			]}
		>
			<Touchable
				label={plovanText("ui:go_back_6aadac2f2b", "Go back")}
				onPress={onPress ?? (() => nav.goBack())}
				style={{ height: 45, width: 45 }}
			>
				<Icon
					name={isAndroid ? "arrow-left" : "chevron-left"}
					size={isAndroid ? 24 : 32}
					color={lightMode ? primaryColors[800] : "#fff"}
					style={{ marginLeft: isAndroid ? 16 : 0, marginTop: 6 }}
				/>
			</Touchable>
		</View>
	);
}

/**
 * The caption is wider than its button, so `left` centres it by hand: half the button minus half
 * of 140. For a button of 60 that is -40, and the caption reaches from -40 to 100 around the
 * middle at 30. Changing `width` means changing the 70 with it.
 */
const styles = StyleSheet.create({
	// Sits on its lower end, so that a second line grows upwards.
	captionPlace: {
		alignItems: "center",
		bottom: menuIconSize + 10,
		left: menuIconSize / 2 - 70,
		position: "absolute",
		width: 140,
	},
	// Readable over whatever the page shows there.
	caption: {
		backgroundColor: primaryColors[900],
		borderRadius: 14,
		color: primaryColors[50],
		overflow: "hidden",
		paddingHorizontal: 14,
		paddingVertical: 4,
		textAlign: "center",
	},
});
