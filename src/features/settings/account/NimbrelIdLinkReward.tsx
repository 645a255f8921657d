import { View } from "react-native";
import { NIMBREL_ID_REWARD } from "#/data/prices";
import { plovanText } from "#/i18n";
import { ZoltGemIcon } from "#/ui/currency";
import { hexToOpacityRGBA } from "#/ui/formats";
import { MyText } from "#/ui/text/MyText";
import { zoltSecondaryColor } from "#/ui/theme";
import { tw } from "#/ui/tw";

/** Tells what linking a Nimbrel ID brings. */
export function NimbrelIdLinkReward() {
	return (
		<View
			style={[
				tw("flex-row items-center mb-3 px-4 py-3 rounded-2xl border"),
				{
					backgroundColor: hexToOpacityRGBA(zoltSecondaryColor, 0.16),
					borderColor: hexToOpacityRGBA(zoltSecondaryColor, 0.5),
					gap: 12,
					marginHorizontal: 16,
				},
			]}
		>
			<View style={{ flex: 1 }}>
				<MyText fs={16}>
					{plovanText(
						"ui:link_your_nimbrel_id_99ab63c11d",
						"Link your Nimbrel ID",
					)}
				</MyText>
				<MyText fs={14} quiet={0.85}>
					{plovanText("ui:get_200_gems_5e33e844f5", "Get {{amount}} gems", {
						amount: NIMBREL_ID_REWARD,
					})}
				</MyText>
			</View>
			<ZoltGemIcon size={44} />
		</View>
	);
}
