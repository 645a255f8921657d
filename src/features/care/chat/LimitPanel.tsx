import { View } from "react-native";
import { canAfford } from "#/game/money/paying";
import { formatPlovanNumber, PlovanRichText, plovanText } from "#/i18n";
import { showAlert } from "#/platform/alerts";
import { confirm } from "#/ui/ask";
import { MyButton } from "#/ui/buttons/MyButton";
import { ZgText } from "#/ui/currency";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { darkTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { BONUS_MESSAGES, BONUS_PRICE, buyBonusMessages } from "./allowance";

async function unlock() {
	if (canAfford(BONUS_PRICE)) {
		const isWanted = await confirm({
			title: plovanText("ui:confirm_eebdd24a77", "Confirm"),
			message: plovanText(
				"ui:unlock_for_400_gems_cbfbc03d0d",
				"Unlock for 400 gems.",
			),
			yes: plovanText("ui:unlock_4ac709aa58", "Unlock"),
			no: plovanText("ui:cancel_19766ed6cc", "Cancel"),
		});
		if (!isWanted || buyBonusMessages()) return;
	}
	showAlert(plovanText("ui:not_enough_gems_8e375deb05", "Not enough gems."));
}

export function LimitPanel() {
	return (
		<ThemeProvider theme={darkTheme}>
			<View
				style={[
					tw("items-center"),
					{
						margin: 12,
						paddingHorizontal: 16,
						paddingBottom: 16,
						gap: 12,
						borderRadius: 20,
						backgroundColor: primaryColors[1100],
					},
				]}
			>
				<Chip style={{ marginTop: -14 }}>
					{plovanText(
						"ui:monthly_limit_reached_2dfb022e1b",
						"Monthly limit reached",
					)}
				</Chip>
				<MyText style={tw("text-center")}>
					{plovanText(
						"ui:want_to_chat_with_your_483fc08891",
						"Want to chat with your pet more this month?",
					)}
				</MyText>
				<MyButton onPress={unlock}>
					<PlovanRichText
						i18nKey="chat.unlockPrice"
						defaults="<0>Unlock for </0><1/>"
						components={[
							<MyText key="words" />,
							<ZgText key="price" zg={BONUS_PRICE.zg} />,
						]}
					/>
				</MyButton>
				<MyLabel>
					{plovanText(
						"ui:get_more_messages_06c3cd6499",
						"Get {{value1}} more messages",
						{ value1: formatPlovanNumber(BONUS_MESSAGES) },
					)}
				</MyLabel>
			</View>
		</ThemeProvider>
	);
}
