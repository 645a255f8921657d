/*
 * Lets the player narrow the pet list by typed text, suggestions and chosen filters. The parent
 * owns the filter; this bar keeps the raw text and hands over a cleaned form after a short pause.
 * Values chosen on the PetFilterBy screens arrive through the temporary filter store and are
 * merged into the same filter. Each active choice appears as a chip that removes it when pressed.
 */
import {
	type Dispatch,
	type SetStateAction,
	useEffect,
	useMemo,
	useState,
} from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { formatPlovanNumber, plovanText, usePlovanLanguage } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Input } from "#/ui/forms/Input";
import { usePendingStep } from "#/ui/hooks/timers";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { primaryColors, secondaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { GreenChip, greenChipInk } from "./GreenChip";
import { choicesOf, type PetFilter, useTmpFilterStore } from "./petFilter";
import {
	choiceOfSuggestion,
	describeChoice,
	getPlovanSearchSuggestionLabel,
	getPlovanSearchSuggestions,
} from "./searchSuggestions";

/**
 * Milliseconds between typing and searching, so that the list need not be filtered at every
 * letter.
 */
const SEARCH_DELAY = 250;

export const searchText = () => plovanText("ui:search_49c266baaa", "Search");

export function SearchBar(props: {
	onSearch: (text: string) => void;
	onHide: () => void;
	filter: PetFilter;
	setFilter: Dispatch<SetStateAction<PetFilter>>;
	/**
	 * Shown with the status role, so screen readers can announce a new count while the focus stays
	 * in the field.
	 */
	numPetsReturned: number;
	highContrastMode: boolean;
}) {
	const { onSearch, filter, setFilter, highContrastMode } = props;
	const language = usePlovanLanguage();
	const navigation = useNavigation();
	const search = usePendingStep({ whileCovered: true });
	// Kept apart from filter.name because the field must show exactly what was typed, capitals and
	// spaces included.
	const [text, setText] = useState("");
	// biome-ignore lint/correctness/useExhaustiveDependencies: they match the names in the player's language
	const suggestions = useMemo(
		() => getPlovanSearchSuggestions(filter.name ?? ""),
		[filter.name, language],
	);
	// Stays subscribed while the PetFilterBy screens are open above, and hears changes made after
	// mounting. Spreading over the old filter replaces the same kind and leaves the others. The
	// arrow returns the unsubscribe function, which the effect uses as its cleanup.
	useEffect(
		() =>
			useTmpFilterStore.subscribe(({ tmpFilter }) =>
				setFilter((old) => ({ ...old, ...tmpFilter })),
			),
		[setFilter],
	);

	// Updates the field at once and delays just the search. Typing " Luna " keeps the spaces on
	// screen, and "luna" goes to onSearch.
	function type(typed: string) {
		setText(typed);
		search.plan(() => onSearch(typed.toLowerCase().trim()), SEARCH_DELAY);
	}
	function clear() {
		// Must come before the empty search; a step still pending would otherwise bring the old
		// text back into the list up to 250 ms later.
		search.cancel();
		setText("");
		onSearch("");
	}
	// Turns a suggested word into a filter choice. The typed text is cleared first, as it would
	// otherwise go on narrowing the list beside the new filter.
	function takeSuggestion(word: string) {
		clear();
		const choice = choiceOfSuggestion(word);
		// The choice is a pair of kind and value. The updater form builds on whatever clear has
		// just queued instead of overwriting it. A word that yields no choice merely clears the
		// text.
		if (choice) setFilter((old) => ({ ...old, [choice[0]]: choice[1] }));
	}

	// False outside high contrast mode, which a style list ignores, so the chip keeps its own
	// green.
	const chip = highContrastMode && { backgroundColor: primaryColors[800] };
	const ink = highContrastMode ? "#fff" : primaryColors[900];
	// The kind serves as the chip's key, as a filter holds at most one value per kind. Pressing a
	// chip copies the filter without that kind and leaves the rest alone.
	const choices = choicesOf(filter);
	return (
		<FadeIn duration={200} style={styles.bar}>
			<View style={tw("flex-row items-center px-3")}>
				<Touchable
					label={plovanText("ui:close_search_55656b5e43", "Close search")}
					onPress={props.onHide}
					style={styles.iconButton}
				>
					<Icon name="arrow-left" />
				</Touchable>
				<View style={tw("flex-1 justify-center ml-2")}>
					<Input
						autoFocus
						noBottomMargin
						aria-label={searchText()}
						autoCapitalize="words"
						autoCorrect={false}
						enterKeyHint="search"
						value={text}
						onChangeText={type}
						leftIcon={<Icon name="magnify" size={22} color={ink} />}
						customBgColor={
							highContrastMode ? primaryColors[800] : secondaryColors[300]
						}
						style={{ borderRadius: 22, color: ink, paddingRight: 44 }}
					/>
					{text !== "" && (
						<Touchable
							label={plovanText("ui:clear_search_3b7ea51793", "Clear search")}
							onPress={clear}
							style={[styles.iconButton, { position: "absolute", right: 0 }]}
						>
							<Icon name="close-circle" size={20} color={ink} />
						</Touchable>
					)}
				</View>
			</View>
			<ScrollView
				horizontal
				showsHorizontalScrollIndicator={false}
				keyboardShouldPersistTaps="always"
				contentContainerStyle={styles.chips}
			>
				<MyText role="status" fs={14} secondary style={styles.count}>
					{formatPlovanNumber(props.numPetsReturned)}
				</MyText>
				<Touchable onPress={() => navigation.navigate("PetFilterBy", {})}>
					<GreenChip
						text={plovanText("ui:filter_638e249f4a", "Filter")}
						icon={<Icon name="filter-variant" size={18} color={greenChipInk} />}
						style={chip}
					/>
				</Touchable>
				{suggestions.map((word) => (
					<Touchable key={word} onPress={() => takeSuggestion(word)}>
						<GreenChip
							text={getPlovanSearchSuggestionLabel(word)}
							style={chip}
						/>
					</Touchable>
				))}
			</ScrollView>
			{choices.length > 0 && (
				<View style={[styles.chips, { flexWrap: "wrap" }]}>
					{choices.map((choice) => (
						<Touchable
							key={choice[0]}
							label={plovanText(
								"ui:remove_filter_2a9801e5ac",
								"Remove filter {{name}}",
								{ name: describeChoice(choice) },
							)}
							onPress={() => setFilter(({ [choice[0]]: _, ...rest }) => rest)}
						>
							<GreenChip
								text={describeChoice(choice)}
								rightIcon={<Icon name="close" size={16} color={greenChipInk} />}
								style={chip}
							/>
						</Touchable>
					))}
				</View>
			)}
		</FadeIn>
	);
}

/**
 * The 44 of iconButton matches the input's right padding, which keeps typed text from running
 * under the clear button. Change the two together.
 */
const styles = StyleSheet.create({
	bar: { gap: 8, paddingVertical: 8 },
	iconButton: {
		alignItems: "center",
		height: 44,
		justifyContent: "center",
		width: 44,
	},
	chips: {
		alignItems: "center",
		flexDirection: "row",
		gap: 8,
		paddingHorizontal: 12,
	},
	count: { minWidth: 44, textAlign: "center" },
});
