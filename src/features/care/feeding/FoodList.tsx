import { useMemo } from "react";
import { FlatList, View } from "react-native";
import { OnWaves, usePetTint } from "#/components/pet/petTheme";
import { VisitShopButton } from "#/components/shop/VisitShopButton";
import { ItemId } from "#/data/itemIds";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { letMouseDrag } from "#/platform/dragScroll";
import { useMainStore } from "#/state/main";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { FoodCard } from "./FoodCard";
import { listFoods } from "./feed";

const CARD_WIDTH = 200;

function NoFood({ pet, special }: { pet: Pet; special: boolean }) {
	const navigation = useNavigation();
	const color = usePetTint(pet);
	return (
		<View style={[tw("flex-1 items-center justify-center px-5"), { gap: 20 }]}>
			<OnWaves pet={pet}>
				<MyText style={[tw("text-center"), { color }]}>
					{special
						? plovanText(
								"ui:you_have_no_special_foods_206088e781",
								"You have no special foods.",
							)
						: plovanText("ui:you_have_no_food_a3d4ca7772", "You have no food.")}
				</MyText>
			</OnWaves>
			<VisitShopButton
				itemId={ItemId["New York pizza"]}
				onPress={() =>
					navigation.navigate("ItemShopModal", {
						showMushrooms: pet.interactions > 0,
					})
				}
			>
				{plovanText(
					"ui:use_your_skev_matter_to_7f3a32aafd",
					"Use your skev matter to buy some food.",
				)}
			</VisitShopButton>
		</View>
	);
}

export function FoodList(props: {
	pet: Pet;
	special: boolean;
	onPress: (itemId: ItemId) => void;
}) {
	const { pet, special } = props;
	const inventory = useMainStore(({ items }) => items);
	const foods = useMemo(
		() => listFoods(inventory, pet.id, special),
		[inventory, pet.id, special],
	);
	if (foods.length === 0) return <NoFood pet={pet} special={special} />;
	return (
		<FlatList
			// Each list opens at its beginning.
			key={String(special)}
			ref={(list) => letMouseDrag(list?.getScrollableNode())}
			horizontal
			showsHorizontalScrollIndicator={false}
			initialNumToRender={4}
			style={{ flexGrow: 0 }}
			contentContainerStyle={[
				tw("gap-3 px-4 py-2 justify-center"),
				{ flexGrow: 1 },
			]}
			data={foods}
			keyExtractor={({ itemId }) => String(itemId)}
			renderItem={({ item }) => (
				<FoodCard
					{...item}
					isWild={!pet.interactions}
					width={CARD_WIDTH}
					onPress={props.onPress}
				/>
			)}
		/>
	);
}
