/*
 * Draws a card for one benched pet: sprite on top, name, level and hp on a dark panel, and a
 * stripe with its element below. A small mark on the stripe tells how the two elements meet, as
 * worked out by markOf. A pet that no longer stands is dimmed, badged and can't be pressed. The
 * outer view carries one spoken label made from the same values.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PetElement } from "#/data/elements";
import { elementColorScheme } from "#/game/battle/elementColors";
import type { BattlePet } from "#/game/battle/engine/records";
import {
	hpShare,
	isElementBoostedAgainst,
	isStanding,
} from "#/game/battle/engine/rules";
import { getElementName, plovanText, usePlovanLanguage } from "#/i18n";
import { clampNum } from "#/lib/numbers";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { Touchable } from "#/ui/buttons/Touchable";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { darkTheme, heartColor, ThemeProvider } from "#/ui/theme";
import { HpBar } from "../../HpBar";
import { SvgReverseNamePlate } from "../plateDrawings";
import { SlideIn } from "../SlideIn";
import { vitalsOf } from "../vitals";

/** On a lower screen, full cards would push the controls up onto the badges. */
const ROOMY_HEIGHT = 760;

/**
 * Checks the pair in both directions, the pet's own boost first, so a pair boosted both ways would
 * read as Strong. When neither side is boosted it returns undefined, and the card leaves the mark
 * out.
 */
function markOf(own: PetElement, enemy: PetElement) {
	if (isElementBoostedAgainst(own, enemy)) {
		return {
			text: plovanText("ui:strong_30a04fdcb6", "Strong"),
			color: "#388E3C",
		};
	}
	if (isElementBoostedAgainst(enemy, own)) {
		return {
			text: plovanText("ui:vulnerable_cb44173a1e", "Vulnerable"),
			color: heartColor,
		};
	}
}

/** A pet on the bench, and how it would fare against the foe in front. */
export const SwapPetCard = memo(function SwapPetCard(props: {
	/**
	 * memo compares props by reference, so a change of hp is drawn only when the pet arrives as a
	 * new object.
	 */
	pet: BattlePet;
	enemyElement: PetElement;
	/**
	 * A caller that passes a new function on each render makes memo useless here, as the props
	 * then differ every time.
	 */
	onPress: () => void;
}) {
	// The result isn't used. The words below come from plain function calls and not from props,
	// and memo skips a render when the props are equal, so the card can't rely on its parent to
	// redraw them in another language.
	usePlovanLanguage();
	const { pet } = props;
	const { values } = pet;
	// vitalsOf raises a negative hp to 0 before writing it, and the bar below clamps its share to
	// between 0 and 1, so damage beyond the last point shows as 0 and an empty bar.
	const vitals = vitalsOf(values, pet.state.hp);
	const element = getElementName(values.primaryElement);
	const mark = markOf(values.primaryElement, props.enemyElement);
	// Holds false or the translated word, so one value disables the press, dims the card and fills
	// the badge. In the spoken label it takes the place of the mark, though the mark is still
	// drawn on the stripe.
	const exhausted =
		!isStanding(pet) && plovanText("ui:exhausted_a51ee30495", "Exhausted");
	const { stripe } = elementColorScheme[values.primaryElement];
	const { top, bottom } = useSafeAreaInsets();
	// What counts is the height left between the insets. A screen of 844 with insets of 47 and 34
	// leaves 763, which is roomy; one of 800 leaves 719, so the sprite drops from 120 to 88 and
	// loses its padding.
	const isRoomy = useViewDimensions().height - top - bottom >= ROOMY_HEIGHT;
	return (
		<SlideIn from="left">
			<Touchable
				disabled={Boolean(exhausted)}
				onPress={props.onPress}
				style={styles.backing}
			>
				{/* Said in whole words. */}
				<View
					role="img"
					aria-label={[vitals.spoken, element, exhausted || mark?.text]
						.filter(Boolean)
						.join(", ")}
					style={[styles.card, exhausted ? styles.dimmed : null]}
				>
					<View style={{ alignItems: "center", padding: isRoomy ? 12 : 0 }}>
						<WaveBg pet={values} />
						<PetSprite pet={values} size={isRoomy ? 120 : 88} />
					</View>
					<ThemeProvider theme={darkTheme}>
						<View style={styles.panel}>
							<View style={styles.firstLine}>
								<MyText
									fs={14}
									numberOfLines={1}
									adjustsFontSizeToFit
									style={styles.name}
								>
									{vitals.name}
								</MyText>
								<MyText fs={12}>{vitals.level}</MyText>
							</View>
							<HpBar percent={clampNum(hpShare(pet), 0, 1)} />
							<MyText fs={12}>{vitals.hp}</MyText>
						</View>
					</ThemeProvider>
					<View style={[styles.stripe, { backgroundColor: stripe }]}>
						<MyLabel
							white
							fs={12}
							numberOfLines={1}
							adjustsFontSizeToFit
							style={styles.element}
						>
							{element}
						</MyLabel>
						{mark && (
							<View style={styles.mark}>
								<View style={styles.markShape}>
									<SvgReverseNamePlate plain color={mark.color} />
								</View>
								<MyText white fs={12} style={styles.markText}>
									{mark.text}
								</MyText>
							</View>
						)}
					</View>
				</View>
				{exhausted && (
					<View aria-hidden style={styles.exhausted}>
						<MyLabel white fs={12}>
							{exhausted}
						</MyLabel>
					</View>
				)}
			</Touchable>
		</SlideIn>
	);
});

const styles = StyleSheet.create({
	// A dimmed card stays readable on any landscape.
	backing: { backgroundColor: darkTheme.pageBg, borderRadius: 14 },
	card: { borderRadius: 14, overflow: "hidden", width: 160 },
	dimmed: { opacity: 0.3 },
	panel: {
		backgroundColor: darkTheme.cardBg,
		paddingHorizontal: 10,
		paddingVertical: 4,
	},
	firstLine: { alignItems: "baseline", flexDirection: "row", gap: 4 },
	name: { flex: 1 },
	stripe: { flexDirection: "row", gap: 8 },
	element: { flex: 1, paddingLeft: 10, paddingVertical: 3 },
	mark: { justifyContent: "center", paddingLeft: 6, paddingRight: 8 },
	markShape: { bottom: 0, left: -8, position: "absolute", right: 0, top: 0 },
	markText: {},
	exhausted: {
		backgroundColor: `${heartColor}CC`,
		borderColor: heartColor,
		borderRadius: 12,
		borderWidth: 1,
		paddingHorizontal: 8,
		position: "absolute",
		right: 4,
		top: 4,
	},
});
