/*
 * Dresses a pet in local state and previews it on the sprite; the stores change only when Done is
 * pressed, so leaving another way drops the choice. The tabs pick a slot, and the cards built from
 * getOffers put an item, or none, into it. Done passes the whole outfit to saveOutfit and goes
 * back. The pet comes from the route, as it was handed over, while the inventory is read live.
 */
import { useState } from "react";
import { FlatList, StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { hatOverhang } from "#/art/sprites/itemPositions";
import { PetTheme } from "#/components/pet/petTheme";
import { VisitShopButton } from "#/components/shop/VisitShopButton";
import { ItemId } from "#/data/itemIds";
import { getItemName, plovanText } from "#/i18n";
import { letMouseDrag } from "#/platform/dragScroll";
import { useMainStore } from "#/state/main";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { Toggle } from "#/ui/forms/Toggle";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { tw } from "#/ui/tw";
import {
	getOffers,
	type Slot,
	saveOutfit,
	type WornItems,
	wornIn,
} from "./outfit";
import { PetItemCard } from "./PetItemCard";

/** What the tabs, the cards and the caption of the round button need under the pet. */
const WARDROBE_HEIGHT = 260;

export function CustomizePetScreen() {
	const { pet } = useRouteParams("CustomizePet");
	const navigation = useNavigation();
	// The || also replaces an inset of 0, so a screen without a notch still gets a margin of 20.
	const paddingTop = useSafeAreaInsets().top || 20;
	const { paddingBottom } = useBottomListPadding();
	const { width, height } = useViewDimensions();
	const inventory = useMainStore((state) => state.items);
	const [slot, setSlot] = useState<Slot>("headItemId");
	// Holds both slots at once, so switching tabs keeps what was chosen in the other one.
	const [outfit, setOutfit] = useState<WornItems>({
		headItemId: pet.headItemId,
		neckItemId: pet.neckItemId,
	});
	// Once true it stays true, even if the player returns to the first outfit; saveOutfit counts
	// such a try for the quest.
	const [picked, setPicked] = useState(false);
	const chosen = wornIn(outfit, slot);
	// Three cards fit side by side up to a width of 525, where the cap of 175 takes over; a width
	// of 390 gives 130.
	const cardWidth = Math.min(width / 3, 175);
	const room = height - paddingTop - paddingBottom - WARDROBE_HEIGHT;
	// Hats come and go here, so the tallest has its room from the start.
	const hat = hatOverhang(pet.speciesId, pet.stage);
	// The overhang is a fraction of the sprite's size, so pet and hat together need size * (1 +
	// hat). With a room of 420 and an overhang of 0.4 that allows 300, which is also the upper
	// limit.
	const size = Math.min(width - 40, room / (1 + hat), 300);

	function choose(itemId?: ItemId) {
		// Choosing none, or pressing the card already chosen, does not count as picking.
		if (itemId !== undefined && itemId !== chosen) setPicked(true);
		setOutfit((now) => ({ ...now, [slot]: itemId }));
	}

	const done = usePressOnce(() => {
		saveOutfit(pet.id, outfit, picked);
		navigation.goBack();
	});

	// The list's key holds slot and width, so a change of either mounts a new list, scrolled to
	// its start. Card counts come from stock, choice and the pet's first outfit: an item with 2 in
	// stock shows 1 when newly chosen, still 2 when worn from the start and kept (2 - 1 + 1), and
	// 3 when worn from the start and taken off.
	return (
		<PetTheme pet={pet}>
			<View style={[tw("flex-1 overflow-hidden"), { zIndex: 0 }]}>
				<StatusBar barStyle={pet.isVivid ? "light-content" : "dark-content"} />
				<WaveBg pet={pet} squeeze />
				<View
					style={[
						tw("items-center"),
						{
							paddingTop:
								paddingTop + Math.max(hat * size, Math.max(room - 300, 0) / 2),
						},
					]}
				>
					<PetSprite pet={{ ...pet, ...outfit }} size={size} bounce shadow />
				</View>
				<Toggle<Slot>
					dark={pet.isVivid}
					value={slot}
					onSwitch={({ value }) => setSlot(value)}
					options={[
						{
							value: "headItemId",
							label: plovanText("ui:head_9bb0aacc6d", "Head"),
						},
						{
							value: "neckItemId",
							label: plovanText("ui:neck_6b27a97151", "Neck"),
						},
					]}
				/>
				<FlatList
					key={`${slot} ${width}`}
					ref={(list) => letMouseDrag(list?.getScrollableNode())}
					role="radiogroup"
					horizontal
					showsHorizontalScrollIndicator={false}
					initialNumToRender={4}
					windowSize={5}
					contentContainerStyle={{
						alignItems: "flex-start",
						paddingHorizontal: 10,
					}}
					data={getOffers(slot, pet, inventory)}
					keyExtractor={({ itemId }) => String(itemId)}
					ListHeaderComponent={
						<PetItemCard
							text={plovanText("ui:none_140bedbf9c", "none")}
							active={chosen === undefined}
							width={cardWidth}
							onPress={() => choose()}
						/>
					}
					ListEmptyComponent={
						<View
							style={{
								marginTop: cardWidth / 3 + 12,
								width: 2 * cardWidth - 20,
							}}
						>
							<VisitShopButton
								itemId={
									slot === "headItemId"
										? ItemId["Top hat"]
										: ItemId["Red ribbon scarf"]
								}
								onPress={() => navigation.navigate("ItemShop")}
							/>
						</View>
					}
					renderItem={({ item: { itemId, quantity } }) => (
						<PetItemCard
							itemId={itemId}
							text={getItemName(itemId)}
							// What the inventory will hold once this outfit is saved.
							quantity={
								quantity -
								Number(itemId === chosen) +
								Number(itemId === pet[slot])
							}
							active={itemId === chosen}
							width={cardWidth}
							onPress={() => choose(itemId)}
						/>
					)}
				/>
				<DoneButton onPress={done} />
			</View>
		</PetTheme>
	);
}
