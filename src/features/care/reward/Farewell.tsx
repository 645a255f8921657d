/*
 * Provides the two pieces of a goodbye screen: a pet that fades upwards with its parting words,
 * and a button that goes back. They share no state, and neither touches stored data, so the screen
 * that uses them decides when the parting becomes final.
 */
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { usePetTint } from "#/components/pet/petTheme";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { Touchable } from "#/ui/buttons/Touchable";
import { Icon } from "#/ui/icons/Icon";
import { FadeIn } from "#/ui/motion/entrance";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation } from "#/ui/navigation/navigation";
import { MyText } from "#/ui/text/MyText";
import { tw } from "#/ui/tw";
import { PetPortrait } from "../PetPortrait";

/** A pet that drifts away, and the words it leaves. */
export function Farewell({ pet, words }: { pet: Pet; words: string }) {
	// Ties the colour of the parting words to the pet.
	const color = usePetTint(pet);
	const gone = useOneShotProgress(1000, 1000);
	// As `gone` runs from 0 to 1, the pet fades and rises by 24. Halfway, at 0.5, its opacity is
	// 0.5 and it sits 12 higher. Opacity and transform leave the layout alone, so its space stays
	// and the words below do not jump.
	const leaving = useAnimatedStyle(() => ({
		opacity: 1 - gone.value,
		transform: [{ translateY: -24 * gone.value }],
	}));
	return (
		<>
			<Animated.View style={leaving}>
				<PetPortrait pet={pet} quiet />
			</Animated.View>
			<FadeIn delay={1100} style={tw("mt-3")}>
				<MyText fs={16} style={{ color, textAlign: "center" }}>
					{words}
				</MyText>
			</FadeIn>
		</>
	);
}

/** The way back before anything is written. */
export function ChangeYourMind() {
	// Going back is all the undo there is, so a screen that shows this button must not write
	// anything until the player confirms.
	const navigation = useNavigation();
	// Keeps the button clear of a notch or status bar: an inset of 47 puts it at 47 + 8 = 55.
	const { top } = useSafeAreaInsets();
	return (
		<FadeIn
			delay={800}
			style={{ left: 12, position: "absolute", top: top + 8 }}
		>
			<Touchable
				reach={6}
				onPress={() => navigation.goBack()}
				style={[
					tw("flex-row items-center rounded-full px-3 py-2"),
					// White alone is lost on the paler pets' colours.
					{ backgroundColor: "rgba(15, 0, 0, 0.45)", gap: 6 },
				]}
			>
				<Icon name="undo" size={20} color="#fff" />
				<MyText white fs={14}>
					{plovanText("ui:change_your_mind_a52e3c36a0", "Change your mind?")}
				</MyText>
			</Touchable>
		</FadeIn>
	);
}
