/** Nothing in the game leads to the routes `TodoCrystal` and `TodoEnergy`. */
import { useEffect } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import Animated, {
	interpolate,
	useAnimatedStyle,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { GenericGrowAnimation } from "#/components/pet/GrowPetAnimation";
import { PetTheme } from "#/components/pet/petTheme";
import { activityGemMap } from "#/components/wellness/activities";
import { PetElement } from "#/data/elements";
import { ActivityType } from "#/data/ids";
import type { Pet } from "#/data/pet";
import {
	formatPlovanNumber,
	getPetElement,
	getSpeciesName,
	plovanText,
	renderPlovanMessage,
} from "#/i18n";
import { useWellnessStore } from "#/state/wellness";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { Page } from "#/ui/layout/Card";
import { FadeIn } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { Steamer } from "#/ui/motion/Steamer";
import { useOneShotProgress } from "#/ui/motion/useOneShotProgress";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel, MyText } from "#/ui/text/MyText";
import { darkTheme, ThemeProvider } from "#/ui/theme";

/**
 * Shared by ore, gem and pet, so that each takes the place of the one before at the same size.
 */
const SIZE = 200;

/**
 * Typed as a full record, so an element without an activity doesn't compile.
 */
export const elementToActivityTypeMap: Record<PetElement, ActivityType> = {
	[PetElement.Fire]: ActivityType.Gratitude,
	[PetElement.Water]: ActivityType.NameEmotion,
	[PetElement.Earth]: ActivityType.Goal,
	[PetElement.Metal]: ActivityType.Meditate,
	[PetElement.Wood]: ActivityType.CBT,
};

/**
 * Both screens find the gem this way, by element, then activity, then `activityGemMap`, so the gem
 * that appears on the first is the one that grows on the second.
 */
const activityOf = (pet: Pet) =>
	elementToActivityTypeMap[getPetElement(pet).element];

/** The ore of a pet's element shrinks away and leaves its gem. */
export function TodoCrystalScreen() {
	const navigation = useNavigation();
	const { pet } = useRouteParams("TodoCrystal");
	const activity = activityOf(pet);
	const { Ore, Gem, summaryName } = activityGemMap[activity];
	// Has no value for an activity that was never counted, hence the `?? 0` where it is shown. The
	// 1 added there stands for the crystal on view, as this screen doesn't write the counter: 1233
	// shows as 1,234, and no count at all as 1.
	const held = useWellnessStore((state) => state.activityCounter[activity]);
	const progress = useOneShotProgress(1000);
	// The ore starts at twice its size, 400 across, and loses most of it between 0.5 and 0.75.
	// Halfway through the last stretch, at 0.875, the scale is 0.15. The clamp holds it at 0 from
	// the end on, since a scale below zero would draw it mirrored.
	const shrinking = useAnimatedStyle(() => {
		const scale = interpolate(
			progress.value,
			[0, 0.25, 0.5, 0.75, 1],
			[2, 1.8, 1.4, 0.3, 0],
			"clamp",
		);
		return { transform: [{ scale }] };
	});
	// `void` drops whatever the call returns, because an effect may return nothing but a cleanup
	// function. With no dependencies, the sound plays once for each mount.
	useEffect(() => void playSound("magic"), []);

	// Scaling doesn't change layout, so the shrunken ore still holds its 200 by 200 place, and the
	// gem, laid absolutely over it, appears in the same spot. The gem's delay of 800 ms and the
	// count's of 1000 keep the order of ore, gem, number. `replace` takes this screen off the
	// stack, so the way back from the next one doesn't play it again.
	return (
		<ThemeProvider theme={darkTheme}>
			<Page style={styles.crystalPage}>
				<StatusBar barStyle="light-content" />
				<FadeIn duration={2000}>
					<MyText fs={20} style={styles.centred}>
						{plovanText(
							"ui:your_created_this_93bf880547",
							"Your {{value1}} created this.",
							{ value1: renderPlovanMessage(summaryName) },
						)}
					</MyText>
				</FadeIn>
				<View>
					<MildSuccessAnimation />
					<Animated.View style={shrinking}>
						<Ore width={SIZE} height={SIZE} />
					</Animated.View>
					<FadeIn delay={800} duration={200} style={StyleSheet.absoluteFill}>
						<Steamer />
						<MildSuccessAnimation delay={800} />
						<View>
							<Gem width={SIZE} height={SIZE} />
						</View>
					</FadeIn>
				</View>
				<FadeIn delay={1000} style={{ alignItems: "center" }}>
					<MyLabel fs={12}>
						{plovanText("ui:you_have_8de130bc8b", "YOU HAVE")}
					</MyLabel>
					<MyText fs={36}>{formatPlovanNumber((held ?? 0) + 1)}</MyText>
				</FadeIn>
				<DoneButton
					arrowRight
					text={plovanText("ui:next_1ff57a29d7", "Next")}
					onPress={() => navigation.replace("TodoEnergy", { pet })}
				/>
			</Page>
		</ThemeProvider>
	);
}

