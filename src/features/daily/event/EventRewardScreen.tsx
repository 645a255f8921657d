/*
 * Celebrates one reward with a large picture, followed by a row with its amount and name. The
 * reward arrives complete in the route params, so opening the screen again pays nothing.
 */
import { StatusBar } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { formatPlovanNumber } from "#/i18n";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { AmountText } from "#/ui/currency";
import { Page } from "#/ui/layout/Card";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { useRouteParams } from "#/ui/navigation/navigation";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import {
	Amount,
	type Reward,
	RewardPicture,
	RewardRow,
	rewardAmount,
	rewardName,
} from "../rewards";

/**
 * An item shows its quantity only if it has one, and then its name. A currency has no item id, and
 * shows its amount with a plus sign.
 */
function Words({ reward }: { reward: Reward }) {
	const amount = formatPlovanNumber(rewardAmount(reward));
	if (reward.itemId) {
		return (
			<>
				{reward.quantity !== undefined && <Amount>{amount}</Amount>}
				{rewardName(reward)}
			</>
		);
	}
	// The flag picks between the two currencies: a reward without zg is drawn as the other one.
	return (
		<>
			<Amount>+{amount}</Amount>
			<AmountText fs={14} zg={!!reward.zg}>
				{rewardName(reward)}
			</AmountText>
		</>
	);
}

/** Shows a gift of the event, which is already paid. */
export function EventRewardScreen() {
	// The params are the very reward that claiming gave back, with no wrapper around it.
	const reward = useRouteParams("EventReward");
	// The picture enters after 200 ms and the row after 600, so the words follow the gift.
	const { top } = useSafeAreaInsets();
	return (
		<ThemeProvider theme={darkTheme}>
			<StatusBar barStyle="light-content" />
			<Page
				style={[
					tw("flex-1 items-center px-4"),
					{ gap: 24, paddingTop: top + 20 },
				]}
			>
				<AppearanceAnimation delay={200} style={{ height: 200, width: 200 }}>
					<MildSuccessAnimation delay={200} />
					<RewardPicture reward={reward} size={200} />
				</AppearanceAnimation>
				<RewardRow
					reward={reward}
					pictureSize={reward.itemId ? 30 : 40}
					delay={600}
				>
					<Words reward={reward} />
				</RewardRow>
				<DoneButton />
			</Page>
		</ThemeProvider>
	);
}
