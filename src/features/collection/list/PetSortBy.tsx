/*
 * Lists the sort keys and writes the chosen one to the pet store, then goes back. The current key
 * carries an arrow for its direction, and choosing it again reverses that direction. The label and
 * the arrow are exported for the list header, so both places show the sorting alike.
 */
import { ScrollView, View } from "react-native";
import { PetSortKey } from "#/data/ids";
import { SpeciesId } from "#/data/species";
import { Vivid } from "#/data/vivids";
import { displayPetSortKey, plovanText } from "#/i18n";
import { usePetStore } from "#/state/pets";
import { SettingsCell } from "#/ui/forms/SettingsCell";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { Icon, type IconName } from "#/ui/icons/Icon";
import { ModalWrapper } from "#/ui/layout/ModalWrapper";
import { useBottomListPadding } from "#/ui/layout/menuButtonPoint";
import { useNavigation } from "#/ui/navigation/navigation";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { sortInfoOf } from "./sortAndFilterPets";

/**
 * The order here is the order on the screen. A key without an icon name, as Species has, gets the
 * speciesSign sprite instead.
 */
const rows: [PetSortKey, IconName?][] = [
	[PetSortKey.Recent, "clock-outline"],
	[PetSortKey.Favorite, "star"],
	[PetSortKey.Name, "sort-alphabetical-variant"],
	[PetSortKey.Vivid, "shimmer"],
	[PetSortKey.Species],
	[PetSortKey.Stage, "format-list-numbered"],
	[PetSortKey.Level, "numeric"],
	[PetSortKey["Likes to"], "heart-outline"],
	[PetSortKey["Relative size"], "resize"],
	[PetSortKey.Element, "fire"],
];

const speciesSign = {
	speciesId: SpeciesId.Anxious,
	stage: 3,
	isVivid: true,
	variant: Vivid.Abstruse,
};

/**
 * A function, so the text is looked up at each use and can follow a change of language.
 */
export const sortByText = () => plovanText("ui:sort_by_c9129025bd", "Sort by");

/** Points the way in which the values grow. */
export function SortArrow({ asc, size }: { asc: boolean; size?: number }) {
	// Ascending puts the smallest value first, so the values grow downwards and the arrow points
	// down.
	return (
		<View
			collapsable={false}
			role="img"
			aria-label={
				asc
					? plovanText("ui:ascending_f8ad0148b8", "ascending")
					: plovanText("ui:descending_21c1f31f24", "descending")
			}
		>
			<Icon name={asc ? "arrow-down" : "arrow-up"} size={size} />
		</View>
	);
}

export function PetSortBy() {
	const navigation = useNavigation();
	const current = usePetStore(sortInfoOf);
	const padding = useBottomListPadding();
	const choose = usePressOnce((sortKey: PetSortKey) => {
		// A newly chosen key starts descending. Level while Level is already descending gives
		// ascending, a third choice gives descending again, and moving to Name starts at
		// descending whatever Level had.
		const asc = sortKey === current.sortKey && !current.asc;
		// Key and direction are written together, so the list is not sorted by a new key in the
		// old direction in between.
		usePetStore.setState({ sortBy: { sortKey, asc } });
		navigation.goBack();
	});
	return (
		<ThemeProvider theme={lightTheme}>
			<ModalWrapper title={sortByText()}>
				<ScrollView contentContainerStyle={padding}>
					{rows.map(([key, glyph]) => (
						<SettingsCell
							key={key}
							title={displayPetSortKey(key)}
							icon={
								glyph ? (
									<Icon name={glyph} color="#0000004d" />
								) : (
									<PetSprite pet={speciesSign} size={24} />
								)
							}
							rightIcon={
								key === current.sortKey && (
									<View style={{ marginLeft: "auto" }}>
										<SortArrow asc={current.asc} />
									</View>
								)
							}
							onPress={() => choose(key)}
						/>
					))}
				</ScrollView>
			</ModalWrapper>
		</ThemeProvider>
	);
}
