import { View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { plovanPlural, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { ActionButton } from "#/ui/buttons/ActionButton";
import { CurrencyDisplay, SmIcon, ZoltGemIcon } from "#/ui/currency";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { MyLabel } from "#/ui/text/MyText";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { buyDecoration, type DecorationOffer } from "./buyDecoration";

function Balances() {
	const { top } = useSafeAreaInsets();
	const { sm, zg } = useMainStore((main) => ({ sm: main.sm, zg: main.zg }));
	const arrived = useOneShotProgress(220);
	const sliding = useAnimatedStyle(() => ({
		transform: [{ translateY: (arrived.value - 1) * (top + 56) }],
	}));
	return (
		<Animated.View
			style={[
				tw("absolute top-0 w-full flex-row justify-center"),
				{
					backgroundColor: skevTheme.pageBg,
					gap: 24,
					paddingBottom: 12,
					paddingTop: top + 12,
				},
				sliding,
			]}
		>
			<ThemeProvider theme={skevTheme}>
				<CurrencyDisplay n={sm} dark />
				<CurrencyDisplay n={zg} zg dark />
			</ThemeProvider>
		</Animated.View>
	);
}

const button = { minWidth: 140, paddingHorizontal: 8 };

/** The two ways to pay for a locked decoration, above its sheet. */
export function BuyDecorationOptions(offer: DecorationOffer) {
	return (
		<>
			<Balances />
			<AppearanceAnimation
				style={[
					tw("items-center py-3"),
					// It reaches down behind the round corners of the sheet.
					{ marginBottom: -24, paddingBottom: 38 },
					{ backgroundColor: skevTheme.pageBg, gap: 8 },
				]}
			>
				<MyLabel white fs={14}>
					{plovanText("ui:unlock_for_b5d6a6c61f", "Unlock for")}
				</MyLabel>
				<View style={[tw("flex-row items-center"), { gap: 8 }]}>
					<ActionButton
						buttonType="Additive"
						leftIcon={<SmIcon width={20} height={20} />}
						style={button}
						onPress={() => buyDecoration(offer, "sm")}
					>
						{plovanText("ui:sm_60f8647349", "{{value1}} sm", {
							value1: offer.smPrice,
						})}
					</ActionButton>
					<MyLabel white fs={12}>
						{plovanText("ui:or_829e5b28af", "OR")}
					</MyLabel>
					<ActionButton
						buttonType="Fresh"
						leftIcon={<ZoltGemIcon />}
						style={button}
						onPress={() => buyDecoration(offer, "zg")}
					>
						{plovanPlural(
							"ui:gems_c7b763235d_count",
							"{{count}} gem",
							"{{count}} gems",
							offer.gemPrice,
						)}
					</ActionButton>
				</View>
			</AppearanceAnimation>
		</>
	);
}
