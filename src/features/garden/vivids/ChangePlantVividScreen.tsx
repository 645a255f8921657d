import { useState } from "react";
import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { vividSwitchPrice } from "#/data/prices";
import type { Vivid } from "#/data/vivids";
import { buyAfterAsking } from "#/game/money/buyAfterAsking";
import { alertNotEnoughSm } from "#/game/money/notEnough";
import { getVividName, PlovanRichText, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { usePlantStore } from "#/state/plants";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { Touchable } from "#/ui/buttons/Touchable";
import { CurrencyDisplay, SmText } from "#/ui/currency";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Page } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PlantSprite } from "#/ui/sprites/PlantSprite";
import { MyText } from "#/ui/text/MyText";
import { secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { readActivePlant } from "../activePlant";
import { withActivePlant } from "../withActivePlant";
import { loggedVivids } from "./plantVivids";

const nameOf = (vivid?: Vivid) =>
	vivid === undefined
		? plovanText("ui:notification.defaultChannel", "Default")
		: getVividName(vivid);

/** Back to the plant's own colours, or to a vivid that it has worn. */
export const ChangePlantVividScreen = withActivePlant(
	function ChangePlantVivid({ plant }) {
		const { plantId, stage } = plant;
		const navigation = useNavigation();
		const { top } = useSafeAreaInsets();
		const listPadding = useBottomListPadding();
		const size = Math.min(useViewDimensions().width, 700) / 3;
		const sm = useMainStore((main) => main.sm);
		const [cells] = useState<{ vivid?: Vivid }[]>(() => [
			{},
			...loggedVivids(plantId).map((vivid) => ({ vivid })),
		]);

		const switchTo = usePressOnce((vivid?: Vivid) => {
			tapFeedback();
			return buyAfterAsking({
				price: { sm: vividSwitchPrice },
				title: plovanText("ui:switch_to_bae10104bd", "Switch to {{value1}}?", {
					value1: nameOf(vivid),
				}),
				message: plovanText(
					"ui:this_will_cost_100sm_3aa4db78cb",
					"This will cost {{amount}}sm.",
					{ amount: vividSwitchPrice },
				),
				yes: plovanText("ui:confirm_eebdd24a77", "Confirm"),
				isForSale: () => readActivePlant(plantId) !== undefined,
				receive() {
					usePlantStore.getState().updateActivePlant(plantId, { vivid });
					navigation.goBack();
				},
				tellTooDear: alertNotEnoughSm,
			});
		});

		return (
			<Page
				style={[
					tw("flex-1 items-center"),
					{ backgroundColor: secondaryColors[500], paddingTop: top + 16 },
				]}
			>
				<View>
					<CurrencyDisplay n={sm} />
				</View>
				<MyText style={tw("p-4 text-center")}>
					<PlovanRichText
						i18nKey="switch_back_to_a_previous_3d2ee0b516"
						defaults="Switch back to a previous vivid for<0/>."
						components={[
							<MyText key="price">
								{" "}
								<SmText sm={vividSwitchPrice} />
							</MyText>,
						]}
					/>
				</MyText>
				<FlatList
					data={cells}
					numColumns={3}
					initialNumToRender={5}
					windowSize={3}
					keyExtractor={({ vivid }) => String(vivid)}
					showsVerticalScrollIndicator={false}
					style={{ width: 3 * size }}
					contentContainerStyle={listPadding}
					renderItem={({ item: { vivid } }) => (
						<Touchable
							onPress={() => switchTo(vivid)}
							style={{ alignItems: "center", height: size + 20, width: size }}
						>
							<PlantSprite
								plant={{ plantId, stage, vivid }}
								frameSize={size - 12}
							/>
							<MyText fs={14} numberOfLines={1} adjustsFontSizeToFit>
								{nameOf(vivid)}
							</MyText>
						</Touchable>
					)}
				/>
				<CloseMainMenuButton />
			</Page>
		);
	},
);
