import { type ReactNode, useEffect, useRef } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel } from "#/ui/text/MyText";
import { darkTheme, mindColor, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

export const modalCardColor = "#353E50";

/**
 * A scrim over the opener. A tap anywhere on it, cards included, closes it. To a
 * screen reader it is no button, which would hide the texts inside: the hint is.
 */
export function Scrim(props: {
	darkness: number;
	closesOnTap?: boolean;
	/** Its content stands in the middle instead of near the top. */
	centred?: boolean;
	children: ReactNode;
}) {
	const { closesOnTap = true } = props;
	const nav = useNavigation();
	const { top } = useSafeAreaInsets();
	const scrim = useRef<View>(null);
	// A browser, unlike a phone, leaves a screen reader on the covered opener.
	useEffect(() => scrim.current?.focus(), []);
	return (
		<Pressable
			ref={scrim}
			role="dialog"
			aria-modal
			accessible={false}
			tabIndex={-1}
			onAccessibilityEscape={() => nav.goBack()}
			onPress={closesOnTap ? () => nav.goBack() : undefined}
			style={{
				alignItems: "center",
				backgroundColor: `rgba(0, 0, 0, ${props.darkness})`,
				cursor: "auto",
				flex: 1,
				justifyContent: props.centred ? "center" : undefined,
				outlineStyle: "solid",
				outlineWidth: 0,
				paddingTop: top + (props.centred ? 0 : 100),
			}}
		>
			{props.children}
		</Pressable>
	);
}

export function DismissHint(props: { delay: number }) {
	const nav = useNavigation();
	return (
		<FadeIn delay={props.delay} style={{ marginTop: 12 }}>
			<Pressable role="button" onPress={() => nav.goBack()}>
				<MyLabel white>
					{plovanText(
						"ui:tap_anywhere_to_dismiss_ae86b1e089",
						"Tap anywhere to dismiss",
					)}
				</MyLabel>
			</Pressable>
		</FadeIn>
	);
}

/** The dark card with a large icon over its upper edge. */
export function IconCard(props: {
	icon: ReactNode;
	children?: ReactNode;
	style?: StyleProp<ViewStyle>;
}) {
	return (
		<ThemeProvider theme={darkTheme}>
			<AppearanceAnimation
				style={[
					tw("px-5"),
					{ alignItems: "stretch", maxWidth: 448, width: "100%" },
					props.style,
				]}
			>
				<Card
					style={{
						backgroundColor: modalCardColor,
						borderColor: mindColor,
						borderWidth: 3,
					}}
				>
					<View style={[tw("items-center"), { marginTop: -80 }]}>
						{props.icon}
					</View>
					{props.children}
				</Card>
			</AppearanceAnimation>
		</ThemeProvider>
	);
}
