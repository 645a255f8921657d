import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
	Easing,
	useAnimatedStyle,
	useSharedValue,
	withTiming,
} from "react-native-reanimated";
import { PetTheme } from "#/components/pet/petTheme";
import { plovanText } from "#/i18n";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { CloseMainMenuButton } from "#/ui/buttons/roundButtons";
import { useViewDimensions } from "#/ui/layout/viewDimensions";
import { useRouteParams } from "#/ui/navigation/navigation";
import { Chip } from "#/ui/text/tags";
import { useKitPet } from "../kit";
import { KitPager } from "./KitPager";

/** The sheet from which a kit is chosen. */
export function SelfCareKitScreen() {
	const pet = useKitPet(useRouteParams("SelfCareKit")?.activePetId);
	const { height } = useViewDimensions();
	const lowered = useSharedValue(1);
	useEffect(() => {
		lowered.value = withTiming(0, {
			duration: 350,
			easing: Easing.out(Easing.cubic),
		});
	}, [lowered]);
	const rising = useAnimatedStyle(() => ({
		transform: [{ translateY: lowered.value * height }],
	}));

	return (
		<View style={styles.dim}>
			<Animated.View style={[styles.sheet, rising]}>
				<View style={styles.waves}>
					<WaveBg pet={pet} squeeze />
				</View>
				<View style={[styles.panel, pet.isVivid && styles.darkPanel]}>
					<KitPager />
				</View>
				<PetTheme pet={pet}>
					<Chip role="heading" style={styles.chip}>
						{plovanText("ui:self_care_kit_fb1a45b077", "Self care kit")}
					</Chip>
				</PetTheme>
			</Animated.View>
			<CloseMainMenuButton />
		</View>
	);
}

const roundTop = (radius: number) => ({
	borderTopLeftRadius: radius,
	borderTopRightRadius: radius,
});

const styles = StyleSheet.create({
	dim: {
		backgroundColor: "rgba(0, 0, 0, 0.8)",
		flex: 1,
		justifyContent: "flex-end",
		overflow: "hidden",
	},
	sheet: { height: "87%", paddingHorizontal: 12, paddingTop: 26 },
	waves: {
		...roundTop(32),
		inset: 0,
		overflow: "hidden",
		position: "absolute",
	},
	panel: {
		...roundTop(24),
		alignItems: "center",
		backgroundColor: "rgba(255, 255, 255, 0.4)",
		flex: 1,
		paddingTop: 14,
	},
	darkPanel: { backgroundColor: "rgba(0, 0, 0, 0.3)" },
	chip: { alignSelf: "center", position: "absolute", top: -16 },
});
