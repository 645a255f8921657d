/*
 * Draws the bar above the pet list: a button on the left, the pet count against the limit in the
 * middle and the search button on the right. The left side shows the sort button, or Cancel while
 * pets are being selected. Count, limit and sorting are read here, while the parent handles
 * cancelling and searching.
 */
import { StyleSheet, View } from "react-native";
import { usePetLimit } from "#/game/pets/petLimit";
import { displayPetSortKey, plovanText } from "#/i18n";
import { usePetStore } from "#/state/pets";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { SortArrow, sortByText } from "./PetSortBy";
import { searchText } from "./SearchBar";
import { sortInfoOf } from "./sortAndFilterPets";

/**
 * Shows the current sorting and opens PetSortBy, which writes the choice to the same store that is
 * read here. The key's name may shrink to stay on one line beside the arrow.
 */
function SortButton() {
	const navigation = useNavigation();
	const { sortKey, asc } = usePetStore(sortInfoOf);
	return (
		<Touchable
			reach={6}
			onPress={() => navigation.navigate("PetSortBy")}
			style={{ flexShrink: 1 }}
		>
			<MyLabel>{sortByText()}</MyLabel>
			<View style={[tw("flex-row items-center"), { gap: 2 }]}>
				<MyText
					fs={14}
					numberOfLines={1}
					adjustsFontSizeToFit
					style={{ flexShrink: 1 }}
				>
					{displayPetSortKey(sortKey)}
				</MyText>
				<SortArrow asc={asc} size={14} />
			</View>
		</Touchable>
	);
}

/**
 * The presence of onCancel is itself the switch to selection mode, so pass it just while
 * selecting.
 */
export function ListHeader(props: {
	/** Given while pets are being selected. */
	onCancel?: () => void;
	onSearch: () => void;
}) {
	// Selects the length rather than the array, as the header needs nothing else about the pets.
	const count = usePetStore(({ pets }) => pets.length);
	const limit = usePetLimit();
	return (
		<View style={styles.header}>
			<View style={[styles.side, { justifyContent: "flex-start" }]}>
				{props.onCancel ? (
					<Touchable
						reach={10}
						onPress={props.onCancel}
						style={[tw("flex-row items-center"), { gap: 4 }]}
					>
						<Icon name="close" size={20} />
						<MyText fs={14}>
							{plovanText("ui:cancel_19766ed6cc", "Cancel")}
						</MyText>
					</Touchable>
				) : (
					<SortButton />
				)}
			</View>
			<MyText role="heading" fs={12} secondary style={{ letterSpacing: 0.4 }}>
				{plovanText(
					"ui:nimbrels_e61baa8a81",
					"{{value1}}/{{value2}} NIMBRELS",
					{
						value1: count,
						value2: limit,
					},
				)}
			</MyText>
			<View style={[styles.side, { justifyContent: "flex-end" }]}>
				<Touchable label={searchText()} reach={10} onPress={props.onSearch}>
					<Icon name="magnify" size={26} />
				</Touchable>
			</View>
		</View>
	);
}

/**
 * Both sides take an equal flex share, which keeps the heading centred however wide the left
 * button grows.
 */
const styles = StyleSheet.create({
	header: {
		alignItems: "center",
		flexDirection: "row",
		gap: 6,
		minHeight: 60,
		paddingHorizontal: 16,
	},
	side: { flex: 1, flexDirection: "row" },
});
