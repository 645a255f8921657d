/*
 * Layout pieces shared by screens: a padded scroll view, two surfaces that close on an outside
 * press, and small ornaments. Both surfaces take their press handler from one hook, which falls
 * back to going back in navigation. The pieces hold no state of their own; colours come from
 * props, the theme context or constants, and sizes are mostly fixed here.
 */
import type { ReactNode } from "react";
import {
	Pressable,
	ScrollView,
	type ScrollViewProps,
	type StyleProp,
	StyleSheet,
	View,
	type ViewProps,
	type ViewStyle,
} from "react-native";
import Svg, { Path } from "react-native-svg";
import { plovanText } from "#/i18n";
import { Card } from "./Card";
import { useBottomListPadding, useNav } from "./layout";
import { MyLabel, MyText } from "./text";
import { heartColor, heartSecondaryColor, useThemeContext } from "./theme";
import { tw } from "./tw";

/** A scroll view whose end comes out from under the round bottom button. */
export function MaybeScroll({
	bounces = false,
	contentContainerStyle,
	...rest
}: ScrollViewProps) {
	const padding = useBottomListPadding();
	// The order of props decides who wins. The scroll indicator can be switched on again by the
	// caller, but overScrollMode follows from bounces and replaces one passed in. The caller's
	// content style comes after the padding, so a paddingBottom given there can override it.
	return (
		<ScrollView
			showsVerticalScrollIndicator={false}
			{...rest}
			bounces={bounces}
			overScrollMode={bounces ? "auto" : "never"}
			contentContainerStyle={[padding, contentContainerStyle]}
		/>
	);
}

type OutsideProps = {
	children?: ReactNode;
	/** Takes the place of going back. */
	onPress?: () => void;
};

/**
 * The navigation hook runs even when onPress is given, because hooks must be called in the same
 * order at every render. With an onPress, goBack is not called at all, so that handler has to do
 * the closing itself.
 */
function useOutsidePress({ onPress }: OutsideProps) {
	const nav = useNav();
	return onPress ?? (() => nav.goBack());
}

/** Dims what lies behind and centres what it holds. Any press that no child takes closes. */
export function Backdrop(
	props: OutsideProps & { style?: StyleProp<ViewStyle> },
) {
	// The children sit inside the Pressable, so a press on plain text or an empty view among them
	// closes too. The caller's style comes last and may replace the dimming colour or the
	// centring.
	return (
		<Pressable
			// Screen readers and keyboards find the buttons inside, not the backdrop.
			accessible={false}
			focusable={false}
			onPress={useOutsidePress(props)}
			style={[
				StyleSheet.absoluteFill,
				tw("items-center justify-center px-4"),
				{ backgroundColor: "rgba(0, 0, 0,.2)", cursor: "auto" },
				props.style,
			]}
		>
			{props.children}
		</Pressable>
	);
}

/** Fills its parent. A press beside its children closes. */
export function TapOutsideGoBack(props: OutsideProps) {
	// Here the Pressable is a sibling laid under the children, not their parent, so a press on a
	// child is not passed up to it, even when the child has no handler.
	return (
		<View style={StyleSheet.absoluteFill}>
			<Pressable
				role="button"
				aria-label={plovanText("ui:go_back_6aadac2f2b", "Go back")}
				onPress={useOutsidePress(props)}
				style={[StyleSheet.absoluteFill, { cursor: "auto", zIndex: 0 }]}
			/>
			{props.children}
		</View>
	);
}

export function CardSpacer(props: ViewProps) {
	// The style is set after the spread and merges props.style, so a caller can change the height
	// without losing the full width.
	return <View {...props} style={[tw("w-full h-4"), props.style]} />;
}

/**
 * The opacity applies to the whole view, so the colour shows at a tenth of its strength. With the
 * default margins it takes 16 + 1 + 16 = 33 units of height.
 */
export function LineSeparator(props: {
	color?: string;
	marginVertical?: number;
}) {
	const { color = "#fff", marginVertical = 16 } = props;
	return (
		<View
			style={{
				backgroundColor: color,
				height: 1,
				marginVertical,
				opacity: 0.1,
			}}
		/>
	);
}

export function SpeechBox(props: { children?: ReactNode }) {
	const { cardBg } = useThemeContext();
	// The tail is 60 high and hangs 30 below the box, so the box's lower edge crosses it at 30.
	// Its tip reaches 46, which leaves 16 showing. Being absolute it takes no room in the layout,
	// so what follows needs a gap.
	return (
		<View style={{ maxWidth: 320, width: "100%" }}>
			<Svg
				width={60}
				height={60}
				viewBox="0 0 60 60"
				style={{ alignSelf: "center", bottom: -30, position: "absolute" }}
			>
				<Path
					d="M14 20h32q4 0 2 4L33 44q-3 4-6 0L12 24q-2-4 2-4z"
					fill={cardBg}
				/>
			</Svg>
			<Card flat>
				<MyText fs={16}>{props.children}</MyText>
			</Card>
		</View>
	);
}

function BannerTip({ mirrored }: { mirrored?: boolean }) {
	// The notch is cut into the left edge, and scaleX turns it to the right for the other end. Of
	// the 25 units of width, 10 stick out and 15 lie under the ribbon.
	return (
		<Svg
			width={25}
			height={25}
			viewBox="0 0 25 25"
			style={[
				{ position: "absolute", top: 10 },
				mirrored ? { right: -10, transform: [{ scaleX: -1 }] } : { left: -10 },
			]}
		>
			<Path d="M0 0h25v25H0l6.5-12.5z" fill={heartSecondaryColor} />
		</Svg>
	);
}

/** A ribbon with a heading on it. */
export function ShopHeader(props: {
	children?: ReactNode;
	marginTop?: number;
	marginBottom?: number;
}) {
	const { marginTop = 12, marginBottom = 24 } = props;
	// The inner view is only as wide as the heading, which lets the tips hang on the ribbon's ends
	// instead of the screen's edges. The ribbon's zIndex keeps it above both tips.
	return (
		<View
			style={[
				tw("w-full flex-row justify-center"),
				{ marginBottom, marginTop },
			]}
		>
			<View>
				<BannerTip />
				<BannerTip mirrored />
				<View
					style={[
						tw("px-3 py-1"),
						{ backgroundColor: heartColor, borderRadius: 4, zIndex: 1 },
					]}
				>
					<MyLabel white fs={14} role="heading">
						{props.children}
					</MyLabel>
				</View>
			</View>
		</View>
	);
}
