import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getSpeciesName, plovanText } from "#/i18n";
import { useMainStore } from "#/state/main";
import { DoubleTapShield } from "#/ui/buttons/DoubleTapShield";
import { DoneButton } from "#/ui/buttons/roundButtons";
import { useTimeout } from "#/ui/hooks/timers";
import { menuIconSize, useMenuButtonPoint } from "#/ui/layout/menuButtonPoint";
import { SelfCarePromptCard } from "#/ui/layout/SelfCarePromptCard";
import { AppearanceAnimation } from "#/ui/motion/entrance";
import { MildSuccessAnimation } from "#/ui/motion/MildSuccessAnimation";
import { playSound } from "#/ui/sound/sounds";
import { StarterFigure } from "./StarterFigure";

/** Shows the named starter and announces the survey. */
export function LetsLearnMoreAboutYou({ onNext }: { onNext: () => void }) {
	const { top } = useSafeAreaInsets();
	const { y } = useMenuButtonPoint();
	const starterId = useMainStore(
		(main) => main.onboardingState?.data.starterId,
	);
	const name = useMainStore((main) => main.onboardingState?.data.starterName);
	useTimeout(() => playSound("modal"), 1000);
	if (typeof starterId !== "number") return null;
	return (
		<View style={{ flex: 1, paddingTop: top }}>
			<View style={styles.card}>
				<SelfCarePromptCard
					question={plovanText("ui:great_choice_7701b1b396", "Great Choice!")}
					subtext={plovanText(
						"ui:let_s_learn_a_bit_1ec582a234",
						"Let’s learn a bit about you.",
					)}
				/>
			</View>
			<View style={styles.middle}>
				<AppearanceAnimation>
					<StarterFigure
						speciesId={starterId}
						name={name || getSpeciesName(starterId)}
						bounce
						alone
					>
						<MildSuccessAnimation />
					</StarterFigure>
				</AppearanceAnimation>
				<DoubleTapShield
					style={{ height: 60 + menuIconSize + y, width: "100%" }}
				>
					<DoneButton
						arrowRight
						text={plovanText("ui:continue_31fbef1625", "Continue")}
						onPress={() => {
							playSound("success");
							onNext();
						}}
					/>
				</DoubleTapShield>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	card: { alignSelf: "center", maxWidth: 500, width: "100%" },
	middle: { alignItems: "center", flex: 1, justifyContent: "center" },
});
