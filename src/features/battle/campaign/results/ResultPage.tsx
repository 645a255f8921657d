import { type ReactNode, useId } from "react";
import { ScrollView, StatusBar, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import type { Pet } from "#/data/pet";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { Page } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { FadeIn } from "#/ui/motion/entrance";
import { darkTheme, lightTheme, skevTheme, ThemeProvider } from "#/ui/theme";

/** The caption above the round button. */
const CAPTION_HEIGHT = 32;

interface ResultPageProps {
	/** Its waves fill the page. A restored world may have taken it away. */
	pet: Pet | undefined;
	/** In the Skev's colours, instead of those that suit the pet. */
	skev?: boolean;
	veiled?: boolean;
	/** After each change of it, the second tap of a double tap is ignored. */
	phase?: string;
	/** The round button at the bottom. */
	button?: ReactNode;
	children: ReactNode;
}

/** The page of the screens after a battle: a centred column over a pet's waves. */
export function ResultPage({
	pet,
	skev,
	veiled,
	phase,
	button,
	children,
}: ResultPageProps) {
	const insets = useSafeAreaInsets();
	const { paddingBottom } = useBottomListPadding();
	const isDark = !pet || pet.isVivid;
	const petTheme = isDark ? darkTheme : lightTheme;
	return (
		<ThemeProvider theme={skev ? skevTheme : petTheme}>
			<Page style={styles.page}>
				<StatusBar
					barStyle={skev || isDark ? "light-content" : "dark-content"}
				/>
				{pet && <WaveBg pet={pet} />}
				{veiled && <Veil />}
				<ScrollView
					// Ends above the button, which is as white as the cards.
					style={!!button && { marginBottom: paddingBottom + CAPTION_HEIGHT }}
					bounces={false}
					overScrollMode="never"
					showsVerticalScrollIndicator={false}
					contentContainerStyle={[
						styles.column,
						{
							paddingTop: insets.top + 12,
							paddingBottom: (button ? 0 : insets.bottom) + 16,
						},
					]}
				>
					{children}
				</ScrollView>
				{button}
				<DoubleTapShield
					key={phase}
					pointerEvents="box-none"
					style={styles.shield}
				/>
			</Page>
		</ThemeProvider>
	);
}

function Veil() {
	const id = useId();
	return (
		<FadeIn
			duration={1500}
			pointerEvents="none"
			style={StyleSheet.absoluteFill}
		>
			<Svg width="100%" height="100%">
				<Defs>
					<LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
						<Stop offset={0.1} stopColor={skevTheme.pageBg} stopOpacity={0.1} />
						<Stop offset={0.9} stopColor={skevTheme.pageBg} stopOpacity={0.5} />
					</LinearGradient>
				</Defs>
				<Rect width="100%" height="100%" fill={`url(#${id})`} />
			</Svg>
		</FadeIn>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	column: { alignItems: "center", flexGrow: 1, paddingHorizontal: 16 },
	shield: { inset: 0, position: "absolute", zIndex: 3 },
});
