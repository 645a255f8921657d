/*
 * Takes the place of the chat bar once the monthly limit is reached, and sells more messages for
 * gems. The button starts buyAfterAsking, which gets the price, the question, a check that the
 * offer still holds, and what to do when it is paid.
 */
import { View } from "react-native";
import { BONUS_PRICE } from "#/data/prices";
import { buyAfterAsking } from "#/game/money/buyAfterAsking";
import { alertNotEnoughGems } from "#/game/money/notEnough";
import {
	formatPlovanNumber,
	PlovanRichText,
	plovanPlural,
	plovanText,
} from "#/i18n";
import { trackEvent } from "#/platform/analytics";
import { useGeneralStore } from "#/state/general";
import { MyButton } from "#/ui/buttons/MyButton";
import { ZgText } from "#/ui/currency";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { darkTheme, primaryColors, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { BONUS_MESSAGES, isLimitReached } from "./allowance";

/**
 * Stands outside the component, so it reads the store with getState at the moment it is needed
 * instead of through a hook.
 */
const unlock = () =>
	buyAfterAsking({
		price: BONUS_PRICE,
		message: plovanPlural(
			"ui:unlock_for_400_gems_cbfbc03d0d_count",
			"Unlock for {{count}} gem.",
			"Unlock for {{count}} gems.",
			BONUS_PRICE.zg,
		),
		// Checks the present state and not the one that was drawn, as the limit may have been
		// lifted while the question was open.
		isForSale: () => isLimitReached(useGeneralStore.getState()),
		receive() {
			// Sets the bonus to a fixed number and doesn't add to what is there. That fits an
			// offer which holds only while the limit is reached.
			useGeneralStore.getState().set({ bonusPetMsgs: BONUS_MESSAGES });
			trackEvent("PetChatUnlock");
		},
		tellTooDear: alertNotEnoughGems,
	});

export function LimitPanel() {
	// The panel has a dark background whatever the pet's colours are, so it brings the dark theme
	// for the texts inside it.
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
