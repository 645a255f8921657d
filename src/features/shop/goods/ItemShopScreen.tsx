import { useRoute } from "@react-navigation/native";
import { FlashList } from "@shopify/flash-list";
import { useLayoutEffect, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePlovanLanguage } from "#/i18n";
import { bookShopUrl } from "#/platform/buildSettings";
import { useGeneralStore } from "#/state/general";
import { useShopStore } from "#/state/shop";
import { CloseMainMenuButton, LeftArrow } from "#/ui/buttons/roundButtons";
import { Page } from "#/ui/layout/Card";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useRouteParams } from "#/ui/navigation/navigation";
import { ShopHeader } from "#/ui/text/ShopHeader";
import { Balances } from "./goodTexts";
import { PlushieBanner } from "./PlushieBanner";
import { ShopRefresh } from "./ShopRefresh";
import { ItemShopCard, PermaShopCard } from "./shopCards";
import { getShopRows, type ShopRow, ShopRowType } from "./shopRows";
import { restockIfDue } from "./stock";

export function ItemShopScreen() {
	const language = usePlovanLanguage();
	const isFull = useRoute().name === "ItemShop";
	const showMushrooms = useRouteParams("ItemShopModal")?.showMushrooms;
	const { top, bottom } = useSafeAreaInsets();
	const overButton = useBottomListPadding();
	const { width } = useViewDimensions();
	const { itemIds, boughtMap, lastRefresh } = useShopStore((state) => state);
	const showsBook =
		!useGeneralStore(({ hideBanner }) => hideBanner.book) && !!bookShopUrl;

	// Before the first frame, so that yesterday's goods never show.
	useLayoutEffect(restockIfDue, []);

	// biome-ignore lint/correctness/useExhaustiveDependencies: the rows hold texts of the language
	const rows = useMemo(
		() => getShopRows({ itemIds, isFull, showMushrooms, showsBook }),
		[itemIds, isFull, showMushrooms, showsBook, language],
	);

	function drawRow(row: ShopRow) {
		switch (row.type) {
			case ShopRowType.PlushieBanner:
				return <PlushieBanner />;
			case ShopRowType.Banner:
				return (
					<ShopHeader marginTop={16} marginBottom={12}>
						{row.text}
					</ShopHeader>
				);
			case ShopRowType.Refresh:
				return <ShopRefresh />;
			default:
				return (
					<View style={styles.goods}>
						{row.items.map((item) =>
							row.type === ShopRowType.PermaRow ? (
								<PermaShopCard key={item.id} item={item} />
							) : (
								<ItemShopCard
									key={item.id}
									{...{ item, boughtMap, lastRefresh }}
									seed={lastRefresh}
								/>
							),
						)}
					</View>
				);
		}
	}

	return (
		<Page style={{ flex: 1, paddingTop: top }}>
			<Balances />
			{isFull && <LeftArrow lightMode overrideTop={top + 6} />}
			<FlashList
				key={width}
				data={rows}
				getItemType={({ type }) => type}
				renderItem={({ item }) => drawRow(item)}
				showsVerticalScrollIndicator={false}
				contentContainerStyle={
					isFull ? { paddingBottom: 60 + bottom } : overButton
				}
			/>
			{!isFull && <CloseMainMenuButton />}
		</Page>
	);
}

const styles = StyleSheet.create({
	goods: {
		alignSelf: "center",
		flexDirection: "row",
		justifyContent: "center",
		maxWidth: 400,
		paddingBottom: 16,
		paddingHorizontal: 8,
		width: "100%",
	},
});
