import { StyleSheet, View } from "react-native";
import { ItemCard } from "#/components/shop/ItemCard";
import { ItemType } from "#/data/itemIds";
import type { Item } from "#/data/items";
import type { ShopFields } from "#/state/shop";
import { rarityToColor } from "#/ui/currency";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { ItemSprite } from "#/ui/sprites/ItemSprite";
import { PointedTag } from "#/ui/text/tags";
import { UNLIMITED } from "./buyGood";
import { Price, rarityLabel, StockLine } from "./goodTexts";
import { offerOf } from "./stock";

const PICTURE = 120;

function GoodCard(props: {
	item: Item;
	price: number;
	supply: number;
	/** None for a good that never runs out. */
	remaining?: number;
	/** The picture comes in anew when it changes. */
	entrance: string;
}) {
	const { item, price, supply, remaining } = props;
	const navigation = useNavigation();
	const isSoldOut = remaining !== undefined && remaining <= 0;
	const isTagged = item.type !== ItemType.food && !item.zoltCost;
	return (
		<View style={styles.card}>
			<ItemCard
				name={item.name}
				disabled={isSoldOut}
				onPress={() => {
					void tapFeedback();
					navigation.navigate("BuyItem", { supply, itemId: item.id, price });
				}}
				style={{ flexGrow: 1 }}
				pictureSize={PICTURE}
				picture={
					<AppearanceAnimation key={props.entrance}>
						<ItemSprite itemId={item.id} frameSize={PICTURE} />
					</AppearanceAnimation>
				}
				footer={
					<View style={styles.footer}>
						{remaining !== undefined && (
							<StockLine remaining={remaining} fs={12} />
						)}
						<Price item={item} sm={price} fs={16} />
					</View>
				}
			/>
			{/* Beside the card, to lie over a wide hat. */}
			{isTagged && (
				<View
					pointerEvents="none"
					style={[styles.tag, isSoldOut && { opacity: 0.4 }]}
				>
					<PointedTag
						tiny
						noNegativeMargin
						text={rarityLabel(item.rarity)}
						color={rarityToColor[item.rarity]}
					/>
				</View>
			)}
		</View>
	);
}

/** One of today's goods. */
export function ItemShopCard(
	props: { item: Item; seed: string } & Pick<
		ShopFields,
		"boughtMap" | "lastRefresh"
	>,
) {
	const { item } = props;
	const offer = offerOf(item, props.seed);
	return (
		<GoodCard
			item={item}
			{...offer}
			remaining={offer.supply - (props.boughtMap[item.id] ?? 0)}
			entrance={`${item.id} ${props.lastRefresh}`}
		/>
	);
}

/** A good that is always there, for gems. */
export function PermaShopCard({ item }: { item: Item }) {
	return (
		<GoodCard
			item={item}
			price={item.zoltCost ?? 0}
			supply={UNLIMITED}
			entrance={String(item.id)}
		/>
	);
}

const styles = StyleSheet.create({
	card: { maxWidth: 200, paddingHorizontal: 8, width: "50%" },
	tag: { left: 4, position: "absolute", top: PICTURE - 24 },
	footer: {
		alignItems: "center",
		columnGap: 12,
		flexDirection: "row",
		flexWrap: "wrap",
		justifyContent: "center",
	},
});