/** The gem grows into the pet, which the player may then keep. */
export function TodoEnergyScreen() {
	const navigation = useNavigation();
	const { top } = useSafeAreaInsets();
	// The whole pet travels in the route's parameters and is not looked up in the store, so it
	// needn't be among the player's pets yet.
	const { pet } = useRouteParams("TodoEnergy");
	const { Gem } = activityGemMap[activityOf(pet)];
	// Used twice below: its first letter chooses between two whole sentences, and the name then
	// fills the gap in the chosen one. Sad gives "a Sad".
	const value2 = getSpeciesName(pet.speciesId);
	// The label waits 4 seconds, so the species isn't named at the very start of the growth.
	// Unlike the step before, the button uses `navigate`, which leaves this screen on the stack
	// beneath the decision, and it hands over the pet's id instead of the pet.
	return (
		<PetTheme pet={pet}>
			<View style={{ flex: 1, zIndex: 0 }}>
				<WaveBg pet={pet} />
				<View style={[styles.energy, { marginTop: top + 100 }]}>
					<GenericGrowAnimation
						size={SIZE}
						before={<Gem width={SIZE} height={SIZE} />}
						after={<PetSprite pet={pet} size={SIZE} bounce />}
					/>
					<FadeIn delay={4000}>
						<MyLabel white fs={14} style={styles.attracted}>
							{value2.startsWith("A")
								? plovanText(
										"ui:your_energy_has_attraced_an_658c0d5a03",
										"Your energy has attraced an {{value2}}",
										{ value2 },
									)
								: plovanText(
										"ui:your_energy_has_attraced_a_9822cd98cd",
										"Your energy has attraced a {{value2}}",
										{ value2 },
									)}
						</MyLabel>
					</FadeIn>
				</View>
				<DoneButton
					arrowRight
					text={plovanText("ui:next_1ff57a29d7", "Next")}
					onPress={() =>
						navigation.navigate("KeepPetDecision", {
							petId: pet.id,
							text: "???",
							fromTodo: true,
						})
					}
				/>
			</View>
		</PetTheme>
	);
}

/**
 * `overflow` on the label keeps its dark ground within the rounded corners.
 */
const styles = StyleSheet.create({
	crystalPage: {
		alignItems: "center",
		flex: 1,
		gap: 24,
		justifyContent: "center",
		paddingBottom: 100,
		paddingHorizontal: 24,
	},
	centred: { textAlign: "center" },
	energy: { alignItems: "center", gap: 24, paddingHorizontal: 24 },
	// White alone is lost on a pale pet's waves.
	attracted: {
		backgroundColor: "rgba(0, 0, 0, 0.6)",
		borderRadius: 14,
		overflow: "hidden",
		paddingHorizontal: 14,
		paddingVertical: 4,
		textAlign: "center",
	},
});
