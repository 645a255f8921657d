/*
 * Shows the foe fading away while a line about its flight is typed out, both over two seconds. A
 * tap stores the next step of the tutorial, and BattleTutorialScreen, which reads that step, then
 * swaps in the next scene.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { BattleTutProgress } from "#/data/npcs";
import type { Pet } from "#/data/pet";
import { getSpeciesName, plovanText } from "#/i18n";
import { useGeneralStore } from "#/state/general";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { Typewriter } from "#/ui/text/Typewriter";
import { skevTheme } from "#/ui/theme";
import { TapHint, TapScene } from "./TapScene";

/**
 * No navigation is needed here, because the route stays the same and only the stored step changes.
 */
const goOn = () =>
	useGeneralStore.setState({
		battleTutProgress: BattleTutProgress.hoodedFigure,
	});

/** The beaten foe flees. After a restart nobody remembers who it was. */
export function TutVictoryMessage({ enemyPet }: { enemyPet?: Pet }) {
	const opacity = useSharedValue(1);
	useEffect(() => {
		opacity.value = withTiming(0, { duration: 2000 });
	}, [opacity]);
	const fleeing = useAnimatedStyle(() => ({ opacity: opacity.value }));
	// Without `enemyPet` the name falls back to the generic word, as in "The hostile Nimbrel is
	// out of energy". The text starts with a space, which `trim` removes before it is typed.
	const line = plovanText(
		"ui:the_hostile_is_out_of_a6145e7e71",
		" The hostile {{value1}} is out of energy to attack, and flees without a word.",
		{
			value1: enemyPet
				? getSpeciesName(enemyPet.speciesId)
				: plovanText("data:generic.nimbrel", "Nimbrel"),
		},
	);
	return (
		<TapScene onPress={goOn}>
			<Animated.View style={[styles.foe, fleeing]}>
				{enemyPet && <PetSprite pet={enemyPet} size={100} />}
			</Animated.View>
			<View style={styles.box}>
				<Typewriter input={[line.trim()]} duration={2000} style={styles.line} />
			</View>
			<TapHint />
		</TapScene>
	);
}

/**
 * `foe` keeps its height without a sprite, so the text stays in place after a restart. The 80 of
 * `box` holds three lines of 24 while they are being typed.
 */
const styles = StyleSheet.create({
	foe: { height: 100 },
	box: { minHeight: 80, width: 240 },
	line: {
		color: skevTheme.pageBg,
		fontSize: 16,
		lineHeight: 24,
		textAlign: "left",
	},
});
