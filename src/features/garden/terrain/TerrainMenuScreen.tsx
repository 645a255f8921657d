import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { BgId } from "#/data/ids";
import { plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { CurrencyDisplay } from "#/ui/currency";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Page } from "#/ui/layout/Card";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { tw } from "#/ui/tw";
import { SideList } from "../SideList";
import { TerrainCard } from "./TerrainCard";
import { terrainPages } from "./terrains";
import { unlockTerrain } from "./unlockTerrain";

/** Where the world stands, and where else it could. */
export function TerrainMenuScreen() {
	const navigation = useNavigation();
	const { top, bottom } = useSafeAreaInsets();
	const { bgId, bgs, starterId, sm, zg } = useMainStore(
		({ bgId, bgs, starterId, sm, zg }) => ({ bgId, bgs, starterId, sm, zg }),
	);

	const relocate = usePressOnce((to: BgId | null) => {
		useMainStore.getState().set({ bgId: to });
		navigation.goBack();
	});
	const buy = usePressOnce(async (wanted: BgId) => {
		tapFeedback();
		await unlockTerrain(wanted);
		// Free again for the next terrain.
		return false;
	});

	return (
		<Page
			style={[tw("flex-1"), { paddingTop: top + 8, paddingBottom: bottom }]}
		>
			<LeftArrow lightMode overrideTop={top + 6} />
			<View style={tw("items-center gap-3")}>
				<Chip role="heading">
					{plovanText("ui:terrain_5dd6e0396c", "Terrain")}
				</Chip>
				<MyText style={tw("mt-1 px-4 text-center")}>
					{plovanText(
						"ui:where_would_you_like_to_c022fa5425",
						"Where would you like to go?",
					)}
				</MyText>
				<View style={tw("flex-row gap-3")}>
					<CurrencyDisplay n={sm} />
					<CurrencyDisplay n={zg} zg />
				</View>
			</View>
			<View style={tw("flex-1 justify-center")}>
				<View>
					<SideList
						data={terrainPages(starterId)}
						keyExtractor={String}
						initialNumToRender={2}
						renderItem={({ item }, width) => (
							<TerrainCard
								bgId={item}
								starterId={starterId}
								width={width}
								isCurrentLocation={item === bgId}
								owned={item === null || bgs.includes(item)}
								onBuy={() => item !== null && buy(item)}
								onRelocate={() => relocate(item)}
							/>
						)}
					/>
				</View>
			</View>
		</Page>
	);
}
