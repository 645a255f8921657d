import type { ReactNode } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanText, usePlovanLanguage } from "#/i18n";
import { Card } from "#/ui/layout/Card";
import { AppearanceAnimation, FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel } from "#/ui/text/MyText";
import { darkTheme, mindColor, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";

export const modalCardColor = "#353E50";

/** A scrim over the opener. A tap anywhere on it, cards included, closes it. */
export function Scrim(props: { darkness: number; children: ReactNode }) {
	const nav = useNavigation();
	const { top } = useSafeAreaInsets();
	return (
		<Pressable
			role="button"
			aria-label={dismissText()}
			onPress={() => nav.goBack()}
			style={{
				alignItems: "center",
				backgroundColor: `rgba(0, 0, 0, ${props.darkness})`,
				cursor: "auto",
				flex: 1,
				paddingTop: top + 100,
			}}
		>
			{props.children}
		</Pressable>
	);
}

const dismissText = () =>
	plovanText(
		"ui:tap_anywhere_to_dismiss_ae86b1e089",
		"Tap anywhere to dismiss",
	);

export function DismissHint(props: { delay: number }) {
	usePlovanLanguage();
	return (
		<FadeIn delay={props.delay} style={{ marginTop: 12 }}>
			<MyLabel white style={{ opacity: 0.8 }}>
				{dismissText()}
			</MyLabel>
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
