import { type ComponentType, useMemo, useState } from "react";
import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type RetreatKey, retreats } from "#/art/retreats/retreats";
import { usePetTint } from "#/components/pet/petTheme";
import { selfCareKitTitleMap } from "#/components/wellness/selfCareKits";
import { SelfCareId } from "#/data/ids";
import { renderPlovanMessage } from "#/i18n";
import type { WellnessExtra } from "#/state/wellness";
import { petColors } from "#/ui/backgrounds/petColors";
import { Place } from "#/ui/backgrounds/StarterBackground";
import { WaveBg } from "#/ui/backgrounds/WaveBg";
import { LeftArrow } from "#/ui/buttons/roundButtons";
import { usePressOnce } from "#/ui/hooks/usePressOnce";
import { FadeIn } from "#/ui/motion/entrance";
import { useNavigation, useRouteParams } from "#/ui/navigation/navigation";
import { playSound } from "#/ui/sound/sounds";
import { MyLabel, SpecialTextProvider } from "#/ui/text/MyText";
import { lightTheme, ThemeProvider } from "#/ui/theme";
import { confirmExit, useWritingGuard } from "../useWritingGuard";
import { HopeBox } from "./hopeBox/HopeBox";
import { forgetWriting, ShellContext, useKitPet } from "./kit";
import { PetColorProvider } from "./PetColorProvider";
import { PhysicalCheckIn } from "./PhysicalCheckIn";
import { PanicRelief } from "./panic/PanicRelief";
import { RainbowGrounding } from "./RainbowGrounding";
import { NegativeThoughtCheck } from "./thoughts/NegativeThoughtCheck";
import { OverthinkTimer } from "./writing/OverthinkTimer";
import { Vent, type VentProps } from "./writing/Vent";

const kits: Record<SelfCareId, ComponentType<VentProps>> = {
	[SelfCareId.physicalCheckIn]: PhysicalCheckIn,
	[SelfCareId.panicRelief]: PanicRelief,
	[SelfCareId.grounding]: RainbowGrounding,
	[SelfCareId.negativeThoughtCheck]: NegativeThoughtCheck,
	[SelfCareId.hopeBox]: HopeBox,
	[SelfCareId.overthinkTimer]: OverthinkTimer,
	[SelfCareId.vent]: Vent,
};

/** The frame in which every kit runs. */
export function SelfCareShellScreen() {
	const { selfCareId, activePetId } = useRouteParams("SelfCareShell");
	const nav = useNavigation();
	const { top } = useSafeAreaInsets();
	const pet = useKitPet(activePetId);
	const [retreat, setRetreat] = useState<RetreatKey>();
	const [holdsWriting, setHoldsWriting] = useState(false);
	const isDark = !!pet.isVivid || !!retreat;
	const tint = usePetTint(pet);
	const shell = useMemo(
		() => ({ tint, setHoldsWriting, selfCareId }),
		[tint, selfCareId],
	);

	const allowLeaving = useWritingGuard(holdsWriting, () =>
		forgetWriting(selfCareId),
	);

	async function exit() {
		if (!(await confirmExit())) return;
		forgetWriting(selfCareId);
		allowLeaving();
		nav.goBack();
	}

	const finish = usePressOnce(
		(result?: WellnessExtra) => {
			playSound("success");
			nav.navigate("SelfCareReward", {
				selfCareId,
				...(result && { wellnessUpdateData: { ...result } }),
				...(activePetId && { activePetId }),
			});
		},
		{ releaseOnFocus: true },
	);

	const Kit: ComponentType<VentProps> | undefined = kits[selfCareId];
	return (
		<PetColorProvider pet={pet}>
			<View style={[styles.page, { backgroundColor: petColors(pet).bgColor }]}>
				{/* The waves stay under a place, so that it fades in over them. */}
				<WaveBg pet={pet} />
				{retreat && (
					<FadeIn
						duration={2000}
						pointerEvents="none"
						style={StyleSheet.absoluteFill}
					>
						<Place place={retreats[retreat]} />
					</FadeIn>
				)}
				<LeftArrow lightMode={!isDark} onPress={exit} />
				<MyLabel
					fs={12}
					role="heading"
					style={[
						styles.title,
						{ marginTop: top + 12 },
						retreat && styles.titleOnPlace,
					]}
				>
					{renderPlovanMessage(selfCareKitTitleMap[selfCareId])}
				</MyLabel>
				<KeyboardAvoidingView behavior="padding" style={styles.kit}>
					<ThemeProvider theme={lightTheme}>
						<SpecialTextProvider color="">
							<ShellContext value={shell}>
								{Kit && (
									<Kit onDone={finish} setCustomBackground={setRetreat} />
								)}
							</ShellContext>
						</SpecialTextProvider>
					</ThemeProvider>
				</KeyboardAvoidingView>
			</View>
		</PetColorProvider>
	);
}

const styles = StyleSheet.create({
	page: { flex: 1, overflow: "hidden" },
	title: { marginBottom: 4, marginHorizontal: 48, textAlign: "center" },
	titleOnPlace: { color: "#fff", opacity: 1 },
	kit: { alignSelf: "center", flex: 1, maxWidth: 500, width: "100%" },
});
