import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { useEffect, useMemo, useRef, useState } from "react";
import { Keyboard, KeyboardAvoidingView, StyleSheet } from "react-native";
import { isKnownSpecies } from "#/data/dex";
import { PetSortKey, TutProgress } from "#/data/ids";
import type { Pet } from "#/data/pet";
import { advanceTutorial } from "#/game/tutorial/advanceTutorial";
import { plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { usePetStore } from "#/state/pets";
import { CloseMainMenuButton, DoneButton } from "#/ui/buttons/roundButtons";
import { useLatest } from "#/ui/hooks/useLatest";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import {
	darkTheme,
	lightTheme,
	secondaryColors,
	ThemeProvider,
} from "#/ui/theme";
import { tw } from "#/ui/tw";
import { ListHeader } from "./ListHeader";
import { columnsFor, PetTile } from "./PetTile";
import type { PetFilter } from "./petFilter";
import { SearchBar } from "./SearchBar";
import { sortAndFilterPets, sortInfoOf } from "./sortAndFilterPets";
import { useLetGoSelection } from "./useLetGoSelection";

const MARGIN = 8;

/** The pets that the player keeps: to browse, to let go, or with `onPick` to choose one. */
export function ViewNimbrelsScreen(props: {
	onPick?: (pet: Pet) => void;
	/** Pets that aren't offered for picking. */
	petIds?: readonly (string | null | undefined)[];
}) {
	const { onPick, petIds } = props;
	const isPicking = !!onPick;
	const navigation = useNavigation();
	const pets = usePetStore((state) => state.pets);
	const sortInfo = usePetStore(sortInfoOf);
	const highContrastMode = useGeneralStore((state) => state.highContrastMode);
	const [isSearching, setSearching] = useState(false);
	const [filter, setFilter] = useState<PetFilter>({});
	const selection = useLetGoSelection(pets);
	const isSelecting = selection.ids.length > 0;
	const { width } = useViewDimensions();
	const columns = columnsFor(width);
	const padding = useBottomListPadding();

	useEffect(() => {
		advanceTutorial(TutProgress.viewNimbrels);
	}, []);

	const rows = useMemo(
		() =>
			sortAndFilterPets({
				pets: isPicking
					? pets.filter((pet) => isKnownSpecies(pet.speciesId))
					: pets,
				filter,
				sortInfo,
				petIdsToFilterOut: isPicking ? petIds?.flatMap((id) => id || []) : [],
			}),
		[pets, filter, sortInfo, isPicking, petIds],
	);

	const list = useRef<FlashListRef<Pet>>(null);
	// biome-ignore lint/correctness/useExhaustiveDependencies: another order is read from its top
	useEffect(() => {
		list.current?.scrollToOffset({ offset: 0, animated: false });
	}, [filter, sortInfo]);

	const onPress = useLatest((pet: Pet) => {
		if (onPick) return onPick(pet);
		if (isSelecting) return void selection.toggle(pet, false);
		void tapFeedback();
		Keyboard.dismiss();
		navigation.navigate("ViewPet", { petId: pet.id, filter });
	});
	const onLongPress = useLatest((pet: Pet) => {
		if (!isPicking) void selection.toggle(pet, true);
	});

	function hideSearch() {
		setSearching(false);
		selection.clear();
		setFilter({});
	}
	function letGo() {
		void tapFeedback({ key: "letGo" });
		navigation.navigate("MultiLetGoReward", { ids: selection.ids });
	}

	const highlight = secondaryColors[highContrastMode ? 650 : 400];
	return (
		<ThemeProvider theme={highContrastMode ? darkTheme : lightTheme}>
			<ModalWrapper
				fullscreen
				noClose
				bgColor={highContrastMode ? undefined : secondaryColors[500]}
			>
				{isSearching ? (
					<SearchBar
						{...{ filter, setFilter, highContrastMode }}
						numPetsReturned={rows.length}
						onSearch={(name) => setFilter((old) => ({ ...old, name }))}
						onHide={hideSearch}
					/>
				) : (
					<ListHeader
						onCancel={isSelecting ? selection.clear : undefined}
						onSearch={() => setSearching(true)}
					/>
				)}
				<KeyboardAvoidingView
					behavior="padding"
					enabled={isSearching}
					style={tw("flex-1")}
				>
					<FlashList
						ref={list}
						data={rows}
						numColumns={columns}
						keyExtractor={idOf}
						keyboardShouldPersistTaps="always"
						maintainVisibleContentPosition={{ disabled: true }}
						contentContainerStyle={{ ...padding, paddingHorizontal: MARGIN }}
						ListEmptyComponent={
							<MyText secondary style={styles.empty}>
								{plovanText(
									"ui:nobody_here_fits_that_85c0489ccc",
									"Nobody here fits that.",
								)}
							</MyText>
						}
						renderItem={({ item }) => (
							// The tiles stay light: most pets are black.
							<ThemeProvider theme={lightTheme}>
								<PetTile
									pet={item}
									width={Math.floor((width - 2 * MARGIN) / columns)}
									highlight={
										selection.marks.get(item.id) ? highlight : undefined
									}
									shadow={!isPicking}
									showElement={
										isPicking || sortInfo.sortKey === PetSortKey.Element
									}
									{...{ onPress, onLongPress }}
								/>
							</ThemeProvider>
						)}
					/>
				</KeyboardAvoidingView>
				{isSelecting ? (
					<DoneButton
						letGo
						text={plovanText("ui:let_go_f3aa653638", "Let go {{value1}}", {
							value1: selection.ids.length,
						})}
						onPress={letGo}
					/>
				) : (
					<CloseMainMenuButton noEntering />
				)}
			</ModalWrapper>
		</ThemeProvider>
	);
}

const idOf = (pet: Pet) => pet.id;

const styles = StyleSheet.create({
	empty: { padding: 48, textAlign: "center" },
});
