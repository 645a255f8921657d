import type { ReactNode } from "react";
import { View } from "react-native";
import type { ItemId } from "#/data/itemIds";
import { plovanText } from "#/i18n";
import { MyButton } from "#/ui/buttons/MyButton";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";

/** The way out of a list in which the player has nothing to choose. */
export function VisitShopButton(props: {
	/** What the shop would have. */
	itemId: ItemId;
	/** A line under the title. */
	children?: ReactNode;
	onPress: () => void;
}) {
	return (
		<MyButton
			onPress={props.onPress}
			style={tw("w-full max-w-sm")}
			innerStyle={tw("gap-3 px-4 py-3")}
			icon={<ItemSprite itemId={props.itemId} frameSize={56} />}
			textChildren={
				<View style={tw("flex-1")}>
					<MyText fs={16}>
						{plovanText("ui:visit_the_shop_ee92d3c484", "Visit the shop")}
					</MyText>
					{props.children && (
						<MyText fs={12} secondary>
							{props.children}
						</MyText>
					)}
				</View>
			}
		/>
	);
}
