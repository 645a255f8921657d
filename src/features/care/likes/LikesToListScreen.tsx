/*
 * Shows a pet's stat total and preference above the list of preferences discovered so far. The pet
 * comes from the route and the discoveries from the general store; discoveryList turns both into
 * the entries, the count and the opening position, and PreferenceEntry draws each entry. The
 * rarity tag and the rows explain themselves in the same alert screen, with odds from oddsOf.
 */
import { FlashList } from "@shopify/flash-list";
import { useMemo } from "react";
import { StatusBar, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Pet } from "#/data/pet";
import {
	getPetPreferenceDisplay,
	getPetPreferenceId,
	getPetPrefRarity,
	getStatTotal,
} from "#/game/pets/preferences";
import {
	formatPlovanNumber,
	getRarityName,
	plovanDataMessage,
	plovanMessage,
	plovanText,
} from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { rarityToColor } from "#/ui/currency";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { PointedTag } from "#/ui/text/tags";
import { darkTheme, ThemeProvider } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { DuskBackground } from "./DuskBackground";
import { discoveryList, PREFERENCE_COUNT } from "./discovery";
import { oddsOf, PreferenceEntry } from "./PreferenceEntry";

function RarityTag({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const rarity = getPetPrefRarity(pet);
	function explain() {
		tapFeedback({ key: "modal" });
		// The title is passed on as a message with the rarity nested as another message, not as
		// finished text.
		navigation.navigate("AlertModal", {
			title: plovanMessage(
				"ui:this_preference_is_fcf15742cd",
				"This preference is {{value1}}.",
				{
					value1: plovanDataMessage({ kind: "rarity", id: rarity }),
				},
			),
			desc: oddsOf(getPetPreferenceId(pet)),
		});
	}
	return (
		<PointedTag
			right
			text={getRarityName(rarity)}
			color={rarityToColor[rarity]}
			onPress={explain}
		/>
	);
}

/** Every preference that the player has met, opened at this pet's. */
export function LikesToListScreen() {
	const navigation = useNavigation();
	const { pet, pop2 } = useRouteParams("LikesToList");
	const { top } = useSafeAreaInsets();
	const padding = useBottomListPadding();
	// discoverPreference replaces this map instead of changing it in place, so a new discovery
	// gives a new object and the memo below runs again.
	const likesToMap = useGeneralStore((general) => general.likesToMap);
	// For a total of 40 with 5 and 40 known, the entries are a heading and the rows 5 to 40, and
	// the list opens at index 36, which is the row of 40.
	const { entries, discovered, openingIndex } = useMemo(
		() => discoveryList(pet, likesToMap),
		[pet, likesToMap],
	);
	// The count in the header takes in discovered rows only, while the list also holds the unknown
	// ones between them. An opening index of 0 is passed as undefined, so the list simply starts
	// at its top. The item type is "string" for a heading and "object" for a row, which keeps
	// FlashList from recycling one as the other, as their heights and contents differ.
	return (
		<ThemeProvider theme={darkTheme}>
			<View style={[tw("flex-1 overflow-hidden"), { paddingTop: top + 16 }]}>
				<StatusBar barStyle="light-content" />
				<DuskBackground />
				<View style={tw("flex-row items-center justify-between px-5")}>
					<MyLabel quiet={1} fs={12}>
						{plovanText(
							"ui:discovered_e2d394001e",
							"{{value1}}/{{value2}} DISCOVERED",
							{ value1: discovered, value2: PREFERENCE_COUNT },
						)}
					</MyLabel>
					<RarityTag pet={pet} />
				</View>
				<View style={tw("flex-row items-center gap-3 px-4 mb-2")}>
					<PetSprite pet={pet} size={120} shadow underText />
					<View style={tw("flex-1")}>
						<MyText fs={24}>{formatPlovanNumber(getStatTotal(pet))}</MyText>
						<MyText fs={16}>{getPetPreferenceDisplay(pet)}</MyText>
					</View>
				</View>
				<FlashList
					data={entries}
					initialScrollIndex={openingIndex || undefined}
					keyExtractor={(entry) =>
						typeof entry === "string" ? entry : `${entry.id}`
					}
					getItemType={(entry) => typeof entry}
					renderItem={({ item }) => <PreferenceEntry entry={item} />}
					showsVerticalScrollIndicator={false}
					contentContainerStyle={{ ...padding, paddingHorizontal: 16 }}
				/>
				<CloseMainMenuButton
					onPress={() => {
						tapFeedback();
						// Coming from the reward screen, pop2 is set and that screen is closed as
						// well, so the player doesn't land on its Next button again.
						navigation.pop(pop2 ? 2 : 1);
					}}
				/>
			</View>
		</ThemeProvider>
	);
}
