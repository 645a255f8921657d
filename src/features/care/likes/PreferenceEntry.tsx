/*
 * Draws one entry of the list built by discoveryList, either a section heading or a preference
 * row. A discovered row is coloured by rarity and opens an alert with its rarity and odds when
 * pressed; an undiscovered one shows only its number and question marks. oddsOf also serves the
 * tag on the list screen, so both tell the same odds.
 */
import { StyleSheet, View } from "react-native";
import { Rarity } from "#/data/elements";
import { prefTotalMap, TRAIT_COMBINATIONS } from "#/game/pets/preferences";
import {
	formatPlovanNumber,
	getPreferenceText,
	plovanDataMessage,
	plovanMessage,
	plovanPluralMessage,
	plovanText,
	transformPlovanMessage,
} from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { useNavigation } from "#/ui/navigation/navigation";
import { tapFeedback } from "#/ui/sound/tapFeedback";
import { MyText } from "#/ui/text/MyText";
import type { ListEntry, PreferenceRow } from "./discovery";

const common = { ground: "rgba(175, 159, 211, 0.35)", edge: "#9F9FE1" };
const rarityColors: Partial<Record<Rarity, typeof common>> = {
	[Rarity.uncommon]: {
		ground: "rgba(122, 205, 241, 0.35)",
		edge: "rgba(123, 167, 206, 1)",
	},
	[Rarity.rare]: {
		ground: "rgba(253, 101, 128, 0.35)",
		edge: "rgba(194, 113, 154, 1)",
	},
	[Rarity.epic]: {
		ground: "rgba(92, 131, 240, 0.38)",
		edge: "rgba(139, 163, 237, 1)",
	},
	[Rarity.legendary]: {
		ground: "rgba(255, 184, 0, 0.35)",
		edge: "rgba(189, 145, 98, 1)",
	},
};

/** How seldom a preference is met. Only the ordinary ones have odds. */
export function oddsOf(preferenceId: number) {
	// The map is indexed by stat total and counts the trait combinations that give it. A special
	// preference has no entry there, so it gets the sentence without odds.
	const combinations = prefTotalMap[preferenceId];
	if (!combinations)
		return plovanMessage(
			"ui:i_can_t_believe_you_b60946d6ae",
			"I can't believe you found this.",
		);
	// A total of 93 comes from 2977 of 250047 combinations, or 1 in 83.99, which is rounded up to
	// 84.
	return plovanPluralMessage(
		"ui:approximately_1_in_every_pets_f6ccfd71ce_count",
		"Approximately 1 in every {{count}} pet",
		"Approximately 1 in every {{count}} pets",
		Math.ceil(TRAIT_COMBINATIONS / combinations),
	);
}

function Row({ id, place, isSpecial, rarity, isDiscovered }: PreferenceRow) {
	// The hook has to stand above the early return: a row can turn from unknown to discovered, and
	// React needs the same hooks on each render.
	const navigation = useNavigation();
	// An ordinary row shows its stat total. A special one shows its place in the special list,
	// counted from 0, and the # keeps the two apart.
	const number = isSpecial ? `#${formatPlovanNumber(place)}` : place;
	if (!isDiscovered) {
		return (
			<View style={[styles.row, styles.unknown]}>
				<MyText style={[styles.number, styles.faded]}>{number}</MyText>
				<MyText style={styles.faded}>???</MyText>
			</View>
		);
	}

	function explain() {
		tapFeedback({ key: "modal" });
		// The preference's last character is dropped because its text is quoted inside a longer
		// sentence.
		navigation.navigate("AlertModal", {
			title: plovanMessage("ui:is_7e9813b86e", '"{{value1}}" is {{value2}}.', {
				value1: transformPlovanMessage(
					plovanDataMessage({ kind: "preference", id }),
					"omitLastCharacter",
				),
				value2: plovanDataMessage({ kind: "rarity", id: rarity }),
			}),
			desc: oddsOf(id),
		});
	}

	// Common has no entry in the map and falls back to these colours.
	const { ground, edge } = rarityColors[rarity] ?? common;
	return (
		<Touchable
			onPress={explain}
			style={[styles.row, { backgroundColor: ground, borderColor: edge }]}
		>
			<MyText style={[styles.number, { color: edge }]}>{number}</MyText>
			<MyText
				fs={14}
				numberOfLines={2}
				adjustsFontSizeToFit
				style={{ flex: 1 }}
			>
				{getPreferenceText(id)}
			</MyText>
		</Touchable>
	);
}

/**
 * Headings are the strings "ordinary" and "special", rows are objects, so typeof is enough to tell
 * them apart.
 */
export function PreferenceEntry({ entry }: { entry: ListEntry }) {
	if (typeof entry !== "string") return <Row {...entry} />;
	return (
		<View style={styles.heading}>
			<MyText fs={18} role="heading">
				{entry === "special"
					? plovanText("ui:special_997c544f1b", "Special")
					: plovanText("ui:preferences_66962f72a0", "Preferences")}
			</MyText>
		</View>
	);
}

/**
 * An unknown row keeps its border but makes it transparent, so its contents line up with those of
 * the coloured rows. The fixed width of the number column lets the texts start at the same point
 * whatever the number of digits.
 */
const styles = StyleSheet.create({
	heading: { height: 46, justifyContent: "center" },
	row: {
		alignItems: "center",
		borderRadius: 12,
		borderWidth: 1.5,
		flexDirection: "row",
		height: 52,
		marginBottom: 4,
		paddingRight: 8,
	},
	unknown: {
		backgroundColor: "rgba(18, 20, 30, 0.3)",
		borderColor: "transparent",
	},
	number: { textAlign: "center", width: 52 },
	faded: { opacity: 0.1 },
});
