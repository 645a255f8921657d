/*
 * Draws the panel along the top of the page with two columns, one for the pet's skill points and
 * one for the player's gems. The points come from the `pet` passed in, while the gems are read
 * from the main store and follow its changes.
 */
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Pet } from "#/data/pet";
import {
	getPetDisplayName,
	PlovanRichText,
	plovanPlural,
	plovanText,
} from "#/i18n";
import { useMainStore } from "#/state/main";
import { CurrencyDisplay } from "#/ui/currency";
import { MyLabel } from "#/ui/text/MyText";
import { skevTheme, woodColor } from "#/ui/theme";

/** What a card can be paid with: the pet's skill points and the player's gems. */
export function Balances({ pet }: { pet: Pet }) {
	const zg = useMainStore((main) => main.zg);
	// The inset is added to the padding and not put around the panel, so its background reaches
	// the top edge: an inset of 40 gives a padding of 50.
	const { top } = useSafeAreaInsets();
	// A pet without the field reads as "0 skill points". The `<0>` tags in the text mark the part
	// drawn with the first of `components`, here the coloured amount.
	const count = pet.skillPoints ?? 0;
	return (
		<View style={[styles.panel, { paddingTop: top + 10 }]}>
			<View style={[styles.column, styles.pet]}>
				<MyLabel white fs={12} style={styles.points}>
					<PlovanRichText
						i18nKey="battle.petSkillPoints"
						defaults={plovanPlural(
							"ui:battle.petSkillPoints",
							"{{name}} has\n<0>{{count}} skill point</0>",
							"{{name}} has\n<0>{{count}} skill points</0>",
							count,
						)}
						count={count}
						values={{ name: getPetDisplayName(pet) }}
						components={[<Text key="points" style={styles.amount} />]}
					/>
				</MyLabel>
			</View>
			<View style={[styles.column, styles.player]}>
				<MyLabel white fs={12}>
					{plovanText("ui:you_have_af3f12e161", "You have")}
				</MyLabel>
				<View>
					<CurrencyDisplay n={zg} zg big isSkevTheme />
				</View>
			</View>
		</View>
	);
}

/**
 * The pet's column takes between 50% and 66% of the width, and the player's column fills whatever
 * is left.
 */
const styles = StyleSheet.create({
	panel: {
		backgroundColor: skevTheme.chipBg,
		borderBottomLeftRadius: 20,
		borderBottomRightRadius: 20,
		flexDirection: "row",
		paddingBottom: 10,
		width: "100%",
	},
	column: { alignItems: "center", paddingHorizontal: 8 },
	// It grows sideways first: more lines would push the buttons onto the close button.
	pet: { maxWidth: "66%", minWidth: "50%" },
	player: { flex: 1 },
	points: { lineHeight: 24, marginTop: -3, textAlign: "center" },
	amount: { color: woodColor, fontSize: 16 },
});
