/*
 * Lists the rewards it gets as route params, one card to each, over a darkened page. It pays
 * nothing itself: claimDailyQuestReward has granted them before the route opens, so closing the
 * screen early loses nothing. The cards come in one after another, as the delay grows by 300 a
 * place: 0, 300, 600. A reward with sm shows its formatted amount, while an item shows its name
 * alone.
 */
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { formatPlovanNumber, PlovanRichText, plovanText } from "#/i18n";
import { DarkenOverlay } from "#/ui/backgrounds/DarkenOverlay";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { AmountText } from "#/ui/currency";
import { Page } from "#/ui/layout/Card";
import { useRouteParams } from "#/ui/navigation/navigation";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { skevTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { Amount, RewardRow, rewardName } from "../rewards";

/** Shows what the score bar has just paid. */
export function QuestRewardScreen() {
	const { rewards } = useRouteParams("QuestReward");
	// Added to the header's margin, so that the title keeps its distance of 40 below a status bar
	// or notch.
	const { top } = useSafeAreaInsets();
	return (
		<ThemeProvider theme={skevTheme}>
			<StatusBar barStyle="light-content" />
			<Page style={tw("flex-1")}>
				<DarkenOverlay />
				<ShopHeader marginTop={top + 40}>
					{plovanText("ui:rewards_0e39d2e701", "REWARDS")}
				</ShopHeader>
				<View style={tw("items-center gap-3 px-4")}>
					{rewards.map((reward, place) => (
						<RewardRow
							key={rewardName(reward)}
							reward={reward}
							pictureSize={40}
							delay={place * 300}
						>
							{"sm" in reward ? (
								<PlovanRichText
									i18nKey="0_0_1_skev_matter_b302e57b0c"
									defaults="<0>+{{value1}}</0><1>skev matter</1>"
									values={{ value1: formatPlovanNumber(reward.sm) }}
									components={{
										0: <Amount />,
										1: <AmountText fs={14} />,
									}}
								/>
							) : (
								rewardName(reward)
							)}
						</RewardRow>
					))}
				</View>
				<DoneButton />
			</Page>
		</ThemeProvider>
	);
}
