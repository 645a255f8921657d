import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import Animated, {
	useAnimatedStyle,
	withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CuddleParticleGenerator } from "#/components/pet/cuddle/CuddleParticleGenerator";
import { useCuddle } from "#/components/pet/cuddle/useCuddle";
import {
	type ActivePetProps,
	withActivePet,
} from "#/components/pet/withActivePet";
import { LoveLang } from "#/data/elements";
import type { Pet } from "#/data/pet";
import { plovanText } from "#/i18n";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { PageWrapper } from "#/ui/layout/PageWrapper";
import { useNavigation } from "#/ui/navigation/navigation";
import { pauseSound, playSound } from "#/ui/sound/sounds";
import { PetSprite } from "#/ui/sprites/PetSprite";
import { MyLabel } from "#/ui/text/MyText";
import { Chip } from "#/ui/text/tags";
import { primaryColors } from "#/ui/theme";
import { tw } from "#/ui/tw";
import { LoveLangQuestionMark } from "../LoveLangQuestionMark";
import { Shade } from "../Shade";

/** Whether a cuddle wins this pet over. For all others it is comfort without an end. */
export const canCuddleForXp = (pet: Pet) =>
	pet.loveLang === LoveLang.touch && !pet.interactions;

function CuddlePetAnimation({ pet }: { pet: Pet }) {
	const navigation = useNavigation();
	const { width, height } = useWindowDimensions();
	const size = Math.min(width - 40, 300);
	const [hasBar] = useState(() => canCuddleForXp(pet));
	const finish = usePressOnce(() => {
		pauseSound("purr");
		playSound("timer");
		navigation.navigate("KeepPetDecision", { petId: pet.id });
	});
	const { gesture, finger, progress, begin } = useCuddle({
		onScreen: true,
		onFull: hasBar ? finish : undefined,
	});
	const filling = useAnimatedStyle(() => ({
		width: `${progress.value * 100}%`,
	}));
	const hinting = useAnimatedStyle(() => ({
		opacity: withTiming(progress.value === 0 ? 1 : 0),
	}));
	const cuddleByItself = () => begin(width / 2, height / 2);

	return (
		<>
			<View
				style={[
					tw("flex-1 items-center justify-center"),
					{ paddingBottom: 110 },
				]}
			>
				{hasBar && (
					<View pointerEvents="none" style={{ gap: 12, width: size }}>
						<View style={styles.track}>
							<Animated.View style={[styles.fill, filling]} />
						</View>
						<Animated.View style={hinting}>
							{/* For screen readers and keyboards, which can't hold; fingers pass through. */}
							<Pressable
								role="button"
								onPress={cuddleByItself}
								onAccessibilityTap={cuddleByItself}
							>
								<Shade>
									<MyLabel
										white
										fs={12}
										selectable={false}
										style={tw("text-center")}
									>
										{plovanText(
											"ui:touch_the_pet_to_cuddle_865db265d6",
											"Touch the pet to cuddle",
										)}
									</MyLabel>
								</Shade>
							</Pressable>
						</Animated.View>
					</View>
				)}
				<GestureDetector gesture={gesture}>
					<View collapsable={false}>
						<PetSprite
							pet={pet}
							size={size}
							bounce={finger.started}
							willToggleBounce
							shadow
						/>
					</View>
				</GestureDetector>
			</View>
			<CuddleParticleGenerator {...finger} />
		</>
	);
}

function CuddlePet({ pet }: ActivePetProps) {
	const { top } = useSafeAreaInsets();
	return (
		<PageWrapper>
			<WaveBg pet={pet} />
			<View style={[tw("items-center"), { marginTop: top + 16 }]}>
				<Chip role="heading">
					{plovanText("ui:cuddle_03121b842c", "Cuddle")}
				</Chip>
			</View>
			{pet.interactions === 0 && (
				<LoveLangQuestionMark loveLang={pet.loveLang} fullscreen />
			)}
			<CuddlePetAnimation pet={pet} />
		</PageWrapper>
	);
}

export const CuddlePetScreen = withActivePet(CuddlePet);

const styles = StyleSheet.create({
	track: {
		backgroundColor: primaryColors[50],
		borderRadius: 10,
		height: 20,
		padding: 3,
	},
	fill: { backgroundColor: "#EF8185", borderRadius: 7, height: "100%" },
});
